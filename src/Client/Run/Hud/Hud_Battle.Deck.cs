using System.Collections;
using System.Numerics;

namespace Vantor.Client;

// The run's deck: its number, and the cards that fly into it and out of it.
public sealed partial class Hud_Battle
{
    private const string FlyingCard = "Prefab/Common/CommonNormalCard";
    private const float FlightSeconds = .45f, InDeck = .2f, Rise = 130;

    private SceneObject _goDeck = null!;
    private Label _DeckCountText = null!;

    public void SetDeckCount(int count) => _DeckCountText.Text = $"{count}";

    /// <summary>A card flies in from a point of the screen, and the deck swells.</summary>
    internal IEnumerator TakeCard(Action<CommonNormalCard> fill, Vector2 from, float scale)
    {
        yield return Fly(fill, from, _goDeck.Box.WorldPoint, scale, InDeck);
        SoundManager.Instance.PlayFx("FX_ingame_CardAdded_Battle.wav");
        _goDeck.ScaleTo(new(1.15f), .12f).Then(() => _goDeck.ScaleTo(Vector2.One, .2f));
    }

    /// <summary>A card flies out of the deck to a point of the screen.</summary>
    internal IEnumerator GiveCard(Action<CommonNormalCard> fill, Vector2 to, float scale)
    {
        SoundManager.Instance.PlayFx("card_draw.wav");
        return Fly(fill, _goDeck.Box.WorldPoint, to, InDeck, scale);
    }

    private IEnumerator Fly(Action<CommonNormalCard> fill, Vector2 from, Vector2 to, float scaleFrom, float scaleTo)
    {
        yield return UIManager.LoadPrefabAsync(FlyingCard);
        if (GlobalPoolManager.Get.Acquire(FlyingCard, _goDeck) is not { } flying) yield break;

        try
        {
            flying.SetActive(true);
            flying.MoveToFirst();
            var card = flying.Get<CommonNormalCard>()!;
            fill(card);
            flying.Box.Scale = new(scaleFrom);
            card.MoveCard(from, (from + to) / 2 + new Vector2(0, Rise), to, Eases.InOutSine, FlightSeconds);
            card.SetScale(scaleTo, FlightSeconds, Eases.InOutSine);
            yield return Wait.Seconds(FlightSeconds);
        }
        finally   // also when the popup closes on the way: the card must not hang in the air
        {
            flying.Box.Scale = Vector2.One;
            GlobalPoolManager.Get.Release(flying);
        }
    }
}

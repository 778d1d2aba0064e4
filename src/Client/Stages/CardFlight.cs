using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>A card on its way between a popup and the deck in the bar above. Without that bar nothing flies.</summary>
internal static class CardFlight
{
    private const string View = "Prefab/Common/CommonNormalCard";
    private const float InDeck = .1f;

    public static IEnumerator ToDeck(Action<CommonNormalCard> fill, SceneObject from, SceneObject over, float scale, float seconds)
    {
        if (UIManager.Instance.FindHud<Hud_Battle>()?._goDeck is not { } deck) yield break;
        yield return Fly(fill, deck, from.Box.WorldPoint, over.Box.WorldPoint, deck.Box.WorldPoint, scale, InDeck, seconds);
        SoundManager.Instance.PlayFx("FX_ingame_CardAdded_Battle.wav");
    }

    public static IEnumerator FromDeck(Action<CommonNormalCard> fill, SceneObject to, SceneObject over, float scale, float seconds)
    {
        if (UIManager.Instance.FindHud<Hud_Battle>()?._goDeck is not { } deck) yield break;
        SoundManager.Instance.PlayFx("card_draw.wav");
        yield return Fly(fill, deck, deck.Box.WorldPoint, over.Box.WorldPoint, to.Box.WorldPoint, InDeck, scale, seconds);
    }

    private static IEnumerator Fly(Action<CommonNormalCard> fill, SceneObject deck, Vector2 from, Vector2 over, Vector2 to, float scaleFrom, float scaleTo, float seconds)
    {
        yield return UIManager.LoadPrefabAsync(View);
        if (GlobalPoolManager.Get.Acquire(View, deck) is not { } flying) yield break;
        // Also when the popup closes on the way: the card must not hang in the air.
        try
        {
            flying.SetActive(true);
            flying.MoveToFirst();
            var card = flying.Get<CommonNormalCard>()!;
            fill(card);
            flying.Box.Scale = new(scaleFrom);
            card.MoveCard(from, over, to, Eases.InOutSine, seconds);
            card.SetScale(scaleTo, seconds, Eases.InOutSine);
            flying.TweenValue(scaleFrom > scaleTo ? 0 : -200, scaleFrom > scaleTo ? 200 : 0, seconds, turn => flying.Box.Angle = turn, Eases.InOutSine);
            yield return Wait.Seconds(seconds);
        }
        finally
        {
            flying.Box.Angle = 0;
            flying.Box.Scale = Vector2.One;
            GlobalPoolManager.Get.Release(flying);
        }
    }
}

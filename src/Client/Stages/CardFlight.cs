using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>A card on its way between the screen and the deck in the bar above, whose number swells when it arrives. Without that bar nothing flies.</summary>
internal static class CardFlight
{
    private const string View = "Prefab/Common/CommonNormalCard";
    private const float Seconds = .45f, InDeck = .2f, Rise = 130;

    private static Hud_Battle? Hud => UIManager.Instance.FindHud<Hud_Battle>();

    /// <summary>The card that was just chosen goes where it belongs, whatever happens to the popup on which it lay.</summary>
    public static void Keep(Action<CommonNormalCard> fill, CommonNormalCard? chosen)
    {
        if (Hud is { } hud) hud.Run(ToDeck(fill, chosen?.Box.WorldPoint ?? Vector2.Zero, 1.5f));
    }

    public static IEnumerator ToDeck(Action<CommonNormalCard> fill, Vector2 from, float scale)
    {
        if (Hud is not { } hud) yield break;
        yield return Fly(fill, hud._goDeck, from, hud._goDeck.Box.WorldPoint, scale, InDeck);
        SoundManager.Instance.PlayFx("FX_ingame_CardAdded_Battle.wav");
        hud.SwellDeck();
    }

    public static IEnumerator FromDeck(Action<CommonNormalCard> fill, Vector2 to, float scale)
    {
        if (Hud is not { } hud) yield break;
        SoundManager.Instance.PlayFx("card_draw.wav");
        yield return Fly(fill, hud._goDeck, hud._goDeck.Box.WorldPoint, to, InDeck, scale);
    }

    private static IEnumerator Fly(Action<CommonNormalCard> fill, SceneObject deck, Vector2 from, Vector2 to, float scaleFrom, float scaleTo)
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
            card.MoveCard(from, (from + to) / 2 + new Vector2(0, Rise), to, Eases.InOutSine, Seconds);
            card.SetScale(scaleTo, Seconds, Eases.InOutSine);
            yield return Wait.Seconds(Seconds);
        }
        finally
        {
            flying.Box.Scale = Vector2.One;
            GlobalPoolManager.Get.Release(flying);
        }
    }
}

using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>A card on its way between the screen and the run's deck in the bar above. Without that bar nothing flies.</summary>
internal static class CardFlight
{
    private static Hud_Battle? Hud => UIManager.Instance.FindHud<Hud_Battle>();

    /// <summary>The card that was just chosen goes where it belongs, whatever happens to the popup on which it lay.</summary>
    public static void Keep(Action<CommonNormalCard> fill, CommonNormalCard? chosen)
    {
        var from = chosen?.Box.WorldPoint ?? Vector2.Zero;
        if (Hud is { } hud) hud.Run(hud.TakeCard(fill, from, scale: 1.5f));
    }

    public static IEnumerator ToDeck(Action<CommonNormalCard> fill, Vector2 from, float scale)
    {
        if (Hud is { } hud) yield return hud.TakeCard(fill, from, scale);
    }

    public static IEnumerator FromDeck(Action<CommonNormalCard> fill, Vector2 to, float scale)
    {
        if (Hud is { } hud) yield return hud.GiveCard(fill, to, scale);
    }
}

using SkiaSharp;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Art;

/// <summary>The theme's colours as the painters call them. Filled once, before anything is painted.</summary>
public static class Palette
{
    private static Theme _theme = new();

#pragma warning disable CA2211 // written by Use alone
    public static SKColor
        Ink, Night, Indigo, WarmLight, CoolShade, Rim, Gold, Cream, Soft, Faint,
        Parchment, ParchmentDark, Brown, Better, Worse;
#pragma warning restore CA2211
    public static readonly SKColor White = SKColors.White;

    public static void Use(Theme theme)
    {
        _theme = theme;
        Ink = Named("ink");
        Night = Named("night");
        Indigo = Named("indigo");
        WarmLight = Named("warm");
        CoolShade = Named("shade");
        Rim = Named("rim");
        Gold = Named("gold");
        Cream = Named("cream");
        Soft = Named("soft");
        Faint = Named("faint");
        Parchment = Named("parchment");
        ParchmentDark = Named("parchment-dark");
        Brown = Named("brown");
        Better = Named("better");
        Worse = Named("worse");
    }

    public static SKColor Named(string name) =>
        _theme.Colors.TryGetValue(name, out var color) ? color : throw new ArgumentException($"the theme has no colour '{name}'");

    public static Tone Tone(string name) =>
        _theme.Tones.TryGetValue(name, out var tone) ? tone : throw new ArgumentException($"the theme has no tone '{name}'");

    public static bool HasTone(string name) => _theme.Tones.ContainsKey(name);

    /// <summary>A colour that belongs to one picture only, such as a monster's skin.</summary>
    public static SKColor Rgb(uint rgb) => new(0xFF000000 | rgb);

    public static SKColor Fade(this SKColor c, float alpha) => c.WithAlpha((byte)(c.Alpha * Math.Clamp(alpha, 0, 1)));

    public static SKColor Mix(this SKColor a, SKColor b, float t)
    {
        byte Step(byte from, byte to) => (byte)(from + (to - from) * t);
        return new(Step(a.Red, b.Red), Step(a.Green, b.Green), Step(a.Blue, b.Blue), Step(a.Alpha, b.Alpha));
    }
}

using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>Figures standing still: whole, as a bust, and in a frame.</summary>
internal static class Portraits
{
    /// <summary>"C_NAME_FullSD" is the whole hero, "_Face" the bust alone,
    /// "_Thumbnail" the bust before a coloured ground.</summary>
    public static IEnumerable<Picture> OfHero(Figure hero) =>
    [
        Whole("C_" + hero.Name + "_FullSD", hero, 320),
        Picture.Square("C_" + hero.Name + "_Face", 80, c =>
        {
            using var round = Oval(40, 40, 40, 40);
            c.Inside(round, () => Bust(c, hero, 80));
        }),
        Picture.Square("C_" + hero.Name + "_Thumbnail", 96, c =>
        {
            using var ground = Box(0, 0, 96, 96, 14);
            c.Put(ground, Radial(48, 38, 74, Rgb(0x9C8BEA), Rgb(0x54469E), Rgb(0x241C52)));
            c.Inside(ground, () => Bust(c, hero, 96));
            c.Edge(ground, 0, 3, Ink.Fade(.4f), 1);
        }),
    ];

    /// <summary>"NAME" is the whole monster, "NAME_Thumbnail" its face in a round, as on the map.</summary>
    public static IEnumerable<Picture> OfMonster(Figure monster) =>
    [
        Whole(monster.Name, monster, 240),
        Picture.Square(monster.Name + "_Thumbnail", 72, c =>
        {
            using var ground = Oval(36, 36, 36, 36);
            var t = Tone("danger");
            c.Put(ground, Radial(36, 28, 44, t.Light.Mix(t.Base, .3f), t.Base.Mix(t.Dark, .3f), t.Dark.Mix(Ink, .3f)));
            c.Inside(ground, () => Bust(c, monster, 72));
            c.Edge(ground, 0, 4, Ink.Fade(.5f), 1.5f);
        }),
    ];

    private static Picture Whole(string name, Figure figure, float height)
    {
        float scale = height / (figure.Height + 24);
        return new(name, height * .9f, height, c => c.At(height * .45f, height - 8, () => figure.Draw(c), scale: scale));
    }

    private static void Bust(SKCanvas c, Figure figure, float size)
    {
        c.Save();
        c.ClipRect(SKRect.Create(size, size));
        c.Scale(size / figure.Face.Width);
        c.Translate(-figure.Face.Left, -figure.Face.Top);
        figure.Draw(c);
        c.Restore();
    }
}

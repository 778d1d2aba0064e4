using System.Globalization;
using SkiaSharp;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>Sprites that are drawings. A drawing of class "framed" tells a story and hangs in a thin frame.</summary>
public static class Story
{
    public static Picture Picture(NamedDrawing named)
    {
        var drawing = named.Open();
        float width = drawing.Number(drawing.Root, "width", drawing.Area.Width);
        float height = drawing.Number(drawing.Root, "height", drawing.Area.Height);
        bool isFramed = drawing.Is(drawing.Root, "framed");
        return new(named.Name, width, height, isFramed ? c => Framed(c, width, height, () => Paint(c)) : Paint);

        void Paint(SKCanvas c)
        {
            c.Scale(width / drawing.Area.Width);
            c.Translate(-drawing.Area.Left, -drawing.Area.Top);
            c.Paint(drawing);
        }
    }

    /// <summary>The player's hero, before the picture in the dress that the player chose.
    /// The story says in data-hero where in the drawing the feet stand, and how large the hero is.</summary>
    public static string Hero(NamedDrawing story)
    {
        var drawing = story.Open();
        if (drawing.Numbers(drawing.Root, "data-hero") is not [var feetX, var feetY, var size]) return "";

        float scale = drawing.Number(drawing.Root, "width", drawing.Area.Width) / drawing.Area.Width;
        float x = (feetX - drawing.Area.Left) * scale;
        float y = -(feetY - drawing.Area.Top) * scale;
        return string.Create(CultureInfo.InvariantCulture,
            $"""
            <Puppet class="PlayersHero" data="Pim_Dusk" first="idle" touch="false"
                    at="top-left" pivot="0.5,0" pos="{x},{y}" size="200,300" scale="{size * scale}"/>
            """);
    }

    private static void Framed(SKCanvas c, float w, float h, Action paint)
    {
        using var frame = Box(0, 0, w, h, 14);
        c.Shadow(frame, 5, 6);
        c.Put(frame, Line(Ink, 9));
        c.Put(frame, Line(Rgb(0xA66A3C), 4));
        c.Inside(frame, paint);
        c.Edge(frame, 0, 4, Night.Fade(.5f), 2.5f);
        c.Put(Box(2.5f, 2.5f, w - 5, h - 5, 12), Line(Gold.Fade(.8f), 2));
    }

    /// <summary>What stands for a chapter on small buttons: "NAME_00" is its crest on a tile, "NAME_01" the crest's light.
    /// The cover says in data-crest which sign and tone.</summary>
    public static IEnumerable<Picture> Crests(NamedDrawing cover)
    {
        var drawing = cover.Open();
        if (drawing.Own(drawing.Root, "data-crest")?.Split(' ') is not [var sign, var tone]) yield break;

        yield return Art.Picture.Square(cover.Name + "_00", 120, c =>
        {
            Interface.Tokens.Tile(c, 120, Tone(tone));
            c.Emblem(sign, 60, 60, 88, Tone(tone));
        });
        yield return Art.Picture.Square(cover.Name + "_01", 120, c =>
        {
            using var p = IconSets.Sign(sign, 60, 60, 88);
            c.Put(p, Blur(Cream, 5));
            c.Put(p, Flat(White));
        });
    }
}

/*
 * Makes the crests of the leagues and the marks of the seasons from two tables whose order sets
 * the names. OfLeagues turns each row into a large and a small Crest; OfSeasons turns each month
 * into one SeasonMark that carries further names for the later years. Both painters use fixed
 * coordinates and work from back to front, with the emblem laid into a finished well.
 */
using SkiaSharp;
using Vantor.Engine;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Interface;

/// <summary>The crests of the race: its leagues, best first, and a mark for the season of every month.</summary>
internal static class Honours
{
    /// <summary>
    /// The place in the table is the rank: the first row becomes League_1 with six gems, the sixth
    /// League_6 with one. Reordering the rows changes both.
    /// </summary>
    private static readonly (string Tone, string Sign)[] Leagues =
    [
        ("ultimate", "polar-star"), ("legend", "lighthouse"), ("hero", "lantern-flame"),
        ("rare", "magic-lamp"), ("advanced", "candle-holder"), ("normal", "match-tip"),
    ];

    private static readonly (string Tone, string Sign)[] Months =
    [
        ("rare", "snowflake-1"), ("ultimate", "heart-wings"), ("advanced", "clover"),
        ("mana", "umbrella"), ("rose", "daisy"), ("legend", "sun"),
        ("mana", "beach-ball"), ("advanced", "watermelon"), ("accent", "acorn"),
        ("accent", "pumpkin-lantern"), ("hero", "paper-lantern"), ("rare", "snowman"),
    ];

    /// <summary>"League_1" is the top league; each also as "_Small".</summary>
    public static IEnumerable<Picture> OfLeagues => Leagues.SelectMany((league, i) => new[]
    {
        Picture.Square($"League_{i + 1}", 112, c => Crest(c, Tone(league.Tone), league.Sign, gems: 6 - i)),
        Picture.Square($"League_{i + 1}_Small", 44, c =>
        {
            // Crest draws for a picture of 112, so the canvas has to shrink before the call; 44 /
            // 112 is about .39.
            c.Scale(44 / 112f);
            Crest(c, Tone(league.Tone), league.Sign, gems: 6 - i);
        }),
    });

    /// <summary>"SeasonMark_202601" and so on: seasons are called by their month, and every January has the same mark.</summary>
    public static IEnumerable<Picture> OfSeasons => Months.Select((month, i) =>
    {
        var years = Enumerable.Range(2026, count: 21);   // as long as the tables have seasons
        // The month is padded to two digits, so January runs from SeasonMark_202601 to
        // SeasonMark_204601.
        string[] names = [.. years.Select(year => $"SeasonMark_{year}{i + 1:00}")];
        var mark = Picture.Square(names[0], 72, c => SeasonMark(c, Tone(month.Tone), month.Sign));
        // The first name is the picture's own, so only the other 20 go into Also.
        return mark with { Also = names[1..] };
    });

    private static void SeasonMark(SKCanvas c, Tone t, string sign)
    {
        c.Solid(Oval(36, 38, 35, 35), Gold.Mix(Ink, .35f), 4);
        c.Solid(Oval(36, 36, 35, 35), Gold, 0);

        using var well = Oval(36, 36, 28, 28);
        c.Put(well, Line(Ink, 3));
        c.Put(well, Radial(36, 28, 36, t.Light.Mix(t.Base, .3f), t.Base, t.Dark));
        c.Edge(well, 0, 3, Ink.Fade(.5f), 1.5f);
        c.Emblem(sign, 36, 36, 42, t);
    }

    private static void Crest(SKCanvas c, Tone t, string sign, int gems)
    {
        // Laurel on both sides
        foreach (int side in new[] { -1, 1 })
        {
            for (int i = 0; i < 5; i++)
            {
                // The leaves climb and straighten: on the right the first stands at (100, 88)
                // turned by 70, the last at (88, 28) turned by 2. The left side mirrors them
                // through the sign of side.
                float x = 56 + side * (44 - i * 3);
                float y = 88 - i * 15;
                c.At(x, y, () => c.Solid(Form("M0 0C-8-6-8-18 0-26C8-18 8-6 0 0Z"), Gold, 3), turn: side * (70 - i * 17));
            }
        }

        using var shield = Form("M56 4C70 14 86 17 98 16C100 56 92 90 56 108C20 90 12 56 14 16C26 17 42 14 56 4Z");
        c.Shadow(shield, 5, 5, .6f);
        c.Put(shield, Line(Ink, 9));
        c.Put(shield, Line(Gold, 3));
        c.Put(shield, Down(4, 108, t.Light, t.Base, t.Dark));
        c.Edge(shield, 2, 2, White.Fade(.7f));
        c.Edge(shield, -2.5f, -2.5f, Ink.Fade(.35f));

        using var well = Form("M56 17C68 25 78 28 87 28C87 58 80 82 56 95C32 82 25 58 25 28C34 28 44 25 56 17Z");
        c.Put(well, Line(Ink.Fade(.5f), 3));
        c.Put(well, Radial(56, 46, 54, t.Base.Mix(t.Light, .4f), t.Dark.Mix(t.Base, .3f), t.Dark.Mix(Ink, .5f)));
        c.Emblem(sign, 56, 52, 52, t);

        for (int i = 0; i < gems; i++)
        {
            // Counting from the middle keeps the row centred. Six gems run from -2.5 to 2.5, and
            // the outer ones sit 8.75 above 104 to follow the shield's foot; a single gem gets 0
            // and sits at (56, 104).
            float fromMiddle = i - (gems - 1) / 2f;
            c.Solid(Diamond(56 + fromMiddle * 13, 104 - MathF.Abs(fromMiddle) * 3.5f, 6, 7), Gold, 2.5f);
        }
    }
}

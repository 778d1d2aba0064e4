/*
 * Writes titles in one language as pictures of a fixed size. Read looks up the text for each line
 * of the list, and Write lays it out, shrinks it if need be and paints it with a shadow and a
 * spark. The painting is recorded at once, because the fonts are disposed when Read returns. For
 * that reason Read fills a list and does not yield.
 */
using SkiaSharp;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Engine;
using static Vantor.ContentBuilder.Art.Brush;

namespace Vantor.ContentBuilder.Art.Icons;

/// <summary>Titles as pictures, one atlas for each language: content/art/words.yaml names the text of each.</summary>
internal static class WordPictures
{
    private const float Width = 420, Height = 90;
    /// <summary>
    /// The keys are also the column names of the text sheets; the values are the language codes the
    /// fonts are given.
    /// </summary>
    private static readonly Dictionary<string, string> Languages = new()
    {
        ["KR"] = "ko",
        ["EN"] = "en",
        ["JP"] = "ja",
        ["CS"] = "zh-CN",
        ["CT"] = "zh-TW",
        ["DE"] = "de",
        ["FR"] = "fr",
    };

    public static IEnumerable<Picture> Read(Workshop shop, string language, Theme theme)
    {
        var file = Path.Combine(shop.Source, "art", "words.yaml");
        // Of rows with the same Id the first one counts; without DistinctBy, ToDictionary would
        // throw.
        var texts = Texts.Read(shop.OnlyToRead())
            .SelectMany(sheet => sheet.Rows)
            .DistinctBy(row => row["Id"])
            .ToDictionary(row => row["Id"]!);

        using var fonts = new Fonts(Path.Combine(shop.Output, "fonts")) { Language = Languages[language] };
        var pictures = new List<Picture>();
        foreach (var (name, key, line, column) in IconLists.Lines(shop, file))
        {
            if (!texts.TryGetValue(key, out var text))
            {
                bool isFirst = language == "KR";   // the others would only repeat it
                if (isFirst) shop.Report(file, line, column, $"there is no text \"{key}\"");
                continue;
            }
            pictures.Add(new(name, Width, Height, Recorded(c => Write(c, fonts, text[language], theme.Texts["display"]))));
        }
        return pictures;
    }

    /// <summary>Paints now what is shown later, when the fonts are gone.</summary>
    private static Action<SKCanvas> Recorded(Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        // The margin of 60 leaves room for outline, shadow and spark, which may pass the picture's
        // edge.
        paint(recorder.BeginRecording(new(-60, -60, Width + 60, Height + 60)));
        var done = recorder.EndRecording();
        return c => c.DrawPicture(done);
    }

    private static void Write(SKCanvas c, Fonts fonts, string text, TextStyle style)
    {
        var large = style with { Size = 60, Outline = 7 };
        // A title is never cut: a long one is written smaller.
        float needs = fonts.Layout(text, large, new(10 * Width, Height, Spot.Center, Wraps: false)).Size.Width;
        // A title 600 wide goes from size 60 to 60 * 420 / 600 * .98 = 41.16. The .98 keeps it a
        // little inside the width.
        if (needs > Width) large = large with { Size = large.Size * Width / needs * .98f };

        var layout = fonts.Layout(text, large, new(Width, Height, Spot.Center, Wraps: false));
        var strokes = new Strokes();
        var violet = Palette.Rgb(0x6A2A86);
        // The shadow comes first so that the title lies over it. Its wider outline shows around
        // the letters, 6 lower.
        layout.Draw(strokes, 0, 6, large with { Color = violet, Lower = null, OutlineColor = Palette.Ink, Outline = 10 });
        layout.Draw(strokes, 0, 0, large with { OutlineColor = violet });
        strokes.Paint(c);
        // The spark follows the end of the centred text: a title 300 wide has it at 210 + 150 + 6
        // = 366.
        c.Put(Spark(Width / 2 + layout.Size.Width / 2 + 6, 16, 13), Flat(Palette.White));
    }
}

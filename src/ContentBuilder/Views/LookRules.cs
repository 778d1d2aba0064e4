using System.Text.Json;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>What one couldn't read or tell apart on any screen: the look is in all of them.</summary>
internal static class LookRules
{
    /// <summary>Everything is painted in these colours: a theme that can't be read is told alone.</summary>
    public static void Read(Workshop shop)
    {
        var theme = Path.Combine(shop.Source, "look", "theme.json");
        try { Theme.Read(theme); }
        catch (JsonException e) { shop.Report(theme, (int)(e.LineNumber ?? 0) + 1, (int)(e.BytePositionInLine ?? 0) + 1, "this is no JSON", isUnread: true); }
        catch (InvalidDataException e) { shop.Report(theme, Line(theme, $"\"{e.Message.Split('\'')[^2]}\""), 1, e.Message, isUnread: true); }
    }

    private static int Line(string file, string words) => 1 + File.ReadLines(file).TakeWhile(line => !line.Contains(words, StringComparison.OrdinalIgnoreCase)).Count();

    public static void Check(Workshop shop, string styles, string theme)
    {
        foreach (var same in Theme.Read(theme).Colors.GroupBy(c => c.Value).Where(same => same.Count() > 1))
            foreach (var (name, _) in same) shop.Report(theme, Line(theme, $"\"{name}\": \"#"), 1, $"{string.Join(" and ", same.Select(c => c.Key))} are one colour, and each means something else");
        foreach (var (name, tone) in Theme.Read(theme).Tones)
            if (Light(tone.Light) <= Light(tone.Base) || Light(tone.Base) <= Light(tone.Dark)) shop.Report(theme, Line(theme, $"\"{name}\": ["), 1, $"{name}: a tone goes from light to dark");
        foreach (var (name, style) in Theme.Read(theme).Texts.Where(t => t.Value.Size is < 12 or > 80)) shop.Report(theme, Line(theme, $"\"{name}\": {{ \"size\""), 1, $"{name}: letters of {style.Size} can't be read (12 to 80)");
        foreach (var (name, style) in Theme.Read(theme).Texts)
            if (style.OnLight == (Light(style.Color) > 128))
                shop.Report(theme, Line(theme, $"\"{name}\": {{ \"size\""), 1, $"{name}: {(style.OnLight ? "light letters on a light ground" : "dark letters on a dark ground")} can't be read; \"onLight\" says which ground it is");

        foreach (var same in Theme.Read(theme).Tones.GroupBy(tone => tone.Value).Where(same => same.Count() > 1))
            foreach (var (name, _) in same) shop.Report(theme, Line(theme, $"\"{name}\": ["), 1, $"{string.Join(" and ", same.Select(tone => tone.Key))} have the same colours: nobody could tell them apart");

        // On and off, full and empty: each part of a control has a picture of its own.
        foreach (var control in XDocument.Load(styles, LoadOptions.SetLineInfo).Root!.Elements())
            foreach (var same in control.Elements("Image").Where(part => part.Attribute("sprite") is not null).GroupBy(part => part.Attribute("sprite")!.Value).Where(same => same.Count() > 1))
                foreach (var part in same) shop.Report(styles, ((IXmlLineInfo)part).LineNumber, ((IXmlLineInfo)part).LinePosition, $"{string.Join(" and ", same.Select(e => e.Attribute("name")?.Value))} look the same: \"{same.Key}\"");
        // "On" shows the picture of on.
        foreach (var part in XDocument.Load(styles, LoadOptions.SetLineInfo).Descendants("Image").Attributes("sprite"))
            if (part.Parent!.Parent!.Elements("Image").Attributes("name").FirstOrDefault(name => name.Parent != part.Parent && part.Value.EndsWith("_" + name.Value, StringComparison.OrdinalIgnoreCase)) is { } other)
                shop.Report(styles, ((IXmlLineInfo)part).LineNumber, ((IXmlLineInfo)part).LinePosition, $"{part.Parent.Attribute("name")?.Value} shows \"{part.Value}\", which is for {other.Value}");
    }

    private static float Light(SKColor color) => color.Red * .3f + color.Green * .59f + color.Blue * .11f;
}

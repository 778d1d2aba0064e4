using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Vantor.ContentBuilder.Art;

/// <summary>What is wrong with a drawing, and where.</summary>
public sealed class DrawingFault(string file, int line, string text) : Exception(text)
{
    public string File => file;
    public int Line => line;
}

/// <summary>An SVG of content/art as it was drawn: its shapes, its names, and the dress in which it is worn.
/// How it is painted stands in <see cref="DrawingPainter"/>; docs/content.md tells artists both.</summary>
public sealed partial class Drawing
{
    private static readonly XNamespace XLink = "http://www.w3.org/1999/xlink";
    private readonly Dictionary<string, XElement> _named = [];
    private readonly List<(string Class, string[][] Style)> _rules = [];

    public string File { get; }
    public XElement Root { get; }
    /// <summary>What an ordinary viewer shows.</summary>
    public SKRect Area { get; }

    /// <param name="dress">The "media" of the style sheet in it that holds beside the common one.</param>
    public Drawing(string file, string? dress = null)
    {
        File = file;
        try { Root = XDocument.Load(file, LoadOptions.SetLineInfo).Root!; }
        catch (XmlException e) { throw new DrawingFault(file, e.LineNumber, e.Message); }
        foreach (var e in Root.Descendants())
            if (e.Attribute("id") is { } id) _named[id.Value] = e;
        var sheets = Root.Descendants().Where(e => e.Name.LocalName == "style").ToLookup(e => e.Attribute("media")?.Value ?? "");
        if (dress != null && !sheets.Contains(dress)) throw Fault(Root, $"there is no dress '{dress}' in it");
        foreach (var sheet in dress == null ? sheets[""] : sheets[""].Concat(sheets[dress]))
            foreach (Match rule in Rule().Matches(sheet.Value))
                foreach (var name in rule.Groups[1].Value.Split(',')) _rules.Add((name.Trim().TrimStart('.'), Declarations(rule.Groups[2].Value)));
        Area = Numbers(Root, "viewBox") is [var x, var y, var w, var h] ? SKRect.Create(x, y, w, h) : throw Fault(Root, "the drawing has no viewBox");
    }

    public DrawingFault Fault(XElement at, string text) => new(File, ((IXmlLineInfo)at).LineNumber, text);

    public XElement Named(string name, XElement? asker = null) => _named.TryGetValue(name, out var e) ? e : throw Fault(asker ?? Root, $"nothing in the drawing is called '{name}'");

    /// <summary>What "href" or "url(#...)" stands for.</summary>
    public XElement? Referred(XElement e, string attribute) => Own(e, attribute) is { } link && link != "none" ? Named(link.Replace("url(", "").Trim('#', ')', '"', '\''), e) : null;

    /// <summary>What an element itself says: in its "style", by its classes, or as an attribute.</summary>
    public string? Own(XElement e, string name) => Said(e, name) is var said && said == "currentColor" ? Said(e, "color") : said;

    private string? Said(XElement e, string name)
    {
        if (e.Attribute("style") is { } style && Declarations(style.Value).LastOrDefault(d => d[0] == name) is { } told) return told[1];
        if (e.Attribute("class") is { } classes)
            for (int i = _rules.Count - 1; i >= 0; i--)
                if (classes.Value.Split(' ').Contains(_rules[i].Class) && _rules[i].Style.LastOrDefault(d => d[0] == name) is { } ruled) return ruled[1];
        return (e.Attribute(name) ?? (name == "href" ? e.Attribute(XLink + name) : null))?.Value;
    }

    public bool Is(XElement e, string name) => e.Attribute("class")?.Value.Split(' ').Contains(name) == true;
    public bool IsShown(XElement e) => Own(e, "display") != "none";

    public float Number(XElement e, string name, float otherwise = 0) => Numbers(e, name) is [var n, ..] ? n : otherwise;

    public float[] Numbers(XElement e, string name)
    {
        if (Own(e, name) is not { } text) return [];
        try { return ReadNumbers(text); }
        catch (FormatException) { throw Fault(e, $"'{text}' is no {name}"); }
    }

    public static float[] ReadNumbers(string text) => [.. text.Split([' ', ',', '\n'], StringSplitOptions.RemoveEmptyEntries)
        .Select(n => n.EndsWith('%') ? float.Parse(n[..^1], CultureInfo.InvariantCulture) / 100 : float.Parse(n.Replace("px", ""), CultureInfo.InvariantCulture))];

    private static string[][] Declarations(string text) => [.. text.Split(';').Select(d => d.Split(':', 2, StringSplitOptions.TrimEntries)).Where(d => d.Length == 2)];

    [GeneratedRegex(@"([^{}]+)\{([^{}]*)\}")] private static partial Regex Rule();
}

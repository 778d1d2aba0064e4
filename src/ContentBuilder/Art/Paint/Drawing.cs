/*
 * Loads one SVG and answers what its elements say, without drawing anything. The constructor
 * indexes the ids, then reads the common style rules and after them those of the chosen dress;
 * that order lets the dress win, since lookups search the rules from the end. Questions about
 * attributes go through Own, which weighs inline style, class rules and plain attributes, and
 * Number, Numbers and Referred build on it. Values are not inherited from parent elements here: a
 * caller that wants this must hand them down. Errors in the drawing become a DrawingFault with
 * file and line.
 */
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
    /// <summary>
    /// In reading order, with one entry per selector name. The order carries meaning: a later entry
    /// beats an earlier one.
    /// </summary>
    private readonly List<(string Class, string[][] Style)> _rules = [];

    public string File { get; }
    public XElement Root { get; }
    /// <summary>What an ordinary viewer shows.</summary>
    public SKRect Area { get; }

    /// <param name="dress">The "media" of the style sheet in it that holds beside the common one.</param>
    public Drawing(string file, string? dress = null)
    {
        File = file;
        // Without SetLineInfo, Fault would have no line numbers to give.
        try { Root = XDocument.Load(file, LoadOptions.SetLineInfo).Root!; }
        catch (XmlException e) { throw new DrawingFault(file, e.LineNumber, e.Message); }

        // If an id occurs twice, the later element holds. An id on the root itself is not entered.
        foreach (var id in Root.Descendants().Attributes("id")) _named[id.Value] = id.Parent!;

        const string common = "";
        // A sheet without "media" falls under the empty key and so counts as common.
        var sheets = Root.Descendants()
            .Where(e => e.Name.LocalName == "style")
            .ToLookup(e => e.Attribute("media")?.Value ?? common);
        foreach (var sheet in sheets[common]) ReadRules(sheet.Value);
        if (dress != null)
        {
            if (!sheets.Contains(dress)) throw Fault(Root, $"there is no dress '{dress}' in it");
            foreach (var sheet in sheets[dress]) ReadRules(sheet.Value);
        }

        // Needs exactly four numbers; fewer or more are treated like a missing viewBox.
        if (Numbers(Root, "viewBox") is not [var x, var y, var w, var h]) throw Fault(Root, "the drawing has no viewBox");
        Area = SKRect.Create(x, y, w, h);
    }

    /// <summary>
    /// ".a, .b { fill: #fff }" gives two entries, "a" and "b", that share one style. What remains
    /// of a selector is compared whole with a class name, so selectors that combine several parts
    /// find no match.
    /// </summary>
    private void ReadRules(string sheet)
    {
        foreach (Match rule in Rule().Matches(sheet))
        {
            var style = Declarations(rule.Groups[2].Value);
            foreach (var name in rule.Groups[1].Value.Split(',')) _rules.Add((name.Trim().TrimStart('.'), style));
        }
    }

    public DrawingFault Fault(XElement at, string text) => new(File, ((IXmlLineInfo)at).LineNumber, text);

    public XElement Named(string name, XElement? asker = null) =>
        _named.TryGetValue(name, out var e) ? e : throw Fault(asker ?? Root, $"nothing in the drawing is called '{name}'");

    /// <summary>What "href" or "url(#...)" stands for.</summary>
    public XElement? Referred(XElement e, string attribute)
    {
        // "url(#sky)" and "#sky" both come down to "sky". An absent link or "none" gives null, but
        // a name that isn't in the drawing is a fault at the asking element.
        var link = Own(e, attribute);
        return link is null or "none" ? null : Named(link.Replace("url(", "").Trim('#', ')', '"', '\''), e);
    }

    /// <summary>What an element itself says: in its "style", by its classes, or as an attribute.</summary>
    public string? Own(XElement e, string name)
    {
        var said = Said(e, name);
        // The "color" is sought on the same element, not on its parents, and may be null.
        return said == "currentColor" ? Said(e, "color") : said;
    }

    private string? Said(XElement e, string name)
    {
        // An inline style beats class rules, and these beat the attribute, as in CSS.
        if (e.Attribute("style") is { } style && In(Declarations(style.Value)) is { } own) return own;

        // Of several rules the last one holds.
        var classes = e.Attribute("class")?.Value.Split(' ') ?? [];
        for (int i = _rules.Count - 1; i >= 0; i--)
        {
            if (classes.Contains(_rules[i].Class) && In(_rules[i].Style) is { } ruled) return ruled;
        }

        // Older SVGs write xlink:href; it is asked for when there is no plain href.
        var attribute = e.Attribute(name) ?? (name == "href" ? e.Attribute(XLink + name) : null);
        return attribute?.Value;

        // If a property is declared twice in one block, the last one counts.
        string? In(string[][] declarations) => declarations.LastOrDefault(d => d[0] == name)?[1];
    }

    public bool Is(XElement e, string name) => e.Attribute("class")?.Value.Split(' ').Contains(name) == true;
    public bool IsShown(XElement e) => Own(e, "display") != "none";

    /// <summary>
    /// Takes the first of several numbers; a missing or empty value gives the fallback, while
    /// unreadable text is a fault.
    /// </summary>
    public float Number(XElement e, string name, float otherwise = 0) => Numbers(e, name) is [var n, ..] ? n : otherwise;

    public float[] Numbers(XElement e, string name)
    {
        if (Own(e, name) is not { } text) return [];
        try { return ReadNumbers(text); }
        catch (FormatException) { throw Fault(e, $"'{text}' is no {name}"); }
    }

    public static float[] ReadNumbers(string text) =>
        [.. text.Split([' ', ',', '\n'], StringSplitOptions.RemoveEmptyEntries).Select(ReadNumber)];

    /// <summary>
    /// A percentage becomes a fraction, "35%" to 0.35, and "4px" is read as 4. The invariant
    /// culture keeps the point a decimal sign on every machine.
    /// </summary>
    private static float ReadNumber(string text) => text.EndsWith('%')
        ? float.Parse(text[..^1], CultureInfo.InvariantCulture) / 100
        : float.Parse(text.Replace("px", ""), CultureInfo.InvariantCulture);

    /// <summary>
    /// Splits at the first colon, so a value may contain more of them. Pieces without a colon, such
    /// as the blank after a last semicolon, are dropped.
    /// </summary>
    private static string[][] Declarations(string text) =>
        [.. text.Split(';').Select(d => d.Split(':', 2, StringSplitOptions.TrimEntries)).Where(d => d.Length == 2)];

    [GeneratedRegex(@"([^{}]+)\{([^{}]*)\}")] private static partial Regex Rule();
}

using System.Xml;
using System.Xml.Linq;

namespace Vantor.Engine;

/// <summary>An element of a view together with the styles it stands on. What the element says itself counts before its style,
/// and the named style before the one that all elements of this tag have. Inner parts are joined by their names, so that a screen can change a part of a style.</summary>
internal sealed class ViewNode
{
    private readonly Dictionary<string, XAttribute> _attributes = [];
    private readonly List<XElement> _children = [];
    private readonly Dictionary<string, List<XElement>> _layersOf = [];

    public XElement Element { get; }
    public string Tag => Element.Name.LocalName;
    public IReadOnlyDictionary<string, XAttribute> Attributes => _attributes;

    private ViewNode(IEnumerable<XElement> layers, Styles styles)
    {
        var own = layers.ToList();
        Element = own[^1];
        var style = own.Select(l => (string?)l.Attribute("style")).LastOrDefault(s => s != null);
        var basis = styles.Of(Tag, style).ToList();
        foreach (var layer in basis.Concat(own))
        {
            // A style with parts of its own has them in place of the general ones.
            if (basis.Count == 2 && layer == basis[1] && layer.HasElements) { _children.Clear(); _layersOf.Clear(); }
            foreach (var a in layer.Attributes()) if (a.Parent!.Parent?.Name != Styles.Root || a.Name != "name") _attributes[a.Name.LocalName] = a;
            foreach (var child in layer.Elements())
            {
                var name = (string?)child.Attribute("name");
                if (name != null && _layersOf.TryGetValue(name, out var known) && known[0].Name == child.Name) { known.Add(child); continue; }
                _children.Add(child);
                if (name != null) _layersOf[name] = [child];
            }
        }
    }

    public static ViewNode Of(XElement element, Styles styles) => new([element], styles);

    public IEnumerable<ViewNode> Children(Styles styles)
    {
        foreach (var child in _children)
            yield return (string?)child.Attribute("name") is { } name && _layersOf[name] is var layers && layers[0] == child ? new(layers, styles) : new([child], styles);
    }

    public string? this[string attribute] => _attributes.GetValueOrDefault(attribute)?.Value;
}

/// <summary>How elements look that say no more than their tag and a style: content/look/styles.xml. An entry without a name holds for all elements of its tag.</summary>
public sealed class Styles
{
    internal static readonly XName Root = "Styles";

    private readonly Dictionary<(string Tag, string Name), XElement> _entries = [];

    public static Styles Read(string path)
    {
        var styles = new Styles();
        if (!File.Exists(path)) { Log.Error($"no styles at '{path}'"); return styles; }
        using var file = File.OpenRead(path);
        using var reader = XmlReader.Create(file, null, "file:///content/look/styles.xml");
        foreach (var e in XDocument.Load(reader, LoadOptions.SetLineInfo | LoadOptions.SetBaseUri).Root!.Elements())
            if (!styles._entries.TryAdd((e.Name.LocalName, (string?)e.Attribute("name") ?? ""), e)) throw new ViewException([ViewProblem.At(e, "this style stands here twice")]);
        return styles;
    }

    public IEnumerable<string> Names(string tag) => _entries.Keys.Where(k => k.Tag == tag && k.Name.Length > 0).Select(k => k.Name);
    public bool Has(string tag, string name) => _entries.ContainsKey((tag, name));

    internal IEnumerable<XElement> Of(string tag, string? name)
    {
        if (_entries.TryGetValue((tag, ""), out var all)) yield return all;
        if (name != null && _entries.TryGetValue((tag, name), out var named)) yield return named;
    }
}

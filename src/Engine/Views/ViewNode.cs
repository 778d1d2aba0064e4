using System.Xml;
using System.Xml.Linq;

namespace Vantor.Engine;

/// <summary>An element of a view together with the styles it stands on. What the element says itself counts before its style,
/// and the named style before the one that all elements of this tag have. Inner parts are joined by their names,
/// so that a screen can change a part of a style.</summary>
internal sealed class ViewNode
{
    private readonly Dictionary<string, XAttribute> _attributes = [];
    /// <summary>Each inner part as the styles and the element itself have it, the strongest last.</summary>
    private readonly List<List<XElement>> _children = [];

    public XElement Element { get; }
    public string Tag => Element.Name.LocalName;
    public IReadOnlyDictionary<string, XAttribute> Attributes => _attributes;

    /// <param name="layers">The element as the styles around it and the view itself have it, the strongest last.</param>
    private ViewNode(List<XElement> layers, Styles styles)
    {
        Element = layers[^1];
        var styleName = layers.Select(layer => (string?)layer.Attribute("style")).LastOrDefault(name => name != null);

        if (styles.Find(Tag, "") is { } general) Take(general, isStyle: true);
        if (styleName != null && styles.Find(Tag, styleName) is { } named)
        {
            // A style with parts of its own has them in place of the general ones.
            if (named.HasElements) _children.Clear();
            Take(named, isStyle: true);
        }
        foreach (var layer in layers) Take(layer, isStyle: false);
    }

    /// <summary>What this layer says counts before all that was taken up to now.</summary>
    private void Take(XElement layer, bool isStyle)
    {
        foreach (var a in layer.Attributes())
        {
            // The name of a style is not the name of what has it.
            if (isStyle && a.Name == "name") continue;
            _attributes[a.Name.LocalName] = a;
        }

        foreach (var child in layer.Elements())
        {
            var name = NameOf(child);
            var known = name == null ? null : _children.FindLast(part => NameOf(part[0]) == name);
            if (known?[0].Name == child.Name) known.Add(child);
            else _children.Add([child]);
        }
    }

    private static string? NameOf(XElement element) => (string?)element.Attribute("name");

    public static ViewNode Of(XElement element, Styles styles) => new([element], styles);

    public IEnumerable<ViewNode> Children(Styles styles) => _children.Select(layers => new ViewNode(layers, styles));

    public string? this[string attribute] => _attributes.GetValueOrDefault(attribute)?.Value;
}

/// <summary>How elements look that say no more than their tag and a style: content/look/styles.xml.
/// An entry without a name holds for all elements of its tag.</summary>
public sealed class Styles
{
    private readonly Dictionary<(string Tag, string Name), XElement> _entries = [];

    public static Styles Read(string path)
    {
        var styles = new Styles();
        if (!File.Exists(path))
        {
            Log.Error($"no styles at '{path}'");
            return styles;
        }
        using var file = File.OpenRead(path);
        using var reader = XmlReader.Create(file, settings: null, "file:///content/look/styles.xml");
        foreach (var e in XDocument.Load(reader, LoadOptions.SetLineInfo | LoadOptions.SetBaseUri).Root!.Elements())
        {
            var name = (string?)e.Attribute("name") ?? "";
            bool isNew = styles._entries.TryAdd((e.Name.LocalName, name), e);
            if (!isNew) throw new ViewException([ViewProblem.At(e, "this style stands here twice")]);
        }
        return styles;
    }

    public IEnumerable<string> Names(string tag) =>
        _entries.Keys.Where(entry => entry.Tag == tag && entry.Name.Length > 0).Select(entry => entry.Name);
    public bool Has(string tag, string name) => _entries.ContainsKey((tag, name));

    internal XElement? Find(string tag, string name) => _entries.GetValueOrDefault((tag, name));
}

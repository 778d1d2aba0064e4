using System.Xml;
using System.Xml.Linq;

namespace Vantor.Engine;

/// <summary>Makes the objects of one view file. docs/views.md shows the format by example;
/// every name that does not exist becomes a problem with its line.</summary>
internal sealed class ViewBuilder
{
    /// <summary>The tags that make an object, with what each puts on it.
    /// The last one is what the tag is about: a class made from it takes its place.</summary>
    private static readonly Dictionary<string, Type[]> Tags = new()
    {
        ["View"] = [],
        ["Object"] = [],
        ["Use"] = [],
        ["Panel"] = [typeof(Image)],
        ["Image"] = [typeof(Image)],
        ["Text"] = [typeof(Label)],
        ["Button"] = [typeof(Image), typeof(Button)],
        ["Toggle"] = [typeof(Image), typeof(Toggle)],
        ["Slider"] = [typeof(TouchArea), typeof(Slider)],
        ["ScrollBar"] = [typeof(TouchArea), typeof(ScrollBar)],
        ["Scroll"] = [typeof(TouchArea), typeof(Clip), typeof(ScrollArea)],
        ["DropDown"] = [typeof(Image), typeof(DropDown)],
        ["Input"] = [typeof(Image), typeof(TextField)],
        ["Row"] = [typeof(Row)],
        ["Column"] = [typeof(Row)],
        ["Grid"] = [typeof(Grid)],
        ["Puppet"] = [typeof(Puppet)],
        ["Particles"] = [typeof(Particles)],
    };

    private static readonly HashSet<string> TakeTouches = ["Panel", "Button", "Toggle", "DropDown", "Input"];

    private readonly Styles _styles;
    private readonly ViewClasses _classes;
    private readonly ViewDraft _draft;
    private readonly ViewNames _names;
    private readonly ViewAttributes _attributes;
    private readonly ViewPlaces _places;

    public ViewBuilder(World world, Styles styles, ViewClasses classes, ViewOptions options)
    {
        _styles = styles;
        _classes = classes;
        _draft = new(world, options);
        _names = new(_draft);
        _attributes = new(_draft, _names, styles);
        _places = new(_draft);
    }

    public SceneObject Build(XElement root, string name)
    {
        if (root.Name != "View")
            throw new ViewException([ViewProblem.At(root, $"a view file begins with <View>, not <{root.Name}>")]);
        var view = Make(ViewNode.Of(root, _styles), parent: null);
        view.Name = name;
        _draft.Finish();
        return view;
    }

    /// <summary>For pictures: the screens' own classes have served to check names, and would only wait for data.</summary>
    public static void RemoveScreens(SceneObject view)
    {
        foreach (var c in view.GetAll<Component>())
            if (!IsWidget(c.GetType())) c.Destroy();
    }

    /// <summary>A text or image with a twist of its own still has to be seen.</summary>
    private static bool IsWidget(Type type)
    {
        while (type.Assembly != typeof(Component).Assembly) type = type.BaseType!;
        return type != typeof(Component);
    }

    private SceneObject Make(ViewNode node, SceneObject? parent)
    {
        var o = node.Tag == "Use" ? Included(node) : new SceneObject();
        o.Name = node.Attributes.TryGetValue("name", out var name) ? _draft.Value(name) : node.Tag;
        if (parent != null) o.SetParent(parent);

        var own = AddClasses(node, o);
        if (node.Tag == "Column") o.Get<Row>()!.Vertical = true;
        if (TakeTouches.Contains(node.Tag) && o.Get<Graphic>() is { } face) face.TakesTouches = true;
        if (own.Length > 0) _names.Enter(own);

        foreach (var a in node.Attributes.Values.OrderBy(Rank)) _attributes.Apply(node, o, own, a);
        _places.Place(node, o);
        foreach (var child in node.Children(_styles)) AddChild(child, o);
        foreach (var a in node.Attributes.Values) _attributes.ApplyToParts(node, o, a);

        if (own.Length > 0) _names.Leave();
        if (node.Attributes.TryGetValue("field", out var field)) _names.Bind(field, o, component: null);
        return o;
    }

    /// <summary>What gives a size or a whole style comes first: the other values change single things of it.</summary>
    private static int Rank(XAttribute a) => a.Name.LocalName switch
    {
        "style" => 0,
        "sprite" or "faces" => 1,
        _ => 2,
    };

    private SceneObject Included(ViewNode node)
    {
        if (!node.Attributes.TryGetValue("view", out var view))
        {
            _draft.Wrong(node.Element, "which view? Use view=\"Prefab/Common/...\"");
            return new();
        }
        var name = _draft.Value(view);
        if (_draft.World.Assets.Get<SceneObject>(name + ".prefab") is { } template) return template.Clone();
        _draft.Wrong(view, $"no view '{name}', or it has faults of its own");
        return new();
    }

    /// <summary>Puts on the object what its tag and its classes ask for, and gives those whose values the view may set.</summary>
    private Component[] AddClasses(ViewNode node, SceneObject o)
    {
        var parts = new List<Type>(Tags[node.Tag]);
        var own = new List<Component>();
        node.Attributes.TryGetValue("class", out var written);
        var names = written == null ? "" : _draft.Value(written);
        foreach (var name in names.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries))
        {
            if (_classes.Find(name) is not { } type)
            {
                _draft.Wrong(written!, $"no class '{name}'{Spelling.Suggest(name, _classes.Names)}");
                continue;
            }
            parts.RemoveAll(p => p.IsAssignableFrom(type));
            parts.Add(type);
            own.Add(New(type));
        }
        foreach (var type in parts)
        {
            var made = own.Find(c => c.GetType() == type);
            o.Add(made ?? New(type));
        }

        // A used view brings classes of its own, whose values the user may set.
        if (node.Tag == "Use") own.AddRange(o.Components.Where(c => !own.Contains(c) && !ViewMembers.IsEngine(c)));
        return [.. own];
    }

    private static Component New(Type type) => (Component)Activator.CreateInstance(type)!;

    private void AddChild(ViewNode child, SceneObject o)
    {
        var e = child.Element;
        switch (child.Tag)
        {
            case "Clip":
                AddClip(e, o);
                break;
            case "Add":
                _names.AddRecord(child, o);
                break;
            case var tag when Tags.ContainsKey(tag):
                MakeAll(child, o);
                break;
            case var tag when _classes.Find(tag) is { } type:
                AddComponent(child, o, type);
                break;
            case var tag:
                IEnumerable<string> known = [.. Tags.Keys, "Clip", "Add", .. _classes.Names];
                _draft.Wrong(e, $"no element or class '{tag}'{Spelling.Suggest(tag, known)}");
                break;
        }
    }

    /// <summary>An element may be repeated.</summary>
    private void MakeAll(ViewNode child, SceneObject o)
    {
        int times = 1;
        if (child.Attributes.TryGetValue("times", out var repeat)) _draft.Try(repeat, text => times = _draft.Convert<int>(text));
        int outer = _draft.Copy;
        for (int i = 1; i <= times; i++)
        {
            if (repeat != null) _draft.Copy = i;
            Make(child, o);
        }
        _draft.Copy = outer;
    }

    /// <summary>An element named after a component class puts that component on the object it stands in.</summary>
    private void AddComponent(ViewNode node, SceneObject o, Type type)
    {
        var component = o.Components.FirstOrDefault(c => c.GetType() == type) ?? o.Add(New(type));
        foreach (var a in node.Attributes.Values)
        {
            if (a.Name == "field") _names.Bind(a, o, component);
            else if (!_attributes.TrySet(component, a, o))
                _draft.Wrong(a, $"{type.Name} has no '{a.Name}'{Spelling.Suggest(a.Name.LocalName, ViewMembers.Settable(type))}");
        }
        foreach (var child in node.Children(_styles))
            _draft.Wrong(child.Element, $"a component holds nothing: put this beside <{node.Tag}>");
    }

    private void AddClip(XElement e, SceneObject o)
    {
        var player = o.Get<ClipPlayer>() ?? o.Add<ClipPlayer>();
        try
        {
            var clip = MotionClip.Read(e);
            player.Add(clip);
            // The clips of a whole view are played by whoever opens it;
            // a part of it moves by itself when it has something to do while it rests.
            player.PlaysByItself = player[ClipRole.Idle] != null && player[ClipRole.Open] == null;
            _draft.Later(() => CheckTracks(e, o));
        }
        catch (XmlException x)
        {
            _draft.Wrong(ViewProblem.At(e, x.Message) with { Line = x.LineNumber, Column = x.LinePosition });
        }
    }

    private void CheckTracks(XElement clip, SceneObject o)
    {
        foreach (var track in clip.Elements("Track"))
        {
            var of = (string?)track.Attribute("of") ?? "";
            bool isThere = of.Length == 0 || of == o.Name || o.Find(of) != null || o.FindDeep(of) != null;
            if (isThere) continue;
            var known = o.SelfAndDescendants().Select(part => part.Name);
            _draft.Wrong(track, $"no object '{of}' below '{o.Name}'{Spelling.Suggest(of, known)}");
        }
    }
}

using System.Collections;
using System.Numerics;
using System.Reflection;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>Makes the objects of one view file. docs/views.md shows the format by example; every name that does not exist becomes a problem with its line.</summary>
internal sealed class ViewBuilder(World world, Styles styles, ViewClasses classes, ViewOptions options)
{
    private const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The tags that make an object, with what each puts on it. The last one is what the tag is about: a class made from it takes its place.</summary>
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

    private readonly List<ViewProblem> _problems = [];
    private readonly List<Action> _later = [];
    private readonly List<Component[]> _scopes = [];
    private readonly ViewValues _values = new(world);
    private int _number;

    public SceneObject Build(XElement root, string name)
    {
        if (root.Name != "View") throw new ViewException([ViewProblem.At(root, $"a view file begins with <View>, not <{root.Name}>")]);
        var view = Make(ViewNode.Of(root, styles), null);
        view.Name = name;
        foreach (var check in _later) check();
        if (_problems.Count > 0) throw new ViewException(_problems);
        return view;
    }

    /// <summary>For pictures: the screens' own classes have served to check names, and would only wait for data.</summary>
    public static void RemoveScreens(SceneObject view)
    {
        foreach (var c in view.GetAll<Component>()) if (c.GetType().BaseType is { } type && !IsEngine(c) && !IsWidget(type)) c.Destroy();
    }

    private void Wrong(XObject at, string text) => _problems.Add(ViewProblem.At(at, text));

    // In a repeated element {n} is the number of the copy.
    private string Value(XAttribute a) => a.Value.Contains("{n}") ? a.Value.Replace("{n}", _number.ToString()) : a.Value;

    private void Try(XAttribute a, Action<string> set)
    {
        _values.Missing = text => { if (options.Strict) Wrong(a, text); else Log.Warning(ViewProblem.At(a, text).ToString()); };
        try { set(Value(a)); }
        catch (FormatException e) { Wrong(a, e.Message); }
    }

    // ---- objects ----

    private SceneObject Make(ViewNode node, SceneObject? parent)
    {
        var o = node.Tag == "Use" ? Included(node) : new SceneObject();
        o.Name = node.Attributes.TryGetValue("name", out var name) ? Value(name) : node.Tag;
        if (parent != null) o.SetParent(parent);

        var own = AddClasses(node, o);
        if (node.Tag == "Column") o.Get<Row>()!.Vertical = true;
        if (TakeTouches.Contains(node.Tag) && o.Get<Graphic>() is { } face) face.TakesTouches = true;
        if (own.Length > 0) _scopes.Add(own);

        // What gives a size or a whole style comes first: the other values change single things of it.
        foreach (var a in node.Attributes.Values.OrderBy(a => a.Name.LocalName switch { "style" => 0, "sprite" or "faces" => 1, _ => 2 })) Apply(node, o, own, a);
        Place(node, o);
        foreach (var child in node.Children(styles)) AddChild(child, o);
        foreach (var a in node.Attributes.Values) ApplyToParts(node, o, a);

        if (own.Length > 0) _scopes.RemoveAt(_scopes.Count - 1);
        if (node.Attributes.TryGetValue("field", out var field)) Bind(field, o, null);
        return o;
    }

    private SceneObject Included(ViewNode node)
    {
        if (!node.Attributes.TryGetValue("view", out var view)) { Wrong(node.Element, "which view? Use view=\"Prefab/Common/...\""); return new(); }
        if (world.Assets.Get<SceneObject>(Value(view) + ".prefab") is { } template) return template.Clone();
        Wrong(view, $"no view '{Value(view)}', or it has faults of its own");
        return new();
    }

    private Component[] AddClasses(ViewNode node, SceneObject o)
    {
        var parts = new List<Type>(Tags[node.Tag]);
        var own = new List<Component>();
        if (node.Attributes.TryGetValue("class", out var written))
            foreach (var name in Value(written).Split([' ', ','], StringSplitOptions.RemoveEmptyEntries))
            {
                if (classes.Find(name) is not { } type) { Wrong(written, $"no class '{name}'{ViewProblem.Suggest(name, classes.Names)}"); continue; }
                parts.RemoveAll(p => p.IsAssignableFrom(type));
                parts.Add(type);
                own.Add((Component)Activator.CreateInstance(type)!);
            }
        foreach (var type in parts) o.Add(own.Find(c => c.GetType() == type) ?? (Component)Activator.CreateInstance(type)!);
        // A used view brings classes of its own, whose values the user may set.
        return node.Tag == "Use" ? [.. own, .. o.Components.Where(c => !own.Contains(c) && !IsEngine(c))] : [.. own];
    }

    // A text or image with a twist of its own still has to be seen.
    private static bool IsWidget(Type type) => type != typeof(Component) && (type.Assembly == typeof(Component).Assembly || type.BaseType is { } below && IsWidget(below));

    private static bool IsEngine(Component c) => c.GetType().Assembly == typeof(Component).Assembly;

    private void AddChild(ViewNode child, SceneObject o)
    {
        var e = child.Element;
        switch (child.Tag)
        {
            case "Clip": AddClip(e, o); return;
            case "Add": AddRecord(child, o); return;
        }
        if (!Tags.ContainsKey(child.Tag))
        {
            if (classes.Find(child.Tag) is { } type) AddComponent(child, o, type);
            else Wrong(e, $"no element or class '{child.Tag}'{ViewProblem.Suggest(child.Tag, Tags.Keys.Append("Clip").Append("Add").Concat(classes.Names))}");
            return;
        }
        int times = 1;
        if (child.Attributes.TryGetValue("times", out var repeat)) Try(repeat, text => times = (int)_values.Convert(text, typeof(int))!);
        int outer = _number;
        for (int i = 1; i <= times; i++)
        {
            if (repeat != null) _number = i;
            Make(child, o);
        }
        _number = outer;
    }

    /// <summary>An element named after a component class puts that component on the object it stands in.</summary>
    private void AddComponent(ViewNode node, SceneObject o, Type type)
    {
        var component = o.Components.FirstOrDefault(c => c.GetType() == type) ?? o.Add((Component)Activator.CreateInstance(type)!);
        foreach (var a in node.Attributes.Values)
            if (a.Name == "field") Bind(a, o, component);
            else if (!TrySet(component, a, o)) Wrong(a, $"{type.Name} has no '{a.Name}'{ViewProblem.Suggest(a.Name.LocalName, Settable(type))}");
        foreach (var child in node.Children(styles)) Wrong(child.Element, $"a component holds nothing: put this beside <{node.Tag}>");
    }

    // ---- attributes ----

    private void Apply(ViewNode node, SceneObject o, Component[] own, XAttribute a)
    {
        switch (a.Name.LocalName)
        {
            case "name" or "class" or "field" or "times" or "view" or "at" or "pos" or "size" or "margin" or "pivot" or "free" or "text" or "key" or "icon" or "sample": return;
            case "style": Try(a, text => SetStyle(node, o, text)); return;
            case "scale": Try(a, text => o.Box.Scale = ViewValues.Pair(text)); return;
            case "turn": Try(a, text => o.Box.Angle = ViewValues.Number(text)); return;
            case "active": Try(a, text => o.SetActive((bool)_values.Convert(text, typeof(bool))!)); return;
            case "alpha": Try(a, text => o.GetOrAdd<Group>().Alpha = ViewValues.Number(text)); return;
            case "look": Try(a, text => o.GetOrAdd<Group>().Look = (Look)_values.Convert(text, typeof(Look))!); return;
            case "crop": Try(a, text => { if (text == "true") o.GetOrAdd<Clip>(); else o.GetOrAdd<Clip>().Radius = ViewValues.Number(text); }); return;
            case "touch": Try(a, text => (o.Get<Graphic>() ?? o.Add<TouchArea>()).TakesTouches = (bool)_values.Convert(text, typeof(bool))!); return;
            case "color" when node.Tag is "Image" or "Panel" && node["sprite"] is null or "": o.Get<Image>()!.Plain = true; break;
            case "click":
                if (o.Get<Button>() == null)
                {
                    (o.Get<Graphic>() ?? o.Add<TouchArea>()).TakesTouches = true;
                    o.Add<Button>().Springs = false;
                }
                break;
        }
        foreach (var c in own) if (TrySet(c, a, o)) return;
        foreach (var c in o.Components) if (IsEngine(c) && TrySet(c, a, o)) return;
        Wrong(a, $"<{node.Tag}> has no '{a.Name}'{ViewProblem.Suggest(a.Name.LocalName, o.Components.SelectMany(c => Settable(c.GetType())).Concat(Common))}");
    }

    private static readonly string[] Common = ["name", "class", "field", "style", "at", "pos", "size", "margin", "pivot", "scale", "turn", "alpha", "active", "look", "crop", "touch", "click", "free", "times", "sample", "text", "key", "icon"];

    private void SetStyle(ViewNode node, SceneObject o, string text)
    {
        if (o.Get<Label>() is { } label && Theme.Of(world).Texts.TryGetValue(text, out var letters)) label.Style = letters;
        else if (!styles.Has(node.Tag, text))
            throw new FormatException($"no style '{text}' for <{node.Tag}>{ViewProblem.Suggest(text, styles.Names(node.Tag).Concat(o.Get<Label>() != null ? Theme.Of(world).Texts.Keys : []))}");
    }

    /// <summary>Texts and icons of a button, a toggle or a row stand in parts that its style made.</summary>
    private void ApplyToParts(ViewNode node, SceneObject o, XAttribute a)
    {
        switch (a.Name.LocalName)
        {
            case "text" or "key":
                if (o.GetInChildren<Label>() is not { } label) Wrong(a, $"there is no text in this <{node.Tag}>");
                else if (a.Name == "text") label.Text = Value(a).Replace("\\n", "\n");
                else options.Localize(label, Value(a));
                break;
            case "icon":
                if (o.FindDeep("Icon")?.Get<Image>() is { } icon) Try(a, text => icon.Sprite = (Sprite?)_values.Convert(text, typeof(Sprite)));
                else Wrong(a, $"there is no image 'Icon' in this <{node.Tag}>");
                break;
            case "sample" when options.Samples:
                Try(a, text =>
                {
                    if (o.Get<TextField>() is { } field) field.Text = text;
                    else if (text is "shown" or "hidden") o.SetActive(text == "shown");
                    else if (int.TryParse(text, out int count) && o.Get<Label>() == null) { o.SetActive(true); for (int i = 1; i < count; i++) o.Clone(o.Parent); }
                    else if (o.Get<Image>() is { } image && o.GetInChildren<Label>() == null) image.Sprite = (Sprite?)_values.Convert(text, typeof(Sprite));
                    else if (o.GetInChildren<Label>() is { } shown) shown.Text = text.Replace("\\n", "\n");
                    else throw new FormatException("a sample is shown, hidden, a number of copies, or what a text or image shows");
                });
                break;
        }
    }

    private static IEnumerable<string> Settable(Type type) => IsOurs(type)
        ? type.GetProperties().Where(p => p.CanWrite && p.Name is not "Enabled").Select(p => char.ToLowerInvariant(p.Name[0]) + p.Name[1..].Replace("InView", ""))
        : MembersOf(type).Select(m => m.Name).Where(n => !n.StartsWith('<'));

    private static bool IsOurs(Type type) => type.Assembly == typeof(Component).Assembly;

    private static IEnumerable<MemberInfo> MembersOf(Type type)
    {
        for (var t = type; t != null && t != typeof(Component) && t != typeof(object); t = t.BaseType!)
            foreach (var m in t.GetMembers(Any)) if (m is FieldInfo or PropertyInfo { CanWrite: true }) yield return m;
    }

    /// <summary>The classes of screens are named exactly; the engine's own properties begin with a small letter in views.</summary>
    private static MemberInfo? Member(Type type, string name) =>
        MembersOf(type).FirstOrDefault(m => m.Name == name) ??
        type.GetProperties().FirstOrDefault(p => p.CanWrite && p.DeclaringType!.Assembly == typeof(Component).Assembly
            && (p.Name.Equals(name, StringComparison.OrdinalIgnoreCase) && !IsListener(p.PropertyType) || p.Name.Equals(Listener(name), StringComparison.OrdinalIgnoreCase)));

    private static bool IsListener(Type type) => type == typeof(Action) || type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Action<>);

    private static string Listener(string name) => (name == "click" ? "clicked" : name) + "InView";

    private bool TrySet(Component c, XAttribute a, SceneObject o)
    {
        if (Member(c.GetType(), a.Name.LocalName) is not { } member) return false;
        var type = TypeOf(member);
        if (IsListener(type)) { if (Call(a, type) is { } call) Set(c, member, call); return true; }
        if (IsReference(ElementOf(type) ?? type))
        {
            // Parts may be named before they are made.
            _later.Add(() =>
            {
                var found = Value(a).Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(path => Part(a, o, path, ElementOf(type) ?? type)).ToArray();
                if (found.All(f => f != null)) Set(c, member, ElementOf(type) is { } element ? Collection(type, element, found) : found.FirstOrDefault());
            });
            return true;
        }
        Try(a, text => Set(c, member, ElementOf(type) is { } element && type != typeof(string)
            ? Collection(type, element, [.. text.Split(',', StringSplitOptions.TrimEntries).Select(t => _values.Convert(t, element))])
            : _values.Convert(text, type)));
        return true;
    }

    private object? Part(XAttribute a, SceneObject from, string path, Type type)
    {
        SceneObject? found = null;
        for (var at = from; at != null && found == null; at = at.Parent) found = at.Find(path) ?? at.FindDeep(path);
        if (found == null) Wrong(a, $"no object '{path}' in this view{ViewProblem.Suggest(path, Top(from).SelfAndDescendants().Select(x => x.Name))}");
        return found == null ? null : As(found, type) ?? Complain(a, $"'{path}' has no {type.Name}");
    }

    private object? Complain(XObject at, string text) { Wrong(at, text); return null; }

    private static SceneObject Top(SceneObject o) { while (o.Parent != null) o = o.Parent; return o; }

    private static bool IsReference(Type type) => type == typeof(SceneObject) || type == typeof(Box) || typeof(Component).IsAssignableFrom(type) || type.IsInterface && type.Assembly != typeof(object).Assembly;

    private static object? As(SceneObject o, Type type) =>
        type == typeof(SceneObject) ? o : type == typeof(Box) ? o.Box : o.Components.FirstOrDefault(type.IsInstanceOfType);

    private static Type TypeOf(MemberInfo m) => m is FieldInfo f ? f.FieldType : ((PropertyInfo)m).PropertyType;
    private static object? Get(object o, MemberInfo m) => m is FieldInfo f ? f.GetValue(o) : ((PropertyInfo)m).GetValue(o);
    private static void Set(object o, MemberInfo m, object? value) { if (m is FieldInfo f) f.SetValue(o, value); else ((PropertyInfo)m).SetValue(o, value); }

    private static Type? ElementOf(Type type) =>
        type.IsArray ? type.GetElementType() : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    private static object Collection(Type type, Type element, IReadOnlyList<object?> items)
    {
        var array = Array.CreateInstance(element, items.Count);
        for (int i = 0; i < items.Count; i++) array.SetValue(items[i], i);
        return type.IsArray ? array : Activator.CreateInstance(type, array)!;
    }

    // ---- what a view gives to its class ----

    /// <summary>field="_price", "_frames[]" for the next entry of a list, "LampPopup._price" when a nearer class has the same name.</summary>
    private void Bind(XAttribute a, SceneObject o, Component? component)
    {
        foreach (var written in Value(a).Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            int bracket = written.IndexOf('[');
            var name = bracket < 0 ? written : written[..bracket];
            if (FindMember(ref name) is not var (owner, member)) { Wrong(a, $"no class above has a field '{name}'{ViewProblem.Suggest(name, _scopes.SelectMany(s => s).SelectMany(c => Settable(c.GetType())))}"); continue; }
            var type = TypeOf(member);
            var element = ElementOf(type);
            if ((bracket >= 0) != (element != null)) { Wrong(a, element != null ? $"'{name}' is a list: write {name}[]" : $"'{name}' is no list"); continue; }
            var value = component != null && (element ?? type).IsInstanceOfType(component) ? component : As(o, element ?? type);
            if (value == null) { Wrong(a, $"'{name}' wants a {(element ?? type).Name}; here is only {string.Join(", ", o.Components.Select(c => c.GetType().Name).Append("the object itself"))}"); continue; }
            if (element == null) { Set(owner, member, value); continue; }
            var items = new List<object?>(((IEnumerable?)Get(owner, member))?.Cast<object?>() ?? []);
            int index = written[(bracket + 1)..].TrimEnd(']') is { Length: > 0 } digits && int.TryParse(digits, out int given) ? given : items.Count;
            while (items.Count <= index) items.Add(null);
            items[index] = value;
            Set(owner, member, Collection(type, element, items));
        }
    }

    private (Component, MemberInfo)? FindMember(ref string name)
    {
        int dot = name.IndexOf('.');
        var wanted = dot < 0 ? null : name[..dot];
        name = name[(dot + 1)..];
        for (int i = _scopes.Count - 1; i >= 0; i--)
            foreach (var c in _scopes[i])
                if ((wanted == null || c.GetType().Name == wanted) && Member(c.GetType(), name) is { } member) return (c, member);
        return null;
    }

    /// <summary>click="OnClickLight", "OnClickChoice(2)" or "LampPopup.OnClickLight": an operation of the nearest class that has it.</summary>
    private Delegate? Call(XAttribute a, Type type)
    {
        var text = Value(a);
        int open = text.IndexOf('(');
        var name = (open < 0 ? text : text[..open]).Trim();
        var arguments = open < 0 ? [] : text[(open + 1)..].TrimEnd(' ', ')').Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(t => (object?)t.Trim('\'')).ToArray();
        int dot = name.IndexOf('.');
        var wanted = dot < 0 ? null : name[..dot];
        name = name[(dot + 1)..];
        bool reports = type.IsGenericType;
        for (int i = _scopes.Count - 1; i >= 0; i--)
            foreach (var c in _scopes[i])
            {
                if (wanted != null && c.GetType().Name != wanted) continue;
                if (Operations.Find(c.GetType(), name, arguments.Length) == null && !(reports && arguments.Length == 0 && Operations.Find(c.GetType(), name, 1) != null)) continue;
                var call = new ViewCall(c, name, arguments);
                if (!reports) return call.Run;
                var run = typeof(ViewCall).GetMethods().First(m => m is { Name: "Run", IsGenericMethod: true }).MakeGenericMethod(type.GetGenericArguments());
                return Delegate.CreateDelegate(type, call, run);
            }
        var known = _scopes.SelectMany(s => s).SelectMany(c => c.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public)).Where(m => m.DeclaringType!.Assembly != typeof(Component).Assembly && m.DeclaringType != typeof(object) && !m.IsSpecialName).Select(m => m.Name);
        Wrong(a, $"no class above has an operation '{name}' with {arguments.Length} arguments{ViewProblem.Suggest(name, known)}");
        return null;
    }

    /// <summary>&lt;Add to="_sounds" soundName="FX_open" delay="0.2"/&gt; puts a record into a list of the class.</summary>
    private void AddRecord(ViewNode node, SceneObject o)
    {
        if (!node.Attributes.TryGetValue("to", out var to)) { Wrong(node.Element, "to which list? Add to=\"_field\""); return; }
        var name = Value(to);
        if (FindMember(ref name) is not var (owner, member) || ElementOf(TypeOf(member)) is not { } element) { Wrong(to, $"no class above has a list '{name}'"); return; }
        object? record = null;
        if (node.Attributes.TryGetValue("value", out var value)) Try(value, text => record = _values.Convert(text, element));
        else
        {
            record = Activator.CreateInstance(element)!;
            foreach (var a in node.Attributes.Values.Where(a => a != to))
                if (MembersOf(element).FirstOrDefault(m => m.Name == a.Name.LocalName) is not { } part) Wrong(a, $"{element.Name} has no '{a.Name}'{ViewProblem.Suggest(a.Name.LocalName, MembersOf(element).Select(m => m.Name))}");
                else if (IsReference(TypeOf(part))) _later.Add(() => Set(record, part, Part(a, o, Value(a), TypeOf(part))));
                else Try(a, text => Set(record, part, _values.Convert(text, TypeOf(part))));
        }
        Set(owner, member, Collection(TypeOf(member), element, [.. ((IEnumerable?)Get(owner, member))?.Cast<object?>() ?? [], record]));
    }

    private void AddClip(XElement e, SceneObject o)
    {
        var player = o.Get<ClipPlayer>() ?? o.Add<ClipPlayer>();
        try
        {
            var clip = MotionClip.Read(e);
            player.Add(clip);
            // The clips of a whole view are played by whoever opens it; a part of it moves by itself when it has something to do while it rests.
            player.PlaysByItself = player[ClipRole.Idle] != null && player[ClipRole.Open] == null;
            _later.Add(() =>
            {
                foreach (var track in e.Elements("Track").Where(t => (string?)t.Attribute("of") is { Length: > 0 } of && of != o.Name && o.Find(of) == null && o.FindDeep(of) == null))
                    Wrong(track, $"no object '{(string?)track.Attribute("of")}' below '{o.Name}'{ViewProblem.Suggest((string)track.Attribute("of")!, o.SelfAndDescendants().Select(x => x.Name))}");
            });
        }
        catch (XmlException x) { _problems.Add(ViewProblem.At(e, x.Message) with { Line = x.LineNumber, Column = x.LinePosition }); }
    }

    // ---- place and size ----

    private readonly record struct Length(float Units = 0, float Share = 0, bool Auto = false)
    {
        public static Length Parse(string text) => text.Trim() switch
        {
            "auto" => new(Auto: true),
            "fill" => new(Share: 1),
            [.. var share, '%'] => new(Share: ViewValues.Number(share) / 100),
            var units => new(ViewValues.Number(units)),
        };
    }

    private void Place(ViewNode node, SceneObject o)
    {
        var arranger = o.Parent?.Get<IArranger>();
        bool free = node["free"] == "true";
        if (free) o.GetOrAdd<IgnoreArrangement>();
        if (arranger != null && !free) { PlaceInRow(node, o, arranger); return; }

        var spot = Spot.Center;
        if (node.Attributes.TryGetValue("at", out var at)) Try(at, text => spot = (Spot)_values.Convert(text.Replace("-", ""), typeof(Spot))!);
        var (width, height) = Size(node, o, at != null);
        var anchor = spot.Anchor();
        var box = o.Box;
        if (o.Get<Label>() is { } label && !node.Attributes.ContainsKey("align")) label.Align = spot;
        var margin = default(Padding); var pos = Vector2.Zero; var pivot = anchor;
        if (node.Attributes.TryGetValue("margin", out var m)) Try(m, text => margin = ViewValues.Edges(text));
        if (node.Attributes.TryGetValue("pos", out var p)) Try(p, text => pos = ViewValues.Pair(text));
        if (node.Attributes.TryGetValue("pivot", out var v)) Try(v, text => pivot = ViewValues.Pair(text));
        var (minX, maxX, posX, sizeX) = Axis(width, anchor.X, pivot.X, margin.Left, margin.Right);
        var (minY, maxY, posY, sizeY) = Axis(height, anchor.Y, pivot.Y, margin.Bottom, margin.Top);
        (box.AnchorMin, box.AnchorMax, box.Pivot) = (new(minX, minY), new(maxX, maxY), pivot);
        (box.SizeDelta, box.Position) = (new(sizeX, sizeY), new Vector2(posX, posY) + pos);
        if (width.Auto || height.Auto) (o.GetOrAdd<FitContent>().Width, o.GetOrAdd<FitContent>().Height) = (width.Auto, height.Auto);
    }

    private static (float Min, float Max, float Position, float Size) Axis(Length length, float anchor, float pivot, float before, float after)
    {
        if (length.Share == 0) return (anchor, anchor, 0, length.Units);
        float min = anchor * (1 - length.Share);
        return (min, min + length.Share, before * (1 - pivot) - after * pivot, -before - after);
    }

    private void PlaceInRow(ViewNode node, SceneObject o, IArranger arranger)
    {
        foreach (var name in (string[])["at", "pos", "margin"])
            if (node.Attributes.TryGetValue(name, out var a)) Wrong(a, $"a <{arranger.GetType().Name}> places what is in it: leave '{name}' out, or write free=\"true\"");
        var (width, height) = Size(node, o, false, arranger);
        if (arranger is Grid) { o.Box.SizeDelta = new(width.Units, height.Units); return; }
        o.Box.SizeDelta = new(width.Units, height.Units);
        if (width.Auto || height.Auto) (o.GetOrAdd<FitContent>().Width, o.GetOrAdd<FitContent>().Height) = (width.Auto, height.Auto);
        if (width.Share > 0 || height.Share > 0) (o.GetOrAdd<TakesRest>().Width, o.GetOrAdd<TakesRest>().Height) = (width.Share > 0, height.Share > 0);
    }

    /// <summary>Without a size, pictures have their own, texts are a line as wide as there is room, and everything else fills its parent.</summary>
    private (Length, Length) Size(ViewNode node, SceneObject o, bool pinned, IArranger? arranger = null)
    {
        Length fill = new(Share: 1), auto = new(Auto: true);
        var size = node.Tag switch
        {
            "Text" when arranger is Row { Vertical: false } => (auto, auto),
            "Text" when arranger != null => (fill, auto),
            "Text" when pinned => (fill, new(MathF.Ceiling(o.Get<Label>()!.Style.Size * o.Get<Label>()!.Style.LineHeight))),
            "Image" when o.Get<Image>()?.Sprite is { } s => (new(s.Size.X), new(s.Size.Y)),
            "Row" or "Column" or "Grid" when arranger is Row row => (row.Vertical ? fill : auto, auto),
            "Use" => (new(o.Box.SizeDelta.X), new(o.Box.SizeDelta.Y)),
            _ => (fill, fill),
        };
        if (node.Attributes.TryGetValue("size", out var a))
            Try(a, text =>
            {
                var parts = text.Split(',');
                size = parts.Length switch
                {
                    1 => (Length.Parse(parts[0]), Length.Parse(parts[0])),
                    2 => (Length.Parse(parts[0]), Length.Parse(parts[1])),
                    _ => throw new FormatException($"'{text}' is not 'width,height'"),
                };
            });
        return size;
    }
}

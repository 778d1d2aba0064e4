using System.Collections;
using System.Reflection;
using System.Xml.Linq;
using static Vantor.Engine.ViewMembers;

namespace Vantor.Engine;

/// <summary>What a view says by name: its objects, and the fields and operations of the classes around an element.</summary>
internal sealed class ViewNames(ViewDraft draft)
{
    /// <summary>The classes around the element that is being made, the nearest last.</summary>
    private readonly List<Component[]> _scopes = [];

    public void Enter(Component[] classes) => _scopes.Add(classes);
    public void Leave() => _scopes.RemoveAt(_scopes.Count - 1);

    /// <summary>field="_price", "_frames[]" for the next entry of a list, "LampPopup._price" when a nearer class has the same name.</summary>
    public void Bind(XAttribute a, SceneObject o, Component? component)
    {
        foreach (var written in draft.Value(a).Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            int bracket = written.IndexOf('[');
            var name = bracket < 0 ? written : written[..bracket];
            if (FindMember(ref name) is not var (owner, member)) { draft.Wrong(a, $"no class above has a field '{name}'{Spelling.Suggest(name, _scopes.SelectMany(s => s).SelectMany(c => Settable(c.GetType())))}"); continue; }
            var type = TypeOf(member);
            var element = ElementOf(type);
            if ((bracket >= 0) != (element != null)) { draft.Wrong(a, element != null ? $"'{name}' is a list: write {name}[]" : $"'{name}' is no list"); continue; }
            var value = component != null && (element ?? type).IsInstanceOfType(component) ? component : As(o, element ?? type);
            if (value == null) { draft.Wrong(a, $"'{name}' wants a {(element ?? type).Name}; here is only {string.Join(", ", o.Components.Select(c => c.GetType().Name).Append("the object itself"))}"); continue; }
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
        foreach (var c in Around(ref name))
            if (MemberOf(c.GetType(), name) is { } member) return (c, member);
        return null;
    }

    /// <summary>The classes that a name may mean, the nearest first. "LampPopup._price" means only that one, and becomes "_price".</summary>
    private IEnumerable<Component> Around(ref string name)
    {
        int dot = name.IndexOf('.');
        var wanted = dot < 0 ? null : name[..dot];
        name = name[(dot + 1)..];
        return Enumerable.Reverse(_scopes).SelectMany(s => s).Where(c => wanted == null || c.GetType().Name == wanted);
    }

    /// <summary>click="OnClickLight", "OnClickChoice(2)" or "LampPopup.OnClickLight": an operation of the nearest class that has it.</summary>
    public Delegate? Call(XAttribute a, Type type)
    {
        var text = draft.Value(a);
        int open = text.IndexOf('(');
        var name = (open < 0 ? text : text[..open]).Trim();
        var arguments = open < 0 ? [] : text[(open + 1)..].TrimEnd(' ', ')').Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(t => (object?)t.Trim('\'')).ToArray();
        bool reports = type.IsGenericType;
        foreach (var c in Around(ref name))
        {
            if (Operations.Find(c.GetType(), name, arguments.Length) == null && !(reports && arguments.Length == 0 && Operations.Find(c.GetType(), name, 1) != null)) continue;
            var call = new ViewCall(c, name, arguments);
            if (!reports) return call.Run;
            var run = typeof(ViewCall).GetMethods().First(m => m is { Name: "Run", IsGenericMethod: true }).MakeGenericMethod(type.GetGenericArguments());
            return Delegate.CreateDelegate(type, call, run);
        }
        var known = _scopes.SelectMany(s => s).SelectMany(c => c.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public)).Where(m => m.DeclaringType!.Assembly != typeof(Component).Assembly && m.DeclaringType != typeof(object) && !m.IsSpecialName).Select(m => m.Name);
        draft.Wrong(a, $"no class above has an operation '{name}' with {arguments.Length} arguments{Spelling.Suggest(name, known)}");
        return null;
    }

    /// <summary>&lt;Add to="_sounds" soundName="FX_open" delay="0.2"/&gt; puts a record into a list of the class.</summary>
    public void AddRecord(ViewNode node, SceneObject o)
    {
        if (!node.Attributes.TryGetValue("to", out var to)) { draft.Wrong(node.Element, "to which list? Add to=\"_field\""); return; }
        var name = draft.Value(to);
        if (FindMember(ref name) is not var (owner, member) || ElementOf(TypeOf(member)) is not { } element) { draft.Wrong(to, $"no class above has a list '{name}'"); return; }
        object? record = null;
        if (node.Attributes.TryGetValue("value", out var value)) draft.Try(value, text => record = draft.Convert(text, element));
        else
        {
            record = Activator.CreateInstance(element)!;
            foreach (var a in node.Attributes.Values.Where(a => a != to))
                if (MembersOf(element).FirstOrDefault(m => m.Name == a.Name.LocalName) is not { } part) draft.Wrong(a, $"{element.Name} has no '{a.Name}'{Spelling.Suggest(a.Name.LocalName, MembersOf(element).Select(m => m.Name))}");
                else if (IsReference(TypeOf(part))) draft.Later(() => Set(record, part, Part(a, o, draft.Value(a), TypeOf(part))));
                else draft.Try(a, text => Set(record, part, draft.Convert(text, TypeOf(part))));
        }
        Set(owner, member, Collection(TypeOf(member), element, [.. ((IEnumerable?)Get(owner, member))?.Cast<object?>() ?? [], record]));
    }

    /// <summary>An object of this view, or what it has of that type: the nearest one counts.</summary>
    public object? Part(XAttribute a, SceneObject from, string path, Type type)
    {
        SceneObject? found = null;
        for (var at = from; at != null && found == null; at = at.Parent) found = at.Find(path) ?? at.FindDeep(path);
        if (found == null) { draft.Wrong(a, $"no object '{path}' in this view{Spelling.Suggest(path, Top(from).SelfAndDescendants().Select(x => x.Name))}"); return null; }
        var part = As(found, type);
        if (part == null) draft.Wrong(a, $"'{path}' has no {type.Name}");
        return part;
    }

    private static SceneObject Top(SceneObject o) { while (o.Parent != null) o = o.Parent; return o; }
}

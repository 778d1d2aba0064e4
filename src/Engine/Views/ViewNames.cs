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

    /// <summary>field="_price", "_frames[]" for the next entry of a list,
    /// "LampPopup._price" when a nearer class has the same name.</summary>
    public void Bind(XAttribute a, SceneObject o, Component? component)
    {
        foreach (var written in draft.Value(a).Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (BindOne(written, o, component) is { } problem) draft.Wrong(a, problem);
    }

    /// <summary>Says what is wrong with the name.</summary>
    private string? BindOne(string written, SceneObject o, Component? component)
    {
        int bracket = written.IndexOf('[');
        var name = bracket < 0 ? written : written[..bracket];
        if (FindMember(ref name) is not var (owner, member))
        {
            var known = AllAround.SelectMany(c => Settable(c.GetType()));
            return $"no class above has a field '{name}'{Spelling.Suggest(name, known)}";
        }

        var type = TypeOf(member);
        var element = ElementOf(type);
        if (element != null && bracket < 0) return $"'{name}' is a list: write {name}[]";
        if (element == null && bracket >= 0) return $"'{name}' is no list";

        var wanted = element ?? type;
        var value = wanted.IsInstanceOfType(component) ? component : As(o, wanted);
        if (value == null)
        {
            var here = string.Join(", ", o.Components.Select(c => c.GetType().Name).Append("the object itself"));
            return $"'{name}' wants a {wanted.Name}; here is only {here}";
        }

        if (element == null) Set(owner, member, value);
        else
        {
            var items = ItemsOf(owner, member);
            int index = int.TryParse(written[(bracket + 1)..].TrimEnd(']'), out int given) ? given : items.Count;
            while (items.Count <= index) items.Add(null);
            items[index] = value;
            Set(owner, member, Collection(type, element, items));
        }
        return null;
    }

    private static List<object?> ItemsOf(Component owner, MemberInfo list) =>
        [.. ((IEnumerable?)Get(owner, list))?.Cast<object?>() ?? []];

    private (Component, MemberInfo)? FindMember(ref string name)
    {
        foreach (var c in Around(ref name))
            if (MemberOf(c.GetType(), name) is { } member) return (c, member);
        return null;
    }

    private IEnumerable<Component> AllAround => Enumerable.Reverse(_scopes).SelectMany(classes => classes);

    /// <summary>The classes that a name may mean, the nearest first.
    /// "LampPopup._price" means only that one, and becomes "_price".</summary>
    private IEnumerable<Component> Around(ref string name)
    {
        int dot = name.IndexOf('.');
        var wanted = dot < 0 ? null : name[..dot];
        name = name[(dot + 1)..];
        return AllAround.Where(c => wanted == null || c.GetType().Name == wanted);
    }

    /// <summary>click="OnClickLight", "OnClickChoice(2)" or "LampPopup.OnClickLight":
    /// an operation of the nearest class that has it.</summary>
    public Delegate? Call(XAttribute a, Type type)
    {
        var text = draft.Value(a);
        int open = text.IndexOf('(');
        var name = (open < 0 ? text : text[..open]).Trim();
        var arguments = open < 0 ? [] : Arguments(text[(open + 1)..]);
        // A widget that reports a value hands it to an operation that takes one.
        bool reports = type.IsGenericType;
        foreach (var c in Around(ref name))
        {
            bool isMeant = Operations.Find(c.GetType(), name, arguments.Length) != null
                || reports && arguments.Length == 0 && Operations.Find(c.GetType(), name, 1) != null;
            if (!isMeant) continue;

            var call = new ViewCall(c, name, arguments);
            if (!reports) return call.Run;
            var run = typeof(ViewCall).GetMethods().First(m => m is { Name: "Run", IsGenericMethod: true });
            return Delegate.CreateDelegate(type, call, run.MakeGenericMethod(type.GetGenericArguments()));
        }

        var known = AllAround.SelectMany(c => OperationsOf(c.GetType()));
        draft.Wrong(a, $"no class above has an operation '{name}' with {arguments.Length} arguments{Spelling.Suggest(name, known)}");
        return null;
    }

    private static object?[] Arguments(string text)
    {
        var written = text.TrimEnd(' ', ')').Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        return [.. written.Select(argument => argument.Trim('\''))];
    }

    private static IEnumerable<string> OperationsOf(Type type) =>
        from method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public)
        let owner = method.DeclaringType!
        where owner.Assembly != typeof(Component).Assembly && owner != typeof(object) && !method.IsSpecialName
        select method.Name;

    /// <summary>&lt;Add to="_sounds" soundName="FX_open" delay="0.2"/&gt; puts a record into a list of the class.</summary>
    public void AddRecord(ViewNode node, SceneObject o)
    {
        if (!node.Attributes.TryGetValue("to", out var to))
        {
            draft.Wrong(node.Element, "to which list? Add to=\"_field\"");
            return;
        }
        var name = draft.Value(to);
        if (FindMember(ref name) is not var (owner, list) || ElementOf(TypeOf(list)) is not { } element)
        {
            draft.Wrong(to, $"no class above has a list '{name}'");
            return;
        }

        object? record = null;
        if (node.Attributes.TryGetValue("value", out var value)) draft.Try(value, text => record = draft.Convert(text, element));
        else
        {
            record = Activator.CreateInstance(element)!;
            foreach (var a in node.Attributes.Values)
                if (a != to) Fill(record, a, o);
        }
        Set(owner, list, Collection(TypeOf(list), element, [.. ItemsOf(owner, list), record]));
    }

    private void Fill(object record, XAttribute a, SceneObject o)
    {
        var members = MembersOf(record.GetType()).ToList();
        if (members.Find(m => m.Name == a.Name.LocalName) is not { } part)
        {
            var advice = Spelling.Suggest(a.Name.LocalName, members.Select(m => m.Name));
            draft.Wrong(a, $"{record.GetType().Name} has no '{a.Name}'{advice}");
            return;
        }
        var type = TypeOf(part);
        if (IsReference(type)) draft.Later(() => Set(record, part, Part(a, o, draft.Value(a), type)));
        else draft.Try(a, text => Set(record, part, draft.Convert(text, type)));
    }

    /// <summary>An object of this view, or what it has of that type: the nearest one counts.</summary>
    public object? Part(XAttribute a, SceneObject from, string path, Type type)
    {
        SceneObject? found = null;
        for (var at = from; at != null && found == null; at = at.Parent) found = at.Find(path) ?? at.FindDeep(path);
        if (found == null)
        {
            var known = Top(from).SelfAndDescendants().Select(o => o.Name);
            draft.Wrong(a, $"no object '{path}' in this view{Spelling.Suggest(path, known)}");
            return null;
        }
        var part = As(found, type);
        if (part == null) draft.Wrong(a, $"'{path}' has no {type.Name}");
        return part;
    }

    private static SceneObject Top(SceneObject o)
    {
        while (o.Parent != null) o = o.Parent;
        return o;
    }
}

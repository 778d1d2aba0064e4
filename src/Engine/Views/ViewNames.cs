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
        bool isForList = bracket >= 0;
        var (className, name) = Split(isForList ? written[..bracket] : written);
        if (FindMember(className, name) is not var (owner, member))
        {
            var known = AllAround.SelectMany(c => Settable(c.GetType()));
            return $"no class above has a field '{name}'{Spelling.Suggest(name, known)}";
        }

        var type = TypeOf(member);
        var itemType = ItemTypeOf(type);
        if (itemType != null && !isForList) return $"'{name}' is a list: write {name}[]";
        if (itemType == null && isForList) return $"'{name}' is no list";

        var wanted = itemType ?? type;
        var value = wanted.IsInstanceOfType(component) ? component : As(o, wanted);
        if (value == null)
        {
            var here = string.Join(", ", o.Components.Select(c => c.GetType().Name).Append("the object itself"));
            return $"'{name}' wants a {wanted.Name}; here is only {here}";
        }

        if (isForList) SetItem(owner, member, written[(bracket + 1)..].TrimEnd(']'), value);
        else Set(owner, member, value);
        return null;
    }

    /// <summary>Puts a value into a list: at the written index, or at the end when none is written.</summary>
    private static void SetItem(Component owner, MemberInfo list, string writtenIndex, object value)
    {
        var items = ItemsOf(owner, list);
        int index = int.TryParse(writtenIndex, out int given) ? given : items.Count;
        while (items.Count <= index) items.Add(null);
        items[index] = value;
        Set(owner, list, Collection(TypeOf(list), items));
    }

    private static List<object?> ItemsOf(Component owner, MemberInfo list) =>
        [.. ((IEnumerable?)Get(owner, list))?.Cast<object?>() ?? []];

    private (Component, MemberInfo)? FindMember(string? className, string name)
    {
        foreach (var c in Around(className))
            if (MemberOf(c.GetType(), name) is { } member) return (c, member);
        return null;
    }

    private IEnumerable<Component> AllAround => Enumerable.Reverse(_scopes).SelectMany(classes => classes);

    /// <summary>The classes that may have what a view names, the nearest first; with a name only those that have it.</summary>
    private IEnumerable<Component> Around(string? className) =>
        AllAround.Where(c => className == null || c.GetType().Name == className);

    /// <summary>"LampPopup._price" names a class, "_price" none.</summary>
    private static (string? ClassName, string Name) Split(string written)
    {
        int dot = written.IndexOf('.');
        return dot < 0 ? (null, written) : (written[..dot], written[(dot + 1)..]);
    }

    /// <summary>click="OnClickLight", "OnClickChoice(2)" or "LampPopup.OnClickLight":
    /// an operation of the nearest class that has it.</summary>
    public Delegate? Call(XAttribute a, Type type)
    {
        var text = draft.Value(a);
        int open = text.IndexOf('(');
        var (className, name) = Split((open < 0 ? text : text[..open]).Trim());
        var arguments = open < 0 ? [] : Arguments(text[(open + 1)..]);
        // A widget that reports a value hands it to an operation that takes one.
        bool reports = type.IsGenericType;
        bool mayTakeValue = reports && arguments.Length == 0;
        foreach (var c in Around(className))
        {
            bool isMeant = Has(c, arguments.Length) || mayTakeValue && Has(c, 1);
            if (!isMeant) continue;

            var call = new ViewCall(c, name, arguments);
            if (!reports) return call.Run;
            var run = typeof(ViewCall).GetMethods().First(m => m is { Name: "Run", IsGenericMethod: true });
            return Delegate.CreateDelegate(type, call, run.MakeGenericMethod(type.GetGenericArguments()));
        }

        var known = AllAround.SelectMany(c => OperationsOf(c.GetType()));
        draft.Wrong(a, $"no class above has an operation '{name}' with {arguments.Length} arguments{Spelling.Suggest(name, known)}");
        return null;

        bool Has(Component c, int count) => Operations.Find(c.GetType(), name, count) != null;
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
        var (className, name) = Split(draft.Value(to));
        if (FindMember(className, name) is not var (owner, list) || ItemTypeOf(TypeOf(list)) is not { } itemType)
        {
            draft.Wrong(to, $"no class above has a list '{name}'");
            return;
        }

        object? record = null;
        if (node.Attributes.TryGetValue("value", out var value)) draft.Try(value, text => record = draft.Convert(text, itemType));
        else
        {
            record = Activator.CreateInstance(itemType)!;
            foreach (var a in node.Attributes.Values)
                if (a != to) Fill(record, a, o);
        }
        Set(owner, list, Collection(TypeOf(list), [.. ItemsOf(owner, list), record]));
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
        var around = from;
        while (found == null && around != null)
        {
            found = around.Find(path) ?? around.FindDeep(path);
            around = around.Parent;
        }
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

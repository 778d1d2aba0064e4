using System.Reflection;

namespace Vantor.Engine;

/// <summary>The fields and properties that a view may fill, and what they take.</summary>
internal static class ViewMembers
{
    private const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The classes of screens are named exactly;
    /// the engine's own properties begin with a small letter in views.</summary>
    public static MemberInfo? MemberOf(Type type, string name)
    {
        var listener = (name == "click" ? "clicked" : name) + "InView";
        return MembersOf(type).FirstOrDefault(m => m.Name == name) ?? type.GetProperties().FirstOrDefault(IsMeant);

        bool IsMeant(PropertyInfo p)
        {
            if (!p.CanWrite || !IsEngine(p.DeclaringType!)) return false;
            var written = IsListener(p.PropertyType) ? listener : name;
            return p.Name.Equals(written, StringComparison.OrdinalIgnoreCase);
        }
    }

    public static IEnumerable<MemberInfo> MembersOf(Type type)
    {
        for (var t = type; t != null && t != typeof(Component) && t != typeof(object); t = t.BaseType!)
        {
            foreach (var m in t.GetMembers(Any))
                if (m is FieldInfo or PropertyInfo { CanWrite: true }) yield return m;
        }
    }

    /// <summary>The names that a view may write, for advice.</summary>
    public static IEnumerable<string> Settable(Type type)
    {
        if (!IsEngine(type)) return MembersOf(type).Select(m => m.Name).Where(name => !name.StartsWith('<'));
        return type.GetProperties()
            .Where(p => p.CanWrite && p.Name is not "Enabled")
            .Select(p => char.ToLowerInvariant(p.Name[0]) + p.Name[1..].Replace("InView", ""));
    }

    public static bool IsEngine(Component c) => IsEngine(c.GetType());
    private static bool IsEngine(Type type) => type.Assembly == typeof(Component).Assembly;

    public static bool IsListener(Type type) => type == typeof(Action) || GenericOf(type) == typeof(Action<>);

    public static bool IsReference(Type type) =>
        type == typeof(SceneObject)
        || type == typeof(Box)
        || typeof(Component).IsAssignableFrom(type)
        || type.IsInterface && type.Assembly != typeof(object).Assembly;

    /// <summary>The object itself, or what it has of that type.</summary>
    public static object? As(SceneObject o, Type type)
    {
        if (type == typeof(SceneObject)) return o;
        if (type == typeof(Box)) return o.Box;
        return o.Components.FirstOrDefault(type.IsInstanceOfType);
    }

    public static Type TypeOf(MemberInfo m) => m is FieldInfo f ? f.FieldType : ((PropertyInfo)m).PropertyType;
    public static object? Get(object o, MemberInfo m) => m is FieldInfo f ? f.GetValue(o) : ((PropertyInfo)m).GetValue(o);
    public static void Set(object o, MemberInfo m, object? value)
    {
        if (m is FieldInfo f) f.SetValue(o, value);
        else ((PropertyInfo)m).SetValue(o, value);
    }

    /// <summary>What a list or an array holds; none for everything else.</summary>
    public static Type? ItemTypeOf(Type type)
    {
        if (type.IsArray) return type.GetElementType();
        return GenericOf(type) == typeof(List<>) ? type.GetGenericArguments()[0] : null;
    }

    private static Type? GenericOf(Type type) => type.IsGenericType ? type.GetGenericTypeDefinition() : null;

    /// <summary>A list or an array of that type with these items.</summary>
    public static object Collection(Type type, IReadOnlyList<object?> items)
    {
        var array = Array.CreateInstance(ItemTypeOf(type)!, items.Count);
        for (int i = 0; i < items.Count; i++) array.SetValue(items[i], i);
        return type.IsArray ? array : Activator.CreateInstance(type, array)!;
    }
}

using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vantor.Engine;

/// <summary>Marks small data objects in a component's fields that each clone must own for itself.</summary>
public interface IOwnedData;

/// <summary>Marks a field that a clone starts without, such as the handle of something running.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotClonedAttribute : Attribute;

/// <summary>Copies a subtree. References among the copied parts, also in lists, arrays and listeners, lead into the copy;
/// all others stay.</summary>
internal static class Cloner
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Fields = [];

    public static SceneObject Clone(SceneObject source, SceneObject? parent)
    {
        var map = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = Shape(source, map);
        foreach (var (from, to) in map.ToArray())
            if (from is Component) Fill(from, to, map);
        if (parent != null) copy.SetParent(parent);
        return copy;
    }

    private static SceneObject Shape(SceneObject source, Dictionary<object, object> map)
    {
        var copy = new SceneObject(source.Name);
        copy.Box.CopyFrom(source.Box);
        copy.SetActive(source.ActiveSelf);
        map[source] = copy;
        map[source.Box] = copy.Box;
        foreach (var c in source.Components)
        {
            var twin = (Component)Activator.CreateInstance(c.GetType())!;
            copy.Add(twin);
            twin.Enabled = c.Enabled;
            map[c] = twin;
        }
        foreach (var child in source.Children) Shape(child, map).SetParent(copy);
        return copy;
    }

    private static void Fill(object from, object to, Dictionary<object, object> map)
    {
        foreach (var field in FieldsOf(from.GetType())) field.SetValue(to, Mapped(field.GetValue(from), map));
    }

    private static object? Mapped(object? value, Dictionary<object, object> map)
    {
        switch (value)
        {
            case null or string: return value;
            case ValueType:
                if (!HoldsReferences(value.GetType())) return value;
                var box = RuntimeHelpers.GetObjectValue(value);
                Fill(value, box, map);
                return box;
            case Routine or CancellationTokenSource: return null;
            case SceneObject or Component or Box: return map.GetValueOrDefault(value, value);
        }
        if (map.TryGetValue(value, out var known)) return known;

        var type = value.GetType();
        var generic = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        switch (value)
        {
            case Delegate call: return Listener(call, map);
            case Array { Rank: 1 } array:
                var twin = (Array)array.Clone();
                map[value] = twin;
                if (type.GetElementType()!.IsPrimitive) return twin;
                for (int i = 0; i < twin.Length; i++) twin.SetValue(Mapped(array.GetValue(i), map), i);
                return twin;
            case IList list when generic == typeof(List<>):
                var items = (IList)Activator.CreateInstance(type)!;
                map[value] = items;
                foreach (var item in list) items.Add(Mapped(item, map));
                return items;
            case IDictionary table when generic == typeof(Dictionary<,>):
                var entries = (IDictionary)Activator.CreateInstance(type)!;
                map[value] = entries;
                foreach (DictionaryEntry e in table) entries[Mapped(e.Key, map)!] = Mapped(e.Value, map);
                return entries;
        }
        bool isOwned = value is IOwnedData || type.IsDefined(typeof(CompilerGeneratedAttribute), false);
        if (!isOwned) return value;
        var data = RuntimeHelpers.GetUninitializedObject(type);
        map[value] = data;
        Fill(value, data, map);
        return data;
    }

    // Lambdas keep what they captured in a compiler-made object, which Mapped copies like owned data.
    private static Delegate Listener(Delegate call, Dictionary<object, object> map)
    {
        var parts = call.GetInvocationList();
        bool changed = false;
        for (int i = 0; i < parts.Length; i++)
        {
            if (parts[i].Target is not { } target) continue;
            var twin = Mapped(target, map);
            if (twin == null || twin == target) continue;
            parts[i] = Delegate.CreateDelegate(call.GetType(), twin, parts[i].Method);
            changed = true;
        }
        return changed ? Delegate.Combine(parts)! : call;
    }

    private static readonly ConcurrentDictionary<Type, bool> WithReferences = [];

    private static bool HoldsReferences(Type type) =>
        !type.IsPrimitive && !type.IsEnum && WithReferences.GetOrAdd(type, static t =>
            t.GetFields(All).Any(field => field.FieldType != t && IsReference(field.FieldType)));

    private static bool IsReference(Type type) => type.IsValueType ? HoldsReferences(type) : type != typeof(string);

    private const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static FieldInfo[] FieldsOf(Type type) => Fields.GetOrAdd(type, static t =>
    {
        var found = new List<FieldInfo>();
        for (; t != null && t != typeof(Component) && t != typeof(object); t = t.BaseType!)
        {
            var own = t.GetFields(All | BindingFlags.DeclaredOnly);
            found.AddRange(own.Where(field => !field.IsDefined(typeof(NotClonedAttribute), false)));
        }
        return [.. found];
    });
}

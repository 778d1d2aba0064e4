/*
 * Copies a scene subtree in two passes that share one map, by identity, from originals to copies.
 * CopyTree first builds the objects, boxes and components and enters each pair. Fill then copies
 * the component fields by reflection, so a reference to a part of the subtree finds its copy
 * whatever the order. For each field value, Mapped decides whether it is shared, dropped, looked
 * up or copied in depth.
 */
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
        // From each part of the original to its copy.
        var map = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(source, map);
        // Fill enters lists, arrays and data into the map, and a dictionary must not grow while it
        // is enumerated, hence the snapshot. Objects and boxes need no Fill, as CopyTree has dealt
        // with them.
        foreach (var (from, to) in map.ToArray())
            if (from is Component) Fill(from, to, map);
        // Comes last, so that whatever joining the parent sets off in the copy meets filled
        // fields.
        if (parent != null) copy.SetParent(parent);
        return copy;
    }

    /// <summary>The objects with their components, whose fields are still empty.</summary>
    private static SceneObject CopyTree(SceneObject source, Dictionary<object, object> map)
    {
        var copy = new SceneObject(source.Name);
        copy.Box.CopyFrom(source.Box);
        copy.SetActive(source.ActiveSelf);
        map[source] = copy;
        map[source.Box] = copy.Box;
        foreach (var c in source.Components)
        {
            // Needs a public parameterless constructor on each component type. Its field
            // initializers run, and NotCloned fields keep what they set.
            var twin = (Component)Activator.CreateInstance(c.GetType())!;
            copy.Add(twin);
            twin.Enabled = c.Enabled;
            map[c] = twin;
        }
        foreach (var child in source.Children) CopyTree(child, map).SetParent(copy);
        return copy;
    }

    private static void Fill(object from, object to, Dictionary<object, object> map)
    {
        foreach (var field in FieldsOf(from.GetType())) field.SetValue(to, Mapped(field.GetValue(from), map));
    }

    /// <summary>What the copy has where the original has this value.</summary>
    private static object? Mapped(object? value, Dictionary<object, object> map)
    {
        if (value is null or string) return value;
        // These belong to work that the original has running; sharing them would let one of the
        // two stop the other's.
        if (value is Routine or CancellationTokenSource) return null;
        if (value is ValueType) return HoldsReferences(value.GetType()) ? CopyStruct(value, map) : value;
        // Must come before the switch: parts of the subtree are answered here, so the objects,
        // components and boxes that get further lie outside it and stay shared. It also keeps one
        // list held by two fields a single list in the copy, and ends cycles.
        if (map.TryGetValue(value, out var known)) return known;

        var type = value.GetType();
        var generic = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        // Only the exact List and Dictionary types and one-dimensional arrays are copied as
        // collections. Others, such as a HashSet, are shared like any object that is not owned
        // data.
        return value switch
        {
            SceneObject or Component or Box => value,
            Delegate call => CopyListener(call, map),
            Array { Rank: 1 } array => CopyArray(array, map),
            IList list when generic == typeof(List<>) => CopyList(list, map),
            IDictionary table when generic == typeof(Dictionary<,>) => CopyTable(table, map),
            _ => IsOwned(value) ? CopyData(value, map) : value,
        };
    }

    private static object CopyStruct(object value, Dictionary<object, object> map)
    {
        // A second box, which Fill can write to through reflection without changing the one it
        // reads. It is not entered in the map, since a struct has no identity to preserve.
        var copy = RuntimeHelpers.GetObjectValue(value);
        Fill(value, copy, map);
        return copy;
    }

    // Each of these enters its copy before it fills it: what it holds may lead back to it.

    private static Array CopyArray(Array array, Dictionary<object, object> map)
    {
        var copy = (Array)array.Clone();
        map[array] = copy;
        if (array.GetType().GetElementType()!.IsPrimitive) return copy;
        for (int i = 0; i < copy.Length; i++) copy.SetValue(Mapped(array.GetValue(i), map), i);
        return copy;
    }

    private static IList CopyList(IList list, Dictionary<object, object> map)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        map[list] = copy;
        foreach (var item in list) copy.Add(Mapped(item, map));
        return copy;
    }

    private static IDictionary CopyTable(IDictionary table, Dictionary<object, object> map)
    {
        var copy = (IDictionary)Activator.CreateInstance(table.GetType())!;
        map[table] = copy;
        // Keys are mapped too: a table keyed by components of the subtree is keyed by their
        // copies.
        foreach (DictionaryEntry e in table) copy[Mapped(e.Key, map)!] = Mapped(e.Value, map);
        return copy;
    }

    private static object CopyData(object data, Dictionary<object, object> map)
    {
        // No constructor or initializer runs, so the type needs no parameterless one, and a
        // NotCloned field stays null or zero.
        var copy = RuntimeHelpers.GetUninitializedObject(data.GetType());
        map[data] = copy;
        Fill(data, copy, map);
        return copy;
    }

    // Lambdas keep what they captured in an object that the compiler made: it is copied like owned data.
    private static bool IsOwned(object value) =>
        value is IOwnedData || value.GetType().IsDefined(typeof(CompilerGeneratedAttribute), inherit: false);

    /// <summary>
    /// Splits a delegate into its single calls and binds each one whose target has a copy to that
    /// copy. Static methods have no target and stay as they are, and so do calls to objects outside
    /// the subtree.
    /// </summary>
    private static Delegate CopyListener(Delegate call, Dictionary<object, object> map)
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
        // Delegates are immutable, so an unchanged one can be shared.
        return changed ? Delegate.Combine(parts)! : call;
    }

    private static readonly ConcurrentDictionary<Type, bool> WithReferences = [];

    /// <summary>
    /// Tells whether a struct needs a field-by-field copy. A Vector2 holds only floats and gives
    /// false; a (SceneObject, int) tuple gives true. Strings do not count, because they are shared
    /// anyway.
    /// </summary>
    private static bool HoldsReferences(Type type) =>
        !type.IsPrimitive && !type.IsEnum && WithReferences.GetOrAdd(type, static t =>
            t.GetFields(All).Any(field => field.FieldType != t && IsReference(field.FieldType)));

    private static bool IsReference(Type type) => type.IsValueType ? HoldsReferences(type) : type != typeof(string);

    private const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static FieldInfo[] FieldsOf(Type type) => Fields.GetOrAdd(type, static t =>
    {
        var found = new List<FieldInfo>();
        // Stops below Component, whose own state, such as its object and enabled flag, CopyTree
        // sets through Add and Enabled. Each level is asked separately because reflection does not
        // report the private fields of base classes.
        for (; t != null && t != typeof(Component) && t != typeof(object); t = t.BaseType!)
        {
            var own = t.GetFields(All | BindingFlags.DeclaredOnly);
            found.AddRange(own.Where(field => !field.IsDefined(typeof(NotClonedAttribute), inherit: false)));
        }
        return [.. found];
    });
}

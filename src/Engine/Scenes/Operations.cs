/*
 * Finds an instance method by its name and number of arguments and invokes it through reflection.
 * TryCall gets the method from Find, which caches each answer of Search, misses included, and has
 * Fit convert every argument to its parameter's type first.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Vantor.Engine;

/// <summary>Calls a component's method by the name that a view, a clip or a script gives.</summary>
public static class Operations
{
    private static readonly ConcurrentDictionary<(Type Type, string Name, int Arguments), MethodInfo?> Known = [];

    public static MethodInfo? Find(Type type, string name, int arguments) =>
        Known.GetOrAdd((type, name, arguments), static key => Search(key.Type, key.Name, key.Arguments));

    /// <summary>
    /// Climbs from the type itself towards its bases, so the most derived match wins, and private
    /// methods of base classes are found too.
    /// </summary>
    private static MethodInfo? Search(Type type, string name, int arguments)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var t = type; t != null && t != typeof(object); t = t.BaseType)
        {
            foreach (var method in t.GetMethods(own))
                if (method.Name == name && method.GetParameters().Length == arguments) return method;
        }
        return null;
    }

    /// <summary>
    /// False means only that no method matched. An exception inside the method is logged and still
    /// gives true, while one from Fit reaches the caller.
    /// </summary>
    public static bool TryCall(object target, string name, params object?[] arguments)
    {
        if (Find(target.GetType(), name, arguments.Length) is not { } method) return false;
        var wanted = method.GetParameters();
        var given = new object?[arguments.Length];
        for (int i = 0; i < given.Length; i++) given[i] = Fit(arguments[i], wanted[i].ParameterType);
        try { method.Invoke(target, given); }
        catch (TargetInvocationException e) { Log.Error($"{target.GetType().Name}.{name}", e.InnerException!); }
        return true;
    }

    /// <summary>Turns the text of a view or a clip into what the method or field wants.</summary>
    public static object? Fit(object? value, Type type)
    {
        if (value == null || type.IsInstanceOfType(value)) return value;
        if (type.IsEnum) return value is string name ? Enum.Parse(type, name, ignoreCase: true) : Enum.ToObject(type, value);
        // ChangeType cannot convert to a nullable type, hence the underlying one. The invariant
        // culture reads "0.5" alike on every device.
        return Convert.ChangeType(value, Nullable.GetUnderlyingType(type) ?? type, CultureInfo.InvariantCulture);
    }
}

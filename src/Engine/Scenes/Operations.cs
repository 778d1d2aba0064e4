using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Vantor.Engine;

/// <summary>Calls a component's method by the name that a view, a clip or a script gives.</summary>
public static class Operations
{
    private static readonly ConcurrentDictionary<(Type, string, int), MethodInfo?> Known = [];

    public static MethodInfo? Find(Type type, string name, int arguments) => Known.GetOrAdd((type, name, arguments), static key =>
    {
        for (var t = key.Item1; t != null && t != typeof(object); t = t.BaseType)
            foreach (var m in t.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (m.Name == key.Item2 && m.GetParameters().Length == key.Item3) return m;
        return null;
    });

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
        if (type.IsEnum) return value is string name ? Enum.Parse(type, name, true) : Enum.ToObject(type, value);
        return Convert.ChangeType(value, Nullable.GetUnderlyingType(type) ?? type, CultureInfo.InvariantCulture);
    }
}

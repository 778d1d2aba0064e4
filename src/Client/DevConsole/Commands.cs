/*
 * Ties names typed into the console to members of classes. The attributes mark a member with its
 * name, title and aliases, and CommandInfo wraps the marked member. Its Process turns the typed
 * words into values of the member's types, then calls the method or reads or writes the value. For
 * an instance member the caller has to pass the object to work on.
 */
using System.ComponentModel;
using System.Globalization;
using System.Reflection;

namespace Vantor.Client;

/// <summary>Makes a method, a field or a property a command of the developer console.</summary>
[AttributeUsage(Targets)]
public sealed class CommandAttribute(string command, string title = "") : Attribute
{
    /// <summary>
    /// A constant, because attribute arguments must be known at compile time; both attributes share
    /// it.
    /// </summary>
    internal const AttributeTargets Targets = AttributeTargets.Method | AttributeTargets.Property | AttributeTargets.Field;

    public string Command => command;
    public string Title => title.Length > 0 ? title : "<< No title >>";
}

/// <summary>A further name of the same command.</summary>
[AttributeUsage(CommandAttribute.Targets, AllowMultiple = true)]
public sealed class CommandAliasAttribute(string alias) : Attribute
{
    public string Alias => alias;
}

/// <summary>What is at the other end of a name that is typed into the console.</summary>
public sealed class CommandInfo(string command, string title, MemberInfo member)
{
    public string Command => command;
    public string Title => title;
    public Type DeclaringType => member.DeclaringType!;

    public bool IsStatic => member switch
    {
        MethodInfo method => method.IsStatic,
        FieldInfo value => value.IsStatic,
        PropertyInfo property => property.GetAccessors(true).Any(accessor => accessor.IsStatic),
        _ => false,
    };

    /// <summary>
    /// Only for fields and properties: with a method the cast would throw, so callers rule that out
    /// first.
    /// </summary>
    private Type ValueType => member is FieldInfo value ? value.FieldType : ((PropertyInfo)member).PropertyType;

    public string Kind => member.MemberType.ToString().ToLowerInvariant();

    /// <summary>
    /// Square brackets mark what may be left out. A float property gives "[(Single)value]", as
    /// without a value it is shown and not set.
    /// </summary>
    public string Parameters => member is MethodInfo method
        ? string.Join(' ', method.GetParameters().Select(Describe))
        : $"[({ValueType.Name})value]";

    private static string Describe(ParameterInfo parameter)
    {
        var words = $"({parameter.ParameterType.Name}){parameter.Name}";
        return parameter.HasDefaultValue ? $"[{words}]" : words;
    }

    /// <summary>Runs a method, or shows or sets a value; gives what there is to tell.</summary>
    public object? Process(object? on, IReadOnlyList<string> arguments)
    {
        if (member is MethodInfo method) return Call(method, on, arguments);
        if (arguments.Count > 1) throw new ArgumentException("None or one parameter allowed.");

        if (arguments.Count == 0) return GetValue(on);

        SetValue(on, Read(arguments[0], ValueType));
        return null;
    }

    private object? GetValue(object? on) =>
        member is FieldInfo field ? field.GetValue(on) : ((PropertyInfo)member).GetValue(on);

    private void SetValue(object? on, object? value)
    {
        if (member is FieldInfo field) field.SetValue(on, value);
        else ((PropertyInfo)member).SetValue(on, value);
    }

    /// <summary>
    /// For a method (int a, int b = 2) needed is 1: "5" calls it with 5 and 2, while no argument
    /// throws with the usage as its message. Arguments beyond the parameters are not read.
    /// </summary>
    private object? Call(MethodInfo method, object? on, IReadOnlyList<string> arguments)
    {
        var wanted = method.GetParameters();
        int needed = wanted.Count(parameter => !parameter.HasDefaultValue);
        if (arguments.Count < needed) throw new ArgumentException($"{command} {Parameters}");

        var values = wanted.Select((p, i) => i < arguments.Count ? Read(arguments[i], p.ParameterType) : p.DefaultValue);
        return method.Invoke(on, [.. values]);
    }

    /// <summary>
    /// The invariant culture makes "0.5" mean the same on every device, whatever its language. Text
    /// that does not fit the type throws.
    /// </summary>
    private static object? Read(string text, Type type) =>
        TypeDescriptor.GetConverter(type).ConvertFromString(null, CultureInfo.InvariantCulture, text);
}

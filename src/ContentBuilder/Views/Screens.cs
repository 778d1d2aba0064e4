using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Vantor.Client;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>The classes of the screens, and what their code does with what a view gives them.</summary>
internal sealed partial class Screens(List<string> code)
{
    private readonly HashSet<string> _begun = [.. code.SelectMany(file => Begun().Matches(file)).Select(m => m.Groups[1].Value)];

    public ViewClasses Classes { get; } = new([typeof(UIManager).Assembly]);

    public IEnumerable<Type> ClassesOf(XElement e) => ((string?)e.Attribute("class") ?? "").Split(' ').Select(Classes.Find).OfType<Type>().Where(type => type.Assembly == typeof(UIManager).Assembly);

    /// <summary>What a finger may do, the class's own operations and those of its bases.</summary>
    public static IEnumerable<MethodInfo> Offered(Type type) =>
        type.GetMethods(BindingFlags.Instance | BindingFlags.Public).Where(m => m.DeclaringType!.Assembly == typeof(UIManager).Assembly && Click().IsMatch(m.Name)).Select(m => m.GetBaseDefinition());

    /// <summary>Whether code calls it: that of the class or one made from it, or any other.</summary>
    public bool IsCalled(MethodInfo operation)
    {
        var call = new Regex($@"(?<!\b(?:void|Task|IEnumerator) ){operation.Name}\b");
        var family = new Regex($@"class (?:{string.Join('|', operation.DeclaringType!.Assembly.GetTypes().Where(operation.DeclaringType.IsAssignableFrom).Select(t => t.Name))})\b");
        return code.Exists(file => call.Matches(file).Any(m => m.Index > 0 && file[m.Index - 1] == '.') || family.IsMatch(file) && call.IsMatch(file));
    }

    /// <summary>Whether code names the text, or how it begins: the rest may be put behind that.</summary>
    public bool Tells(string key) => _begun.Any(begun => key.StartsWith(begun, StringComparison.Ordinal)) || code.Exists(file => file.Contains(key, StringComparison.Ordinal));

    [GeneratedRegex("""\"([^"{}\s]{2,})(?:\{|(?<=_)")""")] private static partial Regex Begun();
    [GeneratedRegex("^(On_?)?Cli")] private static partial Regex Click();
}

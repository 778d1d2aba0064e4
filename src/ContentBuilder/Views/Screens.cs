using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Vantor.Client;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>The classes of the screens, and what their code does with what a view gives them.</summary>
internal sealed partial class Screens(List<string> code)
{
    /// <summary>How texts begin and end whose middle is put in: $"인게임_{word}_제목", or "토스트_" + word.</summary>
    private readonly List<(string Begin, string End)> _frames = [.. code.SelectMany(file => Frame().Matches(file)).Select(m => (Begin: m.Groups["begin"].Value, End: m.Groups["end"].Value)).Where(frame => frame.Begin.Length + frame.End.Length > 2).Distinct()];
    private readonly HashSet<string> _told = [.. code.SelectMany(file => Told().Matches(file)).Select(m => m.Value)];
    private readonly List<(string File, HashSet<string> Sets)> _set = code.ConvertAll(file => (file, Set().Matches(file).SelectMany(m => m.Groups[1].Value.Split(", ")).ToHashSet()));

    /// <summary>All words of the code, of which names may be put together.</summary>
    public IEnumerable<string> Words => code.SelectMany(file => Word().Matches(Comment().Replace(file, ""))).Select(m => m.Value).Distinct();

    public ViewClasses Classes { get; } = new([typeof(UIManager).Assembly]);

    public IEnumerable<Type> ClassesOf(XElement e) => ((string?)e.Attribute("class") ?? "").Split(' ').Select(Classes.Find).OfType<Type>().Where(type => type.Assembly == typeof(UIManager).Assembly);

    /// <summary>Whether any class has such an operation.</summary>
    public bool Has(string operation) => _operations.Contains(operation);

    private readonly HashSet<string> _operations = [.. new[] { typeof(UIManager), typeof(Component) }.SelectMany(t => t.Assembly.GetTypes()).SelectMany(t => t.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)).Select(m => m.Name)];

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

    /// <summary>Fields that their class leaves to a view.</summary>
    public IEnumerable<(Type Type, string Name)> Needed() =>
        from file in code
        from @class in Class().Matches(file).Select(m => m.Groups[1].Value).Distinct()
        where Classes.Find(@class) is not null
        from needed in NeededField().Matches(file).Select(m => m.Groups[1].Value)
        let type = Classes.Find(@class)!
        where type.GetField(needed, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly) is not null
            && !_set.Exists(other => other.Sets.Contains(needed) && Regex.IsMatch(other.File, $@"\b{@class}\b"))
        select (type, needed);

    /// <summary>Classes that open a view of their own.</summary>
    public IEnumerable<(Type Type, string Key)> Opening() => Classes.Names.Select(Classes.Find).OfType<Type>().Where(type => type.IsDefined(typeof(UIResourceKeyAttribute), false)).Select(type => (type, UIResourceKeyAttribute.Of(type)!));

    /// <summary>Clips that code plays by their whole names.</summary>
    public IEnumerable<string> Played() => code.SelectMany(file => Play().Matches(file)).SelectMany(call => Whole().Matches(call.Groups["what"].Value)).Select(name => name.Groups[1].Value).Distinct();

    /// <summary>The place in a list of elements that an operation is for, if it says one.</summary>
    public int? PlaceOf(string operation, string list) =>
        code.Select(file => Regex.Match(file, $@"\b{operation}\([^)]*\) =>[^;]*\b{list}\[(\d+)\]")).FirstOrDefault(m => m.Success) is { } place ? int.Parse(place.Groups[1].Value) : null;

    /// <summary>Whether a lesson's own code says what its step lights up.</summary>
    public bool Lights(string lesson, int step) => code.Exists(file => Regex.IsMatch(file, $@"\bclass {lesson}\b(?:(?!\bclass \w+ :)[\s\S])*?\bLight\({step},"));

    public bool Names(string word) => code.Exists(file => file.Contains(word, StringComparison.Ordinal));

    /// <summary>Whether code names the text, or how it begins: the rest may be put behind that.</summary>
    public bool Tells(string key) => _told.Contains(key) || _frames.Exists(frame => key.StartsWith(frame.Begin, StringComparison.Ordinal) && key.EndsWith(frame.End, StringComparison.Ordinal));

    [GeneratedRegex("""\$"(?<begin>[^"{}\s]*)\{(?:[^{}"]*\}(?:[^"{}\s]*\{[^{}"]*\})*(?<end>[^"{}\s]*)")?|"(?<begin>[^"{}\s]+_)(?:")""")] internal static partial Regex Frame();
    [GeneratedRegex("""(?<=")[^"{}\s]+(?=")""")] private static partial Regex Told();
    [GeneratedRegex(@"(\w+(?:, \w+)*)\)? (?:\?\?)?= (?!null!)")] private static partial Regex Set();
    [GeneratedRegex(@"\w+")] private static partial Regex Word();
    [GeneratedRegex("(?<!:)//.*")] private static partial Regex Comment();
    [GeneratedRegex(@"\bclass (\w+)")] private static partial Regex Class();
    [GeneratedRegex(@"(\w+) = null!")] private static partial Regex NeededField();
    [GeneratedRegex(@"(WaitAnimation|(?<!BattleSounds|Instance|Player)[?!]?\.Play(?:ed)?)\((?<what>.*)")] private static partial Regex Play();
    [GeneratedRegex("(?<![+=] )\"(\\w+)\"(?! \\+)")] private static partial Regex Whole();   // not parts of one
    [GeneratedRegex("^(On_?)?Cli|^Oncli")] private static partial Regex Click();
}

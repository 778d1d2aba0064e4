using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Vantor.Client;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>What the game's code asks of the content by name is there: texts, sounds, clips, views and their elements.</summary>
public static partial class CodeRules
{
    /// <param name="code">files with what they hold</param>
    public static void Check(Workshop shop, List<View> views, HashSet<string> texts, HashSet<string> sounds, List<(string File, string Text)> code)
    {
        Lines(shop, views, texts, sounds, code);
        Openings(shop, views);
        Parts(views, code);
    }

    /// <summary>Names that stand in a line as they are. One that is put together is the affair of whoever does so.</summary>
    private static void Lines(Workshop shop, List<View> views, HashSet<string> texts, HashSet<string> sounds, List<(string File, string Text)> code)
    {
        var clips = views.SelectMany(view => view.Root.Descendants("Clip").Attributes("name")).Select(name => name.Value).ToHashSet();
        string tables = string.Concat(shop.Sources("tables", "*.yaml").Select(File.ReadAllText));
        // Some get their "토스트_" where they are shown, and some are ids of rows.
        bool IsText(string name) => !texts.Contains("토스트_" + name) && !tables.Contains("Id: " + name, StringComparison.Ordinal);

        foreach (var (file, text) in code)
            foreach (var (i, line) in text.Split('\n').Index().Where(line => line.Item.Contains('"') && !Other().IsMatch(line.Item)))
            {
                void Find(IEnumerable<Match> named, HashSet<string> known, string kind)
                {
                    foreach (var name in named.Where(name => !known.Contains(name.Groups["name"].Value))) shop.Report(file, i + 1, name.Index + 1, $"there is no {kind} \"{name.Groups["name"].Value}\"{Spelling.Suggest(name.Groups["name"].Value, known)}");
                }

                Find(Text().Matches(line).Where(name => IsText(name.Groups["name"].Value)), texts, "text");
                Find(Sound().Matches(line), sounds, "sound");
                Find(Played().Matches(line).SelectMany(call => Whole().Matches(call.Value)), clips, "clip");
            }
    }

    /// <summary>A screen opens its own view.</summary>
    private static void Openings(Workshop shop, List<View> views)
    {
        foreach (var type in typeof(UIManager).Assembly.GetTypes().Where(type => type.IsDefined(typeof(UIResourceKeyAttribute), false)))
            if (UIResourceKeyAttribute.Of(type) is { } key && !views.Exists(view => view.Key == key)) shop.Report($"content/views/{key}.xml", 1, 1, $"{type.Name} opens this view, which is missing");
    }

    /// <summary>What a class declares as "= null!" and no code sets comes from its view: without an element the screen fails as soon as it is used. What is left out on purpose is named in a comment of the view.</summary>
    private static void Parts(List<View> views, List<(string File, string Text)> code)
    {
        var classes = new ViewClasses([typeof(UIManager).Assembly]);
        var homes = views.SelectMany(view => view.Root.DescendantsAndSelf().SelectMany(e => ((string?)e.Attribute("class") ?? "").Split(' ').Select(classes.Find).OfType<Type>().Select(type => (Type: type, View: view, At: e)))).ToList();
        var said = views.ToDictionary(view => view.Key, view => Words(view.Text));
        var files = code.ConvertAll(file => (Words: Words(file.Text), Sets: Set().Matches(file.Text).SelectMany(m => m.Groups[1].Value.Split(", ")).ToHashSet()));
        foreach (var (_, text) in code)
            foreach (var type in Class().Matches(text).Select(m => classes.Find(m.Groups[1].Value)).OfType<Type>().Distinct())
                foreach (var field in Needed().Matches(text).Select(m => m.Groups[1].Value).Where(field => type.GetField(field, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly) is not null))
                    if (!files.Exists(file => file.Sets.Contains(field) && file.Words.Contains(type.Name)))
                        foreach (var (_, view, at) in homes.Where(home => type.IsAssignableFrom(home.Type) && !said[home.View.Key].Contains(field)))
                            // A view that uses this one may name the element in it.
                            if (!views.Exists(user => said[user.Key].Contains(field) && user.Text.Contains($"\"{view.Key}\"", StringComparison.Ordinal))) view.Report(at, $"nothing here is the {field} that {type.Name} needs");

        static HashSet<string> Words(string text) => [.. Word().Matches(text).Select(m => m.Value)];
    }

    // Korean words with "_" between them are text keys, but for the keywords of cells.
    [GeneratedRegex("""GetString(?:Format)?\("(?<name>[^"]+)"[,)]|"(?<name>(?=[^"]*[가-힣])[^"\s{}\\_][^"\s{}\\]*_[^"\s{}\\]*[^"\s{}\\_])(?:")""")] private static partial Regex Text();
    [GeneratedRegex(@"^\s*//|Description\(|\bLog\.")] private static partial Regex Other();
    [GeneratedRegex("""PlayFx\("(?<name>[^"]+?)(?:\.\w+)?"\)""")] private static partial Regex Sound();
    [GeneratedRegex(@"(WaitAnimation|(?<!BattleSounds|Instance|Player)[?!]?\.Play(?:ed)?)\(.*")] private static partial Regex Played();
    [GeneratedRegex("(?<![+=] )\"(?<name>\\w+)\"(?! \\+)")] private static partial Regex Whole();   // not parts of a name
    [GeneratedRegex(@"\w+")] private static partial Regex Word();
    [GeneratedRegex(@"\bclass (\w+)")] private static partial Regex Class();
    [GeneratedRegex(@"\b(\w+) = null!")] private static partial Regex Needed();
    [GeneratedRegex(@"\b(\w+(?:, \w+)*)\)? (?:\?\?)?= (?!null!)")] private static partial Regex Set();
}

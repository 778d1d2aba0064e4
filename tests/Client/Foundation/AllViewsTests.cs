/*
 * Holds the built view files and the client's source against each other, so that a name used on
 * one side also exists on the other. One test loads the views through the engine in strict mode.
 * The other three read them as plain XML and, where code matters, search the source as plain text
 * with the regexes at the end of the class. Misses are gathered first and compared with nothing at
 * the end, so one run names them all and not just the first.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Vantor.Engine;
using Vantor.Tests;

namespace Vantor.Client.Tests;

[Collection("Tables")]
public partial class AllViewsTests
{
    private static readonly string Views = BuiltContent.Folder("views");
    private static IEnumerable<string> Files => Directory.EnumerateFiles(Views, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    [Fact]
    public void Every_view_loads_and_all_names_in_it_exist()
    {
        using var world = new World { Assets = new AssetStore(BuiltContent.Folder("")) };
        var views = new Views(world, typeof(UIManager).Assembly) { Options = new() { Strict = true } };
        var problems = new List<string>();
        foreach (var file in Files)
        {
            // A view is asked for by its path below the folder, without its ending and with
            // forward slashes: Common\Card.xml becomes Common/Card. The catch stands inside the
            // loop so that a broken view does not hide the problems of those after it.
            try { views.Read(Path.GetRelativePath(Views, file)[..^".xml".Length].Replace('\\', '/')); }
            catch (ViewException e) { problems.AddRange(e.Problems.Select(p => p.ToString())); }
        }
        Assert.True(problems.Count == 0, string.Join("\n", problems));
    }

    /// <summary>What a class declares as "= null!" and never sets itself comes from a view. Without an element the screen fails as soon as it is used.</summary>
    [Fact]
    public void Every_part_that_a_screen_needs_is_in_a_view()
    {
        // An attribute called field gives its value, which may hold several names. Of any other
        // attribute the name itself counts.
        var given = Files.SelectMany(file => XDocument.Load(file).Descendants().Attributes()).SelectMany(a => Word().Matches(a.Name == "field" ? a.Value : a.Name.LocalName)).Select(name => name.Value).ToHashSet();
        var code = Directory.EnumerateFiles(Path.Combine(Views, "../../../src/Client"), "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText).ToList();
        // A name is missing when no view gives it and no source file assigns it anything but
        // null!. The pattern also finds ??= and a place in a tuple, as in (a, name, b) = (1, 2,
        // 3). Only names are compared, not the classes they belong to.
        var missing = from file in code
                      from needed in Needed().Matches(file)
                      let name = needed.Groups[1].Value
                      where !given.Contains(name) && !code.Exists(other => Regex.IsMatch(other, $@"\b{name}(?:, \w+)*\)? (?:\?\?)?= (?!null!)"))
                      select name;
        Assert.Equal("", string.Join('\n', missing));
    }

    /// <summary>A misspelt clip only ends a wait early, so nobody would notice it in play.</summary>
    [Fact]
    public void Every_clip_that_code_plays_is_in_a_view()
    {
        var clips = Files.SelectMany(file => XDocument.Load(file).Descendants("Clip")).Select(clip => (string?)clip.Attribute("name")).ToHashSet();
        var code = Path.Combine(Views, "../../../src/Client");
        var missing = from file in Directory.EnumerateFiles(code, "*.cs", SearchOption.AllDirectories)
                      from line in File.ReadLines(file)
                      from call in Played().Matches(line)
                      from name in Names().Matches(call.Groups["what"].Value)
                      where !clips.Contains(name.Groups[1].Value)
                      select $"{Path.GetFileName(file)}: {line.Trim()}";
        Assert.Equal([], missing);
    }

    /// <summary>A lesson about a thing that is called otherwise would light nothing at all.</summary>
    [Fact]
    public void Every_thing_that_a_lesson_lights_is_on_its_screen()
    {
        var views = Files.Select(file => (Folder: Path.GetDirectoryName(file), Name: Path.GetFileNameWithoutExtension(file), View: XDocument.Load(file).Root!)).ToList();
        // Code puts parts on a screen that have views of their own, beside that of the screen.
        IEnumerable<string?> NamesBeside(string screen) =>
            from home in views
            where $" {home.View.Attribute("class")?.Value} ".Contains($" {screen} ")
            from near in views
            where near.Folder == home.Folder
            from name in near.View.Descendants().Select(part => (string?)part.Attribute("name")).Append(near.Name)
            select name;
        // Shop/Buy/Price asks for Buy and Price among the names found beside the screen Shop. How
        // the parts are nested is not looked at.
        var missing = from light in views.SelectMany(view => view.View.Descendants().Attributes("On")).Select(spot => spot.Value)
                      let path = light.Split('/')
                      where path[1..].Except(NamesBeside(path[0])).Any()
                      select light;
        Assert.Equal([], missing);
    }

    [GeneratedRegex(@"\w+")] private static partial Regex Word();
    [GeneratedRegex(@"(\w+) = null!")] private static partial Regex Needed();
    [GeneratedRegex(@"(WaitAnimation|(?<!BattleSounds|Instance|Player)[?!]?\.Played?)\((?<what>.*)")] private static partial Regex Played();
    /// <summary>
    /// For ("in" + side, "out") this gives out alone. A string right after an equals sign and a
    /// space is left out as well.
    /// </summary>
    [GeneratedRegex("(?<![+=] )\"(\\w+)\"(?! \\+)")] private static partial Regex Names(); // whole names, not parts of one
}

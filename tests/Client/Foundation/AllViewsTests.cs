using System.Text.RegularExpressions;
using System.Xml.Linq;
using Vantor.Engine;
using Vantor.Model;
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
            try { views.Read(Path.GetRelativePath(Views, file)[..^".xml".Length].Replace('\\', '/')); }
            catch (ViewException e) { problems.AddRange(e.Problems.Select(p => p.ToString())); }
        }
        Assert.True(problems.Count == 0, string.Join("\n", problems));
    }

    /// <summary>A text that is too long becomes smaller first. One that is named here needs fewer words, or its place more room.</summary>
    [Fact]
    public void No_text_of_a_view_is_cut_in_any_language()
    {
        using var world = new World { Assets = new AssetStore(BuiltContent.Folder("")) };
        Table.TABLE_PATH = BuiltContent.Folder("tables");
        Table.LoadAll(["String_All.json"]).Wait();
        var texts = new List<(Label Label, string Key)>();
        var views = new Views(world, typeof(UIManager).Assembly) { Options = new() { Samples = true, Localize = (label, key) => texts.Add((label, key)) } };
        var cut = new List<string>();
        foreach (var file in Files)
        {
            texts.Clear();
            var view = views.Read(Path.GetRelativePath(Views, file)[..^".xml".Length].Replace('\\', '/'))!;
            view.SetParent(world.Root);
            texts.RemoveAll(text => !view.GetAll<Label>().Contains(text.Label)); // a part that is a view of its own is looked at there
            // What is hidden at first has its words too.
            foreach (var (label, _) in texts) for (var o = label.Object; o != view; o = o.Parent!) o.SetActive(true);
            foreach (var language in Enum.GetValues<Define.LangType>())
            {
                (StringHelper.Language, Fonts.Of(world).Language) = (language, Languages.CodeOf(language));
                foreach (var (label, key) in texts) label.Text = StringHelper.GetString(key);
                world.Step();
                cut.AddRange(from text in texts where text.Label.Text.Length > 0 && text.Label.Layout.IsCut select $"{Path.GetFileName(file)}: {text.Key} in {language}: {text.Label.Text}");
            }
            view.Destroy();
        }
        Assert.Equal([], cut);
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

    [GeneratedRegex(@"(WaitAnimation|(?<!BattleSounds|Instance|Player)[?!]?\.Played?)\((?<what>.*)")] private static partial Regex Played();
    [GeneratedRegex("(?<![+=] )\"(\\w+)\"(?! \\+)")] private static partial Regex Names(); // whole names, not parts of one
}

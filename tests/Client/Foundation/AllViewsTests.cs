using Vantor.Engine;
using Vantor.Tests;

namespace Vantor.Client.Tests;

public class AllViewsTests
{
    [Fact]
    public void Every_view_loads_and_all_names_in_it_exist()
    {
        using var world = new World { Assets = new AssetStore(BuiltContent.Folder("")) };
        var views = new Views(world, typeof(UIManager).Assembly) { Options = new() { Strict = true } };
        var folder = BuiltContent.Folder("views");
        var problems = new List<string>();
        foreach (var file in Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            try { views.Read(Path.GetRelativePath(folder, file)[..^".xml".Length].Replace('\\', '/')); }
            catch (ViewException e) { problems.AddRange(e.Problems.Select(p => p.ToString())); }
        }
        Assert.True(problems.Count == 0, string.Join("\n", problems));
    }
}

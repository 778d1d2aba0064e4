using System.Text;
using System.Xml.Linq;
using Vantor.Client;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>Loads every view as the game does, and asks what no single one can tell. It needs all atlases.</summary>
public static class ViewRules
{
    public static void Check(Workshop shop)
    {
        string[] made = [.. new[] { "atlas", "look", "pictures", "puppets", "sound" }.SelectMany(f => Directory.EnumerateFiles(Path.Combine(shop.Output, f), "*.*", SearchOption.AllDirectories)).Order(StringComparer.Ordinal)];
        // Changed code asks for no other look at the views: it would hold up each start. A test takes it.
        shop.Check("views", () => Judge(shop, View.All(shop)), made);
    }

    public static void Judge(Workshop shop, List<View> views)
    {
        var texts = Texts.Read(new Workshop(shop.Source, shop.Output)).SelectMany(s => s.Rows).Select(r => r["Id"]).ToHashSet();
        var sounds = Directory.EnumerateFiles(Path.Combine(shop.Output, "sound"), "*.ogg", SearchOption.AllDirectories).Select(file => Path.GetFileNameWithoutExtension(file)).ToHashSet();
        var code = Directory.EnumerateFiles(Path.Combine(shop.Source, "..", "src", "Client"), "*.cs", SearchOption.AllDirectories).Select(file => (file, File.ReadAllText(file))).ToList();
        Parallel.Invoke(() => Load(shop, views), () => CodeRules.Check(shop, views, texts, sounds, code), () => Names(views, texts, sounds), () => Lessons(views));
    }

    private static void Load(Workshop shop, List<View> views)
    {
        using var world = new World { Assets = new AssetStore(shop.Output) };
        var loader = new Engine.Views(world, typeof(UIManager).Assembly) { Options = new() { Strict = true, Samples = true } };
        foreach (var view in views)
            try { loader.Read(new MemoryStream(Encoding.UTF8.GetBytes(view.Text)), view.Key).Destroy(); }
            catch (ViewException e) { foreach (var problem in e.Problems) shop.Report(problem.File, problem.Line, problem.Column, problem.Text); }
    }

    private static void Names(List<View> views, HashSet<string> texts, HashSet<string> sounds)
    {
        foreach (var view in views)
        {
            foreach (var key in view.Root.Descendants().Attributes("key").Where(key => !key.Value.Contains("{n}") && !texts.Contains(key.Value)))
                view.Report(key, $"there is no text \"{key.Value}\"{Spelling.Suggest(key.Value, texts)}");
            foreach (var call in view.Root.Descendants("Event").Attributes("call").Where(call => typeof(play_sound).GetMethod(call.Value) is not null))
                if (call.Parent!.Attribute("text") is { } sound && !sounds.Contains(Path.GetFileNameWithoutExtension(sound.Value))) view.Report(sound, $"there is no sound \"{sound.Value}\"{Spelling.Suggest(sound.Value, sounds)}");
        }
    }

    /// <summary>A lesson lights up something that is there, and each of its steps can be left.</summary>
    private static void Lessons(List<View> views)
    {
        foreach (var view in views)
        {
            foreach (var step in view.Root.Descendants().Where(e => (string?)e.Attribute("class") == "TutorialShade" && !e.DescendantsAndSelf().Attributes("click").Any()))
                view.Report(step, "nobody could leave this step: it, or its spot, needs a click");
            foreach (var light in view.Root.Descendants().Attributes("On").Where(on => on.Value.Contains('/')))
            {
                // Code puts parts on a screen that have views of their own, beside that of the screen.
                var path = light.Value.Split('/');
                var folders = views.Where(home => $" {home.Root.Attribute("class")?.Value} ".Contains($" {path[0]} ", StringComparison.Ordinal)).Select(home => Path.GetDirectoryName(home.File)).ToHashSet();
                var names = views.Where(near => folders.Contains(Path.GetDirectoryName(near.File))).SelectMany(near => near.Root.Descendants().Attributes("name").Select(a => a.Value).Append(Path.GetFileNameWithoutExtension(near.File)));
                if (path[1..].Except(names).FirstOrDefault() is { } lost) view.Report(light, $"nothing on {path[0]} is called \"{lost}\"");
            }
        }
    }
}

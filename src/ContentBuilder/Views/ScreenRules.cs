using System.Text.RegularExpressions;
using System.Xml.Linq;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;

namespace Vantor.ContentBuilder.Views;

/// <summary>What the code of the screens asks of their views.</summary>
internal sealed partial class ScreenRules(List<View> views, Screens screens)
{
    public void Check(Workshop shop, Dictionary<string, SourceRow> texts)
    {
        Operations();
        Parts();
        Clips();
        Lessons();
        Shown(shop, texts);
    }

    /// <summary>What a class declares as "= null!" and never sets itself comes from a view. Without an element the screen fails as soon as it is used. What is left out on purpose is named in a comment.</summary>
    private void Parts()
    {
        foreach (var (type, name) in screens.Needed())
            foreach (var (_, view, at) in Homes(type).Where(home => !Names(home.View, name) && !views.Exists(user => user.Text.Contains($"\"{home.View.Key}\"", StringComparison.Ordinal) && Names(user, name))))
                view.Report(at, $"nothing here is the {name} that {type.Name} needs");
    }

    /// <summary>A clip that code plays and no view has only ends a wait early, so nobody would notice it in play.</summary>
    private void Clips()
    {
        var clips = views.SelectMany(view => view.Root.Descendants("Clip").Select(clip => (View: view, At: clip, Name: (string?)clip.Attribute("name") ?? ""))).ToList();
        foreach (var missing in screens.Played().Except(clips.Select(clip => clip.Name)))
            if (clips.MaxBy(clip => clip.Name.Zip(missing).TakeWhile(pair => pair.First == pair.Second).Count()) is { At: not null } nearest) nearest.View.Report(nearest.At, $"code plays \"{missing}\", and no clip is called so");
    }

    /// <summary>A lesson about a thing that is called otherwise would light nothing at all.</summary>
    private void Lessons()
    {
        foreach (var view in views)
            foreach (var light in view.Root.Descendants().Attributes("On").Where(on => on.Value.Contains('/')))
                // Code puts parts on a screen that have views of their own, beside that of the screen.
                if (light.Value.Split('/') is var path && views.Where(home => $" {home.Root.Attribute("class")?.Value} ".Contains($" {path[0]} ", StringComparison.Ordinal)).Select(home => Path.GetDirectoryName(home.File)).ToHashSet() is var folders
                    && path[1..].Except(views.Where(near => folders.Contains(Path.GetDirectoryName(near.File))).SelectMany(near => near.Root.Descendants().Attributes("name").Select(a => a.Value).Append(Path.GetFileNameWithoutExtension(near.File)))).FirstOrDefault() is { } lost)
                    view.Report(light, $"nothing on {path[0]} is called \"{lost}\"");
    }

    /// <summary>What a screen offers to fingers is done by something in its view. One that is not meant to be is named in a comment there.</summary>
    private void Operations()
    {
        foreach (var operation in _homes.SelectMany(home => Screens.Offered(home.Type)).Distinct())
            if (Homes(operation.DeclaringType!) is var own && !own.Exists(home => Names(home.View, operation.Name)) && !views.Exists(view => Names(view, $"{operation.DeclaringType!.Name}.{operation.Name}")) && !screens.IsCalled(operation))
                foreach (var (_, view, e) in own)
                    foreach (var suspect in Suspects(e)) view.Report(suspect, $"nothing here does {operation.Name}; should this?");

        // One that does the same as another was copied; else one that does nothing has lost its click.
        static List<XObject> Suspects(XElement home) =>
            home.DescendantsAndSelf().Attributes("click").Where(a => (string?)a.Parent!.Attribute("style") is not ("close" or "shade")).GroupBy(a => a.Value).Where(same => same.Count() > 1).SelectMany(same => same.Cast<XObject>()).ToList() is { Count: > 0 } copied ? copied
            : home.Descendants().Where(e => e.Name.LocalName is "Button" or "Toggle" && e.Attribute("click") is null && e.Attribute("class") is null).ToList() is { Count: > 0 } idle ? [.. idle] : [home];
    }

    /// <summary>A text that stands twice in a view while its neighbour in the texts is shown nowhere has taken the place of that. One that nobody is to see yet is named in a comment of its file.</summary>
    private void Shown(Workshop shop, Dictionary<string, SourceRow> texts)
    {
        var named = new[] { "tables", "art" }.SelectMany(folder => shop.Sources(folder, "*.*")).Where(f => Path.GetExtension(f) is ".yaml" or ".csv").Select(File.ReadAllText).Concat(views.Select(view => view.Text)).SelectMany(text => Key().Matches(text))
            .Concat(shop.Sources("texts", "*.yaml").SelectMany(file => OtherKey().Matches(File.ReadAllText(file)))).Select(m => m.Value).ToHashSet();
        var order = texts.Keys.Index().ToDictionary(t => t.Item, t => t.Index);
        var lost = texts.Keys.Where(key => !named.Contains(key) && !screens.Tells(key)).ToList();
        foreach (var view in views)
            foreach (var same in view.Root.Descendants().Attributes("key").GroupBy(a => a.Value).Where(same => same.Count() > 1 && order.ContainsKey(same.Key)))
                if (lost.Find(key => Math.Abs(order[key] - order[same.Key]) < 4 && texts[key].File == texts[same.Key].File) is { } missing)
                    foreach (var at in same) view.Report(at, $"{same.Key} stands here {same.Count()} times, and {missing} is shown nowhere");
    }

    private List<(Type Type, View View, XElement At)> Homes(Type of) => [.. _homes.Where(home => of.IsAssignableFrom(home.Type))];

    private readonly List<(Type Type, View View, XElement At)> _homes = [.. views.SelectMany(view => view.Root.DescendantsAndSelf().SelectMany(e => screens.ClassesOf(e).Select(type => (type, view, e))))];

    private static bool Names(View view, string member) => Regex.IsMatch(view.Text, $@"\b{member}\b");

    [GeneratedRegex(@"[^\s""',;:=<>\[\](){}|&]+")] private static partial Regex Key();
    [GeneratedRegex(@"(?<=^[^\s#:]+: |^#.*\s)[^\s'""{]+", RegexOptions.Multiline)] private static partial Regex OtherKey();
}

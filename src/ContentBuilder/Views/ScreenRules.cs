using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Vantor.ContentBuilder.Art;
using Vantor.ContentBuilder.Art.Icons;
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
        Places();
        Openings(shop);
        Shown(shop, texts);
        Painted(shop);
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
        foreach (var (view, spot) in views.SelectMany(view => view.Root.Descendants().Where(e => (string?)e.Attribute("class") == "TutorialSpot").Select(spot => (view, spot))))
            if ((string?)spot.Parent!.Attribute("class") != "TutorialShade") view.Report(spot.Parent, "what holds a TutorialSpot is a TutorialShade");
            else if (spot.Attribute("On") is null && spot.Attribute("at") is null && spot.Attribute("pos") is null && !screens.Lights((string?)view.Root.Attribute("class") ?? "", spot.Parent.ElementsBeforeSelf(spot.Parent.Name).Count())) view.Report(spot, "this lights up nothing: say On what it lies");
        foreach (var view in views)
            foreach (var light in view.Root.Descendants().Attributes("On").Where(on => on.Value.Contains('/')))
                // Code puts parts on a screen that have views of their own, beside that of the screen.
                if (light.Value.Split('/') is var path && views.Where(home => $" {home.Root.Attribute("class")?.Value} ".Contains($" {path[0]} ", StringComparison.Ordinal)).Select(home => Path.GetDirectoryName(home.File)).ToHashSet() is var folders
                    && path[1..].Except(views.Where(near => folders.Contains(Path.GetDirectoryName(near.File))).SelectMany(near => near.Root.Descendants().Attributes("name").Select(a => a.Value).Append(Path.GetFileNameWithoutExtension(near.File)))).FirstOrDefault() is { } lost)
                    view.Report(light, $"nothing on {path[0]} is called \"{lost}\"");
    }

    /// <summary>Code takes the elements of a list by their places, and what one of them does says for which place it is.</summary>
    private void Places()
    {
        foreach (var view in views)
            foreach (var list in view.Root.Descendants().Attributes("field").Where(field => field.Value.EndsWith("[]", StringComparison.Ordinal)).GroupBy(field => field.Value[..^2]))
                foreach (var (i, field) in list.Index())
                    if (field.Parent!.Attribute("click") is { } click && screens.PlaceOf(click.Value, list.Key) is { } place && place != i) view.Report(click, $"{click.Value} is for place {place + 1} of {list.Key}, and this is place {i + 1}");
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

    /// <summary>A screen opens its own view, and each view is a screen's, or a part of another.</summary>
    private void Openings(Workshop shop)
    {
        foreach (var (type, key) in screens.Opening())
            if (views.Find(view => view.Key == key) is not { } view) shop.Report($"content/views/{key}.xml", 1, 1, $"{type.Name} opens this view, which is missing");
            else if (!screens.ClassesOf(view.Root).Any(type.IsAssignableFrom)) view.Report(view.Root, $"{type.Name} opens this view: it needs class=\"{type.Name}\"");

        var named = Words(shop, ["tables"], views.Where(view => !view.IsDemo).SelectMany(view => view.Root.DescendantsAndSelf().Attributes()).Select(a => a.Value)).ToHashSet();
        foreach (var lost in views.Where(view => !view.IsDemo && view.Key.Split('/')[^1] is var name && !named.Contains(view.Key) && !named.Contains(name) && !screens.Names(name)))
            foreach (var (view, use) in views.SelectMany(view => view.Root.Descendants("Use").Attributes("view").Select(use => (view, use))).Where(use => use.view.Key.Split('_')[0] == lost.Key.Split('_')[0]).DefaultIfEmpty((lost, null!)))
                view.Report((XObject?)use ?? lost.Root, $"nothing shows {lost.Key}; should this?");
    }

    /// <summary>A text that nothing shows has lost its place to another one. What nobody is to see yet is named in a comment of its file.</summary>
    private void Shown(Workshop shop, Dictionary<string, SourceRow> texts)
    {
        var named = Words(shop, ["tables", "art"], views.Select(view => view.Text)).Concat(shop.Sources("texts", "*.yaml").SelectMany(file => OtherKey().Matches(File.ReadAllText(file))).Select(m => m.Value)).ToHashSet();
        var shown = views.SelectMany(view => view.Root.Descendants().Attributes("key").Select(at => (View: view, At: at))).ToLookup(key => key.At.Value);
        foreach (var lost in texts.Keys.Where(key => !named.Contains(key) && !screens.Tells(key)))
            // Where others of its kind are shown, it may be what stands there twice, or elsewhere, too.
            foreach (var home in shown.Where(key => Kind(key.Key) == Kind(lost)).SelectMany(key => key).Select(key => key.View).Distinct())
                foreach (var twin in shown.Where(key => key.Count() > 1 && Kind(key.Key) != "공용스트링").SelectMany(key => key.Where(k => k.View == home)).GroupBy(k => shown[k.At.Value].Count(other => other.View == home) > 1).OrderByDescending(group => group.Key).Take(1).SelectMany(group => group))
                    home.Report(twin.At, $"nothing shows {lost}; should this? (A text for later is named in a comment of its file.)");

        // Where views show all others of a kind, the line that showed this one is gone.
        foreach (var kind in texts.Keys.GroupBy(Kind).Where(kind => kind.Key.Length > 0 && kind.Count() > 3))
            if (kind.Where(key => !named.Contains(key) && !screens.Tells(key)).ToList() is [var gone] && kind.All(key => key == gone || shown[key].Any())) shop.Report(texts[gone].File, texts[gone].Line, 1, $"nothing shows {gone}, and views show all others of {kind.Key}. (A text for later is named in a comment of its file.)");

        static string Kind(string key) => key[..Math.Max(0, key.LastIndexOf('_'))];
    }

    /// <summary>Code puts many names of pictures together, such as "room_" and "craft". One with a piece that stands nowhere else is called otherwise there, and nobody would see it. What others ask for is named in a comment of its list.</summary>
    private void Painted(Workshop shop)
    {
        var comments = shop.Sources("art", "Atlas_*.yaml").SelectMany(File.ReadLines).Where(line => line.StartsWith('#'));
        var pieces = Words(shop, ["tables"], views.Select(view => view.Text).Concat(comments)).Concat(screens.Words).SelectMany(word => Piece().Matches(word)).Select(m => m.Value).ToHashSet();
        var pictures = new[] { "places", "chapters" }.Concat(Directory.GetDirectories(Path.Combine(shop.Source, "art"), "Atlas_*").Select(folder => Path.GetFileName(folder))).SelectMany(folder => Drawings.In(shop, folder)).Select(drawing => (drawing.Name, drawing.File, Line: 1, Column: 1))
            .Concat(shop.Sources("art", "Atlas_*.yaml").SelectMany(file => IconLists.Lines(shop, file).Select(line => (line.Name, File: file, line.Line, Column: 1)))).ToList();
        foreach (var (name, file, line, column) in pictures)
            if (Piece().Matches(name).Select(m => m.Value).FirstOrDefault(piece => !int.TryParse(piece, out _) && !pieces.Contains(piece)) is { } strange) shop.Report(file, line, column, $"nothing asks for {name}: \"{strange}\" stands nowhere else{Spelling.Suggest(strange, pieces)}. (One for later is named in a comment of its list.)");

        // Code takes such a row by its numbers, up to the last for which there is a picture.
        foreach (var view in views)
            foreach (var times in view.Root.Descendants().Attributes("times"))
                if (times.Parent!.DescendantsAndSelf().Attributes("sprite").FirstOrDefault(sprite => sprite.Value.Contains("{n}")) is { } counted && counted.Value.Replace("{n}", $"{int.Parse(times.Value, CultureInfo.InvariantCulture) + 1}") is var next && pictures.Exists(picture => picture.Name == next))
                    view.Report(times, $"{next} is left out: \"{counted.Value}\" goes further than {times.Value}");
    }

    private static IEnumerable<string> Words(Workshop shop, string[] folders, IEnumerable<string> more) =>
        folders.SelectMany(folder => shop.Sources(folder, "*.*")).Where(f => Path.GetExtension(f) is ".yaml" or ".csv").Select(File.ReadAllText).Concat(more).SelectMany(text => Key().Matches(text)).Select(m => m.Value);

    private List<(Type Type, View View, XElement At)> Homes(Type of) => [.. _homes.Where(home => of.IsAssignableFrom(home.Type))];

    private readonly List<(Type Type, View View, XElement At)> _homes = [.. views.SelectMany(view => view.Root.DescendantsAndSelf().SelectMany(e => screens.ClassesOf(e).Select(type => (type, view, e))))];

    private static bool Names(View view, string member) => Regex.IsMatch(view.Text, $@"\b{member}\b");

    [GeneratedRegex(@"[^\s""',;:=<>\[\](){}|&]+")] private static partial Regex Key();
    [GeneratedRegex("[A-Za-z0-9]+")] private static partial Regex Piece();
    [GeneratedRegex(@"(?<=^[^\s#:]+: |^#.*\s)[^\s'""{]+", RegexOptions.Multiline)] private static partial Regex OtherKey();
}

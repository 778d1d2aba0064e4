using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using Vantor.Client;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>Loads every view as the game does, and asks what no single one can tell. It needs all atlases.</summary>
public static partial class ViewRules
{
    public static void Check(Workshop shop)
    {
        string[] made = [.. new[] { "atlas", "look", "pictures", "puppets", "sound" }.SelectMany(f => Directory.EnumerateFiles(Path.Combine(shop.Output, f), "*.*", SearchOption.AllDirectories)).Order(StringComparer.Ordinal)];
        // Changed code asks for no other look at the views: it would hold up each start. A test takes it.
        shop.Check("views", () => Judge(shop, View.All(shop)), made);
    }

    public static void Judge(Workshop shop, List<View> views)
    {
        var texts = Texts.Read(new Workshop(shop.Source, shop.Output)).SelectMany(s => s.Rows).GroupBy(r => r["Id"]).ToDictionary(g => g.Key, g => g.First());
        var sounds = Directory.EnumerateFiles(Path.Combine(shop.Output, "sound"), "*.ogg", SearchOption.AllDirectories).Select(file => Path.GetFileNameWithoutExtension(file)).ToHashSet();
        var code = new[] { "Client", "Model", "Server" }.SelectMany(part => Directory.EnumerateFiles(Path.Combine(shop.Source, "..", "src", part), "*.cs", SearchOption.AllDirectories)).Select(file => (File: file, Text: File.ReadAllText(file))).ToList();
        var screens = new Screens(code.ConvertAll(file => file.Text));
        var enums = new[] { typeof(UIManager), typeof(Model.EquipmentData) }.SelectMany(t => t.Assembly.GetTypes()).Where(t => t.IsEnum && Enum.GetNames(t).Length > 2).Select(t => Enum.GetNames(t).ToDictionary(name => name, name => Convert.ToInt64(Enum.Parse(t, name), CultureInfo.InvariantCulture))).ToList();
        Parallel.Invoke(
            () => Load(shop, views),
            () => new ScreenRules(views, screens).Check(shop, texts),
            () => CodeTexts.Check(shop, texts, code),
            () => Parallel.ForEach(views, view =>
            {
                new ViewBonds(screens.Classes, texts, view.Report).Check(view.Root);
                Counted(view);
                Ordered(view, enums);
                Sounds(view, screens, sounds);
                if (!view.IsDemo) Idle(view);
            }));
    }

    private static void Load(Workshop shop, List<View> views)
    {
        using var world = new World { Assets = new AssetStore(shop.Output) };
        var loader = new Engine.Views(world, typeof(UIManager).Assembly) { Options = new() { Strict = true, Samples = true } };
        foreach (var view in views)
            try
            {
                Places(view, world, loader.Read(new MemoryStream(Encoding.UTF8.GetBytes(view.Text)), view.Key));
                Motions(view);
            }
            catch (ViewException e) { foreach (var problem in e.Problems) shop.Report(problem.File, problem.Line, problem.Column, problem.Text); }
    }

    /// <summary>A digit too many moves a thing off the screen, and one too few makes a panel too small for what lies on it.</summary>
    private static void Places(View view, World world, SceneObject made)
    {
        if (view.IsDemo || view.Root.Attribute("size") is not null) { made.Destroy(); return; }   // parts stand wherever they are used
        made.SetParent(world.Root);
        world.Step();
        var seen = made.SelfAndDescendants().Where(o => o.Get<Button>() is not null || o.Get<Label>() is not null).ToList();
        foreach (var lost in seen.Where(IsOff).Select(o => Above(o).Last(IsOff)).Distinct()) view.Report(Element(lost), "this lies outside of the screen");
        foreach (var panel in made.SelfAndDescendants().Where(o => o.Get<Image>() is not null && o.Parent == made))
            if (seen.Where(o => Above(o).Contains(panel)).ToList() is { Count: > 3 } held && held.Count(o => !panel.Box.Contains(o.Box.PointAt(new(.5f)))) > held.Count / 2) view.Report(Element(panel), "most of what lies on this stands beside it: is its size right?");
        foreach (var button in made.SelfAndDescendants().Where(o => o.Get<Button>() is not null && Math.Min(o.Box.Size.X, o.Box.Size.Y) is > 0 and < 28)) view.Report(Element(button), $"nobody could hit this: it is {button.Box.Size.X:0} by {button.Box.Size.Y:0}");
        made.Destroy();

        IEnumerable<SceneObject> Above(SceneObject o) { for (var at = o; at is not null && at != made; at = at.Parent) yield return at; }
        bool IsOff(SceneObject o) => o.Box.PointAt(new(.5f)) is var middle && (Math.Abs(middle.X) > World.DesignSize.X / 2 || Math.Abs(middle.Y) > World.DesignSize.Y / 2);
        XElement Element(SceneObject o) => Above(o).Select(at => view.Root.Descendants().FirstOrDefault(e => (string?)e.Attribute("name") == at.Name)).FirstOrDefault(e => e is not null) ?? view.Root;
    }

    /// <summary>Calls and texts that differ only in a number are counted: they stand in order, and more than one number is used.</summary>
    private static void Counted(View view)
    {
        foreach (var kind in new[] { "click", "key" })
            foreach (var series in view.Root.DescendantsAndSelf().Attributes(kind).Where(a => Number().IsMatch(a.Value)).GroupBy(a => Number().Replace(a.Value, "#")).Where(s => s.Count() > 1))
            {
                var numbers = series.Select(a => int.Parse(Number().Match(a.Value).Value)).ToList();
                var all = numbers.Distinct().Order().ToList();
                if (all.Count == 1) view.Report(series.Last(), $"{series.Last().Value} stands here {numbers.Count} times, and no other number of it");
                else if (kind == "click" && numbers.CountBy(n => n).ToList() is var counts && counts.MaxBy(c => c.Value) is var most && most.Value > counts.Min(c => c.Value))
                    foreach (var twin in series.Where((_, i) => numbers[i] == most.Key)) view.Report(twin, $"{twin.Value} stands here {most.Value} times, and others once");
                else if (all[0] < 2 && all[^1] - all[0] == all.Count - 1)   // others are no places in a row, but names
                    foreach (var (last, next) in series.Zip(series.Skip(1)).Where((_, i) => numbers[i + 1] < numbers[i])) view.Report(next, $"{next.Value} stands behind {last.Value}");
            }
    }

    /// <summary>What opens is seen at the end, what closes is not, and nobody waits for either.</summary>
    private static void Motions(View view)
    {
        foreach (var clip in view.Root.Descendants("Clip"))
            if (MotionClip.Read(clip) is { Role: ClipRole.Open or ClipRole.Close } motion)
            {
                bool opens = motion.Role == ClipRole.Open;
                if (motion.Name.EndsWith(opens ? "_out" : "_in", StringComparison.Ordinal)) view.Report(clip, $"{motion.Name} has the role \"{(opens ? "open" : "close")}\"");
                if (motion.Length > 2) view.Report(clip, $"{motion.Name} takes {motion.Length} s: until then nothing can be pressed");
                foreach (var track in motion.Tracks.Where(t => t.Target == MotionTarget.Alpha && t.Curve.At(t.Curve.Length).X > .5 != opens && t.Curve.At(0).X > .5 == opens)) view.Report(clip, $"{motion.Name} {(opens ? "hides" : "shows")} {(track.Of.Length > 0 ? track.Of : "everything")} at its end");
            }
        foreach (var clip in view.Root.Descendants("Clip"))
        {
            foreach (var twin in clip.Elements("Track").SelectMany(track => track.Attributes().Where(a => a.Name != "of")).GroupBy(a => (a.Name, Of: (string?)a.Parent!.Attribute("of"))).SelectMany(same => same.Skip(1))) view.Report(twin, $"another track of this clip has the {twin.Name} of {(string?)twin.Parent!.Attribute("of") ?? "the whole"} already");
            // What comes also goes: the game plays both by their roles.
            if (clip.Attribute("role") is null && (string?)clip.Attribute("name") is { } name)
                foreach (var (one, other) in new[] { ("_in", "_out"), ("_out", "_in"), ("_open", "_close"), ("_close", "_open") }.Where(pair => name.EndsWith(pair.Item1, StringComparison.Ordinal)))
                    if (view.Root.Descendants("Clip").FirstOrDefault(c => (string?)c.Attribute("name") == name[..^one.Length] + other)?.Attribute("role") is { } role) view.Report(clip, $"{name[..^one.Length]}{other} has the role \"{role.Value}\", and {name} has none: it would never play");
        }
        foreach (var size in view.Root.Descendants().Attributes("fontSize").Where(a => float.TryParse(a.Value, CultureInfo.InvariantCulture, out float size) && size is < 10 or > 150)) view.Report(size, $"letters of {size.Value} can't be read (10 to 150)");
    }

    private static void Sounds(View view, Screens screens, HashSet<string> sounds)
    {
        foreach (var call in view.Root.Descendants("Event").Attributes("call"))
            if (!screens.Has(call.Value)) view.Report(call, $"no class has an operation '{call.Value}'");
            else if (typeof(play_sound).GetMethod(call.Value) is not null && call.Parent!.Attribute("text") is { } sound && !sounds.Contains(Path.GetFileNameWithoutExtension(sound.Value))) view.Report(sound, $"there is no sound \"{sound.Value}\"{Spelling.Suggest(sound.Value, sounds)}");
    }

    /// <summary>A list whose elements are called like the values of an enum is read by their numbers.</summary>
    private static void Ordered(View view, List<Dictionary<string, long>> enums)
    {
        // A tab opens the panel that has its place.
        var lists = view.Root.Descendants().Attributes("field").Where(f => f.Value.EndsWith("[]", StringComparison.Ordinal) && (f.Parent!.Attribute("name") ?? f.Parent.Attribute("view")) is not null)
            .GroupBy(f => f.Value, f => (f.Parent!.Attribute("name") ?? f.Parent.Attribute("view"))!).Where(list => list.Count() > 2).Select(list => list.Select(at => (At: at, Name: at.Value.Split('_', '/')[^1])).ToList()).ToList();
        foreach (var (i, one) in lists.Index())
            foreach (var other in lists.Skip(i + 1).Where(other => other.Count == one.Count && other.Select(o => o.Name).Order().SequenceEqual(one.Select(o => o.Name).Order())))
                foreach (var (mine, its) in one.Zip(other).Where(pair => pair.First.Name != pair.Second.Name))
                    foreach (var at in new[] { mine.At, its.At }) view.Report(at, $"{mine.At.Value} and {its.At.Value} have one place in two lists, and code takes them together");

        foreach (var list in view.Root.Descendants().Attributes("field").Where(f => f.Value.EndsWith("[]", StringComparison.Ordinal) && f.Parent!.Attribute("name") is not null).GroupBy(f => f.Value).Where(list => list.Count() > 2))
        {
            var names = list.Select(f => f.Parent!.Attribute("name")!.Value.Split('_')[^1]).ToList();
            if (names.Distinct().Count() < names.Count || enums.Find(values => names.TrueForAll(values.ContainsKey)) is not { } meant) continue;
            foreach (var (field, i) in list.Select((field, i) => (field, i)).Skip(1).Where(f => meant[names[f.i]] < meant[names[f.i - 1]]))
                foreach (var wrong in new[] { list.ElementAt(i - 1), field }) view.Report(wrong, $"{names[i]} stands behind {names[i - 1]}: code takes these by their place");
        }
    }

    /// <summary>What looks like a button can be pressed: it does something, or code knows it.</summary>
    private static void Idle(View view)
    {
        HashSet<string> Named(params string[] not) => [.. view.Root.DescendantsAndSelf().Attributes().Where(a => !not.Contains(a.Name.LocalName)).SelectMany(a => a.Value.Split(',', '/')).Select(name => name.Trim())];
        var (named, shown) = (Named("name"), Named("name", "enters"));
        foreach (var button in view.Root.Descendants("Button").Where(b => b.Attribute("click") is null && b.Attribute("field") is null && b.Attribute("class") is null && !named.Contains((string?)b.Attribute("name") ?? "-")))
            view.Report(button, "nothing happens when this is pressed: it needs a click, or a field that code listens to");
        foreach (var mute in view.Root.Descendants().Where(e => !e.HasElements && e.Attribute("key") is null && e.Attribute("text") is null && e.Attribute("class") is null && (e.Name == "Text" ? e.Attribute("name") is null && e.Attribute("field") is null
            : e.Name == "Button" ? e.Attribute("icon") is null && e.Attribute("sprite") is null && (string?)e.Attribute("style") is not ("close" or "plus" or "bare" or "shade") : (string?)e.Attribute("style") is "ribbon" or "speech")))
            view.Report(mute, "this says nothing: it needs a key, or something in it");
        foreach (var step in view.Root.Descendants().Where(e => (string?)e.Attribute("class") == "TutorialShade" && !e.DescendantsAndSelf().Attributes("click").Any()))
            view.Report(step, "nobody could leave this step: it, or its spot, needs a click");
        foreach (var step in view.Root.Descendants().Attributes("click").Where(a => a.Value.StartsWith("OnClick_NextStep(", StringComparison.Ordinal) && (string?)a.Parent!.Attribute("name") is ['S', 't', 'e', 'p', .. var number] && int.TryParse(number, out int n) && a.Value != $"OnClick_NextStep({n - 1})"))
            view.Report(step, $"{step.Parent!.Attribute("name")!.Value} is left by another step's number: the first is 0");
        foreach (var tab in view.Root.Descendants("Toggle").Where(t => (string?)t.Attribute("style") is "tab" or "radio" && t.Parent!.AncestorsAndSelf().Take(2).ToList() is var rows && rows.Exists(row => row.Descendants("Toggle").Skip(1).Any()) && !rows.Exists(row => row.Element("ToggleGroup") is not null)))
            view.Report(tab, "several of these could be chosen at once: put a <ToggleGroup/> beside them");
        foreach (var second in view.Root.Descendants("ToggleGroup").SelectMany(group => group.Parent!.Descendants("Toggle").Attributes("isOn").Where(on => on.Value == "true").Skip(1)))
            view.Report(second, "another one of this group is on already");
        foreach (var off in view.Root.DescendantsAndSelf().Where(e => e.Attribute("click") is not null).Attributes().Where(a => a is { Name.LocalName: "touch" or "interactable", Value: "false" }))
            view.Report(off, "this can't be pressed: who switches it on and off is the code of the screen");
        foreach (var hidden in view.Root.Descendants().Attributes("active").Where(a => a.Value == "false" && a.Parent!.DescendantsAndSelf().Attributes("click").Any() && a.Parent.Attribute("field") is null && a.Parent.Attribute("class") is null && !shown.Contains((string?)a.Parent.Attribute("name") ?? "-")))
            view.Report(hidden, "nobody could ever press this: no clip, no tab and no code shows it");
        foreach (var unseen in view.Root.Descendants().Attributes("alpha").Where(a => a.Value == "0" && a.Parent!.Attribute("field") is null && a.Parent.Attribute("class") is null && !named.Contains((string?)a.Parent.Attribute("name") ?? "-")))
            view.Report(unseen, "nobody would ever see this: no clip and no code shows it");
    }

    [GeneratedRegex(@"(?<=[(_])\d+(?=\)?$)")] private static partial Regex Number();
}

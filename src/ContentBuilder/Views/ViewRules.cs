using System.Reflection;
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
    private sealed record View(string File, string Key, string Text, XElement Root);

    public static void Check(Workshop shop)
    {
        string[] files = [.. shop.Sources("views", "*.xml")], made = [.. new[] { "atlas", "look", "pictures", "puppets" }.SelectMany(f => Directory.EnumerateFiles(Path.Combine(shop.Output, f), "*.json")).Order(StringComparer.Ordinal)];
        var code = Path.Combine(shop.Source, "..", "src", "Client");
        shop.Make(".views", [typeof(UIManager).Assembly.Location, Path.Combine(shop.Source, "look", "styles.xml"), .. made, .. files, .. shop.Sources("texts", "*.yaml")], "1", target =>
        {
            var views = files.Select(file => new View(file, Path.GetRelativePath(Path.Combine(shop.Source, "views"), file)[..^".xml".Length].Replace('\\', '/'), File.ReadAllText(file), XDocument.Load(file, LoadOptions.SetLineInfo).Root!)).ToList();
            Load(shop, views);
            var texts = Texts.Read(new Workshop(shop.Source, shop.Output)).SelectMany(s => s.Rows).GroupBy(r => r["Id"]).ToDictionary(g => g.Key, g => g.First());
            var screens = new Screens([.. Directory.EnumerateFiles(code, "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText)]);
            foreach (var view in views)
            {
                void Report(XObject at, string text) => shop.Report(view.File, ((IXmlLineInfo)at).LineNumber, ((IXmlLineInfo)at).LinePosition, text);
                new ViewBonds(screens.Classes, texts, Report).Check(view.Root);
                Counted(view.Root, Report);
                if (!view.Key.StartsWith("Prefab/Gallery/", StringComparison.Ordinal)) Idle(view.Root, Report);
            }
            void ReportIn(View view, XObject at, string text) => shop.Report(view.File, ((IXmlLineInfo)at).LineNumber, ((IXmlLineInfo)at).LinePosition, text);
            Operations(views, screens, ReportIn);
            Shown(shop, views, texts, screens, ReportIn);
            File.WriteAllText(target, "");
        });
    }

    private static void Load(Workshop shop, List<View> views)
    {
        using var world = new World { Assets = new AssetStore(shop.Output) };
        var loader = new Engine.Views(world, typeof(UIManager).Assembly) { Options = new() { Strict = true } };
        foreach (var view in views)
            try { loader.Read(view.Key); }
            catch (ViewException e) { foreach (var problem in e.Problems) shop.Report(problem.File, problem.Line, problem.Column, problem.Text); }
    }

    /// <summary>Calls and texts that differ only in a number are counted: they stand in order, and more than one number is used.</summary>
    private static void Counted(XElement view, Action<XObject, string> report)
    {
        foreach (var kind in new[] { "click", "key" })
            foreach (var series in view.DescendantsAndSelf().Attributes(kind).Where(a => Number().IsMatch(a.Value)).GroupBy(a => Number().Replace(a.Value, "#")).Where(s => s.Count() > 1))
            {
                var numbers = series.Select(a => int.Parse(Number().Match(a.Value).Value)).ToList();
                var all = numbers.Distinct().Order().ToList();
                if (all.Count == 1) report(series.Last(), $"{series.Last().Value} stands here {numbers.Count} times, and no other number of it");
                else if (all[0] < 2 && all[^1] - all[0] == all.Count - 1)   // others are no places in a row, but names
                    foreach (var (last, next) in series.Zip(series.Skip(1)).Where((_, i) => numbers[i + 1] < numbers[i])) report(next, $"{next.Value} stands behind {last.Value}");
            }
    }

    /// <summary>What looks like a button can be pressed: it does something, or code knows it.</summary>
    private static void Idle(XElement view, Action<XObject, string> report)
    {
        var named = view.DescendantsAndSelf().Attributes().Where(a => a.Name != "name").SelectMany(a => a.Value.Split(',', '/')).Select(name => name.Trim()).ToHashSet();
        foreach (var button in view.Descendants("Button").Where(b => b.Attribute("click") is null && b.Attribute("field") is null && b.Attribute("class") is null && !named.Contains((string?)b.Attribute("name") ?? "-")))
            report(button, "nothing happens when this is pressed: it needs a click, or a field that code listens to");
        foreach (var step in view.Descendants().Where(e => (string?)e.Attribute("class") == "TutorialShade" && !e.DescendantsAndSelf().Attributes("click").Any()))
            report(step, "nobody could leave this step: it, or its spot, needs a click");
    }

    /// <summary>What a screen offers to fingers is done by something in its view. One that is not meant to be is named in a comment there.</summary>
    private static void Operations(List<View> views, Screens screens, Action<View, XObject, string> report)
    {
        var homes = views.SelectMany(view => view.Root.DescendantsAndSelf().SelectMany(e => screens.ClassesOf(e).Select(type => (Type: type, View: view, At: e)))).ToList();
        foreach (var operation in homes.SelectMany(home => Screens.Offered(home.Type)).Distinct())
            if (homes.Where(home => operation.DeclaringType!.IsAssignableFrom(home.Type)).ToList() is var own && !own.Exists(home => Names(home.View, operation.Name)) && !views.Exists(view => Names(view, $"{operation.DeclaringType!.Name}.{operation.Name}")) && !screens.IsCalled(operation))
                foreach (var (_, view, e) in own)
                    foreach (var suspect in Suspects(e)) report(view, suspect, $"nothing here does {operation.Name}; should this?");

        // One that does the same as another, or nothing: it was copied, or has lost its click.
        static IEnumerable<XObject> Suspects(XElement home) => home.DescendantsAndSelf().Attributes("click").Where(a => (string?)a.Parent!.Attribute("style") is not ("close" or "shade")).GroupBy(a => a.Value).Where(same => same.Count() > 1).SelectMany(same => same.Cast<XObject>())
            .Concat(home.Descendants().Where(e => e.Name.LocalName is "Button" or "Toggle" && e.Attribute("click") is null && e.Attribute("class") is null)).DefaultIfEmpty(home);

        static bool Names(View view, string operation) => Regex.IsMatch(view.Text, $@"\b{operation}\b");
    }

    /// <summary>A text that stands twice in a view while its neighbour in the texts is shown nowhere has taken the place of that. One that nobody is to see yet is named in a comment of its file.</summary>
    private static void Shown(Workshop shop, List<View> views, Dictionary<string, SourceRow> texts, Screens screens, Action<View, XObject, string> report)
    {
        var named = new[] { "views", "tables", "art" }.SelectMany(folder => shop.Sources(folder, "*.*")).Where(f => Path.GetExtension(f) is ".xml" or ".yaml" or ".csv").SelectMany(file => Key().Matches(File.ReadAllText(file)))
            .Concat(shop.Sources("texts", "*.yaml").SelectMany(file => OtherKey().Matches(File.ReadAllText(file)))).Select(m => m.Value).ToHashSet();
        var order = texts.Keys.Index().ToDictionary(t => t.Item, t => t.Index);
        var lost = texts.Keys.Where(key => !named.Contains(key) && !screens.Tells(key)).ToList();
        foreach (var view in views)
            foreach (var same in view.Root.Descendants().Attributes("key").GroupBy(a => a.Value).Where(same => same.Count() > 1 && order.ContainsKey(same.Key)))
                if (lost.Find(key => Math.Abs(order[key] - order[same.Key]) < 4 && texts[key].File == texts[same.Key].File) is { } missing)
                    foreach (var at in same) report(view, at, $"{same.Key} stands here {same.Count()} times, and {missing} is shown nowhere");
    }

    [GeneratedRegex(@"[^\s""',;:=<>\[\](){}|&]+")] private static partial Regex Key();
    [GeneratedRegex(@"(?<=^[^\s#:]+: |^#.*\s)[^\s'""{]+", RegexOptions.Multiline)] private static partial Regex OtherKey();
    [GeneratedRegex(@"(?<=[(_])\d+(?=\)?$)")] private static partial Regex Number();
}

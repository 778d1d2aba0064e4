/*
 * Reports places in the views that disagree with each other or with what the client offers. Check
 * runs seven passes in turn; each takes the views and reports through content, and none hands a
 * result to the next. Copied, Crosses, Writing, Sides and Crosswise compare things inside one
 * view, Twins also asks the client's assembly by reflection, and Sisters reads the client's source
 * files. Habits.Check calls this after dropping the demo views, and its Cell turns an attribute
 * into the place that is reported.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Vantor.Client;
using Vantor.ContentBuilder.Tables.Checks;
using Vantor.Engine;
using static Vantor.ContentBuilder.Views.Habits;

namespace Vantor.ContentBuilder.Views;

/// <summary>Where a view says one thing and does another, or says it otherwise elsewhere: of two places that don't fit to each other, one was copied or exchanged.</summary>
internal static partial class Contradictions
{
    public static void Check(Content content, List<View> views)
    {
        Copied(content, views);
        Crosses(content, views);
        Twins(content, views);
        Writing(content, views);
        Sides(content, views);
        Sisters(content, views);
        Crosswise(content, views);
    }

    /// <summary>Rows of one list, and things added to one, differ from each other: where only two are alike, one was copied and not changed.</summary>
    private static void Copied(Content content, List<View> views)
    {
        foreach (var (view, parent) in views.SelectMany(view => view.Root.DescendantsAndSelf().Select(parent => (view, parent))))
        {
            // Rows are one list if tag, style and number of descendants agree. Each gives its
            // first key, sprite or icon in document order, and a row without one is left out.
            // Unstyled rows are compared by key alone, unless they hold elements and lie in a Row,
            // Column or Grid.
            foreach (var rows in parent.Elements().GroupBy(e => (e.Name, Style: (string?)e.Attribute("style"), e.Descendants().Count())))
                foreach (var kind in rows.Key.Style is null && !(parent.Name.LocalName is "Row" or "Column" or "Grid" && rows.First().HasElements) ? ["key"] : new[] { "key", "sprite", "icon" })
                    Pair(view, [.. rows.Select(row => row.DescendantsAndSelf().Attributes(kind).FirstOrDefault()).OfType<XAttribute>()]);
            // Each attribute of the Adds to one target is compared by itself. The "to" they share
            // needs no exception: two Adds are too few for Pair, and three or more repeat it too
            // often.
            foreach (var list in parent.Elements("Add").GroupBy(add => (string?)add.Attribute("to")))
                foreach (var member in list.SelectMany(add => add.Attributes()).GroupBy(a => a.Name)) Pair(view, [.. member]);
            // "Button_Off" shows "toggle_off", and "Left" an "arrow_left".
            var named = parent.Elements().Attributes("name").ToList();
            // Only an element with a single sprite in it is judged. Beside a "Button_On", a
            // "Button_Off" that shows "toggle_on" is reported, since "on" is its sibling's ending;
            // without such a sibling of the same tag nothing is said.
            foreach (var name in named)
                if (name.Parent!.DescendantsAndSelf().Attributes("sprite").ToList() is [var sprite] && Last(sprite) != Last(name) && named.Find(other => other.Parent!.Name == name.Parent.Name && Last(other) == Last(sprite)) is { } owner)
                    content.Report(Cell(view, sprite), $"{name.Value} shows \"{sprite.Value}\", which is for {owner.Value}");
            // Looks for the only one of four or more children alike in tag and style that has no
            // field, while the others share a single field ending in "[]". One with a click is let
            // pass.
            foreach (var kind in parent.Elements().GroupBy(e => (e.Name, (string?)e.Attribute("style"))).Where(kind => kind.Key.Item2 is not null && kind.Count() > 3))
                if (kind.Where(e => e.Attribute("field") is null).ToList() is [var left] && left.Attribute("click") is null && kind.Attributes("field").Select(field => field.Value).Distinct().ToList() is [[.., '[', ']'] list]) content.Report(Cell(view, left.Attribute("style")!), $"all others here are {list}: code takes them by their place");
        }

        static string Last(XAttribute at) => at.Value.Split('_')[^1].ToLowerInvariant();

        void Pair(View view, List<XAttribute> all)
        {
            // Just one value may repeat, and just twice, among three or more: a, b, b, c reports
            // both b, while a, a, b, b and a, a, a, b say nothing.
            if (all.Count < 3 || all.GroupBy(a => a.Value).Where(same => same.Count() > 1).ToList() is not [var pair] || pair.Count() > 2) return;
            content.Report(pair.Select(one => Cell(view, one)), $"{pair.Key} stands here twice, and all others of the list differ");
        }
    }

    /// <summary>What looks like closing, or says so, closes, where anything does: nobody expects to buy with a cross.</summary>
    private static void Crosses(Content content, List<View> views)
    {
        foreach (var view in views)
        {
            var clicks = view.Root.DescendantsAndSelf().Attributes("click").ToList();
            // A view in which no click closes is passed over. A cross is known by its style or by
            // the English text of its own key, which must be under 12 characters, so that a
            // sentence with "back" in it doesn't count.
            if (clicks.Find(click => Closes(click.Value)) is { } closes)
                foreach (var cross in clicks.Where(click => !Closes(click.Value) && ((string?)click.Parent!.Attribute("style") is "close" or "shade" || content.Texts.GetValueOrDefault((string?)click.Parent.Attribute("key") ?? "")?["EN"] is { Length: < 12 } text && Closes(text))))
                    content.Report(Cell(view, cross), $"this looks as if it closed, and does {cross.Value}; {closes.Value} stands elsewhere");
        }

        static bool Closes(string said) => ViewBonds.Words(said).Any(word => word is "close" or "back" or "cancel");
    }

    /// <summary>Two buttons beside each other that say different things and do the same, while the screen can do something else that no button here does.</summary>
    private static void Twins(Content content, List<View> views)
    {
        var classes = new ViewClasses([typeof(UIManager).Assembly]);
        // Buttons with one parent and one click form a group, which counts if the first keys
        // inside them differ; having no key differs from having one. It is reported only if a
        // class around it offers an operation whose name the view's text lacks, so naming that
        // operation in a comment of the view is enough to silence this.
        foreach (var view in views)
            foreach (var same in view.Root.DescendantsAndSelf().SelectMany(parent => parent.Elements("Button").Attributes("click").Where(click => (string?)click.Parent!.Attribute("style") != "close").GroupBy(click => click.Value)).Where(same => same.Select(click => click.Parent!.DescendantsAndSelf().Attributes("key").FirstOrDefault()?.Value).Distinct().Count() > 1))
                if (same.First().Parent!.Ancestors().Attributes("class").SelectMany(at => at.Value.Split(' ')).Select(classes.Find).OfType<Type>().SelectMany(Screens.Offered).FirstOrDefault(operation => !view.Text.Contains(operation.Name, StringComparison.Ordinal)) is { } lost)
                    content.Report(same.Select(click => Cell(view, click)), $"these say different things and do the same, and nothing here does {lost.Name}");
    }

    /// <summary>What is written side by side differs, and a name stands before what explains it.</summary>
    private static void Writing(Content content, List<View> views)
    {
        foreach (var keys in views.SelectMany(view => view.Root.DescendantsAndSelf().Select(parent => (View: view, Keys: parent.Elements().Attributes("key").ToList()))))
        {
            // Two Text elements with one key are reported in any case. Other tags need a style on
            // each and clicks that differ, where a missing click counts as a value of its own.
            foreach (var same in keys.Keys.GroupBy(key => (key.Value, key.Parent!.Name)).Where(same => same.Count() > 1))
                if (same.Key.Name == "Text" || same.All(key => key.Parent!.Attribute("style") is not null) && same.Select(key => key.Parent!.Attribute("click")?.Value).Distinct().Count() > 1)
                    content.Report(same.Select(key => Cell(keys.View, key)), $"\"{content.Texts.GetValueOrDefault(same.Key.Value)?["EN"]}\" stands here twice side by side");
            // Only later keys are searched, so "Skill" before "Skill_Desc" passes and the reverse
            // is reported. The added "_" keeps "Skill" from being taken as the name of "Skills".
            foreach (var (i, key) in keys.Keys.Index())
                if (keys.Keys.Skip(i + 1).FirstOrDefault(later => key.Value.StartsWith(later.Value + "_", StringComparison.Ordinal)) is { } name)
                    content.Report([Cell(keys.View, key), Cell(keys.View, name)], $"{key.Value} explains {name.Value}, and stands before it");
        }
    }

    /// <summary>What is called "Before" does OnClickPrev and shows an arrow to the left.</summary>
    private static void Sides(Content content, List<View> views)
    {
        foreach (var view in views)
            foreach (var e in view.Root.Descendants())
                if (e.Attributes().Concat(e.Elements("Image").ToList() is [var icon] ? icon.Attributes("sprite") : []).Where(at => at.Name.LocalName is "name" or "field" or "click" or "sprite").Select(at => (At: at, Side: Side(at.Value))).Where(told => told.Side != 0).ToList() is { Count: > 1 } told && told.Exists(one => one.Side != told[0].Side))
                    content.Report(told.Select(one => Cell(view, one.At)), $"{string.Join(" and ", told.Select(one => $"\"{one.At.Value}\""))} are of two sides");

        // Adds up the pieces of a name: "OnClickPrev" gives 0 + 0 - 1 = -1, and "ArrowRight" gives
        // 1. A name with both sides, such as "LeftRight", comes to 0 and is dropped as telling
        // neither.
        static int Side(string name) => Piece().Matches(name).Select(m => m.Value.ToLowerInvariant() switch { "l" or "left" or "prev" or "previous" or "before" => -1, "r" or "right" or "next" => 1, _ => 0 }).Sum();
    }

    /// <summary>Code of one screen offers "Reinforce", and that of its neighbour "Transcend". What only the neighbour names came here with a copied line.</summary>
    private static void Sisters(Content content, List<View> views)
    {
        // Read once for all views. A file speaks for the class before the first dot of its name,
        // so "Shop.cs" and "Shop.Items.cs" both belong to Shop. Strings that are no key of a text
        // are dropped.
        var code = Directory.EnumerateFiles(Path.Combine(content.Shop.Source, "..", "src", "Client"), "*.cs", SearchOption.AllDirectories)
            .Select(file => (Class: Path.GetFileName(file).Split('.')[0], Told: Told().Matches(File.ReadAllText(file)).Select(m => (By: m.Groups["by"].Value, Key: m.Groups["key"].Value)).Where(told => content.Texts.ContainsKey(told.Key)).ToHashSet())).Where(file => file.Told.Count > 0).ToList();
        foreach (var view in views)
        {
            var classes = view.Root.DescendantsAndSelf().Attributes("class").SelectMany(at => at.Value.Split(' ')).ToHashSet();
            var own = code.Where(file => classes.Contains(file.Class)).SelectMany(file => file.Told).ToHashSet();
            var shown = view.Root.Descendants().Attributes("key").ToList();
            // Another screen's code must pass this key to a method of the same name to which the
            // view's own code passes a key of the same kind, and the view must not show that key
            // already. If nothing fits, FirstOrDefault gives a tuple whose Key is null, and the
            // pattern turns it away.
            foreach (var key in shown.Where(key => !own.Any(told => told.Key == key.Value)))
                if (code.SelectMany(file => file.Told).Where(told => told.Key == key.Value).SelectMany(its => own.Where(told => told.By == its.By && Kind(told.Key) == Kind(its.Key) && !shown.Exists(at => at.Value == told.Key))).FirstOrDefault() is { Key: { } meant })
                    content.Report(Cell(view, key), $"\"{key.Value}\" is what another screen's code says by {code.SelectMany(file => file.Told).First(told => told.Key == key.Value).By}, and that of this one says \"{meant}\"");
        }

        // "Button_Buy" gives "Button". Without a "_" the index of -1 becomes 0, so keys of one
        // piece all share the empty kind.
        static string Kind(string key) => key[..Math.Max(0, key.LastIndexOf('_'))];
    }

    /// <summary>What a screen calls "_clearObj" and "_clearIcon" shows one picture in both places. Where two such pairs stand crosswise, one of them was exchanged.</summary>
    private static void Crosswise(Content content, List<View> views)
    {
        foreach (var view in views)
            foreach (var kind in new[] { "sprite", "key", "click" })
            {
                var told = view.Root.Descendants().Attributes("field").Where(field => field.Parent!.Attribute(kind) is not null).Select(field => (Thing: ViewBonds.Words(field.Value).FirstOrDefault() ?? "", At: field.Parent!.Attribute(kind)!)).ToList();
                var pairs = told.SelectMany((one, i) => told.Skip(i + 1).Where(other => other.Thing != one.Thing && other.At.Value != one.At.Value && other.At.Parent!.Parent == one.At.Parent!.Parent).Select(other => (one, other))).ToList();
                // Both orders are tried, as the things may stand the other way round in the second
                // pair. If "clear" has a and "fail" has b under one parent, and "clear" has b and
                // "fail" has a under another, both pairs are reported, for nothing here tells
                // which was exchanged.
                foreach (var (one, other) in pairs)
                    if (pairs.Exists(pair => Is(pair.one, one.Thing, other.At) && Is(pair.other, other.Thing, one.At) || Is(pair.other, one.Thing, other.At) && Is(pair.one, other.Thing, one.At)))
                        content.Report([Cell(view, one.At), Cell(view, other.At)], $"\"{one.At.Value}\" is for \"{one.Thing}\" here and \"{other.At.Value}\" for \"{other.Thing}\", and elsewhere in this view it is the other way round");

                static bool Is((string Thing, XAttribute At) one, string thing, XAttribute value) => one.Thing == thing && one.At.Value == value.Value;
            }
    }

    [GeneratedRegex("[A-Z]+(?![a-z])|[A-Z]?[a-z]+")] private static partial Regex Piece();
    /// <summary>
    /// No bracket may come between the method and its string, so in Show(Format("X")) the string
    /// belongs to Format. Strings with a brace or a space in them are left out.
    /// </summary>
    [GeneratedRegex("""\b(?<by>(?!Get)\w+)\([^"\n()]*"(?<key>[^"{}\s]+)(?=")""")] private static partial Regex Told();   // merely getting a text tells nothing of its place
}

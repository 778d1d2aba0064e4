/*
 * Learns from the views what usually goes together and reports the rare place that breaks it.
 * Check loads the views, drops the demos and hands the same list to each pass, ending with
 * Contradictions and Company. Orders, Companions and Holders first gather uses over all views and
 * judge only then, so adding or removing a view can change what is reported about another. Lessons
 * follows fixed rules for tutorial steps instead of counts. Findings point to their attribute
 * through Cell, which Contradictions uses too.
 */
using System.Runtime.InteropServices;
using System.Xml;
using System.Xml.Linq;
using Vantor.ContentBuilder.Tables;
using Vantor.ContentBuilder.Tables.Checks;

namespace Vantor.ContentBuilder.Views;

/// <summary>
/// What the views do by habit, learned from all of them: what opens sounds "open", a ButtonController holds the button on which it lies.
/// The one line that does otherwise was copied or exchanged, unless somebody means it.
/// </summary>
public static class Habits
{
    /// <summary>So many others make a habit.</summary>
    private const int Enough = 8;

    public static void Check(Content content)
    {
        List<View> views;
        // Only broken XML ends the check without a word; any other exception from loading goes on
        // to the caller.
        try { views = View.All(content.Shop); }
        catch (XmlException) { return; }   // told with the views themselves
        Check(content, views);
    }

    public static void Check(Content content, List<View> views)
    {
        // Demos neither teach a habit nor are judged by one. FindAll makes a new list, so the
        // caller's keeps its demos.
        views = views.FindAll(view => !view.IsDemo);
        Companions(content, views);
        Holders(content, views);
        Lessons(content, views);
        Orders(content, views);
        Contradictions.Check(content, views);
        foreach (var (view, one, other) in Company.Exchanged(views, content.Texts))
            content.Report([Cell(view, one), Cell(view, other)], $"\"{one.Value}\" and \"{other.Value}\" seem to stand in each other's place: what is around them is elsewhere around the other");
    }

    /// <summary>Attack stands before defence, wherever both lie in a list: code fills them by their places.</summary>
    private static void Orders(Content content, List<View> views)
    {
        var orders = new Dictionary<(string, string), List<(View View, XAttribute First, XAttribute Second)>>();
        foreach (var view in views)
            foreach (var rows in view.Root.DescendantsAndSelf().SelectMany(parent => parent.Elements().Where(e => e.Attribute("at") is null && e.Attribute("pos") is null).GroupBy(e => (e.Name, (string?)e.Attribute("view") ?? (string?)e.Attribute("style")))))
                foreach (var kind in new[] { "sprite", "key" })
                {
                    // A row with no such attribute, or with several, is left out, since it would
                    // not be clear which one stands for it.
                    var told = rows.Select(row => row.DescendantsAndSelf().Attributes(kind).ToList()).Where(all => all.Count == 1).Select(all => all[0]).ToList();
                    // In a list of three or more such rows each earlier value is paired with each
                    // later one: a, b, c gives a-b, a-c and b-c.
                    foreach (var (i, first) in told.Index().Where(_ => told.Count > 2))
                        foreach (var second in told.Skip(i + 1).Where(second => second.Value != first.Value))
                            (CollectionsMarshal.GetValueRefOrAddDefault(orders, (first.Value, second.Value), out _) ??= []).Add((view, first, second));
                }
        // An order is odd if it occurs in a single view and its reverse in at least three. If
        // "def" comes before "atk" in one view and "atk" before "def" in three, each place of the
        // first order is reported.
        foreach (var ((first, second), lists) in orders)
            if (lists.DistinctBy(list => list.View).Count() == 1 && orders.GetValueOrDefault((second, first)) is { } others && others.Select(list => list.View).Distinct().Count() >= 3)
                foreach (var (view, one, other) in lists) content.Report([Cell(view, one), Cell(view, other)], $"\"{second}\" stands before \"{first}\" in all other lists");
    }

    /// <summary>A value that always goes with another one stands here with a stranger, which itself always has another value beside it.</summary>
    private static void Companions(Content content, List<View> views)
    {
        // Holds, for a tag, an attribute and the name of a companion, each use with the
        // companion's value. A companion is another attribute of the element, or the parent's
        // style, role, class or sprite; the latter has "around it" in its name, so that the two
        // kinds stay apart.
        var seen = new Dictionary<(string Tag, string Name, string Beside), List<(View View, XAttribute At, string Beside)>>();
        foreach (var view in views)
            foreach (var e in view.Root.DescendantsAndSelf())
                foreach (var at in e.Attributes().Where(IsWord))
                    foreach (var (name, value) in e.Attributes().Where(other => other != at && IsWord(other)).Select(other => (other.Name.LocalName, other.Value))
                        .Concat(e.Parent?.Attributes().Where(other => other.Name.LocalName is "style" or "role" or "class" or "sprite").Select(other => ($"{other.Name.LocalName} around it", other.Value)) ?? []))
                        (CollectionsMarshal.GetValueRefOrAddDefault(seen, (e.Name.LocalName, at.Name.LocalName, name), out _) ??= []).Add((view, at, value));

        foreach (var (kind, uses) in seen.Where(kind => kind.Value.Count > 2 * Enough))
        {
            var besides = uses.ToLookup(use => use.Beside, use => use.At.Value);
            // Say "open" stands eight times beside A and once beside B, and "close" eight times
            // beside B. That makes 17 uses, over the 16 asked for above; "open" has nine, with one
            // stranger; and "close" holds 8 of the 9 places beside B, where 8 * 5 = 40 is more
            // than 9 * 4 = 36. So the one "open" beside B is reported. With 8 of 10 it would not
            // be, as more than four fifths are needed.
            foreach (var same in uses.GroupBy(use => use.At.Value).Where(same => same.Count() > Enough))
                if (same.GroupBy(use => use.Beside).OrderByDescending(side => side.Count()).ToList() is [var usual, var strange] && strange.Count() == 1
                    && besides[strange.Key].CountBy(value => value).MaxBy(side => side.Value) is { Value: >= Enough } own && own.Key != same.Key && own.Value * 5 > besides[strange.Key].Count() * 4)
                    content.Report(Cell(strange.First().View, strange.First().At), $"everywhere else \"{same.Key}\" stands where the {kind.Beside} is \"{usual.Key}\"; where it is \"{strange.Key}\", as here, others have \"{own.Key}\"");
        }
    }

    /// <summary>A component that holds a part of itself by name, and here one of another thing: two would share it, and one have none.</summary>
    private static void Holders(Content content, List<View> views)
    {
        // An attribute counts as holding a part if the last piece of its path is the name of some
        // element in the same view. The part is its own if any element of that name is the holder
        // itself or lies inside it, so a name used twice in a view raises no false alarm.
        var held =
            from view in views
            let named = view.Root.Descendants().Where(e => e.Attribute("name") is not null).ToLookup(e => e.Attribute("name")!.Value)
            from at in view.Root.Descendants().Where(e => e.Attribute("class") is not null).Attributes()
            where at.Name.LocalName is not ("name" or "class" or "field" or "click" or "key")
            let parts = named[at.Value.Split('/')[^1]]
            where parts.Any()
            select (View: view, At: at, IsOwn: parts.Any(part => part.AncestorsAndSelf().Contains(at.Parent)));
        // Needs nine or more uses with the same class and attribute, of which just one points
        // elsewhere; with two or more there is no habit to break.
        foreach (var same in held.GroupBy(h => (h.At.Parent!.Attribute("class")!.Value, h.At.Name)).Where(same => same.Count() > Enough))
            if (same.Where(h => !h.IsOwn).ToList() is [var (view, at, _)]) content.Report(Cell(view, at), $"\"{at.Value}\" lies elsewhere, and each other {same.Key.Value} has its own here{(at.Parent!.Attribute("name") is { } own ? $": \"{own.Value}\"" : "")}");
    }

    /// <summary>What one is to tap in a lesson is the thing of which it speaks, and not the one beside it.</summary>
    private static void Lessons(Content content, List<View> views)
    {
        foreach (var view in views)
        {
            var steps = view.Root.Elements().Where(step => (string?)step.Attribute("class") == "TutorialShade").ToList();
            // The last step may close the lesson, so it is left out, and a lesson of one step has
            // nothing to check here.
            foreach (var early in steps.SkipLast(1).SelectMany(step => step.DescendantsAndSelf()).Attributes("click").Where(click => click.Value == "OnClickClose"))
                content.Report(Cell(view, early), "the lesson ends here, and nobody would see what comes behind this step");
            // Only a key on a direct child counts as speech, not one on the step itself or deeper
            // down.
            foreach (var step in steps.Where(step => !step.Elements().Attributes("key").Any())) content.Report(Cell(view, step.Attribute("class")!), "nobody would know what to do here: this step says nothing");
            // Each step lights up something else, and waits for something else.
            foreach (var twin in steps.SelectMany((step, i) => step.DescendantsAndSelf().Attributes().Where(at => at.Name == "On" || at.Name == "click").Select(at => (Step: i, At: at))).GroupBy(one => (one.At.Name, one.At.Value)).Where(same => same.DistinctBy(one => one.Step).Count() > 1))
                content.Report(twin.Select(one => Cell(view, one.At)), $"two steps of this lesson have {twin.Key.Value}");
            foreach (var on in view.Root.Descendants().Attributes("On").Where(on => on.Value.Contains('/') && on.Parent!.Attribute("click") is not null))
            {
                var path = on.Value.Split('/');
                var speech = Told(on.Parent!.Parent!).SelectMany(ViewBonds.Words).ToHashSet();
                // The first piece of the path is a class on the root of the view meant, and the
                // last is the name of the element; pieces between them are not compared. The added
                // spaces let "Shop" match "Shop Fade" but not "ShopPanel".
                foreach (var lit in views.Where(home => $" {home.Root.Attribute("class")?.Value} ".Contains($" {path[0]} ", StringComparison.Ordinal)).SelectMany(home => home.Root.Descendants()).Where(e => e.Attribute("name")?.Value == path[^1]))
                    if (!IsSpokenOf(lit) && lit.Parent!.Elements(lit.Name).Where(e => e != lit && e.Attribute("name") is not null && IsSpokenOf(e)).ToList() is [var meant, ..])
                        content.Report(Cell(view, on), $"\"{string.Join(' ', Told(on.Parent!.Parent!))}\" speaks of {meant.Attribute("name")!.Value}, and this lights up {path[^1]}");

                // A thing is spoken of if a word of its name, or of an English text inside it, is
                // the same as one of the speech by ViewBonds.Same.
                bool IsSpokenOf(XElement thing) => Told(thing).Append(thing.Attribute("name")!.Value).SelectMany(ViewBonds.Words).Any(word => speech.Any(said => ViewBonds.Same(said, word)));
            }
        }

        IEnumerable<string> Told(XElement e) => e.DescendantsAndSelf().Attributes("key").Select(key => content.Texts.GetValueOrDefault(key.Value)?["EN"]).OfType<string>();
    }

    /// <summary>Places and sizes are nobody's habit.</summary>
    private static bool IsWord(XAttribute at) => at.Value.TrimStart('-', '+', '.') is [not (>= '0' and <= '9'), ..];

    /// <summary>
    /// The cell is named after the nearest element with a name, from the attribute's own outwards,
    /// or "View" if there is none. Line and column come through IXmlLineInfo and are zero unless
    /// the XML was loaded with line information.
    /// </summary>
    internal static SourceCell Cell(View view, XAttribute at) =>
        new(at.Name.LocalName, at.Parent!.AncestorsAndSelf().Attributes("name").FirstOrDefault()?.Value ?? "View", view.File, ((IXmlLineInfo)at).LineNumber, ((IXmlLineInfo)at).LinePosition);

}

using System.Globalization;
using System.Runtime.InteropServices;
using System.Xml.Linq;
using Vantor.ContentBuilder.Tables;

namespace Vantor.ContentBuilder.Views;

/// <summary>
/// What stands around a thing tells what it is: a title is printed large, a count has digits for a sample, a mark sits in a corner.
/// All views together teach that. Where each of two things of a view would fit far better into the other's place, they were exchanged.
/// </summary>
public static class Company
{
    /// <summary>So much better (as a logarithm) each must fit where the other one stands. Of 9000 honest pairs none comes near; a picture may lie anywhere.</summary>
    private static double Sure(XAttribute at) => at.Name == "sprite" ? 4 : 2.5;
    /// <summary>What was never seen together may be still.</summary>
    private const double Doubt = .5;

    private sealed record Place(View View, XAttribute At, HashSet<string> Said, HashSet<string> Around);

    public static IEnumerable<(View View, XAttribute One, XAttribute Other)> Exchanged(List<View> views, Dictionary<string, SourceRow> texts)
    {
        foreach (var kind in new[] { "field", "click", "key", "sprite", "On", "data" })
            foreach (var same in views.SelectMany(view => view.Root.DescendantsAndSelf().Attributes(kind).Where(at => at.Value.Length > 0).Select(at => new Place(view, at, Said(at, texts), Around(at, texts)))).GroupBy(place => place.At.Parent!.Name))
            {
                Dictionary<string, int> said = [], around = [];
                Dictionary<(string, string), int> together = [];
                foreach (var place in same)
                {
                    foreach (var word in place.Said) Count(said, word);
                    foreach (var sign in place.Around) Count(around, sign);
                    foreach (var word in place.Said)
                        foreach (var sign in place.Around) Count(together, (word, sign));
                }
                double all = same.Count();
                foreach (var places in same.GroupBy(place => place.View).Select(view => view.ToList()))
                {
                    var times = places.CountBy(place => place.At.Value).ToDictionary();
                    foreach (var (i, one) in places.Index())
                        foreach (var other in places.Skip(i + 1).Where(other => one.At.Value != other.At.Value && !other.At.Parent!.Ancestors().Contains(one.At.Parent) && !HaveOneField(one, other)))
                            // Two that stand here several times each would only tell of each other.
                            if ((times[one.At.Value] == 1 || times[other.At.Value] == 1) && Gains(one, other) && Gains(other, one)) yield return (one.View, one.At, other.At);
                }

                // Whether the other's words fit better here than its own do. What both say, or both have around them, tells nothing; nor do these two themselves.
                bool Gains(Place here, Place there)
                {
                    var signs = here.Around.Except(there.Around).ToList();
                    return Fits(there.Said.Except(here.Said), signs, 0) - Fits(here.Said.Except(there.Said), signs, 1) > Sure(here.At);
                }

                double Fits(IEnumerable<string> words, List<string> signs, int own)
                {
                    double sum = 0;
                    int count = 0;
                    foreach (var word in words)
                    {
                        count++;
                        foreach (var sign in signs) sum += Math.Log((together.GetValueOrDefault((word, sign)) - own + Doubt) / ((said[word] - 1) * (around[sign] - 1) / all + Doubt));
                    }
                    return sum / Math.Max(1, count);
                }
            }
    }

    private static void Count<T>(Dictionary<T, int> counts, T one) where T : notnull => CollectionsMarshal.GetValueRefOrAddDefault(counts, one, out _)++;

    private static HashSet<string> Said(XAttribute at, Dictionary<string, SourceRow> texts) => [at.Value, .. Words(at, texts), at.Name == "key" ? at.Value.Split('_')[^1] : at.Value.EndsWith(']') ? "many" : "one"];

    private static HashSet<string> Around(XAttribute of, Dictionary<string, SourceRow> texts)
    {
        var e = of.Parent!;
        HashSet<string> signs = [$"style {e.Attribute("style")?.Value}", $"in {e.Parent?.Name} {e.Parent?.Attribute("style")?.Value}"];
        foreach (var at in e.Attributes().Where(at => at != of))
            if (IsSpoken(at)) signs.UnionWith([at.Name.LocalName, $"{at.Name} {at.Value}", .. Words(at, texts)]);
            else if (at.Name == "sample") signs.Add(at.Value.Any(char.IsAsciiDigit) && !at.Value.Any(char.IsAsciiLetterLower) ? "digits" : at.Value.Length > 24 ? "sentence" : "words");
            else if (at.Name == "size" || at.Name == "fontSize") signs.UnionWith(at.Value.Split(',').Index().Where(n => float.TryParse(n.Item, CultureInfo.InvariantCulture, out _)).Select(n => $"{at.Name} {n.Index} {Math.Round(Math.Log2(Math.Max(1, float.Parse(n.Item, CultureInfo.InvariantCulture))))}"));
            else if (at.Name != "pos" && at.Name != "margin") signs.Add($"{at.Name} {at.Value}");
        signs.UnionWith((e.Parent?.Attributes() ?? []).Where(at => IsSpoken(at) && at.Name != "sprite").SelectMany(at => Words(at, texts)).Select(word => $"in {word}"));
        signs.UnionWith((e.Parent?.Attributes() ?? []).Where(at => !IsSpoken(at) || at.Name == "name").Select(at => $"in {at.Name} {at.Value}"));
        if (e.Elements().Count() <= 3) signs.UnionWith(e.Elements().Attributes().Where(at => at.Name == "key" || at.Name == "sprite").SelectMany(at => Words(at, texts)));
        return signs;
    }

    /// <summary>What code puts into it is its own affair.</summary>
    private static bool HaveOneField(Place one, Place other) => one.At.Parent!.Attribute("field") is { } field && field.Value == other.At.Parent!.Attribute("field")?.Value;

    private static bool IsSpoken(XAttribute at) => at.Name.LocalName is "name" or "field" or "click" or "key" or "sprite";

    /// <summary>A text speaks in English, and a long one of many things.</summary>
    private static string[] Words(XAttribute at, Dictionary<string, SourceRow> texts) =>
        at.Name != "key" ? ViewBonds.Words(at.Value) : texts.GetValueOrDefault(at.Value)?["EN"] is { } text && text.Count(c => c == ' ') < 4 ? ViewBonds.Words(text) : [];
}

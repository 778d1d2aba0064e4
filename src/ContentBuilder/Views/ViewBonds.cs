using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Vantor.ContentBuilder.Tables;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>
/// What an element is called, what it reads and what it does are told in the same words: "Cancel" is bound to Click_Cancel and not to Click_OK.
/// Where that is not so, and something else would fit, a line was copied or two were exchanged.
/// </summary>
public sealed partial class ViewBonds(ViewClasses classes, Dictionary<string, SourceRow> texts, Action<XAttribute, string> report)
{
    private static readonly string[] Kinds = ["click", "key", "field"];

    public void Check(XElement view)
    {
        foreach (var kind in Kinds.Append("icon"))
        {
            var bonds = view.DescendantsAndSelf().Attributes(kind).Where(a => !a.Value.AsSpan().ContainsAny("[,{")).ToList();
            if (kind != "icon") foreach (var bond in bonds) Better(bond, bonds);
            for (int i = 0; i < bonds.Count; i++)
                for (int j = i + 1; j < bonds.Count; j++)
                    if (bonds[i].Value != bonds[j].Value && bonds[i].Parent!.Name == bonds[j].Parent!.Name && AreExchanged(bonds[i], bonds[j]))
                        foreach (var bond in new[] { bonds[i], bonds[j] }) report(bond, $"{bonds[i].Value} and {bonds[j].Value} stand in each other's place, as the names around them tell");
        }
    }

    /// <summary>An element that fits to nothing that it is bound to, while there is something that is called just like it and has no other place.</summary>
    private void Better(XAttribute bond, List<XAttribute> bonds)
    {
        var around = Around(bond);
        if (Fits(bond, around)) return;
        var better = Others(bond).FirstOrDefault(other => Words(Told(bond, other)) is { Length: > 0 } words && words.All(around.Contains) && !bonds.Exists(b => b != bond && Bare(b) == other && (Around(b) is { Count: 0 } || Fits(b, Around(b)))));
        if (better is not null) report(bond, $"\"{bond.Value}\" does not fit to \"{string.Join(' ', around)}\"; {better} would");
    }

    /// <summary>Each of the two is spoken of where the other one stands, and not where it stands itself.</summary>
    private bool AreExchanged(XAttribute one, XAttribute other)
    {
        if (one.Parent!.Ancestors().Contains(other.Parent) || other.Parent!.Ancestors().Contains(one.Parent)) return false;
        HashSet<string> here = Said(one, other), there = Said(other, one), mine = [.. Words(Told(one, Bare(one)))], its = [.. Words(Told(other, Bare(other)))];
        bool Speaks(HashSet<string> of, HashSet<string> notOf, HashSet<string> place, HashSet<string> otherPlace) => of.Except(notOf).Any(word => place.Any(said => Same(said, word)) && !otherPlace.Any(said => Same(said, word)));
        // "_buyBtn" has no word that "_buyForeverBtn" lacks: there the two panels tell on which they stand, where these are alike.
        if (mine.Count > 0 && mine.IsProperSubsetOf(its)) return IsOf(its.Except(mine), one, other);
        if (its.Count > 0 && its.IsProperSubsetOf(mine)) return IsOf(mine.Except(its), other, one);
        return Speaks(mine, its, there, here) && Speaks(its, mine, here, there) && !Speaks(mine, its, here, there) && !Speaks(its, mine, there, here);
    }

    /// <summary>Whether these words are spoken on the one's panel and not on the other one's, and these are two of a kind.</summary>
    private bool IsOf(IEnumerable<string> words, XAttribute one, XAttribute other)
    {
        XElement Panel(XAttribute of, XAttribute without) => of.Parent!.AncestorsAndSelf().TakeWhile(e => !without.Parent!.AncestorsAndSelf().Contains(e)).Last();
        var (mine, its) = (Panel(one, other), Panel(other, one));
        if (mine.Name != its.Name || mine.Attribute("style") is not { } style || style.Value != its.Attribute("style")?.Value || mine == one.Parent) return false;
        HashSet<string> Spoken(XElement panel, XAttribute but) => [.. panel.DescendantsAndSelf().Attributes().Where(a => a != but && a.Name.LocalName is "name" or "key" or "field").SelectMany(a => Words(Told(a, Bare(a))))];
        HashSet<string> here = Spoken(mine, one), there = Spoken(its, other);
        return words.Any(word => here.Contains(word) && !there.Contains(word));
    }

    /// <summary>So many elements belong together; in more of them any word can be found.</summary>
    private const int Near = 8;

    /// <summary>What is said in the largest group around the one that is not too large and does not hold the other.</summary>
    private HashSet<string> Said(XAttribute around, XAttribute without) =>
        [.. around.Parent!.Ancestors().TakeWhile(e => !without.Parent!.Ancestors().Contains(e) && !e.DescendantsAndSelf().Skip(Near).Any()).Prepend(around.Parent!).Last().DescendantsAndSelf().Attributes().Where(a => a != around && a.Name.LocalName is "name" or "click" or "key" or "field" or "sprite" or "icon").SelectMany(a => Words(Told(a, Bare(a))))];

    private bool Fits(XAttribute bond, HashSet<string> around) => Words(Told(bond, Bare(bond))).Any(word => around.Any(said => Same(said, word)));

    internal static bool Same(string one, string other) => one == other || one.Length > 2 && other.Length > 2 && (one.Contains(other, StringComparison.Ordinal) || other.Contains(one, StringComparison.Ordinal));

    /// <summary>What is said beside it. A text without a name that is alone in its parent goes by that of the parent.</summary>
    private HashSet<string> Around(XAttribute bond) =>
        [.. Kinds.Append("On").Select(kind => bond.Parent!.Attribute(kind)).Append(bond.Parent!.Attribute("name") ?? (bond.Parent!.Name == "Text" && bond.Parent.Parent?.Elements().Count() == 1 ? bond.Parent!.Parent.Attribute("name") : null)).Where(a => a is not null && a != bond).Select(a => Told(a!, Bare(a!))).Where(said => said.Count(c => c == ' ') < 3).SelectMany(Words)];

    /// <summary>What could stand there instead: another text of the same screen, another operation or field of the same class.</summary>
    private IEnumerable<string> Others(XAttribute bond)
    {
        var value = Bare(bond);
        // What is called OK may well read more.
        if (bond.Name == "key") return texts.TryGetValue(value, out var text) ? texts.Values.Where(t => t["Id"].Split('_')[0] == value.Split('_')[0] && t["EN"] != text["EN"] && t["EN"] != "OK").Select(t => t["Id"]) : [];
        var owner = bond.Parent!.AncestorsAndSelf().SelectMany(e => ((string?)e.Attribute("class") ?? "").Split(' ')).Select(classes.Find).OfType<Type>().Select(Members).FirstOrDefault(members => members.Any(m => m.Name == value)) ?? [];
        var type = owner.OfType<FieldInfo>().FirstOrDefault(f => f.Name == value)?.FieldType;
        return owner.Where(m => m.Name != value && (type is null ? m is MethodInfo && Click().IsMatch(m.Name) : (m as FieldInfo)?.FieldType == type)).Select(m => m.Name);
    }

    private static IEnumerable<MemberInfo> Members(Type type)
    {
        for (var t = type; t is not null && t.Assembly != typeof(Component).Assembly; t = t.BaseType)
            foreach (var member in t.GetMembers(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)) yield return member;
    }

    /// <summary>A text speaks in English.</summary>
    private string Told(XAttribute at, string value) => at.Name == "key" ? texts.GetValueOrDefault(value)?["EN"] ?? "" : value;
    private static string Bare(XAttribute at) => Arguments().Replace(at.Value, "").Split('.')[^1].Trim();
    internal static string[] Words(string name) => [.. Word().Matches(name).Select(m => m.Value.ToLowerInvariant()).Where(w => w.Length > 1 && !Everywhere.Contains(w))];

    private static readonly HashSet<string> Everywhere = ["on", "click", "go", "btn", "button", "text", "image", "obj", "object", "root", "the", "to", "of", "in", "is", "are", "your", "you", "no", "and", "more"];

    [GeneratedRegex(@"\([^)]*\)")] private static partial Regex Arguments();
    [GeneratedRegex("[A-Z]+(?![a-z])|[A-Z]?[a-z]+")] private static partial Regex Word();
    [GeneratedRegex("^(On_?)?Cli")] private static partial Regex Click();
}

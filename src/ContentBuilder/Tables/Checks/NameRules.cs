using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Everything has one name in each language. texts/names.csv lists them, and the words that must not stand in their place.</summary>
public static partial class NameRules
{
    /// <summary>A thing's name in one language, and what it must not be called there.</summary>
    private sealed record Name(string Thing, string Language, Regex Word, List<(string Text, Regex Word)> Wrong);

    public static void Words(Content content)
    {
        var names = content.Files("texts", "names.csv").SelectMany(f => SourceReader.Read(content.Shop, f)).SelectMany(Read).ToList();
        var byThing = names.ToLookup(n => n.Thing);
        foreach (var name in names)
            foreach (var (wrong, word) in name.Wrong)
            {
                // "Gems" are no diamonds, but they are something: there the other languages tell what is meant.
                var owners = names.Where(n => n.Language == name.Language && n.Word.IsMatch(wrong)).Select(n => n.Thing).ToList();
                foreach (var text in content.TextRows.Where(t => word.IsMatch(t[name.Language])))
                    if (owners.Count == 0 || Speaks(text, byThing[name.Thing]) && !owners.Exists(owner => Speaks(text, byThing[owner].Where(n => n.Language != name.Language))))
                        content.Report(text.Cell(name.Language)!, $"{text["Id"]} says \"{wrong}\" for the {name.Thing}; texts/names.csv has the word to use");
            }
    }

    /// <summary>What a card, a snack or a buff speaks of has the same number beside it in all languages.</summary>
    public static void Translations(Content content)
    {
        var things = content.Rows<BuffData>().Select(buff => content.Texts.GetValueOrDefault($"버프이름_{buff["Id"]}")).OfType<SourceRow>()
            .Select(name => Texts.Languages.ToDictionary(l => l, l => name[l])).Concat(Names(content).Where(name => name.Key is "HP" or "mana" or "badges").Select(name => name.Value)).ToList();
        things.Add(new() { ["KR"] = "번", ["EN"] = "times", ["JP"] = "回", ["CS"] = "次", ["CT"] = "次", ["DE"] = "-mal", ["FR"] = "fois" });
        foreach (var text in content.TextRows.Where(t => Rule().IsMatch(t["Id"])))
            foreach (var thing in things)
            {
                var places = Texts.Languages.ToDictionary(l => l, l => text[l].IndexOf(Ending().Replace(thing[l], ""), StringComparison.OrdinalIgnoreCase));
                if (places.Values.All(at => at >= 0) && Alone(l => Number().Matches(text[l]).MinBy(number => Between(text[l], number, places[l], thing[l].Length))?.Groups[1].Value) is { } wrong) content.Report(text.Cell(wrong)!, $"{text["Id"]} has another number beside \"{thing[wrong]}\" than all other languages");
            }

        // A number of the same clause is nearer than any other.
        static int Between(string text, Match number, int at, int length) =>
            (number.Index < at ? text[(number.Index + number.Length)..at] : text[Math.Min(at + length, number.Index)..number.Index]).Sum(letter => ".,;。，、；".Contains(letter) ? 20 : 1);

        static string? Alone<T>(Func<string, T> says) => Texts.Languages.ToLookup(says) is { Count: 2 } sides ? sides.FirstOrDefault(side => side.Count() == 1)?.First() : null;
    }

    /// <summary>What each thing is called in each language.</summary>
    internal static Dictionary<string, Dictionary<string, string>> Names(Content content) => content.Files("texts", "names.csv").SelectMany(f => SourceReader.Read(content.Shop, f)).GroupBy(row => row["thing"])
        .ToDictionary(same => same.Key, same => Texts.Languages.ToDictionary(l => l, l => Note().Replace(same.First()[l], "").Split('≠')[0].Trim()));

    private static bool Speaks(SourceRow text, IEnumerable<Name> names) => names.Any(n => n.Word.IsMatch(text[n.Language]));

    private static IEnumerable<Name> Read(SourceRow row) =>
        from cell in row.Cells
        where cell.Column != "thing"
        let words = Note().Replace(cell.Text, "").Split('≠', StringSplitOptions.TrimEntries)
        select new Name(row["thing"], cell.Column, Word(words[0]), [.. words[1..].Select(w => (w, Word(w, isNoun: cell.Column == "DE" && char.IsUpper(w[0]))))]);

    /// <summary>The word in any of its usual forms; scripts without blanks have but one.</summary>
    /// <param name="isNoun">it is written with a capital, and without one it is another word</param>
    private static Regex Word(string word, bool isNoun = false) => char.IsAscii(word[0]) || word[0] < 'ʰ'
        ? new($@"\b{Regex.Escape(Ending().Replace(word, ""))}(?:s|es|e|en|n|ed)?\b", isNoun ? RegexOptions.None : RegexOptions.IgnoreCase)
        : new(Regex.Escape(word));

    [GeneratedRegex("^(스킬|스낵|버프|심볼)설명_")] private static partial Regex Rule();
    [GeneratedRegex(@"\{(\d)[^{}]*\}")] private static partial Regex Number();
    [GeneratedRegex(@"\s*\([^)]*\)")] private static partial Regex Note();
    [GeneratedRegex(@"(?<=\w\w\w)(?:s|es|e|en)$")] private static partial Regex Ending();
}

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

    [GeneratedRegex(@"\s*\([^)]*\)")] private static partial Regex Note();
    [GeneratedRegex(@"(?<=\w\w\w)(?:s|es|e|en)$")] private static partial Regex Ending();
}

using System.Text;
using System.Text.RegularExpressions;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>What the texts tell about each other: in which language a line is written, and whose translation it is. None of it is listed; it is learned from all of them.</summary>
public static partial class TranslationRules
{
    /// <summary>A line in the wrong language, or in the place of another one.</summary>
    public static void Lines(Content content)
    {
        var texts = Distinct(content);
        var lexicon = new Lexicon(texts, Texts.Languages);
        Parallel.For(0, Texts.Languages.Length, column =>
        {
            var language = Texts.Languages[column];
            for (int i = 0; i < texts.Count; i++)
                if (lexicon.Foreign(column, i) is { Words.Length: > 1 } foreign) content.Report(texts[i].Cell(language)!, $"{texts[i]["Id"]} seems to be written in {Texts.Languages[foreign.Column]}: no other text in {language} has {string.Join(", ", foreign.Words.Take(4).Select(w => $"\"{w}\""))}");
            foreach (var (one, other) in lexicon.Exchanged(column, 10, (one, other) => texts[one].File == texts[other].File))
                foreach (var i in new[] { one, other }) content.Report(texts[i].Cell(language)!, $"{texts[one]["Id"]} and {texts[other]["Id"]} have each other's words in {language}, as the other languages tell");
        });
    }

    /// <summary>The standards of the signs that languages use: what is outside of them belongs to a neighbour, such as simplified signs to a traditional text.</summary>
    private static readonly (string Language, Encoding Signs)[] Standards = [.. new[] { ("JP", 932), ("CS", 20936), ("CT", 950) }
        .Select(standard => (standard.Item1, CodePagesEncodingProvider.Instance.GetEncoding(standard.Item2, new EncoderReplacementFallback("?"), DecoderFallback.ReplacementFallback)!))];

    public static void Signs(Content content)
    {
        foreach (var text in content.TextRows)
            foreach (var (language, signs) in Standards)
                // The standard for traditional signs lacks a rare one now and then.
                if (text.Cell(language) is { } cell && cell.Text.Where(letter => letter > '\u2e80' && char.IsLetter(letter) && signs.GetBytes([letter]) is [(byte)'?']).Distinct().ToList() is { Count: > 0 } foreign && (foreign.Count > 1 || language != "CT"))
                    content.Report(cell, $"{text["Id"]}: \"{string.Concat(foreign)}\" is not written in {language}");
    }

    /// <summary>Languages that build their sentences alike mostly tell the numbers of a text in the same order. English goes either way.</summary>
    private static readonly string[][] Relatives = [["KR", "JP"], ["CS", "CT"], ["DE", "FR", "EN"]];

    /// <summary>"Lose {0} HP, gain {1} badges" promises something else once the numbers have changed places. Whoever only turns the sentence around takes the words along.</summary>
    public static void Order(Content content)
    {
        var texts = Distinct(content);
        var turned = texts.Where(t => t["KR"].Contains("{1", StringComparison.Ordinal)).SelectMany(text => Relatives.SelectMany(relatives => relatives.Where(l => l != "EN" && relatives.All(other => other == l || Order(text[other]) != Order(text[l])))).Select(language => (Text: text, Language: language))).ToList();
        if (turned.Count == 0) return;

        // What is said around each number, as if it were a text of its own.
        var sides = texts.SelectMany(text => Number().Matches(text["KR"]).Select(m => m.Groups[1].Value).Distinct().ToList() is { Count: > 1 } numbers
            ? numbers.Select(number => (Text: text, Number: number, Said: new SourceRow(text.File, text.Line, text.Cells.Select(c => c with { Text = Around(c.Text, number) })))) : [(Text: text, Number: "", Said: text)]).ToList();
        var lexicon = new Lexicon([.. sides.Select(side => side.Said)], Texts.Languages);
        foreach (var (text, language) in turned)
        {
            var own = Enumerable.Range(0, sides.Count).Where(i => sides[i].Text == text).ToList();
            bool IsBare(int side) => !sides[side].Said[language].Any(char.IsLetter);
            foreach (var (one, other) in from one in own from other in own where one < other && (lexicon.Gain(Array.IndexOf(Texts.Languages, language), one, other) > .01 || IsBare(one) && IsBare(other)) select (one, other))
                content.Report(text.Cell(language)!, $"{text["Id"]}: {{{sides[one].Number}}} and {{{sides[other].Number}}} seem to stand in each other's place; languages like this have another order, and the words beside the numbers don't explain it");
        }

        static string Order(string text) => string.Concat(Number().Matches(text).Select(m => m.Groups[1].Value).Distinct());
    }

    /// <summary>The clause that a number stands in, up to the next number.</summary>
    private static string Around(string text, string number)
    {
        var numbers = Number().Matches(text);
        int i = numbers.Index().FirstOrDefault(n => n.Item.Groups[1].Value == number, (-1, null!)).Index;
        if (i < 0) return text;
        string before = text[(i == 0 ? 0 : numbers[i - 1].Index + numbers[i - 1].Length)..numbers[i].Index], after = text[(numbers[i].Index + numbers[i].Length)..(i == numbers.Count - 1 ? text.Length : numbers[i + 1].Index)];
        if (i > 0) before = before[(before.LastIndexOfAny(Ends) + 1)..];
        if (i < numbers.Count - 1 && after.IndexOfAny(Ends) is >= 0 and var end) after = after[..end];
        return $"{before} {numbers[i].Groups[2].Value} {after}";
    }

    private static readonly char[] Ends = [.. ".,;()。，、；（）"];

    /// <summary>An enhanced card, called like its base with a "+", is no witness for that.</summary>
    internal static List<SourceRow> Distinct(Content content) => [.. content.TextRows.DistinctBy(t => string.Join('\n', Texts.Languages.Select(l => t[l].TrimEnd('+'))))];

    /// <summary>A line that lacks a sentence which all other languages have was cut off.</summary>
    public static void Sentences(Content content)
    {
        var usual = Texts.Languages.ToDictionary(l => l, l => content.TextRows.Average(t => Math.Log(1 + t[l].Length)));
        foreach (var text in content.TextRows)
            foreach (var relatives in Relatives)
                foreach (var language in relatives)
                {
                    var others = Texts.Languages.Where(l => l != language).ToList();
                    int most = others.Select(Count).Order().ElementAt(2);
                    if (Count(language) < Math.Min(most, relatives.Where(l => l != language).Min(Count)) && Length(language) < others.Average(Length) - .35)
                        content.Report(text.Cell(language)!, $"{text["Id"]} is cut off in {language}: sentences are {Count(language)} here, and {most} in most languages");

                    int Count(string l) => Sentence().Count(text[l]);
                    double Length(string l) => Math.Log(1 + text[l].Length) - usual[l];
                }
    }

    /// <summary>A sentence of a text near by, and in one language alone: it was left standing when the line was written over.</summary>
    public static void Leftovers(Content content)
    {
        var texts = Distinct(content);
        var sentences = texts.ConvertAll(text => Array.ConvertAll(Texts.Languages, l => Sentence().Split(text[l]).Select(s => s.Trim()).Where(s => s.Length > 0).ToHashSet()));
        var clauses = sentences.ConvertAll(text => Array.ConvertAll(text, said => said.SelectMany(s => Clause().Split(s)).ToHashSet(StringComparer.OrdinalIgnoreCase)));
        for (int one = 0; one < texts.Count; one++)
            for (int other = one + 1; other < texts.Count && other <= one + 5 && texts[other].File == texts[one].File; other++)
                foreach (var (language, said) in sentences[one].Index())
                    if (texts[one][Texts.Languages[language]] != texts[other][Texts.Languages[language]] && said.Intersect(sentences[other][language]).FirstOrDefault(s => !s.Contains('{') && s.Length >= (s[0] < 'ʰ' ? 20 : 10)) is { } same
                        && clauses[one].Index().All(c => c.Index == language || !c.Item.Overlaps(clauses[other][c.Index])))
                        foreach (var text in new[] { texts[one], texts[other] }) content.Report(text.Cell(Texts.Languages[language])!, $"{texts[one]["Id"]} and {texts[other]["Id"]} both say \"{same}\", in {Texts.Languages[language]} alone");
    }

    [GeneratedRegex(@"\{(\d)(?::([^{}]*))?\}")] private static partial Regex Number();
    [GeneratedRegex(@"(?<!\.)[.!?]+(?![\w.])|[。！？]+|(?<![。！？])」")] internal static partial Regex Sentence();
    [GeneratedRegex(@"[,，、;；:：]\s*(?!\d)")] internal static partial Regex Clause();
}

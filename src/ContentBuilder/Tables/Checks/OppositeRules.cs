using System.Text.RegularExpressions;
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Up or down, gold or diamonds, Pim or Marla: where one language has the other of two words, its players drag a card the wrong way. texts/opposites.csv has the words.</summary>
public static partial class OppositeRules
{
    /// <param name="Of">ideas of one kind can stand in each other's place</param>
    /// <param name="In">its words in each of <see cref="Texts.Languages"/></param>
    private sealed record Idea(string Of, string Name, Words[] In)
    {
        /// <summary>What has too many words to be missed is written in brackets.</summary>
        public bool IsMissed => Name[0] != '(';
    }

    /// <param name="MayMean">what excuses a text that lacks the words themselves</param>
    private sealed record Words(Regex Say, Regex? MayMean);

    /// <summary>Tables whose rows texts call by their names.</summary>
    private static readonly (Type Type, string Column)[] Named = [(typeof(CharacterData), nameof(CharacterData.NameKey)), (typeof(ChapterCommonInfoData), nameof(ChapterCommonInfoData.Chapter_Name)), (typeof(MonsterData), nameof(MonsterData.Name))];

    public static void Exchanged(Content content)
    {
        var kinds = Ideas(content).GroupBy(idea => idea.Of).Select(kind => kind.ToArray()).ToList();
        Parallel.ForEach(TranslationRules.Distinct(content), text =>
        {
            string[] said = [.. Texts.Languages.Select(l => Markup.Strip(Placeholder().Replace(text[l].Replace('’', '\''), " $1 ")))];
            foreach (var part in Parts(said, TranslationRules.Sentence()).SelectMany(sentence => Parts(sentence, TranslationRules.Clause())))
                foreach (var kind in kinds)
                    foreach (var idea in kind.Where(idea => idea.IsMissed))
                        foreach (int odd in Missing(idea, part))
                            // Whoever only tells it in another order says what the others say elsewhere.
                            if (Array.Find(kind, other => other != idea && other.In[odd].Say.IsMatch(part[odd]) && said.Index().Count(s => s.Index != odd && other.In[s.Index].Say.IsMatch(s.Item)) < 2) is { } instead)
                                content.Report(text.Cell(Texts.Languages[odd])!, $"{text["Id"]} says \"{instead.In[odd].Say.Match(part[odd]).Value.Trim()}\" ({instead.Name.Trim('(', ')')}), where the other languages say \"{idea.Name}\"");
        });
    }

    /// <summary>The languages that lack an idea which all others have, but for one at most.</summary>
    private static List<int> Missing(Idea idea, string[] said)
    {
        var missing = new List<int>();
        // Most are decided by Japanese and Chinese, which are the fastest to read: no letters of two sizes, no ends of words.
        for (int n = 2; n < said.Length + 2 && missing.Count < 3; n++)
            if (n % said.Length is var i && !idea.In[i].Say.IsMatch(said[i])) missing.Add(i);
        return missing.Count > 2 ? [] : missing.FindAll(i => idea.In[i].MayMean?.IsMatch(said[i]) != true);
    }

    /// <summary>Where all languages have as many sentences, or clauses, each is compared by itself.</summary>
    private static IEnumerable<string[]> Parts(string[] said, Regex end)
    {
        var parts = Array.ConvertAll(said, s => Array.FindAll(end.Split(s), part => part.Any(char.IsLetterOrDigit)));
        return parts.All(p => p.Length == parts[0].Length) ? Enumerable.Range(0, parts[0].Length).Select(i => Array.ConvertAll(parts, p => p[i])) : [said];
    }

    private static List<Idea> Ideas(Content content)
    {
        var names = NameRules.Names(content);
        var ideas = new List<Idea>();
        foreach (var row in content.Files("texts", "opposites.csv").SelectMany(f => SourceReader.Read(content.Shop, f)))
            if (names.TryGetValue(row["idea"], out var name)) ideas.Add(new(row["of"], row["idea"], Called(name)));
            else if (Array.ConvertAll(Texts.Languages, language => Read(content, row, language)) is var words && !words.Contains(null)) ideas.Add(new(row["of"], row["idea"], words!));
        // "buff: Power" can stand in the place of any other "buff: ...".
        ideas.AddRange(names.Where(name => name.Key.Contains(": ")).Select(name => new Idea(name.Key.Split(':')[0], name.Value["EN"], Called(name.Value))));
        foreach (var (type, column) in Named)
            ideas.AddRange(content.Rows(type).Select(row => content.Texts.GetValueOrDefault(row[column])).OfType<SourceRow>().Distinct().Select(text => new Idea(type.Name, text["EN"], Called(Texts.Languages.ToDictionary(l => l, l => text[l])))));
        return ideas;
    }

    /// <summary>The words of one language, or of two that have their cell together.</summary>
    private static Words? Read(Content content, SourceRow row, string language)
    {
        if (row.Cells.FirstOrDefault(c => c.Column.Split(' ').Contains(language)) is not { } cell)
        {
            content.Shop.Report(row.File, row.Line, 1, $"\"{row["idea"]}\" has no words in {language}, and is no thing of names.csv");
            return null;
        }
        try
        {
            var words = Array.ConvertAll(cell.Text.Split(" ~ "), part => Pattern((language is "EN" or "DE" or "FR" ? $@"(?<!\w)(?:{part})" : part) + (row["idea"].All(char.IsAsciiDigit) ? $@"|(?<!\d){row["idea"]}(?!\d)" : "")));
            return new(words[0], words.ElementAtOrDefault(1));
        }
        catch (RegexParseException e)
        {
            content.Shop.Report(cell.File, cell.Line, cell.Position, e.Message);
            return null;
        }
    }

    /// <summary>A name in any of its forms, with whatever its language puts behind each word.</summary>
    private static Words[] Called(Dictionary<string, string> name) => Array.ConvertAll(Texts.Languages, language => new Words(Pattern(language is "EN" or "DE" or "FR"
        ? @"(?<!\w)" + string.Join(@"\W+", Word().Matches(name[language]).Select(word => Ending().Replace(word.Value, "")).Select(stem => stem + (stem.Length > 3 ? @"\w*" : @"(?:s|es|e|en|n|ed|x)?(?!\w)")))
        : Regex.Escape(name[language])), null));

    private static Regex Pattern(string words) => new(words, RegexOptions.CultureInvariant | (words.Any(char.IsAsciiLetterLower) ? RegexOptions.IgnoreCase : 0));

    [GeneratedRegex(@"\{\d(?::([^{}]*))?\}")] private static partial Regex Placeholder();
    [GeneratedRegex(@"\w+")] private static partial Regex Word();
    [GeneratedRegex(@"(?<=\w\w\w)(?:s|es|e|en|n|er|ir)$")] private static partial Regex Ending();
}

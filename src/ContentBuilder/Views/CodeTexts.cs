using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.ContentBuilder.Tables.Checks;

namespace Vantor.ContentBuilder.Views;

/// <summary>Every text that code names is there. A key that it puts together is held by <see cref="TextRules"/>, which knows the words that come into it.</summary>
public static partial class CodeTexts
{
    /// <param name="code">files with what they hold</param>
    public static void Check(Workshop shop, Dictionary<string, SourceRow> texts, IEnumerable<(string File, string Text)> code)
    {
        string tables = string.Concat(shop.Sources("tables", "*.*").Select(File.ReadAllText));
        foreach (var (file, text) in code)
            foreach (var (i, line) in text.Split('\n').Index())
            {
                if (line.Contains("Description(", StringComparison.Ordinal) || line.Contains("Log.", StringComparison.Ordinal) || line.TrimStart().StartsWith("//", StringComparison.Ordinal)) continue;
                // Some get their "토스트_" where they are shown, and some are ids of rows.
                foreach (var key in Whole().Matches(line).Select(m => m.Groups["key"].Value).Where(key => !texts.ContainsKey(key) && !texts.ContainsKey("토스트_" + key) && !tables.Contains("Id: " + key, StringComparison.Ordinal)))
                    if (TextRules.Nearest(key, texts.Values) is { } near) shop.Report(near.File, near.Line, 1, $"{Path.GetFileName(file)} shows {key}, which is missing: is it {near["Id"]}?");
                    else shop.Report(file, i + 1, 1, $"there is no text \"{key}\"");
                foreach (Match frame in Screens.Frame().Matches(line))
                    if (frame.Groups["begin"].Value is var begin && frame.Groups["end"].Value is var end && Korean().IsMatch(begin + end) && (begin + end).Contains('_') && !TextRules.Knows(begin, end))
                        shop.Report(file, i + 1, frame.Index + 1, $"TextRules.BuiltKeys doesn't say what comes into \"{begin}{{0}}{end}\": a missing text would show its bare key");
            }
    }

    // Korean words with "_" between them are text keys, but for the keywords of cells.
    [GeneratedRegex("""StringHelper\.GetString(?:Format)?\("(?<key>[^"]+)"[,)]|"(?<key>(?=[^"]*[가-힣])[^"\s{}\\]+_[^"\s{}\\]*[^"\s{}\\_])(?:")""")] private static partial Regex Whole();
    [GeneratedRegex("[가-힣]")] private static partial Regex Korean();
}

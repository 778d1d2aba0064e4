using System.ComponentModel;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>
/// The cells of a row speak of one thing: item_polish stands at polish. What speaks of a neighbour's and not of its own was copied from there, or exchanged with it.
/// No names are listed: ids, resources and the English texts that a row leads to tell by themselves.
/// </summary>
public static partial class PlaceRules
{
    public static void Exchanged(Content content)
    {
        var named = content.TextRows.ToLookup(text => text["Id"][(text["Id"].IndexOf('_') + 1)..], text => text["EN"]);
        foreach (var sheet in content.Tables.Where(t => t.Class is not null))
        {
            var rows = sheet.Rows.DistinctBy(r => (r.File, r.Line)).Select(row => new Speaking(content, named, row)).ToList();
            foreach (var column in sheet.Class!.Columns)
                foreach (var (one, other) in rows.SelectMany((one, i) => rows.Skip(i + 1).Take(12).Select(other => (one, other))))
                    if (one.Of(column) is { Count: > 0 } mine && other.Of(column) is { Count: > 0 } its && Tells(mine, its, other, one, column) && Tells(its, mine, one, other, column))
                        foreach (var (at, from) in new[] { (one, other), (other, one) }) content.Report(at.Row, column, $"\"{at.Row[column]}\" seems to belong to {from.Name}, and \"{from.Row[column]}\" here");
        }
    }

    /// <summary>Where ids are the numbers of what a column names, they are so in each row.</summary>
    public static void Numbered(Content content)
    {
        foreach (var sheets in content.Tables.Where(t => t.Class is not null).GroupBy(t => t.Class!.Type))
            foreach (var (column, type) in sheets.First().Class!.KeywordColumns)
            {
                var numbers = type.GetFields(BindingFlags.Public | BindingFlags.Static).Where(f => f.GetCustomAttribute<DescriptionAttribute>() is not null).ToLookup(f => f.GetCustomAttribute<DescriptionAttribute>()!.Description, f => Convert.ToInt64(f.GetRawConstantValue(), CultureInfo.InvariantCulture)).ToDictionary(g => g.Key, g => g.First());
                var rows = sheets.SelectMany(s => s.Rows).Select(row => (Row: row, IsOwn: int.TryParse(row["Id"], out var id) && numbers.GetValueOrDefault(row[column], -1) == id)).ToList();
                if (rows.FindAll(r => !r.IsOwn) is { Count: 1 or 2 } odd && rows.Count >= 2 * odd.Count && rows.Count > 3)
                    foreach (var (row, _) in odd) content.Report(row, column, $"\"{row[column]}\" has another number than {row["Id"]}");
            }
    }

    /// <summary>Whether what is said in one cell alone is spoken of at the place, and not at the other.</summary>
    private static bool Tells(HashSet<string> said, HashSet<string> notHere, Speaking place, Speaking not, string column) =>
        said.Where(word => !notHere.Contains(word)).Any(word => place.Speaks(word, column) && !not.Speaks(word, column)) && !notHere.Where(word => !said.Contains(word)).Any(word => place.Speaks(word, column));

    private sealed class Speaking
    {
        private readonly Dictionary<string, HashSet<string>> _words = [];

        public Speaking(Content content, ILookup<string, string> named, SourceRow row)
        {
            Row = row;
            foreach (var cell in row.Cells.Where(c => c.Text is not ("" or "-1")))
                _words[cell.Column] = [.. Words(content.Texts.GetValueOrDefault(cell.Text)?["EN"] is { } text ? $"{text} {cell.Text}" : cell.Column == "Id" && !int.TryParse(cell.Text, out _) ? $"{cell.Text} {named[cell.Text].FirstOrDefault()}" : cell.Text)];
        }

        public SourceRow Row { get; }
        public string Name => Row["Id"].Length > 0 ? Row["Id"] : $"line {Row.Line}";
        public HashSet<string>? Of(string column) => _words.GetValueOrDefault(column);
        public bool Speaks(string word, string not) => _words.Any(cell => cell.Key != not && cell.Value.Any(said => said == word || said.Length > 2 && word.Length > 2 && char.IsAscii(word[0]) && (said.StartsWith(word, StringComparison.Ordinal) || word.StartsWith(said, StringComparison.Ordinal))));
    }

    /// <summary>Of what is written in keywords, such as a price, only the ids speak of the row.</summary>
    private static IEnumerable<string> Words(string text) => (text.Contains(':') ? Id() : Word()).Matches(text).Select(m => m.Value.ToLowerInvariant()).Select(w => w.Length > 5 ? w[..5] : w);

    [GeneratedRegex(@"[A-Z]+(?![a-z])|[A-Z]?[a-z]{2,}|[가-힣]{2,}")] private static partial Regex Word();
    [GeneratedRegex("[a-z]{3,}")] private static partial Regex Id();
}

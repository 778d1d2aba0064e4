/*
 * Compares rows with the rows around them and reports those that stand out. Own, Shared, Ladders,
 * Near and Descriptions get their columns and rows from Groups, which follows the attributes of a
 * row class. Odd picks out who differs from the majority, and Amount makes a number of a cell:
 * "3,2" counts as 6, "-1" as none. AfterIds compares a cell with the id of its own row, and Named
 * looks through all content for rows and sheets that no cell points to.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Cells that can be read, name what exists, and yet don't fit to the rows around them.</summary>
public static class RowRules
{
    /// <summary>A digit too many makes ten times as much: no ladder rises so far in one step.</summary>
    private const double Leap = 10;

    public static void Own(Content content)
    {
        foreach (var (rows, column, own) in Groups<OwnAttribute>(content))
        {
            // Says who owns a value. With Of, rows that agree in that column are one owner and may
            // repeat the value; without it each source line is an owner.
            string Thing(SourceRow row) => own.Of.Length > 0 ? row[own.Of] : $"{row.File} {row.Line}";
            var filled = Written(rows.Where(r => r[column] is not ("" or "-1")));
            // Among rows with the same value Odd spares the owner with the most rows: with owners
            // A, A, B only B is reported, with A and B both are. A single owner gives nothing, so
            // Find always meets another one.
            foreach (var same in filled.GroupBy(r => r[column]).Select(same => same.ToList()).Where(same => same.Count > 1))
                foreach (var row in Odd(same, Thing)) content.Report(row, column, $"\"{row[column]}\" is that of {Name(same.Find(r => Thing(r) != Thing(row))!)}, too: each has its own");

            // A name of one's own differs in every language.
            var texts = filled.Select(r => content.Texts.GetValueOrDefault(r[column])).OfType<SourceRow>().DistinctBy(t => t["Id"]).ToList();
            foreach (var language in Texts.Languages)
                foreach (var same in texts.Where(t => t[language].Length > 0).GroupBy(t => t[language]).Where(same => same.Count() > 1))
                    foreach (var text in same) content.Report(text.Cell(language)!, $"{string.Join(" and ", same.Select(t => t["Id"]))} say the same");
        }
    }

    public static void Shared(Content content)
    {
        foreach (var (rows, column, among) in Groups<SharedAttribute>(content))
            foreach (var row in Odd(Written(rows), r => r[column]))
                content.Report(row, column, $"\"{row[column]}\" at {Name(row)}, where others {(among.Among == AmongRowsAttribute.Sheet ? "of the sheet" : $"with the {among.Among} {row[among.Among]}")} have \"{rows.First(r => r[column] != row[column])[column]}\"");
    }

    public static void Ladders(Content content)
    {
        foreach (var (all, column, ladder) in Groups<LadderAttribute>(content))
        {
            // With a Word only its line counts: for the word Atk, "Hp:5\nAtk:12" gives 12. A row
            // without such a line gives null and leaves the ladder, and its neighbours then meet
            // directly.
            double? Step(SourceRow row) => ladder.Word.Length == 0 ? Amount(row[column])
                : row[column].Split('\n').FirstOrDefault(line => line.StartsWith(ladder.Word + ":", StringComparison.Ordinal)) is { } line ? Amount(line[(ladder.Word.Length + 1)..]) : null;
            var rows = all.Where(r => Step(r) is not null).ToList();
            if (!ladder.Perhaps)
                foreach (var odd in Odd(rows, r => DslUtil.FirstItem(r[column]) is { } item ? $"{item.itemType}" : "")) content.Report(odd, column, $"\"{odd[column]}\" is of another kind than what the other steps have");
            // rows and steps run in parallel from here on: an index into steps, as wrongs holds
            // it, finds the row to report.
            var steps = rows.ConvertAll(r => Step(r)!.Value);
            // The majority of moves decides: 9, 7, 8, 5 has two falls and one rise, so it falls. A
            // tie counts as rising.
            int way = !ladder.Rises && steps.Zip(steps.Skip(1), (a, b) => Math.Sign(b - a)).Sum() < 0 ? -1 : 1;
            // The limit itself is excluded: from 5 to 49 fits, from 5 to 50 doesn't. Where the
            // smaller number is 0 or less there is no useful ratio, and only the direction counts.
            bool Fits(double a, double b) => (ladder.MayRest ? (b - a) * way >= 0 : (b - a) * way > 0) && (Math.Min(a, b) <= 0 || Math.Max(a, b) < Leap * Math.Min(a, b));
            bool IsRightWithout(int gone) => steps.Where((_, i) => i != gone).ToList() is var left && left.Zip(left.Skip(1)).All(pair => Fits(pair.First, pair.Second));
            var wrongs = new HashSet<int>();
            // Of two that don't fit to each other the wrong one is that without which all is right. Where that is either, the one further away from its neighbours, or both.
            for (int i = 1; i < steps.Count; i++)
                if (!Fits(steps[i - 1], steps[i]))
                {
                    // In 1, 2, 9, 4, 5 the pair 9, 4 fails. Without the 9 all fits, without the 4
                    // it doesn't, so the 9 is wrong.
                    var (isFirst, isSecond) = (IsRightWithout(i - 1), IsRightWithout(i));
                    // Off needs a neighbour on both sides, so at the ends this stays 0, and both
                    // are reported if either could go. In 1, 6, 4, 8 either could go, too, but 6
                    // is 3.5 off and 4 is 3 off, so only the 6 is wrong.
                    double nearer = isFirst && isSecond && i > 1 && i < steps.Count - 1 ? Off(i - 1) - Off(i) : 0;
                    if (isFirst && nearer >= 0) wrongs.Add(i - 1);
                    // Where taking out neither of the two helps, the second gets the blame.
                    if (isSecond ? nearer <= 0 : !isFirst) wrongs.Add(i);
                }
            // Even steps are meant, and one row breaks them. At either end it may rest.
            var moves = steps.Zip(steps.Skip(1), (a, b) => b - a).ToList();
            var (from, to) = (moves.FindIndex(move => move != 0), moves.FindLastIndex(move => move != 0));
            // Needs at least four moves from the first to the last that isn't 0. In 10, 20, 30,
            // 45, 50, 60 the moves are 10, 10, 15, 5, 10: all but the two around 45 are equal, and
            // those two add up to 20, twice the usual, so 45 is wrong.
            if (wrongs.Count == 0 && to - from > 2)
                wrongs.UnionWith(Enumerable.Range(from + 1, to - from).Where(i => moves.Where((_, at) => at >= from && at <= to && at != i - 1 && at != i).Distinct().ToList() is [var usual] && moves[i - 1] != usual && moves[i - 1] + moves[i] == 2 * usual));
            // In what may be no ladder at all, a value that others have, too, stands there on purpose.
            if (ladder.Perhaps) wrongs.RemoveWhere(wrong => steps.Count(step => step == steps[wrong]) > 1);
            // Under Perhaps the column passes for a ladder only with four steps or more and with
            // the wrong ones side by side; otherwise nothing is reported.
            foreach (var wrong in ladder.Perhaps && wrongs.Count > 0 && (wrongs.Max() - wrongs.Min() > 1 || steps.Count < 4) ? [] : wrongs)
                content.Report(rows[wrong], column, $"{steps[wrong]} stands between {(wrong > 0 ? steps[wrong - 1] : "nothing")} and {(wrong < steps.Count - 1 ? steps[wrong + 1] : "nothing")}: from row to row it {(way > 0 ? "rises" : "falls")}, and never by leaps");

            double Off(int i) => Math.Abs(steps[i] - (steps[i - 1] + steps[i + 1]) / 2);
        }
    }

    public static void Near(Content content)
    {
        foreach (var (rows, column, _) in Groups<NearAttribute>(content))
            foreach (var (row, problem) in MeasureRules.Far(Written(rows).Where(r => Amount(r[column]) > 0), r => Amount(r[column])!.Value, 8)) content.Report(row, column, problem);
    }

    public static void Descriptions(Content content)
    {
        // Both keys lose their suffix and what stands up to the first underscore, and the rest
        // must agree; a key without an underscore is kept whole. Lengths are compared only when
        // the endings agree, and a missing text makes that comparison false.
        foreach (var (rows, column, text) in Groups<DescribesAttribute>(content))
            foreach (var row in Written(rows).Where(r => r.Cell(column) is not null && r.Cell(text.Name) is not null))
                if (Ending(row[column]) != Ending(row[text.Name])) content.Report(row, column, $"{row[column]} describes something else than {row[text.Name]}");
                else if (content.Texts.GetValueOrDefault(row[column])?["KR"].Length < content.Texts.GetValueOrDefault(row[text.Name])?["KR"].Length) content.Report(row, column, $"{row[text.Name]} is longer: the one stands in the place of the other");

        // 우편_환영_제목 is the title of 우편_환영, 장비설명_종 describes 장비이름_종.
        static string Ending(string key) => key.Replace("_제목", "").Replace("_이야기", "") is var stem ? stem[(stem.IndexOf('_') + 1)..] : "";
    }

    public static void AfterIds(Content content)
    {
        // The id is the first column of the class. A number must appear with no digit after it: 12
        // is found in Skill_12, not in Skill_123. Other ids are compared by letters and digits in
        // lower case, less their trailing digits: Fire_Ball2 is found in Icon-Fireball.
        foreach (var sheets in content.Tables.Where(s => s.Class is not null).GroupBy(s => s.Class!.Type))
            foreach (var (column, _) in sheets.First().Class!.Among<AfterIdAttribute>())
                foreach (var row in sheets.SelectMany(s => s.Rows).Where(r => r[column] is not ("" or "-1")))
                    if (row[sheets.First().Class!.Columns.First()] is var id && !(int.TryParse(id, out _) ? Regex.IsMatch(row[column], id + @"(?!\d)") : Letters(row[column]).Contains(Letters(id).TrimEnd([.. "0123456789"])))) content.Report(row, column, $"\"{row[column]}\" is named after another row than {id}");

        static string Letters(string text) => string.Concat(text.Where(char.IsLetterOrDigit)).ToLowerInvariant();
    }

    public static void Named(Content content)
    {
        // Cells are split as in ReferenceRules.Rows, so each id in a list counts as named. A
        // column that no cell points to gets an empty set, and then all its filled rows are
        // reported.
        var named = content.Cells<NamesAttribute>().GroupBy(c => (c.Holds.Row, c.Holds.Column), c => c.Cell.Text).ToDictionary(g => g.Key, g => g.SelectMany(text => text.Split(';', ',')).ToHashSet());
        foreach (var type in content.Tables.Select(s => s.Class).OfType<RowClass>().DistinctBy(c => c.Type))
            foreach (var (column, _) in type.Among<NamedAttribute>())
                foreach (var row in content.Rows(type.Type).Where(r => r[column].Length > 0 && !named.GetValueOrDefault((type.Type, column), []).Contains(r[column])))
                    content.Report(row, column, $"nobody names \"{row[column]}\": it is there for others");

        var sheets = content.Cells<NamesSheetAttribute>().Select(c => c.Holds.Start + c.Cell.Text).ToHashSet();
        var starts = content.Tables.SelectMany(s => s.Class?.Holding<NamesSheetAttribute>() ?? []).Select(c => c.Holds.Start).ToHashSet();
        foreach (var sheet in content.Tables.Where(s => starts.Any(start => s.Name.StartsWith(start, StringComparison.Ordinal)) && !sheets.Contains(s.Name)))
        {
            content.Report(sheet.Rows[0], $"nobody names the sheet {sheet.Name}");
            // One that is named twice has taken its place.
            foreach (var twice in content.Cells<NamesSheetAttribute>().DistinctBy(c => c.Cell).Where(c => sheet.Name.StartsWith(c.Holds.Start, StringComparison.Ordinal)).GroupBy(c => c.Holds.Start + c.Cell.Text).Where(same => same.Count() > 1).SelectMany(same => same)) content.Report(twice.Cell, $"{twice.Cell.Text} stands here and elsewhere, and nobody names {sheet.Name}");
        }
    }

    /// <summary>Who says something else than most; all, where as many say the one as the other.</summary>
    internal static IEnumerable<T> Odd<T>(IReadOnlyCollection<T> all, Func<T, string> says)
    {
        // Only a leader that is strictly ahead is spared: a, a, b, c gives b and c, while a, a, b,
        // b, c gives all five.
        var sides = all.GroupBy(says).OrderByDescending(side => side.Count()).ToList();
        return sides.Count < 2 ? [] : sides.Skip(sides[0].Count() > sides[1].Count() ? 1 : 0).SelectMany(side => side);
    }

    /// <summary>
    /// Sheets of one row class are taken together, so a group can reach across them, unless it is
    /// per sheet or for a ladder, whose steps are the rows of one sheet in their order. Rows whose
    /// grouping cell is empty or "-1" belong to no group.
    /// </summary>
    private static IEnumerable<(List<SourceRow> Rows, string Column, T Among)> Groups<T>(Content content) where T : AmongRowsAttribute =>
        from sheets in content.Tables.Where(s => s.Class is not null).GroupBy(s => s.Class!.Type)
        from column in sheets.First().Class!.Among<T>()
        from rows in sheets.SelectMany(s => s.Rows.Select(row => (Sheet: s.Name, Row: row))).GroupBy(r => (Sheet: column.Among.Among == AmongRowsAttribute.Sheet || column.Among is LadderAttribute ? r.Sheet : "", r.Row[column.Among.Among]), r => r.Row)
        where column.Among.Among.Length == 0 || column.Among.Among == AmongRowsAttribute.Sheet || rows.Key.Item2 is not ("" or "-1")
        select (rows.ToList(), column.Column, column.Among);

    /// <summary>Each row once: one that stands for every month is many.</summary>
    private static List<SourceRow> Written(IEnumerable<SourceRow> rows) => [.. rows.DistinctBy(r => (r.File, r.Line))];

    private static string Name(SourceRow row) => row["Id"].Length > 0 ? row["Id"] : $"line {row.Line}";

    /// <summary>Of several numbers, such as "every third card, 2 mana", either may rise.</summary>
    private static double? Amount(string text) =>
        text.Split(',').Select(part => double.TryParse(part, CultureInfo.InvariantCulture, out var number) ? number : (double?)null).Aggregate((all, part) => all * part) is { } number ? text == "-1" ? null : number
        : text.Contains("최대") ? DslUtil.ParseViewForm(text).FirstOrDefault()?.itemMax
        : DslUtil.FirstItem(text)?.itemValue;
}

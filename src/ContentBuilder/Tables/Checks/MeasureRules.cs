using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Numbers that could stand there, were they not out of all proportion: most often a digit too many or too few.</summary>
public static partial class MeasureRules
{
    /// <summary>A higher grade and an enhanced form of a card do the same, and no less of it.</summary>
    public static void Growth(Content content)
    {
        var cards = content.Rows<SkillData>().GroupBy(card => card["Id"]).ToDictionary(same => same.Key, same => same.First());
        foreach (var card in cards.Values)
        {
            Compare(card.Cell("SkillExprGrade_1"), card.Cell("SkillExprGrade_2"));
            Compare(card.Cell("SkillExprGrade_2"), card.Cell("SkillExprGrade_3"));
            if (!cards.TryGetValue(card["EnchantID"], out var enhanced)) continue;
            Compare(card.Cell("SkillExprGrade_1"), enhanced.Cell("SkillExprGrade_1"));
            if (DslUtil.Number(enhanced["Cost"]) > DslUtil.Number(card["Cost"])) content.Report(enhanced.Cell("Cost")!, $"the enhanced form costs {enhanced["Cost"]}, the plain one {card["Cost"]}");
        }

        void Compare(SourceCell? less, SourceCell? more)
        {
            if (less is null || more is null || Number().Replace(less.Text, "") != Number().Replace(more.Text, "")) return;
            foreach (var (small, large) in Number().Matches(less.Text).Zip(Number().Matches(more.Text)))
                if (long.Parse(small.Value) is var low && long.Parse(large.Value) is var high && !less.Text[..small.Index].EndsWith("체력소모(", StringComparison.Ordinal) && (high < low || high > 5 * Math.Max(1, low)))
                    foreach (var cell in new[] { less, more }) content.Report(cell, $"from {less.Column} ({low}) to {more.Column} ({high}) a card grows, and not by leaps");
        }
    }

    /// <summary>Who is small hits little, and one of a kind has about the HP of the next.</summary>
    public static void Monsters(Content content)
    {
        foreach (var monster in content.Rows<MonsterData>())
        {
            var (least, most) = (DslUtil.Number(monster["MinHp"]), DslUtil.Number(monster["MaxHp"]));
            if (most > 1.5 * least) content.Report(monster.Cell("MaxHp")!, $"the one has {least} HP, and the next {most}");
            foreach (Match hit in Hit().Matches(monster["Behavior"]))
                if (long.Parse(hit.Groups[1].Value) * 2 > least) content.Report(monster.Cell("Behavior")!, $"{monster["Id"]} has {least} HP and hits for {hit.Groups[1].Value}");
        }
    }

    /// <summary>Of all amounts of one thing in a column none stands alone, far away from the others.</summary>
    public static void Amounts(Content content)
    {
        var amounts =
            from sheet in content.Tables
            where sheet.Class is not null
            from row in sheet.Rows.DistinctBy(r => (r.File, r.Line))
            from cell in row.Cells
            from Match amount in Amount().Matches(cell.Text)
            group (Cell: cell, Number: long.Parse(amount.Groups["n"].Value)) by (sheet.Class!.Type, Digits().Replace(cell.Column, ""), amount.Groups["of"].Value);
        foreach (var same in amounts)
        {
            var rising = same.Where(a => a.Number > 0).OrderBy(a => a.Number).ToList();
            if (rising.Count < 3) continue;
            if (rising[^1].Number > 5 * rising[^2].Number) content.Report(rising[^1].Cell, $"{rising[^1].Number} of {same.Key.Value} is far more than anywhere else: the next is {rising[^2].Number}");
            if (rising[0].Number * 5 < rising[1].Number) content.Report(rising[0].Cell, $"{rising[0].Number} of {same.Key.Value} is far less than anywhere else: the next is {rising[1].Number}");
        }
    }

    /// <summary>Numbers that the game's rules share say beside their names what they may be.</summary>
    public static void Globals(Content content)
    {
        foreach (var row in content.Rows<GlobalData>())
            if (typeof(Global_Data).GetField($"{(Global_Data)DslUtil.Number(row["Id"])}")?.GetCustomAttributes(typeof(TakesAttribute), false) is [TakesAttribute takes] && !takes.Fits(DslUtil.Number(row["Value"]))) content.Report(row.Cell("Value")!, $"{row["Value"]} is not {takes}");
    }

    [GeneratedRegex(@"\d+")] private static partial Regex Number();
    [GeneratedRegex(@"_?\d+$")] private static partial Regex Digits();
    [GeneratedRegex(@"공격\((\d+)")] private static partial Regex Hit();
    [GeneratedRegex(@"타입:(?<of>[^,;]+,아이디:[^,;]+),수량:(?<n>\d+)|(?<of>[^:,;()\n&|\s]+):(?<n>\d+)(?=\n|$)|(?<of>[^:,;()\n&|\s]+)\((?<n>\d+)\)")] private static partial Regex Amount();
}

/*
 * Compares values that only make sense beside others: a level with the row above it, a minimum
 * with its maximum, a beginning with its end. Each public method is a check of its own that reads
 * the tables from Content and reports there, and none needs another to run first. Two of them walk
 * the lists of tables and columns kept here, so a table joins such a check by an entry in its
 * list.
 */
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Do numbers and times work together with those beside them?</summary>
public static partial class ValueRules
{
    /// <summary>Columns in which the game looks for the next step. With a second column, each of its things has steps of its own.</summary>
    private static readonly (Type Type, string Column, string Thing)[] Steps =
    [
        (typeof(UserLevelData), "Level", ""),
        (typeof(CharacterLevelSettingData), "Level", ""),
        (typeof(MultiplaySeasonLevelData), "Level", ""),
        (typeof(EquipmentReinforceLvSetData), "EnchantLevel", ""),
        (typeof(TranscendenceLevelSettingData), "TranscendenceLevel", ""),
        (typeof(CommonRiftInfo), "Grade", ""),
        (typeof(RankLeagueSettingData), "Tier", ""),
        (typeof(MissionStepData), "Step", "Id"),
        (typeof(BattlePassRewardData), "Level", "PassGroupId"),
    ];

    public static void StepsWithoutGap(Content content)
    {
        foreach (var (type, column, thing) in Steps)
        {
            // Counting starts anew in each sheet and for each thing. GroupBy keeps the order of
            // the rows, so the steps of two missions may be interleaved without breaking either
            // count.
            foreach (var steps in content.SheetsOf(type).SelectMany(sheet => sheet.Rows.GroupBy(row => row[thing])))
            {
                int? before = null;
                foreach (var row in steps)
                {
                    int step = DslUtil.Number(row[column]);
                    if (before == null && step > 1)
                        content.Report(row, column, $"{step} comes first: it counts from 0 or 1 on");
                    // A repeated step is reported just like a gap: 3 after 3 is wrong, and so is 5
                    // after 3.
                    if (before != null && step != before + 1)
                        content.Report(row, column, $"{step} follows {before}: it counts from row to row");
                    // Taken over even after a report, so 1, 2, 4, 5 is reported once, at 4, and
                    // not again at 5.
                    before = step;
                }
            }
        }
    }

    /// <summary>Experience in all, from which the game works out the level.</summary>
    private static readonly (Type Type, string Column)[] Experience =
    [
        (typeof(UserLevelData), "Exp"),
        (typeof(MultiplaySeasonLevelData), "Exp"),
        (typeof(EquipmentReinforceLvSetData), "NeedExp"),
    ];

    public static void RisingExperience(Content content)
    {
        foreach (var (type, column) in Experience)
        {
            // Pairs each row with the next one of the same sheet. A sheet with fewer than two rows
            // gives no pair, and the end of one sheet is not held against the start of another.
            foreach (var (before, row) in content.SheetsOf(type).SelectMany(sheet => sheet.Rows.Zip(sheet.Rows.Skip(1))))
            {
                // Equal is not enough: 100 after 100 is reported.
                if (DslUtil.Number(row[column]) > DslUtil.Number(before[column])) continue;
                content.Report(row, column, $"{row[column]} follows {before[column]}: it has to rise from row to row");
            }
        }
    }

    public static void Ranges(Content content)
    {
        foreach (var monster in content.Rows<MonsterData>())
        {
            // A row without a MaxHp cell is passed over, and equal bounds are allowed.
            if (monster.Cell("MaxHp") is { } most && DslUtil.Number(most.Text) < DslUtil.Number(monster["MinHp"]))
                content.Report(most, $"{most.Text} is less than MinHp {monster["MinHp"]}");
        }

        foreach (var band in content.Rows<MultiPlayRewardSeason>())
        {
            // Joined into one string so that both are matched at once: 4-10 and 11%-30% pass,
            // while 4-30% fails because it mixes the two kinds.
            if (!Places().IsMatch($"{band["Min"]}-{band["Max"]}"))
                content.Report(band, "Min", "Min and Max are two places such as 4 and 10, or two shares such as 11% and 30%");
        }
    }

    public static void BeginsAndEnds(Content content)
    {
        foreach (var sheet in content.Tables)
        {
            foreach (var begin in sheet.Class?.Columns ?? [])
            {
                if (!begin.Contains("Start") || !sheet.Class!.IsTime(begin)) continue;
                // The partner is found by its name alone: StartTime goes with EndTime.
                string end = begin.Replace("Start", "End");
                foreach (var row in sheet.Rows)
                {
                    // Beginning and ending at the same moment is reported too.
                    if (RowClass.ReadTime(row[end]) <= RowClass.ReadTime(row[begin]))
                        content.Report(row, begin, $"begins at {row[begin]} and ends at {row[end]}");
                }
            }
        }
    }

    [GeneratedRegex(@"^(\d+-\d+|\d+%-\d+%)$")] private static partial Regex Places();
}

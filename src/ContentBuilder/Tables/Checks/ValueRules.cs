using System.Globalization;
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Numbers and times that can be read and yet make no sense.</summary>
public static partial class ValueRules
{
    /// <summary>Columns that count from row to row, and what each thing of its own begins anew with.</summary>
    private static readonly (Type Type, string Column, string Of)[] Counted =
    [
        (typeof(UserLevelData), nameof(UserLevelData.Level), ""),
        (typeof(CharacterLevelSettingData), nameof(CharacterLevelSettingData.Level), ""),
        (typeof(MultiplaySeasonLevelData), nameof(MultiplaySeasonLevelData.Level), ""),
        (typeof(EquipmentReinforceLvSetData), nameof(EquipmentReinforceLvSetData.EnchantLevel), ""),
        (typeof(TranscendenceLevelSettingData), nameof(TranscendenceLevelSettingData.TranscendenceLevel), ""),
        (typeof(CommonRiftInfo), nameof(CommonRiftInfo.Grade), ""),
        (typeof(RankLeagueSettingData), nameof(RankLeagueSettingData.Tier), ""),
        (typeof(RankTierSettingData), nameof(RankTierSettingData.Rank), ""),
        (typeof(BattlePassBoostSettingData), nameof(BattlePassBoostSettingData.day), ""),
        (typeof(MedicalKitSettingData), nameof(MedicalKitSettingData.Id), ""),
        (typeof(SpecialAdRewardData), nameof(SpecialAdRewardData.Id), ""),
        (typeof(SelectBoxProbData), nameof(SelectBoxProbData.SelectID), nameof(SelectBoxProbData.ID)),
        (typeof(MissionStepData), nameof(MissionStepData.Step), nameof(MissionStepData.Id)),
        (typeof(BattlePassRewardData), nameof(BattlePassRewardData.Level), nameof(BattlePassRewardData.PassGroupId)),
    ];

    public static void Numbers(Content content)
    {
        foreach (var monster in content.Rows<MonsterData>())
        {
            if (monster["Behavior"].Length == 0) content.Report(monster, $"{monster["Id"]} has no Behavior: it would stand there and do nothing");
            if (Number(monster["MaxHp"]) < Number(monster["MinHp"])) content.Report(monster.Cell("MaxHp") ?? monster.Cell("MinHp")!, $"MaxHp {monster["MaxHp"]} is less than MinHp {monster["MinHp"]}");
        }

        foreach (var delivery in content.Rows<ShopData>().Where(p => p["DailyReward"] is not ("" or "-1") && Number(p["Day"]) < 1)) content.Report(delivery.Cell("Day") ?? delivery.Cell("DailyReward")!, "it brings something each day, and runs for none");

        foreach (var (type, column, of) in Counted)
            foreach (var rows in content.Tables.Where(s => s.Class?.Type == type).SelectMany(s => s.Rows.GroupBy(r => (s.Name, r[of]))))
                foreach (var (i, row) in rows.Index())
                    if (Number(row[column]) is var number && (i == 0 ? number > 1 : number != Number(rows.ElementAt(i - 1)[column]) + 1))
                        content.Report(row.Cell(column) ?? row.Cells.First(), $"{row[column]} {(i == 0 ? "comes first" : $"follows {rows.ElementAt(i - 1)[column]}")}: it counts from row to row");

        foreach (var slot in content.Rows<EquipmentSlotUnlockLvSettingData>())
            if (slot["UnlockLevels"].Split(',').Select(Number).ToList() is var levels && levels.Zip(levels.Skip(1)).Any(next => next.Second <= next.First)) content.Report(slot, "UnlockLevels", "each place opens later than the one before it");

        long stamina = Number(content.Rows<GlobalData>().FirstOrDefault(g => g["Id"] == $"{(int)Global_Data.AUTO_FULL_STAMINA_VALUE}")?["Value"] ?? "");
        foreach (var price in content.Rows<ChapterCommonInfoData>().Select(c => c.Cell("Stamina")).OfType<SourceCell>().Where(c => Number(c.Text) > stamina)) content.Report(price, $"nobody has more than {stamina} by himself");

        foreach (var band in content.Rows<MultiPlayRewardSeason>())
            if (!Band().IsMatch($"{band["Min"]}-{band["Max"]}") || Number(band["Min"].TrimEnd('%')) > Number(band["Max"].TrimEnd('%'))) content.Report(band.Cell("Min") ?? band.Cells.First(), "Min and Max are two places such as 4 and 10, or two shares such as 11% and 30%");

        foreach (var (band, next) in content.Rows<MultiPlayRewardSeason>().Zip(content.Rows<MultiPlayRewardSeason>().Skip(1)))
            if (band["Max"].EndsWith('%') == next["Min"].EndsWith('%') && Number(next["Min"].TrimEnd('%')) != Number(band["Max"].TrimEnd('%')) + 1) content.Report(next, $"{next["Min"]} follows {band["Max"]}: who stands between gets nothing");

        foreach (var wheel in content.Rows<RouletteData>().Select(w => w.Cell(nameof(RouletteData.RewardProb))).OfType<SourceCell>())
            if (content.Tables.Find(t => t.Name == "Reward_Prob_" + wheel.Text) is { Rows.Count: not 8 and var fields }) content.Report([wheel, content.Tables.Find(t => t.Name == "Reward_Prob_" + wheel.Text)!.Rows[^1].Cells.First()], $"a wheel has 8 fields, not {fields}");
        foreach (var box in content.Rows<CommonSelectBoxSettingData>().Select(b => (Row: b, Count: b.Cell("SelectCount"))).Where(b => b.Count is not null))
            if (content.Rows<SelectBoxProbData>().Count(choice => choice["ID"] == box.Row["ID"]) <= Number(box.Count!.Text)) content.Report(box.Count, "one chooses among more things than one may take");
    }

    public static void Times(Content content)
    {
        foreach (var sheet in content.Tables.Where(s => s.Class is not null))
        {
            var texts = sheet.Class!.Holding<TimeAttribute>().Select(t => t.Column).ToList();
            // A row that stands for every month begins in each.
            foreach (var row in sheet.Rows)
                if (Month().Match(row["Id"]) is { Success: true } month && row.Cells.FirstOrDefault(c => c.Column.Contains("Start") && sheet.Class.IsTime(c.Column)) is { } start && !start.Text.StartsWith($"{month.Groups[1].Value}-{month.Groups[2].Value}", StringComparison.Ordinal)) content.Report(start, "this row stands for every month, and begins with $monthStart");
            foreach (var row in sheet.Rows)
                foreach (var cell in row.Cells.Where(c => sheet.Class.IsTime(c.Column) || texts.Contains(c.Column) && c.Text is not ("" or "-1")))
                {
                    if (Read(cell.Text) is not { } time) content.Report(cell, $"\"{cell.Text}\" is no time such as 2026-01-31T00:00:00");
                    else if (Partner(cell.Column) is { } partner && sheet.Class.Columns.Contains(partner) && row[partner] is "" or "-1") content.Report(cell, $"{partner} is left out");
                    else if (cell.Column.Contains("Start") && Read(row[cell.Column.Replace("Start", "End")]) <= time) content.Report(cell, $"begins at {cell.Text} and ends at {row[cell.Column.Replace("Start", "End")]}");
                }
        }
        foreach (var cell in content.Rows<ChapterCommonInfoData>().Select(c => c.Cell(nameof(ChapterCommonInfoData.Open_Condition)))
            .Concat(content.Rows<MissionStepData>().Select(m => m.Cell(nameof(MissionStepData.Open_Condition)))).OfType<SourceCell>())
        {
            var times = ConditionTime().Matches(cell.Text).ToLookup(time => time.Groups["which"].Value, time => time.Groups["at"].Value);
            foreach (var time in times.SelectMany(same => same).Where(time => Read(time) is null)) content.Report(cell, $"\"{time}\" is no time such as 2026-01-31T00:00:00");
            if (Read(times["시작"].FirstOrDefault() ?? "") >= Read(times["종료"].FirstOrDefault() ?? "")) content.Report(cell, $"begins at {times["시작"].First()} and ends at {times["종료"].First()}");
        }
    }

    private static string? Partner(string column) => column.Contains("Start") ? column.Replace("Start", "End") : column.Contains("End") ? column.Replace("End", "Start") : null;

    private static long Number(string text) => long.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;

    // The game takes other forms too, but reads 01.12.2026 as the 12th of January.
    private static DateTime? Read(string text) =>
        DateTime.TryParseExact(text, ["yyyy-MM-dd", "yyyy-MM-dd'T'HH:mm", "yyyy-MM-dd'T'HH:mm:ss"], CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : null;

    [GeneratedRegex(@"^(\d+-\d+|\d+%-\d+%)$")] private static partial Regex Band();
    [GeneratedRegex(@"(?<!\d)(20[2-4]\d)(0[1-9]|1[0-2])\d?$")] private static partial Regex Month();
    [GeneratedRegex(@"(?<which>시작|종료)\s*:\s*(?<at>\S+)")] private static partial Regex ConditionTime();
}

using System.Globalization;
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Numbers and times that can be read and yet make no sense.</summary>
public static partial class ValueRules
{
    /// <summary>Columns by which the game looks for the next step, and what each thing of its own begins anew with.</summary>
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

    /// <summary>Experience in all, from which the level is worked out.</summary>
    private static readonly (Type Type, string Column)[] Rising =
    [
        (typeof(UserLevelData), nameof(UserLevelData.Exp)),
        (typeof(MultiplaySeasonLevelData), nameof(MultiplaySeasonLevelData.Exp)),
        (typeof(EquipmentReinforceLvSetData), nameof(EquipmentReinforceLvSetData.NeedExp)),
    ];

    public static void Ladders(Content content)
    {
        foreach (var (type, column, of) in Counted)
            foreach (var rows in content.Tables.Where(s => s.Class?.Type == type).SelectMany(s => s.Rows.GroupBy(r => r[of])))
                foreach (var (i, row) in rows.Index())
                    if (i == 0 ? Number(row[column]) > 1 : Number(row[column]) != Number(rows.ElementAt(i - 1)[column]) + 1)
                        content.Report(row, column, $"{row[column]} {(i == 0 ? "comes first" : $"follows {rows.ElementAt(i - 1)[column]}")}: it counts from row to row");

        foreach (var (type, column) in Rising)
            foreach (var sheet in content.Tables.Where(s => s.Class?.Type == type))
                foreach (var (before, row) in sheet.Rows.Zip(sheet.Rows.Skip(1)))
                    if (Number(row[column]) <= Number(before[column])) content.Report(row, column, $"{row[column]} follows {before[column]}: it has to rise from row to row");
    }

    public static void Numbers(Content content)
    {
        foreach (var monster in content.Rows<MonsterData>())
        {
            if (monster["Behavior"].Length == 0) content.Report(monster, $"{monster["Id"]} has no Behavior: it would stand there and do nothing");
            if (Number(monster["MaxHp"]) < Number(monster["MinHp"])) content.Report(monster, "MaxHp", $"MaxHp {monster["MaxHp"]} is less than MinHp {monster["MinHp"]}");
        }

        foreach (var delivery in content.Rows<ShopData>().Where(p => p["DailyReward"] is not ("" or "-1") && Number(p["Day"]) < 1)) content.Report(delivery, "Day", "it brings something each day, and runs for none");

        long stamina = Number(content.Rows<GlobalData>().FirstOrDefault(g => g["Id"] == $"{(int)Global_Data.AUTO_FULL_STAMINA_VALUE}")?["Value"] ?? "");
        foreach (var chapter in content.Rows<ChapterCommonInfoData>().Where(c => Number(c["Stamina"]) > stamina)) content.Report(chapter, "Stamina", $"nobody has more than {stamina} by himself");

        foreach (var setting in content.Rows<GlobalData>())
            if (typeof(Global_Data).GetField($"{(Global_Data)Number(setting["Id"])}")?.GetCustomAttributes(typeof(TakesAttribute), false) is [TakesAttribute takes] && !takes.Fits(Number(setting["Value"])))
                content.Report(setting, "Value", $"{setting["Value"]} is not {takes}");

        foreach (var band in content.Rows<MultiPlayRewardSeason>())
            if (!Band().IsMatch($"{band["Min"]}-{band["Max"]}") || Number(band["Min"].TrimEnd('%')) > Number(band["Max"].TrimEnd('%'))) content.Report(band, "Min", "Min and Max are two places such as 4 and 10, or two shares such as 11% and 30%");
        foreach (var (band, next) in content.Rows<MultiPlayRewardSeason>().Zip(content.Rows<MultiPlayRewardSeason>().Skip(1)))
            if (band["Max"].EndsWith('%') == next["Min"].EndsWith('%') && Number(next["Min"].TrimEnd('%')) != Number(band["Max"].TrimEnd('%')) + 1) content.Report(next, $"{next["Min"]} follows {band["Max"]}: who stands between gets nothing");

        foreach (var wheel in content.Rows<RouletteData>())
            if (content.Tables.Find(t => t.Name == "Reward_Prob_" + wheel["RewardProb"]) is { Rows.Count: not 8 and var fields }) content.Report(wheel, "RewardProb", $"a wheel has 8 fields, not {fields}");
        foreach (var box in content.Rows<CommonSelectBoxSettingData>())
            if (content.Rows<SelectBoxProbData>().Count(choice => choice["ID"] == box["ID"]) < Number(box["SelectCount"])) content.Report(box, "SelectCount", "there are fewer things to choose from than one has to take");
    }

    public static void Times(Content content)
    {
        foreach (var sheet in content.Tables.Where(s => s.Class is not null))
        {
            var texts = sheet.Class!.Holding<TimeAttribute>().Select(t => t.Column).ToList();
            foreach (var row in sheet.Rows)
                foreach (var cell in row.Cells.Where(c => sheet.Class.IsTime(c.Column) || texts.Contains(c.Column) && c.Text is not ("" or "-1")))
                {
                    if (Read(cell.Text) is not { } time) content.Report(cell, $"\"{cell.Text}\" is no time such as 2026-01-31T00:00:00");
                    else if (cell.Column.Contains("Start") && Read(row[cell.Column.Replace("Start", "End")]) <= time) content.Report(cell, $"begins at {cell.Text} and ends at {row[cell.Column.Replace("Start", "End")]}");
                }
        }
        foreach (var cell in content.Rows<ChapterCommonInfoData>().Select(c => c.Cell(nameof(ChapterCommonInfoData.Open_Condition)))
            .Concat(content.Rows<MissionStepData>().Select(m => m.Cell(nameof(MissionStepData.Open_Condition)))).OfType<SourceCell>())
            foreach (Match time in ConditionTime().Matches(cell.Text))
                if (Read(time.Groups[1].Value) is null) content.Report(cell, $"\"{time.Groups[1].Value}\" is no time such as 2026-01-31T00:00:00");
    }

    private static long Number(string text) => long.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;

    // The game takes other forms too, but reads 01.12.2026 as the 12th of January.
    private static DateTime? Read(string text) =>
        DateTime.TryParseExact(text, ["yyyy-MM-dd", "yyyy-MM-dd'T'HH:mm", "yyyy-MM-dd'T'HH:mm:ss"], CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : null;

    [GeneratedRegex(@"^(\d+-\d+|\d+%-\d+%)$")] private static partial Regex Band();
    [GeneratedRegex(@"(?:시작|종료)\s*:\s*(\S+)")] private static partial Regex ConditionTime();
}

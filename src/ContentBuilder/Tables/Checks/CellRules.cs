using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Every cell by itself: its column, its type, and the small languages that some cells are written in.</summary>
public static partial class CellRules
{
    private static readonly Dictionary<(Type, string), Func<string, object?>> Readers = new()
    {
        [(typeof(SkillData), nameof(SkillData.SkillExprGrade_1))] = DslUtil.ReadSkill,
        [(typeof(SkillData), nameof(SkillData.SkillExprGrade_2))] = DslUtil.ReadSkill,
        [(typeof(SkillData), nameof(SkillData.SkillExprGrade_3))] = DslUtil.ReadSkill,
        [(typeof(MonsterData), nameof(MonsterData.Prepare))] = DslUtil.ReadEnemyBehaviour,
        [(typeof(MonsterData), nameof(MonsterData.Behavior))] = DslUtil.ReadEnemyBehaviour,
        [(typeof(MonsterData), nameof(MonsterData.Special))] = DslUtil.ReadEnemyBehaviour,
        [(typeof(ChapterCommonInfoData), nameof(ChapterCommonInfoData.RewardInfo))] = DslUtil.ReadStageRewardInfo,
        [(typeof(ChapterCommonInfoData), nameof(ChapterCommonInfoData.StageSettingOptions))] = DslUtil.ReadStageSettingOptions,
        [(typeof(ChapterCommonInfoData), nameof(ChapterCommonInfoData.ChapterOptionInfo))] = DslUtil.ReadChapterOptionInfo,
        [(typeof(ChapterCommonInfoData), nameof(ChapterCommonInfoData.Open_Condition))] = DslUtil.ReadOpenCondition,
        [(typeof(ChapterCommonInfoData), nameof(ChapterCommonInfoData.StageSet_Prob))] = DslUtil.ReadStageSet,
        [(typeof(ChapterRewardData), nameof(ChapterRewardData.firstclear_reward_view))] = DslUtil.ReadViewForm,
        [(typeof(ChapterRewardData), nameof(ChapterRewardData.clear_reward_view))] = DslUtil.ReadViewForm,
        [(typeof(EventCommonSettingsData), nameof(EventCommonSettingsData.DialogSettingButton1))] = DslUtil.ReadButtonEventSetting,
        [(typeof(EventCommonSettingsData), nameof(EventCommonSettingsData.DialogSettingButton2))] = DslUtil.ReadButtonEventSetting,
        [(typeof(EventCommonSettingsData), nameof(EventCommonSettingsData.DialogSettingButton3))] = DslUtil.ReadButtonEventSetting,
        [(typeof(CommonMultiPlayInfoData), nameof(CommonMultiPlayInfoData.ChapterID))] = DslUtil.ReadChapterForm,
        [(typeof(CommonRiftInfo), nameof(CommonRiftInfo.ChapterID))] = DslUtil.ReadChapterForm,
        [(typeof(CommonRiftInfo), nameof(CommonRiftInfo.RewardView))] = DslUtil.ReadViewForm,
        [(typeof(AdData), nameof(AdData.ClearAdRewardView))] = DslUtil.ReadViewForm,
        [(typeof(EquipmentSlotUnlockLvSettingData), nameof(EquipmentSlotUnlockLvSettingData.UnlockLevels))] = DslUtil.ReadUnlockLevels,
        [(typeof(EquipmentData), nameof(EquipmentData.Transcendence_1))] = DslUtil.ReadTranscendenceValue,
        [(typeof(EquipmentData), nameof(EquipmentData.Transcendence_2))] = DslUtil.ReadTranscendenceValue,
        [(typeof(EquipmentData), nameof(EquipmentData.Transcendence_3))] = DslUtil.ReadTranscendenceValue,
        [(typeof(EquipmentData), nameof(EquipmentData.Transcendence_4))] = DslUtil.ReadTranscendenceValue,
        [(typeof(EquipmentData), nameof(EquipmentData.Transcendence_5))] = DslUtil.ReadTranscendenceValue,
        [(typeof(MissionStepData), nameof(MissionStepData.Identity))] = DslUtil.ReadMissionIdentity,
        [(typeof(MissionData), nameof(MissionData.Reset))] = reset => ResetRules.GetNextReset(reset, default),
        [(typeof(AdData), nameof(AdData.Reset))] = reset => ResetRules.GetNextReset(reset, default),
        [(typeof(ChapterRewardData), nameof(ChapterRewardData.Exp))] = DslUtil.ReadChapterExp,
        [(typeof(ReviewPopupSettingData), nameof(ReviewPopupSettingData.Condition))] = DslUtil.ReadReviewPopupConditions,
        [(typeof(MissionStepData), nameof(MissionStepData.Open_Condition))] = DslUtil.ReadOpenCondition,
        [(typeof(ShopSettingData), nameof(ShopSettingData.Condition))] = condition =>
            DslUtil.ReadSaleCondition(condition) ?? throw new FormatException($"\"{condition}\" is no condition such as 유저레벨:8; \"-1\" asks for nothing"),
        [(typeof(CharacterDeckListData), nameof(CharacterDeckListData.GradeChangeLevel))] = levels =>
            GradeLevels().IsMatch(levels) ? levels : throw new FormatException($"\"{levels}\" is no list of levels such as 레벨(5):레벨(10)"),
    };

    public static void ColumnsAndKeywords(Content content)
    {
        foreach (var sheet in content.Tables)
        {
            if (sheet.Class is null)
            {
                content.Report(sheet.Rows[0], $"no table of the game reads a sheet named {sheet.Name}");
                continue;
            }
            foreach (var cell in sheet.Rows.SelectMany(r => r.Cells).Where(c => !Sheets.OwnColumns.Contains(c.Column)))
                if (sheet.Class.Problem(cell) is { } problem) content.Report(cell, problem);
            foreach (var (column, takes) in sheet.Class.Needed)
                foreach (var row in sheet.Rows.Where(r => !r.Cells.Any(c => c.Column.Equals(column, StringComparison.OrdinalIgnoreCase)))) content.Report(row, $"{column} is left out: it takes {takes}");
        }
    }

    public static void Formats(Content content)
    {
        foreach (var ((type, column), read) in Readers)
            foreach (var cell in content.Rows(type).Select(r => r.Cell(column)).OfType<SourceCell>().Where(c => c.Text is not ("" or "-1")))
                Try(content, cell, read);
    }

    /// <summary>What the cell says; none, and a finding, when it cannot be read.</summary>
    public static T? Try<T>(Content content, SourceCell cell, Func<string, T> read) where T : class?
    {
        try
        {
            var value = read(cell.Text);
            if (Grammar.Problem(cell.Text, read.Method.Name) is { } problem) content.Report(cell, problem);
            return value;
        }
        catch (Exception e) when (e is DslUtil.DslException or ArgumentException or FormatException or OverflowException)
        {
            content.Report(cell, e.Message);
            return null;
        }
    }

    /// <summary>Only the first row of an id is found by it.</summary>
    public static void RepeatedIds(Content content)
    {
        foreach (var table in content.Tables.Where(t => t.Class is { IsKeyed: true }).GroupBy(t => t.Class!.Table))
            foreach (var row in table.SelectMany(s => s.Rows).Where(r => r.Cell("Id") is not null).GroupBy(r => r["Id"]).SelectMany(same => same.Skip(1)))
                content.Report(row.Cell("Id")!, $"there is another row with the id \"{row["Id"]}\"");
        foreach (var text in content.TextRows.GroupBy(r => r["Id"]).SelectMany(same => same.Skip(1)))
            content.Report(text.Cell("Id")!, $"\"{text["Id"]}\" has a text already");
    }

    [GeneratedRegex(@"^레벨\(\d+\)(:레벨\(\d+\))*$")] private static partial Regex GradeLevels();
}

using System.ComponentModel;
using System.Text.Json.Serialization;

namespace Vantor.Model;

public sealed class ChapterCommonInfoData
{
    public int Id { get; set; }
    public bool isHide { get; set; }
    /// <summary>One chapter at several grades of difficulty.</summary>
    [Takes(1)] public int ChapterGroup { get; set; }
    /// <summary>The grade inside the group, from 0.</summary>
    public int NightmareGrade { get; set; }
    [Keyword] public ChapterType ChapterState { get; set; }
    /// <summary>Read by <see cref="DslUtil.ParseOpenCondition"/>.</summary>
    [Written(nameof(DslUtil.ReadOpenCondition), OrNone = true)] public string Open_Condition { get; set; } = "";
    [TextKey] public string Chapter_Name { get; set; } = "";
    [Written(nameof(DslUtil.ReadStageSet))] public string StageSet_Prob { get; set; } = "";
    /// <summary>Read by <see cref="DslUtil.ParseYamlStageRewardInfo"/>.</summary>
    [Written(nameof(DslUtil.ReadStageRewardInfo))] public string RewardInfo { get; set; } = "";
    public int Stamina { get; set; }
    /// <summary>Plays allowed in a reset period; 0 or less for no limit.</summary>
    [Takes(0, OrNone = true)] public int PlayCount { get; set; }
    /// <summary>Names the chapter's title picture and its battle background.</summary>
    public string Image { get; set; } = "";
    /// <summary>Which of that place's pictures lies behind the road: Chapter, Normal or Elite.</summary>
    public string Place { get; set; } = "Chapter";
    /// <summary>Who waits at the end, as the page before the run shows it.</summary>
    [Names(typeof(MonsterData), OrNone = true)] public string Boss { get; set; } = "";
    /// <summary>Read by <see cref="DslUtil.ParseYamlStageSettingOptions"/>.</summary>
    [Written(nameof(DslUtil.ReadStageSettingOptions))] public string StageSettingOptions { get; set; } = "";
    /// <summary>Read by <see cref="DslUtil.ParseYamlChapterOptionInfo"/>.</summary>
    [Written(nameof(DslUtil.ReadChapterOptionInfo))] public string ChapterOptionInfo { get; set; } = "";
    [TextKey] public string NightmareInfoString { get; set; } = "";
    [TextKey(OrNone = true)] public string Event_string { get; set; } = "";
    [Keyword] public ChapterResetType ResetType { get; set; }
}

public enum ChapterType
{
    [Description("싱글")] Single,
    [Description("멀티")] Multi,
    [Description("튜토리얼")] Tutorial,
    [Description("이벤트")] Event,
}

/// <summary>When the count of plays starts again: with the chapter's open window, or each day.</summary>
public enum ChapterResetType
{
    [Description("없음")] None,
    [Description("일간")] Daily,
}

[Table("Chapter_CommonSetting_.*.json")]
public sealed class TableChapterCommon : BaseTableDic<int, ChapterCommonInfoData>
{
    public ChapterCommonInfoData? GetRandomChapterCommon() => Pick(data);

    public StageRewardInfoParseData? GetRewardInfo(int id) =>
        GetData(id) is { } chapter ? DslUtil.ParseYamlStageRewardInfo(chapter.RewardInfo) : null;

    public StageSettingOptionsParseData? GetEventEliteSettingNumber(int id) =>
        GetData(id) is { } chapter ? DslUtil.ParseYamlStageSettingOptions(chapter.StageSettingOptions) : null;

    public ChapterCommonInfoData? GetNightmareChapter(int chapterGroup, int nightmareGrade)
    {
        var chapter = data.Find(row =>
            row.ChapterGroup == chapterGroup
            && row.NightmareGrade == nightmareGrade
            && row.ChapterState is ChapterType.Single or ChapterType.Tutorial);
        return Found(chapter, $"{chapterGroup} {nightmareGrade}");
    }

    /// <summary>The hardest chapter of a group that players can see.</summary>
    public ChapterCommonInfoData? GetMaxNightmareInfo(int chapterGroup) => data
        .Where(row => row.ChapterGroup == chapterGroup && row.ChapterState != ChapterType.Multi && !row.isHide)
        .MaxBy(row => row.NightmareGrade);

    public List<ChapterCommonInfoData> GetChapterListByType(ChapterType type, bool isHideCheat) =>
        data.FindAll(row => row.ChapterState == type && !(isHideCheat && row.isHide));

    public List<ChapterCommonInfoData> GetEventChapterList() => GetChapterListByType(ChapterType.Event, true);
}

public sealed class ChapterRewardData
{
    [JsonIgnore] public int Id => ChapterID;
    [Names(typeof(ChapterCommonInfoData))] public int ChapterID { get; set; }
    [Written(nameof(DslUtil.ReadChapterExp))] public string Exp { get; set; } = "";
    // The views are what the client shows; the others are what the server gives.
    [ItemsShown(nameof(firstclear_reward))] public string firstclear_reward_view { get; set; } = "";
    [Items] public string firstclear_reward { get; set; } = "";
    [ItemsShown(nameof(clear_reward), OrNone = true)] public string clear_reward_view { get; set; } = "";
    [Items] public string clear_reward { get; set; } = "";
    [Items] public string gameover_reward { get; set; } = "";
    [Names(typeof(AdData), Kind = "챕터클리어")] public string AD_ID { get; set; } = "";
}

[Table("Chapter_Reward.json")]
public sealed class TableChapterReward : BaseTableDic<int, ChapterRewardData>;

/// <summary>A grade of the race.</summary>
public sealed class CommonRiftInfo
{
    public int Grade { get; set; }
    [Takes(1)] public string Exp { get; set; } = "";
    /// <summary>How many points the grade holds. Pages have room for five stars.</summary>
    [Takes(1, 5)] public int NextPoint { get; set; }
    [Takes(1)] public int PlayTime { get; set; }
    /// <summary>Chapter form: what is played at this grade.</summary>
    [Written(nameof(DslUtil.ReadChapterForm))] public string ChapterID { get; set; } = "";
    [ItemsShown] public string RewardView { get; set; } = "";
    public string RewardProbNumber { get; set; } = "";
    [Names(typeof(AdData), Kind = "챕터클리어")] public string AD_ID { get; set; } = "";

    public int GetDefaultChapterID() => DslUtil.ParseChapterForm(ChapterID).FirstOrDefault()?.chapterID ?? 0;
}

[Table("Common_Rift_Info.json")]
public sealed class TableCommonRiftInfo : BaseTable<CommonRiftInfo>
{
    public CommonRiftInfo? Get(int grade) => data.Find(row => row.Grade == grade);

    public CommonRiftInfo? GetByChpaterID(int chapterID) =>
        data.Find(row => DslUtil.ParseChapterForm(row.ChapterID).Exists(form => form.chapterID == chapterID));
}

/// <summary>A line of a finished run's score.</summary>
public sealed class ScoreInfoData
{
    /// <summary>A value of Define.ScoreInfoEnum.</summary>
    public int Id { get; set; }
    [TextKey] public string StringKey { get; set; } = "";
    /// <summary>The points that one of them brings.</summary>
    [Takes(0)] public string Value { get; set; } = "";
}

[Table("ScoreInfo.json")]
public sealed class TableScoreInfo : BaseTableDic<int, ScoreInfoData>
{
    public string? GetScoreInfoStringKey(int key) => GetData(key)?.StringKey;
}

/// <summary>A stage with a story and up to three choices.</summary>
public class EventCommonSettingsData
{
    public string Id { get; set; } = "";
    [Keyword] public EventPositiveType Positive { get; set; }
    [Keyword] public EventSequenceType EventType { get; set; }
    /// <summary>Read by <see cref="DslUtil.ParseButtonEventSetting"/>.</summary>
    [Written(nameof(DslUtil.ReadButtonEventSetting))] public string DialogSettingButton1 { get; set; } = "";
    [Written(nameof(DslUtil.ReadButtonEventSetting), OrNone = true)] public string DialogSettingButton2 { get; set; } = "";
    [Written(nameof(DslUtil.ReadButtonEventSetting), OrNone = true)] public string DialogSettingButton3 { get; set; } = "";
    [TextKey] public string EventTitle { get; set; } = "";
    [TextKey] public string EventDesc { get; set; } = "";
    public string Image { get; set; } = "";
}

/// <summary>An event stage as it is played; a slot without a choice is empty.</summary>
public sealed class EventInfo : EventCommonSettingsData
{
    public EventButtonSettingParseData?[] DialogSettingButton { get; set; } = new EventButtonSettingParseData?[3];
}

public enum EventPositiveType
{
    [Description("긍정")] Positive,
    [Description("부정")] Negative,
    [Description("중립")] Netural,
}

public enum EventSequenceType
{
    [Description("다이얼로그")] Dialog,
    [Description("특수")] Special,
}

[Table("Event.json")]
public sealed class TableEventSetting : BaseTableDic<string, EventCommonSettingsData>;

/// <summary>Whether a word of the stories does something or asks for something.</summary>
public sealed class EventFunctionSettingsData
{
    public string Id { get; set; } = "";
    [Keyword] public SettingCondition Setting { get; set; }
}

public enum SettingCondition
{
    [Description("기능")] Function,
    [Description("조건")] Conditoin,
}

[Table("EventTypeSetting.json")]
public sealed class TableFunctionSetting : BaseTableDic<string, EventFunctionSettingsData>;

using System.ComponentModel;
using System.Text.Json.Serialization;

namespace Vantor.Model;

public sealed class MissionData
{
    [Names(typeof(MissionStepData))] public string Id { get; set; } = "";
    [Keyword] public MissionCategoryType Category { get; set; }
    public string Reset { get; set; } = "없음";
    public DateTime StartTime { get; set; } = DateTime.MinValue;
    public DateTime EndTime { get; set; } = DateTime.MaxValue;
    /// <summary>The player level from which it is listed.</summary>
    [Names(typeof(UserLevelData), nameof(UserLevelData.Level))] public int UnlockUserLevel { get; set; }
    /// <summary>The live event that it belongs to.</summary>
    [Names(typeof(GameEventData), OrNone = true)] public string GameEventId { get; set; } = "";

    /// <summary>The mission as a player meets it who has done nothing for it.</summary>
    public UserMission ToUserMission() => new() { Case = Id, State = MissionStateType.InProgress };
}

public enum MissionCategoryType
{
    [Description("없음")] None,
    [Description("일일미션")] Daily,
    [Description("일일미션포인트")] DailyPoint,
    [Description("주간미션")] Weekly,
    [Description("주간미션포인트")] WeeklyPoint,
    [Description("시즌미션")] Season,
    [Description("캐릭터미션")] Character,
    [Description("스팟미션")] Spot,
    [Description("가이드미션")] Guide,
    [Description("업적")] Achieve,
    [Description("게임이벤트미션")] GameEvent,
}

public enum MissionStateType
{
    [Description("완료")] Completed,
    /// <summary>Its reward can be taken.</summary>
    [Description("완료가능")] Completeable,
    [Description("진행중")] InProgress,
}

/// <summary>The screen that a button leads to.</summary>
public enum MissionMoveType
{
    [Description("미출력")] None,
    [Description("싱글모드_로비")] Scene_Single,
    [Description("멀티모드_로비")] Scene_Multi,
    [Description("캐릭터씬")] Scene_Char,
    [Description("작업실")] Scene_WorkShop,
    [Description("제작소")] Scene_Craft,
    [Description("상점")] Scene_Shop,
    [Description("배틀패스 팝업 출력")] Popup_BattlePass,
    [Description("이벤트모드_로비")] Scene_Event,
    [Description("인벤토리")] Scene_Inventory,
    [Description("메일")] Scene_Mail,
    [Description("미션")] Scene_Mission,
    [Description("이벤트미션")] Scene_SpecialMission,
    [Description("게임히스토리")] Scene_History,
    [Description("출석부")] Scene_Attendance,
    [Description("도감")] Scene_Dictionary,
    [Description("랭킹")] Scene_Ranking,
    [Description("유저정보")] Scene_PlayerInfo,
    [Description("일일선물")] Daily_Gift,
    [Description("패키지상점")] Scene_PackageShop,
}

/// <summary>Missions by id. Those that only their steps name are found by key, but are not among the rows.</summary>
[Table("Mission_.*.json")]
public sealed class TableMission : BaseTableDic<string, MissionData>
{
    public List<MissionData> GetMissionDatasByCategory(MissionCategoryType category) =>
        data.FindAll(row => row.Category == category);

    /// <summary>Gives every step a mission. Character missions have no rows of their own.</summary>
    internal void AddMissing(List<MissionStepData> steps)
    {
        foreach (var step in steps) dic.TryAdd(step.Id, new() { Id = step.Id, Category = step.Category });
    }
}

/// <summary>One step of a mission: what to reach, and what for.</summary>
public sealed class MissionStepData
{
    /// <summary>The mission.</summary>
    public string Id { get; set; } = "";
    public int Step { get; set; } = 1;
    [TextKey] public string Name { get; set; } = "";
    [TextKey] public string Desc { get; set; } = "";
    [JsonConverter(typeof(JsonEnumNameConverter<MissionContinuousType>))] public MissionContinuousType Continuous { get; set; }
    [Keyword, Names(typeof(StatisticData), nameof(StatisticData.Type))] public StatisticType Goal { get; set; }
    [Keyword] public MissionCategoryType Category { get; set; }
    [Written(nameof(DslUtil.ReadOpenCondition), OrNone = true)] public string Open_Condition { get; set; } = "";
    [Takes(1)] public int GoalCount { get; set; }
    /// <summary>The card, snack or skin that counts; read by <see cref="DslUtil.ParseMissionIdentity"/>.</summary>
    [Written(nameof(DslUtil.ReadMissionIdentity), OrNone = true)] public string Identity { get; set; } = "";
    [Items] public string Reward { get; set; } = "";
    public int CompletePoint { get; set; }
    /// <summary>Such a goal is reached or not; its progress is shown as 0 or 1.</summary>
    public bool C_value { get; set; }
    [Keyword] public MissionMoveType Move { get; set; }
}

public enum MissionContinuousType { None, Equal, Always }

[Table("MissionStep_.*.json")]
public sealed class TableMissionStep : BaseTable<MissionStepData>
{
    private readonly Dictionary<string, List<MissionStepData>> _steps = [];

    public MissionStepData? Get(string id, int step) => _steps.GetValueOrDefault(id)?.Find(row => row.Step == step);
    public List<MissionStepData> GetMissionSteps(string id) => [.. _steps.GetValueOrDefault(id, [])];
    public MissionStepData? GetLast(string id) => _steps.GetValueOrDefault(id)?[^1];

    protected override void OnLoad(List<MissionStepData> rows, string fileKey)
    {
        foreach (var mission in rows.GroupBy(row => row.Id))
        {
            var all = _steps.GetValueOrDefault(mission.Key, []).Concat(mission);
            _steps[mission.Key] = [.. all.OrderBy(row => row.Step)];
        }
    }
}

[Table("CharacterMission[_0-9]*.json")]
public sealed class TableCharMissionStep : BaseTable<MissionStepData>;

/// <summary>A sheet of seven daily rewards, from its start up to, not including, its end.</summary>
public sealed class AttendanceData
{
    public int Id { get; set; }
    public DateTime Start { get; set; }
    public DateTime End { get; set; }
    [Items] public string Reward_1 { get; set; } = "";
    [Items] public string Reward_2 { get; set; } = "";
    [Items] public string Reward_3 { get; set; } = "";
    [Items] public string Reward_4 { get; set; } = "";
    [Items] public string Reward_5 { get; set; } = "";
    [Items] public string Reward_6 { get; set; } = "";
    [Items] public string Reward_7 { get; set; } = "";

    /// <summary>The reward cells of day 1 to 7.</summary>
    [JsonIgnore] public string[] Rewards => [Reward_1, Reward_2, Reward_3, Reward_4, Reward_5, Reward_6, Reward_7];
}

[Table("Attendance.json")]
public sealed class TableAttendance : BaseTableDic<int, AttendanceData>
{
    public AttendanceData? Get(DateTime time) => data.Find(row => row.Start <= time && time < row.End);
}

public sealed class BattlePassSettingData
{
    public int Id { get; set; }
    /// <summary>The group of its reward rows.</summary>
    [Names(typeof(BattlePassRewardData), nameof(BattlePassRewardData.PassGroupId))] public int BattlePassRewardId { get; set; }
    public DateTime PassStartTime { get; set; }
    public DateTime PassEndTime { get; set; }
    public int RepeatMax { get; set; }
    /// <summary>The most experience of one day.</summary>
    [Takes(1)] public int DailyLimit { get; set; }
}

[Table("BattlePassSetting.json")]
public sealed class TableBattlePassSetting : BaseTableDic<int, BattlePassSettingData>;

public sealed class BattlePassRewardData
{
    public int PassGroupId { get; set; }
    public int Level { get; set; }
    /// <summary>The experience from this level to the next.</summary>
    [Takes(1)] public int Exp { get; set; }
    [Items] public string PaidReward { get; set; } = "";
    [Items(OrNone = true)] public string FreeReward { get; set; } = "-1";
    /// <summary>Cash for the level.</summary>
    public int Price { get; set; }
    [Takes(0, 1)] public int Focus { get; set; }
    /// <summary>Its place in the showcase of the paid pass; -1 for none.</summary>
    [Takes(0, OrNone = true)] public int BuyPopup { get; set; }
}

[Table("BattlePassReward.json")]
public sealed class TableBattlePassReward : BaseTable<BattlePassRewardData>
{
    public List<BattlePassRewardData> GetBattlePassRewardList(int groupId) =>
        [.. data.Where(row => row.PassGroupId == groupId).OrderBy(row => row.Level)];
}

public sealed class BattlePassScoreData
{
    /// <summary>The keyword of a <see cref="BattlePassScoreType"/>.</summary>
    public string Id { get; set; } = "";
    [Takes(1)] public int exp { get; set; }
}

public enum BattlePassScoreType
{
    [Description("싱글_스테이지_클리어")] SIngleStageClear,
    [Description("멀티_스테이지_클리어")] MultiStageClear,
    [Description("싱글_챕터_클리어")] SIngleChapterClear,
    [Description("멀티_챕터_클리어")] MultiChapterClear,
    [Description("방탈출_레벨업")] MultiGradeUp,
}

[Table("BattlePassScore.json")]
public sealed class TableBattlePassScore : BaseTableDic<string, BattlePassScoreData>
{
    public int GetBattlePassScoreData(BattlePassScoreType type) => GetData(EnumUtil.GetDescription(type) ?? "")?.exp ?? -1;
}

/// <summary>The least experience of a player who takes the paid pass on that day of the season, from 1.</summary>
public sealed class BattlePassBoostSettingData
{
    [JsonIgnore] public int Id => day;
    public int day { get; set; }
    public int value { get; set; }
}

[Table("BattlePassBoostSetting.json")]
public sealed class TableBattlePassBoostSetting : BaseTableDic<int, BattlePassBoostSettingData>;

using System.ComponentModel;
using System.Text.Json.Serialization;

namespace Vantor.Model;

public sealed class GlobalData
{
    public int Id { get; set; }
    [Takes(0, OrNone = true)] public int Value { get; set; }
}

/// <summary>The numbers that the game's rules share.</summary>
public enum Global_Data
{
    BEGIN_GLOBAL_DATA,
    FIRST_CHAPTER_ENTER_GOLD,
    GAMESTART_GOLD,
    MAX_STAMINA_VALUE,
    /// <summary>Stamina recovers by itself up to here.</summary>
    AUTO_FULL_STAMINA_VALUE,
    /// <summary>Seconds a step.</summary>
    STAMINA_RECOVERY_TIME,
    STAMINA_RECOVERY_VALUE,
    NICKNAME_CHANGE_PRICE,
    LOAD_AD_FAIL_SKIP_IOS,
    SNS_SHARE_REWARD,
    /// <summary>1: the lobby opens the live events by itself.</summary>
    FORCE_POPUP_OPEN,
    EMAIL_LOGIN_ONOFF,
    /// <summary>Seconds without a spot offer after the video of one was left early.</summary>
    SPOT_AD_POPUP_DELAY,
    /// <summary>Seconds without a spot offer after one was shown.</summary>
    SPOT_AD_POPUP_COOLTIME,
    SPOT_AD_POPUP_COUNT,
    MAIL_EXPIRE_SECONDS,
    /// <summary>1: the next attendance reward can be taken early for an ad; -1: it cannot.</summary>
    ATTENDANCE_AD_ACTIVE,
    /// <summary>Percent of a race's stages to pass for the game-over rewards.</summary>
    GAMEOVER_REWARD_STANDARD,
    /// <summary>When no ad can be loaded, 1 grants its reward anyway; -1 says so.</summary>
    LOAD_AD_FAIL_SKIP_ANDROID,
    END_GLOBAL_DATA,
}

[Table("GlobalData.json")]
public sealed class TableGlobalData : BaseTableDic<int, GlobalData>
{
    /// <summary>The value; -1 when the table lacks it.</summary>
    public int GetGlobalDataValue(Global_Data key) => GetData((int)key)?.Value ?? -1;
}

public sealed class KeyValueData
{
    public string Id { get; set; } = "";
    public string Value { get; set; } = "";
}

[Table("KeyValueData.json")]
public sealed class TableKeyValueData : BaseTableDic<string, KeyValueData>
{
    public string? GetValue(string key) => GetData(key)?.Value;
    public int GetIntValue(string key) => DslUtil.Number(GetValue(key));
}

public sealed class LobbyInfoData
{
    /// <summary>The room, a value of Define.LobbyState.</summary>
    public int Id { get; set; }
    [TextKey] public string NameString { get; set; } = "";
    /// <summary>Shown while the room is locked; {0} is the level.</summary>
    [TextKey] public string UnlockString { get; set; } = "";
    [Names(typeof(UserLevelData), nameof(UserLevelData.Level))] public int UnlockLevel { get; set; }
}

[Table("Lobby_Info.json")]
public sealed class TableLobbyInfo : BaseTableDic<int, LobbyInfoData>;

public sealed class LocalPushData
{
    [Keyword] public LocalPushType Id { get; set; }
    [TextKey] public string Title { get; set; } = "";
    [TextKey] public string Desc { get; set; } = "";
    public bool IsUsing { get; set; }
}

public enum LocalPushType
{
    [Description("출석부")] Attendance,
    [Description("일일보상")] DailyAd,
    [Description("접속유도")] ReconnectGuide,
}

[Table("LocalPush*.json")]
public sealed class TableLocalPush : BaseTableDic<LocalPushType, LocalPushData>;

/// <summary>How far the interface stays away from the edges on a screen of exactly this size.</summary>
public sealed class NotchMarginData
{
    public int width { get; set; }
    public int height { get; set; }
    /// <summary>Elements choose one of the two margins.</summary>
    public int margin1 { get; set; }
    public int margin2 { get; set; }
}

[Table("NotchMargin.json")]
public sealed class TableNotchMargin : BaseTable<NotchMarginData>
{
    public NotchMarginData? GetNotchMarginData(int width, int height) =>
        data.Find(row => row.width == width && row.height == height);
}

/// <summary>A finger that points new players at something.</summary>
public sealed class FingerFocusData
{
    public int Id { get; set; }
    /// <summary>Which of the finger's pictures, from 1.</summary>
    [Takes(1)] public int FingerType { get; set; }
    /// <summary>Shown up to this player level.</summary>
    [Takes(1)] public int LevelLimit { get; set; }
    [Takes(int.MinValue)] public int OffsetX { get; set; }
    [Takes(int.MinValue)] public int OffsetY { get; set; }
    /// <summary>In percent.</summary>
    [Takes(1)] public int Scale { get; set; }

    [JsonIgnore] public FingerFocusType FocusType => (FingerFocusType)Id;
}

public enum FingerFocusType
{
    Stage_Select = 1,
    Chapter_Select,
    Turn_End,
    GuideMission_Select,
    Chapter_Select_Popup,
}

[Table("FingerFocus.json")]
public sealed class TableFingerFocus : BaseTableDic<int, FingerFocusData>;

/// <summary>A tip on a loading screen.</summary>
public sealed class GapGuideData
{
    public string Id { get; set; } = "";
    [TextKey] public string Message { get; set; } = "";
    public int Level { get; set; }
    [Keyword] public GapGuideType ViewType { get; set; }
}

public enum GapGuideType
{
    [Description("전체")] All,
    [Description("싱글")] Single,
    [Description("멀티")] Multi,
}

[Table("GapGuide.json")]
public sealed class TableGapGuide : BaseTable<GapGuideData>
{
    /// <summary>Any tip that fits; none comes again before all others were told.</summary>
    /// <param name="told">ids of the tips of this round, the newest at the end; the answer is added</param>
    public GapGuideData? GetRandomData(int level, GapGuideType type, List<string> told)
    {
        var fitting = data.FindAll(row => row.Level <= level && (row.ViewType == GapGuideType.All || row.ViewType == type));
        bool isRoundOver = fitting.TrueForAll(row => told.Contains(row.Id));
        if (isRoundOver && told.Count > 0) told.RemoveRange(0, told.Count - 1);   // the newest does not come twice in a row

        var tip = Pick(fitting.FindAll(row => !told.Contains(row.Id))) ?? Pick(fitting);
        if (tip != null) told.Add(tip.Id);
        return tip;
    }
}

public sealed class TutorialData
{
    public int Id { get; set; }
    public string Prefab { get; set; } = "";
}

[Table("Tutorial.json")]
public sealed class TableTutorial : BaseTableDic<int, TutorialData>;

public sealed class TutorialUnlockData
{
    /// <summary>The tutorial's number.</summary>
    public string Id { get; set; } = "";
    public bool Unlock { get; set; }
}

[Table("Tutorial_Unlock.json")]
public sealed class TableTutorialUnlock : BaseTable<TutorialUnlockData>
{
    public bool GetTutorialUnlock(string id) => data.Find(row => row.Id == id)?.Unlock ?? false;
}

public sealed class MegaphoneData
{
    [Keyword] public MegaphoneType Id { get; set; }
    public bool IsUsing { get; set; }
}

/// <summary>What is announced to everybody.</summary>
public enum MegaphoneType
{
    [Description("장비획득")] Equipment_Get,
    [Description("시즌모드 등급")] MultiplayGrade,
    [Description("장비초월")] Equipment_Transcendence,
    [Description("이벤트모드 클리어")] EventMode_Clear,
}

[Table("Megaphone.json")]
public sealed class TableMegaphone : BaseTableDic<MegaphoneType, MegaphoneData>
{
    public bool CheckUsing(MegaphoneType type) => GetData(type)?.IsUsing ?? true;
}

public sealed class StatisticData
{
    public int Id { get; set; }
    [Keyword] public StatisticType Type { get; set; }
    [Keyword] public StatisticRecordType RecordType { get; set; }
    [Keyword] public StatisticUpdateType UpdateType { get; set; }
}

/// <summary>
/// What missions count. Only what has a row in the Statistic table is counted, so no mission may ask for another.
/// </summary>
public enum StatisticType
{
    [Description("로그인")] Login = 1,
    [Description("플레이")] Play,
    [Description("스테이지클리어")] StageClear,
    [Description("챕터클리어")] ChapterClear,
    [Description("장비강화")] EquipReinforce,
    [Description("장비초월")] EquipTranscendence,
    [Description("장비보석")] EquipGemMount,
    [Description("장비장착")] EquipSet,
    [Description("장비분해")] EquipRecycle,
    [Description("최고점수")] MaximumScore,
    [Description("누적점수")] StackedScore,
    [Description("처치")] Kill,
    [Description("아이템획득")] ItemGain,
    [Description("장비획득")] EquipGain,
    [Description("누적데미지")] StackedDamage,
    [Description("최고데미지")] MaximumDamage,
    [Description("미션완료")] MissionComplete,
    [Description("미션완료개수")] MissionCompleteCount,
    [Description("광고시청")] Ad,
    [Description("제작")] Craft,
    [Description("캐릭터스킨구매")] CharacterSkinBuy,
    [Description("캐릭터레벨업")] CharacterLevelUp,
    [Description("캐릭터레벨도달")] CharacterLevel,
    [Description("스낵획득")] SnackGain,
    [Description("카드획득")] CardGain,
    [Description("경쟁모드등급")] SeasonGrade,
    [Description("상점구매")] ShopBuy,
    [Description("랭킹")] Ranking,
    [Description("닉네임변경")] NickNameChange,
    [Description("UI입장")] EnterUI,
    [Description("SNS공유")] SnsShare,
    [Description("아이템소모")] ItemConsume,
}

public enum StatisticRecordType
{
    [Description("매번")] Alaways,
    [Description("일일한번")] DailyOnce,
}

/// <summary>How progress counts: added up, the highest, or the lowest (reached at or below the goal).</summary>
public enum StatisticUpdateType
{
    [Description("누적")] Stack,
    [Description("최대")] Max,
    [Description("최소")] Min,
}

[Table("Statistic.json")]
public sealed class TableStatistic : BaseTable<StatisticData>
{
    public StatisticData? Get(StatisticType type) => data.Find(row => row.Type == type);
}

public sealed class ReviewPopupSettingData
{
    public int Id { get; set; }
    public bool ReviewActive { get; set; }
    /// <summary>Read by <see cref="DslUtil.ParseReviewPopupConditions"/>.</summary>
    [Written(nameof(DslUtil.ReadReviewPopupConditions))] public string Condition { get; set; } = "";
    public string iOS { get; set; } = "";
    /// <summary>The page that the popup's button opens.</summary>
    public string Android { get; set; } = "";
    public string LocalSaveKey { get; set; } = "";
}

[Table("ReviewPopup.json")]
public sealed class TableReviewPopupSettingData : BaseTableDic<int, ReviewPopupSettingData>
{
    public ReviewPopupSettingData GetReviewPopupData() => OnlyRow();
}

public sealed class ContentsUnlockData
{
    public int Id { get; set; }
    [Names(typeof(UserLevelData), nameof(UserLevelData.Level))] public int UnlockLevel { get; set; }
}

public static partial class Define
{
    /// <summary>What opens with the player's level.</summary>
    public enum ContentsUnlockType
    {
        Character = 1,
        Inventory,
        Mail,
        NickName,
        Workshop_Enchant,
        TimeReward,
        Shop,
        BattlePass,
        DailyWeeklyMission,
        EventMission,
        MultiMode,
        Workshop_Transcendence,
        Workshop_Recycle,
        Craft,
        Workshop_GemSocket,
        Attendance,
        EventMode,
        GuideMission,
        PackageShop,
    }
}

[Table("ContentsUnlockLevel.json")]
public sealed class TableContentsUnlockLevel : BaseTableDic<int, ContentsUnlockData>
{
    public int GetUnlockLevel(Define.ContentsUnlockType content) => GetData((int)content)?.UnlockLevel ?? 0;
}

public sealed class UserLevelData
{
    public int Level { get; set; }
    /// <summary>The total experience at which this level ends.</summary>
    public int Exp { get; set; }
    [TextKey(OrNone = true)] public string AlertString { get; set; } = "";
    [Keyword] public MissionMoveType Move { get; set; }
}

[Table("UserLevel.json")]
public sealed class TableUserLevel : BaseTable<UserLevelData>
{
    public int GetUserLevel(int exp) => (data.Find(row => row.Exp > exp) ?? data.LastOrDefault())?.Level ?? 1;
    public UserLevelData? GetUserLevelData(int level) => data.Find(row => row.Level == level);
}

/// <summary>A word on cards and snacks that has an explanation. Their Symbol cells list ids, separated by ";".</summary>
public sealed class SymbolData
{
    public string Id { get; set; } = "";
    [TextKey] public string Name { get; set; } = "";
    [TextKey] public string Desc { get; set; } = "";
}

[Table("Symbol.json")]
public sealed class TableSymbol : BaseTableDic<string, SymbolData>
{
    /// <summary>The words of a card's or snack's Symbol cell.</summary>
    public List<SymbolData> Listed(string cell)
    {
        var ids = cell.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        return [.. ids.Select(id => GetData(id)).OfType<SymbolData>()];
    }
}

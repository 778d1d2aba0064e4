using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vantor.Model;

/// <summary>
/// The current run as the server last sent it. Members named Rew... and ReceiveRew... speak of the current stage: what it
/// gives, and what of it was taken.
/// </summary>
public sealed class InGameInfo
{
    public long UserId { get; set; }
    public long GameId { get; set; }
    public Define.GameType GameType { get; set; }
    public Define.GameStateType GameStateType { get; set; }
    public Define.ChapterClearType ClearType { get; set; }
    public int LastDeckIndex { get; set; }
    public List<Skill_UserInfo> UserDeckList { get; set; } = [];
    public ChapterInfo? ChapterInfo { get; set; }
    /// <summary>The pieces whose cards the equipment-card reward offers, by their sequence ids.</summary>
    public long[]? EquipmentCardGet { get; set; }
    public List<CardProbData> ShopCardList { get; set; } = [];

    public List<string> RewCardList { get; set; } = [];
    public bool ReceiveRewCard { get; set; }
    public int RewBadge { get; set; }
    public bool ReceiveRewBadge { get; set; }
    public string? RewInstanceBuffId { get; set; }
    public bool ReceiveRewInstanceBuff { get; set; }
    public bool RewRemoveCard { get; set; }
    public bool ReceiveRewRemoveCard { get; set; }
    public bool RewEquipmentCard { get; set; }
    public bool ReceiveRewEquipmentCard { get; set; }
    public int RewMedicalKit { get; set; }
    public bool ReceiveRewMedicalKit { get; set; }

    public UserCharacter Character { get; set; } = new();
    public List<UserCharacterSkin> CharacterSkins { get; set; } = [];
    public int CurHP { get; set; }
    public int MaxHP { get; set; }
    public int LastInstanceBuffIndex { get; set; }
    /// <summary>The run's snacks, in the server's order.</summary>
    public List<UserInstanceBuffInfo> UserInstanceBuffList { get; set; } = [];
    public bool UseRestingPlace { get; set; }
    /// <summary>The start point (SP) gives a snack and an equipment card before the first stage.</summary>
    public bool GetSPBuff { get; set; }
    public bool GetSPEquipmentCard { get; set; } = true;
    public bool FinishSP { get; set; }
    public bool FirstEquipmentChange { get; set; }
    /// <summary>What the last event result of each kind still offers.</summary>
    public Dictionary<StageEventType, List<JsonElement>> EventParams { get; set; } = [];
    public int FoodGachaCount { get; set; }
    public int FoodRetryCount { get; set; }
    /// <summary>The snack that the food truck holds ready.</summary>
    public string? FoodGachaId { get; set; }
    /// <summary>The currency of a run.</summary>
    public long IngameBadge { get; set; }
    public DateTime ChapterStartTime { get; set; }
    public DateTime ChapterEndTime { get; set; }
    public int ClearTimeSec { get; set; }
    /// <summary>Stage id to the seconds from the start of the run to its end.</summary>
    public Dictionary<int, int> StageClearSecs { get; set; } = [];
    public StageSettingOptionsParseData? StageSettingOption { get; set; }
    /// <summary>The chapter's own rules. An option without an entry does not apply.</summary>
    public Dictionary<ChapterOptionInfoType, int> ChapterOptionInfo { get; set; } = [];
    /// <summary>By <see cref="Define.ScoreInfoEnum"/>.</summary>
    public int[] ScoreInfo { get; set; } = new int[(int)Define.ScoreInfoEnum.END_SCORE_INFO];
    public bool isReconnect { get; set; }
    /// <summary>The choice taken at the current event, -1 for none.</summary>
    public int selectEventButtonIndex { get; set; } = -1;
    /// <summary>For each choice of the current event: already done.</summary>
    public bool[]? finishEvent { get; set; }
    public int RestAreaRemoveCookCount { get; set; }
    public bool isSeasonEquipReinforce { get; set; }

    // What is left, or was used, of a run's offers.
    public int RestartCount { get; set; }
    public int CardRewardSkipCount { get; set; }
    public int RandomBlockChangeCount { get; set; }
    public bool isReceiveCook_byInstanceBuff { get; set; }
    public int StartPointAdBadge { get; set; }
    public int VendingMachineFreeCookCount { get; set; }
    public int RestAreaRecoveryHpCount { get; set; }
    public int EventSkipCount { get; set; }
    public bool ShowAd { get; set; }
    /// <summary>Paid for and still to be used: the game may have been closed in between.</summary>
    public AdRewardType? PaidOffer { get; set; }
    public bool isGetCookTruck { get; set; }

    public int MultiplaySlotIndex { get; set; }
    public int SeasonId { get; set; }
    public int SeasonGrade { get; set; }
    public int SeasonExp { get; set; }
    public string GameRoomId { get; set; } = "";
    public long PlayTime { get; set; }

    /// <summary>Something at the current stage was used or chosen: there is no way back to another stage in its place.</summary>
    [JsonIgnore]
    public bool IsStageBegun =>
        selectEventButtonIndex != -1
        || UseRestingPlace
        || ShowAd
        || FoodGachaCount > 0
        || !string.IsNullOrEmpty(FoodGachaId)
        || RestAreaRemoveCookCount != ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.RestRemoveCookCount);

    // Badges never fall below 0, HP never rise above their maximum.
    public void AddIngameBadge(long amount) => SetIngameBadge(IngameBadge + amount);
    public void SetIngameBadge(long amount) => IngameBadge = Math.Max(0, amount);
    public void AddHp(int amount) => SetHp(CurHP + amount);
    public void SetHp(int amount) => CurHP = Math.Min(amount, MaxHP);
    public void SetMaxHp(int amount) => MaxHP = amount;
}

namespace Vantor.Model;

/// <summary>
/// The player as the server last sent it. Only answers change it, apart from a few display marks. Its lists are found and
/// merged by the methods beside it; what is computed on it lies in the rules.
/// </summary>
public sealed partial class UserInfo
{
    public long UserId { get; set; }
    public int CurrentCharacterId { get; set; }
    /// <summary>The player's level follows from it.</summary>
    public int Exp { get; set; }
    public string NickName { get; set; } = "";
    public List<ChapterClearInfo> ClearChapterList { get; set; } = [];
    public List<UserCharacter> CharacterList { get; set; } = [];
    /// <summary>The skins of all characters, worn or not.</summary>
    public List<UserCharacterSkin> CharacterSkinList { get; set; } = [];
    public List<UserSnackUnlock> SnackUnlockList { get; set; } = [];
    public long Gold { get; set; }
    public long PaidCash { get; set; }
    /// <summary>The part of the premium currency that was not paid for.</summary>
    public long Cash { get; set; }
    /// <summary>As of <see cref="StaminaLastChargeTime"/>; it has grown since.</summary>
    public long Stamina { get; set; }
    public DateTime StaminaLastChargeTime { get; set; }
    public Define.UserState State { get; set; }
    public List<UserEquipmentSlot> EquipmentSlotList { get; set; } = [];
    public List<UserEquipment> UserEquipmentList { get; set; } = [];
    public int LastEquipmentIndex { get; set; }
    /// <summary>Gems, tokens, boxes and materials, one entry a stack.</summary>
    public List<UserItem> UserItemList { get; set; } = [];
    public int InventoryUpgadeCount { get; set; }
    public List<UserCraft> CraftList { get; set; } = [];
    public UserBattlePass? BattlePass { get; set; }
    public List<UserTutorial> TutorialList { get; set; } = [];
    /// <summary>The first change of the name is free.</summary>
    public int NicknameChangeCount { get; set; }
    public List<UserShareReward> UserShareRewardChecks { get; set; } = [];
    public List<UserSpotAdRewrad> UserSpotAdRewards { get; set; } = [];
    public List<UserShopMontylyInfo> UserMonthlyInfo { get; set; } = [];
    public Define.UserState PreviousState { get; set; }
    /// <summary>A new level opened an equipment slot that the equipment page has still to celebrate.</summary>
    public bool EquipmentUnlockPopup { get; set; }
    public bool BattlePassForever { get; set; }
    /// <summary>Ids of items received since the equipment page was last closed; they carry a new mark.</summary>
    public Dictionary<string, bool> EquipmentItemAlert { get; set; } = [];
}

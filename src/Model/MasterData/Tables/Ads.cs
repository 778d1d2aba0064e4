using System.ComponentModel;

namespace Vantor.Model;

/// <summary>An ad that pays for something.</summary>
public sealed class AdData
{
    public string Id { get; set; } = "";
    [Keyword] public AdRewardType RewardType { get; set; }
    public string Reset { get; set; } = "";
    /// <summary>Views until the player's records are reset; -1 for no limit.</summary>
    [Takes(1, OrNone = true)] public int AdvertisePickCount { get; set; }
    /// <summary>What one view gives.</summary>
    [Items(OrNone = true)] public string RewardInfo { get; set; } = "-1";
    public string Prob { get; set; } = "";
    /// <summary>Seconds between two views.</summary>
    public int Delay { get; set; }
    /// <summary>View form of the bonus after a battle; empty for none.</summary>
    [ItemsShown(nameof(RewardInfo), OrNone = true)] public string ClearAdRewardView { get; set; } = "";
}

public enum AdRewardType
{
    [Description("아이템")] Item,
    [Description("가챠")] Gacha,
    [Description("챕터클리어")] ChapterClear,
    [Description("인게임_시작지점뱃지")] InGame_StartBadge,
    [Description("인게임_자판기요리")] InGame_VendingMachineCook,
    [Description("인게임_쉼터추가체력")] InGame_RestRecoveryHp,
    [Description("인게임_이벤트스킵")] InGame_EventSkip,
    [Description("인게임_전투재시작")] InGame_BattleRestart,
    [Description("출석")] Attendance,
    [Description("스페셜깜짝선물")] SpecialSupriseGift,
    [Description("게임오버")] GameOver,
    [Description("스팟광고")] SpotAd,
    [Description("상점구매")] ShopBuy,
}

[Table("Ad.json")]
public sealed class TableAd : BaseTableDic<string, AdData>;

/// <summary>The names under which an ads service knows the game.</summary>
public sealed class AdmobIdData
{
    public string AdmobTestId { get; set; } = "";
    public string AdmobAndroidId { get; set; } = "";
    public string AdmobiOSId { get; set; } = "";
    /// <summary>"-1": every ad pays at once, without a video.</summary>
    public string AdmobAndroidUnitId { get; set; } = "";
    public string AdmobiOSUnitId { get; set; } = "";
}

[Table("AdmobIDs.json")]
public sealed class TableAdmobId : BaseTable<AdmobIdData>
{
    public AdmobIdData Get() => OnlyRow();
}

public sealed class DailyAdRewardData
{
    public int Id { get; set; }
    public string AdId { get; set; } = "";
}

[Table("DailyAdReward.json")]
public sealed class TableDailyAdReward : BaseTableDic<int, DailyAdRewardData>;

/// <summary>An offer that the lobby makes by itself.</summary>
public sealed class SpotAdData
{
    public int Id { get; set; }
    [Keyword] public SpotAdType SpotType { get; set; }
    /// <summary>The day's missions after which it is made.</summary>
    [Takes(1)] public string Value { get; set; } = "";
    /// <summary>The sheet of its rewards; see <see cref="TableSpotAdReward"/>.</summary>
    [NamesSheet("SpotAd_Reward_Prob_")] public string Prob { get; set; } = "";
    [Names(typeof(AdData), Kind = "스팟광고")] public string AdId { get; set; } = "";
}

public enum SpotAdType
{
    [Description("미션클리어카운트")] MissionClearCount,
}

[Table("SpotAd.json")]
public sealed class TableSpotAd : BaseTableDic<int, SpotAdData>;

public sealed class SpotAdRewardData
{
    public int Id { get; set; }
    [Items] public string Reward { get; set; } = "";
    /// <summary>The price for who would rather not watch.</summary>
    [Price] public string Price { get; set; } = "";
    [Takes(1)] public int Prob { get; set; }
}

[Table("SpotAd_Reward_Prob[_0-9]*.json")]
public sealed class TableSpotAdReward : BaseTableListDic<SpotAdRewardData>
{
    public List<SpotAdRewardData>? GetGoldRewardProb(string prob) => GetRowByKey($"SpotAd_Reward_Prob_{prob}");
}

/// <summary>The daily surprise: a row for each view, in their order.</summary>
public sealed class SpecialAdRewardData
{
    public int Id { get; set; }
    [Items] public string RewardInfo { get; set; } = "";
}

[Table("SpecialAdReward.json")]
public sealed class TableSpecialAdRewardData : BaseTable<SpecialAdRewardData>;

/// <summary>An ad offer inside a run.</summary>
public sealed class IngameAdSettingData
{
    public string Id { get; set; } = "";
    /// <summary>Uses in a run, alone and in a race.</summary>
    public int SingleCount { get; set; }
    public int MultiCount { get; set; }
    /// <summary>The price without a video; "-1" for none.</summary>
    [Price(OrNone = true)] public string NeedItem { get; set; } = "-1";
    [Names(typeof(AdData))] public string AdId { get; set; } = "";
    /// <summary>What it gives: badges, or percent of all HP.</summary>
    [Takes(1)] public int Value { get; set; }
}

[Table("Common_Advantage_Setting.json")]
public sealed class TableIngameAdSetting : BaseTableDic<string, IngameAdSettingData>;

public sealed class StaminaData
{
    public string Id { get; set; } = "";
    public string Name { get; set; } = "";
    [Names(typeof(CommonItemData), nameof(CommonItemData.Resource))] public string Resource { get; set; } = "";
    [Price(OrNone = true)] public string Currency { get; set; } = "-1";
    [Items] public string Reward { get; set; } = "";
    [Names(typeof(AdData), Kind = "아이템", OrNone = true)] public string AdId { get; set; } = "-1";
}

[Table("Stamina.json")]
public sealed class TableStamina : BaseTableDic<string, StaminaData>;

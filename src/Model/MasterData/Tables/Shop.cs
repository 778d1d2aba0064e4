using System.ComponentModel;
using System.Text.Json.Serialization;

namespace Vantor.Model;

// The review tables take the place of the others while the store looks at the game.

/// <summary>A tab of the shop.</summary>
public sealed class ShopSettingData
{
    public string Id { get; set; } = "";
    /// <summary>The group of its products, or the sheet of its draws.</summary>
    public string Group { get; set; } = "";
    [Keyword] public ShopCategory Category { get; set; }
    [TextKey] public string TabName { get; set; } = "";
    /// <summary>Read by <see cref="DslUtil.ParseSaleCondition"/>.</summary>
    public string Condition { get; set; } = "";
    /// <summary>The window, both ends included; "-1" for none.</summary>
    [Time(OrNone = true)] public string StartTime { get; set; } = "-1";
    [Time(OrNone = true)] public string EndTime { get; set; } = "-1";
    [NamesFile("views/{0}.xml")] public string Resource { get; set; } = "";
    [TextKey(OrNone = true)] public string ToolTipStr { get; set; } = "";
    [Takes(int.MinValue)] public int Order { get; set; }
}

public enum ShopCategory
{
    [Description("장비가챠")] EquipmentGacha,
    [Description("소모품가챠")] ConsumeGacha,
    [Description("패키지")] Package,
    [Description("스페셜패키지")] SpecialPackage,
    [Description("재화")] Currency,
    [Description("스테미너")] Stanima,
}

[Table("Shop_Setting.json")]
public sealed class TableShopSettingData : ShopSettings;

[Table("Shop_Setting_Review.json")]
public sealed class TableShopSettingReviewData : ShopSettings;

public abstract class ShopSettings : BaseTableDic<string, ShopSettingData>
{
    public List<ShopSettingData> GetSettingDatasByCategory(ShopCategory category) => data.FindAll(row => row.Category == category);
}

public sealed class ShopData
{
    public string Id { get; set; } = "";
    [Names(typeof(ShopSettingData), nameof(ShopSettingData.Group), OrNone = true)] public string Group { get; set; } = "";
    /// <summary>The time of its sale; "-1" or empty for always.</summary>
    [Time(OrNone = true)] public string Start { get; set; } = "-1";
    [Time(OrNone = true)] public string End { get; set; } = "-1";
    [TextKey(OrNone = true)] public string NameString { get; set; } = "";
    public string ResourceSlot { get; set; } = "";
    [Items(OrNone = true)] public string Reward { get; set; } = "-1";
    /// <summary>The price; "-1" when it is not sold for items.</summary>
    [Price(OrNone = true)] public string Currency { get; set; } = "-1";
    /// <summary>The ad that pays for it; "-1" for none.</summary>
    [Names(typeof(AdData), OrNone = true)] public string AdId { get; set; } = "-1";
    /// <summary>-1 for no limit.</summary>
    [Takes(1, OrNone = true)] public int LimitCount { get; set; }
    public int AddAdCount { get; set; }
    /// <summary>How many days a monthly package runs.</summary>
    public int Day { get; set; }
    [Items(OrNone = true)] public string DailyReward { get; set; } = "-1";
    [TextKey(OrNone = true)] public string Efficiency { get; set; } = "";
}

[Table("Shop_Normal[_0-9]*.json")]
public sealed class TableShopData : ShopProducts;

[Table("Shop_NormalReview[_0-9]*.json")]
public sealed class TableShopReviewData : ShopProducts;

public abstract class ShopProducts : BaseTable<ShopData>
{
    public List<ShopData> GetShopData(string group) => data.FindAll(row => row.Group == group);
}

[Table("Shop_Package.json")]
public sealed class TablePackageShopData : ShopPackages;

[Table("Shop_Package_Review.json")]
public sealed class TablePackageShopReviewData : ShopPackages;

public abstract class ShopPackages : BaseTable<ShopData>
{
    public ShopData? GetPackageShopData(string id) => data.Find(row => row.Id == id);
    public ShopData? GetPackageShopData_ByGroup(string group) => data.Find(row => row.Group == group);
}

[Table("Shop_MonthlyPackage.json")]
public sealed class TableMonthlyPackageShopData : BaseTableListDic<ShopData>
{
    public List<ShopData> GetPackageShopData_ByGroup(string group) => GetRows().FindAll(row => row.Group == group);
}

[Table("Shop_battlepass.json")]
public sealed class TableShopBattlePass : BaseTable<ShopData>
{
    public ShopData? GetShopBattlePassData(bool isReview) => Find(isReview ? "배틀패스리뷰" : "배틀패스");
    public ShopData? GetShopBattlePassForeverData(bool isReview) => Find(isReview ? "영구배틀패스리뷰" : "영구배틀패스");
    private ShopData? Find(string id) => data.Find(row => row.Id == id);
}

/// <summary>A way to draw: for an ad, once, or several times.</summary>
public sealed class GachaShopData
{
    public string Id { get; set; } = "";
    [TextKey] public string NameString { get; set; } = "";
    [TextKey(OrNone = true)] public string ButtonName { get; set; } = "";
    [TextKey(OrNone = true)] public string Desc { get; set; } = "";
    [Price(OrNone = true)] public string Currency { get; set; } = "-1";
    [Names(typeof(AdData), Kind = "가챠", OrNone = true)] public string AdId { get; set; } = "-1";
    /// <summary>How many rewards it gives. They lie side by side at the end, and there is room for ten.</summary>
    [Takes(1, 10)] public int Count { get; set; }
    /// <summary>The sheet of its chances; see <see cref="TableRewardProb"/>.</summary>
    [NamesSheet("Reward_Prob_")] public string RewardProb { get; set; } = "";
    public bool Season { get; set; }
    /// <summary>1 lets the player open the box; 0 shows the result at once.</summary>
    [Takes(0, 1)] public int Gacha_SpecialFX { get; set; }
    /// <summary>The grade from which the opening is the rare one.</summary>
    [Takes(0, 5)] public int NeedGrade { get; set; }
    [Takes(1, 3)] public int BoxImage { get; set; }
    public string BoxResource { get; set; } = "";
    /// <summary>What comes for sure after so many draws, see <see cref="TableRewardCeilingData"/>; "-1" for none.</summary>
    [Names(typeof(RewardCeilingData), OrNone = true)] public string CeilingId { get; set; } = "-1";
    /// <summary>How much it counts towards that certain reward.</summary>
    public int CeilingPlusCount { get; set; }
    [NamesFile("art/places/{0}.svg")] public string BgResource { get; set; } = "";
}

[Table("Shop_Gacha_.*.json")]
public sealed class TableGachaShopData : BaseTableListDic<GachaShopData>
{
    public List<GachaShopData>? GetGachaShopData(string sheetName) => GetRowByKey($"Shop_Gacha_{sheetName}");
}

public sealed class CommonRandomboxSettingData
{
    public string ID { get; set; } = "";
    [Keyword] public RandomboxType Type { get; set; }
    [TextKey] public string NameString { get; set; } = "";
    [TextKey] public string DescString { get; set; } = "";
    public string Resources { get; set; } = "";
    public bool IsShowProb { get; set; }
    /// <summary>The sheet of a single box's content; "-1" or empty when its rows stand in <see cref="TableRandombox"/>.</summary>
    [NamesSheet("Reward_Prob_", OrNone = true)] public string RewardProb { get; set; } = "-1";
}

public enum RandomboxType
{
    [Description("단일")] Single,
    [Description("패키징")] Package,
    [Description("선택")] Selection,
}

[Table("Common_Randombox_Setting.json")]
public sealed class TableRandomboxSetting : BaseTableDic<string, CommonRandomboxSettingData>
{
    /// <summary>The content of a box with its weights.</summary>
    public static List<RandomProbData> GetProbData(CommonRandomboxSettingData box)
    {
        if (box.RewardProb is "" or "-1")
        {
            var own = Table.Get<TableRandombox>().GetRandomBoxProbData(box.ID);
            return own.ConvertAll(row => new RandomProbData(row.Prob, row.Reward));
        }

        if (box.Type != RandomboxType.Single) return [];
        var sheet = Table.Get<TableRewardProb>().GetRewardProbData(box.RewardProb) ?? [];
        return sheet.ConvertAll(row => new RandomProbData(row.Prob, row.Reward));
    }
}

public sealed class RandomboxProbData
{
    public string ID { get; set; } = "";
    [Items] public string Reward { get; set; } = "";
    [Takes(1)] public int Prob { get; set; }
}

[Table("Randombox_Prob.json")]
public sealed class TableRandombox : BaseTable<RandomboxProbData>
{
    public List<RandomboxProbData> GetRandomBoxProbData(string randomboxId) => data.FindAll(row => row.ID == randomboxId);
    public List<string> GetRewards(string randomboxId) => GetRandomBoxProbData(randomboxId).ConvertAll(row => row.Reward);
}

public sealed class CommonSelectBoxSettingData
{
    [Names(typeof(SelectBoxProbData), nameof(SelectBoxProbData.ID))] public string ID { get; set; } = "";
    [Keyword] public RandomboxType Type { get; set; }
    [TextKey] public string NameString { get; set; } = "";
    [TextKey] public string DescString { get; set; } = "";
    public string Resources { get; set; } = "";
    /// <summary>How many of its choices the player takes.</summary>
    [Takes(1)] public int SelectCount { get; set; }
}

[Table("Common_SelectBox_Setting.json")]
public sealed class TableSelectBoxSetting : BaseTableDic<string, CommonSelectBoxSettingData>;

public sealed class SelectBoxProbData
{
    public string ID { get; set; } = "";
    public string SelectID { get; set; } = "";
    [Items] public string Reward { get; set; } = "";
}

[Table("SelectBox_Prob.json")]
public sealed class TableSelectBox : BaseTable<SelectBoxProbData>
{
    public List<SelectBoxProbData> GetDatas(string randomboxId)
    {
        var rows = data.FindAll(row => row.ID == randomboxId);
        if (rows.Count == 0) Log.Warning($"SelectBoxProbData ID: {randomboxId} 데이터가 존재하지 않습니다.");
        return rows;
    }

    public List<string> GetRewards(string randomboxId) => [.. data.Where(row => row.ID == randomboxId).Select(row => row.Reward)];
}

/// <summary>The rewards of the days of a purchase event.</summary>
public sealed class PurchaseEventRewardData
{
    /// <summary>The live event.</summary>
    [Names(typeof(GameEventData)), Names(typeof(ShopData))] public string Id { get; set; } = "";
    [Items] public string Reward_1 { get; set; } = "";
    [Items(OrNone = true)] public string Reward_2 { get; set; } = "";
    [Items(OrNone = true)] public string Reward_3 { get; set; } = "";
    [Items(OrNone = true)] public string Reward_4 { get; set; } = "";
    [Items(OrNone = true)] public string Reward_5 { get; set; } = "";
    [Items(OrNone = true)] public string Reward_6 { get; set; } = "";
    [Items(OrNone = true)] public string Reward_7 { get; set; } = "";

    [JsonIgnore] public string[] Rewards => [Reward_1, Reward_2, Reward_3, Reward_4, Reward_5, Reward_6, Reward_7];
}

[Table("PurchaseEventReward.json")]
public sealed class TablePurchaseEventClearReward : BaseTableDic<string, PurchaseEventRewardData>
{
    /// <summary>How many days it has: up to the first one without a reward.</summary>
    public int GetRewardMaxDay(PurchaseEventRewardData row) =>
        row.Rewards.TakeWhile(cell => cell.Length > 0 && DslUtil.ParseItemForm(cell).Count > 0).Count();
}

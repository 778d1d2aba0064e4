/*
 * Describes the workshop's price, chance, crafting, inventory and item sheets, and the lookups on
 * them. Each row class holds the columns of a sheet, and the table class after it names its files
 * in the Table attribute and takes its rows from the base class. The column attributes state which
 * values a sheet may hold, and the lookups do not test them again. A lookup that finds nothing
 * gives null or an empty list, so the caller has to handle that case.
 */
using System.ComponentModel;
using System.Text.Json.Serialization;

namespace Vantor.Model;

/// <summary>The prices of the workshop.</summary>
public sealed class UpgradeMaterialInfoData
{
    public int Id { get; set; }
    [Price] public string GemSettingMaterial { get; set; } = "";
    [Price] public string GemReleaseMaterial { get; set; } = "";
    [Price] public string SocketAddMaterial { get; set; } = "";
    [Price] public string DisassembleMaterial { get; set; } = "";
}

[Table("UpgradeMaterialInfo.json")]
public sealed class TableUpgradeMaterialInfo : BaseTable<UpgradeMaterialInfoData>
{
    /// <summary>
    /// Takes no key: the four prices come from a single row and so cannot differ by grade or item.
    /// </summary>
    public UpgradeMaterialInfoData GetUpgradeMaterialInfo() => OnlyRow();
}

/// <summary>The chance of a new socket, in percent, by the pieces that are offered for it.</summary>
public sealed class SocketPercentSettingData
{
    /// <summary>The number of an <see cref="EquipmentGrade"/>.</summary>
    public int Id { get; set; }
    [Takes(0, 100)] public int Equipment1 { get; set; }
    [Takes(0, 100)] public int Equipment2 { get; set; }
    [Takes(0, 100)] public int Equipment3 { get; set; }
    [Takes(0, 100)] public int Equipment4 { get; set; }
    [Takes(0, 100)] public int Equipment5 { get; set; }
    [Takes(0, 100)] public int Equipment6 { get; set; }
    [Takes(0, 100)] public int Equipment7 { get; set; }
    [Takes(0, 100)] public int Equipment8 { get; set; }
    [Takes(0, 100)] public int Equipment9 { get; set; }
    [Takes(0, 100)] public int Equipment10 { get; set; }

    /// <summary>
    /// Built anew on each read, so changing the list leaves the row as it was. The order is that of
    /// the columns and counts from 0: Equipment1 stands at index 0, Equipment3 at index 2 and
    /// Equipment10 at index 9. It is computed from the ten columns and therefore kept out of the
    /// JSON.
    /// </summary>
    [JsonIgnore]
    public List<int> Percent =>
        [Equipment1, Equipment2, Equipment3, Equipment4, Equipment5, Equipment6, Equipment7, Equipment8, Equipment9, Equipment10];
}

[Table("SocketPercentSetting.json")]
public sealed class TableSocketPercentSettingData : BaseTableDic<int, SocketPercentSettingData>
{
    /// <summary>
    /// A grade without a row gives an empty list and a known one gives ten entries, so check the
    /// count before reading by index.
    /// </summary>
    public List<int> GetSettingData(int grade) => GetData(grade)?.Percent ?? [];
}

public sealed class GemDisassembleData
{
    public int Id { get; set; }
    [Items] public string Reward { get; set; } = "";
}

[Table("GemDisassemble.json")]
public sealed class TableGemDisassemble : BaseTableDic<int, GemDisassembleData>;

public sealed class EquipmentDisassembleProbData
{
    public int Id { get; set; }
    [Items] public string RewardStr { get; set; } = "";
    /// <summary>
    /// A 0 is refused by the content builder; a reward that must not come has to be left out of the
    /// sheet.
    /// </summary>
    [Takes(1)] public int Prob { get; set; }
}

[Table("EquipmentDisassembleProb_.*.json")]
public sealed class TableEquipmentDisassembleProb : BaseTableListDic<EquipmentDisassembleProbData>
{
    /// <summary>
    /// The number picks a whole sheet, not a row: 3 asks for "EquipmentDisassembleProb_3". The
    /// prefix has to stay in step with the file pattern above, and the result can be null.
    /// </summary>
    public List<EquipmentDisassembleProbData>? GetDisassembleData(int prob) => GetRowByKey($"EquipmentDisassembleProb_{prob}");
}

/// <summary>A tab of the crafting screen. It is open from its start to its end, both included.</summary>
public sealed class CraftGroupData
{
    public string GroupId { get; set; } = "";
    /// <summary>
    /// The explicit lower bound allows negative numbers, which the default of 0 and up would
    /// refuse, so a tab can be put before one with order 0.
    /// </summary>
    [Takes(int.MinValue)] public int Order { get; set; }
    /// <summary>
    /// IsOpen does not look at this flag; an event tab opens and closes by its times alone, like
    /// the others.
    /// </summary>
    [Takes(0, 1)] public int IsEvent { get; set; }
    [TextKey] public string Name { get; set; } = "";
    public DateTime? StartTime { get; set; }
    public DateTime? EndTime { get; set; }
}

[Table("Craft_Group.json")]
public sealed class TableCraftGroup : BaseTable<CraftGroupData>
{
    /// <summary>
    /// Finds a tab whether or not it is open now, so a caller that must turn down closed tabs has
    /// to test the times as well.
    /// </summary>
    public CraftGroupData? Get(string id) => data.Find(row => row.GroupId == id);

    /// <summary>
    /// Tabs with the same Order keep their order in the sheet, because OrderBy is stable. Pass a
    /// time of the same zone as the sheet's times, since comparing DateTime values does not convert
    /// between zones.
    /// </summary>
    public List<CraftGroupData> GetGroupList(DateTime now) =>
        [.. data.Where(row => IsOpen(row, now)).OrderBy(row => row.Order)];

    /// <summary>A tab without a start or an end is open on that side.</summary>
    private static bool IsOpen(CraftGroupData tab, DateTime now)
    {
        // Comparing with a null time gives false, so a missing start is never too early and a
        // missing end is never over. Testing for "started" and "not ended" directly would instead
        // close such tabs. Both comparisons are strict: with an end of 10:00 the tab is open at
        // 10:00 and closed one second later.
        bool isTooEarly = tab.StartTime > now;
        bool isOver = tab.EndTime < now;
        return !isTooEarly && !isOver;
    }
}

public sealed class CraftItemData
{
    public string CraftId { get; set; } = "";
    [Names(typeof(CraftGroupData), nameof(CraftGroupData.GroupId))] public string GroupId { get; set; } = "";
    [Takes(int.MinValue)] public int Order { get; set; }
    /// <summary>Crafts in a reset period; -1 for no limit.</summary>
    [Takes(1, OrNone = true)] public int Count { get; set; }
    [Items] public string Reward { get; set; } = "";
    [Price] public string Material { get; set; } = "";
    [Keyword] public EResetType ResetType { get; set; }
}

public enum EResetType
{
    [Description("없음")] NONE,
    [Description("일일")] Daily,
    [Description("주간")] Weekly,
}

[Table("Craft_Item.json")]
public sealed class TableCraftItem : BaseTable<CraftItemData>
{
    /// <summary>
    /// Does not ask whether the group's tab is open. An unknown group gives an empty list.
    /// </summary>
    public List<CraftItemData> CraftItemList_byGroup(string groupId) =>
        [.. data.Where(row => row.GroupId == groupId).OrderBy(row => row.Order)];
}

public sealed class InventoryOptionsData
{
    [Takes(1)] public int InventoryMaxSlotCount { get; set; }
    [Takes(1)] public int InventoryDefaultSlotCount { get; set; }
    /// <summary>What one expansion adds, and its price.</summary>
    [Takes(1)] public int SlotIncreaseCount { get; set; }
    [Price] public string UpgradeMaterial { get; set; } = "";
}

[Table("InventoryOptions.json")]
public sealed class TableInventoryOptions : BaseTable<InventoryOptionsData>
{
    public InventoryOptionsData GetInventoryOptions() => OnlyRow();
}

/// <summary>An item that is neither equipment, gem nor box.</summary>
public sealed class CommonItemData
{
    /// <summary>The number of a <see cref="Define.ITEM_TYPE"/>.</summary>
    public int Type { get; set; }
    public string ID { get; set; } = "";
    [TextKey] public string NameKey { get; set; } = "";
    [TextKey] public string DescKey { get; set; } = "";
    /// <summary>Its icon; the small one adds "_Small".</summary>
    public string Resource { get; set; } = "";
    /// <summary>When it expires, in UTC; empty for never.</summary>
    [Time(OrNone = true)] public string endTime { get; set; } = "";
    [Takes(0, 5)] public int Grade { get; set; }
}

[Table("Common_Item.json")]
public sealed class TableCommonItemInfo : BaseTable<CommonItemData>
{
    /// <summary>
    /// Type and ID must both match, so the same ID may stand under two types.
    /// </summary>
    public CommonItemData? Get(int type, string id) => data.Find(row => row.Type == type && row.ID == id);
    /// <summary>
    /// Gives the first row of the type in sheet order, so it is only unambiguous for a type with a
    /// single item.
    /// </summary>
    public CommonItemData? Get(int type) => data.Find(row => row.Type == type);
}

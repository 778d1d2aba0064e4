using System.ComponentModel;
using System.Numerics;

namespace Vantor.Model;

/// <summary>An amount of one item: a reward, a price, a material, the content of a mail.</summary>
public sealed class ItemForm
{
    [Keyword] public Define.ITEM_TYPE itemType { get; set; }
    /// <summary>The item's id within its kind; "0" for a currency.</summary>
    public string itemId { get; set; } = "";
    public long itemValue { get; set; }
    public DateTime SpecialAbilityTime { get; set; }
    public long Durability { get; set; }
    public int ReinforceValue { get; set; }
    public int TranscendenceValue { get; set; }
    /// <summary>Names the player's own piece.</summary>
    public long SeqId { get; set; }

    /// <summary>The item's grade; 0 for an item without a row.</summary>
    public int GetGrade()
    {
        if (itemType != Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT)
        {
            return Table.Get<TableCommonItemInfo>().Get((int)itemType, itemId)?.Grade ?? 0;
        }
        return (int)(Table.Get<TableEquipment>().GetData(itemId)?.Grade ?? 0);
    }

    /// <summary>The item's name in the player's language; empty for an item without a row.</summary>
    public string GetName() => StringHelper.GetItemName(this) ?? "";

    public bool CheckStackable() => itemType
        is not Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT
        and not Define.ITEM_TYPE.ITEM_TYPE_GEM;

    public bool CheckCurrency() => itemType
        is Define.ITEM_TYPE.ITEM_TYPE_CASH
        or Define.ITEM_TYPE.ITEM_TYPE_PAID_CASH
        or Define.ITEM_TYPE.ITEM_TYPE_GOLD;
}

/// <summary>One line of a reward preview: an amount, or a range of amounts.</summary>
public sealed class ViewForm
{
    public Define.ITEM_TYPE itemType { get; set; }
    public string itemId { get; set; } = "";
    public long itemMin { get; set; }
    public long itemMax { get; set; }
    public long itemValue { get; set; }
}

/// <summary>One chapter of a weighted choice.</summary>
public sealed class ChapterForm
{
    public int chapterID { get; set; }
    public int limitLevel { get; set; }
    public int prob { get; set; }
}

public static partial class Define
{
    public enum ITEM_TYPE
    {
        ITEM_TYPE_NONE = -1,
        [Description("캐시")] ITEM_TYPE_CASH = 0,
        [Description("유료캐시")] ITEM_TYPE_PAID_CASH = 1,
        [Description("골드")] ITEM_TYPE_GOLD = 2,
        [Description("장비")] ITEM_TYPE_EQUIPMENT = 3,
        [Description("마법보석")] ITEM_TYPE_GEM = 4,
        [Description("스태미너")] ITEM_TYPE_STAMINA = 5,
        [Description("전투재시작티켓")] ITEM_TYPE_ETC = 8,
        [Description("토큰")] ITEM_TYPE_TOKEN = 9,
        [Description("랜덤박스")] ITEM_TYPE_RANDOMBOX = 10,
        [Description("배틀패스경험치")] ITEM_TYPE_BATTLE_PASS_EXP = 11,
        [Description("유저경험치")] ITEM_TYPE_USER_EXP = 12,
        [Description("미션활약도")] ITEM_TYPE_MISSION_EXP = 13,
        [Description("시즌경험치")] ITEM_TYPE_SEASON_EXP = 14,
        [Description("선택박스")] ITEM_TYPE_SELECTBOX = 15,
        [Description("스낵언락")] ITEM_TYPE_SNACKUNLOCK = 16,
        [Description("랭킹포인트")] ITEM_TYPE_LP = 17,
        ITEM_TYPE_MAX = 18,
    }
}

public static partial class DslUtil
{
    /// <summary>
    /// Reads items such as 타입:골드,아이디:0,수량:500;타입:장비,아이디:sword_1,수량:1,강화:3. "-1" means no items.
    /// </summary>
    public static List<ItemForm> ReadItemForm(string cell) => ReadEntries(cell, ['\n', ';'], pairs => new ItemForm
    {
        itemType = Kind(pairs),
        itemId = Required(pairs, "아이디"),
        itemValue = ReadNumber<long>(Required(pairs, "수량"), cell),
        ReinforceValue = OptionalNumber<int>(pairs, "강화"),
        TranscendenceValue = OptionalNumber<int>(pairs, "초월"),
    });

    /// <summary>Reads previews, one a line: 타입:골드,아이디:0,최소:100,최대:300</summary>
    public static List<ViewForm> ReadViewForm(string cell) => ReadEntries(cell, ['\n'], pairs => new ViewForm
    {
        itemType = Kind(pairs),
        itemId = Required(pairs, "아이디"),
        itemMin = OptionalNumber<long>(pairs, "최소"),
        itemMax = OptionalNumber<long>(pairs, "최대"),
        itemValue = OptionalNumber<long>(pairs, "수량"),
    });

    /// <summary>Reads chapters, one a line: 챕터아이디:3,레벨제한:1,확률:100</summary>
    public static List<ChapterForm> ReadChapterForm(string cell) => ReadEntries(cell, ['\n'], pairs => new ChapterForm
    {
        chapterID = ReadNumber<int>(Required(pairs, "챕터아이디"), cell),
        limitLevel = OptionalNumber<int>(pairs, "레벨제한"),
        prob = OptionalNumber<int>(pairs, "확률"),
    });

    public static List<ItemForm> ParseItemForm(string cell) =>
        OrLog(ReadItemForm, cell, "[보상정보 세팅 실패] 테이블에 입력된 원본 데이터") ?? [];

    /// <summary>The first item of a cell; none when the cell is empty.</summary>
    public static ItemForm? FirstItem(string? cell) => string.IsNullOrEmpty(cell) ? null : ParseItemForm(cell).FirstOrDefault();

    public static List<ViewForm> ParseViewForm(string cell) =>
        OrLog(ReadViewForm, cell, "[보상정보 세팅 실패] 테이블에 입력된 원본 데이터") ?? [];

    public static List<ChapterForm> ParseChapterForm(string cell) =>
        OrLog(ReadChapterForm, cell, "[챕터정보 세팅 실패] 테이블에 입력된 원본 데이터") ?? [];

    private static List<T> ReadEntries<T>(string cell, char[] separators, Func<Dictionary<string, string>, T> read) =>
        cell == "-1" ? [] : [.. cell.Trim().Split(separators).Select(entry => read(ReadPairs(entry, ',')))];

    private static T OptionalNumber<T>(Dictionary<string, string> pairs, string key) where T : INumber<T> =>
        pairs.TryGetValue(key, out var value) ? ReadNumber<T>(value, key) : T.Zero;

    private static Define.ITEM_TYPE Kind(Dictionary<string, string> pairs)
    {
        var word = Required(pairs, "타입");
        return ReadKeyword<Define.ITEM_TYPE>(word, $"\"{word}\" is no kind of item");
    }
}

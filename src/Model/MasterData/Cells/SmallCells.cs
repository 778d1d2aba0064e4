using System.ComponentModel;

namespace Vantor.Model;

public enum ReviewPopupConditionType
{
    [Description("유저레벨")] UserLevel,
    [Description("경쟁모드등급")] MultimodeGrade,
}

/// <summary>What a step of transcendence adds to equipment.</summary>
public sealed class TranscendenceData
{
    /// <summary>The card that takes the place of the equipment's own.</summary>
    public string? SkillCard { get; set; }
    public StatAddElement? Stat { get; set; }
}

public sealed record StatAddElement(EquipmentBasicStatusType Stat, int Value);

/// <summary>What a player must have reached for an offer.</summary>
public sealed record SaleCondition(ShopCondition Condition, int Value)
{
    /// <summary>What nobody reaches.</summary>
    public static readonly SaleCondition Never = new(ShopCondition.UserLv, int.MaxValue);
}

public enum ShopCondition
{
    [Description("시즌레벨")] SeasonLv,
    [Description("유저레벨")] UserLv,
    [Description("멀티등급")] MultiLv,
}

public static partial class DslUtil
{
    /// <summary>Reads lines such as 유저레벨:10</summary>
    public static Dictionary<ReviewPopupConditionType, int> ReadReviewPopupConditions(string cell) =>
        ReadKeywordNumbers<ReviewPopupConditionType>(cell);

    /// <summary>Reads the lines 카드:card_12 and 스탯:공격력(5); "-1" adds nothing.</summary>
    public static TranscendenceData ReadTranscendenceValue(string cell)
    {
        var value = new TranscendenceData();
        if (cell == "-1") return value;

        foreach (var (key, text) in ReadLines(cell))
        {
            switch (key)
            {
                case "카드":
                    value.SkillCard = text;
                    break;
                case "스탯":
                    foreach (var (stat, arguments, _) in ReadTerms<EquipmentBasicStatusType>(text, "<스탯"))
                    {
                        value.Stat = new(stat, ReadNumber<int>(First(arguments, text), text));
                    }
                    break;
                default:
                    throw new DslException($"\"{key}\" is neither a card nor a stat");
            }
        }
        return value;
    }

    /// <summary>Reads what a mission is about: 카드:card_3, 스낵:snack_1 or 스킨:skin_2</summary>
    public static Dictionary<string, string> ReadMissionIdentity(string cell) => ReadLines(cell).ToDictionary();

    /// <summary>Reads 유저레벨:10; any text without a colon is no condition.</summary>
    public static SaleCondition? ReadSaleCondition(string cell)
    {
        if (cell.Split(':', StringSplitOptions.TrimEntries) is not [var kind, var value]) return null;
        return new(ReadKeyword<ShopCondition>(kind, $"\"{kind}\" is no condition"), ReadNumber<int>(value, cell));
    }

    /// <summary>Reads the levels at which a slot's positions open, at least three: 1,10,20</summary>
    public static List<int> ReadUnlockLevels(string cell)
    {
        var parts = cell.Split(',');
        if (parts.Length < 3) throw new DslException("check unlock level length");
        return [.. parts.Select(part => ReadNumber<int>(part, cell))];
    }

    /// <summary>Reads the levels at which a card's grade rises: 레벨(5):레벨(10)</summary>
    public static int[] ReadGradeLevels(string cell)
    {
        return [.. cell.Split(':', Tidy).Select(ReadLevel)];

        static int ReadLevel(string term)
        {
            if (Parse(term) is not ("레벨", [var level])) throw new DslException($"\"{term}\" is no level such as 레벨(5)");
            return ReadNumber<int>(level, term);
        }
    }

    public static int[] ParseGradeLevels(string cell) => OrLog(ReadGradeLevels, cell, "[카드등급 세팅 실패]") ?? [];

    public static Dictionary<ReviewPopupConditionType, int> ParseReviewPopupConditions(string cell) =>
        OrLog(ReadReviewPopupConditions, cell, "[리뷰조건 세팅 실패]") ?? [];

    public static TranscendenceData ParseTranscendenceValue(string cell) =>
        OrLog(ReadTranscendenceValue, cell, "[초월정보 세팅 실패]") ?? new();

    public static Dictionary<string, string> ParseMissionIdentity(string cell) =>
        OrLog(ReadMissionIdentity, cell, "[미션정보 세팅 실패]") ?? [];

    /// <summary>None when nothing is asked for. A condition that cannot be read keeps its offer closed.</summary>
    public static SaleCondition? ParseSaleCondition(string cell) =>
        OrLog(ReadSaleCondition, cell, "[판매조건 세팅 실패]", SaleCondition.Never);

    public static List<int>? ParseUnlockLevels(string cell) => OrLog(ReadUnlockLevels, cell, "[슬롯해금 세팅 실패]");
}

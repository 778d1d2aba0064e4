/*
 * Describes the rows from which rewards, cards, gold and snacks are drawn, and finds the right
 * sheet of them. The tables built on BaseTableListDic join a fixed prefix and the caller's
 * argument into a key, and GetRowByKey answers with that sheet's rows or null. They only hand over
 * weighted rows; the draw is up to the caller. TableReward is different, as it returns its card
 * ids already shuffled.
 */
namespace Vantor.Model;

// A Prob is a relative weight: a row's chance is its share of the sum over the rows it is drawn from.

public sealed class RewardProbData
{
    public int Id { get; set; }
    [Items] public string Reward { get; set; } = "";
    /// <summary>
    /// Weights need not add up to 100: rows with 1 and 3 have chances of 1/4 and 3/4.
    /// </summary>
    [Takes(1)] public int Prob { get; set; }
}

[Table("Reward_Prob_.*.json")]
public sealed class TableRewardProb : BaseTableListDic<RewardProbData>
{
    /// <summary>
    /// The key repeats the prefix in the Table pattern, so both must change together; "A" asks for
    /// "Reward_Prob_A".
    /// </summary>
    public List<RewardProbData>? GetRewardProbData(string sheetName) => GetRowByKey($"Reward_Prob_{sheetName}");
}

/// <summary>A weighted reward, wherever it comes from.</summary>
public sealed record RandomProbData(int Prob, string Reward);

/// <summary>What comes for sure after so many draws.</summary>
public sealed class RewardCeilingData
{
    public string Id { get; set; } = "";
    [Takes(1)] public int RewardNeedCount { get; set; }
    [Items] public string Reward { get; set; } = "";
}

[Table("Reward_Ceiling.json")]
public sealed class TableRewardCeilingData : BaseTableDic<string, RewardCeilingData>;

public sealed class MedicalKitSettingData
{
    public int Id { get; set; }
    /// <summary>Percent of the run's highest HP.</summary>
    [Takes(1)] public int Value { get; set; }
}

[Table("MedicalKitSetting.json")]
public sealed class TableMedicalKitSetting : BaseTable<MedicalKitSettingData>
{
    /// <summary>
    /// Searches by Id from the top, so the first of duplicate ids wins; null when none matches.
    /// </summary>
    public MedicalKitSettingData? GetMedicalKitSetting(int id) => data.Find(row => row.Id == id);
}

public sealed class Reward
{
    public int Id { get; set; }
    public int SkillCardId { get; set; }
}

[Table("Reward_1.json")]
public sealed class TableReward : BaseTable<Reward>
{
    public List<int> GetRandomRewardList()
    {
        // ToArray makes a new array, so the shuffle leaves the table's own row order alone. A card
        // listed in two rows appears twice in the result.
        var cards = data.Select(row => row.SkillCardId).ToArray();
        Random.Shared.Shuffle(cards);
        return [.. cards];
    }
}

/// <summary>A card among those that a run offers.</summary>
public sealed class CardProbData
{
    public int Id { get; set; }
    [Names(typeof(SkillData))] public string CardId { get; set; } = "";
    [Takes(1)] public int Price { get; set; }
    public int Default_Prob { get; set; }
    public int Max_Prob { get; set; }
    /// <summary>
    /// May be negative, unlike Price, which starts at 1.
    /// </summary>
    [Takes(int.MinValue)] public int stage_value { get; set; }
}

[Table("CardProb_.*.json")]
public sealed class TableCardProb : BaseTableListDic<CardProbData>
{
    /// <summary>
    /// Returns cards, not missions. Here prob is part of the sheet's name and no weight: 1 and 2
    /// give "CardProb_1_2".
    /// </summary>
    public List<CardProbData>? GetCharacterMission(int characterId, int prob) => GetRowByKey($"CardProb_{characterId}_{prob}");
}

/// <summary>
/// A row of the gold tables, despite its name: an amount range and the weight of that range.
/// </summary>
public sealed class BadgeRewardProbData
{
    public int Id { get; set; }
    public int Min { get; set; }
    public int Max { get; set; }
    public int Prob { get; set; }
}

[Table("Gold_Reward_PROB[_0-9]*.json")]
public sealed class TableGoldRewardProb : BaseTableListDic<BadgeRewardProbData>
{
    public List<BadgeRewardProbData>? GetGoldRewardProb(int index) => GetRowByKey($"Gold_Reward_PROB_{index}");
}

public sealed class ItemRewardProbData
{
    public int Id { get; set; }
    public int Prob { get; set; }
}

[Table("Item_Reward_PROB[_0-9]*.json")]
public sealed class TableItemRewardProb : BaseTableListDic<ItemRewardProbData>
{
    public List<ItemRewardProbData>? GetStageProb(int index) => GetRowByKey($"Item_Reward_PROB_{index}");
}

public sealed class InstanceBuffProbData
{
    /// <summary>The snack.</summary>
    [Names(typeof(InstanceBuffData))] public string Id { get; set; } = "";
    [Takes(1)] public int Prob { get; set; }
}

[Table("InstanceBuff_Prob[_0-9]*.json")]
public sealed class TableInstanceBuffProb : BaseTableListDic<InstanceBuffProbData>
{
    public List<InstanceBuffProbData>? GetInstanceBuffProbList(int index) => GetRowByKey($"InstanceBuff_Prob_{index}");
}

/// <summary>A reward of a race, with a weight for each final place.</summary>
public sealed class RewardRankProbData
{
    public int Id { get; set; }
    public string Reward { get; set; } = "";
    /// <summary>
    /// Weights are compared down one column: for third place, a row's chance is its Third divided
    /// by the sum of Third over the sheet.
    /// </summary>
    public int First { get; set; }
    public int Second { get; set; }
    public int Third { get; set; }
    public int Fourth { get; set; }
    public int Fifth { get; set; }
    public int Sixth { get; set; }
    public int Seventh { get; set; }
    public int Eighth { get; set; }
    public int Ninth { get; set; }
    public int Tenth { get; set; }
    public int Eleventh { get; set; }
    public int Twelfth { get; set; }
    /// <summary>For who gave up.</summary>
    public int Retire { get; set; }
}

[Table("Reward_Rank_PROB_.*.json")]
public sealed class TableRewardRankProbData : BaseTableListDic<RewardRankProbData>
{
    /// <summary>
    /// Reads the race sheets, not the gold ones, though TableGoldRewardProb has a method of the
    /// same name.
    /// </summary>
    public List<RewardRankProbData>? GetGoldRewardProb(string prob) => GetRowByKey($"Reward_Rank_PROB_{prob}");
}

using System.Text.Json.Serialization;

namespace Vantor.Model;

/// <summary>A season of the race.</summary>
public sealed class CommonMultiPlayInfoData
{
    public int Id { get; set; }
    [TextKey] public string Season_Name { get; set; } = "";
    /// <summary>The season's snack.</summary>
    [Names(typeof(InstanceBuffData), Kind = "시즌")] public string SeasonCook { get; set; } = "";
    /// <summary>Chapter form: what can be played.</summary>
    [Written(nameof(DslUtil.ReadChapterForm))] public string ChapterID { get; set; } = "";
    /// <summary>Seconds in the matching room.</summary>
    public int MatchingTime { get; set; }
    public DateTime SeasonStartTime { get; set; }
    public DateTime SeasonEndTime { get; set; }
    /// <summary>How many others run. The waiting room has nine screens, one of them the player's.</summary>
    [Takes(1, 8)] public int MatchingCount { get; set; }

    public int GetDefaultChpaterID() => DslUtil.ParseChapterForm(ChapterID).FirstOrDefault()?.chapterID ?? 0;
}

[Table("Common_MultiPlay_Info.json")]
public sealed class TableCommonMultiPlayInfo : BaseTableDic<int, CommonMultiPlayInfoData>
{
    /// <summary>The season that runs at that time: from its start up to, not including, its end.</summary>
    public CommonMultiPlayInfoData? GetCommonMultiPlay(DateTime time) =>
        data.Find(row => row.SeasonStartTime <= time && time < row.SeasonEndTime);

    /// <summary>The latest season that has started.</summary>
    public CommonMultiPlayInfoData? GetLastCommonMultiPlay(DateTime time) => data.FindLast(row => row.SeasonStartTime <= time);
}

/// <summary>Points of a race by finishing place.</summary>
public sealed class MultiPlayRewardPoint
{
    public int Grade { get; set; }
    public int Ranking { get; set; }
    [Takes(int.MinValue)] public int Ranking_1 { get; set; }
    [Takes(int.MinValue)] public int Ranking_2 { get; set; }
    [Takes(int.MinValue)] public int Ranking_3 { get; set; }
    [Takes(int.MinValue)] public int Ranking_4 { get; set; }
    [Takes(int.MinValue)] public int Ranking_5 { get; set; }
    [Takes(int.MinValue)] public int Ranking_6 { get; set; }
    [Takes(int.MinValue)] public int GameOver { get; set; }
}

[Table("MultiPlay_Reward_Point.json")]
public sealed class TableMultiPlayRewardPoint : BaseTable<MultiPlayRewardPoint>
{
    public MultiPlayRewardPoint? GetMultiPlayRewardPoint(int ranking) => Found(data.Find(row => row.Ranking == ranking), ranking);
}

/// <summary>A band of the season's ranking and its rewards.</summary>
public sealed class MultiPlayRewardSeason
{
    /// <summary>A rank, or a share such as "10%".</summary>
    public string Min { get; set; } = "";
    public string Max { get; set; } = "";
    [Items] public string RewardItem1 { get; set; } = "";
    [Items] public string RewardItem2 { get; set; } = "";
    [Items(OrNone = true)] public string RewardItem3 { get; set; } = "";
    [Items(OrNone = true)] public string RewardItem4 { get; set; } = "";
    [Items(OrNone = true)] public string RewardItem5 { get; set; } = "";

    public List<string> GetRewardList() =>
        [.. new[] { RewardItem1, RewardItem2, RewardItem3, RewardItem4, RewardItem5 }.Where(cell => cell.Length > 0)];

    public (int Min, int Max, bool IsShare) GetBand() =>
        (int.Parse(Min.TrimEnd('%')), int.Parse(Max.TrimEnd('%')), Min.EndsWith('%'));

    /// <summary>Whether a rank among so many players lies in the band.</summary>
    public bool Holds(int rank, int players)
    {
        var (min, max, isShare) = GetBand();
        double place = isShare ? Math.Ceiling(rank * 100.0 / players) : rank;
        return place >= min && place <= max;
    }
}

[Table("MultiPlay_Reward_Season.json")]
public sealed class TableMultiPlayRewardSeason : BaseTable<MultiPlayRewardSeason>;

/// <summary>A level of the season. The stats are percentages of the player's own.</summary>
public sealed class MultiplaySeasonLevelData
{
    public int Level { get; set; }
    /// <summary>The experience at which the level begins.</summary>
    public int Exp { get; set; }
    public int Attack { get; set; }
    public int Defence { get; set; }
    public int Health { get; set; }
    public int Luck { get; set; }
}

[Table("MultiPlay_Season_Level.json")]
public sealed class TableMultiPlaySeasonLevel : BaseTable<MultiplaySeasonLevelData>
{
    public MultiplaySeasonLevelData? GetFromLevel(int level) => data.Find(row => row.Level == level);
    public MultiplaySeasonLevelData? GetFromExp(int exp) => data.FindLast(row => row.Exp <= exp);
}

public sealed class RankLPSettingData
{
    [Takes(int.MinValue)] public int Score_To_LP_Win { get; set; }
    [Takes(int.MinValue)] public int Score_To_LP_Lose { get; set; }
}

[Table("Rank_LP_Setting.json")]
public sealed class TableRankLPSetting : BaseTable<RankLPSettingData>;

/// <summary>A league. The smallest tier is the top one.</summary>
public sealed class RankLeagueSettingData
{
    [JsonIgnore] public int Id => Tier;
    [NamesSheet("Rank_Tier_Setting_")] public int Tier { get; set; }
    [TextKey] public string Tier_Name { get; set; } = "";
    public string Tier_Image { get; set; } = "";
    /// <summary>Where the next season starts.</summary>
    [Names(typeof(RankLeagueSettingData), nameof(RankLeagueSettingData.Tier))] public int Reset_Tier { get; set; }
    [Takes(1)] public int User_Count { get; set; }
    public int Dummy_Count { get; set; }
    [Takes(1)] public int Promote_LP { get; set; }
    [Items] public string Promote_Reward { get; set; } = "";
    [Takes(1)] public int Promote_Mission_Count { get; set; }
    [Price] public string Promote_Mission_Reset_Price { get; set; } = "";
    /// <summary>The light behind its sign.</summary>
    [NamesFile("views/Effect2/Prefab/{0}.xml")] public string Fx { get; set; } = "";
}

[Table("Rank_League_Setting.json")]
public sealed class TableRankLeagueSetting : BaseTableDic<int, RankLeagueSettingData>
{
    public bool CheckMaxTier(int tier) => data.Count > 0 && tier == data.Min(row => row.Tier);
}

public sealed class RankPromoteMissionData
{
    public string Id { get; set; } = "";
    public int Tier { get; set; }
    [TextKey] public string Desc { get; set; } = "";
    [Keyword, Names(typeof(StatisticData), nameof(StatisticData.Type))] public StatisticType Goal { get; set; }
    [Keyword] public MissionCategoryType Category { get; set; }
    [Takes(1)] public int GoalCount { get; set; }
    /// <summary>The card, snack or skin that it is about; read by <see cref="DslUtil.ParseMissionIdentity"/>.</summary>
    [Written(nameof(DslUtil.ReadMissionIdentity), OrNone = true)] public string Identity { get; set; } = "";
    /// <summary>Such a goal is reached or not; its progress is shown as 0 or 1.</summary>
    public bool C_value { get; set; }
    [Keyword] public MissionMoveType Move { get; set; }
}

[Table("Rank_Promote_Mission[_0-9]*.json")]
public sealed class TableRankPromoteMission : BaseTableDic<string, RankPromoteMissionData>;

public sealed class RankTierSettingData
{
    public int Rank { get; set; }
    [Items] public string Reward { get; set; } = "";
}

[Table("Rank_Tier_Setting[_0-9]*.json")]
public sealed class TableRankTierSetting : BaseTableListDic<RankTierSettingData>
{
    public List<RankTierSettingData>? GetRankTierRewardData(int tier) => GetRowByKey($"Rank_Tier_Setting_{tier}");
}

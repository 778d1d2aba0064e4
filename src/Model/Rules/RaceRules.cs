namespace Vantor.Model;

/// <summary>
/// Who is where in a race. Nobody meets anybody: the others are recorded runs, played back against the time since the player's own start.
/// A recording has one entry for each stage, the moment at which it was left.
/// </summary>
public static class RaceRules
{
    public static int LastStage(this MultiplayUser racer) => racer.PlayHistories.Select(entry => entry.Stage).DefaultIfEmpty(1).Max();

    private static PlayHistory? Next(MultiplayUser racer, double playTime) => playTime > racer.PlayTime ? null : racer.PlayHistories.Find(entry => entry.ElapsedTime > playTime);

    /// <summary>The stage on which a racer is after so many seconds.</summary>
    public static int StageAt(this MultiplayUser racer, double playTime) => Next(racer, playTime)?.Stage ?? racer.LastStage();

    /// <summary>What a racer has last done: an entry of exactly this moment counts.</summary>
    public static Define.HistoryStateType StateAt(this MultiplayUser racer, double playTime)
    {
        if (Next(racer, playTime) is not { } next) return racer.PlayHistories.Find(entry => entry.Stage == racer.LastStage())?.StateType ?? Define.HistoryStateType.None;
        int i = racer.PlayHistories.IndexOf(next);
        return i == 0 ? Define.HistoryStateType.None : racer.PlayHistories[i - 1].StateType;
    }

    /// <summary>When a racer came to a stage.</summary>
    private static double Arrival(MultiplayUser racer, int stage) => stage <= 1 ? 0 : racer.PlayHistories.ElementAtOrDefault(stage - 2)?.ElapsedTime ?? double.MaxValue;

    /// <summary>The farthest is the first; on the same stage whoever has beaten the chapter, then whoever came there earlier. The order of equals stays.</summary>
    public static List<MultiplayUser> Rank(IEnumerable<(MultiplayUser Racer, int Stage)> racers, double playTime) =>
        [.. racers.OrderByDescending(r => r.Stage)
            .ThenByDescending(r => r.Stage > 1 && r.Racer.StateAt(playTime) == Define.HistoryStateType.ChapterClear)
            .ThenBy(r => Arrival(r.Racer, r.Stage))
            .Select(r => r.Racer)];

    // ---- leagues ----

    /// <summary>Whether enough league points are gathered to leave a league for the next.</summary>
    public static bool HasPromotionPoints(this UserSeasonInfo season)
    {
        var leagues = Table.Get<TableRankLeagueSetting>();
        return !leagues.CheckMaxTier(season.Tier) && leagues.GetData(season.Tier, false) is { } league && season.LP >= league.Promote_LP;
    }

    /// <summary>The promotion missions, all done.</summary>
    public static bool CanMoveUp(this UserSeasonInfo season, IReadOnlyCollection<UserMission> missions) =>
        season.HasPromotionPoints() && missions.Count > 0 && missions.All(mission => mission.GetRankMissionState() != MissionStateType.InProgress);

    /// <summary>What the end of a season brings: the gift of the league for a rank, and that of the season.</summary>
    public static List<ItemForm> SeasonGifts(this UserSeasonInfo season)
    {
        var league = Table.Get<TableRankTierSetting>().GetRankTierRewardData(season.Tier)?.Find(row => row.Rank == season.Rank)?.Reward;
        int players = Table.Get<TableRankLeagueSetting>().GetData(season.Tier, false)?.User_Count ?? 0;
        var band = season.Rank > 0 && players > 0 ? Table.Get<TableMultiPlayRewardSeason>().GetRows().Find(row => row.Holds(season.Rank, players)) : null;
        return [.. (band?.GetRewardList() ?? []).Append(league).OfType<string>().SelectMany(DslUtil.ParseItemForm)
            .GroupBy(item => (item.itemType, item.itemId)).Select(same => new ItemForm { itemType = same.Key.itemType, itemId = same.Key.itemId, itemValue = same.Sum(item => item.itemValue) })];
    }
}

namespace Vantor.Model;

/// <summary>
/// The levels of a season's pass. The last one pays its buyers only; after it comes a gift that repeats each time that its
/// experience is full.
/// </summary>
public sealed record PassLevels(BattlePassSettingData Season, List<BattlePassRewardData> All)
{
    public BattlePassRewardData Last => All[^2];
    public BattlePassRewardData Repeat => All[^1];

    /// <summary>The levels of this pass; none when the tables don't know it.</summary>
    public static PassLevels? Of(UserBattlePass? pass)
    {
        if (pass == null || Table.Get<TableBattlePassSetting>().GetData(pass.BattlePassId) is not { } season) return null;

        var all = Table.Get<TableBattlePassReward>().GetBattlePassRewardList(season.BattlePassRewardId);
        if (all.Count >= 2) return new(season, all);
        Log.Error($"the pass {season.Id} has no levels");
        return null;
    }
}

public static class PassRules
{
    /// <summary>Whether the last level is paid out and the repeating gift has its turn.</summary>
    public static bool IsRepeating(this UserBattlePass pass, PassLevels levels) =>
        pass.Level == levels.Last.Level && pass.PaidRewardedList.Contains(pass.Level);

    /// <summary>How often the repeating gift was taken. A season gives it only so many times.</summary>
    public static int TimesRepeated(this UserBattlePass pass, PassLevels levels) =>
        pass.PaidRewardedList.Count(level => level == levels.Repeat.Level);

    /// <summary>Whether a level that was reached still has something to take.</summary>
    public static bool HasReward(this UserBattlePass pass)
    {
        if (PassLevels.Of(pass) is not { } levels) return false;

        var reached = Enumerable.Range(1, Math.Max(0, pass.Level));
        bool hasFree = reached.Any(level => level != levels.Last.Level && !pass.FreeRewardedList.Contains(level));
        bool hasPaid = pass.IsPaid && reached.Any(level => !pass.PaidRewardedList.Contains(level));
        bool hasRepeating = pass.IsRepeating(levels) && pass.Exp >= levels.Repeat.Exp;
        return hasFree || hasPaid || hasRepeating;
    }

    /// <summary>
    /// Whoever buys the pass late in the season begins at the level of that day, with this much of its experience.
    /// None for a player at the end of the way.
    /// </summary>
    public static (int Level, long Exp)? GetBoost(this UserBattlePass pass, DateTime now)
    {
        if (PassLevels.Of(pass) is not { } levels || pass.Level >= levels.Last.Level) return null;

        var day = (now.Date - levels.Season.PassStartTime.Date).Days + 1;
        var boost = Table.Get<TableBattlePassBoostSetting>().GetData(day, false)?.value ?? 0;
        var gathered = pass.Exp + levels.All.Where(row => row.Level < pass.Level).Sum(row => row.Exp);
        var total = Math.Max(gathered, boost);
        foreach (var row in levels.All)
        {
            if (total < row.Exp) return (row.Level, total);
            total -= row.Exp;
        }
        return null;
    }
}

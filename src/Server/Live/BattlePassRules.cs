using Vantor.Model;

namespace Vantor.Server.Live;

/// <summary>The season's pass: experience from playing, up to a limit a day, and a reward for each level.</summary>
internal static class BattlePassRules
{
    /// <summary>The pass of the season that runs; a new season begins with an empty one.</summary>
    public static UserBattlePass? Current(UserBattlePass? held, bool isForever, DateTime now)
    {
        if (Table.Get<TableBattlePassSetting>().GetRows().Find(row => row.PassStartTime <= now && now < row.PassEndTime) is not { } season) return held;
        return held?.BattlePassId == season.Id ? held : new() { BattlePassId = season.Id, Level = 1, IsPaid = isForever, DailyResetDate = now.Date };
    }

    public static void AddExp(UserBattlePass? pass, long exp, DateTime now)
    {
        if (pass == null || Table.Get<TableBattlePassSetting>().GetData(pass.BattlePassId) is not { } season) return;
        if (pass.DailyResetDate.Date != now.Date) (pass.DailyResetDate, pass.DailyAddExp) = (now.Date, 0);
        exp = Math.Clamp(season.DailyLimit - pass.DailyAddExp, 0, exp);
        pass.DailyAddExp += exp;
        pass.Exp += exp;
        var levels = Table.Get<TableBattlePassReward>().GetBattlePassRewardList(season.BattlePassRewardId);
        while (levels.Find(row => row.Level == pass.Level) is { } level && level != levels[^1] && pass.Exp >= level.Exp)
        {
            pass.Exp -= level.Exp;
            pass.Level++;
        }
    }
}

namespace Vantor.Model;

/// <summary>The attendance sheet and the season's pass, as both change with the day.</summary>
public static class DailyGains
{
    /// <summary>The day of the sheet that can be taken early, from 1; 0 while the sheet itself has not come so far.</summary>
    public static int GetPossibleADDay(this UserAttendance attendance, DateTime now)
    {
        if (Table.Get<TableAttendance>().GetData(attendance.AttendanceId) is not { } sheet) return 0;
        var day = (now.Date - sheet.Start.Date).Days + 1;
        return day < attendance.Progress + 1 ? 0 : attendance.Progress + 1;
    }

    public static bool IsRewardPossbile(this UserAttendance attendance) => attendance.RewardCount < attendance.Progress;

    /// <summary>Whether a new day, or a new sheet, waits to be entered.</summary>
    public static bool IsNewDay(this UserAttendance? attendance, DateTime now) =>
        Table.Get<TableAttendance>().Get(now) is { } sheet && (attendance?.AttendanceId != sheet.Id || attendance.AttendanceDate.Date != now.Date);

    /// <summary>Begins the day's experience of the pass anew. True when it did.</summary>
    public static bool RefreshDailyLimit(this UserBattlePass pass, DateTime now)
    {
        if (now.Date <= pass.DailyResetDate.Date) return false;
        (pass.DailyAddExp, pass.DailyResetDate) = (0, now);
        pass.OnChangeDailyLimitEvent?.Invoke();
        return true;
    }

    public static bool IsDailyLimit(this UserBattlePass pass) => pass.DailyAddExp >= Table.Get<TableBattlePassSetting>().GetData(pass.BattlePassId)?.DailyLimit;
    public static bool CheckBattlePassDailyMax(this UserInfo player) => player.BattlePass?.IsDailyLimit() ?? false;

    /// <summary>
    /// Whether a level reached has a reward to take. The last level is paid only, and gives one more each time that the
    /// experience of the row after it is full.
    /// </summary>
    public static bool HasReward(this UserBattlePass pass)
    {
        if (Table.Get<TableBattlePassSetting>().GetData(pass.BattlePassId) is not { } season) return false;
        if (Table.Get<TableBattlePassReward>().GetBattlePassRewardList(season.BattlePassRewardId) is not [.., var last, var repeat]) return false;
        var reached = Enumerable.Range(1, Math.Max(0, pass.Level));
        return reached.Any(level => level != last.Level && !pass.FreeRewardedList.Contains(level))
            || pass.IsPaid && reached.Any(level => !pass.PaidRewardedList.Contains(level))
            || pass.Level == last.Level && pass.PaidRewardedList.Contains(last.Level) && pass.Exp >= repeat.Exp;
    }
}

namespace Vantor.Model;

/// <summary>The attendance sheet and the season's pass, as both change with the day.</summary>
public static class DailyGains
{
    /// <summary>The day of the sheet that can be taken early, from 1; 0 while the sheet itself has not come so far.</summary>
    public static int GetPossibleADDay(this UserAttendance attendance, DateTime now)
    {
        if (Table.Get<TableAttendance>().GetData(attendance.AttendanceId) is not { } sheet) return 0;

        int today = (now.Date - sheet.Start.Date).Days + 1;
        int next = attendance.Progress + 1;
        return next <= today ? next : 0;
    }

    public static bool IsRewardPossbile(this UserAttendance attendance) => attendance.RewardCount < attendance.Progress;

    /// <summary>Whether a new day, or a new sheet, waits to be entered.</summary>
    public static bool IsNewDay(this UserAttendance? attendance, DateTime now)
    {
        if (Table.Get<TableAttendance>().Get(now) is not { } sheet) return false;
        return attendance?.AttendanceId != sheet.Id || attendance.AttendanceDate.Date != now.Date;
    }

    /// <summary>Begins the day's experience of the pass anew. True when it did.</summary>
    public static bool RefreshDailyLimit(this UserBattlePass pass, DateTime now)
    {
        if (now.Date == pass.DailyResetDate.Date) return false;

        pass.DailyAddExp = 0;
        pass.DailyResetDate = now;
        return true;
    }

    public static bool IsDailyLimit(this UserBattlePass pass) =>
        pass.DailyAddExp >= Table.Get<TableBattlePassSetting>().GetData(pass.BattlePassId)?.DailyLimit;

    /// <summary>Whether today still has room for so much experience, or for as much as any day has.</summary>
    public static bool HasRoomToday(this UserBattlePass pass, long exp, DateTime now)
    {
        int limit = Table.Get<TableBattlePassSetting>().GetData(pass.BattlePassId)?.DailyLimit ?? int.MaxValue;
        long taken = now.Date == pass.DailyResetDate.Date ? pass.DailyAddExp : 0;
        return taken + Math.Min(exp, limit) <= limit;
    }

    public static bool CheckBattlePassDailyMax(this UserInfo player) => player.BattlePass?.IsDailyLimit() ?? false;
}

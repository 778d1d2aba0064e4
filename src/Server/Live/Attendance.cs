using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Live;

/// <summary>A sheet of seven gifts, one for each day on which the player came.</summary>
internal static class Attendance
{
    private const int Days = 7;

    /// <summary>The sheet with today entered; none when no sheet is open. What still waited on the last one comes by letter.</summary>
    public static UserAttendance? Current(Player player)
    {
        var sheet = Table.Get<TableAttendance>().Get(player.Now);
        if (sheet == null) return null;

        if (player.Attendance is { } last && last.AttendanceId != sheet.Id) PutAway(player, last);
        player.Attendance ??=
            OtherTimes.TakeUp(player.OtherTimes.Sheets, held => held.AttendanceId == sheet.Id)
            ?? new() { UserId = player.Info.UserId, AttendanceId = sheet.Id };

        var attendance = player.Attendance;
        if (attendance.AttendanceDate.Date == player.Now.Date) return attendance;

        attendance.AttendanceDate = player.Now;
        attendance.Progress = Math.Min(attendance.Progress + 1, Days);
        return attendance;
    }

    private static void PutAway(Player player, UserAttendance last)
    {
        if (last.IsRewardPossbile() && Table.Get<TableAttendance>().GetData(last.AttendanceId) is { } sheet)
        {
            var left = sheet.Rewards[last.RewardCount..last.Progress];
            Mailbox.DeliverLeft(player, [.. left.SelectMany(DslUtil.ParseItemForm)]);
        }
        last.RewardCount = last.Progress;
        player.OtherTimes.Put(last);
        player.Attendance = null;
    }

    /// <summary>A video makes up for a day that was missed; its gift then waits like any other.</summary>
    public static void MakeUpDay(Player player)
    {
        var attendance = Current(player) ?? throw new Refusal(ResultCode.NotScheduleAttendance);
        bool isAllowed = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.ATTENDANCE_AD_ACTIVE) == 1;
        bool hasMissedDay = attendance.Progress < Days && attendance.GetPossibleADDay(player.Now) > 0;
        Refusal.Unless(isAllowed && hasMissedDay && !attendance.IsRewardPossbile(), ResultCode.CannotRewardAttendance);
        attendance.Progress++;
    }

    public static ResponseHeader Reward(Player player, RewardAttendance request)
    {
        var attendance = Current(player) ?? throw new Refusal(ResultCode.NotScheduleAttendance);
        Refusal.Unless(attendance.RewardCount < attendance.Progress, ResultCode.CannotRewardAttendance);

        var sheet = Table.Get<TableAttendance>().GetData(attendance.AttendanceId)!;
        var ledger = new Ledger(player).Give(sheet.Rewards[attendance.RewardCount]);
        attendance.RewardCount++;
        return new LocalResponse.RewardAttendance { Attendance = attendance, ItemResult = ledger.Result };
    }
}

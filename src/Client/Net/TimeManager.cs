using System.Globalization;

namespace Vantor.Client;

/// <summary>
/// The game's only "now": the server's time, carried on by the real time that has passed since. The device's calendar
/// never counts, and every day is a UTC day.
/// </summary>
public static class TimeManager
{
    public const long MIN_SEC = 60, HOUR_SEC = 3600, DAY_SEC = 86400;
    public const int WEEK_DAY = 7;

    private sealed class State
    {
        public long Standard, TestAdd;
        public double SetAt, ConnectedAt;
    }

    private static State Now => World.Current.Service<State>();
    private static double RealTime => World.Current.Clock.RealTime;

    public static void SetUTCStandard(long unixSeconds)
    {
        Now.Standard = unixSeconds;
        Now.SetAt = RealTime;
    }

    public static long runTime => (long)(RealTime - Now.SetAt);
    public static long GetCurrntUTCTime() => Now.Standard + runTime + Now.TestAdd;
    public static DateTime GetCurrentDateTime() => ToDateTimeFromUnix(GetCurrntUTCTime());
    public static DateTime GetNextDayDateTime() => GetCurrentDateTime().Date.AddDays(1);

    public static DateTime ToDateTimeFromUnix(long unixSeconds) => DateTime.UnixEpoch.AddSeconds(unixSeconds);
    public static DateTime ToLocalTime(long unixSeconds) => ToDateTimeFromUnix(unixSeconds);
    /// <summary>For display only: the one place that knows the device's time zone.</summary>
    public static DateTime ToLocalTime(DateTime utc) => ToDateTimeFromUnix(ToUTCTime(utc) + (long)Offset.TotalSeconds);
    public static long ToUTCTime(DateTime time) => (long)Math.Floor((time - DateTime.UnixEpoch).TotalSeconds);

    public static long ToUTCTime(string text) =>
        ToUTCTime(DateTime.Parse(text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind));

    public static int GetLocalDateDiffMinutesUTC() => (int)Offset.TotalMinutes;
    private static TimeSpan Offset => World.Current.Device.Zone.GetUtcOffset(DateTimeOffset.FromUnixTimeSeconds(GetCurrntUTCTime()));

    public static bool IsDayPassed(long checkTime, long fromTime = -1)
    {
        if (fromTime == -1) fromTime = GetCurrntUTCTime();
        return checkTime == 0 || ToDateTimeFromUnix(checkTime).Date < ToDateTimeFromUnix(fromTime).Date;
    }

    public static int NowYear => GetCurrentDateTime().Year;
    public static int NowMonth => GetCurrentDateTime().Month;
    public static int NowDay => GetCurrentDateTime().Day;
    public static int NowDayOfWeek => (int)GetCurrentDateTime().DayOfWeek;
    public static int ToDayOfWeek(long unixSeconds) => (int)ToDateTimeFromUnix(unixSeconds).DayOfWeek;
    public static long NowDayTime => ToUTCTime(GetCurrentDateTime().Date);
    public static long EndOfThisMonthTime => ToUTCTime(new DateTime(NowYear, NowMonth, 1).AddMonths(1)) - 1;

    /// <summary>The next time that the day reaches an hour.</summary>
    public static long ClosestHourTime(long from, int hour)
    {
        long today = NowDayTime + hour * HOUR_SEC;
        return GetCurrntUTCTime() <= today ? today : today + DAY_SEC;
    }

    public static void AddTestAddTime(long seconds) => Now.TestAdd += seconds;
    public static void ResetestAddTime() => Now.TestAdd = 0;
    public static long ConnectRewardTime => (long)(RealTime - Now.ConnectedAt);
    public static void ReSetConnectRewardTime() => Now.ConnectedAt = RealTime;
}

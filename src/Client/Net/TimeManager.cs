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
        /// <summary>The server's time as it last told it, in Unix seconds.</summary>
        public long Standard;
        /// <summary>The real time at which it did.</summary>
        public double SetAt;
        /// <summary>Seconds that a test is ahead.</summary>
        public long TestAdd;
        /// <summary>The real time from which the player's stay is counted.</summary>
        public double ConnectedAt;
    }

    private static State Known => World.Current.Service<State>();
    private static double RealTime => World.Current.Clock.RealTime;

    public static void SetUTCStandard(long unixSeconds)
    {
        Known.Standard = unixSeconds;
        Known.SetAt = RealTime;
    }

    public static long runTime => (long)(RealTime - Known.SetAt);
    public static long GetCurrntUTCTime() => Known.Standard + runTime + Known.TestAdd;
    public static DateTime GetCurrentDateTime() => ToDateTimeFromUnix(GetCurrntUTCTime());
    public static DateTime GetNextDayDateTime() => GetCurrentDateTime().Date.AddDays(1);

    public static DateTime ToDateTimeFromUnix(long unixSeconds) => DateTime.UnixEpoch.AddSeconds(unixSeconds);
    public static long ToUTCTime(DateTime time) => (long)Math.Floor((time - DateTime.UnixEpoch).TotalSeconds);

    public static long ToUTCTime(string text) =>
        ToUTCTime(DateTime.Parse(text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind));

    /// <summary>For display only: the one place that knows the device's time zone.</summary>
    public static DateTime ToLocalTime(DateTime utc) => ToDateTimeFromUnix(ToUTCTime(utc) + (long)Offset.TotalSeconds);
    /// <summary>Stays a UTC time, in spite of its name.</summary>
    public static DateTime ToLocalTime(long unixSeconds) => ToDateTimeFromUnix(unixSeconds);
    public static int GetLocalDateDiffMinutesUTC() => (int)Offset.TotalMinutes;

    private static TimeSpan Offset
    {
        get
        {
            var now = DateTimeOffset.FromUnixTimeSeconds(GetCurrntUTCTime());
            return World.Current.Device.Zone.GetUtcOffset(now);
        }
    }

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

    /// <summary>The next time from now that a day reaches an hour.</summary>
    /// <param name="from">not used</param>
    public static long ClosestHourTime(long from, int hour)
    {
        long today = NowDayTime + hour * HOUR_SEC;
        return GetCurrntUTCTime() <= today ? today : today + DAY_SEC;
    }

    public static void AddTestAddTime(long seconds) => Known.TestAdd += seconds;
    public static void ResetestAddTime() => Known.TestAdd = 0;
    public static long ConnectRewardTime => (long)(RealTime - Known.ConnectedAt);
    public static void ReSetConnectRewardTime() => Known.ConnectedAt = RealTime;
}

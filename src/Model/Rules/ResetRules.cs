namespace Vantor.Model;

/// <summary>When missions, counters and offers start again: at 00:00 UTC of a day that the table names in words.</summary>
public static class ResetRules
{
    private const string Never = "없음", Daily = "매일", SeasonEnd = "시즌", Weekdays = "일월화수목금토";

    /// <summary>The next reset after that time.</summary>
    /// <exception cref="FormatException">the text names no reset</exception>
    public static DateTime GetNextReset(string reset, DateTime time)
    {
        if (reset == Never) return DateTime.MaxValue;
        if (reset == Daily) return time.Date.AddDays(1);
        if (reset == SeasonEnd) return Table.Get<TableCommonMultiPlayInfo>().GetLastCommonMultiPlay(time)?.SeasonEndTime ?? DateTime.MaxValue;
        var day = reset.Length == 3 && reset.EndsWith("요일", StringComparison.Ordinal) ? Weekdays.IndexOf(reset[0]) : -1;
        if (day < 0) throw new FormatException($"\"{reset}\" is no reset");
        var days = day - (int)time.DayOfWeek;
        return time.Date.AddDays(days > 0 ? days : days + 7);
    }
}

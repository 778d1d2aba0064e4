namespace Vantor.Model;

/// <summary>When missions, counters and offers start again: at 00:00 UTC of a day that the table names in words.</summary>
public static class ResetRules
{
    public const string Daily = "매일";
    private const string Never = "없음";
    private const string SeasonEnd = "시즌";
    private const string Weekdays = "일월화수목금토";

    /// <summary>A table's word for a reset.</summary>
    public static bool IsReset(string text) => text is Never or Daily or SeasonEnd || IsWeekday(text);

    /// <summary>Such as 월요일.</summary>
    private static bool IsWeekday(string text) =>
        text.Length == 3 && Weekdays.Contains(text[0]) && text.EndsWith("요일", StringComparison.Ordinal);

    /// <summary>The next reset after that time.</summary>
    /// <exception cref="FormatException">the text names no reset</exception>
    public static DateTime GetNextReset(string reset, DateTime time)
    {
        if (reset == Never) return DateTime.MaxValue;
        if (reset == Daily) return time.Date.AddDays(1);
        if (reset == SeasonEnd)
        {
            var season = Table.Get<TableCommonMultiPlayInfo>().GetLastCommonMultiPlay(time);
            return season?.SeasonEndTime ?? DateTime.MaxValue;
        }

        if (!IsWeekday(reset)) throw new FormatException($"\"{reset}\" is no reset");
        var days = Weekdays.IndexOf(reset[0]) - (int)time.DayOfWeek;
        return time.Date.AddDays(days > 0 ? days : days + 7);
    }
}

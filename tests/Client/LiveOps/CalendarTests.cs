/*
 * Checks which of seven day columns, counted from a given first day, the bar of a calendar event
 * covers.
 */
using Vantor.Model;

namespace Vantor.Client.Tests;

public class CalendarTests
{
    /// <summary>
    /// From 23 December the 25th is column 2; days outside the week are cut to 0 and 6.
    /// </summary>
    [Theory]
    [InlineData("2026-12-01T00:00", "2027-01-01T00:00", 0, 6)]
    [InlineData("2026-12-25T10:00", "2026-12-26T23:59", 2, 3)]
    [InlineData("2026-12-23T00:00", "2026-12-27T00:00", 0, 3)]   // over when Sunday begins
    [InlineData("2026-12-29T18:00", "2026-12-30T18:00", 6, 6)]
    public void A_bar_covers_the_days_of_its_event(string start, string end, int first, int last)
    {
        var row = new EventCalendarData { StartTime = DateTime.Parse(start), EndTime = DateTime.Parse(end) };
        Assert.Equal((first, last), GameEventCalendarPopup.GetColumns(row, new(2026, 12, 23)));
    }
}

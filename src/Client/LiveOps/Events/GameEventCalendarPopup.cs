namespace Vantor.Client;

/// <summary>What is on this week, from Wednesday to Tuesday.</summary>
[UIResourceKey("Prefab/Lobby/Event/Event_Calendar_Popup")]
public sealed class GameEventCalendarPopup : UIBasePopup
{
    private const int Days = 7;

    private CalendarDay[] _dayTitle = [];
    private SceneObject _elementRoot = null!;
    private GameEventCalendaElement _elementPrefab = null!;

    public void Setup()
    {
        var today = Now.Date;
        var start = today.AddDays(-(((int)today.DayOfWeek - (int)DayOfWeek.Wednesday + Days) % Days));
        foreach (var (i, title) in _dayTitle.Index()) title.Setup(start.AddDays(i), start.AddDays(i) == today);

        foreach (var old in _elementRoot.Children.ToList()) if (old.ActiveSelf) old.Destroy();
        foreach (var (i, row) in Table.Get<TableEventCalendar>().GetEventCalendarData(start, start.AddDays(Days).AddTicks(-1)).Index())
        {
            var bar = _elementPrefab.Object.Clone(_elementRoot).Get<GameEventCalendaElement>()!;
            bar.Object.SetActive(true);
            var (first, last) = GetColumns(row, start);
            bar.Setup(row, i, first, last);
        }
    }

    /// <summary>The columns that a bar covers, from 0. An event that ends at midnight does not reach the next day.</summary>
    public static (int First, int Last) GetColumns(EventCalendarData row, DateTime start) =>
        (Math.Clamp((row.StartTime - start).Days, 0, Days - 1), Math.Clamp((row.EndTime.AddTicks(-1) - start).Days, 0, Days - 1));
}

public sealed class CalendarDay : Component
{
    private SceneObject onObj = null!;
    private Label dateText = null!;

    public void Setup(DateTime date, bool isToday)
    {
        onObj.SetActive(isToday);
        dateText.Text = StringHelper.GetStringFormat("이벤트달력_날짜", date.Month, date.Day);
    }
}

/// <summary>A bar of the calendar, over the days of its event.</summary>
public sealed class GameEventCalendaElement : Component
{
    private Label _descText = null!;
    private SceneObject _dateBox = null!;
    private SceneObject[] _colors = [];

    public float _barWidhth { get; set; } = 125;

    public void Setup(EventCalendarData row, int number, int first, int last)
    {
        _descText.Text = StringHelper.GetString(row.BarText);
        _dateBox.Box.X = first * _barWidhth;
        _dateBox.Box.Width = (last - first + 1) * _barWidhth;
        foreach (var (i, color) in _colors.Index()) color.SetActive(i == number % _colors.Length);
    }
}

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
        var today = TimeManager.ToLocalTime(Now).Date;   // as on the player's own calendar
        int sinceWednesday = (today.DayOfWeek - DayOfWeek.Wednesday + Days) % Days;
        var start = today.AddDays(-sinceWednesday);
        foreach (var (i, title) in _dayTitle.Index()) title.Setup(start.AddDays(i), start.AddDays(i) == today);

        foreach (var old in _elementRoot.Children.Where(bar => bar.ActiveSelf).ToList()) old.Destroy();

        var rows = Table.Get<TableEventCalendar>().GetEventCalendarData(start, start.AddDays(Days).AddTicks(-1));
        foreach (var (i, row) in rows.Index())
        {
            var bar = _elementPrefab.Object.Clone(_elementRoot).Get<GameEventCalendaElement>()!;
            bar.Object.SetActive(true);

            var (first, last) = GetColumns(row, start);
            var (level, go) = WayTo(row);
            bar.Setup(row, i, first, last, level, go);
        }
    }

    public override void OnRefresh() => Setup();

    /// <summary>From which level on the player can join in, and how to get there.
    /// A bar with the name of an event leads to its page in the events' window, any other to the festival's road.</summary>
    private (int Level, Action Go) WayTo(EventCalendarData row)
    {
        var window = UIManager.Instance.FindPopup<GameEventPopup>();
        var page = Table.Get<TableGameEvent>().GetRows().Find(live => live.Name == row.BarText);
        if (page != null) return (page.Level, TurnToPage);

        var (_, level) = UIManager.CheckMoveType(MissionMoveType.Scene_Event);
        return (level, GoToFestival);

        void TurnToPage()
        {
            if (window?.Choose(row.BarText) == true) Close();
        }

        void GoToFestival() => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Event, Leave);

        void Leave()
        {
            Close();
            window?.Close();
        }
    }

    /// <summary>The columns that a bar covers, from 0. An event that ends at midnight does not reach the next day.</summary>
    public static (int First, int Last) GetColumns(EventCalendarData row, DateTime start)
    {
        return (Column(row.StartTime), Column(row.EndTime.AddTicks(-1)));

        int Column(DateTime time) => Math.Clamp((time - start).Days, 0, Days - 1);
    }
}

/// <summary>A day above the bars.</summary>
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

    [NotCloned] private Action? _go;
    private int _level;

    /// <param name="level">the bar says so while the player has still to reach it</param>
    public void Setup(EventCalendarData row, int number, int first, int last, int level, Action go)
    {
        _level = level;
        _go = go;
        _descText.Text = StringHelper.GetString(row.BarText) + (IsOpen ? "" : $" (Lv.{level})");
        _dateBox.Box.X = first * _barWidhth;
        _dateBox.Box.Width = (last - first + 1) * _barWidhth;
        foreach (var (i, color) in _colors.Index()) color.SetActive(i == number % _colors.Length);
    }

    private bool IsOpen => Player.GetUserLevel() >= _level;

    public void OnClickBar()
    {
        if (IsOpen) _go?.Invoke();
        else UIManager.Instance.SetToastMessage("토스트_컨텐츠_오픈레벨", _level);
    }
}

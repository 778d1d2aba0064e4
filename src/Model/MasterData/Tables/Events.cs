/*
 * Defines the rows and lookup tables behind the lobby's live events, their calendar and their
 * rewards. A caller gets the running events from TableGameEvent, then uses an event's id to find
 * its roulette, mail or board rows. Tables with one row per id build on BaseTableDic, while the
 * board tables hold several rows per event and filter them on each call. The level sheets are
 * chosen by a number instead of an event id.
 */
using System.ComponentModel;

namespace Vantor.Model;

/// <summary>A live event of the lobby. It runs after its start, up to and including its end.</summary>
public sealed class GameEventData
{
    public string Id { get; set; } = "";
    /// <summary>
    /// Compared with the caller's time as it stands, without time zone conversion, so both must be
    /// on the same clock.
    /// </summary>
    public DateTime StartTime { get; set; }
    public DateTime EndTime { get; set; }
    [Keyword] public GameEventType Event_Type { get; set; }
    [Keyword] public GameEventCategory Event_Category { get; set; }
    /// <summary>Its page, under "Prefab/Lobby/Event/EventPage/"; empty for none.</summary>
    [NamesFile("views/Prefab/Lobby/Event/EventPage/{0}.xml")] public string Prefab { get; set; } = "";
    /// <summary>What one play costs.</summary>
    [Price(OrNone = true)] public string Cost { get; set; } = "-1";
    /// <summary>
    /// The lowest player level that sees the event: with 10 here, a player of level 10 gets it and
    /// one of level 9 does not.
    /// </summary>
    [Names(typeof(UserLevelData), nameof(UserLevelData.Level))] public int Level { get; set; }
    [TextKey] public string Name { get; set; } = "";
    /// <summary>
    /// Ascending within a tab, so -1 comes before 0; equal numbers keep the order of the rows,
    /// because the LINQ sort is stable.
    /// </summary>
    [Takes(int.MinValue)] public int Order { get; set; }
    [Keyword] public MissionMoveType MoveType { get; set; }
    [Keyword] public MissionMoveType RecommandType { get; set; }
}

public enum GameEventType
{
    [Description("배너")] Banner,
    [Description("룰렛")] Roulette,
    [Description("보드")] Board,
    [Description("빙고")] Bingo,
    [Description("결제")] Purchase,
    [Description("이메일")] Email,
    [Description("미션")] Mission,
}

/// <summary>The tabs of the event popup.</summary>
public enum GameEventCategory
{
    /// <summary>
    /// Tabs sort by the number of the member, not by its text, so Event_Tab_10 follows Event_Tab_9.
    /// Reordering the members reorders the events.
    /// </summary>
    [Description("이벤트_탭_1")] Event_Tab_1,
    [Description("이벤트_탭_2")] Event_Tab_2,
    [Description("이벤트_탭_3")] Event_Tab_3,
    [Description("이벤트_탭_4")] Event_Tab_4,
    [Description("이벤트_탭_5")] Event_Tab_5,
    [Description("이벤트_탭_6")] Event_Tab_6,
    [Description("이벤트_탭_7")] Event_Tab_7,
    [Description("이벤트_탭_8")] Event_Tab_8,
    [Description("이벤트_탭_9")] Event_Tab_9,
    [Description("이벤트_탭_10")] Event_Tab_10,
}

[Table("GameEvent.json")]
public sealed class TableGameEvent : BaseTableDic<string, GameEventData>
{
    /// <summary>The events that run now for a player of that level, in the order of their tabs.</summary>
    public List<GameEventData> GetEventDatas(DateTime now, int userLevel) =>
    [
        .. data.Where(row => row.StartTime < now && now <= row.EndTime && row.Level <= userLevel)
            .OrderBy(row => row.Event_Category).ThenBy(row => row.Order),
    ];
}

/// <summary>A bar of the event calendar.</summary>
public sealed class EventCalendarData
{
    /// <summary>
    /// A bar holds no event id, so its dates are its own and do not follow a change to a
    /// GameEventData row.
    /// </summary>
    public int Id { get; set; }
    public DateTime StartTime { get; set; }
    public DateTime EndTime { get; set; }
    [TextKey] public string BarText { get; set; } = "";
    [Takes(int.MinValue)] public int Order { get; set; }
}

/// <summary>
/// Both ends count: for a span from day 10 to day 20, a bar of days 5 to 10 is included, as is one
/// of days 1 to 30, but one that starts on day 21 is not.
/// </summary>
[Table("EventCalendar.json")]
public sealed class TableEventCalendar : BaseTable<EventCalendarData>
{
    /// <summary>The bars that touch the span.</summary>
    public List<EventCalendarData> GetEventCalendarData(DateTime startTime, DateTime endTime) =>
        [.. data.Where(row => row.EndTime >= startTime && row.StartTime <= endTime).OrderBy(row => row.Order)];
}

public sealed class RouletteData
{
    /// <summary>The live event.</summary>
    [Names(typeof(GameEventData))] public string Id { get; set; } = "";
    /// <summary>The sheet of its rewards, eight rows; see <see cref="TableRewardProb"/>.</summary>
    [NamesSheet("Reward_Prob_")] public string RewardProb { get; set; } = "";
}

[Table("RouletteEvent.json")]
public sealed class TableRouletteEvent : BaseTableDic<string, RouletteData>;

public sealed class EventMailRewardData
{
    [Names(typeof(GameEventData))] public string Id { get; set; } = "";
    [Items] public string Reward { get; set; } = "";
    [TextKey] public string Subject { get; set; } = "";
    [TextKey] public string Content { get; set; } = "";
}

[Table("EventMailReward.json")]
public sealed class TableEventMailReward : BaseTableDic<string, EventMailRewardData>;

/// <summary>A square of the board game.</summary>
public sealed class BoardEventRewardData
{
    public string Id { get; set; } = "";
    public int Position { get; set; }
    public string Reward { get; set; } = "";
}

[Table("BoardEventReward.json")]
public sealed class TableBoardEventReward : BaseTable<BoardEventRewardData>
{
    /// <summary>
    /// An unknown event gives an empty list, not null. Rows keep the order of the table and are not
    /// sorted by Position.
    /// </summary>
    public List<BoardEventRewardData> GetBoardEventRewardData(string eventId) => data.FindAll(row => row.Id == eventId);
}

/// <summary>The reward for so many laps of the board.</summary>
public sealed class BoardEventClearRewardData
{
    public string Id { get; set; } = "";
    public int ClearCount { get; set; }
    public string Reward { get; set; } = "";
}

[Table("BoardEventClearReward.json")]
public sealed class TableBoardEventClearReward : BaseTable<BoardEventClearRewardData>
{
    /// <summary>
    /// Not sorted by ClearCount; a caller that needs ascending laps must sort the list itself.
    /// </summary>
    public List<BoardEventClearRewardData> GetBoardEventClearRewardData(string eventId) => data.FindAll(row => row.Id == eventId);
}

public sealed class EventLevelInfoData
{
    public string Id { get; set; } = "";
    public int EventLevel { get; set; }
    public int Prob { get; set; }
}

[Table("Event_LevelInfo[_0-9]*.json")]
public sealed class TableEventLevelInfo : BaseTableListDic<EventLevelInfoData>
{
    public List<EventLevelInfoData>? GetEventLevelInfo(int index) => GetRowByKey($"Event_LevelInfo_{index}");

    /// <summary>
    /// Both bounds are inclusive: of levels 1, 5 and 10, the range 5 to 10 keeps 5 and 10. The
    /// result is null when the sheet is not found, but empty when no level fits. Prob is not
    /// rescaled, so a draw must use the sum of the rows that remain.
    /// </summary>
    public List<EventLevelInfoData>? GetMatchEventLevelInfo(int index, int minLevel, int maxLevel) =>
        GetEventLevelInfo(index)?.FindAll(row => minLevel <= row.EventLevel && row.EventLevel <= maxLevel);
}

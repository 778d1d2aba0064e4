namespace Vantor.Client;

/// <summary>What the lobby's button, the tabs and the pages ask about the live events.</summary>
public static class LiveEvents
{
    /// <summary>The events that run for this player and are not done with.</summary>
    public static List<GameEventData> Running =>
        Table.Get<TableGameEvent>().GetEventDatas(Now, Player.GetUserLevel()).FindAll(row => !IsOver(row));

    /// <summary>What the player did in an event; none at first.</summary>
    public static UserGameEventInfo? GetRecord(string eventId) => Data.GameEventInfos.Find(held => held.GameEventId == eventId);

    /// <summary>The event's missions that are open now.</summary>
    public static List<MissionData> GetMissions(string eventId)
    {
        var now = Now;
        return Table.Get<TableMission>()
            .GetMissionDatasByCategory(MissionCategoryType.GameEvent)
            .FindAll(row => row.GameEventId == eventId && row.StartTime < now && now < row.EndTime);
    }

    private static bool IsDone(MissionData mission) =>
        Data.GeteMissions(MissionCategoryType.GameEvent)
            .Exists(held => held.Case == mission.Id && held.State == MissionStateType.Completed);

    /// <summary>Events without an end stay until the player has everything; the letter goes with its confirmation.</summary>
    private static bool IsOver(GameEventData row)
    {
        if (row.Event_Type == GameEventType.Email) return GetRecord(row.Id) is { ValueString2.Length: > 0 };
        if (!row.EndTime.IsEndless()) return false;

        return row.Event_Type switch
        {
            GameEventType.Purchase => GetRecord(row.Id)?.Value1 >= LiveEventRules.GetPaidDays(row.Id),
            GameEventType.Mission => GetMissions(row.Id).TrueForAll(IsDone),
            _ => false,
        };
    }

    /// <summary>Whether something waits in the event, or it was never looked at.</summary>
    public static bool HasNews(GameEventData row) =>
        World.Current.Device.Preferences.Number(SeenKey(row)) == 0 || HasGift(row);

    /// <summary>Whether there is something to take: a gift, or a turn that can be paid.</summary>
    public static bool HasGift(GameEventData row) => CanPlay(row) || row.Event_Type switch
    {
        GameEventType.Mission => Data.GetUncompleteMissions(MissionCategoryType.GameEvent, row.Id).Count > 0,
        GameEventType.Purchase => GetRecord(row.Id)?.HasDayToTake(Now) ?? false,
        _ => false,
    };

    /// <summary>What one turn costs; none when the event costs nothing.</summary>
    public static ItemForm? GetCost(GameEventData row) => DslUtil.FirstItem(row.Cost);

    private static bool CanPlay(GameEventData row) => GetCost(row) is { } cost && Player.CanPay(cost);

    public static void MarkSeen(GameEventData row)
    {
        World.Current.Device.Preferences.Set(SeenKey(row), 1);
        World.Current.Device.Preferences.Save();
    }

    private static string SeenKey(GameEventData row) => $"{row.Id}_{Player.UserId}";
}

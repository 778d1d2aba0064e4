using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>
/// What a player has of a week or month that the clock does not show now. Clocks can be wrong, so it is not thrown away:
/// the last few records wait here, and go on when their time is there again.
/// </summary>
public sealed class OtherTimes
{
    private const int Most = 3, MostMissions = 30;

    public List<UserMission> Missions { get; set; } = [];
    public List<UserAttendance> Sheets { get; set; } = [];
    public List<UserBattlePass> Passes { get; set; } = [];
    public List<UserSeasonInfo> Seasons { get; set; } = [];

    public void Put(UserMission mission) => Put(Missions, mission, MostMissions);
    public void Put(UserAttendance sheet) => Put(Sheets, sheet, Most);
    public void Put(UserBattlePass pass) => Put(Passes, pass, Most);
    public void Put(UserSeasonInfo season) => Put(Seasons, season, Most);

    private static void Put<T>(List<T> waiting, T record, int most)
    {
        waiting.Add(record);
        if (waiting.Count > most) waiting.RemoveAt(0);
    }

    /// <summary>The record, which then waits no more.</summary>
    public static T? TakeUp<T>(List<T> waiting, Predicate<T> isWanted) where T : class
    {
        if (waiting.FindLast(isWanted) is not { } record) return null;
        waiting.Remove(record);
        return record;
    }
}

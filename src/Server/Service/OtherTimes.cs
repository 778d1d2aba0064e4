using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>
/// What a player has of a week or month that the clock does not show now. Clocks can be wrong, so it is not thrown away:
/// the last few records wait here, and go on when their time is there again.
/// </summary>
public sealed class OtherTimes
{
    private const int MostMissions = 30;
    private const int MostOfOthers = 3;

    public List<UserMission> Missions { get; set; } = [];
    public List<UserAttendance> Sheets { get; set; } = [];
    public List<UserBattlePass> Passes { get; set; } = [];
    public List<UserSeasonInfo> Seasons { get; set; } = [];

    public void Put(UserMission mission) => Put(Missions, mission, MostMissions);
    public void Put(UserAttendance sheet) => Put(Sheets, sheet, MostOfOthers);
    public void Put(UserBattlePass pass) => Put(Passes, pass, MostOfOthers);
    public void Put(UserSeasonInfo season) => Put(Seasons, season, MostOfOthers);

    private static void Put<T>(List<T> waiting, T record, int most)
    {
        waiting.Add(record);
        if (waiting.Count > most) waiting.RemoveAt(0);
    }

    /// <summary>Finds a record and takes it out of the list; null when none is wanted.</summary>
    public static T? TakeUp<T>(List<T> waiting, Predicate<T> isWanted) where T : class
    {
        if (waiting.FindLast(isWanted) is not { } record) return null;
        waiting.Remove(record);
        return record;
    }
}

/*
 * Lists an event's missions that the player's level has unlocked, and rebuilds the whole list
 * after a claim so that states, order and tab marks are current.
 */
namespace Vantor.Client;

/// <summary>The missions of an event, what can be taken on top.</summary>
public sealed class GameEventMissionPage : GameEventPageBase
{
    private InfiniteScroll _scroll = null!;

    protected override void Setup()
    {
        int level = Player.GetUserLevel();
        var held = Data.GeteMissions(MissionCategoryType.GameEvent);
        // A mission the player holds no entry for is shown from its table row. State decides the
        // order, and the earlier end comes first among equals.
        var missions = LiveEvents.GetMissions(Event.Id)
            .Where(row => row.UnlockUserLevel <= level)
            .Select(row => (Row: row, Mission: held.Find(mission => mission.Case == row.Id) ?? row.ToUserMission()))
            .OrderBy(one => one.Mission.State.GetStateSortValue())
            .ThenBy(one => one.Row.EndTime)
            .Select(one => one.Mission)
            .ToList();
        _scroll.OnFill = (i, row) => ((MissionListItem)row).Setup(missions[i], OnClaimed, Window.Close, Setup);
        _scroll.InitData(missions.Count, firstSetting: true);
    }

    private void OnClaimed(LocalResponse.MissionComplete answer)
    {
        MissionUtil.CountToday();
        UIManager.Instance.SetCommonReward(answer.Rewards);
        Setup();
        Window.RefreshTab();
    }
}

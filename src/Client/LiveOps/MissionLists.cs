/*
 * Shows missions in popups that share one way of listing them. A subclass says which missions
 * belong in its list and in what order; the base reads them anew on each Setup, fills the rows and
 * handles a taken reward: first OnClaimed, then the reward window, then a fresh list. The last
 * popup here has no list, it shows one message and closes by itself.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>A popup with one list of missions.</summary>
public abstract class MissionListPopup : UIBasePopup
{
    private InfiniteScroll _scroll = null!;
    private SceneObject _root = null!, _goEmpty = null!;

    protected abstract IEnumerable<UserMission> Missions { get; }

    /// <summary>A mission's reward was taken.</summary>
    protected virtual void OnClaimed() { }

    public override void OnRefresh() => Setup();

    public void Setup()
    {
        // Copied once, because rows are filled later, while scrolling. Count and index must then
        // still refer to the same list, even if the data has changed meanwhile.
        var missions = Missions.ToList();
        _root.FitRows(missions.Count, pitch: 90, frame: 82);
        // Setup is also handed over as the callback for a mission whose time is over, so the list
        // is read again and such a mission can drop out.
        _scroll.OnFill = (i, row) => ((MissionListItem)row).Setup(missions[i], ShowReward, Close, Setup);
        _scroll.InitData(missions.Count, firstSetting: true);
        _goEmpty.SetActive(missions.Count == 0);
    }

    private void ShowReward(LocalResponse.MissionComplete answer)
    {
        OnClaimed();
        UIManager.Instance.SetCommonReward(answer.Rewards, () =>
        {
            // The popup may have been closed while the reward window was open; then nothing is
            // rebuilt.
            if (Object.IsActive) Setup();
        });
    }
}

/// <summary>The achievements, those on top whose reward can be taken.</summary>
[UIResourceKey("Prefab/Lobby/Achievement/Achievement_Popup")]
public sealed class AchievementPopup : MissionListPopup
{
    protected override IEnumerable<UserMission> Missions =>
        Data.GeteMissions(MissionCategoryType.Achieve).OrderBy(mission => mission.State.GetStateSortValue());
}

/// <summary>Missions that are open for some days only, the one that ends first on top.</summary>
[UIResourceKey("Prefab/Lobby/SpecialMission_Popup")]
public sealed class SpecialMissionPopup : MissionListPopup
{
    protected override IEnumerable<UserMission> Missions
    {
        get
        {
            // Time and level are taken once, so that all rows are judged by the same values.
            var now = Now;
            int level = Player.GetUserLevel();
            var held = Data.GeteMissions(MissionCategoryType.Spot);
            // Starts from the table and not from the player's missions, so one without a record
            // yet appears too, as in progress. Both time limits are exclusive: at EndTime itself
            // the mission is gone. Those that belong to a game event are left out. State sorts
            // before the end time, which decides only among equals.
            return from row in Table.Get<TableMission>().GetMissionDatasByCategory(MissionCategoryType.Spot)
                   where row.StartTime < now && now < row.EndTime
                   where string.IsNullOrEmpty(row.GameEventId) && row.UnlockUserLevel <= level
                   let mission = held.Find(m => m.Case == row.Id) ?? new UserMission { Case = row.Id, State = MissionStateType.InProgress }
                   orderby mission.State.GetStateSortValue(), row.EndTime
                   select mission;
        }
    }

    public override void OnPush()
    {
        base.OnPush();
        Data.ReqEnterUIGuideMission("이벤트미션");
    }

    public override void OnPop()
    {
        base.OnPop();
        UIManager.Instance.Find<Lobby_Root>()?.SpotMissionProcess();
    }

    protected override void OnClaimed() => MissionUtil.CountToday();
}

/// <summary>The way that the guide has led the player so far, and its next step.</summary>
[UIResourceKey("Prefab/Lobby/GuideMission/GuideMission_Popup")]
public sealed class GuideMissionPopup : MissionListPopup
{
    /// <summary>
    /// Steps that lie further ahead are held back: only completed ones and the current one pass.
    /// </summary>
    protected override IEnumerable<UserMission> Missions =>
        Data.GeteMissions(MissionCategoryType.Guide)
            .Where(mission => mission.State == MissionStateType.Completed || mission == Data.GetCurrentGuideMission())
            .OrderBy(mission => mission.State.GetStateSortValue());
}

/// <summary>What the guide asks for, said once more where it is to be done.</summary>
[UIResourceKey("Prefab/Lobby/GuideMission/GuideMission_System_Popup")]
public sealed class GuideMissionSystemMsg : UIBasePopup
{
    private Label _msgText = null!;

    public void Setup(string message)
    {
        _msgText.Text = message;
        // The closing starts with the text, so Setup has to be called for the message to go away
        // by itself.
        Run(Co_WaitClose());
    }

    private IEnumerator Co_WaitClose()
    {
        yield return Wait.Seconds(1.5);
        Close();
    }
}

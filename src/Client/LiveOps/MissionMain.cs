/*
 * Runs the popup with the daily and weekly missions, whose tabs share one list, one gauge and one
 * row of gift boxes. _missionState picks the categories, and Setup redraws everything from Data. A
 * claimed mission takes a longer way: its points fly to the gauge first, and only their arrival
 * calls Setup, which lets the gauge grow. A gift box claims its own present through
 * MissionUtil.Complete and then calls back to have the popup redrawn.
 */
using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>The tabs of the missions' popup.</summary>
public enum MissionState { Daily = 0, Weekly = 1 }

/// <summary>The missions of the day and of the week.
/// Each gives points; the points fill a gauge with presents along its way.</summary>
[UIResourceKey("Prefab/Lobby/Mission_Popup")]
public sealed class MissionMain : UIBasePopup
{
    private InfiniteScroll _scroll = null!;
    private SceneObject _empty = null!, _targetTransform = null!, _flyingPoints = null!;
    private CallingMark[] _alertNew = [];
    private Toggle[] _toggles = [];
    private TimeTracker _timer = null!;
    private Image _slider = null!;
    private Label _missionExp = null!;
    private GiftBox[] _giftBoxes = [];
    private Particles _missionCoinEffect = null!;
    private MissionState _missionState;
    /// <summary>
    /// The gauge's running growth, kept so that the next drawing can stop it.
    /// </summary>
    [NotCloned] private Tween? _growing;

    /// <summary>
    /// Seconds the points are in flight. The gauge's growth has a time of its own.
    /// </summary>
    public float _duration { get; set; } = .4f;

    private bool IsDaily => _missionState == MissionState.Daily;
    private MissionCategoryType Shown => IsDaily ? MissionCategoryType.Daily : MissionCategoryType.Weekly;
    private MissionCategoryType ShownPoints => IsDaily ? MissionCategoryType.DailyPoint : MissionCategoryType.WeeklyPoint;
    /// <summary>
    /// The gauge is itself a mission, in a category of its own: its progress is the points, its
    /// steps are the presents. Null when the player has none.
    /// </summary>
    private UserMission? Points => Data.GeteMissions(ShownPoints).FirstOrDefault();

    public override void OnPush()
    {
        base.OnPush();
        _missionState = MissionState.Daily;
        Data.ReqEnterUIGuideMission("미션");
    }

    public override void OnPop()
    {
        base.OnPop();
        UIManager.Instance.Find<Lobby_Root>()?.SpotMissionProcess();
    }

    public override void OnRefresh() => Setup(isCompleteMission: false);

    /// <param name="isCompleteMission">a reward was just taken: the rows stay where they are, and the gauge grows</param>
    public void Setup(bool isCompleteMission)
    {
        // Both marks are set whichever tab is open, and each looks at the missions as well as at
        // the presents of the gauge.
        _alertNew[0].Show(IsWaiting(MissionCategoryType.Daily, MissionCategoryType.DailyPoint));
        _alertNew[1].Show(IsWaiting(MissionCategoryType.Weekly, MissionCategoryType.WeeklyPoint));
        foreach (var (i, toggle) in _toggles.Index()) toggle.SetSilently(i == (int)_missionState);
        // NextResetTime gives a span, not a moment, hence the sum: to the next day for daily
        // missions, to Monday for weekly ones.
        _timer.SetTargetTimeUtc(Now + util.NextResetTime(IsDaily ? "매일" : "월요일"));
        Fill(first: !isCompleteMission);
        ShowPoints(grows: isCompleteMission);
    }

    /// <summary>Whether a reward of such missions can be taken.</summary>
    internal static bool IsWaiting(params MissionCategoryType[] categories) =>
        Array.Exists(categories, category => Data.GetUncompleteMissions(category).Count > 0);

    public void OnClickTab(int tab)
    {
        if ((int)_missionState == tab) return;
        _missionState = (MissionState)tab;
        Setup(isCompleteMission: false);
    }

    private void Fill(bool first)
    {
        int level = Player.GetUserLevel();
        // A mission without a row in the table drops out too, since comparing null with the level
        // gives false.
        var missions = Data.GeteMissions(Shown)
            .Where(mission => Table.Get<TableMission>().GetData(mission.Case)?.UnlockUserLevel <= level)
            .OrderBy(mission => mission.State.GetStateSortValue())
            .ToList();

        _scroll.OnFill = (i, row) =>
        {
            var item = (MissionListItem)row;
            // The row is passed on because the points start from where it stands. The answer is
            // not used: the flight takes the place of a reward window.
            item.Setup(missions[i], answer => OnClaimed(item), Close);
        };
        _scroll.InitData(missions.Count, firstSetting: first);
        _empty.SetActive(missions.Count == 0);
    }

    private void OnClaimed(MissionListItem row)
    {
        MissionUtil.CountToday();
        SoundManager.Instance.PlayFx("FX_outgame_dailymission_complete.wav");
        MoveMissionExp(row.Box.WorldPoint);
    }

    /// <summary>The points fly from the mission into the gauge, which then grows.</summary>
    private void MoveMissionExp(Vector2 from)
    {
        // A copy flies, so the pattern stays for the next claim, and a second flight can start
        // before the first has landed.
        var flying = _flyingPoints.Clone(_flyingPoints.Parent);
        flying.SetActive(true);
        var to = _targetTransform.Box.WorldPoint;
        // The middle of the way, pushed aside to bend it. From (400, 200) to (200, 600) the middle
        // is (300, 400) and the bow (140, 460).
        var bow = (from + to) / 2 + new Vector2(-160, 60);
        flying.GetOrAdd<BezierObject>().MoveExp(from, bow, to, Eases.InQuad, _duration, endScaleValue: .6f, Arrive);

        // The popup is redrawn only now, so the gauge does not grow before the points have reached
        // it.
        void Arrive()
        {
            flying.Destroy();
            _missionCoinEffect.Play();
            Setup(isCompleteMission: true);
        }
    }

    private void ShowPoints(bool grows)
    {
        if (Points is not { } points) return;
        // The last step's goal is the full length of the gauge. Without points or steps, gauge and
        // boxes stay as they were.
        if (Table.Get<TableMissionStep>().GetLast(points.Case) is not { } last) return;

        // With a last goal of 100, 40 points fill 0.4, and 130 are held at 1. The text beside it
        // gets the progress uncut.
        float share = Math.Clamp((float)points.Progress / last.GoalCount, 0, 1);
        _missionExp.Text = util.Progress(points.Progress, last.GoalCount);
        _growing?.Stop();   // it may be the other tab's gauge that still grows
        if (grows) _growing = Object.TweenValue(_slider.Fill, share, .4f, value => _slider.Fill = value);
        else _slider.Fill = share;

        var steps = Table.Get<TableMissionStep>().GetMissionSteps(points.Case);
        foreach (var (i, box) in _giftBoxes.Index())
        {
            box.Object.SetActive(i < steps.Count);
            if (i >= steps.Count) continue;

            // A box stands where its goal lies on the gauge: 30 of 100 gives 0.3. Boxes beyond the
            // number of steps were hidden above.
            float place = (float)steps[i].GoalCount / last.GoalCount;
            box.Setup(points, steps[i], place, HideRewards, () => Setup(isCompleteMission: false));
        }
    }

    private void HideRewards()
    {
        foreach (var box in _giftBoxes) box.ShowReward(false);
    }
}

/// <summary>A present on the way of the gauge: closed, shaking when it can be opened, open.</summary>
public sealed class GiftBox : Component, IExplains
{
    private SceneObject _close = null!, _open = null!, _blur = null!, _rewardInfo = null!;
    private ItemSlot[] _rewards = [];
    private Label _missionExp = null!;
    private Button _btn = null!;

    [NotCloned] private Action? _viewAction, _opened;
    private bool _ready;
    /// <summary>
    /// The id of the points' mission, the same for all boxes; a claim names this and not the single
    /// step.
    /// </summary>
    private string _case = "";

    /// <param name="place">its place on the gauge, from 0 to 1</param>
    /// <param name="viewAction">before this one tells what it holds</param>
    public void Setup(UserMission points, MissionStepData step, float place, Action viewAction, Action opened)
    {
        _viewAction = viewAction;
        _opened = opened;
        _case = points.Case;

        // Presents are opened in their order, so only the next one can be ready.
        _ready = points.Step == step.Step - 1 && points.State == MissionStateType.Completeable;
        // points.Step is the last step taken. At 2, boxes 1 and 2 are open, 3 is ready if the
        // mission can be completed, and 4 is closed.
        bool taken = points.Step >= step.Step;
        _open.SetActive(taken);
        _close.SetActive(!taken);
        _blur.SetActive(_ready);
        _btn.Interactable = true;
        _missionExp.Text = $"{step.GoalCount}";
        // Measured back from the far end: on a parent 400 wide, place 1 gives 0 and place 0.3
        // gives -280.
        Box.X = (place - 1) * Object.Parent!.Box.Size.X;
        ItemSlot.Fill(_rewards, DslUtil.ParseItemForm(step.Reward));
        ShowReward(false);

        // Setup runs again on the same box, so the old shaking has to end before another may
        // start.
        Stop(nameof(Shake));
        _close.Box.Scale = Vector2.One;   // filled anew in the middle of a shake, it would stay bent
        if (_ready) Run(Shake());
    }

    private IEnumerator Shake()
    {
        while (true)
        {
            _close.ShakeScale(seconds: .5f, strength: .5f, vibrations: 5);
            // Counted from the start of the shake, not from its end, so the box rests for about
            // 0.9 seconds.
            yield return Wait.Seconds(1.4);
        }
    }

    public void ShowReward(bool on) => _rewardInfo.SetActive(on);

    bool IExplains.IsOpen => _rewardInfo.IsActive;
    void IExplains.Close() => ShowReward(false);

    public void OnClick()
    {
        if (_ready)
        {
            _ = Open();
            return;
        }

        // Read before the call below, which hides what all boxes hold, this one too. Read after
        // it, a second click would show the contents again instead of hiding them.
        bool shown = _rewardInfo.ActiveSelf;
        _viewAction?.Invoke();
        ShowReward(!shown);
    }

    private async Task Open()
    {
        // Keeps a second click from claiming again while the answer is awaited. Setup turns the
        // button on once more.
        _btn.Interactable = false;
        var answer = await MissionUtil.Complete(_case);
        // Called after a refusal as well, where the answer is null: the redraw frees the button
        // and shows the box as the data has it.
        _opened?.Invoke();
        UIManager.Instance.SetCommonReward(answer?.Rewards);
    }
}

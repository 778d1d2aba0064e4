/*
 * Shows the attendance sheet as a row of day icons and claims a day's gift. The popup's Setup
 * reads the current sheet and hands every icon its state, reward and next ad time; between OnPush
 * and OnPop it runs again whenever the attendance data changes. An icon keeps what it was handed,
 * and a click on it claims at once or after an ad. The click itself marks nothing as taken: that
 * look comes from a later Setup with the new state.
 */
namespace Vantor.Client;

/// <summary>Seven gifts for seven visits.</summary>
[UIResourceKey("Prefab/Lobby/Event_Attendance_Popup")]
public sealed class WeeklyAttendancePopup : UIBasePopup
{
    private WeeklyAttendanceIcon[] weeklyIcons = [];
    private TimeTracker _timeTracker = null!;

    public override void OnPush()
    {
        base.OnPush();
        Data.OnChangeAttendance_Event += Setup;
        Data.ReqEnterUIGuideMission("출석부");
    }

    public override void OnPop()
    {
        base.OnPop();
        Data.OnChangeAttendance_Event -= Setup;
    }

    public void Setup()
    {
        if (Data.Attendance is not { } attendance) return;
        if (Table.Get<TableAttendance>().GetData(attendance.AttendanceId) is not { } sheet) return;

        _timeTracker.SetTargetTimeUtc(sheet.End);

        // Without an ad row or a view record, next stays null and the days are still filled in.
        var ad = Table.Get<TableAd>().GetRows().Find(row => row.RewardType == AdRewardType.Attendance);
        var watched = Data.AdList.Find(record => record.AdId == ad?.Id);
        DateTime? next = null;
        if (ad == null || watched == null) Log.Error("check attendance ad id or ad reward type");
        else next = Player.GetNextDailyView(ad, watched, Now);

        foreach (var (i, icon) in weeklyIcons.Index())
        {
            // Days count from 1 and rewards from 0, so icon 0 shows Rewards[0] as day 1. The sheet
            // needs a reward entry for every icon; a day whose entry yields no item leaves its
            // icon untouched.
            int day = i + 1;
            if (DslUtil.FirstItem(sheet.Rewards[i]) is { } reward) icon.Setup(util.GetAttendanceState(day), reward, day, ad, next);
        }
    }
}

/// <summary>A day of the sheet, with its gift.</summary>
public sealed class WeeklyAttendanceIcon : Component
{
    private ItemSlot _itemIcon = null!;
    private Label _countText = null!, _dayText = null!;
    private CallingMark _attendanceBtnObj = null!;
    private SceneObject _adBtnObj = null!, _clearCoverObj = null!, _glow = null!, _stamp = null!;
    private TimeTracker _timeTracker = null!;
    private Particles _resultEff = null!;

    [NotCloned] private EWEEKLYATTENDACE_STATE? curState;
    [NotCloned] private AdData? _adData;
    [NotCloned] private ItemForm? _reward;
    private DateTime _delay;

    public void Setup(EWEEKLYATTENDACE_STATE state, ItemForm reward, int day, AdData? ad, DateTime? nextView)
    {
        _reward = reward;
        _adData = ad;
        // A missing time becomes the earliest date, which never lies ahead of Now, so neither the
        // countdown nor the click waits.
        _delay = nextView ?? DateTime.MinValue;

        _itemIcon.SetItem(reward, countView: false);
        _countText.Text = util.ToCurrency(reward.itemValue);
        _dayText.Text = StringHelper.GetStringFormat("출석부_날짜", day);

        bool open = state is EWEEKLYATTENDACE_STATE.CLEAR or EWEEKLYATTENDACE_STATE.ADCLEAR;
        _itemIcon._clickLock = open;
        // Null also clears the handler left by an earlier Setup, when the day could still be
        // claimed.
        _itemIcon.OnClickItemEvent = open ? OnClickClear : null;
        _attendanceBtnObj.Show(open, isFree: state == EWEEKLYATTENDACE_STATE.CLEAR);
        _glow.SetActive(state == EWEEKLYATTENDACE_STATE.CLEAR);
        _adBtnObj.SetActive(state == EWEEKLYATTENDACE_STATE.ADCLEAR);
        _timeTracker.Object.SetActive(state == EWEEKLYATTENDACE_STATE.ADCLEAR && _delay > Now);
        if (_timeTracker.Object.ActiveSelf) _timeTracker.CountDown(_delay, () => _timeTracker.Object.SetActive(false));
        _clearCoverObj.SetActive(state == EWEEKLYATTENDACE_STATE.REWARD);

        // The stamp falls only when the day was taken just now.
        if (state == EWEEKLYATTENDACE_STATE.REWARD && curState is { } old && old != state)
        {
            _stamp.Box.Scale = new(2.4f);
            _stamp.ScaleTo(new(1), .22f, Eases.InCubic).Then(() => _resultEff.Play());
        }
        // Stored last, because the test above needs the state of the previous Setup: CLEAR then
        // REWARD drops the stamp, while null then REWARD, a sheet opened with the day already
        // taken, does not.
        curState = state;
    }

    public void OnClickClear()
    {
        if (!_attendanceBtnObj.Object.ActiveSelf) return;
        // Room is checked before the ad, so nobody watches one for a gift that does not fit.
        if (_reward is not { } reward || !Player.HasRoomFor(reward)) return;

        // The ad button is active in ADCLEAR alone, so here it tells a free claim from one that
        // costs a video.
        if (!_adBtnObj.ActiveSelf) SendReward();
        else if (_delay >= Now) AD.SayWhen(_delay);
        else AD.Show(_adData, _ => SendReward(), isIngame: false);
    }

    private void SendReward()
    {
        _resultEff.Play();
        NetworkManager.Instance.Request("attendance/reward-attendance", new RewardAttendance());
    }
}

/// <summary>A day of the attendance sheet: not yet due, taken, to be taken, to be taken early for an ad.</summary>
public enum EWEEKLYATTENDACE_STATE { NONE, REWARD, CLEAR, ADCLEAR }

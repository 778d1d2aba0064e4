namespace Vantor.Client;

/// <summary>A mission in any list: what to do, how far it is, and what can be done about it now.
/// Taking the reward and going to the place are the same everywhere.</summary>
public sealed class MissionListItem : ScrollItem
{
    private Label _desc = null!, _progress = null!, _lockText = null!;
    private ItemSlot _rewardItem = null!;
    private SceneObject _receiveBtn = null!, _moveBtn = null!, _ingObj = null!, _lock = null!;
    // The small row of the lobby does without these.
    private Image? _slider;
    private Label? _expValue;
    private TimeTracker? _time;
    private SceneObject? _gray, _points;

    [NotCloned] private MissionStepData? _step;
    [NotCloned] private Action<LocalResponse.MissionComplete>? _claimed;
    [NotCloned] private Action? _leave;

    /// <param name="claimed">after the reward was taken</param>
    /// <param name="leave">closes the list when the mission's place has opened</param>
    /// <param name="ended">the mission's time is over</param>
    public void Setup(UserMission mission, Action<LocalResponse.MissionComplete> claimed, Action leave, Action? ended = null)
    {
        _claimed = claimed;
        _leave = leave;
        _step = mission.GetCurrentStep();
        if (_step == null)
        {
            Log.Error("check mission table");
            return;
        }

        var row = Table.Get<TableMission>().GetData(mission.Case);
        _desc.Text = util.GetMissionDesc(_step);
        ShowProgress(mission, _step);
        ShowReward(_step);
        ShowButtons(mission, _step, row);

        bool isOfSomeDays = row is { Category: MissionCategoryType.Spot or MissionCategoryType.GameEvent };
        bool ends = ended != null && isOfSomeDays && !row!.EndTime.IsEndless();
        _time?.Object.SetActive(ends);
        if (ends) _time?.CountDown(row!.EndTime, ended!);
    }

    private void ShowProgress(UserMission mission, MissionStepData step)
    {
        int goal = step.GoalCount;
        long progress = mission.Progress;
        if (step.C_value)
        {
            // Such a goal is reached or not; a count would say nothing.
            goal = 1;
            progress = mission.State == MissionStateType.InProgress ? 0 : 1;
        }
        _progress.Text = util.Progress(Math.Min(progress, goal), goal);
        _slider?.Fill = Math.Clamp((float)progress / Math.Max(1, goal), 0, 1);
    }

    private void ShowReward(MissionStepData step)
    {
        _points?.SetActive(step.CompletePoint > 0);
        _expValue?.Text = $"{step.CompletePoint}";

        var reward = Reward;
        _rewardItem.Object.SetActive(reward != null);
        if (reward != null) _rewardItem.SetItem(reward);
    }

    /// <summary>Either the button that can be used now, or what keeps the mission closed.</summary>
    private void ShowButtons(UserMission mission, MissionStepData step, MissionData? row)
    {
        // What was taken stays taken, also when its condition no longer holds: a season's level begins anew each month.
        List<string> missing = mission.State == MissionStateType.Completed ? [] : MissionUtil.Missing(step, row);
        _lock.SetActive(missing.Count > 0);
        _lockText.Text = string.Join("\n", missing);
        _gray?.SetActive(mission.State == MissionStateType.Completed);

        bool isOpen = missing.Count == 0;
        bool isRunning = mission.State == MissionStateType.InProgress;
        bool leadsSomewhere = step.Move != MissionMoveType.None;
        _receiveBtn.SetActive(isOpen && mission.State == MissionStateType.Completeable);
        _receiveBtn.Get<Button>()!.Interactable = true;
        _moveBtn.SetActive(isOpen && isRunning && leadsSomewhere);
        _ingObj.SetActive(isOpen && isRunning && !leadsSomewhere);
    }

    private ItemForm? Reward => _step == null ? null : DslUtil.FirstItem(_step.Reward);

    public void OnClickComplete()
    {
        if (_step != null) _ = Claim(_step);
    }

    private async Task Claim(MissionStepData step)
    {
        if (Reward is { } reward && !(Player.HasRoomFor(reward) && HasPassRoomFor(reward))) return;

        var claimed = _claimed;   // the row may show another mission when the answer is there
        var button = _receiveBtn.Get<Button>()!;
        button.Interactable = false;

        // Once it is taken, the button stays off until the row is filled anew: the list may show it for a moment yet.
        if (await MissionUtil.Complete(step.Id) is { } answer) claimed?.Invoke(answer);
        else button.Interactable = true;
    }

    /// <summary>Experience that the pass no longer takes today would be lost. Tells that it can be had tomorrow.</summary>
    private static bool HasPassRoomFor(ItemForm reward)
    {
        if (reward.itemType != Define.ITEM_TYPE.ITEM_TYPE_BATTLE_PASS_EXP) return true;
        if (Player.BattlePass?.HasRoomToday(reward.itemValue, Now) != false) return true;

        MessageBoxConfirm.Notify("배틀패스_한도_내일");
        return false;
    }

    public void OnClickMove()
    {
        if (_step == null) return;

        bool isGuide = _step.Category == MissionCategoryType.Guide;
        if (isGuide) _ = UIManager.Instance.GuideMissionMove(_step.Move, util.GetMissionDesc(_step), _leave);
        else _ = UIManager.Instance.ContentsMove(_step.Move, _leave);
    }

    public SceneObject ClaimButton => _receiveBtn;
}

/// <summary>What all mission lists share.</summary>
public static class MissionUtil
{
    /// <summary>What the player still lacks before the mission counts, in words.</summary>
    public static List<string> Missing(MissionStepData step, MissionData? row)
    {
        var missing = new List<string>();
        if (row != null && Player.GetUserLevel() < row.UnlockUserLevel)
            missing.Add(StringHelper.GetStringFormat("가이드미션_조건_유저레벨", row.UnlockUserLevel));

        var open = step.Open_Condition.Length == 0 ? null : DslUtil.ParseOpenCondition(step.Open_Condition);
        var needs = open == null ? [] : OpenNeed.Of(open);
        missing.AddRange(needs.Where(need => !need.IsMet).Select(need => need.Tell("가이드미션_조건_")));
        return missing;
    }

    /// <summary>Takes a mission's reward; none when the server refuses or can't be reached.</summary>
    public static async Task<LocalResponse.MissionComplete?> Complete(string mission)
    {
        try
        {
            var request = new MissionComplete { MissionId = mission };
            var answer = await NetworkManager.Instance.RequestPromise<LocalResponse.MissionComplete>("mission/complete", request);
            return answer?.ResultCode == ProtocolEnum.ResultCode.Success ? answer : null;
        }
        catch (RequestFailedException e)
        {
            Log.Error($"mission {mission}: {e.Message}");
            return null;
        }
    }

    /// <summary>Counts a finished mission: after some of them in a day the lobby makes an offer.</summary>
    public static void CountToday() =>
        DailyResetData.SetValue("MISSION_CLEAR_COUNT", DailyResetData.GetValue("MISSION_CLEAR_COUNT") + 1);
}

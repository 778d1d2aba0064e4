/*
 * Shows the season's pass with its progress, its levels and its end reward, and sends the player's
 * claims and skips as requests. Setup redraws the whole page from Player.BattlePass and the
 * PassLevels that belong to it; ShowLevels has the scroll list fill its rows through
 * BattlePassPopupElement.Setup. Clicks don't change the pass here: they only send requests, and
 * RewardRefresh, BuySkip or OnRefresh draw the new state later. While the page is open, the
 * lobby's HUD is switched off.
 */
namespace Vantor.Client;

/// <summary>The season's pass: a row of levels with a reward for everybody and one for its buyers,
/// and beside it what waits at the end.</summary>
[UIResourceKey("Prefab/Lobby/BattlePass_Popup")]
public sealed class BattlePassPopup : UIBasePopup
{
    private Image _passIconImage = null!, _sliderPass = null!, _seasonMark = null!;
    private Label _textSlider = null!, _textPassLevel = null!, _clearLevelText = null!;
    private Label _lastRewardItemName = null!, _passInfoText = null!, _repeatCount = null!;
    private SceneObject _goPassRepeat = null!, _dailyLimitObj = null!, _BattlePassButton = null!, _goPassBuy = null!;
    private SceneObject _clearRewardObj = null!, _repeatRewardObj = null!;
    private SceneObject _lockButton = null!, _rewardButton = null!, _passInfoTextRoot = null!;
    private CallingMark _allRecvNewIcon = null!;
    private TimeTracker _timeTracker = null!;
    private InfiniteScroll _infiniteScroll = null!;
    private ItemSlot _rewardIcon = null!;
    private Button _allReceive = null!;
    private Particles _passBuyEff = null!;

    /// <summary>
    /// Set by ShowEnd together with _lastRewardLevel and read by OnClickReward, so the click asks
    /// for the reward that is on show.
    /// </summary>
    [NotCloned] private ItemForm? _lastRewardItemForm;
    private int _lastRewardLevel;

    /// <param name="initScroll">the popup was just opened: the list shows the player's level</param>
    public void Setup(bool initScroll)
    {
        // Without a pass or its levels the page is left as it was.
        if (Player.BattlePass is not { } pass || PassLevels.Of(pass) is not { } levels) return;

        if (Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(Now) is { } season) _seasonMark.ShowSeason(season.Id);
        ShowProgress(pass, levels);
        ShowEnd(pass, levels);
        ShowLevels(pass, levels, initScroll);

        bool isForever = Player.BattlePassForever;
        _BattlePassButton.SetActive(!isForever);
        _goPassBuy.SetActive(isForever);

        int boost = BattlePassBuyPopup.GetPassLevel();
        // GetPassLevel gives 1 when buying would gain no level, so the hint then stays hidden for
        // a player at level 1 or above.
        _passInfoTextRoot.SetActive(pass.Level < boost && !isForever && !pass.IsPaid);
        _passInfoText.Text = StringHelper.GetStringFormat("아웃게임_배틀패스_구매팝업_부스트혜택", boost);

        _allRecvNewIcon.Show(pass.HasReward());
        _allReceive.SetButtonGrayScale(!pass.HasReward());

        // The countdown calls EndSeason when it runs out; a season that is already over ends at
        // once.
        if (Now < levels.Season.PassEndTime) _timeTracker.CountDown(levels.Season.PassEndTime, EndSeason);
        else EndSeason();
    }

    private void ShowLevels(UserBattlePass pass, PassLevels levels, bool initScroll)
    {
        // The last level has its own place beside the list.
        var rows = levels.All.FindAll(row => row.Level < levels.Last.Level);
        // The callback holds the rows and the pass of this call, so it is replaced before the list
        // draws in either branch below.
        _infiniteScroll.OnFill = (i, row) => ((BattlePassPopupElement)row).Setup(rows[i], pass);
        // A refresh only redraws the rows in view, so the list doesn't jump away from where the
        // player is reading.
        if (!initScroll)
        {
            _infiniteScroll.UpdateVisible();
            return;
        }

        // At level 10 this is index 7, which is level 8 when the rows begin at level 1. Max keeps
        // low levels from giving a negative index.
        int first = Math.Max(0, pass.Level - 3);   // two levels before the player's own are seen too
        _infiniteScroll.InitData(rows.Count, firstSetting: false);
        _infiniteScroll.MoveToData(first);
    }

    private void ShowProgress(UserBattlePass pass, PassLevels levels)
    {
        bool repeats = pass.IsRepeating(levels);
        _passIconImage.SetSprite("Atlas_Common", pass.IsPaid ? "Icon_BettlePass_Step" : "Icon_BettlePass_NormalStep");
        _dailyLimitObj.SetActive(pass.IsDailyLimit());
        _sliderPass.SetSpriteGrayScale(pass.IsDailyLimit());
        _textPassLevel.Object.SetActive(!repeats);
        _textPassLevel.Text = $"{pass.Level}";
        _goPassRepeat.SetActive(repeats);

        // At the last level nothing is left to reach until its reward was taken.
        bool isEnd = pass.Level == levels.Last.Level && !repeats;
        // Either the length of one repeat or that of the player's current level; a level without a
        // row counts as 0.
        int length = repeats ? levels.Repeat.Exp : levels.All.Find(row => row.Level == pass.Level)?.Exp ?? 0;
        // Length 0 is caught before the division. 150 of 200 points fill .75, and points beyond
        // the length stop at 1.
        _sliderPass.Fill = isEnd || length == 0 ? 0 : Math.Clamp((float)pass.Exp / length, 0, 1);
        _textSlider.Text = isEnd ? util.ToCurrency(pass.Exp) : util.Progress(pass.Exp, length);
    }

    /// <summary>The reward of the last level. When it was taken, the gift that repeats.</summary>
    private void ShowEnd(UserBattlePass pass, PassLevels levels)
    {
        bool repeats = pass.IsRepeating(levels);
        var row = repeats ? levels.Repeat : levels.Last;
        _clearRewardObj.SetActive(!repeats);
        _repeatRewardObj.SetActive(repeats);
        _repeatCount.Object.SetActive(repeats);
        _repeatCount.Text = StringHelper.GetStringFormat("배틀패스_반복횟수", pass.TimesRepeated(levels), levels.Season.RepeatMax);
        _clearLevelText.Text = $"{levels.Last.Level}";

        _lastRewardLevel = row.Level;
        _lastRewardItemForm = DslUtil.FirstItem(row.PaidReward);
        if (_lastRewardItemForm is { } reward)
        {
            _rewardIcon.SetItem_DropItem(reward);
            _lastRewardItemName.Text = $"{reward.GetName()} x {util.ToCurrency(reward.itemValue)}";
        }

        // The repeating gift needs a full bar of points, the last reward only the last level.
        bool isReached = repeats ? pass.Exp >= levels.Repeat.Exp : pass.Level == levels.Last.Level;
        _lockButton.SetActive(!pass.IsPaid);
        _rewardButton.SetActive(pass.IsPaid);
        _rewardButton.Get<Button>()!.Interactable = isReached;
    }

    private void EndSeason()
    {
        // The request goes out at once, while the popups close through the callback of the notice.
        NetworkManager.Instance.Request("outgame/battle-pass-refresh", new BattlePassRefresh());
        MessageBoxConfirm.Notify("배틀패스_배틀패스기간만료", UIManager.Instance.ClosePopups);
    }

    // ---- what answers bring ----

    /// <summary>Something was taken. The list stays where the player reads it.</summary>
    public void RewardRefresh() => Setup(initScroll: false);
    public override void OnRefresh() => Setup(initScroll: false);

    public void BuySkip(int level)
    {
        // The rows are redrawn first, so the effect plays on one that already shows the new state.
        // ActiveSelf is tested before Level because a row that was never filled has no _row to
        // read. A level that is out of view plays nothing.
        Setup(initScroll: false);
        _infiniteScroll.GetScrollItems()
            .Cast<BattlePassPopupElement>()
            .FirstOrDefault(row => row.Object.ActiveSelf && row.Level == level)
            ?.PlayOpened();
    }

    /// <summary>The pass has just become the player's.</summary>
    public void Sparkle() => _passBuyEff.Play();

    // ---- buttons ----

    public void OnClickReward()
    {
        // Room for the reward is checked before anything is sent. This place beside the list
        // claims only from the buyers' track, hence the fixed isPaid.
        if (_lastRewardItemForm is not { } reward || !Player.HasRoomFor(reward)) return;
        NetworkManager.Instance.Request("outgame/battle-pass-reward", new BattlePassReward { Level = _lastRewardLevel, isPaid = true });
    }

    public void OnClick_AllReceive()
    {
        // With nothing to take, a notice says so. With rewards but no room, HasRoom returns false
        // and no request is sent.
        if (!util.isRewardBattlePass()) MessageBoxConfirm.Notify("배틀패스_받을보상_없음");
        else if (Player.HasRoom()) NetworkManager.Instance.Request("outgame/battle-pass-reward-all", new BattlePassRewardAll());
    }

    public void OnClickBuy() => UIManager.Instance.FindOrPushPopup<BattlePassBuyPopup>()?.Setup();

    // ---- the bar of the lobby makes room ----

    public override void OnPush()
    {
        base.OnPush();
        // OnPop undoes this, so the two must stay a pair, or the lobby is left without its bar.
        UIManager.Instance.FindHud<Hud_Lobby>()?.SetOnOff(false);
        Data.ReqEnterUIGuideMission("배틀패스");
    }

    public override void OnPop()
    {
        base.OnPop();
        UIManager.Instance.FindHud<Hud_Lobby>()?.SetOnOff(true);
    }
}

/// <summary>One level of the pass: above for everybody, below for buyers.</summary>
public sealed class BattlePassPopupElement : ScrollItem
{
    /// <summary>
    /// These index the row's arrays, so each array must hold the free part first and the paid part
    /// second.
    /// </summary>
    private const int Free = 0, Paid = 1;

    private ItemSlot[] _ItemSlot = [];
    private Image[] _imageBox = [];
    private SceneObject[] _goCover = [], _newMarkEff = [];
    private Label[] _textItemCount = [];
    private Particles[] _resultEff = [];
    private Image _imageStep = null!, _slider = null!;
    private Label _textLevel = null!, _textSkipPrice = null!;
    private SceneObject _goLockButton = null!, _goSkipButton = null!, _focusEff = null!;
    private Particles _stepOpenEff = null!;

    /// <summary>
    /// Level, SkipPrice and the click handlers read this, so they work only after Setup.
    /// </summary>
    [NotCloned] private BattlePassRewardData _row = null!;

    public int Level => _row.Level;
    private ItemForm SkipPrice => new() { itemType = Define.ITEM_TYPE.ITEM_TYPE_CASH, itemId = "0", itemValue = _row.Price };

    public void Setup(BattlePassRewardData row, UserBattlePass pass)
    {
        _row = row;
        // With the player at level 5, row 4 is open with a full line, row 5 open with half a line,
        // and row 6 locked with an empty line and the skip button.
        bool isLocked = pass.Level < row.Level;
        _focusEff.SetActive(row.Focus == 1);
        _imageStep.SetSpriteGrayScale(isLocked);
        _textLevel.Text = $"{row.Level}";
        // Only the level right after the player's can be skipped to, so levels are bought one by
        // one.
        _goSkipButton.SetActive(row.Level == pass.Level + 1);
        _goSkipButton.Get<Button>()!.SetButtonGrayScale(!Player.CanPay(SkipPrice));
        _textSkipPrice.Text = util.ToCurrency(row.Price);
        _goLockButton.SetActive(!pass.IsPaid);

        // The line of steps is half full at the level where the player stands.
        if (pass.Level == row.Level) _slider.Fill = .5f;
        else _slider.Fill = isLocked ? 0 : 1;

        // The free track belongs to everybody, so isOwned is fixed to true; the paid one depends
        // on the purchase.
        Fill(Free, row.FreeReward, isLocked, pass.FreeRewardedList.Contains(row.Level), isOwned: true);
        Fill(Paid, row.PaidReward, isLocked, pass.PaidRewardedList.Contains(row.Level), pass.IsPaid);
    }

    private void Fill(int track, string cell, bool isLocked, bool isTaken, bool isOwned)
    {
        if (DslUtil.FirstItem(cell) is not { } reward) return;

        var slot = _ItemSlot[track];
        // A reward can be taken when its track is owned, its level reached and it wasn't taken
        // yet. Only then does a tap on the slot call Take, and only then is the new mark shown.
        bool canTake = isOwned && !isLocked && !isTaken;
        if (!canTake) slot.SetItem_DropItem(reward);
        else if (reward.itemType == Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT) slot.SetItem_EquipmentAction(reward, _ => Take(track, reward));
        else slot.SetItem_ItemAction(reward, _ => Take(track, reward));

        slot.SetGrayScale(isLocked);
        _imageBox[track].SetSpriteGrayScale(isLocked);
        _textItemCount[track].Text = util.ToCurrency(reward.itemValue);
        _goCover[track].SetActive(isTaken);
        _newMarkEff[track].SetActive(canTake);
    }

    private void Take(int track, ItemForm reward)
    {
        if (!Player.HasRoomFor(reward)) return;
        // The track becomes the isPaid flag, so one request serves both. The effect below starts
        // without waiting for the answer; the cover over a taken reward appears only when the row
        // is filled again.
        NetworkManager.Instance.Request("outgame/battle-pass-reward", new BattlePassReward { Level = Level, isPaid = track == Paid });
        _resultEff[track].Play();
    }

    /// <summary>A tap beside the picture, such as on the number, counts as one on the picture.</summary>
    public void OnClickReward(int track) => _ItemSlot[track].OnClickItem();

    /// <summary>Tells what opens the lower reward.</summary>
    public void OnClickLockInfo() => UIManager.Instance.SetToastMessage("배틀패스_유료안내");

    public void OnClickSkip()
    {
        // Whether the player can pay is checked before the question, so nobody is asked to confirm
        // a price that he can't afford. The request is sent only from the question's callback.
        if (!util.EnoughItems([SkipPrice], util.MessageType.Box)) return;

        MessageBoxConfirm.Ask(
            "배틀패스_배틀패스보석사용확인_안내",
            () => NetworkManager.Instance.Request("outgame/battle-pass-skip", new BattlePassSkip { Level = Level }),
            _row.Price,
            Level);
    }

    public void PlayOpened() => _stepOpenEff.Play();
}

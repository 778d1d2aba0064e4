namespace Vantor.Client;

/// <summary>What a chapter asks for and gives, and the way into it.</summary>
[UIResourceKey("Prefab/Single_Mode/SingleMode_RewardInfo_Popup")]
public sealed class SingleModeRewardInfoPopup : UIBasePopup
{
    private Label _name = null!, _textChapterDesc = null!, _textStamina = null!, _textPlayLock = null!;
    private InfiniteScroll _firstClearScroll = null!, _normalClearScroll = null!;
    private SceneObject _goChapterInfo = null!, _goHelp = null!, _goOpenOnBtn = null!, _goOpenOffBtn = null!, _clearObj = null!, _goRewardTutorialEmpty = null!;
    private SceneObject _goButtonInven = null!, _goButtonClose = null!, _goPlayBtn = null!, _goPlayBtnLock = null!, _playBtn = null!;
    private Image _cover = null!;

    [NotCloned] private List<ViewForm> _firstClearRewardList = [], _normalClearRewardList = [];
    private int _chapterID, _needStaminaValue;
    private bool _isClickStart;   // a start is under way
    private static bool IsTaught => Player.TutorialList.Exists(tutorial => tutorial.Id == "1");

    public void Setup(int chapterID, bool isChapterOpen)
    {
        UIManager.Instance.Find<SingleMode_Root>()?.HideMiniGuide();
        (_chapterID, _isClickStart) = (chapterID, false);
        if (Table.Get<TableChapterCommon>().GetData(chapterID) is not { } chapter) return;
        var reward = Table.Get<TableChapterReward>().GetData(chapterID);
        _firstClearRewardList = reward is { firstclear_reward_view.Length: > 0 } ? DslUtil.ParseViewForm(reward.firstclear_reward_view) : [];
        _normalClearRewardList = reward is { clear_reward_view.Length: > 0 } ? DslUtil.ParseViewForm(reward.clear_reward_view) : [];
        Fill(_firstClearScroll, _firstClearRewardList);
        Fill(_normalClearScroll, _normalClearRewardList);
        _goRewardTutorialEmpty.SetActive(_normalClearRewardList.Count == 0);

        _name.Text = StringHelper.GetString(chapter.Chapter_Name);
        _cover.Sprite = World.Assets.Get<Atlas>(Atlas.Address("Atlas_ChapterTitle"))?[chapter.Image];
        _textChapterDesc.Text = StringHelper.GetString(chapter.NightmareInfoString);
        _goChapterInfo.SetActive(true);
        _goOpenOffBtn.SetActive(true);
        _goOpenOnBtn.SetActive(false);
        _goHelp.SetActive(false);
        _clearObj.SetActive(Player.ClearChapterList.Exists(played => played.Id == chapterID && played.isClear));
        _needStaminaValue = chapter.Stamina;
        _textStamina.Text = $"{chapter.Stamina}";
        _goButtonInven.SetActive(IsTaught);
        _goButtonClose.SetActive(IsTaught);

        _goPlayBtn.SetActive(isChapterOpen);
        _goPlayBtnLock.SetActive(!isChapterOpen);
        if (isChapterOpen) UIManager.Instance.SetTutorialFingerFocus(FingerFocusType.Chapter_Select_Popup, _playBtn, this);
        else if (LobbyChapterTitle.Needs(chapter) is { } needs)
            _textPlayLock.Text = LobbyChapterTitle.TellCondition(needs) ?? (needs.UserLevel >= 1 ? StringHelper.GetStringFormat("아웃게임_챕터해금정보_유저레벨", needs.UserLevel) : "");
    }

    private static void Fill(InfiniteScroll list, List<ViewForm> rewards)
    {
        list.OnFill = (i, row) => ((ItemSlot)row).SetItem(rewards[i]);
        list.InitData(rewards.Count, true);
    }

    // ---- the start ----

    public void OnClickStart()
    {
        if (!Player.CheckUsingInventorySlot())
        {
            UIManager.Instance.PushPopup<MessageBoxConfirm>()?.Setup(MessageBoxType.Ok, "OK팝업_인벤토리MAX_게임진입불가", () => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Inventory, Close));
            return;
        }
        if (Player.CheckSingleModeStat(_chapterID)) StartPlay();
    }

    private void StartPlay()
    {
        if (_isClickStart) return;
        _isClickStart = true;
        if (util.GetCurrentStamina() < _needStaminaValue)
        {
            // The refill is the lobby bar's business.
            UIManager.Instance.PushPopup<MessageBoxConfirm>()?.Setup(MessageBoxType.Ok, "공용_스태미너부족", () => { _isClickStart = false; UIManager.Instance.FindHud<Hud_Lobby>()?.OnClickAddStamina(); });
            return;
        }
        UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Chapter_Select_Popup);
        _ = Start();
    }

    private async Task Start()
    {
        try
        {
            bool isFestival = Table.Get<TableChapterCommon>().GetData(_chapterID)?.ChapterState == ChapterType.Event;
            Task started = isFestival
                ? NetworkManager.Instance.RequestPromise<LocalResponse.EventModeStart>("outgame/eventmode-start", new EventModeStart { ChapterID = _chapterID })
                : NetworkManager.Instance.RequestPromise<LocalResponse.SingleplayStart>("outgame/singleplay-start", new SingleplayStart { ChapterID = _chapterID });
            await started;
            if (!IsTaught) TutorialBase.Clear("1");
        }
        catch (RequestFailedException e)
        {
            Log.Error("the run did not start: " + e.Message);
            _isClickStart = false;   // the reason was shown; the player may try again
        }
    }

    // ---- the other buttons ----

    public void OnClickOpen() { foreach (var part in (SceneObject[])[_goChapterInfo, _goOpenOnBtn, _goOpenOffBtn]) part.SetActive(!part.ActiveSelf); }
    public void OnClickHelp() => _goHelp.SetActive(!_goHelp.ActiveSelf);
    public void OnClickInventory() => _ = InventoryPopup.Open();

    /// <summary>The first run has no way back: the lobby is empty before it.</summary>
    public void OnClickClose()
    {
        if (!IsTaught) return;
        UIManager.Instance.Find<SingleMode_Root>()?.SetMiniGuide();
        Close();
    }

    public override void OnPop() { base.OnPop(); UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Chapter_Select_Popup); }
}

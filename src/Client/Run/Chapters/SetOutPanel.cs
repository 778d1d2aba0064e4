namespace Vantor.Client;

/// <summary>What a chapter gives and asks for, and the button that begins it. A closed one tells what it waits for instead.</summary>
public sealed class SetOutPanel : Component
{
    private const float FullCell = 80, Room = 500;

    private SceneObject _first = null!, _every = null!, _goEvery = null!, _cell = null!, _goPlayBtn = null!, _goPlayBtnLock = null!;
    private Label _textStamina = null!, _textPlayLock = null!;

    [NotCloned] private readonly List<SceneObject> _cells = [];
    [NotCloned] private ChapterCommonInfoData _chapter = new();
    private bool _isClickStart;   // a start is under way

    public static bool IsTaught => TutorialBase.IsDone("1");

    /// <param name="owner">the screen on which a new player's finger is shown the way</param>
    /// <param name="closed">why it is closed; without it the chapter's own condition is told</param>
    public void Setup(ChapterCommonInfoData chapter, bool isOpen, UIViewController owner, string? closed = null)
    {
        (_chapter, _isClickStart) = (chapter, false);
        var reward = Table.Get<TableChapterReward>().GetData(chapter.Id);
        List<ViewForm> first = Read(reward?.firstclear_reward_view), every = Read(reward?.clear_reward_view);
        foreach (var old in _cells) old.Destroy();
        _cells.Clear();
        // All that one plays for is in sight.
        float size = MathF.Min(FullCell, Room / Math.Max(1, first.Count + every.Count) - 8);
        bool isWon = Player.HasCleared(chapter.Id);
        foreach (var item in first) Add(item, _first, size).SetGrayScale(isWon);   // given only once
        foreach (var item in every) Add(item, _every, size);
        _goEvery.SetActive(every.Count > 0);

        _textStamina.Text = $"{chapter.Stamina}";
        _goPlayBtn.SetActive(isOpen);
        _goPlayBtnLock.SetActive(!isOpen);
        if (isOpen) UIManager.Instance.SetTutorialFingerFocus(FingerFocusType.Chapter_Select_Popup, _goPlayBtn, owner);
        else UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Chapter_Select_Popup);
        if (!isOpen) _textPlayLock.Text = closed ?? (LobbyChapterTitle.Needs(chapter) is { } needs ? LobbyChapterTitle.TellCondition(needs) : "");
    }

    private static List<ViewForm> Read(string? cell) => string.IsNullOrEmpty(cell) ? [] : DslUtil.ParseViewForm(cell);

    private ItemSlot Add(ViewForm item, SceneObject row, float size)
    {
        var cell = _cell.Clone(row);
        _cells.Add(cell);
        cell.SetActive(true);
        (cell.Box.Size, cell.Children[0].Box.Scale) = (new(size), new(size / 104));
        var slot = cell.GetInChildren<ItemSlot>()!;
        slot.SetItem(item);
        return slot;
    }

    // ---- the start ----

    public void OnClickStart()
    {
        if (!Player.CheckUsingInventorySlot())
        {
            MessageBoxConfirm.Notify("OK팝업_인벤토리MAX_게임진입불가", () => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Inventory));
            return;
        }
        if (Player.CheckSingleModeStat(_chapter.Id)) StartPlay();
    }

    private void StartPlay()
    {
        if (_isClickStart) return;
        _isClickStart = true;
        if (util.GetCurrentStamina() < _chapter.Stamina)
        {
            // The refill is the lobby bar's business.
            MessageBoxConfirm.Notify("공용_스태미너부족", () => { _isClickStart = false; UIManager.Instance.FindHud<Hud_Lobby>()?.OnClickAddStamina(); });
            return;
        }
        UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Chapter_Select_Popup);
        _ = Start();
    }

    private async Task Start()
    {
        try
        {
            bool isFestival = _chapter.ChapterState == ChapterType.Event;
            Task started = isFestival
                ? NetworkManager.Instance.RequestPromise<LocalResponse.EventModeStart>("outgame/eventmode-start", new EventModeStart { ChapterID = _chapter.Id })
                : NetworkManager.Instance.RequestPromise<LocalResponse.SingleplayStart>("outgame/singleplay-start", new SingleplayStart { ChapterID = _chapter.Id });
            await started;
            if (!IsTaught) TutorialBase.Clear("1");
        }
        catch (RequestFailedException e)
        {
            Log.Error("the run did not start: " + e.Message);
            _isClickStart = false;   // the reason was shown; the player may try again
        }
    }
}

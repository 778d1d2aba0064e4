namespace Vantor.Client;

/// <summary>What a chapter gives and asks for, and the button that begins it.
/// A closed one tells what it waits for instead.</summary>
public sealed class SetOutPanel : Component
{
    /// <summary>The size of a reward when there is room, and the room for all of them.</summary>
    private const float FullCell = 80, Room = 500;

    private SceneObject _first = null!, _every = null!, _goEvery = null!, _cell = null!;
    private SceneObject _goPlayBtn = null!, _goPlayBtnLock = null!;
    private Label _textStamina = null!, _textPlayLock = null!;

    [NotCloned] private readonly List<SceneObject> _cells = [];
    [NotCloned] private ChapterCommonInfoData _chapter = new();
    private bool _isClickStart;   // a start is under way

    /// <summary>The first lesson is over: the player has set out before.</summary>
    public static bool IsTaught => TutorialBase.IsDone("1");

    /// <param name="owner">the screen on which a new player's finger is shown the way</param>
    /// <param name="closed">why it is closed; without it the chapter's own condition is told</param>
    public void Setup(ChapterCommonInfoData chapter, bool isOpen, UIViewController owner, string? closed = null)
    {
        _chapter = chapter;
        _isClickStart = false;
        ShowRewards();

        _textStamina.Text = $"{chapter.Stamina}";
        _goPlayBtn.SetActive(isOpen);
        _goPlayBtnLock.SetActive(!isOpen);
        if (isOpen)
        {
            UIManager.Instance.SetTutorialFingerFocus(FingerFocusType.Chapter_Select_Popup, _goPlayBtn, owner);
            return;
        }

        UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Chapter_Select_Popup);
        if (closed == null && LobbyChapterTitle.Needs(chapter) is { } needs) closed = LobbyChapterTitle.TellCondition(needs);
        _textPlayLock.Text = closed ?? "";
    }

    /// <summary>Shows all rewards at once: the more there are, the smaller.</summary>
    private void ShowRewards()
    {
        foreach (var old in _cells) old.Destroy();
        _cells.Clear();

        var reward = Table.Get<TableChapterReward>().GetData(_chapter.Id);
        var first = Read(reward?.firstclear_reward_view);
        var every = Read(reward?.clear_reward_view);
        float size = MathF.Min(FullCell, Room / Math.Max(1, first.Count + every.Count) - 8);

        bool isWon = Player.HasCleared(_chapter.Id);
        foreach (var item in first) Add(item, _first, size).SetGrayScale(isWon);   // given only once
        foreach (var item in every) Add(item, _every, size);
        _goEvery.SetActive(every.Count > 0);
    }

    private static List<ViewForm> Read(string? cell) => string.IsNullOrEmpty(cell) ? [] : DslUtil.ParseViewForm(cell);

    private ItemSlot Add(ViewForm item, SceneObject row, float size)
    {
        var cell = _cell.Clone(row);
        _cells.Add(cell);
        cell.SetActive(true);
        cell.Box.Size = new(size);
        cell.Children[0].Box.Scale = new(size / 104);

        var slot = cell.GetInChildren<ItemSlot>()!;
        slot.SetItem(item);
        return slot;
    }

    // ---- the start ----

    public void OnClickStart()
    {
        if (!Player.CheckUsingInventorySlot()) MessageBoxConfirm.Notify("OK팝업_인벤토리MAX_게임진입불가", OpenInventory);
        else if (Player.CheckSingleModeStat(_chapter.Id)) StartPlay();

        static void OpenInventory() => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Inventory);
    }

    private void StartPlay()
    {
        if (_isClickStart) return;
        _isClickStart = true;
        if (util.GetCurrentStamina() < _chapter.Stamina)
        {
            MessageBoxConfirm.Notify("공용_스태미너부족", Refill);
            return;
        }

        UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Chapter_Select_Popup);
        _ = Start();

        void Refill()
        {
            _isClickStart = false;
            UIManager.Instance.FindHud<Hud_Lobby>()?.OnClickAddStamina();
        }
    }

    private async Task Start()
    {
        var network = NetworkManager.Instance;
        try
        {
            if (_chapter.ChapterState == ChapterType.Event)
            {
                var start = new EventModeStart { ChapterID = _chapter.Id };
                await network.RequestPromise<LocalResponse.EventModeStart>("outgame/eventmode-start", start);
            }
            else
            {
                var start = new SingleplayStart { ChapterID = _chapter.Id };
                await network.RequestPromise<LocalResponse.SingleplayStart>("outgame/singleplay-start", start);
            }
            if (!IsTaught) TutorialBase.Clear("1");
        }
        catch (RequestFailedException e)
        {
            Log.Error("the run did not start: " + e.Message);
            _isClickStart = false;   // the reason was shown; the player may try again
        }
    }
}

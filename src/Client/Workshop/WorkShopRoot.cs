namespace Vantor.Client;

/// <summary>What is done in the workshop: its tabs, and what a result speaks of.</summary>
public enum LeftTabState { Reinforce, Transcendence, GemMount, SocketIncrease, Recycle }

/// <summary>
/// The workshop: a piece to work on, and what is used up for it. Each tab has a panel of its own,
/// which shows what will come of it and sends the request.
/// This file: the page and its tabs. Picking things from the list has a file of its own.
/// </summary>
[UIResourceKey("Prefab/Workshop/Workshop_Root")]
public sealed partial class WorkShopRoot : UIBasePage
{
    /// <summary>One for each tab, in their order.</summary>
    private WorkshopPanel[] _panels = [];
    private Toggle[] _leftToggles = [];
    private OwnedList _list = null!;
    private Label _itemCounts = null!;
    private ItemInfoPopup _equipmentInfo = null!;
    private bool _isSetUp;

    public LeftTabState _leftTab => (LeftTabState)Math.Max(0, Array.FindIndex(_leftToggles, toggle => toggle.IsOn));
    private WorkshopPanel Panel => _panels[(int)_leftTab];

    /// <summary>The prices of the workshop.</summary>
    public static UpgradeMaterialInfoData _materialInfo => Table.Get<TableUpgradeMaterialInfo>().GetUpgradeMaterialInfo();

    // ---- coming and going ----

    public static async Task<bool> Open()
    {
        if (await UIManager.Instance.PushAsync<WorkShopRoot>() is not { } page) return false;
        page.Setup(LeftTabState.Reinforce);
        return true;
    }

    public override void OnPush()
    {
        base.OnPush();
        _isSetUp = false;
        Data.ReqEnterUIGuideMission("작업실");
    }

    public override Define.LobbyState? Feature => Define.LobbyState.WorkShop;

    public override void OnTop()
    {
        base.OnTop();
        if (!_isSetUp) return;
        _materialEquipmentInfo.RemoveAll(piece => !CanTap(piece));   // the player may wear it by now
        SetListItem();   // back from the shop, there may be more in the bag
        CenterContentsSetup();
    }

    /// <summary>The back key first closes what is told about a thing; the bar's button leaves at once.</summary>
    public override bool OnPreBack()
    {
        bool isOpen = _equipmentInfo.Object.ActiveSelf;
        _equipmentInfo.Object.SetActive(false);
        if (isOpen && !Hud_Lobby.IsGoingBack) return false;
        ClearPicks();
        return true;
    }

    // ---- filling ----

    public void Setup(LeftTabState tab)
    {
        ShowTab(LeftTabState.Transcendence, Define.ContentsUnlockType.Workshop_Transcendence);
        ShowTab(LeftTabState.GemMount, Define.ContentsUnlockType.Workshop_GemSocket);
        ShowTab(LeftTabState.SocketIncrease, Define.ContentsUnlockType.Workshop_GemSocket);
        ShowTab(LeftTabState.Recycle, Define.ContentsUnlockType.Workshop_Recycle);
        foreach (var toggle in _leftToggles)
        {
            toggle.Changed = on =>
            {
                if (on) OpenTab();
            };
        }

        _leftToggles[(int)tab].SetSilently(true);
        Player.ArrangeUserItemList();
        SetupList();
        OpenTab();
        _isSetUp = true;

        void ShowTab(LeftTabState work, Define.ContentsUnlockType feature) =>
            _leftToggles[(int)work].Object.SetActive(Player.HasOpened(feature));
    }

    /// <summary>Every tab begins with an empty bench and the whole bag.</summary>
    private void OpenTab()
    {
        ClearPicks();
        _equipmentInfo.Object.SetActive(false);
        _list.ShowAll();
        CenterContentsSetup();
    }

    /// <summary>Shows the panel of the tab with what was picked.</summary>
    public void CenterContentsSetup()
    {
        foreach (var panel in _panels) panel.Object.SetActive(panel == Panel);
        RefreshItemCount();
        Panel.Setup();
    }

    public void RefreshItemCount() => _itemCounts.Text = OwnedList.Room;

    /// <summary>The player's things have changed by work on a piece, which may stay on the bench.</summary>
    internal void ShowAfterWork(UserEquipment? target)
    {
        ClearPicks();
        _selectEquipment = target;
        _equipmentInfo.Object.SetActive(false);   // it may tell of a piece that is gone
        SetListItem();
        CenterContentsSetup();
    }

    /// <summary>Plays what a reinforcement did to the piece on the bench.</summary>
    internal void PlayReinforced(UserEquipment after, Action done)
    {
        if (_selectEquipment is { } before && Panel is WorkShopReinforce panel) panel.ResultReinforce(before, after, done);
        else done();
    }
}

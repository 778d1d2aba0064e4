namespace Vantor.Client;

// Where the bar's buttons lead.
public sealed partial class Hud_Lobby
{
    /// <summary>True while a click on the back button is carried out.</summary>
    public bool clickBackBtn { get; private set; }

    /// <summary>
    /// The way back was clicked here, and not the back key pressed. The key closes a page's inner panel first,
    /// the button leaves the page at once.
    /// </summary>
    public static bool IsGoingBack => UIManager.Instance.FindHud<Hud_Lobby>()?.clickBackBtn == true;

    public void OnClickBack()
    {
        clickBackBtn = true;
        try { UIManager.Instance.Back(); }
        finally { clickBackBtn = false; }
    }

    public void OnClickHome()
    {
        if (Data.LobbyState == Define.LobbyState.MultiModeWaitingRoom && UIManager.Instance.Find<MultiModeWaitingRoom>() is { } room)
        {
            room.AskToLeave(isHome: true);
            return;
        }
        UIManager.Instance.MoveDirectLobby();
        _goHomeBtn.SetActive(false);
    }

    public void OnClickOpenMenu2()
    {
        SetAlert(LobbyAlertType.Mission, MissionAlert);
        _ButtonGroup2.SetActive(!_ButtonGroup2.IsActive);
    }

    /// <summary>Says whether there was anything to close.</summary>
    public bool CloseMenu()
    {
        bool wasOpen = _ButtonGroup2.IsActive;
        _ButtonGroup2.SetActive(false);
        return wasOpen;
    }

    public void OnClickOption()
    {
        _ButtonGroup2.SetActive(false);
        UIManager.Instance.FindOrPushPopup<LobbyOptionPopup>()?.Setup();
    }

    public void OnClickPlayer() => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_PlayerInfo);

    public void OnClickCurrency(bool isGold)
    {
        if (Player.HasOpened(Define.ContentsUnlockType.Shop))
        {
            _ = ShopRoot.Open(isGold ? "200" : "202");
            return;
        }
        if (UIManager.Instance.FindPopup<MessageBoxConfirm>() != null) return;

        int level = Table.Get<TableContentsUnlockLevel>().GetUnlockLevel(Define.ContentsUnlockType.Shop);
        MessageBoxConfirm.Notify("OK팝업_컨텐츠_오픈레벨", onClickOK: null, level);
    }

    public void OnClickAddStamina() => UIManager.Instance.FindOrPushPopup<StaminaPopup>()?.Setup();
    public void OnClickMail() => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Mail);

    /// <summary>A second tap closes the missions again.</summary>
    public void OnClickMission()
    {
        if (UIManager.Instance.FindPopup<MissionMain>() is { } open) open.Close();
        else _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Mission);
    }

    public void OnClick_BattlePass() => _ = UIManager.Instance.ContentsMove(MissionMoveType.Popup_BattlePass);

    public void OnClickGameHistory()
    {
        _ButtonGroup2.SetActive(false);
        _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_History);
    }

    public void OnClickGuideMission() => OpenFromMenu<GuideMissionPopup>();
    public void OnClickAchieveMent() => OpenFromMenu<AchievementPopup>();

    public void OnClickShare()
    {
        if (UIManager.Instance.GetTop_StackNormal() is not { } page) return;
        UIManager.Instance.ShareController.Share(page, ShareId, () => _shareReward.SetActive(false));
    }

    private void OpenFromMenu<T>() where T : MissionListPopup
    {
        _ButtonGroup2.SetActive(false);
        UIManager.Instance.PushPopup<T>()?.Setup();
    }
}

public sealed partial class UIManager
{
    /// <summary>Closes all popups and every page above the lobby. The lobby, back on top, refreshes itself.</summary>
    public void MoveDirectLobby()
    {
        ClearPopup();
        stackNormal.ClearRemainType(typeof(Lobby_Root));
    }
}

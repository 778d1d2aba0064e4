namespace Vantor.Client;

// Marks on whatever waits for the player.
public sealed partial class Lobby_Root
{
    private SceneObject _packageBtn = null!, _packageAlert = null!, _eventBtn = null!;
    private CallingMark _attendanceAlert = null!, _eventAlert = null!;
    private List<string> _craftAlertOldData = [];   // what could be made when the crafting room was last open

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Data.OnChangeAttendance_Event += UpdateAlerts;
        Data.OnChnageGameEventInfos += UpdateAlerts;
        Data.MissionsChanged += UpdateAlerts;
        // They end whenever a full popup covers the lobby, and so does the way into a room.
        FreeRooms();
        Run(StirRooms());
        Run(FollowLevel());
        Run(WelcomeBack());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (ClientGlobalData.InstanceOrNone is not { } data) return;
        data.OnChangeAttendance_Event -= UpdateAlerts;
        data.OnChnageGameEventInfos -= UpdateAlerts;
        data.MissionsChanged -= UpdateAlerts;
    }

    /// <summary>Looks at everything anew: the page has come to the top, or an answer has changed what the player has.</summary>
    public void UpdateAlerts()
    {
        if (userLevel == 0) return;   // not set up yet

        MarkRoom(Define.LobbyState.Inventory, Player.HasNewPiece() || Player.GetNewItems().Count > 0);
        MarkRoom(Define.LobbyState.Character, CheckCharMissionAlert());
        MarkRoom(Define.LobbyState.DailyAd, IsGiftReady());
        MarkRoom(Define.LobbyState.Craft, Craftable().Except(_craftAlertOldData).Any());
        UpdateShopAlerts();

        var attendance = Data.Attendance;
        _weeklyAttendanceBtnObj.SetActive(attendance != null && Shows(Define.ContentsUnlockType.Attendance));
        _attendanceAlert.Show(attendance?.IsCheckAlert() == true, isFree: attendance?.IsRewardPossbile() == true);

        var events = LiveEvents.Running;
        _eventBtn.SetActive(events.Count > 0);
        _eventAlert.Show(events.Exists(LiveEvents.HasNews), isFree: events.Exists(LiveEvents.HasGift));

        UpdateMission();
        SetRankingInfo();
    }

    /// <summary>
    /// The shop calls while it gives something for a video; the packages do so too, and until they were looked at today.
    /// They are sold only to a player who has had the lesson about the shop.
    /// </summary>
    private void UpdateShopAlerts()
    {
        var gifts = ShopTables.Tabs.GetRows().FindAll(ShopTabElement.HasGift);
        MarkRoom(Define.LobbyState.Shop, gifts.Exists(tab => tab.Category != ShopCategory.SpecialPackage));

        bool isNew = DailyResetData.GetValue("PACKAGESHOP_ALERT", -1) == -1;
        _packageBtn.SetActive(Shows(Define.ContentsUnlockType.PackageShop) && TutorialBase.IsDone("10"));
        _packageAlert.SetActive(isNew || gifts.Exists(tab => tab.Category == ShopCategory.SpecialPackage));

        UIManager.Instance.FindHud<Hud_Lobby>()?.ShowShopAlerts();
    }

    private void MarkRoom(Define.LobbyState id, bool alert) => Array.Find(_rooms, room => room.Id == (int)id)?.Mark(alert);

    private static bool CheckCharMissionAlert() =>
        Data.GetUncompleteMissions(MissionCategoryType.Character).Count > 0 && !Data.CheckAllCharMaxLevel();

    private static bool IsGiftReady() =>
        SpecialSurpriseGiftPopup.Find() is { } gift && Player.IsViewReady(gift.Ad, gift.Watched, Now);

    private static List<string> Craftable()
    {
        var items = Table.Get<TableCraftItem>();
        return Table.Get<TableCraftGroup>().GetGroupList(Now)
            .SelectMany(group => items.CraftItemList_byGroup(group.GroupId))
            .Select(item => item.CraftId)
            .Where(id => util.EnableCraft(id, 1))
            .ToList();
    }

    /// <summary>The player has seen what can be made: only more than that is news.</summary>
    public void RefreshCraftAlertData() => _craftAlertOldData = Craftable();
}

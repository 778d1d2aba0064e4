using System.Collections;

namespace Vantor.Client;

// The rooms, and where they and the buttons beside them lead.
public sealed partial class Lobby_Root
{
    private const double EnterSeconds = .5, ClosedSeconds = 2.5;

    private LobbyRoom[] _rooms = [];
    private int _selectLobbyInfoID;   // the room that is being entered; 0 for none, -1 once the lobby was cleared

    private void SetupRooms(int levelBefore)
    {
        foreach (var room in _rooms) room.Setup(userLevel, levelBefore);
        _selectLobbyInfoID = 0;
    }

    /// <summary>A new room is being looked at, or the player is entering one.</summary>
    private bool IsRoomOpening =>
        _selectLobbyInfoID > 0
        || ScreenLocks.Instance.IsHeld(ScreenLock.Packet)
        || Array.Exists(_rooms, room => room.IsOpening);

    public void OnClickRoom(int roomId)
    {
        if (UIManager.Instance.GetTutorialCount() > 0 || _selectLobbyInfoID == roomId) return;

        foreach (var room in _rooms)
        {
            if (room.Id == roomId) room.Select();
            else room.Calm();
        }

        // The last wish counts, and only one room opens.
        Stop(nameof(Enter));
        Stop(nameof(FallSilent));
        _selectLobbyInfoID = 0;
        var info = Table.Get<TableLobbyInfo>().GetData(roomId);
        if (info == null || userLevel < info.UnlockLevel)
        {
            Run(FallSilent(), nameof(FallSilent));
            return;
        }
        _selectLobbyInfoID = roomId;
        Run(Enter(roomId), nameof(Enter));
    }

    /// <summary>A closed room says for a moment when it opens.</summary>
    private IEnumerator FallSilent()
    {
        yield return Wait.Seconds(ClosedSeconds);
        CalmRooms();
    }

    private void CalmRooms()
    {
        foreach (var room in _rooms) room.Calm();
    }

    /// <summary>The player is back in the hall, perhaps before a room had opened: any may be chosen again.</summary>
    private void FreeRooms()
    {
        CalmRooms();
        _selectLobbyInfoID = 0;
    }

    private IEnumerator Enter(int roomId)
    {
        if (PageOf((Define.LobbyState)roomId) is { } page) ViewLists.ExpectPictures(World, page);   // while the door opens
        yield return Wait.Seconds(EnterSeconds);
        // What is on its way may be another page, or only news for the hall.
        while (ScreenLocks.Instance.IsHeld(ScreenLock.Packet)) yield return null;

        if (HasGoneElsewhere)
        {
            FreeRooms();
            yield break;
        }
        _selectLobbyInfoID = 0;
        _ = Open();

        // Some rooms are dialogs before the hall: it is not told when they close, so it calms down when they have opened.
        async Task Open()
        {
            try
            {
                await UIManager.Instance.ContentsMove(PlaceOf((Define.LobbyState)roomId));
            }
            finally
            {
                if (!IsDestroyed && _selectLobbyInfoID == 0) CalmRooms();
            }
        }
    }

    private static Type? PageOf(Define.LobbyState room) => room switch
    {
        Define.LobbyState.Inventory => typeof(EquipmentRoot),
        Define.LobbyState.WorkShop => typeof(WorkShopRoot),
        Define.LobbyState.Shop => typeof(ShopRoot),
        Define.LobbyState.Dictionary => typeof(DictionaryRoot),
        Define.LobbyState.Character => typeof(CharacterMain),
        Define.LobbyState.Craft => typeof(CraftRoot),
        _ => null,
    };

    /// <summary>Another button was tapped before the room had opened: the last wish counts.</summary>
    private bool HasGoneElsewhere =>
        UIManager.Instance.TopPopup != null
        || UIManager.Instance.FindOverlay<MessageBoxConfirm>() != null
        || UIManager.Instance.GetTop_StackNormal() != this;

    private static MissionMoveType PlaceOf(Define.LobbyState room) => room switch
    {
        Define.LobbyState.Inventory => MissionMoveType.Scene_Inventory,
        Define.LobbyState.WorkShop => MissionMoveType.Scene_WorkShop,
        Define.LobbyState.Shop => MissionMoveType.Scene_Shop,
        Define.LobbyState.Dictionary => MissionMoveType.Scene_Dictionary,
        Define.LobbyState.Character => MissionMoveType.Scene_Char,
        Define.LobbyState.SinglePlay => MissionMoveType.Scene_Single,
        Define.LobbyState.Ranking => MissionMoveType.Scene_Ranking,
        Define.LobbyState.Craft => MissionMoveType.Scene_Craft,
        Define.LobbyState.DailyAd => MissionMoveType.Daily_Gift,
        _ => MissionMoveType.None,
    };

    public void OnClickPlay()
    {
        if (Player.GameStartEquipmentState()) GameModePopup();
        else MessageBoxConfirm.Ask("YN_장비슬롯비어있음", GameModePopup);
    }

    /// <summary>A player who has only one way to play is spared the question.</summary>
    private static void GameModePopup()
    {
        SingleMode_Root.Expect();
        if (LobbySelectGameModepopup.HasChoice) UIManager.Instance.PushPopup<LobbySelectGameModepopup>()?.Setup();
        else _ = OpenChapters();
    }

    internal static async Task OpenChapters()
    {
        var page = await UIManager.Instance.PushAsync<SingleMode_Root>();
        page?.Setup();
    }

    public void OnClickShop(bool isPackage) => _ = ShopRoot.Open(packages: isPackage);
    public void OnClickWeeklyAttendance() => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Attendance);
    public void OnClickEvent() => _ = GameEventPopup.Open();

    /// <summary>Shows what all rooms are, or hides it again.</summary>
    public void OnClickHelp()
    {
        bool show = !_rooms[0].IsExplained;
        foreach (var room in _rooms) room.Explain(show);
    }

    // ---- a room stirs now and then ----

    private IEnumerator StirRooms()
    {
        while (true)
        {
            yield return Wait.Seconds(Random.Shared.Next(30, 60));
            int chosen = Random.Shared.Next(_rooms.Length - 1);   // never the last one, the small room of the gifts
            _rooms[chosen].Stir();

            if (!_character.Has("win")) continue;
            _character.Set("win");
            _character.Add("idle", loop: true);
        }
    }
}

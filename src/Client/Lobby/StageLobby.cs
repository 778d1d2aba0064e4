namespace Vantor.Client;

/// <summary>The beginning of the lobby's scene, which also holds the map of a run: the server says where the player is.</summary>
public sealed class StageLobby : Component
{
    /// <summary>The program was started in this scene: the intro comes first.</summary>
    private bool _isLeaving;

    protected override void OnCreated() => _isLeaving = SceneIntro.ExecuteIfNotInitialize();

    protected override void OnFirstFrame()
    {
        if (_isLeaving) return;

        var network = NetworkManager.Instance;
        switch (PlayerOrNone?.State)
        {
            case Define.UserState.IsLobby:
                ViewLists.ExpectPictures(World, typeof(Lobby_Root));
                network.Request("outgame/move-lobby", new MoveLobby());
                break;

            case Define.UserState.IsChapter:
                network.Request("outgame/move-chapter", new MoveChapter());
                break;

            case Define.UserState.IsBattle:
                network.Request("outgame/request-ingameinfo", new BattleStart());
                break;
        }
    }
}

public static partial class ReceivePacketHandler
{
    /// <summary>Back from a run, or at the start: the whole player anew.</summary>
    public static async Task MoveLobby(LocalResponse.MoveLobby answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;

        KeepMarks(PlayerOrNone, answer.UserInfo);
        Data.UserInfo = answer.UserInfo;
        if (!BuildSetting.IsLocal)
        {
            Log.Info("Refresh Data!!!!!");
            await MqttManager.Instance.Co_UpdateTable();
        }
        if (!Data.isFirstConnect)
        {
            var network = NetworkManager.Instance;
            network.Request("mail/get", new GetMail());
            network.Request("mission/get", new GetMission());
            network.Request("multi/get-rank-mission", new GetRankMission());
            if (MultiPlayManager.Instance.HasSeasonTurned)
                network.Request("multi/get-multiplay-season-info", new GetMultiplaySeasonInfo());
        }
        if (answer.UserInfo.State != Define.UserState.IsLobby)
        {
            Log.Error("Wrong State");
            return;
        }

        var lobby = UIManager.Instance.Find<Lobby_Root>();
        if (lobby == null)
        {
            Hud_Lobby.Follow();   // a frame before the page: the first time, both together would halt
            lobby = await UIManager.Instance.PushAsync<Lobby_Root>();
        }
        // A level-up that waits to be celebrated is shown from the old level.
        lobby?.Setup(Data.LevelBefore ?? answer.UserInfo.GetUserLevel());
    }

    /// <summary>The server does not know what the player has looked at: what a run has brought is still new at home.</summary>
    private static void KeepMarks(UserInfo? before, UserInfo now)
    {
        if (before == null) return;
        now.EquipmentItemAlert = before.EquipmentItemAlert;
        now.EquipmentUnlockPopup = before.EquipmentUnlockPopup;
    }
}

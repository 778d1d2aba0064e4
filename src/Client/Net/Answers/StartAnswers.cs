using System.Globalization;

namespace Vantor.Client;

// From the title page into the lobby.
public static partial class ReceivePacketHandler
{
    /// <summary>What the lobby must know before it opens, in the order in which it is fetched.</summary>
    private static (string Path, RequestHeader Request)[] StartChain =>
    [
        ("mail/get", new GetMail()),
        ("mission/get", new GetMission()),
        ("attendance/get-attendance", new GetAttendance()),
        ("multi/get-multiplay-season-info", new GetMultiplaySeasonInfo()),
        ("craft/get-craft-list", new GetCraftList()),
        ("outgame/battle-pass-refresh", new BattlePassRefresh()),
        ("outgame/get-game-history", new GetGameHistory()),
        ("shop/shopinfo", new ShopInfoList()),
        ("ad/callback", new GetAdList()),
        ("game-event/get-game-event", new GetGameEvent()),
    ];

    /// <summary>Whatever goes wrong, the next tap on the title page starts again.</summary>
    public static async Task GameStart(LocalResponse.GameStart answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result))
        {
            UIManager.Instance.PushOverlay<MessageBoxConfirm>()?.Setup(MessageBoxType.Ok, result.ToString());
            AllowAnotherStart();
            return;
        }

        // Some of the requests hold nothing back, and the title page would take taps meanwhile.
        using var held = ScreenLocks.Instance.Hold(ScreenLock.Packet, UIManager.Instance);
        try
        {
            TakePlayer(answer);
            // Reading the answer has filled its frame: the long list gets one of its own.
            await World.Current.NextFrame();

            Data.CreateMission();   // the server's missions are put into this list
            foreach (var (path, request) in StartChain)
            {
                await NetworkManager.Instance.RequestPromise<Vantor.ResponseHeader>(path, request);
            }

            // Before the lobby, which reads from the player's own section.
            Cookie.DeletePublic();
            Cookie.UsePrivateData(Player.UserId.ToString(CultureInfo.InvariantCulture));
            ViewLists.ExpectRooms(World.Current);
            EnterLobby();
            AppTracker.SendEvent(APP_EVENT.Enter_Lobby);
        }
        catch (Exception e)
        {
            Log.Error("the game did not start", e);
            AllowAnotherStart();
        }
    }

    private static void TakePlayer(LocalResponse.GameStart answer)
    {
        var data = Data;
        data.UserInfo = answer.UserInfo;
        data.isFirstConnect = true;
        TimeManager.SetUTCStandard(TimeManager.ToUTCTime(answer.serverTime));
        MqttManager.Instance.CreateAndConnect();
        AD.Load();
        data.GameStartDate = Now;
        data.LastHeartBeatTime = Now;
        data.isHideCheat = true;
        NetworkManager.Instance.CheckMaintenance();
    }

    /// <summary>Through the opening film, which a device shows once, even when it was not seen to its end.</summary>
    private static void EnterLobby()
    {
        const string seen = "PLAY_OPENING_ANI";
        var kept = World.Current.Device.Preferences;
        bool isSeen = kept.Number(seen) != 0;
        if (isSeen || UIManager.Instance.PushOverlay<MainOpeningMoviePage>() is not { } film)
        {
            MoveToLobby();
            return;
        }

        film.Setup("VX_OPENING.mp4", MoveToLobby);
        kept.Set(seen, 1);
        kept.Save();

        static void MoveToLobby() => _ = Watch(UISceneLoader.MoveToLobby(), "the way to the lobby");
    }

    private static void AllowAnotherStart()
    {
        if (UIManager.Instance.Find<Intro_Root>() is { } title) title.MoveLobbyScene = false;
    }
}

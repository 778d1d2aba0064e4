using System.Collections;

namespace Vantor.Client;

// What goes on beside the player's own requests, from the game's start on.
public sealed partial class NetworkManager
{
    private static bool IsPlaying => (Auth.Instance.IsAuthenticated || Data.SkipAuth) && PlayerOrNone != null;

    /// <summary>
    /// Starts the heart-beat and the watches over maintenance and the change of day. A second call starts them anew.
    /// </summary>
    public void CheckMaintenance()
    {
        Stop(nameof(Co_MainTenanace));
        Stop(nameof(Co_HeartBeat));
        Stop(nameof(Co_CheckDaily));
        Run(Co_MainTenanace());
        Run(Co_HeartBeat());
        Run(Co_CheckDaily());
    }

    /// <summary>Tells the server that the player is still there.</summary>
    private IEnumerator Co_HeartBeat()
    {
        while (true)
        {
            yield return Wait.Seconds(60);
            bool isDue = (Now - Data.LastHeartBeatTime).TotalSeconds >= 60;
            if (IsPlaying && isDue) RequestInstance("outgame/heart-beat", new HeartBeat());
        }
    }

    private IEnumerator Co_MainTenanace()
    {
        while (MayPlay()) yield return Wait.Seconds(60);
        UIManager.Instance.PushOverlay<IntroCheckPopup>()?.Setup(parent: null);

        static bool MayPlay() => !ServerDefine.IsClosed || ServerDefine.MaintenanceInfo!.isBypass;
    }

    /// <summary>
    /// In the lobby, fetches what the server set back at midnight: each minute, and as soon as the day has turned or a player
    /// is back whose run has outlasted it.
    /// </summary>
    private IEnumerator Co_CheckDaily()
    {
        var day = Now.Date;
        while (true)
        {
            for (int second = 0; second < 60; second++)
            {
                yield return Wait.Seconds(1);
                // Two seconds late, so that it is past midnight for the server too.
                if (!Data.IsInRun && Now.AddSeconds(-2).Date > day) break;
            }
            if (!IsPlaying || Data.IsInRun) continue;
            day = Now.Date;
            _ = TurnDay();
        }
    }

    /// <summary>
    /// Whatever is open shows the new day once all its answers are there (<see cref="UIViewController.OnRefresh"/>).
    /// </summary>
    private async Task TurnDay()
    {
        var answers = new List<Task>();
        void Ask(string action, RequestHeader request) => answers.Add(RequestPromise<ResponseHeader>(action, request));

        if (Data.IsMissionDailyChange() || Data.IsAttendanceDailyChange()) Ask("outgame/check-daily", new CheckDaily());
        if (Data.IsMissionExpire()) Ask("mission/get", new GetMission());
        if (Data.CheckDailyResetTime("GetCraftList")) Ask("craft/get-craft-list", new GetCraftList());
        if (Data.CheckDailyResetTime("GetAdList")) Ask("ad/callback", new GetAdList());
        if (Data.CheckDailyResetTime("shopinfo")) Ask("shop/shopinfo", new ShopInfoList());
        if (MultiPlayManager.Instance.HasSeasonTurned) Ask("multi/get-multiplay-season-info", new GetMultiplaySeasonInfo());
        if (answers.Count == 0) return;

        try { await Task.WhenAll(answers); }
        catch (RequestFailedException) { }   // the player was told, and in a minute it is asked again
        UIManager.Instance.Refresh();
    }
}

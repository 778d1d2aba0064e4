using System.Collections;

namespace Vantor.Client;

// What goes on beside the player's own requests, from the game's start on.
public sealed partial class NetworkManager
{
    private static bool IsPlaying => (Auth.Instance.IsAuthenticated || Data.SkipAuth) && PlayerOrNone != null;

    /// <summary>Starts the heart-beat and the watches over maintenance and the change of day. A second call starts them anew.</summary>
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
            if (IsPlaying && (Now - Data.LastHeartBeatTime).TotalSeconds >= 60) RequestInstance("outgame/heart-beat", new HeartBeat());
        }
    }

    private IEnumerator Co_MainTenanace()
    {
        while (!IsClosed()) yield return Wait.Seconds(60);
        UIManager.Instance.PushOverlay<IntroCheckPopup>()?.Setup(null);
    }

    /// <summary>Counts from the time at which the program started, so that a window which opens later lets players finish.</summary>
    private static bool IsClosed() => !BuildSetting.IsLocal && !ServerDefine.IsReview && ServerDefine.VersionTimeInfo?.serverTime is { } start
        && ServerDefine.MaintenanceInfo is { isBypass: false } window && window.startTime <= start && start <= window.endTime;

    /// <summary>In the lobby, fetches what the server set back at midnight.</summary>
    private IEnumerator Co_CheckDaily()
    {
        while (true)
        {
            yield return Wait.Seconds(60);
            if (!IsPlaying || Data.IsInRun) continue;
            if (Data.IsMissionDailyChange() || Data.IsAttendanceDailyChange()) Request("outgame/check-daily", new CheckDaily());
            if (Data.IsMissionExpire()) Request("mission/get", new GetMission());
            if (Data.CheckDailyResetTime("GetCraftList")) Request("craft/get-craft-list", new GetCraftList());
            if (Data.CheckDailyResetTime("GetAdList")) Request("ad/callback", new GetAdList());
            if (Data.CheckDailyResetTime("shopinfo")) Request("shop/shopinfo", new ShopInfoList());
        }
    }
}

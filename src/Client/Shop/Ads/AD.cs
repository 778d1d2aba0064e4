namespace Vantor.Client;

/// <summary>Videos that are watched for a reward. Every offer of the game goes through <see cref="Show"/>:
/// the server is told, the video plays, the server pays.</summary>
public static class AD
{
    /// <summary>What one request for a video wants to hear.</summary>
    public sealed record AdEventHandler(Action? OnLoaded, Action? OnClosed, Action? OnRewarded, Action? OnFailed);

    private sealed class AdState
    {
        public readonly Queue<AdEventHandler> Requests = [];
        public string CurrentAdId = "", LastCloseAdId = "";
        /// <summary>A video was closed: the same offer is not paid without one now.</summary>
        public bool Block;
        public bool Rewarded;
        /// <summary>When a video was last asked for, in seconds of real time.</summary>
        public double LoadTime = double.NegativeInfinity;
        public IVideoAds? Listening;
    }

    private const string NoVideo = "토스트_로드할광고없음", SwitchedOff = "-1";
    private const double SecondsBetweenLoads = 10;

    private static AdState State => World.Current.Service<AdState>();
    private static IVideoAds Videos => OutsideServices.Current.Videos;
    private static AdmobIdData? Units => Table.Get<TableAdmobId>().GetRows().FirstOrDefault();

    /// <summary>Each time the player has signed in.</summary>
    public static void Load()
    {
        State.Requests.Clear();   // the way back to the title may have cut a video off
        if (State.Listening != Videos)
        {
            State.Listening = Videos;
            Videos.Loaded += OnLoaded;
            Videos.FailedToLoad += OnFailedToLoad;
            Videos.Rewarded += OnRewarded;
            Videos.Closed += OnClosed;
        }
        RequestRewardVideo();
    }

    /// <summary>Fetches the next video.</summary>
    public static void RequestRewardVideo()
    {
        double now = World.Current.Clock.RealTime;
        if (State.LoadTime + SecondsBetweenLoads >= now) return;

        State.LoadTime = now;
        bool isReal = BuildSetting.buildVersion == "Live" && !ServerDefine.IsReview;
        Videos.Load((isReal ? Units?.AdmobAndroidUnitId : Units?.AdmobTestId) ?? "");
    }

    /// <summary>Shows the video of an offer. The reward follows when it was watched to its end.</summary>
    /// <param name="action">is handed the server's answer, after the player has got what it gives</param>
    /// <param name="isIngame">pays also when the video fails, as in a run</param>
    /// <param name="closeAction">the player left before the end, or may not ask again yet</param>
    /// <param name="failAction">there was no video, or the server refused</param>
    /// <param name="value">the spot offer that the video is for</param>
    public static void Show(
        AdData? data,
        Action<LocalResponse.AdReward>? action,
        bool isIngame,
        Action? closeAction = null,
        Action? failAction = null,
        string? value = null)
    {
        State.Rewarded = false;
        if (data == null)
        {
            Log.Error("no ad data");
            return;
        }

        State.CurrentAdId = data.Id;
        if (State.LastCloseAdId != data.Id) State.Block = false;

        if (Units?.AdmobAndroidUnitId == SwitchedOff)
        {
            Pay();
        }
        else if (Videos.IsLoaded)
        {
            State.Block = false;
            _ = Start(data, Pay, isIngame ? Pay : TellNoVideo, closeAction, failAction);
        }
        else if (State.Block)
        {
            TellNoVideo();
            closeAction?.Invoke();
            RequestRewardVideo();
        }
        else
        {
            State.Requests.Clear();
            RequestRewardVideo();
            util.HideLockPacketPopup();
            // 1: the offer is paid without a video.
            int skip = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.LOAD_AD_FAIL_SKIP_ANDROID);
            if (skip == 1) Pay();
            else if (skip == -1) TellNoVideo();
            failAction?.Invoke();
        }

        void Pay() => Reward(data, action, value, failAction);
    }

    private static void TellNoVideo() => UIManager.Instance.SetToastMessage(NoVideo);

    /// <summary>An offer has no view now: says whether the next one comes soon or tomorrow.</summary>
    public static void SayWhen(DateTime? next)
    {
        bool isTomorrow = next >= TimeManager.GetNextDayDateTime();
        UIManager.Instance.SetToastMessage(isTomorrow ? "아웃게임_상점_월권_보상_다음날" : NoVideo);
    }

    private static async Task Start(AdData data, Action pay, Action noVideo, Action? closeAction, Action? failAction)
    {
        try
        {
            var answer = await NetworkManager.Instance.RequestPromise<LocalResponse.StartAd>("ad/start/" + data.Id, new StartAd());
            if (answer is not { ResultCode: ProtocolEnum.ResultCode.Success })
            {
                Log.Error($"ad {data.Id}: {answer?.ResultCode}");
                failAction?.Invoke();
                return;
            }

            if (ServerDefine.IsReview) pay();
            else ShowProcess(callbackLoaded: null, closeAction, pay, noVideo);
        }
        catch (RequestFailedException e)
        {
            Log.Error($"ad {data.Id}: {e.Message}");
            failAction?.Invoke();
        }
    }

    /// <summary>Plays one video. The server hears nothing of it.</summary>
    public static void ShowProcess(Action? callbackLoaded, Action? callbackClosed, Action? callbackReward, Action? callbackFailed)
    {
        State.Requests.Enqueue(new(callbackLoaded, callbackClosed, callbackReward, callbackFailed));
        if (Videos.IsLoaded)
        {
            OnLoaded();
            return;
        }

        State.Requests.Clear();
        RequestRewardVideo();
        util.HideLockPacketPopup();
        Log.Info("ad load failed");
        callbackFailed?.Invoke();
    }

    /// <summary>Claims what a video pays.</summary>
    /// <param name="failAction">a screen that waits for the reward must hear that none comes</param>
    public static void Reward(AdData data, Action<LocalResponse.AdReward>? action, string? value, Action? failAction = null)
    {
        _ = Claim();

        async Task Claim()
        {
            try
            {
                var request = new AdReward { Value = value };
                var answer = await NetworkManager.Instance.RequestPromise<LocalResponse.AdReward>("ad/reward/" + data.Id, request);
                util.HideLockPacketPopup();
                if (answer != null) action?.Invoke(answer);
            }
            catch (RequestFailedException e)
            {
                Log.Error($"ad {data.Id}: {e.Message}");
                util.HideLockPacketPopup();
                failAction?.Invoke();
            }
        }
    }

    // ---- what the video says ----

    private static void OnLoaded()
    {
        if (!State.Requests.TryPeek(out var request)) return;
        request.OnLoaded?.Invoke();
        Videos.Show();
    }

    private static void OnFailedToLoad(string message)
    {
        util.HideLockPacketPopup();
        Log.Warning("ad: " + message);
        if (!State.Requests.TryDequeue(out var request)) return;
        if (request.OnFailed != null) request.OnFailed();
        else TellNoVideo();
        RequestRewardVideo();
    }

    private static void OnRewarded()
    {
        State.Rewarded = true;
        if (State.Requests.TryPeek(out var request)) request.OnRewarded?.Invoke();
    }

    private static void OnClosed()
    {
        State.Block = true;
        if (!State.Requests.TryDequeue(out var request)) return;
        if (!State.Rewarded)
        {
            State.LastCloseAdId = State.CurrentAdId;
            request.OnClosed?.Invoke();
        }
        util.HideLockPacketPopup();
        RequestRewardVideo();
    }
}

using System.Collections;
using System.Text.Json;

namespace Vantor.Client;

/// <summary>
/// The one way to the game server. Queued requests go out one at a time, so that answers are applied in the order of the
/// player's actions.
/// </summary>
public sealed partial class NetworkManager : SingletonGameObject<NetworkManager>
{
    private readonly Queue<Exchange> RequestQueue = [];

    /// <summary>A request is on its way, or waits for the player to decide about it.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>In-run answers whose result is shown one after the other.</summary>
    public readonly Queue<ResponseHeader> ResultQueue = [];
    /// <summary>The run may show the next of them.</summary>
    public bool isNext = true;

    // ---- sending ----

    /// <summary>Queues a request. Its answer reaches the game through its handler.</summary>
    public void Request(string action, RequestHeader? message, Action? customFailAction = null)
    {
        Enqueue(new(this, action, message, customFailAction));
    }

    /// <summary>
    /// Queues a request and gives its answer once its handler has run: none when another kind of answer came, an error when
    /// the server refused.
    /// </summary>
    public Task<TAnswer?> RequestPromise<TAnswer>(string action, RequestHeader? message, Action? customFailAction = null)
        where TAnswer : ResponseHeader
    {
        var promise = new TaskCompletionSource<TAnswer?>();
        Enqueue(new(this, action, message, customFailAction)
        {
            Answered = answers => promise.TrySetResult(answers.OfType<TAnswer>().FirstOrDefault()),
            Refused = text => promise.TrySetException(new RequestFailedException(text)),
        });
        return promise.Task;
    }

    /// <summary>Sends at once, beside the queue.</summary>
    public void RequestInstance(string action, RequestHeader message, Action? customFailAction = null)
    {
        var exchange = new Exchange(this, action, message, customFailAction) { IsBackground = true };
        Run(exchange.Run(), "Request");
    }

    private void Enqueue(Exchange exchange)
    {
        RequestQueue.Enqueue(exchange);
        if (!IsBusy) Run(SendQueued());
    }

    private IEnumerator SendQueued()
    {
        IsBusy = true;
        try
        {
            while (RequestQueue.TryPeek(out var exchange))
            {
                // Stepped here instead of run beside: the next request leaves in the frame in which this one was answered.
                var steps = exchange.Run();
                try
                {
                    while (MoveOn(steps)) yield return steps.Current;
                }
                finally { (steps as IDisposable)?.Dispose(); }
                RequestQueue.Dequeue();
            }
        }
        finally { IsBusy = false; }
    }

    /// <summary>Whatever an exchange meets, the queue goes on.</summary>
    private static bool MoveOn(IEnumerator steps)
    {
        try { return steps.MoveNext(); }
        catch (Exception e)
        {
            Log.Error("request", e);
            return false;
        }
    }

    /// <summary>
    /// After a failure: what waits behind the running request was meant to follow it, and goes unsent. What is asked from
    /// now on stays.
    /// </summary>
    internal void DropWaiting()
    {
        if (!IsBusy) return;

        var running = RequestQueue.Dequeue();
        var waiting = RequestQueue.ToArray();
        RequestQueue.Clear();
        RequestQueue.Enqueue(running);
        foreach (var exchange in waiting) exchange.Drop("the request before it failed");
    }

    // ---- answers ----

    /// <summary>Dispatches an answer's text and gives what was dispatched.</summary>
    public IReadOnlyList<ResponseHeader> OnSuccess(string text)
    {
        try { return ReceivePacketHandler.Receive_LocalPacket(MessageJson.ReadHeader(text)); }
        catch (Exception e)
        {
            // Without the text: it can hold the access token.
            util.HideLockPacketPopup();
            Log.Error($"an answer could not be taken: {e.GetType().Name}");
            return [];
        }
    }

    /// <summary>For answers that arrive on another thread.</summary>
    public void OnSuccessWebSocket(string text) => World.Post(() => OnSuccess(text));

    /// <summary>Shows why a request failed. Some reasons end the sign-in, and with it the program.</summary>
    public void OnFailed(string error, WebRequestError code, ResponseHeader? responseHeader)
    {
        util.HideLockPacketPopup();
        var result = responseHeader?.ResultCode;
        if (code == WebRequestError.Pending)
        {
            Tell("아웃게임_인증_다중요청", TokenIssue, MessageBoxType.OkCancel);
            return;
        }
        if (code == WebRequestError.Unauthorized)
        {
            Tell(WhySignedOut(result), TokenIssue);
            return;
        }

        if (result == ProtocolEnum.ResultCode.DataVersionNotMatched) Tell("OK팝업_데이터갱신실패_재접속", TokenIssue);

        if (responseHeader?.ErrorMessage == ResponseHeader.DiskFull) Tell("저장공간_부족");
        else if (result == ProtocolEnum.ResultCode.NotFoundMultiplayRewardData) Tell(error, LeaveRace);
        else Tell(error);

        void LeaveRace() => Request("outgame/move-lobby", new MoveLobby());

        static void Tell(string text, Action? ok = null, MessageBoxType type = MessageBoxType.Ok) =>
            UIManager.Instance.PushOverlay<MessageBoxConfirm>()?.Setup(type, text, ok);
    }

    private static string WhySignedOut(ProtocolEnum.ResultCode? result) => result switch
    {
        ProtocolEnum.ResultCode.InvalidAccessToken => "아웃게임_로그인_비정상토큰",
        ProtocolEnum.ResultCode.ExpiredToken => "아웃게임_로그인_토큰만료",
        ProtocolEnum.ResultCode.RevokedToken => "아웃게임_로그인_다른기기접속",
        ProtocolEnum.ResultCode.NotUsableAccount => "아웃게임_로그인_사용불가계정",
        _ => "아웃게임_로그인_인증실패",
    };

    /// <summary>After several tries without an answer. OK sends the request again; Cancel leads to the title.</summary>
    internal Task<UIBasePopup.MessageBoxResult> AskToTryAgain()
    {
        var dialog = UIManager.Instance.PushOverlay<MessageBoxConfirm>();
        return dialog?.ShowAsync(MessageBoxType.OkCancel, "OK팝업_서버응답없음")
            ?? Task.FromResult(UIBasePopup.MessageBoxResult.Cancel);
    }

    /// <summary>Without a valid sign-in there is no way on.</summary>
    public void TokenIssue() => util.ApplicationQuit();

    public void WriteLog(string message, params object?[] args)
    {
        if (BuildSetting.IsTalkative) Log.Info(args.Length > 0 ? string.Format(message, args) : message);
    }
}

/// <summary>Asks for the letters that came since the last one.</summary>
public static class NetworkRequestHelper
{
    private static GetMail Newer => new() { LastSeq = Data.GetLastMailSeq() };

    public static void RequestMail() => NetworkManager.Instance.Request("mail/get", Newer);

    public static Task<LocalResponse.UserMailList?> RequestMailPromise() =>
        NetworkManager.Instance.RequestPromise<LocalResponse.UserMailList>("mail/get", Newer);
}

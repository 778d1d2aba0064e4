using System.Collections;
using System.Globalization;
using System.Net;
using System.Net.Http.Headers;
using System.Net.NetworkInformation;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Vantor.Client;

public enum WebRequestError
{
    Busy = 0,
    TimeOut = 1,
    BadRequest = 2,
    HostNotFound = 3,
    Cancelled = 4,
    NetworkUnreachable = 5,
    Custom = 6,
    Undefined = 7,
    Unauthorized = 8,
    ServerInternalError = 9,
    Pending = 10,
}

/// <summary>What a promise fails with: the name of the server's result code, or what went wrong on the way.</summary>
public sealed class RequestFailedException(string message) : Exception(message);

/// <summary>
/// One request on its way to the server and back. While no answer can be read, it goes out again under the same key,
/// by which the server knows it: first by itself, then as often as the player likes.
/// </summary>
internal sealed partial class Exchange(NetworkManager network, string action, RequestHeader? message, Action? customFailAction)
{
    /// <summary>How long each try waits for its answer. The last one is in no hurry.</summary>
    private static readonly double[] Tries = [6, 8, 16];
    private const double Pause = .7;
    private const double NetworkWaitPopupDelay = 2;
    /// <summary>The lamp that asks for patience takes another moment to light up.</summary>
    private const double PatienceDelay = .3;

    /// <summary>
    /// For everything that the game fetches. An answer of more than 16 MB is refused; files are read as streams.
    /// </summary>
    public static readonly HttpClient Http = new(new SocketsHttpHandler
    {
        UseProxy = false,
        PooledConnectionLifetime = TimeSpan.FromMinutes(2),
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = 16 << 20,
    };

    /// <summary>Nobody waits for it: the player need not see that it takes long, nor that no answer comes.</summary>
    public bool IsBackground { get; init; }

    /// <summary>Told at the end: the dispatched answers, or the failure text.</summary>
    public Action<IReadOnlyList<ResponseHeader>>? Answered;
    public Action<string>? Refused;

    private string Url => StringUtil.UriCombine(ServerDefine.WebUrl, action);
    /// <summary>The path as the log may show it: two carry an account's id.</summary>
    private readonly string _named = AccountId().Replace(action, "account/{id}");
    private readonly byte[]? _body = BodyOf(message);
    /// <summary>The version of the tables that the player sees: the server answers by the same.</summary>
    private readonly int _tables = ServerDefine.LoadedTableVersion;
    private readonly IDisposable? _lock = LockPacketAttribute.IsOn(message)
        ? ScreenLocks.Instance.Hold(ScreenLock.Packet, network)
        : null;
    private IDisposable? _patience;
    private CancellationTokenSource _cancel = new();
    /// <summary>None as long as no try has brought one.</summary>
    private Outcome? _outcome;

    [GeneratedRegex(@"account/\d+")] private static partial Regex AccountId();

    private static byte[]? BodyOf(RequestHeader? message)
    {
        if (message == null) return null;
        message.RequestKey = Guid.NewGuid().ToString("N");
        return Encoding.UTF8.GetBytes(MessageJson.Write(message));
    }

    public IEnumerator Run()
    {
        try
        {
            while (true)
            {
                // Stepped here, so that the answer is taken in the frame in which it came.
                var steps = SendUntilAnswered();
                while (steps.MoveNext()) yield return steps.Current;
                if (_outcome != null || IsBackground) break;

                HidePatience();
                var wish = network.AskToTryAgain();
                while (!wish.IsCompleted) yield return null;
                if (wish.Result == UIBasePopup.MessageBoxResult.Ok) continue;

                bool isAtTitle = UIManager.Instance.Find<Intro_Root>() != null;
                if (isAtTitle) break;

                // Nobody knows what the server did: at the title, everything is fetched anew.
                _ = UISceneLoader.Restart();
                while (true) yield return null;   // until the restart throws this away, too
            }
            Finish();
        }
        finally
        {
            _cancel.Cancel();
            HidePatience();
            _lock?.Dispose();
        }
    }

    /// <summary>Sends it until an answer can be read, but only as often as <see cref="Tries"/> says.</summary>
    private IEnumerator SendUntilAnswered()
    {
        foreach (var patience in Tries)
        {
            if (!IsNetworkAvailable) yield return WaitForNetwork();

            var steps = Try(patience);
            while (steps.MoveNext()) yield return steps.Current;

            if (_outcome != null) yield break;
            yield return Wait.RealSeconds(Pause);
        }
    }

    /// <summary>
    /// Dropped without being sent, because one before it failed: whoever waits is told, the player is not asked again.
    /// </summary>
    public void Drop(string reason)
    {
        _lock?.Dispose();
        Guarded(() => customFailAction?.Invoke());
        Refused?.Invoke(reason);
    }

    // ---- one try ----

    /// <param name="Outcome">None when it can't be read.</param>
    private sealed record Reply(HttpStatusCode Status, string? Token, Outcome? Outcome, string Problem = "");

    /// <summary>What the server said: answers, or a refusal, mostly with its reason.</summary>
    private sealed record Outcome(List<OpenedAnswer> Answers, int Status = 200, ResponseHeader? Refusal = null);

    private IEnumerator Try(double patience)
    {
        Log.Info($"Request URl : {_named} ");
        double start = network.World.Clock.RealTime;
        double Passed() => network.World.Clock.RealTime - start;

        _cancel = new();
        var call = network.World.Outside(Send(_cancel.Token));
        do
        {
            yield return Wait.EndOfFrame;
            if (!call.IsCompleted && Passed() > PatienceDelay) ShowPatience();
        } while (!call.IsCompleted && Passed() < patience);

        if (call.IsCompletedSuccessfully) Log.Info($"ResponseTime {_named} {Passed() * 1000:0}(ms)");
        _outcome = Understand(call);
        _cancel.Cancel();
    }

    private void ShowPatience()
    {
        if (_lock != null || IsBackground) return;
        _patience ??= ScreenLocks.Instance.Hold(ScreenLock.Patience, network);
    }

    private void HidePatience()
    {
        _patience?.Dispose();
        _patience = null;
    }

    private async Task<Reply> Send(CancellationToken cancellation)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, Url);
        var headers = request.Headers;
        headers.ExpectContinue = false;
        if (_tables > 0)
        {
            var version = _tables.ToString(CultureInfo.InvariantCulture);
            headers.TryAddWithoutValidation(RequestHeader.TablesHeader, version);
        }

        var id = network.World.Device.Preferences.Text("STRING_ID");
        if (id.Length > 0) headers.TryAddWithoutValidation("x-authorized-user-id", Uri.EscapeDataString(id));
        if (!string.IsNullOrEmpty(Data.JWT)) headers.TryAddWithoutValidation("Authorization", "Bearer " + Data.JWT);

        if (_body != null)
        {
            request.Content = new ByteArrayContent(_body);
            request.Content.Headers.ContentType = new MediaTypeHeaderValue("application/json");
        }

        // A worker sends it and reads the answer, for which the picture would have to stand still.
        return await Task.Run(() => Fetch(request, cancellation), CancellationToken.None).ConfigureAwait(false);
    }

    private static async Task<Reply> Fetch(HttpRequestMessage request, CancellationToken cancellation)
    {
        using var answer = await Http.SendAsync(request, cancellation);
        var text = await answer.Content.ReadAsStringAsync(cancellation);
        var token = answer.Headers.TryGetValues("Authorization", out var tokens) ? tokens.FirstOrDefault() : null;
        try
        {
            return new(answer.StatusCode, token, Read(answer.StatusCode, text));
        }
        catch (JsonException e)
        {
            // The text stays out of the log: it can hold the access token.
            return new(answer.StatusCode, token, null, $", no JSON at {e.Path} (byte {e.BytePositionInLine})");
        }
    }

    private static Outcome? Read(HttpStatusCode status, string text)
    {
        if ((int)status < 400)
        {
            // An empty answer is an answer that holds nothing.
            return new(text.Length == 0 ? [] : ReceivePacketHandler.Open(MessageJson.ReadHeader(text)));
        }

        bool saysWhy = text.Contains(nameof(ResponseHeader.ResultCode), StringComparison.OrdinalIgnoreCase);
        if (saysWhy) return new([], (int)status, MessageJson.ReadHeader(text));

        bool speaksForItself = status is HttpStatusCode.Unauthorized or HttpStatusCode.TooManyRequests;
        return speaksForItself ? new([], (int)status) : null;
    }

    /// <summary>None when no answer came, or one that can't be read.</summary>
    private Outcome? Understand(Task<Reply> call)
    {
        string problem;
        if (!call.IsCompleted)
        {
            problem = "no answer in time";
        }
        else if (!call.IsCompletedSuccessfully)
        {
            problem = call.Exception?.GetBaseException().Message ?? "cancelled";
        }
        else
        {
            var reply = call.Result;
            if ((int)reply.Status < 400 && !string.IsNullOrEmpty(reply.Token)) Data.JWT = reply.Token;
            if (reply.Outcome != null) return reply.Outcome;
            problem = $"status {(int)reply.Status}{reply.Problem}";
        }

        Log.Warning($"No answer: ({_named}): {problem}");
        return null;
    }

    // ---- the end ----

    private void Finish()
    {
        if (_outcome is { Status: < 400 })
        {
            var answers = ReceivePacketHandler.Handle(_outcome.Answers);
            Answered?.Invoke(answers);
            return;
        }

        var reason = _outcome?.Refusal?.ResultCode.ToString() ?? $"Request Fail: ({_named})";
        Log.Error($"Request Fail: ({_named}): {reason}");

        // A request beside the queue that nobody answered is no reason to stop the others.
        bool isUnnoticed = IsBackground && _outcome == null;
        if (!isUnnoticed) network.DropWaiting();
        if (_outcome is { } refused) Guarded(() => network.OnFailed(reason, ParseError(refused.Status), refused.Refusal));
        Guarded(() => customFailAction?.Invoke());
        Refused?.Invoke(reason);
    }

    public static WebRequestError ParseError(int? status) => status switch
    {
        400 => WebRequestError.BadRequest,
        401 => WebRequestError.Unauthorized,
        408 => WebRequestError.TimeOut,
        429 => WebRequestError.Pending,
        500 => WebRequestError.ServerInternalError,
        504 => WebRequestError.HostNotFound,
        _ => WebRequestError.Undefined,
    };

    private bool IsNetworkAvailable
    {
        get
        {
            bool isOnThisMachine = Uri.TryCreate(Url, UriKind.Absolute, out var url) && url.IsLoopback;
            return isOnThisMachine || NetworkInterface.GetIsNetworkAvailable();
        }
    }

    /// <summary>
    /// Waits until there is a network and its notice is in sight: whoever had to wait has always read why.
    /// </summary>
    private IEnumerator WaitForNetwork()
    {
        double start = network.World.Clock.RealTime;
        bool showing = false;
        while (!showing || !IsNetworkAvailable)
        {
            if (!showing && network.World.Clock.RealTime - start > NetworkWaitPopupDelay)
            {
                showing = true;
                UIManager.Instance.PushOverlay<MessageBoxConfirm>()
                    ?.Setup(MessageBoxType.Ok, "OK팝업_네트워크대기중", () => showing = false);
            }
            yield return null;
        }
    }

    private static void Guarded(Action call)
    {
        try { call(); }
        catch (Exception e) { Log.Error("after a failed request", e); }
    }
}

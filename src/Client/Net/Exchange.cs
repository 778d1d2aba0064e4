using System.Collections;
using System.Net;
using System.Net.Http.Headers;
using System.Net.NetworkInformation;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Vantor.Client;

public enum WebRequestError { Busy = 0, TimeOut = 1, BadRequest = 2, HostNotFound = 3, Cancelled = 4, NetworkUnreachable = 5, Custom = 6, Undefined = 7, Unauthorized = 8, ServerInternalError = 9, Pending = 10 }

/// <summary>What a promise fails with: the name of the server's result code, or what went wrong on the way.</summary>
public sealed class RequestFailedException(string message) : Exception(message);

/// <summary>One request on its way to the server and back.</summary>
internal sealed partial class Exchange(NetworkManager network, string action, RequestHeader? message, Action? customFailAction)
{
    // The lamp that asks for patience takes another moment to light up.
    private const double TimeOutSeconds = 30, NetworkWaitPopupDelay = 2, PatienceDelay = .3;

    /// <summary>For everything that the game fetches. An answer of more than 16 MB is refused; files are read as streams.</summary>
    public static readonly HttpClient Http = new(new SocketsHttpHandler { UseProxy = false, PooledConnectionLifetime = TimeSpan.FromMinutes(2) })
    {
        Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = 16 << 20,
    };

    private readonly string _url = StringUtil.UriCombine(ServerDefine.WebUrl, action);
    // Two paths carry an account's id, which has no place in a log.
    private readonly string _named = AccountId().Replace(action, "account/{id}");
    private readonly byte[]? _body = message == null ? null : Encoding.UTF8.GetBytes(MessageJson.Write(message));
    private readonly CancellationTokenSource _cancel = new();
    private readonly IDisposable? _lock = message != null && message.GetType().IsDefined(typeof(LockPacketAttribute), false) ? ScreenLocks.Instance.Hold(ScreenLock.Packet, network) : null;

    /// <summary>Told at the end: the dispatched answers, or the failure text.</summary>
    public Action<IReadOnlyList<ResponseHeader>>? Answered;
    public Action<string>? Refused;

    [GeneratedRegex(@"account/\d+")] private static partial Regex AccountId();

    /// <param name="isBackground">Nobody waits for it: the player need not see that it takes long.</param>
    public IEnumerator Run(bool isBackground = false)
    {
        IDisposable? patience = null;
        try
        {
            if (!IsNetworkAvailable) yield return WaitForNetwork();
            Log.Info($"Request URl : {_named} ");
            double start = network.World.Clock.RealTime;
            var call = network.World.Outside(Send());
            do
            {
                yield return Wait.EndOfFrame;
                if (!call.IsCompleted && _lock == null && !isBackground && network.World.Clock.RealTime - start > PatienceDelay) patience ??= ScreenLocks.Instance.Hold(ScreenLock.Patience, network);
            } while (!call.IsCompleted && network.World.Clock.RealTime - start < TimeOutSeconds);
            patience?.Dispose();
            if (call.IsCompletedSuccessfully) Log.Info($"ResponseTime {_named} {(network.World.Clock.RealTime - start) * 1000:0}(ms)");
            Finish(call);
        }
        finally
        {
            _cancel.Cancel();
            patience?.Dispose();
            _lock?.Dispose();
        }
    }

    /// <summary>Dropped without being sent, because one before it failed: whoever waits is told, the player is not asked again.</summary>
    public void Drop(string reason)
    {
        _lock?.Dispose();
        Guarded(() => customFailAction?.Invoke());
        Refused?.Invoke(reason);
    }

    private sealed record Reply(HttpStatusCode Status, string Text, string? Token);

    private async Task<Reply> Send()
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, _url);
        request.Headers.ExpectContinue = false;
        if (_body != null) request.Content = new ByteArrayContent(_body) { Headers = { ContentType = new MediaTypeHeaderValue("application/json") } };
        var id = network.World.Device.Preferences.Text("STRING_ID");
        if (id.Length > 0) request.Headers.TryAddWithoutValidation("x-authorized-user-id", Uri.EscapeDataString(id));
        if (!string.IsNullOrEmpty(Data.JWT)) request.Headers.TryAddWithoutValidation("Authorization", "Bearer " + Data.JWT);
        using var answer = await Http.SendAsync(request, _cancel.Token);
        return new(answer.StatusCode, await answer.Content.ReadAsStringAsync(), answer.Headers.TryGetValues("Authorization", out var token) ? token.FirstOrDefault() : null);
    }

    private void Finish(Task<Reply> call)
    {
        if (call.IsCompletedSuccessfully && (int)call.Result.Status < 400)
        {
            if (call.Result.Token is { Length: > 0 } token) Data.JWT = token;
            // An empty answer is an answer that holds nothing.
            var answers = call.Result.Text.Length == 0 ? [] : network.Take(call.Result.Text);
            // Nobody knows what the server did: who asked must not wait for it.
            if (answers == null) Guarded(() => customFailAction?.Invoke());
            Answered?.Invoke(answers ?? []);
            return;
        }
        var reply = call.IsCompletedSuccessfully ? call.Result : null;
        var error = !call.IsCompleted ? "TimeOut" : call.Exception?.GetBaseException().Message ?? ((int?)reply?.Status).ToString();
        var text = call.IsCompleted ? $"Request Fail: ({_named}):\n{error}" : "Request Fail: TimeOut!!";
        ResponseHeader? header = null;
        try
        {
            if (!string.IsNullOrEmpty(reply?.Text) && reply.Text.Contains(nameof(ResponseHeader.ResultCode), StringComparison.OrdinalIgnoreCase)) header = MessageJson.ReadHeader(reply.Text);
        }
        catch (JsonException) { } // a server's error page
        Log.Error($"Request Fail: ({_named}): {header?.ResultCode} {error}");
        if (header != null) text = header.ResultCode.ToString();
        network.DropWaiting();
        Guarded(() => network.OnFailed(text, ParseError((int?)reply?.Status), header));
        Guarded(() => customFailAction?.Invoke());
        Refused?.Invoke(text);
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

    // A server on this machine needs no network.
    private bool IsNetworkAvailable => NetworkInterface.GetIsNetworkAvailable() || Uri.TryCreate(_url, UriKind.Absolute, out var url) && url.IsLoopback;

    private IEnumerator WaitForNetwork()
    {
        double start = network.World.Clock.RealTime;
        bool showing = false;
        while (!(showing && IsNetworkAvailable))
        {
            if (!showing && network.World.Clock.RealTime - start > NetworkWaitPopupDelay)
            {
                showing = true;
                UIManager.Instance.PushOverlay<MessageBoxConfirm>()?.Setup(MessageBoxType.Ok, "OK팝업_네트워크대기중", () => showing = false);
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

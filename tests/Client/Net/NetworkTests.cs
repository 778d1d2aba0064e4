/*
 * Drives the client's request queue against a real HTTP listener on the loopback address, and
 * checks order, retries, refusals, screen locks and dialogs, and at the end the clock that follows
 * the server. The constructor points the client's preferences at the listener's port. A network
 * test then sets the listener's Answer, makes its requests and pumps the client with Until or
 * World.Step until a condition holds. Answer may be swapped midway, which is how a request that
 * failed or got no reply succeeds on a later try.
 */
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.Client.Tests;

/// <summary>
/// xUnit runs the classes of one collection one after the other. That matters here because the
/// tests write static state such as ServerDefine.LoadedTableVersion.
/// </summary>
[Collection("Tables")]
public sealed class NetworkTests : IDisposable
{
    private readonly ServerStandIn _server = new();
    private readonly BareClient _client = new();

    public NetworkTests()
    {
        _client.World.Device.Preferences.Set("STRING_IP", "127.0.0.1");
        _client.World.Device.Preferences.Set("STRING_PORT", _server.Port);
    }

    public void Dispose()
    {
        // The client goes first, so its listener still exists while it shuts down.
        _client.Dispose();
        _server.Dispose();
    }

    private const string Beat = """{"Id":"Vantor.LocalResponse.HeartBeat","ResultCode":"Success"}""";
    private MessageBoxConfirm? Dialog => _client.UI.FindOverlay<MessageBoxConfirm>();

    [Fact]
    public void Queued_requests_go_one_at_a_time_and_a_promise_comes_after_its_handler()
    {
        const string lesson = """{"Id":"Vantor.LocalResponse.TutorialClear","ResultCode":1,"tutorialid":"7"}""";
        // Both requests get this same list of two responses, so the lesson is handled once for
        // each request.
        _server.Answer = _ => (200, $$"""{"Id":"CommonResponse","responseList":[{{Beat}}, {{lesson}}]}""");
        var net = NetworkManager.Instance;
        ClientGlobalData.Instance.UserInfo = new();
        net.Request("outgame/heart-beat", new HeartBeat());
        int known = -1;
        var promise = _client.World.Do(async () =>
        {
            var answer = await net.RequestPromise<LocalResponse.TutorialClear>("outgame/tutorial-clear", new TutorialClear());
            known = ClientGlobalData.Instance.UserInfo!.TutorialList.Count;
            return answer;
        });
        Assert.True(_client.Until(() => promise.IsCompleted));
        // The count of 2 shows the order: the first answer adds one entry and the promise's own
        // answer the second. Had the promise continued before its handler, it would have read 1.
        Assert.Equal(("7", 2), (promise.Result!.TutorialId, known));
        Assert.Equal(["outgame/heart-beat", "outgame/tutorial-clear"], _server.Heard.Select(h => h.Path));
        // The listener hands out "token1" with its first answer. The second request can carry it
        // only if it was sent after that answer had been taken in.
        Assert.Equal((null, "Bearer token1"), (_server.Heard[0].Token, _server.Heard[1].Token));
    }

    /// <summary>By them the price was asked that the player said yes to.</summary>
    [Fact]
    public void A_request_names_the_tables_that_were_seen_when_it_was_made()
    {
        ServerDefine.LoadedTableVersion = 7;
        NetworkManager.Instance.Request("outgame/heart-beat", new HeartBeat());
        // Changed right after the call and before the client is pumped, so a version read at a
        // later moment would arrive as 8.
        ServerDefine.LoadedTableVersion = 8;
        // The listener sets Tables before it adds to Heard, so a count above zero means the header
        // has been noted.
        Assert.True(_client.Until(() => _server.Heard.Count > 0));
        Assert.Equal("7", _server.Tables);
    }

    /// <summary>
    /// The last argument is a key of the string table. For 400 it is the code found in the body;
    /// 401 and 429 have keys of their own, and 429 needs no body at all.
    /// </summary>
    [Theory]
    [InlineData(400, """{"Id":"x","ResultCode":"NotEnoughGold"}""", "NotEnoughGold")]
    [InlineData(401, """{"Id":"x","ResultCode":"ExpiredToken"}""", "아웃게임_로그인_토큰만료")]
    [InlineData(429, "", "아웃게임_인증_다중요청")]
    public void A_refusal_shows_one_dialog_drops_what_waited_and_lets_the_next_request_through(int status, string body, string shown)
    {
        _server.Answer = _ => (status, body);
        var net = NetworkManager.Instance;
        int failed = 0;
        net.Request("outgame/start", new GameStart(), () => failed++);
        net.Request("outgame/heart-beat", new HeartBeat(), () => failed++);
        // The last in the queue, so its end tells that the two before it are settled too.
        var waiting = net.RequestPromise<LocalResponse.HeartBeat>("outgame/heart-beat", new HeartBeat());
        Assert.True(ScreenLocks.Instance.IsHeld(ScreenLock.Packet));
        Assert.True(_client.Until(() => waiting.IsCompleted));
        Assert.True(waiting.IsFaulted);
        // Two callbacks but one arrival: the first request was refused, the second failed without
        // being sent.
        Assert.Equal((2, 1), (failed, _server.Heard.Count));
        var reason = StringHelper.GetString(shown);
        Assert.Contains(Dialog!.Object.GetAll<Label>(), label => label.Text.StartsWith(reason, StringComparison.Ordinal));
        Assert.False(ScreenLocks.Instance.IsHeld(ScreenLock.Packet));

        _server.Answer = _ => (200, Beat);
        var next = net.RequestPromise<LocalResponse.HeartBeat>("outgame/heart-beat", new HeartBeat());
        Assert.True(_client.Until(() => next.IsCompleted));
        Assert.NotNull(next.Result);
    }

    [Fact]
    public void A_slow_answer_asks_for_patience_and_takes_no_touches()
    {
        // A negative status makes the listener leave the request open without an answer.
        _server.Answer = _ => (-1, "");
        NetworkManager.Instance.Request("outgame/heart-beat", new HeartBeat());
        Assert.True(_client.Until(() => _server.Heard.Count == 1));
        _client.World.Step(1);
        _client.World.Step(0);
        Assert.False(_client.UI.FindOverlay<CommonPopupLockPacket>()!.Object.GetAll<Image>().First().TakesTouches);
        _server.Answer = _ => (200, Beat);
        _client.World.Step(7);   // the first try has waited long enough
        Assert.True(_client.Until(() => !NetworkManager.Instance.IsBusy));
        // Two arrivals are the unanswered try and its repeat. The repeat happens without a dialog.
        Assert.Equal((2, false), (_server.Heard.Count, ScreenLocks.Instance.IsHeld(ScreenLock.Patience)));
        Assert.Null(Dialog);
    }

    [Theory]
    [InlineData(500, "<html>broken</html>")]
    [InlineData(200, "not json")]
    [InlineData(200, """{"Id":"Vantor.LocalResponse.Hea""")]
    [InlineData(200, "50 MB")]
    public void An_answer_that_got_lost_is_asked_for_again_under_the_same_key(int status, string damaged)
    {
        // Attribute arguments must be constants, so the row holds a marker and the 52,428,800
        // spaces are made here.
        if (damaged == "50 MB") damaged = new string(' ', 50 << 20);
        // The request is in Heard before Answer is called, so the count is 1 during the first try
        // and the damage hits only that one.
        _server.Answer = _ => _server.Heard.Count == 1 ? (status, damaged) : (200, Beat);
        var call = NetworkManager.Instance.RequestPromise<LocalResponse.HeartBeat>("outgame/start", new GameStart());
        Assert.True(_client.Until(() => call.IsCompleted));
        Assert.NotNull(call.Result);
        Assert.Null(Dialog);
        // The repeat carries the same body, key included, so both tries can be recognised as one
        // request.
        Assert.Equal(_server.Heard[0].Body, _server.Heard[1].Body);
        Assert.Contains("RequestKey", _server.Heard[0].Body);
    }

    [Fact]
    public void While_no_answer_comes_the_player_decides_how_long_to_try()
    {
        Templates.Register(typeof(Intro_Root));
        _client.UI.Push<Intro_Root>();
        _server.Answer = _ => (502, "");
        var failed = 0;
        var first = NetworkManager.Instance.RequestPromise<LocalResponse.HeartBeat>("outgame/start", new GameStart());
        NetworkManager.Instance.Request("outgame/start", new GameStart(), () => failed++);
        Assert.True(_client.Until(() => Dialog != null));
        _server.Answer = _ => (200, Beat);
        // The listener already answers well again, so OK lets the same request succeed and the
        // queued one follow it.
        Dialog!.Click_OK();
        Assert.True(_client.Until(() => first.IsCompleted && !NetworkManager.Instance.IsBusy));
        Assert.NotNull(first.Result);

        _server.Answer = _ => (502, "");
        first = NetworkManager.Instance.RequestPromise<LocalResponse.HeartBeat>("outgame/start", new GameStart());
        NetworkManager.Instance.Request("outgame/start", new GameStart(), () => failed++);
        Assert.True(_client.Until(() => Dialog != null));
        Dialog!.Click_Cancel();
        Assert.True(_client.Until(() => first.IsCompleted && !NetworkManager.Instance.IsBusy));
        // The counter spans both rounds: OK added nothing, and Cancel failed the waiting request
        // once as well as the promise.
        Assert.Equal((true, 1), (first.IsFaulted, failed));
        Assert.False(ScreenLocks.Instance.IsHeld(ScreenLock.Packet));
    }

    /// <summary>
    /// Unlike text that is broken JSON, these answers are not asked for again: an empty one, one
    /// whose Id names a type that is no game response, and one whose handler throws.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("""{"Id":"System.Diagnostics.Process","ResultCode":1}""")]
    [InlineData("""{"Id":"Vantor.LocalResponse.TutorialClear"}""")]
    public void An_answer_that_can_not_be_taken_costs_a_log_line_and_leaves_no_lock(string text)
    {
        ClientGlobalData.Instance.UserInfo = null; // the tutorial's handler fails without a player
        _server.Answer = _ => (200, text);
        var call = NetworkManager.Instance.RequestPromise<LocalResponse.HeartBeat>("outgame/start", new GameStart());
        Assert.True(_client.Until(() => call.IsCompleted));
        // Result would throw if the promise had faulted, so this also shows that it ended
        // normally, with null.
        Assert.Null(call.Result);
        Assert.Null(Dialog);
        Assert.False(ScreenLocks.Instance.IsHeld(ScreenLock.Packet));
    }

    [Fact]
    public void The_clock_follows_the_server_and_not_the_device()
    {
        TimeManager.SetUTCStandard(TimeManager.ToUTCTime(new DateTime(2026, 12, 31, 3, 0, 0)));
        _client.World.Step(65.9);
        // 65.9 seconds after 3:00:00 reads as 3:01:05; the fraction is dropped.
        Assert.Equal(new DateTime(2026, 12, 31, 3, 1, 5), TimeManager.GetCurrentDateTime());
        long now = TimeManager.GetCurrntUTCTime();
        // At 3:01 the hour 4 is still to come today, while the hour 2 has passed and so falls on
        // the next day, here in the next year.
        Assert.Equal(new DateTime(2026, 12, 31, 4, 0, 0), TimeManager.ToDateTimeFromUnix(TimeManager.ClosestHourTime(0, 4)));
        Assert.Equal(new DateTime(2027, 1, 1, 2, 0, 0), TimeManager.ToDateTimeFromUnix(TimeManager.ClosestHourTime(0, 2)));
        Assert.False(TimeManager.IsDayPassed(now));
        // 86400 seconds are one day, so the second time lies on the next date; 0 is the start of
        // Unix time.
        Assert.True(TimeManager.IsDayPassed(now, now + 86400));
        Assert.True(TimeManager.IsDayPassed(0));
        Assert.Equal(TimeManager.ToUTCTime("2026-12-31T23:59:59Z"), TimeManager.EndOfThisMonthTime);
    }
}

/*
 * Tests the start of the game and what keeps it current: the chain of requests that follows
 * outgame/start, the heart-beat of each minute, the maintenance window, the version record and the
 * choice of language. The listener answers through AnswerTo with a typed response for the path, or
 * with a refusal when the path equals _failing. Tests change _failing, _morning or the whole
 * Answer between steps and pump the client with Until, then compare the paths that were heard with
 * the client's data.
 */
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.Client.Tests;

[Collection("Tables")]
public sealed class StartTests : IDisposable
{
    private const string Refused = """{"Id":"Vantor.ResponseHeader","ResultCode":"DataError"}""";

    private readonly ServerStandIn _server = new();
    private readonly BareClient _client = new();
    /// <summary>
    /// The language is static and outlives a test, so Dispose puts this value back.
    /// </summary>
    private readonly Define.LangType _language = StringHelper.Language;
    /// <summary>
    /// The path to refuse with status 400; null refuses none.
    /// </summary>
    private string? _failing;
    /// <summary>
    /// The server time sent with a heart-beat; while it is null the answer carries none.
    /// </summary>
    private DateTime? _morning;

    public StartTests()
    {
        _client.World.Device.Preferences.Set("STRING_PORT", _server.Port);
        _client.World.Device.Preferences.Set("PLAY_OPENING_ANI", 1);
        Templates.Register(typeof(Intro_Root));
        Templates.Register(typeof(IntroCheckPopup));
        Templates.Register(typeof(OpenPage));
        // The fields are read at each request, so a test can change them while the client runs.
        _server.Answer = path => path == _failing ? (400, Refused) : (200, MessageJson.Write(AnswerTo(path)));
    }

    /// <summary>
    /// Steps without a case of their own get a bare header, which is enough for the chain to go on.
    /// The start time is two minutes before midnight: the first beat 61 seconds later falls at
    /// about 23:59:01, the second at about 00:00:02 of the next day.
    /// </summary>
    private ResponseHeader AnswerTo(string path) => path switch
    {
        "outgame/start" => new LocalResponse.GameStart
        {
            UserInfo = new() { UserId = 7 },
            serverTime = new(2026, 5, 1, 23, 58, 0, DateTimeKind.Utc),
        },
        "mail/get" => new LocalResponse.UserMailList { MailList = [new() { Seq = 3 }] },
        "craft/get-craft-list" => new LocalResponse.GetCraftList { CraftList = [new()] },
        "shop/shopinfo" => new LocalResponse.ShopInfoList(),
        "outgame/heart-beat" => new LocalResponse.HeartBeat { serverTime = _morning },
        _ => new ResponseHeader(),
    };

    public void Dispose()
    {
        StringHelper.Language = _language;
        _client.Dispose();
        _server.Dispose();
    }

    private string[] Heard
    {
        get
        {
            // The listener adds to the list from its own loop, so the copy is made under the lock
            // that it uses too.
            lock (_server.Heard) return [.. _server.Heard.Select(request => request.Path)];
        }
    }

    /// <summary>
    /// Clears the list so that Heard shows this run alone. MoveLobbyScene is raised before the
    /// request because its return to false is how the tests see that the start was given up.
    /// </summary>
    private void Start(Intro_Root title)
    {
        lock (_server.Heard) _server.Heard.Clear();
        title.MoveLobbyScene = true;
        NetworkManager.Instance.Request("outgame/start", new GameStart());
    }

    [Fact]
    public void A_step_that_fails_keeps_the_title_and_the_next_tap_starts_again()
    {
        var title = UIManager.Instance.Push<Intro_Root>()!;
        var data = ClientGlobalData.Instance;
        _failing = "craft/get-craft-list";
        Start(title);
        Assert.True(_client.Until(() => !title.MoveLobbyScene));
        // The list ends with the refused path: no later step is asked for once one has failed.
        Assert.Equal(
            [
                "outgame/start", "mail/get", "mission/get", "attendance/get-attendance",
                "multi/get-multiplay-season-info", "craft/get-craft-list",
            ],
            Heard);
        // The mail fetched before the failure is kept, while the refused craft list stays empty.
        Assert.Equal((3, 0), (data.GetLastMailSeq(), data.UserInfo!.CraftList.Count));
        Assert.NotNull(UIManager.Instance.FindOverlay<MessageBoxConfirm>());

        _failing = null;
        Start(title);
        // A new start begins at the first step again, not at the one that failed, so the full
        // chain of 11 is heard.
        Assert.True(_client.Until(() => Heard.Length == 11 && data.UserInfo.CraftList.Count == 1));
        Assert.Equal("game-event/get-game-event", Heard[^1]);
    }

    [Fact]
    public void A_refused_start_changes_nothing_and_says_why()
    {
        // The refusal comes with status 200 and is told by ResultCode alone, so the player must
        // not be taken from an answer just because it arrived.
        _server.Answer = _ => (200, """{"Id":"Vantor.LocalResponse.GameStart","ResultCode":"InvalidUserState"}""");
        var title = UIManager.Instance.Push<Intro_Root>()!;
        Start(title);
        Assert.True(_client.Until(() => !title.MoveLobbyScene));
        Assert.Null(ClientGlobalData.Instance.UserInfo);
        var dialog = UIManager.Instance.FindOverlay<MessageBoxConfirm>()!;
        Assert.Contains(dialog.Object.GetAll<Label>(), label => label.Text == StringHelper.GetString("InvalidUserState"));
    }

    [Fact]
    public void The_heart_beats_each_minute_and_a_new_day_is_fetched_in_the_lobby()
    {
        Auth.Instance.AuthUser = new() { Id = 7 };
        _client.World.Step(100);
        NetworkManager.Instance.Request("outgame/start", new GameStart());
        Assert.True(_client.Until(() => Heard.Length == 11));
        // The eleventh request has been heard but perhaps not yet answered. Clearing the list
        // before all is quiet could mix the start into what the beats are measured by.
        Assert.True(_client.Until(() => !_client.World.AwaitsOutside));
        lock (_server.Heard) _server.Heard.Clear();

        _client.World.Step(61);
        Assert.True(_client.Until(() => Heard.Length > 0 && !_client.World.AwaitsOutside));
        Assert.Equal(["outgame/heart-beat"], Heard);

        // In a chapter the new day is not fetched: midnight brings a beat and nothing more.
        ClientGlobalData.Instance.UserInfo!.State = Define.UserState.IsChapter;
        _client.World.Step(61);   // midnight passes
        Assert.True(_client.Until(() => Heard.Length > 1 && !_client.World.AwaitsOutside));
        // Two in all, since the list was not cleared after the first beat.
        Assert.Equal(["outgame/heart-beat", "outgame/heart-beat"], Heard);

        ClientGlobalData.Instance.UserInfo.State = Define.UserState.IsLobby;
        var page = UIManager.Instance.Push<OpenPage>()!;
        // The day is already new, and the next beat in the lobby makes up for what was left out
        // during the chapter.
        _client.World.Step(61);
        Assert.True(_client.Until(() => page.Refreshed > 0));
        // Intersect keeps the order of Heard, so this proves that both were asked for, the craft
        // list first, whatever else was fetched around them.
        Assert.Equal(["craft/get-craft-list", "shop/shopinfo"], Heard.Intersect(["craft/get-craft-list", "shop/shopinfo"]));

        // The server's clock was set: no time passed for the game.
        _morning = new(2026, 5, 9, 8, 0, 0, DateTimeKind.Utc);
        _client.World.Step(61);
        // Only the date is compared, because the clock runs on while the client is pumped.
        Assert.True(_client.Until(() => TimeManager.GetCurrentDateTime().Date == _morning.Value.Date));
    }

    /// <summary>
    /// The first row is the plain case. Each other row changes one thing that keeps the game open:
    /// a later opening, a bypass, or another build variant.
    /// </summary>
    [Theory]
    [InlineData("Dev", 0, false, true)]
    [InlineData("Dev", 1, false, false)]
    [InlineData("Dev", 0, true, false)]
    [InlineData("Review", 0, false, false)]
    [InlineData("Local", 0, false, false)]
    public void A_window_that_was_open_at_the_start_closes_the_game(string variant, int opensInHours, bool isBypass, bool closed)
    {
        var now = new DateTime(2026, 5, 1, 0, 0, 0, DateTimeKind.Utc);
        _client.World.Provide(new BuildSetting { Version = variant });
        ServerDefine.VersionTimeInfo = new() { serverTime = now };
        ServerDefine.MaintenanceInfo = new()
        {
            startTime = now.AddHours(opensInHours),
            endTime = now.AddHours(2),
            isBypass = isBypass,
            messages = [new(), new()],
        };
        NetworkManager.Instance.CheckMaintenance();
        // Two hours pass, so the window that opens in one hour does open on the way. The game must
        // still stay up, for the check was made once, before that.
        _client.World.Step(7200);
        Assert.Equal(closed, UIManager.Instance.FindOverlay<IntroCheckPopup>() != null);
    }

    /// <summary>
    /// Build 120 meets the record's clientVersion of 120 and 119 does not, which stops Live but not
    /// Dev. A record that can not be had stops Dev too.
    /// </summary>
    [Theory]
    [InlineData("Live", 120, 200, true, null)]
    [InlineData("Live", 119, 200, false, "A new update version exists.")]
    [InlineData("Dev", 119, 200, true, null)]
    [InlineData("Dev", 119, 500, false, "Version Info Check Failed. \n(VersionData Null)")]
    public void The_version_record_is_checked_before_anything_else(string variant, int build, int status, bool good, string? dialog)
    {
        Templates.Register(typeof(MessageBoxConfirm_NoSound));
        _client.World.Provide(new BuildSetting
        {
            Version = variant,
            Number = build,
            VersionHost = $"http://127.0.0.1:{_server.Port}/",
        });
        const string record =
            """{"live":{"clientVersion":"120","authUrl":"http://game/"},"review":{"clientVersion":"121"}}""";
        // Any other path gets 404, so the loader succeeds only if it asks at this one.
        _server.Answer = path => (path == "version/version/aos" ? status : 404, record);
        var loaded = _client.World.Do(() => new VersionLoader().GetVersion());
        Assert.True(_client.Until(() => loaded.IsCompleted));
        // The address is taken from the record even when the build is too old to go on; it stays
        // empty only when no record came.
        Assert.Equal((good, status == 200 ? "http://game/" : ""), (loaded.Result, ServerDefine.WebUrl));
        var shown = UIManager.Instance.FindPopup<MessageBoxConfirm_NoSound>();
        Assert.Equal(dialog != null, shown != null);
        if (shown != null) Assert.Contains(shown.Object.GetAll<Label>(), label => label.Text == dialog);

        // The same failure in a running game costs nothing.
        ServerDefine.VersionData = new() { live = new() { authUrl = "kept" } };
        _server.Answer = _ => (500, "");
        loaded = _client.World.Do(() => new VersionLoader { IsGameRunning = true }.GetVersion());
        Assert.True(_client.Until(() => loaded.IsCompleted));
        // WebUrl comes from the live record, so "kept" means that the failed load did not clear
        // the one already held.
        Assert.Equal("kept", ServerDefine.WebUrl);
    }

    /// <summary>
    /// A chosen value of -1 means that no choice was saved and the device decides. Both "-" and "_"
    /// may part the code, Chinese is split by script or region, and an unsupported language such as
    /// pt-BR falls back to EN. A saved choice wins over the device.
    /// </summary>
    [Theory]
    [InlineData("de-DE", -1, Define.LangType.DE)]
    [InlineData("fr", -1, Define.LangType.FR)]
    [InlineData("ko_KR", -1, Define.LangType.KR)]
    [InlineData("ja-JP", -1, Define.LangType.JP)]
    [InlineData("zh-Hant-HK", -1, Define.LangType.CT)]
    [InlineData("zh-TW", -1, Define.LangType.CT)]
    [InlineData("zh-Hans", -1, Define.LangType.CS)]
    [InlineData("zh_CN", -1, Define.LangType.CS)]
    [InlineData("pt-BR", -1, Define.LangType.EN)]
    [InlineData("de-DE", (int)Define.LangType.KR, Define.LangType.KR)]
    [InlineData("de-DE", (int)Define.LangType.FR, Define.LangType.FR)]
    public void The_game_speaks_the_chosen_language_or_that_of_the_device(string its, int chosen, Define.LangType spoken)
    {
        var device = _client.World.Device;
        device.Language = its;
        device.Preferences.Set("LOCAL_LANGUAGE", chosen);
        _client.World.Do(() =>
        {
            new SceneObject("Intro", _client.World.Root).Add<SceneIntro>().CheckLanguage();
            return 0;
        });
        Assert.Equal(spoken, ClientGlobalData.Instance._langType);
    }

    /// <summary>
    /// A page that counts its refreshes, so that a test can see the new day reach what is open on
    /// the screen.
    /// </summary>
    [UIResourceKey("OpenPage")]
    private sealed class OpenPage : UIViewController
    {
        public int Refreshed;
        public override void OnRefresh() => Refreshed++;
    }
}

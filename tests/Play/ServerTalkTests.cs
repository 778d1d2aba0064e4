/*
 * Runs the real client code against a real local server in one process, from sign-in to news and
 * downloads. Play brings a client from an empty device to a filled store, and most tests begin
 * with it. The client moves only when its world is stepped, so the tests start work in that world
 * and step it with Until instead of blocking. The server is stopped, started and made to send news
 * in between, while Keep collects the client's log lines for the search for secrets.
 */
using System.Net.Http.Json;
using Vantor.Client;
using Vantor.Client.Tests;
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.Play.Tests;

/// <summary>The client against the server that players play with, without a window.</summary>
public sealed class ServerTalkTests : IDisposable
{
    private static readonly HttpClient Http = new();


    private readonly BareClient _client = new();
    private readonly RealServer _server;
    private readonly List<string> _lines = [];

    public ServerTalkTests(GameTables tables)
    {
        // Subscribed before the server starts and anybody signs in, so that those lines are
        // searched too.
        Log.Written += Keep;
        _server = new(tables, "Dev");
        // The server's address is given only here, as the place to ask for the version.
        _client.World.Provide(new BuildSetting { Version = "Dev", VersionHost = _server.Running.Url });
        _client.World.Device.Preferences.Set("PLAY_OPENING_ANI", 1);
        Templates.Register(typeof(MessageBoxConfirm_NoSound));
    }

    public void Dispose()
    {
        // The event is static and would otherwise go on calling this finished test.
        Log.Written -= Keep;
        _client.Dispose();
        _server.Dispose();
    }

    private void Keep(LogLevel level, string line)
    {
        // Lines may come from other threads, so whoever reads the list takes the same lock.
        lock (_lines) _lines.Add(line);
    }

    private static ClientGlobalData Data => ClientGlobalData.Instance;
    private static MessageBoxConfirm? Dialog => UIManager.Instance.FindOverlay<MessageBoxConfirm>();

    /// <summary>Steps until the task is done, and gives its result.</summary>
    private T Await<T>(Func<Task<T>> work)
    {
        // The result is read only once the task is complete. Waiting on it earlier would block the
        // thread that has to step the world, and the task would never get on.
        var task = _client.World.Do(work);
        Assert.True(_client.Until(() => task.IsCompleted));
        return task.Result;
    }

    private static Task<LocalResponse.HeartBeat?> Beat() =>
        NetworkManager.Instance.RequestPromise<LocalResponse.HeartBeat>("outgame/heart-beat", new HeartBeat());

    /// <summary>From an empty device to a filled store, as the title page does it.</summary>
    private void Play()
    {
        // The steps build on each other: time, version and maintenance come first, then the
        // sign-in, and only then the game's start.
        var loader = new VersionLoader();
        Assert.True(Await(loader.GetVersionTime));
        Assert.True(Await(loader.GetVersion));
        Assert.True(Await(loader.GetMaintenance));
        Assert.Equal(ServerDefine.VersionTimeInfo!.serverTime, TimeManager.GetCurrentDateTime(), TimeSpan.FromMinutes(1));
        Await(() => Auth.Instance.Login(LoginType.GUEST));

        var filled = false;
        // Set before the request goes out, so that the call cannot be missed.
        Data.OnChnageGameEventInfos = () => filled = true;   // the last thing that is fetched
        NetworkManager.Instance.Request("outgame/start", new GameStart());
        Assert.True(_client.Until(() => filled));
        Assert.Null(Dialog);
    }

    [Fact]
    public void A_guest_signs_in_and_the_store_holds_what_the_lobby_shows()
    {
        Play();
        var player = Data.UserInfo!;
        Assert.Equal(Auth.Instance.UserId, player.UserId);
        Assert.NotEmpty(Data.MailList);

        var now = TimeManager.GetCurrentDateTime();
        // Play has held the client's clock against the server's; this holds it against the real
        // time, with more room.
        Assert.Equal(DateTime.UtcNow, now, TimeSpan.FromMinutes(20));
        Assert.Contains(Data.Missions.Values.SelectMany(list => list), mission => mission.ExpireTime > now);
        Assert.True(MultiPlayManager.Instance.MultiplaySeasonId > 0);
        Assert.NotNull(player.BattlePass);
        Assert.NotNull(Data.Attendance);
    }

    [Fact]
    public void A_server_that_was_away_costs_one_dialog_and_nothing_else()
    {
        Play();
        _server.Stop();
        // Asked while nobody answers, so this one task stays open until the dialog is confirmed.
        var asked = _client.World.Do(Beat);
        Assert.True(_client.Until(() => Dialog != null));
        _server.Start();
        // The server is back before OK is pressed, so the repeated request can succeed and
        // complete the first task.
        Dialog!.Click_OK();
        Assert.True(_client.Until(() => asked.IsCompleted));
        Assert.NotNull(asked.Result);

        // A break that falls between two requests must pass without any dialog.
        _server.Stop();   // and nobody asked meanwhile
        _server.Start();
        Assert.NotNull(Await(Beat));
        Assert.Null(Dialog);
    }

    [Fact]
    public void News_reach_the_game_also_after_the_broker_was_away_and_no_secret_reaches_a_log()
    {
        const string letter = "the lighthouse keeper writes", address = "ann@example.org";
        static bool HasMail(string subject) => Data.MailList.Exists(mail => mail.Messages[0].Subject == subject);

        Play();
        var news = MqttManager.Instance;
        // The client has to be listening before the first news is sent.
        Assert.True(_client.Until(() => news.Common!.IsListening));
        Say("mail", new { Messages = new[] { new { Lang = "en", Subject = letter, Content = letter } } });
        Assert.True(_client.Until(() => HasMail(letter)));

        Say("notice", new { Id = "Vantor.LocalResponse.MegaphoneSeasonGrade", Nickname = "Ann", Grade = 4 });
        string? line = null;
        Assert.True(_client.Until(() => (line = UIManager.Instance.megaPhoneController.GetText()) != null));
        // Brings an address into the news, which the search of the logs below must not find.
        Say("notice", new { Id = "Vantor.LocalResponse.EmailConfirmed", UserGameEventInfo = new { ValueString1 = address } });

        _server.Running.Broker!.Stop().Wait();
        Assert.True(_client.Until(() => !news.Common!.IsListening));
        // Sent while the broker is down; it still has to arrive once the broker is back.
        Say("mail", new { Messages = new[] { new { Lang = "en", Subject = "meanwhile", Content = letter } } });
        _server.Running.Broker.Start().Wait();
        Assert.True(_client.Until(() => HasMail("meanwhile")));
        Assert.NotNull(Await(Beat));
        Assert.Null(Dialog);

        // A version that somebody else announces leads nobody astray,
        // and its missions are fetched from the known address.
        var home = ServerDefine.WebUrl;
        // Handed straight to the client, past the server. The mission version is one higher than
        // the current one, so the client has a reason to fetch, and the false addresses would lead
        // it nowhere.
        news.UserEvent("vx/Dev/version/aos", $$"""
            {"live": {
                "authUrl": "http://thief/",
                "tableMissionUrl": "http://thief/",
                "tableMissionVersion": "{{ServerDefine.MissionVersion + 1}}"
            } }
            """);
        Assert.True(_client.Until(() => ServerDefine.LoadedMissionVersion == ServerDefine.MissionVersion));
        Assert.Equal(home, ServerDefine.WebUrl);
        // This message is no JSON at all. Even one that cannot be read must not be copied into the
        // log.
        news.UserEvent("vx/Dev/version/aos", address);

        lock (_lines)
        {
            var log = string.Join('\n', _lines) + _server.ReadLog();
            // Shows that news are logged at all; without this, the missing secrets would prove
            // nothing.
            Assert.Contains("MegaphoneSeasonGrade", log);
            string[] secrets = [Data.JWT!, _server.BrokerPassword, Auth.GetDeviceId(), address, letter];
            Assert.All(secrets, secret => Assert.DoesNotContain(secret, log));
        }
    }

    [Fact]
    public void Pictures_that_came_after_the_program_are_fetched_once_the_player_knows_how_much_it_is()
    {
        _server.Publish("pictures/late.png", new byte[2_500_000]);
        // 2,500,000 bytes divided by 1024 twice are 2.38 MB.
        Assert.Equal("Data Download (2.38MB )done", Fetch());
        // Null tells that a folder does not hold the picture.
        var picture = _client.World.Assets.Newest("pictures", folder =>
        {
            var path = Path.Combine(folder, "late.png");
            return File.Exists(path) ? File.ReadAllBytes(path) : null;
        });
        Assert.Equal(2_500_000, picture!.Length);
        Assert.Equal("done", Fetch());   // nothing is new

        _server.Publish("pictures/late.png", [1, 2, 3]);
        // The same name with other bytes counts as new. Three bytes would round to 0.00, but 0.01
        // is shown.
        Assert.Equal("Data Download (0.01MB )done", Fetch());
        _server.Stop();
        // With the server away the fetch ends with an error's message, which Fetch returns in
        // place of "done".
        Assert.NotEqual("done", Fetch());
    }

    /// <summary>Fetches what is new. Gives the question that the player was asked, if any, and how it ended.</summary>
    private string Fetch()
    {
        // Set by one of the two callbacks, so a text that is no longer empty means that the fetch
        // is over.
        var end = "";
        _client.World.Do(() =>
        {
            var helper = new AddressablesHelper(
                "default",
                share => Assert.InRange(share, 0, 1),
                () => end = "done",
                error => end = error.Message);
            helper.Start();
            return Task.CompletedTask;
        });

        static MessageBoxConfirm_NoSound? Question() => UIManager.Instance.FindPopup<MessageBoxConfirm_NoSound>();
        // Either the fetch ends by itself, as when nothing is new, or it stops at the question and
        // goes on only after OK.
        Assert.True(_client.Until(() => end.Length > 0 || Question() != null));
        if (Question() is not { } question) return end;

        var text = question.Object.Find("textMessage")!.Get<Label>()!.Text;
        question.Click_OK();
        Assert.True(_client.Until(() => end.Length > 0));
        return text + end;
    }

    private void Say(string kind, object what)
    {
        var url = _server.Running.Url + "server/" + kind;
        // Task.Run keeps the request off the test's own thread, which blocks here until the answer
        // is in. A refused message fails the test at once.
        Task.Run(() => Http.PostAsJsonAsync(url, what)).Result.EnsureSuccessStatusCode();
    }
}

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

    private readonly ITestOutputHelper _output;
    private readonly BareClient _client = new();
    private readonly RealServer _server;
    private readonly List<string> _lines = [];

    public ServerTalkTests(GameTables tables, ITestOutputHelper output)
    {
        _output = output;
        Log.Written += Keep;
        _server = new(tables, "Dev");
        _client.World.Provide(new BuildSetting { Version = "Dev", VersionHost = _server.Running.Url });
        _client.World.Device.Preferences.Set("PLAY_OPENING_ANI", 1);
        Templates.Register(typeof(MessageBoxConfirm_NoSound));
    }

    public void Dispose()
    {
        Log.Written -= Keep;
        _client.Dispose();
        _server.Dispose();
    }

    private void Keep(LogLevel level, string line) { lock (_lines) _lines.Add(line); }

    private static ClientGlobalData Data => ClientGlobalData.Instance;
    private static MessageBoxConfirm? Dialog => UIManager.Instance.FindOverlay<MessageBoxConfirm>();

    /// <summary>Steps until the task is done, and gives its result.</summary>
    private T Await<T>(Func<Task<T>> work)
    {
        var task = _client.World.Do(work);
        Assert.True(_client.Until(() => task.IsCompleted));
        return task.Result;
    }

    private static Task<LocalResponse.HeartBeat?> Beat() => NetworkManager.Instance.RequestPromise<LocalResponse.HeartBeat>("outgame/heart-beat", new HeartBeat());

    /// <summary>From an empty device to a filled store, as the title page does it.</summary>
    private void Play()
    {
        var loader = new VersionLoader();
        Assert.True(Await(loader.GetVersionTime) && Await(loader.GetVersion) && Await(loader.GetMaintenance));
        Assert.Equal(ServerDefine.VersionTimeInfo!.serverTime, TimeManager.GetCurrentDateTime(), TimeSpan.FromMinutes(1));
        Await(() => Auth.Instance.Login(LoginType.GUEST));

        var filled = false;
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
        _output.WriteLine($"{player.UserId} {player.NickName}: {player.Gold} gold, {player.Cash} cash, {util.GetCurrentStamina()} stamina, {player.UserEquipmentList.Count} pieces of equipment, " +
            $"{Data.MailList.Count} mails, {Data.Missions.Sum(category => category.Value.Count)} missions, season {MultiPlayManager.Instance.MultiplaySeasonId}, pass {player.BattlePass?.BattlePassId}");
        Assert.Equal(Auth.Instance.UserId, player.UserId);
        Assert.NotEmpty(Data.MailList);
        Assert.Contains(Data.Missions.Values.SelectMany(list => list), mission => mission.ExpireTime > TimeManager.GetCurrentDateTime());
        Assert.Equal(DateTime.UtcNow, TimeManager.GetCurrentDateTime(), TimeSpan.FromMinutes(20));
        Assert.True(MultiPlayManager.Instance.MultiplaySeasonId > 0 && player.BattlePass != null && Data.Attendance != null);
    }

    [Fact]
    public void A_server_that_was_away_costs_one_dialog_and_nothing_else()
    {
        Play();
        _server.Stop();
        var asked = _client.World.Do(Beat);
        Assert.True(_client.Until(() => Dialog != null));
        _server.Start();
        Dialog!.Click_OK();
        Assert.True(_client.Until(() => asked.IsCompleted));
        Assert.NotNull(asked.Result);
        _server.Stop();   // and nobody asked meanwhile
        _server.Start();
        Assert.NotNull(Await(Beat));
        Assert.Null(Dialog);
    }

    [Fact]
    public void News_reach_the_game_also_after_the_broker_was_away_and_no_secret_reaches_a_log()
    {
        const string letter = "the lighthouse keeper writes", address = "ann@example.org";
        Play();
        var news = MqttManager.Instance;
        Assert.True(_client.Until(() => news.Common!.IsListening));
        Say("mail", new { Messages = new[] { new { Lang = "en", Subject = letter, Content = letter } } });
        Assert.True(_client.Until(() => Data.MailList.Exists(mail => mail.Messages[0].Subject == letter)));
        Say("notice", new { Id = "Vantor.LocalResponse.MegaphoneSeasonGrade", Nickname = "Ann", Grade = 4 });
        string? line = null;
        Assert.True(_client.Until(() => (line = UIManager.Instance.megaPhoneController.GetText()) != null));
        Say("notice", new { Id = "Vantor.LocalResponse.EmailConfirmed", UserGameEventInfo = new { ValueString1 = address } });

        _server.Running.Broker!.Stop().Wait();
        Assert.True(_client.Until(() => !news.Common!.IsListening));
        Say("mail", new { Messages = new[] { new { Lang = "en", Subject = "meanwhile", Content = letter } } });
        _server.Running.Broker.Start().Wait();
        Assert.True(_client.Until(() => Data.MailList.Exists(mail => mail.Messages[0].Subject == "meanwhile")));
        Assert.NotNull(Await(Beat));
        Assert.Null(Dialog);

        // A version that somebody else announces leads nobody astray, and its missions are fetched from the known address.
        var home = ServerDefine.WebUrl;
        news.UserEvent("vx/Dev/version/aos", $$"""{"live": {"authUrl": "http://thief/", "tableMissionUrl": "http://thief/", "tableMissionVersion": "{{ServerDefine.MissionVersion + 1}}"} }""");
        Assert.True(_client.Until(() => ServerDefine.LoadedMissionVersion == ServerDefine.MissionVersion));
        Assert.Equal(home, ServerDefine.WebUrl);
        news.UserEvent("vx/Dev/version/aos", address);

        lock (_lines)
        {
            var log = string.Join('\n', _lines) + _server.Log;
            Assert.Contains("MegaphoneSeasonGrade", log);
            Assert.All([Data.JWT!, _server.BrokerPassword, Auth.GetDeviceId(), address, letter], secret => Assert.DoesNotContain(secret, log));
        }
    }

    [Fact]
    public void Pictures_that_came_after_the_program_are_fetched_once_the_player_knows_how_much_it_is()
    {
        _server.Publish("pictures/late.png", new byte[2_500_000]);
        var told = "";
        string Fetch()
        {
            told = "";
            _client.World.Do(() => { new AddressablesHelper("default", share => Assert.InRange(share, 0, 1), () => told = "done", error => told = error.Message).Start(); return Task.CompletedTask; });
            Assert.True(_client.Until(() => told.Length > 0 || UIManager.Instance.FindPopup<MessageBoxConfirm_NoSound>() != null));
            if (UIManager.Instance.FindPopup<MessageBoxConfirm_NoSound>() is not { } question) return told;
            var text = question.Object.Find("textMessage")!.Get<Label>()!.Text;
            question.Click_OK();
            Assert.True(_client.Until(() => told.Length > 0));
            return text + told;
        }
        Assert.Equal("Data Download (2.38MB )done", Fetch());
        Assert.Equal(2_500_000, _client.World.Assets.Newest("pictures", folder => File.Exists(Path.Combine(folder, "late.png")) ? File.ReadAllBytes(Path.Combine(folder, "late.png")) : null)!.Length);
        Assert.Equal("done", Fetch());   // nothing is new
        _server.Publish("pictures/late.png", [1, 2, 3]);
        Assert.Equal("Data Download (0.01MB )done", Fetch());
        _server.Stop();
        Assert.NotEqual("done", Fetch());
    }

    private void Say(string kind, object what) => Task.Run(() => Http.PostAsJsonAsync(_server.Running.Url + "server/" + kind, what)).Result.EnsureSuccessStatusCode();
}

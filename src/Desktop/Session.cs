using System.Net.Sockets;
using System.Text;

namespace Vantor.Desktop;

/// <summary>One run of the game from start to end: its server, its world, and what it keeps between starts.</summary>
internal sealed class Session : IPlayed, IDisposable
{
    private static readonly HttpClient Http = new();

    private readonly StartOptions _options;
    private readonly string _content;
    private readonly Action<Device> _equip;
    private GameServer? _server;

    /// <param name="equip">Gives the device what only a window has.</param>
    public Session(StartOptions options, string content, Action<Device> equip)
    {
        _options = options;
        _content = content;
        _equip = equip;
        World = Begin(options.Date ?? DateTime.UtcNow, options.Language);
    }

    public World World { get; private set; }

    private World Begin(DateTime now, Define.LangType? language = null)
    {
        var device = new Device(_options.DataFolder);
        _equip(device);
        if (language is { } chosen)
        {
            // As if the player had chosen it in the options, where it can be changed again.
            device.Preferences.Set("LOCAL_LANGUAGE", (int)chosen);
            StringHelper.Language = chosen;
        }
        var clock = new GameClock(now);
        var starting = _options.Gallery ? null : Task.Run(() => StartServer(clock));

        var world = new World(clock) { Assets = new AssetStore(_content), Device = device };
        world.Resize(_options.Size.Width, _options.Size.Height);
        Game.Prepare(world);
        if (!_options.Gallery && !_options.Battle) ViewLists.ReadTitle(world);
        if (starting != null)
        {
            // There is nothing else to do until the server has started.
            world.Rehearse();
            device.Recall();
            _server = starting.GetAwaiter().GetResult();
            Introduce(_server, world);
        }

        if (_options.Battle) StartRun(world, BattleAgainst(_options.Against));
        else if (_options.Stage is { } stage) StartRun(world, Before(stage));
        world.Scenes.Load(FirstScene);
        return world;
    }

    private string FirstScene => _options switch
    {
        { Gallery: true } => "Gallery",
        { Battle: true } => "BattleNormal",
        _ => "boot",
    };

    /// <summary>Tells the game where its server is.</summary>
    private void Introduce(GameServer server, World world)
    {
        var url = server.Url.TrimEnd('/');
        var address = new Uri(url);
        world.Provide(new BuildSetting
        {
            Version = _options.Variant,
            VersionHost = url,
            WebHost = url,
            LocalPort = $"{address.Port}",
            LocalBroker = server.Broker?.Info,
            TrialProviders = _options.Providers,
            TrialVideos = _options.Videos,
        });
        if (_options.Variant != "Local") return;

        var preferences = world.Device.Preferences;
        preferences.Set("STRING_IP", address.Host);
        preferences.Set("STRING_PORT", address.Port);
        if (!preferences.Has("STRING_ID")) preferences.Set("STRING_ID", "developer");
    }

    private static Situation BattleAgainst(string monsters) =>
        new(Floor: 3, Cards: ["lantern_flare", "spark_shower", "sort_the_wicks"], Monsters: monsters);

    /// <summary>On the map, before a kind of stage or an event.</summary>
    private static Situation Before(string stage) =>
        Enum.TryParse<StageType>(stage, out var type)
            ? new(Floor: 2, Type: type)
            : new(Floor: 2, Type: StageType.Event, Event: stage);

    private void StartRun(World world, Situation situation)
    {
        // Tables, pictures and the language's faces come with the title page, which this way leaves out.
        _ = ViewLists.LoadAtlases(world);
        Table.TABLE_PATH = Path.Combine(_content, "tables");
        Table.LoadAll().Wait();
        Check("monster", situation.Monsters, Table.Get<TableMonster>().GetDic().Keys);
        Check("event", situation.Event, Table.Get<TableEventSetting>().GetDic().Keys);
        Fonts.Of(world).Language = Languages.CodeOf(StringHelper.Language);
        // A player of its own each time, since a run can be begun only once.
        using var trial = new BattleTrial(_server!.Url, "trial" + DateTime.UtcNow.Ticks);
        trial.Prepare(situation);
        trial.SignIn(world);
        UIInitGameObject.Begin(world);
    }

    private static void Check(string kind, string names, IReadOnlyCollection<string> known)
    {
        var unknown = names.Split(',', StringSplitOptions.RemoveEmptyEntries).FirstOrDefault(name => !known.Contains(name));
        if (unknown != null) throw new StartException($"there is no {kind} '{unknown}'{Spelling.Suggest(unknown, known)}");
    }

    /// <summary>Away from the game's thread: whatever the server awaits must not wait for a frame.</summary>
    private async Task<GameServer> StartServer(GameClock clock)
    {
        // Without a window the game's time runs faster than the machine's, and its server's with it.
        bool hasOwnTime = _options.Headless || _options.Date != null;
        var options = new GameServerOptions
        {
            Port = 0,
            DataFolder = _options.DataFolder,
            ContentFolder = _content,
            Variant = _options.Variant,
            TrialSignIns = _options.Providers != null,
            Taught = _options.Taught,
            Time = hasOwnTime ? new PlayedTime(clock) : TimeProvider.System,
        };
        try { return await GameServer.StartAsync(options); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or SocketException)
        {
            throw new StartException($"The game's server can't start: {e.Message}");
        }
    }

    public void Restart()
    {
        var now = World.Clock.UtcNow;
        var (width, height) = (World.PixelWidth, World.PixelHeight);
        Dispose();
        World = Begin(now);
        World.Resize(width, height);
    }

    public async Task<string> Ask(string method, string path, string? json)
    {
        if (_server == null) throw new InvalidOperationException("no server runs beside the gallery");
        using var request = new HttpRequestMessage(new HttpMethod(method), new Uri(new Uri(_server.Url), path));
        if (json != null) request.Content = new StringContent(json, Encoding.UTF8, "application/json");
        // The developer's variant signs in by a name: a script may ask as the player who plays.
        if (_options.Variant == "Local") request.Headers.Add("x-authorized-user-id", World.Device.Preferences.Text("STRING_ID"));
        if (_server.OperatorKey != null) request.Headers.Add("x-operator-key", _server.OperatorKey);

        using var answer = await Http.SendAsync(request).ConfigureAwait(false);
        var text = await answer.Content.ReadAsStringAsync().ConfigureAwait(false);
        if (answer.IsSuccessStatusCode) return text;
        throw new HttpRequestException($"{(int)answer.StatusCode} {text}".Trim());
    }

    public void Dispose()
    {
        World.Device.Preferences.Save();
        World.Dispose();
        if (_server is { } server) Task.Run(async () => await server.DisposeAsync()).Wait();
        _server = null;
    }

    private sealed class PlayedTime(GameClock clock) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => new(clock.UtcNow, TimeSpan.Zero);
    }
}

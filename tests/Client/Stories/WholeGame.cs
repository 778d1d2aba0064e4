/*
 * Runs the client and the server's rules in one process. Requests reach Answer by two ways: from
 * the client through _door, and from whoever calls Ask. Answer leaves the work to AtTheServer,
 * which puts the server's tables in use and lets one request at a time touch the player. The
 * server's clock is fed by the world's, so that stepping the world moves both. The world begins
 * when World is first read, and Pace steps it until the login view shows.
 */
using System.Diagnostics;
using System.Text.Json;
using Vantor.Engine;
using Vantor.Model;
using Vantor.Server;
using Vantor.Server.Live;
using Vantor.Server.Service;
using Vantor.Tests;

namespace Vantor.Client.Tests;

/// <summary>The whole game without a window, from the title on, and the server's rules beside it.
/// One player plays, with the same luck each time.</summary>
public sealed class WholeGame : IPlayed, IDisposable
{
    private static readonly DateTime Start = new(2026, 12, 15, 12, 0, 0, DateTimeKind.Utc);

    private readonly string _folder = Directory.CreateTempSubdirectory("story").FullName;
    private readonly GameContent _content = new(BuiltContent.Folder(""));
    private readonly ServerStandIn _door = new();
    private readonly ServerClock _time;
    private readonly RequestLog _log;
    private readonly GameApi _api;
    private readonly Player _player;
    private readonly Pace _pace = new();
    private World? _world;

    public WholeGame()
    {
        // PlayedTime reads _world only when asked for the time, so it may be made here, before
        // there is a world; until then it tells Start.
        _time = new(new PlayedTime(this));
        _log = new(Path.Combine(_folder, "server.log"), _time);
        (_api, _player) = AtTheServer(() =>
        {
            Table.LoadAll().Wait();
            var newPlayer = new NewPlayer(_content, taught: true);
            var players = new PlayerStore(_folder, newPlayer, _time);
            var api = new GameApi(players, _time, _log, broker: null);
            var options = new GameServerOptions { ContentFolder = BuiltContent.Folder(""), DataFolder = _folder };
            GameEndpoints.Register(api, players, _content, options);
            var player = newPlayer.Create(1, Start);
            // The fixed seed makes the player's draws the same in each run.
            player.Dice = new() { Seed = 7 };
            return (api, player);
        });
        // Only the path is handed over; the body is taken from the newest entry in Heard, so the
        // request has to be entered there before this is called.
        _door.Answer = path => Answer(path, _door.Heard[^1].Body);
    }

    /// <summary>It reads tables of its own: the client loads and changes its.</summary>
    private T AtTheServer<T>(Func<T> work) => Task.Run(() =>
    {
        // Chosen inside the task, so that the work runs with these tables in use. The lock lets
        // one piece of work finish before the next begins, and GetResult throws the work's own
        // exception, not one wrapped around it.
        Table.Use(_content.Tables);
        lock (_content) return work();
    }).GetAwaiter().GetResult();

    /// <summary>Begins when somebody looks: what is asked of the server before is known at the title.</summary>
    public World World => _world ??= Begin(Start);

    /// <summary>
    /// The preferences are set before Game.Begin, and the login string is filled in only once the
    /// login view stands.
    /// </summary>
    private World Begin(DateTime now)
    {
        var zone = TimeZoneInfo.CreateCustomTimeZone("story", new(5, 30, 0), null, null);
        var world = new World(new GameClock(now))
        {
            Assets = new AssetStore(BuiltContent.Folder("")),
            Device = new Device(_folder) { Zone = zone },
        };
        var settings = world.Device.Preferences;
        settings.Set("STRING_PORT", _door.Port);
        settings.Set("PLAY_OPENING_ANI", 1);
        settings.Set("LOCAL_LANGUAGE", settings.Number("LOCAL_LANGUAGE", (int)Define.LangType.EN));
        settings.Set("FAKE_LOGIN_STRING", "");
        Game.Begin(world);
        while (!Sight.HasView(world, nameof(FakeLogin))) _pace.Step(world);

        // Nobody has to prove who he is.
        settings.Set("FAKE_LOGIN_STRING", "Local");
        world.Do(() =>
        {
            NetworkManager.Instance.Request("outgame/start", new GameStart());
            return 0;
        });
        return world;
    }

    /// <summary>
    /// The time is read and the preferences are saved before the old world goes. The player and the
    /// api stay, so what was won at the server outlives the restart. Until Begin returns, _world is
    /// still the old one, and the server's clock reads its last time.
    /// </summary>
    public void Restart()
    {
        var now = World.Clock.UtcNow;
        World.Device.Preferences.Save();
        World.Dispose();
        _world = Begin(now);
    }

    // ---- the server ----

    public Task<string> Ask(string method, string path, string? json)
    {
        if (path == "/server/clock")
        {
            // Both clocks go on, as if somebody had left the game open.
            var time = JsonDocument.Parse(json!).RootElement.GetProperty("add").Deserialize<TimeSpan>();
            // The server moves first, and the client is then set to the server's new time. An
            // "add" of "1.00:00:00" takes both a day on.
            _time.Move(time);
            World.Do(() =>
            {
                TimeManager.SetUTCStandard(TimeManager.ToUTCTime(_time.Now));
                return 0;
            });
            return Task.FromResult("");
        }
        var (status, text) = Answer(path, json ?? "");
        return status == 200 ? Task.FromResult(text) : throw new InvalidOperationException(text);
    }

    /// <summary>
    /// Each failure becomes an answer with status 400, also a path that no endpoint fits. A Refusal
    /// keeps its own code, and anything else is told as UnknownException.
    /// </summary>
    private (int Status, string Text) Answer(string path, string body) => AtTheServer(() =>
    {
        try
        {
            var endpoint = Endpoints.All.First(known => Fits(known.Path, path));
            var text = body.Length == 0 ? "{}" : body;
            var request = (RequestHeader)JsonSerializer.Deserialize(text, endpoint.Request, MessageJson.Options)!;
            _player.Now = _time.Now;
            // The last part of the path is handed on even where the endpoint takes no id:
            // "outgame/start" gives "start".
            var id = path[(path.LastIndexOf('/') + 1)..];
            return (200, MessageJson.Write(_api.Ask(_player, endpoint.Path, request, id)));
        }
        catch (Exception e)
        {
            var code = (e as Refusal)?.Code ?? ProtocolEnum.ResultCode.UnknownException;
            return (400, MessageJson.Write(new ResponseHeader { ResultCode = code, ErrorMessage = e.Message }));
        }
    });

    /// <summary>
    /// Cutting the four characters of "{id}" leaves the beginning that a path must have: "a/{id}"
    /// becomes "a/", which "a/7" fits. The whole comparison overlooks case, the one by beginning
    /// does not.
    /// </summary>
    private static bool Fits(string known, string path) =>
        known.Equals(path, StringComparison.OrdinalIgnoreCase) || known.EndsWith("{id}") && path.StartsWith(known[..^4]);

    public void Dispose()
    {
        // The log is closed before the folder goes, as its file lies in there.
        _world?.Dispose();
        _door.Dispose();
        _log.Dispose();
        Directory.Delete(_folder, true);
    }

    private sealed class PlayedTime(WholeGame game) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => new(game._world?.Clock.UtcNow ?? Start, TimeSpan.Zero);
    }
}

/// <summary>Frames in which time stands still while an answer or a load is awaited,
/// so that a slow machine sees the same story; but not for good.</summary>
public sealed class Pace
{
    /// <summary>
    /// The timestamp at which the present wait began, or 0 while nothing is awaited.
    /// </summary>
    private long _awaited;

    public void Step(World world)
    {
        if (!world.AwaitsOutside) _awaited = 0;
        else if (_awaited == 0) _awaited = Stopwatch.GetTimestamp();
        else Thread.Sleep(1);
        // While waiting, the world steps by 0 seconds. After 60 real seconds of one wait it gets
        // 1/60 a frame again, so that whatever counts time in the game can run out. The end of a
        // wait sets the count back.
        world.Step(_awaited != 0 && Stopwatch.GetElapsedTime(_awaited).TotalSeconds < 60 ? 0 : 1 / 60.0);
    }
}

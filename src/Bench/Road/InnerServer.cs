using Vantor.Model;
using Vantor.Server;
using Vantor.Server.Battles;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Bench.Road;

/// <summary>The game's own endpoints without a network and without files, for simulated players who live in this process.</summary>
public sealed class InnerServer : IDisposable
{
    private readonly GameApi _api;
    private readonly NewPlayer _newPlayer;
    private readonly RequestLog _log;

    /// <param name="content">what the content builder made; the tables are loaded from there</param>
    public InnerServer(string content)
    {
        var options = new GameServerOptions { ContentFolder = content, DataFolder = content };
        var clock = new ServerClock(options.Time);
        _log = new(Path.Combine(content, "server.log"), clock);
        var files = new GameContent(content);
        _newPlayer = new(files, taught: true);
        var players = new PlayerStore(Path.Combine(content, "players"), _newPlayer, clock);
        _api = new(players, clock, _log, broker: null);
        GameEndpoints.Register(_api, players, files, options);
        Book = BattleBook.FromTables();
        Encounters = files.EncounterOf;
    }

    public BattleBook Book { get; }

    /// <summary>Who waits in a chapter.</summary>
    internal Func<ChapterCommonInfoData, Encounter> Encounters { get; }

    public Player Create(ulong seed)
    {
        var player = _newPlayer.Create(1, new(2026, 3, 2, 19, 0, 0, DateTimeKind.Utc));
        player.Dice.Seed = seed;
        return player;
    }

    /// <exception cref="Refusal">the rules do not allow it</exception>
    public ResponseHeader Ask(Player player, string path, RequestHeader request) => _api.Ask(player, path, request);

    public void Dispose() => _log.Dispose();
}

using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Model;
using Vantor.Server;
using Vantor.Server.Battles;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Bench.Road;

/// <summary>The game's own endpoints without a network, with the tables as they are written in content/,
/// for simulated players who live in this process.</summary>
public sealed class InnerServer : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("bench").FullName;
    private readonly GameApi _api;
    private readonly NewPlayer _newPlayer;
    private readonly RequestLog _log;

    public InnerServer()
    {
        new TableKind().Build(new Workshop("content", _folder));
        Table.TABLE_PATH = Path.Combine(_folder, "tables");
        Table.LoadAll().Wait();

        // As GameServer does it, but for what belongs to the network.
        var options = new GameServerOptions { ContentFolder = _folder, DataFolder = _folder };
        var clock = new ServerClock(options.Time);
        _log = new(Path.Combine(_folder, "server.log"), clock);
        var files = new GameContent(_folder);
        _newPlayer = new(files, taught: true);
        var players = new PlayerStore(Path.Combine(_folder, "players"), _newPlayer, clock);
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
        // Always the same moment, so that a seed gives the same run.
        var player = _newPlayer.Create(1, new(2026, 3, 2, 19, 0, 0, DateTimeKind.Utc));
        player.Dice.Seed = seed;
        return player;
    }

    /// <exception cref="Refusal">the rules do not allow it</exception>
    public ResponseHeader Ask(Player player, string path, RequestHeader request) => _api.Ask(player, path, request);

    public void Dispose()
    {
        _log.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}

/*
 * Gathers the request handlers of the game's areas into one GameApi. GameServer.StartAsync calls
 * Register after the player store and content exist and before api.Map. Areas that need players,
 * options or encounters get them here, the others only the api.
 */
using Vantor.Model;
using Vantor.Server.Account;
using Vantor.Server.Character;
using Vantor.Server.DevConsole;
using Vantor.Server.Equipment;
using Vantor.Server.Live;
using Vantor.Server.Lobby;
using Vantor.Server.Race;
using Vantor.Server.Run;
using Vantor.Server.Service;
using Vantor.Server.Shop;

namespace Vantor.Server;

/// <summary>All areas of the game. Each registers its own endpoints.</summary>
internal static class GameEndpoints
{
    public static void Register(GameApi api, PlayerStore players, GameContent content, GameServerOptions options)
    {
        new AccountEndpoints(players, options).Register(api);
        LobbyEndpoints.Register(api, players);
        CharacterEndpoints.Register(api);
        EquipmentEndpoints.Register(api);
        LiveEndpoints.Register(api);
        new LiveEvents(players).Register(api);
        ShopEndpoints.Register(api);

        // One lookup serves runs, races and the console.
        Func<ChapterCommonInfoData, Encounter> encounters = content.EncounterOf;
        new RunEndpoints(encounters).Register(api);
        new RaceEndpoints(new RunStart(encounters), players).Register(api);

        // The console gets this same instance, so both work on one BattleEndpoints object.
        var battles = new BattleEndpoints();
        battles.Register(api);
        if (options.HasConsole) ConsoleEndpoints.Register(api, encounters, battles);
    }
}

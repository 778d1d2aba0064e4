using Vantor.Server.Account;
using Vantor.Server.Service;

namespace Vantor.Server;

/// <summary>All areas of the game, each with its own list of endpoints.</summary>
internal static class GameEndpoints
{
    public static void Register(GameApi api, PlayerStore players, ServerClock clock)
    {
        new AccountEndpoints(players, clock).Register(api);
    }
}

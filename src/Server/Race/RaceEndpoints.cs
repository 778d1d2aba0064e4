using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Race;

/// <summary>The seasonal race against other players' recorded runs.</summary>
internal static class RaceEndpoints
{
    public static void Register(GameApi api)
    {
        api.On<GetMultiplaySeasonInfo>("multi/get-multiplay-season-info", GetSeason);
        api.On<GetRankMission>("multi/get-rank-mission", (_, _) => new LocalResponse.GetRankMission());
    }

    private static ResponseHeader GetSeason(Player player, GetMultiplaySeasonInfo request)
    {
        var season = Table.Get<TableCommonMultiPlayInfo>().GetLastCommonMultiPlay(player.Now);
        if (player.Season == null || season != null && player.Season.SeasonId != season.Id)
            player.Season = new() { SeasonId = season?.Id ?? 0, Grade = 1, ProvideSeasonEquipment = true };
        return new LocalResponse.MultiplaySeasonInfo { SeasonInfo = player.Season };
    }
}

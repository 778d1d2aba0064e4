using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Equipment;

/// <summary>What players wear, own and make.</summary>
internal static class EquipmentEndpoints
{
    public static void Register(GameApi api)
    {
        api.On<GetCraftList>("craft/get-craft-list", GetCrafts);
    }

    /// <summary>The missions end the lock of the request, which the list itself does not.</summary>
    private static ResponseHeader GetCrafts(Player player, GetCraftList request) => new CommonResponse
    {
        responseList = [new LocalResponse.GetCraftList { CraftList = player.Info.CraftList }, new LocalResponse.Missions()],
    };
}

using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Shop;

/// <summary>Offers, draws and ads.</summary>
internal static class ShopEndpoints
{
    public static void Register(GameApi api)
    {
        api.On<ShopInfoList>("shop/shopinfo", (player, _) => new LocalResponse.ShopInfoList { ShopList = player.Shop, ShopCeilingList = player.GachaCeilings });
        Ads.Register(api);
    }
}

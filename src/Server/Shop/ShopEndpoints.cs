using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Shop;

/// <summary>Offers, draws and ads.</summary>
internal static class ShopEndpoints
{
    public static void Register(GameApi api)
    {
        api.On<ShopInfoList>("shop/shopinfo", (player, _) => new LocalResponse.ShopInfoList { ShopList = player.Shop, ShopCeilingList = player.GachaCeilings });
        api.On<ShopBuy>("shop/stamina", BuyStamina);
        api.On<SpotAdSetting>("outgame/spotad-setting", SpotOffers.Ask);
        api.On<SpotAdReward>("outgame/spotad-reward", SpotOffers.Buy);
        Ads.Register(api);
    }

    private static ResponseHeader BuyStamina(Player player, ShopBuy request)
    {
        var offer = Table.Get<TableStamina>().GetData(request.ShopId);
        Refusal.Unless(offer is { Currency: not "-1" }, ResultCode.NotFoundShopProduct);   // the others are paid with a video
        return new LocalResponse.ShopBuy { ItemResult = new Ledger(player).Take(offer.Currency).Give(offer.Reward).Result };
    }
}

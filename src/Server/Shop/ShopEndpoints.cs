using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Service;

namespace Vantor.Server.Shop;

/// <summary>What is sold for things of the game. A request names the tab and the product; the price, the limit and the time of the sale are looked up here.</summary>
internal static class ShopEndpoints
{
    public static void Register(GameApi api)
    {
        api.On<ShopInfoList>("shop/shopinfo", (player, _) => new LocalResponse.ShopInfoList { ShopList = Counts(player), ShopCeilingList = player.GachaCeilings });
        api.On<ShopBuy>("shop/buy", Buy);
        api.On<ShopBuy>("shop/stamina", BuyStamina);
        api.On<ShopGacha>("shop/gacha", TreasureBoxes.Open);
        api.On<ShopMonthlyInfo>("shop/shopmonthly", (player, _) => new LocalResponse.ShopMonthlyInfo { ShopMonthlyInfos = MonthlyPackages.Refresh(player) });
        api.On<ShopMonthlyReward>("shop/monthly-daily-reward", MonthlyPackages.GiveShare);
        api.On<SpotAdSetting>("outgame/spotad-setting", SpotOffers.Ask);
        api.On<SpotAdReward>("outgame/spotad-reward", SpotOffers.Buy);
        Ads.Register(api);
    }

    /// <summary>A tab that this player can buy in now.</summary>
    public static ShopSettingData FindTab(Player player, string? id)
    {
        var tab = Table.Get<TableShopSettingData>().GetData(id ?? "", false) ?? throw new Refusal(ResultCode.NotFoundShopProduct);
        Refusal.Unless(tab.IsOpen(player.Now), ResultCode.ShopTimeOut);
        Refusal.Unless(DslUtil.ParseSaleCondition(tab.Condition)?.IsMet(player.Info, player.Season?.Exp ?? 0, player.Season?.Grade ?? 0) ?? true, ResultCode.LowerThanUnlockLevel);
        return tab;
    }

    private static ResponseHeader Buy(Player player, ShopBuy request)
    {
        if (request.TableId == null) return BuyPass(player, request.ShopId);
        var tab = FindTab(player, request.TableId);
        List<ShopData> products = tab.Category switch
        {
            ShopCategory.Currency => Table.Get<TableShopData>().GetShopData(tab.Group),
            ShopCategory.Package => Table.Get<TablePackageShopData>().GetPackageShopData_ByGroup(tab.Group) is { } package ? [package] : [],
            ShopCategory.SpecialPackage => Table.Get<TableMonthlyPackageShopData>().GetPackageShopData_ByGroup(tab.Group),
            _ => [],
        };
        var product = products.Find(row => row.Id == request.ShopId && row.Currency != "-1") ?? throw new Refusal(ResultCode.NotFoundShopProduct);
        Refusal.Unless(product.IsOnSale(player.Now), ResultCode.ShopTimeOut);
        Refusal.Unless(player.Info.IsPossibleAddItem(DslUtil.ParseItemForm(product.Reward)), ResultCode.ItemError);

        var bought = Counts(player).Find(record => record.Id == product.Id);
        if (bought == null) player.Shop.Add(bought = new() { UserId = player.Info.UserId, Id = product.Id });
        else if (tab.Category == ShopCategory.SpecialPackage) Refusal.Unless(player.Now >= product.GetEnd(bought), ResultCode.ShopLimitDate);
        Refusal.Unless(product.LimitCount < 0 || bought.Count < product.LimitCount, ResultCode.ShopLimitCount);
        (bought.Count, bought.UpdateTime) = (bought.Count + 1, player.Now);

        MissionRules.Count(player, StatisticType.ShopBuy);
        var answer = new LocalResponse.ShopBuy { ItemResult = new Ledger(player).Take(product.Currency).Give(product.Reward).Result, ShopInfo = bought };
        List<ResponseHeader> answers = [answer];
        if (tab.Category == ShopCategory.SpecialPackage) answers.Insert(0, new LocalResponse.ShopRefreshMonthly { ShopMonthlyInfo = MonthlyPackages.Start(player, tab.Group) });
        if (LiveEvents.Bought(player, product.Id)) answers.Add(new LocalResponse.GetGameEvent { GameEventInfos = player.Events });
        return answers.Count == 1 ? answer : new CommonResponse { responseList = answers };
    }

    /// <summary>The pass lies in no tab: its own page sells it.</summary>
    private static ResponseHeader BuyPass(Player player, string id)
    {
        var passes = Table.Get<TableShopBattlePass>();
        var product = passes.GetRows().Find(row => row.Id == id && row.Currency != "-1") ?? throw new Refusal(ResultCode.NotFoundShopProduct);
        var ledger = new Ledger(player).Take(product.Currency);
        BattlePassRules.Buy(player, isForever: product == passes.GetShopBattlePassForeverData(isReview: false) || product == passes.GetShopBattlePassForeverData(isReview: true));
        MissionRules.Count(player, StatisticType.ShopBuy);
        return new LocalResponse.ShopBuy { ItemResult = ledger.Result };
    }

    /// <summary>The limits of the shelves begin anew each day, those of packages never. A record that began anew is sent with 0: the client would keep the old one.</summary>
    private static List<UserShopInfo> Counts(Player player)
    {
        foreach (var bought in player.Shop)
            if (bought.UpdateTime.Date != player.Now.Date && Table.Get<TableShopData>().GetRows().Exists(row => row.Id == bought.Id)) bought.Count = 0;
        return player.Shop;
    }

    private static ResponseHeader BuyStamina(Player player, ShopBuy request)
    {
        var offer = Table.Get<TableStamina>().GetData(request.ShopId);
        Refusal.Unless(offer is { Currency: not "-1" }, ResultCode.NotFoundShopProduct);   // the others are paid with a video
        Refusal.Unless(player.Info.CanBuyStamina(player.Now), ResultCode.ShopLimitCount);
        return new LocalResponse.ShopBuy { ItemResult = new Ledger(player).Take(offer.Currency).Give(offer.Reward).Result };
    }
}

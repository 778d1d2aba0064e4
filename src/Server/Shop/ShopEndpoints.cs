/*
 * Binds the shop's requests to their handlers and carries out purchases of products, passes and
 * stamina. Buy finds the tab, then the product in it, checks time, room and limits, records the
 * purchase in player.Shop, and books price and reward in a Ledger whose result is the answer.
 * Failed checks throw a Refusal; as PlayerStore writes the player after the handler has returned,
 * changes made before the throw are not stored. Counts resets the daily limits and has to run
 * before a limit is compared.
 */
using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Service;

namespace Vantor.Server.Shop;

/// <summary>
/// What is sold for things of the game. A request names the tab and the product; the price, the limit and the time of the sale are
/// looked up here.
/// </summary>
internal static class ShopEndpoints
{
    public static void Register(GameApi api)
    {
        api.On<ShopInfoList>("shop/shopinfo", (player, _) =>
            new LocalResponse.ShopInfoList { ShopList = Counts(player), ShopCeilingList = player.GachaCeilings });
        api.On<ShopBuy>("shop/buy", Buy);
        api.On<ShopBuy>("shop/stamina", BuyStamina);
        api.On<ShopGacha>("shop/gacha", TreasureBoxes.Open);
        api.On<ShopMonthlyInfo>("shop/shopmonthly", (player, _) =>
            new LocalResponse.ShopMonthlyInfo { ShopMonthlyInfos = MonthlyPackages.Refresh(player) });
        api.On<ShopMonthlyReward>("shop/monthly-daily-reward", MonthlyPackages.GiveShare);
        api.On<SpotAdSetting>("outgame/spotad-setting", SpotOffers.Ask);
        api.On<SpotAdReward>("outgame/spotad-reward", SpotOffers.Buy);
        Ads.Register(api);
    }

    /// <summary>A tab that this player can buy in now.</summary>
    public static ShopSettingData FindTab(Player player, string? id)
    {
        // An unknown tab, a closed one and an unmet condition are refused with different codes, in
        // that order. A tab without a parsed condition is open to everybody, and a player without
        // a season counts as having 0 experience and grade 0.
        var tab = Table.Get<TableShopSettingData>().GetData(id ?? "", isLog: false)
            ?? throw new Refusal(ResultCode.NotFoundShopProduct);
        Refusal.Unless(tab.IsOpen(player.Now), ResultCode.ShopTimeOut);
        var condition = DslUtil.ParseSaleCondition(tab.Condition);
        bool isMet = condition?.IsMet(player.Info, player.Season?.Exp ?? 0, player.Season?.Grade ?? 0) ?? true;
        Refusal.Unless(isMet, ResultCode.LowerThanUnlockLevel);
        return tab;
    }

    private static ResponseHeader Buy(Player player, ShopBuy request)
    {
        // Without a tab the request is for a pass, and the checks below do not apply to it.
        if (request.TableId == null) return BuyPass(player, request.ShopId);

        var tab = FindTab(player, request.TableId);
        // A row with the currency "-1" has no price to take, so it is treated as not found.
        var product = Products(tab).Find(row => row.Id == request.ShopId && row.Currency != "-1")
            ?? throw new Refusal(ResultCode.NotFoundShopProduct);
        Refusal.Unless(product.IsOnSale(player.Now), ResultCode.ShopTimeOut);
        // Checked before anything is recorded or paid: a reward that cannot be added refuses the
        // purchase as a whole.
        Refusal.Unless(player.Info.IsPossibleAddItem(DslUtil.ParseItemForm(product.Reward)), ResultCode.ItemError);

        bool bringsDailyShares = tab.Category == ShopCategory.SpecialPackage;
        // Through Counts, so that yesterday's purchases from the shelves no longer weigh on the
        // limit below.
        var bought = Counts(player).Find(record => record.Id == product.Id);
        if (bought == null)
        {
            bought = new() { UserId = player.Info.UserId, Id = product.Id };
            player.Shop.Add(bought);
        }
        else if (bringsDailyShares)
        {
            // A package that brings daily shares can be bought again once its former purchase has
            // ended; a first purchase has no record and skips this.
            Refusal.Unless(player.Now >= product.GetEnd(bought), ResultCode.ShopLimitDate);
        }
        // A negative limit means none. With a limit of 3, a count of 2 passes and becomes 3, and
        // the next try is refused.
        Refusal.Unless(product.LimitCount < 0 || bought.Count < product.LimitCount, ResultCode.ShopLimitCount);

        // Must come before MonthlyPackages.Start, which works out the end of the package from the
        // records in player.Shop.
        bought.Count++;
        bought.UpdateTime = player.Now;
        MissionRules.Count(player, StatisticType.ShopBuy);

        var ledger = new Ledger(player).Take(product.Currency).Give(product.Reward);
        List<ResponseHeader> answers = [];
        if (bringsDailyShares)
            answers.Add(new LocalResponse.ShopRefreshMonthly { ShopMonthlyInfo = MonthlyPackages.Start(player, tab.Group) });
        answers.Add(new LocalResponse.ShopBuy { ItemResult = ledger.Result, ShopInfo = bought });
        // Some products also set off a live event; the client then gets the player's whole event
        // list along with the purchase.
        if (LiveEvents.TryBegin(player, product.Id))
            answers.Add(new LocalResponse.GetGameEvent { GameEventInfos = player.Events });
        // A lone answer goes out as it is. Several are wrapped in the order they were added:
        // monthly package, purchase, events.
        return answers.Count == 1 ? answers[0] : new CommonResponse { responseList = answers };
    }

    /// <summary>What lies in a tab.</summary>
    private static List<ShopData> Products(ShopSettingData tab)
    {
        // Tabs of other categories hold nothing here, so a purchase in them ends as product not
        // found. A Package tab holds at most one product.
        switch (tab.Category)
        {
            case ShopCategory.Currency:
                return Table.Get<TableShopData>().GetShopData(tab.Group);
            case ShopCategory.Package:
                var package = Table.Get<TablePackageShopData>().GetPackageShopData_ByGroup(tab.Group);
                return package == null ? [] : [package];
            case ShopCategory.SpecialPackage:
                return Table.Get<TableMonthlyPackageShopData>().GetPackageShopData_ByGroup(tab.Group);
            default:
                return [];
        }
    }

    /// <summary>The pass lies in no tab: its own page sells it.</summary>
    private static ResponseHeader BuyPass(Player player, string id)
    {
        var passes = Table.Get<TableShopBattlePass>();
        var product = passes.GetRows().Find(row => row.Id == id && row.Currency != "-1")
            ?? throw new Refusal(ResultCode.NotFoundShopProduct);
        // The lasting pass has two rows, one for review and one for normal play; buying either
        // counts as the lasting one.
        bool isForever = product == passes.GetShopBattlePassForeverData(isReview: false)
            || product == passes.GetShopBattlePassForeverData(isReview: true);

        // The ledger holds the price alone: what the pass brings is left to BattlePassRules.
        var ledger = new Ledger(player).Take(product.Currency);
        BattlePassRules.Buy(player, isForever);
        MissionRules.Count(player, StatisticType.ShopBuy);
        return new LocalResponse.ShopBuy { ItemResult = ledger.Result };
    }

    /// <summary>
    /// The limits of the shelves begin anew each day, those of packages never. A record that began anew is sent with 0: the client
    /// would keep the old one.
    /// </summary>
    private static List<UserShopInfo> Counts(Player player)
    {
        var shelves = Table.Get<TableShopData>().GetRows();
        foreach (var bought in player.Shop)
        {
            // A count of 2 from 23:50 is 0 at 00:10, as dates are compared and not hours passed.
            // UpdateTime stays as it was, so the reset repeats without effect until the next
            // purchase.
            bool isOfToday = bought.UpdateTime.Date == player.Now.Date;
            if (!isOfToday && shelves.Exists(row => row.Id == bought.Id)) bought.Count = 0;
        }
        return player.Shop;
    }

    private static ResponseHeader BuyStamina(Player player, ShopBuy request)
    {
        var offer = Table.Get<TableStamina>().GetData(request.ShopId);
        // Also refuses an unknown id, as the pattern does not match null; past this line the offer
        // is there.
        Refusal.Unless(offer is { Currency: not "-1" }, ResultCode.NotFoundShopProduct);   // the others are paid with a video
        Refusal.Unless(player.Info.CanBuyStamina(player.Now), ResultCode.ShopLimitCount);
        var ledger = new Ledger(player).Take(offer.Currency).Give(offer.Reward);
        return new LocalResponse.ShopBuy { ItemResult = ledger.Result };
    }
}

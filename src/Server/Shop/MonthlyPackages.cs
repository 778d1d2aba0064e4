using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Shop;

/// <summary>Packages that are bought once and then bring something each day. The first day is the day of the purchase.</summary>
internal static class MonthlyPackages
{
    /// <summary>All packages that the player ever had, with today's shares open or taken.</summary>
    public static List<UserShopMontylyInfo> Refresh(Player player)
    {
        foreach (var held in player.Info.UserMonthlyInfo) held.Rewarded = !Open(player, held.Id).Any();
        return player.Info.UserMonthlyInfo;
    }

    /// <summary>Begins a package, or lets it run on, to the end of the offer that ends last.</summary>
    public static UserShopMontylyInfo Start(Player player, string group)
    {
        var held = player.Info.UserMonthlyInfo.Find(held => held.Id == group);
        if (held == null)
        {
            held = new() { UserId = player.Info.UserId, Id = group };
            player.Info.UserMonthlyInfo.Add(held);
        }
        held.ExpireDate = Running(player, group).Max(offer => offer.End);
        Refresh(player);
        return held;
    }

    public static ResponseHeader GiveShare(Player player, ShopMonthlyReward request)
    {
        var held = Refresh(player).Find(held => held.Id == request.GroupId)
            ?? throw new Refusal(ResultCode.NotFoundMonthlyInfo);
        Refusal.Unless(player.Now < held.ExpireDate, ResultCode.ExpiredMonthlyReward);
        Refusal.Unless(!held.Rewarded, ResultCode.AlreadyRewarded);

        var ledger = new Ledger(player);
        foreach (var offer in Open(player, held.Id).ToList())
        {
            ledger.Give(offer.DailyReward);
            player.MonthlyShares[offer.Id] = player.Now;
        }
        held.Rewarded = true;
        return new LocalResponse.ShopMonthlyReward { ItemResult = ledger.Result, ShopMonthlyInfo = held };
    }

    /// <summary>The offers whose share of today still waits: one that is bought later in the day brings its first share at once.</summary>
    private static IEnumerable<ShopData> Open(Player player, string id) => Running(player, id)
        .Select(running => running.Offer)
        .Where(offer => !IsTakenToday(player, offer));

    private static bool IsTakenToday(Player player, ShopData offer) =>
        player.MonthlyShares.TryGetValue(offer.Id, out var taken) && taken.Date == player.Now.Date;

    /// <summary>The offers of a package that the player has bought, until they end.</summary>
    private static IEnumerable<(ShopData Offer, DateTime End)> Running(Player player, string id) =>
        from offer in Table.Get<TableMonthlyPackageShopData>().GetPackageShopData_ByGroup(id)
        join bought in player.Shop on offer.Id equals bought.Id
        let end = offer.GetEnd(bought)
        where end > player.Now
        select (offer, end);
}

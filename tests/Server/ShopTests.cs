/*
 * Checks the shop against a running server: prices, limits, boxes and daily packages. Give stocks
 * a player through a cheat request, Buy expects the purchase to go through, and Refused hands back
 * the code of one that was turned down. Each test plays under a name of its own, because purchases
 * and currency stay with the player and the steps within a test build on one another. The test
 * that moves the clock starts a second server for itself.
 */
using System.Net.Http.Json;
using Vantor.Model;
using static Vantor.Model.Define;

namespace Vantor.Server.Tests;

public class ShopTests(TestServer shared)
{
    /// <summary>
    /// What is given here is told apart by its type alone, so the id is the same "0" for each.
    /// </summary>
    private static Task Give(TestPlayer player, ITEM_TYPE type, long count) =>
        player.Give(type, "0", count);

    private static Task<LocalResponse.ShopBuy> Buy(TestPlayer player, string tab, string product) =>
        player.Ask<LocalResponse.ShopBuy>("shop/buy", new ShopBuy { TableId = tab, ShopId = product });
    private static Task<ResultCode> Refused(TestPlayer player, string tab, string product) =>
        player.Refused("shop/buy", new ShopBuy { TableId = tab, ShopId = product });

    [Fact]
    public async Task PricesLimitsAndLevelsAreTheServers()
    {
        var player = shared.Player("customer");
        await Give(player, ITEM_TYPE.ITEM_TYPE_PAID_CASH, 40);
        Assert.Equal((1500, 50, 40), await Money(Buy(player, "200", "gold_1")));
        await player.Ask<LocalResponse.CheatSetStamina>(new CheatSetStamina());
        // What was paid for goes last.
        Assert.Equal((1500, 0, 40), await Money(player.Ask<LocalResponse.ShopBuy>("shop/stamina", new ShopBuy { ShopId = "스태미너_01" })));
        // Only the 40 paid cash are left at this point, too little for this product.
        Assert.Equal(ResultCode.NotEnoughCash, await Refused(player, "200", "gold_2"));
        Assert.Equal(ResultCode.NotFoundShopProduct, await Refused(player, "202", "gold_1"));   // from another shelf
        Assert.Equal(ResultCode.NotFoundShopProduct, await Refused(player, "200", "gold_ad"));  // that one is watched for
        Assert.Equal(ResultCode.LowerThanUnlockLevel, await Refused(player, "300", "first_lunchbox"));
        await Give(player, ITEM_TYPE.ITEM_TYPE_GOLD, 20000);
        Assert.Equal(1, (await Buy(player, "202", "cash_2")).ShopInfo!.Count);
        Assert.Equal(ResultCode.ShopLimitCount, await Refused(player, "202", "cash_2"));

        // An answer without currency becomes (0, 0, 0), which matches neither expected balance and
        // so fails the test.
        static async Task<(long Gold, long Cash, long PaidCash)> Money(Task<LocalResponse.ShopBuy> answer) =>
            (await answer).ItemResult.Currency is { } has ? (has.Gold, has.Cash, has.PaidCash) : default;
    }

    [Fact]
    public async Task BoxesGiveWhatTheirListSaysAndTheSureRewardInTime()
    {
        var player = shared.Player("collector");
        await Give(player, ITEM_TYPE.ITEM_TYPE_CASH, 4500);
        // The ids that the box can yield, taken from the first item of each content row's reward.
        var list = ShopRules.GetContent("equipment").Select(row => DslUtil.ParseItemForm(row.Reward)[0].itemId).ToHashSet();
        for (int i = 1; i <= 5; i++)
        {
            var box = await player.Ask<LocalResponse.ShopGacha>(new ShopGacha { TableId = "100", GachaId = "treasure_10" });
            // The fifth opening brings the count to 50 and adds the sure reward as an eleventh
            // item. It stands last in the list and isn't counted itself, so the count is 50 and
            // not 51.
            Assert.Equal(i < 5 ? 10 : 11, box.ItemResult.RewardList.Count);
            Assert.All(box.ItemResult.RewardList, item => Assert.Contains(item.itemId, list));
            Assert.Equal(10 * i, box.ShopInfo!.Count);
            if (i == 5) Assert.Equal("sun_spear", box.ItemResult.RewardList[^1].itemId);
        }
        // One more is free each day, for a video. It doesn't count towards the sure reward.
        await player.Ask<LocalResponse.StartAd>("ad/start/ad_gacha", new StartAd());
        Assert.Single((await player.Ask<LocalResponse.AdReward>("ad/reward/ad_gacha", new AdReward())).Reward.RewardList);
        Assert.Equal(ResultCode.NotAllowedWatchAdAnymore, await player.Refused("ad/reward/ad_gacha", new AdReward()));
    }

    [Fact]
    public async Task AMonthlyPackageBringsItsShareOnceADayUntilItEnds()
    {
        // Moving the clock of the shared server would change the day for tests running beside this
        // one. The data folder lies inside the shared one, so it is deleted along with it.
        await using var server = await GameServer.StartAsync(shared.Options with { DataFolder = Path.Combine(shared.Data, "months") });
        using var http = new HttpClient { BaseAddress = new(server.Url) };
        // Pass(29) sends "29.00:00:00", a time span of 29 whole days.
        Task Pass(int days) => http.PostAsJsonAsync("server/clock", new { Add = $"{days}.00:00:00" });
        var player = new TestPlayer(server.Url, "subscriber");
        var share = new ShopMonthlyReward { GroupId = "monthly" };
        await Give(player, ITEM_TYPE.ITEM_TYPE_USER_EXP, 5000);
        await Give(player, ITEM_TYPE.ITEM_TYPE_CASH, 1000);

        Assert.Equal(ResultCode.NotFoundMonthlyInfo, await player.Refused(share));
        await Buy(player, "301", "monthly_soup");
        Assert.Equal(ResultCode.ShopLimitDate, await Refused(player, "301", "monthly_soup"));
        Assert.Single((await player.Ask<LocalResponse.ShopMonthlyReward>(share)).ItemResult.RewardList);
        Assert.Equal(ResultCode.AlreadyRewarded, await player.Refused(share));
        // The day of purchase is the first of thirty: 29 days on the share is still paid, and one
        // day more ends the package. Only then can it be bought again.
        await Pass(29);
        Assert.True((await player.Ask<LocalResponse.ShopMonthlyReward>(share)).ShopMonthlyInfo!.Rewarded);
        await Pass(1);
        Assert.Equal(ResultCode.ExpiredMonthlyReward, await player.Refused(share));
        await Buy(player, "301", "monthly_soup");
    }

    [Fact]
    public async Task ADeliveryBesideAnotherBringsItsFirstShareAtOnce()
    {
        var player = shared.Player("baker");
        var share = new ShopMonthlyReward { GroupId = "monthly" };
        await Give(player, ITEM_TYPE.ITEM_TYPE_USER_EXP, 5000);
        await Give(player, ITEM_TYPE.ITEM_TYPE_CASH, 1000);
        await Buy(player, "301", "weekly_bread");
        Assert.Equal(2, (await player.Ask<LocalResponse.ShopMonthlyReward>(share)).ItemResult.RewardList.Count);
        Assert.Equal(ResultCode.AlreadyRewarded, await player.Refused(share));
        await Buy(player, "301", "monthly_soup");
        // Today's claim for the group was already made, yet the new package still pays its own
        // first share. The single reward shows that the bread's two are not paid again.
        Assert.Equal(15, Assert.Single((await player.Ask<LocalResponse.ShopMonthlyReward>(share)).ItemResult.RewardList).itemValue);
        Assert.Equal(ResultCode.AlreadyRewarded, await player.Refused(share));
    }
}

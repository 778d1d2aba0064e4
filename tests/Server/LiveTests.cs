/*
 * Plays the server's live content through requests: battle pass, lunchbox, roulette wheel, mail
 * subscription and attendance sheet. Each test takes players under names of its own from the
 * TestServer, sends GameStart first, gives what the scenario needs and then alternates Ask for
 * answers with Refused for expected result codes. Expected amounts come largely from the tables or
 * from earlier answers, so they follow the data. The order of requests inside a test matters,
 * because a refusal often holds only until the next step lifts it.
 */
using Vantor.Model;

namespace Vantor.Server.Tests;

public class LiveTests(TestServer server)
{
    private static Task Give(TestPlayer player, Define.ITEM_TYPE type, string id, long count) =>
        player.Give(type, id, count);

    [Fact]
    public async Task ThePassPaysEachLevelOnceAndItsBuyersTwice()
    {
        var player = server.Player("lamplighter");
        await player.Ask<LocalResponse.GameStart>(new GameStart());
        // These levels supply the expected numbers further down: the daily limit, the experience
        // per level and the price of a skip.
        var levels = PassLevels.Of((await player.Ask<LocalResponse.BattlePassRefresh>(new BattlePassRefresh())).BattlePass)!;
        Assert.Equal(1, (await player.Ask<LocalResponse.BattlePassReward>(new BattlePassReward { Level = 1 })).BattlePass.Level);
        // A new player stands at level 1 without a purchase, so three different checks answer
        // here: level 1 is already taken, its paid row needs the purchase, and level 2 is not
        // reached.
        Assert.Equal(ResultCode.AlreadyReward, await player.Refused(new BattlePassReward { Level = 1 }));
        Assert.Equal(ResultCode.InvalidBattlePassBuy, await player.Refused(new BattlePassReward { Level = 1, isPaid = true }));
        Assert.Equal(ResultCode.InvalidBattlePassLevelCondition, await player.Refused(new BattlePassReward { Level = 2 }));

        // A day's experience has its limit, whatever gave it.
        await Give(player, Define.ITEM_TYPE.ITEM_TYPE_BATTLE_PASS_EXP, "0", levels.Season.DailyLimit * 3);
        // Pays for the skip below, whose price is then subtracted from the balance.
        await Give(player, Define.ITEM_TYPE.ITEM_TYPE_CASH, "0", 2000);
        var all = await player.Ask<LocalResponse.BattlePassRewardAll>(new BattlePassRewardAll());
        var pass = all.BattlePass;
        // The pass keeps only the experience within its current level, so the levels below are
        // added back. With a limit of 250 and levels of 100 each, a gift of 750 must end at level
        // 3 with 50: 100 + 100 + 50 = 250.
        Assert.Equal(levels.Season.DailyLimit, levels.All.Where(row => row.Level < pass.Level).Sum(row => row.Exp) + pass.Exp);
        // Level 1 was taken singly before, so this also shows that taking all neither repeats nor
        // omits it. The list is sorted because its order is no part of the rule.
        Assert.Equal(Enumerable.Range(1, pass.Level), pass.FreeRewardedList.Order());
        Assert.Equal(ResultCode.AlreadyReward, await player.Refused(new BattlePassRewardAll()));

        // Level names the target of the skip, and only the next level is accepted: two ahead is
        // refused, one ahead is sold.
        Assert.Equal(ResultCode.InvalidBattlePassLevelCondition, await player.Refused(new BattlePassSkip { Level = pass.Level + 2 }));
        var skipped = await player.Ask<LocalResponse.BattlePassSkip>(new BattlePassSkip { Level = pass.Level + 1 });
        // The list counts from zero, so index pass.Level is the row of the next level: at level 3,
        // index 3 holds level 4. The balance starts from the answer to taking all, because those
        // rewards may have changed the cash.
        Assert.Equal(
            (pass.Level + 1, all.ItemResult.Currency!.Cash - levels.All[pass.Level].Price),
            (skipped.BattlePass.Level, skipped.ItemResult.Currency!.Cash));

        // A buyer begins at the level of the day at the least, and takes the second row of all levels before.
        var buy = new ShopBuy { ShopId = Table.Get<TableShopBattlePass>().GetShopBattlePassData(isReview: false)!.Id };
        var bought = (await player.Ask<LocalResponse.ShopBuy>("shop/buy", buy)).ItemResult.BattlePass!;
        Assert.True(bought.IsPaid && bought.Level >= skipped.BattlePass.Level);
        Assert.Equal(ResultCode.AlreadyBattlePassBuy, await player.Refused("shop/buy", buy));
        pass = (await player.Ask<LocalResponse.BattlePassRewardAll>(new BattlePassRewardAll())).BattlePass;
        // Both rows must cover as many different levels as the buyer has reached, including those
        // whose free gift was taken before the purchase.
        Assert.Equal((bought.Level, bought.Level), (pass.FreeRewardedList.Distinct().Count(), pass.PaidRewardedList.Distinct().Count()));
    }

    [Fact]
    public async Task BehindTheLastLevelOneGiftRepeats()
    {
        var player = server.Player("veteran");
        await player.Ask<LocalResponse.GameStart>(new GameStart());
        await Give(player, Define.ITEM_TYPE.ITEM_TYPE_CASH, "0", 2000);
        var levels = PassLevels.Of((await player.Ask<LocalResponse.BattlePassRefresh>(new BattlePassRefresh())).BattlePass)!;
        // Two full repeats and a rest of 7. The single claim below leaves one repeat plus 7, and
        // taking all uses up the other and leaves 7, so a rest too small for a gift is kept.
        await player.Ask<LocalResponse.CheatBattlePassLevelSet>(
            new CheatBattlePassLevelSet { levelValue = levels.Last.Level, expValue = levels.Repeat.Exp * 2 + 7 });
        // The same request is refused now and accepted after the last level is taken. The pass is
        // not bought yet, but the expected code is the one for experience, not
        // InvalidBattlePassBuy.
        var repeated = new BattlePassReward { Level = levels.Repeat.Level, isPaid = true };
        Assert.Equal(ResultCode.InvalidBattlePassExpCondition, await player.Refused(repeated));   // the last level comes first

        await player.Ask<LocalResponse.ShopBuy>(
            "shop/buy",
            new ShopBuy { ShopId = Table.Get<TableShopBattlePass>().GetShopBattlePassData(isReview: false)!.Id });
        await player.Ask<LocalResponse.BattlePassReward>(new BattlePassReward { Level = levels.Last.Level, isPaid = true });
        Assert.Equal(levels.Repeat.Exp + 7, (await player.Ask<LocalResponse.BattlePassReward>(repeated)).BattlePass.Exp);
        Assert.Equal(7, (await player.Ask<LocalResponse.BattlePassRewardAll>(new BattlePassRewardAll())).BattlePass.Exp);
    }

    [Fact]
    public async Task ABoughtLunchboxBringsASupperEachDay()
    {
        var player = server.Player("eater");
        await player.Ask<LocalResponse.GameStart>(new GameStart());
        await Give(player, Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, "0", 1000);
        await Give(player, Define.ITEM_TYPE.ITEM_TYPE_CASH, "0", 1000);
        // The event and the shop product share this id, so the purchase below reuses it as ShopId.
        var supper = new RewardPurchaseGameEvent { GameEventId = "first_lunchbox" };
        Assert.Equal(ResultCode.NotFoundShopProduct, await player.Refused(supper));
        await player.Ask<LocalResponse.ShopBuy>("shop/buy", new ShopBuy { TableId = "300", ShopId = supper.GameEventId });
        Assert.Equal(1, (await player.Ask<LocalResponse.RewardPurchaseGameEvent>(supper)).ClearCount);
        Assert.Equal(ResultCode.AlreadyReward, await player.Refused(supper));
    }

    [Fact]
    public async Task TheWheelTakesATicketAndGivesWhatItStopsAt()
    {
        var player = server.Player("gambler");
        await player.Ask<LocalResponse.GameStart>(new GameStart());
        await Give(player, Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, "0", 1000);
        // Needs a roulette event in the table that runs at the test server's time; otherwise the
        // test stops at the next line.
        var wheel = Table.Get<TableGameEvent>().GetEventDatas(TestServer.Now, 99).Find(row => row.Event_Type == GameEventType.Roulette)!;
        var spin = new RewardRoulette { GameEventId = wheel.Id };
        Assert.Equal(ResultCode.NotEnoughStackItem, await player.Refused(spin));

        // The mission id ends in the four-digit year and two-digit month of the server's time.
        // Completing it brings exactly one ticket: the first spin passes and the second is
        // refused.
        await player.Ask<LocalResponse.MissionComplete>(new MissionComplete { MissionId = $"lamps_login_{TestServer.Now:yyyyMM}" });
        var won = await player.Ask<LocalResponse.RewardRoulette>(spin);
        var chances = Table.Get<TableRouletteEvent>().GetData(wheel.Id)!.RewardProb;
        // PickNum counts from one and the list from zero, so PickNum 1 is the element at index 0.
        var field = Table.Get<TableRewardProb>().GetRewardProbData(chances)![won.PickNum - 1];
        Assert.Equal(DslUtil.ParseItemForm(field.Reward)[0].itemValue, won.ItemResult.RewardList.Single().itemValue);
        Assert.Equal(ResultCode.NotEnoughStackItem, await player.Refused(spin));
    }

    [Fact]
    public async Task AnAddressBelongsToOnePlayer()
    {
        var (anna, bert) = (server.Player("reader"), server.Player("copycat"));
        foreach (var player in (TestPlayer[])[anna, bert])
        {
            await player.Ask<LocalResponse.GameStart>(new GameStart());
            await Give(player, Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, "0", 1000);
        }
        var letter = new EmailSubscribe { email = "anna@example.org" };
        Assert.Equal(ResultCode.ValidationFailed, await anna.Refused(new EmailSubscribe { email = "anna@example.org and more" }));
        Assert.Equal("anna@example.org", (await anna.Ask<LocalResponse.EmailSubscribe>(letter)).UserGameEventInfo.ValueString1);
        // This refusal comes inside an ordinary answer, so it is read from the ResultCode of the
        // answer and not through Refused.
        Assert.Equal(ResultCode.MailAlreadyExists, (await bert.Ask<LocalResponse.EmailSubscribe>(letter)).ResultCode);
    }

    [Fact]
    public async Task AVideoMakesUpForAMissedDay()
    {
        var player = server.Player("latecomer");   // it is the middle of the month, and of the sheet nothing is taken
        await player.Ask<LocalResponse.GameStart>(new GameStart());
        Task<LocalResponse.RewardAttendance> Take() => player.Ask<LocalResponse.RewardAttendance>(new RewardAttendance());
        // Started only once: the refused claim that follows does not use it up, and the later
        // claim still succeeds.
        await player.Ask<LocalResponse.StartAd>("ad/start/ad_attendance", new StartAd());
        // Today's gift comes first.
        Assert.Equal(ResultCode.CannotRewardAttendance, await player.Refused("ad/reward/ad_attendance", new AdReward()));
        await Take();
        Assert.Equal(ResultCode.CannotRewardAttendance, await player.Refused(new RewardAttendance()));
        // The video opens one more take on the same day, which raises the count to 2. A second
        // video is refused.
        await player.Ask<LocalResponse.AdReward>("ad/reward/ad_attendance", new AdReward());
        Assert.Equal(2, (await Take()).Attendance.RewardCount);
        Assert.Equal(ResultCode.NotAllowedWatchAdAnymore, await player.Refused("ad/reward/ad_attendance", new AdReward()));
    }
}

/*
 * Moves a player's clock to wrong days and back, and checks that this costs nothing in the end.
 * Deeds lists what can be used up and must work again, Goods what must not shrink, and
 * CostsNothing runs each of them with each of the Ways. It lives through four proper days, notes
 * the value, does everything it can at each wrong time, and then starts once more at the right
 * one. The second test looks at a shorter slip, within one day.
 */
using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Race;
using Vantor.Server.Service;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Server.Tests;

/// <summary>
/// The machine's clock was wrong for a start or two, and is right again: nobody has less, and nothing is shut until a date that
/// was never there.
/// </summary>
public sealed class WrongClockTests(RuleServer server) : IClassFixture<RuleServer>
{
    /// <summary>Where the clock stands at the starts in between, in days from now.</summary>
    private static readonly int[][] Ways = [[5], [365], [-365], [365, -365], [-365, 400, 40]];

    /// <summary>What can be done again after it was used up at a wrong time.</summary>
    private static readonly Dictionary<string, Func<Somebody, ResultCode>> Deeds = new()
    {
        ["the day's mission"] = player => player.Try(new MissionComplete { MissionId = "daily_login" }),
        ["a shelf"] = player => player.Try("shop/buy", new ShopBuy { TableId = "202", ShopId = "cash_2" }),
        ["a daily recipe"] = player => player.Try(new MakeCraft { CraftId = "craft_polish", Count = 10 }),
        ["a delivery"] = player => player.Try(new ShopMonthlyReward { GroupId = "monthly" }),
        ["a video"] = player => player.Watch("ad_gacha"),
        ["the surprise"] = player =>
            player.Watch(Table.Get<TableAd>().GetRows().Find(ad => ad.RewardType == AdRewardType.SpecialSupriseGift)!.Id),
        ["stamina"] = player =>
        {
            // What is left is spent first, so the check sees only what an hour brings. A charge
            // time left in the future would bring nothing.
            if (player.Info.GetStamina(player.Self.Now) is > 0 and var left) new Ledger(player.Self).Take(ITEM_TYPE_STAMINA, "0", left);
            return player.Info.GetStamina(player.Self.Now.AddHours(1)) > 0 ? ResultCode.Success : ResultCode.Fail;
        },
        ["the pass's experience"] = player =>
        {
            var pass = BattlePassRules.Current(player.Self)!;
            // Level and experience become one number, because experience can fall when a level is
            // reached: level 3 with 900 is 3,000,900, and level 4 with 100 is still more.
            var before = pass.Exp + pass.Level * 1_000_000;
            BattlePassRules.AddExp(player.Self, PassLevels.Of(pass)!.Season.DailyLimit);
            return pass.Exp + pass.Level * 1_000_000 > before ? ResultCode.Success : ResultCode.Fail;
        },
    };

    /// <summary>What is still there.</summary>
    private static readonly Dictionary<string, Func<Somebody, long>> Goods = new()
    {
        ["the bought pass"] = player => BattlePassRules.Current(player.Self)!.IsPaid ? BattlePassRules.Current(player.Self)!.Level : 0,
        ["the grade in the race"] = player => Seasons.Of(player.Self).Grade,
        ["the points of the league"] = player => Seasons.Of(player.Self).LP,
        ["the way to the next league"] = player => player.Self.RankMissions.Sum(mission => mission.Progress),
        ["the lantern"] = player =>
            player.Self.Season!.ProvideSeasonEquipment
            || player.Try(new SeasonEquipmentProvide { SeasonId = player.Self.Season.SeasonId }) == ResultCode.Success
                ? 1
                : 0,
        ["days on the sheet"] = player => Attendance.Current(player.Self)!.Progress,
        ["an event's mission"] = player => player.Mission($"lamps_login_{player.Self.Now:yyyyMM}").Progress,
        ["a week's mission"] = player => player.Mission("weekly_chapter").Progress,
        ["a letter's gift"] = player =>
            player.Ask<LocalResponse.UserMailList>(new GetMail()).MailList.Count(mail => mail.Rewards is [{ itemValue: 1 }]),
        ["days of an event that was bought then"] = player =>
            player.Self.Events is [var bought, ..] ? bought.GetOpenDays(player.Self.Now) : 1,
    };

    /// <summary>
    /// The way is passed as its index into Ways, and 18 names with 5 ways make 90 cases.
    /// </summary>
    public static TheoryData<string, int> Cases =>
        [.. from what in Deeds.Keys.Concat(Goods.Keys) from way in Enumerable.Range(0, Ways.Length) select (what, way)];

    [Theory]
    [MemberData(nameof(Cases))]
    public async Task CostsNothing(string what, int way)
    {
        await Task.Yield();   // the tables are for this test alone
        var player = server.Create();
        var right = player.Self.Now;
        (player.Info.Gold, player.Info.Cash, player.Info.Exp) = (1_000_000, 1_000_000, 10_000);
        new Ledger(player.Self).Give(
            ((string[])["scrap", "ember"]).Select(id => new ItemForm { itemType = ITEM_TYPE_TOKEN, itemId = id, itemValue = 1_000_000 }));
        player.Ask<LocalResponse.ShopBuy>("shop/buy", new ShopBuy { TableId = "301", ShopId = "monthly_soup" });
        BattlePassRules.Buy(player.Self, isForever: false);
        // One gold is the mark by which the entry for the letter's gift finds this mail again
        // among the others.
        Mailbox.Write(player.Self, [], [new() { itemType = ITEM_TYPE_GOLD, itemId = "0", itemValue = 1 }]);
        // Ends on day 0, so the player has a few days behind him and the clock is right again when
        // the values are noted.
        foreach (var day in (int[])[-3, -2, -1, 0])
        {
            player.Self.Now = right.AddDays(day);
            Start(player);
        }
        (player.Self.Season!.Grade, player.Self.Season.LP, player.Self.Season.Group, player.Self.Season.Tier) = (
            what == "the grade in the race" ? 8 : 1,
            20,
            1,
            3);
        player.Self.RankMissions =
        [
            new()
            {
                Case = Table.Get<TableRankPromoteMission>().GetRows()[0].Id,
                Progress = 1,
                ExpireTime = Seasons.Running(player.Self)!.SeasonEndTime,
            },
        ];
        MissionRules.Count(player.Self, StatisticType.ChapterClear, 2);
        // Deeds have no value to compare and get 0. An event not yet bought counts as 1, so one
        // bought at a wrong time must still have a day open at the end.
        var before = Goods.GetValueOrDefault(what)?.Invoke(player) ?? 0;

        foreach (var day in Ways[way])
        {
            player.Self.Now = right.AddDays(day).AddHours(9);
            Start(player);
            player.Try("shop/buy", new ShopBuy { TableId = "300", ShopId = "first_lunchbox" });
            // All deeds are done whichever one is tested, as one may spoil another. Each is
            // repeated until it is refused, and 20 tries end those that never are.
            foreach (var deed in Deeds.Values)
            {
                for (var times = 0; times < 20; times++)
                {
                    if (deed(player) != ResultCode.Success) break;
                }
            }
            Goods["the lantern"](player);
        }
        player.Self.Now = right.AddMinutes(1);
        Start(player);
        // A deed has to succeed at the first try. Goods may have grown in between, so only the
        // lower bound counts.
        if (Deeds.TryGetValue(what, out var again)) Assert.Equal(ResultCode.Success, again(player));
        else Assert.InRange(Goods[what](player), before, long.MaxValue);
    }

    [Fact]
    public async Task AVideoThatWasSeenLaterTodayDelaysTheNextByItsPauseOnly()
    {
        await Task.Yield();
        var player = server.Create();
        var right = player.Self.Now;
        player.Self.Now = right.AddHours(9);
        Assert.Equal(ResultCode.Success, player.Watch("ad_daily_gift"));
        player.Self.Now = right;
        // The video seems to have been seen nine hours from now. It holds the next one back at
        // first, but an hour later it is allowed, long before that time is reached.
        Assert.Equal(ResultCode.NotAllowAdDelayTime, player.Watch("ad_daily_gift"));
        player.Self.Now = right.AddHours(1);
        Assert.Equal(ResultCode.Success, player.Watch("ad_daily_gift"));
    }

    /// <summary>
    /// Sends what every start needs, always in this order, so the player has been brought to the
    /// day on his clock before anything is tried or measured.
    /// </summary>
    private static void Start(Somebody player)
    {
        player.Ask<LocalResponse.GameStart>(new GameStart());
        player.Ask<LocalResponse.CheckDaily>(new CheckDaily());
        player.Ask<LocalResponse.UserMailList>(new GetMail());
    }
}

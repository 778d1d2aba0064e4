using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Race;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Server.Tests;

/// <summary>
/// What was earned comes once: taken on the day, months later or by letter, after months away, and when the clock was wrong in
/// between.
/// </summary>
public sealed class OnceTests(RuleServer server) : IClassFixture<RuleServer>
{
    private static readonly int[] Days = [-130, -100, -70, -69, -40, 0, 1, 2, 33, 100];

    /// <summary>The same days of play, in the order in which a clock may have told them.</summary>
    [Theory]
    [InlineData(-130, -100, -70, -69, -40, 0, 1, 2, 33, 100)]
    [InlineData(-130, -100, -70, -69, -40, 0, 33, 1, 2, 33, 100)]
    [InlineData(-130, -100, -70, -69, -40, 0, 1, 2, 33, -40, 33, 100)]
    public async Task WhateverWasEarnedComesOnce(params int[] days)
    {
        await Task.Yield();   // the tables are for this test alone
        var expected = Live(Days, _ => false);
        Assert.True(expected.Count > 5);
        foreach (
            var takes in new Func<int,
            bool>[] { _ => false, _ => true, day => day % 2 == 0, day => day % 2 == 1, day => day % 3 == 0, day => day % 5 == 4 })
            Assert.Equal(expected, Live(days, takes));
    }

    /// <summary>All that a player has who has played on these days, and at last takes what is still there.</summary>
    /// <param name="takes">on which of the days, from the first, he also takes what waits</param>
    private List<string> Live(int[] days, Func<int, bool> takes)
    {
        var player = server.Create();
        var today = player.Self.Now;
        player.Self.Mail.Clear();   // those of the start lie for some days only
        (player.Info.BattlePassForever, player.Info.InventoryUpgadeCount) = (true, 10_000);
        foreach (var (i, day) in days.Index())
        {
            player.Self.Now = today.AddDays(day);
            Attendance.Current(player.Self);
            BattlePassRules.AddExp(player.Self, 1_000_000);
            var season = Seasons.Of(player.Self);
            if (season.Group == 0)
            {
                player.Self.RankMissions =
                [
                    new()
                    {
                        Case = Table.Get<TableRankPromoteMission>().GetRows()[0].Id,
                        ClearTime = player.Self.Now,
                        ExpireTime = Seasons.Running(player.Self)!.SeasonEndTime,
                    },
                ];
            }
            (season.Tier, season.Group, season.GameScore, season.LP) = (3, 1, 1_000_000, 1000);
            if (takes(i)) Take(player);
        }
        player.Self.Now = today.AddDays(days[^1]).AddMonths(1);
        Attendance.Current(player.Self);
        BattlePassRules.Current(player.Self);
        Seasons.Of(player.Self);
        Take(player);
        return
        [
            .. TradeTests.Goods(player.Info)
            .Where(item => item.Key != $"{ITEM_TYPE_STAMINA} 0")
            .Select(item => $"{item.Key}: {item.Value}")
            .Order(),
        ];
    }

    private static void Take(Somebody player)
    {
        player.Try(new MultiplaySeasonResult());
        player.Try(new BattlePassRewardAll());
        while (player.Try(new RewardAttendance()) == ResultCode.Success) { }
        foreach (var letter in player.Ask<LocalResponse.UserMailList>(new GetMail()).MailList)
            player.Try("mail/reward", new MailIdList { MailIds = [letter.Seq] });
    }
}

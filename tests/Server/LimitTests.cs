/*
 * Checks limits by reaching them: each entry brings a player to where something can be done and
 * tells how often it may succeed. The theory then does it that many times and once more, expecting
 * success each time and the entry's own code at the end. Some entries set the counter in the run
 * or the table themselves, others read the limit from the tables. Price and other hindrances are
 * cleared beforehand, so that the last refusal comes from the limit.
 */
using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Tests;

/// <summary>What can be done so many times: each of them goes well, and the next one is refused.</summary>
public sealed class LimitTests(RuleServer server) : IClassFixture<RuleServer>
{
    /// <param name="Begin">brings a player to where it can be done</param>
    private sealed record Limit(ResultCode Refused, Func<Somebody, Tries> Begin);
    /// <summary>
    /// Do is called Times + 1 times, so it must leave the player able to try again, and it returns
    /// the code of the deed itself.
    /// </summary>
    private sealed record Tries(int Times, Func<ResultCode> Do);

    private static readonly Dictionary<string, Limit> Limits = new()
    {
        ["a battle begins again"] = new(ResultCode.NotAllowedWatchIngameAdAnymore, player =>
        {
            // The counter holds what is left, so 3 allows three more battles.
            player.Enter(StageType.EnemyNormal).RestartCount = 3;
            player.BeginBattle();
            // A refused payment is itself the result; only when it is accepted does the code of
            // the retry count.
            return new(3, () => player.Pay("ad_run_retry") is var paid and not ResultCode.Success ? paid : player.Try(new RetryBattle()));
        }),
        ["what waits behind a question mark is drawn anew"] = new(ResultCode.StageError, player =>
        {
            // The current stage is listed as a random one so that it can be drawn anew, and the
            // badges cover the price of each try.
            var run = player.Enter(StageType.Shelter);
            (run.ChapterInfo!.RandomBlockList, run.RandomBlockChangeCount, run.IngameBadge) = ([run.ChapterInfo.CurrentStageID], 3, 1000);
            // The stage is read at each try, because a reroll may have changed it.
            return new(3, () => player.Try(new StageReroll { StageId = player.Self.Run!.ChapterInfo!.CurrentStageID }));
        }),
        ["the cards of a victory are passed over"] = new(ResultCode.InvalidIngameInfo, player =>
        {
            player.Enter(StageType.EnemyNormal).CardRewardSkipCount = 2;
            return new(2, () =>
            {
                // Cards are offered once per victory, so each try goes to a new stage and wins
                // there. Only the last request, which leaves without taking a card, is counted.
                player.Ask<LocalResponse.ChangeStage>(new ChangetStage { StageType = StageType.EnemyNormal });
                var map = player.Self.Run!.ChapterInfo!;
                player.Self.Run.IngameBadge = 1000;
                player.BeginBattle();
                player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
                return player.Try(new ClearStageIngame());
            });
        }),
        ["a run begins with badges for a video"] = new(ResultCode.NotAllowedWatchIngameAdAnymore, player =>
        {
            player.Enter(StageType.Shelter);
            return new(1, () => player.Watch("ad_run_badges"));
        }),
        ["a story is passed over"] = new(
            ResultCode.NotAllowedWatchIngameAdAnymore,
            player => new(1, OnNewStages(player, StageType.Event, "ad_run_skip"))),
        ["a rest place heals for a price"] = new(
            ResultCode.NotAllowedWatchIngameAdAnymore,
            player => new(1, OnNewStages(player, StageType.Shelter, "ad_run_rest"))),
        ["a rest place heals for a price in a race, by its own numbers"] = new(ResultCode.NotAllowedWatchIngameAdAnymore, player =>
        {
            // Set in the table itself: two tries going well show that a race goes by MultiCount,
            // while the run above allows one.
            Table.Get<TableIngameAdSetting>().GetData("ad_rest")!.MultiCount = 2;
            player.Info.Exp = 3000;
            player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart());
            player.Ask<LocalResponse.ChangeStage>(new ChangetStage { StageType = StageType.Shelter });
            // The player is in the shelter already, so the form that enters no stage is used;
            // entering would replace the race.
            return new(2, OnNewStages(player, "ad_run_rest"));
        }),
        ["the food truck gives a snack for a price"] = new(
            ResultCode.NotAllowedWatchIngameAdAnymore,
            player => new(1, OnNewStages(player, StageType.Cook, "ad_run_truck"))),

        ["a snack is thrown away at a rest place"] = new(ResultCode.InvalidIngameInfo, player =>
        {
            var run = player.Enter(StageType.Shelter);
            // Four snacks for three removals, so that the fourth try still has one to name and is
            // refused for the count alone.
            foreach (
                var snack in Table.Get<TableInstanceBuff>()
                    .GetRows()
                    .Where(row => row.BuffType == BuffType.Buff)
                    .DistinctBy(row => row.InstanceBuffType)
                    .Take(4))
                run.AddSnack(snack.Id);
            (run.RestAreaRemoveCookCount, run.IngameBadge) = (3, 1000);
            // Looked up at each try, since the one removed before is gone from the list.
            return new(3, () => player.Try(new RemoveCook { selectItemIndex = player.Self.Run!.UserInstanceBuffList[0].index }));
        }),
        ["the food truck cooks again"] = new(ResultCode.InvalidIngameInfo, player =>
        {
            var run = player.Enter(StageType.Cook);
            (run.FoodRetryCount, run.IngameBadge) = (3, 1000);
            // The first cooking is no retry and is left out of the count; the three after it are.
            player.Ask<LocalResponse.GachaCook>(new GachaCook());
            return new(3, () => player.Try(new GachaCook { isRetry = true }));
        }),
        ["the badges of a victory are taken"] = new(ResultCode.AlreadyReward, player =>
        {
            Win(player);
            return new(1, () => player.Try(new RewardBadge()));
        }),

        ["a snack of a victory is taken"] = new(ResultCode.AlreadyReward, player =>
        {
            Win(player).RewInstanceBuffId = "rice_ball1";
            return new(1, () => player.Try(new RewardInstanceBuff()));
        }),
        ["a card is thrown away after a victory"] = new(ResultCode.AlreadyReward, player =>
        {
            // Set by hand, because whether a victory offers this is not for the test to leave to
            // chance.
            Win(player).RewRemoveCard = true;
            return new(
                1,
                () => player.Try(new RewardRemoveCard { selectSkillCardInstanceID = player.Self.Run!.UserDeckList[0].InstanceId }));
        }),
        ["a card is thrown away after a victory that does not offer it"] = new(ResultCode.AlreadyReward, player =>
        {
            Win(player).RewRemoveCard = false;
            // Zero times: the very first try is refused, with the same code as an offer already
            // used.
            return new(
                0,
                () => player.Try(new RewardRemoveCard { selectSkillCardInstanceID = player.Self.Run!.UserDeckList[0].InstanceId }));
        }),
        ["a piece lends its card after a victory"] = new(ResultCode.AlreadyReward, player =>
        {
            // The left side is evaluated first and in order, so Win has made its run before
            // Self.Run is read. Two pieces are offered, so one remains to be named when the second
            // try is refused.
            var pieces = new[] { "lamp_pole", "sun_spear" }.Select(id => player.GetPiece(id).Seq).ToList();
            (Win(player).EquipmentCardGet, player.Self.Run!.RewEquipmentCard) = ([.. pieces], true);
            return new(1, () => player.Try(new RewardEquipmentCard { SeqId = player.Self.Run!.EquipmentCardGet![0] }));
        }),
        ["a rest place comforts"] = new(ResultCode.AlreadyReward, player =>
        {
            player.Enter(StageType.Shelter);
            return new(1, () => player.Try(new ShopRecovery()));
        }),

        ["the bag grows"] = new(ResultCode.AlreadySetting, player =>
        {
            player.Info.Cash = 100_000;
            var options = Table.Get<TableInventoryOptions>().GetInventoryOptions();
            // The number of steps from the default size to the largest. Were these 40 and 100 with
            // steps of 10, it would be 6.
            return new(
                (options.InventoryMaxSlotCount - options.InventoryDefaultSlotCount) / options.SlotIncreaseCount,
                () => player.Try(new InventorySlotBuy()));
        }),
        ["a letter is emptied, also when it is read again"] = new(ResultCode.InvalidStateMail, player =>
        {
            // The letter is written straight into the mailbox, and LastMail then gives its id.
            Live.Mailbox.Write(player.Self, [], [new() { itemType = Define.ITEM_TYPE.ITEM_TYPE_GOLD, itemId = "0", itemValue = 5 }]);
            var letter = new MailIdList { MailIds = [player.Self.LastMail] };
            return new(1, () =>
            {
                // Read before each try, to show that reading does not make an emptied letter full
                // again.
                player.Ask<LocalResponse.UserMailList>("mail/read", letter);
                return player.Try("mail/reward", letter);
            });
        }),
        ["a recipe is followed in a day"] = new(ResultCode.CraftCountMax, player =>
        {
            // The first daily recipe that may be made more than once; the test needs the tables to
            // hold one.
            var recipe = Table.Get<TableCraftItem>().GetRows().Find(row => row is { ResetType: EResetType.Daily, Count: > 1 })!;
            // Material for a hundred, so that the count is reached before it runs out.
            new Ledger(player.Self).Give(
                DslUtil.ParseItemForm(recipe.Material).ConvertAll(
                    item => new ItemForm { itemType = item.itemType, itemId = item.itemId, itemValue = item.itemValue * 100 }));
            return new(recipe.Count, () => player.Try(new MakeCraft { CraftId = recipe.CraftId, Count = 1 }));
        }),
        ["a video is offered in a day"] = new(ResultCode.NotAllowedWatchAdAnymore, player =>
            new(Table.Get<TableAd>().GetData("ad_stamina")!.AdvertisePickCount, () => player.Watch("ad_stamina"))),
        ["a video is offered once more to who has its delivery"] = new(ResultCode.NotAllowedWatchAdAnymore, player =>
        {
            player.Info.Exp = 10_000;
            player.Ask<LocalResponse.ShopBuy>("shop/buy", new ShopBuy { TableId = "301", ShopId = "monthly_soup" });
            // One more than the table allows, for the delivery bought above.
            return new(Table.Get<TableAd>().GetData("ad_gacha")!.AdvertisePickCount + 1, () => player.Watch("ad_gacha"));
        }),
        ["a video is offered without a pause"] = new(ResultCode.NotAllowAdDelayTime, player => new(1, () => player.Watch("ad_daily_gift"))),
        ["a video pays"] = new(ResultCode.CannotRewardWithoutAd, player =>
        {
            // Started once only, so the second reward has no video behind it.
            player.Try(new StartAd(), "ad_stamina");
            return new(1, () => player.Try(new AdReward(), "ad_stamina"));
        }),
    };

    /// <summary>
    /// Leaves the player just after a won battle with its rewards untaken, and returns the live
    /// run, so that callers can change what it offers.
    /// </summary>
    private static InGameInfo Win(Somebody player)
    {
        player.Enter(StageType.EnemyNormal);
        player.BeginBattle();
        player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
        return player.Self.Run!;
    }

    /// <summary>A stage makes one offer; here each time is a stage of its own.</summary>
    private static Func<ResultCode> OnNewStages(Somebody player, string offer) => () =>
    {
        // Cleared before each payment, so that the refusal comes from the count over the run and
        // not from the stage's single offer.
        player.Self.Run!.ShowAd = false;
        return player.Pay(offer);
    };

    /// <summary>
    /// The stage is entered at once, while the entry is prepared; the function returned only pays,
    /// again and again.
    /// </summary>
    private static Func<ResultCode> OnNewStages(Somebody player, StageType stage, string offer)
    {
        player.Enter(stage);
        return OnNewStages(player, offer);
    }

    public static TheoryData<string> Names => [.. Limits.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task OnceMoreIsRefused(string limit)
    {
        await Task.Yield();   // the tables are for this test alone
        var player = server.Create();
        // Else a video pays that was never seen.
        Table.Get<TableGlobalData>().GetData((int)Global_Data.LOAD_AD_FAIL_SKIP_ANDROID)!.Value = -1;
        // Comes before Begin, so that an entry can give the player more, as the one for the bag
        // does.
        player.Info.Cash = 1000;
        var (times, again) = Limits[limit].Begin(player);
        // The codes are compared in order: for three times, three successes and then the refusal.
        // A limit that is too low fails as well as one that is too high.
        Assert.Equal(
            [.. Enumerable.Repeat(ResultCode.Success, times), Limits[limit].Refused],
            Enumerable.Range(0, times + 1).Select(_ => again()));
    }
}

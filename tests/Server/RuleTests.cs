using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Live;
using Vantor.Server.Race;
using Vantor.Server.Run;
using Vantor.Server.Service;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Server.Tests;

/// <summary>Amounts, last days and second times: a rule a row, each tried by a new player who is kept in no file.</summary>
public sealed class RuleTests(RuleServer server) : IClassFixture<RuleServer>
{
    private static readonly Dictionary<string, Action<Somebody>> Rules = new()
    {
        ["a price in paid diamonds leaves the others"] = player =>
        {
            (player.Info.Cash, player.Info.PaidCash) = (10, 5);
            new Ledger(player.Self).Take(ITEM_TYPE_PAID_CASH, "0", 5);
            Assert.Equal((10, 0), (player.Info.Cash, player.Info.PaidCash));
            Assert.Throws<Refusal>(() => new Ledger(player.Self).Take(ITEM_TYPE_PAID_CASH, "0", 1));
        },
        ["nobody can pay with more than there is"] = player =>
        {
            (player.Info.Gold, player.Info.Cash, player.Info.PaidCash, player.Info.Stamina, player.Info.StaminaLastChargeTime) = (5, 3, 2, 5, player.Self.Now);
            player.Info.UserItemList.Add(new() { Seq = 900, ItemType = ITEM_TYPE_TOKEN, ItemId = "coin", Count = 5 });
            foreach (var (type, id) in new[] { (ITEM_TYPE_GOLD, "0"), (ITEM_TYPE_CASH, "0"), (ITEM_TYPE_STAMINA, "0"), (ITEM_TYPE_TOKEN, "coin") })
            {
                Assert.Throws<Refusal>(() => new Ledger(player.Self).Take(type, id, 6));
                new Ledger(player.Self).Take(type, id, 5);
            }
        },
        ["whatever grows can be given"] = player =>
        {
            var season = Seasons.Of(player.Self);
            (season.Exp, season.LP, player.Info.Exp, var pass) = (0, 0, 0, BattlePassRules.Current(player.Self)!);
            var told = new Ledger(player.Self).Give(new[] { ITEM_TYPE_USER_EXP, ITEM_TYPE_SEASON_EXP, ITEM_TYPE_LP, ITEM_TYPE_BATTLE_PASS_EXP }.Select((type, i) => new ItemForm { itemType = type, itemId = "0", itemValue = i + 11 })).Result;
            Assert.Equal((11, 12, 13, 14), (player.Info.Exp, season.Exp, season.LP, pass.Exp));
            Assert.Equal((11, 12, pass), (told.UserExp, told.SeasonExp, told.BattlePass));
        },
        ["nothing can be taken from who has nothing"] = player => new Ledger(player.Self).Take(ITEM_TYPE_TOKEN, "polish", 0),
        ["a snack is unlocked once"] = player =>
            Assert.Equal([1, 0], new[] { 1, 2 }.Select(_ => player.Get(ITEM_TYPE_SNACKUNLOCK, "77").SnackUnlockList!.Count)),
        ["who used the last of something up has no empty place for it"] = player =>
        {
            var stack = player.Get(ITEM_TYPE_TOKEN, "polish").ItemList![0];
            new Ledger(player.Self).Take(ITEM_TYPE_TOKEN, "polish", stack.Count);
            Assert.DoesNotContain(stack, player.Info.UserItemList);
        },

        // ---- letters ----
        ["a letter lies for 30 days"] = player =>
        {
            List<ItemForm> gift = [new() { itemType = ITEM_TYPE_GOLD, itemId = "0", itemValue = 5 }];
            Assert.All(new List<ItemForm>[] { [], gift }, gifts =>
            {
                Mailbox.Write(player.Self, [], gifts);
                Assert.Equal("there there gone", string.Join(' ', Days(player, [0, 29, 30], () => player.Newest())));
            });
        },
        ["an emptied letter that waited for ever lies for 30 more days"] = player =>
        {
            Mailbox.Deliver(player.Self, "text", []);
            Assert.Equal("there there", string.Join(' ', Days(player, [0, 300], () => player.Newest())));
            Assert.Equal(ResultCode.Success, player.Try("mail/reward", new MailIdList { MailIds = [player.Self.LastMail] }));
            Assert.Equal("there there gone", string.Join(' ', Days(player, [0, 29, 30], () => player.Newest())));
        },
        ["a letter can't be emptied after its last day"] = player =>
        {
            Mailbox.Write(player.Self, [], [], days: 2);
            player.Self.Now += TimeSpan.FromDays(2);
            Assert.Equal(ResultCode.ExpiredMail, player.Try("mail/reward", new MailIdList { MailIds = [player.Self.LastMail] }));
        },
        ["no letter has the number of one that is gone"] = player =>
        {
            Mailbox.Write(player.Self, [], [], days: 1);
            var had = player.Self.LastMail;
            player.Self.Now += TimeSpan.FromDays(60);
            player.Ask<LocalResponse.UserMailList>("mail/get", new GetMail());
            Mailbox.Write(player.Self, [], []);
            Assert.Single(player.Ask<LocalResponse.UserMailList>("mail/get", new GetMail { LastSeq = had }).MailList);
        },
        ["what is left behind grows in one letter until it is read"] = player =>
        {
            void Leave(int gold) => Mailbox.DeliverLeft(player.Self, [new() { itemType = ITEM_TYPE_GOLD, itemId = "0", itemValue = gold }]);
            Leave(1);
            Leave(2);
            // Who knows the letter as it was is told how it has grown.
            var grown = Assert.Single(player.Ask<LocalResponse.UserMailList>("mail/get", new GetMail { LastSeq = player.Self.LastMail }).MailList);
            Assert.Equal(3, Assert.Single(grown.Rewards).itemValue);
            player.Try("mail/read", new MailIdList { MailIds = [grown.Seq] });
            Leave(4);
            var before = player.Info.Gold;
            Assert.Equal(ResultCode.Success, player.Try("mail/reward", new MailIdList { MailIds = [grown.Seq, player.Self.LastMail] }));
            Assert.Equal((3, 7), (grown.Rewards[0].itemValue, player.Info.Gold - before));
        },

        ["letters and boxes are emptied as long as the bag has a place"] = player =>
        {
            ItemForm Pieces(int count) => new() { itemType = ITEM_TYPE_EQUIPMENT, itemId = "brass_poker", itemValue = count };
            var first = player.Self.LastMail + 1;
            for (var i = 0; i < 3; i++) Mailbox.Write(player.Self, [], [Pieces(2)]);
            Mailbox.Write(player.Self, [], [new() { itemType = ITEM_TYPE_GOLD, itemId = "0", itemValue = 5 }]);
            new Ledger(player.Self).Give([new() { itemType = ITEM_TYPE_RANDOMBOX, itemId = "picnic_basket", itemValue = 2 }, Pieces(player.Info.GetRealMaxSlotCount() - player.Info.GetUsingCurSlotCount() - 4)]);
            var letters = new MailIdList { MailIds = [first, first + 1, first + 2, first + 3] };
            // Three places are free: two letters with two pieces each fill them, and gold needs none.
            Assert.Equal([first, first + 1, first + 3], player.Ask<LocalResponse.MailReward>("mail/reward", letters).MailList.Select(mail => mail.Seq));
            Assert.Equal(ResultCode.ItemError, player.Try("mail/reward", new MailIdList { MailIds = [first + 2] }));
            Assert.Equal(ResultCode.ItemError, player.Try("outgame/use-item", new UseItem { Type = ITEM_TYPE_RANDOMBOX, ItemId = "picnic_basket", Value = 2 }));
        },

        ["of a box one thing is chosen"] = player =>
        {
            player.Get(ITEM_TYPE_SELECTBOX, "starter_choice");
            var things = Table.Get<TableSelectBox>().GetDatas("starter_choice").ConvertAll(thing => thing.SelectID);
            Assert.All(new IEnumerable<string>[] { [], things.Take(2), [things[0], things[0]], ["gone"] }, chosen =>
                Assert.NotEqual(ResultCode.Success, player.Try("outgame/use-item", new UseItem { Type = ITEM_TYPE_SELECTBOX, ItemId = "starter_choice", Value = 1, SelectedList = [.. chosen] })));
        },

        // ---- the pass ----
        ["a skipped level has its own price"] = player =>
        {
            var pass = BattlePassRules.Current(player.Self)!;
            (pass.Level, player.Info.Cash) = (7, 1000);
            player.Ask<LocalResponse.BattlePassSkip>("outgame/battle-pass-skip", new BattlePassSkip { Level = 8 });
            Assert.Equal(1000 - 8, player.Info.Cash);
            pass.Level = PassLevels.Of(pass)!.Last.Level - 1;
            Assert.Equal(ResultCode.Success, player.Try("outgame/battle-pass-skip", new BattlePassSkip { Level = pass.Level + 1 }));   // then none is left to skip
            Assert.Equal(ResultCode.InvalidBattlePassLevelCondition, player.Try("outgame/battle-pass-skip", new BattlePassSkip { Level = pass.Level + 1 }));
        },
        ["only the pass for ever is for ever"] = player =>
        {
            player.Info.Cash = 100_000;
            Assert.Equal([false, true], new[] { "배틀패스", "영구배틀패스" }.Select(pass =>
            {
                player.Ask<LocalResponse.ShopBuy>("shop/buy", new ShopBuy { ShopId = pass });
                return player.Info.BattlePassForever;
            }));
            long left = player.Info.Cash;
            Assert.Equal((ResultCode.AlreadyBattlePassForeverBuy, left), (player.Try("shop/buy", new ShopBuy { ShopId = "영구배틀패스" }), player.Info.Cash));
        },
        ["a pass for ever is paid in each season"] = player =>
        {
            BattlePassRules.Buy(player.Self, isForever: true);
            player.Self.Now = player.Self.Now.AddMonths(1);
            Assert.True(BattlePassRules.Current(player.Self) is { IsPaid: true, Level: 1 });
        },
        ["a late buyer begins at the level of the day"] = player =>
        {
            var boost = BattlePassRules.Current(player.Self)!.GetBoost(player.Self.Now);
            BattlePassRules.Buy(player.Self, isForever: false);
            Assert.Equal(boost, (player.Info.BattlePass!.Level, player.Info.BattlePass.Exp));
            Assert.True(boost?.Level > 1);
        },
        ["the gift behind the pass comes as often as the season says"] = player =>
        {
            var pass = BattlePassRules.Current(player.Self)!;
            var levels = PassLevels.Of(pass)!;
            (pass.Level, pass.DailyAddExp) = (levels.Last.Level, -1_000_000);
            pass.PaidRewardedList = [levels.Last.Level, .. Enumerable.Repeat(levels.Repeat.Level, levels.Season.RepeatMax - 1)];
            BattlePassRules.AddExp(player.Self, levels.Repeat.Exp * 3);
            Assert.Equal(levels.Repeat.Exp, pass.Exp);
            pass.IsPaid = true;
            Assert.Equal([ResultCode.InvalidBattlePassLevelCondition, ResultCode.Success, ResultCode.InvalidBattlePassExpCondition],   // the last level pays its buyers only
                new[] { (levels.Last.Level, false), (levels.Repeat.Level, true), (levels.Repeat.Level, true) }.Select(gift => player.Try("outgame/battle-pass-reward", new BattlePassReward { Level = gift.Item1, isPaid = gift.Item2 })));
            BattlePassRules.AddExp(player.Self, levels.Repeat.Exp * 3);
            Assert.Equal(0, BattlePassRules.Current(player.Self)!.Exp);   // that was the last one
        },

        ["a level of the pass is full at its number"] = player =>
        {
            var pass = BattlePassRules.Current(player.Self)!;
            pass.Exp = PassLevels.Of(pass)!.All.Find(level => level.Level == pass.Level)!.Exp - 2;
            Assert.Equal([1, 2], Enumerable.Range(0, 2).Select(_ => { BattlePassRules.AddExp(player.Self, 1); return pass.Level; }));
            Assert.Equal(0, pass.Exp);
        },
        ["a day fills the pass as far as the season says"] = player =>
        {
            var (pass, limit) = (BattlePassRules.Current(player.Self)!, PassLevels.Of(BattlePassRules.Current(player.Self)!)!.Season.DailyLimit);
            Assert.Equal([limit - 1, limit, limit, limit - 1], Days(player, [0, 0, 0, 1], () =>
            {
                BattlePassRules.AddExp(player.Self, limit - 1);
                return pass.DailyAddExp;
            }));
            Assert.Equal(limit * 2 - 1, pass.Exp + PassLevels.Of(pass)!.All.Where(level => level.Level < pass.Level).Sum(level => level.Exp));
        },

        // ---- the workshop ----
        ["nothing is taken apart twice, nor a gem that is set"] = player =>
        {
            ItemForm Gem() => new() { itemType = ITEM_TYPE_GEM, itemId = "amber_1", itemValue = 1, SeqId = player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0].Seq };
            var (gem, set) = (Gem(), Gem());
            player.Info.GetItem(set.SeqId)!.EquipmentIndex = 1;
            Assert.DoesNotContain(ResultCode.Success, new List<ItemForm>[] { [], [gem, gem], [set], [gem, set] }.Select(things => player.Try("equipment/recycle", new EquipmentRecycle { MaterialEquipments = things })));
        },

        // ---- days ----
        ["a mission ends with its event"] = player =>
            Assert.All(MissionRules.Refresh(player.Self), mission => Assert.True(mission.ExpireTime <= Table.Get<TableMission>().GetData(mission.Case)!.EndTime)),
        ["a mission that was not open yet leaves nothing behind"] = player =>
        {
            var row = Table.Get<TableMission>().GetData("daily_login")!;
            (int level, row.UnlockUserLevel) = (row.UnlockUserLevel, 2);
            var letters = new[] { 0, 299 }.Select(exp =>
            {
                player.Info.Exp = exp;
                MissionRules.Count(player.Self, StatisticType.Login);
                if (exp == 0) Assert.Equal(ResultCode.LowerThanUnlockLevel, player.Try("mission/complete", new MissionComplete { MissionId = "daily_login" }));
                player.Self.Now += TimeSpan.FromDays(1);
                MissionRules.Refresh(player.Self);
                return player.Self.Mail.Count(mail => mail.Messages is [{ Content: "우편_남은보상" }]);
            }).ToList();
            row.UnlockUserLevel = level;
            Assert.Equal([0, 1], letters);
        },
        ["a week's missions give points to the week"] = player =>
        {
            MissionRules.Count(player.Self, StatisticType.ChapterClear, 5);
            player.Ask<LocalResponse.MissionComplete>("mission/complete", new MissionComplete { MissionId = "weekly_chapter" });
            Assert.Equal((30, 0), (player.Mission("weekly_point").Progress, player.Mission("daily_point").Progress));
        },
        ["a day counts once, however often one comes"] = player =>
        {
            Assert.Equal([1, 1, 2], Days(player, [0, 0, 1], () =>
            {
                player.Ask<LocalResponse.GameStart>("outgame/start", new GameStart());
                return player.Mission($"lamps_login_{player.Self.Now:yyyyMM}").Progress;
            }));
        },
        ["only what the server can't see is told by the client"] = player => Assert.Equal([ResultCode.Success, ResultCode.Success, ResultCode.InvalidMissionGoal],
            new[] { StatisticType.EnterUI, StatisticType.SnsShare, StatisticType.Kill }.Select(what =>
            {
                var code = ResultCode.Fail;
                string counted = player.Count(() => code = player.Try("mission/process", new MissionProcess { StatisticType = what }));
                Assert.Equal(code == ResultCode.Success ? $"{what} 1" : "", counted);
                return code;
            })),
        ["each deed fills the pass by its own row"] = player =>
        {
            static int Of(params BattlePassScoreType[] deeds) => deeds.Sum(Table.Get<TableBattlePassScore>().GetBattlePassScoreData);
            var pass = BattlePassRules.Current(player.Self)!;
            (player.Info.Exp, Seasons.Of(player.Self).Point) = (10_000, 1);
            int Win(bool isRace, bool isLast)
            {
                (pass.DailyAddExp, player.Info.Stamina) = (0, 60);
                if (isRace) player.Ask<LocalResponse.MultiplayStart>("Multi/multiplay-start", new MultiplayStart());
                else player.Enter(StageType.EnemyNormal);
                if (isLast) player.Ask<LocalResponse.CheatDirectBoss>("cheat/direct-boss", new CheatDirectBoss());
                player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = player.Self.Run!.ChapterInfo!.CurrentStageID, ChapterID = player.Self.Run.ChapterInfo.Id });
                player.Ask<LocalResponse.ClearStageIngame>("cheat/clear-stage", new CheatClearStage());
                if (!isLast) player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
                return (int)pass.DailyAddExp;
            }
            Assert.Equal(
            [
                Of(BattlePassScoreType.SIngleStageClear), Of(BattlePassScoreType.SIngleStageClear, BattlePassScoreType.SIngleChapterClear),
                Of(BattlePassScoreType.MultiStageClear, BattlePassScoreType.MultiChapterClear), Of(BattlePassScoreType.MultiStageClear, BattlePassScoreType.MultiChapterClear, BattlePassScoreType.MultiGradeUp),
            ], new[] { Win(false, false), Win(false, true), Win(true, true), Win(true, true) });
        },
        ["what is done several times a day counts each time, and is told with the answer"] = player =>
        {
            Assert.Equal([1, 2, 3], Enumerable.Range(0, 3).Select(_ =>
            {
                var told = player.Ask<LocalResponse.Missions>("outgame/singleplay-start", new SingleplayStart { ChapterID = 1 }).Data;
                player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
                return told.Find(mission => mission.Case == "daily_play")!.Progress;
            }));
        },
        ["a full sheet can't be made up for"] = player =>
        {
            Attendance.Current(player.Self);
            Assert.Equal([true, false], new[] { 6, 7 }.Select(progress =>
            {
                (player.Self.Attendance!.Progress, player.Self.Attendance.RewardCount) = (progress, progress);
                try { Attendance.MakeUpDay(player.Self); } catch (Refusal) { return false; }
                return true;
            }));
        },
        ["a sheet has seven gifts"] = player =>
            Assert.Equal([1, 2, 3, 4, 5, 6, 7, 7, 7], Days(player, [0, 1, 2, 3, 4, 5, 6, 7, 8], () => Attendance.Current(player.Self)!.Progress)),
        ["an address that was never confirmed is forgotten"] = player =>
        {
            player.Info.Exp = 1000;
            player.Ask<LocalResponse.EmailSubscribe>("game-event/email-subscribe", new EmailSubscribe { email = "late@example.org" });
            player.Self.Now = player.Self.Now.AddSeconds(Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.MAIL_EXPIRE_SECONDS));
            Assert.Empty(player.Ask<LocalResponse.GetGameEvent>("game-event/get-game-event", new GetGameEvent()).GameEventInfos);
            player.Info.UserId++;   // it can be somebody else's then
            Assert.Equal(ResultCode.Success, player.Try("game-event/email-subscribe", new EmailSubscribe { email = "late@example.org" }));
        },

        ["a mission counts a sum, the highest or the lowest"] = player =>
        {
            var rule = Table.Get<TableStatistic>().Get(StatisticType.Play)!;
            var before = rule.UpdateType;
            Assert.Equal(["Play 12", "Play 5", "Play 3"], new[] { StatisticUpdateType.Stack, StatisticUpdateType.Max, StatisticUpdateType.Min }.Select(type => player.Count(() =>
            {
                rule.UpdateType = type;
                foreach (var amount in new[] { 4, 5, 3 }) MissionRules.Count(player.Self, StatisticType.Play, amount);
            })).ToList());
            rule.UpdateType = before;
        },
        ["a mission about one thing counts that alone"] = player =>
        {
            Table.Get<TableMissionStep>().Get("daily_play", 1)!.Identity = "스낵:rice_ball1";
            foreach (var snack in new[] { "chili_skewer1", "rice_ball1", "rice_ball2" }) MissionRules.Count(player.Self, Table.Get<TableMissionStep>().Get("daily_play", 1)!.Goal, 1, ("스낵", snack));
            Table.Get<TableMissionStep>().Get("daily_play", 1)!.Identity = "";
            Assert.Equal(1, player.Mission("daily_play").Progress);
        },
        ["a confirmed address is thanked by letter"] = player =>
        {
            player.Info.Exp = 1000;
            player.Ask<LocalResponse.EmailSubscribe>("game-event/email-subscribe", new EmailSubscribe { email = "reader@example.org" });
            player.Self.Now = player.Self.Now.AddMinutes(5);
            player.Ask<LocalResponse.GetGameEvent>("game-event/get-game-event", new GetGameEvent());
            Assert.Equal(DslUtil.ParseItemForm(Table.Get<TableEventMailReward>().GetRows()[0].Reward)[0].itemValue, player.Ask<LocalResponse.UserMailList>("mail/get", new GetMail { LastSeq = player.Self.LastMail - 1 }).MailList[0].Rewards[0].itemValue);
            Assert.Equal(ResultCode.MailAlreadyExists, player.Try("game-event/email-subscribe", new EmailSubscribe { email = "again@example.org" }));
            var letters = player.Self.LastMail;
            player.Ask<LocalResponse.GetGameEvent>("game-event/get-game-event", new GetGameEvent());
            Assert.Equal(letters, player.Self.LastMail);   // once
        },

        // ---- offers ----
        ["an offer of the lobby comes once"] = player =>
        {
            player.Info.Cash = 1000;
            player.Ask<LocalResponse.SpotAdSetting>("outgame/spotad-setting", new SpotAdSetting { SpotAdId = 1 });
            Assert.Equal([ResultCode.Success, ResultCode.NotFoundAdSpot], [player.Try("outgame/spotad-reward", new SpotAdReward { SpotAdId = 1 }), player.Try("outgame/spotad-reward", new SpotAdReward { SpotAdId = 1 })]);
            Assert.False(player.Ask<LocalResponse.SpotAdSetting>("outgame/spotad-setting", new SpotAdSetting { SpotAdId = 1 }).ShowPopup);
            player.Info.UserSpotAdRewards.Clear();
            foreach (int id in new[] { 1, 2 }) player.Ask<LocalResponse.SpotAdSetting>("outgame/spotad-setting", new SpotAdSetting { SpotAdId = id });
            Assert.Equal(2, player.Ask<LocalResponse.SpotAdReward>("outgame/spotad-reward", new SpotAdReward { SpotAdId = 2 }).SpotAdInfo.Id);
        },
        ["the daily surprise grows with each view"] = player =>
        {
            var gifts = Table.Get<TableSpecialAdRewardData>().GetRows().ConvertAll(gift => DslUtil.ParseItemForm(gift.RewardInfo)[0].itemValue);
            Assert.Equal(gifts, gifts.ConvertAll(_ =>
            {
                player.Self.Now += TimeSpan.FromMinutes(10);
                return player.Ask<LocalResponse.AdReward>("ad/reward/{id}", new AdReward(), "ad_daily_gift").Reward.RewardList[0].itemValue;
            }));
        },
        ["no more stamina is sold than comes back by waiting"] = player =>
        {
            player.Info.Cash = 1000;
            var offer = new ShopBuy { ShopId = "스태미너_01" };
            Assert.Equal(ResultCode.ShopLimitCount, player.Try("shop/stamina", offer));
            new Ledger(player.Self).Take(ITEM_TYPE_STAMINA, "0", 1);
            Assert.Equal(ResultCode.Success, player.Try("shop/stamina", offer));
        },
        ["of two deliveries each comes to its own end, whichever was bought first"] = player =>
        {
            (player.Info.Exp, player.Info.Cash) = (10_000, 1000);
            foreach (var offers in (string[][])[["monthly_soup", "weekly_bread"], ["weekly_bread", "monthly_soup"]])
            {
                Assert.All(offers, offer => Assert.Equal(ResultCode.Success, player.Try("shop/buy", new ShopBuy { TableId = "301", ShopId = offer })));
                Assert.Equal([3, 1, 1, 0], Days(player, [6, 7, 29, 30], () =>
                    player.Try("shop/monthly-daily-reward", new ShopMonthlyReward { GroupId = "monthly" }) == ResultCode.Success ? ((LocalResponse.ShopMonthlyReward)player.Answer!).ItemResult.RewardList.Count : 0));
            }
        },
        ["nothing is sold before or after its time, nor to who has no room for it"] = player =>
        {
            (player.Info.Exp, player.Info.Cash) = (10_000, 10_000);
            var (tab, product) = (Table.Get<TableShopSettingData>().GetData("300")!, Table.Get<TablePackageShopData>().GetPackageShopData_ByGroup("starter")!);
            var (opens, ends, reward) = (tab.StartTime, product.End, product.Reward);
            ResultCode Buy() => player.Try("shop/buy", new ShopBuy { TableId = "300", ShopId = product.Id });
            List<ResultCode> codes = [];
            tab.StartTime = $"{player.Self.Now.AddDays(1):s}Z";
            codes.Add(Buy());
            (tab.StartTime, product.End) = (opens, $"{player.Self.Now.AddDays(-1):s}Z");
            codes.Add(Buy());
            (product.End, product.Reward) = (ends, "타입:장비,아이디:whetstone,수량:1");
            new Ledger(player.Self).Give($"타입:장비,아이디:whetstone,수량:{player.Info.GetRealMaxSlotCount() - player.Info.GetUsingCurSlotCount()}");
            codes.Add(Buy());
            Assert.Equal(ResultCode.ItemError, player.Try("shop/gacha", new ShopGacha { TableId = "100", GachaId = "treasure_1" }));
            player.Info.UserEquipmentList.RemoveAt(0);
            codes.Add(Buy());
            product.Reward = reward;
            Assert.Equal([ResultCode.ShopTimeOut, ResultCode.ShopTimeOut, ResultCode.ItemError, ResultCode.Success], codes);
        },
        ["what is watched for is not for sale"] = player =>
        {
            (player.Info.Stamina, player.Info.Cash) = (0, 10_000);
            var stamina = Table.Get<TableStamina>().GetRows().Find(row => row.Currency == "-1")!;
            Assert.Equal([ResultCode.NotFoundShopProduct, ResultCode.NotFoundShopProduct],
                new[] { player.Try("shop/stamina", new ShopBuy { ShopId = stamina.Id }), player.Try("shop/gacha", new ShopGacha { TableId = "100", GachaId = "treasure_ad" }) });
        },
        ["the sure reward comes each time that its count is full"] = player =>
        {
            var draw = Table.Get<TableGachaShopData>().GetGachaShopData("equipment")!.Find(row => row.Id == "treasure_10")!;
            (player.Info.Cash, draw.Count, draw.CeilingPlusCount) = (10_000, 1, 25);
            var given = Enumerable.Range(0, 5).Select(_ => player.Ask<LocalResponse.ShopGacha>("shop/gacha", new ShopGacha { TableId = "100", GachaId = draw.Id }).ItemResult.RewardList.Count).ToList();
            (draw.Count, draw.CeilingPlusCount) = (10, 10);
            Assert.Equal([1, 2, 1, 2, 1], given);
        },
        ["a chapter's picture pays once, however its number is written"] = player =>
        {
            player.Info.ClearChapterList = [new() { Id = 1, isClear = true }, new() { Id = 2 }];
            Assert.Equal([ResultCode.Success, ResultCode.AlreadyRewarded, ResultCode.InvalidShareRewardId, ResultCode.InvalidShareRewardId, ResultCode.InvalidShareRewardId],
                new[] { "1", "1", "01", "+1", "2" }.Select(id => player.Try("outgame/sns-share-reward", new ShareReward { RewardId = id })));
        },
        ["a look can be bought at its level"] = player =>
        {
            var skin = Table.Get<TableCharacterSkinData>().GetCharacterSkinData(1, "pim_firefly")!;
            player.Info.Cash = 1000;
            Assert.Equal([ResultCode.LowerThanUnlockLevel, ResultCode.Success], new[] { skin.LimitLevel - 1, skin.LimitLevel }.Select(level =>
            {
                player.Info.GetCurrentCharacter()!.Level = level;
                return player.Try("character/change-character", new ChangeCharacter { CharacterId = 1, SkinId = skin.Id });
            }));
        },

        // ---- heroes ----
        ["who is chosen plays, and begins in the first look"] = player =>
        {
            player.Info.ClearChapterList = [.. Table.Get<TableChapterCommon>().GetRows().Select(row => new ChapterClearInfo { Id = row.Id, isClear = true })];
            player.Info.Gold = player.Info.Cash = 100_000;
            var looks = Table.Get<TableCharacterSkinData>().GetCharacterSkinDatas(2)!;
            player.Ask<LocalResponse.ChangeCharacter>("character/change-character", new ChangeCharacter { CharacterId = 2, SkinId = looks[^1].Id });
            Assert.Equal((2, looks[0].Id, 1), (player.Info.CurrentCharacterId, player.Info.GetCurrentCharacter()!.CurrentSkinId, player.Info.CharacterList.Count(hero => hero.Id == 2)));
            player.Ask<LocalResponse.ChangeCharacter>("character/change-character", new ChangeCharacter { CharacterId = 1, SkinId = player.Info.GetCharacter(1)!.CurrentSkinId });
            Assert.Equal(1, player.Info.CurrentCharacterId);
        },
        ["a hero ends at the highest level, and nobody pays for what is done"] = player =>
        {
            var hero = player.Info.GetCurrentCharacter()!;
            player.Info.Gold = player.Info.Cash = 100_000;
            var mission = player.Mission(hero.GetLevelSetting()!.LevelUpMissionId);
            var paid = new CharacterMissionComplete { CharacterId = 1, MissionId = mission.Case, ForcedComplete = true };
            mission.Progress = mission.GetCurrentStep()!.GoalCount;
            Assert.Equal(ResultCode.CannotCompleteMission, player.Try("mission/character/complete", paid));
            paid.ForcedComplete = false;
            Assert.Equal(ResultCode.Success, player.Try("mission/character/complete", paid));
            Assert.Equal((2, 1), (player.Info.GetCurrentCharacter()!.Level, player.Self.Missions.Find(one => one.Case == mission.Case)!.Step));

            int highest = Table.Get<TableCharacterData>().GetData(1)!.GetMaxLevel();
            Assert.Equal([ResultCode.InvalidCharacterMissionId, ResultCode.CannotCompleteMission], new[] { 2, highest }.Select(level =>
            {
                player.Info.GetCurrentCharacter()!.Level = level;
                return player.Try("character/character-levelup", new CharacterLevelUp { CharacterId = 1 });
            }));
        },

        // ---- the workshop ----
        ["a recipe is open as long as its shelf"] = player =>
        {
            var shelf = Table.Get<TableCraftGroup>().Get("material")!;
            new Ledger(player.Self).Give("타입:토큰,아이디:scrap,수량:30");
            var codes = new[] { 1, -1 }.Select(days =>
            {
                shelf.EndTime = player.Self.Now.AddDays(days);
                return player.Try("craft/make-craft", new MakeCraft { CraftId = "craft_whetstone", Count = 1 });
            }).ToList();
            shelf.EndTime = null;
            Assert.Equal([ResultCode.Success, ResultCode.NotTimeCraft], codes);
        },
        ["as many boxes are opened as are asked for, and as have room"] = player =>
        {
            var content = Table.Get<TableRewardProb>().GetRewardProbData("picnic")!;
            var before = content.ConvertAll(row => row.Prob);
            foreach (var row in content) row.Prob = row.Reward.Contains("장비") ? 1 : 0;
            new Ledger(player.Self).Give($"타입:랜덤박스,아이디:picnic_basket,수량:30;타입:장비,아이디:whetstone,수량:{player.Info.GetRealMaxSlotCount() - player.Info.GetUsingCurSlotCount() - 6}");
            int Open(int count) => player.Try("outgame/use-item", new UseItem { Type = ITEM_TYPE_RANDOMBOX, ItemId = "picnic_basket", Value = count }) == ResultCode.Success ? ((LocalResponse.UseItem)player.Answer!).ItemResult.RewardList.Count : 0;
            var opened = new[] { 0, InventoryRules.BoxesAtOnce + 1, 2, InventoryRules.BoxesAtOnce, 1 }.Select(Open).ToList();   // five places are left
            foreach (var (row, chance) in content.Zip(before)) row.Prob = chance;
            Assert.Equal([0, 0, 2, 3, 0], opened);
        },
        ["only a gem that is on the piece comes off it, and a worn out one does not go on"] = player =>
        {
            var pieces = new[] { 1, 2 }.Select(_ => player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole").EquipmentList![0]).ToList();
            var gem = player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0];
            (player.Info.Gold, pieces[0].Socket, gem.EquipmentIndex) = (100_000, 1, pieces[1].Seq);
            Assert.Equal(ResultCode.NotFoundEquipmentContainGem, player.Try("equipment/setoff-gem", new EquipmentSetOffGem { EquipmentSeqId = pieces[0].Seq, GemSeqId = gem.Seq }));
            Assert.Equal([ResultCode.AlreadySetOnGem, ResultCode.Success], new[] { 0, -1 }.Select(durability =>
            {
                (player.Info.GetItem(gem.Seq)!.EquipmentIndex, player.Info.GetItem(gem.Seq)!.Durability) = (0, durability);
                return player.Try("equipment/seton-gem", new EquipmentSetOnGem { EquipmentSeqId = pieces[0].Seq, GemSeqId = gem.Seq });
            }));
        },
        ["a piece takes in ten others at most, and many are taken apart at once"] = player =>
        {
            player.Info.Gold = 100_000;
            var pieces = Enumerable.Range(0, 12).Select(_ => player.Get(ITEM_TYPE_EQUIPMENT, "whetstone").EquipmentList![0].Seq).ToList();
            long poker = player.Get(ITEM_TYPE_EQUIPMENT, "brass_poker").EquipmentList![0].Seq;
            Assert.Equal(ResultCode.InvalidMaterialEquipment, player.Try("equipment/reinforce", new EquipmentReinforce { EquipmentIndex = poker, MaterialEquipments = pieces[..11] }));
            Assert.Equal(ResultCode.InvalidMaterialEquipment, player.Try("equipment/reinforce", new EquipmentReinforce { EquipmentIndex = poker, MaterialEquipments = [] }));
            Assert.Equal(ResultCode.Success, player.Try("equipment/recycle", new EquipmentRecycle { MaterialEquipments = pieces.ConvertAll(seq => new ItemForm { itemType = ITEM_TYPE_EQUIPMENT, itemId = "whetstone", itemValue = 1, SeqId = seq }) }));
        },
        ["a gem comes out for its price"] = player =>
        {
            var price = DslUtil.ParseItemForm(Table.Get<TableUpgradeMaterialInfo>().GetUpgradeMaterialInfo().GemReleaseMaterial)[0];
            var (piece, gem) = (player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole").EquipmentList![0], player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0]);
            gem.EquipmentIndex = piece.Seq;
            new Ledger(player.Self).Give([price]);
            var off = new EquipmentSetOffGem { EquipmentSeqId = piece.Seq, GemSeqId = gem.Seq };
            var before = player.Info.GetItemCount(price);
            Assert.Equal(before - price.itemValue, player.Ask<LocalResponse.EquipmentSetOffGem>("equipment/setoff-gem", off).ItemResult.Currency!.Gold);
        },
        ["a piece keeps what it has learned"] = player =>
        {
            var pieces = new[] { 1, 2 }.Select(_ => player.Get(ITEM_TYPE_EQUIPMENT, "brass_poker").EquipmentList![0]).ToList();
            (player.Info.Gold, pieces[0].ReinforceExp) = (10_000, 50);
            player.Ask<LocalResponse.EquipmentReinforce>("equipment/reinforce", new EquipmentReinforce { EquipmentIndex = pieces[0].Seq, MaterialEquipments = [pieces[1].Seq] });
            Assert.Equal(50 + pieces[1].GetMaterialExp(), pieces[0].ReinforceExp);
        },
        ["a step takes no more polish than helps, and a piece no more sockets than its kind has"] = player =>
        {
            var pieces = new[] { 1, 2 }.Select(_ => player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole").EquipmentList![0]).ToList();
            new Ledger(player.Self).Give("타입:토큰,아이디:polish,수량:100;타입:골드,아이디:0,수량:100000");
            int most = pieces[0].GetNextTranscendenceSetting()!.MaxCount;
            Assert.Equal([ResultCode.InvalidMaterialItemCount, ResultCode.Success], new[] { most + 1, most }.Select(units =>
                player.Try("equipment/transcendence", new EquipmentTranscendence { TargetEquipmentIndex = pieces[0].Seq, MaterialEquipment = pieces[1].Seq, MaterialItemCount = units })));
            player.Info.GetEquipment(pieces[0].Seq)!.Socket = pieces[0].GetEquipmentData()!.Socket;
            var other = player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole").EquipmentList![0];
            Assert.Equal(ResultCode.InvalidEquipmentSocketCount, player.Try("equipment/socket-increase", new EquipmentSocketIncrease { EquipmentIndex = pieces[0].Seq, MaterialEquipments = [new() { itemType = ITEM_TYPE_EQUIPMENT, itemId = "lamp_pole", itemValue = 1, SeqId = other.Seq }] }));
        },
        ["what may fail works as often as it says"] = player =>
        {
            var piece = player.Get(ITEM_TYPE_EQUIPMENT, "sun_spear").EquipmentList![0];
            int Works(Action tryIt, Func<bool> hasWorked) => Enumerable.Range(0, 400).Count(_ =>
            {
                (piece.TranscendenceValue, piece.Socket, player.Info.Gold) = (3, 0, 1_000_000);
                tryIt();
                return hasWorked();
            }) / 4;
            player.Self.Dice.Seed = 1;
            long Second() => player.Get(ITEM_TYPE_EQUIPMENT, "sun_spear").EquipmentList![0].Seq;
            new Ledger(player.Self).Give("타입:토큰,아이디:polish,수량:1000000;타입:토큰,아이디:scrap,수량:1000000;타입:토큰,아이디:ember,수량:1000000");
            Assert.InRange(Works(() => player.Ask<LocalResponse.EquipmentTranscendence>("equipment/transcendence", new EquipmentTranscendence { TargetEquipmentIndex = piece.Seq, MaterialEquipment = Second(), MaterialItemCount = 3 }), () => piece.TranscendenceValue > 3) - piece.GetNextTranscendenceSetting()!.GetChance(3), -7, 7);
            Assert.InRange(Works(() => player.Ask<LocalResponse.EquipmentSocketIncrease>("equipment/socket-increase", new EquipmentSocketIncrease { EquipmentIndex = piece.Seq, MaterialEquipments = [.. Enumerable.Range(0, 3).Select(_ => new ItemForm { itemType = ITEM_TYPE_EQUIPMENT, itemId = "sun_spear", itemValue = 1, SeqId = Second() })] }), () => piece.Socket > 0) - piece.GetEquipmentData()!.GetSocketChance(3), -7, 7);
        },
        ["a recipe takes no more than it asks for, and what is missed least"] = player =>
        {
            player.Info.UserEquipmentList.Clear();
            player.Get(ITEM_TYPE_EQUIPMENT, "quilted_coat");
            var pieces = Enumerable.Range(0, 4).Select(_ => player.Get(ITEM_TYPE_EQUIPMENT, "brass_poker").EquipmentList![0]).ToList();
            (pieces[0].Socket, pieces[1].ReinforceExp) = (1, 5);
            new Ledger(player.Self).Give("타입:토큰,아이디:scrap,수량:8");
            player.Ask<LocalResponse.MakeCraft>("craft/make-craft", new MakeCraft { CraftId = "craft_pole", Count = 1 });
            Assert.Equal([pieces[0].Seq, pieces[1].Seq], player.Info.UserEquipmentList.Where(piece => piece.EquipmentId == "brass_poker").Select(piece => piece.Seq));
            Assert.Equal(4, player.Info.UserEquipmentList.Count);   // with the coat, and what was made
        },
        ["only what was looked at is no longer new"] = player =>
        {
            var pieces = new[] { 1, 2 }.Select(_ => player.Get(ITEM_TYPE_EQUIPMENT, "brass_poker").EquipmentList![0]).ToList();
            player.Try("equipment/new-check", new EquipmentCheckIsNew { TargetEquipmentIndexies = [pieces[0].Seq] });
            Assert.Equal([false, true], pieces.Select(piece => piece.IsNew));
        },
        ["a gem outlives what is made of its piece"] = player =>
        {
            var recipe = Table.Get<TableCraftItem>().GetRows().Find(row => DslUtil.ParseItemForm(row.Material).Exists(item => item.itemType == ITEM_TYPE_EQUIPMENT))!;
            foreach (var material in DslUtil.ParseItemForm(recipe.Material)) new Ledger(player.Self).Give([material]);
            var gem = player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0];
            gem.EquipmentIndex = player.Info.UserEquipmentList[^1].Seq;
            player.Ask<LocalResponse.MakeCraft>("craft/make-craft", new MakeCraft { CraftId = recipe.CraftId, Count = 1 });
            Assert.Equal((null, 0), (player.Info.GetEquipment(gem.EquipmentIndex), gem.EquipmentIndex));
        },
        ["a step uses the second piece up, also when it fails"] = player =>
        {
            var piece = player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole").EquipmentList![0];
            for (var failed = false; !failed; failed = piece.TranscendenceValue == 0)
            {
                piece.TranscendenceValue = 0;
                var second = player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole").EquipmentList![0];
                player.Ask<LocalResponse.EquipmentTranscendence>("equipment/transcendence", new EquipmentTranscendence { TargetEquipmentIndex = piece.Seq, MaterialEquipment = second.Seq });
                Assert.Null(player.Info.GetEquipment(second.Seq));
            }
        },

        // ---- the account ----
        ["a name is as long as its field"] = player => Assert.Equal([ResultCode.InvalidNickname, ResultCode.Success],
            new[] { 13, 12 }.Select(length => player.Try("outgame/nickname-update", new NicknameUpdate { Nickname = new('a', length) }))),
        ["an account that was given up can be taken back for seven days"] = player =>
            Assert.Equal(TimeSpan.FromDays(7), player.Ask<LocalResponse.Withdrawal>("auth/account/{id}/withdrawal", new Withdrawal(), $"{player.Info.UserId}").GraceDate - player.Self.Now),
        ["who is blocked plays when that is over"] = player =>
        {
            player.Self.Account.Block = new() { Status = true, StartDate = player.Self.Now, EndDate = player.Self.Now.AddDays(2) };
            Assert.Equal([ResultCode.NotUsableAccount, ResultCode.NotUsableAccount, ResultCode.Success], Days(player, [0, 1, 2], () => player.Try("outgame/start", new GameStart())));
        },

        // ---- the race ----
        ["another season's lantern is not worn"] = player =>
        {
            player.Info.Exp = 10_000;
            int season = Seasons.Of(player.Self).SeasonId;
            Assert.Equal([ResultCode.InvalidSeasonEquipment, ResultCode.Success], new[] { false, true }.Select(isOurs =>
            {
                var lantern = Table.Get<TableEquipment>().GetRows().Find(row => row.Season > 0 && row.Season == season == isOurs)!;
                return player.Try("equipment/seton", new EquipmentSet { SlotType = EquipmentType.Season, SeqId = player.Get(ITEM_TYPE_EQUIPMENT, lantern.Id).EquipmentList![0].Seq });
            }));
        },
        ["a new season begins with half the grade, no star, and a league lower"] = player =>
        {
            (Seasons.Of(player.Self).Grade, player.Self.Season!.Point, player.Self.Season.Tier, player.Self.Season.Group) = (8, 1, 3, 1);
            player.Self.Now = player.Self.Now.AddMonths(1);
            Assert.Equal((4, 0, 4), (Seasons.Of(player.Self).Grade, player.Self.Season.Point, player.Self.Season.Tier));
        },
        ["a way up that is open when the season ends pays its prize"] = player =>
        {
            (Seasons.Of(player.Self).Tier, player.Self.Season!.Group, player.Self.Season.LP) = (5, 1, 200);
            player.Ask<LocalResponse.MultiplayRanking>("Multi/multiplay-ranking", new MultiplayRanking { InitRankMission = true });
            player.Ask<LocalResponse.CheatRankingMissionClear>("cheat/ranking-mission-clear", new CheatRankingMissionClear());
            player.Self.Now = player.Self.Now.AddMonths(1);
            Assert.Equal(6, Seasons.Of(player.Self).Tier);
            Assert.Equal(40, Assert.Single(player.Self.Mail, mail => mail.Messages[0].Content == "우편_지난시즌").Rewards[0].itemValue);
        },
        ["a lantern goes out with its season, though not on the way, and nothing else does"] = player =>
        {
            player.Info.Exp = 10_000;
            player.Ask<LocalResponse.SeasonEquipmentProvide>("outgame/provide-season-equipment", new SeasonEquipmentProvide { SeasonId = Seasons.Of(player.Self).SeasonId });
            int Worn()
            {
                player.Ask<LocalResponse.GameStart>("outgame/start", new GameStart());
                return player.Info.GetUserSlotEquipment().Count(piece => piece != null);
            }
            var (all, pieces) = (Worn(), player.Info.UserEquipmentList.Count);
            player.Enter(StageType.Shelter);
            player.Self.Now = player.Self.Now.AddMonths(1);
            Assert.Equal((5, 5), (all, Worn()));
            player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            Assert.Equal((4, pieces - 1), (Worn(), player.Info.UserEquipmentList.Count));
        },
        ["the last hour of a season begins no race"] = player =>
        {
            player.Info.Exp = 3000;
            var end = Seasons.Running(player.Self)!.SeasonEndTime;
            Assert.Equal([ResultCode.InvalidUserState, ResultCode.Success], new[] { 59, 61 }.Select(minutes =>
            {
                player.Self.Now = end.AddMinutes(-minutes);
                return player.Try("Multi/multiplay-start", new MultiplayStart());
            }));
        },
        ["new missions of a league cost their price, and are new"] = player =>
        {
            player.Info.Exp = 3000;
            foreach (var league in Enumerable.Range(2, 5))
            {
                (Seasons.Of(player.Self).Tier, player.Self.Season!.Group, player.Self.Season.LP, player.Info.Gold, player.Self.RankMissions) = (league, 1, 300, 700, []);
                var had = player.Ask<LocalResponse.MultiplayRanking>("Multi/multiplay-ranking", new MultiplayRanking { InitRankMission = true }).Missions.ConvertAll(mission => mission.Case);
                var now = player.Ask<LocalResponse.MultiplayResetRankMission>("multi/multiplay-reset-rank-mission", new MultiplayResetRankMission()).Missions.ConvertAll(mission => mission.Case);
                Assert.Equal((200, 3, 6), (player.Info.Gold, now.Count, had.Union(now).Count()));
            }
        },
        ["a league is left when all its missions are done"] = player =>
        {
            (Seasons.Of(player.Self).Tier, player.Self.Season!.Group, player.Self.Season.LP) = (5, 1, 200);
            Assert.False(player.Self.Season.CanMoveUp([]));   // they were not drawn yet
            player.Ask<LocalResponse.MultiplayRanking>("Multi/multiplay-ranking", new MultiplayRanking { InitRankMission = true });
            Assert.Equal([.. Enumerable.Repeat(false, player.Self.RankMissions.Count - 1), true], player.Self.RankMissions.Select(mission =>
            {
                mission.ClearTime = player.Self.Now;
                return player.Self.Season.CanMoveUp(player.Self.RankMissions);
            }));
        },
        ["a race brings experience as far as it went, and points for having tried"] = player =>
        {
            player.Info.Exp = 3000;
            player.Ask<LocalResponse.MultiplayStart>("Multi/multiplay-start", new MultiplayStart());
            var stages = player.Self.Run!.ChapterInfo!.StageList.Count;
            player.Self.Run.StageClearSecs = Enumerable.Range(1, stages / 2).ToDictionary(stage => stage, stage => stage * 10);
            var end = player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            Assert.Equal(DslUtil.Number(Table.Get<TableCommonRiftInfo>().Get(1)!.Exp) * (stages / 2) / stages, player.Self.Season!.Exp);
            Assert.Equal(player.Self.Season.Exp, Assert.Single(end.Reward.RewardList, gift => gift.itemType == ITEM_TYPE_SEASON_EXP).itemValue);
            Assert.Equal((player.Self.Races[0].GetResult().Place, player.Self.Races[0].Players.Count + 1), (end.GameHistory!.Place, end.GameHistory.Racers));
            Assert.Equal(2, player.Self.Season.LP);
        },
        ["the way up has its league's own missions, drawn once"] = player =>
        {
            List<string> Look() => player.Ask<LocalResponse.MultiplayRanking>("Multi/multiplay-ranking", new MultiplayRanking { InitRankMission = true }).Missions.ConvertAll(mission => mission.Case);
            (Seasons.Of(player.Self).Tier, player.Self.Season!.Group, player.Self.Season.LP, player.Self.BestTier) = (5, 1, 149, 5);
            Assert.Empty(Look());
            Assert.Equal(ResultCode.InvalidUserState, player.Try("multi/multiplay-reset-rank-mission", new MultiplayResetRankMission()));
            player.Self.Season!.LP = 150;
            var missions = Look();
            Assert.Equal(missions, Look());
            Assert.Equal(Table.Get<TableRankLeagueSetting>().GetData(5)!.Promote_Mission_Count, missions.Distinct().Count(id => Table.Get<TableRankPromoteMission>().GetData(id)!.Tier == 5));
            player.Ask<LocalResponse.CheatRankingMissionClear>("cheat/ranking-mission-clear", new CheatRankingMissionClear());
            var up = player.Ask<LocalResponse.MultiplayMoveNextTier>("multi/multiplay-move-next-tier", new MultiplayMoveNextTier());
            Assert.Equal((4, 0, 4, 40L), (up.SeasonInfo.Tier, up.SeasonInfo.LP, player.Self.BestTier, up.ItemResult.RewardList[0].itemValue));
            Assert.Empty(Look());
        },
        ["who leaves the waiting room leaves that race alone"] = player =>
        {
            player.Info.Exp = 3000;
            player.Ask<LocalResponse.MultiplayStart>("Multi/multiplay-start", new MultiplayStart());
            player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            player.Self.Now += TimeSpan.FromMinutes(1);
            player.Ask<LocalResponse.MultiplayStart>("Multi/multiplay-start", new MultiplayStart { SlotIndex = 1 });
            player.Ask<LocalResponse.MultiplayCancel>("Multi/multiplay-cancel", new MultiplayCancel());
            Assert.Equal([0], player.Self.Races.Select(race => race.SlotIndex));
        },
        ["monsters know the grade of a race"] = player =>
        {
            (player.Info.Exp, Seasons.Of(player.Self).Grade) = (3000, 2);
            player.Ask<LocalResponse.MultiplayStart>("Multi/multiplay-start", new MultiplayStart());
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = player.Self.Run!.ChapterInfo!.CurrentStageID, ChapterID = player.Self.Run.ChapterInfo.Id });
            Assert.Equal(2, player.Self.Battle!.Setup.RaceGrade);
        },
        ["a race keeps what its run is"] = player =>
        {
            (player.Info.Exp, Seasons.Of(player.Self).Grade, player.Self.Season!.Exp) = (3000, 2, 60);
            var race = player.Ask<LocalResponse.MultiplayStart>("Multi/multiplay-start", new MultiplayStart { SlotIndex = 2 }).MultiplayGameInfo;
            var run = player.Self.Run!;
            var (row, rift) = (Seasons.Running(player.Self)!, Table.Get<TableCommonRiftInfo>().Get(2)!);
            Assert.Equal((2, 2, row.MatchingCount), (race.SlotIndex, run.MultiplaySlotIndex, race.Players.Count));
            Assert.Equal((player.Self.Now.AddSeconds(row.MatchingTime), run.ChapterStartTime, run.ChapterStartTime.AddSeconds(rift.PlayTime)), (run.ChapterStartTime, race.InGameInfo!.StartTime, race.InGameInfo.EndTime));
            Assert.InRange(race.Players.Where(racer => racer.IsClear).Select(racer => racer.PlayTime).Append(rift.PlayTime).Average(), rift.PlayTime / 4, rift.PlayTime);
            var kept = race.InGameInfo;
            Assert.Equal(Define.GameStateType.Playing, kept.GameStateType);
            Assert.Equal((run.GameId, run.GameId, run.UserId, run.GameType, run.SeasonExp), (race.GameId, kept.GameId, kept.UserId, kept.GameType, kept.SeasonExp));
            Assert.Equal((player.Self.Season.SeasonId, 2, 60), (kept.SeasonId, kept.SeasonGrade, kept.SeasonExp));
            player.Self.Now = run.ChapterStartTime.AddSeconds(42);
            run.StageClearSecs[1] = 30;
            var end = player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            Assert.Equal((42, player.Self.Season!.Grade, player.Self.Season.Point), (end.MultiplayEndSec, end.MultiplayGrade, end.MultiplayPoint));
            kept = player.Self.Races[0].InGameInfo!;
            Assert.Equal((Define.GameStateType.Completed, Define.ChapterClearType.GAME_OVER, 42, 30, end.ScoreInfo.Sum()), (kept.GameStateType, kept.ClearType, kept.ClearTimeSec, kept.StageClearSecs[1], kept.TotalScore));
        },
        ["a door is free when its race is over"] = player =>
        {
            player.Info.Exp = 3000;
            player.Ask<LocalResponse.MultiplayStart>("Multi/multiplay-start", new MultiplayStart());
            player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            Assert.Equal(ResultCode.Success, player.Try("Multi/multiplay-start", new MultiplayStart()));
            Assert.Single(player.Self.Races);
        },
        ["some racers arrive and some fall, none after the time"] = _ =>
        {
            var racers = Racers.Match([], 20, grade: 1, stages: 10, limit: 600, new Dice());
            Assert.Equal([false, true], racers.Select(racer => racer.IsClear).Distinct().Order());
            Assert.All(racers, racer =>
            {
                Assert.Equal(racer.IsClear ? Define.HistoryStateType.ChapterClear : Define.HistoryStateType.GameOver, racer.PlayHistories[^1].StateType);
                Assert.Equal(racer.PlayHistories.Select(past => past.ElapsedTime).Order(), racer.PlayHistories.Select(past => past.ElapsedTime));
                Assert.True(racer.PlayTime <= 600);
            });
        },
        ["in a higher grade more racers arrive, and sooner"] = _ =>
        {
            // How many of a hundred arrive, and the share of the time that the quickest, the middle one and the slowest of them need.
            foreach (var (grade, expected) in new[] { (1, new[] { 48, 43, 65, 89 }), (10, [75, 30, 46, 64]) })
            {
                var dice = new Dice { Seed = 1 };
                var racers = Enumerable.Range(0, 1000).SelectMany(_ => Racers.Match([], 8, grade, stages: 10, limit: 1000, dice)).ToList();
                var times = racers.Where(racer => racer.IsClear).Select(racer => racer.PlayTime / 10).Order().ToList();
                Assert.All(expected.Zip([times.Count / 80, times[times.Count / 50], times[times.Count / 2], times[times.Count * 49 / 50]]), share => Assert.InRange(share.Second, share.First - 2, share.First + 2));
                Assert.Equal(Enumerable.Range(2, 9), racers.Where(racer => !racer.IsClear).Select(racer => racer.PlayHistories.Count).Distinct().Order());
            }
            Assert.DoesNotContain(Racers.Match([], 40, grade: 1, stages: 1, limit: 1000, new Dice { Seed = 1 }), racer => racer is { IsClear: true, PlayTime: 1000 });
        },
        ["the others of a league gather points, in a higher one more"] = player =>
        {
            var season = Seasons.Running(player.Self)!;
            IEnumerable<long> Points(int tier) => new[] { 0, 1, 10 }.Select(days =>
            {
                player.Self.Now = season.SeasonStartTime.AddDays(3 + days);
                var others = Racers.League(player.Self, new() { SeasonId = season.Id, Tier = tier, Group = 1, GroupTime = season.SeasonStartTime.AddDays(3) }).FindAll(entry => entry.UserId < 0);
                Assert.All(others, entry => Assert.InRange(entry.Grade, 1, 10));
                return others.Sum(entry => (long)entry.GameScore / 100) / 29;
            });
            Assert.Equal([3, 5, 20], Points(6));   // in hundreds
            Assert.Equal([9, 14, 51], Points(1));
        },
        ["half of the racers at most are known here, each time others"] = _ =>
        {
            var met = Enumerable.Range(0, 20).Select(seed => Racers.Match([.. Enumerable.Range(1, 10).Select(id => new MultiplayUser { UserId = id })], 8, grade: 1, stages: 10, limit: 600, new Dice { Seed = (ulong)seed })).ToList();
            Assert.All(met, racers => Assert.Equal((8, 4), (racers.Count, racers.Count(racer => racer.UserId > 0))));
            Assert.Equal(10, met.SelectMany(racers => racers).Where(racer => racer.UserId > 0).DistinctBy(racer => racer.UserId).Count());
            Assert.True(met.DistinctBy(racers => racers.FindIndex(racer => racer.UserId > 0)).Count() > 2);   // in no order
        },
        ["a league shows those who are in it"] = player =>
        {
            Player Other(int id, int season, int tier, int group) => new() { Info = new() { UserId = id, NickName = $"other{id}" }, Season = new() { SeasonId = season, Tier = tier, Group = group, Grade = 7, GameScore = 77 } };
            var season = Seasons.Of(player.Self);
            Assert.Empty(player.Ask<LocalResponse.MultiplayRanking>("Multi/multiplay-ranking", new MultiplayRanking()).Rankings);   // no race yet
            (season.Tier, season.Group, season.Grade, season.GameScore) = (5, 2, 3, 33);
            player.Self.Others = _ => [Other(2, season.SeasonId, 5, 2), Other(3, season.SeasonId, 4, 2), Other(4, season.SeasonId, 5, 1), Other(5, season.SeasonId - 1, 5, 2)];
            var league = player.Ask<LocalResponse.MultiplayRanking>("Multi/multiplay-ranking", new MultiplayRanking()).Rankings;
            Assert.Equal([(2, "other2", 7, 77), (1, player.Info.NickName, 3, 33)], league.Where(entry => entry.UserId > 0).Select(entry => (entry.UserId, entry.Nickname, entry.Grade, entry.GameScore)));
            Assert.Equal(30, league.Count);
        },
        ["who is met again wears the same clothes"] = player =>
        {
            var met = Enumerable.Range(0, 5).SelectMany(seed => Racers.Match([], 8, grade: 1, stages: 10, limit: 600, new Dice { Seed = (ulong)seed })).Select(racer => (racer.Nickname, Skin: racer.CharacterSkinId));
            var league = Racers.League(player.Self, new() { SeasonId = 1, Tier = 6, Group = 1 }).Where(entry => entry.UserId < 0).Select(entry => (entry.Nickname, Skin: entry.SkinId));
            Assert.All(met.Concat(league).Distinct().GroupBy(who => who.Nickname), one => Assert.Single(one));
        },
        ["the best league stays the best"] = player =>
        {
            player.Info.Exp = 3000;
            (Seasons.Of(player.Self).Tier, player.Self.Season!.Group) = (5, 1);
            Assert.Equal([5, 2, 5], new[] { 0, 2, 6 }.Select(best =>   // 0 for none, and 1 is the highest
            {
                player.Self.BestTier = best;
                player.Ask<LocalResponse.MultiplayStart>("Multi/multiplay-start", new MultiplayStart());
                player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
                return player.Self.BestTier;
            }));
        },

        // ---- a run ----
        ["a day's gifts begin with their first purchase"] = player =>
        {
            var product = Table.Get<TablePurchaseEventClearReward>().GetRows()[0].Id;
            Assert.Equal([true, false, false], new[] { product, product, "another" }.Select(bought => LiveEvents.Bought(player.Self, bought)));
            Assert.Single(player.Self.Events);
        },
        ["who gives up before the first victory has earned nothing"] = player =>
        {
            player.Enter(StageType.Shelter);
            var end = player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            Assert.Equal((0, 0), (end.Reward.RewardList.Count, end.ScoreInfo[(int)Define.ScoreInfoEnum.REMAIN_HP]));
        },
        ["a festival is entered so many times a day"] = player =>
        {
            player.Info.Exp = 10_000;
            player.Info.ClearChapterList = [.. Table.Get<TableChapterCommon>().GetRows().Where(row => row.ChapterState == ChapterType.Single).Select(row => new ChapterClearInfo { Id = row.Id, isClear = true })];
            var festival = Table.Get<TableChapterCommon>().GetRows().Find(row => row is { ChapterState: ChapterType.Event, PlayCount: > 0 } && row.IsOpen(player.Info, 0, 0, _ => 0, player.Self.Now))!;
            ResultCode Enter()
            {
                player.Info.Stamina = 60;
                var entered = player.Try("outgame/eventmode-start", new EventModeStart { ChapterID = festival.Id });
                if (entered == ResultCode.Success) player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
                return entered;
            }
            for (int i = 0; i < festival.PlayCount; i++) Assert.Equal(ResultCode.Success, Enter());
            Assert.Equal([ResultCode.NotAllowChapterId, ResultCode.Success], Days(player, [0, 1], Enter));
        },
        ["a worse run leaves the best score"] = player =>
        {
            player.Enter(StageType.Shelter);
            player.Info.ClearChapterList[^1].Score = 99_999;
            player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            Assert.Equal(99_999, player.Info.ClearChapterList[^1].Score);
        },
        ["each kind of chapter has its own door"] = player => Assert.Equal([ResultCode.NotAllowChapterId, ResultCode.NotAllowChapterId, ResultCode.Success], new (string, RequestHeader)[]
        {
            ("outgame/singleplay-start", new SingleplayStart { ChapterID = 101 }), ("outgame/eventmode-start", new EventModeStart { ChapterID = 1 }), ("outgame/singleplay-start", new SingleplayStart { ChapterID = 1 }),
        }.Select(door => player.Try(door.Item1, door.Item2))),
        ["a result that was missed is shown, and not given again"] = player =>
        {
            Assert.All(new[] { true, false }, isWon =>
            {
                player.Enter(StageType.EnemyBoss);
                player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
                if (isWon) player.Ask<LocalResponse.ClearChapter>("cheat/clear-stage", new CheatClearStage());
                else player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
                player.Ask<LocalResponse.GameStart>("outgame/start", new GameStart());
                var told = isWon ? player.Ask<LocalResponse.ClearChapter>("outgame/move-lobby", new MoveLobby()).Reward : player.Ask<LocalResponse.GameOver>("outgame/move-lobby", new MoveLobby()).Reward;
                Assert.Equal((null, 0), (told.Currency, told.ItemList!.Count));
            });
        },
        ["a run begins with what its chapter gives"] = player =>
        {
            var chapter = Table.Get<TableChapterCommon>().GetData(1)!;
            var options = chapter.ChapterOptionInfo;
            chapter.ChapterOptionInfo = "시작뱃지:5\n카드보상스킵횟수:4\n물음표블록총굴림횟수:3\n자판기다시뽑기횟수:2\n쉼터요리제거횟수:1\n공격력스탯감소:100";
            player.Ask<LocalResponse.SingleplayStart>("outgame/singleplay-start", new SingleplayStart { ChapterID = 1 });
            chapter.ChapterOptionInfo = options;
            var run = player.Self.Run!;
            Assert.Equal((5, 4, 3, 2, 1), (run.IngameBadge, run.CardRewardSkipCount, run.RandomBlockChangeCount, run.FoodRetryCount, run.RestAreaRemoveCookCount));
            Assert.Equal((run.MaxHP, run.UserDeckList.Count, player.Self.Now), (run.CurHP, run.LastDeckIndex, run.ChapterStartTime));
            var level = run.Character.GetLevelSetting()!;
            Assert.Equal(level.GetFullHp(run.GetStatValue(player.Info, EquipmentBasicStatusType.Health)), run.MaxHP);
            Assert.True(run.RestartCount > 0 && run.MaxHP > level.Hp);
        },
        ["a battle takes the run along and brings it home"] = player =>
        {
            var chapter = Table.Get<TableChapterCommon>().GetData(1)!;
            var options = chapter.ChapterOptionInfo;
            chapter.ChapterOptionInfo += "\n몬스터체력증가:5\n몬스터공격력증가:6\n공격력제한:3\n방어력제한:2\n운제한:1";
            player.Info.GetCurrentCharacter()!.Level = 10;
            player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0].EquipmentIndex = player.Info.EquipmentSlotList.Find(slot => slot.EquipmentSeqId != 0)!.EquipmentSeqId;
            var run = player.Enter(StageType.EnemyNormal);
            chapter.ChapterOptionInfo = options;
            (run.CurHP, run.IngameBadge) = (11, 33);
            run.AddSnack("rice_ball1");
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            var battle = player.Self.Battle!;
            Assert.Equal(["RaceGrade"], typeof(BattleSetup).GetProperties().Where(member => member.GetValue(battle.Setup) is 0 or 0L or 0UL or false or System.Collections.ICollection { Count: 0 }).Select(member => member.Name));   // it is no race
            Assert.Equal((11, run.MaxHP, 33, 1), (battle.Player.Hp, battle.Player.MaxHp, battle.Badges, battle.Snacks.Count));
            Assert.Equal(player.Info.GetSlotUserEquipments(EquipmentType.Weapon)[0].Seq, battle.Setup.Equipment[(int)EquipmentType.Weapon]!.Seq);
            Assert.Equal((1, 3, 2, 1, 5, 6), (battle.Setup.ChapterId, battle.Setup.Attack, battle.Setup.Defence, battle.Setup.Luck, battle.Setup.MonsterHpPercent, battle.Setup.MonsterAttackPercent));

            (battle.Player.Hp, battle.Player.MaxHp, battle.Badges, battle.Snacks, battle.Monsters) = (7, 70, 44, [], []);
            player.Ask<LocalResponse.ClearStageIngame>("battle/reconnect-battle", new ReconnectBattle());
            Assert.Equal((7, 70, 44, 0), (run.CurHP, run.MaxHP, run.IngameBadge, run.UserInstanceBuffList.Count));
        },
        ["what the hero deals counts, and not what he suffers"] = player =>
        {
            player.Enter(StageType.EnemyNormal);
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            var hero = player.Self.Battle!.Player;
            for (var turn = 1; hero.Hp == hero.MaxHp && turn < 10; turn++)
            {
                player.Try("battle/give-turn", new GiveTurn());
                player.Try("battle/turn-end", new TurnEnd());
            }
            Assert.Equal((true, 0), (hero.Hp < hero.MaxHp, player.Self.DamageDealt));
            player.Try("battle/give-turn", new GiveTurn());
            int Left() => player.Self.Battle!.Monsters.Sum(monster => monster.Hp);
            int before = Left();
            foreach (var card in player.Self.Battle!.Hand.ToList().Where(card => Table.Get<TableSkill>().GetData(card.SkillId)!.skillType == SkillType.Attack).Take(1))
                player.Try("battle/use-skillcard", new UseSkillCard { skillCardIndex = card.InstanceId, targetPivot = player.Self.Battle.Monsters[0].Index });
            Assert.Equal((true, before - Left()), (Left() < before, player.Self.DamageDealt));
        },
        ["who struck the last blow is remembered"] = player =>
        {
            player.Enter(StageType.EnemyNormal);
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            var monsters = player.Self.Battle!.Monsters.ConvertAll(monster => monster.MonsterId);
            for (var turn = 1; player.Self.Battle is { } battle && turn < 10; turn++)
            {
                player.Try("battle/give-turn", new GiveTurn());
                battle.Player.Hp = 1;
                player.Try("battle/turn-end", new TurnEnd());
            }
            var past = player.Self.History[^1];
            Assert.Contains(past.BeatenBy, monsters);
            Assert.True(past.LastBlow > 0 && past.BeatenByBuff == BuffId.None);
        },
        ["no card is offered that the hero has not learned"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            var closed = run.Character.GetDeckList().FindAll(entry => !entry.IsUnlocked(run.Character, player.Info)).ConvertAll(entry => entry.CardId);
            Assert.NotEmpty(closed);
            closed.AddRange(Table.Get<TableSkill>().GetRows().ConvertAll(card => card.EnchantID));   // those are made, not found
            for (int sheet = 0; sheet < 5; sheet++) Assert.Empty(Offers.Cards(run, player.Info, sheet, int.MaxValue, player.Self.Dice).Intersect(closed));
        },
        ["the badges of a victory come along, once, and who took a card pays nothing"] = player => Assert.Equal([(17, 3), (10, 3), (8, 2)], new[] { (false, true), (true, true), (true, false) }.Select(taken =>
        {
            player.Try("outgame/game-over", new GameOver());
            var run = player.Enter(StageType.EnemyNormal);
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            player.Ask<LocalResponse.ClearStageIngame>("cheat/clear-stage", new CheatClearStage());
            (run.IngameBadge, run.RewBadge, run.CardRewardSkipCount, run.ChapterOptionInfo[ChapterOptionInfoType.CardRewardSkipPrice]) = (10, 7, 3, 2);
            (run.ReceiveRewBadge, run.ReceiveRewCard) = taken;
            player.Ask<LocalResponse.ClearStageComplete>("ingame/clear-stage-ingame", new ClearStageIngame());
            return ((int)run.IngameBadge, run.CardRewardSkipCount);
        })),
        ["a story is left when it is chosen or paid for"] = player =>
        {
            player.Enter(StageType.Event);
            player.Info.Cash = 1000;
            var leave = new ClearStageOutgame();
            Assert.Equal([ResultCode.InvalidStageType, ResultCode.Success, ResultCode.Success, ResultCode.InvalidStageType],
                new[] { player.Try("outgame/clear-stage-out-game", leave), player.Pay("ad_run_skip"), player.Try("outgame/clear-stage-out-game", leave), player.Try("outgame/clear-stage-out-game", leave) });
        },
        ["nothing is taken before the victory, nor is the battle left"] = player =>
        {
            player.Enter(StageType.EnemyNormal).RewBadge = 5;
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            Assert.Equal([ResultCode.InvalidUserState, ResultCode.InvalidUserState], new[] { player.Try("ingame/reward-badge", new RewardBadge()), player.Try("ingame/clear-stage-ingame", new ClearStageIngame()) });
        },
        ["each chapter has its own boss, and is as long as its night"] = player =>
        {
            player.Info.Exp = 10_000;
            var chapters = Table.Get<TableChapterCommon>().GetRows().FindAll(row => row.ChapterState is ChapterType.Single or ChapterType.Tutorial);
            player.Info.ClearChapterList = [.. chapters.Select(row => new ChapterClearInfo { Id = row.Id, isClear = true })];
            Dictionary<int, int> lengths = [];
            foreach (var chapter in chapters)
            {
                player.Info.Stamina = 60;
                player.Ask<LocalResponse.SingleplayStart>("outgame/singleplay-start", new SingleplayStart { ChapterID = chapter.Id });
                var road = player.Self.Run!.ChapterInfo!.StageList;
                Assert.Equal((chapter.Id, chapter.Boss), (chapter.Id, road[^1].Monsters[2]));
                if (chapter.ChapterGroup == 1) lengths[chapter.NightmareGrade] = road.Count;
                player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            }
            Assert.Equal([7, 10, 12], lengths.OrderBy(night => night.Key).Take(3).Select(night => night.Value));
        },
        ["a victory is left for nothing when no card stays behind"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            player.Ask<LocalResponse.ClearStageIngame>("cheat/clear-stage", new CheatClearStage());
            (run.IngameBadge, run.RewBadge, run.CardRewardSkipCount, run.RewCardList) = (0, 0, 0, []);
            Assert.Equal(ResultCode.Success, player.Try("ingame/clear-stage-ingame", new ClearStageIngame()));
        },
        ["only a better run is a new record"] = player => Assert.Equal([true, false, true], new[] { 1, 1, 2 }.Select(hit =>
        {
            player.Enter(StageType.Shelter).ScoreInfo[(int)Define.ScoreInfoEnum.MAX_DAMAGE] = hit;
            return player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver()).isHighScore;
        })),
        ["a story's card is taken once, though two may be"] = player =>
        {
            var run = player.Enter(StageType.Event);
            run.EventParams[StageEventType.GainCard] = [.. new object[] { 2, run.UserDeckList[0].SkillId, run.UserDeckList[^1].SkillId }.Select(value => JsonSerializer.SerializeToElement(value))];
            Assert.Equal([ResultCode.AlreadyReward, ResultCode.AlreadyReward, ResultCode.Success, ResultCode.AlreadyReward, ResultCode.Success],
                new[] { -1, 2, 0, 0, 1 }.Select(card => player.Try("ingame/event-gain-card", new EventGainCard { selectIndex = card })));
        },
        ["no story comes twice on a road, and those heard last come last"] = player =>
        {
            var place = new Encounter(0, 1, [], [], [], [], ["well", "door", "scales", "queue"]);
            List<UserStage> road = [];
            for (int id = 1; id <= 5; id++) road.Add(ChapterMap.Fill(new() { Id = id, Type = StageType.Event }, place, player.Self.Dice, road, ["door", "queue"]));
            Assert.Equal(["well", "scales"], road.Take(2).Select(stage => stage.EventId).OrderDescending());
            Assert.Equal(["door", "queue"], road.Skip(2).Take(2).Select(stage => stage.EventId));
            player.Enter(StageType.Event).CurrentStage().EventId = "queue";
            player.Self.StoriesTold = ["queue", "door"];
            player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            Assert.Equal(["door", "queue"], player.Self.StoriesTold);
        },
        ["a choice that asks for health needs it"] = player =>
        {
            var run = player.Enter(StageType.Event);
            (run.CurrentStage().EventId, run.CurHP) = ("scales", run.MaxHP / 10);
            var choice = new EventButtonSelect { stageId = run.CurrentStage().Id, selectIndex = 0 };
            Assert.Equal(ResultCode.StageError, player.Try("ingame/event-button-select", new EventButtonSelect { stageId = choice.stageId + 1, selectIndex = 1 }));   // another stage's
            run = player.Self.Run!;
            Assert.Equal(ResultCode.StageError, player.Try("ingame/event-button-select", choice));
            player.Self.Run!.CurHP = run.MaxHP;
            Assert.Equal(ResultCode.Success, player.Try("ingame/event-button-select", choice));
        },
        ["a first-aid kit heals for good"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            player.Ask<LocalResponse.ClearStageIngame>("cheat/clear-stage", new CheatClearStage());
            (run.RewMedicalKit, run.CurHP, player.Self.Battle!.Player.Hp) = (Table.Get<TableMedicalKitSetting>().GetRows()[0].Id, 1, 1);
            var healed = player.Ask<LocalResponse.RewardMedicalKit>("ingame/reward-medical-kit", new RewardMedicalKit()).TotalHp;
            Assert.True(healed > 1);
            Assert.Equal((healed, healed), (run.CurHP, player.Self.Battle.Player.Hp));   // who starts the game again is told the battle's
        },
        ["the badges of a victory are the run's and the battle's"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            player.Ask<LocalResponse.ClearStageIngame>("cheat/clear-stage", new CheatClearStage());
            (run.IngameBadge, run.RewBadge) = (10, 7);
            player.Ask<LocalResponse.RewardBadge>("ingame/reward-badge", new RewardBadge());
            Assert.Equal((17, 17), (run.IngameBadge, player.Self.Battle!.Badges));
        },
        ["a run counts for missions and gives points"] = player =>
        {
            Assert.Equal("Play 1", player.Count(() => player.Enter(StageType.EnemyNormal)));
            var run = player.Self.Run!;
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            player.Self.Now = run.ChapterStartTime.AddSeconds(40);
            (player.Self.DamageDealt, player.Self.Battle!.StrongestHit, player.Self.Battle.UnhurtTurns, player.Self.Battle.Defeated) = (50, 20, 2, 3);
            player.Self.Battle.Monsters.Clear();
            Assert.Equal("StageClear 1, Kill 3, StackedDamage 50, MaximumDamage 20", player.Count(() =>
                player.Ask<LocalResponse.ClearStageIngame>("battle/reconnect-battle", new ReconnectBattle())));
            Assert.Equal((0, 40), (player.Self.DamageDealt, run.StageClearSecs[1]));

            Assert.Equal("MaximumScore 30, StackedScore 30", player.Count(() => player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver())));   // 20 and two turns of 5
        },
        ["a stage without a battle is passed, too"] = player =>
        {
            player.Enter(StageType.Shelter);
            player.Self.Now += TimeSpan.FromSeconds(50);
            Assert.Equal("StageClear 1", player.Count(() => player.Ask<LocalResponse.ClearStageOutgame>("outgame/clear-stage-out-game", new ClearStageOutgame())));
            Assert.Equal((50, 2), (player.Self.Run!.StageClearSecs[1], player.Self.Run.ChapterInfo!.CurrentStageID));
        },
        ["what is found, worn and improved counts for missions"] = player =>
        {
            var pieces = new[] { "lamp_pole", "whetstone", "comet_sabre" }.Select(id => player.Get(ITEM_TYPE_EQUIPMENT, id).EquipmentList![0]).ToList();
            player.Info.Gold = 10_000;
            player.Info.UpdateEquipmentSlotList(EquipmentType.Weapon, 0, 0);
            Assert.Equal("EquipSet 1", player.Count(() => player.Ask<LocalResponse.EquipmentSet>("equipment/seton", new EquipmentSet { SlotType = EquipmentType.Weapon, SeqId = pieces[0].Seq })));
            Assert.Equal("EquipReinforce 1", player.Count(() => player.Ask<LocalResponse.EquipmentReinforce>("equipment/reinforce", new EquipmentReinforce { EquipmentIndex = pieces[0].Seq, MaterialEquipments = [pieces[1].Seq] })));
            Assert.Equal("EquipRecycle 1", player.Count(() => player.Ask<LocalResponse.EquipmentRecycle>("equipment/recycle", new EquipmentRecycle { MaterialEquipments = [new() { itemType = ITEM_TYPE_EQUIPMENT, itemId = pieces[2].EquipmentId, itemValue = 1, SeqId = pieces[2].Seq }] })));
            player.Info.Cash = 10_000;
            Assert.Equal("ShopBuy 1", player.Count(() => player.Ask<LocalResponse.ShopGacha>("shop/gacha", new ShopGacha { TableId = "100", GachaId = "treasure_1" })));
            Assert.Equal("ShopBuy 1", player.Count(() => player.Ask<LocalResponse.ShopBuy>("shop/buy", new ShopBuy { ShopId = "배틀패스" })));
            Assert.Equal("NickNameChange 1", player.Count(() => player.Try("outgame/nickname-update", new NicknameUpdate { Nickname = "counted" })));
            player.Enter(StageType.EnemyBoss);
            Assert.Equal("SnackGain 1, CardGain 1", player.Count(() => _ = (player.Self.GainCard("soot"), player.Self.GainSnack("rice_ball1"))));
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = player.Self.Run!.ChapterInfo!.CurrentStageID, ChapterID = 1 });
            Assert.Contains("ChapterClear 1", player.Count(() => player.Ask<LocalResponse.ClearChapter>("cheat/clear-stage", new CheatClearStage())));
        },
        ["a battle reckons with the numbers of the tables"] = _ =>
        {
            var (numbers, none) = (BattleNumbers.FromTables(), new BattleNumbers());
            Assert.All(typeof(BattleNumbers).GetProperties(), number => Assert.NotEqual(number.GetValue(none), number.GetValue(numbers)));
            Assert.Equal([true, false], new[] { BuffId.Weak, BuffId.Defence }.Select(buff => numbers.IsBad(buff, 1)));
        },
        ["a night's rest heals as much as is said before"] = player =>
        {
            var run = player.Enter(StageType.Shelter);
            run.CurHP = 1;
            Assert.Equal(1 + run.GetRestHeal(player.Info), player.Ask<LocalResponse.ShopRecovery>("ingame/shop-recovery", new ShopRecovery()).SetHp);
        },
        ["who was left alone in a battle has won it"] = player =>
        {
            player.Enter(StageType.EnemyNormal);
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            player.Ask<LocalResponse.GiveTurn>("battle/give-turn", new GiveTurn());
            player.Self.Battle!.Monsters.Clear();
            Assert.NotEmpty(player.Ask<LocalResponse.ClearStageIngame>("battle/reconnect-battle", new ReconnectBattle()).RewardList);
            Assert.Equal(ResultCode.Success, player.Try("ingame/reward-badge", new RewardBadge()));
        },
        ["only the last fifty runs are remembered"] = player =>
        {
            player.Self.History = [.. Enumerable.Range(0, 50).Select(id => new GameHistoryInfo { GameId = id })];
            player.Enter(StageType.Shelter);
            player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            Assert.Equal((1L, 50), (player.Self.History[0].GameId, player.Self.History.Count));
        },
        ["only the strong leave room in the deck, and never for a piece's card"] = player =>
        {
            Assert.Equal([false, true], new[] { StageType.EnemyNormal, StageType.EnemyElite }.Select(kind =>
            {
                player.Enter(kind);
                player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
                player.Ask<LocalResponse.ClearStageIngame>("cheat/clear-stage", new CheatClearStage());
                var isOffered = player.Self.Run!.RewRemoveCard;
                if (kind == StageType.EnemyNormal) player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
                return isOffered;
            }));
            var card = player.Self.Run!.UserDeckList[0];
            card.SkillId = Table.Get<TableSkill>().GetRows().Find(row => row.EquipmentID == "lamp_pole")!.Id;
            Assert.Equal(ResultCode.InvalidUserSkillCard, player.Try("ingame/reward-remove-card", new RewardRemoveCard { selectSkillCardInstanceID = card.InstanceId }));
        },
        ["a past run shows the gems that were worn"] = player =>
        {
            var pieces = new[] { "lamp_pole", "lamp_pole" }.Select(id => player.Get(ITEM_TYPE_EQUIPMENT, id).EquipmentList![0].Seq).ToArray();
            player.Info.UserItemList.AddRange(new[] { 0, pieces[0], pieces[1] }.Select((piece, i) => new UserItem { Seq = 900 + i, ItemType = ITEM_TYPE_GEM, ItemId = "amber_1", Count = 1, EquipmentIndex = piece }));
            player.Info.UpdateEquipmentSlotList(EquipmentType.Weapon, 0, pieces[1]);
            player.Enter(StageType.Shelter);
            player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            Assert.Equal([902L], player.Self.History[^1].GemList.Select(gem => gem.Seq));
        },
        ["a past run tells all that it was"] = player =>
        {
            var piece = player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole").EquipmentList![0].Seq;
            player.Info.UpdateEquipmentSlotList(EquipmentType.Weapon, 0, piece);
            player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0].EquipmentIndex = piece;
            player.Enter(StageType.EnemyBoss).AddSnack("rice_ball1");
            player.Self.Now += TimeSpan.FromMinutes(1);
            var run = player.Self.Run!;
            run.ChapterInfo!.CurrentStageID = 2;
            player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
            var past = player.Self.History[^1];
            Assert.Equal((1, 2, StageType.EnemyNormal, run.ChapterInfo.StageList.Count, 60), (past.ChapterId, past.StageId, past.StageType, past.StageCount, past.PlayTime));
            Assert.Equal(["BeatenBy", "BeatenByBuff", "LastBlow", "Place", "Racers"],   // nobody struck, and it was no race
                typeof(GameHistoryInfo).GetProperties().Where(member => member.GetValue(past) is 0 or 0L or "" or BuffId.None or System.Collections.ICollection { Count: 0 }).Select(member => member.Name));
            Assert.Equal(PlayerStats.Four.Select(stat => run.GetStatValue(player.Info, stat)), [past.AtkValue, past.DefValue, past.HPStatValue, past.LuckValue]);
        },
        ["feats are told to all"] = player =>
        {
            string Told(Action deed)
            {
                player.Self.News.Clear();
                deed();
                return string.Join(", ", player.Self.News.Select(feat => MessageJson.Write(feat).Replace(player.Info.NickName, "me")).Select(text => text[1..text.IndexOf(",\"Id\"", StringComparison.Ordinal)]));
            }
            (player.Info.Exp, player.Info.Stamina) = (10_000, 60);
            Assert.Equal("", Told(() => player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole")));
            Assert.Equal("\"Nickname\":\"me\",\"EquipmentId\":\"sun_spear\"", Told(() => player.Get(ITEM_TYPE_EQUIPMENT, "sun_spear")));
            var (piece, second) = (player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole").EquipmentList![0], player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole").EquipmentList![0]);
            player.Get(ITEM_TYPE_TOKEN, "polish");
            new Ledger(player.Self).Give("타입:토큰,아이디:polish,수량:9");
            Assert.Equal("\"Nickname\":\"me\",\"EquipmentId\":\"lamp_pole\",\"TranscendenceValue\":1", Told(() =>
                player.Ask<LocalResponse.EquipmentTranscendence>("equipment/transcendence", new EquipmentTranscendence { TargetEquipmentIndex = piece.Seq, MaterialEquipment = second.Seq, MaterialItemCount = 5 })));
            (Seasons.Of(player.Self).Grade, player.Self.Season!.Point) = (4, 2);
            Assert.Equal("\"Nickname\":\"me\",\"Grade\":5", Told(() => Win(() => player.Ask<LocalResponse.MultiplayStart>("Multi/multiplay-start", new MultiplayStart()))));
            player.Info.ClearChapterList = [.. Table.Get<TableChapterCommon>().GetRows().Where(row => row.ChapterState == ChapterType.Single).Select(row => new ChapterClearInfo { Id = row.Id, isClear = true })];
            var festival = Table.Get<TableChapterCommon>().GetRows().Find(row => row.ChapterState == ChapterType.Event && row.IsOpen(player.Info, 0, 0, _ => 0, player.Self.Now))!;
            Assert.Equal($"\"Nickname\":\"me\",\"ChapterId\":{festival.Id}", Told(() => Win(() => player.Ask<LocalResponse.EventModeStart>("outgame/eventmode-start", new EventModeStart { ChapterID = festival.Id }))));

            void Win(Action begin)
            {
                begin();
                var map = player.Ask<LocalResponse.CheatDirectBoss>("cheat/direct-boss", new CheatDirectBoss()).InGameInfo.ChapterInfo!;
                player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = map.CurrentStageID, ChapterID = map.Id });
                player.Ask<LocalResponse.ClearChapter>("cheat/clear-stage", new CheatClearStage());
            }
        },
        ["only the first battle of all shows each card"] = player =>
        {
            player.Info.ClearChapterList = [new() { Id = 1, isClear = true }];
            Assert.Equal([true, false, false], new[] { (1, 0), (1, 1), (2, 0) }.Select(where =>
            {
                player.Ask<LocalResponse.SingleplayStart>("outgame/singleplay-start", new SingleplayStart { ChapterID = where.Item1 });
                if (where.Item2 > 0) player.Self.FinishStage();
                player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1 + where.Item2, ChapterID = where.Item1 });
                bool shows = player.Self.Battle!.Setup.ShowsEachCard;
                player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
                return shows;
            }));
        },
        ["another stage costs badges"] = player =>
        {
            var run = player.Enter(StageType.Shelter);
            run.ChapterInfo!.CurrentStageID = 2;
            (run.ChapterInfo.RandomBlockList, run.RandomBlockChangeCount, run.IngameBadge, run.ChapterOptionInfo[ChapterOptionInfoType.RandomStageRerollPrice]) = ([2], 1, 7, 7);
            run.CurrentStage().EventId = "here";
            var others = run.ChapterInfo.StageList.Where(stage => stage.EventId != "here").ToList();
            var drawn = player.Ask<LocalResponse.StageReroll>("ingame/stage-reroll", new StageReroll { StageId = 2 });
            Assert.Equal((0, 2), (drawn.RemainBadge, drawn.userStage.Id));
            Assert.Equal([others[0], drawn.userStage, .. others.Skip(1)], run.ChapterInfo.StageList);
        },
        ["a road goes on without what an update took away"] = player =>
        {
            var run = player.Enter(StageType.Event);
            var (here, next) = (run.ChapterInfo!.StageList[0], run.ChapterInfo.StageList[1]);
            (here.EventId, next.Monsters[2], run.UserDeckList[0].SkillId, run.FoodGachaId) = ("gone", "gone", "gone", "gone");
            run.AddSnack("gone");
            player.Ask<LocalResponse.MoveChapter>("outgame/move-chapter", new MoveChapter());
            Assert.DoesNotContain("\"gone\"", JsonSerializer.Serialize(run, MessageJson.Options));
            Assert.True(here.EventId.Length > 0 && next.Monsters.Count > 0);
        },
        ["a battle goes on without what an update took away"] = player =>
        {
            player.Enter(StageType.EnemyNormal);
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            player.Ask<LocalResponse.GiveTurn>("battle/give-turn", new GiveTurn());
            player.Self.Battle!.Hand[0].SkillId = "gone";
            player.Ask<LocalResponse.ReconnectBattle>("battle/reconnect-battle", new ReconnectBattle());
            player.Self.Battle.Monsters.ForEach(monster => monster.MonsterId = "gone");
            player.Ask<LocalResponse.ClearStageIngame>("battle/reconnect-battle", new ReconnectBattle());
            player.Ask<LocalResponse.ClearStageIngame>("battle/reconnect-battle", new ReconnectBattle());   // its rewards wait
        },
        ["a battle begins again for a price"] = player =>
        {
            player.Enter(StageType.EnemyNormal);
            player.Info.Cash = 1000;
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            Assert.Equal(ResultCode.CannotRewardWithoutAd, player.Try("ingame/retry-battle", new RetryBattle()));
            Assert.Equal("ad_run_retry", player.Ask<LocalResponse.AdReward>("ad/use-currency-adreward", new UseCurrencyAdReward { AdId = "ad_run_retry" }).ChangeAdInfo.AdId);
            Assert.Equal(AdRewardType.InGame_BattleRestart, player.Ask<LocalResponse.RequestIngameInfo>("outgame/request-ingameinfo", new BattleStart()).ingameInfo!.PaidOffer);   // also after a new start
            (player.Self.Battle!.Player.Hp, player.Self.Battle.Badges) = (1, 999);
            Assert.Equal(ResultCode.Success, player.Try("ingame/retry-battle", new RetryBattle()));
            Assert.Equal((player.Self.Run!.CurHP, player.Self.Run.IngameBadge), (player.Self.Battle!.Player.Hp, player.Self.Battle.Badges));
            player.Self.Run.RestartCount = 1;
            Assert.Equal(ResultCode.CannotRewardWithoutAd, player.Try("ingame/retry-battle", new RetryBattle()));   // each time for its own
        },
        ["an equipment card is lent once"] = player =>
        {
            var row = Table.Get<TableEquipment>().GetRows().Find(row => row.SkillCardId is not ("" or "-1") && row.Season < 0)!;
            long piece = player.Get(ITEM_TYPE_EQUIPMENT, row.Id).EquipmentList![0].Seq;
            player.Info.UpdateEquipmentSlotList(row.Type, 0, piece);
            var run = player.Enter(StageType.EnemyElite);
            Assert.Contains(piece, run.EquipmentCardGet!);
            player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
            player.Ask<LocalResponse.ClearStageIngame>("cheat/clear-stage", new CheatClearStage());
            player.Ask<LocalResponse.RewardEquipmentCard>("ingame/reward-equipment-card", new RewardEquipmentCard { SeqId = piece });
            Assert.DoesNotContain(piece, run.EquipmentCardGet!);
        },
        ["an offer of a run takes its own price"] = player =>
        {
            var offer = Table.Get<TableIngameAdSetting>().GetRows().Find(row => row.AdId == "ad_run_rest")!;
            (string price, offer.NeedItem, player.Info.Cash, player.Info.PaidCash) = (offer.NeedItem, "타입:캐시,아이디:0,수량:7", 10, 0);
            player.Enter(StageType.Shelter);
            Assert.Equal([ResultCode.NotFoundAdData, ResultCode.Success], new[] { "ad_run_badges", "ad_run_rest" }.Select(player.Pay));   // the badges are not for sale
            offer.NeedItem = price;
            Assert.Equal(3, player.Info.Cash);
        },
        ["who plays, and what is worn, stays until the run has ended"] = player =>
        {
            player.Enter(StageType.Shelter);
            foreach (var (path, request) in new (string, RequestHeader)[]
            {
                ("equipment/seton", new EquipmentSet()), ("equipment/setoff", new EquipmentSet()), ("equipment/recycle", new EquipmentRecycle()), ("equipment/reinforce", new EquipmentReinforce()),
                ("equipment/transcendence", new EquipmentTranscendence()), ("equipment/socket-increase", new EquipmentSocketIncrease()), ("equipment/seton-gem", new EquipmentSetOnGem()), ("equipment/setoff-gem", new EquipmentSetOffGem()),
                ("character/change-character", new ChangeCharacter()), ("character/character-levelup", new CharacterLevelUp()), ("mission/character/complete", new CharacterMissionComplete()),
                ("outgame/singleplay-start", new SingleplayStart()),
            }) Assert.Equal((path, ResultCode.InvalidUserState), (path, player.Try(path, request)));
        },
        ["a piece is worn at a place of its kind"] = player =>
        {
            ResultCode Wear(string id, EquipmentType type) => player.Try("equipment/seton", new EquipmentSet { SlotType = type, SeqId = player.Get(ITEM_TYPE_EQUIPMENT, id).EquipmentList![0].Seq });
            Assert.Equal([ResultCode.NotEquipableSlot, ResultCode.NotEquipableSlot, ResultCode.Success], [Wear("lamp_pole", EquipmentType.Armor), Wear("whetstone", EquipmentType.Weapon), Wear("lamp_pole", EquipmentType.Weapon)]);
        },
        ["a stage makes one offer"] = player => Assert.All(new[] { (StageType.Shelter, "ad_rest", "ad_run_rest"), (StageType.Cook, "ad_truck", "ad_run_truck"), (StageType.Event, "ad_skip", "ad_run_skip") }, offer =>
        {
            var row = Table.Get<TableIngameAdSetting>().GetData(offer.Item2)!;
            player.Try("outgame/game-over", new GameOver());
            player.Enter(offer.Item1);
            (int before, row.SingleCount, player.Info.Cash) = (row.SingleCount, 5, 1000);
            var paid = new[] { player.Pay(offer.Item3), player.Pay(offer.Item3) };
            row.SingleCount = before;
            Assert.Equal([ResultCode.Success, ResultCode.NotAllowedWatchIngameAdAnymore], paid);
        }),
        ["a victory gives what it shows, and shows what its chapter says"] = player =>
        {
            var chapter = Table.Get<TableChapterCommon>().GetData(1)!;
            (string rewards, chapter.RewardInfo) = (chapter.RewardInfo, "일반전투: 뱃지(500);카드(3)\n엘리트전투: 뱃지(700);카드(2);버프(2)");
            player.Info.GetCurrentCharacter()!.Level = 15;   // with some luck
            long lamp = player.Get(ITEM_TYPE_EQUIPMENT, "lamp_pole").EquipmentList![0].Seq;
            Assert.Equal(["500 Badge Card", "700 Badge Card EquipmentCard InstanceBuff", "700 Badge Card InstanceBuff RemoveCard", "700 Badge"],
                new[] { (StageType.EnemyNormal, lamp), (StageType.EnemyElite, lamp), (StageType.EnemyElite, 0), (StageType.EnemyBoss, lamp) }.Select(where =>
            {
                var (kind, worn) = where;
                player.Info.EquipmentSlotList = [new() { Type = EquipmentType.Weapon, EquipmentSeqId = worn }];
                var run = player.Enter(kind);
                player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = 1, ChapterID = 1 });
                var shown = player.Ask<LocalResponse.ClearStageIngame>("cheat/clear-stage", new CheatClearStage()).RewardList;
                long badges = shown[RewardTypes.Badge][0].GetInt64();
                if (kind != StageType.EnemyBoss)
                {
                    Assert.Equal(run.IngameBadge + badges, player.Ask<LocalResponse.RewardBadge>("ingame/reward-badge", new RewardBadge()).TotalIngameBadge);
                    Assert.Equal(3, shown[RewardTypes.Card].Count);
                    Assert.Equal(shown[RewardTypes.Card][2].GetString(), player.Ask<LocalResponse.RewardSkillCard>("ingame/reward-skill-card", new RewardSkillCard { selectSkillCardIndex = 2 }).SkillUserInfo.SkillId);
                    if (shown.TryGetValue(RewardTypes.InstanceBuff, out var snack)) Assert.Equal(snack[0].GetString(), player.Ask<LocalResponse.RewardInstanceBuff>("ingame/reward-instance-buff", new RewardInstanceBuff()).UserInstanceBuffInfo.InstanceBuffId);
                    player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver());
                }
                Assert.True(run.GetMoreBadges(player.Info) > 0);
                return $"{badges - run.GetMoreBadges(player.Info)} {string.Join(' ', shown.Keys.Select(key => $"{key}").Order())}";
            }));
            chapter.RewardInfo = rewards;
        },
        ["a card grows likelier on the way, up to its limit"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            var rows = Table.Get<TableCardProb>().GetCharacterMission(1, 3)!;
            var hero = run.Character;
            var open = rows.FindAll(row => hero.GetDeckList().Exists(entry => entry.CardId == row.CardId && entry.IsUnlocked(hero, player.Info)));
            foreach (var row in rows) (row.Default_Prob, row.stage_value, row.Max_Prob) = (0, 0, 9);
            (open[0].Default_Prob, open[0].stage_value) = (3, -1);
            open[2].stage_value = 2;
            (open[1].stage_value, open[1].Max_Prob) = (50, 0);
            Assert.Equal([open[0].CardId, open[2].CardId], new List<int>[] { [], [1, 2, 3] }.Select(passed =>
            {
                run.ChapterInfo!.ClearList = passed;
                return Offers.Cards(run, player.Info, 3, 1, player.Self.Dice)[0];
            }));
        },
        ["a run's offers give what they say"] = player =>
        {
            var run = player.Enter(StageType.Shelter);
            (run.IngameBadge, run.CurHP, run.MaxHP, player.Info.Cash) = (5, 3, 200, 1000);
            foreach (var (id, value) in new[] { ("ad_start", 40), ("ad_rest", 25) }) Table.Get<TableIngameAdSetting>().GetData(id)!.Value = value;
            Assert.Equal([ResultCode.Success, ResultCode.Success], new[] { player.Watch("ad_run_badges"), player.Pay("ad_run_rest") });
            Assert.Equal((45, 53, 50), (run.IngameBadge, run.CurHP, ((LocalResponse.AdReward)player.Answer!).AddValue));
        },
        ["a first-aid kit is found by who needs it, but not always"] = player =>
        {
            var run = player.Enter(StageType.EnemyNormal);
            (run.MaxHP, player.Self.Dice.Seed) = (100, 1);
            Assert.Equal([0, 3], new[] { 60, 59 }.Select(hp => (int)Math.Round(Enumerable.Range(0, 1000).Count(_ =>
            {
                (run.CurHP, run.RewMedicalKit) = (hp, 0);
                StageRewards.Offer(player.Self);
                return run.RewMedicalKit > 0;
            }) / 100.0)));
        },
        ["the food truck cooks again for its own price"] = player =>
        {
            var run = player.Enter(StageType.Cook);
            (run.IngameBadge, run.ChapterOptionInfo[ChapterOptionInfoType.VendingMachineGachaPrice]) = (10, 3);
            player.Ask<LocalResponse.GachaCook>("ingame/gacha-cook", new GachaCook());
            Assert.Equal((10, 7), (run.IngameBadge, player.Ask<LocalResponse.GachaCook>("ingame/gacha-cook", new GachaCook { isRetry = true }).TotalIngameBadge));
        },
        ["no snack is offered to who has its kind"] = player =>
        {
            var run = player.Enter(StageType.Cook);
            List<string> Offered() => Offers.Snacks(run, player.Info, 0, int.MaxValue, player.Self.Dice);
            var snack = run.AddSnack(Offered()[0]).InstanceBuffId;
            Assert.DoesNotContain(snack, Offered());
            Assert.All(Offered(), id => Assert.Equal((BuffType.Buff, 1), Table.Get<TableInstanceBuff>().GetData(id) is var row ? (row!.BuffType, row.Grade) : default));
        },
        ["a snack is thrown away for badges"] = player =>
        {
            var run = player.Enter(StageType.Shelter);
            var snack = run.AddSnack(Table.Get<TableInstanceBuff>().GetRows().Find(row => row.BuffType == BuffType.Buff)!.Id);
            (run.RestAreaRemoveCookCount, run.IngameBadge, run.ChapterOptionInfo[ChapterOptionInfoType.RestRemoveCookPrice]) = (1, 10, 4);
            Assert.Equal(6, player.Ask<LocalResponse.RemoveCook>("ingame/remove-cook", new RemoveCook { selectItemIndex = snack.index }).totalBadge);
            Assert.Empty(run.UserInstanceBuffList);
            (run.RestAreaRemoveCookCount, snack) = (1, run.AddSnack("season_broth1"));
            Assert.Equal(ResultCode.InvalidIngameInfo, player.Try("ingame/remove-cook", new RemoveCook { selectItemIndex = snack.index }));   // the season's stays
        },
        ["a snack lasts as long as its row says"] = player =>
        {
            var run = player.Enter(StageType.Shelter);
            var row = Table.Get<TableInstanceBuff>().GetData("rice_ball1")!;
            var before = (row.Reset, row.Count);
            var snacks = new[] { IBResetType.None, IBResetType.BattleEndDecrease }.Select(reset =>
            {
                (row.Reset, row.Count) = (reset, 3);
                return run.AddSnack(row.Id);
            }).ToList();
            (row.Reset, row.Count) = before;
            Assert.Equal([(3, -1), (3, 3)], snacks.Select(snack => (snack.Count, snack.RemainTurnCount)));
        },
        ["each comfort has its place"] = player => Assert.Equal(["ingame/shop-recovery ingame/remove-cook", "ingame/gacha-cook"], new[] { StageType.Shelter, StageType.Cook }.Select(stage =>
        {
            player.Try("outgame/game-over", new GameOver());
            var run = player.Enter(stage);
            (run.IngameBadge, run.RestAreaRemoveCookCount) = (1000, 1);
            int snack = run.AddSnack("rice_ball1").index;
            return string.Join(' ', new (string Path, RequestHeader Request)[] { ("ingame/shop-recovery", new ShopRecovery()), ("ingame/remove-cook", new RemoveCook { selectItemIndex = snack }), ("ingame/gacha-cook", new GachaCook()) }
                .Where(comfort => player.Try(comfort.Path, comfort.Request) == ResultCode.Success).Select(comfort => comfort.Path));
        })),
        ["what a story takes by chance is not always the first"] = player =>
        {
            var well = Table.Get<TableEventSetting>().GetData("well")!;
            (string button, well.DialogSettingButton1) = (well.DialogSettingButton1, "액션: 카드제거무작위(1)");
            var taken = Enumerable.Range(0, 10).Select(_ =>
            {
                player.Try("outgame/game-over", new GameOver());
                var run = player.Enter(StageType.Event);
                run.CurrentStage().EventId = "well";
                return player.Ask<LocalResponse.EventRemoveCard_Random>("ingame/event-button-select", new EventButtonSelect { stageId = 1, selectIndex = 0 }).removeCardList[0];
            }).ToList();
            well.DialogSettingButton1 = button;
            Assert.True(taken.Distinct().Count() > 1);
        },
        ["a piece's card is not exchanged in a story"] = player =>
        {
            var run = player.Enter(StageType.Event);
            run.EventParams[StageEventType.ChangeCard_Random] = [JsonSerializer.SerializeToElement(1)];
            var card = run.AddCard("hook_and_pull");
            Assert.Equal(ResultCode.InvalidUserSkillCard, player.Try("ingame/event-change-card", new EventChangeCard { selectInstanceID = card.InstanceId }));
        },
    };

    public static TheoryData<string> Names => [.. Rules.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task EachHolds(string rule)
    {
        await Task.Yield();   // the tables are for this test alone
        Rules[rule](server.Create());
    }

    [Fact]
    public void ANameIsFreedByItsOwnerAlone()
    {
        Assert.True(server.Players.TakeName("Keeper", 1));
        server.Players.LeaveName("keeper", 2);
        Assert.False(server.Players.IsNameFree("Keeper", 3));
    }

    [Fact]
    public async Task ARecordingIsMetInItsOwnChapterOnly()
    {
        static ChapterInfo Map(int chapter, int stages) => new() { Id = chapter, StageList = [.. Enumerable.Range(1, stages).Select(id => new UserStage { Id = id })] };
        await server.Players.Use(server.Players.FindOrCreate("test", "recorded", out _), other => other.Races = [new() { InGameInfo = new() { ClearType = Define.ChapterClearType.GAME_OVER, StageClearSecs = { [1] = 5 }, ChapterInfo = Map(5, 10) } }]);
        var player = server.Create().Self;
        Assert.Equal([1, 0, 0], new[] { Map(5, 10), Map(6, 10), Map(5, 9) }.Select(map => server.Players.Recordings(map, player).Count));
    }

    /// <summary>When nobody does a feat, the ticker remembers one of a player, or hears one from the road.</summary>
    [Fact]
    public async Task TheTickerTellsOneLineAtATime()
    {
        foreach (var other in new[] { "ticker1", "ticker2", "ticker3" }) await server.Players.Use(server.Players.FindOrCreate("test", other, out _), player => (player.Info.NickName, player.Season) = (other, new() { Grade = 5, Point = 2 }));
        var player = server.Create();
        var told = Enumerable.Range(0, 199).Select(_ =>
        {
            player.Self.Now += TimeSpan.FromMinutes(1);
            return Lobby.Ticker.Now(player.Self, server.Players).ToList();
        }).ToList();
        Assert.Equal(100, told.Count(lines => lines.Count == 1));
        var grades = told.SelectMany(lines => lines).OfType<LocalResponse.MegaphoneSeasonGrade>().ToList();
        Assert.All(grades.Where(line => line.Nickname.StartsWith("ticker")), line => Assert.Equal(5, line.Grade));
        Assert.Contains(grades, line => line.Nickname.StartsWith("ticker"));
    }

    private static IEnumerable<T> Days<T>(Somebody player, int[] days, Func<T> look)
    {
        var start = player.Self.Now;
        foreach (var day in days)
        {
            player.Self.Now = start.AddDays(day);
            yield return look();
        }
    }
}

/// <summary>The endpoints alone, with the game's tables and a few numbers that are easier told apart.</summary>
public sealed class RuleServer(TestServer server) : IAsyncLifetime
{
    private readonly TableSet _tables = new() { Folder = Path.Combine(server.Content, "tables") };
    private readonly GameContent _content = new(server.Content);
    private NewPlayer _newPlayer = null!;
    private GameApi _api = null!;
    private RequestLog _log = null!;

    public PlayerStore Players { get; private set; } = null!;

    public async ValueTask InitializeAsync()
    {
        await _tables.LoadAll();
        _newPlayer = new(_content, taught: true);
        foreach (var level in _tables.Get<TableBattlePassReward>().GetRows()) level.Price = level.Level;
        var cards = _tables.Get<TableSkill>();
        foreach (var card in cards.GetRows()) if (cards.GetData(card.EnchantID, false) is { } better) better.Cost = card.Cost + 1;
        _tables.Get<TableRankPromoteMission>().Add([.. Enum.GetValues<StatisticType>().Select(goal => new RankPromoteMissionData { Id = $"{goal}", Goal = goal })]);
        var (folder, clock) = (Path.Combine(server.Data, "rules"), new ServerClock(server.Options.Time));
        _log = new(Path.Combine(folder, "server.log"), clock);
        Players = new(folder, _newPlayer, clock);
        _api = new(Players, clock, _log, broker: null);
        GameEndpoints.Register(_api, Players, _content, server.Options);
    }

    public ValueTask DisposeAsync()
    {
        _log.Dispose();
        return default;
    }

    public Somebody Create()
    {
        Table.Use(_tables);
        return new(_api, _newPlayer.Create(1, new(2026, 12, 15, 12, 0, 0, DateTimeKind.Utc)));
    }
}

/// <summary>Changes by what is asked, and by nothing that was refused.</summary>
public sealed class Somebody(GameApi api, Player player)
{
    public Player Self { get; private set; } = player;
    public UserInfo Info => Self.Info;
    /// <summary>What was said when something was last tried with success.</summary>
    public ResponseHeader? Answer { get; private set; }

    public T Ask<T>(string path, RequestHeader request, string id = "") where T : ResponseHeader
    {
        var answer = Answered(path, request, id);
        return (answer is CommonResponse all ? all.responseList : [answer]).OfType<T>().Single();
    }

    public ResultCode Try(string path, RequestHeader request, string id = "")
    {
        var before = JsonSerializer.Serialize(Self, MessageJson.Options);
        try { return (Answer = Answered(path, request, id)).ResultCode; }
        catch (Refusal refusal)
        {
            var now = Self.Now;
            Self = JsonSerializer.Deserialize<Player>(before, MessageJson.Options)!;
            Self.Now = now;
            return refusal.Code;
        }
    }

    /// <summary>Whatever was asked, the player stands where the records say: a client that starts again is led there.</summary>
    private ResponseHeader Answered(string path, RequestHeader request, string id)
    {
        var answer = api.Ask(Self, path, request, id);
        Assert.Equal(Self.Run == null ? Define.UserState.IsLobby : Self.Battle == null ? Define.UserState.IsChapter : Define.UserState.IsBattle, Info.State);
        return answer;
    }

    /// <summary>Takes what an ad offers for its price.</summary>
    public ResultCode Pay(string ad) => Try("ad/use-currency-adreward", new UseCurrencyAdReward { AdId = ad });

    /// <summary>Sees a video to its end, which takes a moment.</summary>
    public ResultCode Watch(string ad)
    {
        Self.Now += TimeSpan.FromSeconds(30);
        return Try("ad/start/{id}", new StartAd(), ad) is var begun and not ResultCode.Success ? begun : Try("ad/reward/{id}", new AdReward(), ad);
    }

    public ItemResult Get(Define.ITEM_TYPE type, string id) => new Ledger(Self).Give([new() { itemType = type, itemId = id, itemValue = 1 }]).Result;

    public UserMission Mission(string id) => MissionRules.Refresh(Self).Find(mission => mission.Case == id)!;

    /// <summary>What the deed counts for in missions.</summary>
    public string Count(Action deed)
    {
        Self.RankMissions = [.. Enum.GetValues<StatisticType>().Select(goal => new UserMission { Case = $"{goal}" })];
        deed();
        return string.Join(", ", Self.RankMissions.Where(mission => mission.UpdateTime != null).Select(mission => $"{mission.Case} {mission.Progress}"));
    }

    /// <summary>Whether the last letter is in the box.</summary>
    public string Newest() => Ask<LocalResponse.UserMailList>("mail/get", new GetMail { LastSeq = Self.LastMail - 1 }).MailList.Count > 0 ? "there" : "gone";

    /// <summary>Sets out, and stands on a stage of that kind.</summary>
    public InGameInfo Enter(StageType stage)
    {
        Ask<LocalResponse.SingleplayStart>("outgame/singleplay-start", new SingleplayStart { ChapterID = 1 });
        Ask<LocalResponse.ChangeStage>("cheat/change-stage", new ChangetStage { StageType = stage });
        return Self.NeedRun();
    }
}

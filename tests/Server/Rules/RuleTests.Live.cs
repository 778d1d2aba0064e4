/*
 * Checks the time-bound rules of the server by playing one player through them, with the clock
 * moved by hand instead of waiting. An entry pairs a sentence with an action on a Somebody, whose
 * Self carries the clock, the letters and the progress that the rules read and write. A case sets
 * up state directly, then either calls a rule class or sends a request through Ask, which returns
 * an answer, or Try, which returns a result code. Days repeats a look at given day offsets, and
 * Count reports what missions counted during an action. Some cases also change table rows and set
 * them again afterwards, because Table is reached statically and not through the player.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Live;
using Vantor.Server.Race;
using Vantor.Server.Run;
using Vantor.Server.Service;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Server.Tests;

/// <summary>Letters, the pass, missions, festivals and offers: what comes and goes with the days.</summary>
public sealed partial class RuleTests
{
    /// <summary>
    /// The key is the rule in words and the value proves it. Entries are written through the
    /// indexer, so a second entry with the same sentence would replace the first without an error,
    /// and one case would no longer run.
    /// </summary>
    private static readonly Dictionary<string, Action<Somebody>> Live = new()
    {
        // ---- letters ----
        ["a letter lies for 30 days"] = player =>
        {
            List<ItemForm> gift = [new() { itemType = ITEM_TYPE_GOLD, itemId = "0", itemValue = 5 }];
            // The same span has to hold for a letter with nothing in it and for one with gold, so
            // both lists go through the same check.
            Assert.All(new List<ItemForm>[] { [], gift }, gifts =>
            {
                Mailbox.Write(player.Self, [], gifts);
                // Offsets count from the writing: the letter is still there at day 29 and gone at
                // day 30, so the end itself no longer belongs to its life.
                Assert.Equal("there there gone", string.Join(' ', Days(player, [0, 29, 30], () => player.Newest())));
            });
        },
        ["an emptied letter that waited for ever lies for 30 more days"] = player =>
        {
            // Deliver, called without a number of days, leaves a letter that is still there after
            // 300 days, unlike the 30 days that Write gives.
            Mailbox.Deliver(player.Self, "text", []);
            Assert.Equal("there there", string.Join(' ', Days(player, [0, 300], () => player.Newest())));
            // Emptying is what starts the term here, even though the letter holds no gifts. The
            // look that follows therefore counts its 29 and 30 days from this moment, not from the
            // delivery.
            Assert.Equal(ResultCode.Success, player.Try("mail/reward", new MailIdList { MailIds = [player.Self.LastMail] }));
            Assert.Equal("there there gone", string.Join(' ', Days(player, [0, 29, 30], () => player.Newest())));
        },
        ["a letter can't be emptied after its last day"] = player =>
        {
            // The clock is moved by exactly the two days that the letter was given, so the case
            // tests the boundary: at the end itself the letter already counts as expired.
            Mailbox.Write(player.Self, [], [], days: 2);
            player.Self.Now += TimeSpan.FromDays(2);
            Assert.Equal(ResultCode.ExpiredMail, player.Try("mail/reward", new MailIdList { MailIds = [player.Self.LastMail] }));
        },
        ["no letter has the number of one that is gone"] = player =>
        {
            Mailbox.Write(player.Self, [], [], days: 1);
            var had = player.Self.LastMail;
            player.Self.Now += TimeSpan.FromDays(60);
            // Asking for the list after 60 days gives the server the occasion to drop the one-day
            // letter. Were the next number taken from the letters still held, the new letter could
            // get the old number again, and a client that already knows that number could miss it.
            player.Ask<LocalResponse.UserMailList>(new GetMail());
            Mailbox.Write(player.Self, [], []);
            Assert.Single(player.Ask<LocalResponse.UserMailList>(new GetMail { LastSeq = had }).MailList);
        },
        ["what is left behind grows in one letter until it is read"] = player =>
        {
            // Leaves gold behind once. The calls with 1 and 2 must end up as one reward of 3 in
            // one letter, not as two letters or two rewards.
            void Leave(int gold) => Mailbox.DeliverLeft(player.Self, [new() { itemType = ITEM_TYPE_GOLD, itemId = "0", itemValue = gold }]);
            Leave(1);
            Leave(2);
            // Who knows the letter as it was is told how it has grown.
            var grown = Assert.Single(player.Ask<LocalResponse.UserMailList>(new GetMail { LastSeq = player.Self.LastMail }).MailList);
            Assert.Equal(3, Assert.Single(grown.Rewards).itemValue);
            // Reading closes the letter to further growth, so the 4 that follow go into a new one,
            // whose number is LastMail. Both have to be emptied to get 3 + 4 = 7, while the letter
            // that was read still shows 3.
            player.Try("mail/read", new MailIdList { MailIds = [grown.Seq] });
            Leave(4);
            var before = player.Info.Gold;
            Assert.Equal(ResultCode.Success, player.Try("mail/reward", new MailIdList { MailIds = [grown.Seq, player.Self.LastMail] }));
            Assert.Equal((3, 7), (grown.Rewards[0].itemValue, player.Info.Gold - before));
        },

        ["letters and boxes are emptied as long as the bag has a place"] = player =>
        {
            // A piece of equipment takes a place of its own in the bag, so the count is also the
            // number of places needed.
            ItemForm Pieces(int count) => new() { itemType = ITEM_TYPE_EQUIPMENT, itemId = "brass_poker", itemValue = count };
            var first = player.Self.LastMail + 1;
            for (var i = 0; i < 3; i++) Mailbox.Write(player.Self, [], [Pieces(2)]);
            Mailbox.Write(player.Self, [], [new() { itemType = ITEM_TYPE_GOLD, itemId = "0", itemValue = 5 }]);
            // Fills the bag to a known rest. The filling leaves 4 places beside the pieces, and
            // the two baskets share one of them, which makes 3.
            new Ledger(player.Self).Give(
                [
                    new() { itemType = ITEM_TYPE_RANDOMBOX, itemId = "picnic_basket", itemValue = 2 },
                    Pieces(player.Info.GetRealMaxSlotCount() - player.Info.GetUsingCurSlotCount() - 4),
                ]);
            // A letter is accepted while at least one place is free, even if it holds more than
            // fits. From 3 free places the first letter leaves 1, the second goes one over, and
            // the third is refused. The fourth holds gold and passes, so a refused letter doesn't
            // stop those after it.
            var letters = new MailIdList { MailIds = [first, first + 1, first + 2, first + 3] };
            // Three places are free: two letters with two pieces each fill them, and gold needs none.
            Assert.Equal(
                [first, first + 1, first + 3],
                player.Ask<LocalResponse.MailReward>("mail/reward", letters).MailList.Select(mail => mail.Seq));
            // Asked for alone, the letter that was passed over gives an error instead of an answer
            // with an empty list.
            Assert.Equal(ResultCode.ItemError, player.Try("mail/reward", new MailIdList { MailIds = [first + 2] }));
            // A box follows the same rule as a letter: with no place free it can't be opened.
            Assert.Equal(ResultCode.ItemError, player.Try(new UseItem { Type = ITEM_TYPE_RANDOMBOX, ItemId = "picnic_basket", Value = 2 }));
        },

        ["of a box one thing is chosen"] = player =>
        {
            player.Get(ITEM_TYPE_SELECTBOX, "starter_choice");
            var things = Table.Get<TableSelectBox>().GetDatas("starter_choice").ConvertAll(thing => thing.SelectID);
            // Four wrong choices: nothing, two different things, the same thing twice and a thing
            // that the box doesn't have. The doubled one matters because a check on distinct names
            // alone would take it for a single choice.
            foreach (var chosen in new List<string>[] { [], [.. things.Take(2)], [things[0], things[0]], ["gone"] })
            {
                var open = new UseItem { Type = ITEM_TYPE_SELECTBOX, ItemId = "starter_choice", Value = 1, SelectedList = chosen };
                // Just the refusal is checked, not its code, so the four wrong choices may be
                // refused for different reasons.
                Assert.NotEqual(ResultCode.Success, player.Try(open));
            }
        },

        // ---- the pass ----
        ["a skipped level has its own price"] = player =>
        {
            // Current hands out the living pass and not a copy: what is set on it here counts for
            // the requests that follow, and their effect can be read from it.
            var pass = BattlePassRules.Current(player.Self)!;
            (pass.Level, pass.Exp, player.Info.Cash) = (7, 3, 1000);
            player.Ask<LocalResponse.BattlePassSkip>(new BattlePassSkip { Level = 8 });
            // The step from 7 to 8 costs 8 of the 1000, and the 3 points already gathered within
            // the level are carried over.
            Assert.Equal((1000 - 8, 3), (player.Info.Cash, pass.Exp));
            // Starts one below the last level, so that one skip succeeds. Since pass.Level has
            // then risen, the same expression in the next request names a level beyond the end.
            pass.Level = PassLevels.Of(pass)!.Last.Level - 1;
            Assert.Equal(ResultCode.Success, player.Try(new BattlePassSkip { Level = pass.Level + 1 }));   // then none is left to skip
            Assert.Equal(ResultCode.InvalidBattlePassLevelCondition, player.Try(new BattlePassSkip { Level = pass.Level + 1 }));
        },
        ["only the pass for ever is for ever"] = player =>
        {
            player.Info.Cash = 100_000;
            // The order matters: the ordinary pass is bought first and must leave the mark unset,
            // then the lasting one sets it. In reverse order the first answer would already be
            // true.
            Assert.Equal([false, true], new[] { "배틀패스", "영구배틀패스" }.Select(pass =>
            {
                player.Ask<LocalResponse.ShopBuy>("shop/buy", new ShopBuy { ShopId = pass });
                return player.Info.BattlePassForever;
            }));
            // Read after both purchases, so the refused third one is proved to cost nothing.
            long left = player.Info.Cash;
            Assert.Equal(
                (ResultCode.AlreadyBattlePassForeverBuy, left),
                (player.Try("shop/buy", new ShopBuy { ShopId = "영구배틀패스" }), player.Info.Cash));
        },
        ["a pass for ever is paid in each season"] = player =>
        {
            BattlePassRules.Buy(player.Self, isForever: true);
            Assert.True(player.Info.BattlePass!.IsPaid);
            // A month later Current gives the pass of another season. It has to start at level 1
            // and yet be paid, without a second purchase.
            player.Self.Now = player.Self.Now.AddMonths(1);
            Assert.True(BattlePassRules.Current(player.Self) is { IsPaid: true, Level: 1 });
        },
        ["a late buyer begins at the level of the day"] = player =>
        {
            // The boost is read before the purchase, because buying is what lifts the pass to that
            // level and those points.
            var boost = BattlePassRules.Current(player.Self)!.GetBoost(player.Self.Now);
            BattlePassRules.Buy(player.Self, isForever: false);
            Assert.Equal(boost, (player.Info.BattlePass!.Level, player.Info.BattlePass.Exp));
            // A missing boost would make this comparison false, so the line also proves that the
            // case starts late enough in the season for the rule to show at all.
            Assert.True(boost?.Level > 1);
        },
        ["the gift behind the pass comes as often as the season says"] = player =>
        {
            var pass = BattlePassRules.Current(player.Self)!;
            var levels = PassLevels.Of(pass)!;
            (pass.Level, pass.DailyAddExp) = (levels.Last.Level, -1_000_000);
            // Marks the last level and all but one of the repeated gifts as taken, so exactly one
            // is left. The strongly negative daily sum set just before keeps the daily limit from
            // cutting the points that follow.
            pass.PaidRewardedList = [levels.Last.Level, .. Enumerable.Repeat(levels.Repeat.Level, levels.Season.RepeatMax - 1)];
            BattlePassRules.AddExp(player.Self, levels.Repeat.Exp * 3);
            // Three gifts' worth was added while one gift is left, and one gift's worth is kept.
            Assert.Equal(levels.Repeat.Exp, pass.Exp);
            // Payment comes after the points were gathered, so points won on an unpaid pass also
            // count towards the gift.
            pass.IsPaid = true;
            // The last level pays its buyers only.
            ResultCode Take(int level, bool isPaid) => player.Try(new BattlePassReward { Level = level, isPaid = isPaid });
            Assert.Equal(ResultCode.InvalidBattlePassLevelCondition, Take(levels.Last.Level, false));
            Assert.Equal(ResultCode.Success, Take(levels.Repeat.Level, true));
            // The first taking used up the points, so the second fails for lack of points and not
            // because of the level.
            Assert.Equal(ResultCode.InvalidBattlePassExpCondition, Take(levels.Repeat.Level, true));
            BattlePassRules.AddExp(player.Self, levels.Repeat.Exp * 3);
            Assert.Equal(0, BattlePassRules.Current(player.Self)!.Exp);   // that was the last one
        },

        ["a level of the pass is full at its number"] = player =>
        {
            var pass = BattlePassRules.Current(player.Self)!;
            // Puts the pass two points short of the level's number. The first point leaves it one
            // short and still at level 1. The second fills it exactly, which is enough for level
            // 2, with nothing carried over.
            pass.Exp = PassLevels.Of(pass)!.All.Find(level => level.Level == pass.Level)!.Exp - 2;
            BattlePassRules.AddExp(player.Self, 1);
            Assert.Equal(1, pass.Level);
            BattlePassRules.AddExp(player.Self, 1);
            Assert.Equal(2, pass.Level);
            Assert.Equal(0, pass.Exp);
        },
        ["a day fills the pass as far as the season says"] = player =>
        {
            var (pass, limit) = (
                BattlePassRules.Current(player.Self)!,
                PassLevels.Of(BattlePassRules.Current(player.Self)!)!.Season.DailyLimit);
            // With a limit of 100 the sums would be 99, then 100 because just one point still
            // fits, then 100 again, and 99 on the next day, when the daily sum starts anew.
            Assert.Equal([limit - 1, limit, limit, limit - 1], Days(player, [0, 0, 0, 1], () =>
            {
                BattlePassRules.AddExp(player.Self, limit - 1);
                return pass.DailyAddExp;
            }));
            // Adds the points spent on finished levels to those in the present one. One full day
            // and one day short by a point make limit * 2 - 1, so what went over the limit is not
            // hidden in the pass.
            Assert.Equal(
                limit * 2 - 1,
                pass.Exp + PassLevels.Of(pass)!.All.Where(level => level.Level < pass.Level).Sum(level => level.Exp));

            // Nobody is told of more than the day still took.
            var told = new Ledger(player.Self).Give($"타입:배틀패스경험치,아이디:0,수량:{limit}").Result.RewardList;
            // The second day had already taken limit - 1, so of the limit given here one point
            // fits, and the answer must name that 1.
            Assert.Equal(1, told.Single().itemValue);
        },

        // ---- days ----
        ["a mission ends with its event"] = player =>
            Assert.All(
                MissionRules.Refresh(player.Self),
                mission => Assert.True(mission.ExpireTime <= Table.Get<TableMission>().GetData(mission.Case)!.EndTime)),
        ["a mission that was not open yet leaves nothing behind"] = player =>
        {
            // The mission is made to open at level 2 for this case, and its old level is kept so
            // that it can be put back.
            var row = Table.Get<TableMission>().GetData("daily_login")!;
            (int level, row.UnlockUserLevel) = (row.UnlockUserLevel, 2);
            // The first round counts a login while the mission is still closed, the second one
            // when it is open. A day later the refresh turns a finished but unclaimed mission into
            // a letter, so the number of such letters goes from 0 to 1. ToList makes both rounds
            // run here, before the row is put back.
            var letters = new[] { 0, 100 }.Select(exp =>   // levels 1 and 2
            {
                player.Info.Exp = exp;
                MissionRules.Count(player.Self, StatisticType.Login);
                if (exp == 0) Assert.Equal(ResultCode.LowerThanUnlockLevel, player.Try(new MissionComplete { MissionId = "daily_login" }));
                player.Self.Now += TimeSpan.FromDays(1);
                MissionRules.Refresh(player.Self);
                return player.Self.Mail.Count(mail => mail.Messages is [{ Content: "우편_남은보상" }]);
            }).ToList();
            // Put back before the check, so that a failing check doesn't leave the changed level
            // in the table.
            row.UnlockUserLevel = level;
            Assert.Equal([0, 1], letters);
        },
        ["a mission goes on from step to step"] = player =>
        {
            // Of 20, 60 and 100.
            MissionRules.Count(player.Self, StatisticType.MissionComplete, 60, category: MissionCategoryType.DailyPoint);
            Assert.Equal(
                [ResultCode.Success, ResultCode.Success, ResultCode.CannotCompleteMission],
                new[] { 1, 2, 3 }.Select(_ => player.Try(new MissionComplete { MissionId = "daily_point" })));
            // Completing a step takes nothing off the count. The 60 points meet the steps of 20
            // and 60 but not 100, and 40 more bring the same count to 100.
            MissionRules.Count(player.Self, StatisticType.MissionComplete, 40, category: MissionCategoryType.DailyPoint);
            Assert.Equal(ResultCode.Success, player.Try(new MissionComplete { MissionId = "daily_point" }));
        },
        ["a new month comes also to who stays in the lobby"] = player =>
        {
            player.Ask<LocalResponse.GameStart>(new GameStart());
            player.Self.Now = player.Self.Now.AddMonths(1);
            // The game is not started again after the month has turned, so the daily check alone
            // has to bring the new pass and the new missions.
            Assert.Equal(ResultCode.Success, player.Try(new CheckDaily()));
            var told = ((CommonResponse)player.Answer!).responseList;
            var pass = told.OfType<LocalResponse.BattlePassRefresh>().Single().BattlePass!;
            Assert.InRange(player.Self.Now, PassLevels.Of(pass)!.Season.PassStartTime, PassLevels.Of(pass)!.Season.PassEndTime);
            // The new day's login is already counted, although the player never left.
            Assert.Equal(1, told.OfType<LocalResponse.Missions>().First().Data.Find(mission => mission.Case == "daily_login")!.Progress);
        },
        ["each day of a bought event brings its own gift"] = player =>
        {
            player.Info.Exp = 10_000;
            var gifts = Table.Get<TablePurchaseEventClearReward>().GetData("first_lunchbox")!.Rewards.ToList();
            LiveEvents.TryBegin(player.Self, "first_lunchbox");
            // The day of the beginning counts as the first, so one day less than there are gifts
            // opens the last. The requests then hand them out one by one in the order of the
            // table.
            player.Self.Now += TimeSpan.FromDays(gifts.Count - 1);   // and nothing is lost by coming late
            foreach (var gift in gifts)
            {
                var take = new RewardPurchaseGameEvent { GameEventId = "first_lunchbox" };
                var given = player.Ask<LocalResponse.RewardPurchaseGameEvent>(take).ItemResult.RewardList[0];
                var promised = DslUtil.ParseItemForm(gift)[0];
                Assert.Equal((promised.itemId, promised.itemValue), (given.itemId, given.itemValue));
            }
        },
        ["a lesson is given once"] = player =>
        {
            player.Info.TutorialList = [];
            // The repeated "3" must neither fail nor be listed twice, and the list keeps the order
            // in which the lessons were done.
            foreach (var lesson in new[] { "3", "3", "12" })
                player.Ask<LocalResponse.TutorialClear>(new TutorialClear { TutorialId = lesson });
            Assert.Equal(["3", "12"], player.Info.TutorialList.Select(lesson => lesson.Id));
        },
        ["a week's missions give points to the week"] = player =>
        {
            MissionRules.Count(player.Self, StatisticType.ChapterClear, 5);
            player.Ask<LocalResponse.MissionComplete>(new MissionComplete { MissionId = "weekly_chapter" });
            // Completing the weekly mission pays 30 points, which may go to the week's sum and
            // must leave the day's at 0.
            Assert.Equal((30, 0), (player.Mission("weekly_point").Progress, player.Mission("daily_point").Progress));
        },
        ["a day counts once, however often one comes"] = player =>
        {
            Assert.Equal([1, 1, 2], Days(player, [0, 0, 1], () =>
            {
                player.Ask<LocalResponse.GameStart>(new GameStart());
                // The mission's name carries the year and month of the player's clock, so it is
                // put together anew at each look.
                return player.Mission($"lamps_login_{player.Self.Now:yyyyMM}").Progress;
            }));
        },
        ["only what the server can't see is told by the client"] = player =>
            Assert.Equal([ResultCode.Success, ResultCode.Success, ResultCode.InvalidMissionGoal],
            new[] { StatisticType.EnterUI, StatisticType.SnsShare, StatisticType.Kill }.Select(what =>
            {
                var code = ResultCode.Fail;
                // The code is caught inside the counted action, so the answer and its effect are
                // seen together: an accepted kind counts 1, a refused one must count nothing.
                string counted = player.Count(() => code = player.Try(new MissionProcess { StatisticType = what }));
                Assert.Equal(code == ResultCode.Success ? $"{what} 1" : "", counted);
                return code;
            })),
        ["each deed fills the pass by its own row"] = player =>
        {
            // Adds up the table's points for the given deeds, so the expected sums follow the
            // table if its numbers change.
            static int Of(params BattlePassScoreType[] deeds) => deeds.Sum(Table.Get<TableBattlePassScore>().GetBattlePassScoreData);
            var pass = BattlePassRules.Current(player.Self)!;
            (player.Info.Exp, Seasons.Of(player.Self).Point) = (10_000, 1);
            // Plays one battle to its win and returns the pass points it brought. The daily sum is
            // set to 0 first, so that the result belongs to this battle alone, and stamina is
            // refilled so that the next start isn't refused.
            int Win(bool isRace, bool isLast)
            {
                (pass.DailyAddExp, player.Info.Stamina) = (0, 60);
                if (isRace) player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart());
                else player.Enter(StageType.EnemyNormal);
                if (isLast) player.Ask<LocalResponse.CheatDirectBoss>(new CheatDirectBoss());
                player.BeginBattle();
                player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
                // A win before the last stage leaves the run open, so it is ended here to let the
                // next battle begin.
                if (!isLast) player.Ask<LocalResponse.GameOver>(new GameOver());
                return (int)pass.DailyAddExp;
            }
            // The order of the four battles matters. The two races are won in the same way, but
            // the second also pays for a rise in grade, because the season points of the first add
            // to the single point set at the start.
            Assert.Equal(
            [
                Of(BattlePassScoreType.SIngleStageClear), Of(BattlePassScoreType.SIngleStageClear, BattlePassScoreType.SIngleChapterClear),
                Of(BattlePassScoreType.MultiStageClear, BattlePassScoreType.MultiChapterClear), Of(
                    BattlePassScoreType.MultiStageClear,
                    BattlePassScoreType.MultiChapterClear,
                    BattlePassScoreType.MultiGradeUp),
            ], new[] { Win(false, false), Win(false, true), Win(true, true), Win(true, true) });
        },
        ["what is done several times a day counts each time, and is told with the answer"] = player =>
        {
            Assert.Equal([1, 2, 3], Enumerable.Range(0, 3).Select(_ =>
            {
                var told = player.Ask<LocalResponse.Missions>(new SingleplayStart { ChapterID = 1 }).Data;
                // Ends the run so that the next round can start one on the same day.
                player.Ask<LocalResponse.GameOver>(new GameOver());
                return told.Find(mission => mission.Case == "daily_play")!.Progress;
            }));
        },
        ["who has missed no day has none to make up for"] = player =>
        {
            // Starts on the first of a month, where a progress of 1 leaves no day missed. The
            // second day brings 2 and is refused as well. At offset 3 the progress is 3 on the
            // fourth day, so one day was missed and can be made up.
            player.Self.Now = new(2027, 1, 1, 9, 0, 0, DateTimeKind.Utc);
            Assert.Equal(["1 refused", "2 refused", "3 made up"], Days(player, [0, 1, 3], () =>
            {
                // The left side is evaluated first, so Current brings the sheet up to the day
                // before its progress is read. Setting the gift count to that progress means that
                // no gift is left waiting.
                Attendance.Current(player.Self)!.RewardCount = player.Self.Attendance!.Progress;
                var day = player.Self.Attendance.Progress;
                try { Attendance.MakeUpDay(player.Self); } catch (Refusal) { return $"{day} refused"; }
                return $"{day} made up";
            }));
        },
        ["a full sheet can't be made up for"] = player =>
        {
            // Called for its effect: the sheet has to exist before its numbers are set through
            // player.Self.Attendance.
            Attendance.Current(player.Self);
            // With 6 days filled one can still be made up; with 7 the sheet is full and the rule
            // refuses. No gift is waiting in either round, so the progress alone decides.
            Assert.Equal([true, false], new[] { 6, 7 }.Select(progress =>
            {
                (player.Self.Attendance!.Progress, player.Self.Attendance.RewardCount) = (progress, progress);
                try { Attendance.MakeUpDay(player.Self); } catch (Refusal) { return false; }
                return true;
            }));
        },
        ["a sheet has seven gifts"] = player =>
            Assert.Equal(
                [1, 2, 3, 4, 5, 6, 7, 7, 7],
                Days(player, [0, 1, 2, 3, 4, 5, 6, 7, 8], () => Attendance.Current(player.Self)!.Progress)),
        ["an address that was never confirmed is forgotten"] = player =>
        {
            player.Info.Exp = 1000;
            player.Ask<LocalResponse.EmailSubscribe>(new EmailSubscribe { email = "late@example.org" });
            // Moves the clock to exactly the end of the term, where the address already counts as
            // forgotten.
            player.Self.Now = player.Self.Now.AddSeconds(Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.MAIL_EXPIRE_SECONDS));
            Assert.Empty(player.Ask<LocalResponse.GetGameEvent>(new GetGameEvent()).GameEventInfos);
            player.Info.UserId++;   // it can be somebody else's then
            Assert.Equal(ResultCode.Success, player.Try(new EmailSubscribe { email = "late@example.org" }));
        },

        ["a mission counts a sum, the highest or the lowest"] = player =>
        {
            var rule = Table.Get<TableStatistic>().Get(StatisticType.Play)!;
            var before = rule.UpdateType;
            // Sets the way of counting, then tells of 4, 5 and 3. The three ways give 4 + 5 + 3 =
            // 12, the highest 5, and the lowest 3, which is not held down by the zero from which a
            // count begins.
            string Played(StatisticUpdateType type) => player.Count(() =>
            {
                rule.UpdateType = type;
                foreach (var amount in new[] { 4, 5, 3 }) MissionRules.Count(player.Self, StatisticType.Play, amount);
            });
            Assert.Equal("Play 12", Played(StatisticUpdateType.Stack));
            Assert.Equal("Play 5", Played(StatisticUpdateType.Max));
            Assert.Equal("Play 3", Played(StatisticUpdateType.Min));
            rule.UpdateType = before;
        },
        ["a mission about one thing counts that alone"] = player =>
        {
            // A league mission watches the same goal as this step, so both rows are bound to the
            // one snack. Otherwise the league's would go on counting all three.
            var step = Table.Get<TableMissionStep>().Get("daily_play", 1)!;
            var league = Table.Get<TableRankPromoteMission>().GetData($"{step.Goal}")!;
            step.Identity = league.Identity = "스낵:rice_ball1";
            var counted = player.Count(() =>
            {
                // Just the middle name may count. The last differs from it by its final digit, so
                // a match on the beginning of the name would give 2.
                foreach (var snack in new[] { "chili_skewer1", "rice_ball1", "rice_ball2" })
                    MissionRules.Count(player.Self, step.Goal, 1, ("스낵", snack));
            });
            step.Identity = league.Identity = "";
            Assert.Equal((1, $"{step.Goal} 1"), (player.Mission("daily_play").Progress, counted));
        },
        ["a confirmed address is thanked by letter"] = player =>
        {
            player.Info.Exp = 1000;
            player.Ask<LocalResponse.EmailSubscribe>(new EmailSubscribe { email = "reader@example.org" });
            // One second before the term ends the address is still held, and the request that
            // follows has the letter written.
            player.Self.Now = player.Self.Now.AddSeconds(
                Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.MAIL_EXPIRE_SECONDS) - 1);
            player.Ask<LocalResponse.GetGameEvent>(new GetGameEvent());
            var promised = DslUtil.ParseItemForm(Table.Get<TableEventMailReward>().GetRows()[0].Reward);
            // Asking from one number below the newest brings the thank-you letter first.
            var mail = player.Ask<LocalResponse.UserMailList>(new GetMail { LastSeq = player.Self.LastMail - 1 });
            Assert.Equal(promised[0].itemValue, mail.MailList[0].Rewards[0].itemValue);
            Assert.Equal(ResultCode.MailAlreadyExists, player.Try(new EmailSubscribe { email = "again@example.org" }));
            var letters = player.Self.LastMail;
            player.Ask<LocalResponse.GetGameEvent>(new GetGameEvent());
            Assert.Equal(letters, player.Self.LastMail);   // once
        },

        // ---- offers ----
        ["an offer of the lobby comes once"] = player =>
        {
            player.Info.Cash = 1000;
            // Asking again draws no other gift.
            Assert.Single(
                Enumerable.Range(0, 20)
                    .Select(_ => player.Ask<LocalResponse.SpotAdSetting>(new SpotAdSetting { SpotAdId = 1 }).PickProbId)
                    .Distinct());
            // The first taking uses the offer up, so the second finds none, and the next look no
            // longer asks for a popup.
            Assert.Equal(
                [ResultCode.Success, ResultCode.NotFoundAdSpot],
                [player.Try(new SpotAdReward { SpotAdId = 1 }), player.Try(new SpotAdReward { SpotAdId = 1 })]);
            Assert.False(player.Ask<LocalResponse.SpotAdSetting>(new SpotAdSetting { SpotAdId = 1 }).ShowPopup);
            player.Info.UserSpotAdRewards.Clear();
            // Two offers are open at once and the second is taken, so an answer with the first
            // would show that the id was ignored.
            foreach (int id in new[] { 1, 2 }) player.Ask<LocalResponse.SpotAdSetting>(new SpotAdSetting { SpotAdId = id });
            Assert.Equal(2, player.Ask<LocalResponse.SpotAdReward>(new SpotAdReward { SpotAdId = 2 }).SpotAdInfo.Id);
        },
        ["the daily surprise grows with each view"] = player =>
        {
            var gifts = Table.Get<TableSpecialAdRewardData>()
                .GetRows()
                .ConvertAll(gift => DslUtil.ParseItemForm(gift.RewardInfo)[0].itemValue);
            // There is one view for each row of the table, ten minutes apart, and the views have
            // to give the rows' amounts in the table's order.
            Assert.Equal(gifts, gifts.ConvertAll(_ =>
            {
                player.Self.Now += TimeSpan.FromMinutes(10);
                return player.Ask<LocalResponse.AdReward>(new AdReward(), "ad_daily_gift").Reward.RewardList[0].itemValue;
            }));
        },
        ["no more stamina is sold than comes back by waiting"] = player =>
        {
            player.Info.Cash = 1000;
            var offer = new ShopBuy { ShopId = "스태미너_01" };
            Assert.Equal(ResultCode.ShopLimitCount, player.Try("shop/stamina", offer));
            // At full stamina the sale is refused; one point below is enough to allow it.
            new Ledger(player.Self).Take(ITEM_TYPE_STAMINA, "0", 1);
            Assert.Equal(ResultCode.Success, player.Try("shop/stamina", offer));
        },
        ["of two deliveries each comes to its own end, whichever was bought first"] = player =>
        {
            (player.Info.Exp, player.Info.Cash) = (10_000, 1000);
            // Both orders are tried, since an end taken from the first or the latest purchase
            // would be right in one order and wrong in the other.
            foreach (var offers in (string[][])[["monthly_soup", "weekly_bread"], ["weekly_bread", "monthly_soup"]])
            {
                Assert.All(
                    offers,
                    offer => Assert.Equal(ResultCode.Success, player.Try("shop/buy", new ShopBuy { TableId = "301", ShopId = offer })));
                // On day 6 both deliveries pay, 3 things together. On day 7 the weekly one is over
                // and 1 remains, which still comes on day 29. On day 30 the request no longer
                // succeeds and counts as 0.
                Assert.Equal([3, 1, 1, 0], Days(player, [6, 7, 29, 30], () =>
                    player.Try(new ShopMonthlyReward { GroupId = "monthly" }) == ResultCode.Success
                        ? ((LocalResponse.ShopMonthlyReward)player.Answer!).ItemResult.RewardList.Count
                        : 0));
            }
        },
        ["a delivery tells when its share waits"] = player =>
        {
            (player.Info.Exp, player.Info.Cash) = (10_000, 1000);
            bool IsTaken(string offer) =>
                player.Ask<LocalResponse.ShopRefreshMonthly>("shop/buy", new ShopBuy { TableId = "301", ShopId = offer })
                    .ShopMonthlyInfo!.Rewarded;
            // The steps run in this order on the same player: soup bought and its share waiting,
            // share taken, bread bought so that a share waits again, then the next day. A purchase
            // therefore has to clear the mark that the earlier taking set.
            Assert.Equal(
                [false, true, false, false],
                new[] { () => IsTaken("monthly_soup"), Take, () => IsTaken("weekly_bread"), NextDay }.Select(look => look()));

            bool Take() =>
                player.Ask<LocalResponse.ShopMonthlyReward>(new ShopMonthlyReward { GroupId = "monthly" }).ShopMonthlyInfo!.Rewarded;
            bool NextDay()
            {
                // Takes the waiting share first, so that the mark is set before the clock moves
                // and a false afterwards comes from the new day.
                Take();
                player.Self.Now += TimeSpan.FromDays(1);
                return player.Ask<LocalResponse.GameStart>(new GameStart()).UserInfo.UserMonthlyInfo[0].Rewarded;
            }
        },
        ["a video tells how many are left"] = player =>
        {
            int all = Table.Get<TableAd>().GetData("ad_stamina")!.AdvertisePickCount;
            for (int seen = 0; seen < all; seen++)
            {
                // The start still counts the video about to be seen, the reward no longer does.
                // With three a day the answers would be 3 and 2, then 2 and 1, then 1 and 0.
                Assert.Equal(all - seen, player.Ask<LocalResponse.StartAd>(new StartAd(), "ad_stamina").Remained);
                Assert.Equal(all - seen - 1, player.Ask<LocalResponse.AdReward>(new AdReward(), "ad_stamina").Remained);
            }
            // Each has its own.
            Assert.Equal(
                Table.Get<TableAd>().GetData("ad_shop_gold")!.AdvertisePickCount,
                player.Ask<LocalResponse.StartAd>(new StartAd(), "ad_shop_gold").Remained);
        },
        ["a video opens the box that it is shown for"] = player =>
        {
            var draw = Table.Get<TableGachaShopData>().GetRows().Find(row => row.AdId == "ad_gacha")!;
            // The number of things is raised to 3 so that the size of the reward shows that this
            // very row was opened.
            draw.Count = 3;
            player.Watch("ad_gacha");
            draw.Count = 1;
            Assert.Equal(3, ((LocalResponse.AdReward)player.Answer!).Reward.RewardList.Count);
        },
        ["nothing is sold before or after its time, nor to who has no room for it"] = player =>
        {
            (player.Info.Exp, player.Info.Cash) = (10_000, 10_000);
            var (tab, product) = (
                Table.Get<TableShopSettingData>().GetData("300")!,
                Table.Get<TablePackageShopData>().GetPackageShopData_ByGroup("starter")!);
            var (opens, ends, reward) = (tab.StartTime, product.End, product.Reward);
            // Tries the same product each time, while the lines between change one condition after
            // another. The codes are gathered and compared at the end, after the table is back as
            // it was.
            ResultCode Buy() => player.Try("shop/buy", new ShopBuy { TableId = "300", ShopId = product.Id });
            List<ResultCode> codes = [];
            tab.StartTime = $"{player.Self.Now.AddDays(1):s}Z";
            codes.Add(Buy());
            (tab.StartTime, product.End) = (opens, $"{player.Self.Now.AddDays(-1):s}Z");
            codes.Add(Buy());
            (product.End, product.Reward) = (ends, "타입:장비,아이디:whetstone,수량:1");
            // Fills the remaining places exactly, so the product, which has just been made a piece
            // of equipment, finds no room.
            new Ledger(player.Self).Give(
                $"타입:장비,아이디:whetstone,수량:{player.Info.GetRealMaxSlotCount() - player.Info.GetUsingCurSlotCount()}");
            codes.Add(Buy());
            Assert.Equal(ResultCode.ItemError, player.Try(new ShopGacha { TableId = "100", GachaId = "treasure_1" }));
            // Frees a single place, which is enough. That the purchase then succeeds also shows
            // that the three refusals before it didn't use the product up.
            player.Info.UserEquipmentList.RemoveAt(0);
            codes.Add(Buy());
            product.Reward = reward;
            Assert.Equal([ResultCode.ShopTimeOut, ResultCode.ShopTimeOut, ResultCode.ItemError, ResultCode.Success], codes);
        },
        ["what is watched for is not for sale"] = player =>
        {
            (player.Info.Stamina, player.Info.Cash) = (0, 10_000);
            var stamina = Table.Get<TableStamina>().GetRows().Find(row => row.Currency == "-1")!;
            // Stamina is empty and there is plenty of cash, so neither a full bar nor a lack of
            // money can be the reason for the refusal.
            Assert.Equal(ResultCode.NotFoundShopProduct, player.Try("shop/stamina", new ShopBuy { ShopId = stamina.Id }));
            Assert.Equal(ResultCode.NotFoundShopProduct, player.Try(new ShopGacha { TableId = "100", GachaId = "treasure_ad" }));
        },
        ["the sure reward comes each time that its count is full"] = player =>
        {
            // The row is set to draw one thing and to add 25 to the count of the sure reward, so a
            // second thing in an answer can only be that reward.
            var draw = Table.Get<TableGachaShopData>().GetGachaShopData("equipment")!.Find(row => row.Id == "treasure_10")!;
            (player.Info.Cash, draw.Count, draw.CeilingPlusCount) = (10_000, 1, 25);
            var open = new ShopGacha { TableId = "100", GachaId = draw.Id };
            int Draw() => player.Ask<LocalResponse.ShopGacha>(open).ItemResult.RewardList.Count;
            int[] given = [Draw(), Draw(), Draw(), Draw(), Draw()];
            (draw.Count, draw.CeilingPlusCount) = (10, 10);
            // Two draws fill the count, so the sure reward joins the second draw and again the
            // fourth. The fourth shows that the count starts over instead of paying just once.
            Assert.Equal([1, 2, 1, 2, 1], given);
        },
        ["a chapter's picture pays once, however its number is written"] = player =>
        {
            player.Info.ClearChapterList = [new() { Id = 1, isClear = true }, new() { Id = 2 }];
            // "01" and "+1" would both parse as chapter 1. They have to be refused as written, or
            // a chapter already paid could pay again under another spelling. "2" fails because
            // that chapter isn't cleared.
            Assert.Equal(
            [
                ResultCode.Success,
                ResultCode.AlreadyRewarded,
                ResultCode.InvalidShareRewardId,
                ResultCode.InvalidShareRewardId,
                ResultCode.InvalidShareRewardId,
            ],
                new[] { "1", "1", "01", "+1", "2" }.Select(id => player.Try(new ShareReward { RewardId = id })));
        },
        ["a look can be bought at its level"] = player =>
        {
            var skin = Table.Get<TableCharacterSkinData>().GetCharacterSkinData(1, "pim_firefly")!;
            player.Info.Cash = 1000;
            // Sets the character's level and asks for the look, so the two calls that follow test
            // one level below the limit and the limit itself.
            ResultCode Buy(int level)
            {
                player.Info.GetCurrentCharacter()!.Level = level;
                return player.Try(new ChangeCharacter { CharacterId = 1, SkinId = skin.Id });
            }
            Assert.Equal(ResultCode.LowerThanUnlockLevel, Buy(skin.LimitLevel - 1));
            Assert.Equal(ResultCode.Success, Buy(skin.LimitLevel));
            // Removes the look just bought, so that the last request is a purchase again and not a
            // change to something already owned.
            player.Info.CharacterSkinList.Clear();
            (string price, skin.Material) = (skin.Material, "-1");
            var code = player.Try(new ChangeCharacter { CharacterId = 1, SkinId = skin.Id });
            // The price goes back before the check, so a failing check doesn't leave the look
            // without one.
            skin.Material = price;
            Assert.Equal(ResultCode.InvalidRewardData, code);   // what has no price is not for nothing
        },
    };
}

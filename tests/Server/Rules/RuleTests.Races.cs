/*
 * Checks the rules of races, seasons and leagues as a table of named scenarios, from matching and
 * timing to standings, promotion and the turn of a season. A scenario puts a player's state in
 * place by hand, sends requests through Ask or Try, and compares the answers with what player.Self
 * then holds. Time passes only where a scenario moves player.Self.Now, and a season's turn shows
 * once Seasons.Of or a request runs after that. Scenarios that start a race set Info.Exp to 3000
 * first. Others call Racers.Match or Racers.League directly, with chosen grades, limits and often
 * a seeded Dice.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Live;
using Vantor.Server.Race;
using Vantor.Server.Run;
using Vantor.Server.Service;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Server.Tests;

/// <summary>The race and its league.</summary>
public sealed partial class RuleTests
{
    /// <summary>
    /// The key states the rule and the action checks it. Entries are set through the indexer, so a
    /// repeated key would silently replace the earlier scenario instead of throwing.
    /// </summary>
    private static readonly Dictionary<string, Action<Somebody>> Races = new()
    {
        ["another season's lantern is not worn"] = player =>
        {
            player.Info.Exp = 10_000;
            int season = Seasons.Of(player.Self).SeasonId;
            Assert.Equal([ResultCode.InvalidSeasonEquipment, ResultCode.Success], new[] { false, true }.Select(isOurs =>
            {
                // This reads as (row.Season == season) == isOurs, so false finds a lantern of
                // another season and true one of the running season. Season > 0 keeps out rows
                // that belong to no season, which would otherwise match the false case.
                var lantern = Table.Get<TableEquipment>().GetRows().Find(row => row.Season > 0 && row.Season == season == isOurs)!;
                return player.Try(
                    "equipment/seton",
                    new EquipmentSet
                    {
                        SlotType = EquipmentType.Season,
                        SeqId = player.GetPiece(lantern.Id).Seq,
                    });
            }));
        },
        ["a new season begins with half the grade, no star, and a league lower"] = player =>
        {
            (Seasons.Of(player.Self).Grade, player.Self.Season!.Point, player.Self.Season.Tier, player.Self.Season.Group) = (8, 1, 3, 1);
            // One mission is open until the season's end, so that the count of 0 below shows it
            // was removed and not merely absent.
            player.Self.RankMissions =
            [
                new()
                {
                    Case = Table.Get<TableRankPromoteMission>().GetRows()[0].Id,
                    ExpireTime = Seasons.Running(player.Self)!.SeasonEndTime,
                },
            ];
            player.Self.Now = player.Self.Now.AddMonths(1);
            // Tuple items are evaluated from left to right, so Seasons.Of turns the season before
            // the other values are read. Grade 8 becomes 4, the point is dropped, and tier 3
            // becomes 4, since a larger tier number is a lower league.
            Assert.Equal(
                (4, 0, 4, 0),
                (Seasons.Of(player.Self).Grade, player.Self.Season.Point, player.Self.Season.Tier, player.Self.RankMissions.Count));
        },
        ["a way up that is open when the season ends pays its prize"] = player =>
        {
            (Seasons.Of(player.Self).Tier, player.Self.Season!.Group, player.Self.Season.LP) = (5, 1, 200);
            // The missions must be drawn before the cheat can clear them. MultiplayMoveNextTier is
            // not sent, so the way up is still open when the month passes.
            player.Ask<LocalResponse.MultiplayRanking>(new MultiplayRanking { InitRankMission = true });
            player.Ask<LocalResponse.CheatRankingMissionClear>(new CheatRankingMissionClear());
            player.Self.Now = player.Self.Now.AddMonths(1);
            // The open way up does not lift the player: tier 5 still falls to 6. This call also
            // turns the season, so it has to come before the mail is looked at.
            Assert.Equal(6, Seasons.Of(player.Self).Tier);
            // Exactly one such mail may arrive. Its 40 is the same amount that moving up from
            // league 5 pays in the scenario on the way up.
            Assert.Equal(40, Assert.Single(player.Self.Mail, mail => mail.Messages[0].Content == "우편_지난시즌").Rewards[0].itemValue);
        },
        ["a lantern goes out with its season, though not on the way, and nothing else does"] = player =>
        {
            player.Info.Exp = 10_000;
            player.Ask<LocalResponse.SeasonEquipmentProvide>(new SeasonEquipmentProvide { SeasonId = Seasons.Of(player.Self).SeasonId });
            // GameStart is sent before counting, so the number shows what is worn after the server
            // has handled a login, not what the list held before.
            int Worn()
            {
                player.Ask<LocalResponse.GameStart>(new GameStart());
                return player.Info.GetUserSlotEquipment().Count(piece => piece != null);
            }
            // Worn runs first, so the pieces are counted after its GameStart.
            var (all, pieces) = (Worn(), player.Info.UserEquipmentList.Count);
            // Entering a stage opens a run, which is what keeps the lantern on when the month
            // passes in the next step.
            player.Enter(StageType.Shelter);
            player.Self.Now = player.Self.Now.AddMonths(1);
            // The season has changed, but the run is still open, so all five slots stay filled.
            Assert.Equal((5, 5), (all, Worn()));
            player.Ask<LocalResponse.GameOver>(new GameOver());
            // GameOver closes the run, and the next GameStart takes off one piece. The owned list
            // shrinks by the same one, so the lantern is removed altogether and the other four
            // stay.
            Assert.Equal((4, pieces - 1), (Worn(), player.Info.UserEquipmentList.Count));
        },
        ["the last hour of a season begins no race"] = player =>
        {
            player.Info.Exp = 3000;
            var end = Seasons.Running(player.Self)!.SeasonEndTime;
            // The bound lies between 59 and 61 minutes before the end. The refused try comes
            // first, so the second one does not meet a race that is already there.
            Assert.Equal([ResultCode.InvalidUserState, ResultCode.Success], new[] { 59, 61 }.Select(minutes =>
            {
                player.Self.Now = end.AddMinutes(-minutes);
                return player.Try(new MultiplayStart());
            }));
        },
        ["new missions of a league cost their price, and are new"] = player =>
        {
            player.Info.Exp = 3000;
            // Range takes a start and a count, so this covers leagues 2 to 6. League 1 is the
            // highest and has no way up.
            foreach (var league in Enumerable.Range(2, 5))
            {
                var season = Seasons.Of(player.Self);
                (season.Tier, season.Group, season.LP) = (league, 1, 300);
                player.Info.Gold = 700;
                // The list is emptied for each league, so that the request below draws a first set
                // instead of returning the last league's missions.
                player.Self.RankMissions = [];
                var had = player.Ask<LocalResponse.MultiplayRanking>(new MultiplayRanking { InitRankMission = true }).Missions.ConvertAll(
                    mission => mission.Case);
                var now = player.Ask<LocalResponse.MultiplayResetRankMission>(new MultiplayResetRankMission()).Missions.ConvertAll(
                    mission => mission.Case);
                // The price is 500, from 700 down to 200. Union drops duplicates, so 6 is reached
                // only if none of the three new missions was in the first draw.
                Assert.Equal((200, 3, 6), (player.Info.Gold, now.Count, had.Union(now).Count()));
            }
        },
        ["a league is left when all its missions are done"] = player =>
        {
            (Seasons.Of(player.Self).Tier, player.Self.Season!.Group, player.Self.Season.LP) = (5, 1, 200);
            Assert.False(player.Self.Season.CanMoveUp([]));   // they were not drawn yet
            player.Ask<LocalResponse.MultiplayRanking>(new MultiplayRanking { InitRankMission = true });
            // The missions are cleared one at a time while the sequence is read, with a check
            // after each. With three missions the answers are false, false, true.
            Assert.Equal([.. Enumerable.Repeat(false, player.Self.RankMissions.Count - 1), true], player.Self.RankMissions.Select(mission =>
            {
                mission.ClearTime = player.Self.Now;
                return player.Self.Season.CanMoveUp(player.Self.RankMissions);
            }));
        },
        ["a race brings experience as far as it went, and points for having tried"] = player =>
        {
            player.Info.Exp = 3000;
            player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart());
            var stages = player.Self.Run!.ChapterInfo!.StageList.Count;
            // Marks the first half of the stages as cleared, as a battle would have done. With 10
            // stages the keys are 1 to 5 and the times 10 to 50 seconds.
            player.Self.Run.StageClearSecs = Enumerable.Range(1, stages / 2).ToDictionary(stage => stage, stage => stage * 10);
            var end = player.Ask<LocalResponse.GameOver>(new GameOver());
            // The experience of the grade 1 row is paid by the share of stages cleared. The half
            // is rounded down, so 7 stages would give Exp * 3 / 7.
            Assert.Equal(DslUtil.Number(Table.Get<TableCommonRiftInfo>().Get(1)!.Exp) * (stages / 2) / stages, player.Self.Season!.Exp);
            Assert.Equal(
                player.Self.Season.Exp,
                Assert.Single(end.Reward.RewardList, gift => gift.itemType == ITEM_TYPE_SEASON_EXP).itemValue);
            // Players holds only the rivals, so the number of racers is one more than its count.
            Assert.Equal(
                (player.Self.Races[0].GetResult().Place, player.Self.Races[0].Players.Count + 1),
                (end.GameHistory!.Place, end.GameHistory.Racers));
            Assert.Equal(2, player.Self.Season.LP);
        },
        ["the way up has its league's own missions, drawn once"] = player =>
        {
            // Asks with InitRankMission set, so looking also draws the missions when the way up is
            // open and none are there.
            List<string> Look() =>
                player.Ask<LocalResponse.MultiplayRanking>(new MultiplayRanking { InitRankMission = true }).Missions.ConvertAll(
                    mission => mission.Case);
            (Seasons.Of(player.Self).Tier, player.Self.Season!.Group, player.Self.Season.LP, player.Self.BestTier) = (5, 1, 149, 5);
            // With 149 points the player is one short of the 150 that open the way up from league
            // 5, so nothing is drawn and there is nothing to reset.
            Assert.Empty(Look());
            Assert.Equal(ResultCode.InvalidUserState, player.Try(new MultiplayResetRankMission()));
            player.Self.Season!.LP = 150;
            var missions = Look();
            Assert.Equal(missions, Look());
            // Duplicates are removed before counting, so a mission drawn twice or taken from
            // another league would make the number too small.
            Assert.Equal(
                Table.Get<TableRankLeagueSetting>().GetData(5)!.Promote_Mission_Count,
                missions.Distinct().Count(id => Table.Get<TableRankPromoteMission>().GetData(id)!.Tier == 5));
            player.Ask<LocalResponse.CheatRankingMissionClear>(new CheatRankingMissionClear());
            var up = player.Ask<LocalResponse.MultiplayMoveNextTier>(new MultiplayMoveNextTier());
            // Moving up spends the points, raises the best tier along with the tier, and pays 40.
            Assert.Equal(
                (4, 0, 4, 40L),
                (up.SeasonInfo.Tier, up.SeasonInfo.LP, player.Self.BestTier, up.ItemResult.RewardList[0].itemValue));
            // The points are back at 0, so league 4 offers no missions yet.
            Assert.Empty(Look());
            (player.Self.Season!.LP, player.Self.BestTier) = (1000, 2);   // from an earlier season
            Look();
            player.Ask<LocalResponse.CheatRankingMissionClear>(new CheatRankingMissionClear());
            player.Ask<LocalResponse.MultiplayMoveNextTier>(new MultiplayMoveNextTier());
            // The tier goes from 4 to 3, but the best stays 2, because a smaller number is better
            // and 3 does not beat it.
            Assert.Equal((3, 2), (player.Self.Season.Tier, player.Self.BestTier));
        },
        ["who leaves the waiting room leaves that race alone"] = player =>
        {
            player.Info.Exp = 3000;
            player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart());
            player.Ask<LocalResponse.GameOver>(new GameOver());
            player.Self.Now += TimeSpan.FromMinutes(1);
            player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart { SlotIndex = 1 });
            player.Ask<LocalResponse.MultiplayCancel>(new MultiplayCancel());
            // The second race was in slot 1 and is gone after the cancel, while the finished one
            // in slot 0 remains.
            Assert.Equal([0], player.Self.Races.Select(race => race.SlotIndex));
        },
        ["monsters know the grade of a race"] = player =>
        {
            (player.Info.Exp, Seasons.Of(player.Self).Grade) = (3000, 2);
            player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart());
            player.BeginBattle();
            // The grade is set to 2 before the race starts, and the battle's setup has to carry
            // that number.
            Assert.Equal(2, player.Self.Battle!.Setup.RaceGrade);
        },
        ["a race keeps what its run is"] = player =>
        {
            (player.Info.Exp, Seasons.Of(player.Self).Grade, player.Self.Season!.Exp) = (3000, 2, 60);
            var before = player.Info.Stamina;
            var race = player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart { SlotIndex = 2 }).MultiplayGameInfo;
            var run = player.Self.Run!;
            // The cost is also checked to be above 0, since with a free chapter the comparison of
            // stamina would prove nothing.
            Assert.Equal((true, before - run.Chapter().Stamina), (run.Chapter().Stamina > 0, player.Info.Stamina));
            var (row, rift) = (Seasons.Running(player.Self)!, Table.Get<TableCommonRiftInfo>().Get(2)!);
            Assert.Equal((2, 2, row.MatchingCount), (race.SlotIndex, run.MultiplaySlotIndex, race.Players.Count));
            // Each pair links one time to the next: now plus the matching time is the run's start,
            // that is the race's start, and the end follows after the PlayTime of the grade's
            // rift.
            Assert.Equal(
                (player.Self.Now.AddSeconds(row.MatchingTime), run.ChapterStartTime, run.ChapterStartTime.AddSeconds(rift.PlayTime)),
                (run.ChapterStartTime, race.InGameInfo!.StartTime, race.InGameInfo.EndTime));
            // The limit is appended because Average throws on an empty sequence, which would
            // happen if no rival arrived.
            Assert.InRange(
                race.Players.Where(racer => racer.IsClear).Select(racer => racer.PlayTime).Append(rift.PlayTime).Average(),
                rift.PlayTime / 4,
                rift.PlayTime);
            var kept = race.InGameInfo;
            Assert.Equal(Define.GameStateType.Playing, kept.GameStateType);
            Assert.Equal(
                (run.GameId, run.GameId, run.UserId, run.GameType, run.SeasonExp),
                (race.GameId, kept.GameId, kept.UserId, kept.GameType, kept.SeasonExp));
            Assert.Equal((player.Self.Season.SeasonId, 2, 60), (kept.SeasonId, kept.SeasonGrade, kept.SeasonExp));
            // The clock is put 42 seconds after the start of the run, not after the request, so
            // the waiting time does not count in the result.
            player.Self.Now = run.ChapterStartTime.AddSeconds(42);
            run.StageClearSecs[1] = 30;
            var end = player.Ask<LocalResponse.GameOver>(new GameOver());
            Assert.Equal(
                (42, player.Self.Season!.Grade, player.Self.Season.Point),
                (end.MultiplayEndSec, end.MultiplayGrade, end.MultiplayPoint));
            // The race is read again from the player, to see what was stored at the end and not
            // only what the answer said.
            kept = player.Self.Races[0].InGameInfo!;
            Assert.Equal(
                (Define.GameStateType.Completed, Define.ChapterClearType.GAME_OVER, 42, 30, end.ScoreInfo.Sum()),
                (kept.GameStateType, kept.ClearType, kept.ClearTimeSec, kept.StageClearSecs[1], kept.TotalScore));
        },
        ["a door is free when its race is over"] = player =>
        {
            player.Info.Exp = 3000;
            player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart());
            player.Ask<LocalResponse.GameOver>(new GameOver());
            Assert.Equal(ResultCode.Success, player.Try(new MultiplayStart()));
            // Both starts use the default slot, so the new race takes the place of the finished
            // one instead of being added to it.
            Assert.Single(player.Self.Races);
        },
        ["some racers arrive and some fall, none after the time"] = _ =>
        {
            var racers = Racers.Match([], 20, grade: 1, stages: 10, limit: 600, new Dice());
            Assert.Equal([false, true], racers.Select(racer => racer.IsClear).Distinct().Order());
            Assert.All(racers, racer =>
            {
                Assert.Equal(
                    racer.IsClear ? Define.HistoryStateType.ChapterClear : Define.HistoryStateType.GameOver,
                    racer.PlayHistories[^1].StateType);
                // Comparing the times with their sorted copy shows that the history was written in
                // order of time.
                Assert.Equal(
                    racer.PlayHistories.Select(past => past.ElapsedTime).Order(),
                    racer.PlayHistories.Select(past => past.ElapsedTime));
                Assert.True(racer.PlayTime <= 600);
            });
        },
        ["in a higher grade more racers arrive, and sooner"] = _ =>
        {
            // How many of a hundred arrive, and the share of the time that the quickest, the middle one and the slowest of them need.
            foreach (var (grade, expected) in new[] { (1, new[] { 48, 43, 65, 89 }), (10, [75, 30, 46, 64]) })
            {
                var dice = new Dice { Seed = 1 };
                // A thousand races of 8 give 8000 racers. They share one Dice, so the seed fixes
                // the whole series while each race goes on from where the last one left it.
                var racers = Enumerable.Range(0, 1000).SelectMany(_ => Racers.Match([], 8, grade, stages: 10, limit: 1000, dice)).ToList();
                // The limit is 1000, so a time divided by 10 is a percentage of it. The sorting is
                // needed for the picks by position below.
                var times = racers.Where(racer => racer.IsClear).Select(racer => racer.PlayTime / 10).Order().ToList();
                // Of 8000 racers, Count / 80 is the percentage that arrived: 3840 would give 48.
                // The quickest and slowest are taken 2 percent in from each end, so single
                // outliers do not decide, and each number may be off by 2.
                Assert.All(
                    expected.Zip([times.Count / 80, times[times.Count / 50], times[times.Count / 2], times[times.Count * 49 / 50]]),
                    share => Assert.InRange(share.Second, share.First - 2, share.First + 2));
                // Those who fall must together show all history lengths from 2 to 10, so falls are
                // spread over the ten stages.
                Assert.Equal(
                    Enumerable.Range(2, 9),
                    racers.Where(racer => !racer.IsClear).Select(racer => racer.PlayHistories.Count).Distinct().Order());
            }
            // An arrival exactly at the limit would look like a time that was cut off there, so
            // none may occur.
            Assert.DoesNotContain(
                Racers.Match([], 40, grade: 1, stages: 1, limit: 1000, new Dice { Seed = 1 }),
                racer => racer is { IsClear: true, PlayTime: 1000 });
        },
        ["a race has rivals of its grade"] = player =>
        {
            (player.Info.Exp, player.Self.Dice.Seed) = (3000, 1);
            // Stamina is refilled for each round because a start costs some, and the cancel frees
            // the slot for the next. Halving the sum gives percent only while 25 races bring 200
            // rivals, which is 8 for each race.
            int Arrive(int grade) => Enumerable.Range(0, 25).Sum(_ =>
            {
                (Seasons.Of(player.Self).Grade, player.Self.Season!.Point, player.Info.Stamina) = (grade, 0, 60);
                var race = player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart()).MultiplayGameInfo;
                player.Ask<LocalResponse.MultiplayCancel>(new MultiplayCancel());
                return race.Players.Count(racer => racer.IsClear);
            }) / 2;   // in percent
            Assert.InRange(Arrive(10) - Arrive(1), 12, 45);
        },
        ["who meets others after the clock was ahead is not far before them"] = player =>
        {
            (Seasons.Of(player.Self).Group, player.Self.Season!.GroupTime, player.Self.Season.Tier) = (1, player.Self.Now.AddDays(10), 6);
            player.Self.Now += TimeSpan.FromMinutes(1);
            // The group time is still almost ten days ahead of the clock, so the time since then
            // is negative. The invented members must have a score above 0 all the same; known
            // players, with ids above 0, are exempt.
            Assert.All(Racers.League(player.Self, player.Self.Season), entry => Assert.True(entry.UserId > 0 || entry.GameScore > 0));
        },
        ["the others of a league gather points, in a higher one more"] = player =>
        {
            var season = Seasons.Running(player.Self)!;
            IEnumerable<long> Points(int tier) => new[] { 0, 1, 10 }.Select(days =>
            {
                // The group was formed on the third day of the season, so the clock stands 0, 1
                // and 10 days after that.
                player.Self.Now = season.SeasonStartTime.AddDays(3 + days);
                var group = new UserSeasonInfo
                {
                    SeasonId = season.Id,
                    Tier = tier,
                    Group = 1,
                    GroupTime = season.SeasonStartTime.AddDays(3),
                };
                var others = Racers.League(player.Self, group).FindAll(entry => entry.UserId < 0);
                Assert.All(others, entry => Assert.InRange(entry.Grade, 1, 10));
                // A league of 30 has 29 others, so this is their average in hundreds. Each score
                // is cut to whole hundreds first: 350 counts as 3.
                return others.Sum(entry => (long)entry.GameScore / 100) / 29;
            });
            Assert.Equal([3, 5, 20], Points(6));   // in hundreds
            Assert.Equal([9, 14, 51], Points(1));
        },
        ["half of the racers at most are known here, each time others"] = _ =>
        {
            var met = Enumerable.Range(0, 20)
                .Select(seed => Racers.Match(
                    [.. Enumerable.Range(1, 10).Select(id => new MultiplayUser { UserId = id })],
                    8,
                    grade: 1,
                    stages: 10,
                    limit: 600,
                    new Dice { Seed = (ulong)seed }))
                .ToList();
            // Ten known players are offered for 8 places, yet only 4 are taken, and the rest are
            // invented.
            Assert.All(met, racers => Assert.Equal((8, 4), (racers.Count, racers.Count(racer => racer.UserId > 0))));
            // Over the 20 seeds each of the ten has to be met at least once.
            Assert.Equal(10, met.SelectMany(racers => racers).Where(racer => racer.UserId > 0).DistinctBy(racer => racer.UserId).Count());
            Assert.True(met.DistinctBy(racers => racers.FindIndex(racer => racer.UserId > 0)).Count() > 2);   // in no order
        },
        ["a league shows those who are in it"] = player =>
        {
            Player Other(int id, int season, int tier, int group) => new()
            {
                Info = new() { UserId = id, NickName = $"other{id}" },
                Season = new() { SeasonId = season, Tier = tier, Group = group, Grade = 7, GameScore = 77 },
            };
            var season = Seasons.Of(player.Self);
            Assert.Empty(player.Ask<LocalResponse.MultiplayRanking>(new MultiplayRanking()).Rankings);   // no race yet
            (season.Tier, season.Group, season.Grade, season.GameScore) = (5, 2, 3, 33);
            var ahead = Other(6, season.SeasonId, 5, 2);   // who has entered the next season stays in the standings of this one
            (ahead.PreviousSeason, ahead.Season) = (ahead.Season, new() { SeasonId = season.SeasonId + 1 });
            // Only 2 and 6 belong in the standings. The others each differ in one thing: 3 in
            // tier, 4 in group, 5 in season.
            player.Self.Others = _ =>
                [
                    Other(2, season.SeasonId, 5, 2),
                    Other(3, season.SeasonId, 4, 2),
                    Other(4, season.SeasonId, 5, 1),
                    Other(5, season.SeasonId - 1, 5, 2),
                    ahead,
                ];
            var league = player.Ask<LocalResponse.MultiplayRanking>(new MultiplayRanking()).Rankings;
            // The player, with 33 points, comes after the two with 77. Number 6 is found by its
            // PreviousSeason, as its current one is already the next.
            Assert.Equal(
                [(6, "other6", 7, 77), (2, "other2", 7, 77), (1, player.Info.NickName, 3, 33)],
                league.Where(entry => entry.UserId > 0).Select(entry => (entry.UserId, entry.Nickname, entry.Grade, entry.GameScore)));
            // Three are known, so 27 invented members fill the league up to 30.
            Assert.Equal(30, league.Count);
        },
        ["who is met again wears the same clothes"] = player =>
        {
            var met = Enumerable.Range(0, 5)
                .SelectMany(seed => Racers.Match([], 8, grade: 1, stages: 10, limit: 600, new Dice { Seed = (ulong)seed }))
                .Select(racer => (racer.Nickname, Skin: racer.CharacterSkinId, Hero: racer.CharacterId));
            var league = Racers.League(player.Self, new() { SeasonId = 1, Tier = 6, Group = 1 })
                .Where(entry => entry.UserId < 0)
                .Select(entry => (entry.Nickname, Skin: entry.SkinId, Hero: entry.CharacterId));
            // The skin is looked up together with the hero, so one that belongs to another hero
            // fails.
            Assert.All(
                met.Concat(league),
                who => Assert.NotNull(Table.Get<TableCharacterSkinData>().GetCharacterSkinData(who.Hero, who.Skin)));
            // Equal looks are merged first, so a nickname that still has two entries was seen with
            // two different looks.
            Assert.All(met.Concat(league).Distinct().GroupBy(who => who.Nickname), one => Assert.Single(one));
        },
        ["the best of the best league race in a grade that there is"] = player => Assert.All(
            Racers.League(player.Self, new() { SeasonId = 1, Tier = 1, Group = 1 }).Where(entry => entry.UserId < 0),
            entry => Assert.NotNull(Table.Get<TableCommonRiftInfo>().Get(entry.Grade))),
        ["the best league stays the best"] = player =>
        {
            player.Info.Exp = 3000;
            (Seasons.Of(player.Self).Tier, player.Self.Season!.Group) = (5, 1);
            // A best of 0 takes the current league 5, 2 is better and stays, and 6 is worse and
            // gives way to 5. A plain minimum would fail on the 0.
            Assert.Equal([5, 2, 5], new[] { 0, 2, 6 }.Select(best =>   // 0 for none, and 1 is the highest
            {
                player.Self.BestTier = best;
                player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart());
                player.Ask<LocalResponse.GameOver>(new GameOver());
                return player.Self.BestTier;
            }));
        },
    };
}

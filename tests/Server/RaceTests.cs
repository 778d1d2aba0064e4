/*
 * Plays multiplayer races through requests and checks stars, leagues, rewards, season changes and
 * the meeting of players. A typical path is Grown for a player with enough experience, Start to
 * enter a race through a door, Win to finish it by cheats, and Season or Ranking to read the
 * standing before and after. A started race must be won, given up or cancelled before the next
 * start. Tests that move the clock or need standings of their own run a separate GameServer with
 * its own data folder, so the shared server keeps its time and players.
 */
using System.Net.Http.Json;
using Vantor.Model;

namespace Vantor.Server.Tests;

public class RaceTests(TestServer server)
{
    /// <summary>Somebody who may race.</summary>
    private static async Task<TestPlayer> Grown(TestPlayer player)
    {
        await Give(player, Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, 3000);
        return player;
    }

    private static Task Give(TestPlayer player, Define.ITEM_TYPE kind, long count) =>
        player.Give(kind, "0", count);

    /// <summary>
    /// The door is the slot index. The answer carries the game id, the racers with their
    /// recordings, and the start and end times, which later checks compare with.
    /// </summary>
    private static async Task<MultiplayGameInfo> Start(TestPlayer player, int door) =>
        (await player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart { SlotIndex = door })).MultiplayGameInfo;

    /// <summary>
    /// Reads the current season, the previous one and the listed races. Tests ask again after each
    /// step, because an earlier answer does not follow later changes.
    /// </summary>
    private static Task<LocalResponse.MultiplaySeasonInfo> Season(TestPlayer player) =>
        player.Ask<LocalResponse.MultiplaySeasonInfo>(new GetMultiplaySeasonInfo());
    private static Task<LocalResponse.MultiplayRanking> Ranking(TestPlayer player) =>
        player.Ask<LocalResponse.MultiplayRanking>(new MultiplayRanking { InitRankMission = true });

    [Fact]
    public async Task A_won_race_lights_a_star_and_opens_a_league_with_a_way_up()
    {
        var player = await Grown(server.Player("racer"));
        // Group 0 means that the player is in no league yet; the first finished race puts him into
        // group 1.
        Assert.Equal(0, (await Season(player)).SeasonInfo!.Group);
        var race = await Start(player, 1);
        Assert.Equal(1, race.SlotIndex);
        Assert.Equal(TestServer.Now, race.InGameInfo!.StartTime, TimeSpan.FromMinutes(2));   // behind the matching
        // Every recording ends, or nobody could tell when its racer did.
        Assert.All(
            race.Players,
            racer =>
                Assert.True(racer.PlayHistories[^1].StateType is Define.HistoryStateType.ChapterClear or Define.HistoryStateType.GameOver));
        // The other door is refused too while a race is running.
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused(new MultiplayStart { SlotIndex = 0 }));

        await Win(player);
        var season = await Season(player);
        // One star, the first group and tier 6. Tiers count downwards, so the promotion below
        // leads to tier 5.
        Assert.Equal((1, 1, 6), (season.SeasonInfo!.Point, season.SeasonInfo.Group, season.SeasonInfo.Tier));
        Assert.Equal(Define.ChapterClearType.CHAPTER_CLEAR, season.MultplayGameInfoList.Single().InGameInfo!.ClearType);

        var first = await Ranking(player);
        Assert.Empty(first.Missions);
        // Who comes in the middle of the month meets others who have just come too.
        Assert.InRange(first.SeasonInfo.Rank, 2, first.Rankings.Count - 1);
        // The way up needs both points and missions: it is refused with too few points, refused
        // again with 100 more points but open missions, and granted once the missions are cleared.
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused(new MultiplayMoveNextTier()));
        await player.Ask<LocalResponse.CheatRankingAddLP>(new CheatRankingAddLP { AddValue = 100 });
        var league = await Ranking(player);
        Assert.Equal(3, league.Missions.Count);
        // The entries must arrive sorted, with ranks from 1 upwards without a gap or a tie.
        Assert.Equal(Enumerable.Range(1, league.Rankings.Count), league.Rankings.Select(entry => entry.Rank));
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused(new MultiplayMoveNextTier()));
        await player.Ask<LocalResponse.CheatRankingMissionClear>(new CheatRankingMissionClear());
        // The pattern only names the season info so that two of its values can be compared at
        // once; it matches anything, so the default is never used. Promotion sets LP back to 0.
        Assert.Equal(
            (5, 0),
            (await player.Ask<LocalResponse.MultiplayMoveNextTier>(new MultiplayMoveNextTier())).SeasonInfo is var next
                ? (next.Tier, next.LP)
                : default);
    }

    [Fact]
    public async Task A_race_that_is_left_before_it_begins_frees_its_door()
    {
        var player = await Grown(server.Player("hesitant"));
        await Start(player, 0);
        await player.Ask<LocalResponse.MultiplayCancel>(new MultiplayCancel());
        // Entering the same door again works only because the cancelled race no longer holds it.
        Assert.Equal(0, (await Start(player, 0)).SlotIndex);
        // Choosing the starting buff begins the run, and from then on it can be given up but no
        // longer cancelled.
        await player.Ask<LocalResponse.StartPointBuff>(new StartPointBuff());
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused(new MultiplayCancel()));
        // Given up on the first floor: a league all the same, and no star below none.
        await player.Ask<LocalResponse.GameOver>(new GameOver { GiveUp = true });
        // If the season info were missing, the default of zeros would fail against grade 1 and
        // group 1. The star count stays at 0 instead of turning negative.
        Assert.Equal((1, 0, 1), (await Season(player)).SeasonInfo is { } season ? (season.Grade, season.Point, season.Group) : default);
    }

    /// <summary>
    /// Needs a running race. The first cheat jumps to the boss and tells the stage and chapter, the
    /// battle must be begun with exactly these, and the second cheat clears the stage, which is
    /// answered with the result of the whole chapter.
    /// </summary>
    private static async Task<LocalResponse.ClearChapter> Win(TestPlayer player)
    {
        var map = (await player.Ask<LocalResponse.CheatDirectBoss>(new CheatDirectBoss())).InGameInfo.ChapterInfo!;
        await player.BeginBattle(map.CurrentStageID, map.Id);
        return await player.Ask<LocalResponse.ClearChapter>(new CheatClearStage());
    }

    [Fact]
    public async Task Whoever_gives_up_at_the_door_loses_a_star_and_gets_nothing()
    {
        var player = await Grown(server.Player("last one"));
        await Start(player, 0);
        await Win(player);
        // The race won just before provides the one star that can be lost; with none, the loss
        // would not show.
        var before = (await Season(player)).SeasonInfo!;
        await Start(player, 1);
        var end = await player.Ask<LocalResponse.GameOver>(new GameOver { GiveUp = true });
        var after = (await Season(player)).SeasonInfo!;
        Assert.Equal((1, 0, before.LP, before.Exp), (before.Point, after.Point, after.LP, after.Exp));
        Assert.Empty(end.Reward.RewardList);
    }

    [Fact]
    public async Task A_race_has_what_the_arena_shows()
    {
        var player = await Grown(server.Player("promised"));
        await Season(player);
        await Give(player, Define.ITEM_TYPE.ITEM_TYPE_SEASON_EXP, 10450);   // the highest level
        await player.Ask<LocalResponse.CheatMultiGrade>(new CheatMultiGrade { gradeValue = 7 });
        // Read after the experience and the grade were set, because both feed the forecast and the
        // grade also selects the reward row below.
        var arena = (await Season(player)).SeasonInfo!;
        var info = await player.Info();
        // The forecast is made from grade and experience without a race. The real run must then
        // show the same stats for the same player info.
        var shown = RaceRules.ForetellRace(arena.Grade, arena.Exp);

        await Start(player, 0);
        var run = (await player.Ask<LocalResponse.RequestIngameInfo>("outgame/request-ingameinfo", new BattleStart())).ingameInfo!;
        foreach (var stat in PlayerStats.Four) Assert.Equal(shown.GetStatValue(info, stat), run.GetStatValue(info, stat));
        // Keeps the comparison above from passing on two empty results: the race has to add health
        // to what a blank run gives.
        Assert.True(
            run.GetStatValue(info, EquipmentBasicStatusType.Health) > new InGameInfo().GetStatValue(info, EquipmentBasicStatusType.Health));
        Assert.Contains(
            run.UserInstanceBuffList,
            snack => snack.InstanceBuffId == Table.Get<TableCommonMultiPlayInfo>().GetData(arena.SeasonId)!.SeasonCook);

        // The gold really paid must lie within the range the arena displays, both ends included.
        // The range is the first entry of the grade's reward view.
        var paid = (await Win(player)).Reward.RewardList.Find(item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_GOLD)!.itemValue;
        var promised = DslUtil.ParseViewForm(Table.Get<TableCommonRiftInfo>().Get(arena.Grade)!.RewardView)[0];
        Assert.InRange(paid, promised.itemMin, promised.itemMax);
    }

    [Fact]
    public async Task A_race_keeps_its_clock_and_one_that_outlives_its_season_counts_for_none()
    {
        // Copies the shared options and changes only the data folder. The server is disposed of
        // when the test ends.
        await using var own = await GameServer.StartAsync(server.Options with { DataFolder = Path.Combine(server.Data, "seasons") });
        using var http = new HttpClient { BaseAddress = new(own.Url) };
        var player = await Grown(new TestPlayer(own.Url, "sleeper"));
        await Start(player, 0);
        await Win(player);
        // The first race is won so that the season has a result to reward; this second one stays
        // open across the change of season.
        var race = await Start(player, 1);

        // Whoever comes back finds the same race, with the time that has passed meanwhile.
        await http.PostAsJsonAsync("server/clock", new { Add = "00:05:00" });
        // Start and end are fixed moments: five minutes later they are unchanged, so the absence
        // counts against the time left.
        var found = (await Season(player)).MultplayGameInfoList.Single(game => game.GameId == race.GameId).InGameInfo!;
        Assert.Equal((race.InGameInfo!.StartTime, race.InGameInfo.EndTime), (found.StartTime, found.EndTime));

        // 31 days lead out of any calendar month, so a new season has begun.
        await http.PostAsJsonAsync("server/clock", new { Add = "31.00:00:00" });
        var next = await Season(player);
        // Of the two races only the open one is still listed; the one won last season is gone.
        Assert.Equal(race.GameId, Assert.Single(next.MultplayGameInfoList).GameId);
        Assert.NotEqual(next.PrevSeasonInfo!.SeasonId, next.SeasonInfo!.SeasonId);
        await Win(player);
        // Winning the leftover race must leave stars, LP and experience of the new season as they
        // were before.
        Assert.Equal(
            (next.SeasonInfo.Point, next.SeasonInfo.LP, next.SeasonInfo.Exp),
            (await Season(player)).SeasonInfo is { } season ? (season.Point, season.LP, season.Exp) : default);

        // The last season's gift waits, and is given once.
        var gift = await player.Ask<LocalResponse.MultiplaySeasonResult>(new MultiplaySeasonResult());
        // Rank 30 is the last place in a group of 30, and even that place is paid.
        Assert.Equal((true, 30), (gift.SeasonInfo.Rewarded, gift.SeasonInfo.Rank));
        Assert.Contains(gift.Reward.RewardList, item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_GOLD && item.itemValue == 1000);
        Assert.Equal(ResultCode.AlreadyReward, await player.Refused(new MultiplaySeasonResult()));
    }

    [Fact]
    public async Task Each_season_pays_once_whoever_raced_in_it()
    {
        await using var own = await GameServer.StartAsync(server.Options with { DataFolder = Path.Combine(server.Data, "three seasons") });
        using var http = new HttpClient { BaseAddress = new(own.Url) };
        var player = await Grown(new TestPlayer(own.Url, "regular"));
        // Reads the clock anew at each call, so repeated calls add up month by month.
        Task NextMonth() => http.PostAsJsonAsync("server/clock", new { Now = own.Clock.Now.AddMonths(1) });
        // One month of play: log in, fetch the equipment of the running season, win one race.
        // Returns the season's id, so that later checks can tell which season a result belongs to.
        async Task<int> Race()
        {
            await player.Ask<LocalResponse.GameStart>(new GameStart());
            var season = (await Season(player)).SeasonInfo!.SeasonId;
            await player.Ask<LocalResponse.SeasonEquipmentProvide>(new SeasonEquipmentProvide { SeasonId = season });
            await Start(player, 0);
            await Win(player);
            return season;
        }
        // Finds letters by the key in their first message, so it expects each letter in the box to
        // have at least one.
        async Task<List<UserMail>> Letters(string key) =>
            (await player.Ask<LocalResponse.UserMailList>(new GetMail())).MailList.FindAll(mail => mail.Messages[0].Content == key);

        var first = await Race();
        await NextMonth();
        var second = await Race();
        await NextMonth();
        // Fetched before the season is asked for again; the check on the lanterns below uses this
        // state.
        var info = await player.Info();
        // The second result waits in the standings, and the first one, which nobody took, has come by letter.
        var third = await Season(player);
        // The previous season is the second one and still unpaid. Group 0 shows that no race has
        // been run in the third.
        Assert.Equal((second, false, 0), (third.PrevSeasonInfo!.SeasonId, third.PrevSeasonInfo.Rewarded, third.SeasonInfo!.Group));
        Assert.Contains(
            Assert.Single(await Letters("우편_지난시즌")).Rewards,
            item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_CASH && item.itemValue >= 40);
        // One letter for each of the two months that have ended.
        Assert.Equal(2, (await Letters("우편_지난패스")).Count);
        // Each went out with its season.
        Assert.DoesNotContain(info.UserEquipmentList, piece => piece.EquipmentId.StartsWith("season_lantern"));

        // A season without a race brings nothing, and takes nothing away.
        await NextMonth();
        // The third season had no race, so it does not take the place of the second, whose result
        // can still be collected.
        Assert.Equal(second, (await Season(player)).PrevSeasonInfo!.SeasonId);
        await player.Ask<LocalResponse.MultiplaySeasonResult>(new MultiplaySeasonResult());
        await NextMonth();
        await Season(player);
        // After another empty month the collected result is still remembered as paid.
        Assert.Equal(ResultCode.AlreadyReward, await player.Refused(new MultiplaySeasonResult()));
        // Still the one letter of the first season: the second result was taken by hand and must
        // not come by mail as well.
        Assert.Single(await Letters("우편_지난시즌"));
        Assert.NotEqual(first, second);
    }

    [Fact]
    public void Every_gift_of_a_season_can_be_won()
    {
        int players = Table.Get<TableRankLeagueSetting>().GetRows()[0].User_Count;
        var bands = Table.Get<TableMultiPlayRewardSeason>().GetRows();
        // Looks up the first matching band for each rank and drops repeats. With 30 players and
        // bands 1, 2-10 and 11-30 this gives all three in table order. A band hidden behind an
        // earlier one would be missing, a rank without a band would add a null, and bands out of
        // order would differ too.
        Assert.Equal(bands, Enumerable.Range(1, players).Select(rank => bands.Find(band => band.Holds(rank, players))).Distinct());
    }

    [Fact]
    public async Task Who_wins_late_comes_behind_those_who_won_before()
    {
        await using var own = await GameServer.StartAsync(server.Options with { DataFolder = Path.Combine(server.Data, "late") });
        using var http = new HttpClient { BaseAddress = new(own.Url) };
        var player = await Grown(new TestPlayer(own.Url, "dawdler"));
        await Start(player, 0);
        // The clock moves while the race is running, so the win below counts as 18 minutes later
        // and others can have finished first.
        await http.PostAsJsonAsync("server/clock", new { Add = "00:18:00" });
        await Win(player);
        var race = (await Season(player)).MultplayGameInfoList.Single();
        // The clear time of the latest stage, in seconds, is the moment of the win.
        int won = race.InGameInfo!.StageClearSecs.Values.Max();
        // Only racers who cleared count as ahead, and a tie goes to them. If three cleared at 900,
        // 1000 and 1080 seconds and the player at 1080, his place is 4.
        Assert.Equal(1 + race.Players.Count(racer => racer.IsClear && racer.PlayHistories[^1].ElapsedTime <= won), race.GetResult().Place);
    }

    [Fact]
    public async Task Players_of_this_server_meet_in_the_standings()
    {
        await using var own = await GameServer.StartAsync(server.Options with { DataFolder = Path.Combine(server.Data, "neighbours") });
        TestPlayer[] both = [await Grown(new TestPlayer(own.Url, "first")), await Grown(new TestPlayer(own.Url, "second"))];
        foreach (var player in both)
        {
            await Start(player, 0);
            await Win(player);
        }
        // Asked only after both have raced; otherwise the first answer would be taken before the
        // second player had a result.
        var seen = new List<List<RankingEntry>>();
        foreach (var player in both) seen.Add((await Ranking(player)).Rankings);
        // Positive user ids mark the players of this server; the other entries fill up the group.
        // The tuples compare by value, so both views must agree on id, name, score and order.
        var known = seen.ConvertAll(
            group => group.Where(entry => entry.UserId > 0).Select(entry => (entry.UserId, entry.Nickname, entry.GameScore)).ToList());
        Assert.Equal((2, 30), (known[0].Count, seen[0].Count));
        Assert.Equal(known[0], known[1]);
    }

    [Fact]
    public async Task Players_of_this_server_meet_in_their_recordings()
    {
        var (first, second) = (await Grown(server.Player("recorded")), await Grown(server.Player("follower")));
        // With enough finished races around, some of them are among the next one's racers.
        await Start(first, 0);
        await Win(first);
        // The pattern gives the awaited info a name so that two values can be taken from it in one
        // expression.
        var (own, name) = (await first.Info()) is var info ? (info.UserId, info.NickName) : default;
        // Which recordings join a race varies, so the start is repeated until the first player
        // turns up. Misses at tries 0 to 49 are allowed; the 51st miss fails the test.
        for (int tries = 0; ; tries++)
        {
            var known = (await Start(second, 0)).Players.FindAll(racer => racer.UserId > 0);
            // Frees the door for the next try, and the added stamina keeps the repeated starts
            // from running out.
            await second.Ask<LocalResponse.MultiplayCancel>(new MultiplayCancel());
            await Give(second, Define.ITEM_TYPE.ITEM_TYPE_STAMINA, 5);
            if (known.Find(racer => racer.UserId == own) is not { } met)
            {
                Assert.True(tries < 50);
                continue;
            }
            Assert.Equal(Define.HistoryStateType.ChapterClear, met.PlayHistories[^1].StateType);
            Assert.Equal((name, true), (met.Nickname, met.PlayTime <= 60));   // a race won at once
            break;
        }
    }
}

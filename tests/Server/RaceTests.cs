using System.Net.Http.Json;
using Vantor.Model;

namespace Vantor.Server.Tests;

public class RaceTests(TestServer server)
{
    private static async Task<MultiplayGameInfo> Start(TestPlayer player, int door) =>
        (await player.Ask<LocalResponse.MultiplayStart>("Multi/multiplay-start", new MultiplayStart { SlotIndex = door })).MultiplayGameInfo;

    private static Task<LocalResponse.MultiplaySeasonInfo> Season(TestPlayer player) => player.Ask<LocalResponse.MultiplaySeasonInfo>("multi/get-multiplay-season-info", new GetMultiplaySeasonInfo());
    private static Task<LocalResponse.MultiplayRanking> Ranking(TestPlayer player) => player.Ask<LocalResponse.MultiplayRanking>("Multi/multiplay-ranking", new MultiplayRanking { InitRankMission = true });

    [Fact]
    public async Task A_won_race_lights_a_star_and_opens_a_league_with_a_way_up()
    {
        var player = server.Player("racer");
        Assert.Equal(0, (await Season(player)).SeasonInfo!.Group);
        var race = await Start(player, 1);
        // Every recording ends, or nobody could tell when its racer did.
        Assert.All(race.Players, racer => Assert.True(racer.PlayHistories[^1].StateType is Define.HistoryStateType.ChapterClear or Define.HistoryStateType.GameOver));
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused("Multi/multiplay-start", new MultiplayStart { SlotIndex = 0 }));

        await Win(player);
        var season = await Season(player);
        Assert.Equal((1, 1, 6), (season.SeasonInfo!.Point, season.SeasonInfo.Group, season.SeasonInfo.Tier));
        Assert.Equal(Define.ChapterClearType.CHAPTER_CLEAR, season.MultplayGameInfoList.Single().InGameInfo!.ClearType);

        Assert.Empty((await Ranking(player)).Missions);
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused("multi/multiplay-move-next-tier", new MultiplayMoveNextTier()));
        await player.Ask<LocalResponse.CheatRankingAddLP>("cheat/ranking-add-lp", new CheatRankingAddLP { AddValue = 100 });
        var league = await Ranking(player);
        Assert.Equal(3, league.Missions.Count);
        Assert.Equal(Enumerable.Range(1, league.Rankings.Count), league.Rankings.Select(entry => entry.Rank));
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused("multi/multiplay-move-next-tier", new MultiplayMoveNextTier()));
        await player.Ask<LocalResponse.CheatRankingMissionClear>("cheat/ranking-mission-clear", new CheatRankingMissionClear());
        Assert.Equal((5, 0), (await player.Ask<LocalResponse.MultiplayMoveNextTier>("multi/multiplay-move-next-tier", new MultiplayMoveNextTier())).SeasonInfo is var next ? (next.Tier, next.LP) : default);
    }

    [Fact]
    public async Task A_race_that_is_left_before_it_begins_frees_its_door()
    {
        var player = server.Player("hesitant");
        await Start(player, 0);
        await player.Ask<LocalResponse.MultiplayCancel>("Multi/multiplay-cancel", new MultiplayCancel());
        Assert.Equal(0, (await Start(player, 0)).SlotIndex);
        await player.Ask<LocalResponse.StartPointBuff>("ingame/start-point-buff", new StartPointBuff());
        Assert.Equal(ResultCode.InvalidUserState, await player.Refused("Multi/multiplay-cancel", new MultiplayCancel()));
        // Given up on the first floor: a league all the same, and no star below none.
        await player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver { GiveUp = true });
        Assert.Equal((1, 0, 1), (await Season(player)).SeasonInfo is { } season ? (season.Grade, season.Point, season.Group) : default);
    }

    private static async Task Win(TestPlayer player)
    {
        var map = (await player.Ask<LocalResponse.CheatDirectBoss>("cheat/direct-boss", new CheatDirectBoss())).InGameInfo.ChapterInfo!;
        await player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = map.CurrentStageID, ChapterID = map.Id });
        await player.Ask<LocalResponse.ClearChapter>("cheat/clear-stage", new CheatClearStage());
    }

    [Fact]
    public async Task The_last_one_loses_a_star_and_still_gets_a_few_points()
    {
        var player = server.Player("last one");
        await Start(player, 0);
        await Win(player);
        var before = (await Season(player)).SeasonInfo!;
        await Start(player, 1);
        await player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver { GiveUp = true });
        var after = (await Season(player)).SeasonInfo!;
        Assert.Equal((1, 0), (before.Point, after.Point));
        Assert.True(after.LP > before.LP && after.Exp > before.Exp);
    }

    [Fact]
    public async Task A_race_keeps_its_clock_and_one_that_outlives_its_season_counts_for_none()
    {
        await using var own = await GameServer.StartAsync(server.Options with { DataFolder = Path.Combine(server.Data, "seasons") });
        using var http = new HttpClient { BaseAddress = new(own.Url) };
        var player = new TestPlayer(own.Url, "sleeper");
        await Start(player, 0);
        await Win(player);
        var race = await Start(player, 1);

        // Whoever comes back finds the same race, with the time that has passed meanwhile.
        await http.PostAsJsonAsync("server/clock", new { Add = "00:05:00" });
        var found = (await Season(player)).MultplayGameInfoList.Single(game => game.GameId == race.GameId).InGameInfo!;
        Assert.Equal((race.InGameInfo!.StartTime, race.InGameInfo.EndTime), (found.StartTime, found.EndTime));

        await http.PostAsJsonAsync("server/clock", new { Add = "31.00:00:00" });
        var next = await Season(player);
        Assert.Equal(race.GameId, Assert.Single(next.MultplayGameInfoList).GameId);
        Assert.NotEqual(next.PrevSeasonInfo!.SeasonId, next.SeasonInfo!.SeasonId);
        await player.Ask<LocalResponse.GameOver>("outgame/game-over", new GameOver { GiveUp = true });
        Assert.Equal((next.SeasonInfo.Point, next.SeasonInfo.LP, next.SeasonInfo.Exp), (await Season(player)).SeasonInfo is { } season ? (season.Point, season.LP, season.Exp) : default);

        // The last season's gift waits, and is given once.
        var gift = await player.Ask<LocalResponse.MultiplaySeasonResult>("multi/multiplay-season-result", new MultiplaySeasonResult());
        Assert.Equal((true, 30), (gift.SeasonInfo.Rewarded, gift.SeasonInfo.Rank));
        Assert.Contains(gift.Reward.RewardList, item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_GOLD && item.itemValue == 1000);
        Assert.Equal(ResultCode.AlreadyReward, await player.Refused("multi/multiplay-season-result", new MultiplaySeasonResult()));
    }
}

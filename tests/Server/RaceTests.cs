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

        var map = await player.Ask<LocalResponse.CheatDirectBoss>("cheat/direct-boss", new CheatDirectBoss());
        await player.Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = map.InGameInfo.ChapterInfo!.CurrentStageID, ChapterID = map.InGameInfo.ChapterInfo.Id });
        await player.Ask<LocalResponse.ClearChapter>("cheat/clear-stage", new CheatClearStage());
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
}

using Vantor.Model;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Race;

/// <summary>What the end of a race changes: the place among the racers gives or takes a star of the rift, and league points.</summary>
internal static class RaceEnd
{
    private const int WorstLp = 4, LpEachPlace = 4;

    /// <summary>Closes the race of the run that has just ended; gives the seconds that it took. 0 for a run that was none.</summary>
    public static int Finish(Player player, InGameInfo run, Define.ChapterClearType outcome, int score)
    {
        if (run.GameType != Define.GameType.Multi || player.Season is not { } season) return 0;
        int seconds = player.SecondsSince(run.ChapterStartTime);
        if (player.Races.Find(race => race.GameId == run.GameId) is not { InGameInfo: { } game } race) return seconds;

        (game.GameStateType, game.ClearType, game.ClearTimeSec, game.TotalScore) = (Define.GameStateType.Completed, outcome, seconds, score);
        (game.StageClearSecs, game.ChapterInfo) = (run.StageClearSecs, run.ChapterInfo);
        if (game.SeasonId != season.SeasonId) return seconds;
        int place = Place(player, race, outcome, seconds), racers = race.Players.Count + 1;
        bool won = outcome == Define.ChapterClearType.CHAPTER_CLEAR;
        if (won && place <= (racers + 1) / 2) MoveStar(season, 1);
        else if (!won && place > racers / 2) MoveStar(season, -1);

        season.LP += won ? WorstLp + (racers - place) * LpEachPlace : WorstLp / 2;
        season.GameScore += score;
        season.Exp += BattleAmounts.Number(Table.Get<TableCommonRiftInfo>().Get(season.Grade)?.Exp);
        if (season.Tier == 0) (season.Tier, season.Group) = (Table.Get<TableRankLeagueSetting>().GetRows().Max(league => league.Tier), 1);
        player.BestTier = player.BestTier == 0 ? season.Tier : Math.Min(player.BestTier, season.Tier);
        return seconds;
    }

    /// <summary>The others go on to the end of their recordings; whoever beat the chapter earlier is ahead.</summary>
    private static int Place(Player player, MultiplayGameInfo race, Define.ChapterClearType outcome, int seconds)
    {
        var own = new MultiplayUser { UserId = player.Info.UserId, PlayTime = seconds };
        foreach (var (stage, second) in race.InGameInfo!.StageClearSecs.OrderBy(entry => entry.Key))
            own.PlayHistories.Add(new() { Stage = stage, ElapsedTime = second, StateType = Define.HistoryStateType.StageClear });
        int last = own.LastStage();
        if (outcome == Define.ChapterClearType.CHAPTER_CLEAR && own.PlayHistories.Count > 0) own.PlayHistories[^1].StateType = Define.HistoryStateType.ChapterClear;
        else last = race.InGameInfo.ChapterInfo?.CurrentStageID ?? last;
        const double end = int.MaxValue;
        return RaceRules.Rank([.. race.Players.Select(racer => (racer, racer.LastStage())), (own, last)], end).IndexOf(own) + 1;
    }

    /// <summary>A full grade leads to the next one, an empty one back.</summary>
    private static void MoveStar(UserSeasonInfo season, int by)
    {
        var rifts = Table.Get<TableCommonRiftInfo>();
        season.Point += by;
        if (season.Point >= (rifts.Get(season.Grade)?.NextPoint ?? 0) && rifts.Get(season.Grade + 1) != null) (season.Grade, season.Point) = (season.Grade + 1, 0);
        else if (season.Point < 0) (season.Grade, season.Point) = season.Grade > 1 ? (season.Grade - 1, (rifts.Get(season.Grade - 1)?.NextPoint ?? 1) - 1) : (1, 0);
    }
}

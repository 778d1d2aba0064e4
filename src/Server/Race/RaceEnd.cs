using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Race;

/// <summary>What the end of a race changes in the player's season.</summary>
internal static class RaceEnd
{
    /// <summary>Closes the race of the run that has just ended. None for a run that was no race, or one whose season is over.</summary>
    public static RaceResult? Finish(Player player, InGameInfo run, Define.ChapterClearType outcome, int score)
    {
        if (player.Races.Find(race => race.GameId == run.GameId) is not { InGameInfo: { } game } race) return null;

        game.GameStateType = Define.GameStateType.Completed;
        game.ClearType = outcome;
        game.ClearTimeSec = player.SecondsSince(run.ChapterStartTime);
        game.TotalScore = score;
        game.StageClearSecs = run.StageClearSecs;
        game.ChapterInfo = run.ChapterInfo;
        if (player.Season is not { } season || game.SeasonId != season.SeasonId) return null;

        int gradeBefore = season.Grade;
        var result = race.GetResult();
        game.Stars = season.MoveStar(result.Stars);
        season.LP += result.LeaguePoints;
        season.Exp += result.Experience;
        season.GameScore += score;

        JoinLeague(player, season);

        if (season.Grade > gradeBefore)
        {
            BattlePassRules.Score(player, BattlePassScoreType.MultiGradeUp);
            player.News.Add(new LocalResponse.MegaphoneSeasonGrade { Nickname = player.Info.NickName, Grade = season.Grade });
        }
        return result;
    }

    /// <summary>The first race of a season finds a group: in the league that the last season left, or in the lowest.</summary>
    private static void JoinLeague(Player player, UserSeasonInfo season)
    {
        if (season.Tier == 0) season.Tier = Table.Get<TableRankLeagueSetting>().GetRows().Max(league => league.Tier);
        if (season.Group == 0)
        {
            season.Group = 1;
            season.GroupTime = player.Now;
        }
        player.BestTier = player.BestTier == 0 ? season.Tier : Math.Min(player.BestTier, season.Tier);
    }
}

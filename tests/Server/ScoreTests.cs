/*
 * Checks how scores are made up, by setting the state of a run or a season directly on the
 * server's objects and then ending the run or race with an ordinary request. The first test
 * prepares a known number of deeds and compares the lines of the score that are not zero. The
 * second takes the properties of the season's record before and after every step and compares the
 * names of those that changed. Anything that counts where it should not therefore shows up as an
 * extra name.
 */
using Vantor.Model;
using Vantor.Server.Race;
using Vantor.Server.Run;
using static Vantor.Model.Define.ScoreInfoEnum;

namespace Vantor.Server.Tests;

/// <summary>What each deed of a run, of a race and of a league counts for, and that it counts for nothing else.</summary>
public sealed class ScoreTests(RuleServer server) : IClassFixture<RuleServer>
{
    /// <summary>
    /// Both cases prepare the same run, and only the ending differs. Winning raises floor from 20
    /// to 30 and brings in difficulty, time, hp and badges, which a lost run does not get.
    /// </summary>
    [Theory]
    [InlineData(false, "floor 20, strongest 3, unhurt 20, snacks 10, curses 10, removed 5, enhanced 10")]
    [InlineData(
        true,
        "floor 30, difficulty 100, time 18, strongest 3, unhurt 20, snacks 10, curses 10, removed 5, enhanced 10, hp 7, badges 9")]
    public async Task EachLineOfAScoreCountsOneThing(bool isWon, string lines)
    {
        await Task.Yield();   // the tables are for this test alone
        var player = server.Create();
        // Writes into the row of chapter 1 itself, which is why the test cannot share its tables.
        Table.Get<TableChapterCommon>().GetData(1)!.NightmareGrade = 2;
        var run = player.Enter(StageType.EnemyBoss);
        // The order matters: the card is removed before any is enchanted, so it cannot be one of
        // the two, and the curse comes last, so it is neither removed nor enchanted. FindAll
        // returns a new list, so the deck may change during the loop.
        CardWork.Remove(run, run.UserDeckList[0].InstanceId);
        foreach (var card in run.UserDeckList.FindAll(CardWork.CanEnchant).Take(2)) CardWork.Enchant(run, card.InstanceId);
        run.AddCard(Table.Get<TableSkill>().GetRows().Find(row => row.skillType == SkillType.Curse)!.Id);
        foreach (var snack in new[] { "rice_ball1", "chili_skewer1" }) run.AddSnack(snack);
        (run.ChapterInfo!.ClearList, run.ScoreInfo[(int)MAX_DAMAGE], run.ScoreInfo[(int)NODAMAGE_TURN], run.CurHP) = ([1, 2], 3, 4, 7);
        // 42.9 minutes into the run, not a whole number, so the expected time of 18 also fixes how
        // the fraction is treated.
        player.Self.Now = run.ChapterStartTime.AddMinutes(42.9);

        (List<int> score, bool isRecord) = ([], false);
        if (isWon)
        {
            player.BeginBattle();
            // Set just before the end, so that beginning the battle cannot change it. Clearing
            // adds a reward that varies, and taking RewBadge off again leaves the 9 that is
            // expected.
            run.IngameBadge = 9;
            var end = player.Ask<LocalResponse.ClearChapter>(new CheatClearStage());
            (score, isRecord) = (end.ScoreInfo, end.isHighScore);
            score[(int)REMAIN_BADGE] -= run.RewBadge;   // drawn by chance
        }
        else
        {
            var end = player.Ask<LocalResponse.GameOver>(new GameOver());
            (score, isRecord) = (end.ScoreInfo, end.isHighScore);
        }
        // The player is new, so even a lost run is the best so far.
        Assert.True(isRecord);
        // The position is the index in ScoreInfoEnum. The first and last names are expected in no
        // case, so points there would show in the text and fail the test.
        string[] names =
        [
            "",
            "floor",
            "difficulty",
            "time",
            "strongest",
            "unhurt",
            "snacks",
            "curses",
            "removed",
            "enhanced",
            "hp",
            "badges",
            "end",
        ];
        Assert.Equal(
            lines,
            string.Join(", ", score.Index().Where(line => line.Item != 0).Select(line => $"{names[line.Index]} {line.Item}")));
    }

    /// <summary>
    /// What the season's record of a player has changed in, step by step. Rivals, league and places gained stay where they are.
    /// </summary>
    [Fact]
    public async Task EachStepOfASeasonMovesWhatItEarns()
    {
        await Task.Yield();   // the tables are for this test alone
        var player = server.Create();
        player.Info.Exp = 3000;
        var season = Seasons.Of(player.Self);
        // One entry for each step, naming the changed properties in the order in which reflection
        // lists them. ToList runs the steps one after another on the same season, so each builds
        // on the last: only the first race sets Tier, Group and GroupTime.
        Assert.Equal(
        [
            "Point Exp GameScore Tier Group GroupTime LP",
            "Point Exp GameScore LP",
            "Rank",
            "Tier Rank LP",
            "Point Exp GameScore LP",
        ], new[] { Race, Race, Look, MoveUp, Race }.Select(step =>
        {
            // Done before the facts are taken, so none of this counts as a change. With Point back
            // at 0, the points of a race stand out every time.
            player.Self.Now += TimeSpan.FromHours(1);
            (player.Info.Stamina, season.Point) = (60, 0);
            var before = Facts();
            step();
            // Except compares pairs of name and value. If Point goes from 0 to 30, the pair with
            // 30 is new and its name stays; an unchanged LP drops out.
            return string.Join(' ', Facts().Except(before).Select(fact => fact.Name));
        }).ToList());
        Assert.Equal(player.Self.History.Sum(race => race.TotalScore), season.GameScore);

        List<(string Name, object? Value)> Facts() =>
            [.. typeof(UserSeasonInfo).GetProperties().Select(member => (member.Name, member.GetValue(season)))];
        void Look() => player.Ask<LocalResponse.MultiplayRanking>(new MultiplayRanking { InitRankMission = true });
        // Runs a whole race, skipping to the boss. The answer must agree with the record, and the
        // player comes first among the rivals and himself, hence the + 1.
        void Race()
        {
            player.Ask<LocalResponse.MultiplayStart>(new MultiplayStart());
            var map = player.Ask<LocalResponse.CheatDirectBoss>(new CheatDirectBoss()).InGameInfo.ChapterInfo!;
            player.BeginBattle();
            var end = player.Ask<LocalResponse.ClearChapter>(new CheatClearStage());
            Assert.Equal((season.Grade, season.Point), (end.MultiplayGrade, end.MultiplayPoint));
            Assert.Equal((1, player.Self.Races[0].Players.Count + 1), (player.Self.History[^1].Place, player.Self.History[^1].Racers));
        }
        void MoveUp()
        {
            // Raised within the step, after the facts were taken, and before Look, so that the
            // ranking is asked for with the new LP.
            season.LP = 1000;
            Look();
            player.Ask<LocalResponse.CheatRankingMissionClear>(new CheatRankingMissionClear());
            player.Ask<LocalResponse.MultiplayMoveNextTier>(new MultiplayMoveNextTier());
        }
    }
}

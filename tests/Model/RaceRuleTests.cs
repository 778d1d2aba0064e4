/*
 * Checks the rules of racing against recorded runs: where a racer is at a given time, how racers
 * are ranked, how a finished race becomes a recording, and what each place is paid. The first two
 * tests build their recordings with Racer; the other two set up their own input.
 */
using Vantor.Model;
using State = Vantor.Model.Define.HistoryStateType;

namespace Vantor.Model.Tests;

public class RaceRuleTests
{
    /// <summary>
    /// Each time closes one stage, counted from 1, and only the last entry gets the end state.
    /// Times are seconds since the start, rising, and at least one is needed because times[^1]
    /// throws on an empty array.
    /// </summary>
    private static MultiplayUser Racer(string name, State end, params double[] times) => new()
    {
        Nickname = name, PlayTime = (int)Math.Ceiling(times[^1]),
        PlayHistories =
        [
            .. times.Select((time, i) => new PlayHistory
            {
                Stage = i + 1,
                ElapsedTime = time,
                StateType = i == times.Length - 1 ? end : State.StageClear,
            }),
        ],
    };

    [Theory]
    [InlineData(0, 1, State.None)]
    [InlineData(9.9, 1, State.None)]
    [InlineData(10, 2, State.StageClear)] // an event of this very moment has happened
    [InlineData(25, 3, State.StageClear)]
    [InlineData(31, 3, State.GameOver)]   // past the end the racer stays where the run ended
    public void A_recording_tells_where_its_racer_is(double time, int stage, State state)
    {
        // Stages 1 and 2 are cleared at 10 and 20, so 25 falls in stage 3; the run ends at 30, and
        // 31 gives no stage 4.
        var racer = Racer("Wick", State.GameOver, 10, 20, 30);
        Assert.Equal((stage, state), (racer.StageAt(time), racer.StateAt(time)));
    }

    [Fact]
    public void The_farthest_is_ahead_then_who_has_won_then_who_came_first()
    {
        MultiplayUser[] racers =
        [
            Racer("late", State.ChapterClear, 10, 20, 60),
            Racer("fallen", State.GameOver, 5, 15, 25),
            Racer("early", State.ChapterClear, 8, 18, 50),
            Racer("slow", State.GameOver, 40, 90),
        ];
        // The lambda reads the variable racers itself, so the list assigned further down is the
        // one ranked by the last call.
        string[] At(double time) =>
        [
            .. RaceRules.Rank([.. racers.Select(racer => (racer, racer.StageAt(time)))], time).Select(racer => racer.Nickname),
        ];
        // At 0 everyone is on stage 1 with nothing cleared, so the order of the input stays.
        Assert.Equal(["late", "fallen", "early", "slow"], At(0));
        // Three racers are on stage 3, reached at 15, 18 and 20; fallen leads although its run
        // ended at 25.
        Assert.Equal(["fallen", "early", "late", "slow"], At(30));
        // Now early and late have won, at 50 and 60, and pass fallen; slow never got beyond stage
        // 2.
        Assert.Equal(["early", "late", "fallen", "slow"], At(100));
        // The first to finish has won, even if another one came to the last stage before.
        racers = [Racer("dawdler", State.ChapterClear, 10, 90), Racer("sprinter", State.ChapterClear, 20, 50)];
        Assert.Equal(["sprinter", "dawdler"], At(100));
    }

    /// <summary>Whom others will run against.</summary>
    [Theory]
    [InlineData(Define.ChapterClearType.CHAPTER_CLEAR, "1 StageClear 10, 2 ChapterClear 25")]
    [InlineData(Define.ChapterClearType.GAME_OVER, "1 StageClear 10, 2 StageClear 25, 3 GameOver 40")]
    [InlineData(Define.ChapterClearType.NONE, "1 StageClear 10, 2 StageClear 25")]
    public void A_race_is_recorded_stage_by_stage(Define.ChapterClearType outcome, string recorded)
    {
        // Stage 2 is entered before stage 1, yet the recording must start with 1. A cleared
        // chapter turns the last cleared stage into ChapterClear at 25, a lost one adds the
        // current stage 3 at 40, and NONE adds nothing.
        var race = new MultiplayGameInfo
        {
            UserId = 5,
            InGameInfo = new()
            {
                Character = new() { Id = 2, Level = 9, CurrentSkinId = "apron" },
                ClearType = outcome,
                ClearTimeSec = 40,
                StageClearSecs = { [2] = 25, [1] = 10 },
                ChapterInfo = new() { CurrentStageID = 3 },
            },
        };

        var own = race.OwnRecording();
        Assert.Equal((5, 2, "apron"), (own.UserId, own.CharacterId, own.CharacterSkinId));
        Assert.Equal(outcome == Define.ChapterClearType.CHAPTER_CLEAR, own.IsClear);
        var entries = own.PlayHistories.Select(entry => $"{entry.Stage} {entry.StateType} {entry.ElapsedTime}");
        Assert.Equal(recorded, string.Join(", ", entries));
    }

    [Theory]
    [InlineData(1, 200, 3), InlineData(2, 150, 3), InlineData(3, 100, 3)]
    public void The_first_place_pays_most(int place, int gold, int tokens)
    {
        // Gold has a range of 100 to 200, spread evenly over three places as 200, 150 and 100;
        // tokens have a fixed count, so each place gets 3.
        var rift = new CommonRiftInfo { RewardView = "타입:골드,아이디:0,최소:100,최대:200\n타입:토큰,아이디:oil,수량:3" };
        var reward = rift.GetReward(place, racers: 3);
        Assert.Equal([Define.ITEM_TYPE.ITEM_TYPE_GOLD, Define.ITEM_TYPE.ITEM_TYPE_TOKEN], reward.Select(item => item.itemType));
        Assert.Equal([gold, tokens], reward.Select(item => (int)item.itemValue));
    }
}

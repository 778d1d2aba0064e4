/*
 * Checks when an event chapter is open to a player and when its limited plays are counted afresh.
 * The open test fills a small season level table first, because a condition on the season level
 * turns experience into a level through it. xUnit builds a new instance for each case, so changes
 * to _player do not reach the next one.
 */
namespace Vantor.Model.Tests;

[Collection("Tables")]
public sealed class ChapterRuleTests : PlayerData.SmallTables
{
    private static readonly DateTime Start = new(2026, 1, 31, 0, 0, 0, DateTimeKind.Utc);
    private static readonly DateTime End = Start.AddDays(7);

    private readonly UserInfo _player = new()
    {
        ClearChapterList =
        [
            new() { Id = 2, isClear = true, PlayCount = 3, LastPlayDate = Start.AddHours(23) },
            new() { Id = 4 },
        ],
    };

    /// <summary>
    /// The limits themselves count as met: 50 experience reaches level 2 but not level 3 at 51, and
    /// 10 items satisfy 10 but not 11. A condition that cannot be read keeps the chapter closed.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("챕터클리어:2", true)]
    [InlineData("챕터클리어:3", false)]
    [InlineData("챕터클리어:4", false)]   // only entered
    [InlineData("시즌레벨:2", true)]
    [InlineData("시즌레벨:3", false)]
    [InlineData("유저레벨:2", false)]
    [InlineData("경쟁모드등급:4", true)]
    [InlineData("경쟁모드등급:5", false)]
    [InlineData("아이템보유:타입:골드,아이디:0,수량:10", true)]
    [InlineData("아이템보유:타입:골드,아이디:0,수량:11", false)]
    [InlineData("unreadable", false)]
    public void An_event_chapter_asks_for_everything_in_its_condition(string condition, bool open)
    {
        var chapter = new ChapterCommonInfoData
        {
            ChapterState = ChapterType.Event,
            Open_Condition = $"시작:{Start:s}\n종료:{End:s}\n{condition}",
        };
        Fill(new TableMultiPlaySeasonLevel(),
        [
            new() { Level = 1 },
            new() { Level = 2, Exp = 50 },
            new() { Level = 3, Exp = 51 },
        ]);
        bool IsOpen(DateTime now) => chapter.CheckUsingEventMode(_player, seasonExp: 50, riftGrade: 4, itemCount: _ => 10, now);
        // Both ends of the period belong to it; one second outside, the chapter is closed whatever
        // the condition says.
        Assert.Equal((open, open), (IsOpen(Start), IsOpen(End)));
        Assert.Equal((false, false), (IsOpen(Start.AddSeconds(-1)), IsOpen(End.AddSeconds(1))));
    }

    [Fact]
    public void Plays_start_again_with_their_period()
    {
        var daily = new ChapterCommonInfoData { Id = 2, PlayCount = 3, ResetType = ChapterResetType.Daily };
        Assert.False(daily.CheckPlayCount(_player, Start.AddHours(23.9)));
        // This call also sets the stored count back to 0, which the next line checks, so it must
        // come after the refusal above.
        Assert.True(daily.CheckPlayCount(_player, Start.AddDays(1)));   // the 1st after the 31st
        Assert.Equal(0, _player.ClearChapterList[0].PlayCount);
        Assert.True(new ChapterCommonInfoData { Id = 2 }.CheckPlayCount(_player, Start));   // without a limit
    }
}

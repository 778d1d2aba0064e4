/*
 * Checks the lookups of the master data tables against small rows built in memory, without reading
 * a file. A test makes a table, hands it rows through Add and compares what a lookup returns with
 * the ids, levels or counts expected. The rows are near misses of one another, so a lookup that
 * ignores one condition returns a wrong row instead of passing. Where a lookup sorts, the rows are
 * added in another order, so the sorting is checked as well. The tests share only two fixed dates.
 */
namespace Vantor.Model.Tests.MasterData;

public class LookupTests
{
    private static readonly DateTime Start = new(2026, 3, 1, 0, 0, 0, DateTimeKind.Utc);
    /// <summary>
    /// March has 31 days, so End is Start plus 31 days; the calendar rows further down count on
    /// that for their borders.
    /// </summary>
    private static readonly DateTime End = Start.AddMonths(1);

    /// <summary>The kinds of periods differ in whether their first and last moment belong to them.</summary>
    [Fact]
    public void Periods_have_their_own_ends()
    {
        var seasons = new TableCommonMultiPlayInfo();
        seasons.Add([new() { Id = 1, SeasonStartTime = Start, SeasonEndTime = End }]);
        var sheets = new TableAttendance();
        sheets.Add([new() { Id = 1, Start = Start, End = End }]);
        var events = new TableGameEvent();
        events.Add([new() { Id = "1", StartTime = Start, EndTime = End }]);
        var crafts = new TableCraftGroup();
        crafts.Add([new() { GroupId = "1", StartTime = Start, EndTime = End }]);

        // The two border moments tell the rules apart: a multiplay season and an attendance sheet
        // hold their start but not their end, a game event holds its end but not its start, and a
        // craft group holds both.
        Assert.Equal((true, false), (seasons.GetCommonMultiPlay(Start) != null, seasons.GetCommonMultiPlay(End) != null));
        Assert.Equal((true, false), (sheets.Get(Start) != null, sheets.Get(End) != null));
        Assert.Equal((0, 1), (events.GetEventDatas(Start, 1).Count, events.GetEventDatas(End, 1).Count));
        Assert.Equal((1, 1), (crafts.GetGroupList(Start).Count, crafts.GetGroupList(End).Count));
        // A season can be the last one as soon as it has begun, even when it is over: one second
        // before Start there is none, while at End season 1 comes back although GetCommonMultiPlay
        // no longer finds it.
        Assert.Equal((null, 1), (seasons.GetLastCommonMultiPlay(Start.AddSeconds(-1))?.Id, seasons.GetLastCommonMultiPlay(End)?.Id));
    }

    /// <summary>Each among neighbours that differ from it in one thing.</summary>
    [Fact]
    public void Lookups_find_their_own_rows()
    {
        var chapters = new TableChapterCommon();
        chapters.Add(
        [
            new() { Id = 6, ChapterGroup = 2, NightmareGrade = 1 },
            new() { Id = 1, ChapterGroup = 1 },
            new() { Id = 2, ChapterGroup = 1, NightmareGrade = 1 },
            new() { Id = 3, ChapterGroup = 1, NightmareGrade = 2, isHide = true },
            new() { Id = 4, ChapterGroup = 1, NightmareGrade = 3, ChapterState = ChapterType.Multi },
            new() { Id = 5, ChapterGroup = 2, NightmareGrade = 1, ChapterState = ChapterType.Event },
        ]);
        // Row 1 leaves NightmareGrade at 0, so grade 0 asks for the plain chapter of the group.
        Assert.Equal(1, chapters.GetNightmareChapter(1, 0)?.Id);
        Assert.Equal(2, chapters.GetNightmareChapter(1, 1)?.Id);
        // Rows 6 and 5 agree in group and grade and differ only in ChapterState; the event chapter
        // must not be taken.
        Assert.Equal(6, chapters.GetNightmareChapter(2, 1)?.Id);
        // Grades 2 and 3 of group 1 are passed over because row 3 is hidden and row 4 is a Multi
        // chapter, which leaves grade 1 in row 2.
        Assert.Equal(2, chapters.GetMaxNightmareInfo(1)?.Id);

        // Rows keep the order in which they were added, hence 6 before 1. With the flag true the
        // hidden row 3 drops out, with false it stays.
        Assert.Equal([6, 1, 2], Ids(ChapterType.Single, isHideCheat: true));
        Assert.Equal([6, 1, 2, 3], Ids(ChapterType.Single, isHideCheat: false));
        Assert.Equal([5], Ids(ChapterType.Event, isHideCheat: true));

        List<int> Ids(ChapterType type, bool isHideCheat) =>
            chapters.GetChapterListByType(type, isHideCheat).ConvertAll(row => row.Id);

        var calendar = new TableEventCalendar();
        calendar.Add(
        [
            .. new[] { (4, -9, -1), (3, -9, 0), (2, 5, 40), (1, 31, 40), (0, 32, 40) }.Select(row => new EventCalendarData
            {
                Order = row.Item1,
                StartTime = Start.AddDays(row.Item2),
                EndTime = Start.AddDays(row.Item3),
            }),
        ]);
        // A row counts when it touches the span, borders included. Order 3 ends exactly at Start
        // and order 1 begins exactly at End, day 31, so both stay; order 4 ends a day too early
        // and order 0 begins a day too late.
        Assert.Equal([1, 2, 3], calendar.GetEventCalendarData(Start, End).Select(row => row.Order));

        var events = new TableGameEvent();
        events.Add(
        [
            new() { Id = "late", StartTime = Start, EndTime = End, Level = 5 },
            new() { Id = "second", StartTime = Start, EndTime = End, Order = 2 },
            new() { Id = "first", StartTime = Start, EndTime = End, Order = 1 },
        ]);
        // The row of Level 5 is out of reach at level 4; without that check it would come first,
        // since its Order is unset.
        Assert.Equal(["first", "second"], events.GetEventDatas(End, 4).Select(row => row.Id));

        var recipes = new TableCraftItem();
        recipes.Add(
        [
            new() { CraftId = "b", GroupId = "1", Order = 2 },
            new() { CraftId = "a", GroupId = "1", Order = 1 },
            new() { CraftId = "c", GroupId = "2" },
        ]);
        Assert.Equal(["a", "b"], recipes.CraftItemList_byGroup("1").Select(row => row.CraftId));

        var levels = new TableBattlePassReward();
        levels.Add(
        [
            new() { PassGroupId = 1, Level = 2 },
            new() { PassGroupId = 2, Level = 1 },
            new() { PassGroupId = 1, Level = 1 },
        ]);
        Assert.Equal([1, 2], levels.GetBattlePassRewardList(1).Select(row => row.Level));

        var snacks = new TableInstanceBuff();
        snacks.Add(
        [
            new() { Id = "tea1", InstanceBuffType = 5, Grade = 1 },
            new() { Id = "tea2", InstanceBuffType = 5, Grade = 2 },
            new() { Id = "tea3", InstanceBuffType = 5, Grade = 3 },
            new() { Id = "bun1", InstanceBuffType = 6, Grade = 1 },
        ]);
        // Asked by type alone, the middle one of three grades comes back, and a type with a single
        // row gives that row. GetInstanceBuff takes the grade first and the type second.
        Assert.Equal("tea2", snacks.GetInstnaceBuffByType(5)?.Id);
        Assert.Equal("bun1", snacks.GetInstnaceBuffByType(6)?.Id);
        Assert.Equal("tea3", snacks.GetInstanceBuff(3, 5)?.Id);
        Assert.Null(snacks.GetInstnaceBuffByType(7));

        var seasons = new TableMultiPlaySeasonLevel();
        seasons.Add([new() { Level = 1, Exp = 0 }, new() { Level = 2, Exp = 100 }, new() { Level = 3, Exp = 300 }]);
        // Here Exp is where a level begins: 99 is still level 1, 100 opens level 2, and 999 stays
        // at the last row.
        Assert.Equal([1, 2, 3], new[] { 99, 100, 999 }.Select(exp => seasons.GetFromExp(exp)?.Level));
    }

    /// <summary>
    /// A band includes both of its ends. With a percent sign the bounds are shares of the count
    /// given to Holds: rank 3 of 30 is exactly 10% and still in the first band, rank 4 is about
    /// 13.3% and belongs to the second.
    /// </summary>
    [Theory]
    [InlineData("1", "1", 1, true), InlineData("2", "3", 3, true), InlineData("2", "3", 4, false), InlineData("2", "3", 1, false)]
    [InlineData("1%", "10%", 3, true), InlineData("1%", "10%", 4, false), InlineData("11%", "20%", 4, true)]   // of thirty
    public void A_place_lies_in_its_band(string min, string max, int rank, bool isIn) =>
        Assert.Equal(isIn, new MultiPlayRewardSeason { Min = min, Max = max }.Holds(rank, 30));

    [Theory]
    [InlineData(0, 1)]
    [InlineData(99, 1)]
    [InlineData(100, 2)]
    [InlineData(600, 3)]
    [InlineData(9999, 3)]
    public void A_level_ends_at_its_experience(int exp, int level)
    {
        var table = new TableUserLevel();
        // Here Exp is where a level ends, unlike the season levels above: 99 is level 1 and 100 is
        // already level 2. The last level has no end, so 600 and 9999 both give 3.
        table.Add([new() { Level = 1, Exp = 100 }, new() { Level = 2, Exp = 300 }, new() { Level = 3, Exp = 600 }]);
        Assert.Equal(level, table.GetUserLevel(exp));
    }

    [Fact]
    public void Draws_follow_their_weights_and_reach_every_row()
    {
        var table = new TableEquipmentProb();
        // The number that ends the sheet name is the one GetEquipmentPrb is asked for. Row 1 has
        // no Prob and must not be drawn; the other two weigh the same, so 200 draws miss one of
        // them with a negligible chance.
        table.Add([new() { Id = 1 }, new() { Id = 2, Prob = 5 }, new() { Id = 3, Prob = 5 }], "Equipment_Prob_1");
        table.Add([new() { Id = 1 }], "Equipment_Prob_2");
        Assert.Equal([2, 3], Enumerable.Range(0, 200).Select(_ => table.GetEquipmentPrb(1)!.Id).Distinct().Order());
        // A sheet whose rows have no weight yields null, not its only row.
        Assert.Null(table.GetEquipmentPrb(2));

        var tips = new TableGapGuide();
        tips.Add(
        [
            new() { Id = "a" },
            new() { Id = "b", ViewType = GapGuideType.Single },
            new() { Id = "c", ViewType = GapGuideType.Multi },
        ]);
        // The test never fills this list itself, so the draws must note in it what was told. Two
        // rows fit Single, b and the one without a ViewType; as a pair of draws must give both in
        // all twenty rounds, the draws have to begin anew once both are told.
        List<string> told = [];
        for (int round = 0; round < 20; round++)
        {
            var two = Enumerable.Range(0, 2).Select(_ => tips.GetRandomData(1, GapGuideType.Single, told)!.Id);
            Assert.Equal(["a", "b"], two.Order());
        }
    }
}

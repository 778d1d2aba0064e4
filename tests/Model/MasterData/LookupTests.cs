namespace Vantor.Model.Tests.MasterData;

public class LookupTests
{
    private static readonly DateTime Start = new(2026, 3, 1, 0, 0, 0, DateTimeKind.Utc);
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

        Assert.Equal((true, false), (seasons.GetCommonMultiPlay(Start) != null, seasons.GetCommonMultiPlay(End) != null));
        Assert.Equal((true, false), (sheets.Get(Start) != null, sheets.Get(End) != null));
        Assert.Equal((0, 1), (events.GetEventDatas(Start, 1).Count, events.GetEventDatas(End, 1).Count));
        Assert.Equal((1, 1), (crafts.GetGroupList(Start).Count, crafts.GetGroupList(End).Count));
        Assert.Equal((null, 1), (seasons.GetLastCommonMultiPlay(Start.AddSeconds(-1))?.Id, seasons.GetLastCommonMultiPlay(End)?.Id));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(99, 1)]
    [InlineData(100, 2)]
    [InlineData(600, 3)]
    [InlineData(9999, 3)]
    public void A_level_ends_at_its_experience(int exp, int level)
    {
        var table = new TableUserLevel();
        table.Add([new() { Level = 1, Exp = 100 }, new() { Level = 2, Exp = 300 }, new() { Level = 3, Exp = 600 }]);
        Assert.Equal(level, table.GetUserLevel(exp));
    }

    [Fact]
    public void Draws_follow_their_weights_and_reach_every_row()
    {
        var table = new TableEquipmentProb();
        table.Add([new() { Id = 1 }, new() { Id = 2, Prob = 5 }, new() { Id = 3, Prob = 5 }], "Equipment_Prob_1");
        table.Add([new() { Id = 1 }], "Equipment_Prob_2");
        Assert.Equal([2, 3], Enumerable.Range(0, 200).Select(_ => table.GetEquipmentPrb(1)!.Id).Distinct().Order());
        Assert.Null(table.GetEquipmentPrb(2));

        var tips = new TableGapGuide();
        tips.Add([new() { Id = "a" }, new() { Id = "b", ViewType = GapGuideType.Single }, new() { Id = "c", ViewType = GapGuideType.Multi }]);
        List<string> told = [];
        for (int round = 0; round < 20; round++) Assert.Equal(["a", "b"], Enumerable.Range(0, 2).Select(_ => tips.GetRandomData(1, GapGuideType.Single, told)!.Id).Order());
    }
}

using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Run;

namespace Vantor.Server.Tests;

/// <summary>Which stages a road has, and who waits on them.</summary>
public sealed class RoadTests(RuleServer server) : IClassFixture<RuleServer>
{
    private static ChapterInfo Draw(string settings, Encounter place, int seed) =>
        ChapterMap.Draw(new() { Id = 7, StageSettingOptions = "노말상수:1000\n" + settings }, place, new() { Seed = (ulong)seed }, []);

    private static Encounter Place(int stages) => new(0, stages, [["early"]], [["late"]], [["elite"]], ["boss"]);

    /// <summary>
    /// One kind of stage is drawn for certain, as soon as it can be: sTory, Food, Rest, Elite, and battles (N, n in the second
    /// half).
    /// </summary>
    [Theory]
    [InlineData(12, "이벤트확률상수", "NTNTNTnTnTRB"), InlineData(12, "이벤트확률추가상수", "NNTNTNTnTnRB")]
    [InlineData(12, "요리확률상수", "NFNFNFnFnFRB"), InlineData(12, "요리확률추가상수", "NNFNFNFnFnRB")]
    [InlineData(12, "엘리트확률상수", "NNNNENEnEnRB"), InlineData(12, "엘리트확률추가상수", "NNNNENEnEnRB")]
    [InlineData(12, "물음표블록개수", "NNNNNNnnnnRB"), InlineData(4, "이벤트확률상수", "NNnB"), InlineData(5, "이벤트확률상수", "NTnRB")]
    public async Task A_kind_of_stage_comes_up_by_its_own_chance(int stages, string setting, string road)
    {
        await Task.Yield();   // the tables are for this test alone
        server.Create();
        var map = Draw($"{setting}:100000000", Place(stages), 1);
        var letters = map.StageList.Select(stage => (stage.Type, stage.Monsters.Values.SingleOrDefault()) switch
        {
            (StageType.EnemyNormal, "early") => 'N',
            (StageType.EnemyNormal, "late") => 'n',
            (StageType.EnemyElite, "elite") => 'E',
            (StageType.EnemyBoss, "boss") => 'B',
            (StageType.Event, null) => 'T',
            (StageType.Cook, null) => 'F',
            (StageType.Shelter, null) => 'R',
            _ => '?',
        });
        Assert.Equal((7, road), (map.Id, string.Concat(letters)));
    }

    /// <summary>
    /// A chance that begins with nothing and grows by as much as a battle has comes up at the third stage of every second road.
    /// Two stages behind it, it is as rare again.
    /// </summary>
    [Theory]
    [InlineData("이벤트확률추가상수", StageType.Event, 3), InlineData("요리확률추가상수", StageType.Cook, 3)]
    public async Task What_came_up_is_rare_again(string setting, StageType type, int first)
    {
        await Task.Yield();
        server.Create();
        var roads = Enumerable.Range(0, 2000)
            .Select(seed =>
                Draw($"{setting}:1000", Place(20), seed).StageList.FindAll(stage => stage.Type == type).ConvertAll(stage => stage.Id))
            .ToList();
        Assert.InRange(roads.Count(met => met[0] == first), 900, 1100);
        Assert.InRange(roads.Count(met => met[1] == met[0] + 2), 900, 1100);
    }

    [Fact]
    public async Task No_story_is_always_the_first()
    {
        await Task.Yield();
        server.Create();
        Assert.Equal(
            ["a", "b", "c"],
            Enumerable.Range(0, 50)
                .Select(seed => Draw("이벤트확률상수:100000000", Place(12) with { Stories = ["a", "b", "c"] }, seed).StageList[1].EventId)
                .Distinct()
                .Order());
    }

    [Fact]
    public async Task Question_marks_hide_what_one_does_not_plan_for()
    {
        await Task.Yield();
        server.Create();
        var roads = Enumerable.Range(0, 100).Select(seed => Draw("물음표블록개수:3\n이벤트확률상수:1000", Place(12), seed)).ToList();
        Assert.All(
            roads,
            road => Assert.Equal(
                (3, true),
                (road.RandomBlockList!.Distinct().Count(), road.RandomBlockList!.SequenceEqual(road.RandomBlockList!.Order()))));
        Assert.Equal(Enumerable.Range(2, 9), roads.SelectMany(road => road.RandomBlockList!).Distinct().Order());
        Assert.All(roads, road =>
        {
            Assert.Equal(road.StageList.Select(stage => stage.Id), road.StagePositionList.Select(place => place.Id));
            Assert.All(
                road.StagePositionList.Zip(road.StagePositionList.Skip(1)),
                step => Assert.InRange(step.Second.Index - step.First.Index, -2, 2));
        });
        Assert.Equal(
            Enumerable.Range(0, 10),
            roads.SelectMany(road => road.StagePositionList).Select(place => place.Index).Distinct().Order());
    }

    /// <summary>Also when a stage behind a question mark is drawn anew.</summary>
    [Fact]
    public async Task Nobody_is_met_too_often()
    {
        await Task.Yield();
        server.Create();
        List<List<string>> Companies(string text) => [.. text.Split(", ").Select(company => company.Split(' ').ToList())];
        var place = new Encounter(
            0,
            12,
            Companies("cap a, cap b, cap c, d, e, f, g"),
            Companies("cap h, i, j k l, m, n o"),
            Companies("x"),
            ["boss", "guard"]);
        foreach (int seed in Enumerable.Range(0, 100))
        {
            var (road, dice) = (Draw("", place, seed).StageList, new Dice { Seed = (ulong)seed });
            Check(road);
            foreach (int id in Enumerable.Range(1, 10))
            {
                road[id - 1] = ChapterMap.Fill(new() { Id = id, Type = StageType.EnemyNormal }, place, dice, road);
                Check(road);
            }
        }

        void Check(List<UserStage> road)
        {
            var battles = road.FindAll(stage => stage.Monsters.Count > 0);
            var met = battles.ConvertAll(stage => Name(stage.Monsters.OrderBy(monster => monster.Key).Select(monster => monster.Value)));
            foreach (var (stage, company) in battles.Zip(met))
            {
                var companies = stage.Id <= 6 ? place.Early : stage.Id <= 10 ? place.Late : [place.Boss];
                Assert.Contains(company, companies.Select(Name));
                // One alone stands in the middle.
                int[] places = stage.Monsters.Count == 1 ? [2] : [.. Enumerable.Range(1, stage.Monsters.Count)];
                Assert.Equal(places, stage.Monsters.Keys.Order());
            }
            Assert.Equal(11, met.Distinct().Count());
            var caps = met.ConvertAll(company => company.Contains("cap"));
            Assert.DoesNotContain((true, true, true), caps.Zip(caps.Skip(1), caps.Skip(2)));

            static string Name(IEnumerable<string> company) => string.Join(' ', company);
        }
    }

    [Fact]
    public async Task A_stage_that_is_drawn_anew_becomes_another_kind()
    {
        await Task.Yield();
        server.Create();
        var road = Draw("", Place(12), 1).StageList;
        var chapter = new ChapterCommonInfoData { StageSettingOptions = "노말상수:10\n이벤트확률상수:10\n요리확률상수:10\n엘리트확률상수:10" };
        foreach (var before in new[] { StageType.EnemyNormal, StageType.EnemyElite, StageType.Event, StageType.Cook })
        {
            for (ulong seed = 0; seed < 50; seed++)
            {
                var stage = new UserStage { Id = 2, Type = before };
                var other = ChapterMap.Redraw(chapter, Place(12), stage, new() { Seed = seed }, road, []);
                Assert.NotEqual(before, other.Type);
            }
        }
    }
}

using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Server.Run;

/// <summary>
/// Draws the road of a run. It begins with a battle and ends at a boss, with a rest place before it when there is room. In
/// between, the chance of every other kind of stage grows until one comes up; what is left are battles.
/// </summary>
internal static class ChapterMap
{
    /// <summary>The map draws its stages on ten heights, 0 to 9.</summary>
    private const int Heights = 10;

    /// <summary>Shorter roads are first lessons: battles only.</summary>
    private const int LeastForRest = 5;

    /// <param name="told">the stories that the player knows, those heard last at the end</param>
    public static ChapterInfo Draw(ChapterCommonInfoData chapter, Encounter encounter, Dice dice, List<string> told)
    {
        var settings = DslUtil.ParseYamlStageSettingOptions(chapter.StageSettingOptions) ?? new();
        var map = new ChapterInfo { Id = chapter.Id, CurrentStageID = 1, RandomBlockList = [] };
        var chances = new Chances(settings);
        var height = Heights / 2;
        var last = StageType.None;

        for (var id = 1; id <= encounter.Stages; id++)
        {
            var type = Planned(id, encounter.Stages) ?? chances.Draw(dice, isLate: id > encounter.Stages / 3, except: last);
            last = type == StageType.EnemyNormal ? StageType.None : type;   // two trucks in a row are no surprise
            map.StageList.Add(Fill(new() { Id = id, Type = type }, encounter, dice, map.StageList, told));
            map.StagePositionList.Add(new() { Id = id, Index = height });
            height = Math.Clamp(height + dice.Between(-2, 2), 0, Heights - 1);
        }

        // Any stage on the way may hide behind a question mark, but not the ones that one plans for.
        var open = map.StageList.FindAll(
            stage => stage.Id > 1 && stage.Type is not (StageType.Shelter or StageType.EnemyBoss));
        dice.Shuffle(open);
        map.RandomBlockList = [.. open.Take(settings.RandomBlockCount).Select(stage => stage.Id).Order()];
        return map;
    }

    /// <summary>What stands there on every road; none where the chances decide.</summary>
    private static StageType? Planned(int id, int stages)
    {
        if (id == stages) return StageType.EnemyBoss;
        if (id == 1 || stages < LeastForRest) return StageType.EnemyNormal;
        return id == stages - 1 ? StageType.Shelter : null;
    }

    /// <summary>Another stage in the place of one behind a question mark.</summary>
    public static UserStage Redraw(
        ChapterCommonInfoData chapter, Encounter encounter, UserStage stage, Dice dice, List<UserStage> road, List<string> told)
    {
        var chances = new Chances(DslUtil.ParseYamlStageSettingOptions(chapter.StageSettingOptions) ?? new());
        var type = chances.Draw(dice, isLate: true, except: stage.Type);
        return Fill(new() { Id = stage.Id, Type = type }, encounter, dice, road, told);
    }

    /// <summary>
    /// Decides who waits there, or which story. No company is met twice on a road, and no monster in three battles without a
    /// pause, as long as there are others.
    /// </summary>
    /// <param name="road">the stages around it</param>
    public static UserStage Fill(
        UserStage stage,
        Encounter encounter,
        Dice dice,
        List<UserStage> road,
        List<string>? told = null)
    {
        List<List<string>> all = stage.Type switch
        {
            StageType.EnemyNormal => stage.Id <= encounter.Stages / 2 ? encounter.Early : encounter.Late,
            StageType.EnemyElite => encounter.Elite,
            StageType.EnemyBoss => [encounter.Boss],
            _ => [[]],
        };
        var battles = road.FindAll(other => other.Id != stage.Id && other.Monsters.Count > 0);
        var tired = MetTwiceInARow(battles, stage.Id);
        var welcome = all.FindAll(company => !company.Exists(tired.Contains));
        var unmet = welcome.FindAll(company => !battles.Exists(other => other.Monsters.Values.SequenceEqual(company)));
        if (welcome.Count == 0) welcome = all;
        stage.Monsters = Places(dice.Pick(unmet.Count > 0 ? unmet : welcome));

        if (stage.Type == StageType.Event)
            stage.EventId = Story(encounter, dice, road.FindAll(other => other.Id != stage.Id), told ?? []);
        return stage;
    }

    /// <summary>Monsters that wait in two battles one after the other, right before or after a stage.</summary>
    private static List<string> MetTwiceInARow(List<UserStage> battles, int stageId)
    {
        var before = battles.FindAll(other => other.Id < stageId).TakeLast(2);
        var after = battles.FindAll(other => other.Id > stageId).Take(2);
        var near = before.Concat(after).ToList();
        return near
            .Zip(near.Skip(1))
            .SelectMany(pair => pair.First.Monsters.Values.Intersect(pair.Second.Monsters.Values))
            .ToList();
    }

    /// <summary>
    /// Stories belong to places; where none are named, all are told. None comes twice on one road as long as there are others,
    /// and those heard last come last.
    /// </summary>
    private static string Story(Encounter encounter, Dice dice, List<UserStage> road, List<string> told)
    {
        var all = Table.Get<TableEventSetting>().GetRows().ConvertAll(story => story.Id);
        List<string> stories = [.. encounter.Stories ?? all];
        dice.Shuffle(stories);
        return stories
            .OrderBy(story => road.Count(stage => stage.EventId == story))
            .ThenBy(story => told.IndexOf(story))   // -1 for one that was never told
            .First();
    }

    /// <summary>From left to right; one alone stands in the middle.</summary>
    public static Dictionary<int, string> Places(IReadOnlyList<string> company) => company.Count == 1
        ? new() { [2] = company[0] }
        : company.Index().ToDictionary(monster => monster.Index + 1, monster => monster.Item);

    /// <summary>How likely each kind of stage is next: its chance grows until it comes up, and then begins anew.</summary>
    private sealed class Chances(StageSettingOptionsParseData settings)
    {
        private int _elite = settings.EliteProbInitNumber;
        private int _event = settings.EventProbInitNumber;
        private int _cook = settings.CookProbInitNumber;

        public StageType Draw(Dice dice, bool isLate, StageType except = StageType.None)
        {
            (StageType Type, int Weight)[] weights =
            [
                (StageType.EnemyNormal, Math.Max(1, settings.NormalProbInitNumber)),
                (StageType.EnemyElite, isLate ? _elite : 0),   // nobody meets an elite unprepared
                (StageType.Event, Table.Get<TableEventSetting>().Count > 0 ? _event : 0),
                (StageType.Cook, _cook),
            ];
            var others = weights.Where(kind => kind.Type != except).ToList();
            var type = dice.PickWeighted(others, kind => kind.Weight).Type;

            _elite = type == StageType.EnemyElite ? settings.EliteProbInitNumber : _elite + settings.EliteProbAddNumber;
            _event = type == StageType.Event ? settings.EventProbInitNumber : _event + settings.EventProbAddNumber;
            _cook = type == StageType.Cook ? settings.CookProbInitNumber : _cook + settings.CookProbAddNumber;
            return type;
        }
    }
}

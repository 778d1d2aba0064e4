using Vantor.Model;

namespace Vantor.Bench.Road;

/// <summary>A run of the first evening, and the minute in which it began.</summary>
public sealed record EveningRun(double Begin, int HeroLevel, Journey Journey);

/// <summary>The first ninety minutes of somebody who has never played, with exactly the gear,
/// the cards and the hero that these bring.</summary>
public sealed class Evening
{
    /// <summary>What the title, each of the first two runs' lessons, and the way through the hall take.</summary>
    private const double Title = 1, Lessons = 1, AtHome = 1;

    /// <summary>In the order in which somebody sets out who always wants to see the next place.</summary>
    private static readonly int[] Places = [1, 2, 3, 6, 4, 9, 7, 5];

    public List<EveningRun> Runs { get; } = [];

    /// <summary>The minute in which each level of the player was reached.</summary>
    public Dictionary<int, double> LevelAt { get; } = [];

    /// <summary>In how many battles of a run without a pause the player met the same monster.</summary>
    public int SameInARow => Runs.Max(run =>
    {
        int most = 0;
        var streaks = new Dictionary<string, int>();
        foreach (var battle in run.Journey.Battles)
        {
            streaks = battle.Company.Distinct().ToDictionary(monster => monster, monster => streaks.GetValueOrDefault(monster) + 1);
            most = Math.Max(most, streaks.Values.Max());
        }
        return most;
    });

    public static Evening Spend(InnerServer server, ulong seed)
    {
        var evening = new Evening();
        var one = new Traveller(server, Manner.Newcomer, new(), seed);
        var (info, begin) = (one.Self.Info, one.Self.Now);
        one.Ask("outgame/start", new GameStart());
        for (var minute = Title; minute < 90;)
        {
            Home.Settle(one);
            var chapter = Places.Select(id => Table.Get<TableChapterCommon>().GetData(id)!).First(IsNext);
            if (info.GetStamina(one.Self.Now) < chapter.Stamina) break;

            var journey = one.Walk(chapter.Id);
            evening.Runs.Add(new(minute, info.GetCurrentCharacter()!.Level, journey));
            minute += journey.Minutes + (evening.Runs.Count <= 2 ? Lessons : 0);
            for (var level = 2; level <= info.GetUserLevel(); level++) evening.LevelAt.TryAdd(level, minute);
            minute += AtHome;
            one.Self.Now = begin.AddMinutes(minute);
        }
        return evening;

        bool IsNext(ChapterCommonInfoData chapter) => chapter.IsOpen(info, 0, 0, _ => 0, one.Self.Now)
            && !info.ClearChapterList.Exists(record => record.Id == chapter.Id && record.isClear);
    }
}

using Vantor.Model;

namespace Vantor.Bench.Road;

/// <summary>A run of the first evening, and the minute in which it began.</summary>
public sealed record EveningRun(double Begin, int HeroLevel, Journey Journey);

/// <summary>The first ninety minutes of somebody who has never played, with exactly the gear,
/// the cards and the hero that these bring.</summary>
public sealed class Evening
{
    // Minutes for the title, for the lessons in each of the first two runs, and for the way through the hall.
    private const double Title = 1;
    private const double Lessons = 1;
    private const double AtHome = 1;

    /// <summary>In the order in which somebody sets out who always wants to see the next place.</summary>
    private static readonly int[] Places = [1, 2, 3, 6, 4, 9, 7, 5];

    public List<EveningRun> Runs { get; } = [];

    /// <summary>The minute in which each level of the player was reached.</summary>
    public Dictionary<int, double> LevelAt { get; } = [];

    /// <summary>In how many battles of a run without a pause the player met the same monster.</summary>
    public int SameInARow => Runs.Max(run => LongestStreak(run.Journey));

    private static int LongestStreak(Journey journey)
    {
        int longest = 0;
        var streaks = new Dictionary<string, int>();
        foreach (var battle in journey.Battles)
        {
            var before = streaks;
            streaks = battle.Company.Distinct().ToDictionary(monster => monster, monster => before.GetValueOrDefault(monster) + 1);
            longest = Math.Max(longest, streaks.Values.Max());
        }
        return longest;
    }

    public static Evening Spend(InnerServer server, ulong seed)
    {
        var evening = new Evening();
        var one = new Traveller(server, Manner.Newcomer, worth: new(), seed);
        var info = one.Self.Info;
        var begin = one.Self.Now;
        one.Ask("outgame/start", new GameStart());

        var minute = Title;
        while (minute < 90)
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

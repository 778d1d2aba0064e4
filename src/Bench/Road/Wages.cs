using Vantor.Model;

namespace Vantor.Bench.Road;

/// <summary>What an hour on each road pays: to those who walk it, and to those who turn back as soon as that pays.</summary>
public sealed class Wages
{
    /// <summary>From the end of a run over its result and the hall into the next one, for somebody in a hurry: minutes.</summary>
    private const double WayBack = .3;

    private static readonly Func<Earnings, double>[] Kinds = [pay => pay.Gold, pay => pay.Experience, pay => pay.Pass];

    private readonly List<(Manner Manner, Journey Whole, Journey GivenUp)> _runs = [];

    public void Add(Manner manner, Journey whole, Journey givenUp)
    {
        lock (_runs) _runs.Add((manner, whole, givenUp));
    }

    public IEnumerable<Figure> Compare()
    {
        Console.WriteLine(
            """

            What an hour pays in gold, experience and points of the pass, to whom turns back as soon as that pays in brackets;
            and the badges that are left
            player   chapter  won in %  minutes  gold          experience    pass          badges
            """);
        double givingUp = 0;
        double nearer = 0;
        foreach (var runs in _runs.GroupBy(run => run.Manner).OrderBy(runs => Array.IndexOf(Manner.All, runs.Key)))
        {
            var paid = new Dictionary<int, double[]>();
            foreach (var road in runs.GroupBy(run => run.Whole.Chapter))
            {
                var whole = AnHour(road.Select(run => run.Whole));
                var little = AnHour(road.Select(run => run.GivenUp));
                Print(runs.Key, road.Key, [.. road.Select(run => run.Whole)], whole, little);

                givingUp = Math.Max(givingUp, whole.Zip(little, (all, some) => some / Math.Max(1, all)).Max());
                paid[road.Key] = whole;
                if (runs.Key == Manner.Beginner) continue;   // they win too little on the far roads to live on them

                int last = Before(road.Key).Find(paid.ContainsKey);
                if (last > 0) nearer = Math.Max(nearer, whole.Zip(paid[last], (here, there) => there / here).Max());
            }
        }
        yield return new("turning back pays, of whole runs, at most", 100 * givingUp, "%", 100);
        yield return new("a road pays, of the one that it leads to, at most", 100 * nearer, "%", 100);
    }

    private static void Print(Manner manner, int chapter, Journey[] runs, double[] whole, double[] little)
    {
        double won = 100.0 * runs.Count(run => run.IsWon) / runs.Length;
        double minutes = runs.Average(run => run.Minutes);
        double badges = runs.Average(run => run.BadgesLeft);
        var pay = string.Join("  ", whole.Zip(little, (all, some) => $"{all,4:0} {$"({some:0})",-7}"));
        Console.WriteLine($"{manner.Name,-8} {chapter,7}  {won,8:0}  {minutes,7:0.0}  {pay}  {badges,6:0}");
    }

    /// <summary>The chapters that must be won before this one opens.</summary>
    private static List<int> Before(int chapter)
    {
        var condition = DslUtil.ParseOpenCondition(Table.Get<TableChapterCommon>().GetData(chapter)!.Open_Condition);
        return condition == null ? [] : DslUtil.ParseChapterIdList(condition.NeedClearChapters);
    }

    /// <summary>Gold, experience and points of the pass that an hour brings.</summary>
    private static double[] AnHour(IEnumerable<Journey> runs)
    {
        var all = runs.ToList();
        var hours = all.Sum(run => run.Minutes + WayBack) / 60;
        return [.. Kinds.Select(of => all.Sum(run => of(run.Earned)) / hours)];
    }
}

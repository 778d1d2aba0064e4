/*
 * Lets many simulated newcomers play their first evening against one server and reports how it
 * went. Measure walks one Evening per seed, passes the same array to PrintTries and PrintCompanies
 * for two tables, and then yields the figures. As an iterator it does nothing until its figures
 * are read, so the tables appear before the first figure, and the server stays open until the
 * reading ends.
 */
using Vantor.Bench.Road;

namespace Vantor.Bench;

/// <summary>The first ninety minutes of newcomers:
/// when each level comes, at which try each chapter falls, what each company costs.</summary>
public static class EveningBench
{
    public static IEnumerable<Figure> Measure()
    {
        using var server = Roads.Open();
        var evenings = Roads.Walk(Roads.Runs, seed => Evening.Spend(server, seed));
        PrintTries(evenings);
        PrintCompanies(evenings);

        Console.WriteLine();
        // The aim only goes into the label: these figures carry no limit, so a late level is shown
        // but not counted as missed.
        foreach (var (level, aim) in new[] { (2, 5), (3, 10), (4, 18), (5, 30), (6, 45) })
        {
            // Whoever never reached the level counts as infinitely late rather than being left
            // out, which would make the median look too early.
            var reached = evenings.Select(evening => evening.LevelAt.GetValueOrDefault(level, double.PositiveInfinity));
            yield return new($"level {level} (aim {aim}), minute", reached.Median(), "");
        }
        // The maximum over all evenings, so one newcomer who meets a monster three times in a row
        // is enough to miss the limit of 2.
        yield return new("the same monster in battles one after the other, at most", evenings.Max(evening => evening.SameInARow), "", 2);
    }

    private static void PrintTries(Evening[] evenings)
    {
        Console.WriteLine(
            $"""

            The first evening of {evenings.Length} newcomers
            chapter  minute of the first try  hero  won at the 1st, 2nd, 3rd try, later, not that evening in %   HP left in % when won
            """);
        foreach (var (chapter, _) in Roads.Chapters)
        {
            // Newcomers who never tried the chapter drop out here, so the percentages below refer
            // only to those who did.
            var tries = evenings
                .Select(evening => evening.Runs.FindAll(run => run.Journey.Chapter == chapter))
                .Where(runs => runs.Count > 0)
                .ToList();
            if (tries.Count == 0) continue;

            double begin = tries.Select(runs => runs[0].Begin).Median();
            double level = tries.Average(runs => runs[0].HeroLevel);
            // Index of the first won run, or -1 without a win. For 0, 0, 1, -1 the shares become
            // 50, 25, 0, 0 and 25.
            var wonAt = tries.ConvertAll(runs => runs.FindIndex(run => run.Journey.IsWon));
            double Share(Predicate<int> at) => 100.0 * wonAt.FindAll(at).Count / tries.Count;
            double[] shares = [Share(i => i == 0), Share(i => i == 1), Share(i => i == 2), Share(i => i > 2), Share(i => i < 0)];
            var won = string.Join(' ', shares.Select(share => $"{share,4:0}"));
            var left = tries.SelectMany(runs => runs)
                .Where(run => run.Journey.IsWon)
                .Select(run => (double)run.Journey.Battles[^1].Left);
            Console.WriteLine($"{chapter,7}  {begin,23:0}  {level,4:0.0}  {won}   {left.Median(),4:0}");
        }
    }

    private static void PrintCompanies(Evening[] evenings)
    {
        Console.WriteLine(
            """

            chapter  company                                   met   HP it takes in %, worst of ten   turns   lost to in %
            """);
        // A run that wasn't won blames its last battle alone. The company's names are joined in
        // their given order, so the same monsters in another order form a group of their own.
        var companies =
            from evening in evenings
            from run in evening.Runs
            from battle in run.Journey.Battles
            let isLost = !run.Journey.IsWon && battle == run.Journey.Battles[^1]
            let company = string.Join('+', battle.Company)
            group (battle.Cost, battle.Turns, IsLost: isLost) by (run.Journey.Chapter, Company: company) into met
            orderby met.Key.Chapter, met.Average(battle => battle.Cost)
            select met;
        foreach (var met in companies)
        {
            int count = met.Count();
            // Costs ascend, so this is the one nine tenths of the way up: index 22 of 25. The
            // index stays below count even for a single battle.
            int worst = met.Select(battle => battle.Cost).Order().ElementAt(count * 9 / 10);
            double cost = met.Average(battle => battle.Cost);
            double turns = met.Average(battle => battle.Turns);
            double lost = 100.0 * met.Count(battle => battle.IsLost) / count;
            Console.WriteLine($"{met.Key.Chapter,7}  {met.Key.Company,-40} {count,4}   {cost,4:0} {worst,4}   {turns,4:0.0}   {lost,4:0}");
        }
    }
}

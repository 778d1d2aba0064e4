/*
 * Plays thirty days for three manners of player and shows how soon the chapters fall. Measure
 * opens one server, works out the card worth once for all manners, and prints a table row through
 * Tell just before it yields that manner's figure. Both rest on Day, so the table and the figure
 * agree on the last chapter.
 */
using Vantor.Bench.Road;

namespace Vantor.Bench;

/// <summary>Thirty days of simulated players: on which of them each chapter falls.</summary>
public static class MonthBench
{
    /// <summary>
    /// One more than the thirty days, so that players without a win sort behind all who have one.
    /// </summary>
    private const int NotYet = 31;

    public static IEnumerable<Figure> Measure()
    {
        using var server = Roads.Open();
        var worth = CardWorth.Measure(server);
        int players = Math.Max(8, Roads.Runs / 10);
        int last = Roads.Chapters[^1].Chapter;

        var chapters = string.Join(" ", Roads.Chapters.Select(step => $"{step.Chapter,11}"));
        Console.WriteLine(
            $"""

            Thirty days of half an hour, {players} players each: the day on which each chapter falls for half of them
            ({NotYet}: not yet), the hero's level at the first try, and how often it was lost before
            player        {chapters}   monsters in the first hour, runs on the first day
            """);
        foreach (var (manner, aim) in new[] { (Manner.Beginner, 20), (Manner.Casual, 15), (Manner.Planner, 10) })
        {
            var months = Roads.Walk(players, seed => Month.Live(server, manner, worth, seed));
            var told = string.Join(" ", Roads.Chapters.Select(step => Tell(months, step.Chapter)));
            double met = months.Average(month => month.MetInFirstHour.Count);
            double runs = months.Average(month => month.RunsOfFirstDay);
            Console.WriteLine($"{manner.Name,-12}  {told}   {met:0}, {runs:0.0}");
            yield return new($"the last chapter falls for a {manner.Name} (aim {aim}), day", Day(months, last), "");
        }
    }

    /// <summary>
    /// The upper middle for an even number: with 8 players it is the fifth day in order, so four
    /// players without a win already give 31.
    /// </summary>
    private static int Day(Month[] months, int chapter) =>
        months.Select(month => month.WonOn.GetValueOrDefault(chapter, NotYet)).Order().ElementAt(months.Length / 2);

    /// <summary>
    /// The level is averaged over those who tried the chapter, and is 0 if nobody did. The losses
    /// are averaged over all players, where a missing entry counts as 0.
    /// </summary>
    private static string Tell(Month[] months, int chapter)
    {
        var levels = months.Where(month => month.LevelAt.ContainsKey(chapter)).Select(month => month.LevelAt[chapter]);
        double lost = months.Average(month => month.LostBefore.GetValueOrDefault(chapter));
        return $"{Day(months, chapter),3}/{levels.DefaultIfEmpty().Average(),2:0} ({lost:0.0})";
    }
}

using System.Diagnostics;
using Vantor.Bench.Road;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Model;

namespace Vantor.Bench;

/// <summary>Simulated players on the road:
/// who wins which chapter, what the cards have to do with it, and on which day the last one falls.</summary>
public static class RoadBench
{
    /// <summary>In the order in which they open, each with the level of a hero who comes there.</summary>
    private static readonly (int Chapter, int Level)[] Chapters = [(1, 1), (2, 1), (3, 1), (6, 4), (4, 5), (9, 7), (7, 7), (5, 8), (10, 9), (8, 10), (11, 12)];
    private const int Last = 11;
    /// <summary>The Hill's first night: newcomers come first there, and the deck may count less.</summary>
    private const int Gentle = 9;

    /// <summary>Half of the cores, and behind everybody else's work.</summary>
    private static readonly ParallelOptions Cores = new() { MaxDegreeOfParallelism = int.TryParse(Environment.GetEnvironmentVariable("THREADS"), out var threads) ? threads : Math.Max(1, Environment.ProcessorCount / 2) };
    /// <summary>Everybody's chance begins here: another number, and others walk the same roads.</summary>
    internal static readonly ulong Seed = ulong.TryParse(Environment.GetEnvironmentVariable("SEED"), out var seed) ? seed * 100_000 : 0;
    private static readonly int Runs = int.TryParse(Environment.GetEnvironmentVariable("RUNS"), out var runs) ? runs : 200;

    /// <param name="chapters">only these; without any, all of them</param>
    public static IEnumerable<Figure> Measure(int[] chapters) => With(server => WhoWins(server, CardWorth.Measure(server, Cores), chapters.Length == 0 ? Chapters : [.. Chapters.Where(step => chapters.Contains(step.Chapter))]));

    public static IEnumerable<Figure> MeasureMonths() => With(server => Months(server, CardWorth.Measure(server, Cores)));
    public static IEnumerable<Figure> MeasureEvening() => With(FirstEvening);

    /// <summary>Which question each company of these chapters asks,
    /// told by the cards that answer it better than they and others do elsewhere.</summary>
    public static IEnumerable<Figure> MeasureAnswers(int[] chapters) => With(server =>
    {
        var worth = CardWorth.Measure(server, Cores);
        Console.WriteLine("\nchapter, company, hero, HP in % that the starting deck keeps, and the cards that save more here than elsewhere");
        foreach (var hero in new[] { 1, 2 })
        {
            var all = (from place in Chapters.Where(step => chapters.Length == 0 || chapters.Contains(step.Chapter))
                       let encounter = server.Encounters(Table.Get<TableChapterCommon>().GetData(place.Chapter)!)
                       from company in encounter.Early.Concat(encounter.Late).Concat(encounter.Elite).Append(encounter.Boss)
                       select (place.Chapter, Company: string.Join('+', company), Saved: worth.Against(server, hero, place, company, Cores))).ToList();
            var cards = worth.NewCards(hero);
            var usual = cards.Select((_, i) => all.Average(one => one.Saved[i])).ToList();
            foreach (var (chapter, company, saved) in all)
            {
                var easy = saved.Take(cards.Count).Average() - usual.Average();   // where much can be lost, every card saves much
                var answers = cards.Select((card, i) => (Card: card, More: saved[i] - usual[i] - easy)).OrderByDescending(answer => answer.More).Take(4);
                Console.WriteLine($"{chapter,3} {company,-36} {hero} {saved[^1],4:0}   {string.Join(", ", answers.Select(answer => $"{answer.Card} {answer.More:0}"))}");
            }
        }
        return [];
    });

    private static IEnumerable<Figure> With(Func<InnerServer, IEnumerable<Figure>> measure)
    {
        using (var self = Process.GetCurrentProcess()) self.PriorityClass = ProcessPriorityClass.BelowNormal;
        var content = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            new TableKind().Build(new Workshop("content", content));
            Table.TABLE_PATH = Path.Combine(content, "tables");
            Table.LoadAll().Wait();
            using var server = new InnerServer(content);
            foreach (var figure in measure(server)) yield return figure;
        }
        finally
        {
            Directory.Delete(content, recursive: true);
        }
    }

    private static IEnumerable<Figure> WhoWins(InnerServer server, CardWorth worth, (int Chapter, int Level)[] chapters)
    {
        Console.WriteLine($"\nWon of {Runs} runs in %, and how long a planner's battles are\nhero chapter level  {string.Join("  ", Manner.All.Select(manner => manner.Name))}   turns  minutes a run  lost to");
        var won = new List<(int Hero, HashSet<string> Cards)>();
        var wages = new Wages();
        var mostCards = 0;
        var (bare, bareOnHill) = (0.0, 0.0);
        foreach (var hero in new[] { 1, 2 })
            foreach (var (chapter, level) in chapters)
            {
                var all = Manner.All.Select(manner =>
                {
                    var journeys = new Journey[Runs];
                    Parallel.For(0, Runs, Cores, seed =>
                    {
                        Traveller Somebody() => Traveller.Grown(server, manner, hero, level, worth, Seed + (ulong)seed + 1);
                        journeys[seed] = Somebody().Walk(chapter);
                        if (manner != Manner.Purist) wages.Add(manner, journeys[seed], Somebody().Walk(chapter, battles: 1));
                    });
                    return journeys;
                }).ToArray();
                var planner = all[2];
                mostCards = Math.Max(mostCards, all.SelectMany(journeys => journeys).Max(journey => journey.MostCardsInTurn));
                var alone = 100 * Share(all[3]) / Math.Max(1, Share(planner));
                if (chapter == Gentle) bareOnHill = Math.Max(bareOnHill, alone);
                else if (chapter >= 6) bare = Math.Max(bare, alone);
                var enemies = planner.Where(journey => !journey.IsWon).GroupBy(journey => journey.LostTo).OrderByDescending(group => group.Count()).Take(3).Select(group => $"{group.Key} {100.0 * group.Count() / Runs:0}");
                Console.WriteLine($"{hero,4} {chapter,7} {level,5}  {string.Join("  ", all.Select((journeys, i) => Share(journeys).ToString("0").PadLeft(Manner.All[i].Name.Length)))}   {planner.Average(journey => (double)journey.Turns / journey.Battles.Count),5:0.0}  {planner.Average(journey => journey.Minutes),13:0.0}  {string.Join(", ", enemies)}");
                if (chapter >= 6) won.AddRange(all[1].Concat(planner).Where(journey => journey.IsWon).Select(journey => (hero, journey.Taken.ToHashSet())));
            }

        Console.WriteLine("\nhero card                   worth   in % of the winning decks from chapter 6 on");
        var shares = new List<double>();
        foreach (var decks in won.GroupBy(deck => deck.Hero))
            foreach (var (card, share) in worth.NewCards(decks.Key).Select(card => (card, 100.0 * decks.Count(deck => deck.Cards.Contains(card)) / decks.Count())).OrderByDescending(entry => entry.Item2))
            {
                shares.Add(share);
                Console.WriteLine($"{decks.Key,4} {card,-22} {worth.Of(card),5:0.0}   {share,4:0}");
            }
        foreach (var figure in wages.Compare()) yield return figure;
        yield return new("without new cards wins, of a planner's wins, at most", bare, "%", 50);
        yield return new("the same in the Hill's first night", bareOnHill, "%", 67);
        yield return new("most cards played in one turn", mostCards, "", 20);
        yield return new("the most frequent card, in winning decks", shares.DefaultIfEmpty().Max(), "%", 50);
        yield return new("winning decks without the rarest card", 100 - shares.DefaultIfEmpty().Min(), "%", 98);
    }

    private static double Share(Journey[] journeys) => 100.0 * journeys.Count(journey => journey.IsWon) / journeys.Length;

    private static IEnumerable<Figure> Months(InnerServer server, CardWorth worth)
    {
        var count = Math.Max(8, Runs / 10);
        Console.WriteLine($"\nThirty days of half an hour, {count} players each: the day on which each chapter falls for half of them (31: not yet), the hero's level at the first try, and how often it was lost before\nplayer        {string.Join(" ", Chapters.Select(step => $"{step.Chapter,11}"))}   monsters in the first hour, runs on the first day");
        foreach (var (manner, aim) in new[] { (Manner.Beginner, 20), (Manner.Casual, 15), (Manner.Planner, 10) })
        {
            var months = new Month[count];
            Parallel.For(0, count, Cores, seed => months[seed] = Month.Live(server, manner, worth, Seed + (ulong)seed + 1));
            double Day(int chapter) => months.Select(month => month.WonOn.GetValueOrDefault(chapter, 31)).Order().ElementAt(count / 2);
            double Level(int chapter) => months.Where(month => month.LevelAt.ContainsKey(chapter)).Select(month => month.LevelAt[chapter]).DefaultIfEmpty().Average();
            Console.WriteLine($"{manner.Name,-12}  {string.Join(" ", Chapters.Select(step => $"{Day(step.Chapter),3:0}/{Level(step.Chapter),2:0} ({months.Average(month => month.LostBefore.GetValueOrDefault(step.Chapter)):0.0})"))}   {months.Average(month => month.MetInFirstHour.Count):0}, {months.Average(month => month.RunsOfFirstDay):0.0}");
            yield return new($"the last chapter falls for a {manner.Name} (aim {aim}), day", Day(Last), "");
        }
    }

    private static IEnumerable<Figure> FirstEvening(InnerServer server)
    {
        var evenings = new Evening[Runs];
        Parallel.For(0, Runs, Cores, seed => evenings[seed] = Evening.Spend(server, Seed + (ulong)seed + 1));
        static double Middle(IEnumerable<double> values) => values.Order().ToList() is { Count: > 0 } all ? all[all.Count / 2] : double.NaN;

        Console.WriteLine($"\nThe first evening of {Runs} newcomers\nchapter  minute of the first try  hero  won at the 1st, 2nd, 3rd try, later, not that evening in %   HP left in % when won");
        foreach (var (chapter, _) in Chapters)
        {
            var tries = evenings.Select(evening => evening.Runs.FindAll(run => run.Journey.Chapter == chapter)).Where(runs => runs.Count > 0).ToList();
            if (tries.Count == 0) continue;
            double Won(Func<int, bool> at) => 100.0 * tries.Count(runs => at(runs.FindIndex(run => run.Journey.IsWon))) / tries.Count;
            var left = tries.SelectMany(runs => runs).Where(run => run.Journey.IsWon).Select(run => (double)run.Journey.Battles[^1].Left);
            Console.WriteLine($"{chapter,7}  {Middle(tries.Select(runs => runs[0].Begin)),23:0}  {tries.Average(runs => runs[0].HeroLevel),4:0.0}  {Won(i => i == 0),4:0} {Won(i => i == 1),4:0} {Won(i => i == 2),4:0} {Won(i => i > 2),4:0} {Won(i => i < 0),4:0}   {Middle(left),4:0}");
        }

        Console.WriteLine("\nchapter  company                                   met   HP it takes in %, worst of ten   turns   lost to in %");
        foreach (var place in evenings.SelectMany(evening => evening.Runs).SelectMany(run => run.Journey.Battles.Select((battle, i) => (run.Journey.Chapter, Battle: battle, IsLost: !run.Journey.IsWon && i == run.Journey.Battles.Count - 1)))
            .GroupBy(one => (one.Chapter, Company: string.Join('+', one.Battle.Company))).OrderBy(group => group.Key.Chapter).ThenBy(group => group.Average(one => one.Battle.Cost)))
            Console.WriteLine($"{place.Key.Chapter,7}  {place.Key.Company,-40} {place.Count(),4}   {place.Average(one => one.Battle.Cost),4:0} {place.Select(one => one.Battle.Cost).Order().ElementAt(place.Count() * 9 / 10),4}   {place.Average(one => one.Battle.Turns),4:0.0}   {100.0 * place.Count(one => one.IsLost) / place.Count(),4:0}");

        Console.WriteLine();
        foreach (var (level, aim) in new[] { (2, 5), (3, 10), (4, 18), (5, 30), (6, 45) })
            yield return new($"level {level} (aim {aim}), minute", Middle(evenings.Select(evening => evening.LevelAt.GetValueOrDefault(level, double.PositiveInfinity))), "");
        yield return new("the same monster in battles one after the other, at most", evenings.Max(evening => evening.SameInARow), "", 2);
    }
}

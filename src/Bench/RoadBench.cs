/*
 * Sends travellers of each manner down the chosen chapters with both heroes, and turns their
 * journeys into console tables and figures. Measure is an iterator: nothing is walked until the
 * figures are enumerated, and the server stays open until that ends. Each walk feeds up to three
 * stores: the journeys for the shares of wins, the wages for the pay, and the winners' decks. Only
 * when all roads are walked does PrintCards turn the decks into shares, on which the last two
 * figures rest.
 */
using Vantor.Bench.Road;

namespace Vantor.Bench;

/// <summary>Simulated players on the road: who wins which chapter, what the cards have to do with it, and what it pays.</summary>
public static class RoadBench
{
    /// <summary>The Hill's first night: newcomers come first there, and the deck may count less.</summary>
    private const int Gentle = 9;

    /// <summary>From here on the cards decide.</summary>
    private const int FirstOfCards = 6;

    /// <param name="chapters">only these; without any, all of them</param>
    public static IEnumerable<Figure> Measure(int[] chapters)
    {
        using var server = Roads.Open();
        var worth = CardWorth.Measure(server);
        var wages = new Wages();
        var winners = new List<(int Hero, HashSet<string> Cards)>();
        int mostCards = 0;
        double bare = 0;
        double bareOnHill = 0;

        Console.WriteLine(
            $"""

            Won of {Roads.Runs} runs in %, and how long a planner's battles are
            hero chapter level  {string.Join("  ", Manner.All.Select(manner => manner.Name))}   turns  minutes a run  lost to
            """);
        foreach (var hero in new[] { 1, 2 })
        {
            foreach (var (chapter, level) in Roads.Chapters.Where(step => chapters.Length == 0 || chapters.Contains(step.Chapter)))
            {
                var journeys = Manner.All.ToDictionary(
                    manner => manner,
                    manner => Roads.Walk(Roads.Runs, seed => Walk(manner, seed)));
                Print(hero, chapter, level, journeys);

                mostCards = Math.Max(mostCards, journeys.Values.SelectMany(all => all).Max(journey => journey.MostCardsInTurn));
                // Both shares are in percent: 20 for the purist and 80 for the planner make 25.
                // The floor of 1 avoids a division by zero where no planner wins.
                double withoutCards = 100 * Share(journeys[Manner.Purist]) / Math.Max(1, Share(journeys[Manner.Planner]));
                // Chapter 9 counts only here and not in the general maximum, though it lies beyond
                // chapter 6; the chapters before 6 count in neither.
                if (chapter == Gentle) bareOnHill = Math.Max(bareOnHill, withoutCards);
                else if (chapter >= FirstOfCards) bare = Math.Max(bare, withoutCards);

                if (chapter < FirstOfCards) continue;
                var won = journeys[Manner.Casual].Concat(journeys[Manner.Planner]).Where(journey => journey.IsWon);
                // A set for each deck, so that a card taken twice counts once.
                winners.AddRange(won.Select(journey => (hero, journey.Taken.ToHashSet())));

                Journey Walk(Manner manner, ulong seed)
                {
                    var journey = Somebody().Walk(chapter);
                    // A fresh traveller with the same seed, hero and level sets out again, so the
                    // pair differs in turning back alone. Purists earn no entry in the wages.
                    if (manner != Manner.Purist) wages.Add(manner, journey, givenUp: Somebody().Walk(chapter, turnsBack: true));
                    return journey;

                    Traveller Somebody() => Traveller.Grown(server, manner, hero, level, worth, seed);
                }
            }
        }

        // Called before the wages are compared, because both print: Compare writes its table only
        // once its figures are asked for.
        var shares = PrintCards(worth, winners);
        foreach (var figure in wages.Compare()) yield return figure;
        yield return new("without new cards wins, of a planner's wins, at most", bare, "%", 50);
        yield return new("the same in the Hill's first night", bareOnHill, "%", 67);
        yield return new("most cards played in one turn", mostCards, "", 20);
        // Without winners from chapter 6 on there are no shares, and Max would throw; the default
        // 0 makes this figure 0 and the next one 100.
        yield return new("the most frequent card, in winning decks", shares.DefaultIfEmpty().Max(), "%", 50);
        yield return new("winning decks without the rarest card", 100 - shares.DefaultIfEmpty().Min(), "%", 98);
    }

    private static double Share(Journey[] journeys) => 100.0 * journeys.Count(journey => journey.IsWon) / journeys.Length;

    private static void Print(int hero, int chapter, int level, Dictionary<Manner, Journey[]> journeys)
    {
        // Padded to the length of the manner's name, which is the column's width in the heading.
        var shares = string.Join("  ", Manner.All.Select(manner => $"{Share(journeys[manner]):0}".PadLeft(manner.Name.Length)));

        var planner = journeys[Manner.Planner];
        // Turns for each battle are averaged by journey, so a short journey weighs as much as a
        // long one.
        double turns = planner.Average(journey => (double)journey.Turns / journey.Battles.Count);
        double minutes = planner.Average(journey => journey.Minutes);
        // The percentages are of all the planner's runs, not of the lost ones: 6 defeats by one
        // enemy in 40 runs show as 15.
        var enemies = planner
            .Where(journey => !journey.IsWon)
            .GroupBy(journey => journey.LostTo)
            .OrderByDescending(group => group.Count())
            .Take(3)
            .Select(group => $"{group.Key} {100.0 * group.Count() / planner.Length:0}");
        Console.WriteLine($"{hero,4} {chapter,7} {level,5}  {shares}   {turns,5:0.0}  {minutes,13:0.0}  {string.Join(", ", enemies)}");
    }

    /// <returns>for each new card, in how many of the winning decks it is, in percent</returns>
    private static List<double> PrintCards(CardWorth worth, List<(int Hero, HashSet<string> Cards)> winners)
    {
        Console.WriteLine("\nhero card                   worth   in % of the winning decks from chapter 6 on");
        var shares = new List<double>();
        // A hero who never won has no group here, and so neither rows nor shares.
        foreach (var decks in winners.GroupBy(deck => deck.Hero))
        {
            double Share(string card) => 100.0 * decks.Count(deck => deck.Cards.Contains(card)) / decks.Count();
            foreach (var card in worth.NewCards(decks.Key).OrderByDescending(Share))
            {
                // A new card that no winner took enters as 0 and so becomes the rarest one.
                shares.Add(Share(card));
                Console.WriteLine($"{decks.Key,4} {card,-22} {worth.Of(card),5:0.0}   {Share(card),4:0}");
            }
        }
        return shares;
    }
}

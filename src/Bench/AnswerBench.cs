using Vantor.Bench.Road;
using Vantor.Model;

namespace Vantor.Bench;

/// <summary>Which question each company of a chapter asks,
/// told by the cards that answer it better than they and others do elsewhere.</summary>
public static class AnswerBench
{
    /// <param name="chapters">only these; without any, all of them</param>
    public static IEnumerable<Figure> Measure(int[] chapters)
    {
        using var server = Roads.Open();
        var worth = CardWorth.Measure(server);
        Console.WriteLine(
            """

            chapter, company, hero, HP in % that the starting deck keeps, and the cards that save more here than elsewhere
            """);
        foreach (var hero in new[] { 1, 2 })
        {
            var all = new List<(int Chapter, string Company, double[] Saved)>();
            foreach (var place in Roads.Chapters.Where(place => chapters.Length == 0 || chapters.Contains(place.Chapter)))
            {
                var encounter = server.Encounters(Table.Get<TableChapterCommon>().GetData(place.Chapter)!);
                List<List<string>> companies = [.. encounter.Early, .. encounter.Late, .. encounter.Elite, encounter.Boss];
                foreach (var company in companies)
                    all.Add((place.Chapter, string.Join('+', company), worth.Against(server, hero, place, company)));
            }

            var cards = worth.NewCards(hero);
            var usual = cards.Select((_, i) => all.Average(one => one.Saved[i])).ToList();
            foreach (var (chapter, company, saved) in all)
            {
                // Where much can be lost, every card saves much: that makes none of them an answer.
                double byAll = saved.Take(cards.Count).Average() - usual.Average();
                var answers = cards
                    .Select((card, i) => (Card: card, More: saved[i] - usual[i] - byAll))
                    .OrderByDescending(answer => answer.More)
                    .Take(4)
                    .Select(answer => $"{answer.Card} {answer.More:0}");
                Console.WriteLine($"{chapter,3} {company,-36} {hero} {saved[^1],4:0}   {string.Join(", ", answers)}");
            }
        }
        return [];
    }
}

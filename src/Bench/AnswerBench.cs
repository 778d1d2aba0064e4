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
        Console.WriteLine("\nchapter, company, hero, HP in % that the starting deck keeps, and the cards that save more here than elsewhere");
        foreach (var hero in new[] { 1, 2 })
        {
            var all =
                (from place in Roads.Chapters
                 where chapters.Length == 0 || chapters.Contains(place.Chapter)
                 let encounter = server.Encounters(Table.Get<TableChapterCommon>().GetData(place.Chapter)!)
                 from company in encounter.Early.Concat(encounter.Late).Concat(encounter.Elite).Append(encounter.Boss)
                 select (place.Chapter, Company: string.Join('+', company), Saved: worth.Against(server, hero, place, company)))
                .ToList();

            var cards = worth.NewCards(hero);
            var usual = cards.Select((_, i) => all.Average(one => one.Saved[i])).ToList();
            foreach (var (chapter, company, saved) in all)
            {
                // Where much can be lost, every card saves much.
                double easy = saved.Take(cards.Count).Average() - usual.Average();
                var answers = cards
                    .Select((card, i) => (Card: card, More: saved[i] - usual[i] - easy))
                    .OrderByDescending(answer => answer.More)
                    .Take(4)
                    .Select(answer => $"{answer.Card} {answer.More:0}");
                Console.WriteLine($"{chapter,3} {company,-36} {hero} {saved[^1],4:0}   {string.Join(", ", answers)}");
            }
        }
        return [];
    }
}

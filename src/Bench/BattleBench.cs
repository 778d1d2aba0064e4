using System.Diagnostics;
using Vantor.Bench.Battles;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Bench;

/// <summary>Battles between simulated players and the monsters of the game: how fast they are, whether all of them end, and whether they are fair.</summary>
public static class BattleBench
{
    /// <summary>Two lessons, the three places, and the same on darker nights; each with the level of a hero who comes there.</summary>
    private static readonly (int Chapter, int Level)[] Chapters =
        [(1, 1), (2, 1), (3, 1), (6, 4), (9, 7), (4, 3), (7, 6), (10, 9), (5, 6), (8, 9), (11, 12)];

    private static readonly ParallelOptions Cores = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount - 2) };

    public static IEnumerable<Figure> Measure()
    {
        var output = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            new TableKind().Build(new Workshop("content", output));
            Table.TABLE_PATH = Path.Combine(output, "tables");
            Table.LoadAll().Wait();
            var book = BattleBook.FromTables();
            var runs = new Runs(book, output);

            foreach (var figure in Steps(runs)) yield return figure;
            yield return new("10 000 battles of a greedy player", TenThousand(runs), "s", 60);
            yield return new("100 000 random battles, all of them sound", Seconds(() => Parallel.For(0, 100_000, Cores, seed => Chaos.Fight(book, (ulong)seed))), "s");
            foreach (var figure in Balance(runs)) yield return figure;
        }
        finally
        {
            Directory.Delete(output, recursive: true);
        }
    }

    private static double TenThousand(Runs runs)
    {
        var battles = 0;
        var seconds = Seconds(() => Parallel.For(0, 1500, Cores, seed => Interlocked.Add(ref battles, runs.Play(3, 1, 1, new GreedyPlayer(), (ulong)seed).Battles)));
        return seconds * 10_000 / battles;
    }

    private static double Seconds(Action work)
    {
        var watch = Stopwatch.StartNew();
        work();
        return watch.Elapsed.TotalSeconds;
    }

    /// <summary>One request after the other, with the answers that a client would get.</summary>
    private static IEnumerable<Figure> Steps(Runs runs)
    {
        List<double> cards = [], turns = [];
        for (ulong seed = 0; seed < 3000; seed++)
        {
            var (battle, dice) = (runs.Open(3, 1, 1, seed), new Dice { Seed = seed });
            while (!battle.State.IsOver)
            {
                if (battle.State.Phase != BattlePhase.PlayerTurn) battle.GiveTurn();
                var card = battle.State.Hand.Find(card => battle.CanPlay(card) && battle.Book.Card(card)!.Selection == null);
                var start = Stopwatch.GetTimestamp();
                if (card == null) battle.TurnEnd();
                else battle.UseSkillCard(card.InstanceId, battle.State.Monsters[0].Index);
                (card == null ? turns : cards).Add(Stopwatch.GetElapsedTime(start).TotalMicroseconds);
            }
        }
        foreach (var (name, times) in new[] { ("a played card", cards), ("the monsters' turn", turns) })
        {
            times.RemoveRange(0, times.Count / 4);   // the first ones are still being compiled
            times.Sort();
            yield return new($"{name}, 99 of 100", times[times.Count * 99 / 100], "us", 200);
        }
    }

    /// <summary>Who wins where, and what each card has to do with it.</summary>
    private static IEnumerable<Figure> Balance(Runs runs)
    {
        Console.WriteLine("\nhero chapter player         won   turns a battle   HP left   lost to");
        var cards = new Dictionary<(int Hero, string Card), CardCount>();
        foreach (var hero in new[] { 1, 2 })
            foreach (var (chapter, level) in Chapters)
                foreach (var player in new Player[] { new RandomPlayer(), new GreedyPlayer(), new ThoughtfulPlayer() })
                {
                    var results = new RunResult[player is ThoughtfulPlayer ? 250 : 1000];
                    Parallel.For(0, results.Length, Cores, seed => results[seed] = runs.Play(chapter, hero, level, player, (ulong)seed + 1));
                    var won = results.Where(run => run.IsWon).ToArray();
                    var enemies = results.Where(run => !run.IsWon).GroupBy(run => run.LostTo).OrderByDescending(group => group.Count()).Take(3);
                    Console.WriteLine($"{hero,4} {chapter,7} {player.Name,-12} {Percent(won.Length, results.Length),4:0} %   {results.Average(run => (double)run.Turns / run.Battles),6:0.0}         {won.Select(run => run.HpLeft).DefaultIfEmpty().Average(),4:0} %     {string.Join(", ", enemies.Select(group => $"{group.Key} {Percent(group.Count(), results.Length):0} %"))}");
                    if (player is not RandomPlayer && won.Length < results.Length) Count(cards, hero, results, won);
                }

        Console.WriteLine("\nhero card                   in winning decks   taken early, wins more often by");
        foreach (var ((hero, card), count) in cards.OrderBy(entry => entry.Key.Hero).ThenByDescending(entry => entry.Value.Lift))
            Console.WriteLine($"{hero,4} {card,-22} {count.Share,12:0} %   {count.Lift,20:+0;-0;0} %");
        yield return new("the most frequent card, in winning decks", cards.Values.Max(count => count.Share), "%", 40);
        yield return new("winning decks without the rarest card", 100 - cards.Values.Min(count => count.Share), "%", 98);
    }

    private sealed class CardCount
    {
        public double Won, AllWon, Early, EarlyWon, Expected;
        public double Share => Percent(Won, AllWon);
        public double Lift => Percent(EarlyWon - Expected, Early);
    }

    private static void Count(Dictionary<(int, string), CardCount> cards, int hero, RunResult[] results, RunResult[] won)
    {
        foreach (var card in results.SelectMany(run => run.Taken).Distinct())
        {
            if (!cards.TryGetValue((hero, card), out var count)) cards[(hero, card)] = count = new();
            // Only the first cards tell something: long decks hold more of every card, because they have come far.
            var early = results.Where(run => run.Taken.Take(2).Contains(card)).ToArray();
            count.Won += won.Count(run => run.Taken.Contains(card));
            count.AllWon += won.Length;
            count.Early += early.Length;
            count.EarlyWon += early.Count(run => run.IsWon);
            count.Expected += early.Length * (double)won.Length / results.Length;
        }
    }

    private static double Percent(double part, double whole) => whole == 0 ? 0 : part * 100 / whole;
}

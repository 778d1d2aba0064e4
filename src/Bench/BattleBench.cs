/*
 * Times single requests of a battle one after the other, then whole journeys and random battles on
 * several threads, and hands the results out as figures. One server is shared by all measurements,
 * and each of them counts its seeds up from zero. The figures come lazily, so the work is done
 * while the caller enumerates them.
 */
using System.Diagnostics;
using Vantor.Bench.Battles;
using Vantor.Bench.Road;
using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Bench;

/// <summary>Battles between simulated players and the monsters of the game:
/// how fast they are, and whether all of them end.</summary>
public static class BattleBench
{
    /// <summary>
    /// Leaves two processors to the rest of the machine, but keeps at least one: with 8 there are 6
    /// workers, with 2 there is 1.
    /// </summary>
    private static readonly ParallelOptions Cores = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount - 2) };

    public static IEnumerable<Figure> Measure()
    {
        using var server = new InnerServer();
        foreach (var figure in Steps(server)) yield return figure;
        yield return new("10 000 battles of a casual player", TenThousand(server), "s", 60);
        // A battle that fails its check throws out of the parallel loop, so this figure appears
        // only when all of them passed.
        yield return new("100 000 random battles, all of them sound", HundredThousand(server), "s");
    }

    private static double TenThousand(InnerServer server)
    {
        var battles = 0;
        var seconds = Seconds(() => Parallel.For(0, 1500, Cores, seed =>
        {
            var journey = Somebody(server, (ulong)seed).Walk(chapter: 3);
            Interlocked.Add(ref battles, journey.Battles.Count);
        }));
        // Journeys differ in length, so the time is scaled by the battles counted: 12 s for 6000
        // battles gives 20 s.
        return seconds * 10_000 / battles;
    }

    private static double HundredThousand(InnerServer server) =>
        Seconds(() => Parallel.For(0, 100_000, Cores, seed => Chaos.Fight(server.Book, (ulong)seed)));

    private static Traveller Somebody(InnerServer server, ulong seed) =>
        Traveller.Grown(server, Manner.Casual, hero: 1, level: 1, worth: new(), seed);

    private static double Seconds(Action work)
    {
        var watch = Stopwatch.StartNew();
        work();
        return watch.Elapsed.TotalSeconds;
    }

    /// <summary>One request after the other, with the answers that a client would get.</summary>
    private static IEnumerable<Figure> Steps(InnerServer server)
    {
        List<double> cards = [], turns = [];
        for (ulong seed = 0; seed < 3000; seed++)
        {
            var battle = Somebody(server, seed).Open(chapter: 3);
            while (!battle.State.IsOver)
            {
                if (battle.State.Phase != BattlePhase.PlayerTurn) battle.GiveTurn();

                // Cards that ask for a choice of other cards are passed over, since they need a
                // second request before they can be played. When no card is left, the turn ends.
                var card = battle.State.Hand.Find(card => battle.CanPlay(card) && battle.Book.Card(card)!.Selection == null);
                var start = Stopwatch.GetTimestamp();
                if (card == null) battle.TurnEnd();
                else battle.UseSkillCard(card.InstanceId, battle.State.Monsters[0].Index);

                var times = card == null ? turns : cards;
                times.Add(Stopwatch.GetElapsedTime(start).TotalMicroseconds);
            }
        }

        foreach (var (name, times) in new[] { ("a played card", cards), ("the monsters' turn", turns) })
        {
            // Must come before the sorting, while the list is still in the order of time;
            // afterwards it would drop the fastest.
            times.RemoveRange(0, times.Count / 4);   // the first ones are still being compiled
            times.Sort();
            // Of 4000 times 3000 are left, and the one at index 2970 is reported.
            yield return new($"{name}, 99 of 100", times[times.Count * 99 / 100], "us", 200);
        }
    }
}

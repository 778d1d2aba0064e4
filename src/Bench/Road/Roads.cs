using System.Diagnostics;

namespace Vantor.Bench.Road;

/// <summary>The chapters that simulated players walk, and how many walk them.</summary>
internal static class Roads
{
    /// <summary>In the order in which they open, each with the level of a hero who comes there.</summary>
    public static readonly (int Chapter, int Level)[] Chapters =
        [(1, 1), (2, 1), (3, 1), (6, 4), (4, 5), (9, 7), (7, 7), (5, 8), (10, 9), (8, 10), (11, 12)];

    /// <summary>Half of the cores, and behind everybody else's work.</summary>
    public static readonly ParallelOptions Cores = new()
    {
        MaxDegreeOfParallelism = Setting("THREADS") ?? Math.Max(1, Environment.ProcessorCount / 2),
    };

    /// <summary>Everybody's chance begins here: another number, and others walk the same roads.</summary>
    public static readonly ulong Seed = (ulong)(Setting("SEED") ?? 0) * 100_000;

    public static readonly int Runs = Setting("RUNS") ?? 200;

    public static InnerServer Open()
    {
        using var self = Process.GetCurrentProcess();
        self.PriorityClass = ProcessPriorityClass.BelowNormal;
        return new();
    }

    /// <summary>Each of so many players goes the way that begins with a seed of its own.</summary>
    public static T[] Walk<T>(int players, Func<ulong, T> walk)
    {
        var all = new T[players];
        Parallel.For(0, players, Cores, i => all[i] = walk(Seed + (ulong)i + 1));
        return all;
    }

    private static int? Setting(string name) => int.TryParse(Environment.GetEnvironmentVariable(name), out int value) ? value : null;
}

namespace Vantor.Server.Battles;

/// <summary>Random numbers whose whole state is one number, so that a stored battle goes on exactly as it would have.</summary>
public sealed class Dice
{
    public ulong Seed { get; set; }

    /// <summary>0 to <paramref name="bound"/> - 1.</summary>
    public int Next(int bound)
    {
        // SplitMix64: good enough for a card game, and every seed is a good one.
        Seed += 0x9E3779B97F4A7C15;
        var x = Seed;
        x = (x ^ (x >> 30)) * 0xBF58476D1CE4E5B9;
        x = (x ^ (x >> 27)) * 0x94D049BB133111EB;
        x ^= x >> 31;

        // The upper half, a number below 2^32, is scaled to the bound.
        var upperHalf = x >> 32;
        return (int)((upperHalf * (uint)bound) >> 32);
    }

    /// <summary>Both ends can come up.</summary>
    public int Between(int min, int max) => min + Next(Math.Max(1, max - min + 1));

    public T Pick<T>(IReadOnlyList<T> list) => list[Next(list.Count)];

    /// <summary>One of the list, each as likely as its weight is large.</summary>
    public T PickWeighted<T>(IReadOnlyList<T> list, Func<T, int> weight)
    {
        var ticket = Next(Math.Max(1, list.Sum(weight)));
        foreach (var one in list)
        {
            ticket -= weight(one);
            if (ticket < 0) return one;
        }
        return list[^1];
    }

    public void Shuffle<T>(IList<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            var j = Next(i + 1);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }
}

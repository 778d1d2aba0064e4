using System.Text.Json;

namespace Vantor.Engine;

/// <summary>Where words end in a script without blanks. The signs around a place, alone, in pairs and in threes, each speak for or
/// against an end there; how strongly is known from large texts.</summary>
internal sealed class WordEnds
{
    /// <summary>The groups of signs that have a say: their names in the file, where they begin seen from the place,
    /// and their length.</summary>
    private static readonly (string Name, int From, int Length)[] Groups =
    [
        ("UW1", -3, 1), ("UW2", -2, 1), ("UW3", -1, 1), ("UW4", 0, 1), ("UW5", 1, 1), ("UW6", 2, 1),
        ("BW1", -2, 2), ("BW2", -1, 2), ("BW3", 0, 2),
        ("TW1", -3, 3), ("TW2", -2, 3), ("TW3", -1, 3), ("TW4", 0, 3),
    ];

    private readonly Dictionary<string, int>.AlternateLookup<ReadOnlySpan<char>>[] _weights;
    /// <summary>What speaks for an end has to weigh more than half of everything that is known.</summary>
    private readonly double _needed;

    private WordEnds(Dictionary<string, Dictionary<string, int>> weights)
    {
        _weights = [.. Groups.Select(g => (weights.GetValueOrDefault(g.Name) ?? []).GetAlternateLookup<ReadOnlySpan<char>>())];
        _needed = weights.Values.Sum(group => group.Values.Sum(weight => (double)weight)) / 2;
    }

    /// <summary>None when the file is missing: lines then end between any two signs.</summary>
    public static WordEnds? Read(string path)
    {
        if (!File.Exists(path)) return null;
        return new(JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, int>>>(File.ReadAllBytes(path))!);
    }

    /// <summary>Whether a word ends in front of that char.</summary>
    public bool Before(ReadOnlySpan<char> text, int at)
    {
        double sum = 0;
        for (int i = 0; i < Groups.Length; i++)
        {
            int from = at + Groups[i].From;
            int to = Math.Min(text.Length, from + Groups[i].Length);
            if (from < 0 || from >= to) continue;
            if (_weights[i].TryGetValue(text[from..to], out int weight)) sum += weight;
        }
        return sum > _needed;
    }
}

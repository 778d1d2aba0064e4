namespace Vantor.ContentBuilder.Sound;

/// <summary>The tones of a chord symbol such as Am7, F#dim or C/E.</summary>
public sealed record Chord(int Bass, int[] Tones)
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["5"] = [0, 7], ["dim"] = [0, 3, 6], ["aug"] = [0, 4, 8],
        ["sus2"] = [0, 2, 7], ["sus4"] = [0, 5, 7], ["add9"] = [0, 2, 4, 7], ["madd9"] = [0, 2, 3, 7],
        ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["69"] = [0, 2, 4, 7, 9],
        ["7"] = [0, 4, 7, 10], ["maj7"] = [0, 4, 7, 11], ["m7"] = [0, 3, 7, 10], ["mmaj7"] = [0, 3, 7, 11],
        ["7sus4"] = [0, 5, 7, 10], ["m7b5"] = [0, 3, 6, 10], ["dim7"] = [0, 3, 6, 9], ["7b9"] = [0, 1, 4, 7, 10],
        ["9"] = [0, 2, 4, 7, 10], ["maj9"] = [0, 2, 4, 7, 11], ["m9"] = [0, 2, 3, 7, 10], ["13"] = [0, 4, 9, 10],
    };

    /// <summary>How many half tones a letter lies above c: there is one between c and d, and none between e and f.</summary>
    public static int Tone(char letter) => "c d ef g a b".IndexOf(letter);

    public static Chord Read(Word word)
    {
        var parts = word.Text.Split('/');
        int root = Root(parts[0], out string rest);
        if (!Kinds.TryGetValue(rest, out var kind) || parts.Length > 2)
            throw word.Wrong($"unknown chord '{word.Text}': a letter from A to G and one of {string.Join(" ", Kinds.Keys.Skip(1))}");

        int bass = parts.Length == 2 ? Root(parts[1], out _) : root;
        return new(bass, [.. kind.Select(k => (root + k) % 12)]);

        int Root(string text, out string rest)
        {
            if (text.Length == 0 || text[0] is < 'A' or > 'G')
                throw word.Wrong($"unknown chord '{word.Text}': it should begin with a letter from A to G");

            int sharp = text.ElementAtOrDefault(1) switch { '#' => 1, 'b' => -1, _ => 0 };
            rest = sharp == 0 ? text[1..] : text[2..];
            return (Tone(char.ToLowerInvariant(text[0])) + sharp + 12) % 12;
        }
    }

    /// <summary>Step 1 is the chord's lowest tone at or above a key, the next steps go upwards; step 0 is its bass.
    /// So a pattern moves by small steps from chord to chord.</summary>
    public int Key(int step, int from)
    {
        if (step == 0) return Above(Bass, from);
        var keys = Tones.Select(t => Above(t, from)).Order().ToArray();
        return keys[(step - 1) % keys.Length] + 12 * ((step - 1) / keys.Length);
    }

    /// <summary>The lowest key of a tone that isn't below another key.</summary>
    private static int Above(int tone, int from)
    {
        int key = from;
        while (key % 12 != tone) key++;
        return key;
    }
}

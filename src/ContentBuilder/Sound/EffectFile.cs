namespace Vantor.ContentBuilder.Sound;

/// <summary>Reads an *.effects file: a heading with the addresses, then one line for each note.</summary>
internal static class EffectFile
{
    public static IEnumerable<(Piece Piece, string Source)> Read(IReadOnlyList<string> lines)
    {
        var effects = new List<(Piece, string)>();
        for (int i = 0; i < lines.Count;)
        {
            int begin = i++;
            if (Word.Split(lines[begin], begin + 1) is not { Count: > 0 } head) continue;
            if (!head[0].Text.StartsWith('[') || !head[^1].Text.EndsWith(']'))
                throw head[0].Wrong("an effect begins with its addresses: [FX_sound/NAME.wav ...]");

            var parts = new List<Part>();
            float loudness = 1, room = .15f;
            for (; i < lines.Count && !lines[i].StartsWith('['); i++)
            {
                if (Word.Split(lines[i], i + 1) is not { Count: > 1 } words) continue;
                if (words[0].Text == "loudness") loudness = words[1].Number(.1f, 2);
                else if (words[0].Text == "room") room = words[1].Number(0, 1);
                else parts.Add(ReadNote(words));
            }
            if (parts.Count == 0) throw head[0].Wrong("an effect without a note");

            string[] addresses = [.. head.Select(w => w.Text.Trim('[', ']')).Where(a => a.Length > 0)];
            double length = parts.Max(p => p.Notes[0].Start + p.Notes[0].Length);
            var source = string.Join('\n', lines.Skip(begin).Take(i - begin));
            effects.Add((new(addresses, parts, length, Loops: false, room, .22f * loudness), source));
        }
        return effects;
    }

    /// <summary>INSTRUMENT PITCH [at SECONDS] [for SECONDS] and the options of a player.
    /// PITCH is a note, Hertz, FROM>TO, or x.</summary>
    private static Part ReadNote(List<Word> words)
    {
        if (!Instruments.All.TryGetValue(words[0].Text, out var instrument))
            throw words[0].Wrong($"unknown instrument '{words[0].Text}': there are {string.Join(" ", Instruments.All.Keys)}");
        float at = 0, length = .1f;
        var options = new List<Word>();
        for (int i = 2; i < words.Count; i += 2)
        {
            if (i + 1 == words.Count) throw words[i].Wrong($"'{words[i].Text}' needs a value");
            if (words[i].Text == "at") at = words[i + 1].Number(0, 10);
            else if (words[i].Text == "for") length = words[i + 1].Number(.005f, 10);
            else options.AddRange(words[i..(i + 2)]);
        }

        var ends = words[1].Text.Split('>');
        float from = Pitch(words[1] with { Text = ends[0] }, instrument);
        float to = ends.Length == 2 ? Pitch(words[1] with { Text = ends[1] }, instrument) : from;
        var part = PartOptions.Read(new Part(words[0].Text, instrument), options);
        part.Notes.Add(new(at, length, from, to, 1));
        return part;
    }

    private static float Pitch(Word word, Instrument instrument)
    {
        if (word.Text == "x") return instrument.Usual;
        return word.Key() is { } key ? Note.Hertz(key) : word.Number(20, 15000);
    }
}

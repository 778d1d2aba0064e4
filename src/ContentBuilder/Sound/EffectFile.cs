/*
 * Turns the lines of an effects file into pieces, each paired with the text it came from. Read
 * cuts the lines into blocks at each line that starts with '[', ReadEffect makes one piece of a
 * block, and ReadNote makes a part of each note line, with Pitch giving both ends in Hertz. The
 * first mistake throws, so a file gives all its effects or none.
 */
namespace Vantor.ContentBuilder.Sound;

/// <summary>Reads an *.effects file: a heading with the addresses, then one line for each note.</summary>
internal static class EffectFile
{
    public static IEnumerable<(Piece Piece, string Source)> Read(IReadOnlyList<string> lines)
    {
        var effects = new List<(Piece, string)>();
        int at = 0;
        while (at < lines.Count)
        {
            int begin = at++;
            var heading = Word.Split(lines[begin], begin + 1);
            // Only lines without words before the first heading end here; the loop below takes
            // later ones into the effect above them.
            if (heading.Count == 0) continue;

            var notes = new List<List<Word>>();
            while (at < lines.Count && !lines[at].StartsWith('['))
            {
                notes.Add(Word.Split(lines[at], at + 1));
                at++;
            }
            effects.Add((ReadEffect(heading, notes), string.Join('\n', lines.Take(begin..at))));
        }
        return effects;
    }

    private static Piece ReadEffect(List<Word> heading, List<List<Word>> lines)
    {
        if (!heading[0].Text.StartsWith('[') || !heading[^1].Text.EndsWith(']'))
            throw heading[0].Wrong("an effect begins with its addresses: [FX_sound/NAME.wav ...]");

        var parts = new List<Part>();
        float loudness = 1;
        float room = .15f;
        // Loudness and room hold for the whole effect wherever they stand among the notes, and the
        // last of each wins.
        foreach (var words in lines.Where(words => words.Count > 1))
        {
            if (words[0].Text == "loudness") loudness = words[1].Number(.1f, 2);
            else if (words[0].Text == "room") room = words[1].Number(0, 1);
            else parts.Add(ReadNote(words));
        }
        if (parts.Count == 0) throw heading[0].Wrong("an effect without a note");

        // A bracket that stands alone leaves an empty word, so [ a b ] gives the same two
        // addresses as [a b].
        string[] addresses = [.. heading.Select(word => word.Text.Trim('[', ']')).Where(address => address.Length > 0)];
        // Each part has exactly one note, so the latest end is the length: one at 0 for .5 and one
        // at .3 for .4 give .7 seconds.
        double length = parts.Max(part => part.Notes[0].Start + part.Notes[0].Length);
        return new(addresses, parts, length, Loops: false, room, .22f * loudness);
    }

    /// <summary>INSTRUMENT PITCH [at SECONDS] [for SECONDS] and the options of a player.
    /// PITCH is a note, Hertz, FROM>TO, or x.</summary>
    private static Part ReadNote(List<Word> words)
    {
        if (!Instruments.All.TryGetValue(words[0].Text, out var instrument))
            throw words[0].Wrong($"unknown instrument '{words[0].Text}': there are {string.Join(" ", Instruments.All.Keys)}");

        float at = 0;
        float length = .1f;
        var options = new List<Word>();
        for (int i = 2; i < words.Count; i += 2)
        {
            if (i + 1 == words.Count) throw words[i].Wrong($"'{words[i].Text}' needs a value");
            if (words[i].Text == "at") at = words[i + 1].Number(0, 10);
            else if (words[i].Text == "for") length = words[i + 1].Number(.005f, 10);
            else options.AddRange(words[i..(i + 2)]);
        }

        // 800>200 slides between the two; without > both ends are equal and the pitch stays.
        var ends = words[1].Text.Split('>');
        float from = Pitch(words[1] with { Text = ends[0] }, instrument);
        float to = ends.Length == 2 ? Pitch(words[1] with { Text = ends[1] }, instrument) : from;
        var part = PartOptions.Read(new Part(words[0].Text, instrument), options);
        part.Notes.Add(new(at, length, from, to, Loudness: 1));
        return part;
    }

    private static float Pitch(Word word, Instrument instrument)
    {
        // Each end is read alone, so a snap with x>400 starts at its usual 1800.
        if (word.Text == "x") return instrument.Usual;
        return word.Key() is { } key ? Note.Hertz(key) : word.Number(20, 15000);
    }
}

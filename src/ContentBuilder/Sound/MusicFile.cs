/*
 * Turns the lines of a written piece into a Piece whose parts hold notes in seconds and Hertz.
 * Read makes one instance, feeds it line by line and closes with Finish. ReadLine picks a reader
 * for each line, and the readers gather players, settings and sections in the fields, with notes
 * still counted in beats from the start of their section. Only Finish walks through the form, sets
 * the sections one after another and turns beats into seconds. Players and chords must stand above
 * the notes that use them, while the form may name sections that come later.
 */
using System.Globalization;

namespace Vantor.ContentBuilder.Sound;

/// <summary>Reads a *.music file: players, sections of bars, and the order of the sections. docs/content.md shows one.</summary>
internal sealed class MusicFile
{
    /// <summary>The key of a note that is written as x: it sounds as its instrument is tuned.</summary>
    private const int AsTuned = 0;

    /// <summary>One or several keys at once, at a beat of their section.</summary>
    private sealed record Played(double Beat, double Length, int[] Keys, float Loudness);

    /// <param name="Lines">what each player plays, by his name</param>
    private sealed record Section(Word Name, List<(double Beat, Chord Chord)> Chords, int Bars, Dictionary<string, List<Played>> Lines);

    private readonly Dictionary<string, Part> _parts = [];
    private readonly Dictionary<string, Section> _sections = [];
    private readonly List<Word> _form = [];   // the sections in the order in which they are played
    private string[] _addresses = [];
    /// <summary>
    /// A tempo of 0 means that no line has set it, since the setting starts at 30; Finish relies on
    /// that. The others have values to fall back on.
    /// </summary>
    private float _tempo, _beats = 4, _room = .3f, _swing, _loudness = .1f;
    private Section? _section;                // the one that is being read

    public static Piece Read(IReadOnlyList<string> lines)
    {
        var file = new MusicFile();
        for (int i = 0; i < lines.Count; i++)
        {
            // Messages count lines from 1. A blank line or a mere comment gives no words and is
            // passed over.
            var words = Word.Split(lines[i], i + 1);
            if (words.Count > 0) file.ReadLine(words);
        }
        return file.Finish(lines.Count);
    }

    private void ReadLine(List<Word> words)
    {
        var first = words[0];
        bool isSection = first.Text.StartsWith('[');
        if (!isSection && words.Count < 2) throw first.Wrong($"'{first.Text}' says nothing");

        // The second word decides, so that the first is free to be a player's name. Headings are
        // taken out first because [A] has no second word to look at.
        if (isSection) BeginSection(words);
        else if (words[1].Text == "=") AddPart(words);
        else if (words[1].Text == "|" && first.Text == "chords") AddChords(words);
        else if (words[1].Text == "|") SetNotes(first, ReadBars(first, words[2..]));
        else if (words[1].Text == "~") SetNotes(first, ReadPattern(words[2..], PartOf(first)));
        else ReadSetting(words);
    }

    private void ReadSetting(List<Word> words)
    {
        var first = words[0];
        switch (first.Text)
        {
            case "play": _addresses = [.. words.Skip(1).Select(w => w.Text)]; break;
            case "tempo": _tempo = words[1].Number(30, 240); break;
            // Chords and notes are placed with the value that holds when their line is read, but
            // Finish uses the last one, so this setting belongs above the sections.
            case "beats": _beats = words[1].Number(2, 12); break;
            case "room": _room = words[1].Number(0, 1); break;
            case "swing": _swing = words[1].Number(0, .25f); break;
            case "loudness": _loudness = words[1].Number(.01f, .3f); break;
            // Several form lines add up, whereas a second play line replaces the first.
            case "form": _form.AddRange(words.Skip(1)); break;
            default:
                const string known = "play, tempo, beats, room, swing, loudness, form, or a player with = | ~";
                throw first.Wrong($"unknown word '{first.Text}': {known}");
        }
    }

    private void AddPart(List<Word> words)
    {
        if (words.Count < 3 || !Instruments.All.TryGetValue(words[2].Text, out var instrument))
            throw words[^1].Wrong($"unknown instrument: there are {string.Join(" ", Instruments.All.Keys)}");
        _parts[words[0].Text] = PartOptions.Read(new Part(words[0].Text, instrument), words[3..]);
    }

    private Part PartOf(Word word) => _parts.GetValueOrDefault(word.Text)
        ?? throw word.Wrong($"no player '{word.Text}': add a line '{word.Text} = INSTRUMENT' above");

    private void BeginSection(List<Word> words)
    {
        var name = words[0] with { Text = words[0].Text.Trim('[', ']') };
        if (words.Count == 1) _section = new(name, Chords: [], Bars: 0, Lines: []);
        else
        {
            if (words.Count != 3 || words[1].Text != "like") throw words[1].Wrong("a section is [NAME] or [NAME like OTHER]");
            var other = Find(words[2] with { Text = words[2].Text.Trim(']') });
            // The new section gets its own dictionary, so a line written for it replaces the
            // inherited one and leaves the other section alone. The lists inside are shared, which
            // works because ReadBars and ReadPattern fill a new list each time.
            _section = other with { Name = name, Lines = new(other.Lines) };
        }
        _sections[name.Text] = _section;
    }

    private Section Find(Word name) => _sections.GetValueOrDefault(name.Text) ?? throw name.Wrong($"no section '{name.Text}'");

    private Section Current(Word at) => _section ?? throw at.Wrong("notes belong below a section such as [A]");

    private void AddChords(List<Word> words)
    {
        var section = Current(words[0]);
        var chords = new List<(double, Chord)>();
        var bars = SplitBars(words[2..]);
        for (int bar = 0; bar < bars.Count; bar++)
        {
            for (int i = 0; i < bars[bar].Count; i++)
            {
                // The chords of a bar share it evenly: with 4 beats, two chords in the second bar
                // begin at beats 4 and 6.
                double beat = (bar + (double)i / bars[bar].Count) * _beats;
                chords.Add((beat, Chord.Read(bars[bar][i])));
            }
        }
        // A changed record is a new object, so both the field and the dictionary must be set, or
        // Finish would find the section without its chords.
        _section = section with { Chords = chords, Bars = bars.Count };
        _sections[section.Name.Text] = _section;
    }

    /// <summary>
    /// Cuts the words behind the opening '|' into bars. No words at all give no bars, so words[0]
    /// is only touched when there is one.
    /// </summary>
    private static List<List<Word>> SplitBars(List<Word> words)
    {
        var bars = new List<List<Word>> { new() };
        foreach (var word in words)
        {
            if (word.Text == "|") bars.Add([]);
            else bars[^1].Add(word);
        }
        // A closing '|' has opened one more bar, which is dropped; an empty bar anywhere else is
        // an error.
        if (bars[^1].Count == 0) bars.RemoveAt(bars.Count - 1);

        for (int i = 0; i < bars.Count; i++)
        {
            if (bars[i].Count == 0) throw words[0].Wrong($"bar {i + 1} is empty: '%' repeats the one before, '.' rests");
            if (bars[i] is not [{ Text: "%" } repeat]) continue;
            if (i == 0) throw repeat.Wrong("there is no bar before this one");
            // Going forward lets '%' follow '%'. The words are repeated, not their pitches, so
            // steps are read anew against the chords of the later bar.
            bars[i] = bars[i - 1];
        }
        return bars;
    }

    private void SetNotes(Word name, List<Played> notes) => Current(name).Lines[name.Text] = notes;

    private List<Played> ReadBars(Word name, List<Word> words)
    {
        var section = Current(name);
        var part = PartOf(name);
        var notes = new List<Played>();
        var bars = SplitBars(words);
        var start = words.Count > 0 ? words[0] : name;
        if (bars.Count != section.Bars) throw start.Wrong($"{bars.Count} bars where the chords have {section.Bars}");

        // A length holds across the bar line until another is written, so it lives outside the
        // loop.
        double length = 1;
        for (int bar = 0; bar < bars.Count; bar++)
        {
            // Each bar starts from its own multiple of the beats, so rounding errors of thirds do
            // not add up. The check below allows .01 beats for them.
            double end = ReadNotes(bars[bar], bar * _beats, ref length, part, section, notes);
            if (Math.Abs(end - (bar + 1) * _beats) > .01)
                throw bars[bar][0].Wrong($"bar {bar + 1} has {Written(end - bar * _beats)} beats in place of {_beats}");
        }
        // Every bar has been checked by now, so the notes fill the section exactly.
        return notes;
    }

    /// <summary>The same notes again and again, as long as the section lasts.</summary>
    private List<Played> ReadPattern(List<Word> words, Part part)
    {
        if (words.Count == 0) throw new NoteException(0, 0, "an empty pattern");
        var section = Current(words[0]);
        var notes = new List<Played>();
        double all = section.Bars * _beats;
        double at = 0;
        while (at < all - .01)
        {
            // Each pass starts with one beat again, so that it sounds like the first even if the
            // pattern ends on another length.
            double length = 1;
            double end = ReadNotes(words, at, ref length, part, section, notes);
            double bars = (end - at) / _beats;
            // With 4 beats to a bar, 8 beats make 2 bars and pass, while 3 beats make .75 and are
            // refused. The loop also needs the end to lie beyond the start.
            bool isWhole = Math.Abs(bars - Math.Round(bars)) <= .01;
            if (end <= at || !isWhole)
                throw words[0].Wrong($"the pattern has {Written(end - at)} beats, which is no whole number of bars");
            at = end;
        }
        // The last pass may run over: 8 beats in a section of 12 make a second pass up to 16, and
        // what begins from beat 12 on goes. A note that begins earlier keeps its full length.
        notes.RemoveAll(n => n.Beat >= all - .01);
        return notes;
    }

    private static string Written(double beats) => beats.ToString("0.##", CultureInfo.InvariantCulture);

    /// <summary>NOTE is PITCH, PITCH+PITCH, '.' to rest or '-' to hold on; then ':' and beats, which hold for the next notes too;
    /// then '!' for louder or '?' for softer.</summary>
    /// <returns>The beat at which the last one ends.</returns>
    private double ReadNotes(List<Word> words, double at, ref double length, Part part, Section section, List<Played> notes)
    {
        foreach (var word in words)
        {
            var text = word.Text;
            // The mark stands last, so it comes off before the length is read: c4:2! is c4 for 2
            // beats at 1.25. Unlike the length, it holds for this word only.
            float loudness = text[^1] switch { '!' => 1.25f, '?' => .7f, _ => 1 };
            if (loudness != 1) text = text[..^1];

            int colon = text.IndexOf(':');
            if (colon > 0)
            {
                length = Beats(word with { Text = text[(colon + 1)..] });
                text = text[..colon];
            }

            if (text == "-")
            {
                if (notes.Count == 0) throw word.Wrong("nothing to hold on to");
                // Adds to the last note in the list, which may be from the bar or pass before:
                // c4:1/2 and then '-' make one note of a whole beat.
                notes[^1] = notes[^1] with { Length = notes[^1].Length + length };
            }
            else if (text != ".")
            {
                double beat = at;
                int[] keys = [.. text.Split('+').Select(key => Pitch(word with { Text = key }, beat, part, section))];
                notes.Add(new(beat, length, keys, loudness));
            }
            at += length;
        }
        return at;
    }

    /// <summary>
    /// Reads 1.5 or 3/2. The lower number is at least 1, so nothing is divided by zero; a second
    /// '/' ends up in Number, which refuses it.
    /// </summary>
    private static double Beats(Word word)
    {
        if (word.Text.Split('/') is not [var over, var under]) return word.Number(.01f, 64);
        return (word with { Text = over }).Number(.01f, 64) / (word with { Text = under }).Number(1, 64);
    }

    /// <summary>
    /// Tries x, then a named key, then a step of the chord. Steps are plain digits, so a sign is
    /// refused.
    /// </summary>
    private static int Pitch(Word word, double beat, Part part, Section section)
    {
        if (word.Text == "x") return AsTuned;
        if (word.Key() is { } key) return key;
        if (!int.TryParse(word.Text, NumberStyles.None, CultureInfo.InvariantCulture, out int step))
            throw word.Wrong($"'{word.Text}' is no note: c4, f#5, bb3, a step of the chord such as 1, x for a drum, '.' or '-'");
        if (section.Chords.Count == 0) throw word.Wrong("steps need chords above them");
        // The chord that began last before the beat counts, with .01 to spare for rounding. One is
        // always found, because the first begins at beat 0.
        return section.Chords.FindLast(c => c.Beat <= beat + .01).Chord.Key(step, part.From);
    }

    private Piece Finish(int lines)
    {
        if (_addresses.Length == 0 || _tempo == 0 || _form.Count == 0)
            throw new NoteException(lines, 1, "a piece needs the lines play, tempo and form");

        // The fixed seed gives the same piece on every run. Each key draws two numbers in turn, so
        // an added note changes the small deviations of those after it.
        var random = new Random(7);
        double beat = 60 / _tempo;   // in seconds
        double start = 0;            // of the section, in beats
        foreach (var name in _form)
        {
            var section = Find(name);
            foreach (var (player, notes) in section.Lines)
            {
                foreach (var note in notes) Play(note, _parts[player]);
            }
            // A section without chords has 0 bars and takes no time.
            start += section.Bars * _beats;
        }
        return new(_addresses, [.. _parts.Values], start * beat, Loops: true, _room, _loudness);

        // People are never quite together, lean on the first beat and roll their chords a little.
        void Play(Played note, Part part)
        {
            float lean = note.Beat % _beats < .01 ? 1.08f : 1;
            for (int i = 0; i < note.Keys.Length; i++)
            {
                // Chance moves a key by at most .006 s and each further key of a chord comes .012
                // s later, so they keep their order. The first could fall before 0 and is held
                // there below.
                double at = (start + Swung(note.Beat)) * beat + (random.NextDouble() - .5) * .012 + i * .012;
                float loudness = note.Loudness * (.93f + .12f * (float)random.NextDouble()) * lean;
                float pitch = note.Keys[i] == AsTuned ? part.Instrument.Usual : Note.Hertz(note.Keys[i]);
                part.Notes.Add(new(Math.Max(0, at), note.Length * beat, pitch, pitch, loudness));
            }
        }
    }

    /// <summary>Swing makes the first half of each beat longer and the second shorter.</summary>
    private double Swung(double beat)
    {
        // A beat that rounding left just short, such as 2.9995, counts as 3 and not as the end of
        // beat 2.
        double whole = Math.Floor(beat + .001);
        double part = beat - whole;
        // Both halves meet at the same point: with a swing of .2, the middle .5 moves to .7, .25
        // to .35 and .75 to .85.
        double swung = part < .5
            ? part * (1 + 2 * _swing)
            : 1 - (1 - part) * (1 - 2 * _swing);
        return whole + swung;
    }
}

/// <summary>Reads what stands behind a player's instrument: volume, pan, room and from, each with its value.</summary>
internal static class PartOptions
{
    /// <summary>
    /// Takes the words in pairs. Each option makes a changed copy of the part, so the caller must
    /// keep what is returned; an option given twice counts with its last value.
    /// </summary>
    public static Part Read(Part part, List<Word> words)
    {
        for (int i = 0; i < words.Count; i += 2)
        {
            if (i + 1 == words.Count) throw words[i].Wrong($"'{words[i].Text}' needs a value");
            var value = words[i + 1];
            part = words[i].Text switch
            {
                "volume" => part with { Volume = value.Number(0, 4) },
                "pan" => part with { Pan = value.Number(-1, 1) },
                "room" => part with { Room = value.Number(0, 4) },
                "from" => part with { From = value.Key() ?? throw value.Wrong($"'{value.Text}' is no note") },
                var other => throw words[i].Wrong($"unknown word '{other}': volume, pan, room, from"),
            };
        }
        return part;
    }
}

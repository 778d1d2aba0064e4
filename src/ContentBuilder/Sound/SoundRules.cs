/*
 * Looks for sounds that can be built but are probably mistaken, and reports them without stopping.
 * Check compares the addresses with the words in the source code, views, looks and tables, and the
 * pieces with each other. Heard judges the notes themselves: opposites by their rise, single
 * sounds by their gaps, and looped music by the place its file is called after. Both first spread
 * the pieces into one entry for each address, and find the line to report by searching the file
 * for that address.
 */
using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.ContentBuilder.Tables.Checks;
using Vantor.Model;

namespace Vantor.ContentBuilder.Sound;

/// <summary>A sound that is asked for by another name is never heard, and nobody would know why.</summary>
public static partial class SoundRules
{
    internal static void Check(Workshop shop, IEnumerable<(Piece Piece, string Source, string File)> pieces)
    {
        var sounds = pieces.SelectMany(p => p.Piece.Addresses.Select(address => (p.File, Address: address))).ToList();
        var code = Path.Combine(shop.Source, "..", "src");
        // Without the source folder there is nothing to compare with, and the search for twins
        // below is left out too.
        if (!Directory.Exists(code)) return;
        var asked = new[] { "Client", "Engine", "Model" }.SelectMany(part => Directory.EnumerateFiles(Path.Combine(code, part), "*.cs", SearchOption.AllDirectories))
            .Concat(shop.Sources("views", "*.xml")).Concat(shop.Sources("look", "*.xml")).Concat(shop.Sources("tables", "*.*"))
            .SelectMany(file => Word().Matches(File.ReadAllText(file))).Select(word => word.Value).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var known = new HashSet<string>();
        // "BGM_Ingame_Boss_3": one for each place, and each place has all kinds.
        var counted = sounds.Select(sound => Counted().Match(Name(sound.Address))).Where(m => m.Success).ToLookup(m => m.Groups[1].Value, m => m.Groups[2].Value);
        // Only the first problem of an address is reported. A counted name is asked for by its
        // beginning, "BGM_Ingame_Boss_", since code adds the number. Then each kind with the same
        // first word must have that number too: if "BGM_Ingame_Field_" had only 1 and 2, Boss_3
        // would be told that Field_3 is missing. Numbers are compared as text.
        foreach (var (file, address) in sounds)
        {
            string? problem = !known.Add(address) ? "another sound has this address"
                : Counted().Match(Name(address)) is { Success: true } m ? !asked.Contains(m.Groups[1].Value) ? "nothing asks for this" : counted.FirstOrDefault(kind => kind.Key.Split('_')[0] == address.Split('/', '_')[1] && !kind.Contains(m.Groups[2].Value)) is { } other ? $"there is no {other.Key}{m.Groups[2].Value}" : null
                : !asked.Contains(Name(address)) ? $"nothing asks for this{Spelling.Suggest(Name(address), asked)}" : null;
            if (problem is not null) shop.Report(file, Line(file, address), 1, $"{address}: {problem}");
        }
        // Headings, addresses, loudness and room are cut out first, so pieces that differ only in
        // these count as the same. Each twin is reported in its own file.
        foreach (var same in pieces.GroupBy(p => Heading().Replace(p.Source, "").Trim()).Where(same => same.Count() > 1))
            foreach (var twin in same) shop.Report(twin.File, Line(twin.File, twin.Piece.Addresses[0]), 1, $"{string.Join(" and ", same.Select(p => p.Piece.Addresses[0]))} sound the same; where that is meant, one heading has both addresses");
    }

    /// <summary>Names with these words in each other's place are opposites.</summary>
    private static readonly (string Good, string Bad)[] Opposites = [("get", "lose"), ("win", "lose"), ("open", "close"), ("buff", "debuff")];

    /// <summary>What a sound is called can be heard: what is won or opens rises, and its opposite falls; a place has the music that is called after it.</summary>
    public static void Heard(Content content)
    {
        var sounds = SoundKind.Read(content.Shop).SelectMany(p => p.Piece.Addresses.Select(address => (p.Piece, p.File, Name: Name(address), Address: address))).ToList();
        // The good word must end the name with no letter before it, so "buff" is not found in
        // "debuff". Its partner has the same name with the other ending, and is reported even when
        // both rise equally. Rise adds up the octaves from first to last note of each player: 440
        // to 880 Hz is 1.
        foreach (var (good, bad) in Opposites)
            foreach (var one in sounds.Where(sound => Regex.IsMatch(sound.Name, $"(?<![a-z]){good}$", RegexOptions.IgnoreCase)))
                foreach (var other in sounds.Where(sound => sound.Name.Equals(one.Name[..^good.Length] + bad, StringComparison.OrdinalIgnoreCase) && Rise(sound.Piece) >= Rise(one.Piece)))
                    content.Report([Notes(one), Notes(other)], $"{one.Name} falls and {other.Name} rises, and of all other opposites the good one rises");

        // With the point in the wrong place a note comes long after the others.
        foreach (var sound in sounds.Where(sound => !sound.Piece.Loops))
        {
            // The latest end so far, not that of the note before, so a long note covers the short
            // ones under it. From an end at 1 s, a next note at 1.7 s is reported. The first note
            // is measured from 0.
            double end = 0;
            foreach (var note in sound.Piece.Parts.SelectMany(part => part.Notes).OrderBy(note => note.Start))
            {
                if (note.Start > end + .6) content.Report(Notes(sound), $"nothing is heard from {end:0.##} to {note.Start:0.##} s");
                end = Math.Max(end, note.Start + note.Length);
            }
        }

        var places = content.Rows<ChapterCommonInfoData>().Select(chapter => (Group: chapter["ChapterGroup"], Image: chapter["Image"])).Distinct().ToList();
        // Several places may share an image, so one of them with the music's number is enough.
        // Music whose file name ends no image is passed over.
        foreach (var music in sounds.Where(sound => sound.Piece.Loops && Counted().IsMatch(sound.Name)))
            if (places.Where(place => place.Image.EndsWith("_" + Path.GetFileNameWithoutExtension(music.File), StringComparison.OrdinalIgnoreCase)).ToList() is [var own, ..] named && Counted().Match(music.Name).Groups[2].Value is var group && named.TrueForAll(place => place.Group != group))
                content.Report(Notes(music), $"the file is called after {own.Image}, which is place {own.Group}");

        static SourceCell Notes((Piece Piece, string File, string Name, string Address) sound) => new("notes", sound.Name, sound.File, Line(sound.File, sound.Address), 1);
    }

    /// <summary>How far its instruments go up, in octaves.</summary>
    private static double Rise(Piece piece) => piece.Parts.GroupBy(part => part.Name).Select(same => same.SelectMany(part => part.Notes).OrderBy(note => note.Start).ToList()).Sum(notes => Math.Log2(notes[^1].PitchEnd / notes[0].Pitch));

    /// <summary>
    /// Counts the lines before the first one that contains the address, and adds 1 because lines
    /// are counted from 1.
    /// </summary>
    private static int Line(string file, string address) => 1 + File.ReadLines(file).TakeWhile(line => !line.Contains(address, StringComparison.Ordinal)).Count();

    private static string Name(string address) => Path.GetFileNameWithoutExtension(address);

    [GeneratedRegex(@"^(\[|play\b|#|loudness\b|room\b).*$|\s+$", RegexOptions.Multiline)] private static partial Regex Heading();
    [GeneratedRegex(@"\w+")] private static partial Regex Word();
    /// <summary>
    /// Splits at the last underscore: "BGM_Ingame_Boss_3" gives "BGM_Ingame_Boss_" and "3". The
    /// underscore stays with the beginning, as it does in the words that Check collects.
    /// </summary>
    [GeneratedRegex(@"^(\w+_)(\d+)$")] private static partial Regex Counted();
}

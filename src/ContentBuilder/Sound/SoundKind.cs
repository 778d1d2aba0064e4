using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Sound;

/// <summary>Plays the notes below content/sound and packs them as ogg. An address such as "BGM/NAME.mp3" is served by sound/BGM/NAME.ogg.</summary>
public sealed class SoundKind : IContentKind
{
    public string Name => "sound";

    public void Build(Workshop shop)
    {
        // Whoever changes an instrument wants to hear it; rules make no sound.
        var studio = Path.Combine(shop.Source, "..", "src", "ContentBuilder", "Sound");
        string[] code = Directory.Exists(studio) ? [.. Directory.EnumerateFiles(studio, "*.cs").Where(file => !file.EndsWith("Rules.cs", StringComparison.Ordinal)).Order(StringComparer.Ordinal)] : [];

        var pieces = Read(shop);
        // As with views, a test looks whether code asks for other sounds by now.
        shop.Check("sounds", () => SoundRules.Check(shop, pieces));
        Parallel.ForEach(pieces.OrderByDescending(p => p.Piece.Length), p =>
        {
            var files = p.Piece.Addresses.Select(a => "sound/" + Path.ChangeExtension(a, ".ogg")).ToArray();
            shop.Make(files[0], code, p.Source, target =>
            {
                File.WriteAllBytes(target, OggWriter.Pack(Studio.Play(p.Piece), p.Piece.Loops));
                foreach (var other in files.Skip(1))
                    File.Copy(target, Path.Combine(shop.Output, other), overwrite: true);
            }, files[1..]);
        });
    }

    /// <summary>Whether all that is asked for can be heard, as the code is now.</summary>
    public static void Judge(Workshop shop) => SoundRules.Check(shop, Read(shop));

    internal static List<(Piece Piece, string Source, string File)> Read(Workshop shop)
    {
        var pieces = new List<(Piece, string, string)>();
        Read(shop, "*.music", lines => [(MusicFile.Read(lines), string.Join('\n', lines))], pieces);
        Read(shop, "*.effects", EffectFile.Read, pieces);
        return pieces;
    }

    private static void Read(Workshop shop, string pattern, Func<string[], IEnumerable<(Piece, string)>> read, List<(Piece, string, string)> pieces)
    {
        foreach (var file in shop.Sources("sound", pattern))
        {
            try { pieces.AddRange(read(File.ReadAllLines(file)).Select(p => (p.Item1, p.Item2, file))); }
            catch (NoteException e) { shop.Report(file, e.Line, e.Column, e.Message); }
        }
    }
}

using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Sound;

/// <summary>Plays the notes below content/sound and packs them as ogg.
/// An address such as "BGM/NAME.mp3" is served by sound/BGM/NAME.ogg.</summary>
public sealed class SoundKind : IContentKind
{
    public string Name => "sound";

    public void Build(Workshop shop)
    {
        // Whoever changes an instrument wants to hear it.
        var studio = Path.Combine(shop.Source, "..", "src", "ContentBuilder", "Sound");
        string[] code = Directory.Exists(studio) ? [.. Directory.EnumerateFiles(studio, "*.cs").Order(StringComparer.Ordinal)] : [];

        var pieces = new List<(Piece Piece, string Source)>();
        Read(shop, "*.music", lines => [(MusicFile.Read(lines), string.Join('\n', lines))], pieces);
        Read(shop, "*.effects", EffectFile.Read, pieces);
        Parallel.ForEach(pieces.OrderByDescending(p => p.Piece.Length), p =>
        {
            // The game asks for some sounds under several names.
            var files = p.Piece.Addresses.Select(a => "sound/" + Path.ChangeExtension(a, ".ogg")).ToArray();
            shop.Make(files[0], code, p.Source, target =>
            {
                File.WriteAllBytes(target, OggWriter.Pack(Studio.Play(p.Piece), p.Piece.Loops));
                foreach (var other in files.Skip(1))
                    File.Copy(target, Path.Combine(shop.Output, other), overwrite: true);
            }, files[1..]);
        });
    }

    private static void Read(
        Workshop shop, string pattern, Func<string[], IEnumerable<(Piece, string)>> read, List<(Piece, string)> pieces)
    {
        foreach (var file in shop.Sources("sound", pattern))
        {
            try { pieces.AddRange(read(File.ReadAllLines(file))); }
            catch (NoteException e) { shop.Report(file, e.Line, e.Column, e.Message); }
        }
    }
}

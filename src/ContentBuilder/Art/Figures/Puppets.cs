using System.Text.Encodings.Web;
using System.Text.Json;
using SkiaSharp;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>Turns figures into what the game's puppets are made of: an atlas of pieces, and bones, parts and clips.</summary>
internal static class Puppets
{
    public static void Write(Figure figure, IReadOnlyList<Clip> clips, string file, string atlasFolder)
    {
        var pieces = figure.Pieces.Prepend(figure.Ground).ToList();

        // Pieces are painted around the feet; the atlas wants them around a thing without size.
        var cuts = pieces.Select(p => AtlasWriter.Paint(new(p.Name, Width: 0, Height: 0, p.Paint), room: 400)).ToList();
        var atlas = "Puppet_" + figure.Name;
        AtlasWriter.WritePieces(Path.Combine(atlasFolder, atlas + ".json"), cuts);

        using var stream = File.Create(file);
        using var json = new Utf8JsonWriter(stream, new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
        json.WriteStartObject();
        json.WriteString("atlas", atlas);
        json.WriteNumber("height", figure.Height);
        WriteBones(json, pieces);
        WriteParts(json, pieces.Zip(cuts));
        Moves.Write(json, clips, [.. pieces.Select(p => p.Name), "root"]);
        json.WriteEndObject();
        foreach (var cut in cuts) cut.Pixels.Dispose();
    }

    /// <summary>All hang on the root but the ground, which stays where it is. The game counts upwards.</summary>
    private static void WriteBones(Utf8JsonWriter json, List<Piece> pieces)
    {
        json.WriteStartArray("bones");
        json.WriteStartObject();
        json.WriteString("name", "root");
        json.WriteEndObject();
        foreach (var piece in ParentsFirst(pieces))
        {
            var parent = pieces.Find(p => p.Name == piece.Parent);
            json.WriteStartObject();
            json.WriteString("name", piece.Name);
            if (piece.Name != "ground") json.WriteString("parent", parent?.Name ?? "root");
            json.WriteNumber("x", piece.X - (parent?.X ?? 0));
            json.WriteNumber("y", (parent?.Y ?? 0) - piece.Y);
            json.WriteEndObject();
        }
        json.WriteEndArray();
    }

    /// <summary>Where the middle of each picture lies from its bone.</summary>
    private static void WriteParts(Utf8JsonWriter json, IEnumerable<(Piece Piece, Cut Cut)> parts)
    {
        const float k = AtlasWriter.Scale;
        json.WriteStartArray("parts");
        foreach (var (piece, cut) in parts)
        {
            json.WriteStartObject();
            json.WriteString("bone", piece.Name);
            json.WriteString("sprite", piece.Name);
            json.WriteNumber("x", (cut.X + cut.Pixels.Width / 2f) / k - piece.X);
            json.WriteNumber("y", piece.Y - (cut.Y + cut.Pixels.Height / 2f) / k);
            json.WriteEndObject();
        }
        json.WriteEndArray();
    }

    private static IEnumerable<Piece> ParentsFirst(List<Piece> pieces)
    {
        int Depth(Piece p) => pieces.Find(q => q.Name == p.Parent) is { } parent ? 1 + Depth(parent) : 0;
        return pieces.OrderBy(Depth);
    }
}

using System.Text.Json;
using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>One clip of a figure as content/puppets says it: "BONE.move", "BONE.turn", "BONE.scale" or "BONE.alpha" with a curve,
/// "loop" and "length".</summary>
internal sealed record Clip(
    string Name,
    bool Loops,
    float? Length,
    IReadOnlyList<(string Bone, string Target, string Curve)> Tracks)
{
    /// <summary>Where each line of it stands.</summary>
    public required IReadOnlyDictionary<string, (string File, int Line, int Column)> Places { get; init; }

    /// <summary>At one of its lines, or at the first when that is missing.</summary>
    public void Report(Workshop shop, string line, string problem)
    {
        var (file, row, column) = Places.TryGetValue(line, out var place) ? place : Places.Values.First();
        shop.Report(file, row, column, $"{Name}: {problem}");
    }
}

/// <summary>Reads clips from content/puppets, and writes them for the game.</summary>
internal static class Moves
{
    private static readonly string[] Targets = ["move", "turn", "scale", "alpha"];

    /// <summary>The clips of several files; one of the same name replaces the earlier one.</summary>
    public static List<Clip> Read(Workshop shop, IEnumerable<string> names)
    {
        var clips = new Dictionary<string, Clip>();
        foreach (var name in names)
        {
            var file = Path.Combine(shop.Source, "puppets", name + ".yaml");
            if (!File.Exists(file))
            {
                shop.Report(file, 1, 1, "there is no such file, but a figure moves by it");
                continue;
            }
            try
            {
                var stream = new YamlStream();
                using (var reader = File.OpenText(file)) stream.Load(reader);
                foreach (var (clip, lines) in (YamlMappingNode)stream.Documents[0].RootNode)
                    clips[clip.ToString()] = ReadClip(clip.ToString(), file, (YamlMappingNode)lines);
            }
            catch (YamlException e)
            {
                shop.Report(file, (int)e.Start.Line, (int)e.Start.Column, e.InnerException?.Message ?? e.Message);
            }
            catch (InvalidCastException)
            {
                shop.Report(file, 1, 1, "a file of moves is a map of clips, each a map of tracks");
            }
        }
        return [.. clips.Values];
    }

    private static Clip ReadClip(string name, string file, YamlMappingNode lines)
    {
        bool loops = false;
        float? length = null;
        var tracks = new List<(string, string, string)>();
        foreach (var (key, value) in lines)
        {
            var text = value.ToString();
            try
            {
                switch (key.ToString())
                {
                    case "loop":
                        loops = text == "true";
                        break;
                    case "length":
                        length = ReadSeconds(text);
                        break;
                    default:
                        tracks.Add(ReadTrack(key.ToString(), text));
                        break;
                }
            }
            catch (Exception e) when (e is FormatException or IndexOutOfRangeException)
            {
                throw new YamlException(value.Start, value.End, e.Message, e);
            }
        }

        var places = lines.ToDictionary(
            line => line.Key.ToString(),
            line => (file, (int)line.Key.Start.Line, (int)line.Key.Start.Column));
        return new(name, loops, length, tracks) { Places = places };
    }

    private static (string Bone, string Target, string Curve) ReadTrack(string key, string curve)
    {
        if (key.Split('.') is not [var bone, var target] || !Targets.Contains(target))
            throw new FormatException($"'{key}' is no BONE.{string.Join(", BONE.", Targets)}");

        Curve.Parse(curve);   // tells what is wrong with it
        return (bone, target, curve);
    }

    /// <summary>Read as the value of a curve, so that all numbers here are written alike.</summary>
    private static float ReadSeconds(string text) => Curve.Parse("0:" + text).At(0).X;

    /// <summary>Writes the clips for a figure; tracks of bones that it does not have are left out.</summary>
    public static void Write(Utf8JsonWriter json, IEnumerable<Clip> clips, ICollection<string> bones)
    {
        json.WriteStartObject("clips");
        foreach (var clip in clips)
        {
            json.WriteStartObject(clip.Name);
            if (clip.Loops) json.WriteBoolean("loop", true);
            if (clip.Length is { } length) json.WriteNumber("length", length);
            json.WriteStartArray("tracks");
            foreach (var (bone, target, curve) in clip.Tracks.Concat(Shadow(clip)).Where(t => bones.Contains(t.Bone)))
            {
                json.WriteStartObject();
                json.WriteString("bone", bone);
                json.WriteString(target, curve);
                json.WriteEndObject();
            }
            json.WriteEndArray();
            json.WriteEndObject();
        }
        json.WriteEndObject();
    }

    // The shadow follows its figure over the ground, not into the air, and fades with it.
    private static IEnumerable<(string Bone, string Target, string Curve)> Shadow(Clip clip)
    {
        foreach (var (bone, target, curve) in clip.Tracks)
        {
            if (bone != "root" || clip.Tracks.Any(t => t.Bone == "ground" && t.Target == target)) continue;
            if (target == "alpha") yield return ("ground", target, curve);
            if (target == "move") yield return ("ground", target, Regex.Replace(curve, ",[^ ]+", ",0"));   // "0.3:20,45" becomes "0.3:20,0"
        }
    }
}

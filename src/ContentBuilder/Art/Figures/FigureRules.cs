using SkiaSharp;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>What is wrong with a figure would be seen only in the battle in which one meets it.</summary>
internal static class FigureRules
{
    private static readonly string[] Needed = ["idle", "attack_ready", "attack", "buff", "hit", "win", "dead"];

    /// <param name="moves">the files of content/puppets</param>
    public static void Check(Workshop shop, Everybody everybody, IEnumerable<string> moves)
    {
        foreach (var figure in everybody.All)
        {
            var clips = Moves.Read(shop, figure.Moves).ToDictionary(clip => clip.Name);
            if (Needed.Where(name => !clips.ContainsKey(name)).ToList() is { Count: > 0 } missing) { shop.Report(figure.File, 1, 1, $"{figure.Name} has no {string.Join(", ", missing)}: see data-moves"); continue; }
            foreach (var name in new[] { "hit", "buff" })
                if (clips[name == "hit" ? "attack" : name] is var clip && clip.Events.All(e => e.Name != name)) clip.Report(shop, "events", $"nothing says when the \"{name}\" comes, for which a battle waits");
        }

        foreach (var name in moves.Select(Path.GetFileNameWithoutExtension).OfType<string>())
        {
            var pieces = everybody.All.Where(f => f.Moves.Contains(name)).SelectMany(f => f.Pieces).Select(p => p.Name).Concat(["root", "ground"]).ToHashSet();
            foreach (var clip in Moves.Read(shop, [name]))
                foreach (var track in clip.Tracks.Where(t => !pieces.Contains(t.Bone))) clip.Report(shop, $"{track.Bone}.{track.Target}", $"no figure that moves by {name} has a piece \"{track.Bone}\"{Spelling.Suggest(track.Bone, pieces)}");
        }
    }
}

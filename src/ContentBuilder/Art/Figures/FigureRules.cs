using SkiaSharp;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>Has each figure the clips that a battle plays, and do they move pieces that it has?
/// Otherwise it would be seen only when one meets it.</summary>
internal static class FigureRules
{
    private static readonly string[] Needed = ["idle", "attack_ready", "attack", "buff", "hit", "win", "dead"];

    /// <param name="moves">the files of content/puppets</param>
    public static void Check(Workshop shop, Everybody everybody, IEnumerable<string> moves)
    {
        CheckClips(shop, everybody);
        CheckPieces(shop, everybody, moves);
    }

    private static void CheckClips(Workshop shop, Everybody everybody)
    {
        foreach (var figure in everybody.All)
        {
            var clips = Moves.Read(shop, figure.Moves).Select(clip => clip.Name);
            var missing = Needed.Except(clips).ToList();
            if (missing.Count > 0)
                shop.Report(figure.File, 1, 1, $"{figure.Name} has no {string.Join(", ", missing)}: see data-moves");
        }
    }

    /// <summary>A clip names pieces that one of its figures has.</summary>
    private static void CheckPieces(Workshop shop, Everybody everybody, IEnumerable<string> moves)
    {
        foreach (var name in moves.Select(Path.GetFileNameWithoutExtension).OfType<string>())
        {
            var pieces = everybody.All
                .Where(figure => figure.Moves.Contains(name))
                .SelectMany(figure => figure.Pieces)
                .Select(piece => piece.Name)
                .Concat(["root", "ground"])
                .ToHashSet();

            foreach (var clip in Moves.Read(shop, [name]))
            {
                foreach (var (bone, target, _) in clip.Tracks.Where(track => !pieces.Contains(track.Bone)))
                {
                    var suggestion = Spelling.Suggest(bone, pieces);
                    clip.Report(shop, $"{bone}.{target}", $"no figure that moves by {name} has a piece \"{bone}\"{suggestion}");
                }
            }
        }
    }
}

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
            // Heroes look right, monsters look left.
            int way = everybody.Heroes.Contains(figure) ? 1 : -1;
            var attack = clips["attack"];
            if (attack.Tracks.FirstOrDefault(t => t is { Bone: "root", Target: "move" }).Curve is { } leap && attack.Events.Any(e => e.Name == "hit" && Curve.Parse(leap).At(e.At).X * way < 0))
                attack.Report(shop, "root.move", $"{figure.Name} looks to the {(way > 0 ? "right" : "left")}, and hits to the other side");
        }

        foreach (var name in moves.Select(Path.GetFileNameWithoutExtension).OfType<string>())
        {
            var pieces = everybody.All.Where(f => f.Moves.Contains(name)).SelectMany(f => f.Pieces).Select(p => p.Name).Concat(["root", "ground"]).ToHashSet();
            foreach (var clip in Moves.Read(shop, [name]))
                foreach (var track in clip.Tracks.Where(t => !pieces.Contains(t.Bone))) clip.Report(shop, $"{track.Bone}.{track.Target}", $"no figure that moves by {name} has a piece \"{track.Bone}\"{Spelling.Suggest(track.Bone, pieces)}");
        }

        // A blow is a blow, whoever deals it.
        foreach (var same in moves.SelectMany(file => Moves.Read(shop, [Path.GetFileNameWithoutExtension(file)])).GroupBy(clip => clip.Name).Where(same => same.Count() > 2))
        {
            double usual = same.Select(Seconds).Order().ElementAt(same.Count() / 2);
            foreach (var clip in same)
            {
                if (Seconds(clip) > usual * 3 || Seconds(clip) < usual / 3) clip.Report(shop, "length", $"it lasts {Seconds(clip):0.##} s, and that of others {usual:0.##} s");
                if (clip.Loops != same.Count(c => c.Loops) > same.Count() / 2) clip.Report(shop, "loop", $"that of others {(clip.Loops ? "ends" : "goes on: loop: true")}");
                foreach (var late in clip.Events.Where(e => e.At > Seconds(clip))) clip.Report(shop, "events", $"\"{late.Name}\" comes after its end");
            }
        }

        // A dress is sold: one that nobody can tell from another was copied, and not painted yet.
        foreach (var dresses in everybody.All.GroupBy(f => f.File).Where(same => same.Count() > 1))
            foreach (var (i, dress) in dresses.Index())
                if (dresses.Take(i).FirstOrDefault(other => Seen(other).SequenceEqual(Seen(dress))) is { } twin) shop.Report(dress.File, Line(dress), 1, $"{dress.Name} looks just like {twin.Name}");

        static int Line(Figure dress) => 1 + File.ReadLines(dress.File).TakeWhile(line => !line.Contains($"media=\"{dress.Name}\"")).Count();
    }

    private static double Seconds(Clip clip) => clip.Length ?? clip.Tracks.Max(track => Curve.Parse(track.Curve).Length);

    private static byte[] Seen(Figure figure)
    {
        using var picture = new SKBitmap(64, 96);
        using (var canvas = new SKCanvas(picture))
        {
            canvas.Scale(64 / figure.Size.Width, 96 / figure.Size.Height);
            canvas.Translate(-figure.Size.Left, -figure.Size.Top);
            figure.Draw(canvas);
        }
        return picture.Bytes;
    }
}

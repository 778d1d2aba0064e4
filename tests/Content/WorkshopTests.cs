/*
 * Builds sounds repeatedly over one temporary folder, changing the sources in between, and
 * compares the files left in the output with a list. Each round makes a new Workshop, so what it
 * knows of earlier rounds can only come from the disk. The word "checked" at the end of a list
 * means that the callback given to Check was run in that round.
 */
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Sound;

namespace Vantor.Content.Tests;

/// <summary>A build over the output of an earlier one tells what a clean one would tell.</summary>
public sealed class WorkshopTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("workshop").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void What_no_source_makes_any_more_goes_and_whoever_checks_hears_of_it()
    {
        string folder = Directory.CreateDirectory(Path.Combine(_folder, "content", "sound")).FullName;
        string sound = Path.Combine(folder, "a.effects"), heard = "";
        File.WriteAllText(sound, "[FX_sound/tap.wav Sound/tap]\nwood g5\n[FX_sound/tap.low.wav]\nwood g4\n");
        // The second build has the same sources, so the check is not run again. In the third, tap
        // gives way to top: both files of tap go, while tap.low, whose name begins alike, has to
        // stay.
        Build("FX_sound/tap FX_sound/tap.low Sound/tap; checked");
        Build("FX_sound/tap FX_sound/tap.low Sound/tap");
        File.WriteAllText(sound, "[FX_sound/top.wav]\nwood g5\n[FX_sound/tap.low.wav]\nwood g4\n");
        Build("FX_sound/tap.low FX_sound/top; checked");
        // No sound is made from this file, yet a new file among the sources is enough for the
        // check to run again.
        File.WriteAllText(Path.Combine(_folder, "content", "other.txt"), "");
        Build("FX_sound/tap.low FX_sound/top; checked");

        void Build(string expected)
        {
            var shop = new Workshop(Path.Combine(_folder, "content"), Path.Combine(_folder, "out"));
            new SoundKind().Build(shop);
            // Cleared in each round, or a callback of an earlier one would still count.
            heard = "";
            shop.Check("anything", shop.All, () => heard = "; checked");
            shop.Sweep();
            var made = Path.Combine(_folder, "out", "sound");
            var files = Directory.GetFiles(made, "*", SearchOption.AllDirectories)
                .Select(file => Path.GetRelativePath(made, file).Replace('\\', '/').Replace(".ogg", ""))
                .Order(StringComparer.Ordinal);
            Assert.Equal(expected, string.Join(' ', files) + heard);
        }
    }
}

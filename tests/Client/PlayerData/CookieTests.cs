/*
 * Checks that the Cookie store keeps players apart, survives damaged files and a disk that takes
 * no writes, and is whole after its process was killed. Every test has a temporary folder of its
 * own, and Start sets up a new World over it, so what is read afterwards must have come from the
 * disk. WholeFile.Finish goes before any look at the store file, so that no write is still under
 * way.
 */
using System.Diagnostics;
using Vantor.Engine;

namespace Vantor.Client.Tests;

public sealed class CookieTests : IDisposable
{
    /// <summary>
    /// The environment variable that hands the folder to the writer process. Without it the writer
    /// test returns at once.
    /// </summary>
    private const string WriterFolder = "STORE_WRITER_FOLDER";

    private readonly string _folder = Directory.CreateTempSubdirectory("store").FullName;

    public void Dispose()
    {
        // A write still under way would get in the way of deleting the folder.
        WholeFile.Finish();
        Directory.Delete(_folder, true);
    }

    /// <summary>The program started anew on the same device.</summary>
    private void Start() => _ = new World { Device = new Device(_folder) };

    private string StoreFile
    {
        get
        {
            WholeFile.Finish();
            return Path.Combine(World.Current.Device.CacheFolder, "cookiedata_v2.xyz");
        }
    }

    [Fact]
    public void Two_players_on_one_device_never_see_each_other()
    {
        Start();
        Cookie.SetInt("before sign-in", 1);
        // What was set before this call is public and shared by the players; what follows belongs
        // to player 7.
        Cookie.UsePrivateData("7");
        Cookie.SetInt("seen", 7);
        // The same key holds an int and a string side by side; neither replaces the other.
        Cookie.SetString("seen", "seven");
        Cookie.SetDouble("next offer", 0.1);
        Cookie.Save();

        Start();
        Cookie.UsePrivateData("8");
        Assert.Equal((0, "", 1), (Cookie.GetInt("seen"), Cookie.GetString("seen"), Cookie.GetInt("before sign-in")));
        Cookie.SetInt("seen", 8);
        // Removes the shared value for everyone, which is why player 7 reads 0 for it later, yet
        // leaves private data alone.
        Cookie.DeletePublic();
        Cookie.Save();

        Start();
        Cookie.UsePrivateData("7");
        Assert.Equal((7, "seven"), (Cookie.GetInt("seen"), Cookie.GetString("seen")));
        // The full double is stored; the float is made from it when read.
        Assert.Equal((0.1, 0.1f), (Cookie.GetDouble("next offer"), Cookie.GetFloat("next offer")));
        Assert.Equal(0, Cookie.GetInt("before sign-in"));
        Cookie.DeleteKey("seen");
        Assert.False(Cookie.HasKey("seen"));
        Cookie.UsePrivateData("8");
        Assert.Equal(8, Cookie.GetInt("seen"));
    }

    [Fact]
    public void An_unreadable_store_is_read_from_its_copy_and_a_full_disk_stops_nobody()
    {
        Start();
        Cookie.SetInt("seen", 1);
        Cookie.Save();
        var written = File.ReadAllText(StoreFile);
        Assert.DoesNotContain("seen", written);

        // Text that can not be decoded, a file cut in half, and an empty one. After each the value
        // must still be 1.
        foreach (var damaged in (string[])["no base64!", written[..(written.Length / 2)], ""])
        {
            File.WriteAllText(StoreFile, damaged);
            Start();
            Assert.Equal(1, Cookie.GetInt("seen"));
        }
        // Each damaged file is put aside under its own name, and sorted by name they come in the
        // order of the damage.
        var aside = Directory.GetFiles(World.Current.Device.CacheFolder, "*.broken*").Order().Select(File.ReadAllText);
        Assert.Equal(["no base64!", written[..(written.Length / 2)], ""], aside);

        // A folder under the name of the temporary file makes creating that file fail. Save must
        // not throw, and the value in memory stays usable.
        Directory.CreateDirectory(StoreFile + ".new");   // nothing can be written beside the file now
        Cookie.SetInt("seen", 2);
        Cookie.Save();
        Assert.Equal(2, Cookie.GetInt("seen"));
    }

    [Fact]
    public void A_killed_writer_leaves_a_whole_store()
    {
        var last = 0;
        for (var round = 0; round < 5; round++)
        {
            var writes = $"{typeof(CookieTests).FullName}.{nameof(Writes_until_it_is_killed)}";
            // Runs this same test program again, limited to the one explicit method.
            var start = new ProcessStartInfo(Environment.ProcessPath!, ["-method", writes, "-explicit", "only"])
            {
                Environment = { [WriterFolder] = _folder, ["TMPDIR"] = _folder },   // whoever is killed clears nothing away
                RedirectStandardOutput = true,
            };
            using var writer = Process.Start(start)!;
            var store = new FileInfo(Path.Combine(_folder, "cache", "cookiedata_v2.xyz"));
            // For a missing file FileInfo gives a fixed early date, so the first round can compare
            // as well. The dates are cached, hence the Refresh in the loops.
            var before = store.LastWriteTimeUtc;
            while (store.LastWriteTimeUtc == before && !writer.HasExited) store.Refresh();
            // Killed as soon as the next write shows: in a file beside the store, or in the store itself.
            var saved = store.LastWriteTimeUtc;
            while (store.LastWriteTimeUtc == saved && !File.Exists(store.FullName + ".new"))
            {
                Assert.False(writer.HasExited, "the writer ended by itself");
                store.Refresh();
            }
            writer.Kill();
            writer.WaitForExit();

            Start();
            // A missing value reads as -1, so a gap counts as a second generation and fails the
            // test just as an older number would.
            var values = Enumerable.Range(0, Values).Select(n => Cookie.GetInt("value " + n, -1)).Distinct().ToList();
            // Each writer starts one above what it finds stored, so a whole store from this round
            // must hold a greater number than the last.
            bool isWhole = values is [var one] && one > last;
            Assert.True(isWhole, $"{values.Count} generations in one store, the first {values[0]} after {last}");
            last = values[0];
        }
    }

    /// <summary>
    /// So many that a write takes long enough for the kill to land inside it.
    /// </summary>
    private const int Values = 50_000;

    /// <summary>The other process of the test above: a store that is saved without a pause,
    /// each time with one number in all places.</summary>
    [Fact(Explicit = true)]
    public void Writes_until_it_is_killed()
    {
        if (Environment.GetEnvironmentVariable(WriterFolder) is not { } folder) return;
        _ = new World { Device = new Device(folder) };
        var first = Cookie.GetInt("value 0") + 1;
        for (var generation = first; generation < first + 1000; generation++)   // an end, should nobody come to kill it
        {
            for (var n = 0; n < Values; n++) Cookie.SetInt("value " + n, generation);
            Cookie.Save();
            // Each generation is on the disk before the next one is set.
            WholeFile.Finish();
        }
    }
}

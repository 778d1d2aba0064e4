/*
 * Checks how the patcher fetches zipped tables, unpacks them into one folder and remembers their
 * version, without a network. The constructor connects a TablePatcher to a handler that answers
 * from one dictionary and to callbacks that keep versions in another. A test puts archives on that
 * server, calls the download methods and looks at the returned names, the folder and the errors.
 * Steps within a test build on the state left by earlier ones, so their order matters.
 */
using System.IO.Compression;
using System.Net;

namespace Vantor.Model.Tests.MasterData;

public sealed class TablePatcherTests : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("patcher").FullName;
    private readonly Dictionary<string, int> _versions = [];
    private readonly FileServer _server = new();
    private readonly TablePatcher _patcher;

    public TablePatcherTests()
    {
        var folder = Path.Combine(_root, "BaseTable");
        // GetValueOrDefault gives 0 for a key that was never written, so the first version 1
        // counts as new.
        _patcher = new(
            new HttpClient(_server),
            folder,
            key => _versions.GetValueOrDefault(key),
            (key, version) => _versions[key] = version);
    }

    public void Dispose() => Directory.Delete(_root, true);

    [Fact]
    public async Task Tables_come_once_for_each_version_and_missions_after_them()
    {
        // One name has another extension and three carry a path; none of them may be unpacked.
        // Notes.JSON, in contrast, shows that the case of the extension does not matter.
        string[] refused = ["README.txt", "../x.json", "sub/y.json", "..\\z.json"];
        _server.Files["http://files/1/table_data.zip"] = Zip(["Skill_1.json", "Notes.JSON", .. refused]);
        _server.Files["http://files/7/table_mission_data.zip"] = Zip("Mission_1.json");
        Assert.Equal(["Skill_1.json", "Notes.JSON"], await _patcher.DownloadTable("http://files/1/", 1));
        Assert.Equal(["Mission_1.json"], await _patcher.DownloadMission("http://files/7", 7));
        Assert.Equal(["Mission_1.json", "Notes.JSON", "Skill_1.json"], FilesOf("BaseTable"));
        // Only the table folder is left in the root: no archive, no working folder, and no x.json
        // that climbed out of it.
        Assert.Equal(["BaseTable"], Directory.GetFileSystemEntries(_root).Select(Path.GetFileName));

        // A missing file makes the version fetched before count as incomplete, so the same number
        // is downloaded again. The missions follow once more because they share the folder with
        // the tables.
        File.Delete(Path.Combine(_root, "BaseTable", "Skill_1.json"));
        Assert.NotEmpty(await _patcher.DownloadTable("http://files/1/", 1));
        await _patcher.DownloadMission("http://files/7", 7);

        // With an empty server a request would end in an IOException, so the empty results show
        // that nothing was asked for.
        _server.Files.Clear();
        Assert.Empty(await _patcher.DownloadTable("http://files/1/", 1));
        Assert.Empty(await _patcher.DownloadMission("http://files/7", 7));

        _server.Files["http://files/2/table_data.zip"] = Zip("Skill_2.json");
        await _patcher.DownloadTable("http://files/2", 2);
        Assert.Equal(["Skill_2.json"], FilesOf("BaseTable"));
        // The new tables swept Mission_1.json away, so version 7 is due again although its number
        // did not change; the error reveals the request.
        await Assert.ThrowsAsync<IOException>(() => _patcher.DownloadMission("http://files/7", 7));   // asked for again
    }

    [Fact]
    public async Task A_failure_leaves_the_old_tables_and_their_version()
    {
        _server.Files["http://files/1/table_data.zip"] = Zip("Skill_1.json");
        await _patcher.DownloadTable("http://files/1", 1);

        var error = await Assert.ThrowsAsync<IOException>(() => _patcher.DownloadTable("http://files/2", 2));
        Assert.Equal("Can not download File: table_data.zip", error.Message);
        // A zip closes with a directory record of at least 22 bytes, so cutting 30 makes it
        // unreadable although the download itself succeeds.
        _server.Files["http://files/2/table_data.zip"] = Zip("Skill_2.json")[..^30];
        await Assert.ThrowsAsync<InvalidDataException>(() => _patcher.DownloadTable("http://files/2", 2));
        Assert.Equal(["Skill_1.json"], FilesOf("BaseTable"));
        Assert.Equal(1, _versions["TABLE_VERSION_NUMBER"]);

        // A stop in the middle of the swap.
        Directory.Move(Path.Combine(_root, "BaseTable"), Path.Combine(_root, "BaseTable.old"));
        // Only the .old folder exists now. The empty result means it was put back rather than
        // downloaded anew, although the server still offers version 1.
        Assert.Empty(await _patcher.DownloadTable("http://files/1", 1));
        Assert.Equal(["Skill_1.json"], FilesOf("BaseTable"));
    }

    [Fact]
    public async Task An_archive_of_this_device_is_unpacked_too()
    {
        File.WriteAllBytes(Path.Combine(_root, TablePatcher.TableFileName), Zip("Skill_1.json"));
        Assert.Equal(["Skill_1.json"], await _patcher.DownloadAndExtract(_root, TablePatcher.TableFileName, clearDir: true));
        // The source may be a file URI as well as a plain path. That it works again shows that the
        // first call left the archive in place.
        var files = await _patcher.DownloadAndExtract(new Uri(_root).AbsoluteUri, TablePatcher.TableFileName, clearDir: true);
        Assert.Equal(["Skill_1.json"], files);
    }

    private string[] FilesOf(string folder) =>
        [.. Directory.GetFiles(Path.Combine(_root, folder)).Select(file => Path.GetFileName(file)).Order(StringComparer.Ordinal)];

    private static byte[] Zip(params string[] names)
    {
        var bytes = new MemoryStream();
        // Disposing the archive writes its directory, so that must come before ToArray; the last
        // argument leaves the stream open.
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create, true))
        {
            foreach (var name in names)
            {
                // In Create mode an entry has to be closed before the next one is opened.
                using var entry = zip.CreateEntry(name).Open();
                entry.Write("[]"u8);
            }
        }
        return bytes.ToArray();
    }

    private sealed class FileServer : HttpMessageHandler
    {
        public readonly Dictionary<string, byte[]> Files = [];

        /// <summary>
        /// The whole address must match, so a doubled or missing slash in the patcher's URL ends in
        /// a 404.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel) =>
            Task.FromResult(Files.TryGetValue(request.RequestUri!.AbsoluteUri, out var file)
                ? new HttpResponseMessage { Content = new ByteArrayContent(file) }
                : new HttpResponseMessage(HttpStatusCode.NotFound));
    }
}

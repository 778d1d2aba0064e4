using System.IO.Compression;
using System.Text.Json;
using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>
/// What the server plays by: the tables, what it alone reads beside them, and the archives from which clients get the same tables. All are
/// of one build, also while the next one is made. <see cref="Renew"/> takes that in; requests that are under way go on with what there was.
/// </summary>
public sealed class GameContent(string contentFolder)
{
    private readonly string _folder = Path.Combine(contentFolder, "tables");
    private volatile Files? _files;

    public TableSet Tables { get; private set; } = new() { Folder = Path.Combine(contentFolder, "tables") };

    /// <summary>How everybody begins.</summary>
    internal PlayerStart Start => Now.Start;

    /// <summary>Who waits in a chapter; a group that is not listed meets the company of the first one.</summary>
    internal Encounter EncounterOf(ChapterCommonInfoData chapter)
    {
        var all = Now.Encounters;
        var encounter = all.Find(encounter => encounter.Group == chapter.ChapterGroup) ?? all[0];
        return encounter.Nights?.ElementAtOrDefault(chapter.NightmareGrade) is > 0 and var stages ? encounter with { Stages = stages } : encounter;
    }

    internal byte[]? Archive(string name) => Now.Archives.GetValueOrDefault(name);

    /// <exception cref="IOException">The new content is not whole; the old one stays.</exception>
    internal async Task Renew()
    {
        var tables = new TableSet { Folder = _folder };
        Files files;
        List<string> damaged;
        try
        {
            files = Files.Read(_folder);
            damaged = await tables.LoadAll();
            // The builder begins with an empty folder.
            damaged.AddRange(files.ListTables().Where(name => !File.Exists(Path.Combine(_folder, name))));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException or InvalidDataException) { throw new IOException($"The new tables can't be read, the old ones stay: {e.Message}"); }
        if (damaged.Count > 0) throw new IOException($"The new tables can't be read, the old ones stay: {string.Join(", ", damaged)}");
        (Tables, _files) = (tables, files);
    }

    private Files Now => _files ??= Files.Read(_folder);

    private sealed record Files(List<Encounter> Encounters, PlayerStart Start, Dictionary<string, byte[]> Archives)
    {
        public static Files Read(string folder) => new(
            Read<List<Encounter>>(Path.Combine(folder, "encounters.json")), Read<PlayerStart>(Path.Combine(folder, "new-player.json")),
            ((string[])[VersionService.Tables, VersionService.Missions]).ToDictionary(name => name, name => File.ReadAllBytes(Path.Combine(folder, name))));

        public List<string> ListTables()
        {
            using var zip = new ZipArchive(new MemoryStream(Archives[VersionService.Tables]));
            return [.. zip.Entries.Select(entry => entry.Name)];
        }

        private static T Read<T>(string file) => JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), MessageJson.Options) ?? throw new JsonException($"{Path.GetFileName(file)} is empty");
    }
}

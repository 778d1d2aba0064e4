using System.IO.Compression;
using System.Security.Cryptography;
using System.Text.Json;
using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>
/// What the server plays by: the tables, what it alone reads beside them, and the archives from which clients get the same tables. All are
/// of one build, also while the next one is made. <see cref="Renew"/> takes that in. Clients do so when they are in the hall; until then each
/// is answered by the tables that it shows (<see cref="AnswerBy"/>), so that nobody pays another price than the one that was asked.
/// </summary>
public sealed class GameContent(string contentFolder)
{
    /// <summary>Who still plays by an older one has to start the game again.</summary>
    private const int BuildsKept = 5;

    private static readonly AsyncLocal<Build?> Asked = new();

    private readonly string _folder = Path.Combine(contentFolder, "tables");
    /// <summary>The newest first.</summary>
    private volatile Build[] _builds = [new(new() { Folder = Path.Combine(contentFolder, "tables") })];

    public TableSet Tables => _builds[0].Tables;

    /// <summary>From here on, the caller and whatever it starts play by the build that a client shows.</summary>
    /// <param name="version">none for the newest</param>
    internal void AnswerBy(string? version)
    {
        var build = string.IsNullOrEmpty(version) ? _builds[0] : Find(version) ?? throw new Refusal(ResultCode.DataVersionNotMatched);
        Table.Use(build.Tables);
        Asked.Value = build;
    }

    private Build? Find(string version) => Array.Find(_builds, build => build.Files.Archives[VersionService.Tables].Version == version);

    /// <summary>How everybody begins.</summary>
    internal PlayerStart Start => Now.Start;

    /// <summary>Who waits in a chapter; a group that is not listed meets the company of the first one.</summary>
    internal Encounter EncounterOf(ChapterCommonInfoData chapter)
    {
        var all = Now.Encounters;
        var encounter = all.Find(encounter => encounter.Group == chapter.ChapterGroup) ?? all[0];
        return encounter.Nights?.ElementAtOrDefault(chapter.NightmareGrade) is > 0 and var stages ? encounter with { Stages = stages } : encounter;
    }

    /// <param name="version">the newest one stands in for what is not kept any more</param>
    internal Archive Archive(string name, string? version = null) => ((version == null ? null : Find(version)) ?? _builds[0]).Files.Archives[name];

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
            damaged.AddRange(files.List(VersionService.Tables).Where(name => !File.Exists(Path.Combine(_folder, name))));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException or InvalidDataException) { throw new IOException($"The new tables can't be read, the old ones stay: {e.Message}"); }
        if (damaged.Count > 0) throw new IOException($"The new tables can't be read, the old ones stay: {string.Join(", ", damaged)}");
        var next = new Build(tables, files);
        Build[] earlier = [.. _builds.Where(build => build.Files.Archives[VersionService.Tables].Version != files.Archives[VersionService.Tables].Version).Take(BuildsKept - 1)];
        // New missions are everybody's at once.
        foreach (var build in earlier) await build.Tables.LoadAll(files.List(VersionService.Missions));
        _builds = [next, .. earlier];
    }

    private Files Now => (Asked.Value ?? _builds[0]).Files;

    /// <summary>What was built together.</summary>
    private sealed class Build(TableSet tables, Files? files = null)
    {
        private Files? _files = files;
        public TableSet Tables => tables;
        public Files Files => _files ??= Files.Read(tables.Folder);
    }

    private sealed record Files(List<Encounter> Encounters, PlayerStart Start, Dictionary<string, Archive> Archives)
    {
        public static Files Read(string folder) => new(
            Read<List<Encounter>>(Path.Combine(folder, "encounters.json")), Read<PlayerStart>(Path.Combine(folder, "new-player.json")),
            ((string[])[VersionService.Tables, VersionService.Missions]).ToDictionary(name => name, name => new Archive(File.ReadAllBytes(Path.Combine(folder, name)))));

        public List<string> List(string archive)
        {
            using var zip = new ZipArchive(new MemoryStream(Archives[archive].Content));
            return [.. zip.Entries.Select(entry => entry.Name)];
        }

        private static T Read<T>(string file) => JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), MessageJson.Options) ?? throw new JsonException($"{Path.GetFileName(file)} is empty");
    }
}

internal sealed record Archive(byte[] Content)
{
    /// <summary>A number that changes with the content. Clients compare it with the one that they last fetched, and theirs begins at 0.</summary>
    public string Version { get; } = (BitConverter.ToInt32(SHA256.HashData(Content)) & int.MaxValue | 1).ToString();
}

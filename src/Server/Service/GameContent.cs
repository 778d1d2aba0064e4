using System.IO.Compression;
using System.Security.Cryptography;
using System.Text.Json;
using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>
/// What the server plays by: the tables, what it alone reads beside them, and the archives from which clients get the same
/// tables. All are of one build, also while the next one is made; <see cref="Renew"/> takes that in.
/// Clients change theirs in the hall. Until then each is answered by the tables that it shows (<see cref="AnswerBy"/>), so that
/// nobody pays another price than the one that was asked.
/// </summary>
public sealed class GameContent
{
    /// <summary>How long a build still answers after the next one has come. Later, clients have to start the game again.</summary>
    private static readonly TimeSpan Grace = TimeSpan.FromDays(1);

    /// <summary>The build by which the request that is under way is answered.</summary>
    private static readonly AsyncLocal<Build?> Asked = new();

    private readonly string _folder;

    /// <summary>The newest first.</summary>
    private volatile Build[] _builds;

    public GameContent(string contentFolder)
    {
        _folder = Path.Combine(contentFolder, "tables");
        _builds = [Build.Read(_folder)];
    }

    public TableSet Tables => Newest.Tables;

    /// <summary>How everybody begins.</summary>
    internal PlayerStart Start => Current.Start;

    internal Archive TableArchive => Newest.TableArchive;
    internal Archive MissionArchive => Newest.MissionArchive;

    private Build Newest => _builds[0];
    private Build Current => Asked.Value ?? Newest;

    /// <summary>From here on, the caller and whatever it starts play by the build that a client shows.</summary>
    /// <param name="version">none for the newest</param>
    internal void AnswerBy(string? version, DateTime now)
    {
        var build = string.IsNullOrEmpty(version) ? Newest : Find(version);
        if (build == null || build.Until < now) throw new Refusal(ResultCode.DataVersionNotMatched);
        Asked.Value = build;
        Table.Use(build.Tables);
    }

    /// <summary>The archive that was announced by this number; the newest one stands in for what is not kept any more.</summary>
    internal Archive FindTables(string version) => (Find(version) ?? Newest).TableArchive;

    private Build? Find(string version) => Array.Find(_builds, build => build.TableArchive.Version == version);

    /// <summary>Who waits in a chapter; a group that is not listed meets the company of the first one.</summary>
    internal Encounter EncounterOf(ChapterCommonInfoData chapter)
    {
        var all = Current.Encounters;
        var encounter = all.Find(one => one.Group == chapter.ChapterGroup) ?? all[0];

        // A nightmare may have another count of stages.
        var stages = encounter.Nights?.ElementAtOrDefault(chapter.NightmareGrade) ?? 0;
        return stages > 0 ? encounter with { Stages = stages } : encounter;
    }

    /// <exception cref="IOException">The new content is not whole; the old one stays.</exception>
    internal async Task Renew(DateTime now)
    {
        var next = await ReadNext();
        var earlier = _builds
            .Where(build => build.TableArchive.Version != next.TableArchive.Version && build.Until >= now)
            .ToList();

        // New missions are everybody's at once.
        foreach (var build in earlier) await build.Tables.LoadAll(next.MissionArchive.List());

        if (earlier.Contains(Newest)) Newest.Until = now + Grace;
        _builds = [next, .. earlier];
    }

    private async Task<Build> ReadNext()
    {
        List<string> damaged;
        try
        {
            var next = Build.Read(_folder);
            damaged = await next.Tables.LoadAll();
            // The builder empties the folder first: what is not there yet is still being built.
            damaged.AddRange(next.TableArchive.List().Where(name => !File.Exists(Path.Combine(_folder, name))));
            if (damaged.Count == 0) return next;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException or InvalidDataException)
        {
            damaged = [error.Message];
        }
        throw new IOException($"The new tables can't be read, the old ones stay: {string.Join(", ", damaged)}");
    }

    /// <summary>What was built together.</summary>
    private sealed record Build(
        TableSet Tables, List<Encounter> Encounters, PlayerStart Start, Archive TableArchive, Archive MissionArchive)
    {
        /// <summary>The last moment at which it answers.</summary>
        public DateTime Until { get; set; } = DateTime.MaxValue;

        /// <summary>Reads everything but the tables, which take longer.</summary>
        public static Build Read(string folder) => new(
            new() { Folder = folder },
            Read<List<Encounter>>(Path.Combine(folder, "encounters.json")),
            Read<PlayerStart>(Path.Combine(folder, "new-player.json")),
            new(File.ReadAllBytes(Path.Combine(folder, VersionService.Tables))),
            new(File.ReadAllBytes(Path.Combine(folder, VersionService.Missions))));

        private static T Read<T>(string file) =>
            JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), MessageJson.Options)
            ?? throw new JsonException($"{Path.GetFileName(file)} is empty");
    }
}

internal sealed record Archive(byte[] Content)
{
    /// <summary>Changes with the content. Clients compare it with the one that they last fetched, and theirs begins at 0.</summary>
    public string Version { get; } = VersionOf(Content);

    public List<string> List()
    {
        using var zip = new ZipArchive(new MemoryStream(Content));
        return [.. zip.Entries.Select(entry => entry.Name)];
    }

    private static string VersionOf(byte[] content)
    {
        int hash = BitConverter.ToInt32(SHA256.HashData(content));
        int positive = hash & int.MaxValue;
        int neverZero = positive | 1;
        return neverZero.ToString();
    }
}

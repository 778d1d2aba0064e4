using System.IO.Compression;

namespace Vantor.Model;

/// <summary>
/// Brings the table folder up to the versions that the server names. An archive is unpacked beside the folder and takes
/// its place only when it is whole, so a failure leaves the old tables and their version.
/// </summary>
/// <param name="getVersion">Reads a number that the device keeps; 0 when it has none.</param>
public sealed class TablePatcher(HttpClient http, string folder, Func<string, int> getVersion, Action<string, int> setVersion)
{
    public const string TableFileName = "table_data.zip";
    public const string MissionFileName = "table_mission_data.zip";

    private const string TableVersionKey = "TABLE_VERSION_NUMBER";
    private const string MissionVersionKey = "MISSION_TABLE_VERSION_NUMBER";
    private const string FileCountKey = "TABLE_FILE_COUNT";

    /// <summary>How long a download may fall silent.</summary>
    public TimeSpan Patience { get; init; } = Download.Patience;

    /// <summary>Hears the share of the archive that has arrived.</summary>
    public Action<float>? Progress { get; init; }

    private int FileCount => Directory.Exists(folder) ? Directory.GetFiles(folder).Length : -1;

    /// <summary>
    /// Fetches all tables when the version is another one, or a file is gone. Gives the files that came; throws when it fails.
    /// </summary>
    public async Task<List<string>> DownloadTable(string tableUrl, int version)
    {
        Recover();
        bool isComplete = FileCount >= getVersion(FileCountKey);
        if (isComplete && getVersion(TableVersionKey) == version) return [];

        var files = await DownloadAndExtract(tableUrl, TableFileName, clearDir: true).ConfigureAwait(false);

        // The old folder is gone, and with it the missions of the other archive: they are fetched again.
        setVersion(MissionVersionKey, 0);
        setVersion(TableVersionKey, version);
        setVersion(FileCountKey, FileCount);
        return files;
    }

    /// <summary>Fetches the missions when their version is another one; the other tables stay.</summary>
    public async Task<List<string>> DownloadMission(string missionUrl, int version)
    {
        if (getVersion(MissionVersionKey) == version) return [];

        var files = await DownloadAndExtract(missionUrl, MissionFileName, clearDir: false).ConfigureAwait(false);
        setVersion(MissionVersionKey, version);
        setVersion(FileCountKey, FileCount);
        return files;
    }

    /// <summary>
    /// After a file could not be read: whatever versions the device holds, the next download fetches all tables again.
    /// </summary>
    public void Distrust()
    {
        setVersion(TableVersionKey, 0);
        setVersion(MissionVersionKey, 0);
    }

    /// <summary>Unpacks the archive at an address, or in a folder of this device.</summary>
    public async Task<List<string>> DownloadAndExtract(string tableUrl, string fileName, bool clearDir)
    {
        byte[] archive;
        try
        {
            archive = await DownloadBytes(StringUtil.UriCombine(tableUrl, fileName)).ConfigureAwait(false);
        }
        catch (Exception error) when (error
            is HttpRequestException
            or IOException
            or OperationCanceledException
            or UnauthorizedAccessException)
        {
            throw new IOException($"Can not download File: {fileName}", error);
        }

        try
        {
            return await Task.Run(() => Extract(archive, clearDir)).ConfigureAwait(false);
        }
        catch (IOException)
        {
            // On a full disk, what was unpacked would take the room in which the player is to be saved.
            Remove(Side);
            throw;
        }
    }

    private Task<byte[]> DownloadBytes(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address)) return File.ReadAllBytesAsync(url);
        if (address.IsFile) return File.ReadAllBytesAsync(address.LocalPath);
        return Download.Bytes(http, address, Patience, Progress);
    }

    // ---- the folder, and its neighbours while it is renewed ----

    private string Side => folder + ".new";
    private string Old => folder + ".old";

    private static void Remove(string path)
    {
        if (Directory.Exists(path)) Directory.Delete(path, recursive: true);
    }

    private List<string> Extract(byte[] archive, bool clearDir)
    {
        Remove(Side);
        Directory.CreateDirectory(Side);
        var files = Unpack(archive);

        if (clearDir || !Directory.Exists(folder))
        {
            Swap();
            return files;
        }

        foreach (var file in files) File.Move(Path.Combine(Side, file), Path.Combine(folder, file), overwrite: true);
        Remove(Side);
        return files;
    }

    private List<string> Unpack(byte[] archive)
    {
        var files = new List<string>();
        using var zip = new ZipArchive(new MemoryStream(archive));
        foreach (var entry in zip.Entries)
        {
            if (!entry.FullName.EndsWith(".json", StringComparison.OrdinalIgnoreCase)) continue;
            if (entry.FullName.AsSpan().ContainsAny('/', '\\', ':'))
            {
                Log.Warning($"an archive of tables holds \"{entry.FullName}\": refused, tables lie at its top");
                continue;
            }
            entry.ExtractToFile(Path.Combine(Side, entry.FullName), overwrite: true);
            files.Add(entry.FullName);
        }
        return files;
    }

    private void Swap()
    {
        Remove(Old);
        if (Directory.Exists(folder)) Directory.Move(folder, Old);
        Directory.Move(Side, folder);
        Remove(Old);
    }

    /// <summary>A stop in the middle of a swap leaves the tables under their old name.</summary>
    private void Recover()
    {
        if (!Directory.Exists(folder) && Directory.Exists(Old)) Directory.Move(Old, folder);
    }

    /// <summary>The first line of the box that tells of a failure. There may be no texts yet to look it up in.</summary>
    public static string ErrorTitle(Define.LangType language, bool missions) => (language, missions) switch
    {
        (Define.LangType.KR, false) => "테이블 정보를 찾지 못했습니다.\n",
        (Define.LangType.KR, true) => "미션 데이터 정보를 찾지 못했습니다.\n",
        (Define.LangType.JP, false) => "テーブルデータエラー。\n",
        (Define.LangType.JP, true) => "ミッションデータエラー。\n",
        (Define.LangType.CS, false) => "表数据错误。\n",
        (Define.LangType.CS, true) => "任务数据错误。\n",
        (Define.LangType.CT, false) => "表數據錯誤。\n",
        (Define.LangType.CT, true) => "任務數據錯誤。\n",
        (_, false) => "Table Data Error.\n",
        (_, true) => "Mission Data Error.\n",
    };
}

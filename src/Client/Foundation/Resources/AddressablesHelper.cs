/*
 * Brings a local folder in line with the server's list of files and then makes it known to the
 * asset loader. Start runs CoStart, which compares list and disk, shows the size if anything is
 * missing, downloads that and reports through the callbacks. Size and SHA-256 decide whether a
 * file on disk counts as present, so files stored before an interruption are not fetched again.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json;

namespace Vantor.Client;

/// <summary>Fetches the pictures and sounds that came after this program, such as those of new cards.
/// The player hears first how much it is.</summary>
public sealed class AddressablesHelper(string label, Action<float> onProgress, Action onCompleted, Action<Exception> onFailed)
{
    public const string DefaultLabel = "default";

    /// <summary>
    /// Taken once, so that everything after an await still speaks to the same world.
    /// </summary>
    private readonly World _world = World.Current;
    private readonly string _url = StringUtil.UriCombine(ServerDefine.BundleUrl, label);
    /// <summary>
    /// A full path, because the files found on disk are compared with it as plain text.
    /// </summary>
    private readonly string _folder = Path.GetFullPath(Path.Combine(World.Current.Device.CacheFolder, "bundles", label));

    public void Start() => _ = CoStart();

    private async Task CoStart()
    {
        AppTracker.SendEvent(APP_EVENT.Additional_Download_Start);
        try
        {
            // Task.Run keeps the reading and hashing of files off the calling thread.
            var missing = await Repeatedly.Try(() => _world.Outside(Task.Run(CoDownloadSize)));
            if (missing.Count > 0)
            {
                var notice = Notice(missing.Sum(file => file.size));
                if (UIManager.Instance.PushPopup<MessageBoxConfirm_NoSound>() is { } box)
                    await box.ShowAsync(MessageBoxType.Ok, notice);
                await _world.Outside(Task.Run(() => CoDownload(missing)));
            }
            // Reached only when nothing was missing or all of it has been stored.
            _world.Assets.Later = _folder;
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException
            or IOException or UnauthorizedAccessException or JsonException)
        {
            onFailed(e);
            return;
        }
        AppTracker.SendEvent(APP_EVENT.Additional_Download_Complete);
        // Outside the try, so an exception from this callback is not reported as a failed
        // download.
        onCompleted();
    }

    /// <summary>How much there is to download. There are no tables of texts yet to look this up in.</summary>
    internal static string Notice(long downloadSize)
    {
        // 5242880 bytes give 5.00; 1000 bytes would show as 0.00, so the least is .01.
        double megabytes = Math.Max(downloadSize / 1048576d, .01);
        var notice = StringHelper.Language switch
        {
            Define.LangType.KR => "추가 다운로드 ({0:F2}MB )",
            Define.LangType.JP => "データのダウンロード ({0:F2}MB )",
            Define.LangType.CS => "数据下载 ({0:F2}MB )",
            Define.LangType.CT => "數據下載 ({0:F2}MB )",
            _ => "Data Download ({0:F2}MB )",
        };
        return string.Format(CultureInfo.InvariantCulture, notice, megabytes);
    }

    /// <summary>What the server lists and this device lacks. What it no longer lists goes.</summary>
    private async Task<List<BundleFile>> CoDownloadSize()
    {
        var answer = await Download.Bytes(Exchange.Http, new(_url), Download.Patience);
        var listed = JsonSerializer.Deserialize<List<BundleFile>>(answer, MessageJson.Options) ?? [];
        // Comes first, since the steps below build paths from these names.
        listed.RemoveAll(file => !IsInside(file));

        var kept = Directory.Exists(_folder) ? Directory.GetFiles(_folder, "*", SearchOption.AllDirectories) : [];
        foreach (var old in kept)
        {
            // Right place but wrong content also counts as unlisted: the old version is deleted
            // and then fetched as missing.
            bool isListed = listed.Exists(file => PlaceOf(file) == old && IsAt(old, file));
            if (!isListed) File.Delete(old);
        }

        // Some have come with the program.
        return listed.FindAll(file => !IsAt(PlaceOf(file), file) && !IsAt(_world.Assets.PathOf(file.name), file));
    }

    /// <summary>The file's path as this system writes it: names on the server have "/" everywhere.</summary>
    private string PlaceOf(BundleFile file) => Path.GetFullPath(Path.Combine(_folder, file.name));

    /// <summary>A name such as "../x" would lead out of the folder.</summary>
    private bool IsInside(BundleFile file)
    {
        // The separator matters: "../default2/x" resolves beside the folder "default", yet its
        // path starts with the same letters. A rooted name replaces the folder in Path.Combine and
        // is refused too.
        if (PlaceOf(file).StartsWith(_folder + Path.DirectorySeparatorChar, StringComparison.Ordinal)) return true;
        Log.Warning($"a server lists \"{file.name}\" as content: refused, it lies elsewhere");
        return false;
    }

    /// <summary>
    /// The cheap tests come first; a file is read and hashed only when its length fits.
    /// </summary>
    private static bool IsAt(string path, BundleFile file) =>
        File.Exists(path)
        && new FileInfo(path).Length == file.size
        && IsWhole(file, File.ReadAllBytes(path));

    /// <summary>
    /// Compared letter by letter, so the list must give the hash in lower case.
    /// </summary>
    private static bool IsWhole(BundleFile file, byte[] bytes) =>
        Convert.ToHexStringLower(SHA256.HashData(bytes)) == file.sha256;

    private async Task CoDownload(List<BundleFile> missing)
    {
        // Progress is weighed by bytes, not by files: with files of 30 and 70 bytes, the first
        // done and the second half done, it is (30 + 35) / 100 = .65.
        long size = missing.Sum(file => file.size);
        long arrived = 0;
        foreach (var file in missing)
        {
            // Escapes each piece but keeps the slashes: "a b/c.png" becomes "a%20b/c.png".
            var address = new Uri($"{_url}/{Uri.EscapeDataString(file.name).Replace("%2F", "/")}");
            var bytes = await Download.Bytes(Exchange.Http, address, Download.Patience, Tell);
            // Checked before writing, so damaged bytes never reach the folder; CoStart passes the
            // exception to onFailed.
            if (!IsWhole(file, bytes)) throw new IOException($"{file.name} arrived damaged");
            WholeFile.Write(PlaceOf(file), bytes, keepsCopy: false);
            arrived += file.size;

            void Tell(float share) => _world.Post(() => onProgress((arrived + share * file.size) / size));
        }
    }
}

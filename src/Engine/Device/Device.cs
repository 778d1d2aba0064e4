using System.Diagnostics;
using System.Text;

namespace Vantor.Engine;

/// <summary>What the game asks of the machine it runs on.
/// The window adds the clipboard; tests hand in folders of their own.</summary>
public sealed class Device
{
    public Device(string dataFolder)
    {
        DataFolder = Path.GetFullPath(dataFolder);
        CacheFolder = Path.Combine(DataFolder, "cache");
        Directory.CreateDirectory(CacheFolder);
        Preferences = new Preferences(Path.Combine(DataFolder, "preferences.json"));
    }

    /// <summary>Kept for good.</summary>
    public string DataFolder { get; }
    /// <summary>May be emptied by the player at any time.</summary>
    public string CacheFolder { get; }
    public Preferences Preferences { get; }

    /// <summary>Such as "ko" or "zh-TW", as the system says; empty where nobody asks it.</summary>
    public string Language { get; set; } = "";

    /// <summary>Where the player lives, for times that are shown.</summary>
    public TimeZoneInfo Zone { get => field ?? TimeZoneInfo.Local; set; }

    /// <summary>Made at random at the first start and kept: it says nothing about the machine.
    /// Guests have nothing else to show who they are, so it lies in a file of its own.</summary>
    /// <exception cref="UnreadableFileException">It is damaged beyond its copy: another one would be another player.</exception>
    public string Id
    {
        get
        {
            if (_id != null) return _id;
            var file = Path.Combine(DataFolder, "identity");
            _id = WholeFile.Read(file, "who plays on this device", ReadId);
            if (_id != null) return _id;

            const string formerPlace = "DEVICE_ID";
            var made = Preferences.Text(formerPlace, Guid.NewGuid().ToString("N"));
            WholeFile.Write(file, Encoding.ASCII.GetBytes(made));   // nobody signs in as somebody who is gone at the next start
            Preferences.Remove(formerPlace);
            return _id = made;
        }
    }

    private string? _id;

    private static string? ReadId(byte[] content)
    {
        var kept = Encoding.ASCII.GetString(content);
        return Guid.TryParseExact(kept, "N", out _) ? kept : null;
    }

    /// <summary>Reads or makes the id before it is asked for, which takes the disk a while.
    /// What is wrong with it is told then.</summary>
    public void Recall()
    {
        try { _ = Id; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }

    public Func<string> ReadClipboard { get; set; } = () => "";
    public Action<string> WriteClipboard { get; set; } = _ => { };

    /// <summary>Opens an address and says whether there is a browser.
    /// Set by the window; without one an address is only logged.</summary>
    public Func<string, Task<bool>>? Browser { get; set; }

    /// <summary>Shows a short notice (title, text) outside of the window and gives the way to take it back.
    /// Set by the window; without one nobody would see it.</summary>
    public Func<string, string, Action> Notify { get; set; } = (_, _) => () => { };

    /// <summary>Opens a web page and says whether the player gets to see it.
    /// Addresses can come from tables, so only the web's own two forms are let through.</summary>
    public async Task<bool> OpenBrowser(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("https" or "http"))
        {
            Log.Error("refused to open an address that is no web page");
            return false;
        }
        if (Browser != null) return await Browser(uri.AbsoluteUri);
        Log.Info($"would open {uri.Host}");
        return true;
    }

    /// <summary>Opens a page with the system's own browser.</summary>
    public static async Task<bool> SystemBrowser(string address)
    {
        try
        {
            using var opener = Process.Start(new ProcessStartInfo(address) { UseShellExecute = true });
            if (opener == null || OperatingSystem.IsWindows()) return true;

            // The opener of a desktop says after a moment that it has found no browser; one that stays is the browser itself.
            using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(3));
            await opener.WaitForExitAsync(patience.Token);
            return opener.ExitCode == 0;
        }
        catch (OperationCanceledException) { return true; }
        catch (Exception e)
        {
            Log.Error($"no browser: {e.Message}");
            return false;
        }
    }

    /// <summary>Saves a picture where the player finds it and gives its place:
    /// what a desktop has instead of a share sheet.</summary>
    public string? Share(SkiaSharp.SKImage picture, string name)
    {
        try
        {
            var file = Path.Combine(DataFolder, "pictures", name + ".png");
            Pictures.Save(picture, file);
            return file;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"picture not saved: {e.Message}");
            return null;
        }
    }
}

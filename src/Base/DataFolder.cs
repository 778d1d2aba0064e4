using System.Reflection;
using System.Runtime.InteropServices;

namespace Vantor;

/// <summary>
/// The folder in which a running program keeps everything: who plays, and what they have.
/// Nobody else on the machine may look into it.
/// It belongs to one program at a time, and holds its log: game.log, and those of the starts before.
/// </summary>
public sealed class DataFolder : IDisposable
{
    private const int LogsKept = 5, MostCharacters = 20_000_000;

    private readonly FileStream _lock;
    private readonly LineFile _log;
    private long _left = MostCharacters;

    /// <exception cref="FolderInUseException">Another program uses the folder.</exception>
    /// <exception cref="UnauthorizedAccessException">It can't be written.</exception>
    public DataFolder(string folder)
    {
        folder = Path.GetFullPath(folder);
        Directory.CreateDirectory(folder);
        KeepPrivate(folder);
        try { _lock = new(Path.Combine(folder, ".lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
        catch (IOException e) when (WholeFile.IsInUse(e)) { throw new FolderInUseException(); }

        LogFile = Path.Combine(folder, "game.log");
        for (var n = LogsKept - 1; n > 0; n--)
            if (File.Exists(NameOf(n - 1))) File.Move(NameOf(n - 1), NameOf(n), overwrite: true);

        _log = new(LogFile, FileMode.Create);
        Log.Written += Write;
        LogWhoRuns();

        string NameOf(int n) => n == 0 ? LogFile : Path.Combine(folder, $"game.{n}.log");
    }

    public string LogFile { get; }

    private static void LogWhoRuns()
    {
        var program = Assembly.GetEntryAssembly();
        var version = program?.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion;
        Log.Info($"{program?.GetName().Name} {version}, {DateTime.UtcNow:yyyy-MM-dd} UTC");

        var (system, processor) = (RuntimeInformation.OSDescription, RuntimeInformation.OSArchitecture);
        Log.Info($"{system}, {processor}, {RuntimeInformation.FrameworkDescription}, {Environment.ProcessorCount} processors");
    }

    private void Write(LogLevel level, string text)
    {
        // A fault that repeats for ever must not fill the disk.
        if (Interlocked.Add(ref _left, -text.Length) >= 0) _log.Write($"{DateTime.UtcNow:HH:mm:ss.fff} {level.ToString()[0]} {text}");
    }

    /// <summary>Also a folder that an earlier version made. One that everybody shares, such as /tmp, stays theirs.</summary>
    private static void KeepPrivate(string folder)
    {
        const UnixFileMode others = (UnixFileMode)0b000_111_111;
        if (OperatingSystem.IsWindows()) return;   // there it lies among what belongs to the player alone
        var mode = File.GetUnixFileMode(folder);
        if ((mode & others) == 0 || mode.HasFlag(UnixFileMode.StickyBit)) return;
        try { File.SetUnixFileMode(folder, mode & ~others); }
        catch (UnauthorizedAccessException) { }   // whoever owns it decides
    }

    public void Dispose()
    {
        Log.Written -= Write;
        _log.Dispose();
        _lock.Dispose();
    }
}

public sealed class FolderInUseException() : IOException("The game is already running.");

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
    private const int LogsKept = 5;
    private const int MostCharacters = 20_000_000;

    private readonly FileStream _lock;
    private readonly LineFile _log;
    private long _charactersLeft = MostCharacters;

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
        MakeRoomForLog(folder);
        _log = new(LogFile, FileMode.Create);
        Log.Written += Write;
        LogWhoRuns();
    }

    public string LogFile { get; }

    /// <summary>game.log becomes game.1.log, that becomes game.2.log, and so on. The oldest is lost.</summary>
    private void MakeRoomForLog(string folder)
    {
        for (var number = LogsKept - 1; number > 0; number--)
        {
            var newer = NameOf(number - 1);
            if (File.Exists(newer)) File.Move(newer, NameOf(number), overwrite: true);
        }

        string NameOf(int number) => number == 0 ? LogFile : Path.Combine(folder, $"game.{number}.log");
    }

    private static void LogWhoRuns()
    {
        var program = Assembly.GetEntryAssembly();
        var version = program?.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion;
        Log.Info($"{program?.GetName().Name} {version}, {DateTime.UtcNow:yyyy-MM-dd} UTC");

        var system = RuntimeInformation.OSDescription;
        var processor = RuntimeInformation.OSArchitecture;
        Log.Info($"{system}, {processor}, {RuntimeInformation.FrameworkDescription}, {Environment.ProcessorCount} processors");
    }

    private void Write(LogLevel level, string text)
    {
        // A fault that repeats for ever must not fill the disk.
        if (Interlocked.Add(ref _charactersLeft, -text.Length) < 0) return;

        var letter = level.ToString()[0];
        _log.Write($"{DateTime.UtcNow:HH:mm:ss.fff} {letter} {text}");
    }

    /// <summary>Closes the folder to the machine's other users, also when it was there before.
    /// One that is meant for everybody, such as /tmp, stays open.</summary>
    private static void KeepPrivate(string folder)
    {
        const UnixFileMode others = (UnixFileMode)0b000_111_111;
        if (OperatingSystem.IsWindows()) return;   // there it lies among what belongs to the player alone

        var mode = File.GetUnixFileMode(folder);
        bool isClosed = (mode & others) == 0;
        bool isForEverybody = mode.HasFlag(UnixFileMode.StickyBit);
        if (isClosed || isForEverybody) return;

        try { File.SetUnixFileMode(folder, mode & ~others); }
        catch (UnauthorizedAccessException) { }   // it is somebody else's, who decides
    }

    public void Dispose()
    {
        Log.Written -= Write;
        _log.Dispose();
        _lock.Dispose();
    }
}

public sealed class FolderInUseException() : IOException("The game is already running.");

using System.Reflection;
using System.Runtime.InteropServices;

namespace Vantor;

/// <summary>The folder in which a running program keeps everything. It belongs to one program at a time, and holds its log: game.log, and those of the starts before.</summary>
public sealed class DataFolder : IDisposable
{
    private const int LogsKept = 5, MostCharacters = 20_000_000;

    private readonly FileStream _lock;
    private readonly StreamWriter _log;
    private readonly Lock _writing = new();
    private long _left = MostCharacters;

    /// <exception cref="IOException">Somebody else uses the folder; the message says so to the player.</exception>
    /// <exception cref="UnauthorizedAccessException">It can't be written.</exception>
    public DataFolder(string folder)
    {
        folder = Path.GetFullPath(folder);
        Directory.CreateDirectory(folder);
        try { _lock = new(Path.Combine(folder, ".lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
        catch (IOException) { throw new IOException($"Another game is already open on the folder '{folder}': close it first, or name another folder with --data."); }

        LogFile = Path.Combine(folder, "game.log");
        for (var n = LogsKept - 1; n > 0; n--)
            if (File.Exists(NameOf(n - 1))) File.Move(NameOf(n - 1), NameOf(n), overwrite: true);
        _log = new(new FileStream(LogFile, FileMode.Create, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        Log.Written += Write;
        var program = Assembly.GetEntryAssembly();
        Log.Info($"{program?.GetName().Name} {program?.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion}, {DateTime.UtcNow:yyyy-MM-dd} UTC");
        Log.Info($"{RuntimeInformation.OSDescription}, {RuntimeInformation.OSArchitecture}, {RuntimeInformation.FrameworkDescription}, {Environment.ProcessorCount} processors");

        string NameOf(int n) => n == 0 ? LogFile : Path.Combine(folder, $"game.{n}.log");
    }

    public string LogFile { get; }

    private void Write(LogLevel level, string text)
    {
        lock (_writing)
        {
            if ((_left -= text.Length) < 0) return;   // a fault that repeats for ever must not fill the disk
            try { _log.WriteLine($"{DateTime.UtcNow:HH:mm:ss.fff} {level.ToString()[0]} {text}"); }
            catch (Exception e) when (e is IOException or ObjectDisposedException) { }   // a full disk must not end the game
        }
    }

    public void Dispose()
    {
        Log.Written -= Write;
        lock (_writing) _log.Dispose();
        _lock.Dispose();
    }
}

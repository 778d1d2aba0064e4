namespace Vantor.Server.Service;

/// <summary>One line a request: time, endpoint, result. Never what was sent, since that may be a password or an address.</summary>
public sealed class RequestLog : IDisposable
{
    private readonly Lock _lock = new();
    private readonly StreamWriter _file;
    private readonly ServerClock _clock;

    public RequestLog(string path, ServerClock clock)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        _file = new(new FileStream(path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite)) { AutoFlush = true };
        _clock = clock;
    }

    public void Write(string endpoint, object result)
    {
        lock (_lock)
        {
            // A full disk must not fail the request as well.
            try { _file.WriteLine($"{_clock.Now:yyyy-MM-dd'T'HH:mm:ss.fff'Z'} {endpoint} {result}"); }
            catch (Exception error) when (error is IOException or ObjectDisposedException) { }
        }
    }

    public void Dispose()
    {
        lock (_lock) _file.Dispose();
    }
}

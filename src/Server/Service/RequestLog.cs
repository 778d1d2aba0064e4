namespace Vantor.Server.Service;

/// <summary>One line a request: time, endpoint, result. Never what was sent, since that may be a password or an address.</summary>
public sealed class RequestLog : IDisposable
{
    private readonly LineFile _file;
    private readonly ServerClock _clock;

    public RequestLog(string path, ServerClock clock)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        _file = new(path, FileMode.Append);
        _clock = clock;
    }

    public void Write(string endpoint, object result) =>
        _file.Write($"{_clock.Now:yyyy-MM-dd'T'HH:mm:ss.fff'Z'} {endpoint} {result}");

    public void Dispose() => _file.Dispose();
}

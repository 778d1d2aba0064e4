namespace Vantor;

/// <summary>A file that grows line by line.
/// A full disk costs the line, never the program or the request that it tells of.</summary>
public sealed class LineFile(string path, FileMode mode) : IDisposable
{
    private readonly StreamWriter _writer = new(Open(path, mode)) { AutoFlush = true };
    private readonly Lock _lock = new();

    public void Write(string line) => Try(() => _writer.WriteLine(line));

    public void Dispose() => Try(_writer.Dispose);

    // The stream has no buffer: it would try a failed line once more when it is closed, and fail again.
    private static FileStream Open(string path, FileMode mode) =>
        new(path, mode, FileAccess.Write, FileShare.ReadWrite, bufferSize: 0);

    private void Try(Action step)
    {
        lock (_lock)
        {
            try { step(); }
            catch (Exception e) when (e is IOException or ObjectDisposedException) { }
        }
    }
}

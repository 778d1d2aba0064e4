namespace Vantor;

/// <summary>The one way to keep a file.
/// A stop at any moment, also a power cut, leaves the old content or the new, never half of either.
/// The content before the last write stays beside it as a copy, and is read when the file itself can't be.</summary>
public static class WholeFile
{
    private static string CopyOf(string file) => file + ".copy";

    /// <exception cref="IOException">or <see cref="UnauthorizedAccessException"/>: it could not be written;
    /// the old one is still there</exception>
    /// <param name="keepsCopy">off for what can be fetched again</param>
    public static void Write(string file, ReadOnlySpan<byte> content, bool keepsCopy = true)
    {
        var beside = WriteBeside(file, content);

        // Not File.Replace: on Windows it takes the old file away before the new one has its name,
        // and a stop between the two leaves none.
        if (keepsCopy) CopyWhole(File.Exists(file) ? file : beside, CopyOf(file));
        Insist(() => File.Move(beside, file, overwrite: true));
    }

    /// <summary>Copies a file, so that the copy too is whole or not there.</summary>
    private static void CopyWhole(string from, string to)
    {
        Insist(() => File.Copy(from, to + ".new", overwrite: true));
        Insist(() => File.Move(to + ".new", to, overwrite: true));
    }

    /// <summary>Windows refuses for the moment in which somebody else reads the file, such as a virus scanner.</summary>
    private static void Insist(Action step)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                step();
                return;
            }
            catch (Exception e) when (tries < 20 && IsRefusedForNow(e))
            {
                Thread.Sleep(tries);
            }
        }
    }

    private static bool IsRefusedForNow(Exception error) =>
        OperatingSystem.IsWindows() && (error is UnauthorizedAccessException || IsInUse(error));

    /// <summary>Whether somebody else holds a file, by the error numbers of Windows, Linux and macOS.
    /// A full or a broken disk has others.</summary>
    internal static bool IsInUse(Exception error) => error is IOException && (error.HResult & 0xffff) is 32 or 33 or 11 or 35;

    /// <summary>Whether there was no room left to write.</summary>
    public static bool IsDiskFull(Exception error) => error is IOException && (error.HResult & 0xffff) is 28 or 112;

    /// <summary>Waits while another program on this machine holds the file, then holds it until it is disposed.</summary>
    /// <exception cref="IOException">or <see cref="UnauthorizedAccessException"/>: it can't be written</exception>
    public static IDisposable TakeTurn(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        while (true)
        {
            try { return new FileStream(file, FileMode.Create, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose); }
            catch (IOException e) when (IsInUse(e)) { Thread.Sleep(50); }
        }
    }

    private static readonly Lock HandingOver = new();

    /// <summary>Ends when all that was handed over is written.</summary>
    private static Task _onTheWay = Task.CompletedTask;

    /// <summary>Writes a file in the background, for a caller who can't wait for the disk.
    /// What is handed over is written one after the other, and <see cref="Read"/> waits for it.</summary>
    /// <param name="what">how the log calls it when it can't be written</param>
    /// <returns>whether it was written</returns>
    public static Task<bool> HandOver(string file, string what, byte[] content)
    {
        lock (HandingOver)
        {
            var writing = _onTheWay.ContinueWith(_ =>
            {
                try
                {
                    Write(file, content);
                    return true;
                }
                catch (Exception e) when (e is IOException or UnauthorizedAccessException)
                {
                    Log.Error($"{what} not saved: {e.Message}");
                    return false;
                }
            }, TaskScheduler.Default);
            _onTheWay = writing;
            return writing;
        }
    }

    /// <summary>Waits until all that was handed over is on the disk.</summary>
    public static void Finish() => _onTheWay.Wait();

    /// <summary>What `parse` makes of a file. One that is gone, or that it can't take, is replaced by its copy;
    /// the log tells of it, and what can't be read is kept.</summary>
    /// <param name="what">how the log calls it</param>
    /// <param name="parse">gives null, or throws, for content that is none</param>
    /// <returns>null when there is no such file, nor a copy that can be read</returns>
    /// <exception cref="UnreadableFileException">There is one, but neither it nor its copy can be read.</exception>
    public static T? Read<T>(string file, string what, Func<byte[], T?> parse) where T : class
    {
        Finish();
        var isThere = File.Exists(file);
        var reason = "";
        if (isThere && TryRead(file, parse, out reason) is { } content) return content;

        var copy = File.Exists(CopyOf(file)) ? TryRead(CopyOf(file), parse, out _) : null;
        if (copy == null && isThere) throw new UnreadableFileException(file, what, reason);
        if (copy == null) return null;

        var lost = "is gone";
        if (isThere)
        {
            var aside = SetAside(file);
            lost = $"can't be read ({reason}). It is kept as '{Path.GetFileName(aside)}'";
        }
        Log.Warning($"{what}: '{Path.GetFileName(file)}' {lost}. The copy before it is used.");

        var restored = WriteBeside(file, File.ReadAllBytes(CopyOf(file)));
        File.Move(restored, file, overwrite: true);
        return copy;
    }

    /// <summary>The same for what can be begun anew:
    /// a file that is lost with its copy is set aside, and the answer is null.</summary>
    public static T? ReadOrForget<T>(string file, string what, Func<byte[], T?> parse) where T : class
    {
        try { return Read(file, what, parse); }
        catch (UnreadableFileException lost)
        {
            var aside = SetAside(file);
            Log.Error($"{lost.Message} It begins anew; the file is kept as '{Path.GetFileName(aside)}'.");
            Delete(file);
            return null;
        }
    }

    /// <summary>Whether there is something to read.</summary>
    public static bool Exists(string file) => File.Exists(file) || File.Exists(CopyOf(file));

    public static void Delete(string file)
    {
        File.Delete(CopyOf(file));   // first: it would bring the other back
        File.Delete(file);
    }

    private static string WriteBeside(string file, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var beside = file + ".new";
        try
        {
            using var stream = File.Create(beside);
            stream.Write(content);
            stream.Flush(flushToDisk: true);   // else a power cut could find the name changed and the content not yet there
            return beside;
        }
        catch (IOException)
        {
            File.Delete(beside);   // half of it would only take room on a full disk
            throw;
        }
    }

    private static T? TryRead<T>(string file, Func<byte[], T?> parse, out string reason) where T : class
    {
        reason = "it holds nothing of use";
        byte[] content = [];

        // One that can't be opened now is not damaged: its copy, which is older, must not take its place.
        try { Insist(() => content = File.ReadAllBytes(file)); }
        catch (IOException e) when (!IsInUse(e))
        {
            reason = e.Message;
            return null;
        }

        try { return parse(content); }
        catch (Exception e)
        {
            reason = e.Message;
            return null;
        }
    }

    /// <summary>Keeps what can't be read under another name, and tells which.</summary>
    private static string SetAside(string file)
    {
        var aside = file + ".broken";
        for (var n = 2; File.Exists(aside); n++) aside = $"{file}.broken{n}";
        File.Copy(file, aside);
        return aside;
    }
}

public sealed class UnreadableFileException(string file, string what, string reason)
    : IOException($"{what}: '{file}' can't be read, nor its copy ({reason}).");

namespace Vantor;

/// <summary>Files of which a stop at any moment leaves the old or the new one, never half of either.</summary>
public static class WholeFile
{
    public static void Write(string file, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var beside = file + ".new";
        using (var stream = File.Create(beside))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);   // else a power cut could find the name changed and the content not yet there
        }
        File.Move(beside, file, true);
    }

    /// <summary>Moves an unreadable file out of the way, under a name of its own, and says so in the log.</summary>
    public static void SetAside(string file, string what, Exception reason)
    {
        var aside = file + ".broken";
        for (var n = 2; File.Exists(aside); n++) aside = $"{file}.broken{n}";
        Log.Error($"{what} unreadable, set aside as '{Path.GetFileName(aside)}': {reason.Message}");
        try { File.Move(file, aside); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Error($"'{Path.GetFileName(file)}' could not be set aside: {e.Message}"); }
    }
}

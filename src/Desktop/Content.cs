using System.Diagnostics;

namespace Vantor.Desktop;

/// <summary>What the game loads. Started from its sources, the program first has the builder
/// take in what changed there.</summary>
internal static class Content
{
    /// <summary>What players get has the finished content beside it.</summary>
    private static readonly string Finished = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>What one types to start this program, for messages that tell it.</summary>
    public static string Command => Directory.Exists(Finished) ? Path.GetFileName(Environment.ProcessPath) ?? "" : "./play";

    /// <exception cref="StartException">It can't be made.</exception>
    public static string Prepare()
    {
        if (Directory.Exists(Finished)) return Finished;

        var own = AppContext.BaseDirectory.TrimEnd(Path.DirectorySeparatorChar);
        var root = FindRoot(own) ?? throw new StartException("the folder 'content' is missing beside the program");
        var source = Path.Combine(root, "content");
        var output = Path.Combine(root, "out", "content");
        var stamp = Path.Combine(output, ".built");

        // The builder lies in its own project's folder, built the same way.
        var builderFolder = own.Replace(Path.Combine(root, "src", "Desktop"), Path.Combine(root, "src", "ContentBuilder"));
        var builder = Path.Combine(builderFolder, "Vantor.ContentBuilder.dll");
        if (IsUpToDate(stamp, source, builder)) return output;

        // Of several games that are started at once, one builds and the others wait for it.
        using var turn = TakeTurn(Path.Combine(root, "out", ".building"));
        if (IsUpToDate(stamp, source, builder)) return output;

        Console.WriteLine(Directory.Exists(output)
            ? "Taking in what changed in the content"
            : "Painting the pictures and playing the music: a minute or two, once");
        var begin = DateTime.UtcNow;
        Build(builder, source, output);
        File.WriteAllText(stamp, "");
        File.SetLastWriteTimeUtc(stamp, begin); // what is saved while the builder works is taken in next time
        return output;
    }

    private static IDisposable TakeTurn(string file)
    {
        try { return WholeFile.TakeTurn(file); }
        catch (UnauthorizedAccessException e)
        {
            throw new StartException($"{e.Message} The pictures are painted there: make the folder yours, or clone the game anew.");
        }
    }

    /// <summary>The nearest folder, from this one upwards, that holds the content's sources.</summary>
    private static string? FindRoot(string? folder)
    {
        while (folder != null)
        {
            if (File.Exists(Path.Combine(folder, "content", "package.json"))) return folder;
            folder = Path.GetDirectoryName(folder);
        }
        return null;
    }

    private static void Build(string builder, string source, string output)
    {
        var start = new ProcessStartInfo("dotnet", [builder, source, output]) { RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        if (process.ExitCode != 0) throw new StartException("The content could not be built.");
    }

    private static bool IsUpToDate(string stamp, string source, string builder)
    {
        if (!File.Exists(stamp)) return false;
        var built = File.GetLastWriteTimeUtc(stamp);
        if (File.GetLastWriteTimeUtc(builder) > built) return false;

        var folders = new Stack<DirectoryInfo>([new(source)]);
        while (folders.TryPop(out var folder))
        {
            // Something came or went. Into the uppermost folder the builder itself fetches packages.
            if (folder.LastWriteTimeUtc > built && folder.FullName != source) return false;
            foreach (var entry in folder.EnumerateFileSystemInfos())
            {
                if (entry is DirectoryInfo { Name: not "node_modules" } inner) folders.Push(inner);
                else if (entry is FileInfo && entry.LastWriteTimeUtc > built) return false;
            }
        }
        return true;
    }
}

/// <summary>A reason why the program can't start, told in one line.</summary>
internal sealed class StartException(string text) : Exception(text);

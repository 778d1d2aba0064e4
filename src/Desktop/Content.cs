using System.Diagnostics;

namespace Vantor.Desktop;

/// <summary>What the game loads. Started from its sources, the program first has the builder take in what changed there.</summary>
internal static class Content
{
    /// <exception cref="StartException">It can't be made; the reason was printed or is in the message.</exception>
    public static string Prepare()
    {
        // bin/Debug/net10.0/linux-x64: the builder lies beside us under the same name.
        var own = AppContext.BaseDirectory.TrimEnd(Path.DirectorySeparatorChar);
        var root = own;
        while (root != null && !File.Exists(Path.Combine(root, "content", "package.json"))) root = Path.GetDirectoryName(root);
        if (root == null) throw new StartException("the folder 'content' is missing beside the program");

        string source = Path.Combine(root, "content"), output = Path.Combine(root, "out", "content"), stamp = Path.Combine(output, ".built");
        var builder = Path.Combine(own.Replace(Path.Combine("src", "Desktop"), Path.Combine("src", "ContentBuilder")), "Vantor.ContentBuilder.dll");
        if (IsNewer(stamp, source, builder)) return output;

        var begin = DateTime.UtcNow;
        if (!File.Exists(Path.Combine(source, "node_modules", ".package-lock.json")) || File.GetLastWriteTimeUtc(Path.Combine(source, "package-lock.json")) > File.GetLastWriteTimeUtc(Path.Combine(source, "node_modules", ".package-lock.json")))
            Run(OperatingSystem.IsWindows() ? "npm.cmd" : "npm", ["ci", "--prefix", source, "--no-audit", "--no-fund", "--loglevel", "error"], "npm is missing: it fetches fonts and icons (install Node.js)");
        Run("dotnet", [builder, source, output], "the dotnet command is missing");
        File.WriteAllText(stamp, "");
        File.SetLastWriteTimeUtc(stamp, begin); // what is saved while the builder works is taken in next time
        return output;
    }

    private static bool IsNewer(string stamp, string source, string builder)
    {
        if (!File.Exists(stamp)) return false;
        var built = File.GetLastWriteTimeUtc(stamp);
        if (File.GetLastWriteTimeUtc(builder) > built) return false;
        var folders = new Stack<DirectoryInfo>([new(source)]);
        while (folders.TryPop(out var folder))
        {
            if (folder.LastWriteTimeUtc > built && folder.FullName != source) return false; // something came or went
            foreach (var entry in folder.EnumerateFileSystemInfos())
            {
                if (entry is DirectoryInfo { Name: not "node_modules" } inner) folders.Push(inner);
                else if (entry is FileInfo && entry.LastWriteTimeUtc > built) return false;
            }
        }
        return true;
    }

    private static void Run(string program, string[] arguments, string missing)
    {
        try
        {
            using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
            var said = process.StandardOutput.ReadToEnd();
            process.WaitForExit();
            if (process.ExitCode != 0) throw new StartException($"{said}The content could not be built.".Trim());
        }
        catch (System.ComponentModel.Win32Exception) { throw new StartException(missing); }
    }
}

/// <summary>A reason why the program can't start, told in one line.</summary>
internal sealed class StartException(string text) : Exception(text);

using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Vantor.ContentBuilder.Build;

/// <summary>A finding that fails the build: where it is and what is wrong.</summary>
/// <param name="IsUnread">the file, or a line of it, can't be read</param>
public readonly record struct Problem(string File, int Line, int Column, string Text, bool IsUnread = false)
{
    public override string ToString() => $"{File}({Line},{Column}): {Text}";
}

/// <summary>One kind of content, such as tables, pictures or sounds. It reads below content/ and writes below the output folder.</summary>
public interface IContentKind
{
    string Name { get; }
    void Build(Workshop shop);
}

/// <summary>What every kind of content is made in: the folders, the list of problems, and <see cref="Make"/>, which works only when something changed.</summary>
public sealed class Workshop(string source, string output)
{
    private readonly ConcurrentDictionary<Problem, bool> _problems = [];   // several kinds may read the same file
    private int _made;

    public string Source { get; } = Path.GetFullPath(source);
    public string Output { get; } = Path.GetFullPath(output);
    public IReadOnlyCollection<Problem> Problems => [.. _problems.Keys];
    public int Made => _made;

    /// <summary>What to mend now. While a file can't be read, all that others miss of it is a consequence, and waits.</summary>
    public IEnumerable<Problem> ToMend =>
        Problems.GroupBy(p => p.IsUnread).OrderByDescending(g => g.Key).Take(1).SelectMany(g => g).OrderBy(p => p.File, StringComparer.Ordinal).ThenBy(p => p.Line);

    public void Report(string file, int line, int column, string text, bool isUnread = false) =>
        _problems.TryAdd(new((Path.IsPathRooted(file) ? Path.GetRelativePath(Path.GetDirectoryName(Source)!, file) : file).Replace(Path.DirectorySeparatorChar, '/'), line, column, text, isUnread), true);

    public IEnumerable<string> Sources(string folder, string pattern) =>
        Directory.Exists(Path.Combine(Source, folder))
            ? Directory.EnumerateFiles(Path.Combine(Source, folder), pattern, SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            : [];

    /// <summary>Runs the work when the output is missing or its inputs, or <paramref name="version"/>, differ from the last time.
    /// Work that reports a problem is done again at the next build.</summary>
    public void Make(string output, IEnumerable<string> inputs, string version, Action<string> work)
    {
        var target = Path.Combine(Output, output);
        var stamp = Path.Combine(Output, ".stamps", output.Replace('/', '~'));
        var state = Fingerprint(inputs, version);
        if ((File.Exists(target) || Directory.Exists(target)) && File.Exists(stamp) && File.ReadAllText(stamp) == state) return;
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        Directory.CreateDirectory(Path.GetDirectoryName(stamp)!);
        File.Delete(stamp);
        int before = _problems.Count;
        work(target);
        Interlocked.Increment(ref _made);
        if (_problems.Count == before) File.WriteAllText(stamp, state);
    }

    // Size and time stand for the content: reading every input would cost more than a second build may.
    private static string Fingerprint(IEnumerable<string> inputs, string version)
    {
        var text = new StringBuilder(version);
        foreach (var file in inputs)
        {
            var info = new FileInfo(file);
            text.Append('\n').Append(file).Append('|').Append(info.Exists ? info.Length : -1).Append('|').Append(info.Exists ? info.LastWriteTimeUtc.Ticks : 0);
        }
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())));
    }
}

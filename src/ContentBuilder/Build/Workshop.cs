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
    private readonly ConcurrentDictionary<string, bool> _asked = [];        // what this build wants to have, made now or before
    private readonly Lazy<string[]> _all = new(() =>
    [
        .. Directory.EnumerateFiles(source).Concat(Directory.EnumerateDirectories(source).Where(folder => Path.GetFileName(folder) != "node_modules")
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))).Order(StringComparer.Ordinal)
    ]);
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

    /// <summary>Every source. Who checks compares anything with anything, so any of them may bring a complaint or end one.</summary>
    public IReadOnlyList<string> All => _all.Value;

    /// <summary>Runs the work when an output is missing or its inputs, or <paramref name="version"/>, differ from the last time.
    /// Work that reports a problem is done again at the next build.</summary>
    /// <param name="more">what comes of the same work</param>
    public void Make(string output, IEnumerable<string> inputs, string version, Action<string> work, params string[] more)
    {
        string[] outputs = [output, .. more];
        foreach (var one in outputs) _asked[one] = true;
        var state = Fingerprint(inputs, version);
        if (outputs.All(one => Path.Exists(Path.Combine(Output, one)) && Stamp(one) is var stamp && File.Exists(stamp) && File.ReadAllText(stamp) == state)) return;
        Directory.CreateDirectory(Path.Combine(Output, ".stamps"));
        foreach (var one in outputs)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(Output, one))!);
            File.Delete(Stamp(one));
        }
        int before = _problems.Count;
        work(Path.Combine(Output, output));
        Interlocked.Increment(ref _made);
        if (_problems.Count == before)
            foreach (var one in outputs) File.WriteAllText(Stamp(one), state);
    }

    /// <summary>Runs rules that make nothing, when something that they read has changed.</summary>
    public void Check(string name, IEnumerable<string> inputs, Action rules) =>
        Make("." + name, inputs, $"{typeof(Workshop).Module.ModuleVersionId}", done =>
        {
            rules();
            File.WriteAllText(done, "");
        });

    /// <summary>Takes away what an earlier build has made and no source makes any more: the game would go on showing it, and nobody hear that it is gone.</summary>
    public void Sweep()
    {
        var stamps = Path.Combine(Output, ".stamps");
        if (!Directory.Exists(stamps)) return;
        foreach (var stamp in Directory.GetFiles(stamps))
            if (Path.GetFileName(stamp).Replace('~', '/') is var output && output[0] != '.' && !_asked.ContainsKey(output))
            {
                // An atlas has its pixels beside it, under the same name.
                if (Path.GetDirectoryName(Path.Combine(Output, output)) is { } folder && Directory.Exists(folder))
                    foreach (var file in Directory.GetFiles(folder).Where(file => Path.GetFileNameWithoutExtension(file) == Path.GetFileNameWithoutExtension(output))) File.Delete(file);
                File.Delete(stamp);
            }
    }

    private string Stamp(string output) => Path.Combine(Output, ".stamps", output.Replace('/', '~'));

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

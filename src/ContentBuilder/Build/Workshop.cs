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

/// <summary>
/// What every kind of content is made in: the folders, the problems, and <see cref="Make"/>, which works only when something changed.
/// </summary>
public sealed class Workshop(string source, string output)
{
    private readonly ConcurrentDictionary<Problem, bool> _problems = [];   // several kinds may read the same file
    private readonly ConcurrentDictionary<string, bool> _asked = [];        // what this build wants to have, made now or before
    private readonly Lazy<string[]> _all = new(() => ListSources(source));
    private int _made;

    public string Source { get; } = Path.GetFullPath(source);
    public string Output { get; } = Path.GetFullPath(output);
    public int Made => _made;

    /// <summary>Another one after each change of the builder, which may make other things of the same sources,
    /// and of the game, whose classes say what tables and views may hold.</summary>
    public static string BuilderVersion { get; } = string.Concat(
        new[] { typeof(Workshop), typeof(Model.Table), typeof(Engine.World), typeof(Client.UIManager) }
            .Select(type => type.Module.ModuleVersionId));

    /// <summary>The same folders for who reads what another kind of content checks: what is wrong there is reported once.</summary>
    public Workshop OnlyToRead() => new(Source, Output);

    // ---- problems ----

    public IReadOnlyCollection<Problem> Problems => [.. _problems.Keys];

    /// <summary>What to mend now. While a file can't be read, all that others miss of it is a consequence, and waits.</summary>
    public IEnumerable<Problem> ToMend
    {
        get
        {
            var unread = Problems.Where(problem => problem.IsUnread).ToList();
            return (unread.Count > 0 ? unread : Problems)
                .OrderBy(problem => problem.File, StringComparer.Ordinal)
                .ThenBy(problem => problem.Line);
        }
    }

    public void Report(string file, int line, int column, string text, bool isUnread = false)
    {
        if (Path.IsPathRooted(file)) file = Path.GetRelativePath(Path.GetDirectoryName(Source)!, file);
        _problems.TryAdd(new(file.Replace(Path.DirectorySeparatorChar, '/'), line, column, text, isUnread), true);
    }

    // ---- sources ----

    public IEnumerable<string> Sources(string folder, string pattern)
    {
        var path = Path.Combine(Source, folder);
        if (!Directory.Exists(path)) return [];
        return Directory.EnumerateFiles(path, pattern, SearchOption.AllDirectories).Order(StringComparer.Ordinal);
    }

    /// <summary>Every source there is, for rules that compare tables, texts, pictures and sounds with each other.</summary>
    public IReadOnlyList<string> All => _all.Value;

    private static string[] ListSources(string source)
    {
        var folders = Directory.EnumerateDirectories(source).Where(folder => Path.GetFileName(folder) != "node_modules");
        var files = folders.SelectMany(folder => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories));
        return [.. Directory.EnumerateFiles(source).Concat(files).Order(StringComparer.Ordinal)];
    }

    // ---- work ----

    /// <summary>Runs the work when an output is missing or its inputs, or <paramref name="version"/>, differ from the last time.
    /// Work that reports a problem is done again at the next build.</summary>
    /// <param name="more">what comes of the same work</param>
    public void Make(string output, IEnumerable<string> inputs, string version, Action<string> work, params string[] more)
    {
        string[] outputs = [output, .. more];
        foreach (var file in outputs) _asked[file] = true;

        string state = Fingerprint(inputs, version);
        if (outputs.All(file => IsMade(file, state))) return;

        Directory.CreateDirectory(Path.Combine(Output, ".stamps"));
        foreach (var file in outputs)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(Output, file))!);
            File.Delete(Stamp(file));
        }

        int before = _problems.Count;
        work(Path.Combine(Output, output));
        Interlocked.Increment(ref _made);
        if (_problems.Count > before) return;
        foreach (var file in outputs) File.WriteAllText(Stamp(file), state);
    }

    /// <summary>The same for a whole folder. It is filled aside and then takes the old one's place,
    /// which a game or a test that runs meanwhile goes on reading.</summary>
    public void MakeFolder(string output, IEnumerable<string> inputs, Action<string> fill) =>
        Make(output, inputs, BuilderVersion, folder =>
        {
            var (made, old) = (folder + ".new", folder + ".old");
            Remove(made);
            Remove(old);
            Directory.CreateDirectory(made);
            fill(made);
            if (Directory.Exists(folder)) Directory.Move(folder, old);
            Directory.Move(made, folder);
            Remove(old);

            static void Remove(string folder)
            {
                if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
            }
        });

    /// <summary>Runs rules that make nothing, when something that they read has changed.</summary>
    public void Check(string name, IEnumerable<string> inputs, Action rules) =>
        Make("." + name, inputs, BuilderVersion, done =>
        {
            rules();
            File.WriteAllText(done, "");
        });

    /// <summary>Takes away what an earlier build has made and no source makes any more: the game would go on showing it.</summary>
    public void Sweep()
    {
        var stamps = Path.Combine(Output, ".stamps");
        if (!Directory.Exists(stamps)) return;
        foreach (var stamp in Directory.GetFiles(stamps))
        {
            string output = Path.GetFileName(stamp).Replace('~', '/');
            bool isOfCheck = output[0] == '.';   // which has made nothing
            if (isOfCheck || _asked.ContainsKey(output)) continue;

            Delete(output);
            File.Delete(stamp);
        }
    }

    /// <summary>Also takes what lies beside it under the same name: an atlas has its pixels there.</summary>
    private void Delete(string output)
    {
        string folder = Path.GetDirectoryName(Path.Combine(Output, output))!;
        if (!Directory.Exists(folder)) return;

        string name = Path.GetFileNameWithoutExtension(output);
        foreach (var file in Directory.GetFiles(folder))
        {
            if (Path.GetFileNameWithoutExtension(file) == name) File.Delete(file);
        }
    }

    private bool IsMade(string output, string state) =>
        Path.Exists(Path.Combine(Output, output))
        && File.Exists(Stamp(output))
        && File.ReadAllText(Stamp(output)) == state;

    private string Stamp(string output) => Path.Combine(Output, ".stamps", output.Replace('/', '~'));

    // Size and time stand for the content: reading every input would cost more than a second build may.
    private static string Fingerprint(IEnumerable<string> inputs, string version)
    {
        var text = new StringBuilder(version);
        foreach (var file in inputs)
        {
            var info = new FileInfo(file);
            text.Append('\n').Append(file);
            if (info.Exists) text.Append('|').Append(info.Length).Append('|').Append(info.LastWriteTimeUtc.Ticks);
        }
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())));
    }
}

using System.Globalization;

namespace Vantor.Engine;

/// <summary>One line of a script: what to do, and what with.</summary>
public sealed record ScriptStep(int Line, string Text, string Verb, string First, string Second);

/// <summary>Something wrong with a script, or on the way through it, in one line that begins with its place.</summary>
public sealed class ScriptException(string text) : Exception(text);

/// <summary>Steps that play the program as a person would; docs/playing.md lists them.</summary>
public sealed record Script(string Name, IReadOnlyList<ScriptStep> Steps)
{
    /// <summary>All steps, with how many things each takes.</summary>
    private static readonly Dictionary<string, int> Verbs = new()
    {
        ["wait"] = 1, ["gone"] = 1, ["see"] = 1, ["unseen"] = 1,
        ["tap"] = 1, ["twice"] = 1, ["hold"] = 1, ["drag"] = 2, ["type"] = 2, ["key"] = 1,
        ["shot"] = 1, ["size"] = 1, ["sleep"] = 1, ["restart"] = 0, ["server"] = 2,
    };

    public static Script Read(string file)
    {
        try { return Parse(file, File.ReadAllLines(file)); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new ScriptException($"{file}: {e.Message}");
        }
    }

    public static Script Parse(string name, IEnumerable<string> lines)
    {
        var steps = new List<ScriptStep>();
        int number = 0;
        foreach (var line in lines)
        {
            number++;
            var text = line.Trim();
            if (text.Length == 0 || text[0] == '#') continue;

            var (verb, rest) = Cut(text);
            if (!Verbs.TryGetValue(verb, out int wanted)) throw Wrong($"unknown step '{verb}': {string.Join(", ", Verbs.Keys)}");

            // The last word may hold blanks; one before it needs quotes for that.
            var (first, second) = wanted == 2 ? Cut(rest) : (Bare(rest), "");
            second = Bare(second);
            int given = new[] { first, second }.Count(thing => thing.Length > 0);
            if (given != wanted) throw Wrong($"'{verb}' takes {Things[wanted]}");

            if (verb == "sleep" && !double.TryParse(first, CultureInfo.InvariantCulture, out _))
                throw Wrong($"'{first}' is no number of seconds");
            if (verb == "key" && ReadKey(first) == null) throw Wrong($"unknown key '{first}'");
            if (verb == "size" && ReadSize(first) == null) throw Wrong($"'{first}' is no size such as 1280x720");
            steps.Add(new(number, text, verb, first, second));
        }
        return new(name, steps);

        ScriptException Wrong(string reason) => new($"{name}({number}): {reason}");
    }

    private static readonly string[] Things = ["nothing", "one thing", "two things"];

    /// <summary>The first word, or what stands in quotes, and the rest.</summary>
    private static (string, string) Cut(string text)
    {
        int quote = text.StartsWith('"') ? text.IndexOf('"', 1) : -1;
        if (quote > 0) return (text[1..quote], text[(quote + 1)..].Trim());

        int blank = text.IndexOfAny([' ', '\t']);
        return blank < 0 ? (text, "") : (text[..blank], text[blank..].Trim());
    }

    /// <summary>Without the quotes around it.</summary>
    private static string Bare(string text)
    {
        bool isQuoted = text.Length > 1 && text[0] == '"' && text.IndexOf('"', 1) == text.Length - 1;
        return isQuoted ? text[1..^1] : text;
    }

    /// <summary>"1280x720".</summary>
    public static (int Width, int Height)? ReadSize(string text)
    {
        if (text.Split('x') is not [var across, var down]) return null;
        if (!int.TryParse(across, out int width) || width is < 160 or > 7680) return null;
        if (!int.TryParse(down, out int height) || height is < 90 or > 4320) return null;
        return (width, height);
    }

    /// <summary>"Escape", "Control+A", "Shift+Left".</summary>
    internal static KeyPress? ReadKey(string text)
    {
        var words = text.Split('+');
        if (!Enum.TryParse(words[^1], ignoreCase: true, out Key key) || key == Key.None) return null;
        if (!words[..^1].All(word => word is "Control" or "Shift")) return null;
        return new(key, words.Contains("Shift"), words.Contains("Control"));
    }
}

using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Art;

/// <summary>A drawing under a name by which the game knows it: its own, or that of one of its dresses.</summary>
public sealed record NamedDrawing(string Name, string File, string? Dress)
{
    public Drawing Open() => new(File, Dress);
}

/// <summary>Which drawings there are in content/art. None is opened for that: a build with nothing to do must stay quick.</summary>
public static partial class Drawings
{
    public static IEnumerable<NamedDrawing> In(Workshop shop, string folder)
    {
        var names = new HashSet<string>();
        foreach (var file in shop.Sources(Path.Combine("art", folder), "*.svg"))
        {
            var undressed = new NamedDrawing(Path.GetFileNameWithoutExtension(file), file, Dress: null);
            if (TakesName(undressed, line: 1)) yield return undressed;

            var text = File.ReadAllText(file);
            foreach (Match dress in Dress().Matches(text))
            {
                var name = dress.Groups[1].Value;
                var dressed = new NamedDrawing(name, file, Dress: name);
                int line = 1 + text.AsSpan(0, dress.Index).Count('\n');
                if (TakesName(dressed, line)) yield return dressed;
            }
        }

        bool TakesName(NamedDrawing drawing, int line)
        {
            if (names.Add(drawing.Name)) return true;
            shop.Report(drawing.File, line, 1, $"another drawing is called {drawing.Name}, and only one would be seen");
            return false;
        }
    }

    /// <summary>The file and those of all drawings that it shows.</summary>
    public static IEnumerable<string> WithAllInIt(string file)
    {
        if (!File.Exists(file)) return [file];

        var folder = Path.GetDirectoryName(file)!;
        var shown = Other().Matches(File.ReadAllText(file)).Select(m => Path.GetFullPath(m.Groups[1].Value, folder));
        return shown.Distinct().SelectMany(WithAllInIt).Prepend(file);
    }

    [GeneratedRegex("<style media=\"([^\"]+)\"")] private static partial Regex Dress();
    [GeneratedRegex("href=\"([^\"#]+\\.svg)")] private static partial Regex Other();
}

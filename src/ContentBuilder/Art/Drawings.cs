using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Art;

/// <summary>A drawing as it is worn: under its own name, or under that of one of its dresses.</summary>
public sealed record Worn(string Name, string File, string? Dress)
{
    public Drawing Open() => new(File, Dress);
}

/// <summary>Which drawings there are in content/art. None is opened for that: a build with nothing to do must stay quick.</summary>
public static partial class Drawings
{
    public static IEnumerable<Worn> In(Workshop shop, string folder)
    {
        var names = new HashSet<string>();
        foreach (var file in shop.Sources(Path.Combine("art", folder), "*.svg"))
        {
            var text = File.ReadAllText(file);
            foreach (var dress in Dress().Matches(text).Prepend(null))
                if (dress?.Groups[1].Value is var worn && new Worn(worn ?? Path.GetFileNameWithoutExtension(file), file, worn) is var drawing && names.Add(drawing.Name)) yield return drawing;
                else shop.Report(file, 1 + text.AsSpan(0, dress?.Index ?? 0).Count('\n'), 1, $"another drawing is called {drawing.Name}, and only one would be seen");
        }
    }

    /// <summary>The file and those of all drawings that it shows.</summary>
    public static IEnumerable<string> WithAllInIt(string file) => File.Exists(file)
        ? Other().Matches(File.ReadAllText(file)).Select(m => Path.GetFullPath(m.Groups[1].Value, Path.GetDirectoryName(file)!)).Distinct().SelectMany(WithAllInIt).Prepend(file)
        : [file];

    [GeneratedRegex("<style media=\"([^\"]+)\"")] private static partial Regex Dress();
    [GeneratedRegex("href=\"([^\"#]+\\.svg)")] private static partial Regex Other();
}

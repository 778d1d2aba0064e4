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
    public static IEnumerable<Worn> In(Workshop shop, string folder) =>
        from file in shop.Sources(Path.Combine("art", folder), "*.svg")
        from dress in Dress().Matches(File.ReadAllText(file)).Select(m => (string?)m.Groups[1].Value).Prepend(null)
        select new Worn(dress ?? Path.GetFileNameWithoutExtension(file), file, dress);

    /// <summary>The file and those of all drawings that it shows.</summary>
    public static IEnumerable<string> WithAllInIt(string file) => File.Exists(file)
        ? Other().Matches(File.ReadAllText(file)).Select(m => Path.GetFullPath(m.Groups[1].Value, Path.GetDirectoryName(file)!)).Distinct().SelectMany(WithAllInIt).Prepend(file)
        : [file];

    [GeneratedRegex("<style media=\"([^\"]+)\"")] private static partial Regex Dress();
    [GeneratedRegex("href=\"([^\"#]+\\.svg)")] private static partial Regex Other();
}

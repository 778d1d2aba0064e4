using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Views;

/// <summary>A text, sound or clip that code names as it is, such as "tap.wav" in PlayFx("tap.wav").</summary>
public sealed record CodeName(Workshop Shop, string File, int Line, int Column, string Text)
{
    public void Report(string problem) => Shop.Report(File, Line, Column, problem);
}

public static partial class CodeNames
{
    private static readonly string[] Folders = ["../src/Client", "../src/Server", "../src/Model/Texts"];

    /// <param name="operations">whose first argument is the name, with "|" between them</param>
    public static IEnumerable<CodeName> In(Workshop shop, string operations) =>
        Find(shop, new($"\\b(?:{operations})\\(\"([^\"]+)\"[,)]"));

    /// <summary>
    /// Whatever is written like the key of a text: Korean letters and a "_", wherever it stands.
    /// What begins or ends with "_", or holds a "{", is a piece of one.
    /// </summary>
    public static IEnumerable<CodeName> LikeKeys(Workshop shop) => Find(shop, Key());

    private static IEnumerable<CodeName> Find(Workshop shop, Regex name)
    {
        foreach (var file in Folders.SelectMany(folder => shop.Sources(folder, "*.cs")))
        {
            string code = File.ReadAllText(file);
            foreach (Match match in name.Matches(code))
            {
                var found = match.Groups[1];
                var before = code.AsSpan(0, found.Index);
                yield return new(shop, file, before.Count('\n') + 1, found.Index - before.LastIndexOf('\n'), found.Value);
            }
        }
    }

    [GeneratedRegex("""
        "(?=[^"]*[가-힣])([^"_{\s][^"{\s]*_[^"{\s]*[^"_{\s])"
        """)]
    private static partial Regex Key();
}

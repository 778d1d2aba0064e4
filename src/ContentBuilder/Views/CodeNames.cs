using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Views;

/// <summary>A text, sound or clip that the client's code names as it is, such as "tap.wav" in PlayFx("tap.wav").</summary>
public sealed record CodeName(Workshop Shop, string File, int Line, int Column, string Text)
{
    public void Report(string problem) => Shop.Report(File, Line, Column, problem);
}

public static class CodeNames
{
    /// <param name="operations">whose first argument is the name, with "|" between them</param>
    public static IEnumerable<CodeName> In(Workshop shop, string operations)
    {
        var call = new Regex($"\\b(?:{operations})\\(\"([^\"]+)\"[,)]");
        foreach (var file in shop.Sources("../src/Client", "*.cs"))
        {
            string code = File.ReadAllText(file);
            foreach (Match match in call.Matches(code))
            {
                var before = code.AsSpan(0, match.Index);
                yield return new(shop, file, before.Count('\n') + 1, match.Index - before.LastIndexOf('\n'), match.Groups[1].Value);
            }
        }
    }
}

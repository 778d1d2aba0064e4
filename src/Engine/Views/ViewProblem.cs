using System.Xml;
using System.Xml.Linq;

namespace Vantor.Engine;

/// <summary>Something in a view file that can't be meant so: where it stands, what is wrong, and what would be right.</summary>
public readonly record struct ViewProblem(string File, int Line, int Column, string Text)
{
    internal static ViewProblem At(XObject where, string text) =>
        new(where.BaseUri is { Length: > 0 } uri ? new Uri(uri).LocalPath.TrimStart('/') : "view", ((IXmlLineInfo)where).LineNumber, ((IXmlLineInfo)where).LinePosition, text);

    public override string ToString() => $"{File}({Line},{Column}): {Text}";

    /// <summary>" (did you mean 'x'?)" when a known name is close to the one that was written, else the known names when they are few.</summary>
    internal static string Suggest(string written, IEnumerable<string> known)
    {
        var names = known.Distinct().ToList();
        var near = names.Select(n => (Name: n, Distance: Distance(written.ToLowerInvariant(), n.ToLowerInvariant()))).OrderBy(n => n.Distance).FirstOrDefault();
        if (near.Name != null && near.Distance <= Math.Max(1, (written.Length + 1) / 3)) return $" (did you mean '{near.Name}'?)";
        return names.Count is > 0 and <= 20 ? $" (there is: {string.Join(", ", names)})" : "";
    }

    private static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (int i = 1; i <= a.Length; i++)
        {
            int corner = row[0];
            row[0] = i;
            for (int j = 1; j <= b.Length; j++)
                (corner, row[j]) = (row[j], Math.Min(Math.Min(row[j], row[j - 1]) + 1, corner + (a[i - 1] == b[j - 1] ? 0 : 1)));
        }
        return row[^1];
    }
}

/// <summary>A view that can't be built as it is written.</summary>
public sealed class ViewException(IReadOnlyList<ViewProblem> problems) : Exception(string.Join("\n", problems))
{
    public IReadOnlyList<ViewProblem> Problems => problems;
}

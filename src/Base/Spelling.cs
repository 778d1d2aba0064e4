namespace Vantor;

/// <summary>Helps whoever wrote a name that does not exist.</summary>
public static class Spelling
{
    /// <summary>What was probably meant, to be put behind the complaint:
    /// " (did you mean 'x'?)", the known names that hold the written one, or all of them when they are few.</summary>
    public static string Suggest(string written, IEnumerable<string> known)
    {
        var names = known.Distinct().ToList();
        var longer = names.FindAll(n => written.Length > 2 && n.Contains(written, StringComparison.OrdinalIgnoreCase));
        if (longer.Count > 1) return $" (there is: {string.Join(", ", longer.OrderBy(n => n.Length).Take(12))})";
        var near = names.Select(n => (Name: n, Distance: Distance(written.ToLowerInvariant(), n.ToLowerInvariant()))).OrderBy(n => n.Distance).FirstOrDefault();
        if (longer.Count == 1 || near.Name != null && near.Distance <= Math.Max(1, (written.Length + 1) / 3)) return $" (did you mean '{(longer.Count == 1 ? longer[0] : near.Name)}'?)";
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

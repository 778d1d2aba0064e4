namespace Vantor;

/// <summary>Helps whoever wrote a name that does not exist.</summary>
public static class Spelling
{
    /// <summary>What was probably meant, to be put behind the complaint:
    /// " (did you mean 'x'?)", the known names that hold the written one, or all of them when they are few.</summary>
    public static string Suggest(string written, IEnumerable<string> known)
    {
        var names = known.Distinct().ToList();
        var longer = written.Length > 2
            ? names.FindAll(name => name.Contains(written, StringComparison.OrdinalIgnoreCase))
            : [];
        if (longer.Count > 1) return $" (there is: {string.Join(", ", longer.OrderBy(name => name.Length).Take(12))})";

        var meant = longer.FirstOrDefault() ?? Nearest(written, names);
        if (meant != null) return $" (did you mean '{meant}'?)";
        return names.Count is > 0 and <= 20 ? $" (there is: {string.Join(", ", names)})" : "";
    }

    /// <summary>The most similar name, unless more than a third of it is different.</summary>
    private static string? Nearest(string written, List<string> names)
    {
        int DistanceTo(string name) => Distance(written.ToLowerInvariant(), name.ToLowerInvariant());

        var nearest = names.MinBy(DistanceTo);
        if (nearest == null) return null;

        int allowed = Math.Max(1, (written.Length + 1) / 3);
        return DistanceTo(nearest) <= allowed ? nearest : null;
    }

    /// <summary>How many letters must be changed, added or taken away to make one of the other.</summary>
    private static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (int i = 1; i <= a.Length; i++)
        {
            int corner = row[0];
            row[0] = i;
            for (int j = 1; j <= b.Length; j++)
            {
                int changed = corner + (a[i - 1] == b[j - 1] ? 0 : 1);
                corner = row[j];
                row[j] = Math.Min(Math.Min(row[j], row[j - 1]) + 1, changed);
            }
        }
        return row[^1];
    }
}

namespace Vantor.Bench;

internal static class Statistics
{
    /// <summary>The middle one by size, or NaN when there is none.</summary>
    public static double Median(this IEnumerable<double> values)
    {
        var all = values.Order().ToList();
        return all.Count > 0 ? all[all.Count / 2] : double.NaN;
    }
}

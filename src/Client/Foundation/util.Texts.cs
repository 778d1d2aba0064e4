using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Vantor.Client;

// Numbers, texts, curves and draws.
public static partial class util
{
    public static string ToCurrency(long number) => StringHelper.GetStringThousandMarking(number);

    /// <summary>A whole number with its thousands marked; any other text as it is.</summary>
    public static string ToCurrency(string text) =>
        long.TryParse(text, CultureInfo.InvariantCulture, out var number) ? ToCurrency(number) : text;

    /// <summary>How far one is on a way.</summary>
    public static string Progress(long done, long goal) => $"{ToCurrency(done)}/{ToCurrency(goal)}";

    /// <summary>What something is, and how much of it.</summary>
    public static string NameAndCount(ItemForm item) => $"{item.GetName()} x{ToCurrency(item.itemValue)}";

    /// <summary>The name and the arguments of a term such as 일반공격(3,5).</summary>
    public static (string? Name, List<string> Arguments) Parse(string text) => DslUtil.Parse(text);

    public static string OnlyDigit(string text) => Digits().Match(text).Value;
    public static int ToInt(string text) => int.Parse(OnlyDigit(text), CultureInfo.InvariantCulture);
    public static double ToDouble(string text) => double.Parse(Decimals().Match(text).Value, CultureInfo.InvariantCulture);
    public static double ToCultureDouble(string text) => double.Parse(text, CultureInfo.CurrentCulture);
    public static string ExtractKorean(string text) => NumberedMarks().Replace(text, "");
    public static string AddSmallText(string text) => text + "_Small";

    [GeneratedRegex("[0-9\\-]+")] private static partial Regex Digits();
    [GeneratedRegex("[0-9\\-.]+")] private static partial Regex Decimals();
    [GeneratedRegex("[^가-힣]-[0-9]")] private static partial Regex NumberedMarks();

    /// <summary>A name with the particle that fits its last syllable: the first after a final consonant, else the second.
    /// Other scripts take none.</summary>
    public static string GetComleteWordByJongsung(string name, string firstValue, string secondValue)
    {
        if (name.Length == 0 || !char.IsBetween(name[^1], '가', '힣')) return name;
        bool endsInConsonant = (name[^1] - '가') % 28 > 0;
        return name + (endsInConsonant ? firstValue : secondValue);
    }

    /// <summary>A member by its name, such as the stat column of a row; none when there is no such member.</summary>
    public static object? GetPropertyVlaue(object owner, string propertyName)
    {
        if (owner.GetType().GetProperty(propertyName) is { } member) return member.GetValue(owner);
        Log.Error($"{owner.GetType().Name} has no {propertyName}");
        return null;
    }

    // ---- curves and draws ----

    public static Vector2 CalculateLinearBezierPoint(float t, Vector2 p0, Vector2 p1) => (1 - t) * p0 + t * p1;

    public static Vector2 CalculateQuadraticBezierPoint(float t, Vector2 p0, Vector2 p1, Vector2 p2) =>
        (1 - t) * (1 - t) * p0 + 2 * t * (1 - t) * p1 + t * t * p2;

    /// <summary>Points along a curve, evenly in its parameter, without the first and with the last.</summary>
    public static Vector2[] GetLinearVecs(Vector2 p0, Vector2 p1, Vector2 p2, int pointCount) => Enumerable
        .Range(1, Math.Max(0, pointCount))
        .Select(k => CalculateQuadraticBezierPoint((float)k / pointCount, p0, p1, p2))
        .ToArray();

    /// <summary>Different numbers from min up to, not including, max.</summary>
    public static int[] GetRandomInt(int count, int min, int max)
    {
        var pool = Enumerable.Range(min, max - min).ToArray();
        Random.Shared.Shuffle(pool);
        return pool[..count];
    }
}

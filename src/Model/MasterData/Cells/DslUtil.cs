using System.Globalization;
using System.Numerics;
using YamlDotNet.Core;
using YamlDotNet.Core.Events;

namespace Vantor.Model;

/// <summary>
/// The language of table cells, made of terms such as 일반공격(6): a keyword and its arguments.
/// Each cell format has two calls: Read... tells what is wrong with a <see cref="DslException"/>, for whoever checks
/// content; Parse... writes that to the log and goes on without the cell, so that a bad one never stops the game.
/// Blanks and line breaks at the ends of a cell do not count.
/// </summary>
public static partial class DslUtil
{
    private const StringSplitOptions Tidy = StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries;

    public sealed class DslException(string reason) : Exception(reason)
    {
        public string Reason => Message;
    }

    /// <summary>Splits a term into its name and arguments. Blanks do not count, and brackets do not nest.</summary>
    public static (string? Name, List<string> Arguments) Parse(string text)
    {
        return WithoutBlanks(text).Split(['(', ')'], StringSplitOptions.RemoveEmptyEntries) switch
        {
            [] => (null, []),
            [var name] => (name, []),
            [var name, var arguments, ..] => (name, [.. arguments.Split(',')]),
        };
    }

    private static string WithoutBlanks(string text) => string.Concat(text.Where(sign => !char.IsWhiteSpace(sign)));

    /// <summary>Reads "key: value" lines; the blank after the colon is needed.</summary>
    public static Dictionary<string, string> ReadYaml(string cell)
    {
        try
        {
            var parser = new Parser(new StringReader(cell));
            parser.Consume<StreamStart>();
            if (!parser.TryConsume<DocumentStart>(out _)) throw new DslException("the cell is empty");
            if (!parser.TryConsume<MappingStart>(out _)) throw new DslException("the cell is no list of \"key: value\" lines");

            var map = new Dictionary<string, string>();
            while (!parser.TryConsume<MappingEnd>(out _))
            {
                var key = parser.Consume<Scalar>().Value;
                if (!parser.TryConsume<Scalar>(out var value)) throw new DslException($"the value of \"{key}\" is no plain text");
                if (!map.TryAdd(key, value.Value)) throw new DslException($"\"{key}\" stands there twice");
            }
            return map;
        }
        catch (YamlException error)
        {
            throw new DslException($"{error.Message} (line {error.Start.Line}, column {error.Start.Column})");
        }
    }

    /// <summary>
    /// A time such as 2026-01-31T09:00:00, in UTC unless it says otherwise; none for "-1" and whatever else is no time.
    /// </summary>
    public static DateTime? ParseTime(string? text)
    {
        const DateTimeStyles inUtc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        return DateTime.TryParse(text, CultureInfo.InvariantCulture, inUtc, out var time) ? time : null;
    }

    /// <summary>A whole number of a table cell; 0 for anything else.</summary>
    public static int Number(string? text) =>
        int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>One of the numbers of a cell that holds several, such as "10,25".</summary>
    public static int Number(string? text, int position)
    {
        var parts = (text ?? "").Split(',');
        return position < parts.Length ? Number(parts[position].Trim()) : 0;
    }

    /// <summary>Reads a cell; one that is wrong is logged, and the game goes on with something else.</summary>
    private static T? OrLog<T>(Func<string, T> read, string cell, string message, T? otherwise = default)
    {
        try
        {
            return read(cell);
        }
        catch (DslException error)
        {
            Log.Error($"{message}\n{cell}\n{error.Reason}");
            return otherwise;
        }
    }

    /// <summary>Reads terms, whose names are keywords of <typeparamref name="T"/>.</summary>
    private static IEnumerable<(T Kind, List<string> Arguments, string Text)> ReadTerms<T>(
        string value,
        string error,
        char joiner = '&')
        where T : struct, Enum
    {
        foreach (var text in value.Split(joiner))
        {
            if (text.Contains(':')) throw new DslException($"a second colon in \"{value}\"");

            var (name, arguments) = Parse(text);
            if (name == null) throw new DslException($"an empty term in \"{value}\"");

            var kind = ReadKeyword<T>(name, $"{error}:{name}>, 값:[{string.Join(',', arguments)}]");
            yield return (kind, arguments, text);
        }
    }

    private static T ReadKeyword<T>(string word, string error) where T : struct, Enum =>
        TypesUtil.FromDescription<T>(word) ?? throw new DslException(error + TypesUtil.Suggest<T>(word));

    /// <summary>Reads key:value lines. The value may hold further colons.</summary>
    private static IEnumerable<KeyValuePair<string, string>> ReadLines(string cell)
    {
        foreach (var line in cell.Split('\n', Tidy))
        {
            if (line.Split(':', 2, StringSplitOptions.TrimEntries) is not [var key, var value])
            {
                throw new DslException($"\"{line}\" has no colon");
            }
            yield return new(key, value);
        }
    }

    private static Dictionary<T, int> ReadKeywordNumbers<T>(string cell) where T : struct, Enum
    {
        var numbers = new Dictionary<T, int>();
        foreach (var (key, value) in ReadLines(cell))
        {
            var keyword = ReadKeyword<T>(key, $"\"{key}\" is no keyword of {typeof(T).Name}");
            if (!numbers.TryAdd(keyword, ReadNumber<int>(value, key))) throw new DslException($"\"{key}\" stands there twice");
        }
        return numbers;
    }

    /// <summary>Pairs such as 타입:골드,수량:500. A later pair replaces an earlier one of the same key.</summary>
    private static Dictionary<string, string> ReadPairs(string line, char separator)
    {
        var map = new Dictionary<string, string>();
        foreach (var pair in line.Split(separator))
        {
            if (pair.Split(':', StringSplitOptions.TrimEntries) is [var key, var value, ..]) map[key] = value;
        }
        return map;
    }

    private static string Required(Dictionary<string, string> pairs, string key) =>
        pairs.TryGetValue(key, out var value) ? value : throw new DslException($"\"{key}\" is missing");

    private static string First(List<string> arguments, string where) =>
        arguments is [var first, ..] ? first : throw new DslException($"a term without its argument: {where}");

    private static T ReadNumber<T>(string text, string where) where T : INumber<T> =>
        T.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new DslException($"\"{text}\" is no whole number: {where}");
}

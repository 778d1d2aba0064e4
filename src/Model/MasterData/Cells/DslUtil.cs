using YamlDotNet.Core;
using YamlDotNet.Core.Events;

namespace Vantor.Model;

/// <summary>
/// The language of table cells, made of terms such as 일반공격(6): a keyword and its arguments.
/// Each cell format has two calls: Read... tells what is wrong with a <see cref="DslException"/>, for whoever checks
/// content; Parse... writes that to the log and gives none, so that one bad cell never stops the game.
/// </summary>
public static partial class DslUtil
{
    public sealed class DslException(string reason) : Exception(reason)
    {
        public string Reason => Message;
    }

    /// <summary>Splits a term into its name and arguments. Blanks do not count, and brackets do not nest.</summary>
    public static (string? Name, List<string> Arguments) Parse(string text)
    {
        var pieces = string.Concat(text.Where(c => !char.IsWhiteSpace(c))).Split(['(', ')'], StringSplitOptions.RemoveEmptyEntries);
        return pieces.Length == 0 ? (null, []) : (pieces[0], pieces.Length == 1 ? [] : [.. pieces[1].Split(',')]);
    }

    /// <summary>A cell of "key: value" lines; none when it holds nothing.</summary>
    public static Dictionary<string, string>? ParseYaml(string cell)
    {
        try
        {
            var parser = new Parser(new StringReader(cell));
            parser.Consume<StreamStart>();
            if (!parser.TryConsume<DocumentStart>(out _)) return null;
            if (!parser.TryConsume<MappingStart>(out _)) throw new DslException($"not a list of \"key: value\" lines: {cell}");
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

    /// <summary>The first line that does not parse ends the cell: it is logged whole, with the reason, and gives none.</summary>
    private static T? OrLog<T>(Func<string, T> read, string cell, string message) where T : class
    {
        try
        {
            return read(cell);
        }
        catch (DslException error)
        {
            Log.Error($"{message}\n{cell}\n{error.Reason}");
            return null;
        }
    }

    /// <summary>Reads terms joined by "&amp;"; their names are keywords of <typeparamref name="T"/>.</summary>
    private static IEnumerable<(T Kind, List<string> Arguments, string Text)> ReadTerms<T>(string value, string error) where T : struct, Enum
    {
        foreach (var text in value.Split('&'))
        {
            var (name, arguments) = Parse(text);
            if (name == null) throw new DslException($"an empty term in \"{value}\"");
            yield return (TypesUtil.FromDescription<T>(name) ?? throw new DslException($"{error}:{name}>, 값:[{string.Join(',', arguments)}]"), arguments, text);
        }
    }

    private static long ReadNumber(string text, string where) =>
        long.TryParse(text, System.Globalization.NumberStyles.AllowLeadingSign, System.Globalization.CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new DslException($"\"{text}\" is no whole number: {where}");
}

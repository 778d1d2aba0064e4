/*
 * Turns a YAML tree into JSON, or into a flat list of values with their places. Both ways in read
 * the file through SourceYaml, which reports a fault and gives no root; Write then puts down null,
 * and Values gives nothing. From the root on, each goes through maps and lists by calling itself
 * and ends at the scalars.
 */
using System.Globalization;
using System.Text.Json;
using Vantor.ContentBuilder.Build;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Tables;

/// <summary>Writes a YAML file as JSON just as it stands: unquoted numbers and true/false as such, everything else as text.</summary>
public static class FreeYaml
{
    public static void Write(Workshop shop, Utf8JsonWriter json, string file)
    {
        if (SourceYaml.Read(shop, file) is { } root) Write(json, root);
        else json.WriteNullValue();
    }

    internal static void Write(Utf8JsonWriter json, YamlNode node)
    {
        switch (node)
        {
            case YamlMappingNode map:
                json.WriteStartObject();
                foreach (var (key, value) in map)
                {
                    json.WritePropertyName($"{key}");
                    Write(json, value);
                }
                json.WriteEndObject();
                break;

            case YamlSequenceNode list:
                json.WriteStartArray();
                foreach (var item in list) Write(json, item);
                json.WriteEndArray();
                break;

            case YamlScalarNode scalar:
                // The quotes decide: 5 becomes a number, while "5" stays text.
                if (scalar.Style == ScalarStyle.Plain) WritePlain(json, scalar.Value);
                else json.WriteStringValue(scalar.Value);
                break;
        }
    }

    private static void WritePlain(Utf8JsonWriter json, string? text)
    {
        // NumberStyles.Number takes signs, a decimal point and thousands commas, so 1,000 becomes
        // 1000 and 007 becomes 7, while 1e3 stays text. The invariant culture makes the result
        // independent of the machine's language.
        bool isNumber = decimal.TryParse(text, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal number);
        if (isNumber) json.WriteNumberValue(number);
        else if (text is "true" or "false") json.WriteBooleanValue(text == "true");
        else json.WriteStringValue(text);
    }

    /// <summary>Every value with the names of the maps above it, such as "equipment/id"; lists do not count.</summary>
    public static IEnumerable<(string Path, SourceCell Value)> Values(Workshop shop, string file)
    {
        return SourceYaml.Read(shop, file) is { } root ? Walk(root, "") : [];

        // Items of one list share a path: equipment: [{id: 1}, {id: 2}] gives "equipment/id"
        // twice, told apart by line and position.
        IEnumerable<(string, SourceCell)> Walk(YamlNode node, string path) => node switch
        {
            YamlMappingNode map => map.SelectMany(pair => Walk(pair.Value, Below(path, $"{pair.Key}"))),
            YamlSequenceNode list => list.SelectMany(item => Walk(item, path)),
            _ => [(path, new(path, $"{node}", file, (int)node.Start.Line, (int)node.Start.Column))],
        };

        static string Below(string path, string name) => path.Length == 0 ? name : $"{path}/{name}";
    }
}

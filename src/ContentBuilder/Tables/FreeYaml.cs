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

    /// <summary>Every value with the names of the maps above it, such as "equipment/id"; lists do not count.</summary>
    public static IEnumerable<(string Path, SourceCell Value)> Values(Workshop shop, string file)
    {
        return SourceYaml.Read(shop, file) is { } root ? Walk(root, "") : [];

        IEnumerable<(string, SourceCell)> Walk(YamlNode node, string path) => node switch
        {
            YamlMappingNode map => map.SelectMany(pair => Walk(pair.Value, path.Length == 0 ? $"{pair.Key}" : $"{path}/{pair.Key}")),
            YamlSequenceNode list => list.SelectMany(item => Walk(item, path)),
            _ => [(path, new(path, ((YamlScalarNode)node).Value ?? "", file, (int)node.Start.Line, (int)node.Start.Column))],
        };
    }

    internal static void Write(Utf8JsonWriter json, YamlNode node)
    {
        switch (node)
        {
            case YamlMappingNode map:
                json.WriteStartObject();
                foreach (var (key, value) in map)
                {
                    json.WritePropertyName(((YamlScalarNode)key).Value!);
                    Write(json, value);
                }
                json.WriteEndObject();
                break;
            case YamlSequenceNode list:
                json.WriteStartArray();
                foreach (var item in list) Write(json, item);
                json.WriteEndArray();
                break;
            case YamlScalarNode { Style: ScalarStyle.Plain, Value: "true" or "false" } flag:
                json.WriteBooleanValue(flag.Value == "true");
                break;
            case YamlScalarNode { Style: ScalarStyle.Plain } number when decimal.TryParse(number.Value, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal value):
                json.WriteNumberValue(value);
                break;
            default:
                json.WriteStringValue(((YamlScalarNode)node).Value);
                break;
        }
    }
}

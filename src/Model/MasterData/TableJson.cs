using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vantor.Model;

/// <summary>How a sheet's JSON becomes rows: member names in any letter case, unknown members skipped, times in UTC.</summary>
public static class TableJson
{
    public static readonly JsonSerializerOptions Options = new()
    {
        PropertyNameCaseInsensitive = true,
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        Converters = { new TextConverter(), new UtcConverter() },
    };

    /// <summary>Reads an array of rows, or an object whose members are such arrays (sheets, whose names do not count).</summary>
    public static List<TRow> ReadRows<TRow>(ReadOnlySpan<byte> json)
    {
        var byteOrderMark = "\uFEFF"u8;
        if (json.StartsWith(byteOrderMark)) json = json[byteOrderMark.Length..];

        bool hasSheets = json.TrimStart(" \t\r\n"u8).StartsWith("{"u8);
        if (!hasSheets) return JsonSerializer.Deserialize<List<TRow>>(json, Options) ?? [];

        var sheets = JsonSerializer.Deserialize<Dictionary<string, List<TRow>>>(json, Options)!;
        return [.. sheets.Values.SelectMany(rows => rows)];
    }

    /// <summary>An absent text and an empty one are the same to the game.</summary>
    private sealed class TextConverter : JsonConverter<string>
    {
        public override bool HandleNull => true;

        public override string Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.GetString() ?? "";

        public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) =>
            writer.WriteStringValue(value);
    }
}

/// <summary>Times are in UTC, whatever was sent: the game's days begin at 00:00 UTC.</summary>
internal sealed class UtcConverter : JsonConverter<DateTime>
{
    public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        DslUtil.ParseTime(reader.GetString()) ?? throw new JsonException();   // the reader adds the row and member

    public override void Write(Utf8JsonWriter writer, DateTime value, JsonSerializerOptions options)
    {
        bool isLocal = value.Kind == DateTimeKind.Local;
        writer.WriteStringValue(isLocal ? value.ToUniversalTime() : DateTime.SpecifyKind(value, DateTimeKind.Utc));
    }
}

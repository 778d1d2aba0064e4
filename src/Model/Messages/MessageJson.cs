using System.Collections.Frozen;
using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Vantor.Model;

/// <summary>
/// How messages, and the player's data in them, are written and read: members under their own names, enumerations as
/// numbers (read by name too), times in UTC. A member that cannot be null keeps its initial value when null is sent.
/// </summary>
public static class MessageJson
{
    public static readonly JsonSerializerOptions Options = new()
    {
        PropertyNameCaseInsensitive = true,
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new UtcConverter(), new EnumNumberConverterFactory() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { IgnoreUnwantedNulls } },
    };

    private static readonly FrozenDictionary<string, Type> MessageClasses = typeof(MessageJson).Assembly.GetTypes()
        .Where(type => type.IsAssignableTo(typeof(RequestHeader)) || type.IsAssignableTo(typeof(ResponseHeader)))
        .Where(type => !type.IsAbstract)
        .ToFrozenDictionary(type => type.FullName!);

    /// <summary>The class of a request or an answer by its <c>Id</c>; only messages are ever found.</summary>
    public static Type? FindClass(string id) => MessageClasses.GetValueOrDefault(id);

    public static string Write(object message) => JsonSerializer.Serialize(message, message.GetType(), Options);

    /// <summary>
    /// Reads what every answer has; the rest waits in <see cref="ResponseHeader.ExtensionData"/> for <see cref="Fill"/>.
    /// </summary>
    public static ResponseHeader ReadHeader(string text) =>
        JsonSerializer.Deserialize<ResponseHeader>(text, Options) ?? throw new JsonException("the answer is null");

    /// <summary>Makes the answer of a class from what the header left over.
    /// Id, result code and error message are not copied: they are read from the header.</summary>
    public static ResponseHeader Fill(ResponseHeader header, Type answerClass)
    {
        var content = header.ExtensionData;
        var filled = content != null ? content.Deserialize(answerClass, Options) : Activator.CreateInstance(answerClass);
        var answer = (ResponseHeader)filled!;
        answer.ExtensionData = null;   // members that the class does not know
        return answer;
    }

    private static void IgnoreUnwantedNulls(JsonTypeInfo type)
    {
        var nullability = new NullabilityInfoContext();
        foreach (var member in type.Properties)
        {
            if (member.Set is not { } set || member.PropertyType.IsValueType || member.IsExtensionData) continue;
            var annotation = member.AttributeProvider switch
            {
                PropertyInfo property => nullability.Create(property).WriteState,
                FieldInfo field => nullability.Create(field).WriteState,
                _ => NullabilityState.Unknown,
            };
            if (annotation != NullabilityState.NotNull) continue;

            member.Set = (owner, value) =>
            {
                if (value is not null) set(owner, value);
            };
        }
    }
}

/// <summary>
/// An enumeration as its number. As the key of a map it is written by name. Names and numbers are read everywhere.
/// </summary>
internal sealed class EnumNumberConverterFactory : JsonConverterFactory
{
    public override bool CanConvert(Type type) => type.IsEnum;

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<>).MakeGenericType(type))!;

    private sealed class Converter<T> : JsonConverter<T> where T : struct, Enum
    {
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.TokenType == JsonTokenType.Number
                ? (T)Enum.ToObject(type, reader.GetInt32())
                : Parse(reader.GetString());

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            writer.WriteNumberValue(Convert.ToInt32(value));

        public override T ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            Parse(reader.GetString());

        public override void WriteAsPropertyName(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            writer.WritePropertyName(value.ToString());

        private static T Parse(string? name)
        {
            if (Enum.TryParse<T>(name, ignoreCase: true, out var member)) return member;
            throw new JsonException($"\"{name}\" is no {typeof(T).Name}");
        }
    }
}

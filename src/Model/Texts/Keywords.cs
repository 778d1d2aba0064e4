using System.Collections.Frozen;
using System.ComponentModel;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vantor.Model;

/// <summary>
/// The keyword of an enumeration member is its <see cref="DescriptionAttribute"/>. Tables, cells and messages name
/// members by it, never by identifier or number; a member without one cannot be named there.
/// </summary>
public static class EnumUtil
{
    public static string? GetDescription<T>(T member) where T : struct, Enum =>
        Keywords<T>.OfMember.GetValueOrDefault(member);

    /// <summary>The member with that keyword; a text that names none is the caller's error.</summary>
    public static T ToEnumDescriptionString<T>(string text) where T : struct, Enum =>
        TypesUtil.FromDescription<T>(text) ?? throw new ArgumentException($"\"{text}\" is no keyword of {typeof(T).Name}");
}

public static class TypesUtil
{
    public static T? FromDescription<T>(string keyword) where T : struct, Enum =>
        Keywords<T>.ToMember.TryGetValue(keyword, out var member) ? member : null;
}

/// <summary>Both directions of one enumeration, built once; the runtime guards the first use against other threads.</summary>
internal static class Keywords<T> where T : struct, Enum
{
    public static readonly FrozenDictionary<string, T> ToMember;
    public static readonly FrozenDictionary<T, string> OfMember;

    static Keywords()
    {
        var members = new Dictionary<string, T>();
        var keywords = new Dictionary<T, string>();
        foreach (var field in typeof(T).GetFields(BindingFlags.Public | BindingFlags.Static))
        {
            if (field.GetCustomAttribute<DescriptionAttribute>()?.Description is not { } keyword) continue;
            var member = (T)field.GetValue(null)!;
            members.TryAdd(keyword, member);
            keywords.TryAdd(member, keyword);
        }
        ToMember = members.ToFrozenDictionary();
        OfMember = keywords.ToFrozenDictionary();
    }
}

/// <summary>Marks a member whose JSON form is its keyword, such as "골드".</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class KeywordAttribute : JsonConverterAttribute
{
    public override JsonConverter CreateConverter(Type type) =>
        (JsonConverter)Activator.CreateInstance(typeof(JsonEnumConverter<>).MakeGenericType(type))!;
}

/// <summary>An enumeration as its keyword. Whatever names no member reads as the zero value.</summary>
public sealed class JsonEnumConverter<T> : JsonConverter<T> where T : struct, Enum
{
    public override bool HandleNull => true;

    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.String)
            return TypesUtil.FromDescription<T>(reader.GetString()!) ?? default;
        reader.Skip();
        return default;
    }

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
        writer.WriteStringValue(EnumUtil.GetDescription(value));
}

/// <summary>An enumeration as its identifier, such as "NormalAttack"; a keyword or a number is read too.</summary>
public sealed class JsonEnumNameConverter<T> : JsonConverter<T> where T : struct, Enum
{
    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.Number) return (T)Enum.ToObject(typeof(T), reader.GetInt64());
        var text = reader.GetString()!;
        return Enum.TryParse<T>(text, ignoreCase: true, out var member) ? member : TypesUtil.FromDescription<T>(text) ?? default;
    }

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
        writer.WriteStringValue(value.ToString());
}

using System.ComponentModel;
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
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
        Keywords<T>.All.OfMember.GetValueOrDefault(Keywords<T>.Number(member));

    /// <summary>The member with that keyword; a text that names none is the caller's error.</summary>
    public static T ToEnumDescriptionString<T>(string text) where T : struct, Enum =>
        TypesUtil.FromDescription<T>(text) ?? throw new ArgumentException($"\"{text}\" is no keyword of {typeof(T).Name}");
}

public static class TypesUtil
{
    public static T? FromDescription<T>(string keyword) where T : struct, Enum =>
        Keywords<T>.All.ToMember.TryGetValue(keyword, out long member) ? Keywords<T>.Member(member) : null;

    /// <summary>What a word that is no keyword was probably meant to be.</summary>
    public static string Suggest<T>(string written) where T : struct, Enum =>
        Spelling.Suggest(written, Keywords<T>.All.ToMember.Keys);
}

/// <summary>
/// Both directions of one enumeration. Its members are plain numbers here: maps of their own type would be compiled anew
/// for each of the hundred enumerations.
/// </summary>
internal sealed class Keywords
{
    public Dictionary<string, long> ToMember { get; } = [];
    public Dictionary<long, string> OfMember { get; } = [];

    public Keywords(Type type)
    {
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Static))
        {
            if (field.GetCustomAttribute<DescriptionAttribute>()?.Description is not { } keyword) continue;
            long member = Convert.ToInt64(field.GetRawConstantValue(), CultureInfo.InvariantCulture);
            ToMember.TryAdd(keyword, member);
            OfMember.TryAdd(member, keyword);
        }
    }
}

/// <summary>Built once; the runtime guards the first use against other threads.</summary>
internal static class Keywords<T> where T : struct, Enum
{
    public static readonly Keywords All = new(typeof(T));

    // Nearly all enumerations are ints, and their bits need no box.
    private static bool IsInt => Unsafe.SizeOf<T>() == sizeof(int);

    public static long Number(T member) =>
        IsInt ? Unsafe.BitCast<T, int>(member) : Convert.ToInt64(member, CultureInfo.InvariantCulture);

    public static T Member(long number) =>
        IsInt ? Unsafe.BitCast<int, T>((int)number) : (T)Enum.ToObject(typeof(T), number);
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
        if (reader.TokenType == JsonTokenType.String) return TypesUtil.FromDescription<T>(reader.GetString()!) ?? default;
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
        if (Enum.TryParse<T>(text, ignoreCase: true, out var member)) return member;
        return TypesUtil.FromDescription<T>(text) ?? default;
    }

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
        writer.WriteStringValue(value.ToString());
}

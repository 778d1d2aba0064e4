using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables;

/// <summary>The class that a sheet's rows become in the game. It decides how a cell is written and which cells are wrong.</summary>
public sealed class RowClass
{
    private readonly Dictionary<string, Member> _members;

    private sealed record Member(Type Type, bool IsKeyword);

    /// <summary>The class of the rows, such as <see cref="SkillData"/>.</summary>
    public Type Type { get; }

    public Type Table { get; }

    /// <summary>Its rows are found by their id, so an id must not repeat.</summary>
    public bool IsKeyed { get; }

    private RowClass(Type table, Type type)
    {
        (Table, Type) = (table, type);
        IsKeyed = Bases(table).Any(b => b.IsGenericType && b.GetGenericTypeDefinition() == typeof(BaseTableDic<,>));
        var properties = type.GetProperties(BindingFlags.Public | BindingFlags.Instance).Where(p => p.CanWrite && p.GetCustomAttribute<JsonIgnoreAttribute>() is null);
        _members = properties.Select(p => (Info: (MemberInfo)p, Type: p.PropertyType))
            .Concat(type.GetFields(BindingFlags.Public | BindingFlags.Instance).Select(f => (Info: (MemberInfo)f, Type: f.FieldType)))
            .ToDictionary(
                m => m.Info.GetCustomAttribute<JsonPropertyNameAttribute>()?.Name ?? m.Info.Name,
                m => new Member(Nullable.GetUnderlyingType(m.Type) ?? m.Type, m.Info.GetCustomAttribute<KeywordAttribute>() is not null),
                StringComparer.OrdinalIgnoreCase);
    }

    /// <summary>None for a sheet that no table of the game reads.</summary>
    public static RowClass? Of(string sheet)
    {
        var table = Model.Table.GetTables().Where(t => Regex.IsMatch(sheet + ".json", t.Value.resKey)).Select(t => t.Key).FirstOrDefault();
        return table is null ? null : new(table, ((IBaseTable)Activator.CreateInstance(table)!).RowType);
    }

    /// <summary>What the game could not read: the loader would swallow a misspelt keyword and lose a whole file for a bad number.</summary>
    public string? Problem(SourceCell cell)
    {
        if (!_members.TryGetValue(cell.Column, out var member)) return "the game knows no such column";
        var text = cell.Text;
        if (member.IsKeyword) return Keywords(member.Type).Contains(text) ? null : $"\"{text}\" is none of {string.Join(", ", Keywords(member.Type))}";
        if (member.Type == typeof(bool)) return text is "true" or "false" ? null : $"\"{text}\" is neither true nor false";
        if (member.Type == typeof(DateTime)) return DateTime.TryParse(text, CultureInfo.InvariantCulture, out _) ? null : $"\"{text}\" is no time such as 2026-01-31T00:00:00";
        if (member.Type.IsEnum) return Enum.TryParse(member.Type, text, out _) ? null : $"\"{text}\" is none of {string.Join(", ", Enum.GetNames(member.Type))}";
        if (member.Type == typeof(float) || member.Type == typeof(double)) return IsNumber(text, out _) ? null : $"\"{text}\" is no number";
        if (member.Type.IsPrimitive) return IsNumber(text, out var number) && decimal.IsInteger(number) ? null : $"\"{text}\" is no whole number";
        return null;
    }

    public void Write(Utf8JsonWriter json, SourceCell cell)
    {
        json.WritePropertyName(cell.Column);
        if (!_members.TryGetValue(cell.Column, out var member) || member.IsKeyword || !(member.Type.IsPrimitive || member.Type.IsEnum)) json.WriteStringValue(cell.Text);
        else if (member.Type == typeof(bool)) json.WriteBooleanValue(cell.Text == "true");
        else if (IsNumber(cell.Text, out var number)) json.WriteNumberValue(number);
        else json.WriteStringValue(cell.Text);
    }

    private static bool IsNumber(string text, out decimal number) =>
        decimal.TryParse(text, NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out number);

    private static IEnumerable<Type> Bases(Type type)
    {
        for (var b = type.BaseType; b is not null; b = b.BaseType) yield return b;
    }

    private static IEnumerable<string> Keywords(Type type) =>
        type.GetFields(BindingFlags.Public | BindingFlags.Static)
            .Select(f => f.GetCustomAttribute<System.ComponentModel.DescriptionAttribute>()?.Description).OfType<string>();
}

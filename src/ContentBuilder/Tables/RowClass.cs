using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables;

/// <summary>The class that a sheet's rows become in the game. It decides how a cell is written and which cells are wrong.</summary>
public sealed class RowClass
{
    private readonly Dictionary<string, Member> _members;

    internal static readonly TakesAttribute FromZero = new(0);

    /// <param name="Default">what the row has without this cell</param>
    private sealed record Member(Type Type, bool IsKeyword, TakesAttribute? Numbers, HoldsAttribute[] Holds, object? Default);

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
        var empty = Activator.CreateInstance(type);
        _members = properties.Select(p => (Info: (MemberInfo)p, Type: p.PropertyType, Value: p.GetValue(empty)))
            .Concat(type.GetFields(BindingFlags.Public | BindingFlags.Instance).Select(f => (Info: (MemberInfo)f, Type: f.FieldType, Value: f.GetValue(empty))))
            .ToDictionary(
                m => m.Info.GetCustomAttribute<JsonPropertyNameAttribute>()?.Name ?? m.Info.Name,
                m => new Member(Nullable.GetUnderlyingType(m.Type) ?? m.Type, m.Info.GetCustomAttribute<KeywordAttribute>() is not null, m.Info.GetCustomAttribute<TakesAttribute>(), [.. m.Info.GetCustomAttributes<HoldsAttribute>()], m.Value));
    }

    /// <summary>None for a sheet that no table of the game reads.</summary>
    public static RowClass? Of(string sheet)
    {
        var table = Model.Table.GetTables().Where(t => t.Value.Owns(sheet + ".json")).Select(t => t.Key).FirstOrDefault();
        return table is null ? null : new(table, ((IBaseTable)Activator.CreateInstance(table)!).RowType);
    }

    /// <summary>What the game's reader would pass over without a word, and numbers that make no sense.</summary>
    public string? Problem(SourceCell cell)
    {
        if (!_members.TryGetValue(cell.Column, out var member)) return "the game knows no such column";
        // A column of text may say that it takes numbers, too.
        if ((member.Type.IsPrimitive || member.Numbers is not null) && (member.Numbers ?? FromZero) is var takes && (IsNumber(cell.Text, out var number) ? !takes.Fits(number) : member.Type == typeof(string))) return $"{cell.Text} is not {takes}";
        return member.IsKeyword && !Keywords(member.Type).Contains(cell.Text) ? $"\"{cell.Text}\" is none of {string.Join(", ", Keywords(member.Type))}" : null;
    }

    /// <summary>The columns that say this of themselves.</summary>
    public IEnumerable<(string Column, T Holds)> Holding<T>() where T : HoldsAttribute => _members.SelectMany(m => m.Value.Holds.OfType<T>().Select(holds => (m.Key, holds)));

    /// <summary>What a row without this cell lacks; none when it can do without.</summary>
    public string? Lacks(string column) => _members[column] switch
    {
        { Numbers: { } takes, Default: int value } when !takes.Fits(value) => $"it takes {takes}",
        { Holds: var holds } when holds.Any(h => h is PriceAttribute) => "a price that is none says \"-1\"",
        { Holds: var holds } when holds.Any(h => !h.OrNone) => "each row needs it",
        _ => null,
    };

    /// <summary>"-1" may stand there for none.</summary>
    public bool MayBeNone(string column) => _members[column].Holds.All(h => h.OrNone);

    public IEnumerable<string> Columns => _members.Keys;

    /// <summary>What a column takes, for whoever wrote something else there.</summary>
    public string Takes(string column) => _members.GetValueOrDefault(column)?.Type switch
    {
        { IsEnum: true } type => string.Join(", ", Enum.GetNames(type)),
        var type when type == typeof(bool) => "true or false",
        var type when type == typeof(DateTime) => "a time such as 2026-01-31T00:00:00",
        var type when type == typeof(float) || type == typeof(double) => "a number",
        var type when type == typeof(int) => "a whole number of at most 2147483647",
        _ => "a whole number",
    };

    public bool IsTime(string column) => _members.GetValueOrDefault(column)?.Type == typeof(DateTime);

    /// <summary>Numbers and yes or no as such, whatever is neither as text, which the game's reader then refuses.</summary>
    public void Write(Utf8JsonWriter json, SourceCell cell)
    {
        json.WritePropertyName(cell.Column);
        if (!_members.TryGetValue(cell.Column, out var member) || member.IsKeyword || !(member.Type.IsPrimitive || member.Type.IsEnum)) json.WriteStringValue(cell.Text);
        else if (member.Type == typeof(bool) && cell.Text is "true" or "false") json.WriteBooleanValue(cell.Text == "true");
        else if (member.Type != typeof(bool) && IsNumber(cell.Text, out var number)) json.WriteNumberValue(number);
        else json.WriteStringValue(cell.Text);
    }

    private static bool IsNumber(string text, out decimal number) =>
        decimal.TryParse(text, NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out number);

    private static IEnumerable<Type> Bases(Type type)
    {
        for (var b = type.BaseType; b is not null; b = b.BaseType) yield return b;
    }

    private static readonly ConcurrentDictionary<Type, HashSet<string>> KeywordsOf = [];

    internal static IReadOnlySet<string> Keywords(Type type) => KeywordsOf.GetOrAdd(type, _ =>
        [.. type.GetFields(BindingFlags.Public | BindingFlags.Static).Select(f => f.GetCustomAttribute<System.ComponentModel.DescriptionAttribute>()?.Description).OfType<string>()]);
}

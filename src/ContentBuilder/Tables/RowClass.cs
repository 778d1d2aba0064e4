using System.ComponentModel;
using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables;

/// <summary>The class that a sheet's rows become in the game.
/// It says which columns there are, what they take, and how a cell is written.</summary>
public sealed class RowClass
{
    /// <param name="Default">what the row has without this cell</param>
    /// <param name="Words">those that it takes; none when it takes any</param>
    private sealed record Member(Type Type, HashSet<string>? Words, TakesAttribute? Takes, HoldsAttribute[] Holds, object? Default)
    {
        public bool IsTime => Type == typeof(DateTime) || Holds.Any(holds => holds is TimeAttribute);

        /// <summary>A column of text may say that it takes numbers, too.</summary>
        public bool IsNumber => Type == typeof(int) || Type == typeof(float) || Takes != null;
    }

    private static readonly TakesAttribute FromZero = new(0);

    private readonly Dictionary<string, Member> _members = [];

    private RowClass(Type table)
    {
        Table = table;
        Type = ((IBaseTable)Activator.CreateInstance(table)!).RowType;

        var empty = Activator.CreateInstance(Type);
        foreach (var property in Type.GetProperties().Where(p => p.CanWrite && !p.IsDefined(typeof(JsonIgnoreAttribute))))
        {
            string name = property.GetCustomAttribute<JsonPropertyNameAttribute>()?.Name ?? property.Name;
            var type = Nullable.GetUnderlyingType(property.PropertyType) ?? property.PropertyType;
            _members[name] = new(
                type,
                property.IsDefined(typeof(KeywordAttribute)) ? Keywords(type) : null,
                property.GetCustomAttribute<TakesAttribute>(),
                [.. property.GetCustomAttributes<HoldsAttribute>()],
                property.GetValue(empty));
        }
    }

    /// <summary>None for a sheet that no table of the game reads.</summary>
    public static RowClass? Of(string sheet)
    {
        var table = Model.Table.GetTables().FirstOrDefault(table => table.Value.Owns(sheet + ".json")).Key;
        return table == null ? null : new(table);
    }

    /// <summary>The class of the rows, such as <see cref="SkillData"/>, and that of their table.</summary>
    public Type Type { get; }
    public Type Table { get; }

    /// <summary>All sheets of the table are one list, so no id may stand in two of them. Other tables are asked for one sheet.</summary>
    public bool IsOneList => Table.GetMethod(nameof(BaseTableListDic<object>.GetRowByKey)) == null;

    public IEnumerable<string> Columns => _members.Keys;

    public bool IsTime(string column) => _members.TryGetValue(column, out var member) && member.IsTime;

    /// <summary>The columns that say this of themselves.</summary>
    public IEnumerable<(string Column, T Holds)> Holding<T>() where T : HoldsAttribute =>
        from member in _members
        from holds in member.Value.Holds.OfType<T>()
        select (member.Key, holds);

    /// <summary>Why the game could not read the cell; none when it can.</summary>
    public string? Problem(SourceCell cell)
    {
        if (!_members.TryGetValue(cell.Column, out var member)) return "the game knows no such column";

        string text = cell.Text;
        if (member.Words is { } words)
            return words.Contains(text) ? null : $"there is no \"{text}\" here{Spelling.Suggest(text, words)}";
        if (member.IsTime)
        {
            bool isNone = member.Type == typeof(string) && text is "" or "-1";
            bool isTime = ReadTime(text) != null;
            return isNone || isTime ? null : $"\"{text}\" is no time such as 2026-01-31T00:00:00";
        }
        if (member.Type == typeof(bool)) return text is "true" or "false" ? null : $"\"{text}\" is neither true nor false";
        if (!member.IsNumber) return null;

        bool isWhole = member.Type != typeof(float);
        if (ReadNumber(text, isWhole) is not { } number)
            return $"\"{text}\" is no {(isWhole ? "whole number of at most 2147483647" : "number")}";

        var takes = member.Takes ?? FromZero;
        return takes.Fits(number) ? null : $"{text} is not {takes}";
    }

    /// <summary>Why a row can't do without this cell; none when it can.</summary>
    public string? WhyNeeded(string column)
    {
        var member = _members[column];
        if (column == Columns.First()) return "the row is found by it";
        bool isDefaultWrong = member is { Takes: { } taken, Default: int number } && !taken.Fits(number);
        if (isDefaultWrong) return $"it takes {member.Takes}";
        if (member.Holds.Any(holds => holds is PriceAttribute)) return "a price that is none says \"-1\"";
        return MayBeNone(column) ? null : "each row needs it";
    }

    /// <summary>"-1" may stand there for none.</summary>
    public bool MayBeNone(string column) => _members[column].Holds.All(holds => holds.OrNone);

    public void Write(Utf8JsonWriter json, SourceCell cell)
    {
        var member = _members.GetValueOrDefault(cell.Column);
        json.WritePropertyName(cell.Column);
        if (member?.Type == typeof(bool) && bool.TryParse(cell.Text, out bool flag)) json.WriteBooleanValue(flag);
        else if (member?.Type == typeof(int) && ReadNumber(cell.Text, isWhole: true) is { } whole) json.WriteNumberValue((int)whole);
        else if (member?.Type == typeof(float) && ReadNumber(cell.Text, isWhole: false) is { } number) json.WriteNumberValue(number);
        else json.WriteStringValue(SaysNone(cell) ? (string)member!.Default! : cell.Text);
    }

    /// <summary>The game has one word for none in each column, "-1" or nothing: what a row has without the cell.</summary>
    private bool SaysNone(SourceCell cell) =>
        cell.Text is "" or "-1" && _members.GetValueOrDefault(cell.Column) is { Default: string, Holds.Length: > 0 } && MayBeNone(cell.Column);

    private static double? ReadNumber(string text, bool isWhole)
    {
        var form = isWhole ? NumberStyles.AllowLeadingSign : NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint;
        if (!double.TryParse(text, form, CultureInfo.InvariantCulture, out double number)) return null;
        return isWhole && Math.Abs(number) > int.MaxValue ? null : number;
    }

    // The game takes other forms too, but reads 01.12.2026 as the 12th of January.
    private static readonly string[] TimeForms = ["yyyy-MM-dd", "yyyy-MM-dd'T'HH:mm", "yyyy-MM-dd'T'HH:mm:ss"];

    public static DateTime? ReadTime(string text) =>
        DateTime.TryParseExact(text, TimeForms, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : null;

    /// <summary>The words of an enumeration, as cells write them.</summary>
    public static HashSet<string> Keywords(Type type) =>
        [.. type.GetFields().Select(field => field.GetCustomAttribute<DescriptionAttribute>()?.Description).OfType<string>()];
}

using System.Reflection;
using System.Text.Json;

namespace Vantor.Model;

/// <summary>Binds a table class to its files: a regular expression over the whole file name.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TableAttribute(string resKey) : Attribute
{
    public string resKey { get; } = "^" + resKey + "$";
}

public interface IBaseTable
{
    Type RowType { get; }
    int Count { get; }

    /// <summary>Takes in one sheet: a file's name without ".json", and its content.</summary>
    void Load(string fileKey, ReadOnlySpan<byte> json);
}

/// <summary>A table that is a plain list of rows, from one file or several.</summary>
public abstract class BaseTable<TRow> : IBaseTable
{
    protected readonly List<TRow> data = [];
    private readonly HashSet<string> _missing = [];

    public Type RowType => typeof(TRow);
    public int Count => data.Count;

    public List<TRow> GetRows() => data;
    public TRow GetRowByIndex(int index) => data[index];

    public void Load(string fileKey, ReadOnlySpan<byte> json) => Add(TableJson.ReadRows<TRow>(json), fileKey);

    public void Add(List<TRow> rows, string fileKey = "")
    {
        data.AddRange(rows);
        OnLoad(rows, fileKey);
    }

    /// <summary>Called with the rows of one file after they joined <see cref="data"/>; the place to index or prepare them.</summary>
    protected virtual void OnLoad(List<TRow> rows, string fileKey) { }

    /// <summary>One line for each key that is missing, however often a screen asks for it.</summary>
    protected void LogMissing(object? key)
    {
        var text = $"데이터 없음: {key}";
        lock (_missing)
            if (!_missing.Add(text)) return;
        Log.Warning(text);
    }
}

/// <summary>A table whose rows are found by their member named "id".</summary>
public abstract class BaseTableDic<TKey, TRow> : BaseTable<TRow> where TKey : notnull where TRow : class
{
    private static readonly Func<TRow, TKey> KeyOf = typeof(TRow)
        .GetProperty("id", BindingFlags.Public | BindingFlags.Instance | BindingFlags.IgnoreCase)!
        .GetMethod!.CreateDelegate<Func<TRow, TKey>>();

    protected readonly Dictionary<TKey, TRow> dic = [];

    public Dictionary<TKey, TRow> GetDic() => dic;

    public TRow? GetData(TKey key, bool isLog = true)
    {
        if (key is not null && dic.TryGetValue(key, out var row)) return row;
        if (isLog) LogMissing(key);
        return null;
    }

    protected override void OnLoad(List<TRow> rows, string fileKey)
    {
        foreach (var row in rows)
            if (KeyOf(row) is not { } key || !dic.TryAdd(key, row))
                Log.Error($"{fileKey} : the id \"{KeyOf(row)}\" stands there before; the first row holds");
    }
}

/// <summary>A table with one list of rows for each file, found by the file's name without ".json".</summary>
public abstract class BaseTableListDic<TKey, TRow> : IBaseTable
{
    protected readonly Dictionary<string, List<TRow>> dic = [];

    public Type RowType => typeof(TRow);
    public int Count => dic.Values.Sum(rows => rows.Count);

    public List<TRow>? GetRowByKey(string? fileKey) => fileKey is null ? null : dic.GetValueOrDefault(fileKey);
    public List<TRow> GetRows() => [.. dic.Values.SelectMany(rows => rows)];

    public void Load(string fileKey, ReadOnlySpan<byte> json) => Add(TableJson.ReadRows<TRow>(json), fileKey);

    public void Add(List<TRow> rows, string fileKey)
    {
        if (!dic.TryAdd(fileKey, rows)) dic[fileKey].AddRange(rows);
    }
}

using System.Reflection;
using System.Text.RegularExpressions;

namespace Vantor.Model;

/// <summary>Binds a table class to its files: a regular expression over the whole file name.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TableAttribute(string resKey) : Attribute
{
    private readonly Regex _pattern = new($"^{resKey}$");

    public string resKey => _pattern.ToString();
    public bool Owns(string file) => _pattern.IsMatch(Path.GetFileName(file));
}

public interface IBaseTable
{
    Type RowType { get; }
    int Count { get; }

    /// <summary>Takes in one sheet: a file's name without ".json", and its content.</summary>
    void Load(string fileKey, ReadOnlySpan<byte> json);
}

/// <summary>What all tables share: how rows come in, and what a missing one means.</summary>
public abstract class RowTable<TRow> : IBaseTable where TRow : class
{
    private readonly HashSet<string> _missing = [];

    public Type RowType => typeof(TRow);
    public abstract int Count { get; }

    public void Load(string fileKey, ReadOnlySpan<byte> json) => Add(TableJson.ReadRows<TRow>(json), fileKey);

    public void Add(List<TRow> rows, string fileKey = "")
    {
        Store(rows, fileKey);
        OnLoad(rows, fileKey);
    }

    protected abstract void Store(List<TRow> rows, string fileKey);

    /// <summary>Called with the rows of one file after they were stored; the place to index or prepare them.</summary>
    protected virtual void OnLoad(List<TRow> rows, string fileKey) { }

    /// <summary>Passes a looked-up row on, and logs when there is none.</summary>
    protected TRow? Found(TRow? row, object? key)
    {
        if (row == null) LogMissing($"데이터 없음: {key}");
        return row;
    }

    /// <summary>One line for each thing that is missing, however often a screen asks for it.</summary>
    protected void LogMissing(string text)
    {
        lock (_missing)
        {
            if (!_missing.Add(text)) return;
        }
        Log.Warning(text);
    }
}

/// <summary>A table that is a plain list of rows, from one file or several.</summary>
public abstract class BaseTable<TRow> : RowTable<TRow> where TRow : class, new()
{
    protected readonly List<TRow> data = [];

    public override int Count => data.Count;

    public List<TRow> GetRows() => data;
    public TRow GetRowByIndex(int index) => data[index];

    protected override void Store(List<TRow> rows, string fileKey) => data.AddRange(rows);

    /// <summary>The row of a table that has but one; an empty row when the file lacks it.</summary>
    protected TRow OnlyRow() => Found(data.FirstOrDefault(), GetType().Name) ?? new();

    protected static TRow? Pick(List<TRow> rows) => rows.Count == 0 ? null : rows[Random.Shared.Next(rows.Count)];
}

/// <summary>A table whose rows are found by their member named "id".</summary>
public abstract class BaseTableDic<TKey, TRow> : BaseTable<TRow> where TKey : notnull where TRow : class, new()
{
    private static readonly Func<TRow, TKey> KeyOf = typeof(TRow)
        .GetProperty("id", BindingFlags.Public | BindingFlags.Instance | BindingFlags.IgnoreCase)!
        .GetMethod!.CreateDelegate<Func<TRow, TKey>>();

    protected readonly Dictionary<TKey, TRow> dic = [];

    public Dictionary<TKey, TRow> GetDic() => dic;

    public TRow? GetData(TKey key, bool isLog = true)
    {
        var row = dic.GetValueOrDefault(key);
        return isLog ? Found(row, key) : row;
    }

    protected override void OnLoad(List<TRow> rows, string fileKey)
    {
        dic.EnsureCapacity(dic.Count + rows.Count);
        foreach (var row in rows)
        {
            var key = KeyOf(row);
            if (!dic.TryAdd(key, row)) Log.Error($"{fileKey} : \"{key}\" stands there twice; the first row holds");
        }
    }
}

/// <summary>A table with one list of rows for each file, found by the file's name without ".json".</summary>
public abstract class BaseTableListDic<TRow> : RowTable<TRow> where TRow : class
{
    protected readonly Dictionary<string, List<TRow>> dic = [];

    public override int Count => dic.Values.Sum(rows => rows.Count);

    public List<TRow>? GetRowByKey(string fileKey) => dic.GetValueOrDefault(fileKey);
    public List<TRow> GetRows() => [.. dic.Values.SelectMany(rows => rows)];

    protected override void Store(List<TRow> rows, string fileKey)
    {
        if (!dic.TryAdd(fileKey, rows)) dic[fileKey].AddRange(rows);
    }
}

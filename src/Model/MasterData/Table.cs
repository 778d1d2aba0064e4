using System.Collections.Frozen;
using System.Diagnostics;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Vantor.Model;

/// <summary>
/// The game's read-only data: one loaded instance of each table class. Client and server share it when they run in one
/// process. A load builds new tables aside and swaps them in together, so a reader never meets half a table; ask
/// <see cref="Get{T}"/> each time, since a kept instance holds the data from before a reload.
/// </summary>
public static class Table
{
    private static readonly SemaphoreSlim Loading = new(1);
    private static readonly Lazy<Dictionary<Type, TableAttribute>> Classes = new(() => typeof(Table).Assembly.GetTypes()
        .Where(type => !type.IsAbstract && type.GetCustomAttribute<TableAttribute>() != null)
        .ToDictionary(type => type, type => type.GetCustomAttribute<TableAttribute>()!));

    private static volatile FrozenDictionary<Type, IBaseTable> _tables = FrozenDictionary<Type, IBaseTable>.Empty;

    /// <summary>The folder of JSON sheets. Set it before the first load.</summary>
    public static string TABLE_PATH { get; set; } = "";

    /// <summary>The loaded table; an empty one before it is loaded.</summary>
    public static T Get<T>() where T : class, IBaseTable, new() =>
        _tables.TryGetValue(typeof(T), out var table) ? (T)table : Empty<T>.Table;

    private static class Empty<T> where T : new()
    {
        public static readonly T Table = new();
    }

    public static IReadOnlyDictionary<Type, TableAttribute> GetTables() => Classes.Value;

    /// <summary>
    /// Loads the tables to which one of these files belongs (names with ".json"), or all of them. A table of which a
    /// file is damaged keeps its old content; at the first load it has the rows of its other files. <paramref name="progress"/> hears the finished share from worker threads.
    /// </summary>
    public static async Task LoadAll(IEnumerable<string>? files = null, Action<float>? progress = null)
    {
        await Loading.WaitAsync().ConfigureAwait(false);
        try
        {
            var watch = Stopwatch.StartNew();
            var names = files?.Select(Path.GetFileName).ToArray();
            var chosen = GetTables().Where(table => names == null || names.Any(name => Regex.IsMatch(name!, table.Value.resKey))).ToArray();
            var folder = ListFolder();
            if (folder == null) return;

            var loaded = new IBaseTable?[chosen.Length];
            var finished = 0;
            await Parallel.ForAsync(0, chosen.Length, (i, _) =>
            {
                var (type, pattern) = chosen[i];
                var table = Load(type, folder.Where(file => Regex.IsMatch(file, pattern.resKey)), out var whole);
                if (whole || !_tables.TryGetValue(type, out var old) || old.Count == 0) loaded[i] = table;
                progress?.Invoke((float)Interlocked.Increment(ref finished) / chosen.Length);
                return ValueTask.CompletedTask;
            }).ConfigureAwait(false);

            Register(loaded.OfType<IBaseTable>());
            Log.Info($"TableLoad Time :  {watch.ElapsedMilliseconds} (ms)");
        }
        finally
        {
            Loading.Release();
        }
    }

    /// <summary>Puts tables in place of those of the same class, all at the same moment.</summary>
    public static void Register(params IEnumerable<IBaseTable> tables)
    {
        var next = _tables.ToDictionary();
        foreach (var table in tables) next[table.GetType()] = table;
        _tables = next.ToFrozenDictionary();
    }

    /// <summary>Sorted, so that "the first row wins" means the same on every system.</summary>
    private static string[]? ListFolder()
    {
        try
        {
            return [.. Directory.EnumerateFiles(TABLE_PATH, "*.json").Select(file => Path.GetFileName(file)).Order(StringComparer.Ordinal)];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Error($"Not found any json file : {error.Message}");
            return null;
        }
    }

    private static IBaseTable Load(Type type, IEnumerable<string> files, out bool whole)
    {
        whole = true;
        var table = (IBaseTable)Activator.CreateInstance(type)!;
        foreach (var file in files)
        {
            var key = Path.GetFileNameWithoutExtension(file);
            try
            {
                table.Load(key, File.ReadAllBytes(Path.Combine(TABLE_PATH, file)));
            }
            catch (Exception error)
            {
                whole = false;
                Log.Error($"{key} : {error.Message}");
            }
        }
        return table;
    }
}

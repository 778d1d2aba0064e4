using System.Collections.Concurrent;
using System.Collections.Frozen;
using System.Diagnostics;
using System.Reflection;

namespace Vantor.Model;

/// <summary>
/// The game's read-only data: one loaded instance of each table class. Ask <see cref="Get{T}"/> each time, since a kept
/// instance holds the data from before a reload. Client and server ask in the same way, but when they run in one process
/// each has a set of its own: <see cref="Use"/> gives one to whoever runs from here on.
/// </summary>
public static class Table
{
    private static readonly Lazy<Dictionary<Type, TableAttribute>> Classes = new(FindClasses);

    private static Dictionary<Type, TableAttribute> FindClasses() => typeof(Table).Assembly.GetTypes()
        .Where(type => !type.IsAbstract && type.GetCustomAttribute<TableAttribute>() != null)
        .ToDictionary(type => type, type => type.GetCustomAttribute<TableAttribute>()!);

    private static readonly TableSet Common = new();
    private static readonly AsyncLocal<TableSet?> Own = new();

    private static TableSet Current => Own.Value ?? Common;

    /// <summary>The folder of JSON sheets. Set it before the first load.</summary>
    public static string TABLE_PATH { get => Current.Folder; set => Current.Folder = value; }

    /// <summary>From now on the caller, and whatever it starts, reads these tables.</summary>
    public static void Use(TableSet tables) => Own.Value = tables;

    /// <inheritdoc cref="TableSet.Get"/>
    public static T Get<T>() where T : class, IBaseTable, new() => Current.Get<T>();

    public static IReadOnlyDictionary<Type, TableAttribute> GetTables() => Classes.Value;

    /// <inheritdoc cref="TableSet.LoadAll"/>
    public static Task<List<string>> LoadAll(IEnumerable<string>? files = null, Action<float>? progress = null) =>
        Current.LoadAll(files, progress);

    /// <inheritdoc cref="TableSet.Register"/>
    public static void Register(params IEnumerable<IBaseTable> tables) => Current.Register(tables);
}

/// <summary>
/// One side's tables. A load builds new ones aside and swaps them in together, so a reader never meets half a table.
/// </summary>
public sealed class TableSet
{
    private static readonly Type[] Missions = [typeof(TableMission), typeof(TableMissionStep), typeof(TableCharMissionStep)];

    private readonly SemaphoreSlim _loading = new(1);
    private readonly Lock _swapping = new();
    private volatile FrozenDictionary<Type, IBaseTable> _tables = FrozenDictionary<Type, IBaseTable>.Empty;

    public string Folder { get; set; } = "";

    /// <summary>The loaded table; an empty one before it is loaded.</summary>
    public T Get<T>() where T : class, IBaseTable, new() =>
        _tables.TryGetValue(typeof(T), out var table) ? (T)table : Empty<T>.Table;

    private static class Empty<T> where T : new()
    {
        public static readonly T Table = new();
    }

    /// <summary>
    /// Loads the tables to which one of these files belongs (names with ".json"), or all of them. A table of which a
    /// file is damaged keeps its old content; at the first load it has the rows of its other files.
    /// </summary>
    /// <param name="progress">Hears the finished share, from worker threads.</param>
    /// <returns>The damaged files. <see cref="TablePatcher.Distrust"/> has them fetched again.</returns>
    public async Task<List<string>> LoadAll(IEnumerable<string>? files = null, Action<float>? progress = null)
    {
        await _loading.WaitAsync().ConfigureAwait(false);
        try
        {
            var watch = Stopwatch.StartNew();
            var damaged = new ConcurrentBag<string>();
            if (ListFolder() is not { } folder) return [];

            var chosen = Choose(files);
            var loaded = new IBaseTable?[chosen.Length];
            var finished = 0;
            await Parallel.ForAsync(0, chosen.Length, (i, _) =>
            {
                loaded[i] = Load(chosen[i], folder, damaged);
                progress?.Invoke((float)Interlocked.Increment(ref finished) / chosen.Length);
                return ValueTask.CompletedTask;
            }).ConfigureAwait(false);

            Register(JoinMissions([.. loaded.OfType<IBaseTable>()]));
            Log.Info($"TableLoad Time :  {watch.ElapsedMilliseconds} (ms)");
            return [.. damaged];
        }
        finally
        {
            _loading.Release();
        }
    }

    /// <summary>Puts tables in place of those of the same class, all at the same moment.</summary>
    public void Register(params IEnumerable<IBaseTable> tables)
    {
        lock (_swapping)
        {
            var next = _tables.ToDictionary();
            foreach (var table in tables) next[table.GetType()] = table;
            _tables = next.ToFrozenDictionary();
        }
    }

    /// <summary>Sorted, so that "the first row wins" means the same on every system.</summary>
    private string[]? ListFolder()
    {
        try
        {
            return [.. Directory.EnumerateFiles(Folder, "*.json").Order(StringComparer.Ordinal)];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Error($"Not found any json file : {error.Message}");
            return null;
        }
    }

    /// <summary>The tables of these files. Those of the missions refer to each other and come together.</summary>
    private static Type[] Choose(IEnumerable<string>? files)
    {
        var chosen = Table.GetTables()
            .Where(table => files == null || files.Any(table.Value.Owns))
            .Select(table => table.Key)
            .ToArray();
        return chosen.Intersect(Missions).Any() ? [.. chosen.Union(Missions)] : chosen;
    }

    /// <summary>None when a file is damaged and the table's old content is better than what is left.</summary>
    private IBaseTable? Load(Type type, string[] folder, ConcurrentBag<string> damaged)
    {
        var table = (IBaseTable)Activator.CreateInstance(type)!;
        var isWhole = true;
        foreach (var file in folder.Where(Table.GetTables()[type].Owns))
        {
            var name = Path.GetFileNameWithoutExtension(file);
            try
            {
                table.Load(name, File.ReadAllBytes(file));
            }
            catch (Exception error)
            {
                isWhole = false;
                damaged.Add(Path.GetFileName(file));
                Log.Error($"{name} : {error.Message}");
            }
        }

        bool hasOld = _tables.GetValueOrDefault(type) is { Count: > 0 };
        return isWhole || !hasOld ? table : null;
    }

    private static List<IBaseTable> JoinMissions(List<IBaseTable> tables)
    {
        var missions = tables.OfType<TableMission>().FirstOrDefault();
        var steps = tables.OfType<TableMissionStep>().FirstOrDefault();
        var more = tables.OfType<TableCharMissionStep>().FirstOrDefault();
        if (missions == null || steps == null || more == null)
        {
            tables.RemoveAll(table => Missions.Contains(table.GetType()));
            return tables;
        }

        steps.Add(more.GetRows());
        missions.AddMissing(steps.GetRows());
        return tables;
    }
}

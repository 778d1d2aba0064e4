using System.Collections.Frozen;
using System.Diagnostics;
using System.Reflection;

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

    private static readonly Type[] Missions = [typeof(TableMission), typeof(TableMissionStep), typeof(TableCharMissionStep)];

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
    /// file is damaged keeps its old content; at the first load it has the rows of its other files.
    /// </summary>
    /// <param name="progress">Hears the finished share, from worker threads.</param>
    public static async Task LoadAll(IEnumerable<string>? files = null, Action<float>? progress = null)
    {
        await Loading.WaitAsync().ConfigureAwait(false);
        try
        {
            var watch = Stopwatch.StartNew();
            if (ListFolder() is not { } folder) return;

            var chosen = Choose(files);
            var loaded = new IBaseTable?[chosen.Length];
            var finished = 0;
            await Parallel.ForAsync(0, chosen.Length, (i, _) =>
            {
                loaded[i] = Load(chosen[i], folder);
                progress?.Invoke((float)Interlocked.Increment(ref finished) / chosen.Length);
                return ValueTask.CompletedTask;
            }).ConfigureAwait(false);

            Register(JoinMissions([.. loaded.OfType<IBaseTable>()]));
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
        lock (Loading)
        {
            var next = _tables.ToDictionary();
            foreach (var table in tables) next[table.GetType()] = table;
            _tables = next.ToFrozenDictionary();
        }
    }

    /// <summary>Sorted, so that "the first row wins" means the same on every system.</summary>
    private static string[]? ListFolder()
    {
        try
        {
            return [.. Directory.EnumerateFiles(TABLE_PATH, "*.json").Order(StringComparer.Ordinal)];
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
        var chosen = GetTables().Where(table => files == null || files.Any(table.Value.Owns)).Select(table => table.Key).ToArray();
        return chosen.Intersect(Missions).Any() ? [.. chosen.Union(Missions)] : chosen;
    }

    /// <summary>None when a file is damaged and the table's old content is better than what is left.</summary>
    private static IBaseTable? Load(Type type, string[] folder)
    {
        var table = (IBaseTable)Activator.CreateInstance(type)!;
        var whole = true;
        foreach (var file in folder.Where(GetTables()[type].Owns))
            try
            {
                table.Load(Path.GetFileNameWithoutExtension(file), File.ReadAllBytes(file));
            }
            catch (Exception error)
            {
                whole = false;
                Log.Error($"{Path.GetFileNameWithoutExtension(file)} : {error.Message}");
            }
        return whole || _tables.GetValueOrDefault(type) is not { Count: > 0 } ? table : null;
    }

    private static List<IBaseTable> JoinMissions(List<IBaseTable> tables)
    {
        if (tables.OfType<TableMission>().FirstOrDefault() is { } missions
            && tables.OfType<TableMissionStep>().FirstOrDefault() is { } steps
            && tables.OfType<TableCharMissionStep>().FirstOrDefault() is { } more)
        {
            steps.Add(more.GetRows());
            missions.AddMissing(steps.GetRows());
        }
        else tables.RemoveAll(table => Missions.Contains(table.GetType()));
        return tables;
    }
}

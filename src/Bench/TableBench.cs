using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Model;

namespace Vantor.Bench;

/// <summary>Loading the tables of the game as they are written in content/.</summary>
public static class TableBench
{
    /// <summary>Holds what the bare reading has read, as the tables hold theirs until the next load.</summary>
    private static object? _kept;

    public static IEnumerable<Figure> Measure()
    {
        var output = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            new TableKind().Build(new Workshop("content", output));
            Table.TABLE_PATH = Path.Combine(output, "tables");

            var before = GC.GetTotalMemory(forceFullCollection: true);
            var first = Time(Load);
            yield return new("all tables in memory", (GC.GetTotalMemory(forceFullCollection: true) - before) / 1e6, "MB", 60);
            yield return new("the first load of a process", first, "ms");

            // In turns, since code gets faster while it runs.
            var rounds = Enumerable.Range(0, 8).Select(_ => (Load: Work(Load), Read: Work(Read))).ToArray();
            double load = rounds.Min(round => round.Load);
            double bare = rounds.Min(round => round.Read);
            yield return new("a load, by the bare reading of its JSON", load / bare, "x", 1.5);
            yield return new("a load", Enumerable.Range(0, 50).Min(_ => Time(Load)), "ms");

            var skills = Table.Get<TableSkill>();
            var id = skills.GetRowByIndex(0).Id;
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            var lookups = Time(() =>
            {
                for (var i = 0; i < 1_000_000; i++) Table.Get<TableSkill>().GetData(id);
            });
            yield return new("memory taken by a lookup", (GC.GetAllocatedBytesForCurrentThread() - bytes) / 1_000_000, "B", 0);
            yield return new("a lookup", lookups, "ns");
        }
        finally
        {
            Directory.Delete(output, recursive: true);
        }
    }

    private static void Load() => Table.LoadAll().Wait();

    /// <summary>The same files into the same rows on the same threads, kept as a load keeps them, and nothing else.</summary>
    private static void Read()
    {
        var kept = new ConcurrentBag<object?>();
        var files = Directory.GetFiles(Table.TABLE_PATH, "*.json");
        Parallel.ForEach(Table.GetTables(), table =>
        {
            var row = ((IBaseTable)Activator.CreateInstance(table.Key)!).RowType;
            var rows = typeof(List<>).MakeGenericType(row);
            foreach (var file in files.Where(table.Value.Owns))
            {
                var sheets = file.EndsWith("String_All.json") ? typeof(Dictionary<,>).MakeGenericType(typeof(string), rows) : rows;
                kept.Add(JsonSerializer.Deserialize(File.ReadAllBytes(file), sheets, TableJson.Options));
            }
        });
        _kept = kept;
    }

    /// <summary>The processor's time on all threads, which other work on the machine does not change.</summary>
    private static double Work(Action work)
    {
        GC.Collect();
        var before = Environment.CpuUsage.TotalTime;
        for (var i = 0; i < 50; i++) work();
        return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
    }

    private static double Time(Action work)
    {
        var watch = Stopwatch.StartNew();
        work();
        return watch.Elapsed.TotalMilliseconds;
    }
}

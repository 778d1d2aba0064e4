using System.Diagnostics;
using System.Text.Json;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Model;

namespace Vantor.Bench;

/// <summary>Loading the tables of the game as they are written in content/.</summary>
public static class TableBench
{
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

            // The best of many: whatever else the machine does can only add.
            var load = Enumerable.Range(0, 100).Select(_ => (Load: Time(Load), Read: Time(Read))).ToArray();
            yield return new("a load", load.Min(one => one.Load), "ms");
            yield return new("a load, by the bare reading of its JSON", load.Min(one => one.Load) / load.Min(one => one.Read), "x", 1.5);

            var skills = Table.Get<TableSkill>();
            var id = skills.GetRowByIndex(0).Id;
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            var lookups = Time(() => { for (var i = 0; i < 1_000_000; i++) Table.Get<TableSkill>().GetData(id); });
            yield return new("memory taken by a lookup", (GC.GetAllocatedBytesForCurrentThread() - bytes) / 1_000_000, "B", 0);
            yield return new("a lookup", lookups, "ns");
        }
        finally
        {
            Directory.Delete(output, recursive: true);
        }
    }

    private static void Load() => Table.LoadAll().Wait();

    /// <summary>The same files into the same rows on the same threads, and nothing else.</summary>
    private static void Read()
    {
        var files = Directory.GetFiles(Table.TABLE_PATH, "*.json");
        Parallel.ForEach(Table.GetTables(), table =>
        {
            foreach (var file in files.Where(table.Value.Owns))
            {
                var rows = typeof(List<>).MakeGenericType(((IBaseTable)Activator.CreateInstance(table.Key)!).RowType);
                var sheets = file.EndsWith("String_All.json") ? typeof(Dictionary<,>).MakeGenericType(typeof(string), rows) : rows;
                JsonSerializer.Deserialize(File.ReadAllBytes(file), sheets, TableJson.Options);
            }
        });
    }

    private static double Time(Action work)
    {
        var watch = Stopwatch.StartNew();
        work();
        return watch.Elapsed.TotalMilliseconds;
    }
}

/*
 * Keeps numbers in Cookie as JSON, each with the moment it was written. Nothing runs at midnight:
 * a record ends when it is first read on another date, so a 5 written at 23:59 is gone at 00:01.
 * GetValue then answers with the caller's default.
 */
using System.Text.Json;

namespace Vantor.Client;

/// <summary>A small number that this device remembers for the rest of the day, by the server's clock.</summary>
public sealed class DailyResetData
{
    public DateTime RecordTime { get; set; }
    public int Value { get; set; }

    public static void SetValue(string key, int value) => SetValues(new() { [key] = value });

    public static void SetValues(Dictionary<string, int> values)
    {
        foreach (var (key, value) in values)
        {
            var record = new DailyResetData { RecordTime = Now, Value = value };
            Cookie.SetString(StoreKey(key), JsonSerializer.Serialize(record));
        }
        // Once after the loop, since each save encrypts the whole store.
        Cookie.Save();
    }

    public static int GetValue(string key, int defaultValue = 0)
    {
        try { return GetInternalData(key)?.Value ?? defaultValue; }
        catch (JsonException e)
        {
            Log.Error($"daily number '{key}' unreadable: {e.Message}");
            return defaultValue;
        }
    }

    /// <summary>Today's record. One of another day is deleted.</summary>
    public static DailyResetData? GetInternalData(string key)
    {
        if (Cookie.GetString(StoreKey(key)) is not { Length: > 0 } text) return null;
        var record = JsonSerializer.Deserialize<DailyResetData>(text);
        if (record == null || record.RecordTime.Date == Now.Date) return record;

        // Removes it from the player's section and the public one, as a stale copy left in either
        // could answer the next read.
        Cookie.DeleteKey(StoreKey(key));
        Cookie.Save();
        return null;
    }

    private static string StoreKey(string key) => "DailyResetData." + key;
}

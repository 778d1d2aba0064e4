/*
 * Holds the values as texts in a dictionary that is read from a JSON file once, at construction.
 * Setting and removing touch only memory and mark a change; nothing reaches the disk until Save
 * hands over the whole dictionary.
 */
using System.Globalization;
using System.Text.Json;

namespace Vantor.Engine;

/// <summary>Small values that the device keeps between starts, by key.</summary>
public sealed class Preferences
{
    private readonly string _file;
    private readonly Dictionary<string, string> _values;
    private bool _changed;
    private Task<bool> _saved = Task.FromResult(true);

    public Preferences(string file)
    {
        _file = file;
        _values = WholeFile.ReadOrForget(file, "the settings", Parse) ?? [];
    }

    private static Dictionary<string, string>? Parse(byte[] content) =>
        JsonSerializer.Deserialize<Dictionary<string, string>>(content);

    public bool Has(string key) => _values.ContainsKey(key);
    public string Text(string key, string initial = "") => _values.GetValueOrDefault(key, initial);

    /// <summary>
    /// A stored text such as "1.5", or a number too large for an int, gives the initial value.
    /// </summary>
    public int Number(string key, int initial = 0) =>
        int.TryParse(Text(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out int n) ? n : initial;

    public void Set(string key, string value)
    {
        if (_values.GetValueOrDefault(key) == value) return;
        _values[key] = value;
        _changed = true;
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));
    /// <summary>
    /// Removing an absent key must not clear the mark of an earlier change.
    /// </summary>
    public void Remove(string key) => _changed |= _values.Remove(key);

    /// <summary>A worker writes them. What could not be written is tried again with the next save.</summary>
    public void Save()
    {
        // Asking for completion first keeps Result from blocking; a write still running counts as
        // not failed.
        bool hasFailed = _saved.IsCompleted && !_saved.Result;
        if (!_changed && !hasFailed) return;
        _changed = false;
        // Serialized before the handover, so later changes cannot alter these bytes.
        _saved = WholeFile.HandOver(_file, "preferences", JsonSerializer.SerializeToUtf8Bytes(_values));
    }
}

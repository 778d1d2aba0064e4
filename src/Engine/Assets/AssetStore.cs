using System.Collections.Concurrent;

namespace Vantor.Engine;

/// <summary>Everything that is loaded by an address. Each kind of asset is served by one function;
/// what was loaded once stays loaded.
/// A missing asset gives none and one log line, and the game goes on.</summary>
public sealed class AssetStore(string folder) : IDisposable
{
    private readonly Dictionary<Type, (Func<string, object?> Load, bool OnWorker)> _kinds = [];
    private readonly ConcurrentDictionary<(Type, string), Lazy<object?>> _loaded = [];

    /// <summary>The folder of the built content.</summary>
    public string Folder { get; } = Path.GetFullPath(folder);
    public string PathOf(string relative) => Path.Combine(Folder, relative);

    /// <summary>A folder built like the content, with pictures and sounds that came after the program and take the place
    /// of its own.</summary>
    public string? Later { get; set; }

    /// <summary>Reads from one part of the content, from what came later if it is there.</summary>
    public T? Newest<T>(string part, Func<string, T?> read) where T : class
    {
        var newest = Later == null ? null : read(Path.Combine(Later, part));
        return newest ?? read(PathOf(part));
    }

    /// <summary>Says how assets of a class are made from their address.</summary>
    /// <param name="onWorker">Off: <see cref="Load"/> makes them at once, since who asks for a view wants it in this frame.</param>
    public void Serve<T>(Func<string, T?> load, bool onWorker = true) where T : class => _kinds[typeof(T)] = (load, onWorker);

    public bool Serves(Type kind) => _kinds.ContainsKey(kind);

    /// <summary>Loads now, or gives what is loaded already.</summary>
    public T? Get<T>(string address) where T : class => (T?)Get(typeof(T), address);

    public object? Get(Type type, string address)
    {
        if (!_kinds.TryGetValue(type, out var kind))
        {
            Log.Error($"nobody serves {type.Name} ('{address}')");
            return null;
        }
        // Several threads may ask at once: one loads, the others wait for it.
        return _loaded.GetOrAdd((type, address), _ => new(() => Make(kind.Load, type, address))).Value;
    }

    private static object? Make(Func<string, object?> load, Type type, string address)
    {
        try
        {
            var asset = load(address);
            if (asset == null) Log.Error($"no {type.Name} '{address}'");
            return asset;
        }
        catch (Exception e)
        {
            Log.Error($"{type.Name} '{address}': {e.Message}");
            return null;
        }
    }

    /// <summary>Loads in the background. Await it, yield it in a routine, or look at <c>IsCompleted</c> each frame.</summary>
    public Task<T?> Load<T>(string address) where T : class
    {
        bool needsWorker = !IsLoaded<T>(address) && _kinds.TryGetValue(typeof(T), out var kind) && kind.OnWorker;
        if (!needsWorker) return Task.FromResult(Get<T>(address));

        var work = Task.Run(() => Get<T>(address));
        return World.CurrentOrNone?.Outside(work) ?? work;
    }

    public bool IsLoaded<T>(string address) where T : class =>
        _loaded.TryGetValue((typeof(T), address), out var asset) && asset.IsValueCreated;

    /// <summary>Frees what is no longer needed; the next use loads it again.</summary>
    public void Release<T>(string address) where T : class
    {
        if (_loaded.TryRemove((typeof(T), address), out var asset)) Free(asset);
    }

    public void Dispose()
    {
        foreach (var asset in _loaded.Values) Free(asset);
        _loaded.Clear();
    }

    private static void Free(Lazy<object?> asset)
    {
        if (asset.IsValueCreated) (asset.Value as IDisposable)?.Dispose();
    }
}

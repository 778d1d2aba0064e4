namespace Vantor.Engine;

/// <summary>The loaded scenes. A scene is a named top of objects; what must outlive it is kept apart.</summary>
public sealed class Scenes
{
    private readonly World _world;
    private readonly SceneObject _kept;
    private readonly Dictionary<string, SceneObject> _loaded = [];

    internal Scenes(World world)
    {
        _world = world;
        _kept = Top("Kept");
    }

    /// <summary>Builds a scene's objects below the given top; says false for a name it does not know.</summary>
    public Func<string, SceneObject, bool>? Builder { get; set; }

    public string Current { get; private set; } = "";

    /// <summary>Ends all running scenes and begins this one, or begins it beside them.</summary>
    public bool Load(string name, bool beside = false)
    {
        var top = new SceneObject(name);
        top.SetActive(false);
        top.Box.Fill();
        if (Builder?.Invoke(name, top) != true)
        {
            Log.Error($"no scene '{name}'");
            return false;
        }

        if (beside) Unload(name);
        else
        {
            foreach (var old in _loaded.Keys.ToArray()) Unload(old);
            Current = name;
        }
        _loaded[name] = top;
        top.SetParent(_world.Root);
        top.SetActive(true);
        return true;
    }

    public void Unload(string name)
    {
        if (_loaded.Remove(name, out var top)) top.Destroy();
    }

    /// <summary>A new object in the running scene.</summary>
    public SceneObject New(string name, bool keep = false)
    {
        var scene = keep ? null : _loaded.GetValueOrDefault(Current);
        return new(name, scene ?? _kept);
    }

    /// <summary>The topmost objects of all scenes and of what survives them.</summary>
    public List<SceneObject> Tops() => [.. _world.Root.Children.SelectMany(scene => scene.Children)];

    public void DestroyAllBut(IReadOnlyCollection<string> names)
    {
        foreach (var o in Tops())
            if (!names.Contains(o.Name)) o.Destroy();
    }

    public SceneObject? Find(string name) => Tops().Select(top => top.FindDeep(name)).FirstOrDefault(found => found != null);
    public T? Find<T>() where T : class => _world.Root.GetInChildren<T>();

    private SceneObject Top(string name)
    {
        var top = new SceneObject(name);
        top.Box.Fill();
        top.SetParent(_world.Root);
        return top;
    }
}

/*
 * Sorts pools by kind of object and then by group name, and adds what scene objects need on top.
 * GlobalPoolManager finds or makes the one container for a type, the container finds the pool by
 * name, and the pool hands out the item. A group must be registered before anything can be
 * acquired from it. For scene objects, registering supplies the callbacks that clone a template,
 * wake a clone and put it away below a common root, and the clone's name is what leads it back to
 * its group.
 */
using System.Text;

namespace Vantor.Client;

/// <summary>What can be done to the pools of any kind of object.</summary>
public interface IContainer
{
    void Clear(string groupName);
    void AllClear();
    void PrintPoolStatistics(StringBuilder report);
    void AllCompaction();
}

/// <summary>Named pools of one kind of object. A group holds the clones of one template.</summary>
public class PoolContainer<T> : IContainer where T : class
{
    private readonly Dictionary<string, Pool<T>> _poolDic = [];

    /// <summary>Templates under "Prefab" and "Effect2" go by the last piece of their path.</summary>
    public static string ConvertPrefabName(string path)
    {
        // "Prefab/UI/Shop" becomes "Shop", while "Icons/Coin" stays whole. Without a slash
        // LastIndexOf gives -1, so the cut starts at 0 and keeps everything. Templates whose last
        // pieces are equal share one group.
        bool isLong = path.StartsWith("Prefab", StringComparison.Ordinal)
            || path.StartsWith("Effect2", StringComparison.Ordinal);
        return isLong ? path[(path.LastIndexOf('/') + 1)..] : path;
    }

    public bool ContainsPool(string groupName) => _poolDic.ContainsKey(ConvertPrefabName(groupName));

    public void Register(
        string groupName, int iniCnt, int incCnt, Func<T?> creator,
        Action<T>? acquire = null, Action<T>? release = null, Action<T>? destroy = null)
    {
        // A known group only gains iniCnt more items; it keeps its first creator, callbacks and
        // step. Mind the order below: the pool takes destroy before acquire and release.
        if (_poolDic.TryGetValue(groupName, out var pool)) pool.IncCapacity(iniCnt);
        else _poolDic[groupName] = new Pool<T>(iniCnt, incCnt, creator, destroy, acquire, release);
    }

    /// <summary>
    /// Uses the type's name as group, as Release(obj) does, so the pool must be registered under
    /// that name.
    /// </summary>
    public T? Acquire() => Acquire(typeof(T).Name);

    public virtual T? Acquire(string groupName)
    {
        // The key is taken as it stands here; only ContainsPool shortens it.
        if (!_poolDic.TryGetValue(groupName, out var pool))
        {
            Log.Error($"PoolContainer:: Need register. Key:{groupName}");
            return null;
        }
        var item = pool.Acquire();
        if (item == null) Log.Error($"PoolContainer:: Acquire return null. Key:{groupName}");
        return item;
    }

    public int GetUseCount(string groupName) => _poolDic.TryGetValue(groupName, out var pool) ? pool.Count : 0;

    public virtual void Release(T? obj) => Release(typeof(T).Name, obj);

    /// <summary>
    /// Each kind of misuse is logged with the frame and otherwise ignored; the caller gets no
    /// exception.
    /// </summary>
    public void Release(string? groupName, T? obj)
    {
        var where = $"[{World.Current.Clock.Frame}]PoolContainer:: ";
        if (string.IsNullOrEmpty(groupName)) Log.Error($"{where}Invalid Key : \"{groupName}\"");
        else if (!_poolDic.TryGetValue(groupName, out var pool)) Log.Error($"{where}Need register. Key:{groupName}");
        else if (obj == null) Log.Error($"{where}Release null obj. Key:{groupName}");
        else pool.Release(obj);
    }

    public void Clear(string groupName)
    {
        // Empties the pool but leaves it registered, so a later Acquire can fill it again.
        if (_poolDic.TryGetValue(groupName, out var pool)) pool.ClearPool(OnClear);
    }

    public void AllClear()
    {
        foreach (var pool in _poolDic.Values) pool.ClearPool(OnClear);
    }

    public void AllCompaction()
    {
        foreach (var pool in _poolDic.Values) pool.Compaction();
    }

    public void Destroy(string groupName)
    {
        Log.Warning($"[{World.Current.Clock.Frame}]PoolContainer.Destroy({groupName})");
        // Must come before the removal, which drops the only way to the pool. Afterwards the group
        // needs a new Register.
        Clear(groupName);
        _poolDic.Remove(groupName);
    }

    public void PrintPoolStatistics(StringBuilder report)
    {
        // Wipes what the builder held before, so a caller has to pass one of its own for each
        // container.
        report.Clear().Append($"PoolContainer{typeof(T).Name} Total {_poolDic.Count} ----------\n");
        foreach (var (name, pool) in _poolDic) report.Append($"Pool[{name}] {pool}\n");
    }

    protected static void OnClear(T o)
    {
        // A scene object that is already destroyed is not destroyed a second time.
        if (o is SceneObject { IsDestroyed: false } scene) scene.Destroy();
        else (o as IDisposable)?.Dispose();
    }
}

/// <summary>What a component answers to when the object it sits on leaves the pool or comes back,
/// also while it is inactive.</summary>
public interface IPooled
{
    void AcquireFromPool();
    void ReleaseToPool();
}

/// <summary>Screens, rows and effects: cloned once from their template, then used again and again.</summary>
public sealed class GameObjectPoolContainer : PoolContainer<SceneObject>
{
    private SceneObject? _poolRoot;

    /// <summary>Idle objects wait here, also over scene changes.</summary>
    public SceneObject PoolRoot
    {
        get
        {
            // The remembered root may have been destroyed meanwhile; then it is looked up by name,
            // and made anew only if none is found.
            if (_poolRoot.Alive() is { } root) return root;

            var scenes = World.Current.Scenes;
            _poolRoot = scenes.Find("#PoolContainer") ?? scenes.New("#PoolContainer", keep: true);
            return _poolRoot;
        }
    }

    public override SceneObject? Acquire(string groupName)
    {
        if (!ContainsPool(groupName))
        {
            Log.Error("PoolContainer:: NotFound " + groupName);
            return null;
        }
        // Groups are registered under the short name, so the long path has to be converted before
        // the lookup.
        return base.Acquire(ConvertPrefabName(groupName));
    }

    /// <summary>The object comes back inactive, below the given parent.</summary>
    public SceneObject? Acquire(string groupName, SceneObject root)
    {
        var o = Acquire(groupName);
        o?.SetParent(root);
        return o;
    }

    public override void Release(SceneObject? obj)
    {
        // The name is the key back to the group: whoever renames a clone while it is in use cuts
        // it off from its pool. Null or dead objects are passed over silently.
        if (obj.Alive() is { } known) Release(known.Name, known);
    }

    public void RegisterGameObjectPool(string groupName, SceneObject? resObject, int count)
    {
        if (resObject == null)
        {
            Log.Error("Resources not found " + groupName);
            return;
        }
        World.Current.Expect(resObject);   // made ahead, perhaps: now it is about to be shown
        var group = ConvertPrefabName(groupName);
        // The callbacks hold on to the template, since the pool clones it again, one at a time,
        // whenever it runs out.
        Register(group, count, incCnt: 1, Make, Wake, PutAway);

        SceneObject Make()
        {
            var clone = resObject.Clone();
            clone.SetActive(false);
            // Release finds the group by this name, so it must equal the key given to Register.
            clone.Name = group;
            clone.SetParent(PoolRoot, keepPlace: false);
            return clone;
        }

        // Runs inside Acquire, while the object is still inactive and below the pool root; the
        // caller then places and shows it.
        void Wake(SceneObject o)
        {
            foreach (var area in o.GetAll<ScrollArea>()) area.ScrollToStart();   // nobody goes on where the last visit ended
            foreach (var part in o.GetAll<IPooled>()) part.AcquireFromPool();
        }

        // Also runs on each fresh clone, so ReleaseToPool reaches a component before its first
        // AcquireFromPool.
        void PutAway(SceneObject o)
        {
            o.SetActive(false);
            o.SetParent(PoolRoot);
            foreach (var player in o.GetAll<ClipPlayer>()) player.Undo();
            foreach (var part in o.GetAll<IPooled>()) part.ReleaseToPool();
        }
    }

    /// <summary>Loads a template into its group when there is none yet.</summary>
    public async Task ReserveAsync(string groupName, int count = 1)
    {
        if (ContainsPool(groupName)) return;
        var template = await World.Current.Assets.Load<SceneObject>(groupName + ".prefab");
        // Asked again because another call may have registered the group during the load;
        // registering twice would add count clones more.
        if (!ContainsPool(groupName)) RegisterGameObjectPool(groupName, template, count);
    }
}

/// <summary>All pools of the running world, by the kind of object.</summary>
public static class GlobalPoolManager
{
    private sealed class Registry
    {
        public readonly Dictionary<Type, IContainer> Containers = [];
    }

    /// <summary>
    /// Fetched through the current world at each use instead of being kept in a static field, so
    /// the pools go with the world.
    /// </summary>
    private static Dictionary<Type, IContainer> Containers => World.Current.Service<Registry>().Containers;

    public static GameObjectPoolContainer Get => Of<SceneObject, GameObjectPoolContainer>();
    public static SceneObject PoolRoot => Get.PoolRoot;
    public static PoolContainer<T> GetPoolContainer<T>() where T : class => Of<T, PoolContainer<T>>();

    private static TContainer Of<T, TContainer>() where TContainer : class, IContainer, new()
    {
        // The first request for a T settles the container's type. Later ones must ask for that
        // type or a base of it, or the cast fails.
        if (Containers.TryGetValue(typeof(T), out var known)) return (TContainer)known;

        var made = new TContainer();
        Containers[typeof(T)] = made;
        return made;
    }

    public static void Clear<T>(string groupName)
    {
        // Makes no container when the type has none yet, unlike Of.
        if (Containers.TryGetValue(typeof(T), out var container)) container.Clear(groupName);
    }

    public static void AllClear()
    {
        foreach (var container in Containers.Values) container.AllClear();
    }

    public static void AllCompaction()
    {
        foreach (var container in Containers.Values) container.AllCompaction();
    }

    public static string PrintPoolStatistics()
    {
        var all = new StringBuilder();
        foreach (var container in Containers.Values)
        {
            // A fresh builder for each container, because printing clears the one it is given.
            var one = new StringBuilder();
            container.PrintPoolStatistics(one);
            all.Append(one);
        }
        return all.ToString();
    }
}

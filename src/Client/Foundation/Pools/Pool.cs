/*
 * Keeps reusable objects in a single list, where a mere number separates used from free. Acquire
 * wakes the item at that boundary and moves it up by one; Release puts an item to sleep and moves
 * it back behind the boundary. A full pool grows by a fixed step, and shrinking touches only the
 * free end. The callbacks given at construction do the making, waking, sleeping and destroying.
 */
namespace Vantor.Client;

/// <summary>Objects of one kind that are handed out and taken back.
/// The first <see cref="Count"/> are in use, the rest are free.</summary>
public sealed class Pool<T> where T : class
{
    private readonly Func<T?> _ctor;
    private readonly Action<T> _onDestroy, _onAwake, _onSleep;
    private readonly List<T> _poolObjects = [];
    private readonly int _incCount;
    private int _dbgMaxAlloc;

    public Pool(
        int initialCount, int incCount, Func<T?> ctor,
        Action<T>? onDestroy = null, Action<T>? onAwake = null, Action<T>? onSleep = null)
    {
        static void Nothing(T _) { }

        // At least 1, or a full pool could not grow in Acquire.
        _incCount = Math.Max(1, incCount);
        _ctor = ctor;
        _onDestroy = onDestroy ?? Nothing;
        _onAwake = onAwake ?? Nothing;
        _onSleep = onSleep ?? Nothing;
        IncCapacity(initialCount);
    }

    public int Count { get; private set; }
    public int Capacity => _poolObjects.Count;
    public bool IsFull => Count >= Capacity;
    public int DbgIncCnt => _incCount;

    public T? Acquire()
    {
        if (IsFull) IncCapacity(_incCount);
        // Still full after growing: the constructor gave nothing, so there is no item to hand out.
        if (IsFull)
        {
            Log.Error($"Pool:: Acquire pool item is null. {typeof(T).Name} {Count}/{Capacity}");
            return null;
        }
        var item = _poolObjects[Count++];
        _onAwake(item);
        return item;
    }

    public void Release(T? item)
    {
        if (item == null)
        {
            Log.Error($"Pool:: retrun object - {typeof(T).Name} is null!");
            return;
        }
        // A linear search through used and free items alike; the index then tells which of the two
        // it is.
        int at = _poolObjects.IndexOf(item);
        if (at < 0)
        {
            Log.Warning($"Pool:: retrun object - {typeof(T).Name} is not found!");
            return;
        }
        if (at >= Count)
        {
            Log.Error($"Pool:: Already released. {typeof(T).Name}:  Idx:{at}  Cnt:{Count}/{Capacity}  originName:{item}");
            return;
        }

        // Sleeps while it still counts as in use. Then, with Count 3 and the item at 0, Count
        // drops to 2 and slots 0 and 2 change places.
        _onSleep(item);
        (item as SceneObject)?.Get<UIViewController>()?.OnRelease();   // a screen is told that it was given back

        // It changes places with the last one that is still in use.
        Count--;
        (_poolObjects[at], _poolObjects[Count]) = (_poolObjects[Count], _poolObjects[at]);
    }

    public void IncCapacity(int increment)
    {
        for (int i = 0; i < increment; i++)
        {
            if (_ctor() is not { } item)
            {
                Log.Error($"Pool:: Casting error! {typeof(T).Name} {Count}/{Capacity}");
                return;
            }
            _poolObjects.Add(item);
            _dbgMaxAlloc = Math.Max(_dbgMaxAlloc, _poolObjects.Count);
            // New items sleep at once, so the sleep callback runs before the first awake.
            _onSleep(item);
        }
    }

    public void DecCapacity(int decrement)
    {
        // Items in use stay: with Capacity 10, Count 7 and decrement 5 this is max(7, 5) = 7, so
        // three go, not five.
        int first = Math.Max(Count, Capacity - decrement);
        for (int i = first; i < Capacity; i++) _onDestroy(_poolObjects[i]);
        _poolObjects.RemoveRange(first, Capacity - first);
    }

    /// <summary>Destroys all that are free.</summary>
    public void Compaction() => DecCapacity(Capacity);

    public void ClearPool(Action<T>? onClear = null)
    {
        for (int i = 0; i < _poolObjects.Count; i++)
        {
            // Free items sleep already; only those still handed out need it before they are
            // destroyed.
            if (i < Count) _onSleep(_poolObjects[i]);
            _onDestroy(_poolObjects[i]);
            onClear?.Invoke(_poolObjects[i]);
        }
        _poolObjects.Clear();
        Count = 0;
    }

    public override string ToString() => $"Max:{_dbgMaxAlloc} Cur:{Count}/{Capacity}";
}

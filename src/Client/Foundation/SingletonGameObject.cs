namespace Vantor.Client;

/// <summary>A service that needs the frame loop and exists once: found in the loaded scenes or made on first use,
/// then kept over scene changes. "Once" means once for each world, so that every test has services of its own.</summary>
public abstract class SingletonGameObject<T> : Component where T : SingletonGameObject<T>, new()
{
    private sealed class Slot { public T? Instance; }

    public static T Instance
    {
        get
        {
            var world = World.Current;
            var slot = world.Service<Slot>();
            if (slot.Instance.Alive() is { } known) return known;

            slot.Instance = world.Scenes.Find<T>()
                ?? world.Scenes.New(typeof(T).FullName + " (Singleton)", keep: true).Add<T>();
            return slot.Instance;
        }
    }

    /// <summary>The instance when there is one; never makes it.</summary>
    public static T? InstanceOrNone => World.CurrentOrNone?.Service<Slot>().Instance.Alive();
}

/// <summary>A plain object that exists once for each world.</summary>
public abstract class Singleton<T> where T : class, new()
{
    public static T Instance => World.Current.Service<T>();
}

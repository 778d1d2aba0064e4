namespace Vantor.Engine;

/// <summary>A named node of the tree that is drawn, touched and stepped. What it does comes from its components;
/// where it lies comes from its <see cref="Box"/>. Outside a world's tree it sleeps: that is what templates are.</summary>
public sealed class SceneObject
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private bool _active = true;

    public SceneObject(string name = "", SceneObject? parent = null)
    {
        Name = name;
        Box = new Box(this);
        if (parent != null) SetParent(parent);
    }

    public string Name { get; set; }
    public Box Box { get; }
    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => _children;
    public IReadOnlyList<Component> Components => _components;

    // Walked every frame: the lists themselves, since an interface would allocate its enumerator.
    internal List<Component> Parts => _components;
    internal List<SceneObject> Below => _children;

    /// <summary>The world whose tree holds this object, or none for a sleeping one.</summary>
    public World? World { get; private set; }

    /// <summary>True once destroyed.
    /// Held references stay readable; <see cref="Lifetime.Alive{T}"/> turns them into none.</summary>
    public bool IsDestroyed { get; private set; }

    public bool ActiveSelf => _active;
    /// <summary>On itself, in all its ancestors, and part of a world.</summary>
    public bool IsActive { get; private set; }

    public void SetActive(bool on)
    {
        if (_active == on || IsDestroyed) return;
        _active = on;
        RefreshActive();
    }

    /// <summary>Whatever only repeats itself on this object and below stands still: breathing, glowing, dust in the air.
    /// All else goes on.</summary>
    public bool Rests { get; set; }
    internal bool IsAtRest => Rests || Parent is { IsAtRest: true };

    // ---- tree ----

    /// <summary>Moves the object below another one, as its last child.
    /// With <paramref name="keepPlace"/> it stays where it is on the screen.</summary>
    public void SetParent(SceneObject? parent, bool keepPlace = false)
    {
        if (IsDestroyed || parent == Parent) return;
        if (parent?.IsWithin(this) == true)
            throw new InvalidOperationException($"'{Name}' can't become a child of its own descendant '{parent.Name}'");

        var place = keepPlace ? Box.ToWorld : default;
        Parent?._children.Remove(this);
        Parent = parent;
        parent?._children.Add(this);
        Box.PlaceChanged();
        if (keepPlace) Box.PutAt(place);
        SetWorld(parent?.World);
        World?.StructureChanged();
        RefreshActive();
    }

    /// <summary>Whether it is that object or lies below it.</summary>
    public bool IsWithin(SceneObject top)
    {
        for (var at = this; at != null; at = at.Parent)
            if (at == top) return true;
        return false;
    }

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null) return;
            var all = Parent._children;
            all.Remove(this);
            all.Insert(Math.Clamp(value, 0, all.Count), this);
            World?.StructureChanged();
            World?.RequestArrange(Parent);
        }
    }

    public void MoveToLast() => SiblingIndex = int.MaxValue;
    public void MoveToFirst() => SiblingIndex = 0;

    /// <summary>The descendant at a path of names such as "Panel/Row/Icon", inactive ones included.</summary>
    public SceneObject? Find(string path)
    {
        var at = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            if (at.Child(path.AsSpan(part)) is not { } next) return null;
            at = next;
        }
        return at;
    }

    private SceneObject? Child(ReadOnlySpan<char> name)
    {
        foreach (var child in _children)
            if (name.SequenceEqual(child.Name)) return child;
        return null;
    }

    /// <summary>The first object of that name, itself included, in tree order.</summary>
    public SceneObject? FindDeep(string name)
    {
        if (Name == name) return this;
        foreach (var child in _children)
            if (child.FindDeep(name) is { } found) return found;
        return null;
    }

    public IEnumerable<SceneObject> SelfAndDescendants()
    {
        yield return this;
        for (int i = 0; i < _children.Count; i++)
            foreach (var deeper in _children[i].SelfAndDescendants()) yield return deeper;
    }

    /// <summary>"Canvas/Panel/Title": for log lines and for finding things in scripts.</summary>
    public string Path => Parent is { Parent: not null } ? Parent.Path + "/" + Name : Name;

    // ---- components ----

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Component component)
    {
        component.Attach(this);
        _components.Add(component);
        if (IsActive)
        {
            component.Create();
            component.RefreshRunning();
        }
        World?.StructureChanged();
        return component;
    }

    /// <summary>The first component of this class, base class or interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var c in _components)
            if (c is T t) return t;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The nearest one upwards, itself included.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    public T? GetInChildren<T>() where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in _children)
            if (child.GetInChildren<T>() is { } found) return found;
        return null;
    }

    /// <summary>All of them in this subtree, inactive objects included, in tree order.</summary>
    public List<T> GetAll<T>() where T : class
    {
        var found = new List<T>();
        Collect(found);
        return found;
    }

    public void Collect<T>(List<T> into) where T : class
    {
        foreach (var c in _components)
            if (c is T t) into.Add(t);
        foreach (var child in _children) child.Collect(into);
    }

    internal void Remove(Component component)
    {
        _components.Remove(component);
        World?.StructureChanged();
    }

    // ---- life ----

    /// <summary>A sleeping or living copy with everything below it;
    /// references among the copied parts point into the copy.</summary>
    public SceneObject Clone(SceneObject? parent = null) => Cloner.Clone(this, parent);

    public void Destroy()
    {
        if (IsDestroyed) return;
        if (_active) SetActive(false);
        while (_children.Count > 0) _children[^1].Destroy();
        for (int i = _components.Count - 1; i >= 0; i--) _components[i].End();
        IsDestroyed = true;

        var parent = Parent;
        Parent?._children.Remove(this);
        Parent = null;
        World?.StructureChanged();
        if (parent != null) World?.RequestArrange(parent);
        World = null;
    }

    /// <summary>Somebody gave it a size: what stands in it, and the row that it stands in, are arranged anew.</summary>
    internal void SizeWasSet()
    {
        if (World == null) return;
        World.RequestArrange(this);
        if (Parent != null) World.RequestArrange(Parent);
    }

    /// <summary>It has another size than before, also because its parent has.</summary>
    internal void SizeChanged()
    {
        World?.RequestArrange(this);
        foreach (var c in _components) (c as ISizeAware)?.OnSizeChanged();
    }

    internal void BecomeRootOf(World world)
    {
        SetWorld(world);
        RefreshActive();
    }

    private void SetWorld(World? world)
    {
        if (World == world) return;
        World = world;
        for (int i = 0; i < _children.Count; i++) _children[i].SetWorld(world);
    }

    private void RefreshActive()
    {
        bool on = _active && !IsDestroyed && World != null && (Parent == null || Parent.IsActive);
        if (on == IsActive) return;
        IsActive = on;
        World?.StructureChanged();
        if (Parent != null) World?.RequestArrange(Parent);

        // Callbacks may add, remove, or switch the very objects that are walked here.
        foreach (var c in _components.ToArray())
        {
            if (IsActive != on) return;
            if (on) c.Create();
            c.RefreshRunning();
        }
        foreach (var child in _children.ToArray())
        {
            if (IsActive != on) return;
            if (child.Parent == this) child.RefreshActive();
        }
        if (on) return;
        foreach (var c in _components) c.StopRoutines();
    }

    public override string ToString() => Name;
}

/// <summary>A component that is told when its object's size differs from before.</summary>
public interface ISizeAware { void OnSizeChanged(); }

public static class Lifetime
{
    /// <summary>The object, or none when it has been destroyed: for references that outlive what they point to.</summary>
    public static SceneObject? Alive(this SceneObject? o) => o is { IsDestroyed: false } ? o : null;
    public static T? Alive<T>(this T? c) where T : Component => c is { IsDestroyed: false } ? c : null;
}

using System.Numerics;

namespace Vantor.Engine;

/// <summary>The tree flattened into the order in which it is drawn, and, read backwards, touched. It is made anew only when the tree changed.</summary>
internal sealed class DrawList
{
    private sealed class Batch
    {
        public int Layer, Order, Index;
        public readonly List<(Component Part, Step Step)> Entries = [];
    }

    private enum Step { Draw, Before, After }

    private readonly List<Batch> _batches = [];
    private readonly List<Surround> _around = [];
    private int _used;

    public void Rebuild(SceneObject root)
    {
        _used = 0;
        _around.Clear();
        Visit(root, Open(0, 0));
        // Equal layers and orders keep the order of the tree.
        _batches.Sort(0, _used, Comparer<Batch>.Create(static (a, b) =>
            a.Layer != b.Layer ? a.Layer - b.Layer : a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Index - b.Index));
    }

    private Batch Open(int layer, int order)
    {
        if (_used == _batches.Count) _batches.Add(new Batch());
        var batch = _batches[_used];
        (batch.Layer, batch.Order, batch.Index) = (layer, order, _used++);
        batch.Entries.Clear();
        return batch;
    }

    private void Visit(SceneObject o, Batch batch)
    {
        if (!o.IsActive) return;
        int outer = _around.Count;
        bool lifted = false;
        foreach (var c in o.Parts)
            if (c is Canvas { Enabled: true, Override: true } canvas)
            {
                batch = Open(canvas.Layer, canvas.Order);
                foreach (var s in _around) batch.Entries.Add((s, Step.Before));
                lifted = true;
                break;
            }
        foreach (var c in o.Parts)
            if (c is Surround { Enabled: true } s) { _around.Add(s); batch.Entries.Add((s, Step.Before)); }
        foreach (var c in o.Parts)
            if (c is Graphic { Enabled: true }) batch.Entries.Add((c, Step.Draw));
        foreach (var child in o.Below) Visit(child, batch);
        for (int i = _around.Count - 1; i >= (lifted ? 0 : outer); i--) batch.Entries.Add((_around[i], Step.After));
        _around.RemoveRange(outer, _around.Count - outer);
    }

    /// <summary>Has all pictures come from disk beside each other.</summary>
    public void Expect(Painter p)
    {
        for (int b = 0; b < _used; b++)
            foreach (var (part, step) in _batches[b].Entries)
                if (step == Step.Draw) ((Graphic)part).Expect(p);
    }

    public void Draw(Painter p)
    {
        for (int b = 0; b < _used; b++)
            foreach (var (part, step) in _batches[b].Entries)
                switch (step)
                {
                    case Step.Before: ((Surround)part).Before(p); break;
                    case Step.After: ((Surround)part).After(p); break;
                    default:
                        if (p.Alpha <= 0.002f) break;
                        p.Enter(part.Box);
                        ((Graphic)part).Draw(p);
                        break;
                }
    }

    /// <summary>The front-most touch-taking graphic at a point.</summary>
    public Graphic? Hit(Vector2 point)
    {
        for (int b = _used - 1; b >= 0; b--)
        {
            var entries = _batches[b].Entries;
            for (int i = entries.Count - 1; i >= 0; i--)
                if (entries[i] is (Graphic { TakesTouches: true } g, Step.Draw) && g.Hit(point) && Reachable(g.Object, point)) return g;
        }
        return null;
    }

    private static bool Reachable(SceneObject at, Vector2 point)
    {
        for (var o = at; o != null; o = o.Parent)
            foreach (var c in o.Parts)
                if (c is Surround { Enabled: true } s && !s.Passes(point)) return false;
        return true;
    }
}

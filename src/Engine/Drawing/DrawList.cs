using System.Numerics;

namespace Vantor.Engine;

/// <summary>The tree flattened into the order in which it is drawn, and, read backwards, touched.
/// It is made anew only when the tree changed.</summary>
internal sealed class DrawList
{
    private sealed class Batch
    {
        public int Layer, Order, Index;
        public readonly List<(Component Part, Step Step)> Entries = [];
    }

    private enum Step { Draw, Before, After }

    private readonly List<Batch> _batches = [];
    /// <summary>What surrounds the object that is visited, the outermost first.</summary>
    private readonly List<Surround> _around = [];
    private int _used;

    public void Rebuild(SceneObject root)
    {
        _used = 0;
        _around.Clear();
        Visit(root, Open(0, 0));
        _batches.Sort(0, _used, BackToFront);
    }

    // Equal layers and orders keep the order of the tree.
    private static readonly Comparer<Batch> BackToFront = Comparer<Batch>.Create(static (a, b) =>
        (a.Layer, a.Order, a.Index).CompareTo((b.Layer, b.Order, b.Index)));

    private Batch Open(int layer, int order)
    {
        if (_used == _batches.Count) _batches.Add(new Batch());
        var batch = _batches[_used];
        batch.Layer = layer;
        batch.Order = order;
        batch.Index = _used++;
        batch.Entries.Clear();
        return batch;
    }

    private void Visit(SceneObject o, Batch batch)
    {
        if (!o.IsActive) return;
        int outer = _around.Count;
        var canvas = CanvasOf(o);
        if (canvas != null)
        {
            // What lies on a canvas is drawn apart from its parents, so what surrounds them is entered anew.
            batch = Open(canvas.Layer, canvas.Order);
            foreach (var s in _around) batch.Entries.Add((s, Step.Before));
        }

        foreach (var c in o.Parts)
        {
            if (c is not Surround { Enabled: true } s) continue;
            _around.Add(s);
            batch.Entries.Add((s, Step.Before));
        }
        foreach (var c in o.Parts)
            if (c is Graphic { Enabled: true }) batch.Entries.Add((c, Step.Draw));
        foreach (var child in o.Below) Visit(child, batch);

        int first = canvas != null ? 0 : outer;
        for (int i = _around.Count - 1; i >= first; i--) batch.Entries.Add((_around[i], Step.After));
        _around.RemoveRange(outer, _around.Count - outer);
    }

    private static Canvas? CanvasOf(SceneObject o)
    {
        foreach (var c in o.Parts)
            if (c is Canvas { Enabled: true, Override: true } canvas) return canvas;
        return null;
    }

    /// <summary>Has all pictures come from disk beside each other.</summary>
    public void Expect(Painter p)
    {
        for (int b = 0; b < _used; b++)
        {
            foreach (var (part, step) in _batches[b].Entries)
                if (step == Step.Draw) ((Graphic)part).Expect(p);
        }
    }

    public void Draw(Painter p)
    {
        for (int b = 0; b < _used; b++)
        {
            foreach (var (part, step) in _batches[b].Entries)
            {
                if (step == Step.Before) ((Surround)part).Before(p);
                else if (step == Step.After) ((Surround)part).After(p);
                else if (p.Alpha > .002f)
                {
                    p.Enter(part.Box);
                    ((Graphic)part).Draw(p);
                }
            }
        }
    }

    /// <summary>The front-most touch-taking graphic at a point.</summary>
    public Graphic? Hit(Vector2 point)
    {
        for (int b = _used - 1; b >= 0; b--)
        {
            var entries = _batches[b].Entries;
            for (int i = entries.Count - 1; i >= 0; i--)
            {
                if (entries[i] is not (Graphic { TakesTouches: true } graphic, Step.Draw)) continue;
                if (graphic.Hit(point) && Reachable(graphic.Object, point)) return graphic;
            }
        }
        return null;
    }

    private static bool Reachable(SceneObject at, Vector2 point)
    {
        for (var o = at; o != null; o = o.Parent)
        {
            foreach (var c in o.Parts)
                if (c is Surround { Enabled: true } s && !s.Passes(point)) return false;
        }
        return true;
    }
}

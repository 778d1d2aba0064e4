using System.Numerics;

namespace Vantor.Engine;

/// <summary>What a player sees on the screen, and where a finger reaches it.</summary>
public static class Sight
{
    /// <summary>A view is known by its object's name or by the name of a class on it.</summary>
    public static bool HasView(World world, string name) => Names(world).Contains(name);
    public static IEnumerable<string> Names(World world) =>
        Shown(world.Root).SelectMany(o => o.Components.Select(c => c.GetType().Name).Prepend(o.Name));

    public static bool HasText(World world, string text) =>
        Shown(world.Root).Any(o => TextOf(o).Contains(text, StringComparison.Ordinal) && IsOnScreen(o));

    /// <summary>Finds a thing by its name or path, the text on it, or the operation that a tap on it runs,
    /// and a point at which a finger touches it. When there is none, the reason says why.</summary>
    /// <param name="covered">Takes also what lies under something else.</param>
    public static Vector2? Find(World world, string target, out string reason, bool covered = false)
    {
        reason = $"nothing here is called '{target}'";
        var shown = Shown(world.Root).ToArray();
        // What fits best is looked for first.
        Func<SceneObject, bool>[] ways =
        [
            o => IsNamed(o, target),
            o => TextOf(o) == target,
            o => Runs(o, target),
            o => TextOf(o).Contains(target, StringComparison.Ordinal),
        ];
        foreach (var o in ways.SelectMany(fits => shown.Where(fits)))
        {
            if (!IsOnScreen(o))
            {
                reason = $"'{target}' lies outside the screen";
                continue;
            }
            foreach (var fraction in Places)
            {
                var point = o.Box.PointAt(fraction);
                if (covered || Reaches(world, point, o, out reason, target)) return point;
            }
        }
        return null;
    }

    /// <summary>Where one may touch a thing of which a part lies under another one.</summary>
    private static readonly Vector2[] Places = [new(.5f), new(.5f, .2f), new(.5f, .8f), new(.15f, .5f), new(.85f, .5f)];

    /// <summary>All that a finger can tap now: the operation or the path of each thing, and a point on it.</summary>
    public static List<(string Name, Vector2 Point)> Touchable(World world)
    {
        var found = new List<(string, Vector2)>();
        foreach (var o in Shown(world.Root).ToArray())
        {
            var button = o.Get<Button>();
            bool takesClicks = PointerInput.Nearest<IPointerClick>(o) == o && button is not { Interactable: false };
            if (!takesClicks || !IsOnScreen(o)) continue;

            foreach (var fraction in Places)
            {
                var point = o.Box.PointAt(fraction);
                if (TakerAt(world, point) != o) continue;
                found.Add((ViewCall.Name(button?.ClickedInView) ?? o.Path, point));
                break;
            }
        }
        return found;
    }

    private static SceneObject? TakerAt(World world, Vector2 point) =>
        world.Root.Box.Contains(point) ? PointerInput.Nearest<IPointerClick>(world.Hit(point)?.Object) : null;

    private static bool Reaches(World world, Vector2 point, SceneObject o, out string reason, string target)
    {
        var hit = world.Hit(point)?.Object;
        reason = hit == null ? $"'{target}' takes no touches" : $"'{target}' lies under '{hit.Path}'";
        if (hit == null) return false;

        // A text is reached through the button, row or card that it lies on, a button through the picture on it.
        if (hit.IsWithin(o) || o.IsWithin(hit)) return true;
        return Taker(hit) is { } taker && taker == Taker(o);
    }

    private static SceneObject? Taker(SceneObject o) =>
        PointerInput.Nearest<IPointerClick>(o) ?? PointerInput.Nearest<IPointerDown>(o);

    private static bool IsNamed(SceneObject o, string target)
    {
        if (o.Name == target) return true;
        return target.Contains('/') && ("/" + o.Path).EndsWith("/" + target, StringComparison.Ordinal);
    }

    private static string TextOf(SceneObject o)
    {
        if (o.Get<Label>() is { Enabled: true } label) return Markup.Strip(label.Text);
        return o.Get<TextField>() is { Enabled: true, Kind: not TextKind.Password } field ? field.Text : "";
    }

    private static bool Runs(SceneObject o, string target) =>
        o.Components.SelectMany(Listeners).Any(call => IsCalled(call, target));

    private static IEnumerable<Delegate> Listeners(Component c)
    {
        Delegate?[] listeners = c switch
        {
            Toggle toggle => [toggle.ChangedInView, toggle.Changed],
            Button button => [button.ClickedInView, button.Clicked],
            _ => [],
        };
        return listeners.SelectMany(listener => listener?.GetInvocationList() ?? []);
    }

    /// <summary>"EventPopup.OnClickChoice(2)" may be named with or without its class and its arguments.</summary>
    private static bool IsCalled(Delegate call, string target)
    {
        var name = ViewCall.Name(call) ?? $"{call.Method.DeclaringType?.Name}.{call.Method.Name}";
        int arguments = name.IndexOf('(');
        return Ends(name) || arguments > 0 && Ends(name[..arguments]);

        bool Ends(string full) => full == target || full.EndsWith("." + target, StringComparison.Ordinal);
    }

    private static IEnumerable<SceneObject> Shown(SceneObject o)
    {
        if (!o.IsActive || o.Get<Group>() is { Enabled: true, Alpha: < .01f }) yield break;
        yield return o;
        foreach (var child in o.Children)
            foreach (var below in Shown(child)) yield return below;
    }

    private static bool IsOnScreen(SceneObject o)
    {
        var (min, max) = o.Box.Bounds();
        for (var at = o.Parent; at != null; at = at.Parent)
        {
            if (at.Parent != null && at.Get<Clip>() is not { Enabled: true }) continue;
            var (low, high) = at.Box.Bounds();
            bool isBeyond = max.X <= low.X || max.Y <= low.Y || min.X >= high.X || min.Y >= high.Y;
            if (isBeyond) return false;
        }
        return true;
    }
}

using System.Numerics;
using SkiaSharp;

namespace Vantor.Client;

// What a step of a lesson is made of: the dark, the one bright place in it, and the companion who explains.

/// <summary>The dark over the screen. It keeps touches away; its spot stays bright.</summary>
public sealed class TutorialShade : Graphic
{
    private const byte Darkness = 150;

    /// <summary>The bright place lets the finger through: the tap does what the screen does there, and ends the lesson.</summary>
    public bool Opens { get; set; }

    [NotCloned] private TutorialSpot? _spot;
    /// <summary>The bright place; none where a lesson only speaks.</summary>
    public TutorialSpot? Spot => _spot ??= Object.Children
        .Select(child => child.Get<TutorialSpot>())
        .FirstOrDefault(spot => spot != null);

    public TutorialShade() => TakesTouches = true;

    public override bool Hit(Vector2 worldPoint) => base.Hit(worldPoint) && !IsOpenAt(worldPoint);
    public bool IsOpenAt(Vector2 worldPoint) => Opens && Spot is { } spot && spot.Box.Contains(worldPoint);

    protected override void Draw(Painter p)
    {
        var ink = p.Paint(Theme.Of(World).Colors["night"].WithAlpha(Darkness));
        var all = SKRect.Create(Box.Width, Box.Height);
        if (Spot is not { IsInPlace: true } spot)
        {
            p.Canvas.DrawRect(all, ink);
            return;
        }

        var (min, max) = spot.Box.Bounds();
        Vector2 corner = Box.PointAt(new(0, 1));
        var bright = new SKRect(min.X - corner.X, corner.Y - max.Y, max.X - corner.X, corner.Y - min.Y);
        p.Canvas.DrawAround(all, bright, TutorialSpot.Radius, ink);
    }
}

/// <summary>Lies over a thing of the screen behind, wherever that stands, and takes the tap on it.</summary>
public sealed class TutorialSpot : Graphic
{
    public const float Radius = 16;
    private const float Edge = 3;

    /// <summary>The class of a screen, and a thing on it by its name or path: "Lobby_Root/Room_Character".</summary>
    public string On { get; set; } = "";
    /// <summary>Light around the thing: more where it reaches over its own frame, as a sword does.</summary>
    public Vector2 Room { get; set; } = new(8);

    [NotCloned] private SceneObject? _target;
    [NotCloned] private int _frames;

    public TutorialSpot() => TakesTouches = true;

    /// <summary>What comes up together with the lesson stands where it belongs only a frame later.</summary>
    public bool IsInPlace => _frames > 1;

    protected override void OnEnabled() => _frames = 0;

    protected override void OnLateFrame()
    {
        _frames++;
        if (_target.Alive() is not { IsActive: true }) _target = Find();
        if (_target == null)
        {
            // Without its thing a light that is only looked at goes out; one that must be tapped stays.
            if (On.Length > 0 && !TakesTouches) Box.Size = default;
            return;
        }

        var (min, max) = _target.Box.Bounds();
        var (low, high) = Object.Parent!.Box.Bounds();
        // The line of light stays on the screen when the thing lies at its edge.
        min = Vector2.Max(min - Room, low + new Vector2(Edge));
        max = Vector2.Min(max + Room, high - new Vector2(Edge));

        Box.Anchor(new(.5f));
        Box.Size = Vector2.Max(max - min, default);
        Box.WorldPoint = min + Box.Size * Box.Pivot;
    }

    private SceneObject? Find()
    {
        if (On.Split('/', 2) is not [var screen, var path]) return null;
        return UIManager.InstanceOrNone?.FindScreen(screen) is { } view ? FindVisible(view.Object, path) : null;
    }

    private static SceneObject? FindVisible(SceneObject o, string path)
    {
        if (!o.IsActive) return null;
        if (o.Find(path) is { IsActive: true } found) return found;
        return o.Children.Select(child => FindVisible(child, path)).FirstOrDefault(below => below != null);
    }

    /// <summary>A line of light that breathes.</summary>
    protected override void Draw(Painter p)
    {
        if (!IsInPlace) return;

        float breath = .5f + .5f * MathF.Sin((float)World.Clock.Time * 5);
        var ink = p.Paint(Theme.Of(World).Colors["gold"]);
        ink.Style = SKPaintStyle.Stroke;
        ink.StrokeWidth = 3 + 3 * breath;
        p.Canvas.DrawRoundRect(SKRect.Create(Box.Width, Box.Height), Radius, ink);
    }
}

/// <summary>What the hero's companion says. The words stand beside the bright spot, where there is most room.</summary>
public sealed class TutorialSpeech : Component, IPointerClick
{
    private const float Gap = 22;
    /// <summary>How far the companion's head looks over the upper edge.</summary>
    private const float Head = 52;

    public enum Sides { Any, Above, Below, Left, Right }

    /// <summary>Where the words stand, when more than the bright spot must stay in sight.</summary>
    public Sides Side { get; set; }
    /// <summary>How far they step aside there, to the right and up.</summary>
    public Vector2 Aside { get; set; }

    protected override void OnEnabled()
    {
        if (Object.GetInChildren<Puppet>() is { } speaker) speaker.Data = ChapterStageStart.Companion;

        if (Object.Get<Graphic>() is not { } paper || Object.Parent is not { } dark) return;

        // Where a tap on the dark does nothing, one on the words counts as one on the bright place.
        paper.TakesTouches = dark.Get<TutorialShade>() != null && dark.Get<Button>() == null;
        if (dark.Get<TutorialShade>()?.Spot != null) Object.GetOrAdd<Group>().Alpha = 0;
    }

    public void OnPointerClick(PointerEvent e)
    {
        var spot = Object.Parent?.Get<TutorialShade>()?.Spot;
        spot?.Object.Get<Button>()?.OnPointerClick(e);
    }

    protected override void OnLateFrame()
    {
        if (Object.Parent?.Get<TutorialShade>() is not { } shade || shade.Spot is not { } spot) return;
        Object.GetOrAdd<Group>().Alpha = spot.IsInPlace ? 1 : 0;
        var (low, high) = shade.Box.Bounds();
        var (min, max) = spot.Box.Bounds();
        Vector2 half = Box.Size / 2;
        Vector2 middle = (min + max) / 2;

        // Above, below, left, right: the room that stays free when the words stand there, and their middle.
        var sides = ((float Free, Vector2 Place)[])
        [
            (high.Y - max.Y - 2 * half.Y - Head, new(middle.X, max.Y + Gap + half.Y)),
            (min.Y - low.Y - 2 * half.Y - Head, new(middle.X, min.Y - Gap - Head - half.Y)),
            (min.X - low.X - 2 * half.X, new(min.X - Gap - half.X, middle.Y)),
            (high.X - max.X - 2 * half.X, new(max.X + Gap + half.X, middle.Y)),
        ];
        var chosen = Side == Sides.Any ? sides.MaxBy(side => side.Free) : sides[(int)Side - 1];
        var place = chosen.Place + Aside;

        Vector2 lowest = low + half + new Vector2(Gap);
        Vector2 highest = high - half - new Vector2(Gap, Gap + Head);
        Vector2 center = Vector2.Max(lowest, Vector2.Min(highest, place));
        Box.WorldPoint = center + (Box.Pivot - new Vector2(.5f)) * Box.Size;
    }
}

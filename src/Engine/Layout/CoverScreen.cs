using System.Numerics;

namespace Vantor.Engine;

/// <summary>Grows its object until a picture of that size in its middle reaches over the whole screen, however wide or high the window is.</summary>
public sealed class CoverScreen : Component
{
    public Vector2 Picture { get; set; } = new(1680, 960);

    protected override void OnLateFrame()
    {
        var screen = World.Root.Box.Size / Picture;
        var scale = new Vector2(Math.Max(1, Math.Max(screen.X, screen.Y)));
        if (Box.Scale != scale) Box.Scale = scale;
    }
}

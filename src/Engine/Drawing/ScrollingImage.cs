using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>Fills its box with a repeated picture that can be moved along, and shows of it what a second one lets through:
/// water, mist, light that runs over a card.</summary>
public sealed class ScrollingImage : Graphic
{
    [NotCloned] private Pattern? _picture, _maskPicture;

    public Sprite? Sprite
    {
        get;
        set
        {
            field = value;
            _picture = null;
        }
    }

    /// <summary>What it covers is seen.</summary>
    public Sprite? Mask
    {
        get;
        set
        {
            field = value;
            _maskPicture = null;
        }
    }

    /// <summary>How often the picture fits into the box, and by how many pictures it is moved.</summary>
    public Vector2 Tiling { get; set; } = Vector2.One;
    public Vector2 Offset { get; set; }
    public Vector2 MaskTiling { get; set; } = Vector2.One;
    public Vector2 MaskOffset { get; set; }
    public bool Glows { get; set; }

    protected internal override void Draw(Painter p)
    {
        if (Sprite == null) return;
        var area = SKRect.Create(Box.Width, Box.Height);
        var brush = p.Tint(Color, Look);
        if (Mask != null) p.Canvas.SaveLayer(area);
        else if (Glows) brush.BlendMode = SKBlendMode.Plus;
        Fill(p, area, _picture ??= Repeated(Sprite), Sprite, Tiling, Offset, brush);
        if (Mask == null) return;

        brush = p.Paint(SKColors.White);
        brush.BlendMode = SKBlendMode.DstIn;
        Fill(p, area, _maskPicture ??= Repeated(Mask), Mask, MaskTiling, MaskOffset, brush);
        p.Canvas.Restore();
    }

    private static Pattern Repeated(Sprite sprite) => new(sprite, SKShaderTileMode.Repeat);

    // The canvas moves under the picture, so that a running one needs no new shader in each frame.
    private static void Fill(Painter p, SKRect area, Pattern pattern, Sprite sprite, Vector2 tiling, Vector2 offset, Brush brush)
    {
        if (tiling.X == 0 || tiling.Y == 0) return;
        var tile = new Vector2(area.Width, area.Height) / tiling;
        var scale = tile / new Vector2(sprite.Pixels.Width, sprite.Pixels.Height);
        // Whole pictures make no difference, and a large offset would lose its fractions.
        var moved = new Vector2(offset.X - MathF.Floor(offset.X), offset.Y - MathF.Floor(offset.Y)) * tile;
        p.Canvas.Save();
        p.Canvas.Translate(-moved.X, moved.Y);
        p.Canvas.Scale(scale.X, scale.Y);
        brush.Shader = pattern.For(p.Zoom, p);
        area.Offset(moved.X, -moved.Y);
        p.Canvas.DrawRect(new(area.Left / scale.X, area.Top / scale.Y, area.Right / scale.X, area.Bottom / scale.Y), brush);
        p.Canvas.Restore();
    }
}

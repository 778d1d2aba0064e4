using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine;

public enum Mirror { None, Across, Down, Both }

/// <summary>Where a gauge grows to.</summary>
public enum FillWay { Right, Left, Up, Down, Clockwise }

/// <summary>Shows a sprite in its box. A sprite with a border keeps its corners at any size;
/// one that is <see cref="Plain"/> is a rectangle of its colour.</summary>
public class Image : Graphic, IMeasured, IFilled
{
    private Sprite? _sprite;
    private float _fill = 1;
    [NotCloned] private SKPath? _pie;
    [NotCloned] private (float, Vector2) _pieOf;

    public Sprite? Sprite
    {
        get => _sprite;
        set
        {
            if (_sprite == value) return;
            _sprite = value;
            if (HasObject) Arrangement.ContentChanged(Object);
            if (IsRunning) World.Expect(this);
        }
    }

    /// <summary>Without a sprite: fills the box with the colour. Otherwise nothing is seen, so that a picture
    /// that is still loading leaves no white patch.</summary>
    public bool Plain { get; set; }

    public Mirror Mirror { get; set; }
    /// <summary>Keeps the sprite's proportions, as large as the box allows, in its middle.</summary>
    public bool KeepsRatio { get; set; }

    /// <summary>The part that is shown, from 0 to 1. A sprite with a border becomes shorter and keeps its round ends;
    /// others are cut.</summary>
    public float Fill { get => _fill; set => _fill = Math.Clamp(value, 0, 1); }
    public FillWay FillWay { get; set; }

    /// <summary>Makes the box as large as the sprite.</summary>
    public void SetNativeSize()
    {
        if (_sprite != null) Box.Size = _sprite.Size;
    }

    public Vector2 Measure(float widthLimit) => _sprite?.Size ?? Box.Size;

    internal override void Expect(Painter p)
    {
        if (Color.Alpha > 0) _sprite?.Pixels.Expect(p);
    }

    protected internal override void Draw(Painter p)
    {
        if (_fill <= 0 || Color.Alpha == 0) return;
        if (_sprite != null) DrawSprite(p, _sprite);
        else if (Plain)
        {
            var area = SKRect.Create(Box.Width, Box.Height);
            Shorten(ref area);
            p.Canvas.DrawRect(area, p.Paint(Color, Look));
        }
    }

    private void DrawSprite(Painter p, Sprite sprite)
    {
        var canvas = p.Canvas;
        var size = Box.Size;
        var area = SKRect.Create(size.X, size.Y);
        if (KeepsRatio && size is { X: > 0, Y: > 0 })
        {
            float scale = MathF.Min(size.X / sprite.Size.X, size.Y / sprite.Size.Y);
            var fitted = sprite.Size * scale;
            area = SKRect.Create((size.X - fitted.X) / 2, (size.Y - fitted.Y) / 2, fitted.X, fitted.Y);
        }

        bool isCut = _fill < 1 && (!sprite.HasBorder || FillWay == FillWay.Clockwise);
        bool changesCanvas = isCut || Mirror != Mirror.None;
        if (changesCanvas) canvas.Save();
        if (!isCut) Shorten(ref area);
        else if (FillWay == FillWay.Clockwise) canvas.ClipPath(Pie(size));
        else canvas.ClipRect(Shown(area));

        if (Mirror != Mirror.None)
        {
            int across = Mirror is Mirror.Across or Mirror.Both ? -1 : 1;
            int down = Mirror is Mirror.Down or Mirror.Both ? -1 : 1;
            canvas.Scale(across, down, size.X / 2, size.Y / 2);
        }
        DrawSprite(p, area);
        if (changesCanvas) canvas.Restore();
    }

    protected virtual void DrawSprite(Painter p, SKRect area) => _sprite!.Draw(p, area, p.Tint(Color, Look));

    // Ink and shadow reach over the box; only the side up to which the gauge is filled is a cut.
    private SKRect Shown(SKRect area)
    {
        var cut = area;
        Shorten(ref cut);
        const float far = 1000;
        return FillWay switch
        {
            FillWay.Right => new(-far, -far, cut.Right, area.Bottom + far),
            FillWay.Left => new(cut.Left, -far, area.Right + far, area.Bottom + far),
            FillWay.Up => new(-far, cut.Top, area.Right + far, area.Bottom + far),
            _ => new(-far, -far, area.Right + far, cut.Bottom),
        };
    }

    private void Shorten(ref SKRect area)
    {
        if (_fill == 1) return;
        switch (FillWay)
        {
            case FillWay.Right: area.Right = area.Left + area.Width * _fill; break;
            case FillWay.Left: area.Left = area.Right - area.Width * _fill; break;
            case FillWay.Up: area.Top = area.Bottom - area.Height * _fill; break;
            case FillWay.Down: area.Bottom = area.Top + area.Height * _fill; break;
        }
    }

    // A slice of a circle that covers the box, from twelve o'clock.
    private SKPath Pie(Vector2 size)
    {
        if (_pie != null && _pieOf == (_fill, size)) return _pie;
        _pie?.Dispose();
        _pieOf = (_fill, size);
        var middle = size / 2;
        float radius = size.Length();
        var circle = new SKRect(middle.X - radius, middle.Y - radius, middle.X + radius, middle.Y + radius);
        using var builder = new SKPathBuilder();
        builder.MoveTo(middle.X, middle.Y);
        builder.ArcTo(circle, -90, 360 * _fill, forceMoveTo: false);
        builder.Close();
        return _pie = builder.Detach();
    }
}

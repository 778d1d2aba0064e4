using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>A smooth line through points, in short segments that can have colours of their own: a path that lights up piece by piece.
/// Or a row of round stones, one for each segment.</summary>
public sealed class CurvedLine : Graphic
{
    private readonly List<Vector2> _points = [];
    private Vector2[] _line = [];
    private SKColor[] _colors = [];
    private SKPath? _path;
    /// <summary>All segments look alike: one stroke, through which a half transparent line shows no seams.</summary>
    private bool _isPlain;

    public float Width { get; set; } = 8;
    /// <summary>A darker edge around the whole line; 0 for none.</summary>
    public float Outline { get; set; } = 3;
    public SKColor OutlineColor { get; set; } = new(0xff1b1030);
    public bool Stones { get; set; }

    public int Segments => _colors.Length;

    /// <summary>Lays the line through points in this box's space (the pivot at the origin, y up).</summary>
    public void SetPoints(IEnumerable<Vector2> through, int segments = 24)
    {
        _points.Clear();
        _points.AddRange(through);
        if (_points.Count < 2) { _line = []; _colors = []; return; }
        _line = new Vector2[segments + 1];
        for (int i = 0; i <= segments; i++) _line[i] = At((float)i / segments * (_points.Count - 1));
        _colors = new SKColor[segments];
        SetColor(Color);
        using var way = new SKPathBuilder();
        way.AddPoly([.. _line.Select(point => new SKPoint(point.X, -point.Y))], false);
        _path?.Dispose();
        _path = way.Detach();
    }

    public void SetColor(SKColor color) { Color = color; Array.Fill(_colors, color); _isPlain = true; }
    public void SetColor(int segment, SKColor color) { _colors[segment] = color; _isPlain = false; }

    // The curve passes through every point and leaves it in the direction of the next but one.
    private Vector2 At(float t)
    {
        int i = Math.Min((int)t, _points.Count - 2);
        var (a, b, c, d) = (_points[Math.Max(0, i - 1)], _points[i], _points[i + 1], _points[Math.Min(_points.Count - 1, i + 2)]);
        t -= i;
        return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }

    protected internal override void Draw(Painter p)
    {
        if (_colors.Length == 0) return;
        var corner = new Vector2(Box.Pivot.X, 1 - Box.Pivot.Y) * Box.Size;
        SKPoint Place(Vector2 point) => new(corner.X + point.X, corner.Y - point.Y);
        for (int pass = Outline > 0 ? 0 : 1; pass < 2; pass++)
        {
            float width = pass == 0 ? Width + 2 * Outline : Width;
            SKPaint Paint(SKColor color)
            {
                var paint = p.Paint(pass == 0 ? OutlineColor.WithAlpha(color.Alpha) : color, Look);
                paint.StrokeWidth = width;
                paint.StrokeCap = SKStrokeCap.Round;
                return paint;
            }
            if (Stones)
                for (int i = 0; i < _colors.Length; i++) p.Canvas.DrawCircle(Place((_line[i] + _line[i + 1]) / 2), width / 2, Paint(_colors[i]));
            else if (_isPlain)
            {
                var paint = Paint(Color);
                (paint.Style, paint.StrokeJoin) = (SKPaintStyle.Stroke, SKStrokeJoin.Round);
                p.Canvas.Save();
                p.Canvas.Translate(corner.X, corner.Y);
                p.Canvas.DrawPath(_path, paint);
                p.Canvas.Restore();
            }
            else
                for (int i = 0; i < _colors.Length; i++) p.Canvas.DrawLine(Place(_line[i]), Place(_line[i + 1]), Paint(_colors[i]));
        }
    }

    public override bool Hit(Vector2 worldPoint) => false;
}

using System.Numerics;
using SkiaSharp;

namespace Vantor.Client;

/// <summary>The road of a run: one painted piece, laid again and again and bent along the stages.
/// As far as the lamplighter has come it is warm; ahead of him it is cold.</summary>
public sealed class Road : Graphic
{
    /// <summary>How long a straight bit is, and how far the change from warm to cold reaches.</summary>
    private const float Bit = 12, Dusk = 190;

    public Sprite? Piece { get; set; }
    public SKColor Warm { get; set; } = SKColors.White;
    public SKColor Cold { get; set; } = SKColors.Gray;

    /// <summary>Where the warmth ends, in this box's space.</summary>
    public float WarmTo
    {
        get => _warmTo;
        set
        {
            _warmTo = value;
            _mesh?.Dispose();
            _mesh = null;
        }
    }

    /// <summary>The points between the bits, from left to right.</summary>
    [NotCloned] private readonly List<SKPoint> _way = [];
    /// <summary>The corners of all triangles, and where each lies on the painted piece.</summary>
    [NotCloned] private SKPoint[] _corners = [], _onPiece = [];
    [NotCloned] private SKRect _area;
    [NotCloned] private SKVertices? _mesh;
    [NotCloned] private Pattern? _picture;
    private float _warmTo;
    /// <summary>How many pixels of the piece make one unit.</summary>
    private float _fine = 1;

    /// <summary>Lays it through points of this box's space (the pivot at the origin, y up).
    /// The first and the last only give the direction.</summary>
    public void Lay(IReadOnlyList<Vector2> through)
    {
        _way.Clear();
        float walked = 0;   // since the last point
        var last = through[1];
        for (int i = 1; i < through.Count - 2; i++)
        {
            for (float t = 0; t < 1; t += .005f)
            {
                var point = Between(through[i - 1], through[i], through[i + 1], through[i + 2], t);
                walked += Vector2.Distance(last, point);
                last = point;
                if (walked < Bit) continue;

                walked -= Bit;
                _way.Add(new(point.X, -point.Y));
            }
        }
        Bend();
        WarmTo = _warmTo;
    }

    /// <summary>A point of the curve from b to c.
    /// It passes through every point, in the direction from the one before to the one after.</summary>
    private static Vector2 Between(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);

    /// <summary>Finds the corners of all bits, and where each lies on the painted piece.</summary>
    private void Bend()
    {
        if (Piece is not { } piece) return;
        _fine = piece.Pixels.Width / (piece.Size.X + piece.Bleed.Across);
        float top = piece.Bleed.Top * _fine;
        float bottom = top + piece.Size.Y * _fine;
        int bits = (int)(piece.Size.X / Bit);

        List<SKPoint> corners = [], onPiece = [];
        for (int i = 1; i < _way.Count - 2; i++)
        {
            // Two triangles for each bit.
            var from = Across(i, piece.Size.Y / 2);
            var to = Across(i + 1, piece.Size.Y / 2);
            corners.AddRange([from.Up, from.Down, to.Up]);
            corners.AddRange([to.Up, from.Down, to.Down]);

            float left = (piece.Bleed.Left + i % bits * Bit) * _fine;
            float right = left + Bit * _fine;
            onPiece.AddRange([new(left, top), new(left, bottom), new(right, top)]);
            onPiece.AddRange([new(right, top), new(left, bottom), new(right, bottom)]);
        }
        _corners = [.. corners];
        _onPiece = [.. onPiece];
        _area = new(corners.Min(at => at.X), corners.Min(at => at.Y), corners.Max(at => at.X), corners.Max(at => at.Y));

        _picture?.Dispose();
        _picture = new(piece, SKShaderTileMode.Clamp);
    }

    /// <summary>The two edges of the road at one of its points.</summary>
    private (SKPoint Up, SKPoint Down) Across(int i, float half)
    {
        var at = _way[i];
        var along = _way[i + 1] - _way[i - 1];
        var side = new SKPoint(-along.Y / along.Length * half, along.X / along.Length * half);
        return (at - side, at + side);
    }

    /// <summary>The road's colour at a place: warm, cold, or in between.</summary>
    private SKColor Light(float x)
    {
        float ahead = Math.Clamp((x - _warmTo) / Dusk, 0, 1);
        return new(Step(Warm.Red, Cold.Red), Step(Warm.Green, Cold.Green), Step(Warm.Blue, Cold.Blue));

        byte Step(byte warm, byte cold) => (byte)(warm + (cold - warm) * ahead);
    }

    protected override void Draw(Painter p)
    {
        if (_corners.Length == 0) return;
        _mesh ??= SKVertices.CreateCopy(
            SKVertexMode.Triangles, _corners, _onPiece, Array.ConvertAll(_corners, corner => Light(corner.X)));

        var ink = p.Paint(SKColors.White);
        ink.Shader = _picture?.For(p.Zoom / _fine, p);
        p.Canvas.Save();
        p.Canvas.Translate(Box.Pivot.X * Box.Width, (1 - Box.Pivot.Y) * Box.Height);
        p.Canvas.DrawVertices(_mesh, _area, ink);
        p.Canvas.Restore();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _mesh?.Dispose();
        _picture?.Dispose();
    }

    public override bool Hit(Vector2 worldPoint) => false;
}

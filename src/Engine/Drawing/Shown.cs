using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>What a picture shows that is kept from frame to frame: a number for each small square of the screen,
/// made of all strokes that touch it. Where a number stays the same, there is nothing to draw.</summary>
public sealed class Shown
{
    private const int Side = 32;
    /// <summary>Each further part costs as much as so many pixels.</summary>
    private const int PixelsOfAPart = 4_000;

    private readonly Stack<ulong> _outer = [];
    private readonly List<SKRectI> _parts = [];
    private ulong[] _before = [], _now = [];
    private int _columns;
    /// <summary>Whose strokes the numbers are made of.</summary>
    private Strokes? _numbered;

    /// <summary>The parts that were drawn last.</summary>
    public IReadOnlyList<SKRectI> Parts => _parts;

    /// <summary>The parts of the screen that these strokes would change; from now on they count as shown.</summary>
    internal List<SKRectI> Take(Strokes strokes, int width, int height)
    {
        _columns = (width + Side - 1) / Side;
        int rows = (height + Side - 1) / Side;
        // The numbers of another world's strokes mean nothing here.
        bool isNew = _now.Length != _columns * rows || _numbered != strokes;
        _numbered = strokes;
        if (isNew)
        {
            _before = new ulong[_columns * rows];
            _now = new ulong[_columns * rows];
        }
        else (_before, _now) = (_now, _before);

        var screen = new SKRectI(0, 0, width, height);
        Array.Clear(_now);
        NumberSquares(strokes.All, screen);

        _parts.Clear();
        if (isNew) _parts.Add(screen);
        else
        {
            for (int row = 0; row < rows; row++) FindParts(row, screen);
        }
        return _parts;
    }

    /// <summary>Each run of squares that differ is a part.</summary>
    private void FindParts(int row, SKRectI screen)
    {
        int column = 0;
        while (column < _columns)
        {
            int from = column;
            while (column < _columns && Differs(row, column)) column++;
            if (column > from) Join(SKRectI.Intersect(new(from * Side, row * Side, column * Side, (row + 1) * Side), screen));
            column++;
        }
    }

    private bool Differs(int row, int column) => _now[row * _columns + column] != _before[row * _columns + column];

    /// <summary>Two parts become one when that is not much larger.</summary>
    private void Join(SKRectI part)
    {
        for (int i = 0; i < _parts.Count; i++)
        {
            var both = SKRectI.Union(_parts[i], part);
            if (Pixels(both) > Pixels(_parts[i]) + Pixels(part) + PixelsOfAPart) continue;
            part = both;
            _parts.RemoveAt(i);
            i = -1; // the larger one may reach others
        }
        _parts.Add(part);
    }

    private static int Pixels(SKRectI part) => part.Width * part.Height;

    private void NumberSquares(ReadOnlySpan<Strokes.Stroke> strokes, SKRectI screen)
    {
        ulong around = 0; // all clips and layers that the next stroke is drawn through
        _outer.Clear();
        foreach (ref readonly var s in strokes)
        {
            switch (s.Face.Kind)
            {
                case Strokes.Kind.Save:
                    _outer.Push(around);
                    break;
                case Strokes.Kind.Layer:
                    _outer.Push(around);
                    around = Mix(around, s.Face);
                    break;
                case Strokes.Kind.Restore:
                    // Two strokes in one layer look different from the same two in a layer each.
                    if (strokes[s.Partner].Face.Kind == Strokes.Kind.Layer) AddToSquares(s, Mix(around, s.Face), screen);
                    around = _outer.Pop();
                    break;
                case Strokes.Kind.ClipRect or Strokes.Kind.ClipRound or Strokes.Kind.ClipPath:
                    around = Mix(around, s.Face);
                    break;
                default:
                    AddToSquares(s, Mix(around, s.Face), screen);
                    break;
            }
        }
    }

    private void AddToSquares(in Strokes.Stroke s, ulong number, SKRectI screen)
    {
        var reach = SKRectI.Intersect(s.Reach, screen);
        if (reach.IsEmpty) return;
        for (int row = reach.Top / Side; row * Side < reach.Bottom; row++)
        {
            int top = row * Side;
            int bottom = Math.Min(top + Side, screen.Bottom);
            bool coversRow = s.Covers.Top <= top && s.Covers.Bottom >= bottom;
            for (int column = reach.Left / Side; column * Side < reach.Right; column++)
            {
                int left = column * Side;
                int right = Math.Min(left + Side, screen.Right);
                bool covers = coversRow && s.Covers.Left <= left && s.Covers.Right >= right;
                ref ulong square = ref _now[row * _columns + column];
                square = Mix(covers ? 0 : square, number); // what is covered no longer counts
            }
        }
    }

    private static ulong Mix(ulong number, in Strokes.Face face)
    {
        var parts = MemoryMarshal.Cast<Strokes.Face, uint>(new ReadOnlySpan<Strokes.Face>(in face));
        foreach (uint part in parts) number = Mix(number, part);
        return number;
    }

    // Stirs the bits, so that other strokes, or the same in another order, give another number.
    private static ulong Mix(ulong number, ulong part)
    {
        number = (BitOperations.RotateLeft(number, 23) ^ part) * 0x9E3779B97F4A7C15;
        return number ^ (number >> 32);
    }
}

/*
 * Paints the road of a run into one image, which each redraw then shows over a live layer of
 * darkness. Paint must come first: it turns the stops into canvas points, lays a curve through
 * them, and keeps the image, the area it covers and the x of the current stop. Draw(Painter) works
 * from these and shows nothing until they exist. That x divides warm colours from cold in the
 * image and places the darkness too, so a stop that changes is seen after the next Paint.
 */
using System.Numerics;
using SkiaSharp;
using Vantor.Client.Proto;
using static Vantor.Client.Proto.Brush;
using static Vantor.Client.Proto.Palette;

namespace Vantor.Client;

/// <summary>The whole road of a run, painted once: cobbles, a lamp at every stage, and the night that still lies ahead.</summary>
public sealed class RoadArt : Graphic
{
    /// <summary>
    /// At counts y upwards; Paint turns it over for the canvas. Kind is compared as text, so
    /// "Shelter" and "EnemyBoss" must be spelt exactly so, and other kinds get a plain lamp.
    /// </summary>
    public sealed record Halt(Vector2 At, string Kind, bool Lit, bool Current);
    /// <summary>
    /// Scale is image pixels per unit. Above and Below are measured from the mean height of the
    /// stops: 330 + 150 = 480 units, an image 720 pixels high.
    /// </summary>
    private const float Scale = 1.5f, Above = 330, Below = 150;
    private SKImage? _picture;
    private SKRect _area;
    private float _now;

    /// <summary>
    /// Needs at least one stop, in order along the road, since the first and last set the width of
    /// the area.
    /// </summary>
    public void Paint(List<Halt> stops)
    {
        Palette.Use(Theme.Of(World));
        var at = stops.ConvertAll(s => new SKPoint(s.At.X, -s.At.Y));
        // FindIndex gives -1 when no stop is current, and the first stop then stands in for it.
        _now = at[Math.Max(0, stops.FindIndex(s => s.Current))].X;
        float mid = at.Average(p => p.Y);
        _area = new(at[0].X - 700, mid - Above, at[^1].X + 700, mid + Below);
        // The curve runs from the second point to the last but one, 380 before the first stop to
        // 500 after the last. The outermost two points only bend its ends.
        var way = Way([new(at[0].X - 760, at[0].Y + 10), new(at[0].X - 380, at[0].Y + 40), new(at[0].X - 190, at[0].Y - 20), .. at, new(at[^1].X + 200, at[^1].Y - 30), new(at[^1].X + 500, at[^1].Y - 60), new(at[^1].X + 800, at[^1].Y - 60)]);
        using var surface = SKSurface.Create(new SKImageInfo((int)(_area.Width * Scale), (int)(_area.Height * Scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        var c = surface.Canvas;
        c.Clear(SKColors.Transparent);
        // A point is first moved by the corner of the area and then scaled, so one 100 right of
        // the left edge lands on pixel 150.
        c.Scale(Scale); c.Translate(-_area.Left, -_area.Top);
        Draw(c, way, stops, at);
        _picture?.Dispose();
        _picture = surface.Snapshot();
    }

    /// <summary>
    /// Walks a Catmull-Rom curve, which passes through its points, and keeps a point about every 6
    /// units. What is left over is carried on, also into the next span: 5.5 + 1.2 = 6.7 gives a
    /// point and leaves 0.7. A step yields one point at most, so even spacing needs steps shorter
    /// than 6.
    /// </summary>
    private static List<SKPoint> Way(SKPoint[] p)
    {
        var way = new List<SKPoint>();
        float left = 0;
        for (int i = 1; i < p.Length - 2; i++)
        {
            SKPoint last = p[i];
            for (int k = 1; k <= 200; k++)
            {
                float t = k / 200f;
                float F(float a, float b, float c, float d) => .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
                var q = new SKPoint(F(p[i - 1].X, p[i].X, p[i + 1].X, p[i + 2].X), F(p[i - 1].Y, p[i].Y, p[i + 1].Y, p[i + 2].Y));
                left += SKPoint.Distance(last, q);
                last = q;
                if (left >= 6) { left -= 6; way.Add(q); }
            }
        }
        return way;
    }

    /// <summary>
    /// Reads _now, so Paint must set it before drawing. The change takes 190 units, and the cobbles
    /// repeat the same sum to match.
    /// </summary>
    private SKShader Across(SKColor behind, SKColor ahead) => SKShader.CreateLinearGradient(new(_now + 20, 0), new(_now + 210, 0), [behind, ahead], null, SKShaderTileMode.Clamp);

    private void Draw(SKCanvas c, List<SKPoint> way, List<Halt> stops, List<SKPoint> at)
    {
        using var line = Built(b => { b.MoveTo(way[0]); foreach (var q in way) b.LineTo(q); });
        void Stroke(float width, SKColor behind, SKColor ahead, float dy = 0, float blur = 0)
        {
            using var pen = Line(White, width); pen.Shader = Across(behind, ahead);
            if (blur > 0) pen.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            c.Save(); c.Translate(0, dy); c.DrawPath(line, pen); c.Restore();
        }
        // Each stroke is narrower than the one before and leaves the edge of that one showing, so
        // their order matters.
        Stroke(92, Night.Fade(.45f), Night.Fade(.35f), 8, 9);
        Stroke(78, Rgb(0x3A2440), Rgb(0x1E2356), 5);           // the bank
        Stroke(70, Rgb(0xB98458), Rgb(0x4A5796), 0);            // the ground between the stones
        Stroke(44, Rgb(0xD9A871), Rgb(0x5B69AA), -2, 7);

        // Cobbles in rows across the road, at even distances.
        var r = new Random(7);
        // Rows lie 3 points, some 18 units, apart. The bounds leave a neighbour on both sides,
        // from which the direction of the road is taken.
        for (int i = 2; i < way.Count - 2; i += 3)
        {
            var q = way[i]; var d = way[i + 1] - way[i - 1]; float n = d.Length; SKPoint across = new(-d.Y / n, d.X / n);
            // Rows of four and three take turns, so that stones face gaps: i = 2 gives row 0 and
            // four stones, i = 5 gives row 1 and three.
            bool odd = i / 3 % 2 == 0;
            // 0 is warm, 1 is cold: a stone 115 beyond the current stop gets (115 - 20) / 190 =
            // 0.5.
            float ahead = Math.Clamp((q.X - _now - 20) / 190, 0, 1);
            foreach (float o in odd ? new[] { -27f, -9, 9, 27 } : new[] { -18f, 0, 18 })
            {
                // The fixed seed repeats the same scatter for the same road. One more draw from r
                // here would shift the stones and tufts that follow.
                float x = q.X + across.X * o + r.NextSingle() * 3 - 1.5f, y = q.Y + across.Y * o * .96f + r.NextSingle() * 2 - 1, w = 7.6f + r.NextSingle() * 1.8f;
                var stone = Rgb(0xF0C78E).Mix(Rgb(0x7886C8), ahead).Mix(Rgb(0xC98F62).Mix(Rgb(0x5563A4), ahead), r.NextSingle() * .8f);
                c.Put(Oval(x, y + 1.8f, w, 5.6f), Flat(Rgb(0x5A3240).Mix(Rgb(0x232A62), ahead).Fade(.75f)));
                c.Put(Oval(x, y, w, 5.2f), Flat(stone));
                c.Put(Oval(x - 1.5f, y - 1.6f, w * .55f, 1.6f), Flat(Rgb(0xFFF0CC).Mix(Rgb(0xC4CEFF), ahead).Fade(.5f)));
            }
        }
        // Tufts at the edges
        for (int i = 0; i < way.Count; i += 7)
        {
            var q = way[i]; float s = 8 + r.NextSingle() * 8, y = q.Y + (r.Next(2) == 0 ? -37 : 42) + r.NextSingle() * 5;
            c.Put(Form("M-6 0Q-5-7-9-12Q-3-8-1-1Q0-10 2-15Q4-8 3-1Q6-8 11-10Q7-5 6 0Z").Moved(q.X + r.NextSingle() * 18, y, s / 12), Flat(Rgb(0x2B2350).Mix(Rgb(0x1A1F4C), .5f)));
        }

        // The light goes down in a loop of its own, so that no pool covers a lamp or tent of a
        // neighbouring stop.
        for (int i = 0; i < stops.Count; i++)
        {
            var (p, lit) = (at[i], stops[i].Lit);
            if (lit) c.At(p.X - 20, p.Y + 2, () => { c.Scale(1, .42f); var light = Radial(0, 0, 150, Rgb(0xFFC46A).Fade(.62f), Rgb(0xFFA64A).Fade(.2f), Rgb(0xFF9A3A).Fade(0)); c.Put(Oval(0, 0, 150, 150), light); });
        }
        for (int i = 0; i < stops.Count; i++)
        {
            var (p, stop) = (at[i], stops[i]);
            // The camp comes before the lamp, which may overlap it.
            if (stop.Kind == "Shelter") Camp(c, p.X + 78, p.Y - 40);
            Lamp(c, p.X - (stop.Kind == "EnemyBoss" ? 118 : 62), p.Y - 34, stop.Lit);
        }
    }

    private static void Lamp(SKCanvas c, float x, float y, bool lit)
    {
        var iron = lit ? Rgb(0x5A4A86) : Rgb(0x39397A);
        c.Put(Oval(x, y + 2, 15, 4), Blur(Night.Fade(.7f), 3));
        if (lit) { c.Glow(x + 17, y - 84, 118, Rgb(0xFFB04A), .75f); c.Glow(x + 17, y - 84, 46, Rgb(0xFFE9A8), .8f); }
        c.Solid(Box(x - 9, y - 9, 18, 9, 3), iron, 2.6f);
        c.Solid(Box(x - 3.4f, y - 116, 6.8f, 110, 3), iron, 2.6f);
        // The same path twice, wide in ink and then narrow in iron, leaves an outline of about 2.5
        // on either side.
        c.Put(Form("M0-112Q4-124 17-122V-112").Moved(x, y), Line(Ink, 8.5f)); c.Put(Form("M0-112Q4-124 17-122V-112").Moved(x, y), Line(iron.Mix(WarmLight, .2f), 3.6f));
        c.Solid(Form("M-9-96H9L12-72H-12Z").Moved(x + 17, y), lit ? Rgb(0xFFD65C) : Rgb(0x4C56A0), 2.6f);
        if (lit) c.Put(Oval(x + 17, y - 83, 5, 8), Blur(White, 2));
        c.Solid(Form("M-13-95L0-107L13-95Z").Moved(x + 17, y), lit ? Gold : iron, 2.4f); c.Solid(Box(x + 3, y - 73, 28, 6, 2.5f), lit ? Gold : iron, 2.4f);
    }

    /// <summary>
    /// Inside, sizes are 2.5 times those on the road. The fire at -190 comes to -76, and as the
    /// camp stands 78 right of its stop, the fire burns 2 right of it.
    /// </summary>
    private static void Camp(SKCanvas c, float x, float y) => c.At(x, y, () =>
    {
        c.Put(Oval(0, 2, 190, 16), Blur(Night.Fade(.7f), 6));
        c.Solid(Form("M-30-210L150 0H-170Z"), Rgb(0x2E8A8C), 8); c.Solid(Form("M-30-210L150 0H40Z"), Rgb(0x1F6A72), 6); c.Solid(Form("M-30-210L34 0H-96Z"), Rgb(0x3A2148), 5.5f);
        c.Put(Form("M-30-204L30-4H-92Z"), Radial(-30, -40, 130, Rgb(0xFFC26A).Fade(.9f), Rgb(0xFFC26A).Fade(0))); c.Solid(Form("M-30-210L-12-150L34 0C14-40-20-110-30-210Z"), Rgb(0x3FA6A4), 5);
        c.Glow(-190, -40, 170, Rgb(0xFF9A3A), .9f);
        c.At(-190, 6, () =>
        {
            foreach (var log in new[] { "M-50 0L44-18", "M50 0L-44-18" }) c.Solid(Limb(log, 18), Rgb(0x8A5230), 5);
            c.Solid(Form("M0-110C12-86 42-70 40-36C36-12 20-4 0-4C-20-4-38-14-40-38C-40-58-28-66-24-84C-16-76-14-70-10-62C-8-80-8-96 0-110Z"), Rgb(0xFF8A2B), 6);
            c.Put(Form("M2-76C10-60 24-50 20-28C18-14 10-8 0-8C-12-8-20-16-20-30C-20-42-12-48-10-60C0-52 0-66 2-76Z"), Blur(Rgb(0xFFF2A8), 3));
        });
    }, scale: .4f);

    protected override void Draw(Painter p)
    {
        if (_picture == null) return;
        // Moves the origin to the pivot, whose y counts from below, so that the coordinates kept
        // by Paint hold here.
        var corner = new Vector2(Box.Pivot.X, 1 - Box.Pivot.Y) * Box.Size;
        p.Canvas.Save();
        p.Canvas.Translate(corner.X, corner.Y);
        var paint = p.Paint(SKColors.White);
        using var ahead = SKShader.CreateLinearGradient(new(_now + 120, 0), new(_now + 900, 0), [Night.Fade(0), Night.Fade(.5f * p.Alpha)], null, SKShaderTileMode.Clamp);
        // Area top + 330 is the mean height of the stops, because Above is 330. The darkness is
        // full from there down and thins to a tenth 200 higher; a change of Above must be followed
        // here.
        using var low = SKShader.CreateLinearGradient(new(0, _area.Top + 130), new(0, _area.Top + 330), [White.Fade(.1f), White], null, SKShaderTileMode.Clamp);
        // SrcIn multiplies the darkness by the opacity of the first shader.
        using var night = SKShader.CreateCompose(low, ahead, SKBlendMode.SrcIn);
        paint.Shader = night;
        // Laid under the road, whose image is transparent around it. The left edge can't be seen,
        // as the darkness starts from nothing at 120.
        p.Canvas.DrawRect(new SKRect(_now + 100, -500, _now + 6000, 500), paint);
        p.Picture(_picture, new SKRect(0, 0, _picture.Width, _picture.Height), _area, p.Paint(SKColors.White));
        p.Canvas.Restore();
    }

    public override bool Hit(Vector2 worldPoint) => false;
}

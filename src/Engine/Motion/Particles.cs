using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>Many small pictures that fly for a while: sparks, a burst of coins, a trail.
/// Systems on objects below it play along.</summary>
public sealed class Particles : Graphic
{
    private struct Grain
    {
        public Vector2 Place, Speed;
        public float Age, Life, Angle, Spin, Size;
        public SKColor Color;
    }

    // ---- what a view sets ----

    /// <summary>The picture of a grain; without one it is a soft round spot.</summary>
    public Sprite? Sprite { get; set; }
    /// <summary>Grains at once when it starts, and grains a second while it runs.</summary>
    public int Burst { get; set; } = 12;
    public float Rate { get; set; }
    public float Duration { get; set; } = .3f;

    public float StartLifetime { get; set; } = .6f;
    public bool Loops { get; set; }
    public float Speed { get; set; } = 200;
    /// <summary>The middle of the directions, in degrees, and how far they spread.</summary>
    public float Direction { get; set; } = 90;
    public float Spread { get; set; } = 360;
    public float Gravity { get; set; }
    public float GrainSize { get; set; } = 16;
    public float EndSize { get; set; } = .2f;
    public float Spin { get; set; }
    /// <summary>Grains begin anywhere in this area around the pivot.</summary>
    public Vector2 Area { get; set; }
    public List<SKColor> Colors { get; set; } = [SKColors.White];
    /// <summary>Grains stay where they were born on the screen while the object moves on: a trail.</summary>
    public bool Trail { get; set; }
    public bool Glows { get; set; }
    public bool PlaysByItself { get; set; } = true;

    [NotCloned] private Grain[]? _grains;
    [NotCloned] private int _count;
    [NotCloned] private float _time;
    /// <summary>Grains that wait to be born; a fraction waits for the next frame.</summary>
    [NotCloned] private float _due;
    [NotCloned] private bool _playing;
    // Looks differ from run to run, outcomes never do: this is the one place where chance needs no seed.
    [NotCloned] private Random? _chance;

    protected override void OnEnabled()
    {
        if (PlaysByItself) Play();
    }

    protected override void OnDisabled()
    {
        _playing = false;
        _count = 0;
    }

    public void Play(bool withChildren = true)
    {
        _playing = true;
        _time = 0;
        _due = Burst;
        _count = 0;
        if (!withChildren) return;
        foreach (var p in Object.GetAll<Particles>())
            if (p != this) p.Play(withChildren: false);
    }

    public bool IsAlive(bool withChildren = true)
    {
        if (_playing || _count > 0) return true;
        return withChildren && Object.GetAll<Particles>().Exists(p => p != this && p.IsAlive(withChildren: false));
    }

    protected override void OnMotion()
    {
        if (_playing && Loops && Object.IsAtRest) return;
        float delta = World.Clock.Delta;
        if (_playing) Emit(delta);
        Fly(delta);
    }

    private void Emit(float delta)
    {
        _time += delta;
        _due += Rate * delta;
        while (_due >= 1)
        {
            EmitOne();
            _due--;
        }

        if (_time < Duration) return;
        if (!Loops)
        {
            _playing = false;
            return;
        }
        _time = 0;
        _due += Burst;
    }

    private void Fly(float delta)
    {
        for (int i = 0; i < _count; i++)
        {
            ref var g = ref _grains![i];
            g.Age += delta;
            if (g.Age >= g.Life)
            {
                // The last one takes its place, and its turn.
                _count--;
                _grains[i] = _grains[_count];
                i--;
                continue;
            }
            g.Speed.Y -= Gravity * delta;
            g.Place += g.Speed * delta;
            g.Angle += g.Spin * delta;
        }
    }

    private void EmitOne()
    {
        _grains ??= new Grain[Math.Max(16, Burst + (int)(Rate * StartLifetime * 1.3f))];
        if (_count == _grains.Length) Array.Resize(ref _grains, _count * 2);
        var r = _chance ??= new Random();
        float degrees = Direction + (r.NextSingle() - .5f) * Spread;
        var (sin, cos) = MathF.SinCos(degrees * (MathF.PI / 180));
        var place = new Vector2(r.NextSingle() - .5f, r.NextSingle() - .5f) * Area;
        _grains[_count++] = new()
        {
            Place = Trail ? Vector2.Transform(place, Box.ToWorld) : place,
            Speed = new Vector2(cos, sin) * About(Speed),
            Life = About(StartLifetime),
            Angle = r.NextSingle() * 360,
            Spin = Spin * (r.NextSingle() * 2 - 1),
            Size = About(GrainSize),
            Color = Colors[r.Next(Colors.Count)],
        };

        float About(float usual) => usual * (.7f + r.NextSingle() * .6f);
    }

    public override bool Hit(Vector2 worldPoint) => false;

    protected internal override void Draw(Painter p)
    {
        if (_count == 0) return;
        var pivot = new Vector2(Box.Width * Box.Pivot.X, Box.Height * (1 - Box.Pivot.Y));
        Matrix3x2 back = default;
        if (Trail && !Matrix3x2.Invert(Box.ToWorld, out back)) return;

        for (int i = 0; i < _count; i++)
        {
            ref var g = ref _grains![i];
            var at = Trail ? Vector2.Transform(g.Place, back) : g.Place;
            p.Canvas.Save();
            p.Canvas.Translate(pivot.X + at.X, pivot.Y - at.Y);
            Draw(p, g);
            p.Canvas.Restore();
        }
    }

    private void Draw(Painter p, in Grain g)
    {
        float t = g.Age / g.Life;
        float size = g.Size * (1 + (EndSize - 1) * t);
        float fade = t < .7f ? 1 : (1 - t) / .3f;
        var color = g.Color.WithAlpha((byte)(g.Color.Alpha * fade * Alpha));
        var blend = Glows ? SKBlendMode.Plus : SKBlendMode.SrcOver;

        if (Sprite == null)
        {
            var halo = color.WithAlpha((byte)(color.Alpha * .35f));
            p.Canvas.DrawCircle(0, 0, size * .5f, p.Paint(halo) with { BlendMode = blend });
            p.Canvas.DrawCircle(0, 0, size * .26f, p.Paint(color) with { BlendMode = blend });
        }
        else
        {
            p.Canvas.RotateDegrees(g.Angle);
            p.Picture(Sprite, SKRect.Create(-size / 2, -size / 2, size, size), p.Tint(color) with { BlendMode = blend });
        }
    }
}

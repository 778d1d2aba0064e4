using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>A cut-out figure: bones with parents, pictures on them in drawing order, and named clips that move the bones.</summary>
public sealed class PuppetData
{
    public sealed record Bone(string Name, int Parent, Vector2 Place, float Turn, Vector2 Scale);
    public sealed record Part(int Bone, Sprite Sprite, Vector2 Place, float Turn, Vector2 Scale);
    public sealed record Track(int Bone, MotionTarget Target, Curve Curve);
    public sealed record Clip(string Name, float Length, bool Loops, List<Track> Tracks, List<(float At, string Name)> Events);

    public required string Name { get; init; }
    public required List<Bone> Bones { get; init; }
    public required Part[] Parts { get; init; }
    public required IReadOnlyDictionary<string, Clip> Clips { get; init; }
    /// <summary>How high the figure stands, in canvas units: where a bar or a bubble goes.</summary>
    public float Height { get; init; }

    /// <summary>Reads the form that docs/content.md describes. Sprites come from the atlas that the file names.</summary>
    public static PuppetData Read(string name, JsonElement json, Func<string, Atlas?> atlases)
    {
        var atlas = atlases(json.GetProperty("atlas").GetString()!) ?? throw new InvalidDataException($"no atlas '{json.GetProperty("atlas")}'");
        var bones = new List<Bone>();
        int Named(JsonElement of, string key)
        {
            var wanted = of.GetProperty(key).GetString();
            int at = bones.FindIndex(b => b.Name == wanted);
            return at >= 0 ? at : throw new InvalidDataException($"no bone '{wanted}' so far");
        }
        foreach (var b in json.GetProperty("bones").EnumerateArray())
            bones.Add(new(b.GetProperty("name").GetString()!, b.TryGetProperty("parent", out _) ? Named(b, "parent") : -1, Place(b), Number(b, "turn", 0), Scale(b)));
        var parts = json.GetProperty("parts").EnumerateArray().Select(p =>
        {
            var sprite = p.GetProperty("sprite").GetString()!;
            return new Part(Named(p, "bone"), atlas[sprite] ?? throw new InvalidDataException($"no sprite '{sprite}' in '{atlas.Name}'"), Place(p), Number(p, "turn", 0), Scale(p));
        }).ToArray();
        var clips = new Dictionary<string, Clip>();
        foreach (var c in json.GetProperty("clips").EnumerateObject())
        {
            var tracks = new List<Track>();
            foreach (var t in c.Value.TryGetProperty("tracks", out var all) ? all.EnumerateArray() : default)
                foreach (var (key, target) in Targets)
                    if (t.TryGetProperty(key, out var curve)) tracks.Add(new(Named(t, "bone"), target, Curve.Parse(curve.GetString()!)));
            var events = new List<(float, string)>();
            foreach (var e in c.Value.TryGetProperty("events", out var told) ? told.EnumerateArray() : default) events.Add((Number(e, "at", 0), e.GetProperty("name").GetString()!));
            clips[c.Name] = new(c.Name, Number(c.Value, "length", tracks.Count > 0 ? tracks.Max(t => t.Curve.Length) : 0),
                c.Value.TryGetProperty("loop", out var loop) && loop.GetBoolean(), tracks, events);
        }
        return new() { Name = name, Bones = bones, Parts = parts, Clips = clips, Height = Number(json, "height", 0) };
    }

    private static readonly (string, MotionTarget)[] Targets = [("turn", MotionTarget.Turn), ("move", MotionTarget.Move), ("scale", MotionTarget.Scale), ("alpha", MotionTarget.Alpha)];

    private static float Number(JsonElement e, string key, float initial) => e.TryGetProperty(key, out var n) ? n.GetSingle() : initial;
    private static Vector2 Place(JsonElement e) => new(Number(e, "x", 0), Number(e, "y", 0));
    private static Vector2 Scale(JsonElement e) => new(Number(e, "scaleX", Number(e, "scale", 1)), Number(e, "scaleY", Number(e, "scale", 1)));
}

/// <summary>Shows a cut-out figure with its feet on the middle of the box's lower edge, and plays its clips one after the other, blending from each to the next.</summary>
public sealed class Puppet : Graphic
{
    private const float BlendSeconds = .12f;

    [NotCloned] private readonly Queue<(string Clip, bool Loops)> _next = [];
    [NotCloned] private (Vector2 Move, float Turn, Vector2 Scale, float Alpha)[] _pose = [], _from = [];
    [NotCloned] private Matrix3x2[] _bones = [];
    [NotCloned] private PuppetData.Clip? _clip;
    [NotCloned] private bool _loops;
    [NotCloned] private float _time, _blend = 1;
    private PuppetData? _data;
    private string? _first;

    public PuppetData? Data
    {
        get => _data;
        set
        {
            (_data, _pose, _clip) = (value, [], null);
            if (!IsRunning) return;
            World.Expect(this);
            if (_first != null) Set(_first, true);
        }
    }

    /// <summary>Played whenever the figure appears.</summary>
    public string? First { get => _first; set { _first = value; if (_clip == null && value != null && Has(value)) Set(value, true); } }
    public bool Mirrored { get; set; }
    public float TimeScale { get; set; } = 1;

    public string? Playing => _clip?.Name;
    public bool Has(string clip) => _data?.Clips.ContainsKey(clip) == true;
    public float Duration(string clip) => _data?.Clips.GetValueOrDefault(clip)?.Length ?? 0;

    /// <summary>A clip's event was reached, or a clip that does not loop is over.</summary>
    public event Action<string>? EventReached, Ended;

    /// <summary>Plays a clip now; what was waiting is forgotten. A missing clip is logged and the figure keeps still.</summary>
    public bool Set(string clip, bool loop = false)
    {
        _next.Clear();
        if (Has(clip)) { Begin(clip, loop); return true; }
        Log.Warning($"puppet '{_data?.Name}' has no clip '{clip}'");
        return false;
    }

    /// <summary>Plays a clip after those that were asked for before.</summary>
    public void Add(string clip, bool loop = false)
    {
        if (!Has(clip)) Log.Warning($"puppet '{_data?.Name}' has no clip '{clip}'");
        else if (_clip == null) Begin(clip, loop);
        else _next.Enqueue((clip, loop));
    }

    private void Begin(string clip, bool loop)
    {
        Fit();
        if (_clip != null) { _pose.CopyTo(_from, 0); _blend = 0; }
        _clip = _data!.Clips[clip];
        (_loops, _time) = (loop, 0);
        Pose();
    }

    protected override void OnEnabled() { if (_first != null && _clip == null && Has(_first)) Set(_first, true); }

    protected override void OnMotion()
    {
        if (_clip == null) return;
        bool rests = _loops && _next.Count == 0 && Object.IsAtRest;
        if (rests && _time == 0 && _blend >= 1) return;
        float delta = World.Clock.Delta * TimeScale, before = _time;
        _time += delta;
        _blend = MathF.Min(1, _blend + delta / BlendSeconds);
        foreach (var (at, name) in _clip.Events) if (at >= before && at < _time) EventReached?.Invoke(name);
        if (_time >= _clip.Length)
        {
            if (_loops && _next.Count == 0) _time = rests || _clip.Length <= 0 ? 0 : _time % _clip.Length; // it rests as it stands between two rounds, not with its eyes closed
            else if (_next.TryDequeue(out var next)) { var ended = _clip.Name; Begin(next.Clip, next.Loops); Ended?.Invoke(ended); }
            else if (before < _clip.Length) Ended?.Invoke(_clip.Name);
        }
        Pose();
    }

    private void Fit()
    {
        if (_pose.Length == _data!.Bones.Count) return;
        _pose = new (Vector2, float, Vector2, float)[_data.Bones.Count];
        _from = new (Vector2, float, Vector2, float)[_pose.Length];
        _bones = new Matrix3x2[_pose.Length];
        Array.Fill(_pose, (Vector2.Zero, 0, Vector2.One, 1));
    }

    private void Pose()
    {
        Array.Fill(_pose, (Vector2.Zero, 0, Vector2.One, 1));
        foreach (var t in _clip!.Tracks)
        {
            var v = t.Curve.At(_time);
            ref var bone = ref _pose[t.Bone];
            switch (t.Target)
            {
                case MotionTarget.Turn: bone.Turn = v.X; break;
                case MotionTarget.Move: bone.Move = new(v.X, v.Y); break;
                case MotionTarget.Scale: bone.Scale = new(v.X, v.Y); break;
                case MotionTarget.Alpha: bone.Alpha = v.X; break;
            }
        }
        if (_blend >= 1) return;
        for (int i = 0; i < _pose.Length; i++)
        {
            var (a, b, t) = (_from[i], _pose[i], _blend);
            _pose[i] = (Vector2.Lerp(a.Move, b.Move, t), a.Turn + (b.Turn - a.Turn) * t, Vector2.Lerp(a.Scale, b.Scale, t), a.Alpha + (b.Alpha - a.Alpha) * t);
        }
    }

    private void Place()
    {
        for (int i = 0; i < _bones.Length; i++)
        {
            var bone = _data!.Bones[i]; var pose = _pose[i];
            var m = Matrix3x2.CreateScale(bone.Scale * pose.Scale) * Matrix3x2.CreateRotation((bone.Turn + pose.Turn) * (MathF.PI / 180));
            m.Translation = bone.Place + pose.Move;
            _bones[i] = bone.Parent < 0 ? m : m * _bones[bone.Parent];
        }
    }

    internal override void Expect(Painter p)
    {
        foreach (var part in _data?.Parts ?? []) part.Sprite.Pixels.Expect(p);
    }

    protected internal override void Draw(Painter p)
    {
        if (_data == null) return;
        Fit(); Place();
        p.Canvas.Translate(Box.Width / 2, Box.Height);
        if (Mirrored) p.Canvas.Scale(-1, 1);
        foreach (var part in _data.Parts)
        {
            float alpha = 1;
            for (int b = part.Bone; b >= 0; b = _data.Bones[b].Parent) alpha *= _pose[b].Alpha;
            if (alpha <= 0) continue;
            var m = Matrix3x2.CreateScale(part.Scale) * Matrix3x2.CreateRotation(part.Turn * (MathF.PI / 180));
            m.Translation = part.Place;
            m *= _bones[part.Bone];
            p.Canvas.Save();
            p.Canvas.Concat(new(m.M11, -m.M12, -m.M21, m.M22, m.M31, -m.M32));
            var size = part.Sprite.Size;
            p.Picture(part.Sprite, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y), p.Tint(Color.WithAlpha((byte)(Color.Alpha * alpha)), Look));
            p.Canvas.Restore();
        }
    }
}

/*
 * Loads jointed figures from JSON and animates and draws them. PuppetData.Read replaces bone names
 * with indexes and puts parents before their children, an order that drawing depends on. In
 * Puppet, Set, Add and First lead to Begin, which starts a clip; OnMotion then moves the time on
 * and works out the pose of each bone. Draw turns these poses into matrices, from parent to child,
 * and paints the parts with them. Fit keeps the arrays for bones as long as the figure's list of
 * bones.
 */
using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>A cut-out figure: bones with parents, pictures on them in drawing order,
/// and named clips that move the bones.</summary>
public sealed class PuppetData
{
    /// <summary>
    /// Parent is an index into Bones, lower than the bone's own, or -1 for a bone without one.
    /// Place, Turn (in degrees) and Scale are relative to the parent.
    /// </summary>
    public sealed record Bone(string Name, int Parent, Vector2 Place, float Turn, Vector2 Scale);
    public sealed record Part(int Bone, Sprite Sprite, Vector2 Place, float Turn, Vector2 Scale);
    public sealed record Track(int Bone, MotionTarget Target, Curve Curve);
    public sealed record Clip(string Name, float Length, bool Loops, List<Track> Tracks);

    public required string Name { get; init; }
    public required List<Bone> Bones { get; init; }
    public required Part[] Parts { get; init; }
    public required IReadOnlyDictionary<string, Clip> Clips { get; init; }
    /// <summary>How high the figure stands, in canvas units: where a bar or a bubble goes.</summary>
    public float Height { get; init; }

    /// <summary>Reads the form that docs/content.md describes. Sprites come from the atlas that the file names.</summary>
    public static PuppetData Read(string name, JsonElement json, Func<string, Atlas?> atlases)
    {
        var atlasName = json.GetProperty("atlas").GetString()!;
        var atlas = atlases(atlasName) ?? throw new InvalidDataException($"no atlas '{atlasName}'");

        var bones = new List<Bone>();
        foreach (var b in json.GetProperty("bones").EnumerateArray())
        {
            // Only the bones read so far are searched, so a parent has to be listed before its
            // children. PlaceBones needs this to get by with one pass.
            int parent = b.TryGetProperty("parent", out _) ? Find(bones, b, "parent") : -1;
            bones.Add(new(b.GetProperty("name").GetString()!, parent, Place(b), Number(b, "turn", 0), Scale(b)));
        }

        var parts = new List<Part>();
        foreach (var p in json.GetProperty("parts").EnumerateArray())
        {
            var sprite = p.GetProperty("sprite").GetString()!;
            var picture = atlas[sprite] ?? throw new InvalidDataException($"no sprite '{sprite}' in '{atlas.Name}'");
            parts.Add(new(Find(bones, p, "bone"), picture, Place(p), Number(p, "turn", 0), Scale(p)));
        }

        var clips = json.GetProperty("clips").EnumerateObject().ToDictionary(c => c.Name, c => ReadClip(c.Name, c.Value, bones));
        return new() { Name = name, Bones = bones, Parts = [.. parts], Clips = clips, Height = Number(json, "height", 0) };
    }

    private static Clip ReadClip(string name, JsonElement json, List<Bone> bones)
    {
        var tracks = new List<Track>();
        foreach (var t in json.GetProperty("tracks").EnumerateArray())
        {
            int bone = Find(bones, t, "bone");
            // One entry may move a bone in several ways: with both "turn" and "alpha" it gives two
            // tracks.
            foreach (var (key, target) in Targets)
                if (t.TryGetProperty(key, out var curve)) tracks.Add(new(bone, target, Curve.Parse(curve.GetString()!)));
        }

        float last = tracks.Select(t => t.Curve.Length).DefaultIfEmpty(0).Max();
        bool loops = json.TryGetProperty("loop", out var loop) && loop.GetBoolean();
        return new(name, Number(json, "length", last), loops, tracks);
    }

    /// <summary>
    /// Puppet.Pose has a case for each of these targets; a new one added here has no effect until
    /// it gets a case there.
    /// </summary>
    private static readonly (string Key, MotionTarget Target)[] Targets =
    [
        ("turn", MotionTarget.Turn),
        ("move", MotionTarget.Move),
        ("scale", MotionTarget.Scale),
        ("alpha", MotionTarget.Alpha),
    ];

    private static int Find(List<Bone> bones, JsonElement of, string key)
    {
        var wanted = of.GetProperty(key).GetString();
        int at = bones.FindIndex(b => b.Name == wanted);
        return at >= 0 ? at : throw new InvalidDataException($"no bone '{wanted}' so far");
    }

    private static float Number(JsonElement e, string key, float initial) =>
        e.TryGetProperty(key, out var n) ? n.GetSingle() : initial;
    private static Vector2 Place(JsonElement e) => new(Number(e, "x", 0), Number(e, "y", 0));
    private static Vector2 Scale(JsonElement e)
    {
        // "scale" is the value for both axes, and scaleX or scaleY replaces it on one: scale 2
        // with scaleX -2 gives (-2, 2), a mirrored picture.
        float both = Number(e, "scale", 1);
        return new(Number(e, "scaleX", both), Number(e, "scaleY", both));
    }
}

/// <summary>Shows a cut-out figure with its feet on the middle of the box's lower edge, and plays its clips
/// one after the other, blending from each to the next.</summary>
public sealed class Puppet : Graphic
{
    private const float BlendSeconds = .12f;

    [NotCloned] private readonly Queue<(string Clip, bool Loops)> _next = [];
    /// <summary>How each bone is posed now, and how it was when the clip began.</summary>
    [NotCloned] private BonePose[] _pose = [], _from = [];
    /// <summary>Where each bone lies in the figure.</summary>
    [NotCloned] private Matrix3x2[] _bones = [];
    /// <summary>
    /// Stays set after a clip without a loop has run out: the figure holds the last pose, and
    /// Playing still names the clip. Null only before the first clip or after Data was set.
    /// </summary>
    [NotCloned] private PuppetData.Clip? _clip;
    [NotCloned] private bool _loops;
    /// <summary>
    /// _blend goes from 0, the pose in _from, to 1, the pose of the clip alone.
    /// </summary>
    [NotCloned] private float _time, _blend = 1;
    private PuppetData? _data;
    private string? _first;

    /// <summary>What a clip adds to a bone.</summary>
    private record struct BonePose(Vector2 Move, float Turn, Vector2 Scale, float Alpha)
    {
        /// <summary>
        /// The default of the struct has scale and alpha 0 and would hide the bone, so arrays are
        /// filled with this.
        /// </summary>
        public static readonly BonePose AtRest = new(Vector2.Zero, 0, Vector2.One, 1);

        /// <summary>
        /// Turns blend as plain numbers and not by the shorter way: halfway from 350 to 10 is 180.
        /// </summary>
        public static BonePose Between(in BonePose a, in BonePose b, float t) => new(
            Vector2.Lerp(a.Move, b.Move, t),
            float.Lerp(a.Turn, b.Turn, t),
            Vector2.Lerp(a.Scale, b.Scale, t),
            float.Lerp(a.Alpha, b.Alpha, t));
    }

    public PuppetData? Data
    {
        get => _data;
        set
        {
            _data = value;
            // An empty array makes Fit allocate anew for the new figure, and without a clip Begin
            // doesn't blend from a pose of the old one.
            _pose = [];
            _clip = null;
            if (!IsRunning) return;
            World.Expect(this);
            if (_first != null) Set(_first, loop: true);
        }
    }

    /// <summary>Played whenever the figure appears.</summary>
    public string? First
    {
        get => _first;
        set
        {
            _first = value;
            BeginFirst();
        }
    }

    /// <summary>
    /// Scales the blending as well as the clip; at 0 both stand still.
    /// </summary>
    public float TimeScale { get; set; } = 1;

    public string? Playing => _clip?.Name;
    public bool Has(string clip) => _data?.Clips.ContainsKey(clip) == true;

    /// <summary>Plays a clip now; what was waiting is forgotten. A missing clip is logged and the figure keeps still.</summary>
    public bool Set(string clip, bool loop = false)
    {
        _next.Clear();
        // By now the queue is empty, but if the clip is missing, the one that was playing goes on.
        if (!Has(clip))
        {
            Log.Warning($"puppet '{_data?.Name}' has no clip '{clip}'");
            return false;
        }
        Begin(clip, loop);
        return true;
    }

    /// <summary>Plays a clip after those that were asked for before.</summary>
    public void Add(string clip, bool loop = false)
    {
        // Behind a looping clip the new one waits for the end of the present round; behind one
        // that has run out it begins on the next motion step.
        if (!Has(clip)) Log.Warning($"puppet '{_data?.Name}' has no clip '{clip}'");
        else if (_clip == null) Begin(clip, loop);
        else _next.Enqueue((clip, loop));
    }

    private void Begin(string clip, bool loop)
    {
        Fit();
        if (_clip != null)
        {
            // Copies what is shown now, which may itself be half blended, so a change in the
            // middle of a blend doesn't jump. Fit has to run first, since both arrays must have
            // the same length.
            _pose.CopyTo(_from, 0);
            _blend = 0;
        }
        _clip = _data!.Clips[clip];
        _loops = loop;
        _time = 0;
        Pose();
    }

    private void BeginFirst()
    {
        // A figure that has a clip keeps it, even when First changes or the object is enabled
        // again. Has is asked first because First may be set before Data, and Set would log a
        // warning.
        if (_clip == null && _first != null && Has(_first)) Set(_first, loop: true);
    }

    protected override void OnEnabled() => BeginFirst();

    protected override void OnMotion()
    {
        if (_clip == null) return;
        bool rests = _loops && _next.Count == 0 && Object.IsAtRest;
        // At rest a loop plays its round to the end, where EndRound sets the time to 0; from then
        // on there is nothing to work out. A clip that waits in the queue keeps it going.
        if (rests && _time == 0 && _blend >= 1) return;

        float delta = World.Clock.Delta * TimeScale;
        _time += delta;
        _blend = MathF.Min(1, _blend + delta / BlendSeconds);

        // Comes before Pose, so that the time is wrapped or the next clip begun before the curves
        // are read.
        if (_time >= _clip.Length) EndRound(_clip, rests);
        Pose();
    }

    private void EndRound(PuppetData.Clip clip, bool rests)
    {
        // A waiting clip goes before another round, even in a loop. With no loop and nothing
        // waiting the time just runs on, and the curves hold their last value.
        if (_next.TryDequeue(out var next)) Begin(next.Clip, next.Loops);
        else if (_loops)
        {
            // At rest it stands as between two rounds, and not with its eyes closed.
            bool standsStill = rests || clip.Length <= 0;
            // With a length of 1.2 a time of 1.25 becomes 0.05, so a loop keeps its pace. A length
            // of 0 can't be used here, as the remainder would be NaN.
            _time = standsStill ? 0 : _time % clip.Length;
        }
    }

    /// <summary>Makes room for as many bones as the figure has.</summary>
    private void Fit()
    {
        // Draw calls this too, since a figure may be drawn before it has had any clip; it then
        // stands at rest.
        if (_pose.Length == _data!.Bones.Count) return;
        _pose = new BonePose[_data.Bones.Count];
        _from = new BonePose[_pose.Length];
        _bones = new Matrix3x2[_pose.Length];
        Array.Fill(_pose, BonePose.AtRest);
    }

    private void Pose()
    {
        // Each pose is built from rest, so bones that the clip leaves alone go back to rest and
        // nothing adds up from frame to frame.
        Array.Fill(_pose, BonePose.AtRest);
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
        for (int i = 0; i < _pose.Length; i++) _pose[i] = BonePose.Between(_from[i], _pose[i], _blend);
    }

    private void PlaceBones()
    {
        for (int i = 0; i < _bones.Length; i++)
        {
            var bone = _data!.Bones[i];
            var pose = _pose[i];
            var m = Placed(bone.Place + pose.Move, bone.Turn + pose.Turn, bone.Scale * pose.Scale);
            // The parent's matrix is ready because its index is lower. The bone's own matrix comes
            // first in the product, so it applies first: with no turn or scale, a bone at (0, -20)
            // on a parent at (0, 50) lies at (0, 30).
            _bones[i] = bone.Parent < 0 ? m : m * _bones[bone.Parent];
        }
    }

    private static Matrix3x2 Placed(Vector2 place, float turn, Vector2 scale)
    {
        var m = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(turn * (MathF.PI / 180));
        // Set after scale and turn are joined, so the place itself is neither scaled nor turned by
        // them.
        m.Translation = place;
        return m;
    }

    internal override void Expect(Painter p)
    {
        foreach (var part in _data?.Parts ?? []) part.Sprite.Pixels.Expect(p);
    }

    protected internal override void Draw(Painter p)
    {
        if (_data == null) return;
        Fit();
        PlaceBones();
        p.Canvas.Translate(Box.Width / 2, Box.Height);

        foreach (var part in _data.Parts)
        {
            float alpha = 1;
            // Alpha is handed down: a bone at 0.5 below a parent at 0.5 shows its parts at 0.25.
            // The walk ends at the parent index -1.
            for (int b = part.Bone; b >= 0; b = _data.Bones[b].Parent) alpha *= _pose[b].Alpha;
            if (alpha <= 0) continue;

            var m = Placed(part.Place, part.Turn, part.Scale) * _bones[part.Bone];
            var size = part.Sprite.Size;
            var color = Color.WithAlpha((byte)(Color.Alpha * alpha));
            p.Canvas.Save();
            // The sign changes where y takes part on one side only: M12, M21 and M32. M22 maps y
            // to y and keeps its sign. A part 30 above the feet is thus drawn at -30.
            p.Canvas.Concat(new(m.M11, -m.M12, -m.M21, m.M22, m.M31, -m.M32)); // bones count y upwards, a canvas downwards
            // Centred on the origin, so a part's place, turn and scale refer to the middle of its
            // picture.
            p.Picture(part.Sprite, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y), p.Tint(color, Look));
            p.Canvas.Restore();
        }
    }
}

/*
 * Reads movement clips from XML and lays them over a tree of scene objects. MotionClip.Read turns
 * Track and Event elements into curves and timed calls. ClipPlayer then hands a clip and a moment
 * to its Pose, which looks up the objects, notes what each value was before its first change and
 * writes the value of the curve. The notes are kept from clip to clip until Pose.Undo writes them
 * back and forgets them.
 */
using System.Globalization;
using System.Numerics;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>What a track changes.
/// Move and Spin are added to the place that the view gives; the others are the value itself.</summary>
public enum MotionTarget { Pos, Move, Turn, Spin, Scale, Size, Alpha, Color, Active, Fill }

/// <summary>
/// Of is a path below the player's object; an empty one, or that object's own name, means the
/// object itself.
/// </summary>
public sealed record MotionTrack(string Of, MotionTarget Target, Curve Curve);

/// <summary>At a moment of the clip an operation of the player's object is called by name.</summary>
public sealed record MotionEvent(float At, string Call, object?[] Arguments);

/// <summary>
/// ClipPlayer takes the first clip added with None or Idle as its default; Open and Close clips
/// never become it on their own.
/// </summary>
public enum ClipRole { None, Open, Idle, Close }

/// <summary>A named piece of movement for a view:
/// tracks over objects that are found by their path below the player's object.</summary>
public sealed class MotionClip(
    string name,
    float length,
    IReadOnlyList<MotionTrack> tracks,
    IReadOnlyList<MotionEvent>? events = null,
    bool loops = false,
    ClipRole role = ClipRole.None)
{
    public string Name => name;
    public float Length => length;
    public bool Loops => loops;
    public ClipRole Role => role;
    public IReadOnlyList<MotionTrack> Tracks => tracks;
    /// <summary>
    /// ClipPlayer walks this list with an index and stops at the first event that is still to come,
    /// so it has to be sorted. OrderBy is stable: events at the same time keep the order in which
    /// they were written.
    /// </summary>
    public IReadOnlyList<MotionEvent> Events { get; } = [.. (events ?? []).OrderBy(e => e.At)];

    /// <summary>Reads &lt;Clip name="X_in" role="open" length="0.18" loop="true"&gt;
    /// with &lt;Track of="Root" scale="0:0.8 0.18:1 easeOutBack"/&gt;
    /// and &lt;Event at="0.1" call="play_sound" text="FX_open"/&gt;.
    /// Without a length the last key ends the clip. Errors name the line.</summary>
    public static MotionClip Read(XElement xml)
    {
        var tracks = new List<MotionTrack>();
        var events = new List<MotionEvent>();
        foreach (var child in xml.Elements())
        {
            if (child.Name == "Track") tracks.AddRange(ReadTracks(child));
            else if (child.Name == "Event") events.Add(ReadEvent(child));
            else throw Wrong(child, $"a clip holds Track and Event, not '{child.Name}'");
        }

        var name = (string?)xml.Attribute("name") ?? throw Wrong(xml, "a clip needs a name");
        // Events count as well as keys: with a last key at 0.18 and an event at 0.25 the clip
        // lasts 0.25. A clip with neither has length 0.
        float last = tracks.Select(t => t.Curve.Length).Concat(events.Select(e => e.At)).DefaultIfEmpty(0).Max();
        bool loops = (bool?)xml.Attribute("loop") ?? false;
        var roleText = (string?)xml.Attribute("role") ?? "none";
        if (!Enum.TryParse<ClipRole>(roleText, true, out var role)) throw Wrong(xml, $"no role '{roleText}' (open, idle, close)");
        return new(name, Number(xml, "length", last), tracks, events, loops, role);
    }

    /// <summary>
    /// Each attribute except "of" becomes a track of its own, so one element with scale and alpha
    /// gives two tracks on the same object. This runs only as it is enumerated, which AddRange in
    /// Read does at once.
    /// </summary>
    private static IEnumerable<MotionTrack> ReadTracks(XElement xml)
    {
        var of = (string?)xml.Attribute("of") ?? "";
        foreach (var a in xml.Attributes().Where(a => a.Name != "of"))
        {
            if (!Enum.TryParse<MotionTarget>(a.Name.LocalName, true, out var target))
            {
                var all = string.Join(", ", Enum.GetNames<MotionTarget>()).ToLowerInvariant();
                throw Wrong(a, $"a track can't change '{a.Name}' (it can: {all})");
            }
            yield return new(of, target, ReadCurve(a, target));
        }
    }

    private static Curve ReadCurve(XAttribute a, MotionTarget target)
    {
        // Curve knows nothing of the XML, so its error is caught here and thrown again with the
        // place of the attribute.
        try { return Curve.Parse(target == MotionTarget.Color ? ColorsAsNumbers(a.Value) : a.Value); }
        catch (FormatException e) { throw Wrong(a, e.Message); }
    }

    private static MotionEvent ReadEvent(XElement xml)
    {
        var call = (string?)xml.Attribute("call") ?? throw Wrong(xml, "an event needs call=\"operation\"");
        object?[] arguments = [(string?)xml.Attribute("text"), (string?)xml.Attribute("text2"), (bool?)xml.Attribute("flag")];
        // Absent attributes are dropped, not passed as null: an event with only flag="true" calls
        // with a single bool. The order stays text, text2, flag. Without "at" the event comes at
        // time 0.
        return new(Number(xml, "at", 0), call, [.. arguments.Where(argument => argument != null)]);
    }

    /// <summary>
    /// Rewrites colours so that Curve needs to know numbers only: "0:#ff0000" becomes
    /// "0:255,0,0,255". Ease words and values that are no colour pass unchanged, and Curve.Parse
    /// accepts or refuses them.
    /// </summary>
    private static string ColorsAsNumbers(string text)
    {
        return string.Join(' ', text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(InNumbers));

        static string InNumbers(string key)
        {
            int colon = key.IndexOf(':');
            if (colon < 0 || !SKColor.TryParse(key[(colon + 1)..], out var c)) return key;
            return string.Create(CultureInfo.InvariantCulture, $"{key[..colon]}:{c.Red},{c.Green},{c.Blue},{c.Alpha}");
        }
    }

    private static float Number(XElement e, string name, float initial)
    {
        if (e.Attribute(name) is not { } a) return initial;
        if (float.TryParse(a.Value, NumberStyles.Float, CultureInfo.InvariantCulture, out float n)) return n;
        throw Wrong(a, $"{name}=\"{a.Value}\" is no number");
    }

    private static XmlException Wrong(XObject at, string text)
    {
        // XObject implements this interface explicitly, so its members are reached only through
        // such a variable. The line is 0 unless the XML was loaded with LoadOptions.SetLineInfo.
        IXmlLineInfo place = at;
        return new(text, innerException: null, place.LineNumber, place.LinePosition);
    }
}

/// <summary>Sets what the tracks of clips say on the objects below one top, and remembers where those stood at first.</summary>
internal sealed class Pose(SceneObject top)
{
    /// <summary>
    /// Paths that led nowhere are kept too, as null, so the warning comes once and not on every
    /// frame. An object that appears under such a path later is not looked for until Undo has
    /// cleared this.
    /// </summary>
    private readonly Dictionary<string, Part?> _parts = [];

    private sealed class Part(SceneObject o)
    {
        public readonly SceneObject Object = o;
        /// <summary>
        /// Taken once, when the path is first looked up. Move and Spin add to this fixed start and
        /// not to the present place, so an offset of 10 from 100 is 110 on every frame and doesn't
        /// pile up.
        /// </summary>
        public readonly Vector2 Position = o.Box.Position;
        public readonly float Angle = o.Box.Angle;
        public readonly Graphic? Graphic = o.Get<Graphic>();
        /// <summary>What clips have changed, as it was before them.</summary>
        public readonly Dictionary<MotionTarget, Vector4> Before = [];
    }

    public void Apply(MotionClip clip, float time)
    {
        foreach (var track in clip.Tracks)
        {
            if (!_parts.TryGetValue(track.Of, out var part)) _parts[track.Of] = part = Find(track.Of, clip);
            if (part is not { Object.IsDestroyed: false }) continue;
            // Has to come before Set, and only the first time: a later clip on the same target
            // must not replace the first value with one that an earlier clip has set.
            if (!part.Before.ContainsKey(track.Target)) part.Before[track.Target] = Get(part, track.Target);
            Set(part, track.Target, track.Curve.At(time));
        }
    }

    /// <summary>Puts everything back as it was before the first clip.</summary>
    public void Undo()
    {
        foreach (var part in _parts.Values)
        {
            if (part is not { Object.IsDestroyed: false }) continue;
            foreach (var (target, value) in part.Before) Set(part, target, value);
        }
        // The next Apply looks the objects up again and takes their place at that time as the new
        // start.
        _parts.Clear();
    }

    private Part? Find(string of, MotionClip clip)
    {
        bool isTop = of.Length == 0 || of == top.Name;
        // FindDeep is asked only when Find has no result.
        var o = isTop ? top : top.Find(of) ?? top.FindDeep(of);
        if (o != null) return new(o);
        Log.Warning($"clip '{clip.Name}': no object '{of}' below '{top.Name}'");
        return null;
    }

    /// <summary>
    /// Must mirror Set: what this gives for a target, Set has to be able to put back. For Move and
    /// Spin that is zero, an offset that leads back to the start. An object without a Group counts
    /// as alpha 1.
    /// </summary>
    private static Vector4 Get(Part part, MotionTarget target)
    {
        var o = part.Object;
        return target switch
        {
            MotionTarget.Pos => new(o.Box.Position, 0, 0),
            MotionTarget.Turn => new(o.Box.Angle),
            MotionTarget.Scale => new(o.Box.Scale, 0, 0),
            MotionTarget.Size => new(o.Box.Size, 0, 0),
            MotionTarget.Alpha => new(o.Get<Group>()?.Alpha ?? 1),
            MotionTarget.Color when part.Graphic is { Color: var c } => new(c.Red, c.Green, c.Blue, c.Alpha),
            MotionTarget.Active => new(o.ActiveSelf ? 1 : 0),
            MotionTarget.Fill => new((part.Graphic as IFilled)?.Fill ?? 0),
            _ => Vector4.Zero,   // moved and spun from where it stood
        };
    }

    private static void Set(Part part, MotionTarget target, Vector4 v)
    {
        var box = part.Object.Box;
        var two = new Vector2(v.X, v.Y);
        switch (target)
        {
            case MotionTarget.Pos: box.Position = two; break;
            case MotionTarget.Move: box.Position = part.Position + two; break;
            case MotionTarget.Turn: box.Angle = v.X; break;
            case MotionTarget.Spin: box.Angle = part.Angle + v.X; break;
            case MotionTarget.Scale: box.Scale = two; break;
            case MotionTarget.Size: box.Size = two; break;
            // Adds a Group where there is none. It stays after Undo, which sets its alpha to 1.
            case MotionTarget.Alpha: part.Object.GetOrAdd<Group>().Alpha = v.X; break;
            case MotionTarget.Color: part.Graphic?.Color = new((byte)v.X, (byte)v.Y, (byte)v.Z, (byte)v.W); break;
            // Curves run through the values between on and off, so the switch lies in the middle:
            // "0:on 1:off" stays active up to 0.5 and is off after it.
            case MotionTarget.Active: part.Object.SetActive(v.X >= .5f); break;
            case MotionTarget.Fill: (part.Graphic as IFilled)?.Fill = v.X; break;
        }
    }
}

/// <summary>A graphic that shows a part of itself, such as a gauge.</summary>
public interface IFilled { float Fill { get; set; } }

using System.Globalization;
using System.Numerics;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>What a track changes. Move and Spin are added to the place that the view gives; the others are the value itself.</summary>
public enum MotionTarget { Pos, Move, Turn, Spin, Scale, Size, Alpha, Color, Active, Fill }

public sealed record MotionTrack(string Of, MotionTarget Target, Curve Curve);

/// <summary>At a moment of the clip an operation of the player's object is called by name, with its texts.</summary>
public sealed record MotionEvent(float At, string Call, object?[] Arguments);

public enum ClipRole { None, Open, Idle, Close }

/// <summary>A named piece of movement for a view: tracks over objects that are found by their path below the player's object.</summary>
public sealed class MotionClip(string name, float length, IReadOnlyList<MotionTrack> tracks, IReadOnlyList<MotionEvent>? events = null, bool loops = false, ClipRole role = ClipRole.None)
{
    public string Name => name;
    public float Length => length;
    public bool Loops => loops;
    public ClipRole Role => role;
    public IReadOnlyList<MotionTrack> Tracks => tracks;
    public IReadOnlyList<MotionEvent> Events { get; } = [.. (events ?? []).OrderBy(e => e.At)];

    /// <summary>Reads &lt;Clip name="X_in" role="open" length="0.18" loop="true"&gt; with &lt;Track of="Root" scale="0:0.8 0.18:1 easeOutBack"/&gt;
    /// and &lt;Event at="0.1" call="play_sound" text="FX_open"/&gt;. Without a length the last key ends the clip. Errors name the line.</summary>
    public static MotionClip Read(XElement xml)
    {
        var tracks = new List<MotionTrack>();
        var events = new List<MotionEvent>();
        foreach (var child in xml.Elements())
        {
            if (child.Name == "Track")
            {
                var of = (string?)child.Attribute("of") ?? "";
                foreach (var a in child.Attributes().Where(a => a.Name != "of"))
                {
                    if (!Enum.TryParse<MotionTarget>(a.Name.LocalName, true, out var target))
                        throw Wrong(a, $"a track can't change '{a.Name}' (it can: {string.Join(", ", Enum.GetNames<MotionTarget>()).ToLowerInvariant()})");
                    try { tracks.Add(new(of, target, target == MotionTarget.Color ? ParseColors(a.Value) : Curve.Parse(a.Value))); }
                    catch (FormatException e) { throw Wrong(a, e.Message); }
                }
            }
            else if (child.Name == "Event")
            {
                var texts = new object?[] { (string?)child.Attribute("text"), (string?)child.Attribute("text2"), (bool?)child.Attribute("flag") };
                events.Add(new(Number(child, "at", 0), (string?)child.Attribute("call") ?? throw Wrong(child, "an event needs call=\"operation\""), [.. texts.Where(t => t != null)]));
            }
            else throw Wrong(child, $"a clip holds Track and Event, not '{child.Name}'");
        }
        float last = tracks.Select(t => t.Curve.Length).Concat(events.Select(e => e.At)).DefaultIfEmpty(0).Max();
        var roleText = (string?)xml.Attribute("role") ?? "none";
        if (!Enum.TryParse<ClipRole>(roleText, true, out var role)) throw Wrong(xml, $"no role '{roleText}' (open, idle, close)");
        return new((string?)xml.Attribute("name") ?? throw Wrong(xml, "a clip needs a name"), Number(xml, "length", last), tracks, events, (bool?)xml.Attribute("loop") ?? false, role);
    }

    private static Curve ParseColors(string text) => Curve.Parse(string.Join(' ', text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(token =>
    {
        int colon = token.IndexOf(':');
        if (colon < 0 || !SKColor.TryParse(token[(colon + 1)..], out var c)) return token;
        return string.Create(CultureInfo.InvariantCulture, $"{token[..colon]}:{c.Red},{c.Green},{c.Blue},{c.Alpha}");
    })));

    private static float Number(XElement e, string name, float initial)
    {
        if (e.Attribute(name) is not { } a) return initial;
        return float.TryParse(a.Value, NumberStyles.Float, CultureInfo.InvariantCulture, out float n) ? n : throw Wrong(a, $"{name}=\"{a.Value}\" is no number");
    }

    private static XmlException Wrong(XObject at, string text) => new(text, null, ((IXmlLineInfo)at).LineNumber, ((IXmlLineInfo)at).LinePosition);
}

/// <summary>Sets what the tracks of clips say on the objects below one top, and remembers where those stood at first.</summary>
internal sealed class Pose(SceneObject top)
{
    private readonly Dictionary<string, Part?> _parts = [];

    private sealed class Part(SceneObject o)
    {
        public readonly SceneObject Object = o;
        public readonly Vector2 Position = o.Box.Position;
        public readonly float Angle = o.Box.Angle;
        public readonly Graphic? Graphic = o.Get<Graphic>();
    }

    public void Apply(MotionClip clip, float time, float weight = 1)
    {
        foreach (var track in clip.Tracks)
        {
            if (!_parts.TryGetValue(track.Of, out var part))
            {
                var o = track.Of.Length == 0 || track.Of == top.Name ? top : top.Find(track.Of) ?? top.FindDeep(track.Of);
                if (o == null) Log.Warning($"clip '{clip.Name}': no object '{track.Of}' below '{top.Name}'");
                _parts[track.Of] = part = o == null ? null : new Part(o);
            }
            if (part != null && !part.Object.IsDestroyed) Set(part, track, track.Curve.At(time), weight);
        }
    }

    private static void Set(Part part, MotionTrack track, Vector4 v, float weight)
    {
        var box = part.Object.Box;
        var two = new Vector2(v.X, v.Y);
        switch (track.Target)
        {
            case MotionTarget.Pos: box.Position = Vector2.Lerp(box.Position, two, weight); break;
            case MotionTarget.Move: box.Position = Vector2.Lerp(box.Position, part.Position + two, weight); break;
            case MotionTarget.Turn: box.Angle += (v.X - box.Angle) * weight; break;
            case MotionTarget.Spin: box.Angle += (part.Angle + v.X - box.Angle) * weight; break;
            case MotionTarget.Scale: box.Scale = Vector2.Lerp(box.Scale, two, weight); break;
            case MotionTarget.Size: box.Size = Vector2.Lerp(box.Size, two, weight); break;
            case MotionTarget.Alpha: var group = part.Object.GetOrAdd<Group>(); group.Alpha += (v.X - group.Alpha) * weight; break;
            case MotionTarget.Color: if (part.Graphic is { } g) g.Color = TweenExtensions.Mix(g.Color, new((byte)v.X, (byte)v.Y, (byte)v.Z, (byte)v.W), weight); break;
            case MotionTarget.Active: if (weight >= .5f) part.Object.SetActive(v.X >= .5f); break;
            case MotionTarget.Fill: if (part.Graphic is IFilled f) f.Fill += (v.X - f.Fill) * weight; break;
        }
    }
}

/// <summary>A graphic that shows a part of itself, such as a gauge.</summary>
public interface IFilled { float Fill { get; set; } }

/*
 * Reads animation curves from text and gives their value at a moment. Curve.Parse cuts the text at
 * spaces, looks up ease words in the table of Eases and gathers keys whose times never go down. At
 * relies on that order to find the two keys around a moment and blends them with the ease of the
 * later one. Text that can't be read ends in a FormatException.
 */
using System.Globalization;
using System.Numerics;

namespace Vantor.Engine;

/// <summary>How a movement gains and loses speed: turns the share of time that has passed into the share of the way.</summary>
public delegate float Ease(float t);

public static class Eases
{
    /// <summary>
    /// With this value the "Back" eases leave the range 0 to 1: easeInBack is negative while t lies
    /// between 0 and about 0.63 (Back / (Back + 1)), so a value first moves a little away from its
    /// goal.
    /// </summary>
    private const float Back = 1.70158f;

    private static readonly Dictionary<string, Ease> Named = new(StringComparer.OrdinalIgnoreCase)
    {
        ["linear"] = static t => t,
        ["step"] = static t => t < 1 ? 0 : 1,
        ["easeInQuad"] = static t => t * t,
        ["easeOutQuad"] = static t => 1 - (1 - t) * (1 - t),
        ["easeInOutQuad"] = static t => t < .5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t),
        ["easeInCubic"] = static t => t * t * t,
        ["easeOutCubic"] = static t => 1 - MathF.Pow(1 - t, 3),
        ["easeInOutCubic"] = static t => t < .5f ? 4 * t * t * t : 1 - 4 * MathF.Pow(1 - t, 3),
        ["easeInSine"] = static t => 1 - MathF.Cos(t * MathF.PI / 2),
        ["easeOutSine"] = static t => MathF.Sin(t * MathF.PI / 2),
        ["easeInOutSine"] = static t => (1 - MathF.Cos(t * MathF.PI)) / 2,
        ["easeInBack"] = static t => t * t * ((Back + 1) * t - Back),
        ["easeOutBack"] = static t => 1 + (t - 1) * (t - 1) * ((Back + 1) * (t - 1) + Back),
        ["easeOutElastic"] = static t => t is 0 or 1 ? t : MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - .75f) * MathF.Tau / 3) + 1,
        ["easeOutBounce"] = Bounce,
    };

    /// <summary>
    /// Static fields are set in the order of the text, so the table has to stay above these lines;
    /// otherwise it would still be null here.
    /// </summary>
    public static readonly Ease
        Linear = Named["linear"],
        InQuad = Named["easeInQuad"],
        OutQuad = Named["easeOutQuad"],
        InCubic = Named["easeInCubic"],
        OutCubic = Named["easeOutCubic"],
        OutBack = Named["easeOutBack"],
        InOutSine = Named["easeInOutSine"];

    public static IEnumerable<string> Names => Named.Keys;
    public static Ease? Find(string name) => Named.GetValueOrDefault(name);

    /// <summary>
    /// Four pieces of one parabola, each reaching 1 where it meets the next. At t = 1/2.75 the
    /// first gives 7.5625 / 2.75² = 1, and the second gives 0.25 + 0.75 = 1, so there is no jump.
    /// </summary>
    private static float Bounce(float t)
    {
        return t switch
        {
            < 1 / 2.75f => Hop(middle: 0, lowest: 0),
            < 2 / 2.75f => Hop(middle: 1.5f / 2.75f, lowest: .75f),
            < 2.5f / 2.75f => Hop(middle: 2.25f / 2.75f, lowest: .9375f),
            _ => Hop(middle: 2.625f / 2.75f, lowest: .984375f),
        };

        float Hop(float middle, float lowest)
        {
            float way = t - middle;
            return 7.5625f * way * way + lowest;
        }
    }
}

/// <summary>Values at moments, joined by eases. Written as "0:0.8 0.18:1 easeOutBack": time, colon, one to four numbers with commas;
/// a word after a key is the ease that leads to it.</summary>
public sealed class Curve
{
    private readonly (float Time, Vector4 Value, Ease Ease)[] _keys;

    /// <summary>
    /// At and Length read the first and last key unchecked, so an empty list is refused here. The
    /// order of times is checked in Parse, not here.
    /// </summary>
    public Curve(params (float Time, Vector4 Value, Ease Ease)[] keys) =>
        _keys = keys.Length > 0 ? keys : throw new FormatException("a track needs a key");

    public float Length => _keys[^1].Time;

    public static Curve Parse(string text)
    {
        var keys = new List<(float Time, Vector4 Value, Ease Ease)>();
        foreach (var token in text.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            int colon = token.IndexOf(':');
            if (colon < 0)
            {
                var ease = Eases.Find(token)
                    ?? throw new FormatException($"'{token}' is neither 'time:value' nor an ease ({string.Join(", ", Eases.Names)})");
                if (keys.Count == 0) throw new FormatException($"the ease '{token}' follows the key it leads to");
                // A new key starts as linear; the word behind it replaces that, and of two words
                // the last one counts.
                keys[^1] = keys[^1] with { Ease = ease };
                continue;
            }

            float time = Number(token[..colon]);
            // Equal times are allowed and make a jump: "0:0 1:5 1:9" climbs towards 5 and is 9
            // from time 1 on.
            if (keys.Count > 0 && time < keys[^1].Time) throw new FormatException($"key '{token}' lies before the one in front of it");
            keys.Add((time, Value(token[(colon + 1)..]), Eases.Linear));
        }
        return new([.. keys]);
    }

    /// <summary>
    /// "0.5" gives (0.5, 0.5, 0.5, 0.5), but "3,4" gives (3, 4, 0, 0). Numbers after the fourth are
    /// not read.
    /// </summary>
    private static Vector4 Value(string text)
    {
        var parts = text.Split(',');
        // One number stands for all axes: "scale" needs no repetition.
        if (parts.Length == 1) return new(Part(text));

        var value = Vector4.Zero;
        for (int i = 0; i < parts.Length && i < 4; i++) value[i] = Part(parts[i]);
        return value;

        static float Part(string part) => part switch
        {
            "on" or "true" => 1,
            "off" or "false" => 0,
            _ => Number(part),
        };
    }

    private static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float n)
            ? n
            : throw new FormatException($"'{text}' is no number");

    public Vector4 At(float time)
    {
        if (time <= _keys[0].Time) return _keys[0].Value;
        for (int i = 1; i < _keys.Length; i++)
        {
            if (time >= _keys[i].Time) continue;
            var (from, to) = (_keys[i - 1], _keys[i]);
            // The time is at or after the earlier key and before the later one, so the divisor is
            // above zero even where keys share a time. Lerp does not clamp, so an ease above 1
            // overshoots: "0:0.8 0.18:1 easeOutBack" at 0.09 has an ease of about 1.088 and gives
            // about 1.018.
            float passed = (time - from.Time) / (to.Time - from.Time);
            return Vector4.Lerp(from.Value, to.Value, to.Ease(passed));
        }
        return _keys[^1].Value;
    }
}

using Vantor.Engine;

namespace Vantor.ContentBuilder.Sound;

/// <summary>Plays a note into samples. The seed differs from note to note.</summary>
/// <param name="Wide">each side is played anew</param>
/// <param name="Usual">the pitch of a note that is written as x</param>
public sealed record Instrument(Func<Note, int, float[]> Play, bool Wide = false, float Usual = 440);

/// <summary>The band: warm, small and close, as if it played on the next roof.</summary>
public static class Instruments
{
    private const int Rate = Mixer.Rate;

    public static readonly Dictionary<string, Instrument> All = new()
    {
        // Struck and plucked: each partial is its ratio to the pitch, its loudness, and the seconds until it has nearly gone at a4.
        ["box"] = Struck(
            [(1, 1, 3.2f), (1.003f, .5f, 2.6f), (2.001f, .22f, 1.6f), (3.01f, .07f, .9f), (6.27f, .16f, .16f), (11.3f, .05f, .05f)],
            click: .03f),
        ["bell"] = Struck(
            [
                (.5f, .35f, 4.5f), (1, 1, 3.6f), (1.004f, .4f, 3.2f), (2.4f, .3f, 1.6f),
                (3, .16f, 1.1f), (4.2f, .16f, .7f), (5.43f, .1f, .35f),
            ],
            click: .01f),
        ["wood"] = Struck([(1, 1, .55f), (3.93f, .3f, .16f), (9.4f, .12f, .05f)], click: .05f),
        ["harp"] = Struck(String(14, pluckedAt: .28f, dullness: 1.5f, seconds: 3.4f), click: .012f),
        ["lute"] = Struck(String(18, pluckedAt: .13f, dullness: 1.25f, seconds: 1.8f), click: .02f, damped: .12f),
        ["pizz"] = Struck(String(10, pluckedAt: .2f, dullness: 1.5f, seconds: .5f), click: .03f),
        ["bass"] = Struck(String(9, pluckedAt: .36f, dullness: 1.9f, seconds: 2.6f), click: .01f, damped: .09f),

        // Held: loudness of the partials, seconds to rise and to fade, how far three players are out of tune,
        // the depth of the vibrato, breath.
        ["pad"] = Held(Harmonics(7, 1.9f), rise: .7f, fade: 1.4f, spread: .0028f, vibrato: 0, breath: 0),
        ["strings"] = Held(Harmonics(12, 1.35f), rise: .16f, fade: .35f, spread: .0022f, vibrato: .003f, breath: .004f),
        ["flute"] = Held([1, .28f, .1f, .03f], rise: .06f, fade: .14f, spread: 0, vibrato: .005f, breath: .035f),
        ["clarinet"] = Held([1, .04f, .5f, .03f, .24f, .02f, .1f], rise: .05f, fade: .1f, spread: 0, vibrato: .002f, breath: .012f),
        ["reed"] = Held(Harmonics(11, 1.15f), rise: .05f, fade: .09f, spread: .0035f, vibrato: 0, breath: .008f),
        ["tone"] = Held([1, .12f], rise: .008f, fade: .05f, spread: 0, vibrato: 0, breath: 0),

        // Noises: the pitch is the middle of what passes.
        ["brush"] = Noise(width: 1.1f, rise: .012f, fall: .09f, usual: 4200),
        ["sweep"] = Noise(width: .9f, rise: .16f, fall: .2f, usual: 3000),
        ["shaker"] = Noise(width: .7f, rise: .006f, fall: .035f, usual: 7500),
        ["snap"] = Noise(width: .8f, rise: .0005f, fall: .03f, usual: 1800),
        ["splash"] = Noise(width: 1.2f, rise: .002f, fall: .9f, usual: 8200),
        ["wind"] = Noise(width: .5f, rise: .3f, fall: .4f, usual: 900),
        ["drum"] = new(Drum, Usual: 72),
    };

    /// <summary>The partials of a string: the nearer its end it is plucked, the more of the high ones sound.</summary>
    private static (float, float, float)[] String(int partials, float pluckedAt, float dullness, float seconds) =>
    [
        .. from n in Enumerable.Range(1, partials)
           let ratio = n * (1 + .00012f * n * n)
           let loudness = MathF.Abs(MathF.Sin(n * MathF.PI * pluckedAt)) / MathF.Pow(n, dullness)
           select (ratio, loudness, seconds / (1 + .35f * (n - 1))),
    ];

    private static float[] Harmonics(int count, float dullness) =>
        [.. Enumerable.Range(1, count).Select(n => 1 / MathF.Pow(n, dullness))];

    /// <summary>Rings by itself; one that is damped ends soon after the finger leaves.</summary>
    private static Instrument Struck(
        (float Ratio, float Loudness, float Seconds)[] partials, float click, float damped = 0) => new((note, seed) =>
    {
        var random = new Random(seed);
        float low = MathF.Sqrt(440 / note.Pitch); // deep notes ring longer
        double seconds = partials.Max(p => p.Seconds) * low;
        if (damped > 0) seconds = Math.Min(seconds, note.Length + damped * 4);

        var samples = new float[(int)(seconds * Rate)];
        float sum = partials.Sum(p => p.Loudness);
        foreach (var (ratio, loudness, ring) in partials)
        {
            double pitch = note.Pitch * ratio;
            if (pitch > 15000) continue;

            // A harder strike is brighter, not only louder.
            float level = loudness / sum * MathF.Pow(note.Loudness, 1 + .35f * (ratio - 1) / (ratio + 1)) * note.Loudness;
            AddPartial(samples, note, pitch, level, seconds: ring * low, phase: random.NextDouble() * .3);
        }

        AddClick(samples, click, note.Loudness, random);
        if (damped > 0) Fade(samples, note.Length, damped);
        return Finish(samples);
    });

    /// <summary>
    /// A sine that fades, worked out without a sine for each sample: a pointer (re, im) turns and shrinks a little at each step,
    /// and its height is the sample. When the note slides, the pointer's speed is set anew every 64 samples.
    /// </summary>
    private static void AddPartial(float[] samples, Note note, double pitch, float level, float seconds, double phase)
    {
        double turn = Math.Tau * pitch / Rate;
        double decay = Math.Exp(-6.9 / (seconds * Rate));
        double held = note.Length * Rate;
        bool slides = note.PitchEnd != note.Pitch;
        var (im, re) = Math.SinCos(phase);
        (re, im) = (re * level, im * level);

        int i = 0;
        while (i < samples.Length && re * re + im * im > 1e-10)
        {
            var (sin, cos) = Math.SinCos(turn * Math.Pow(note.PitchEnd / note.Pitch, Math.Min(1, i / held)));
            (sin, cos) = (sin * decay, cos * decay);
            int end = slides ? Math.Min(samples.Length, i + 64) : samples.Length;
            for (; i < end; i++)
            {
                samples[i] += (float)im;
                (re, im) = (re * cos - im * sin, re * sin + im * cos);
            }
        }
    }

    /// <summary>The noise of whatever strikes. The string itself comes in softly below it.</summary>
    private static void AddClick(float[] samples, float click, float loudness, Random random)
    {
        float noise = 0;
        for (int i = 0; i < Math.Min(samples.Length, 900); i++)
        {
            noise += .35f * (Hiss(random) - noise);
            samples[i] += noise * click * loudness * MathF.Exp(-i / 160f);
            if (i < 40) samples[i] *= i / 40f;
        }
    }

    /// <summary>Sounds as long as the note is held, blown or bowed by one player, or by three who are never quite in tune.</summary>
    private static Instrument Held(
        float[] partials, float rise, float fade, float spread, float vibrato, float breath) => new((note, seed) =>
    {
        var random = new Random(seed);
        var samples = new float[(int)((note.Length + fade * 3) * Rate)];
        int held = (int)(note.Length * Rate);
        int players = spread > 0 ? 3 : 1;
        float sum = partials.Sum() * MathF.Sqrt(players);
        double slide = Math.Pow(note.PitchEnd / note.Pitch, 1 / (note.Length * Rate));
        int count = Math.Min(partials.Length, (int)(14000 / Math.Max(note.Pitch, note.PitchEnd)));   // those that can be heard

        for (int p = 0; p < players; p++)
        {
            double tuning = 1 + spread * (p - 1) + spread * .3 * (random.NextDouble() - .5);
            double turn = Math.Tau * note.Pitch * tuning / Rate;
            double phase = random.NextDouble() * Math.Tau;
            double wave = 0;   // of the vibrato, which grows during half a second

            for (int i = 0; i < samples.Length; i++)
            {
                samples[i] += (float)Wave(partials.AsSpan(0, count), phase) / sum;
                wave += 5.2 * Math.Tau / Rate;
                phase += turn * (1 + vibrato * Math.Min(1, i / (.5 * Rate)) * Math.Sin(wave));
                if (i < held) turn *= slide;
            }
        }

        if (breath > 0)
        {
            var air = new Band(.6f);
            float middle = Math.Min(note.Pitch * 2, 6000);
            for (int i = 0; i < samples.Length; i++) samples[i] += air.Pass(Hiss(random), middle) * breath;
        }

        for (int i = 0; i < samples.Length; i++) samples[i] *= note.Loudness * (1 - MathF.Exp(-i / (rise * .4f * Rate)));
        Fade(samples, note.Length, fade);
        return Finish(samples);
    }, Wide: spread > 0);

    /// <summary>All partials at one moment: the sum of sin(n * phase), each from the two before it.</summary>
    private static double Wave(ReadOnlySpan<float> partials, double phase)
    {
        var (sin, cos) = Math.SinCos(phase);
        double before = 0;
        double now = sin;
        double sum = 0;
        foreach (float loudness in partials)
        {
            sum += now * loudness;
            (before, now) = (now, 2 * cos * now - before);
        }
        return sum;
    }

    /// <summary>A hiss of which only a band of pitches is heard.</summary>
    private static Instrument Noise(float width, float rise, float fall, float usual) => new((note, seed) =>
    {
        var random = new Random(seed);
        float held = (float)Math.Max(0, note.Length - rise);
        var samples = new float[(int)((rise + held + fall * 5) * Rate)];
        var band = new Band(width);
        for (int i = 0; i < samples.Length; i++)
        {
            float t = (float)i / Rate;
            float along = held > 0 ? Math.Min(1, t / (rise + held)) : 0;
            float middle = note.Pitch * MathF.Pow(note.PitchEnd / note.Pitch, along);

            float loudness = 1;
            if (t < rise) loudness = t / rise;
            else if (t >= rise + held) loudness = MathF.Exp(-(t - rise - held) / fall);
            samples[i] = band.Pass(Hiss(random), middle) * loudness * note.Loudness * .5f;
        }
        return Finish(samples);
    }, Wide: true, usual);

    /// <summary>A soft skin: the pitch falls as it is struck.</summary>
    private static float[] Drum(Note note, int seed)
    {
        var random = new Random(seed);
        var samples = new float[(int)(.9f * Rate)];
        double phase = 0;
        float noise = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            float t = (float)i / Rate;
            phase += Math.Tau * note.Pitch * (1 + .9 * Math.Exp(-t / .028)) / Rate;
            noise += .12f * (Hiss(random) - noise);

            float skin = (float)Math.Sin(phase) * MathF.Exp(-t / .16f);
            float stick = noise * 1.3f * MathF.Exp(-t / .03f);
            samples[i] = (skin + stick) * note.Loudness * .8f * Math.Min(1, i / 60f);
        }
        return Finish(samples);
    }

    private static float Hiss(Random random) => (float)random.NextDouble() * 2 - 1;

    private static void Fade(float[] samples, double after, float seconds)
    {
        for (int i = (int)(after * Rate); i < samples.Length; i++)
            samples[i] *= MathF.Exp(-(i - (float)after * Rate) / (seconds * .6f * Rate));
    }

    // Whatever still sounds at the end of the samples must not end in a click.
    private static float[] Finish(float[] samples)
    {
        int last = Math.Min(600, samples.Length);
        for (int i = 0; i < last; i++) samples[^(i + 1)] *= (float)i / last;
        return samples;
    }
}

/// <summary>Lets a band of pitches pass, whose middle may move.</summary>
internal struct Band(float width)
{
    private float _low, _band;

    public float Pass(float x, float middle)
    {
        float f = 2 * MathF.Sin(MathF.PI * Math.Min(middle, 10000) / Mixer.Rate / 2);
        float q = Math.Min(width, 1.4f);
        // Twice as many steps as samples: the filter stays calm up to its highest middle.
        for (int i = 0; i < 2; i++)
        {
            _low += f * _band;
            _band += f * (x - _low - q * _band);
        }
        return _band * q;
    }
}

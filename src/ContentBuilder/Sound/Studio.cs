using Vantor.Engine;

namespace Vantor.ContentBuilder.Sound;

/// <summary>Plays a piece: all parts in one room, at an even loudness. A loop's echoes ring on over its beginning.</summary>
public static class Studio
{
    private const int Rate = Mixer.Rate;

    public static float[] Play(Piece piece)
    {
        int frames = (int)Math.Round(piece.Length * Rate);
        var stereo = new float[(frames + 6 * Rate) * 2];   // with seconds to spare, in which it rings out
        var sent = new float[stereo.Length];               // what the room answers to
        int seed = 1;
        foreach (var part in piece.Parts) Add(part, stereo, sent, ref seed);

        for (int i = 0; i < sent.Length; i++) sent[i] *= piece.Room;
        new Room(piece.Loops ? 2.6 : 1.2).Answer(sent, stereo);

        var sound = piece.Loops ? Fold(stereo, frames * 2) : Trim(stereo);
        Even(sound, piece.Loudness, stretch: piece.Loops ? sound.Length / 2 : Rate / 10);
        return sound;
    }

    /// <summary>Each note is played from the part's place between left and right.</summary>
    private static void Add(Part part, float[] stereo, float[] sent, ref int seed)
    {
        float turn = (part.Pan + 1) * MathF.PI / 4;
        float left = MathF.Cos(turn) * part.Volume * 1.41f;
        float right = MathF.Sin(turn) * part.Volume * 1.41f;
        var played = new Dictionary<Note, (float[] Left, float[] Right)>();
        foreach (var note in part.Notes)
        {
            // Notes come back many times; only their exact loudness differs.
            float strength = MathF.Round(note.Loudness * 5) / 5;
            float volume = note.Loudness / strength;
            var usual = note with { Start = 0, Loudness = strength };
            if (!played.TryGetValue(usual, out var sides))
            {
                sides.Left = part.Instrument.Play(usual, seed++);
                sides.Right = part.Instrument.Wide ? part.Instrument.Play(usual, seed++) : sides.Left;
                played[usual] = sides;
            }

            int at = (int)(note.Start * Rate) * 2;
            for (int i = 0; i < sides.Left.Length && at < stereo.Length; i++)
            {
                float l = sides.Left[i] * left * volume;
                float r = sides.Right[i] * right * volume;
                stereo[at] += l;
                stereo[at + 1] += r;
                sent[at] += l * part.Room;
                sent[at + 1] += r * part.Room;
                at += 2;
            }
        }
    }

    /// <summary>What rings on after the end of a loop is heard at its beginning.</summary>
    private static float[] Fold(float[] sound, int length)
    {
        for (int i = length; i < sound.Length; i++) sound[i % length] += sound[i];
        return sound[..length];
    }

    /// <summary>Ends a sound where nobody hears it any more.</summary>
    private static float[] Trim(float[] sound)
    {
        float quiet = sound.Max(Math.Abs) * .002f;
        int last = Array.FindLastIndex(sound, x => Math.Abs(x) > quiet);
        int frames = last / 2 + 1;
        int end = Math.Min(frames * 2, sound.Length);
        sound = sound[..end];
        for (int i = 0; i < Math.Min(end, 1500); i++) sound[^(i + 1)] *= i / 1500f;
        return sound;
    }

    /// <summary>Brings the loudest stretch of that many frames to the wanted loudness, as an ear weighs it:
    /// deep tones count less, high ones more.</summary>
    private static void Even(float[] sound, float loudness, int stretch)
    {
        double loudest = 0, sum = 0;
        var power = new double[sound.Length / 2];
        float deepL = 0, deepR = 0, slowL = 0, slowR = 0;
        for (int i = 0; i < power.Length; i++)
        {
            float l = Weigh(sound[i * 2], ref deepL, ref slowL);
            float r = Weigh(sound[i * 2 + 1], ref deepR, ref slowR);
            power[i] = (l * l + r * r) / 2;
            double behind = i >= stretch ? power[i - stretch] : 0;   // what the stretch leaves as it moves on
            sum += power[i] - behind;
            loudest = Math.Max(loudest, sum / stretch);
        }
        if (loudest <= 0) return;

        float gain = loudness / (float)Math.Sqrt(loudest);
        for (int i = 0; i < sound.Length; i++) sound[i] = Round(sound[i] * gain);

        static float Weigh(float x, ref float deep, ref float slow)
        {
            deep += .016f * (x - deep);        // below 110 Hz
            float high = x - deep;
            slow += .2f * (high - slow);       // below 1500 Hz
            return high + .5f * (high - slow);
        }

        // The few peaks over the top are rounded off.
        static float Round(float x)
        {
            float size = Math.Abs(x);
            return size < .7f ? x : MathF.CopySign(.7f + .2f * MathF.Tanh((size - .7f) / .2f), x);
        }
    }
}

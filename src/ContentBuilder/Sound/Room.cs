using Vantor.Engine;

namespace Vantor.ContentBuilder.Sound;

/// <summary>The hall around the players: eight echoes that feed each other and grow darker with each turn.</summary>
internal sealed class Room
{
    /// <summary>How many samples each echo takes to come back. No two of them fall together soon.</summary>
    private static readonly int[] Lengths = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];

    private readonly float[][] _lines = [.. Lengths.Select(length => new float[length])];   // what is under way
    private readonly int[] _at = new int[8];                                                // where each line is read and written
    private readonly float[] _dark = new float[8];                                          // the echoes without their high tones
    private readonly float[] _back;                                                         // how much of an echo the walls give back

    /// <param name="seconds">until a sound has gone</param>
    public Room(double seconds) =>
        _back = [.. Lengths.Select(length => (float)Math.Pow(10, -3.0 * length / Mixer.Rate / seconds))];

    /// <summary>Adds the hall's answer to what was sent into it.</summary>
    public void Answer(float[] sent, float[] stereo)
    {
        Span<float> echo = stackalloc float[8];
        for (int i = 0; i < sent.Length; i += 2)
        {
            float sum = 0, left = 0, right = 0;
            for (int k = 0; k < 8; k++)
            {
                echo[k] = _lines[k][_at[k]];
                _dark[k] += .45f * (echo[k] - _dark[k]);
                sum += _dark[k];

                // Every other one comes from the left.
                if (k % 2 == 0) left += echo[k];
                else right += echo[k];
            }
            for (int k = 0; k < 8; k++)
            {
                _lines[k][_at[k]] = (_dark[k] - sum / 4) * _back[k] + sent[i + k % 2] * .5f;
                _at[k] = (_at[k] + 1) % Lengths[k];
            }
            stereo[i] += left * .5f;
            stereo[i + 1] += right * .5f;
        }
    }
}

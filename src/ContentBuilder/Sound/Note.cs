using System.Globalization;
using System.Text.RegularExpressions;

namespace Vantor.ContentBuilder.Sound;

/// <summary>One note: when and how long it is held, in seconds; its pitch in Hertz, which may slide to another one;
/// and how loud, around 1.</summary>
public readonly record struct Note(double Start, double Length, float Pitch, float PitchEnd, float Loudness)
{
    public static float Hertz(double key) => (float)(440 * Math.Pow(2, (key - 69) / 12)); // 69 is a4
}

/// <summary>Who plays a line of notes: the instrument, and its place in the room.</summary>
public sealed record Part(string Name, Instrument Instrument)
{
    public float Volume { get; init; } = 1;
    /// <summary>-1 is left, 1 is right.</summary>
    public float Pan { get; init; }
    /// <summary>How much of it the room gives back.</summary>
    public float Room { get; init; } = 1;
    /// <summary>The lowest key that steps of a chord begin at.</summary>
    public int From { get; init; } = 60;
    public List<Note> Notes { get; } = [];
}

/// <summary>What a file of notes says: who plays, how long it lasts and under which addresses the game asks for it.</summary>
public sealed record Piece(
    IReadOnlyList<string> Addresses, IReadOnlyList<Part> Parts, double Length, bool Loops, float Room, float Loudness);

/// <summary>Something in a file of notes that can't be played.</summary>
public sealed class NoteException(int line, int column, string text) : Exception(text)
{
    public int Line => line;
    public int Column => column;
}

/// <summary>A word of a file of notes, and where it stands.</summary>
public readonly partial record struct Word(string Text, int Line, int Column)
{
    public NoteException Wrong(string text) => new(Line, Column, text);

    public float Number(float from, float to)
    {
        bool isNumber = float.TryParse(Text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value);
        return isNumber && value >= from && value <= to ? value : throw Wrong($"'{Text}' should be a number from {from} to {to}");
    }

    /// <summary>A key such as c4, f#5 or bb3, as a number of half tones; none when the word is something else.</summary>
    public int? Key()
    {
        if (Text.Length < 2 || Text[0] is < 'a' or > 'g') return null;

        int sharp = Text[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        string octave = sharp == 0 ? Text[1..] : Text[2..];
        if (octave.Length != 1 || !char.IsAsciiDigit(octave[0])) return null;
        return (octave[0] - '0' + 1) * 12 + Chord.Tone(Text[0]) + sharp;
    }

    /// <summary>The words of a line, up to a # that begins one. The signs | ~ and = are words of their own.</summary>
    public static List<Word> Split(string line, int number)
    {
        var words = new List<Word>();
        foreach (Match word in Pattern().Matches(line))
        {
            if (word.Value.StartsWith('#')) break;
            words.Add(new(word.Value, number, word.Index + 1));
        }
        return words;
    }

    [GeneratedRegex(@"[|~=]|[^|~=\s]+")] private static partial Regex Pattern();
}

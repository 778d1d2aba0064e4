/*
 * Tests sound from both ends. SoundTests plays clips through a SoundSource and reads what the
 * Mixer renders, mostly with clips of one constant level, so that the last sample shows directly
 * which sounds were added up and how loud. NotesTests writes scores as text, has SoundKind build
 * them in a temporary folder, and checks either the sound that comes out or the problem reported.
 * Samples are stereo, left and right in turn, so lengths are counted twice.
 */
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Sound;

namespace Vantor.Engine.Tests;

public sealed class SoundTests : IDisposable
{
    private readonly World _world = new();
    private readonly SoundSource _source;
    private Mixer Mixer => _world.Service<Mixer>();

    public SoundTests() => _source = new SceneObject("Sound", _world.Root).Add<SoundSource>();
    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Each call makes a new clip, and that matters: the Mixer treats several starts of the same
    /// clip differently from starts of different ones.
    /// </summary>
    private static SoundClip Level(float level, double seconds = 1) =>
        new("level", Enumerable.Repeat(level, (int)(seconds * Mixer.Rate) * 2).ToArray());

    /// <summary>
    /// One wave takes 441 samples; i / 2 gives left and right the same value.
    /// </summary>
    private static float[] Tone(double seconds)
    {
        var stereo = new float[(int)(seconds * Mixer.Rate) * 2];
        for (int i = 0; i < stereo.Length; i++) stereo[i] = .4f * MathF.Sin(MathF.Tau * (i / 2) / 441);
        return stereo;
    }

    /// <summary>What is heard at the end of the next seconds.</summary>
    private float Hear(double seconds)
    {
        var heard = new float[(int)(seconds * Mixer.Rate) * 2];
        Mixer.Render(heard);
        return heard[^1];
    }

    /// <summary>
    /// The levels add up: .2 and three times .1 make .5, and half the volume .25. The three are
    /// separate clips, so they are not damped as repeats of one. The short ones last .5 seconds and
    /// are over .7 after their start, which leaves .2 at half volume. After 1.1 seconds in all the
    /// long one has ended too.
    /// </summary>
    [Fact]
    public void One_clip_plays_and_others_overlap_it()
    {
        _source.Clip = Level(.2f);
        _source.Volume = 7;
        Assert.Equal(1, _source.Volume);
        _source.Play();
        Assert.Equal(.2f, Hear(.1), .001);
        for (int i = 0; i < 3; i++) _source.PlayOneShot(Level(.1f, .5));
        Assert.Equal(.5f, Hear(.1), .001);
        _source.Volume = .5f;
        Assert.Equal(.25f, Hear(.1), .001);
        _source.Mute = true;
        Assert.Equal(0, Hear(.1));
        _source.Mute = false;
        Assert.Equal(.1f, Hear(.4), .001); // the short ones have ended, also while nobody heard them
        Assert.True(_source.IsPlaying);
        Hear(.3);
        Assert.False(_source.IsPlaying);
    }

    /// <summary>
    /// Here the same clip starts twice at once, which gives .25 and not .4. The third start comes
    /// .1 seconds later and adds its whole .2.
    /// </summary>
    [Fact]
    public void Several_of_a_kind_at_once_are_fuller_but_not_several_times_as_loud()
    {
        var blow = Level(.2f);
        for (int i = 0; i < 2; i++) _source.PlayOneShot(blow);
        Assert.Equal(.25f, Hear(.1), .001);
        _source.PlayOneShot(blow); // a later one has its full strength
        Assert.Equal(.45f, Hear(.1), .001);
    }

    /// <summary>
    /// The clip lasts one second. Paused at .6, it does not move during the two silent seconds: .3
    /// more brings it to .9, still sounding, and the next .3 past its end.
    /// </summary>
    [Fact]
    public void Pause_keeps_the_place_and_an_inactive_object_is_silent()
    {
        _source.Clip = Level(.2f);
        _source.Play();
        Hear(.6);
        _source.Pause();
        Assert.False(_source.IsPlaying);
        Assert.Equal(0, Hear(2));
        _source.Play();
        Assert.Equal(.2f, Hear(.3), .001);
        Assert.Equal(0, Hear(.3));

        _source.Loop = true;
        _source.Play();
        Assert.Equal(.2f, Hear(3.5), .001);
        // Another clip stops the source even while it loops; it has to be started again.
        _source.Clip = Level(.3f);
        Assert.False(_source.IsPlaying);
        _source.Play();
        _source.Object.SetActive(false);
        Assert.Equal(0, Hear(.1));
        Assert.False(_source.IsPlaying);
    }

    /// <summary>
    /// Nothing is rendered here, so the steps of the world alone must carry the clip on. Two
    /// seconds are 120 steps: at 110 it still plays, at 130 it has ended.
    /// </summary>
    [Fact]
    public void Clips_end_in_time_when_nobody_listens()
    {
        _source.Clip = Level(.2f, 2);
        _source.Play();
        for (int i = 0; i < 110; i++) _world.Step();
        Assert.True(_source.IsPlaying);
        for (int i = 0; i < 20; i++) _world.Step();
        Assert.False(_source.IsPlaying);
    }

    [Theory, InlineData(1), InlineData(9)] // decoded at once, and while it plays
    public void An_ogg_file_sounds_like_its_notes_and_loops_without_a_click(int seconds)
    {
        var clip = SoundClip.FromOgg("tone", OggWriter.Pack(Tone(seconds), loops: true));
        Assert.Equal(seconds, clip.Length, 5);
        _source.Clip = clip;
        _source.Loop = true;
        _source.Play();
        // At 2.2 times its length the clip passes from end to start twice, so both seams are among
        // the samples compared below.
        var heard = new float[(int)(seconds * 2.2 * Mixer.Rate) * 2];
        Mixer.Render(heard);
        Assert.InRange(heard.Max(), .37f, .43f);
        // A wave of this length and height moves by 0.006 a sample at most.
        float steepest = Enumerable.Range(1, heard.Length / 2 - 1).Max(i => Math.Abs(heard[i * 2] - heard[i * 2 - 2]));
        // Twice the steepest step of the wave leaves room for the losses of packing, while a jump
        // at a seam would stand out.
        Assert.InRange(steepest, 0, .012f);
    }

    [Fact]
    public void A_broken_file_is_refused_by_name() =>
        Assert.Contains("rain", Assert.Throws<InvalidDataException>(() => SoundClip.FromOgg("rain", new byte[5000])).Message);
}

public sealed class NotesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("notes").FullName;
    public void Dispose() => Directory.Delete(_folder, true);

    private Workshop Build(string file, string text)
    {
        Directory.CreateDirectory(Path.Combine(_folder, "content/sound"));
        File.WriteAllText(Path.Combine(_folder, "content/sound", file), text);
        var shop = new Workshop(Path.Combine(_folder, "content"), Path.Combine(_folder, "out"));
        new SoundKind().Build(shop);
        return shop;
    }

    private const string Tune = "play BGM/a BGM/b\ntempo 120\nbeats 3\nform A A\nlead = tone from c4\n[A]\nchords | Am | C/G |\n";

    [Fact]
    public void Notes_become_a_loop_under_each_address()
    {
        // In the second bar 1 stands for the root of the chord, so over C/G it is C and not G.
        Assert.Empty(Build("tune.music", Tune + "lead | a4:3 | 1:3 |").Problems);
        var clip = SoundClip.Load(Path.Combine(_folder, "out/sound"), "BGM/b.mp3")!;
        Assert.Equal(("b", 6.0), (clip.Name, Math.Round(clip.Length, 3)));
        var heard = new float[(int)(clip.Length * Mixer.Rate) * 2];
        clip.Open().Read(0, heard);
        // A bar takes 1.5 seconds, so the half second from .5 lies in the first bar and the one
        // from 2 in the second.
        Assert.Equal(440, Pitch(.5), 5.0);
        Assert.Equal(261.6, Pitch(2), 5.0); // the lowest tone of C at or above c4

        double Pitch(double at) // upward crossings of zero in half a second
        {
            int from = (int)(at * Mixer.Rate);
            // Crossings in half a second are doubled to give those in a whole one, so the result
            // moves in steps of 2, within the tolerance of 5.
            return Enumerable.Range(from, Mixer.Rate / 2).Count(i => heard[i * 2] < 0 && heard[i * 2 + 2] >= 0) * 2;
        }
    }

    [Theory]
    [InlineData("x.music", Tune + "lead | a4:3 | h4:3 |", "x.music(8,15): 'h4' is no note")]
    [InlineData("x.music", Tune + "lead | a4:3 | c5:2 |", "x.music(8,15): bar 2 has 2 beats in place of 3")]
    [InlineData("x.music", Tune + "lead | a4:3 |", "x.music(8,8): 1 bars where the chords have 2")]
    [InlineData("x.music", Tune + "flute | a4:3 | a4 |", "x.music(8,1): no player 'flute'")]
    [InlineData("x.music", Tune + "chords | Hm |", "x.music(8,10): unknown chord 'Hm'")]
    [InlineData("x.effects", "[FX_sound/a.wav]\nkazoo c4", "x.effects(2,1): unknown instrument 'kazoo'")]
    public void A_note_that_cannot_be_played_is_one_line_with_its_place(string file, string text, string expected) =>
        Assert.Contains(expected, Assert.Single(Build(file, text).Problems).ToString());
}

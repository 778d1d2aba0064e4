/*
 * Plays music and effects through the world's Mixer and measures the samples that come out. The
 * asset store serves clips of one constant level, so a single sample tells what sounds and how
 * loud. Hear alternates six frames with a tenth of a second of rendered sound, which keeps game
 * time and sound time together. Play asks for a track and waits until its clip is loaded, so that
 * a slow loading thread does not disturb the timing.
 */
using System.Xml.Linq;
using Vantor.Engine;

namespace Vantor.Client.Tests;

public sealed class SoundTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("sound").FullName;
    private readonly World _world = new();
    private readonly ManualResetEventSlim _slow = new();
    private static BackgroundMusic Music => BackgroundMusic.Instance;

    // Each sound is one constant level, so that what is heard tells which ones play and how loud.
    private static readonly Dictionary<string, float> Levels = new()
    {
        ["BGM/title.mp3"] = .1f,
        ["BGM/lobby.mp3"] = .2f,
        ["BGM/chapter.mp3"] = .4f,
        ["FX_sound/hit.wav"] = .05f,
        ["Sound/tap"] = .01f,
    };

    public SoundTests()
    {
        _world.Device = new Device(_folder);
        _world.Assets = new AssetStore(_folder);
        _world.Assets.Serve(address =>
        {
            // Holds the loading thread until a test sets _slow, so that this track arrives late at
            // a chosen moment.
            if (address == "BGM/chapter.mp3") _slow.Wait();
            if (!Levels.TryGetValue(address, out float level)) return null;
            // Samples alternate between two channels, so Rate * 2 of them last one second. Music
            // heard for longer is being repeated.
            return new SoundClip(address, Enumerable.Repeat(level, Mixer.Rate * 2).ToArray());
        });
    }

    public void Dispose()
    {
        // Comes first, to free a loading thread that may still wait for the chapter. The folder
        // goes last, after the world that uses it.
        _slow.Set();
        _world.Dispose();
        Directory.Delete(_folder, true);
    }

    /// <summary>Plays on for some seconds and gives the loudness of each tenth.</summary>
    private List<float> Hear(double seconds)
    {
        var heard = new List<float>();
        var tenth = new float[Mixer.Rate / 10 * 2];
        // The added half keeps rounding from losing a tenth and gives one more than asked for: .6
        // runs while i < 6.5, which makes seven entries.
        for (int i = 0; i < seconds * 10 + .5; i++)
        {
            for (int frame = 0; frame < 6; frame++)
            {
                _world.Step();
                Thread.Yield();
            }
            _world.Service<Mixer>().Render(tenth);
            heard.Add(tenth[^1]);
        }
        return heard;
    }

    private void AwaitLoad(string address) => Assert.True(SpinWait.SpinUntil(() =>
    {
        // A step of no length takes in finished loads without moving the fades on.
        _world.Step(0);
        return _world.Assets.IsLoaded<SoundClip>(address);
    }, 10_000));

    private void Play(string track)
    {
        Music.Play(track);
        AwaitLoad($"BGM/{track}.mp3");
    }

    [Fact]
    public void Music_fades_from_one_track_to_the_next_whatever_the_order_and_speed_of_the_wishes()
    {
        Play("title");
        var rise = Hear(3);
        Assert.True(rise[1] < .02f);
        // Music plays at three quarters of its clip: .1 gives .075 for the title, .2 gives .15 for
        // the lobby.
        Assert.Equal(.075f, rise[^1], .001);

        Play("lobby");
        Hear(.5);
        Play("title");
        Hear(.2);
        Play("lobby");
        Play("title");
        Assert.Equal(.075f, Hear(3)[^1], .001);

        // A track that loads for long must not come after one that was asked for later.
        Music.Play("chapter");
        Hear(.1);
        Play("lobby");
        Hear(1);
        _slow.Set();
        AwaitLoad("BGM/chapter.mp3");
        Assert.Equal(.15f, Hear(6)[^1], .001);
        // A track that cannot be loaded leaves the running one as it is.
        Music.Play("no such track");
        Assert.Equal(.15f, Hear(1)[^1], .001);
    }

    [Fact]
    public void A_screen_lowers_the_music_also_while_it_rises_and_the_next_play_lifts_it_again()
    {
        Play("lobby");
        Hear(1.5);
        var lowering = Music.Run(Music.FadeOutBGM());
        // Lowered music keeps a fifth of the clip's level: .2 gives .04.
        Assert.Equal(.04f, Hear(2)[^1], .001);
        Assert.True(lowering.IsDone);
        Music.Run(Music.Stop());
        Assert.Equal(0, Hear(1)[^1], .001);
        Music.Play("lobby");
        Assert.Equal(.15f, Hear(3)[^1], .001);

        Music.SetMute(true);
        Assert.Equal(0, Hear(.1)[^1]);
        Music.SetMute(false);
        // Soon after the mute is lifted the music is audible but far below .15, so it rises again
        // and does not jump.
        Assert.InRange(Hear(.2)[^1], .001f, .03f);
    }

    [Fact]
    public void Effects_overlap_and_both_switches_are_kept()
    {
        var sound = SoundManager.Instance;
        foreach (var address in (string[])["Sound/tap", "FX_sound/hit.wav"]) _world.Assets.Get<SoundClip>(address);
        // PlayFx looks below "FX_sound/", PlayEffect below "Sound/", hence the two addresses
        // loaded above.
        sound.PlayFx("hit.wav");
        sound.PlayFx("hit.wav");
        sound.PlayEffect("tap");
        sound.PlayFx("missing.wav");
        // .05 for the first hit, .0125 for the second and .01 for the tap; the missing clip adds
        // nothing.
        Assert.Equal(.0725f, Hear(.3)[^1], .001); // the second hit only makes the first a little fuller
        // After 1.6 s the wait of 2 s still runs; after 2.4 s the clip, one second long, is
        // sounding.
        sound.Play(new() { soundName = "FX_sound/hit.wav", waitSecond = 2 });
        Assert.Equal(0, Hear(1.5)[^1]);
        Assert.Equal(.05f, Hear(.7)[^1], .001);

        foreach (var (effects, music) in new[] { (0, 0), (0, 1), (1, 0) })
        {
            _world.Device.Preferences.Set("SetFX", effects);
            _world.Device.Preferences.Set("SetBGM", music);
            // A second world on the same device acts as a restart: both switches must be read from
            // the preferences.
            using var again = new World { Device = _world.Device, Assets = _world.Assets };
            // A worker that loads may need longer than all these frames.
            foreach (var address in (string[])["BGM/lobby.mp3", "FX_sound/hit.wav"]) _world.Assets.Get<SoundClip>(address);
            Music.Play("lobby");
            for (int i = 0; i < 200; i++)
            {
                again.Step();
                Thread.Yield();
            }
            SoundManager.Instance.PlayFx("hit.wav");
            again.Step();
            var heard = new float[Mixer.Rate];
            again.Service<Mixer>().Render(heard);
            // The hit lasts longer than the half second rendered, so with effects on the last
            // sample says nothing about music; hence the check for effects == 0.
            Assert.Equal((effects == 1, music == 1), (heard[0] is > .04f and < .06f, heard[^1] > .01f && effects == 0));
            Assert.Equal(music == 0, Music.GetMute());
        }
    }

    [Fact]
    public void Views_sound_without_code()
    {
        var clip = new SoundClip("ding", Enumerable.Repeat(.1f, Mixer.Rate / 5).ToArray()); // a tenth of a second
        var o = new SceneObject("Thing", _world.Root);
        o.SetActive(false);
        o.Add<AttachSound>()._soundDatas = [new() { _soundClip = clip }, new() { _soundClip = clip, _delayTime = .5f }];
        var player = o.Add<ClipPlayer>();
        player.Add(MotionClip.Read(XElement.Parse(
            "<Clip name='turn' length='.3'><Event at='0' call='PlayFX' text='hit.wav'/></Clip>")));
        // Otherwise showing the object could start the clip, and its sound would mix with those of
        // AttachSound.
        player.PlaysByItself = false;
        o.Add<AnimationAttatchSound>()._soundDatas = [new() { _animationClip = "turn", _soundClip = clip }];
        // Frames run before each rendering, so the delay of .5 s, thirty frames, is over in the
        // fifth tenth, entry 4.
        Assert.Equal([.1f, 0, 0, 0, .1f, 0, 0], Shown());
        Assert.Equal([.1f, 0, 0, 0, .1f, 0, 0], Shown()); // each time it is shown
        player.Play("turn");
        Assert.Equal(.1f, Hear(.1)[0], .001);
        Assert.Equal(0, Hear(.5)[^1]);

        List<float> Shown()
        {
            o.SetActive(false);
            // Lets earlier sounds end before the object is shown again.
            Hear(.2);
            o.SetActive(true);
            return Hear(.6).ConvertAll(loudness => MathF.Round(loudness, 3));
        }
    }
}

/*
 * Checks the components that play, hide or recycle effects by building small objects in code and
 * running an otherwise empty world. An object is mostly made hidden, given its components and
 * settings, and only then switched on, so that it starts with everything in place. Steps then
 * moves time on, counted as sixty steps a second, and the test looks at what is active, heard or
 * moved.
 */
using System.Numerics;
using System.Xml.Linq;
using Vantor.Engine;

namespace Vantor.Client.Tests;

public sealed class EffectTests : IDisposable
{
    private readonly World _world = new();
    public void Dispose() => _world.Dispose();


    /// <summary>
    /// The half guards against rounding and makes one step more than the exact number: .15 seconds
    /// give 9.5 and so ten steps.
    /// </summary>
    private void Steps(double seconds)
    {
        for (int i = 0; i < seconds * 60 + .5; i++) _world.Step();
    }

    private SceneObject Hidden(string name)
    {
        var o = new SceneObject(name, _world.Root);
        o.SetActive(false);
        return o;
    }

    private static Particles Spray(SceneObject o, float duration, float lifetime)
    {
        var spray = o.Add<Particles>();
        (spray.Duration, spray.StartLifetime) = (duration, lifetime);
        return spray;
    }

    [Theory, InlineData(typeof(AutoDestroyEffect)), InlineData(typeof(BattleEffect))]
    public void An_effect_goes_back_to_its_pool_when_it_has_played_each_time(Type kind)
    {
        var template = new SceneObject("spark");
        // The grains are over after .2 + .1 = .3 seconds. The first look comes after ten steps,
        // about .17 seconds, and the second after 35, about .58.
        Spray(new SceneObject("grains", template), .2f, .1f);
        template.Add((Component)Activator.CreateInstance(kind)!);
        GlobalPoolManager.Get.RegisterGameObjectPool("spark", template, 1);
        // The second round shows that an effect which came back can be played and returned again.
        for (int i = 0; i < 2; i++)
        {
            GlobalPoolManager.Get.Acquire("spark", _world.Root)!.SetActive(true);
            Steps(.15);
            Assert.Equal(1, GlobalPoolManager.Get.GetUseCount("spark"));
            Steps(.4);
            Assert.Equal(0, GlobalPoolManager.Get.GetUseCount("spark"));
        }
    }

    [Fact]
    public void The_longest_system_decides_when_an_effect_is_hidden()
    {
        var o = Hidden("effect");
        Spray(o, 1, .5f);
        // The child lasts 2 + 1 = 3 seconds and its parent only 1.5. The two looks fall at about
        // 2.92 and 3.13 seconds, on either side of the child's end.
        Spray(new SceneObject("child", o), 2, 1);
        o.Add<ParticleAutoSetOff>();
        o.SetActive(true);
        Steps(2.9);
        Assert.True(o.IsActive);
        Steps(.2);
        Assert.False(o.IsActive);
    }

    [Theory, InlineData(false, "abc"), InlineData(true, "1 of them")]
    public void Clips_play_in_order_or_one_at_random(bool random, string expected)
    {
        var o = Hidden("banner");
        var heard = "";
        var player = o.Add<ClipPlayer>();
        foreach (var name in (string[])["a", "b", "c"])
        {
            // Halfway through, each clip reports its own name, so heard records which clips played
            // and in what order.
            var tells = $"<Event at='.05' call='OnAnimationNotify' text='{name}'/>";
            player.Add(MotionClip.Read(XElement.Parse($"<Clip name='{name}' length='.1'>{tells}</Clip>")));
        }
        // Off, so that only PlayAnimations starts a clip.
        player.PlaysByItself = false;
        o.Add<AnimationNotify>().OnAnimEvent = name => heard += name;
        var play = o.Add<PlayAnimations>();
        (play._isRandomPlay, play._animationNames) = (random, ["a", "missing", "b", "c"]);
        // In order, a name without a clip is passed over. Picked at random it could leave nothing
        // heard, so it is taken out first.
        if (random) play._animationNames.Remove("missing");
        o.SetActive(true);
        Steps(1);
        Assert.Equal(expected, random ? heard.Length + " of them" : heard);
    }

    [Fact]
    public void A_running_picture_begins_anew_when_it_is_shown_again()
    {
        var o = Hidden("mist");
        var picture = o.Add<ScrollingImage>();
        var scroll = o.Add<fx_scrolling_uv>();
        (scroll.m_mainOffset, scroll.m_mainScrollSpeed) = (new(.5f, 0), Vector2.One);
        o.SetActive(true);
        Steps(1);
        // X falls from .5 by 1 and Y rises from 0 by 1. The tolerance of .02 has room for the one
        // extra step of 1/60.
        Assert.Equal(-.5f, picture.Offset.X, .02f);
        Assert.Equal(1, picture.Offset.Y, .02f);
        o.SetActive(false);
        o.SetActive(true);
        // No step runs in between, so switching the object on must itself reset the offset.
        Assert.Equal(new Vector2(.5f, 0), picture.Offset);
    }

    [Fact]
    public void A_clip_on_the_wall_clock_goes_on_while_the_game_stands_still()
    {
        var o = Hidden("note");
        o.Add<ClipPlayer>().Add(MotionClip.Read(XElement.Parse("<Clip name='in' length='.3'><Track alpha='0:0 0.3:1'/></Clip>")));
        o.Add<RealTimeAnimationPlay>().clipName = "in";
        // At scale 0 the game's clock stands still, so only real time can bring the .3 second clip
        // to its end within the 22 steps.
        _world.Clock.Scale = 0;
        o.SetActive(true);
        Steps(.35);
        Assert.Equal(1, o.Get<Group>()!.Alpha);
    }
}

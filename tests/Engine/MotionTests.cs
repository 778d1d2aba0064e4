/*
 * Tests what moves by itself: clips read from XML, tweens and particles. Objects are put in a
 * World that is stepped by hand, with StepUntil going on until a condition holds or the given time
 * is over, and its result telling which. A step is a sixtieth of a second, so durations can be
 * checked as exact numbers of frames. Listener takes the calls that clips make.
 */
using System.Numerics;
using System.Xml;
using System.Xml.Linq;

namespace Vantor.Engine.Tests;

/// <summary>
/// Events find Notify by name: one with text alone reaches the first form, one with text2 as well
/// the second, which joins both, so "b" and "c" are heard as "bc".
/// </summary>
public sealed class Listener : Component
{
    public readonly List<string> Heard = [];
    public void Notify(string text) => Heard.Add(text);
    public void Notify(string text, string more) => Heard.Add(text + more);
}

public class MotionTests
{
    private readonly World _world = new();

    /// <summary>
    /// The view joins the world last, when its clips and listener are complete. Root starts at 5,0
    /// so that a test can tell a move relative to its place from one to a fixed point.
    /// </summary>
    private (ClipPlayer, Listener, SceneObject Root) View(string clips)
    {
        var view = new SceneObject("View");
        var root = new SceneObject("Root", view);
        root.Box.Position = new(5, 0);
        var player = view.Add<ClipPlayer>();
        player.PlaysByItself = false;
        // Without SetLineInfo the parsed elements would not know their lines, and a broken clip
        // could not name its own.
        var xml = XElement.Parse($"<V>{clips}</V>", LoadOptions.SetLineInfo);
        foreach (var clip in xml.Elements()) player.Add(MotionClip.Read(clip));
        var listener = view.Add<Listener>();
        view.SetParent(_world.Root);
        return (player, listener, root);
    }

    [Fact]
    public void A_clip_moves_objects_calls_operations_and_ends_in_its_last_pose()
    {
        var (player, listener, root) = View("""
            <Clip name="in" length="0.5">
              <Track of="Root" scale="0:0.8 0.4:1 easeOutBack" move="0:0,-40 0.4:0,0" alpha="0:0 0.1:1"/>
              <Event at="0" call="Notify" text="a"/>
              <Event at="0.3" call="Notify" text="b" text2="c"/>
            </Clip>
            """);
        // Play sets the first pose at once, before any step: the move of 0,-40 is added to 5,0.
        Assert.True(player.Play("in"));
        Assert.Equal(new Vector2(5, -40), root.Box.Position);
        Assert.Equal(0, root.Get<Group>()!.Alpha);
        Assert.True(_world.StepUntil(() => !player.IsPlaying("in")));
        // Half a second is 30 frames. The tracks end at 0.4, but the clip lasts for its whole
        // length and keeps their last values.
        Assert.Equal(30, _world.Clock.Frame);
        Assert.Equal((new Vector2(5, 0), Vector2.One), (root.Box.Position, root.Box.Scale));
        Assert.Equal(["a", "bc"], listener.Heard);
    }

    [Fact]
    public void Waiting_ends_for_a_missing_clip_an_inactive_object_and_a_loop()
    {
        var (player, listener, _) = View("""
            <Clip name="idle" length="0.2" loop="true">
              <Track of="Root" spin="0:0 0.2:10"/>
              <Event at="0.1" call="Notify" text="x"/>
            </Clip>
            """);
        // The waiting runs on another object, so it is not cut off itself when the player's object
        // is switched off below.
        var owner = _world.Scenes.New("owner").Add<Listener>();
        var missing = owner.Run(player.Played("nothing"));
        Assert.True(missing.IsDone);
        // Waiting for a loop ends after one round of 0.2 seconds, though the clip plays on. Its
        // event comes at 0.1, 0.3 and 0.5, which makes three.
        var loop = owner.Run(player.Played("idle"));
        Assert.True(_world.StepUntil(() => loop.IsDone, 0.3));
        Assert.True(player.IsPlaying("idle"));
        Assert.True(_world.StepUntil(() => listener.Heard.Count == 3, 0.5));
        // Switching the object off ends a wait under way with the next step; a wait begun after
        // that is over at once.
        var cut = owner.Run(player.Played("idle"));
        player.Object.SetActive(false);
        _world.Step();
        Assert.True(cut.IsDone);
        Assert.True(owner.Run(player.Played("idle")).IsDone);
    }

    [Theory]
    [InlineData("""<Clip name="a"><Track of="Root" scael="0:1"/></Clip>""", "scael")]
    [InlineData("""<Clip name="a"><Track of="Root" scale="0:1 0.2:2 easeOutBakc"/></Clip>""", "easeOutBakc")]
    [InlineData("""<Clip name="a"><Track of="Root" scale="0.3:1 0.2:2"/></Clip>""", "0.2:2")]
    public void A_broken_clip_names_its_line_and_what_is_wrong(string clip, string named)
    {
        var e = Assert.Throws<XmlException>(() => View("\n" + clip));
        Assert.Contains(named, e.Message);
        Assert.Equal(2, e.LineNumber);
    }

    /// <summary>
    /// A quarter of a second is 15 frames, and X must be exactly 100, not nearly. The scaling lasts
    /// until .3, so it is still under way when the object is destroyed.
    /// </summary>
    [Fact]
    public void Tweens_end_exactly_and_die_with_their_object()
    {
        var o = _world.Scenes.New("o");
        int done = 0;
        o.MoveTo(new(100, 0), .25f).Then(() => done++);
        o.ScaleTo(new(2), .1f, delay: .2f);
        Assert.True(_world.StepUntil(() => done == 1, 1));
        Assert.Equal(100, o.Box.X);
        Assert.Equal(15, _world.Clock.Frame);
        o.MoveTo(Vector2.Zero, .25f).Then(() => done++);
        o.Destroy();
        // A second is far more than the second move needs, so done would be 2 if it had outlived
        // its object.
        for (int i = 0; i < 60; i++) _world.Step();
        Assert.Equal(1, done);
    }

    [Fact]
    public void Particles_end_with_their_last_grain()
    {
        var p = _world.Scenes.New("p").Add<Particles>();
        p.Duration = .2f;
        p.StartLifetime = .5f;
        p.Rate = 100;
        // Grains are made for .2 seconds and live for .5, so the last goes at about .7. The middle
        // wait runs past the end of the making and must time out, since the grains already made
        // are still alive.
        Assert.True(_world.StepUntil(() => p.IsAlive(), .1));
        Assert.False(_world.StepUntil(() => !p.IsAlive(), .3));
        Assert.True(_world.StepUntil(() => !p.IsAlive(), 1));
    }
}

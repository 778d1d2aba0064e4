/*
 * Drives text components frame by frame in a world of their own. New puts the component beside a
 * Label on a fresh object, Steps lets frames pass, and the tests then compare the label's text
 * with the number or time last asked for.
 */
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.Client.Tests;

public class LivingTextTests
{
    private readonly World _world = new();

    private T New<T>(out Label label) where T : Component, new()
    {
        var o = _world.Scenes.New("text");
        label = o.Add<Label>();
        return o.Add<T>();
    }

    /// <summary>
    /// A sixtieth of a second has no exact binary form, so the sum may give one frame more than
    /// expected; the tests leave slack for it.
    /// </summary>
    private void Steps(double seconds)
    {
        for (double t = 0; t < seconds; t += 1 / 60.0) _world.Step();
    }

    [Fact]
    public void A_number_counts_to_the_last_value_asked_for_however_often_it_changes()
    {
        var effect = New<TextChangeEffect>(out var label);
        var normal = label.Color;
        // Beyond int.MaxValue (2,147,483,647), so a count kept in an int would overflow.
        effect.SetNum(0, 3_000_000_000, 1);
        Steps(.5);
        Assert.NotEqual(normal, label.Color);
        effect.SetNum(50, 20, .2f, "x{0}");
        Steps(1.2);
        Assert.Equal(("x20", normal, System.Numerics.Vector2.One), (label.Text, label.Color, effect.Box.Scale));

        var counter = New<TextLerpValue>(out label);
        int done = 0;
        counter.SetOnComplete(() => done++);
        _world.Step();
        counter.Play(1000, .5f);
        Steps(.2);
        counter.Play(2500, .5f);
        Steps(.2);
        counter.Object.SetActive(false); // hidden on its way
        // Hiding shows the last target at once but does not count as completion; the single one
        // below comes from Play(4000).
        Assert.Equal(("2,500", 0), (label.Text, done));
        counter.Object.SetActive(true);
        counter.Play(4000, .1f);
        Steps(.3);
        Assert.Equal(("4,000", 1), (label.Text, done));
    }

    [Fact]
    public void A_countdown_moves_also_over_days_and_ends_once()
    {
        TimeManager.SetUTCStandard(1_800_000_000);
        var tracker = New<TimeTracker>(out var label);
        int ended = 0;
        tracker.OnComplete += () => ended++;
        var start = TimeManager.GetCurrentDateTime();
        // A target already past shows dashes and raises no OnComplete.
        tracker.SetTargetTimeUtc(start.AddSeconds(-5));
        Steps(.1);
        Assert.Equal(("--:--:--", 0), (label.Text, ended));
        tracker.SetTargetTimeUtc(start.AddDays(10));
        Steps(3);
        Assert.Equal(10 * 86400 - 3, tracker.RemainSeconds, 1.1);
        tracker.SetTargetTimeUtc(TimeManager.GetCurrentDateTime().AddSeconds(2));
        Steps(4);
        Assert.Equal(("00:00:00", 1), (label.Text, ended));
    }

    /// <summary>
    /// 3725 s are 1 h 2 min 5 s; mm_SS drops the hour.
    /// </summary>
    [Theory]
    [InlineData(3725, TextFormat.mm_SS, "02:05")]
    [InlineData(3725, TextFormat.HH_mm_SS, "01:02:05")]
    [InlineData(125.5, TextFormat.mm_SS_FF, "02:05.5")]
    public void A_clock_is_written_in_its_view_s_form(double seconds, TextFormat format, string written) =>
        Assert.Equal(written, TimeTracker.Clock(TimeSpan.FromSeconds(seconds), format));
}

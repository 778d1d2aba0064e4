using System.Diagnostics;
using System.Globalization;
using System.Runtime;

namespace Vantor.Desktop;

/// <summary>Times the steps of the game. The log tells of each that halts the picture, and at the end how long the longest was.</summary>
internal sealed class StepWatch : IDisposable
{
    public const string Told = " step took ";
    private const double Halts = .04;

    private double _longest;

    /// <param name="seconds">of game time; none for a step as fast as it goes</param>
    public void Step(World world, double? seconds = null)
    {
        var (compiled, collected, waited, begun) = (JitInfo.GetCompilationTime(currentThread: true), GC.GetTotalPauseDuration(), Waited(), Stopwatch.GetTimestamp());
        if (seconds is { } time) world.Step(time); else world.StepAhead();
        double took = Stopwatch.GetElapsedTime(begun).TotalSeconds - (Waited() - waited);
        _longest = Math.Max(_longest, took);
        if (took > Halts)
            Log.Info($"A{Told}{took * 1000:0} ms, with {(JitInfo.GetCompilationTime(currentThread: true) - compiled).TotalMilliseconds:0} ms of compiling and {(GC.GetTotalPauseDuration() - collected).TotalMilliseconds:0} ms of collecting");
    }

    /// <summary>Seconds for which this thread could have worked while the machine was busy with other programs.</summary>
    public static double Waited()
    {
        const string delays = "/proc/thread-self/schedstat";
        return File.Exists(delays) ? long.Parse(File.ReadAllText(delays).Split(' ')[1], CultureInfo.InvariantCulture) / 1e9 : 0;
    }

    public void Dispose() => Log.Info(string.Create(CultureInfo.InvariantCulture, $"The longest{Told}{_longest * 1000:0.0} ms"));
}

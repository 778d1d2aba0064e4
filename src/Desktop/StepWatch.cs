using System.Buffers.Text;
using System.Diagnostics;
using System.Globalization;
using System.Runtime;
using Microsoft.Win32.SafeHandles;

namespace Vantor.Desktop;

/// <summary>Times the steps of the game. The log tells of each that halts the picture, and at the end how long the longest was.</summary>
internal sealed class StepWatch : IDisposable
{
    public const string Told = " step took ";
    private const double Halts = .04;

    private readonly Waiting _waiting = new();
    private double _longest;

    /// <param name="seconds">of game time; none for a step as fast as it goes</param>
    public void Step(World world, double? seconds = null)
    {
        var (compiled, collected, waited, begun) = (JitInfo.GetCompilationTime(currentThread: true), GC.GetTotalPauseDuration(), _waiting.Seconds, Stopwatch.GetTimestamp());
        if (seconds is { } time) world.Step(time); else world.StepAhead();
        double took = Stopwatch.GetElapsedTime(begun).TotalSeconds - (_waiting.Seconds - waited);
        _longest = Math.Max(_longest, took);
        if (took > Halts)
            Log.Info($"A{Told}{took * 1000:0} ms, with {(JitInfo.GetCompilationTime(currentThread: true) - compiled).TotalMilliseconds:0} ms of compiling and {(GC.GetTotalPauseDuration() - collected).TotalMilliseconds:0} ms of collecting");
    }

    public void Dispose()
    {
        _waiting.Dispose();
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"The longest{Told}{_longest * 1000:0.0} ms"));
    }
}

/// <summary>How long the thread that made it could have worked while the machine was busy with other programs. Made to be asked in each frame.</summary>
internal sealed class Waiting : IDisposable
{
    private const string Delays = "/proc/thread-self/schedstat";
    private readonly SafeFileHandle? _delays = File.Exists(Delays) ? File.OpenHandle(Delays) : null;

    public double Seconds
    {
        get
        {
            if (_delays == null) return 0;
            Span<byte> told = stackalloc byte[80];
            told = told[..RandomAccess.Read(_delays, told, 0)];
            return Utf8Parser.TryParse(told[(told.IndexOf((byte)' ') + 1)..], out long nanoseconds, out _) ? nanoseconds / 1e9 : 0;
        }
    }

    public void Dispose() => _delays?.Dispose();
}

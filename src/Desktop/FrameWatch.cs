using System.Buffers.Text;
using System.Diagnostics;
using System.Globalization;
using System.Runtime;
using Microsoft.Win32.SafeHandles;

namespace Vantor.Desktop;

/// <summary>Times the frames of the game, from input to picture. The log tells of each that a player notices,
/// and at the end how long the longest was.</summary>
internal sealed class FrameWatch : IDisposable
{
    /// <summary>Stands in each line that the log gets from here.</summary>
    public const string Told = " frame took ";
    /// <summary>Milliseconds: a player notices a longer frame.</summary>
    private const double Noticed = 40;

    private readonly Waiting _waiting = new();
    private Moment _begun;
    private Moment? _drawing;
    private double _longest;

    private readonly record struct Moment(long Time, double Waited, TimeSpan Compiled, TimeSpan Collected)
    {
        /// <summary>Milliseconds of work since then.</summary>
        public double To(Moment later) =>
            Stopwatch.GetElapsedTime(Time, later.Time).TotalMilliseconds - (later.Waited - Waited) * 1000;
    }

    private Moment Now => new(
        Stopwatch.GetTimestamp(),
        _waiting.Seconds,
        JitInfo.GetCompilationTime(currentThread: true),
        GC.GetTotalPauseDuration());

    public void Begin()
    {
        _begun = Now;
        _drawing = null;
    }

    /// <summary>The game has made its step; what follows is drawing.</summary>
    public void Draw() => _drawing = Now;

    public void End()
    {
        var now = Now;
        double took = _begun.To(now);
        _longest = Math.Max(_longest, took);
        if (took <= Noticed) return;

        double drawing = _drawing?.To(now) ?? 0;
        double compiling = (now.Compiled - _begun.Compiled).TotalMilliseconds;
        double collecting = (now.Collected - _begun.Collected).TotalMilliseconds;
        Log.Info($"A{Told}{took:0} ms, {drawing:0} of them for drawing, "
            + $"with {compiling:0} ms of compiling and {collecting:0} ms of collecting");
    }

    public void Dispose()
    {
        _waiting.Dispose();
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"The longest{Told}{_longest:0.0} ms"));
    }
}

/// <summary>How long the thread that made it could have worked while the machine was busy with other programs.
/// Made to be asked in each frame.</summary>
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
            // The second of the numbers that stand there.
            var waited = told[(told.IndexOf((byte)' ') + 1)..];
            return Utf8Parser.TryParse(waited, out long nanoseconds, out _) ? nanoseconds / 1e9 : 0;
        }
    }

    public void Dispose() => _delays?.Dispose();
}

namespace Vantor.Engine;

/// <summary>Time as the game sees it. It moves only when the world is stepped, so a test can play minutes in moments.</summary>
public sealed class GameClock
{
    /// <summary>Game seconds since the start; they run at <see cref="Scale"/> times real time.</summary>
    public double Time { get; private set; }
    public double RealTime { get; private set; }
    public float Delta { get; private set; }
    public float RealDelta { get; private set; }
    public long Frame { get; private set; }
    public float Scale { get; set; } = 1;

    /// <summary>The device's date. Game rules use the server's clock instead.</summary>
    public DateTime UtcNow => _start + TimeSpan.FromSeconds(RealTime);

    private readonly DateTime _start;

    public GameClock(DateTime? start = null) => _start = start ?? DateTime.UtcNow;

    internal void Advance(double seconds)
    {
        Frame++;
        RealDelta = (float)Math.Min(seconds, 60); // what moves makes up for no night that the machine slept
        Delta = RealDelta * Scale;
        RealTime += seconds;
        Time += seconds * Scale;
    }
}

namespace Vantor.Server.Service;

/// <summary>The time of all game rules, in UTC. It can be moved, to try days, seasons and maintenance without waiting.</summary>
public sealed class ServerClock(TimeProvider time)
{
    private long _movedTicks;

    public DateTime Now => time.GetUtcNow().UtcDateTime.AddTicks(Interlocked.Read(ref _movedTicks));

    public void Move(TimeSpan by) => Interlocked.Add(ref _movedTicks, by.Ticks);
}

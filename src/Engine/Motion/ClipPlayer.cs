using System.Collections;

namespace Vantor.Engine;

/// <summary>One clip in a player. Its time can be read and set, also while it plays.</summary>
public sealed class ClipState(MotionClip clip)
{
    public MotionClip Clip => clip;
    public bool Enabled { get; set; }
    public float Length => clip.Length;
    public float Time { get; set; }
    public float Speed { get; set; } = 1;
    /// <summary>Passes played: above 1 in a loop after its first round.</summary>
    public float NormalizedTime { get => Length > 0 ? Time / Length : 1; set => Time = value * Length; }
    internal int NextEvent;
}

/// <summary>Plays the named clips of a view, one at a time. Switching the object off stops it.</summary>
public sealed class ClipPlayer : Component
{
    private readonly Dictionary<string, MotionClip> _clips = [];
    [NotCloned] private Dictionary<string, ClipState>? _states;
    [NotCloned] private Pose? _pose;
    [NotCloned] private ClipState? _current;

    /// <summary>The clip that <see cref="Play()"/> plays.</summary>
    public string? Default { get; set; }
    /// <summary>Plays the default clip whenever the object is shown.</summary>
    public bool PlaysByItself { get; set; } = true;
    /// <summary>At the pace of the wall clock, whatever the game's time does.</summary>
    public bool RealTime { get; set; }

    public IEnumerable<string> Names => _clips.Keys;
    public MotionClip? this[ClipRole role] => _clips.Values.FirstOrDefault(c => c.Role == role);

    public void Add(MotionClip clip)
    {
        _clips[clip.Name] = clip;
        if (clip.Role is ClipRole.None or ClipRole.Idle) Default ??= clip.Name;
    }

    public bool Has(string name) => _clips.ContainsKey(name);
    public MotionClip? Clip(string name) => _clips.GetValueOrDefault(name);

    public ClipState? State(string name)
    {
        if (!_clips.TryGetValue(name, out var clip)) return null;
        _states ??= [];
        if (!_states.TryGetValue(name, out var state)) _states[name] = state = new ClipState(clip);
        return state;
    }

    protected override void OnEnabled()
    {
        if (PlaysByItself) Play();
    }

    protected override void OnDisabled() => Stop();

    public bool Play() => Default != null && Play(Default);

    /// <summary>Starts a clip from its beginning in place of any other;
    /// false, with a log line, when there is none of that name.</summary>
    public bool Play(string name)
    {
        if (State(name) is not { } state)
        {
            Log.Warning($"'{Object.Path}' has no clip '{name}'");
            return false;
        }
        Stop();
        _current = state;
        state.Time = 0;
        state.NextEvent = 0;
        state.Enabled = true;
        Sample();
        return true;
    }

    public void Stop()
    {
        if (_current == null) return;
        _current.Enabled = false;
        _current = null;
    }

    /// <summary>Takes back what its clips have changed, so that the object can be used anew.</summary>
    public void Undo()
    {
        Stop();
        _pose?.Undo();
    }

    public bool IsPlaying() => _current is { Enabled: true };
    public bool IsPlaying(string name) => _current is { Enabled: true } s && s == State(name);

    /// <summary>Shows the present moment at once.</summary>
    public void Sample()
    {
        if (_current != null) Show(_current.Clip, Moment(_current));
    }

    /// <summary>Shows one moment of a clip without playing it.</summary>
    public void Show(string name, float time)
    {
        if (_clips.TryGetValue(name, out var clip)) Show(clip, time);
    }

    private void Show(MotionClip clip, float time) => (_pose ??= new(Object)).Apply(clip, time);

    /// <summary>Plays a clip and waits for its end. A missing clip or an inactive object ends the wait at once,
    /// a loop after its first round or when it rests.</summary>
    public IEnumerator Played(string name)
    {
        if (!Object.IsActive || !Play(name)) yield break;
        var state = _current!;
        while (state.Enabled && _current == state && state.NormalizedTime < 1 && !Rests(state)) yield return null;
    }

    private bool Rests(ClipState state) => state.Clip.Loops && Object.IsAtRest;

    private static float Moment(ClipState s)
    {
        if (s.Time <= s.Length) return s.Time;
        return s.Clip.Loops && s.Length > 0 ? s.Time % s.Length : s.Length;
    }

    protected override void OnMotion()
    {
        if (_current is not { Enabled: true } state || Rests(state)) return;
        float before = state.Time;
        state.Time += (RealTime ? World.Clock.RealDelta : World.Clock.Delta) * state.Speed;
        bool isOver = !state.Clip.Loops && state.Time >= state.Length;
        Sample();
        RaiseEvents(state, before);
        if (isOver && _current == state)
        {
            Stop();
            state.Time = state.Length;
        }
    }

    private void RaiseEvents(ClipState state, float before)
    {
        var events = state.Clip.Events;
        if (events.Count == 0) return;
        bool repeats = state.Clip.Loops && state.Length > 0;
        bool beganAnew = repeats && (int)(state.Time / state.Length) > (int)(before / state.Length);
        if (beganAnew)
        {
            Raise(float.MaxValue); // what is left of the last round
            state.NextEvent = 0;
        }
        Raise(Moment(state));

        void Raise(float until)
        {
            while (state.NextEvent < events.Count && events[state.NextEvent].At <= until && _current == state)
            {
                var e = events[state.NextEvent++];
                foreach (var c in Object.Components.ToArray()) Operations.TryCall(c, e.Call, e.Arguments);
            }
        }
    }
}

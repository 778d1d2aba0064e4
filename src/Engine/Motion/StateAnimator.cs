namespace Vantor.Engine;

/// <summary>Plays clips as states: its layers play beside each other, each one in one state at a time.</summary>
public sealed class StateAnimator : Component
{
    private sealed class Layer : IOwnedData
    {
        public string Name = "";
        public float Time;
        public readonly Dictionary<string, (MotionClip Clip, string? Next)> States = [];
        public string? First, Current;
    }

    private readonly List<Layer> _layers = [];
    private readonly Dictionary<string, float> _parameters = [];
    [NotCloned] private Pose? _pose;

    /// <summary>Adds a state; the first one of a layer starts by itself.
    /// After a clip that does not loop the next state follows, when one is named.</summary>
    public void Add(MotionClip clip, string layer = "Base", string? next = null)
    {
        if (_layers.Find(l => l.Name == layer) is not { } at) _layers.Add(at = new Layer { Name = layer });
        at.States[clip.Name] = (clip, next);
        at.First ??= clip.Name;
    }

    private Layer? LayerAt(int index) => _layers.ElementAtOrDefault(index);

    public int LayerOf(string state) => _layers.FindIndex(l => l.States.ContainsKey(state));
    public bool HasState(string state, int layer = 0) => LayerAt(layer)?.States.ContainsKey(state) == true;
    public string? StateOf(int layer) => LayerAt(layer)?.Current;
    public float LengthOf(string state) => LayerAt(LayerOf(state))?.States[state].Clip.Length ?? 0;

    public bool HasParameter(string name) => _parameters.ContainsKey(name);
    public float this[string parameter]
    {
        get => _parameters.GetValueOrDefault(parameter);
        set => _parameters[parameter] = value;
    }

    /// <summary>Starts a state from its beginning, in its layer or wherever it is found.
    /// A missing one changes nothing but the log.</summary>
    public bool Play(string state, int layer = -1, float normalizedTime = 0)
    {
        if (layer < 0) layer = LayerOf(state);
        if (!HasState(state, layer))
        {
            Log.Warning($"'{Object.Path}' has no state '{state}'");
            return false;
        }
        var at = _layers[layer];
        at.Current = state;
        at.Time = normalizedTime * at.States[state].Clip.Length;
        return true;
    }

    /// <summary>Moves all layers on and shows them; a step of 0 shows what was just set.</summary>
    public void Evaluate(float seconds)
    {
        _pose ??= new(Object);
        foreach (var layer in _layers)
        {
            if ((layer.Current ??= layer.First) is not { } state) continue;
            var (clip, next) = layer.States[state];
            layer.Time += seconds;
            if (clip.Loops && clip.Length > 0) layer.Time %= clip.Length;
            _pose.Apply(clip, layer.Time);

            bool isOver = !clip.Loops && layer.Time >= clip.Length;
            if (isOver && next != null && layer.States.ContainsKey(next)) Begin(layer, next);
        }
    }

    private static void Begin(Layer layer, string? state)
    {
        layer.Current = state;
        layer.Time = 0;
    }

    protected override void OnEnabled()
    {
        foreach (var layer in _layers) Begin(layer, layer.First);
    }

    protected override void OnMotion() => Evaluate(World.Clock.Delta);
}

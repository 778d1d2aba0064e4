namespace Vantor.Client;

/// <summary>
/// Shows a film: a view that plays itself. Its clip "film" is what happens and how long it takes; its sound is a track of
/// the same name.
/// </summary>
public sealed class FilmPlayer : Component
{
    [NotCloned] private SceneObject? _film;
    [NotCloned] private ClipPlayer? _clip;
    [NotCloned] private SoundSource? _track;

    /// <summary>Told once, at the end. A film that is missing ends at once, so that nobody waits for it.</summary>
    [NotCloned] public Action? Ended;
    public bool Mute { get; set; }

    public void Play(string file)
    {
        Stop();
        var name = Path.GetFileNameWithoutExtension(file);
        var template = World.Assets.Get<SceneObject>($"Film/{name}.prefab");
        if (template == null)
        {
            Ended?.Invoke();
            return;
        }

        _film = template.Clone(Object);
        _film.Box.Fill();
        _clip = _film.Get<ClipPlayer>();
        _track = _film.GetOrAdd<SoundSource>();
        _track.Clip = World.Assets.Get<SoundClip>($"Film/{name}.ogg");
        _track.Mute = Mute;
        _track.Volume = 0;
        _track.Play();
        if (_clip?.Play("film") != true) Ended?.Invoke();
    }

    public void Pause()
    {
        if (_clip?.State("film") is { } state) state.Speed = 0;
        _track?.Pause();
    }

    public void Stop()
    {
        _film?.Destroy();
        _film = null;
        _clip = null;
        _track = null;
    }

    protected override void OnLateFrame()
    {
        if (_clip == null) return;

        // The sound comes and goes with the picture.
        _track?.Volume = 1 - (_film?.Find("Curtain")?.Get<Group>()?.Alpha ?? 0);
        if (_clip.IsPlaying()) return;
        _clip = null;
        Ended?.Invoke();
    }

    protected override void OnDisabled() => Stop();
}

namespace Vantor.Client;

/// <summary>Effect sounds by name, and the switch that silences them.</summary>
public sealed class SoundManager : SingletonGameObject<SoundManager>
{
    private SoundSource? _fx;
    private SoundSource Fx => _fx ??= Object.GetOrAdd<SoundSource>();

    protected override void OnCreated() => Fx.Mute = World.Device.Preferences.Number("SetFX", 1) != 1;

    public void MuteFxSound(bool mute) => Fx.Mute = mute;
    public void PlayFX(string name) { if (World.Assets.Get<SoundClip>("FX_sound/" + name) is { } clip) Fx.PlayOneShot(clip); }
}

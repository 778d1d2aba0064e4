namespace Vantor.Client;

/// <summary>A page of the gallery: every piece of music and every effect, to be heard with a tap.</summary>
public sealed class GallerySounds : Component
{
    private SceneObject _sound = null!;

    protected override void OnCreated()
    {
        var music = Object.GetOrAdd<SoundSource>();
        music.Loop = true;

        var folder = World.Assets.PathOf("sound");
        var files = Directory.EnumerateFiles(folder, "*.ogg", SearchOption.AllDirectories);
        foreach (var file in files.Order(StringComparer.Ordinal))
        {
            var address = Path.GetRelativePath(folder, file);
            var button = _sound.Clone(_sound.Parent);
            button.SetActive(true);
            button.Find("Title")!.Get<Label>()!.Text = Path.GetFileNameWithoutExtension(file);
            button.Get<Button>()!.Clicked = () => Play(address, music);
        }
    }

    /// <summary>An effect sounds once. Music goes on until the next tap on it or on another piece.</summary>
    private void Play(string address, SoundSource music)
    {
        if (World.Assets.Get<SoundClip>(address) is not { } clip) return;

        bool isMusic = address.StartsWith("BGM", StringComparison.Ordinal);
        if (!isMusic)
        {
            music.PlayOneShot(clip);
            return;
        }

        bool wasPlaying = music.Clip == clip && music.IsPlaying;
        music.Stop();
        music.Clip = clip;
        if (!wasPlaying) music.Play();
    }
}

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
        foreach (var file in Directory.EnumerateFiles(folder, "*.ogg", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var address = Path.GetRelativePath(folder, file);
            var button = _sound.Clone(_sound.Parent);
            button.SetActive(true);
            button.Find("Title")!.Get<Label>()!.Text = Path.GetFileNameWithoutExtension(file);
            button.Get<Button>()!.Clicked = () =>
            {
                if (World.Assets.Get<SoundClip>(address) is not { } clip) return;
                if (!address.StartsWith("BGM", StringComparison.Ordinal))
                {
                    music.PlayOneShot(clip);
                    return;
                }

                bool again = music.Clip == clip && music.IsPlaying;
                music.Stop();
                music.Clip = clip;
                if (!again) music.Play();
            };
        }
    }
}

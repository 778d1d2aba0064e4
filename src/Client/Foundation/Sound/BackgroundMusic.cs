namespace Vantor.Client;

/// <summary>The one piece of music that plays.</summary>
public static class BackgroundMusic
{
    private sealed class State { public SoundSource? Source; }

    private static SoundSource Source
    {
        get
        {
            var state = World.Current.Service<State>();
            return state.Source.Alive() ?? (state.Source = World.Current.Scenes.New("BackgroundMusic", keep: true).Add<SoundSource>());
        }
    }

    public static void Play(string name)
    {
        var source = Source;
        (source.Clip, source.Loop) = (World.Current.Assets.Get<SoundClip>($"BGM/{name}.mp3"), true);
        if (!source.IsPlaying) source.Play();
    }

    public static void SetMute(bool mute) => Source.Mute = mute;
    public static bool GetMute() => Source.Mute;
}

namespace Vantor.Client;

/// <summary>The opening film. A tap shows the way past it.</summary>
[UIResourceKey("MainOpeningMoviePage")]
public sealed class MainOpeningMoviePage : UIBasePage
{
    private FilmPlayer videoPlayer = null!;
    private SceneObject goButtonPanel = null!;
    [NotCloned] private Action? _finish;
    [NotCloned] private bool _over;

    public override void OnPush() { base.OnPush(); goButtonPanel.SetActive(false); }
    /// <summary>The back key does not skip at once either.</summary>
    public override bool OnPreBack() { OnClickScreen(); return false; }

    /// <param name="finish">run when the film is over or was skipped</param>
    public void Setup(string file, Action? finish)
    {
        (_finish, _over) = (finish, false);
        videoPlayer.Mute = BackgroundMusic.Instance.GetMute();
        BackgroundMusic.Instance.SetMute(true);
        videoPlayer.Ended = End;
        videoPlayer.Play(file);
    }

    public void OnClickScreen() => goButtonPanel.SetActive(!goButtonPanel.ActiveSelf);
    public void OnClickSkip() { videoPlayer.Pause(); End(); }

    private void End()
    {
        if (_over) return;
        _over = true;
        if (World.Device.Preferences.Number(OptionSwitch.Music, 1) == 1) BackgroundMusic.Instance.SetMute(false);
        _finish?.Invoke();
        Close();
    }
}

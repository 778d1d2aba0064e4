namespace Vantor.Client;

/// <summary>The opening film. A tap shows the way past it.</summary>
[UIResourceKey("MainOpeningMoviePage")]
public sealed class MainOpeningMoviePage : UIBasePage
{
    /// <summary>For so many seconds a tap does not take the button away again.</summary>
    private const double ButtonStays = 3;

    private FilmPlayer videoPlayer = null!;
    private SceneObject goButtonPanel = null!;
    [NotCloned] private Action? _finish;
    [NotCloned] private bool _over;
    private double _shownAt;

    public override void OnPush()
    {
        base.OnPush();
        goButtonPanel.SetActive(false);
    }

    /// <summary>The back key does not skip at once either.</summary>
    public override bool OnPreBack()
    {
        ShowButton(true);
        return false;
    }

    /// <param name="finish">run when the film is over or was skipped</param>
    public void Setup(string file, Action? finish)
    {
        _finish = finish;
        _over = false;
        videoPlayer.Mute = BackgroundMusic.Instance.GetMute();
        BackgroundMusic.Instance.SetMute(true);
        videoPlayer.Ended = End;
        videoPlayer.Play(file);
    }

    /// <summary>Shows the button or takes it away, but not at once: who has just called it is on the way to it.</summary>
    public void OnClickScreen()
    {
        bool isShown = goButtonPanel.ActiveSelf;
        bool isNew = isShown && World.Clock.RealTime - _shownAt <= ButtonStays;
        if (!isNew) ShowButton(!isShown);
    }

    private void ShowButton(bool on)
    {
        if (on) _shownAt = World.Clock.RealTime;
        goButtonPanel.SetActive(on);
    }

    public void OnClickSkip()
    {
        videoPlayer.Pause();
        End();
    }

    private void End()
    {
        if (_over) return;
        _over = true;

        bool isMusicOn = World.Device.Preferences.Number(OptionSwitch.Music, 1) == 1;
        if (isMusicOn) BackgroundMusic.Instance.SetMute(false);
        _finish?.Invoke();
        Close();
    }
}

namespace Vantor.Client;

/// <summary>Shows videos that pay when they are watched to their end.</summary>
public interface IVideoAds
{
    event Action? Loaded, Rewarded, Closed;
    event Action<string>? FailedToLoad;

    bool IsLoaded { get; }
    void Load(string unitId);
    /// <summary>Plays the loaded one. It tells when it was watched to the end, and always when it is closed.</summary>
    void Show();
}

/// <summary>For trials: a video that is over at once, is left early, or never comes.</summary>
public sealed class TrialVideos(TrialOutcome outcome) : IVideoAds
{
    public event Action? Loaded, Rewarded, Closed;
    public event Action<string>? FailedToLoad;

    public bool IsLoaded => outcome != TrialOutcome.Fail;

    public void Load(string unitId)
    {
        if (IsLoaded) Loaded?.Invoke();
        else FailedToLoad?.Invoke("there are no videos");
    }

    public void Show()
    {
        if (outcome == TrialOutcome.Accept) Rewarded?.Invoke();
        Closed?.Invoke();
    }
}

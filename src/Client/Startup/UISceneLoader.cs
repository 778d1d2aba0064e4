using System.Collections;
using System.Diagnostics;

namespace Vantor.Client;

/// <summary>
/// Every change of scene goes this way, behind the loading curtain. The screen that opens in the new scene lifts it.
/// </summary>
public sealed class UISceneLoader : SingletonGameObject<UISceneLoader>
{
    private bool _isRestarting;

    /// <param name="CompleteEvent">run in the lobby's scene, such as a feature that a result screen leads to</param>
    public static async Task MoveToLobby(Action? CompleteEvent = null)
    {
        await Instance.MoveTo("Lobby");
        CompleteEvent?.Invoke();
    }

    /// <summary>The map of a run stands in the lobby's scene; the player's state says which of the two opens.</summary>
    public static Task MoveToChapter() => Instance.MoveTo("Lobby");
    public static Task MoveToBattle() => Instance.MoveTo("BattleNormal");
    public static Task MoveToIntro() => Instance.MoveTo("Intro");

    /// <summary>
    /// Forgets the player and begins anew at the title: after a logout, another choice of language, or when client and
    /// server may no longer agree. This loader goes as well, so it does it once.
    /// </summary>
    public static Task Restart()
    {
        if (Instance._isRestarting) return Task.CompletedTask;
        Instance._isRestarting = true;
        return Instance.MoveTo("Clear");
    }

    private async Task MoveTo(string name)
    {
        // What the player opened now would go with the scene, unread.
        using var held = ScreenLocks.Instance.Hold(ScreenLock.Packet, this);
        if (Battle2._Instance is { } battle) await battle.ReleaseAll();
        await FadeInAsync();
        // Behind the curtain, so that nobody sees the screens go.
        UIManager.Instance.Clear();

        var watch = Stopwatch.StartNew();
        if (!World.Scenes.Load(name)) throw new InvalidOperationException($"no scene '{name}'");
        Log.Info($"Loading time ({name}):  {watch.ElapsedMilliseconds} (ms)");
    }

    private Task FadeInAsync()
    {
        var done = new TaskCompletionSource();
        World.Heart.Run(Fade(), "curtain");
        return done.Task;

        IEnumerator Fade()
        {
            if (UIManager.Instance.FindOrPushOverlay<CommonLoadingPopup>() is { } curtain) yield return curtain.PlayFadeIn();
            done.SetResult();
        }
    }
}

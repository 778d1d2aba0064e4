namespace Vantor.Client;

/// <summary>Every change of scene goes this way, behind the loading curtain.</summary>
public sealed class UISceneLoader : SingletonGameObject<UISceneLoader>
{
    public static Task MoveToLobby(Action? CompleteEvent = null) => Instance.MoveTo("Lobby", CompleteEvent);
    public static Task MoveToIntro() => Instance.MoveTo("Intro", null);

    private Task MoveTo(string name, Action? done)
    {
        Log.Info("scene: " + name);
        done?.Invoke();
        return Task.CompletedTask;
    }
}

using System.Collections;

namespace Vantor.Client;

/// <summary>
/// The restart: forgets the player, throws everything away but what must outlive it, and begins at the title again.
/// </summary>
public sealed class SceneClear : Component
{
    private static readonly string[] Kept = ["ConsoleCanvas", "#PoolContainer", typeof(Auth).FullName + " (Singleton)"];

    protected override void OnFirstFrame() => Run(Restart());

    private IEnumerator Restart()
    {
        Data.Clear();
        UIManager.Instance.Clear();
        // The curtain goes back to its pool as well: its stack is about to be destroyed.
        UIManager.Instance.ClearOverlay();
        ScreenLocks.Instance.ReleaseAll();
        yield return null;
        World.Scenes.DestroyAllBut(Kept);
        yield return null;
        yield return null;
        World.Scenes.Load("Intro");
    }
}

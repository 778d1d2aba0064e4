using System.Collections;

namespace Vantor.Client;

/// <summary>The shared helpers that screens and answer handlers call by name.
/// This file: locks over the screen, waits for animations, and the way out.</summary>
public static partial class util
{
    public static void ApplicationQuit() => World.Current.Quit();

    /// <summary>The locks of the operations below. There is one of each kind:
    /// pushing twice holds once, hiding without a push does nothing.</summary>
    private sealed class NamedLocks
    {
        public readonly Dictionary<ScreenLock, IDisposable> Held = [];
    }

    private static void Push(ScreenLock kind, bool black = false)
    {
        // The new one first, so that the cover does not flicker.
        var hold = ScreenLocks.Instance.Hold(kind, owner: null, black);
        Hide(kind);
        World.Current.Service<NamedLocks>().Held[kind] = hold;
    }

    private static void Hide(ScreenLock kind)
    {
        if (World.Current.Service<NamedLocks>().Held.Remove(kind, out var hold)) hold.Dispose();
    }

    public static void PushLockPacketPopup() => Push(ScreenLock.Packet);
    public static void HideLockPacketPopup() => Hide(ScreenLock.Packet);
    public static void PushLockUI() => Push(ScreenLock.Interface);
    public static void HideLockUI() => Hide(ScreenLock.Interface);
    public static void PushLockPopup(bool isBlack) => Push(ScreenLock.Touches, isBlack);
    public static void HideLockPopup() => Hide(ScreenLock.Touches);

    /// <summary>Plays a clip, waits for its end and goes on. A missing clip is logged and ends the wait at once; the game
    /// never stops for one. Only when the object is inactive nothing follows: its screen is closed already.</summary>
    public static IEnumerator WaitAnimation(ClipPlayer? ani, string name, Action? finish = null)
    {
        if (ani.Alive() is not { } player)
        {
            Log.Error("애니메이션 is null");
        }
        else if (!player.Object.IsActive)
        {
            Log.Warning("애니메이션 오브잭트가 inactive되어있음" + player.Object.Name);
            yield break;
        }
        else if (!player.Has(name))
        {
            Log.Error("애니메이션 없음! : " + name);
        }
        else
        {
            player.Play(name);
            var state = player.State(name)!;
            while (!player.IsDestroyed && state.Enabled && state.NormalizedTime < 1) yield return Wait.EndOfFrame;
        }
        finish?.Invoke();
    }

    /// <summary>The same for a state animator; the layer is the first that holds the state unless one is named.</summary>
    public static IEnumerator WaitAnimation(StateAnimator? ani, string name, Action? finish, int layer = -1)
    {
        if (ani.Alive() is not { } player) yield break;

        if (layer < 0) layer = player.LayerOf(name);
        if (player.Play(name, layer))
        {
            player.Evaluate(0);
            float length = player.LengthOf(name);
            float spent = 0;
            while (spent < length && !player.IsDestroyed && player.StateOf(layer) == name)
            {
                yield return Wait.EndOfFrame;
                spent += player.World.Clock.Delta;
            }
        }
        else
        {
            Log.Error("Not Found AniClip! : " + name);
        }
        finish?.Invoke();
    }
}

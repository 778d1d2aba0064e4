/*
 * Hands a sound's name straight to SoundManager, as a shortcut for battle code.
 */
namespace Vantor.Client;

internal static class BattleSounds
{
    public static void Play(string name) => SoundManager.Instance.PlayFx(name);
}

namespace Vantor.Client;

/// <summary>Until the sound manager is here.</summary>
internal static class BattleSounds
{
    public static void Play(string name) { }
}

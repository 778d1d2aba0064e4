namespace Vantor.Client;

/// <summary>News that reaches a device from outside. No service sends them to a desktop: what the player chose is kept, for the day when one does.</summary>
public static class Push
{
    private const string Key = "PUSH_SUBSCRIBED";

    private static Preferences Kept => World.Current.Device.Preferences;

    public static bool GetSubscription() => Kept.Number(Key, 1) == 1;
    public static void SetSubscription(bool value) { Kept.Set(Key, value ? 1 : 0); Kept.Save(); }
}

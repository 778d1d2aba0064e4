namespace Vantor.Client;

/// <summary>
/// News from outside, such as a letter, for a player who looks at something else while the game runs. The player can do
/// without them.
/// </summary>
public static class Push
{
    private const string Key = "PUSH_SUBSCRIBED";

    private static Preferences Kept => World.Current.Device.Preferences;

    public static bool GetSubscription() => Kept.Number(Key, 1) == 1;

    public static void SetSubscription(bool value)
    {
        Kept.Set(Key, value ? 1 : 0);
        Kept.Save();
    }

    public static void Tell(string title, string text)
    {
        if (NotificationManager.Instance.IsAway && GetSubscription()) World.Current.Device.Notify(title, Markup.Strip(text));
    }
}

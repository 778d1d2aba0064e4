namespace Vantor.Client;

/// <summary>Who plays, which run, and when: the one way to all three.
/// Known by these names in the whole client, without a prefix.</summary>
public static class Current
{
    /// <summary>All that the client knows of the account: missions, letters, offers.</summary>
    public static ClientGlobalData Data => ClientGlobalData.Instance;

    /// <summary>The signed-in player. Pages open only when there is one;
    /// what may come earlier asks for <see cref="PlayerOrNone"/>.</summary>
    public static UserInfo Player => ClientGlobalData.Instance.UserInfo!;
    public static UserInfo? PlayerOrNone => ClientGlobalData.InstanceOrNone?.UserInfo;

    /// <summary>The run that is being played, or the one that its result page still tells of.</summary>
    public static InGameInfo TheRun => ClientGlobalData.Instance.InGameInfo!;
    public static InGameInfo? RunOrNone => ClientGlobalData.InstanceOrNone?.InGameInfo;

    /// <summary>The server's time: the device's calendar never counts.</summary>
    public static DateTime Now => TimeManager.GetCurrentDateTime();
}

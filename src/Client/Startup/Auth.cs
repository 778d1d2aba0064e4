namespace Vantor.Client;

/// <summary>The account that is signed in. The player who belongs to it comes with the game's start.</summary>
public sealed class Auth : SingletonGameObject<Auth>
{
    public AccountInfo? AuthUser { get; set; }
    public bool IsAuthenticated => AuthUser != null;
    /// <summary>0 when nobody is signed in.</summary>
    public long UserId => AuthUser?.Id ?? 0;

    /// <summary>The kind of system, as the server counts them.</summary>
    public static int Platform => OperatingSystem.IsWindows() ? 1 : OperatingSystem.IsMacOS() ? 2 : 3;

    public static string GetDeviceId() => World.Current.Device.Id;
}

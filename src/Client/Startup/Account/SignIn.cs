namespace Vantor.Client;

/// <summary>How a player signs in. The device keeps the number of the last way that worked.</summary>
public enum LoginType { NONE = 0, GUEST = 1, GOOGLE = 2, GPGS = 3, FACEBOOK = 4, APPLE = 5, EMAIL = 100, UNKNOWN = 101 }

/// <summary>What an account can be tied to, so that it is found again on another device.</summary>
public enum LinkType { NONE, GOOGLE, GPGS, FACEBOOK, APPLE, UNKNOWN }

/// <summary>One such tie, and who the player is there.</summary>
public sealed record LinkInfo(LinkType LinkType, string UserId);

public enum LoginInStatusCode
{
    Error,
    Canceled,
    Interrupted,
    InvalidAccount,
    BlockedAccount,
    WithdrawalAccount,
    Timeout,
    InternalError,
    NetworkError,
    AuthFailed,
    NotAuthenticated,
    AlreadyProviderLinked,
    LinkFailed,
    NotFirebaseSignedIn,
}

/// <summary>Why nobody is signed in. A blocked or withdrawn account comes with it.</summary>
public sealed class LogInException(LoginInStatusCode status, string message = "", AccountInfo? account = null)
    : Exception(message)
{
    public LoginInStatusCode Status => status;
    public AccountInfo? AccountInfo => account;
}

/*
 * Holds an account's identity, linked providers and possible block, with the tokens and device
 * details used around sign-in. AccountInfo owns its ProviderInfo list and an optional BlockInfo;
 * UserToken and LoginData stand alone.
 */
namespace Vantor.Model;

public sealed class AccountInfo
{
    public long Id { get; set; }
    public List<ProviderInfo> Providers { get; set; } = [];
    public string Role { get; set; } = "";
    public DateTime? LastLoginDate { get; set; }
    public DateTime? WithdrawalDate { get; set; }
    /// <summary>Until then a withdrawal can be taken back.</summary>
    public DateTime? WithdrawalGraceDate { get; set; }
    public BlockInfo? Block { get; set; }

    /// <summary>Also when other providers were linked since.</summary>
    public bool IsGuest() => Providers.Exists(provider => provider.ProviderId == "guest");
}

public sealed class ProviderInfo
{
    public string ProviderId { get; set; } = "";
    public string ProviderUid { get; set; } = "";
}

public sealed class BlockInfo
{
    /// <summary>
    /// Read together with the dates: unset, they are the year 1, not null.
    /// </summary>
    public bool Status { get; set; }
    public DateTime StartDate { get; set; }
    public DateTime EndDate { get; set; }
}

public sealed class UserToken
{
    /// <summary>
    /// Text, while AccountInfo.Id is a number, so comparing them needs a conversion.
    /// </summary>
    public string UserId { get; set; } = "";
    public string Token { get; set; } = "";
    public DateTime IssuedAt { get; set; }
    /// <summary>
    /// A point in time, despite the name: compare it with a clock and don't add it to IssuedAt.
    /// </summary>
    public DateTime ExpiresIn { get; set; }
}

public sealed class LoginData
{
    /// <summary>Mobile country code.</summary>
    public int MCC { get; set; }
    public Define.Store Store { get; set; }
    public int OS { get; set; }
    public string UDID { get; set; } = "";
    public Define.LangType LangType { get; set; }
}

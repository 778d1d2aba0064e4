/*
 * Holds the data of the account and session messages: requests in the first namespace, answers in
 * the second. A request and its answer share a class name, so the namespace decides which one is
 * meant, and code that uses both has to qualify them. Authenticate comes first, because its answer
 * brings the access token for the later requests. AuthRefresh and SetCognition stand here only as
 * requests, AuthCheck and WebSocketAuth only as answers. The classes carry values and no logic.
 */
using Vantor.Model;

namespace Vantor
{
    /// <summary>
    /// Declares its own MCC, Store, OS, UDID and LangType, as GameStart does; a change to one of
    /// these in one class does not reach the other.
    /// </summary>
    public sealed class Authenticate : RequestHeader
    {
        public string ProviderId { get; set; } = "";
        public string ProviderUid { get; set; } = "";
        /// <summary>The provider's proof of the sign-in; a guest has none.</summary>
        public string? IdToken { get; set; }
        /// <summary>The device's address for push messages.</summary>
        public string? FcmToken { get; set; }
        /// <summary>Mobile country code.</summary>
        public int MCC { get; set; }
        public Define.Store Store { get; set; }
        public int OS { get; set; }
        /// <summary>The device's own id.</summary>
        public string UDID { get; set; } = "";
        public Define.LangType LangType { get; set; }
    }

    /// <summary>
    /// Carries the same sign-in fields as Authenticate but nothing about the device. Its answer has
    /// account info and no access token, so this exchange does not replace the token in use.
    /// </summary>
    public sealed class LinkProvider : RequestHeader
    {
        public string ProviderId { get; set; } = "";
        public string ProviderUid { get; set; } = "";
        public string? IdToken { get; set; }
    }

    /// <summary>The account stands in the path.</summary>
    public sealed class Withdrawal : RequestHeader;

    /// <summary>
    /// Only of use until the GraceDate that the answer to Withdrawal names.
    /// </summary>
    public sealed class CancelWithdrawal : RequestHeader;

    /// <summary>
    /// LockPacket stands on the request and on the answer, as it does for each account message that
    /// has it; keep the two alike.
    /// </summary>
    [LockPacket]
    public sealed class GameStart : RequestHeader
    {
        public int MCC { get; set; }
        public Define.Store Store { get; set; }
        public int OS { get; set; }
        public string UDID { get; set; } = "";
        public Define.LangType LangType { get; set; }
    }

    /// <summary>Signs the player in again after the server asked for it.</summary>
    public sealed class LoginStatus : RequestHeader
    {
        /// <summary>
        /// Starts as an empty object instead of null, so its fields can be filled in directly.
        /// </summary>
        public LoginData LoginData { get; set; } = new();
    }

    public sealed class HeartBeat : RequestHeader;
    [LockPacket] public sealed class CheckDaily : RequestHeader;
    [LockPacket] public sealed class MoveLobby : RequestHeader;

    /// <summary>
    /// Has the same content as NicknameUpdate, but its answer is only a yes or no, without a count
    /// or a price.
    /// </summary>
    [LockPacket]
    public sealed class NicknameValidation : RequestHeader
    {
        public string Nickname { get; set; } = "";
    }

    [LockPacket]
    public sealed class NicknameUpdate : RequestHeader
    {
        public string Nickname { get; set; } = "";
    }

    [LockPacket]
    public sealed class TutorialClear : RequestHeader
    {
        /// <summary>"1" to "33".</summary>
        public string TutorialId { get; set; } = "";
    }

    public sealed class AuthRefresh : RequestHeader
    {
        public string RefreshToken { get; set; } = "";
    }

    public sealed class ChannelJoin : RequestHeader
    {
        public string ChannelId { get; set; } = "";
    }

    public sealed class SetCognition : RequestHeader
    {
        public int Cogntion { get; set; }
    }
}

namespace Vantor.LocalResponse
{
    public sealed class Authenticate : ResponseHeader
    {
        /// <summary>Every later request carries it.</summary>
        public string AccessToken { get; set; } = "";
        /// <summary>
        /// Can be null, so test it before working out how long the token still lasts.
        /// </summary>
        public DateTime? Expires { get; set; }
        /// <summary>
        /// Can be null even in an answer that has arrived, unlike the UserInfo of GameStart, which
        /// starts as an empty object.
        /// </summary>
        public AccountInfo? AccountInfo { get; set; }
        public bool IsNewAccount { get; set; }
    }

    public sealed class LinkProvider : ResponseHeader
    {
        public AccountInfo? AccountInfo { get; set; }
    }

    public sealed class Withdrawal : ResponseHeader
    {
        /// <summary>Until then it can be taken back.</summary>
        public DateTime GraceDate { get; set; }
    }

    public sealed class CancelWithdrawal : ResponseHeader;

    [LockPacket]
    public sealed class GameStart : ResponseHeader
    {
        public UserInfo UserInfo { get; set; } = new();
        /// <summary>
        /// Not nullable, unlike the time in HeartBeat: if it is not set it reads as the first day
        /// of year 1, so a test for null cannot find that case.
        /// </summary>
        public DateTime serverTime { get; set; }
    }

    public sealed class HeartBeat : ResponseHeader
    {
        /// <summary>The client sets its clock by it: a machine that slept meets the new day.</summary>
        public DateTime? serverTime { get; set; }
    }

    public sealed class LoginStatus : ResponseHeader
    {
        /// <summary>False asks the client to sign in again.</summary>
        public bool Status { get; set; }
    }

    /// <summary>
    /// Adds nothing to the header, so the outcome can only be read from the inherited part.
    /// </summary>
    [LockPacket] public sealed class CheckDaily : ResponseHeader;

    [LockPacket]
    public sealed class MoveLobby : ResponseHeader
    {
        /// <summary>The player after a run.</summary>
        public UserInfo UserInfo { get; set; } = new();
    }

    [LockPacket]
    public sealed class NicknameValidation : ResponseHeader
    {
        /// <summary>
        /// Stays false unless it is set, so an answer that was not filled in reads as a no.
        /// </summary>
        public bool isCheck { get; set; }
    }

    [LockPacket]
    public sealed class NicknameUpdate : ResponseHeader
    {
        public string Nickname { get; set; } = "";
        /// <summary>
        /// Read it together with ItemResult, which can be null, as a free change has no price to
        /// report.
        /// </summary>
        public int NicknameChangeCount { get; set; }
        /// <summary>The price; the first change is free.</summary>
        public ItemResult? ItemResult { get; set; }
    }

    [LockPacket]
    public sealed class TutorialClear : ResponseHeader
    {
        /// <summary>
        /// Names the tutorial in the answer itself, so the receiver need not remember which request
        /// it belongs to.
        /// </summary>
        public string TutorialId { get; set; } = "";
    }

    public sealed class AuthCheck : ResponseHeader
    {
        public string UserId { get; set; } = "";
    }

    public sealed class WebSocketAuth : ResponseHeader;

    public sealed class ChannelJoin : ResponseHeader
    {
        public string ChannelId { get; set; } = "";
    }
}

/*
 * Carries plain values between services, with no logic beyond starting values. A request and its
 * answer may share one class name and differ by namespace alone, as Vantor.MasterData and
 * Vantor.LocalResponse.MasterData do, so code that imports both must qualify the name. The
 * nickname types at the end stand outside the RequestHeader and ResponseHeader families that the
 * others derive from.
 */
using System.Text.Json.Serialization;
using Vantor.Model;

// Messages among the services of the back end. The client knows their form and neither sends nor awaits them.

namespace Vantor
{
    public sealed class MasterData : RequestHeader
    {
        /// <summary>Table name to checksum.</summary>
        public Dictionary<string, uint> CrcTable { get; set; } = [];
    }

    public sealed class MasterDataModified : RequestHeader
    {
        public uint Crc { get; set; }
    }

    public sealed class MasterDataUpdate : RequestHeader;
}

namespace Vantor.LocalResponse
{
    public sealed class MasterData : ResponseHeader
    {
        /// <summary>Table name to content.</summary>
        public Dictionary<string, byte[]> Compressed { get; set; } = [];
        public uint TableCrc { get; set; }
    }

    public sealed class MasterDataModified : ResponseHeader
    {
        public bool Modified { get; set; }
    }

    public sealed class MasterDataUpdate : ResponseHeader
    {
        public List<string> ModifiedList { get; set; } = [];
    }

    public sealed class AuthRefresh : ResponseHeader
    {
        public string UserId { get; set; } = "";
        /// <summary>
        /// JsonIgnore works both ways in System.Text.Json: neither token is written, and neither is
        /// filled on reading. After a round trip through JSON both are null while UserId remains.
        /// </summary>
        [JsonIgnore] public UserToken? AccessToken { get; set; }
        [JsonIgnore] public UserToken? RefreshToken { get; set; }
    }
}

namespace Vantor.Request
{
    public sealed class AuthCheck : RequestHeader
    {
        public string Token { get; set; } = "";
    }

    public sealed class WebSocketAuth : RequestHeader
    {
        public string Token { get; set; } = "";
    }

    /// <summary>
    /// Status and the two dates match BlockInfo in name and type, the record that the answer's
    /// AccountInfo carries in Block.
    /// </summary>
    public sealed class BlockAccount : RequestHeader
    {
        public bool Status { get; set; }
        public DateTime StartDate { get; set; }
        public DateTime EndDate { get; set; }
    }
}

namespace Vantor.Response
{
    public sealed class BlockAccount : ResponseHeader
    {
        public AccountInfo? AccountInfo { get; set; }
    }

    public sealed class Account : ResponseHeader
    {
        public AccountInfo? AccountInfo { get; set; }
    }
}

namespace Vantor.Admin.Request
{
    public sealed class DisconnectUser : RequestHeader
    {
        public string UserId { get; set; } = "";
    }
}

namespace Web.Protocol
{
    public sealed class RequestNicknameValidation
    {
        public string Nickname { get; set; } = "";
    }

    public sealed class RequestNicknameUpdate
    {
        /// <summary>
        /// A number here, while DisconnectUser and AuthRefresh hold UserId as text, so passing one
        /// to the other needs a conversion.
        /// </summary>
        public long UserId { get; set; }
        public string Nickname { get; set; } = "";
    }

    public sealed class ResponseNicknameValidation
    {
        /// <summary>
        /// Starts false, so an answer that nobody filled in reads as a refusal with an empty Error.
        /// </summary>
        public bool IsValid { get; set; }
        public string Error { get; set; } = "";
    }

    public sealed class ResponseNicknameUpdate
    {
        public bool IsValid { get; set; }
        public string Error { get; set; } = "";
    }
}

using System.Net;
using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.Http;

namespace Vantor.Server.Service;

/// <summary>
/// Who asks. A token proves it. Without one, a caller on this machine is whoever the header of the developer's login names.
/// </summary>
public readonly record struct Caller(long Id, string? Token)
{
    /// <summary>Developers sign in by a name alone, so only from this machine.</summary>
    public const string DeveloperProvider = "test", NameHeader = "x-authorized-user-id";

    public static Caller Of(HttpContext http, PlayerStore players)
    {
        if (http.Request.Headers.Authorization.ToString() is { Length: > 0 } authorization)
        {
            var token = authorization.StartsWith("Bearer ", StringComparison.OrdinalIgnoreCase)
                ? authorization[7..]
                : authorization;
            Refusal.Unless(
                long.TryParse(token.Split('.')[0], out var id) && players.Exists(id),
                ResultCode.InvalidAccessToken);
            return new(id, token);
        }
        var name = Uri.UnescapeDataString(http.Request.Headers[NameHeader].ToString());   // a header knows no 한글
        Refusal.Unless(name.Length > 0 && IsLocal(http), ResultCode.InvalidAccessToken);
        return new(players.FindOrCreate(DeveloperProvider, name, out _), null);
    }

    public static bool IsLocal(HttpContext http) =>
        http.Connection.RemoteIpAddress is { } address && IPAddress.IsLoopback(address);

    /// <summary>Refuses whoever has signed in elsewhere since.</summary>
    public void CheckToken(Player player)
    {
        if (Token != null) Refusal.Unless(IsTokenOf(player, Token), ResultCode.RevokedToken);
    }

    /// <summary>A new token for the player, which ends the one before.</summary>
    public static string GiveToken(Player player)
    {
        var token = $"{player.Account.Id}.{Convert.ToHexString(RandomNumberGenerator.GetBytes(24))}";
        player.TokenHash = Hash(token);
        return token;
    }

    private static bool IsTokenOf(Player player, string token) =>
        player.TokenHash is { } hash && IsSame(Hash(token), hash);

    /// <summary>Compares secrets without telling by its time how much of one was right.</summary>
    public static bool IsSame(string? given, string expected) =>
        CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(given ?? ""), Encoding.UTF8.GetBytes(expected));

    private static string Hash(string token) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(token)));
}

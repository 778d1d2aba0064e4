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
    public const string DeveloperProvider = "test";
    public const string NameHeader = "x-authorized-user-id";

    public static Caller Of(HttpContext http, PlayerStore players)
    {
        var authorization = http.Request.Headers.Authorization.ToString();
        return authorization.Length > 0 ? ByToken(authorization, players) : ByName(http, players);
    }

    private static Caller ByToken(string authorization, PlayerStore players)
    {
        const string bearer = "Bearer ";
        var token = authorization.StartsWith(bearer, StringComparison.OrdinalIgnoreCase)
            ? authorization[bearer.Length..]
            : authorization;

        // A token begins with the player's number (see GiveToken).
        bool isKnown = long.TryParse(token.Split('.')[0], out var id) && players.Exists(id);
        Refusal.Unless(isKnown, ResultCode.InvalidAccessToken);
        return new(id, token);
    }

    private static Caller ByName(HttpContext http, PlayerStore players)
    {
        // Headers hold nothing but ASCII, so a Korean name comes escaped.
        var name = Uri.UnescapeDataString(http.Request.Headers[NameHeader].ToString());
        Refusal.Unless(name.Length > 0 && IsLocal(http), ResultCode.InvalidAccessToken);
        return new(players.FindOrCreate(DeveloperProvider, name, out _), Token: null);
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

/*
 * Handles the life of an account over HTTP: sign-in, linking a further provider, withdrawal and
 * taking the withdrawal back. Register binds each route to its handler. A withdrawal only sets two
 * dates on the account; the deletion happens in Authenticate, when the same provider identity
 * signs in after the grace date. Until then SignIn still hands out a token, with which
 * CancelWithdrawal can clear both dates.
 */
using System.Net;
using Microsoft.AspNetCore.Http;
using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Account;

/// <summary>Signing in, leaving for good and coming back.</summary>
internal sealed class AccountEndpoints(PlayerStore players, GameServerOptions options)
{
    /// <summary>How long whoever gave up an account can come back.</summary>
    private static readonly TimeSpan Grace = TimeSpan.FromDays(7);

    public void Register(GameApi api)
    {
        api.OnAnybody<Authenticate>("auth/authenticate", Authenticate);
        api.On<LinkProvider>("auth/link-provider", Link);
        api.On<Withdrawal>("auth/account/{id}/withdrawal", Withdraw);
        api.OnSignedIn<CancelWithdrawal>("auth/account/{id}/cancel-withdrawal", CancelWithdrawal);
    }

    private async Task<ResponseHeader> Authenticate(HttpContext http, Authenticate request)
    {
        // The provider is checked before the store is touched, so a refused sign-in creates no
        // account.
        Refusal.Unless(MaySignIn(http, request.ProviderId), ResultCode.InvalidProvider);
        // The pattern also fails on null, so a missing id is refused like an empty one or one of
        // 201 characters.
        Refusal.Unless(request.ProviderUid is { Length: > 0 and <= 200 }, ResultCode.InvalidProviderUid);

        var id = players.FindOrCreate(request.ProviderId, request.ProviderUid, out var isNew);
        // Without a withdrawal the grace date is null, and the comparison with null is false, so
        // the account is kept.
        bool isGoneForGood = await players.Use(id, player => player.Account.WithdrawalGraceDate < player.Now);
        if (isGoneForGood)
        {
            players.Delete(id);
            // Looks the identity up again because the old id is deleted; isNew is overwritten too,
            // so that the answer describes the account now in use.
            id = players.FindOrCreate(request.ProviderId, request.ProviderUid, out isNew);
        }
        return await players.Use(id, player => SignIn(player, isNew, http));
    }

    private static LocalResponse.Authenticate SignIn(Player player, bool isNew, HttpContext http)
    {
        var answer = new LocalResponse.Authenticate { AccountInfo = player.Account, IsNewAccount = isNew };
        // Comes before the token is made, so a blocked player gets none.
        if (player.IsBlocked)
        {
            answer.ResultCode = ResultCode.BlockedAccount;
            return answer;
        }

        var token = Caller.GiveToken(player);
        if (player.Account.WithdrawalDate != null)
        {
            // Whoever withdrew needs a token too: only it allows to take the withdrawal back.
            answer.ResultCode = ResultCode.WithdrawalAccount;
            // The token goes into the header here and AccessToken stays unset, unlike in a full
            // sign-in; LastLoginDate is not touched either.
            http.Response.Headers.Authorization = token;
            return answer;
        }

        player.Account.LastLoginDate = player.Now;
        answer.AccessToken = token;
        return answer;
    }

    private bool MaySignIn(HttpContext http, string provider) => provider switch
    {
        "guest" => true,
        Caller.DeveloperProvider => Caller.IsLocal(http) && !options.IsForPlayers,
        _ => IsVouchedFor(provider),
    };

    /// <summary>Outside services cannot be asked from here, so nobody can prove to be a user of theirs: only trials are believed.</summary>
    private bool IsVouchedFor(string provider) =>
        provider == "firebase" && options.TrialSignIns && IPAddress.IsLoopback(options.Address);

    private LocalResponse.LinkProvider Link(Player player, LinkProvider request)
    {
        // Stricter than MaySignIn: "guest" and the developer provider can sign in but can't be
        // linked.
        Refusal.Unless(IsVouchedFor(request.ProviderId), ResultCode.InvalidProvider);
        Refusal.Unless(request.ProviderUid is { Length: > 0 and <= 200 }, ResultCode.InvalidProviderUid);
        // The store decides first, so a failed link leaves the account's own list of providers
        // unchanged.
        if (!players.TryLink(request.ProviderId, request.ProviderUid, player.Account.Id))
            return new() { ResultCode = ResultCode.AlreadyProviderLinked };

        player.Account.Providers.Add(new() { ProviderId = request.ProviderId, ProviderUid = request.ProviderUid });
        return new() { AccountInfo = player.Account };
    }

    private ResponseHeader Withdraw(Player player, Withdrawal request, string id)
    {
        Refusal.Unless(id == player.Account.Id.ToString(), ResultCode.InvalidUserId);
        player.Account.WithdrawalDate = player.Now;
        // Withdrawn on the 1st at noon, an account can come back up to and including the 8th at
        // noon, as both checks compare with a strict "less than".
        player.Account.WithdrawalGraceDate = player.Now + Grace;
        return new LocalResponse.Withdrawal { GraceDate = player.Now + Grace };
    }

    private ResponseHeader CancelWithdrawal(Player player, CancelWithdrawal request, string id)
    {
        Refusal.Unless(id == player.Account.Id.ToString(), ResultCode.InvalidUserId);
        if (player.Account.WithdrawalDate == null)
            return new LocalResponse.CancelWithdrawal { ResultCode = ResultCode.NotWithdrawal };
        if (player.Account.WithdrawalGraceDate < player.Now)
            return new LocalResponse.CancelWithdrawal { ResultCode = ResultCode.CannotCancelWithdrawal };

        player.Account.WithdrawalDate = null;
        // Must be cleared along with the other date: Authenticate looks at this one alone and
        // would delete the account at a sign-in after it had passed.
        player.Account.WithdrawalGraceDate = null;
        return new LocalResponse.CancelWithdrawal();
    }
}

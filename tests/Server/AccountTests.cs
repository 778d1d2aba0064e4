/*
 * Checks who may sign in to the server and what becomes of accounts, names and addresses when
 * players leave, return or are blocked. Each test starts its own server on the shared options but
 * with its own data folder, so players do not meet and a clock put forward disturbs nobody else.
 * SignIn makes the bare request, while TestPlayer sends what a signed-in player asks, using the
 * token from it. Days pass by posting to the server's clock, and a restart is a second server on
 * the same folder.
 */
using System.Net;
using System.Net.Http.Json;
using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Tests;

public class AccountTests(TestServer shared)
{
    /// <summary>
    /// Signs in without a token and gives the answer along with whether any token came. An unknown
    /// provider and id make a new account; a known pair leads back to the same one.
    /// </summary>
    private static async Task<(LocalResponse.Authenticate Answer, bool HasToken)> SignIn(
        GameServer server,
        string provider = "guest",
        string who = "device")
    {
        var (_, answers, http) = await new TestPlayer(server.Url, "").Send(
            "auth/authenticate",
            MessageJson.Write(new Authenticate { ProviderId = provider, ProviderUid = who }));
        var answer = (LocalResponse.Authenticate)answers[0];
        // A token can come in the answer or in the Authorization header, so both are looked at.
        return (answer, answer.AccessToken is { Length: > 0 } || http.Headers.Contains("Authorization"));
    }

    /// <summary>On each of these days after having left for good.</summary>
    [Theory]
    [InlineData(6.9, ResultCode.WithdrawalAccount, false), InlineData(7.1, ResultCode.Success, true)]
    public async Task Who_left_for_good_can_come_back_for_a_week(double days, ResultCode told, bool isNew)
    {
        await using var server = await GameServer.StartAsync(
            shared.Options with { DataFolder = Path.Combine(shared.Data, $"left {days}") });
        using var http = new HttpClient { BaseAddress = new(server.Url) };
        // The first sign-in creates the account that is then given a name and given up.
        var before = (await SignIn(server)).Answer;
        var player = new TestPlayer(server.Url, "") { Token = before.AccessToken };
        await player.Ask<LocalResponse.NicknameUpdate>(new NicknameUpdate { Nickname = "Leaver" });
        await player.Ask<LocalResponse.Withdrawal>($"auth/account/{before.AccountInfo!.Id}/withdrawal", new Withdrawal());

        // Puts the server's clock forward instead of waiting: 6.9 days are still within the week,
        // 7.1 are past it.
        await http.PostAsJsonAsync("server/clock", new { Add = TimeSpan.FromDays(days) });
        var after = (await SignIn(server)).Answer;
        // isNew stands here twice: the account is reported as new, and its id differs from the old
        // one. Within the week it is the old id, with the answer that the account is being left.
        Assert.Equal((told, isNew, isNew), (after.ResultCode, after.IsNewAccount, after.AccountInfo!.Id != before.AccountInfo.Id));
        // The name follows the account: refused while its owner may still return, free once he
        // cannot.
        var other = new TestPlayer(server.Url, "somebody else");
        Assert.Equal(
            isNew ? ResultCode.Success : ResultCode.InvalidNickname,
            (await other.Ask<LocalResponse.NicknameValidation>(new NicknameValidation { Nickname = "Leaver" })).ResultCode);
    }

    [Fact]
    public async Task A_newcomer_gets_nobodys_name()
    {
        await using var server = await GameServer.StartAsync(shared.Options with { DataFolder = Path.Combine(shared.Data, "newcomers") });
        async Task<string> Enter(string who) => (await new TestPlayer(server.Url, who).Info()).NickName;
        var first = await Enter("first");
        // Raises the last character by one, so a name that ends in 1 gives one that ends in 2.
        var next = first[..^1] + (char)(first[^1] + 1);   // what the next one would be called
        await new TestPlayer(server.Url, "first").Ask<LocalResponse.NicknameUpdate>(new NicknameUpdate { Nickname = next });
        // The expected name is taken by now, so the newcomer's begins with it but has something
        // added.
        Assert.StartsWith(next, await Enter("second"));
        Assert.NotEqual(next, await Enter("second"));
    }

    [Fact]
    public async Task Who_came_back_stays()
    {
        await using var server = await GameServer.StartAsync(shared.Options with { DataFolder = Path.Combine(shared.Data, "came back") });
        using var http = new HttpClient { BaseAddress = new(server.Url) };
        // The tuple is filled from left to right, so the sign-in has run and set first before the
        // token is read from it. The pattern fits any answer, so the 0 is never used.
        var (id, player) = (
            (await SignIn(server)).Answer is var first ? first.AccountInfo!.Id : 0,
            new TestPlayer(server.Url, "") { Token = first.AccessToken });
        await player.Ask<LocalResponse.Withdrawal>($"auth/account/{id}/withdrawal", new Withdrawal());
        (player.Token, var signIn) = (null, MessageJson.Write(new Authenticate { ProviderId = "guest", ProviderUid = "device" }));
        // While the account is being left, the token is taken from the header. The old one was
        // cleared beforehand, so the request goes out without it, and Single fails unless exactly
        // one comes.
        player.Token = (await player.Send("auth/authenticate", signIn)).Http.Headers.GetValues("Authorization").Single();
        await player.Ask<LocalResponse.CancelWithdrawal>($"auth/account/{id}/cancel-withdrawal", new CancelWithdrawal());
        // Eight days are more than the week of grace. Had the cancelling not worked, the next
        // sign-in would give a new id.
        await http.PostAsJsonAsync("server/clock", new { Add = TimeSpan.FromDays(8) });
        Assert.Equal(id, (await SignIn(server)).Answer.AccountInfo!.Id);
    }

    /// <summary>
    /// A guest needs an id of some kind, so the empty one is refused. The same name for "test" is
    /// let in under Local and refused under Live.
    /// </summary>
    [Theory]
    [InlineData("guest", "", "Local", false), InlineData("guest", "device", "Live", true), InlineData("firebase", "anna", "Local", false)]
    // A name alone opens nothing where players play.
    [InlineData("test", "anna", "Local", true), InlineData("test", "anna", "Live", false)]
    public async Task A_way_in_is_open(string provider, string who, string variant, bool isOpen)
    {
        await using var server = await GameServer.StartAsync(
            shared.Options with { DataFolder = Path.Combine(shared.Data, $"ways {provider} {who} {variant}"), Variant = variant });
        var request = MessageJson.Write(new Authenticate { ProviderId = provider, ProviderUid = who });
        var (status, _, _) = await new TestPlayer(server.Url, "").Send("auth/authenticate", request);
        // A closed way is refused by the HTTP status itself, not by a result code in an answer.
        Assert.Equal(isOpen ? HttpStatusCode.OK : HttpStatusCode.BadRequest, status);
    }

    /// <summary>Also when the server was started anew in between.</summary>
    [Fact]
    public async Task A_name_and_an_address_stay_with_their_owner_until_he_leaves()
    {
        var options = shared.Options with { DataFolder = Path.Combine(shared.Data, "owners") };
        var address = new EmailSubscribe { email = "keeper@example.org" };
        long begunAnew;
        // The block disposes the first server before the second starts on the same folder, so what
        // the second knows can only come from the disk.
        await using (var server = await GameServer.StartAsync(options))
        {
            var keeper = await Enter(server, "keeper");
            await keeper.Ask<LocalResponse.NicknameUpdate>(new NicknameUpdate { Nickname = "Keeper" });
            await keeper.Ask<LocalResponse.EmailSubscribe>(address);
            // The neighbour never leaves. His address shows later that only the keeper's things
            // were set free.
            await (await Enter(server, "neighbour")).Ask<LocalResponse.EmailSubscribe>(
                new EmailSubscribe { email = "neighbour@example.org" });
        }
        await using (var server = await GameServer.StartAsync(options))
        {
            var other = await Enter(server, "other");
            // The name was saved as "Keeper" and is asked for as "keeper": a difference in case
            // does not make it free.
            Assert.Equal((ResultCode.InvalidNickname, ResultCode.MailAlreadyExists), await Ask(other));
            var keeper = new TestPlayer(server.Url, "") { Token = (await SignIn(server, who: "keeper")).Answer.AccessToken };
            // The part of the token before the first dot is the account's id, which the path
            // needs.
            await keeper.Ask<LocalResponse.Withdrawal>($"auth/account/{keeper.Token!.Split('.')[0]}/withdrawal", new Withdrawal());
            using var http = new HttpClient { BaseAddress = new(server.Url) };
            await http.PostAsJsonAsync("server/clock", new { Add = TimeSpan.FromDays(8) });
            // The week is over, so this sign-in gives the keeper a new account. Its id must be the
            // one found after the next restart.
            begunAnew = (await SignIn(server, who: "keeper")).Answer.AccountInfo!.Id;
            // The same two questions as before now succeed. The second really takes the address
            // for the other player.
            Assert.Equal((ResultCode.Success, ResultCode.Success), await Ask(other));
            var third = await Enter(server, "third");
            // What the others hold stays taken: the name "Other" since Enter, and the neighbour's
            // address since before the restart.
            Assert.Equal(
                ResultCode.InvalidNickname,
                (await third.Ask<LocalResponse.NicknameValidation>(new NicknameValidation { Nickname = "Other" })).ResultCode);
            Assert.Equal(
                ResultCode.MailAlreadyExists,
                (await third.Ask<LocalResponse.EmailSubscribe>(new EmailSubscribe { email = "neighbour@example.org" })).ResultCode);
        }
        // What was given up does not come back.
        await using (var server = await GameServer.StartAsync(options)) Assert.Equal(
            begunAnew,
            (await SignIn(server, who: "keeper")).Answer.AccountInfo!.Id);

        static async Task<TestPlayer> Enter(GameServer server, string who)
        {
            // Signs in as a guest whose id is the given name, so the same name on a later server
            // leads to the same account.
            var player = new TestPlayer(server.Url, "") { Token = (await SignIn(server, who: who)).Answer.AccessToken };
            await player.Give(Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, "0", 1000);
            if (who == "other") await player.Ask<LocalResponse.NicknameUpdate>(new NicknameUpdate { Nickname = "Other" });
            return player;
        }

        // Asks for the name without taking it, but does subscribe the address, so a success leaves
        // it with this player.
        async Task<(ResultCode Name, ResultCode Address)> Ask(TestPlayer player) => (
            (await player.Ask<LocalResponse.NicknameValidation>(new NicknameValidation { Nickname = "keeper" })).ResultCode,
            (await player.Ask<LocalResponse.EmailSubscribe>(address)).ResultCode);
    }

    [Fact]
    public async Task Who_is_blocked_is_told_so_and_gets_no_token()
    {
        await using var server = await GameServer.StartAsync(shared.Options with { DataFolder = Path.Combine(shared.Data, "blocked") });
        var id = (await SignIn(server)).Answer.AccountInfo!.Id;
        var file = Path.Combine(shared.Data, "blocked", "players", $"{id}.json");
        // Must come before the file is read, so that it holds what the sign-in has saved.
        WholeFile.Finish();
        var player = JsonSerializer.Deserialize<Player>(File.ReadAllText(file), MessageJson.Options)!;
        // From a day before the tests' time to a day after it, so the block is in force at the
        // sign-in.
        player.Account.Block = new() { Status = true, StartDate = TestServer.Now.AddDays(-1), EndDate = TestServer.Now.AddDays(1) };
        // Written behind the back of the running server. The next sign-in must notice it without a
        // restart.
        File.WriteAllText(file, JsonSerializer.Serialize(player, MessageJson.Options));
        // The pattern only gives names to the two parts of the result; it fits any pair, so
        // default is never used.
        Assert.Equal(
            (ResultCode.BlockedAccount, false),
            await SignIn(server) is var (answer, hasToken) ? (answer.ResultCode, hasToken) : default);
    }

    /// <summary>Trials believe an outside service that nobody can ask; who plays is not to be taken over by its name.</summary>
    [Theory]
    [InlineData(true, HttpStatusCode.OK), InlineData(false, HttpStatusCode.BadRequest)]
    public async Task Another_way_in_leads_to_the_same_player(bool isTrial, HttpStatusCode status)
    {
        await using var server = await GameServer.StartAsync(
            shared.Options with { DataFolder = Path.Combine(shared.Data, $"linked {isTrial}"), TrialSignIns = isTrial });
        // Two guests on two devices: the first gets the link, the second then tries to take the
        // same outside account.
        var (guest, other) = ((await SignIn(server)).Answer, (await SignIn(server, who: "other device")).Answer);
        var link = MessageJson.Write(new LinkProvider { ProviderId = "firebase", ProviderUid = "anna" });
        Assert.Equal(status, (await new TestPlayer(server.Url, "") { Token = guest.AccessToken }.Send("auth/link-provider", link)).Status);
        // Without trials the link is refused with a bad request, and there is nothing more to
        // check.
        if (!isTrial) return;
        // An outside account belongs to one player only, so the second attempt is turned down by a
        // result code.
        Assert.Equal(
            ResultCode.AlreadyProviderLinked,
            (await new TestPlayer(server.Url, "") { Token = other.AccessToken }.Send("auth/link-provider", link)).Answers[0].ResultCode);
        var back = (await SignIn(server, "firebase", "anna")).Answer;
        // The outside sign-in leads to the first guest's account, which now has two providers:
        // guest and firebase.
        Assert.Equal((false, guest.AccountInfo!.Id, 2), (back.IsNewAccount, back.AccountInfo!.Id, back.AccountInfo.Providers.Count));
    }
}

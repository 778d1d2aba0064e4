using System.Net;
using System.Net.Http.Json;
using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Tests;

public class AccountTests(TestServer shared)
{
    private static async Task<(LocalResponse.Authenticate Answer, bool HasToken)> SignIn(GameServer server, string provider = "guest", string who = "device")
    {
        var (_, answers, http) = await new TestPlayer(server.Url, "").Send("auth/authenticate", MessageJson.Write(new Authenticate { ProviderId = provider, ProviderUid = who }));
        var answer = (LocalResponse.Authenticate)answers[0];
        return (answer, answer.AccessToken is { Length: > 0 } || http.Headers.Contains("Authorization"));
    }

    /// <summary>On each of these days after having left for good.</summary>
    [Theory]
    [InlineData(6.9, ResultCode.WithdrawalAccount, false), InlineData(7.1, ResultCode.Success, true)]
    public async Task Who_left_for_good_can_come_back_for_a_week(double days, ResultCode told, bool isNew)
    {
        await using var server = await GameServer.StartAsync(shared.Options with { DataFolder = Path.Combine(shared.Data, $"left {days}") });
        using var http = new HttpClient { BaseAddress = new(server.Url) };
        var before = (await SignIn(server)).Answer;
        var player = new TestPlayer(server.Url, "") { Token = before.AccessToken };
        await player.Ask<LocalResponse.NicknameUpdate>("outgame/nickname-update", new NicknameUpdate { Nickname = "Leaver" });
        await player.Ask<LocalResponse.Withdrawal>($"auth/account/{before.AccountInfo!.Id}/withdrawal", new Withdrawal());

        await http.PostAsJsonAsync("server/clock", new { Add = TimeSpan.FromDays(days) });
        var after = (await SignIn(server)).Answer;
        Assert.Equal((told, isNew, isNew), (after.ResultCode, after.IsNewAccount, after.AccountInfo!.Id != before.AccountInfo.Id));
        var other = new TestPlayer(server.Url, "somebody else");
        Assert.Equal(isNew ? ResultCode.Success : ResultCode.InvalidNickname, (await other.Ask<LocalResponse.NicknameValidation>("outgame/nickname-validation", new NicknameValidation { Nickname = "Leaver" })).ResultCode);
    }

    [Fact]
    public async Task Who_is_blocked_is_told_so_and_gets_no_token()
    {
        await using var server = await GameServer.StartAsync(shared.Options with { DataFolder = Path.Combine(shared.Data, "blocked") });
        var id = (await SignIn(server)).Answer.AccountInfo!.Id;
        var file = Path.Combine(shared.Data, "blocked", "players", $"{id}.json");
        WholeFile.Finish();
        var player = JsonSerializer.Deserialize<Player>(File.ReadAllText(file), MessageJson.Options)!;
        player.Account.Block = new() { Status = true, StartDate = TestServer.Now.AddDays(-1), EndDate = TestServer.Now.AddDays(1) };
        File.WriteAllText(file, JsonSerializer.Serialize(player, MessageJson.Options));
        Assert.Equal((ResultCode.BlockedAccount, false), await SignIn(server) is var (answer, hasToken) ? (answer.ResultCode, hasToken) : default);
    }

    /// <summary>Trials believe an outside service that nobody can ask; who plays is not to be taken over by its name.</summary>
    [Theory]
    [InlineData(true, HttpStatusCode.OK), InlineData(false, HttpStatusCode.BadRequest)]
    public async Task Another_way_in_leads_to_the_same_player(bool isTrial, HttpStatusCode status)
    {
        await using var server = await GameServer.StartAsync(shared.Options with { DataFolder = Path.Combine(shared.Data, $"linked {isTrial}"), TrialSignIns = isTrial });
        var (guest, other) = ((await SignIn(server)).Answer, (await SignIn(server, who: "other device")).Answer);
        var link = MessageJson.Write(new LinkProvider { ProviderId = "firebase", ProviderUid = "anna" });
        Assert.Equal(status, (await new TestPlayer(server.Url, "") { Token = guest.AccessToken }.Send("auth/link-provider", link)).Status);
        if (!isTrial) return;
        Assert.Equal(ResultCode.AlreadyProviderLinked, (await new TestPlayer(server.Url, "") { Token = other.AccessToken }.Send("auth/link-provider", link)).Answers[0].ResultCode);
        var back = (await SignIn(server, "firebase", "anna")).Answer;
        Assert.Equal((false, guest.AccountInfo!.Id, 2), (back.IsNewAccount, back.AccountInfo!.Id, back.AccountInfo.Providers.Count));
    }
}

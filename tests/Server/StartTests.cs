/*
 * Walks through what a client does around the lobby: signing in, starting the game, reading mail,
 * changing a name, completing missions and opening boxes. Ask fails the test unless the server
 * answers OK with the expected class, so many calls need no assert of their own; Refused returns
 * the code of a request that was turned down. The sign-in tests use a player without a name, who
 * is known by his token alone, while the others are known by name. Expected numbers come from the
 * built tables where possible, so that a change of content doesn't break them.
 */
using System.Net;
using System.Text.Json;
using Vantor.Model;

namespace Vantor.Server.Tests;

public class StartTests(TestServer server)
{
    [Fact]
    public async Task AGuestSignsInAndTheLobbyGetsAllItNeeds()
    {
        // With an empty name no identifying header is sent until the token is set below.
        var player = server.Player("");
        var account = await player.Ask<LocalResponse.Authenticate>(new Authenticate { ProviderId = "guest", ProviderUid = "device-7" });
        Assert.True(account.IsNewAccount);
        player.Token = account.AccessToken;

        var start = await player.Ask<LocalResponse.GameStart>(new GameStart());
        var info = start.UserInfo;
        Assert.Equal(account.AccountInfo!.Id, info.UserId);
        // The server's clock is the tests' own and keeps running, so a minute's difference is
        // allowed.
        Assert.Equal(TestServer.Now, start.serverTime, TimeSpan.FromMinutes(1));
        Assert.Contains(info.CharacterList, character => character.Id == info.CurrentCharacterId);
        // The play button asks for one worn piece of each kind.
        var worn = info.EquipmentSlotList.Where(slot => info.UserEquipmentList.Exists(piece => piece.Seq == slot.EquipmentSeqId));
        // Slots that point to no owned piece were dropped above. The comparison covers order and
        // number too, so a missing or doubled kind fails.
        Assert.Equal(
            [EquipmentType.Weapon, EquipmentType.Armor, EquipmentType.BookMark, EquipmentType.Accessory],
            worn.Select(slot => slot.Type));

        // The same built table that the server's content folder holds, so the account is compared
        // with the data and not with numbers written here.
        var file = File.ReadAllText(Path.Combine(server.Content, "tables", "new-player.json"));
        var begun = JsonSerializer.Deserialize<PlayerStart>(file, MessageJson.Options)!;
        Assert.Equal(
            (begun.Gold, begun.Cash, begun.Stamina, begun.UserExp, begun.Character),
            (info.Gold, info.Cash, info.Stamina, info.Exp, info.CurrentCharacterId));
        // Compares the ids in order, so the pieces must be listed as the table lists them.
        Assert.Equal(begun.Equipment!.Select(piece => piece.Id), info.UserEquipmentList.Select(piece => piece.EquipmentId));
        Assert.Empty(info.TutorialList);   // each lesson is still to come
        Assert.DoesNotContain(info.UserEquipmentList, piece => piece.IsNew);

        // The requests that the lobby sends on opening. Each must be answered OK with exactly one
        // answer of its class; what they contain is left to other tests.
        await player.Ask<LocalResponse.UserMailList>(new GetMail());
        await player.Ask<LocalResponse.Missions>(new GetMission());
        await player.Ask<LocalResponse.GetAttendance>(new GetAttendance());
        await player.Ask<LocalResponse.MultiplaySeasonInfo>(new GetMultiplaySeasonInfo());
        await player.Ask<LocalResponse.GetCraftList>(new GetCraftList());
        await player.Ask<LocalResponse.BattlePassRefresh>(new BattlePassRefresh());
        await player.Ask<LocalResponse.GetGameHistory>(new GetGameHistory());
        await player.Ask<LocalResponse.ShopInfoList>(new ShopInfoList());
        await player.Ask<LocalResponse.GetGameEvent>(new GetGameEvent());
        Assert.Equal(Define.UserState.IsLobby, (await player.Ask<LocalResponse.MoveLobby>(new MoveLobby())).UserInfo.State);
        // One entry is expected for each row of the ad table, even for a player who has watched
        // nothing.
        Assert.Equal(Table.Get<TableAd>().Count, (await player.Ask<LocalResponse.GetAdList>(new GetAdList())).AdList.Count);
    }

    [Fact]
    public async Task ANewSignInEndsTheOldOneAndAWithdrawnAccountCanComeBack()
    {
        var player = server.Player("");
        var signIn = new Authenticate { ProviderId = "guest", ProviderUid = "device-8" };
        var first = await player.Ask<LocalResponse.Authenticate>(signIn);
        var second = await player.Ask<LocalResponse.Authenticate>(signIn);
        // The same provider and uid lead back to the same account, which is no longer new.
        Assert.Equal((false, first.AccountInfo!.Id), (second.IsNewAccount, second.AccountInfo!.Id));
        // The second sign-in has replaced this token, though the account itself is still in use.
        player.Token = first.AccessToken;
        Assert.Equal(ResultCode.RevokedToken, await player.Refused(new GameStart()));

        player.Token = second.AccessToken;
        var account = $"auth/account/{second.AccountInfo.Id}";
        // The token is good, but the id in the path is not this player's.
        Assert.Equal(ResultCode.InvalidUserId, await player.Refused("auth/account/1/withdrawal", new Withdrawal()));
        await player.Ask<LocalResponse.Withdrawal>(account + "/withdrawal", new Withdrawal());
        Assert.Equal(ResultCode.NotUsableAccount, await player.Refused(new GameStart()));

        // With neither token nor name the request carries nothing to tell who asks, so even taking
        // back the withdrawal is refused.
        player.Token = null;
        Assert.Equal(ResultCode.InvalidAccessToken, await player.Refused(account + "/cancel-withdrawal", new CancelWithdrawal()));
        // Sent by hand, because the code is not a success and the token has to be read from the
        // response's headers, which Ask and Refused don't return.
        var (_, answers, http) = await player.Send("auth/authenticate", MessageJson.Write(signIn));
        Assert.Equal(ResultCode.WithdrawalAccount, answers[0].ResultCode);
        // Signing in to a withdrawn account still hands out a token, here in a header instead of
        // the answer. With it the withdrawal can be cancelled, and the same token then starts the
        // game.
        player.Token = http.Headers.GetValues("Authorization").Single();
        Assert.Equal(
            ResultCode.Success,
            (await player.Ask<LocalResponse.CancelWithdrawal>(account + "/cancel-withdrawal", new CancelWithdrawal())).ResultCode);
        await player.Ask<LocalResponse.GameStart>(new GameStart());
    }

    /// <summary>
    /// In order: JSON that breaks off, a mail id that is no number, a well-formed id that no mail
    /// has, an unknown path, and a body that is too long. An unknown path also gets status 400 with
    /// a code of its own, not 404. A null body stands for the long one, which the test makes
    /// itself.
    /// </summary>
    [Theory]
    [InlineData("outgame/start", "{\"MCC\":", HttpStatusCode.BadRequest, ResultCode.BadRequest)]
    [InlineData("mail/reward", "{\"MailIds\":[\"x\"]}", HttpStatusCode.BadRequest, ResultCode.BadRequest)]
    [InlineData("mail/reward", "{\"MailIds\":[99]}", HttpStatusCode.BadRequest, ResultCode.ExpiredMail)]
    [InlineData("no/such/path", "{}", HttpStatusCode.BadRequest, ResultCode.ProtocolNotMatched)]
    [InlineData("outgame/start", null, HttpStatusCode.BadRequest, ResultCode.BadRequest)]   // half a megabyte
    public async Task ABadRequestIsRefusedWithItsCode(string path, string? body, HttpStatusCode status, ResultCode code)
    {
        // Send takes the raw text, so broken JSON can go out as it is. The doubled braces come out
        // as single ones in the interpolated string.
        var (answered, answers, _) = await server.Player("bad").Send(path, body ?? $"{{\"UDID\":\"{new string('x', 500_000)}\"}}");
        Assert.Equal((status, code), (answered, answers[0].ResultCode));
    }

    [Fact]
    public async Task MailIsReadAndItsGiftsAreTakenOnce()
    {
        var player = server.Player("mail");
        var before = (await player.Info()).Gold;
        var mail = (await player.Ask<LocalResponse.UserMailList>(new GetMail())).MailList[0];
        // Reading sets the state to 1, and the gifts can still be taken afterwards.
        Assert.Equal(
            1,
            (await player.Ask<LocalResponse.UserMailList>("mail/read", new MailIdList { MailIds = [mail.Seq] })).MailList.Single().State);

        var taken = await player.Ask<LocalResponse.MailReward>("mail/reward", new MailIdList { MailIds = [mail.Seq] });
        // Only the mail's gold is added up, since other gifts don't change this balance.
        Assert.Equal(
            before + mail.Rewards.Where(item => item.itemType == Define.ITEM_TYPE.ITEM_TYPE_GOLD).Sum(item => item.itemValue),
            taken.Reward.Currency!.Gold);
        Assert.Equal(ResultCode.InvalidStateMail, await player.Refused("mail/reward", new MailIdList { MailIds = [mail.Seq] }));
    }

    [Fact]
    public async Task ANameBelongsToOneAndTheSecondChangeCosts()
    {
        var (anna, bert) = (server.Player("anna"), server.Player("bert"));
        var cash = (await anna.Info()).Cash;
        await anna.Ask<LocalResponse.NicknameUpdate>(new NicknameUpdate { Nickname = "Lantern" });
        // This answer comes with status OK and carries the refusal in its result code, so it is
        // read with Ask. The change itself, tried next, is refused outright. Both spellings differ
        // from the taken name only in upper and lower case.
        Assert.Equal(
            ResultCode.InvalidNickname,
            (await bert.Ask<LocalResponse.NicknameValidation>(new NicknameValidation { Nickname = "lantern" })).ResultCode);
        Assert.Equal(ResultCode.InvalidNickname, await bert.Refused(new NicknameUpdate { Nickname = "LANTERN" }));

        var price = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.NICKNAME_CHANGE_PRICE);
        var second = await anna.Ask<LocalResponse.NicknameUpdate>(new NicknameUpdate { Nickname = "Lantern2" });
        // After two changes only one price is gone from the starting cash, so the first was free.
        // What remains doesn't cover a third.
        Assert.Equal((2, cash - price), (second.NicknameChangeCount, second.ItemResult!.Currency!.Cash));
        Assert.Equal(ResultCode.NotEnoughCash, await anna.Refused(new NicknameUpdate { Nickname = "Lantern3" }));
        await bert.Ask<LocalResponse.NicknameUpdate>(new NicknameUpdate { Nickname = "Lantern" });   // nobody's any more
        Assert.Equal("Lantern2", (await anna.Info()).NickName);
    }

    [Fact]
    public async Task ADoneMissionPaysOnceAndItsPointsCount()
    {
        var player = server.Player("busy");
        // The game has to be started first: after that daily_login can be completed, while
        // daily_play still can't.
        await player.Ask<LocalResponse.GameStart>(new GameStart());
        Assert.Equal(ResultCode.CannotCompleteMission, await player.Refused(new MissionComplete { MissionId = "daily_play" }));
        var done = await player.Ask<LocalResponse.MissionComplete>(new MissionComplete { MissionId = "daily_login" });
        Assert.NotEmpty(done.Rewards.RewardList);
        Assert.Equal(1, done.Data.Find(mission => mission.Case == "daily_login")!.Step);
        // The points of step 1, the step just completed, must appear as progress in the missions
        // that collect daily points.
        var points = Table.Get<TableMissionStep>().Get("daily_login", 1)!.CompletePoint;
        Assert.All(done.Data.Where(mission => mission.Case.StartsWith("daily_point")), mission => Assert.Equal(points, mission.Progress));
        Assert.Equal(ResultCode.CannotCompleteMission, await player.Refused(new MissionComplete { MissionId = "daily_login" }));
    }

    [Fact]
    public async Task BoxesGiveWhatTheyHoldAndTheBagGrows()
    {
        var player = server.Player("unpacker");
        await player.Ask<LocalResponse.GameStart>(new GameStart());
        Task Get(Define.ITEM_TYPE type, string id, int count) =>
            player.Give(type, id, count);
        await Get(Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX, "picnic_basket", 3);
        await Get(Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX, "starter_choice", 1);

        // Three baskets are owned and two are opened, giving one reward each. The same request
        // again asks for two while one is left, so it is refused.
        var baskets = new UseItem { Type = Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX, ItemId = "picnic_basket", Value = 2 };
        Assert.Equal(2, (await player.Ask<LocalResponse.UseItem>(baskets)).ItemResult.RewardList.Count);
        Assert.Equal(ResultCode.NotEnoughStackItem, await player.Refused(baskets));

        var choice = new UseItem
        {
            Type = Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX,
            ItemId = "starter_choice",
            Value = 1,
            SelectedList = ["1", "2"],
        };
        // Two picks for one box are too many. The refusal leaves the box in the bag, as the next
        // request opens it with a single pick.
        Assert.Equal(ResultCode.InvalidSelectBoxCount, await player.Refused(choice));
        choice.SelectedList = ["3"];
        Assert.Equal("star_map", (await player.Ask<LocalResponse.UseItem>(choice)).ItemResult.EquipmentList!.Single().EquipmentId);

        // The cash of a new player buys one enlargement and is too little for the next.
        Assert.Equal(1, (await player.Ask<LocalResponse.InventorySlotBuy>(new InventorySlotBuy())).InventoryUpgadeCount);
        Assert.Equal(ResultCode.NotEnoughCash, await player.Refused(new InventorySlotBuy()));
    }
}

/*
 * Checks what the server does when answers are lost, files are damaged, or requests come in a
 * shape that the game's client does not send. Tests that restart a server, damage its files or
 * change its variant give it a data folder of its own below the shared one, so that they can start
 * it again on the same data and leave the shared server alone. The others talk to the shared
 * server, through a test player or with a bare HTTP request when headers matter. A server has to
 * be disposed before the next one starts on its folder.
 */
using System.Net;
using System.Text;
using Vantor.Model;

namespace Vantor.Server.Tests;

/// <summary>Lost answers, damaged files, and requests that no client of ours would send.</summary>
public class SafetyTests(TestServer server)
{
    private static readonly HttpClient Http = new();

    [Fact]
    public async Task ARequestThatComesAgainGetsItsLostAnswerAndDoesNothingTwice()
    {
        // Both servers below get this same folder, so whatever the second knows of the first
        // request it has read from disk.
        var options = server.Options with { DataFolder = Path.Combine(server.Data, "repeats") };
        // The same object is sent twice, so the repeat carries the same RequestKey as well as the
        // same name.
        var name = new NicknameUpdate { Nickname = "Repeated", RequestKey = "one" };
        await using (var first = await GameServer.StartAsync(options))
            Assert.Equal(1, (await new TestPlayer(first.Url, "again").Ask<LocalResponse.NicknameUpdate>(name)).NicknameChangeCount);

        // Also when the server was started anew in between, and when the player took long to try again.
        await using var second = await GameServer.StartAsync(options);
        var player = new TestPlayer(second.Url, "again");
        // Ten other requests with keys of their own, two minutes apart, put twenty minutes and ten
        // newer answers between the first try and the repeat. The old answer has to outlast both.
        for (int beat = 0; beat < 10; beat++)
        {
            second.Clock.Move(TimeSpan.FromMinutes(2));
            await player.Ask<LocalResponse.HeartBeat>(new HeartBeat { RequestKey = $"{beat}" });
        }
        var (_, answers, _) = await player.Send("outgame/nickname-update", MessageJson.Write(name));
        Assert.Equal(1, answers.OfType<LocalResponse.NicknameUpdate>().Single().NicknameChangeCount);
        // Asked apart from the repeated answer, because that could say 1 even if the change had
        // been made a second time.
        Assert.Equal(1, (await player.Info()).NicknameChangeCount);
        // Only the key differs now, and the count goes up to 2. So it is the key that makes a
        // request a repeat, not the same nickname.
        name.RequestKey = "two";
        Assert.Equal(2, (await player.Ask<LocalResponse.NicknameUpdate>(name)).NicknameChangeCount);
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("half")]
    public async Task NobodyBeginsAnewBecauseOfADamagedFile(string damage)
    {
        // Length and text of the damage make the folders differ, as in "damaged0" and
        // "damaged4half", so every case begins without players.
        var options = server.Options with { DataFolder = Path.Combine(server.Data, "damaged" + damage.Length + damage) };
        string file;
        // Runs a server just for one sign-in and stops it before returning, so that the files can
        // be changed while nobody uses them. One number tells both outcomes: the account's id, or
        // the result code with a minus sign.
        async Task<long> SignIn(string name)
        {
            await using var running = await GameServer.StartAsync(options);
            var (status, answers, _) = await new TestPlayer(running.Url, "").Send(
                "auth/authenticate",
                MessageJson.Write(new Authenticate { ProviderId = "guest", ProviderUid = name }));
            return status == HttpStatusCode.OK
                ? answers.OfType<LocalResponse.Authenticate>().Single().AccountInfo!.Id
                : -(int)answers[0].ResultCode;
        }
        // "half" keeps the first 400 characters, which leaves JSON that breaks off. It needs a
        // file at least that long, or the range throws. The other cases replace the whole text.
        void Damage(string path) => File.WriteAllText(path, damage == "half" ? File.ReadAllText(path)[..400] : damage);

        var id = await SignIn("first");
        file = Path.Combine(options.DataFolder, "players", $"{id}.json");
        await SignIn("first");
        // Kept while the file is whole, because further down both the file and its copy are
        // damaged and only these bytes can bring the player back.
        var good = File.ReadAllBytes(file);

        Damage(file);
        Assert.Equal(id, await SignIn("first"));   // from the copy

        // With both damaged there is nothing left to read the player from. The sign-in must then
        // fail with DataError instead of making a new account, and the error must name the file,
        // so that somebody can find it.
        Damage(file);
        Damage(file + ".copy");
        Assert.Equal(-(int)ResultCode.DataError, await SignIn("first"));
        Assert.Contains(TestServer.Errors, error => error.Contains(file));
        Assert.Equal(-(int)ResultCode.DataError, await SignIn("second"));   // it might be theirs

        // Putting the file back is enough to let everybody in again. That "second" gets exactly id
        // + 1 shows that the refused sign-in used up no id.
        File.WriteAllBytes(file, good);
        Assert.Equal(id, await SignIn("first"));
        Assert.Equal(id + 1, await SignIn("second"));

        // A missing file must not pass for a player who never was. The copy was damaged as well
        // and the test has not mended it, so this also needs the server to have renewed it in the
        // sign-ins since.
        File.Delete(file);
        Assert.Equal(id, await SignIn("first"));   // from the copy again
    }

    /// <summary>
    /// Values that a careless reader would let through: -2147483648 has no positive counterpart in
    /// an int, and int.Parse by default takes both "+1" and " 1" for 1. The rest are a null within
    /// a list, a null in place of a list, and a race that the player's level does not open yet.
    /// </summary>
    [Theory]
    [InlineData("equipment/setoff", """{"SlotType":1,"Index":-2147483648}""", ResultCode.NotEquipableSlot)]
    [InlineData("outgame/tutorial-clear", """{"TutorialId":"+1"}""", ResultCode.BadRequest)]
    [InlineData("outgame/tutorial-clear", """{"TutorialId":" 1"}""", ResultCode.BadRequest)]
    [InlineData("equipment/recycle", """{"MaterialEquipments":[null]}""", ResultCode.BadRequest)]
    [InlineData("mail/reward", """{"MailIds":null}""", ResultCode.ExpiredMail)]
    [InlineData("Multi/multiplay-start", """{"SlotIndex":0}""", ResultCode.LowerThanUnlockLevel)]
    public async Task WhatDoesNotExistIsRefusedInsteadOfStored(string path, string body, ResultCode code)
    {
        var player = server.Player("tamperer");
        // The cases share one player on the shared server, so the slots are read afresh before
        // each request instead of being compared with fixed ones. As JSON text they are compared
        // by content.
        var before = MessageJson.Write((await player.Info()).EquipmentSlotList);
        var (_, answers, _) = await player.Send(path, body);
        Assert.Equal(code, answers[0].ResultCode);
        Assert.Equal(before, MessageJson.Write((await player.Info()).EquipmentSlotList));
    }

    /// <summary>
    /// A port and the brackets of an IPv6 address must not get in the way. The last name begins
    /// like a permitted one, which catches a check that looks at the beginning only.
    /// </summary>
    [Theory]
    [InlineData("localhost", HttpStatusCode.OK)]
    [InlineData("127.0.0.1:5000", HttpStatusCode.OK)]
    [InlineData("[::1]", HttpStatusCode.OK)]
    [InlineData("evil.example", HttpStatusCode.MisdirectedRequest)]
    [InlineData("127.0.0.1.evil.example", HttpStatusCode.MisdirectedRequest)]
    public async Task AServerForThisMachineAnswersToItsNamesOnly(string host, HttpStatusCode status)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, server.Server.Url + "server/clock")
        {
            Content = new StringContent("{}", Encoding.UTF8, "application/json"),
        };
        // The connection still goes to the server's real address and only the header changes, just
        // as when a foreign name resolves to this machine.
        request.Headers.Host = host;
        Assert.Equal(status, (await Http.SendAsync(request)).StatusCode);
    }

    /// <summary>What a page in a browser, or another user of this machine, may try.</summary>
    [Theory]
    [InlineData("server/clock", "application/json", "", HttpStatusCode.Forbidden)]
    [InlineData("server/clock", "application/json", "guess", HttpStatusCode.Forbidden)]
    [InlineData("server/clock", "text/plain", null, HttpStatusCode.BadRequest)]
    [InlineData("server/clock", "application/json", null, HttpStatusCode.OK)]
    [InlineData("auth/authenticate", "text/plain", null, HttpStatusCode.BadRequest)]
    [InlineData("auth/authenticate", "application/x-www-form-urlencoded", null, HttpStatusCode.BadRequest)]
    [InlineData("auth/authenticate", "application/json", "", HttpStatusCode.OK)]
    [InlineData("outgame/start", "application/json", "", HttpStatusCode.Unauthorized)]
    public async Task WherePlayersPlayTheDoorsAreShut(string path, string type, string? key, HttpStatusCode status)
    {
        var options = server.Options with { DataFolder = Path.Combine(server.Data, "doors"), Variant = "Live" };
        await using var live = await GameServer.StartAsync(options);
        WholeFile.Finish();
        // A browser lets a page post text/plain and form bodies to another site without asking
        // that site first, but not application/json. Hence the other types are refused even when
        // the right key comes with them.
        using var request = new HttpRequestMessage(HttpMethod.Post, live.Url + path)
        {
            Content = new StringContent("""{"ProviderId":"guest","ProviderUid":"page"}""", Encoding.UTF8, type),
        };
        // null in a case means the right key, read from the server's own folder. "" and "guess"
        // are sent as they are.
        request.Headers.Add("x-operator-key", key ?? File.ReadAllText(Path.Combine(options.DataFolder, "operator.key")));
        // Names a user without any sign-in. The case of outgame/start must still end in
        // Unauthorized, so this header alone counts for nothing here.
        request.Headers.Add("x-authorized-user-id", "somebody");
        using var answer = await Http.SendAsync(request);
        Assert.Equal(status, answer.StatusCode);
        if (type != "application/json") Assert.Contains("Content-Type: application/json", await answer.Content.ReadAsStringAsync());
    }

    [Fact]
    public async Task AStageThatWasBegunStays()
    {
        var player = server.Player("gambler");
        await player.Ask<LocalResponse.SingleplayStart>(new SingleplayStart { ChapterID = 1 });
        await player.Ask<LocalResponse.CheatAddBadge>(new CheatAddBadge { AddValue = 100 });
        var map = (await player.Ask<LocalResponse.MoveChapter>(new MoveChapter())).ChapterInfo;
        // Walks on through shelters until the current stage is one of the RandomBlockList. A list
        // that is null counts as not containing it. The way can reach the boss first, and then the
        // test ends there.
        while (map.RandomBlockList?.Contains(map.CurrentStageID) != true)
        {
            // No such stage on this way.
            if (map.StageList.Find(stage => stage.Id == map.CurrentStageID)!.Type == StageType.EnemyBoss) return;
            await player.Ask<LocalResponse.ChangeStage>(new ChangetStage { StageType = StageType.Shelter });
            await player.Ask<LocalResponse.ClearStageOutgame>(new ClearStageOutgame());
            map = (await player.Ask<LocalResponse.MoveChapter>(new MoveChapter())).ChapterInfo;
        }
        await player.Ask<LocalResponse.ChangeStage>(new ChangetStage { StageType = StageType.Cook });
        await player.Ask<LocalResponse.GachaCook>(new GachaCook());
        // The same stage is rerolled twice. After GachaCook it is refused; after entering anew
        // without GachaCook it is allowed. So the draw is what binds the player to the stage.
        Assert.Equal(ResultCode.StageError, await player.Refused(new StageReroll { StageId = map.CurrentStageID }));
        await player.Ask<LocalResponse.ChangeStage>(new ChangetStage { StageType = StageType.Cook });
        await player.Ask<LocalResponse.StageReroll>(new StageReroll { StageId = map.CurrentStageID });
    }
}

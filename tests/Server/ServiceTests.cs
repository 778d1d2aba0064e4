/*
 * Checks what the server offers around the game itself: the version record and table archives,
 * maintenance, picture bundles, the clock, its log, mail, and notices through the MQTT broker.
 * Plain HTTP requests stand for clients that have not signed in and for the operator, and test
 * players show what arrives in the game. Tests that move the clock, exchange tables, close the
 * game or restart start servers with data folders of their own, so that the shared one stays as it
 * is. The rest use the shared server.
 */
using System.IO.Compression;
using System.Net;
using System.Net.Http.Json;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Threading.Channels;
using MQTTnet;
using Vantor.Model;

namespace Vantor.Server.Tests;

public class ServiceTests(TestServer shared)
{
    private static readonly HttpClient Http = new();

    /// <summary>
    /// GetStringAsync throws on any status that is not a success, so a missing route fails the test
    /// here and not later on empty data.
    /// </summary>
    private static async Task<T> Get<T>(string url) => JsonSerializer.Deserialize<T>(await Http.GetStringAsync(url), MessageJson.Options)!;

    [Fact]
    public async Task TheVersionRecordLeadsToEverythingElse()
    {
        var live = (await Get<VersionData>(shared.Server.Url + "version/version/aos")).live!;
        Assert.Equal(shared.Server.Url, live.authUrl);
        // int.Parse throws on anything but a whole number, so this also checks the form of both
        // versions.
        Assert.True(int.Parse(live.tableVersion) > 0 && int.Parse(live.tableMissionVersion) > 0);
        using var archive = new ZipArchive(await Http.GetStreamAsync($"{live.tableUrl}/{live.tableVersion}/table_data.zip"));
        Assert.Contains(archive.Entries, entry => entry.Name == "String_All.json");
        // Zip archives begin with the letters PK. That is enough to tell one from a page of text,
        // without unpacking it.
        Assert.StartsWith("PK", await Http.GetStringAsync($"{live.tableMissionUrl}/{live.tableMissionVersion}/table_mission_data.zip"));
    }

    /// <summary>What clients ask for before anybody has signed in, as the operator has left it.</summary>
    [Fact]
    public async Task TheOperatorClosesTheGameAndLaysOutNewPictures()
    {
        var options = shared.Options with { DataFolder = Path.Combine(shared.Data, "operator") };
        // Laid out before the server first starts on this folder, below the name "art" by which
        // clients ask for the bundle.
        Directory.CreateDirectory(Path.Combine(options.DataFolder, "bundles", "art", "skins"));
        File.WriteAllText(Path.Combine(options.DataFolder, "bundles", "art", "skins", "new.png"), "picture");
        await using var server = await GameServer.StartAsync(options);
        // Without maintenance the record is still answered, with an end time left at its default.
        Assert.Equal(default, (await Get<MaintenanceInfo>(server.Url + "version/maintenance")).endTime);
        await Http.PostAsJsonAsync(
            server.Url + "server/maintenance",
            new { endTime = TestServer.Now.Date.AddDays(1), messages = new[] { new { lang = "en", content = "Back soon" } } });
        var closed = await Get<MaintenanceInfo>(server.Url + "version/maintenance");
        Assert.Equal((TestServer.Now.Date.AddDays(1), "Back soon"), (closed.endTime, closed.messages.Single().content));

        var file = (await Get<List<BundleFile>>(server.Url + "bundles/art")).Single();
        // The name is relative to the bundle and has forward slashes on any platform, so it can be
        // put straight into the address below. The size is the seven letters of "picture", and the
        // hash is in lower case.
        Assert.Equal(("skins/new.png", 7L, Convert.ToHexStringLower(SHA256.HashData("picture"u8))), (file.name, file.size, file.sha256));
        Assert.Equal("picture", await Http.GetStringAsync($"{server.Url}bundles/art/{file.name}"));
        Assert.Empty(await Get<List<BundleFile>>(server.Url + "bundles/none"));
        // The slashes are written as %2F so that the client does not resolve the dots before
        // sending. Two steps up from bundles/art lies the data folder with operator.key, and the
        // answer must be NotFound.
        Assert.Equal(HttpStatusCode.NotFound, (await Http.GetAsync(server.Url + "bundles/art/..%2F..%2Foperator.key")).StatusCode);
    }

    [Fact]
    public async Task WhateverAClientMayAskIsAnswered() => Assert.DoesNotContain("refuses", await Http.GetStringAsync(shared.Server.Url));

    [Fact]
    public async Task TheClockMovesForAllAndARunSurvivesARestart()
    {
        // A folder of its own, because the clock is moved by days and the same run has to be found
        // again after the restart.
        var options = shared.Options with { DataFolder = Path.Combine(shared.Data, "other") };
        await using (var server = await GameServer.StartAsync(options))
        {
            var player = new TestPlayer(server.Url, "traveller");
            await player.Ask<LocalResponse.SingleplayStart>(new SingleplayStart { ChapterID = 1 });
            await player.BeginBattle(1, 1);
            // A turn is played before the first server stops, so the run is left in the middle of
            // a battle.
            await player.Send("battle/give-turn", "{}");
        }
        await using (var server = await GameServer.StartAsync(options))
        {
            // In the form of a TimeSpan this is three days. The comparison allows a minute for the
            // time that the test itself takes.
            await Http.PostAsJsonAsync(server.Url + "server/clock", new { Add = "3.00:00:00" });
            Assert.Equal(
                TestServer.Now.AddDays(3),
                (await Get<VersionTimeInfo>(server.Url + "version/time")).serverTime,
                TimeSpan.FromMinutes(1));

            // A new client under the same name, which knows nothing of the battle. Everything it
            // is told below must come from what the server has stored.
            var player = new TestPlayer(server.Url, "traveller");
            Assert.Equal(Define.UserState.IsBattle, (await player.Info()).State);
            Assert.Equal(
                1,
                (await player.Ask<LocalResponse.RequestIngameInfo>("outgame/request-ingameinfo", new BattleStart()))
                    .ingameInfo!.ChapterInfo!.CurrentStageID);
            Assert.True((await player.Ask<LocalResponse.GetBattleData>(new GetBattleData())).isReconnect);
            Assert.NotEmpty((await player.Ask<LocalResponse.GetSkillCondition>(new ReconnectBattle())).HandCardList);
        }
        // Read only when both servers have stopped. The pattern wants the line to end right after
        // the result, with either kind of line break, and the player's name must not be in the log
        // at all.
        var log = await File.ReadAllTextAsync(Path.Combine(options.DataFolder, "server.log"));
        Assert.Matches(@"Z ingame/battle-start Success\r?\n", log);
        Assert.DoesNotContain("traveller", log);
    }

    /// <summary>
    /// While the next tables are built, everybody goes on with the old ones. When players are told of the new ones, the server
    /// has them, too, and answers each by those that he sees.
    /// </summary>
    [Fact]
    public async Task PlayersAndServerChangeTheirTablesTogether()
    {
        // Rebuild writes into these files, so the test works on a copy and leaves the tables of
        // the shared server alone.
        var content = Path.Combine(shared.Data, "next-content");
        var tables = Directory.CreateDirectory(Path.Combine(content, "tables")).FullName;
        foreach (var file in Directory.GetFiles(Path.Combine(shared.Content, "tables")))
            File.Copy(file, Path.Combine(tables, Path.GetFileName(file)));
        await using var server = await GameServer.StartAsync(
            shared.Options with { DataFolder = Path.Combine(shared.Data, "next"), ContentFolder = content });
        var player = new TestPlayer(server.Url, "shopper");
        // Every Look below really buys something, so the player needs enough cash for all of them.
        await player.Give(Define.ITEM_TYPE.ITEM_TYPE_CASH, "0", 1000);

        var old = await Look();
        Rebuild("Shop_Normal_1.json", "아이디:0,수량:50\"", "아이디:0,수량:70\"");
        Rebuild("new-player.json", "\"gold\":500", "\"gold\":600");
        // The files have changed but nobody has been told, so version, price and starting gold
        // must all be the old ones still.
        Assert.Equal(old, await Look());
        Assert.Equal(HttpStatusCode.OK, await Tell());
        var next = await Look();
        Assert.NotEqual(old.Version, next.Version);
        Assert.Equal((old.Price + 20, old.Gold + 100), (next.Price, next.Gold));
        // Who has not come back to the hall since is asked for the old price, and pays it.
        player.Tables = old.Version;
        // Only the price is compared. The version is fetched without this player and the gold
        // belongs to a newcomer, so neither follows the tables set here.
        Assert.Equal(old.Price, (await Look()).Price);
        // A day later the old tables are closed.
        await Http.PostAsJsonAsync(server.Url + "server/clock", new { Add = "1.00:00:01" });
        Assert.Equal(
            ResultCode.DataVersionNotMatched,
            await player.Refused("shop/buy", new ShopBuy { TableId = "200", ShopId = "gold_1" }));
        player.Tables = null;

        // Dropping the first brace makes the table invalid JSON. The server must report the
        // failure and go on with the last good tables, in all three values.
        Rebuild("Shop_Normal_1.json", "[{", "[");
        Assert.Equal(HttpStatusCode.InternalServerError, await Tell());
        Assert.Equal(next, await Look());

        async Task<HttpStatusCode> Tell() => (await Http.PostAsJsonAsync(server.Url + "server/version", new { })).StatusCode;

        // Finds out what is in force by using it: the version from the public record, the price as
        // the cash that a purchase takes away, and the gold from a newcomer. The random name makes
        // sure that the newcomer is new each time.
        async Task<(string Version, long Price, long Gold)> Look()
        {
            var before = (await player.Info()).Cash;
            var buy = new ShopBuy { TableId = "200", ShopId = "gold_1" };
            var after = (await player.Ask<LocalResponse.ShopBuy>("shop/buy", buy)).ItemResult.Currency!.Cash;
            var newcomer = await new TestPlayer(server.Url, Guid.NewGuid().ToString()).Ask<LocalResponse.GameStart>(new GameStart());
            return (
                (await Get<VersionData>(server.Url + "version/version/aos")).live!.tableVersion,
                before - after,
                newcomer.UserInfo.Gold);
        }

        // Changes a table both as a loose file and inside table_data.zip, so that the two agree.
        // The old entry is deleted first, because an archive can hold two entries of one name. The
        // writer is disposed before the archive, as it was declared later, so the entry is
        // complete when the archive is saved.
        void Rebuild(string table, string words, string others)
        {
            var text = File.ReadAllText(Path.Combine(tables, table)).Replace(words, others);
            File.WriteAllText(Path.Combine(tables, table), text);
            using var archive = ZipFile.Open(Path.Combine(tables, "table_data.zip"), ZipArchiveMode.Update);
            archive.GetEntry(table)!.Delete();
            using var writer = new StreamWriter(archive.CreateEntry(table).Open());
            writer.Write(text);
        }
    }

    [Fact]
    public async Task ALetterToAllReachesEverybody()
    {
        var options = shared.Options with { DataFolder = Path.Combine(shared.Data, "letters") };
        string[] names = ["anna", "bert"];
        await using (var before = await GameServer.StartAsync(options))
            foreach (var name in names) await new TestPlayer(before.Url, name).Ask<LocalResponse.GameStart>(new GameStart());
        await using var server = await GameServer.StartAsync(options);   // also who has not come since
        // Names no Player, which makes it a letter to all; the test of the broker names one.
        await Http.PostAsJsonAsync(
            server.Url + "server/mail",
            new { Messages = new[] { new { Lang = "en", Subject = "Hello", Content = "..." } } });
        foreach (var name in names)
        {
            Assert.Equal(
                "Hello",
                (await new TestPlayer(server.Url, name).Ask<LocalResponse.UserMailList>(new GetMail())).MailList[^1].Messages[0].Subject);
        }
    }

    [Fact]
    public async Task MailReachesItsReceiverThroughTheBrokerWhichHearsNobodyElse()
    {
        var broker = shared.Server.Broker!;
        var id = (await shared.Player("postman").Info()).UserId;
        // Messages arrive in a callback of the client. The channel hands them to the test in
        // order, and reading waits until there is one.
        var received = Channel.CreateUnbounded<string>();
        using var client = new MqttClientFactory().CreateMqttClient();
        client.ApplicationMessageReceivedAsync += async message =>
            await received.Writer.WriteAsync(Encoding.UTF8.GetString(message.ApplicationMessage.Payload));
        var address = new MqttClientOptionsBuilder().WithTcpServer(broker.Info.host, broker.Info.port);
        Assert.Equal(
            MqttClientConnectResultCode.BadUserNameOrPassword,
            (await client.ConnectAsync(address.WithCredentials(broker.Info.username, "guess").Build())).ResultCode);
        await client.ConnectAsync(address.WithCredentials(broker.Info.username, broker.Info.password).Build());
        await client.SubscribeAsync($"vx/Local/user/{id}");
        // Sent to a topic to which this very client listens, so an ordinary broker would send it
        // back. That the first message read below is NoticeMail shows that it was not passed on.
        await client.PublishStringAsync($"vx/Local/user/{id}", "forged");

        await Http.PostAsJsonAsync(
            shared.Server.Url + "server/mail",
            new { Player = "postman", Messages = new[] { new { Lang = "en", Subject = "Hello", Content = "..." } } });
        Assert.Equal("Vantor.LocalResponse.NoticeMail", MessageJson.ReadHeader(await received.Reader.ReadAsync()).Id);
        var mail = await shared.Player("postman").Ask<LocalResponse.UserMailList>(new GetMail { LastSeq = 1 });
        Assert.Equal("Hello", mail.MailList.Single().Messages[0].Subject);

        // Feats are told to all, and so is what the operator has to say.
        await client.SubscribeAsync("vx/Local/notice");
        await shared.Player("finder").Give(Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, "sun_spear", 1);
        await Http.PostAsJsonAsync(shared.Server.Url + "server/notice", new { Id = "Vantor.LocalResponse.NoticeMail" });
        List<string> heard = [];
        // The operator's notice is sent after the gift and serves as the end mark: reading goes on
        // until it is the last one heard. Other feats on the shared server may come in between, so
        // the list only has to contain the expected message.
        while (heard is not [.., "Vantor.LocalResponse.NoticeMail"])
            heard.Add(MessageJson.ReadHeader(await received.Reader.ReadAsync()).Id);
        Assert.Contains("Vantor.LocalResponse.MegaphoneEquipment", heard);
    }
}

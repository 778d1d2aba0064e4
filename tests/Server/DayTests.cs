/*
 * Moves a server's clock from day to day and checks what begins anew and what is sent by letter.
 * Each test starts a server with a data folder of its own, sets the time through server/clock and
 * then asks as a player would. The days have to be visited in the order given, because each
 * expectation rests on what was done or left on those before.
 */
using System.Net;
using System.Net.Http.Json;
using Vantor.Model;

namespace Vantor.Server.Tests;

public class DayTests(TestServer shared)
{
    /// <summary>
    /// What a player may do once a day or once a week, tried twice on each of these days: in the evening of the first one, and
    /// in the morning of the others.
    /// </summary>
    [Fact]
    public async Task WhatIsLimitedBeginsAnewOnItsDay()
    {
        // A server apart from the shared one, whose time must not jump while other tests use it.
        await using var server = await GameServer.StartAsync(shared.Options with { DataFolder = Path.Combine(shared.Data, "days") });
        using var http = new HttpClient { BaseAddress = new(server.Url) };
        var player = new TestPlayer(server.Url, "regular");
        // Plenty of everything, so that a refusal below comes from a limit and not from a lack.
        foreach (
            var (type, id) in new[]
            {
                (Define.ITEM_TYPE.ITEM_TYPE_GOLD, "0"),
                (Define.ITEM_TYPE.ITEM_TYPE_CASH, "0"),
                (Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, "0"),
                (Define.ITEM_TYPE.ITEM_TYPE_TOKEN, "scrap"),
                (Define.ITEM_TYPE.ITEM_TYPE_TOKEN, "ember"),
            })
            await player.Give(type, id, 100_000);

        (string Name, string Path, RequestHeader Request)[] deeds =
        [
            ("login", "mission/complete", new MissionComplete { MissionId = "daily_login" }),
            ("points", "mission/complete", new MissionComplete { MissionId = "daily_point" }),
            ("gift", "attendance/reward-attendance", new RewardAttendance()),
            ("shelf", "shop/buy", new ShopBuy { TableId = "202", ShopId = "cash_2" }),
            ("package", "shop/buy", new ShopBuy { TableId = "300", ShopId = "first_lunchbox" }),
            ("video", "ad/reward/ad_gacha", new AdReward()),
            ("polish", "craft/make-craft", new MakeCraft { CraftId = "craft_polish", Count = 10 }),
            ("sabre", "craft/make-craft", new MakeCraft { CraftId = "craft_sabre", Count = 1 }),
            ("share", "outgame/sns-share-reward", new ShareReward { RewardId = "ranking" }),
            ("letter", "mail/reward", new MailIdList { MailIds = [1] }),
        ];
        // In the order of the deeds, since the names are compared as one string.
        const string daily = "login points gift shelf video polish";
        // The 21st is a Monday.
        foreach (
            var (day, expected) in new[]
            {
                (15, "login points gift shelf package video polish sabre share letter"),
                (16, daily),
                (20, daily),
                (21, daily + " sabre"),
            })
        {
            // The first visit is at 22:00 and the next at 06:00, only eight hours later: limits go
            // by the calendar day, not by 24 hours. The 15th, 16th and 20th lie in one week, so
            // the sabre comes back on Monday the 21st.
            await http.PostAsJsonAsync(
                "server/clock",
                new { Now = new DateTime(2026, 12, day, day == 15 ? 22 : 6, 0, 0, DateTimeKind.Utc) });
            await player.Ask<LocalResponse.GameStart>(new GameStart());
            var done = new List<string>();
            // The whole list is gone through twice; a deed that succeeds again would put its name
            // into the string a second time and fail the test.
            foreach (var (name, path, request) in deeds.Concat(deeds))
            {
                // A video is paid only after it was started. The answer is not looked at, as a
                // refusal shows in the reward that follows.
                if (name == "video") await player.Send("ad/start/ad_gacha", "{}");
                if ((await player.Send(path, MessageJson.Write(request))).Status == HttpStatusCode.OK) done.Add(name);
            }
            Assert.Equal($"{day}: {expected}", $"{day}: {string.Join(' ', done)}");
        }
    }

    /// <summary>
    /// Missions end with their day, their week or their event, and a sheet of gifts with the month. What was earned and not
    /// taken is sent, once, in a letter that grows until it is read.
    /// </summary>
    [Fact]
    public async Task WhatIsLeftBehindComesByLetter()
    {
        await using var server = await GameServer.StartAsync(shared.Options with { DataFolder = Path.Combine(shared.Data, "month") });
        using var http = new HttpClient { BaseAddress = new(server.Url) };
        var player = new TestPlayer(server.Url, "forgetful");
        await player.Give(Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, "0", 1000);
        // Each row gives a time and the gifts then waiting, as id:value. Nothing is left on the
        // 30th; midnight brings 50, and the turn of the year raises the same letter to 400 and
        // adds two tokens. The times just after a change show that asking again adds nothing.
        foreach (
            var (time, letters) in new[]
            {
                ("2026-12-30T12:00", ""),
                ("2026-12-31T00:00", "0:50"),
                ("2026-12-31T23:59", "0:50"),
                ("2027-01-01T00:01", "0:400 wheel_ticket:1 scrap:10"),
                ("2027-01-01T00:02", "0:400 wheel_ticket:1 scrap:10"),
            })
        {
            // The Z marks the time as UTC and AdjustToUniversal keeps it so; otherwise Parse would
            // turn it into the local time of the machine.
            await http.PostAsJsonAsync(
                "server/clock",
                new { Now = DateTime.Parse(time + "Z", null, System.Globalization.DateTimeStyles.AdjustToUniversal) });
            var box = (await player.Ask<LocalResponse.UserMailList>(new CheckDaily())).MailList;
            // Other letters may lie in the box, so only those with this heading are kept. A second
            // one would show behind a bar.
            var left = box.FindAll(mail => mail.Messages[0].Content == "우편_남은보상");
            var gifts = left.Select(mail => string.Join(' ', mail.Rewards.Select(gift => $"{gift.itemId}:{gift.itemValue}")));
            Assert.Equal($"{time} {letters}", $"{time} {string.Join(" | ", gifts)}");
        }
    }
}

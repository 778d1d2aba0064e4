/*
 * Runs small rules against a test server, and a few whole scenarios against its player store. The
 * rules are named actions in dictionaries: Rules joins them, Names hands their keys to xUnit, and
 * EachHolds looks one up and runs it on a newly created player. The facts go through
 * server.Players instead, with players found or created by name. One RuleServer is shared by the
 * class, so what these facts store stays visible to later tests, which is why they use names of
 * their own.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Live;
using Vantor.Server.Race;
using Vantor.Server.Run;
using Vantor.Server.Service;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Server.Tests;

/// <summary>Amounts, last days and second times: a rule a row, each tried by a new player who is kept in no file.</summary>
public sealed partial class RuleTests(RuleServer server) : IClassFixture<RuleServer>
{
    private static readonly Dictionary<string, Action<Somebody>> Purse = new()
    {
        ["a price in paid diamonds leaves the others"] = player =>
        {
            (player.Info.Cash, player.Info.PaidCash) = (10, 5);
            new Ledger(player.Self).Take(ITEM_TYPE_PAID_CASH, "0", 5);
            Assert.Equal((10, 0), (player.Info.Cash, player.Info.PaidCash));
            // The 10 other diamonds are still there, so the refusal shows that Cash is not drawn
            // on when PaidCash has run out.
            Assert.Throws<Refusal>(() => new Ledger(player.Self).Take(ITEM_TYPE_PAID_CASH, "0", 1));
        },
        ["nobody can pay with more than there is"] = player =>
        {
            (player.Info.Gold, player.Info.Cash, player.Info.PaidCash, player.Info.Stamina, player.Info.StaminaLastChargeTime) = (
                5,
                3,
                2,
                5,
                player.Self.Now);
            // Each kind now amounts to 5; for diamonds that is 3 + 2, so taking 5 must draw on
            // both sorts. Stamina's charge time is Now, so no time has passed in which more could
            // have grown.
            player.Info.UserItemList.Add(new() { Seq = 900, ItemType = ITEM_TYPE_TOKEN, ItemId = "coin", Count = 5 });
            foreach (
                var (type, id) in new[]
                {
                    (ITEM_TYPE_GOLD, "0"),
                    (ITEM_TYPE_CASH, "0"),
                    (ITEM_TYPE_STAMINA, "0"),
                    (ITEM_TYPE_TOKEN, "coin"),
                })
            {
                // Asking for 6 of 5 must fail without taking anything, or the 5 asked for on the
                // next line would no longer be there.
                Assert.Throws<Refusal>(() => new Ledger(player.Self).Take(type, id, 6));
                new Ledger(player.Self).Take(type, id, 5);
            }
        },
        ["whatever grows can be given"] = player =>
        {
            // The totals start at zero so that they can be compared directly with the amounts
            // given. The pass is only fetched: its expected 14 relies on a new player's pass
            // having no experience yet.
            var season = Seasons.Of(player.Self);
            (season.Exp, season.LP, player.Info.Exp, var pass) = (0, 0, 0, BattlePassRules.Current(player.Self)!);
            var told = new Ledger(player.Self).Give(
            [
                new() { itemType = ITEM_TYPE_USER_EXP, itemId = "0", itemValue = 11 },
                new() { itemType = ITEM_TYPE_SEASON_EXP, itemId = "0", itemValue = 12 },
                new() { itemType = ITEM_TYPE_LP, itemId = "0", itemValue = 13 },
                new() { itemType = ITEM_TYPE_BATTLE_PASS_EXP, itemId = "0", itemValue = 14 },
            ]).Result;
            Assert.Equal((11, 12, 13, 14), (player.Info.Exp, season.Exp, season.LP, pass.Exp));
            // The answer carries the amounts for user and season, but for the battle pass the pass
            // itself.
            Assert.Equal((11, 12, pass), (told.UserExp, told.SeasonExp, told.BattlePass));
        },
        ["a piece is given with its level and its step"] = player =>
        {
            // Uses the text form of a reward: type equipment, id lamp_pole, count 1, reinforcement
            // 3, transcendence 1. The last two must reach the piece that is created.
            var piece = new Ledger(player.Self).Give("타입:장비,아이디:lamp_pole,수량:1,강화:3,초월:1").Result.EquipmentList![0];
            Assert.Equal((3, 1), (piece.GetReinforceLevel(), piece.TranscendenceValue));
        },
        ["nothing can be taken from who has nothing"] = player => new Ledger(player.Self).Take(ITEM_TYPE_TOKEN, "polish", 0),
        ["a snack is unlocked once"] = player =>
            Assert.Equal([1, 0], new[] { 1, 2 }.Select(_ => player.Get(ITEM_TYPE_SNACKUNLOCK, "77").SnackUnlockList!.Count)),
        ["who used the last of something up has no empty place for it"] = player =>
        {
            // The whole stack is taken, whatever its count, and then the entry itself must be
            // gone, not merely stand at 0.
            var stack = player.Get(ITEM_TYPE_TOKEN, "polish").ItemList![0];
            new Ledger(player.Self).Take(ITEM_TYPE_TOKEN, "polish", stack.Count);
            Assert.DoesNotContain(stack, player.Info.UserItemList);
        },
    };

    /// <summary>
    /// Joined anew at each reading. A name used in two of the dictionaries makes the constructor
    /// throw, so names must be unique across all five.
    /// </summary>
    private static Dictionary<string, Action<Somebody>> Rules => new([.. Purse, .. Live, .. Heroes, .. Races, .. Runs]);
    public static TheoryData<string> Names => [.. Rules.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task EachHolds(string rule)
    {
        await Task.Yield();   // the tables are for this test alone
        // A player for each rule, so amounts and clock changes made by one rule do not reach the
        // next.
        Rules[rule](server.Create());
    }

    [Fact]
    public void ANameIsFreedByItsOwnerAlone()
    {
        Assert.True(server.Players.TakeName("Keeper", 1));
        // Differs from the holder in id and in casing. The question after it comes from a third
        // id, which is neither the holder nor the one that tried to free the name.
        server.Players.LeaveName("keeper", 2);
        Assert.False(server.Players.IsNameFree("Keeper", 3));
    }

    /// <summary>Also when more came in between than are remembered, and when the one before is asked for again.</summary>
    [Fact]
    public async Task ARequestIsCarriedOutOnceHoweverManyCameBefore()
    {
        long id = server.Players.FindOrCreate("test", "insistent", out _);
        List<int> done = [];
        for (int last = 1; last <= 20; last++)
        {
            // Asks again for up to three earlier numbers before the new one: at last = 5 it asks
            // 2, 3, 4, 5, of which only 5 is new. Most numbers are thus asked four times, yet done
            // must hold each once and in order.
            for (int number = Math.Max(1, last - 3); number <= last; number++) await Ask(number);
        }
        Assert.Equal(Enumerable.Range(1, 20), done);
        Assert.InRange(await server.Players.Use(id, player => player.GivenAnswers.Count), 4, 10);   // the file does not grow for ever

        async Task Ask(int number)
        {
            var answer = await server.Players.Answer(id, $"key {number}", _ => { }, player =>
            {
                // Reached only when the request is really carried out; a repeated key must be
                // answered without running this.
                done.Add(number);
                player.Info.Gold++;
                return new LocalResponse.SpotAdSetting { SpotAdId = number };
            });
            // A repeat may come back as stored text instead of an object, so both are brought to
            // JSON before comparing. The comma in the searched text keeps 1 from matching 10 to
            // 19.
            var text = answer is AnswerAgain { Text: var lost } ? lost : MessageJson.Write(answer);
            Assert.Contains($"\"SpotAdId\":{number},", text);
        }
    }

    [Fact]
    public async Task RequestsOfOnePlayerWaitForEachOther()
    {
        long id = server.Players.FindOrCreate("test", "hasty", out _), before = await server.Players.Use(id, player => player.Info.Gold);
        // The increment reads, adds and writes, so two of them running at once could lose one. The
        // sum is exactly 40 higher only if Use lets one action finish before the next.
        await Task.WhenAll(Enumerable.Range(0, 40).Select(_ => Task.Run(() => server.Players.Use(id, player => player.Info.Gold++))));
        Assert.Equal(before + 40, await server.Players.Use(id, player => player.Info.Gold));
    }

    [Fact]
    public async Task ARecordingIsMetInItsOwnChapterOnly()
    {
        static ChapterInfo Map(int chapter, int stages) =>
            new() { Id = chapter, StageList = [.. Enumerable.Range(1, stages).Select(id => new UserStage { Id = id })] };
        await server.Players.Use(
            server.Players.FindOrCreate("test", "recorded", out _),
            other => other.Races =
            [
                new()
                {
                    InGameInfo = new()
                    {
                        ClearType = Define.ChapterClearType.GAME_OVER,
                        StageClearSecs = { [1] = 5 },
                        ChapterInfo = Map(5, 10),
                    },
                },
            ]);
        var player = server.Create().Self;
        // Only the same chapter with the same stages matches: another chapter gives 0, and so does
        // chapter 5 with 9 stages instead of 10. The exact 1 also needs no other player on the
        // shared server to have a recording of this map.
        Assert.Equal([1, 0, 0], new[] { Map(5, 10), Map(6, 10), Map(5, 9) }.Select(map => server.Players.Recordings(map, player).Count));
    }

    /// <summary>When nobody does a feat, the ticker remembers one of a player, or hears one from the road.</summary>
    [Fact]
    public async Task TheTickerTellsOneLineAtATime()
    {
        foreach (var other in new[] { "ticker1", "ticker2", "ticker3" })
        {
            await server.Players.Use(
                server.Players.FindOrCreate("test", other, out _),
                player => (player.Info.NickName, player.Season) = (other, new() { Grade = 5, Point = 2 }));
        }
        var player = server.Create();
        // Both ToList calls matter: the selection moves the clock, so going through it lazily
        // several times would ask for other news at other times.
        var told = Enumerable.Range(0, 199).Select(_ =>
        {
            player.Self.Now += TimeSpan.FromMinutes(1);
            return Lobby.Ticker.News(player.Self, server.Players).ToList();
        }).ToList();
        // 100 of 199 minutes fits a line every second minute, beginning with the first.
        Assert.Equal(100, told.Count(lines => lines.Count == 1));
        var grades = told.SelectMany(lines => lines).OfType<LocalResponse.MegaphoneSeasonGrade>().ToList();
        // Only the three players made here are known to have grade 5; others on the shared server
        // may be told of too. The next check makes sure that this one was not passed by an empty
        // list.
        Assert.All(grades.Where(line => line.Nickname.StartsWith("ticker")), line => Assert.Equal(5, line.Grade));
        Assert.Contains(grades, line => line.Nickname.StartsWith("ticker"));
        Assert.All(
            told.SelectMany(lines => lines).OfType<LocalResponse.MegaphoneChpaterClear>(),
            line => Assert.True(
                Table.Get<TableChapterCommon>().GetData(line.ChapterId) is { ChapterState: ChapterType.Event } chapter
                    && DslUtil.ParseOpenCondition(chapter.Open_Condition)!.End > player.Self.Now));
    }

    /// <summary>
    /// Yields what look returns on each given day. Days count from the time at the start, not from
    /// each other: 0, 1, 7 means the first, second and eighth day. It is lazy, so the clock moves
    /// only while the result is read, and it stays at the last day read.
    /// </summary>
    private static IEnumerable<T> Days<T>(Somebody player, int[] days, Func<T> look)
    {
        var start = player.Self.Now;
        foreach (var day in days)
        {
            player.Self.Now = start.AddDays(day);
            yield return look();
        }
    }
}

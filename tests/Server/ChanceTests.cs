/*
 * Checks that draws made by requests follow the weights in the tables, and that the dice roll in
 * proportion. A lottery pairs the rows that may come with a function that makes a player draw once
 * and names the result. The theory picks a lottery by name, makes one row far heavier than the
 * others through its lot, and expects the draw to name that row. The lots write into the very rows
 * the tables hand out, so weighing has to come before drawing.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Service;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Server.Tests;

/// <summary>What is drawn is as likely as its row in the tables says, which the player can read.</summary>
public sealed class ChanceTests(RuleServer server) : IClassFixture<RuleServer>
{
    private sealed record Lot(string What, Action<int> Weigh);
    private sealed record Lottery(List<Lot> Lots, Func<string> Draw);

    /// <summary>
    /// Each entry is a function of the player, so rows are looked up when its test runs and can
    /// depend on what that player has unlocked.
    /// </summary>
    private static readonly Dictionary<string, Func<Somebody, Lottery>> Lotteries = new()
    {
        ["a treasure box"] = player => new(Prizes("equipment"), () =>
            player.Ask<LocalResponse.ShopGacha>(new ShopGacha { TableId = "100", GachaId = "treasure_1" }).ItemResult.RewardList[0].itemId),
        ["a basket"] = player => new(Prizes("picnic"), () =>
        {
            player.Get(ITEM_TYPE_RANDOMBOX, "picnic_basket");
            var open = new UseItem { Type = ITEM_TYPE_RANDOMBOX, ItemId = "picnic_basket", Value = 1 };
            return player.Ask<LocalResponse.UseItem>(open).ItemResult.RewardList[0].itemId;
        }),
        ["the wheel"] = player => new(Lots("wheel", (_, field) => $"{field}"), () =>
        {
            player.Get(ITEM_TYPE_TOKEN, "wheel_ticket");
            var spin = new RewardRoulette { GameEventId = $"wheel_{player.Self.Now:yyyyMM}" };
            return $"{player.Ask<LocalResponse.RewardRoulette>(spin).PickNum}";
        }),
        ["an offer of the lobby"] = player => new(SpotGifts(), () =>
        {
            // Emptied before each draw, so that an offer from the draw before cannot be what is
            // answered.
            player.Info.UserSpotAdRewards.Clear();
            return $"{player.Ask<LocalResponse.SpotAdSetting>(new SpotAdSetting { SpotAdId = 1 }).PickProbId}";
        }),
        ["a piece taken apart"] = player => new(Remains("comet_sabre"), () =>
        {
            var piece = player.GetPiece("comet_sabre");
            var apart = new EquipmentRecycle { MaterialEquipments = [piece.AsForm()] };
            var left = player.Ask<LocalResponse.EquipmentRecycle>(apart).RewardItemResult.RewardList[0];
            // Built in the form of the rows' RewardStr, by which Remains names its lots; the two
            // must agree to the letter.
            return $"타입:토큰,아이디:{left.itemId},수량:{left.itemValue}";
        }),
        ["the snack of a start"] = player => new(Snacks(player), () =>
        {
            // Ends the run of the draw before. Its code is ignored, since the first draw has no
            // such run.
            player.Try(new GameOver());
            player.Enter(StageType.Shelter);
            return player.Ask<LocalResponse.StartPointBuff>(new StartPointBuff()).UserInstanceBuffInfo.InstanceBuffId;
        }),
        ["the first card of a victory"] = player =>
        {
            // Only cards this player has unlocked become lots; weight put on a locked one would
            // say nothing of the draw.
            var hero = player.Info.GetCurrentCharacter()!;
            var open = hero.GetDeckList().FindAll(entry => entry.IsUnlocked(hero, player.Info)).ConvertAll(entry => entry.CardId);
            return new(Cards(open), () =>
            {
                player.Try(new GameOver());
                player.Enter(StageType.EnemyNormal);
                player.BeginBattle();
                player.Ask<LocalResponse.ClearStageIngame>(new CheatClearStage());
                return player.Self.Run!.RewCardList[0];
            });
        },
    };

    private static List<Lot> Prizes(string sheet) => Lots(sheet, (row, _) => DslUtil.ParseItemForm(row.Reward)[0].itemId);

    /// <summary>
    /// The name is made from the row and its place counted from one: the wheel answers with a
    /// place, boxes and baskets with an item.
    /// </summary>
    private static List<Lot> Lots(string sheet, Func<RewardProbData, int, string> name) =>
        [
            .. Table.Get<TableRewardProb>()
            .GetRewardProbData(sheet)!
            .Select((row, i) => new Lot(name(row, i + 1), weight => row.Prob = weight)),
        ];

    private static List<Lot> SpotGifts() =>
        Table.Get<TableSpotAdReward>().GetGoldRewardProb("1")!.ConvertAll(row => new Lot($"{row.Id}", weight => row.Prob = weight));

    private static List<Lot> Remains(string piece)
    {
        var sheet = Table.Get<TableEquipment>().GetData(piece)!.DisassembleProb;
        var rows = Table.Get<TableEquipmentDisassembleProb>().GetDisassembleData(sheet)!;
        return rows.ConvertAll(row => new Lot(row.RewardStr, weight => row.Prob = weight));
    }

    private static List<Lot> Snacks(Somebody player)
    {
        var rows = Table.Get<TableInstanceBuffProb>().GetInstanceBuffProbList(3)!;
        return rows.FindAll(row => player.Info.CheckUnlockSnack(row.Id)).ConvertAll(row => new Lot(row.Id, weight => row.Prob = weight));
    }

    private static List<Lot> Cards(List<string> open)
    {
        var rows = Table.Get<TableCardProb>().GetCharacterMission(1, 3)!.Where(row => open.Contains(row.CardId));
        return [.. rows.Select(row => new Lot(row.CardId, weight =>
        {
            // Default and maximum are made equal and stage_value zero, so the row holds one weight
            // instead of a range.
            row.Default_Prob = row.Max_Prob = weight;
            row.stage_value = 0;
        }))];
    }

    public static TheoryData<string> Names => [.. Lotteries.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task What_is_likely_comes(string lottery)
    {
        await Task.Yield();   // the tables are for this test alone
        var player = server.Create();
        (player.Info.Exp, player.Info.Cash) = (10_000, 10_000);
        // Experience has to be set by now, because the lists of snacks and cards are narrowed here
        // to what the player has unlocked.
        var (lots, draw) = Lotteries[lottery](player);
        // The first, middle and last row: of four lots, numbers 0, 2 and 3. A single lot is tried
        // three times, and an empty list throws.
        foreach (var chosen in new[] { lots[0], lots[lots.Count / 2], lots[^1] })
        {
            // All lots are weighed anew, which takes the row chosen before back to 1. With ten
            // lots the other nine weigh 9 against 100,000,000, so a wrong draw comes about once in
            // eleven million.
            foreach (var lot in lots) lot.Weigh(lot == chosen ? 100_000_000 : 1);
            Assert.Equal(chosen.What, draw());
        }
    }

    [Fact]
    public void Dice_are_fair()
    {
        var dice = new Dice { Seed = 1 };
        // The weights add up to 50, so 5, 0, 10 and 35 are 1, 0, 2 and 7 tenths.
        Assert.Equal([1, 0, 2, 7], Shares([0, 1, 2, 3], () => dice.PickWeighted([0, 1, 2, 3], lot => new[] { 5, 0, 10, 35 }[lot])));
        // Both ends can come, and neither neighbour does. A share of 0 means at most 500 of the
        // 10,000 rolls, as Math.Round takes a half to the even number.
        Assert.Equal([0, 5, 5, 0], Shares([1, 2, 3, 4], () => dice.Between(2, 3)));
        // The bound itself is left out: 0 to 4 come, a fifth each.
        Assert.Equal([2, 2, 2, 2, 2, 0], Shares([0, 1, 2, 3, 4, 5], () => dice.Next(5)));
        Assert.Equal([5, 5], Shares(["ab", "ba"], () =>
        {
            // A new array for each roll, so that each shuffle starts from the same order.
            char[] letters = ['a', 'b'];
            dice.Shuffle(letters);
            return new string(letters);
        }));

        // In tenths.
        static IEnumerable<int> Shares<T>(T[] sides, Func<T> roll)
        {
            // Rolled once into a list; left lazy, the rolls would be made anew for each side
            // counted.
            var rolled = Enumerable.Range(0, 10_000).Select(_ => roll()).ToList();
            return sides.Select(side => (int)Math.Round(rolled.Count(one => Equals(one, side)) / 1000.0));
        }
    }
}

/*
 * Takes players through the work on equipment: reinforcing, sockets and gems, steps, recipes, a
 * full bag and the season's lantern. Most tests enter a Smith, who wraps a player of his own on
 * the server with gold in hand, and then send requests whose order matters, since each builds on
 * the pieces the last one left. Refusals come between the successes, and the amounts checked
 * afterwards show that they took nothing. One test works on a local player and only asks what a
 * piece is worth to him.
 */
using Vantor.Model;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Server.Tests;

public class WorkshopTests(TestServer server)
{
    private sealed class Smith(TestPlayer player)
    {
        public TestPlayer Player => player;
        /// <summary>The brass poker that every player begins with.</summary>
        public UserEquipment Worn { get; private set; } = null!;

        /// <summary>
        /// The only way to a usable Smith, since Worn is empty until the player's info has been
        /// read. The name has to differ from test to test for each to have a player of his own.
        /// </summary>
        public static async Task<Smith> Enter(TestServer server, string name)
        {
            var smith = new Smith(server.Player(name));
            var info = await smith.Player.Info();
            smith.Worn = info.GetSlotUserEquipments(EquipmentType.Weapon)[0];
            await smith.Get(ITEM_TYPE_GOLD, "0", 50_000);
            return smith;
        }

        public Task<ItemResult> Get(Define.ITEM_TYPE type, string id, int count) => player.Give(type, id, count);

        public async Task<List<UserEquipment>> Pieces(string id, int count) => (await Get(ITEM_TYPE_EQUIPMENT, id, count)).EquipmentList!;

        /// <summary>
        /// A piece is named by its Seq as well as its id, because several of the same id can lie in
        /// the bag.
        /// </summary>
        public static List<ItemForm> Forms(params IEnumerable<UserEquipment> pieces) =>
            [
                .. pieces.Select(
                    piece => new ItemForm { itemType = ITEM_TYPE_EQUIPMENT, itemId = piece.EquipmentId, itemValue = 1, SeqId = piece.Seq }),
            ];
    }

    [Fact]
    public async Task APieceGrowsByOthersUpToItsHighestLevel()
    {
        var smith = await Smith.Enter(server, "grower");
        var pieces = await smith.Pieces("brass_poker", 4);
        var stones = await smith.Pieces("whetstone", 10);
        // Giving nothing is a way to read the balance, as the answer carries the currency.
        var gold = (await smith.Get(ITEM_TYPE_GOLD, "0", 0)).Currency!.Gold;
        EquipmentReinforce With(params IEnumerable<UserEquipment> materials) =>
            new() { EquipmentIndex = pieces[0].Seq, MaterialEquipments = [.. materials.Select(piece => piece.Seq)] };

        // A piece can't feed itself, be counted twice or be used up while it is worn. All three
        // are refused before anything is spent, so the three spare pokers are still there for the
        // next request.
        Assert.Equal(ResultCode.InvalidMaterialEquipment, await smith.Player.Refused("equipment/reinforce", With(pieces[0])));
        Assert.Equal(ResultCode.InvalidMaterialEquipment, await smith.Player.Refused("equipment/reinforce", With(pieces[1], pieces[1])));
        Assert.Equal(ResultCode.InvalidMaterialEquipment, await smith.Player.Refused("equipment/reinforce", With(smith.Worn)));
        var grown = await smith.Player.Ask<LocalResponse.EquipmentReinforce>("equipment/reinforce", With(pieces.Skip(1)));
        // Three pokers bring 30 experience each, which makes 90, and cost 60 gold each, which
        // makes 180.
        Assert.Equal((90, gold - 180), (grown.ReinforceEquipment.ReinforceExp, grown.ItemResult.Currency!.Gold));
        Assert.Equal(3, grown.ItemResult.EquipmentList!.Count(piece => piece.Removed));
        Assert.Equal(ResultCode.NotFoundMaterialEquipment, await smith.Player.Refused("equipment/reinforce", With(pieces[1])));

        // Not 2090.
        var work = await smith.Player.Ask<LocalResponse.EquipmentReinforce>("equipment/reinforce", With(stones));
        // Ten whetstones at 200 each on top of the 90 would pass the highest level, so the
        // experience stops at 1260. From there even one more stone is refused.
        Assert.Equal(1260, work.ReinforceEquipment.ReinforceExp);
        Assert.Equal(ResultCode.ReinforceMax, await smith.Player.Refused("equipment/reinforce", With(await smith.Pieces("whetstone", 1))));
    }

    [Fact]
    public async Task SocketsTakeGemsAndWhatIsTakenApartGivesThemBack()
    {
        var smith = await Smith.Enter(server, "jeweller");
        var pieces = await smith.Pieces("comet_sabre", 11);
        var gem = (await smith.Get(ITEM_TYPE_GEM, "amber_1", 1)).ItemList!.Single();
        var mount = new EquipmentSetOnGem { EquipmentSeqId = pieces[0].Seq, GemSeqId = gem.Seq };
        // A piece without a socket has no room for a gem. The same request succeeds further down,
        // once the socket is there.
        Assert.Equal(ResultCode.MaxSetGem, await smith.Player.Refused("equipment/seton-gem", mount));

        var add = new EquipmentSocketIncrease
        {
            EquipmentIndex = pieces[0].Seq,
            MaterialEquipments = Smith.Forms(await smith.Pieces("brass_poker", 1)),
        };
        Assert.Equal(ResultCode.InvalidMaterialEquipment, await smith.Player.Refused(add));   // of another grade
        add.MaterialEquipments = Smith.Forms(pieces.Skip(1));
        // Ten pieces: certain.
        Assert.Equal(1, (await smith.Player.Ask<LocalResponse.EquipmentSocketIncrease>(add)).TargetEquipment.Socket);

        Assert.Equal(
            pieces[0].Seq,
            (await smith.Player.Ask<LocalResponse.EquipmentSetOnGem>("equipment/seton-gem", mount)).SetGemItem.EquipmentIndex);
        Assert.Equal(ResultCode.AlreadySetOnGem, await smith.Player.Refused("equipment/seton-gem", mount));
        var apart = await smith.Player.Ask<LocalResponse.EquipmentRecycle>(
            new EquipmentRecycle { MaterialEquipments = Smith.Forms(pieces[0]) });
        Assert.NotEmpty(apart.RewardItemResult.RewardList);
        // Taking the piece apart sets its gem free, with 0 as its EquipmentIndex, and the gem can
        // then be taken apart by itself.
        Assert.Equal(0, apart.RewardItemResult.ItemList!.Find(item => item.Seq == gem.Seq)!.EquipmentIndex);

        var alone = new EquipmentRecycle
        {
            MaterialEquipments = [new() { itemType = ITEM_TYPE_GEM, itemId = gem.ItemId, itemValue = 1, SeqId = gem.Seq }],
        };
        Assert.Equal("scrap", (await smith.Player.Ask<LocalResponse.EquipmentRecycle>(alone)).RewardItemResult.RewardList.Single().itemId);
        Assert.Equal(ResultCode.NotFoundGem, await smith.Player.Refused(alone));
    }

    [Fact]
    public async Task AStepTakesASecondPieceAndWorksForSureWithEnoughPolish()
    {
        var smith = await Smith.Enter(server, "climber");
        var pieces = await smith.Pieces("lamp_pole", 2);
        var other = await smith.Pieces("brass_poker", 1);
        await smith.Get(ITEM_TYPE_TOKEN, "polish", 9);
        var step = new EquipmentTranscendence
        {
            TargetEquipmentIndex = pieces[0].Seq,
            MaterialEquipment = other[0].Seq,
            MaterialItemCount = 5,
        };
        // The material must be a second piece of the same id. This refusal costs no polish: of 9,
        // the step below takes 5 and leaves 4.
        Assert.Equal(ResultCode.NotMatchedEquipmentId, await smith.Player.Refused(step));
        step.MaterialEquipment = pieces[1].Seq;
        var done = await smith.Player.Ask<LocalResponse.EquipmentTranscendence>(step);
        Assert.Equal(
            (1, 4L),
            (done.ResultEquipment.TranscendenceValue, done.ItemResult.ItemList!.Find(item => item.ItemId == "polish")!.Count));
    }

    [Fact]
    public async Task ARecipeTakesItsMaterialsAndEndsAtItsLimit()
    {
        var smith = await Smith.Enter(server, "crafter");
        await smith.Get(ITEM_TYPE_TOKEN, "scrap", 100);
        var made = await smith.Player.Ask<LocalResponse.MakeCraft>(new MakeCraft { CraftId = "craft_polish", Count = 8 });
        Assert.Equal((8, 8L), (made.UserCraft.Count, made.ItemResult.RewardList.Single().itemValue));
        // Eight at 4 scrap each take 32 of the 100.
        Assert.Equal(68, made.ItemResult.ItemList!.Find(item => item.ItemId == "scrap")!.Count);
        // Eight are made already, and three more would make eleven, which is over the limit. The
        // scrap would have been enough, so it is the count that stops it.
        Assert.Equal(ResultCode.CraftCountMax, await smith.Player.Refused(new MakeCraft { CraftId = "craft_polish", Count = 3 }));
        Assert.Equal(ResultCode.NotEnoughStackItem, await smith.Player.Refused(new MakeCraft { CraftId = "craft_whetstone", Count = 30 }));
        await smith.Pieces("brass_poker", 1);   // the other one that the recipe wants is worn
        Assert.Equal(ResultCode.NotFoundMaterialEquipment, await smith.Player.Refused(new MakeCraft { CraftId = "craft_pole", Count = 1 }));
        // A count below zero has to be stopped by itself, as it would turn price and reward round.
        Assert.Equal(ResultCode.InvalidCraftCount, await smith.Player.Refused(new MakeCraft { CraftId = "craft_polish", Count = -1 }));
    }

    [Fact]
    public async Task WorkEndsWhereTheBagIsFull()
    {
        var smith = await Smith.Enter(server, "packer");
        var info = await smith.Player.Info();
        await smith.Get(ITEM_TYPE_TOKEN, "scrap", 900);
        // The info was read before the scrap arrived, so four places are spared: one for the stack
        // of scrap and three for whetstones. With 100 places and 3 in use, 93 pokers come in.
        await smith.Pieces("brass_poker", info.GetRealMaxSlotCount() - info.GetUsingCurSlotCount() - 4);   // three places are left
        var stones = new MakeCraft { CraftId = "craft_whetstone", Count = 4 };
        // Four stones for three places are refused as a whole instead of making three. The next
        // request for three still finds all the places free.
        Assert.Equal(ResultCode.ItemError, await smith.Player.Refused(stones));
        stones.Count = 3;
        await smith.Player.Ask<LocalResponse.MakeCraft>(stones);
        Assert.Equal(ResultCode.ItemError, await smith.Player.Refused(new MakeCraft { CraftId = "craft_whetstone", Count = 1 }));
    }

    /// <summary>
    /// A hero with one weapon of each of these, the first of them worn: what would be missed of the second, and whether it is
    /// used up for the first without a word.
    /// </summary>
    [Theory]
    [InlineData("comet_sabre", "brass_poker", Regret.None, true)]
    [InlineData("comet_sabre", "whetstone", Regret.None, true)]
    [InlineData("comet_sabre", "lamp_pole", Regret.None, true)]
    [InlineData("lamp_pole", "comet_sabre", Regret.Gain, false)]
    [InlineData("brass_poker", "lamp_pole", Regret.Gain, false)]
    [InlineData("brass_poker", "quilted_coat", Regret.Gain, false)]
    [InlineData("sun_spear", "bread_knife", Regret.Rarity, false)]
    [InlineData("sun_spear", "sun_spear", Regret.Rarity, false)]
    [InlineData("comet_sabre", "comet_sabre", Regret.None, false)]
    public void WhatThePlayerWouldMissIsNeverSpare(string worn, string other, Regret regret, bool isSpare)
    {
        // The hero's level is 30 in all cases, so only the two pieces make the difference.
        UserEquipment target = new() { Seq = 1, EquipmentId = worn }, piece = new() { Seq = 2, EquipmentId = other };
        var player = new UserInfo
        {
            CurrentCharacterId = 1,
            CharacterList = [new() { Id = 1, Level = 30 }],
            UserEquipmentList = [target, piece],
        };
        player.UpdateEquipmentSlotList(EquipmentType.Weapon, 0, target.Seq);
        // Regret and being spare are separate answers. A second comet sabre would not be missed,
        // yet it is not spare, as copies of a piece serve for its sockets and steps.
        Assert.Equal((regret, isSpare), (piece.GetRegret(player, -1, target), piece.IsSpareFor(target, player, -1)));
        piece.ReinforceExp = 5000;
        // Work put into a piece outweighs every other reason, so all cases end on Regret.Work once
        // it has experience. The whetstone is left out of this.
        if (other != "whetstone") Assert.Equal(Regret.Work, piece.GetRegret(player, -1, target));
    }

    [Fact]
    public async Task ASeasonsLanternIsGivenOnceAndWornAtOnce()
    {
        var smith = await Smith.Enter(server, "lamplighter");
        var season = (await smith.Player.Ask<LocalResponse.MultiplaySeasonInfo>(new GetMultiplaySeasonInfo())).SeasonInfo!;
        var ask = new SeasonEquipmentProvide { SeasonId = season.SeasonId };
        // The season offers the lantern, but a new player's level is too low. The refusal must not
        // mark it as given, or the request after the experience would fail.
        Assert.Equal((false, ResultCode.LowerThanUnlockLevel), (season.ProvideSeasonEquipment, await smith.Player.Refused(ask)));
        await smith.Get(ITEM_TYPE_USER_EXP, "0", 30_000);
        var given = await smith.Player.Ask<LocalResponse.SeasonEquipmentProvide>(ask);
        Assert.Equal(EquipmentType.Season, given.changeSlot);
        // The player is fetched anew, to see that the lantern is really in its slot and not just
        // announced in the answer.
        var player = (await smith.Player.Ask<LocalResponse.MoveLobby>(new MoveLobby())).UserInfo;
        Assert.Contains(
            player.EquipmentSlotList,
            slot => slot.Type == EquipmentType.Season && slot.EquipmentSeqId == given.EquipmentInfo.Seq);
        Assert.Equal(ResultCode.AleadyProvideSeasonEquipment, await smith.Player.Refused(ask));
    }
}

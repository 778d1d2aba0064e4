/*
 * Runs every trade in one dictionary against the rule server and accounts for all the goods a
 * player holds. An entry of Trades prepares a player and returns a Trade: price, gift, the request
 * that carries it out, who joins and what missions count. TakesAndGives tries it without money if
 * it costs any, then hands over exactly the price, repeats it and compares what Goods lists with
 * the reckoned amounts, both on the server's player and on a client's copy that learns only from
 * the answer. The setups alter player and tables, so they run before anything is measured.
 */
using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Service;
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Server.Tests;

/// <summary>
/// Whatever is bought, made or handed in takes its price and gives what was promised, and nothing else. Who can't pay gets
/// nothing.
/// </summary>
public sealed class TradeTests(RuleServer server) : IClassFixture<RuleServer>
{
    /// <param name="Price">item form, "-1" for none</param>
    /// <param name="Joins">heroes and skins that are new</param>
    /// <param name="Counts">for missions</param>
    private sealed record Trade(string Price, string Gift, Func<ResultCode> Do, string Joins = "", string Counts = "");

    /// <summary>
    /// The values are functions because prices and gifts are read from tables that belong to the
    /// running test, and because each setup needs its own player. What a setup does counts as
    /// preparation; only the Do of the returned Trade is measured.
    /// </summary>
    private static readonly Dictionary<string, Func<Somebody, Trade>> Trades = new()
    {
        ["gold for diamonds"] = player =>
            Buy(player, "200", Table.Get<TableShopData>().GetRows().Find(row => row.Group == "gold" && row.Currency != "-1")!),
        ["a package"] = player => Buy(player, "300", Table.Get<TablePackageShopData>().GetPackageShopData_ByGroup("starter")!),
        ["a delivery"] = player => Buy(player, "301", Table.Get<TableMonthlyPackageShopData>().GetPackageShopData_ByGroup("monthly")[0]),
        ["stamina"] = player =>
        {
            (player.Info.Stamina, player.Info.StaminaLastChargeTime) = (0, player.Self.Now);
            // Only a row with a price will do: "-1" would leave no money to ask for, and the
            // refused try would be skipped.
            var offer = Table.Get<TableStamina>().GetRows().Find(row => row.Currency != "-1")!;
            return new(offer.Currency, offer.Reward, () => player.Try("shop/stamina", new ShopBuy { ShopId = offer.Id }));
        },
        ["an offer of the lobby"] = player =>
        {
            // The server picks the offer when it is asked, so the setup asks first and looks up
            // price and reward by the PickProbId of the answer. A fixed row would match only by
            // luck.
            var offer = player.Ask<LocalResponse.SpotAdSetting>(new SpotAdSetting { SpotAdId = 1 });
            var gift = SpotGift(offer.PickProbId);
            return new(gift.Price, gift.Reward, () => player.Try(new SpotAdReward { SpotAdId = 1 }));
        },
        ["the same for a video"] = player =>
        {
            var offer = player.Ask<LocalResponse.SpotAdSetting>(new SpotAdSetting { SpotAdId = 1 });
            // The video is started in the setup, which leaves the AdReward request as the one step
            // that is measured.
            player.Try(new StartAd(), "ad_spot");
            var gift = SpotGift(offer.PickProbId);
            return new("-1", gift.Reward, () => player.Try(new AdReward { Value = "1" }, "ad_spot"), Counts: "Ad 1");
        },
        ["stamina for a video"] = player =>
        {
            (player.Info.Stamina, player.Info.StaminaLastChargeTime) = (0, player.Self.Now.AddSeconds(30));
            return new("-1", Table.Get<TableAd>().GetData("ad_stamina")!.RewardInfo, () => player.Watch("ad_stamina"), Counts: "Ad 1");
        },
        ["gold for a video"] = player =>
        {
            var offer = Table.Get<TableShopData>().GetRows().Find(row => row.AdId == "ad_shop_gold")!;
            // The row of this test's own table is overwritten before the video is watched. The
            // server has to pay the 777 gold that stands in the row now.
            offer.Reward = "타입:골드,아이디:0,수량:777";
            return new("-1", offer.Reward, () => player.Watch("ad_shop_gold"), Counts: "Ad 1");
        },
        ["the day's surprise"] = player =>
        {
            var ad = Table.Get<TableAd>().GetRows().Find(row => row.RewardType == AdRewardType.SpecialSupriseGift)!;
            // A new player is expected to get the first row of the table, so this trade depends on
            // the order of the rows.
            var gift = Table.Get<TableSpecialAdRewardData>().GetRows()[0].RewardInfo;
            return new("-1", gift, () => player.Watch(ad.Id), Counts: "Ad 1");
        },
        ["a recipe, twice"] = player =>
        {
            // Two are made by one request, hence a recipe whose Count is above one. Price and
            // reward are written twice, joined by a semicolon, and Change adds up the repeated
            // entries: a material of 4 is taken as 4 and 4.
            var recipe = Table.Get<TableCraftItem>().GetRows().Find(row => row.Count > 1)!;
            var make = new MakeCraft { CraftId = recipe.CraftId, Count = 2 };
            var (price, gift) = ($"{recipe.Material};{recipe.Material}", $"{recipe.Reward};{recipe.Reward}");
            return new(price, gift, () => player.Try(make), Counts: "Craft 2");
        },
        ["a chosen thing of a box"] = player =>
        {
            var choice = Table.Get<TableSelectBox>().GetDatas("starter_choice")[1];
            // The choice is named by its SelectID and not by its place in the list. The second one
            // is taken, so an answer that just hands out the first would fail.
            var open = new UseItem { Type = ITEM_TYPE_SELECTBOX, ItemId = "starter_choice", Value = 1, SelectedList = [choice.SelectID] };
            return new("타입:선택박스,아이디:starter_choice,수량:1", choice.Reward, () => player.Try(open));
        },

        ["a hero"] = player => new(Table.Get<TableCharacterData>().GetData(2)!.Material, "-1",
            () => player.Try(new ChangeCharacter { CharacterId = 2, SkinId = "marla_apron" }), "2 marla_apron"),
        ["a skin"] = player =>
        {
            player.Info.GetCharacter(1)!.Level = 10;
            return new(Table.Get<TableCharacterSkinData>().GetCharacterSkinData("pim_firefly")!.Material, "-1",
                () => player.Try(new ChangeCharacter { CharacterId = 1, SkinId = "pim_firefly" }), "pim_firefly", "CharacterSkinBuy 1");
        },
        ["a hero's level without its mission"] = player =>
        {
            var level = player.Info.GetCharacter(1)!.GetLevelSetting()!;
            // Paying to skip the mission still brings the mission's own reward, so the gift comes
            // from the mission step while the price comes from the level.
            var gift = Table.Get<TableMissionStep>().GetRows().Find(step => step.Id == level.LevelUpMissionId)!.Reward;
            var skip = new CharacterMissionComplete { CharacterId = 1, MissionId = level.LevelUpMissionId, ForcedComplete = true };
            return new(level.ClearPrice, gift, () => player.Try(skip), Counts: "CharacterLevelUp 1, CharacterLevel 2");
        },
        ["a hero's level that has none"] = player =>
        {
            var levels = Table.Get<TableCharacterLevelSetting>().GetCharacterLevelSetting(1)!;
            var level = levels.Find(level => level.LevelUpMissionId.Length == 0)!;
            // The hero is put straight on the first level without a mission, so that this row's
            // ClearPrice is the one due. The expected counts end at level 6, which ties the trade
            // to a row for level 5.
            player.Info.GetCharacter(1)!.Level = level.Level;
            var up = new CharacterLevelUp { CharacterId = 1 };
            return new(level.ClearPrice, "-1", () => player.Try(up), Counts: "CharacterLevelUp 1, CharacterLevel 6");
        },

        ["room in the bag"] = player =>
            new(Table.Get<TableInventoryOptions>().GetInventoryOptions().UpgradeMaterial, "-1", () => player.Try(new InventorySlotBuy())),
        ["a gem is set"] = player => Gem(player, isMounted: false, Prices.GemSettingMaterial),
        ["a gem is taken out"] = player => Gem(player, isMounted: true, Prices.GemReleaseMaterial),
        ["a socket, with the gem of the piece that is used up"] = player =>
        {
            var piece = player.GetPiece("lamp_pole");
            var other = player.GetPiece("rain_cape");
            var gem = player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0];
            // The gem sits in the piece that is about to be used up. It goes with that piece,
            // which is why the price lists the gem beside the cape.
            gem.EquipmentIndex = other.Seq;
            var add = new EquipmentSocketIncrease { EquipmentIndex = piece.Seq, MaterialEquipments = [other.AsForm()] };
            var price = $"{Prices.SocketAddMaterial};타입:장비,아이디:rain_cape,수량:1;타입:마법보석,아이디:amber_1,수량:1";
            return new(price, "-1", () => player.Try(add));
        },
        ["a step of a piece, with three polish"] = player =>
        {
            var pieces = new[] { 1, 2 }.Select(_ => player.GetPiece("lamp_pole")).ToList();
            var step = pieces[0].GetNextTranscendenceSetting()!;
            // Three times the step's material and one of the two poles make up the price. Goods
            // counts pieces by their id, so the trade checks what is spent and not whether the
            // step succeeded.
            var price = string.Join(';', Enumerable.Repeat(step.Material, 3).Append("타입:장비,아이디:lamp_pole,수량:1"));
            var up = new EquipmentTranscendence
            {
                TargetEquipmentIndex = pieces[0].Seq,
                MaterialEquipment = pieces[1].Seq,
                MaterialItemCount = 3,
            };
            return new(price, "-1", () => player.Try(up), Counts: "EquipTranscendence 1");
        },
        ["a gem taken apart"] = player =>
        {
            var gem = player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0];
            var left = Table.Get<TableGemDisassemble>().GetData(gem.GetGemData()!.CommonDisassembleId)!;
            var apart = new EquipmentRecycle { MaterialEquipments = [gem.AsForm()] };
            return new("타입:마법보석,아이디:amber_1,수량:1", left.Reward, () => player.Try(apart));
        },

        ["a day on the sheet"] = player =>
            new("-1", Table.Get<TableAttendance>().Get(player.Self.Now)!.Rewards[0], () => player.Try(new RewardAttendance())),
        ["a mission"] = player =>
        {
            // The login is counted here, outside the measured deed, so that the mission is ready
            // to be taken and the login does not turn up among the expected counts.
            Live.MissionRules.Count(player.Self, StatisticType.Login, 1);
            var step = Table.Get<TableMissionStep>().GetRows().Find(step => step.Id == "daily_login")!;
            var take = new MissionComplete { MissionId = step.Id };
            return new("-1", step.Reward, () => player.Try(take), Counts: "MissionComplete 20, MissionCompleteCount 1");
        },
        ["the second step of a mission"] = player =>
        {
            var step = Table.Get<TableMissionStep>().GetRows().Find(step => step is { Id: "daily_point", Step: 2 })!;
            // The mission's own Step is 1 while the row with Step 2 is due: it holds the number of
            // the step before. With the progress at the goal, the next reward can be taken at
            // once.
            var mission = player.Mission(step.Id);
            (mission.Step, mission.Progress, mission.UpdateTime) = (1, step.GoalCount, player.Self.Now);
            return new("-1", step.Reward, () => player.Try(new MissionComplete { MissionId = step.Id }), Counts: "MissionCompleteCount 1");
        },
        ["a level of the pass"] = player => Pass(player, levels => levels[4].FreeReward, new BattlePassReward { Level = 5 }),
        ["a level of the pass, for its buyers"] = player =>
            Pass(player, levels => levels[4].PaidReward, new BattlePassReward { Level = 5, isPaid = true }),
        ["the gift behind the pass"] = player =>
        {
            // The repeating gift is asked for by its own level number, and its reward is the last
            // entry of the list.
            var last = PassLevels.Of(BattlePassRules.Current(player.Self))!.Repeat.Level;
            return Pass(player, levels => levels[^1].PaidReward, new BattlePassReward { Level = last, isPaid = true });
        },
        ["all that waits in the pass"] = player => Pass(player, AllOf, null),
        ["a shared picture"] = player =>
        {
            var gift = $"타입:캐시,아이디:0,수량:{Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.SNS_SHARE_REWARD)}";
            return new("-1", gift, () => player.Try(new ShareReward { RewardId = "inventory" }));
        },
    };

    /// <summary>
    /// Read anew at each use, since a stored value would outlive the tables of the test that read
    /// it.
    /// </summary>
    private static UpgradeMaterialInfoData Prices => Table.Get<TableUpgradeMaterialInfo>().GetUpgradeMaterialInfo();

    /// <summary>
    /// Looks only among the rewards that spot 1 can draw, using the id that the server's offer
    /// named.
    /// </summary>
    private static SpotAdRewardData SpotGift(int id) =>
        Table.Get<TableSpotAdReward>().GetGoldRewardProb(Table.Get<TableSpotAd>().GetData(1)!.Prob)!.Find(gift => gift.Id == id)!;

    private static Trade Buy(Somebody player, string tab, ShopData product)
    {
        // The tab tells the server which shop table the product id belongs to. The setups pass
        // 200, 300 and 301 together with a row of the matching table, and the two must stay in
        // step.
        var buy = new ShopBuy { TableId = tab, ShopId = product.Id };
        return new(product.Currency, product.Reward, () => player.Try("shop/buy", buy), Counts: "ShopBuy 1");
    }

    /// <summary>The last level pays buyers only, and behind it lies the gift that repeats.</summary>
    private static string AllOf(List<BattlePassRewardData> levels)
    {
        // Leaves out the free side of the last two rows, the last level and the repeating gift. Of
        // 12 rows, 10 free and 12 paid rewards are expected.
        var free = levels.SkipLast(2).Select(level => level.FreeReward);
        var paid = levels.Select(level => level.PaidReward);
        return string.Join(';', free.Concat(paid));
    }

    /// <summary>A bought pass at its end, with the last gift full, and nothing taken but what comes before that gift.</summary>
    private static Trade Pass(Somebody player, Func<List<BattlePassRewardData>, string> gift, BattlePassReward? request)
    {
        var pass = BattlePassRules.Current(player.Self)!;
        var levels = PassLevels.Of(pass)!;
        (pass.IsPaid, pass.Level, pass.Exp) = (true, levels.Last.Level, levels.Repeat.Exp);
        // The repeating gift comes after the last level's paid reward, so that one is marked as
        // taken. For the other requests the list stays as it is, and a null request takes all at
        // once.
        if (request?.Level == levels.Repeat.Level) pass.PaidRewardedList = [levels.Last.Level];
        return new("-1", gift(levels.All), () => request == null ? player.Try(new BattlePassRewardAll()) : player.Try(request));
    }

    private static Trade Gem(Somebody player, bool isMounted, string price)
    {
        var piece = player.GetPiece("lamp_pole");
        // EquipmentIndex holds the Seq of the piece that carries the gem, and 0 means that it is
        // loose. The piece gets one socket either way, so setting the gem is never refused for
        // want of room.
        var gem = player.Get(ITEM_TYPE_GEM, "amber_1").ItemList![0];
        (piece.Socket, gem.EquipmentIndex) = (1, isMounted ? piece.Seq : 0);
        var off = new EquipmentSetOffGem { EquipmentSeqId = piece.Seq, GemSeqId = gem.Seq };
        var on = new EquipmentSetOnGem { EquipmentSeqId = piece.Seq, GemSeqId = gem.Seq };
        return isMounted
            ? new(price, "-1", () => player.Try(off))
            : new(price, "-1", () => player.Try(on), Counts: "EquipGemMount 1");
    }

    /// <summary>
    /// Each name becomes a test case of its own, so a new entry in Trades is run without further
    /// work.
    /// </summary>
    public static TheoryData<string> Names => [.. Trades.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task TakesAndGives(string trade)
    {
        await Task.Yield();   // the tables are for this test alone
        var player = server.Create();
        player.Info.Exp = 10_000;
        player.Info.ClearChapterList = Table.Get<TableChapterCommon>().GetRows()
            .ConvertAll(row => new ChapterClearInfo { Id = row.Id, isClear = true });
        // The setup must run before the purse is emptied below, or what it gives the player could
        // pay for the trade.
        var (price, gift, carryOut, joins, counts) = Trades[trade](player);
        // Pieces and gems in a price were already handed out by the setup, with the Seq that the
        // request names, so they are left out here. They still count as price when the expected
        // goods are reckoned.
        var money = DslUtil.ParseItemForm(price).Where(item => item.itemType is not (ITEM_TYPE_EQUIPMENT or ITEM_TYPE_GEM)).ToList();

        (player.Info.Gold, player.Info.Cash, player.Info.PaidCash) = (0, 0, 0);
        // Gems stay, because a setup may have put them there for the trade. The foreign token goes
        // to the front of the list, so that a payment which takes the first token it meets,
        // without looking at its id, shows up.
        player.Info.UserItemList.RemoveAll(item => item.ItemType is ITEM_TYPE_TOKEN or ITEM_TYPE_SELECTBOX);
        // Nobody pays with that.
        player.Info.UserItemList.Insert(0, new() { Seq = 900, ItemType = ITEM_TYPE_TOKEN, ItemId = "another", Count = 999 });
        // Trades that are free, or cost only pieces and gems, have no money to lack and skip this
        // try. For the others the same request is sent again below, so a refusal must not use it
        // up.
        if (money.Count > 0) Assert.NotEqual(ResultCode.Success, carryOut());

        new Ledger(player.Self).Give(money);
        // Taken after the price has been handed over and before the deed, so the difference is the
        // trade alone.
        var (expected, known) = (Goods(player.Info), Company(player.Info));
        foreach (var item in DslUtil.ParseItemForm(price)) Change(expected, item, -1);
        foreach (var item in DslUtil.ParseItemForm(gift)) Change(expected, item, 1);
        // Writing the player out and reading it back gives a separate copy, which the server's
        // work cannot reach. Only the answer may bring it up to date.
        var client = JsonSerializer.Deserialize<UserInfo>(JsonSerializer.Serialize(player.Info, MessageJson.Options), MessageJson.Options)!;
        // The text must match in full, so a trade without Counts also proves that it counted
        // nothing for missions.
        Assert.Equal(counts, player.Count(() => Assert.Equal(ResultCode.Success, carryOut())));
        Assert.Equal(Told(expected), Told(Goods(player.Info)));
        // The client has no more than the answer.
        var answers = player.Answer is CommonResponse all ? all.responseList : [player.Answer!];
        // Results are found by their type among the properties of each answer, so a new kind of
        // answer needs no entry here. Properties that are null drop out in OfType.
        var values = answers.SelectMany(answer => answer.GetType().GetProperties().Select(member => member.GetValue(answer)));
        foreach (var result in values.OfType<ItemResult>()) result.ApplyTo(client);
        Assert.Equal(Told(expected), Told(Goods(client)));
        Assert.Equal(joins, string.Join(' ', Company(player.Info).Except(known)));

        static void Change(Dictionary<string, long> goods, ItemForm item, int by)
        {
            // The key has to be built just like those in Goods, for instance gold with the id 0,
            // or the price would be booked on a line of its own.
            var name = $"{item.itemType} {item.itemId}";
            goods[name] = goods.GetValueOrDefault(name) + item.itemValue * by;
        }

        // Lines at zero are dropped, so a stack that has gone equals one that was emptied, and
        // sorting makes the order in the bag irrelevant.
        static IEnumerable<string> Told(Dictionary<string, long> goods) =>
            goods.Where(item => item.Value != 0).Select(item => $"{item.Key}: {item.Value}").Order();
    }

    [Fact]
    public async Task ANewGemHasItsSpecialAbilityForATime()
    {
        await Task.Yield();   // the tables are for this test alone
        var player = server.Create();
        var row = Table.Get<TableEquipmentGem>().GetData("quartz_3")!;
        (row.SpecialAbility, row.ActiveTime) = (99, 60);

        var gem = player.Get(ITEM_TYPE_GEM, row.Id).ItemList![0];
        int After(int seconds) => player.Info.GetActiveOptionId(gem.Seq, player.Self.Now.AddSeconds(seconds));
        // The end is exclusive: after 59 seconds the special ability 99 still holds, after 60 the
        // gem is back to its own.
        Assert.Equal((99, row.OriginAbility), (After(59), After(60)));
    }

    private static List<string> Company(UserInfo info) =>
        [.. info.CharacterList.Select(hero => $"{hero.Id}"), .. info.CharacterSkinList.Select(skin => skin.SkinId)];

    /// <summary>
    /// Adds up stacks and pieces under one name, so two lamp poles with different Seq become a
    /// count of 2. Experience has a name that no item form can produce, so Change never touches it
    /// and a trade that alters it fails.
    /// </summary>
    internal static Dictionary<string, long> Goods(UserInfo info)
    {
        List<(string Name, long Count)> goods =
        [
            ("experience", info.Exp),
            ($"{ITEM_TYPE_GOLD} 0", info.Gold),
            ($"{ITEM_TYPE_CASH} 0", info.Cash),
            ($"{ITEM_TYPE_PAID_CASH} 0", info.PaidCash),
            ($"{ITEM_TYPE_STAMINA} 0", info.Stamina),
            .. info.UserItemList.Select(item => ($"{item.ItemType} {item.ItemId}", (long)item.Count)),
            .. info.UserEquipmentList.Select(piece => ($"{ITEM_TYPE_EQUIPMENT} {piece.EquipmentId}", 1L)),
        ];
        return goods.GroupBy(item => item.Name).ToDictionary(same => same.Key, same => same.Sum(item => item.Count));
    }
}

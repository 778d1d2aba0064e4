/*
 * Checks rules that answer questions about a player: levels, stats, room in the bag, prices,
 * stamina, the workshop, resets, gems and cards. Most tests start from the same small player, put
 * pieces on with Wear, fill or rewrite the table rows concerned, and compare the answer with
 * numbers worked out by hand. Those numbers build on each other: the bare hero's attack of 43
 * returns in the tests of runs, chapters and races. Stamina is moreover checked against a second,
 * simple count made second by second.
 */
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Model.Tests.PlayerData;

/// <summary>
/// Some tests write straight into rows of the shared tables, such as the sockets of the sword, so
/// they must not run beside other readers of these tables.
/// </summary>
[Collection("Tables")]
public sealed class PlayerRuleTests : SmallTables
{
    /// <summary>
    /// xUnit makes a new instance for each case, so a test may change this player freely. Level 10
    /// has a row of stats, which the worked numbers rely on.
    /// </summary>
    private readonly UserInfo _player = new()
    {
        CurrentCharacterId = 1,
        CharacterList = [new() { Id = 1, Level = 10 }],
        CharacterSkinList = [new() { SkinId = "plain" }, new() { SkinId = "fine" }],
    };

    /// <summary>
    /// The slot stores just the Seq, and the piece is looked up by it in the player's list;
    /// therefore both are set. A piece with a Seq already known replaces the earlier one, which
    /// lets a test put on a better version.
    /// </summary>
    private void Wear(EquipmentType type, int index, UserEquipment piece)
    {
        _player.UpdateEquipment(piece);
        _player.UpdateEquipmentSlotList(type, index, piece.Seq);
    }

    /// <summary>
    /// 99 is still level 1 and 100 is level 2. Level 3 is the highest, and experience beyond it
    /// changes nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 1), InlineData(99, 1), InlineData(100, 2), InlineData(599, 3), InlineData(600, 3), InlineData(99999, 3)]
    public void A_level_ends_at_the_experience_of_its_row(int exp, int level) =>
        Assert.Equal(level, new UserInfo { Exp = exp }.GetUserLevel());

    /// <summary>
    /// Below the highest level the remainder is what lies above the start of the level: 150 is 50
    /// into level 2. At level 3 there is no next level, and the remainder is the whole experience.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 2, 0)]
    [InlineData(99, 1, 2, 99)]
    [InlineData(150, 2, 3, 50)]
    [InlineData(300, 3, 3, 300)]
    [InlineData(500, 3, 3, 500)]
    public void Equipment_grows_with_its_experience(int exp, int level, int next, int remainder)
    {
        var sword = new UserEquipment { EquipmentId = "sword", ReinforceExp = exp };
        // A tuple is evaluated from left to right, so the out value is set before it is read as
        // the third part.
        Assert.Equal((level, next, remainder), (sword.GetReinforceLevel(), sword.GetReinforceAfterLevel(exp, out var remain), remain));
    }

    /// <summary>
    /// 150 is 50 of the 200 between 100 and 300. At the highest level both numbers are the same, so
    /// a bar is full instead of dividing by nothing; the banner has just one level and shows 1 of
    /// 1.
    /// </summary>
    [Theory]
    [InlineData("sword", 0, 1, 0, 100)]
    [InlineData("sword", 150, 2, 50, 200)]
    [InlineData("sword", 300, 3, 200, 200)]
    [InlineData("sword", 999, 3, 200, 200)]
    [InlineData("banner", 5, 1, 1, 1)]
    public void The_way_to_the_next_level_is_full_at_the_highest(string id, int exp, int level, int gone, int way) =>
        Assert.Equal((level, gone, way), new UserEquipment { EquipmentId = id }.GetReinforceProgress(exp));

    /// <summary>
    /// Step 1 names no card, so the one of step 0 still holds. Steps beyond the last row keep the
    /// last card, and -1 gives "-1", the sign for no card.
    /// </summary>
    [Theory]
    [InlineData(-1, "-1")]
    [InlineData(0, "slash")]
    [InlineData(1, "slash")]
    [InlineData(2, "great_slash")]
    [InlineData(5, "great_slash")]
    public void The_last_step_that_names_a_card_gives_it(int steps, string card) =>
        Assert.Equal(card, new UserEquipment { EquipmentId = "sword", TranscendenceValue = steps }.GetSkillCardId());

    [Fact]
    public void Stats_add_character_skins_and_what_is_worn_with_its_penalty()
    {
        // Of the 43 attack, 40 come from the row of level 10 and 3 from elsewhere, as the last
        // check of this test shows, where the level has no row.
        Assert.Equal((43, 13), (Stat(EquipmentBasicStatusType.Attack), Stat(EquipmentBasicStatusType.Luck)));

        Wear(EquipmentType.Weapon, 0, new() { Seq = 1, EquipmentId = "sword" });
        Assert.Equal(43 + 4, Stat(EquipmentBasicStatusType.Attack));   // 70 % of 7 is 4.9

        // The same Seq again, so this sword takes the place of the first and does not add to it.
        Wear(EquipmentType.Weapon, 0, new() { Seq = 1, EquipmentId = "sword", ReinforceExp = 100, TranscendenceValue = 1 });
        Wear(EquipmentType.Season, 0, new() { Seq = 2, EquipmentId = "banner" });
        // The sword gives 55 and the banner 6. At 70 % that is 38.5 and 4.2, cut down to 38 and 4.
        Assert.Equal(43 + 38 + 4, Stat(EquipmentBasicStatusType.Attack));
        Assert.Equal(13 + 4, Stat(EquipmentBasicStatusType.Luck));
        // The bare hero has 30 defence and 20 health. The banner adds 4 to each, while the sword
        // gives neither.
        Assert.Equal(34, Stat(EquipmentBasicStatusType.Defence));
        Assert.Equal(24, Stat(EquipmentBasicStatusType.Health));

        _player.CharacterList[0].Level = 20;   // no row for this level, and no penalty any more
        // 3 are left of the hero without a row for his level, and both pieces now count in full
        // with 55 and 6.
        Assert.Equal(3 + 55 + 6, Stat(EquipmentBasicStatusType.Attack));

        int Stat(EquipmentBasicStatusType type) => _player.GetBasicStatusStat(type);
    }

    /// <summary>
    /// 85 less 15 % is 72.25, taken as 72; the season's 110 % makes 79.2, taken as 79. The limit
    /// comes last, so 75 cuts this and 79 leaves it. In Single the season has no part.
    /// </summary>
    [Theory]
    [InlineData(0, -1, Define.GameType.Single, 85)]
    [InlineData(15, -1, Define.GameType.Single, 72)]
    [InlineData(15, -1, Define.GameType.Multi, 79)]
    [InlineData(15, 75, Define.GameType.Multi, 75)]
    [InlineData(15, 79, Define.GameType.Multi, 79)]
    public void A_run_takes_its_share_then_the_season_then_the_limit(int decrease, int limit, Define.GameType type, int attack)
    {
        Fill(new TableMultiPlaySeasonLevel(), [new() { Exp = 0, Attack = 110 }]);
        Wear(EquipmentType.Weapon, 0, new() { Seq = 1, EquipmentId = "sword", ReinforceExp = 100, TranscendenceValue = 1 });
        Wear(EquipmentType.Season, 0, new() { Seq = 2, EquipmentId = "banner" });
        var run = new InGameInfo
        {
            GameType = type,
            ChapterOptionInfo = { [ChapterOptionInfoType.DecreasePlayerAttack] = decrease },
        };
        // The option is left out when there is no limit. Setting -1 would be a limit of its own.
        if (limit >= 0) run.ChapterOptionInfo[ChapterOptionInfoType.LimitAttack] = limit;
        Assert.Equal(attack, run.GetStatValue(_player, EquipmentBasicStatusType.Attack));
        // ALL is no single stat, and -1 says that there is no value for it.
        Assert.Equal(-1, run.GetStatValue(_player, EquipmentBasicStatusType.ALL));

        // The sword is no shield.
        if (type == Define.GameType.Single) Assert.Equal(34, run.GetStatValue(_player, EquipmentBasicStatusType.Defence));
    }

    /// <summary>
    /// A stat equal to the recommended one is enough. Otherwise the difference is told: 44 asked of
    /// 43 lacks 1, 32 of 30 lacks 2.
    /// </summary>
    [Theory]
    [InlineData("공격력권장:43\n방어력권장:30\n체력권장:20\n운권장:13", "")]
    [InlineData("공격력권장:0", "")]
    [InlineData("공격력권장:44", "Attack 1")]
    [InlineData("방어력권장:32", "Defence 2")]
    [InlineData("체력권장:23", "Health 3")]
    [InlineData("운권장:17", "Luck 4")]
    public void A_chapter_recommends_stats(string options, string missing)
    {
        Fill(new TableChapterCommon(), [new() { Id = 3, ChapterOptionInfo = options }]);
        Assert.Equal(missing, string.Join(' ', _player.GetStatShortfalls(3).Select(lack => $"{lack.Stat} {lack.Missing}")));
        // A chapter without a row recommends nothing, so nothing is lacking.
        Assert.Empty(_player.GetStatShortfalls(99));
    }

    /// <summary>
    /// The bag has 10 slots. With 8 things there is room, with 10 there is none, and it may hold
    /// more than its slots, for which further cells are shown.
    /// </summary>
    [Theory]
    [InlineData(8, 14, true), InlineData(10, 14, false), InlineData(12, 16, false), InlineData(13, 16, false)]
    public void The_inventory_shows_a_free_row_and_takes_things_while_there_is_a_slot(int used, int cells, bool room)
    {
        // 6 slots and one upgrade of 4 make 10, which is also the maximum, so no further upgrade
        // is offered below.
        Fill(new TableInventoryOptions(),
        [
            new() { InventoryDefaultSlotCount = 6, SlotIncreaseCount = 4, InventoryMaxSlotCount = 10 },
        ]);
        _player.InventoryUpgadeCount = 1;
        // The entry with Count 0 stands first and is not one of the used things. The first real
        // stack is therefore at index 1.
        _player.UserItemList =
        [
            new() { Count = 0 },
            .. Enumerable.Range(1, used).Select(n => new UserItem { Seq = n, Count = 5 }),
        ];
        Assert.Equal(cells, _player.GetInventoryMaxSlotCount());
        Assert.False(_player.isUsingUpgradeInventorySlot());
        // Equipment and LP need a slot of their own. Gold is a plain number of the player and fits
        // into a full bag.
        Assert.Equal(room, Fits(ITEM_TYPE_EQUIPMENT));
        Assert.Equal(room, Fits(ITEM_TYPE_LP));
        Assert.True(Fits(ITEM_TYPE_GOLD));

        var pile = _player.UserItemList[1];
        pile.ItemType = ITEM_TYPE_TOKEN;
        pile.ItemId = "oil";
        // More oil joins the pile that is there and needs no slot. Wax has no pile yet and needs a
        // free one.
        Assert.True(Fits(ITEM_TYPE_TOKEN, "oil"));
        Assert.Equal(room, Fits(ITEM_TYPE_TOKEN, "wax"));

        // A stack that was used up has left its place, and gems lie side by side.
        pile.Count = 0;
        _player.UserItemList[2].ItemType = ITEM_TYPE_GEM;
        _player.UserItemList[2].ItemId = "ruby";
        // Takes the place of the emptied pile, so the number of things is again what the case
        // says.
        _player.UserItemList.Add(new() { Seq = 99, Count = 1 });
        Assert.Equal(room, Fits(ITEM_TYPE_TOKEN, "oil"));
        // The ruby is already there, but a second one does not join it and needs a slot.
        Assert.Equal(room, Fits(ITEM_TYPE_GEM, "ruby"));

        // Experience comes along with each gift and must not ask for a slot, or gold would not fit
        // into a full bag either.
        bool Fits(Define.ITEM_TYPE type, string id = "") => _player.IsPossibleAddItem(
        [
            new() { itemType = ITEM_TYPE_USER_EXP },
            new() { itemType = type, itemId = id, itemValue = 100 },
        ]);
    }

    /// <summary>
    /// A price in cash may be paid from both kinds, 60 and 40 together, while paid cash has just
    /// its own 40. Ids are compared with upper and lower case, and stamina covers no price but 0.
    /// </summary>
    [Theory]
    [InlineData(ITEM_TYPE_CASH, "0", 100, true)]
    [InlineData(ITEM_TYPE_CASH, "0", 101, false)]
    [InlineData(ITEM_TYPE_PAID_CASH, "0", 40, true)]
    [InlineData(ITEM_TYPE_PAID_CASH, "0", 41, false)]
    [InlineData(ITEM_TYPE_GOLD, "0", 5, true)]
    [InlineData(ITEM_TYPE_GOLD, "0", 6, false)]
    [InlineData(ITEM_TYPE_TOKEN, "ticket", 2, true)]
    [InlineData(ITEM_TYPE_TOKEN, "ticket", 3, false)]
    [InlineData(ITEM_TYPE_TOKEN, "Ticket", 1, false)]
    [InlineData(ITEM_TYPE_STAMINA, "0", 1, false)]
    [InlineData(ITEM_TYPE_STAMINA, "0", 0, true)]
    public void Prices_are_paid_in_currencies_and_free_cash_is_no_paid_cash(Define.ITEM_TYPE type, string id, long value, bool pays)
    {
        var player = new UserInfo
        {
            Cash = 60,
            PaidCash = 40,
            Gold = 5,
            UserItemList = [new() { ItemType = ITEM_TYPE_TOKEN, ItemId = "ticket", Count = 2 }],
        };
        Assert.Equal(pays, player.Holds(type, id, value));

        // The price is written as the tables write it, so the same amount is also checked on its
        // way through the parser.
        var price = $"타입:{EnumUtil.GetDescription(type)},아이디:{id},수량:{value}";
        if (type != ITEM_TYPE_STAMINA) Assert.Equal(pays, player.CanPay(price));
    }

    /// <summary>
    /// 10 oil at 5 each are enough for two lamps but not for three. A count of 0 is refused, and
    /// with two made the limit of two is reached.
    /// </summary>
    [Theory]
    [InlineData(1, 1, true), InlineData(2, 1, true), InlineData(3, 1, false), InlineData(0, 1, false), InlineData(1, 2, false)]
    public void Crafting_needs_its_materials_and_ends_at_the_limit(int count, int made, bool can)
    {
        Fill(new TableCraftItem(),
        [
            .. new[] { ("lamp", 2), ("wick", -1) }.Select(recipe => new CraftItemData
            {
                CraftId = recipe.Item1,
                Count = recipe.Item2,
                Reward = "타입:골드,아이디:0,수량:1",
                Material = "타입:토큰,아이디:oil,수량:5",
            }),
        ]);
        _player.UserItemList = [new() { ItemType = ITEM_TYPE_TOKEN, ItemId = "oil", Count = 10 }];
        _player.CraftList = [new() { CraftId = "lamp", Count = made }];
        Assert.Equal(can, _player.EnableCraft("lamp", count));
        // The wick has -1 as its limit, so how many are asked for is bounded by the oil alone.
        Assert.Equal(count is 1 or 2, _player.EnableCraft("wick", count));   // has no limit
    }

    /// <summary>
    /// A point comes after 150 full seconds: 149 give none, 150 one, 300 two. 36000 seconds would
    /// give 240 points but stop at 30. More than that is kept as stored, up to 100.
    /// </summary>
    [Theory]
    [InlineData(100, 10000, 100)]
    [InlineData(120, 0, 100)]   // all one can hold
    [InlineData(50, 10000, 50)]
    [InlineData(30, 10000, 30)]   // nothing comes back from 30 on
    [InlineData(10, 149, 10)]
    [InlineData(10, 150, 11)]
    [InlineData(10, 299, 11)]
    [InlineData(10, 300, 12)]
    [InlineData(10, 36000, 30)]
    public void Stamina_comes_back_up_to_its_limit(long stored, int seconds, long now)
    {
        var player = new UserInfo { Stamina = stored, StaminaLastChargeTime = Noon };
        Assert.Equal(now, player.GetStamina(Noon.AddSeconds(seconds)));
    }

    /// <summary>
    /// After 200 seconds one point has come and 50 seconds of the next are gone. The change must
    /// not lose those 50, so the next comes after 100 seconds and not after 150.
    /// </summary>
    [Theory]
    [InlineData(10, 3, 14, 100), InlineData(10, -5, 6, 100)]   // one point came back, and a third of the next
    [InlineData(40, -20, 20, 150), InlineData(30, -20, 10, 150)]   // above the limit, and at it, nothing was under way
    public void A_change_of_stamina_keeps_what_has_come_back_of_the_next_point(long stored, long change, long changed, int secondsToNext)
    {
        var player = new UserInfo { Stamina = stored, StaminaLastChargeTime = Noon };
        player.ChangeStamina(change, Noon.AddSeconds(200));
        // This is the last second before the next point, and the line after it is the second at
        // which it comes.
        Assert.Equal(changed, player.GetStamina(Noon.AddSeconds(199 + secondsToNext)));
        Assert.Equal(changed + 1, player.GetStamina(Noon.AddSeconds(200 + secondsToNext)));
    }

    /// <summary>
    /// Pairs of seconds away and a change then, beside a count second by second: a point comes every 150 seconds as long as
    /// there are less than 30.
    /// </summary>
    [Theory]
    [InlineData(10, 200, -5, 3600, 0, 1, -1)]
    [InlineData(10, 36_000, -20, 10, -5, 36_000, -30)]
    [InlineData(29, 149, -1, 1, 0, 150, -1)]
    [InlineData(29, 400, -1, 149, -1, 1, -1)]
    [InlineData(30, 36_000, -1, 36_000, -1)]
    [InlineData(50, 36_000, -19, 10, -1, 36_000, -2)]
    [InlineData(0, 100, 40, 100, -15, 50, 100, 9000, -90)]
    [InlineData(20, 100, 10, 100, -10)]
    [InlineData(5, 70, -5, 90, 3)]
    public void Stamina_comes_back_as_slowly_after_each_change(long stored, params int[] steps)
    {
        var player = new UserInfo { Stamina = stored, StaminaLastChargeTime = Noon };
        var now = Noon;
        // These two are the count to compare with: whole points, and the seconds gone towards the
        // next one.
        var counted = stored;
        var gone = 0;
        // The values are read in pairs. The added pair lets 1000 more seconds pass after the last
        // change, whose effect would otherwise not be watched.
        foreach (var step in steps.Chunk(2).Append([1000, 0]))
        {
            for (int second = 0; second < step[0]; second++)
            {
                now = now.AddSeconds(1);
                // From 30 on nothing is under way, so the seconds start again at 0 once the count
                // has fallen below. A case that rises to 30 and falls back has to wait the full
                // 150.
                gone = counted >= 30 ? 0 : gone + 1;
                if (gone == 150)
                {
                    counted++;
                    gone = 0;
                }
                // Asked at every second and not just at the end, so a point that comes a second
                // early or late is found.
                Assert.Equal(counted, player.GetStamina(now));
            }
            player.ChangeStamina(step[1], now);
            // The points are changed, but the seconds gone are kept. For 29 after 149 seconds, a
            // loss of 1 gives 28, and one second later it is 29 again.
            counted = Math.Clamp(counted + step[1], 0, 100);
        }
    }

    [Theory]
    [InlineData(10, 200, 300)]
    [InlineData(10, 300, 600)]
    [InlineData(30, 200, 300)]
    [InlineData(31, 200, 200)]   // above the limit nothing comes
    public void The_next_stamina_is_told_to_the_second(long stored, int seconds, int next)
    {
        var player = new UserInfo { Stamina = stored, StaminaLastChargeTime = Noon };
        Assert.Equal(Noon.AddSeconds(next), player.GetNextStaminaTime(Noon.AddSeconds(seconds)));
    }

    /// <summary>
    /// A sword that can reach step 1 and have two sockets: can it take a step, a gem, a socket, and lose a gem?
    /// </summary>
    [Theory]
    [InlineData(2, 0, 0, 0, "step socket")]
    [InlineData(1, 0, 0, 0, "socket")]
    [InlineData(2, 1, 0, 0, "socket")]
    [InlineData(1, 0, 1, 0, "gem socket")]
    [InlineData(1, 0, 1, 1, "socket release")]
    [InlineData(1, 0, 2, 1, "gem release")]
    [InlineData(1, 0, 2, 2, "release")]
    public void The_workshop_offers_what_can_be_done(int swords, int steps, int sockets, int gems, string can)
    {
        // The row of the sword is shared by all swords. It sets the two bounds of this test: two
        // sockets, and the list of steps with number 1.
        Table.Get<TableEquipment>().GetData("sword")!.Socket = 2;
        Table.Get<TableEquipment>().GetData("sword")!.TranscendenceSettingNumber = 1;
        // The number at the end of the name is the TranscendenceSettingNumber set above. The
        // highest row is step 1, so a sword at step 1 can go no further.
        Sheet(new TableTranscendenceLevelSetting(), "TranscendenceLevelSetting_1",
        [
            new() { TranscendenceLevel = 0 },
            new() { TranscendenceLevel = 1 },
        ]);
        var sword = new UserEquipment { Seq = 1, EquipmentId = "sword", TranscendenceValue = steps, Socket = sockets };
        // A step needs a second sword. For one sword the range is empty, and the banner beside it
        // must not be taken for one.
        _player.UserEquipmentList =
        [
            sword,
            .. Enumerable.Range(2, swords - 1).Select(seq => new UserEquipment { Seq = seq, EquipmentId = "sword" }),
            new() { Seq = 9, EquipmentId = "banner" },
        ];
        // Gems belong to a piece by its Seq. The gem with EquipmentIndex 9 sits in the banner and
        // must neither fill a socket of the sword nor be released from it.
        _player.UserItemList =
        [
            .. Enumerable.Range(1, gems).Select(seq => new UserItem { Seq = seq, EquipmentIndex = 1 }),
            new() { Seq = 9, EquipmentIndex = 9 },
        ];

        // Empty prices cost nothing, so the offers here depend on the sword alone.
        UpgradeMaterialInfoData prices = new();
        var offers = new List<string>();
        if (sword.EnableTranscendence(_player)) offers.Add("step");
        // A gem needs a socket without one, a new socket needs fewer than two, and a release needs
        // a gem. With one socket and one gem, socket and release remain.
        if (sword.EnableMountGem(_player, prices)) offers.Add("gem");
        if (sword.EnableAddSocket(_player, prices)) offers.Add("socket");
        if (sword.EnableReleaseGem(_player, prices)) offers.Add("release");
        Assert.Equal(can, string.Join(' ', offers));

        // The player has nothing to pay with.
        prices.GemSettingMaterial = prices.GemReleaseMaterial = prices.SocketAddMaterial = "타입:골드,아이디:0,수량:1";
        Assert.False(sword.EnableMountGem(_player, prices));
        Assert.False(sword.EnableAddSocket(_player, prices));
        Assert.False(sword.EnableReleaseGem(_player, prices));
    }

    [Fact]
    public void Wearing_a_piece_is_foretold()
    {
        Fill(new TableEquipmentSlotUnlockLvsSetting(), [new() { Id = (int)EquipmentType.Weapon, UnlockLevels = "1,2,3" }]);
        // 300 experience make level 3. This sword stays on, and both forecasts below are measured
        // against it.
        Wear(EquipmentType.Weapon, 0, new() { Seq = 1, EquipmentId = "sword", ReinforceExp = 300 });
        var worse = _player.ForetellAt(new() { Seq = 2, EquipmentId = "sword", ReinforceExp = 100, TranscendenceValue = 2 }, 0);
        // The worn sword gives 63 and the other 38, both after the penalty for this hero, so the
        // change is a loss of 25.
        Assert.Equal(38 - 63, worse.Change(EquipmentBasicStatusType.Attack));
        Assert.Equal(0, worse.Change(EquipmentBasicStatusType.Luck));
        // Both swords give attack and no luck. That is how a stat that stays at 0 is told from one
        // that merely does not change.
        Assert.True(worse.Concerns(EquipmentBasicStatusType.Attack));
        Assert.False(worse.Concerns(EquipmentBasicStatusType.Luck));
        // At step 2 the new sword brings great_slash, so the slash of the worn one would go.
        Assert.Equal("slash", worse.LostCard);
        Assert.Null(_player.ForetellAt(new() { Seq = 2, EquipmentId = "sword" }, 0).LostCard);   // it brings the same
    }

    [Theory]
    [InlineData(41, true), InlineData(42, false)]   // 43, a tenth more by the season, 15 % less by the grade
    public void A_race_asks_for_stats_as_they_count_there(int recommended, bool enough)
    {
        // The row of grade 2 names chapter 3 in its text, and the chapter holds both the
        // recommendation and the loss of 15 %.
        Fill(new TableCommonRiftInfo(), [new() { Grade = 2, ChapterID = "챕터아이디:3,레벨제한:1,확률:100" }]);
        // 43 less 15 % is 36.55, taken as 37; a tenth more is 40.7, taken as 41. So 41 is just
        // reached and 42 is not.
        Fill(new TableChapterCommon(), [new() { Id = 3, ChapterOptionInfo = $"공격력권장:{recommended}\n공격력스탯감소:15" }]);
        Fill(new TableMultiPlaySeasonLevel(), [new() { Exp = 0, Attack = 110 }]);
        Assert.Equal(enough ? [] : [EquipmentBasicStatusType.Attack], _player.GetRaceStatShortfalls(2, 0));
    }

    /// <summary>
    /// Asked at 23:00, a daily reset is one hour away. On the day of a weekly reset itself its
    /// midnight is already past, so the next is a week later: Monday the 21st gives the 28th.
    /// </summary>
    [Theory]
    [InlineData("매일", 15, 16), InlineData("월요일", 15, 21), InlineData("월요일", 20, 21), InlineData("월요일", 21, 28)]
    [InlineData("일요일", 15, 20), InlineData("토요일", 15, 19), InlineData("화요일", 15, 22)]
    public void A_reset_comes_at_midnight_of_its_day(string reset, int day, int next) =>   // the 15th is a Tuesday
        Assert.Equal(new DateTime(2026, 12, next), ResetRules.GetNextReset(reset, new DateTime(2026, 12, day, 23, 0, 0)));

    [Fact]
    public void A_gem_gives_its_special_ability_for_a_time()
    {
        Fill(new TableEquipmentGem(),
        [
            new() { Id = "ruby", OriginAbility = 1, SpecialAbility = 2 },
            new() { Id = "glass", OriginAbility = 3 },
        ]);
        // SpecialAbilityTime is a moment in seconds since the Unix epoch, not a length of time.
        _player.UserItemList =
        [
            new() { Seq = 1, ItemId = "ruby", SpecialAbilityTime = 1000 },
            new() { Seq = 2, ItemId = "glass", Durability = 1 },
            new() { Seq = 3, ItemId = "glass" },
        ];
        int At(long seq, int second) => _player.GetActiveOptionId(seq, DateTime.UnixEpoch.AddSeconds(second));
        // The ruby gives 2 before second 1000 and its OriginAbility 1 from then on. The glass
        // works with Durability 1 and gives -1 without it, as does a Seq the player does not have.
        Assert.Equal((2, 1, 3, -1, -1), (At(1, 999), At(1, 1000), At(2, 0), At(3, 0), At(4, 0)));
    }

    [Theory]
    [InlineData(EquipmentBasicStatusType.Attack, 1)]
    [InlineData(EquipmentBasicStatusType.Defence, 2)]
    [InlineData(EquipmentBasicStatusType.Health, 3)]
    [InlineData(EquipmentBasicStatusType.Luck, 4)]
    public void A_piece_gives_its_own_stat_and_what_its_steps_add(EquipmentBasicStatusType stat, int value)
    {
        Table.Get<TableEquipment>().GetData("sword")!.StatType = stat;
        // The four values differ, so the result tells which column was read. The row replaces the
        // first level of the sword in the shared table.
        Table.Get<TableEquipmentReinforceLvSet>().GetReinforceLvSetting(1)![0] = new()
        {
            EnchantLevel = 1,
            AtkStat = 1,
            DefStat = 2,
            HpStat = 3,
            LckStat = 4,
        };
        Assert.Equal(value, new UserEquipment { EquipmentId = "sword" }.GetBasicStatusValue());
        // A step adds 5 to whichever stat the sword has. The piece is asked by itself, so no hero
        // lowers the value.
        Assert.Equal(value + 5, new UserEquipment { EquipmentId = "sword", TranscendenceValue = 1 }.GetBasicStatusValue());
    }

    [Fact]
    public void A_recipe_asks_for_pieces_of_that_level_and_step()
    {
        _player.UserEquipmentList =
        [
            new() { EquipmentId = "sword" },
            new() { EquipmentId = "sword", ReinforceExp = 100 },
            new() { EquipmentId = "sword", TranscendenceValue = 1 },
            new() { EquipmentId = "banner" },
        ];
        _player.UserItemList =
        [
            new() { ItemType = ITEM_TYPE_GEM, ItemId = "oil", Count = 7 },
            new() { ItemType = ITEM_TYPE_TOKEN, ItemId = "oil", Count = 2 },
        ];
        // Level and step must match exactly. The sword at step 1 is also of level 1, but a recipe
        // that names no step does not take it.
        Assert.Equal(1, Held("타입:장비,아이디:sword,수량:9,강화:1"));
        Assert.Equal(1, Held("타입:장비,아이디:sword,수량:9,강화:2"));
        Assert.Equal(1, Held("타입:장비,아이디:sword,수량:9,강화:1,초월:1"));
        Assert.Equal(0, Held("타입:장비,아이디:sword,수량:9,강화:3"));
        // The gem has the same id and a Count of 7, yet just the token's 2 are held: the type
        // decides along with the id.
        Assert.Equal(2, Held("타입:토큰,아이디:oil,수량:9"));

        // The amount of 9 in the text is what a recipe needs. The answer is what the player has
        // and does not depend on it.
        long Held(string material) => _player.GetHeld(DslUtil.ParseItemForm(material)[0]);
    }

    [Fact]
    public void The_gems_of_a_piece_have_their_places()
    {
        UserEquipment piece = new() { Seq = 1 };
        _player.UserItemList =
        [
            new() { Seq = 5, EquipmentIndex = 1 },
            new() { Seq = 4, EquipmentIndex = 2 },
            new() { Seq = 3, EquipmentIndex = 1 },
        ];
        // The gems are put in order of their Seq, not of the list, and the free place is filled
        // with 0. Gem 4 belongs to another piece.
        Assert.Equal([3, 5, 0], piece.GetGemPlaces(_player));
        // 0 asks for an empty place, and this piece has one.
        Assert.Equal([true, false, true], new[] { 3, 4, 0 }.Select(seq => piece.ContainGem(_player, seq)));
        Assert.Equal([3, null], new[] { 3, 4 }.Select(seq => piece.GetGem(_player, seq)?.Seq));
    }

    /// <summary>
    /// -1 fits any season. The Socket of 5 equals the season asked for and still does not help the
    /// piece of season 4.
    /// </summary>
    [Theory]
    [InlineData(-1, true), InlineData(5, true), InlineData(4, false)]
    public void Gear_of_a_season_is_worn_in_it(int season, bool canWear) =>
        Assert.Equal(canWear, new EquipmentData { Season = season, Socket = 5 }.IsWearable(5));

    [Fact]
    public void Another_hero_is_looked_at_without_a_change()
    {
        // Hero 1 is owned and keeps his level 10. Hero 2 is not, and is shown at level 1.
        Assert.Equal((1, 10), Hero(_player.As(1)));
        Assert.Equal((2, 1), Hero(_player.As(2)));
        // Had As changed the player or added hero 2 to him, this check or the next would fail.
        Assert.Equal((1, 10), Hero(_player));
        Assert.Single(_player.CharacterList);

        static (int Id, int Level) Hero(UserInfo player) => (player.CurrentCharacterId, player.GetCurrentCharacter()!.Level);
    }

    /// <summary>
    /// Letters of Korean, Japanese and Chinese are allowed, also a lone Korean consonant, and two
    /// characters are long enough. A space counts as a special character, and an accented letter as
    /// foreign.
    /// </summary>
    [Theory]
    [InlineData("a", NicknameRules.Fault.TooShort)]
    [InlineData("Wick1", NicknameRules.Fault.None)]
    [InlineData("등불ㅋ", NicknameRules.Fault.None)]
    [InlineData("ランプ", NicknameRules.Fault.None)]
    [InlineData("灯火", NicknameRules.Fault.None)]
    [InlineData("Old Wick", NicknameRules.Fault.SpecialCharacter)]
    [InlineData("Wick!", NicknameRules.Fault.SpecialCharacter)]
    [InlineData("Wíck", NicknameRules.Fault.ForeignCharacter)]
    public void A_name_can_be_read_by_all(string name, NicknameRules.Fault fault) =>
        Assert.Equal(fault, NicknameRules.Check(name));

    [Fact]
    public void A_run_asks_for_a_piece_of_each_kind()
    {
        // With MultiMode open from level 1, the Season kind is asked for too, so all five kinds
        // are needed.
        Fill(new TableContentsUnlockLevel(), [new() { Id = (int)Define.ContentsUnlockType.MultiMode, UnlockLevel = 1 }]);
        EquipmentType[] kinds =
        [
            EquipmentType.Weapon,
            EquipmentType.Armor,
            EquipmentType.Accessory,
            EquipmentType.BookMark,
            EquipmentType.Season,
        ];
        foreach (var kind in kinds) _player.UpdateEquipmentSlotList(kind, 0, 1);
        Assert.True(_player.GameStartEquipmentState());
        Assert.All(kinds, kind =>
        {
            // Takes out one kind and puts it back two lines further on. Without putting it back,
            // the next kind would fail because of this one and prove nothing.
            _player.UpdateEquipmentSlotList(kind, 0, 0);
            Assert.False(_player.GameStartEquipmentState());
            _player.UpdateEquipmentSlotList(kind, 0, 1);
        });
    }

    /// <summary>
    /// The level gives 5 experience and 10 gold, and the row of the reached step is added: 100 and
    /// 7, or 200 and 9. Steps do not add up, so step 2 gives 205 and not 305.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 10), InlineData(1, 105, 17), InlineData(2, 205, 19)]
    public void A_piece_is_worth_its_level_and_its_step(int step, int exp, int gold)
    {
        Table.Get<TableEquipment>().GetData("sword")!.TranscendenceSettingNumber = 1;
        Table.Get<TableEquipmentReinforceLvSet>().GetReinforceLvSetting(1)![0] = new()
        {
            EnchantLevel = 1,
            AddExp = 5,
            Materials = "타입:골드,아이디:0,수량:10",
        };
        // The row of step 0 has values of its own, 1 and 99, which must not appear in any result.
        Sheet(new TableTranscendenceLevelSetting(), "TranscendenceLevelSetting_1",
        [
            new() { TranscendenceLevel = 0, AddExp = 1, AddMaterials = "타입:골드,아이디:0,수량:99" },
            new() { TranscendenceLevel = 1, AddExp = 100, AddMaterials = "타입:골드,아이디:0,수량:7" },
            new() { TranscendenceLevel = 2, AddExp = 200, AddMaterials = "타입:골드,아이디:0,수량:9" },
        ]);
        UserEquipment piece = new() { EquipmentId = "sword", TranscendenceValue = step }, plain = new() { EquipmentId = "sword" };
        Assert.Equal(exp, piece.GetMaterialExp());
        Assert.Equal(gold, WorkshopRules.GetReinforcePrice([piece])!.itemValue);
        // The second piece is plain and adds the 10 gold of its level. The prices come back as one
        // sum.
        Assert.Equal(gold + 10, WorkshopRules.GetReinforcePrice([piece, plain])!.itemValue);
        // Without pieces there is no price, which is null and not a price of 0.
        Assert.Null(WorkshopRules.GetReinforcePrice([]));
    }

    /// <summary>
    /// For attack 100 loses 10 and is 90; the season adds a tenth of these 90, which is 9; the
    /// limit of 50 then cuts 49 of 99. Each step works on what the one before has left.
    /// </summary>
    [Theory]
    [InlineData(EquipmentBasicStatusType.Attack, -10, 9, -49)]
    [InlineData(EquipmentBasicStatusType.Defence, -20, 16, -45)]
    [InlineData(EquipmentBasicStatusType.Health, -30, 21, -39)]
    [InlineData(EquipmentBasicStatusType.Luck, -40, 24, -31)]
    public void Each_stat_is_changed_by_its_own_words(EquipmentBasicStatusType stat, int taken, int season, int cut)
    {
        // The SeasonExp of 5 leads to the second row. Percentages and limits differ for each stat,
        // so a mix-up would show in the numbers.
        Fill(new TableMultiPlaySeasonLevel(), [new(), new() { Exp = 5, Attack = 110, Defence = 120, Health = 130, Luck = 140 }]);
        var run = new InGameInfo
        {
            GameType = Define.GameType.Multi,
            SeasonExp = 5,
            ChapterOptionInfo = DslUtil.ParseYamlChapterOptionInfo("""
                공격력스탯감소:10
                방어력스탯감소:20
                체력스탯감소:30
                운스탯감소:40
                공격력제한:50
                방어력제한:51
                체력제한:52
                운제한:53
                """),
        };
        Assert.Equal((taken, season, cut), run.GetStatChanges(stat, 100));
    }

    [Fact]
    public void Some_things_begin_anew_with_the_season_and_some_never()
    {
        // One season is over and one is running. The next reset is the end of the running one.
        Fill(new TableCommonMultiPlayInfo(),
        [
            new() { Id = 1, SeasonStartTime = Noon.AddDays(-9), SeasonEndTime = Noon.AddDays(-1) },
            new() { Id = 2, SeasonStartTime = Noon.AddDays(-1), SeasonEndTime = Noon.AddDays(9) },
        ]);
        Assert.Equal(Noon.AddDays(9), ResetRules.GetNextReset("시즌", Noon));
        // A reset that does not exist lies at the end of time, so comparisons need no special
        // case.
        Assert.Equal(DateTime.MaxValue, ResetRules.GetNextReset("없음", Noon));
        // The third word ends like the name of a weekday but is none, so the ending alone must not
        // be enough.
        Assert.Equal([true, true, false, false], new[] { "시즌", "토요일", "휴요일", "매년" }.Select(ResetRules.IsReset));
    }

    /// <summary>
    /// A rank without a row in its league, such as 3, gets no gold but still its share of the cash.
    /// </summary>
    [Theory]
    [InlineData(3, 1, "gold 301, cash 9")]
    [InlineData(3, 2, "gold 302, cash 1")]
    [InlineData(2, 1, "gold 201, cash 9")]
    [InlineData(2, 3, "cash 1")]
    public void A_season_pays_by_league_and_rank(int tier, int rank, string gifts)
    {
        foreach (int league in new[] { 2, 3 })
        {
            // The sheet is chosen by the number in its name. The amount is made of league and
            // rank, 302 for league 3 and rank 2, so a wrong sheet or row can be read off.
            Sheet(Table.Get<TableRankTierSetting>(), $"Rank_Tier_Setting_{league}",
            [
                new() { Rank = 1, Reward = $"타입:골드,아이디:0,수량:{league}01" },
                new() { Rank = 2, Reward = $"타입:골드,아이디:0,수량:{league}02" },
            ]);
        }
        // The number of users turns a rank into a percentage: rank 2 of 30 is about 7 %.
        Fill(new TableRankLeagueSetting(), [new() { Tier = 2, User_Count = 30 }, new() { Tier = 3, User_Count = 30 }]);
        // Rank 1 fits both rows, since 1 of 30 is about 3 %, but gets just the 9 of the first.
        // Plain numbers are ranks, those with a sign are shares.
        Fill(new TableMultiPlayRewardSeason(),
        [
            new() { Min = "1", Max = "1", RewardItem1 = "타입:캐시,아이디:0,수량:9" },
            new() { Min = "1%", Max = "100%", RewardItem1 = "타입:캐시,아이디:0,수량:1" },
        ]);
        // Gold amounts are above 200 and cash below 10, so sorting puts gold first and the test
        // does not depend on the order of the gifts.
        var paid = new UserSeasonInfo { Tier = tier, Rank = rank }.SeasonGifts().OrderByDescending(gift => gift.itemValue);
        Assert.Equal(gifts, string.Join(", ", paid.Select(gift => $"{Name(gift)} {gift.itemValue}")));

        static string Name(ItemForm gift) => gift.itemType == ITEM_TYPE_GOLD ? "gold" : "cash";
    }

    /// <summary>
    /// 3 units at 5 each raise 70 to 85. 9 units would make 115, held at 100.
    /// </summary>
    [Theory]
    [InlineData(0, 70), InlineData(3, 85), InlineData(9, 100)]
    public void Polish_makes_a_step_surer(int units, int chance) =>
        Assert.Equal(chance, new TranscendenceLevelSettingData { BasicPercent = 70, MaterialPerPercent = 5 }.GetChance(units));

    [Fact]
    public void A_hero_has_the_mission_of_his_level()
    {
        List<UserMission> missions = [new() { Case = "up_9" }, new() { Case = "up_10" }];
        Assert.Equal("up_10", MissionStates.GetCurrentCharacterMission(missions, 7, 10)?.Case);
        Assert.Null(MissionStates.GetCurrentCharacterMission(missions, 7, 9));
    }

    [Fact]
    public void Gems_help_where_they_are_worn()
    {
        Fill(new TableEquipmentGem(), [new() { Id = "ruby", OriginAbility = 1 }, new() { Id = "glass", OriginAbility = 2 }]);
        Fill(new TableEquipmentOption(),
        [
            new() { Id = 1, OptionType = 3, Target = "fire", DefaultValue = 10 },
            new() { Id = 2, OptionType = 3, Target = "ice", DefaultValue = 4 },
        ]);
        Wear(EquipmentType.Weapon, 0, new() { Seq = 1, EquipmentId = "sword" });
        // Owned but not worn, so the gem in it must not count.
        _player.UserEquipmentList.Add(new() { Seq = 2, EquipmentId = "sword" });
        _player.UpdateEquipmentSlotList(EquipmentType.Weapon, 1, 0);   // an empty place
        // The second number is the piece a gem sits in: three are in the worn sword, one is in the
        // other, and one is in none.
        _player.UserItemList =
        [
            .. new[] { ("ruby", 1), ("ruby", 1), ("glass", 1), ("glass", 2), ("glass", 0) }.Select((gem, i) => new UserItem
            {
                Seq = i + 1,
                ItemId = gem.Item1,
                EquipmentIndex = gem.Item2,
                Durability = -1,
            }),
        ];
        // Options are grouped by OptionType, and both have 3, so there is a single group. Within
        // it the values are added for each Target.
        var targets = Assert.Single(_player.GetBattleOptions(Noon)).Value;
        // Two rubies give fire 10 each. Of the three glasses just the one in the worn sword
        // counts, so ice stays at 4.
        Assert.Equal([("fire", 20), ("ice", 4)], targets.Select(option => (option.Key, option.Value)));
    }

    [Fact]
    public void A_snack_is_found_when_it_is_known()
    {
        // An Unlock of -1 makes the tea known from the start. The pie is known because its
        // InstanceBuffType is in the player's list, which names types and not ids.
        Fill(new TableInstanceBuff(),
        [
            new() { Id = "tea", InstanceBuffType = 5, Unlock = -1 },
            new() { Id = "bun", InstanceBuffType = 6 },
            new() { Id = "pie", InstanceBuffType = 7 },
        ]);
        _player.SnackUnlockList = [new() { InstanceBuffType = 7 }];
        Assert.Equal([true, false, true, false], new[] { "tea", "bun", "pie", "gone" }.Select(_player.CheckUnlockSnack));
    }

    /// <summary>
    /// Day 0 already opens the first reward. After nine days no more than the three that exist are
    /// open, so with three taken nothing waits.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true), InlineData(0, 1, false), InlineData(1, 1, true), InlineData(9, 2, true), InlineData(9, 3, false)]
    public void A_bought_event_pays_a_day_a_day(int days, int taken, bool waits)
    {
        const string gift = "타입:골드,아이디:0,수량:1";
        Fill(new TablePurchaseEventClearReward(), [new() { Id = "box", Reward_1 = gift, Reward_2 = gift, Reward_3 = gift }]);
        // Value1 is how many rewards have been taken.
        var bought = new UserGameEventInfo { GameEventId = "box", CreateDate = Noon, Value1 = taken };
        Assert.Equal(waits, bought.HasDayToTake(Noon.AddDays(days)));
    }

    [Fact]
    public void A_mission_works_on_its_next_step()
    {
        Fill(new TableMissionStep(), [new() { Id = "m", Step = 1, GoalCount = 5 }, new() { Id = "m", Step = 2, GoalCount = 9 }]);
        // Step counts what is done, so 0 works on step 1. After the last step the last row stays,
        // so there is still a goal to show.
        Assert.Equal([5, 9, 9], new[] { 0, 1, 2 }.Select(Goal));

        static int Goal(int step) => new UserMission { Case = "m", Step = step }.GetCurrentStep()!.GoalCount;
    }

    [Theory]
    [InlineData("-1", true)]
    [InlineData("", true)]
    [InlineData("2", true)]
    [InlineData("2;3", true)]
    [InlineData("2;4", false)]
    [InlineData("4", false)]
    [InlineData("-99", false)]   // shown before he can be had
    public void A_hero_opens_with_his_chapters(string condition, bool isOpen)
    {
        // Chapter 4 has been entered but not cleared, which is not enough. With several chapters
        // in a condition, all must be cleared.
        _player.ClearChapterList = [new() { Id = 2, isClear = true }, new() { Id = 3, isClear = true }, new() { Id = 4 }];
        Assert.Equal(isOpen, _player.HasOpened(new CharacterData { UnlockCondition = condition }));
    }

    [Fact]
    public void A_book_shows_the_cards_of_its_hero()
    {
        // "jab" turns into "jab+" by its EnchantID, and "soot" counts as harmful by being a Curse.
        // "other's" is in no deck below and must not show up anywhere.
        Fill(new TableSkill(),
        [
            new() { Id = "jab", EnchantID = "jab+" },
            new() { Id = "jab+" },
            new() { Id = "soot", skillType = SkillType.Curse },
            new() { Id = "hidden" },
            new() { Id = "other's" },
        ]);
        List<CharacterDeckListData> deck =
        [
            new()
            {
                // The hero is level 10, so both jabs are just reached and "soot" is one level
                // away. "hidden" has no Dictionary mark.
                CardId = "jab",
                Dictionary = 1,
                UnlockConditionType = UnlockCardCondition.Level,
                UnlockConditionTarget = "10",
            },
            new()
            {
                CardId = "jab+",
                Dictionary = 1,
                UnlockConditionType = UnlockCardCondition.Level,
                UnlockConditionTarget = "10",
            },
            new()
            {
                CardId = "soot",
                Dictionary = 1,
                UnlockConditionType = UnlockCardCondition.Level,
                UnlockConditionTarget = "11",
            },
            new() { CardId = "hidden" },
        ];
        Sheet(new TableCharacterDeckList(), "CharacterDeckList_7", deck);

        // The deck sets the order. Leaving out the harmful cards drops "soot", and asking for the
        // dictionary drops "hidden".
        Assert.Equal("jab jab+ soot hidden", Ids(CharacterCards.GetCharacterSkillCard(7, containHarmful: true, isDictionary: false)));
        Assert.Equal("jab jab+ hidden", Ids(CharacterCards.GetCharacterSkillCard(7, containHarmful: false, isDictionary: false)));
        Assert.Equal("jab jab+ soot", Ids(CharacterCards.GetCharacterSkillCard(7, containHarmful: true, isDictionary: true)));

        var all = Table.Get<TableSkill>().GetRows();
        // All rows of the table go in, and just those of deck 7 come out. "hidden" is in neither
        // answer, whether locked or unlocked cards are asked for.
        Assert.Equal("jab jab+", Ids(_player.GetConditionCard(_player.CharacterList[0], 7, all, unlock: true)));
        Assert.Equal("soot", Ids(_player.GetConditionCard(_player.CharacterList[0], 7, all, unlock: false)));
        Assert.Equal(["jab"], CharacterCards.GetUnLockSkills(10, deck));   // with what it becomes it counts as one

        static string Ids(List<SkillData> cards) => string.Join(' ', cards.Select(card => card.Id));
    }

    [Fact]
    public void Grades_of_cards_rise_with_the_character()
    {
        // "curse" has no hero and no entry in the deck, so the level cannot raise it.
        Fill(new TableSkill(), [new() { Id = "jab", CharacterId = 1 }, new() { Id = "curse", Grade = 1000 }]);
        Sheet(new TableCharacterDeckList(), "CharacterDeckList_7",
        [
            new() { CardId = "jab", GradeChangeLevel = "레벨(10):레벨(20)" },
        ]);
        // A settingLevel of -1 means none; otherwise it is used instead of the hero's own level,
        // as the last value of the next check shows.
        int Grade(int level, string card = "jab", int settingLevel = -1) =>
            new UserCharacter { Id = 1, Level = level }.GetSkillGrade(card, settingLevel);
        // Each level in GradeChangeLevel that is reached adds one to the grade: 9 gives 1, 10
        // gives 2 and 25 gives 3.
        Assert.Equal((1, 2, 3, 1, 3), (Grade(9), Grade(10), Grade(25), Grade(25, "curse"), Grade(1, settingLevel: 30)));
        Assert.Equal(["jab"], CharacterCards.GetUpgradeSkills(20, Table.Get<TableCharacterDeckList>().GetCharacterDeckList(7)!));
        List<CharacterDeckListData> learned =
        [
            new() { CardId = "jab", UnlockConditionType = UnlockCardCondition.Level, UnlockConditionTarget = "5" },
            new() { CardId = "curse", UnlockConditionType = UnlockCardCondition.Skin, UnlockConditionTarget = "5" },
        ];
        // Tells what is learned at that very level, so level 6 no longer names the card of level
        // 5. The other card waits for a Skin, and its equal number 5 must not be read as a level.
        Assert.Equal([0, 1, 0], new[] { 4, 5, 6 }.Select(level => CharacterCards.GetUnLockSkills(level, learned).Count));
    }
}

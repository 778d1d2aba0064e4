/*
 * Asks rules of the player, the shop, the lobby and the workshop right around the point where
 * their answer turns. The dictionary holds, under a readable name, the expected three answers and
 * a function that first fills the tables it needs and then returns the question itself. The first
 * theory gets a name, prepares the tables, asks with -1, 0 and 1, and compares the joined answers.
 * Three further theories build one piece, card or snack and spell out as words what is true of it.
 * Tables are shared static state, so preparing must come before asking.
 */
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Model.Tests.PlayerData;

/// <summary>Each rule with a limit, one below it, at exactly the limit, and one above.</summary>
[Collection("Tables")]
public sealed class EdgeTests : SmallTables
{
    /// <param name="Rule">is asked with the distance from its limit</param>
    private sealed record Edge(string Answers, Func<EdgeTests, Func<int, bool>> Rule);

    /// <summary>"no yes yes" for what begins with the limit, "yes yes no" for what ends behind it.</summary>
    private static readonly Dictionary<string, Edge> Rules = new()
    {
        // ---- levels; the limit is level 2 of the player, or level 10 of the hero ----
        ["a room opens"] = new("no yes yes", test =>
        {
            // The tables are filled once, before the returned function is asked. The player then
            // stands at level 1, 2 and 3 against an UnlockLevel of 2, so equality already opens
            // the room.
            test.Fill(new TableLobbyInfo(), [new() { Id = (int)Define.LobbyState.WorkShop, UnlockLevel = 2 }]);
            return by => AtLevel(2 + by).HasOpened(Define.LobbyState.WorkShop);
        }),
        ["a feature opens"] = new("no yes yes", test =>
        {
            test.Fill(new TableContentsUnlockLevel(), [new() { Id = (int)Define.ContentsUnlockType.MultiMode, UnlockLevel = 2 }]);
            return by => AtLevel(2 + by).HasOpened(Define.ContentsUnlockType.MultiMode);
        }),
        ["a run asks for no lantern yet"] = new("yes no no", test =>
        {
            // Here the answer turns from yes to no. Below level 2 the four kinds put on further
            // down are enough; from level 2 on, with MultiMode open, a piece of the kind Season is
            // asked for too.
            test.Fill(new TableContentsUnlockLevel(), [new() { Id = (int)Define.ContentsUnlockType.MultiMode, UnlockLevel = 2 }]);
            return by =>
            {
                var player = AtLevel(2 + by);
                // Season is left out on purpose, since it is what makes the difference at the
                // limit. The slots get sequence id 1 although this player owns no piece, so the
                // answer rests on filled slots and not on owned equipment.
                EquipmentType[] worn = [EquipmentType.Weapon, EquipmentType.Armor, EquipmentType.Accessory, EquipmentType.BookMark];
                foreach (var type in worn) player.UpdateEquipmentSlotList(type, 0, 1);
                return player.GameStartEquipmentState();
            };
        }),
        ["a chapter opens"] = new("no yes yes", _ => by =>
            new ChapterCommonInfoData { Open_Condition = "유저레벨:2" }.IsOpen(AtLevel(2 + by), 0, 0, _ => 0, Noon)),
        ["something is for sale for a level"] = new("no yes yes", _ => by =>
            new SaleCondition(ShopCondition.UserLv, 2).IsMet(AtLevel(2 + by), 0, 0)),
        ["something is for sale for a grade"] = new("no yes yes", _ => by =>
            new SaleCondition(ShopCondition.MultiLv, 2).IsMet(new(), 0, 2 + by)),
        ["a second weapon can be worn"] = new("no yes yes", test =>
        {
            // The levels are listed by place: place 0 opens at 1, place 1 at 2, place 2 at 9. The
            // question is about place 1, so the second number is the limit.
            test.Fill(new TableEquipmentSlotUnlockLvsSetting(),
            [
                new() { Id = (int)EquipmentType.Weapon, UnlockLevels = "1,2,9" },
            ]);
            return by => AtLevel(2 + by).CanWearAt(new() { EquipmentId = "sword" }, 1);
        }),
        ["a place for a piece is open"] = new("no yes no", test =>
        {
            // The player stays at level 1 and the distance is the place itself. Place -1 does not
            // exist and is refused, place 0 opens at level 1, and place 1 would need level 8.
            test.Fill(new TableEquipmentSlotUnlockLvsSetting(),
            [
                new() { Id = (int)EquipmentType.Weapon, UnlockLevels = "1,8,9" },
            ]);
            return by => AtLevel(1).CanWearAt(new() { EquipmentId = "sword" }, by);
        }),
        ["a hero's card is open"] = new("no yes yes", _ => by =>
        {
            // The target is text and is compared with the level of the hero, not of the player.
            // The new UserInfo given along has no experience and has no say here.
            var card = new CharacterDeckListData { UnlockConditionType = UnlockCardCondition.Level, UnlockConditionTarget = "10" };
            return card.IsUnlocked(new() { Level = 10 + by }, new());
        }),
        ["nobody can grow any more"] = new("no yes yes", _ => by =>
            new UserInfo { CharacterList = [new() { Id = 1, Level = 10 + by }] }.CheckAllCharMaxLevel()),

        // ---- moments, in seconds ----
        ["a sale has begun"] = new("no yes yes", _ => by =>
            new ShopData { Start = $"{Noon:s}Z", End = "-1" }.IsOnSale(Noon.AddSeconds(by))),
        ["a sale has not ended"] = new("yes yes no", _ => by =>
            new ShopData { Start = "-1", End = $"{Noon:s}Z" }.IsOnSale(Noon.AddSeconds(by))),
        ["a sale still lasts a minute"] = new("yes yes no", _ => by =>
            new ShopData { Start = "-1", End = $"{Noon:s}Z" }.IsOnSale(Noon.AddSeconds(by - 60), TimeSpan.FromMinutes(1))),
        ["a delivery still comes, up to a midnight"] = new("yes no no", _ => by =>
            Noon.Date.AddDays(7).AddSeconds(by) < new ShopData { Day = 7 }.GetEnd(new() { UpdateTime = Noon })),
        ["a race can begin"] = new("yes yes no", _ => by =>
            new CommonMultiPlayInfoData { SeasonEndTime = Noon.AddHours(1) }.BeginsRaces(Noon.AddSeconds(by))),
        ["a mission of the lobby is open"] = new("yes no no", test =>
        {
            // The end belongs to the time after the mission: one second before Noon it is open, at
            // Noon it is over. The end of a sale above is counted the other way and still belongs
            // to the sale.
            test.Fill(new TableMission(),
            [
                new() { Id = "spot", Category = MissionCategoryType.Spot, StartTime = Noon.AddDays(-1), EndTime = Noon },
            ]);
            return by =>
            {
                // The category is read also when its mission is over, so the result must offer an
                // empty group for it instead of failing.
                var missions = MissionStates.ToMissionCategory([new() { Case = "spot" }], Noon.AddSeconds(by));
                return missions[MissionCategoryType.Spot].Count > 0;
            };
        }),
        ["the second day of a bought event has come"] = new("no yes yes", _ => by =>
            new UserGameEventInfo { CreateDate = Noon }.GetOpenDays(Noon.Date.AddDays(1).AddSeconds(by)) == 2),

        // ---- amounts ----
        ["stamina may be bought"] = new("yes no no", _ => by =>
            new UserInfo { Stamina = 30 + by, StaminaLastChargeTime = Noon }.CanBuyStamina(Noon)),
        ["the pass has enough for today"] = new("no yes yes", test =>
        {
            // DailyAddExp takes the values 99, 100 and 101. Reaching the limit exactly counts as
            // having enough.
            test.Fill(new TableBattlePassSetting(), [new() { Id = 1, DailyLimit = 100 }]);
            return by => new UserBattlePass { BattlePassId = 1, DailyAddExp = 100 + by }.IsDailyLimit();
        }),
        ["a league can be left"] = new("no yes yes", test =>
        {
            test.Fill(new TableRankLeagueSetting(), [new() { Tier = 1 }, new() { Tier = 2, Promote_LP = 100 }]);
            return by => new UserSeasonInfo { Tier = 2, LP = 100 + by }.HasPromotionPoints();
        }),
        ["the highest league can be left"] = new("no no no", test =>
        {
            // Tier 1 is the highest league. Its row names 100 points and the player reaches them,
            // yet the answer stays no, because there is no league above to go to.
            test.Fill(new TableRankLeagueSetting(), [new() { Tier = 1, Promote_LP = 100 }, new() { Tier = 2 }]);
            return by => new UserSeasonInfo { Tier = 1, LP = 100 + by }.HasPromotionPoints();
        }),
        ["the bag can grow"] = new("yes no no", test =>
        {
            // Slots are 8 plus one for each upgrade. Counts of 1, 2 and 3 give 9, 10 and 11 slots
            // against a maximum of 10, so just the first can still grow.
            test.Fill(new TableInventoryOptions(),
            [
                new() { InventoryDefaultSlotCount = 8, SlotIncreaseCount = 1, InventoryMaxSlotCount = 10 },
            ]);
            return by => new UserInfo { InventoryUpgadeCount = 2 + by }.isUsingUpgradeInventorySlot();
        }),
        ["the food truck cooks"] = new("yes no no", _ => by => new InGameInfo { FoodGachaCount = 1 + by }.CanOrderSnack()),
        ["the food truck cooks its special"] = new("yes no no", _ => by =>
            new InGameInfo { FoodGachaCount = 2 + by, ShowAd = true }.CanOrderSnack()),
        ["a gift of the sheet waits"] = new("yes no no", _ => by =>
            new UserAttendance { Progress = 3, RewardCount = 3 + by }.IsRewardPossbile()),
        ["an address is short enough"] = new("yes yes no", _ => by =>
            LiveEventRules.IsEmailAddress(new string('a', 250 + by) + "@b.c")),

        // ---- grades ----
        ["a gem is too good to go without a question"] = new("no yes yes", test =>
        {
            // The Id of each gem is the number of its grade, so the question can name a gem by
            // counting up or down from Hero. Hero and its two neighbours have to lie within 0 to
            // 5, or the row would be missing.
            test.Fill(new TableEquipmentGem(),
            [
                .. Enumerable.Range(0, 6).Select(grade => new EquipmentGemData
                {
                    Id = $"{grade}",
                    Grade = (EquipmentGrade)grade,
                }),
            ]);
            return by => new UserItem { ItemId = $"{(int)EquipmentGrade.Hero + by}" }.GetRegret() == Regret.Rarity;
        }),
        ["a piece is too good to go without a question"] = new("no yes yes", _ => by =>
        {
            // The piece knows no grade, just its EquipmentId. The grade is therefore written into
            // the shared row anew for each question, before the piece is asked.
            Table.Get<TableEquipment>().GetData("sword")!.Grade = EquipmentGrade.Hero + by;
            return new UserEquipment { EquipmentId = "sword" }.GetRegret(new(), 0) == Regret.Rarity;
        }),
        ["a piece is plain enough for another"] = new("yes no no", _ => by =>
        {
            // The sword's grade moves while the banner's stays at Advanced. A sword one grade
            // below is spare material for it; one of the same grade is not.
            Table.Get<TableEquipment>().GetData("sword")!.Grade = EquipmentGrade.Advanced + by;
            Table.Get<TableEquipment>().GetData("banner")!.Grade = EquipmentGrade.Advanced;
            return new UserEquipment { EquipmentId = "sword" }.IsSpareFor(new() { EquipmentId = "banner" }, new(), 0);
        }),
    };

    /// <summary>
    /// Gives the lowest experience of a level: 0, 100 and 300 for the levels 1, 2 and 3. Any other
    /// level falls outside the array and throws, so a rule with its limit at level 2 just fits.
    /// </summary>
    private static UserInfo AtLevel(int level) => new() { Exp = new[] { 0, 100, 300 }[level - 1] };

    /// <summary>
    /// The names are taken from the dictionary, so a new entry is tested without further work.
    /// Plain strings also let the test runner show each case by its name, which delegates would
    /// not.
    /// </summary>
    public static TheoryData<string> Names => [.. Rules.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_rule_changes_at_its_limit(string rule)
    {
        // The record is taken apart by position: first the expected answers, then the function
        // that prepares the rule.
        var (answers, begin) = Rules[rule];
        // The dictionary is static and cannot reach Fill by itself, so the running test hands
        // itself over.
        var asks = begin(this);
        // Select is lazy, so the three questions are asked one after the other while Join reads
        // them. Rules that rewrite a table row before answering depend on that.
        Assert.Equal(answers, string.Join(' ', new[] { -1, 0, 1 }.Select(by => asks(by) ? "yes" : "no")));
    }

    /// <summary>
    /// What is true of a plain sword that nobody wears, and what is left of it by each thing that sets it apart.
    /// </summary>
    [Theory]
    [InlineData("nothing", "plain spare material")]
    [InlineData("some experience", "plain material")]
    [InlineData("a level", "")]
    [InlineData("a step", "")]
    [InlineData("a socket", "material")]
    [InlineData("a gem", "material")]
    [InlineData("worn", "plain")]
    public void A_piece_is_good_for(string change, string what)
    {
        // The same object also lies in the player's list, so what is changed on it below is seen
        // from both sides. Its Seq of 1 is what the gem and the slot refer to.
        UserEquipment piece = new() { Seq = 1, EquipmentId = "sword" };
        var player = new UserInfo { UserEquipmentList = [piece] };
        // "nothing" matches no case and leaves the piece untouched.
        switch (change)
        {
            // One point short of level 2. The piece is still of level 1 and fits a recipe, but
            // with experience in it, it is no longer spare.
            case "some experience": piece.ReinforceExp = 99; break;
            // 100 is the first experience of level 2, so the recipe below, which asks for level 1,
            // does not accept it.
            case "a level": piece.ReinforceExp = 100; break;
            case "a step": piece.TranscendenceValue = 1; break;
            case "a socket": piece.Socket = 1; break;
            // A gem points at its piece by EquipmentIndex. The piece itself does not change, so
            // the answer can come just from the player's items.
            case "a gem": player.UserItemList = [new() { Seq = 2, EquipmentIndex = 1 }]; break;
            // Wearing is recorded in the slot as Seq 1. The piece stays plain but is neither spare
            // nor material while it is worn.
            case "worn": player.UpdateEquipmentSlotList(EquipmentType.Weapon, 0, 1); break;
        }
        var material = new ItemForm { itemType = ITEM_TYPE_EQUIPMENT, itemId = "sword", itemValue = 1, ReinforceValue = 1 };
        Assert.Equal(what, Name(
            (piece.IsPlain(player), "plain"),
            (piece.IsSpareFor(new() { EquipmentId = "banner" }, player, 0), "spare"),
            (piece.IsMaterial(material, player), "material")));
    }

    /// <summary>
    /// A card that comes from equipment can be neither removed nor changed. The option in the third
    /// row forbids removing but leaves changing open.
    /// </summary>
    [Theory]
    [InlineData("", "", "removable changeable attack")]
    [InlineData("sword", "", "")]
    [InlineData("", "\n옵션:제거불가", "changeable")]
    public void A_card_can_be(string equipment, string option, string what)
    {
        Fill(new TableSkill(),
        [
            new()
            {
                Id = "jab",
                EquipmentID = equipment,
                skillType = SkillType.Attack,
                SkillExprGrade_1 = "효과:일반공격(6)" + option,
            },
        ]);
        var run = new InGameInfo { UserDeckList = [new() { SkillId = "jab", Grade = 1 }] };
        // "attack" needs more removable attack cards than defence cards. That holds when the card
        // is removable and the filter by type really sorts it.
        Assert.Equal(what, Name(
            (run.GetRemovableCards().Count > 0, "removable"),
            (run.GetChangeableCards().Count > 0, "changeable"),
            (run.GetRemovableCards(SkillType.Attack).Count > run.GetRemovableCards(SkillType.Defense).Count, "attack")));
    }

    /// <summary>
    /// A snack with 0 turns left, or of the highest grade, can be taken away but not improved. A
    /// SeasonBuff allows neither.
    /// </summary>
    [Theory]
    [InlineData(BuffType.Buff, IBResetType.None, -1, 1, "removable better")]
    [InlineData(BuffType.DeBuff, IBResetType.None, -1, 1, "removable")]
    [InlineData(BuffType.SeasonBuff, IBResetType.None, -1, 1, "")]
    [InlineData(BuffType.Buff, IBResetType.BattleEndDecrease, 0, 1, "removable")]
    [InlineData(BuffType.Buff, IBResetType.BattleEndDecrease, 1, 1, "removable better")]
    [InlineData(BuffType.Buff, IBResetType.None, -1, 3, "removable")]
    public void A_snack_can_be(BuffType kind, IBResetType reset, int left, int grade, string what)
    {
        // The bun has grade 2 but another InstanceBuffType, and it stands first. A search by grade
        // alone would find it instead of tea2.
        Fill(new TableInstanceBuff(),
        [
            new() { Id = "bun", InstanceBuffType = 6, Grade = 2 },
            .. Enumerable.Range(1, 3).Select(n => new InstanceBuffData
            {
                Id = $"tea{n}",
                InstanceBuffType = 5,
                BuffType = kind,
                Reset = reset,
                Grade = n,
            }),
        ]);
        var run = new InGameInfo { UserInstanceBuffList = [new() { InstanceBuffId = $"tea{grade}", RemainTurnCount = left }] };
        Assert.Equal(what, Name(
            (run.GetRemovableSnacks().Count > 0, "removable"),
            (run.GetUpgradableSnacks().Count > 0, "better")));
        // GetBetter looks for the next grade of the same type, whatever the kind or the turns
        // left: even a DeBuff tea1 gets tea2. The limits on kind and turns therefore belong to
        // GetUpgradableSnacks.
        Assert.Equal(grade == 3 ? null : $"tea{grade + 1}", run.UserInstanceBuffList[0].GetBetter()?.Id);
    }

    /// <summary>
    /// Keeps the names whose condition is true, in the order given, so the expected text must
    /// follow that order. When nothing is true the result is the empty string.
    /// </summary>
    private static string Name(params (bool Is, string Name)[] what) =>
        string.Join(' ', what.Where(one => one.Is).Select(one => one.Name));
}

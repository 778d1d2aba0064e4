/*
 * Checks how the records of a player change and what can be read from them afterwards: a result
 * from the server side of play, gifts, slots, tokens, missions, a run, an account, attendance and
 * the pass. A test builds its records in memory, fills the tables its rule looks up, calls the
 * rule and compares the values left behind. The order matters, because rules find their rows in
 * shared tables at the moment they are called. Several tests ask one second before and at a
 * turning point, so an off-by-one in time shows.
 */
using static Vantor.Model.Define.ITEM_TYPE;

namespace Vantor.Model.Tests.PlayerData;

/// <summary>
/// xUnit runs the classes of one collection one after another. Without it, another class could
/// refill the same tables between a Fill and the question that follows.
/// </summary>
[Collection("Tables")]
public sealed class PlayerRecordTests : SmallTables
{
    [Fact]
    public void A_result_changes_the_player_by_sequence_ids()
    {
        // 99 experience is one short of level 2. The oil has already been seen, which its false
        // alert records and the result must keep.
        var player = new UserInfo
        {
            Exp = 99, Gold = 1, EquipmentItemAlert = { ["oil"] = false },
            UserEquipmentList =
            [
                new() { Seq = 1, EquipmentId = "sword" },
                new() { Seq = 2, EquipmentId = "sword" },
                new() { Seq = 3, EquipmentId = "sword" },
            ],
            UserItemList = [new() { Seq = 4, ItemId = "oil", Count = 1 }, new() { Seq = 5, ItemId = "wick", Count = 1 }],
        };
        // The values are new totals, not differences. Cash of -1 and stamina of 500 lie outside
        // the bounds to see them clamped, one removal names a piece the player does not have, and
        // the snack type is sent twice.
        var result = new ItemResult
        {
            Currency = new() { Gold = 7, Cash = -1, PaidCash = 5, Stamina = 500, StaminaLastChargeTime = Noon },
            UserExp = 100,
            BattlePass = new() { Level = 4 },
            EquipmentList =
            [
                new() { Seq = 2, EquipmentId = "banner" },
                new() { Seq = 1, Removed = true },
                new() { Seq = 9, EquipmentId = "sword" },
                new() { Seq = 8, Removed = true },
            ],
            ItemList =
            [
                new() { Seq = 5, ItemId = "wick", Removed = true },
                new() { Seq = 4, ItemId = "oil", Count = 6 },
                new() { Seq = 6, ItemId = "salt", Count = 2 },
            ],
            SnackUnlockList = [new() { InstanceBuffType = 1 }, new() { InstanceBuffType = 1 }],
        };

        // The return value tells of a rise in level: experience goes from 99 to 100, the first of
        // level 2.
        Assert.True(result.ApplyTo(player));   // a new level
        // Gold is 7 and not 8, since the total replaces the old 1. Cash stops at 0 and stamina at
        // 100.
        Assert.Equal((7, 0, 5, 100, 100), (player.Gold, player.Cash, player.PaidCash, player.Stamina, player.Exp));
        Assert.Equal(Noon, player.StaminaLastChargeTime);
        var pieces = player.UserEquipmentList.Select(piece => (piece.Seq, piece.EquipmentId, piece.IsNew));
        // Seq 2 is already known, so it becomes a banner in its place and does not count as new.
        // Seq 9 is unknown and is added as new; removing the unknown Seq 8 does nothing.
        Assert.Equal([(2, "banner", false), (3, "sword", false), (9, "sword", true)], pieces);
        // The stack of oil is replaced as a whole: 1 becomes 6, not 7.
        Assert.Equal([(4, 6), (6, 2)], player.UserItemList.Select(item => (item.Seq, item.Count)));
        Assert.Single(player.SnackUnlockList);
        // The new sword is not listed here, as pieces carry their own IsNew.
        Assert.Equal(["oil", "salt"], player.EquipmentItemAlert.Keys);   // what was spent is not new

        // An experience of 50 is below the 100 already held. It does not lower the total, and so
        // there is no new level either.
        Assert.False(new ItemResult { Currency = new() { Gold = 8 }, UserExp = 50 }.ApplyTo(player));
        Assert.False(new ItemResult { UserExp = 9999 }.ApplyTo(player));   // totals travel with the currencies or not at all
        Assert.Equal((8, 100), (player.Gold, player.Exp));
        Assert.Equal(4, player.BattlePass!.Level);   // also when it was not sent again
    }

    [Fact]
    public void Gifts_are_listed_by_piece_or_by_kind()
    {
        // Gold comes twice with equipment between, so that adding up and order can both be seen.
        List<ItemForm> gifts = [Gift(ITEM_TYPE_GOLD, 100), Gift(ITEM_TYPE_EQUIPMENT, 3), Gift(ITEM_TYPE_GOLD, 50)];
        var result = new ItemResult { RewardList = gifts };
        // Adding 50 to the first gift itself would give 150 now and 200 the second time. Both ways
        // of listing read the same gifts, so neither may change them.
        for (var time = 0; time < 2; time++)   // the same when it is asked for again
        {
            var piece = (ITEM_TYPE_EQUIPMENT, 1);
            // Gold is added up to one entry, while three pieces become three entries of 1, each to
            // be shown by itself.
            Assert.Equal([(ITEM_TYPE_GOLD, 150), piece, piece, piece], Show(result.ClassificationUserItem()));
            // By kind, the pieces stay together as one entry of 3, and the equipment comes before
            // the gold.
            Assert.Equal([(ITEM_TYPE_EQUIPMENT, 3), (ITEM_TYPE_GOLD, 150)], Show(RewardRules.ClassificationUserItem(gifts)));
        }

        static IEnumerable<(Define.ITEM_TYPE, int)> Show(List<ItemForm> items) =>
            items.Select(item => (item.itemType, (int)item.itemValue));

        static ItemForm Gift(Define.ITEM_TYPE type, long value) => new() { itemType = type, itemId = "0", itemValue = value };
    }

    [Fact]
    public void Slots_fill_from_the_first_and_may_stand_empty()
    {
        var player = new UserInfo { UserEquipmentList = [new() { Seq = 5, EquipmentId = "sword" }] };
        player.UpdateEquipmentSlotList(EquipmentType.Weapon, 0, 5);
        // 0 stands for an empty place; it is no sequence id.
        player.UpdateEquipmentSlotList(EquipmentType.Weapon, 1, 0);
        Assert.Equal(1, player.GetEmptyIndex(EquipmentType.Weapon));
        // The ids leave the empty place out, while the next call keeps a null for it, so that
        // there the position still tells the slot.
        Assert.Equal([5], player.GetSlotEquipmentIds(EquipmentType.Weapon));
        Assert.Equal([5, null], player.GetUserSlotEquipment().Select(piece => piece?.Seq));
        player.UpdateEquipmentSlotList(EquipmentType.Weapon, 1, 6);
        player.UpdateEquipmentSlotList(EquipmentType.Weapon, 2, 7);
        // Places 6 and 7 name pieces the player does not own and still count as taken. With all
        // three full the answer is 0, the same as for an empty first place.
        Assert.Equal(0, player.GetEmptyIndex(EquipmentType.Weapon));
    }

    [Fact]
    public void Tokens_leave_when_their_time_is_over()
    {
        // The end of "old" falls on Noon, so the two calls below lie on both sides of it. "kept"
        // has a row without an end, and "unknown" has no row at all; both stay.
        Fill(new TableCommonItemInfo(),
        [
            new() { Type = (int)ITEM_TYPE_TOKEN, ID = "old", endTime = "2026-05-31T12:00:00" },
            new() { Type = (int)ITEM_TYPE_TOKEN, ID = "kept" },
        ]);
        var player = new UserInfo { UserItemList = [Token("old"), Token("kept"), Token("unknown"), Token("old")] };
        player.ArrangeUserItemList(Noon);
        // At the very moment of the end the tokens are still there. One second later both copies
        // of "old" go.
        Assert.Equal(4, player.UserItemList.Count);
        player.ArrangeUserItemList(Noon.AddSeconds(1));
        Assert.Equal(["kept", "unknown"], player.UserItemList.Select(item => item.ItemId));

        static UserItem Token(string id) => new() { ItemType = ITEM_TYPE_TOKEN, ItemId = id };
    }

    /// <summary>
    /// The goal is 3. A sum or a highest value must reach it, while a lowest value must come down
    /// to it, so 5 is too much for Min.
    /// </summary>
    [Theory]
    [InlineData(StatisticUpdateType.Stack, 2, false)]
    [InlineData(StatisticUpdateType.Stack, 3, true)]
    [InlineData(StatisticUpdateType.Max, 5, true)]
    [InlineData(StatisticUpdateType.Min, 5, false)]
    [InlineData(StatisticUpdateType.Min, 3, true)]
    public void A_mission_is_reached_by_its_sum_its_highest_or_its_lowest(StatisticUpdateType counting, long progress, bool reached)
    {
        // How progress is counted stands in the row of the statistic that the step names as its
        // goal, so the two tables must agree on the type.
        Fill(new TableStatistic(), [new() { Type = StatisticType.Login, UpdateType = counting }]);
        Fill(new TableMissionStep(), [new() { Id = "m", Step = 1, Goal = StatisticType.Login, GoalCount = 3 }]);
        var expected = reached ? MissionStateType.Completeable : MissionStateType.InProgress;
        Assert.Equal(expected, new UserMission { Case = "m", Progress = progress, UpdateTime = Noon }.GetState());
        // Without an UpdateTime nothing has been counted yet. For Min this matters, since the
        // untouched 0 would otherwise lie below the goal of 3.
        Assert.Equal(MissionStateType.InProgress, new UserMission { Case = "m" }.GetState());
        // Step counts the steps already done. "m" has one step, so at 1 none is left.
        Assert.Equal(MissionStateType.Completed, new UserMission { Case = "m", Step = 1 }.GetState());
        Assert.Equal(MissionStateType.InProgress, new UserMission { Case = "unknown" }.GetState());
    }

    [Fact]
    public void A_run_keeps_its_bounds_and_knows_whether_its_stage_is_begun()
    {
        var run = new InGameInfo { MaxHP = 50, CurHP = 40, IngameBadge = 5 };
        // 40 and 20 would be 60, held at the MaxHP of 50. 5 less 9 would be -4, held at 0.
        run.AddHp(20);
        run.AddIngameBadge(-9);
        Assert.Equal((50, 0), (run.CurHP, run.IngameBadge));
        Assert.False(run.IsStageBegun);
        // Any one of these marks is enough by itself. The button index 0 is a real choice, so an
        // unset index has to be another value, as the fresh run above shows.
        InGameInfo[] begun =
        [
            new() { selectEventButtonIndex = 0 },
            new() { UseRestingPlace = true },
            new() { ShowAd = true },
            new() { FoodGachaCount = 1 },
            new() { FoodGachaId = "soup" },
            new() { RestAreaRemoveCookCount = 1 },
        ];
        Assert.All(begun, one => Assert.True(one.IsStageBegun));
    }

    /// <summary>
    /// One guest provider decides, whatever stands beside it. An account without providers is no
    /// guest.
    /// </summary>
    [Theory]
    [InlineData(true, "guest"), InlineData(true, "guest", "firebase"), InlineData(false, "firebase"), InlineData(false)]
    public void A_guest_stays_one_with_other_ways_in(bool isGuest, params string[] ways)
    {
        var account = new AccountInfo { Providers = [.. ways.Select(way => new ProviderInfo { ProviderId = way })] };
        Assert.Equal(isGuest, account.IsGuest());
    }

    [Fact]
    public void Attendance_and_pass_count_whole_days()
    {
        // At this midnight the day, the month and the year all turn. A comparison of bare day
        // numbers would take the 1st for earlier than the 31st.
        var newYear = new DateTime(2027, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        Fill(new TableAttendance(), [new() { Id = 1, Start = newYear.AddDays(-3), End = newYear.AddDays(4) }]);
        var sheet = new UserAttendance { AttendanceId = 1, Progress = 3, AttendanceDate = newYear.AddSeconds(-1) };
        // The sheet began on the 29th and three days are taken, so the 1st is its fourth day. A
        // second earlier nothing is possible.
        Assert.Equal((0, 4), (sheet.GetPossibleADDay(newYear.AddSeconds(-1)), sheet.GetPossibleADDay(newYear)));
        Assert.False(sheet.IsNewDay(newYear.AddSeconds(-1)));
        Assert.True(sheet.IsNewDay(newYear));
        // The sheet ends at this moment, so no new day begins on it any more.
        Assert.False(sheet.IsNewDay(newYear.AddDays(4)));
        // the last month's sheet
        Assert.True(new UserAttendance { AttendanceId = 2, AttendanceDate = newYear }.IsNewDay(newYear));

        Fill(new TableBattlePassSetting(), [new() { Id = 1, DailyLimit = 60 }]);
        var pass = new UserBattlePass { BattlePassId = 1, DailyAddExp = 50, DailyResetDate = newYear.AddHours(-2) };
        // 50 and 20 make 70, more than the 60 of the day. At midnight the same 20 fit, although
        // nobody has reset the pass yet: the question itself notices the new day.
        Assert.False(pass.HasRoomToday(20, newYear.AddSeconds(-1)));
        Assert.True(pass.HasRoomToday(20, newYear));
        Assert.False(pass.RefreshDailyLimit(newYear.AddSeconds(-1)));
        Assert.True(pass.RefreshDailyLimit(newYear));   // the 1st after the 31st
        Assert.Equal((0, newYear), (pass.DailyAddExp, pass.DailyResetDate));
    }

    /// <summary>
    /// At level 2 the free reward of level 2 is still open. At level 3 the free list lacks 3 just
    /// the same, but a reward waits there only for the paid pass.
    /// </summary>
    [Theory]
    [InlineData(1, false, false), InlineData(2, false, true), InlineData(3, false, false), InlineData(3, true, true)]
    public void The_pass_shows_what_can_be_taken(int level, bool isPaid, bool reward)
    {
        Fill(new TableBattlePassSetting(), [new() { Id = 1, BattlePassRewardId = 9 }]);
        // The pass finds its rewards over two tables: BattlePassId 1 leads to the group 9, and the
        // group to these four levels.
        Fill(new TableBattlePassReward(),
        [
            .. Enumerable.Range(1, 4).Select(n => new BattlePassRewardData { PassGroupId = 9, Level = n, Exp = 10 }),
        ]);
        var pass = new UserBattlePass
        {
            BattlePassId = 1,
            Level = level,
            IsPaid = isPaid,
            Exp = 10,
            FreeRewardedList = level == 2 ? [1] : [1, 2],
            PaidRewardedList = [1, 2],
        };
        Assert.Equal(reward, pass.HasReward());
        if (level < 3) return;
        pass.PaidRewardedList.Add(3);   // from here on the last level repeats
        Assert.True(pass.HasReward());
        // The repeated reward costs the 10 Exp of its row, so 9 are not enough.
        pass.Exp = 9;
        Assert.False(pass.HasReward());
    }
}

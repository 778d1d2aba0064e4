/*
 * Checks the arithmetic behind a player's amounts: healing, conditions, badges, prices, video
 * pauses, pass boosts, league stars and race rewards. Tests that need table rows put them in place
 * first, then build a player, a run or a race by hand and call the rule on it. The rules are not
 * given the tables as arguments but find them in the shared registry, so the rows must be there
 * before the call. Cases lie on both sides of a border, so that a rule off by one fails.
 */
using static Vantor.Model.EquipmentBasicStatusType;

namespace Vantor.Model.Tests.PlayerData;

/// <summary>Small numbers that a player counts on, each with the neighbour that it must not be taken for.</summary>
[Collection("Tables")]
public sealed class AmountRuleTests : SmallTables
{
    [Theory]
    [InlineData(30, -1, "", 32)]        // 29, as the rest place says, and 3 for a luck of 13
    [InlineData(60, 50, "", 50)]
    [InlineData(60, 50, "tea", 54)]     // a snack comes on top of the limit
    [InlineData(60, 50, "smoke", 31)]    // 19 less
    public void A_rest_heals_its_share_and_some_luck(int share, int limit, string snack, int heal)
    {
        Fill(new TableInstanceBuff(),
        [
            Snack("tea", InstanceBuffType.INSTANCE_BUFF_SHELTER_HEAL_INCREASE, "4"),
            Snack("smoke", InstanceBuffType.SEASON_INSTANCE_BUFF_SHELTER_HEAL_DECREASE_MAXHP, "-20"),
        ]);
        var player = new UserInfo
        {
            CurrentCharacterId = 1,
            CharacterList = [new() { Id = 1, Level = 10 }],
            CharacterSkinList = [new() { SkinId = "fine" }],
        };
        // An empty snack id matches no row and so stands for a run without a snack.
        var run = new InGameInfo
        {
            MaxHP = 100,
            ChapterOptionInfo = { [ChapterOptionInfoType.RestAreaHeal] = share },
            UserInstanceBuffList = [new() { InstanceBuffId = snack }],
        };
        // A limit of -1 leaves the option out altogether, which tests a rest place without a
        // limit; 0 would be a real limit.
        if (limit >= 0) run.ChapterOptionInfo[ChapterOptionInfoType.LimitRecoveryHpValue] = limit;
        // Luck is compared along with the heal, so a failure shows whether the stat or the healing
        // went wrong.
        Assert.Equal((13, heal), (run.GetStatValue(player, Luck), run.GetRestHeal(player)));
    }

    /// <summary>
    /// A plus means at least, a minus at most, and a bare number exactly. With 15 of 50 HP the
    /// share is 30%, so +30% holds and +31% does not, while -15 holds and -14 does not. Two strikes
    /// meet 2 but not 1.
    /// </summary>
    [Theory]
    [InlineData(EventConditionType.CurrentHp, "+30%", "", true)]
    [InlineData(EventConditionType.CurrentHp, "+31%", "", false)]
    [InlineData(EventConditionType.CurrentHp, "-15", "", true)]
    [InlineData(EventConditionType.CurrentHp, "-14", "", false)]
    [InlineData(EventConditionType.Card, "strike", "2", true)]
    [InlineData(EventConditionType.Card, "strike", "1", false)]
    [InlineData(EventConditionType.Snack, "tea", "+1", true)]
    [InlineData(EventConditionType.Snack, "tea", "0", false)]
    [InlineData(EventConditionType.Stat, "공격력", "+40", true)]
    [InlineData(EventConditionType.Stat, "공격력", "+41", false)]
    [InlineData(EventConditionType.Stat, "운", "-9", false)]
    public void A_story_opens_a_choice(EventConditionType kind, string first, string bound, bool isOpen)
    {
        var run = new InGameInfo
        {
            CurHP = 15,
            MaxHP = 50,
            UserDeckList = [new() { SkillId = "strike" }, new() { SkillId = "strike" }],
            UserInstanceBuffList = [new() { InstanceBuffId = "tea" }],
        };
        var player = new UserInfo { CurrentCharacterId = 1, CharacterList = [new() { Id = 1, Level = 10 }] };
        Assert.Equal(isOpen, run.Meets(player, new(kind, [first, bound])));
    }

    /// <summary>
    /// A percent sign takes a share of the 250: 30% is 75, and 5% is 12.5, which comes down to 12.
    /// The sign is dropped, so -5 gives 5, and an empty option gives 0.
    /// </summary>
    [Theory]
    [InlineData("30", 30), InlineData("30%", 75), InlineData("+5%", 12), InlineData("-5", 5), InlineData("", 0)]
    public void A_choice_gives_a_number_or_a_share(string option, long amount) =>
        Assert.Equal(amount, RunChoices.GetAmount(option, 250));

    [Fact]
    public void Luck_and_a_snack_bring_more_badges()
    {
        Fill(new TableInstanceBuff(), [Snack("purse", InstanceBuffType.INSTANCE_BUFF_ADD_BADGE, "7")]);
        // The Attack row has another Value1, so a rule that reads the wrong stat gives a different
        // bonus.
        Fill(new TableStatBalance(), [new() { StatType = Attack, Value1 = 1 }, new() { StatType = Luck, Value1 = 2 }]);
        var player = new UserInfo { CurrentCharacterId = 1, CharacterList = [new() { Id = 1, Level = 10 }] };
        var run = new InGameInfo();
        // The expected bonus comes from the shared formula, with a luck of 10 and the Value1 of
        // the Luck row.
        int luck = BattleAmounts.StatBonus(10, 2);
        Assert.Equal(luck, run.GetMoreBadges(player));
        run.UserInstanceBuffList.Add(new() { InstanceBuffId = "purse" });
        // The snack's 7 is added to the bonus of luck. The first half of the pair makes sure that
        // this bonus is not 0, which would leave luck untested.
        Assert.Equal((true, luck + 7), (luck > 0, run.GetMoreBadges(player)));
    }

    [Fact]
    public void Health_adds_to_a_heros_HP()
    {
        Fill(new TableStatBalance(), [new() { StatType = Attack, Value1 = 1 }, new() { StatType = Health, Value1 = 5 }]);
        // A health of 22 against a Value1 of 5 adds 4 to the 50 of the level; the Attack row must
        // not be used instead.
        Assert.Equal(54, new CharacterLevelSettingData { Hp = 50 }.GetFullHp(22));
    }

    [Theory]
    [InlineData("", 40), InlineData("coupon", 30)]
    public void The_food_truck_gives_a_discount(string snack, int price)
    {
        // The value is a percentage: 25% of 40 is 10, which leaves a price of 30.
        Fill(new TableInstanceBuff(), [Snack("coupon", InstanceBuffType.INSTANCE_BUFF_SALE_FOOD_TRUCK, "25")]);
        var run = new InGameInfo
        {
            ChapterOptionInfo = { [ChapterOptionInfoType.StartBadge] = 40 },
            UserInstanceBuffList = [new() { InstanceBuffId = snack }],
        };
        Assert.Equal(price, run.GetBadgePrice(ChapterOptionInfoType.StartBadge));
    }

    [Theory]
    [InlineData("", 1, 59, false), InlineData("", 1, 60, true), InlineData("", 2, 60, false)]
    [InlineData("monthly", 2, 60, true), InlineData("monthly", 3, 60, false), InlineData("weekly", 2, 60, false)]
    public void A_video_comes_again_after_its_pause_and_once_more_for_subscribers(string package, int watched, int seconds, bool ready)
    {
        // The player's package id is compared with Group, not with Id. Only the monthly group
        // names the ad gold, so it alone grants a third view, while weekly leaves the limit at
        // two.
        Sheet(new TableMonthlyPackageShopData(), "Shop_MonthlyPackage",
        [
            new() { Id = "soup", Group = "monthly", AdId = "gold" },
            new() { Id = "bread", Group = "weekly", AdId = "-1" },
        ]);
        var player = new UserInfo { UserMonthlyInfo = [new() { Id = package }] };
        var ad = new AdData { Id = "gold", AdvertisePickCount = 2, Delay = 60 };
        var views = new UserAdInfo { Count = watched, RewardDate = Noon };
        var now = Noon.AddSeconds(seconds);
        // The two methods must agree: no next time is given exactly when a view is ready now. With
        // one view used, 59 seconds are too few for the pause and 60 are enough.
        Assert.Equal((ready, ready), (player.IsViewReady(ad, views, now), player.GetNextDailyView(ad, views, now) == null));
        // Once the day's views are used up, the pause no longer matters and the next view comes at
        // midnight.
        if (watched >= player.GetDailyViews(ad)) Assert.Equal(Noon.Date.AddDays(1), player.GetNextDailyView(ad, views, now));
        ad.AdvertisePickCount = -1;   // as often as one likes
        // Without a limit the pause alone decides, however many were watched.
        Assert.Equal(seconds >= 60, player.GetNextDailyView(ad, views, now) == null);
    }

    [Theory]
    [InlineData(0, 1, 4), InlineData(1, 2, 5), InlineData(2, 1, 4)]   // the third day has no row
    public void Whoever_buys_the_pass_late_begins_at_the_level_of_the_day(int days, int level, int exp)
    {
        // The pass starts at noon but the days are counted by date: midnight before that noon is
        // already day 1, and the next midnight, twelve hours after the start, is day 2.
        Fill(new TableBattlePassSetting(), [new() { Id = 1, BattlePassRewardId = 9, PassStartTime = Noon }]);
        Fill(new TableBattlePassReward(),
        [
            .. Enumerable.Range(1, 4).Select(n => new BattlePassRewardData { PassGroupId = 9, Level = n, Exp = 10 }),
        ]);
        Fill(new TableBattlePassBoostSetting(), [new() { day = 1, value = 0 }, new() { day = 2, value = 15 }]);
        // On day 2 the boost is worth 15: level 1 takes 10 and 5 remain, so level 2 with 5. The 4
        // already earned is not added, which would give 9. A value of 0 or a day without a row
        // leaves level and experience as they were.
        Assert.Equal((level, exp), new UserBattlePass { BattlePassId = 1, Level = 1, Exp = 4 }.GetBoost(Noon.Date.AddDays(days)));

        // Who is farther stays there.
        Assert.Equal((2, 8), new UserBattlePass { BattlePassId = 1, Level = 2, Exp = 8 }.GetBoost(Noon.Date.AddDays(days)));
    }

    [Theory]
    [InlineData(1, 1, 1, 1, 2), InlineData(1, 2, 1, 2, 0), InlineData(2, 2, 1, 2, 3)]     // the highest grade holds what it shows
    [InlineData(2, 1, -1, 2, 0), InlineData(2, 0, -1, 1, 2), InlineData(1, 0, -1, 1, 0)]
    public void A_full_grade_leads_on_and_an_empty_one_back(int grade, int stars, int by, int newGrade, int newStars)
    {
        // Both grades are full at 3 stars. From grade 1 with 2 stars, one more leads to grade 2
        // with 0; from there, one less leads back to grade 1 with 2, not 3. Grade 1 with 0 is the
        // floor.
        Fill(new TableCommonRiftInfo(), [new() { Grade = 1, NextPoint = 3 }, new() { Grade = 2, NextPoint = 3 }]);
        var season = new UserSeasonInfo { Grade = grade, Point = stars };
        int moved = season.MoveStar(by);
        // MoveStar reports the stars really moved: 0 when grade and stars stay the same, as at the
        // floor, otherwise the number asked for.
        Assert.Equal((newGrade, newStars, (grade, stars) == (newGrade, newStars) ? 0 : by), (season.Grade, season.Point, moved));
    }

    [Theory]
    [InlineData(false, 5, 2, 0), InlineData(false, 3, 3, -1), InlineData(true, 5, 2, 1), InlineData(true, 3, 3, 0)]
    public void The_better_half_wins_stars_and_the_worse_half_loses_them(bool won, int stage, int place, int stars)
    {
        // The player is not among Players but is counted as the fourth racer. At stage 5 only the
        // racer of stage 6 is ahead, so place 2; at stage 3 two are ahead, so place 3. Winning
        // adds a star in the better half and costs none in the worse; losing costs none in the
        // better half and one in the worse.
        var race = new MultiplayGameInfo
        {
            UserId = 9,
            Players = [Racer(lastStage: 2), Racer(lastStage: 4), Racer(lastStage: 6)],
            InGameInfo = new()
            {
                ClearType = won ? Define.ChapterClearType.CHAPTER_CLEAR : Define.ChapterClearType.GAME_OVER,
                ChapterInfo = new() { CurrentStageID = stage },
                StageClearSecs = { [1] = 5 },
            },
        };
        var result = race.GetResult();
        Assert.Equal((place, 4, stars), (result.Place, result.Racers, result.Stars));
    }

    [Theory]
    [InlineData(true, 10, 1, 36, 100)]
    [InlineData(true, 10, 3, 28, 100)]
    [InlineData(false, 3, 3, 2, 30)]
    [InlineData(false, 2, 3, 0, 20)]
    [InlineData(false, 10, 3, 2, 90)]
    public void A_race_pays_by_place_and_way(bool won, int passed, int place, int points, int experience)
    {
        // The grade's experience is paid by the share of stages passed: 3 of 10 give 30. A lost
        // race stays below the full amount, so even with ten passed it pays 90.
        Fill(new TableCommonRiftInfo(), [new() { Grade = 1, Exp = "100" }]);
        // The share of stages, in percent, that a lost race needs for league points: 3 of 10 reach
        // it and earn 2, while 2 of 10 earn none. Experience is paid below it as well.
        Table.Get<TableGlobalData>().Add([new() { Id = (int)Global_Data.GAMEOVER_REWARD_STANDARD, Value = 30 }]);
        // Others who reached stage 12 are ahead of the player at 11, those at 1 are behind. As
        // place - 1 of them get 12, the player ends at the place of the case.
        var race = new MultiplayGameInfo
        {
            UserId = 9,
            Players = [.. Enumerable.Range(1, 8).Select(n => Racer(lastStage: n < place ? 12 : 1))],
            InGameInfo = new()
            {
                SeasonGrade = 1,
                ClearType = won ? Define.ChapterClearType.CHAPTER_CLEAR : Define.ChapterClearType.GAME_OVER,
                ChapterInfo = new()
                {
                    CurrentStageID = 11,
                    StageList = [.. Enumerable.Range(1, 10).Select(id => new UserStage { Id = id })],
                },
                StageClearSecs = Enumerable.Range(1, passed).ToDictionary(stage => stage, stage => 100),
            },
        };
        var result = race.GetResult();
        Assert.Equal((place, points, experience), (result.Place, result.LeaguePoints, result.Experience));
    }

    /// <summary>One who left a stage each second.</summary>
    private static MultiplayUser Racer(int lastStage) => new()
    {
        PlayHistories = [.. Enumerable.Range(1, lastStage).Select(n => new PlayHistory { Stage = n, ElapsedTime = n })],
    };

    /// <summary>
    /// The row holds its type as a number and its value as text, so a sign as in -20 is left for
    /// the rule to read.
    /// </summary>
    private static InstanceBuffData Snack(string id, InstanceBuffType type, string value) => new()
    {
        Id = id,
        InstanceBuffType = (int)type,
        Value = value,
    };
}

/*
 * Checks how the text cells of the master data are read: single terms, card expressions, monster
 * behaviours, items, chapter settings, buttons and small conditions. DslUtil.Parse splits one
 * term, and the richer readers turn game words into enum values with their parameters. The Read
 * methods tested with broken cells throw a DslException whose Reason names the fault, while the
 * Parse methods tested that way give null, an empty list or SaleCondition.Never. Show writes terms
 * back as text so that whole results can be compared.
 */
using static Vantor.Model.Define;

namespace Vantor.Model.Tests.MasterData;

public class CellTests
{
    /// <summary>
    /// Blanks go even from inside a name, and an empty argument between commas keeps its place.
    /// Brackets do not nest: of A(B(1),2) only B is left as an argument. Joining hides whether 소멸()
    /// has no argument or one empty one.
    /// </summary>
    [Theory]
    [InlineData("일반공격(6)", "일반공격", "6")]
    [InlineData(" 일반 공격 (\t6 ) ", "일반공격", "6")]
    [InlineData("소멸()", "소멸", "")]
    [InlineData("A(1,,2)", "A", "1||2")]
    [InlineData("A(B(1),2)", "A", "B")]
    [InlineData("(3)", "3", "")]
    [InlineData(" () ", null, "")]
    public void Terms(string text, string? name, string arguments)
    {
        var term = DslUtil.Parse(text);
        Assert.Equal((name, arguments), (term.Name, string.Join('|', term.Arguments)));
    }

    /// <summary>
    /// The output order is effects, conditions, targets, options, whatever the order in the cell,
    /// and a missing part stays empty. A single &amp; separates effects; &amp;&amp; joins effects
    /// inside one branch of ?, which stay unread text in the parameters, parted by a semicolon.
    /// </summary>
    [Theory]
    [InlineData(
        "조건:카드수(3)\n효과 : 연속 공격(4,2)&내버프(방어,5)\n대상:선택적군\n옵션:소멸",
        "NormalAttackCount(4,2) MyBuff(방어,5) | HandCardCount(3) | EnemySelect() | Vanish()")]
    [InlineData(
        "효과:타겟의도(공격)?일반공격(9)&&버프(약점,1)|일반공격(4)\n",
        "TargetIntention(공격,일반공격(9);버프(약점,1),일반공격(4)) |  |  | ")]
    public void A_card_expression(string cell, string expected)
    {
        var detail = DslUtil.ReadSkill(cell);
        var parts = new[] { Show(detail.Effects), Show(detail.Conditions), Show(detail.Targets), Show(detail.Options) };
        Assert.Equal(expected, string.Join(" | ", parts));
    }

    private static string Show<T>(IEnumerable<DslBase<T>> terms) where T : struct, Enum =>
        string.Join(' ', terms.Select(term => $"{term.Type}({string.Join(',', term.Parameters)})"));

    /// <summary>
    /// The enum's own name NormalAttack is refused as well: cells must use the game's word.
    /// </summary>
    [Theory]
    [InlineData("효과:일반공격(6)&", "empty term")]
    [InlineData("효과:NormalAttack(6)", "NormalAttack")]
    [InlineData("효과:일반공격(6):2", "second colon")]
    [InlineData("일반공격(6)", "no colon")]
    [InlineData("효괴:일반공격(6)", "효괴")]
    [InlineData("효과:", "empty term")]
    [InlineData("   ", "empty")]
    public void A_broken_card_expression_names_the_fault(string cell, string piece) =>
        Assert.Contains(piece, Assert.Throws<DslUtil.DslException>(() => DslUtil.ReadSkill(cell)).Reason);

    [Fact]
    public void Monster_behaviours()
    {
        // Each line is one behaviour and blank lines are skipped. The value after = becomes a
        // parameter, so 이전턴()=3 reads as PreviousTurn(3), and of two 의도 the last one wins.
        var list = DslUtil.ParseYamlEnemyBehaviour("""
            조건:턴(2) ; 효과:일반공격(5)&버프(약점,1) ; 대상:플레이어;의도:공격
            조건:이전턴()=3;의도:방어;의도:버프&디버프

            """)!;
        Assert.Equal(["Turn(2) / NormalAttack(5) Buff(약점,1) / Player() / 공격", "PreviousTurn(3) /  /  / 버프&디버프"],
            list.Select(one => string.Join(" / ", Show(one.Conditions), Show(one.Effects), Show(one.Targets), one.Intention)));
        // An empty intention spoils the whole result, although the condition before it is good.
        Assert.Null(DslUtil.ParseYamlEnemyBehaviour("조건:턴(1)\n의도:"));
    }

    [Fact]
    public void Items()
    {
        var items = DslUtil.ParseItemForm("타입:골드,아이디:0,수량:500;타입:장비, 아이디:sword_1, 수량:1, 강화:3\n");
        // An item without 강화 gets 0.
        Assert.Equal([(ITEM_TYPE.ITEM_TYPE_GOLD, "0", 500L, 0), (ITEM_TYPE.ITEM_TYPE_EQUIPMENT, "sword_1", 1, 3)],
            items.Select(item => (item.itemType, item.itemId, item.itemValue, item.ReinforceValue)));
        Assert.Empty(DslUtil.ParseItemForm("-1"));
        Assert.Empty(DslUtil.ParseViewForm("-1"));

        var view = Assert.Single(DslUtil.ParseViewForm("타입:골드,아이디:0,최소:100,최대:300"));
        Assert.Equal((100, 300), (view.itemMin, view.itemMax));
        var chapter = Assert.Single(DslUtil.ParseChapterForm("챕터아이디:3,레벨제한:1,확률:100"));
        Assert.Equal((3, 1, 100), (chapter.chapterID, chapter.limitLevel, chapter.prob));
    }

    /// <summary>
    /// One fault discards the whole cell: in the last case a trailing semicolon loses the good item
    /// before it too.
    /// </summary>
    [Theory]
    [InlineData("타입:골드,아이디:0")]
    [InlineData("타입:골드,아이디:0,수량:많이")]
    [InlineData("타입:금,아이디:0,수량:1")]
    [InlineData("타입:골드,아이디:0,수량:1;")]
    public void A_broken_item_gives_none(string cell) => Assert.Empty(DslUtil.ParseItemForm(cell));

    [Fact]
    public void Chapter_cells()
    {
        var rewards = DslUtil.ReadStageRewardInfo("""
            일반전투: 뱃지(20);카드(1)
            카드구매: 카드(2)
            시작지점: 버프(3);광고(ad_start)
            쉼터: 광고(ad_rest)

            """);
        Assert.Equal((20, 1), (rewards.Normal!.Badge, rewards.Normal.Card));
        Assert.Equal((2, 3), (rewards.Card, rewards.StartPointBuff));
        Assert.Equal(("ad_start", "ad_rest"), (rewards.StartPointAd, rewards.RestAreaAd));
        Assert.Equal(12, DslUtil.ReadStageSettingOptions("노말상수 : 12\n")!.NormalProbInitNumber);
        Assert.Equal(30, DslUtil.ParseYamlChapterOptionInfo("쉼터회복수치:30\n공격력권장:0\n")[ChapterOptionInfoType.RestAreaHeal]);

        var open = DslUtil.ReadOpenCondition("""
            유저레벨:5
            아이템보유:타입:골드,아이디:0,수량:1
            아이템보유:타입:캐시,아이디:0,수량:2
            시작:2026-01-01T09:30:00
            챕터클리어:2
            """);
        // Only the first colon ends the key, so times and item lists may hold more of them. The
        // two 아이템보유 lines are gathered in NeedItems, in a form that ParseItemForm can read back.
        Assert.Equal((5, new DateTime(2026, 1, 1, 9, 30, 0), "2"), (open.UserLevel, open.Start, open.NeedClearChapters));
        Assert.Equal([1L, 2L], DslUtil.ParseItemForm(open.NeedItems).Select(item => item.itemValue));
    }

    [Fact]
    public void Buttons_and_small_cells()
    {
        var button = DslUtil.ReadButtonEventSetting("스트링키: 이벤트_우물_1\n액션: 체력소모(10%)&뱃지획득(30)\n조건: 현재체력(+50%)");
        Assert.Equal([StageEventType.DecreaseHp, StageEventType.GainBadge], button.Actions.Select(action => action.Type));
        Assert.Equal(("이벤트_우물_1", "+50%"), (button.Stringkey, button.EventConditions[0].Options[0]));
        Assert.Null(DslUtil.ParseButtonEventSetting(""));

        var step = DslUtil.ReadTranscendenceValue("카드:card_12\n스탯:공격력(5)");
        Assert.Equal(("card_12", new StatAddElement(EquipmentBasicStatusType.Attack, 5)), (step.SkillCard, step.Stat));
        Assert.Equal(new SaleCondition(ShopCondition.UserLv, 10), DslUtil.ReadSaleCondition("유저레벨:10"));
        Assert.Null(DslUtil.ReadSaleCondition("-1"));
        // A misspelt condition gives Never and not null, which is what "-1" gives for a cell
        // without a condition.
        Assert.Equal(SaleCondition.Never, DslUtil.ParseSaleCondition("유저레밸:8"));
        Assert.Equal("card_3", DslUtil.ReadMissionIdentity("카드:card_3")["카드"]);
    }

    /// <summary>
    /// Method groups fit Func&lt;string, object?&gt; only if they return a reference type; a reader
    /// returning a struct would need a lambda. A repeated chapter option is a fault, unlike the
    /// repeated 의도 of a monster.
    /// </summary>
    public static readonly TheoryData<Func<string, object?>, string, string> Broken = new()
    {
        { DslUtil.ReadStageRewardInfo, "카드구매: 뱃지(1)", "카드구매, 뱃지" },
        { DslUtil.ReadStageRewardInfo, "일반전투: 뱃지", "argument" },
        { DslUtil.ReadStageRewardInfo, "일반전투:뱃지(1)", "key: value" },
        { DslUtil.ReadChapterOptionInfo, "쉼터회복:30", "쉼터회복" },
        { DslUtil.ReadChapterOptionInfo, "쉼터회복수치:30\n쉼터회복수치:40", "twice" },
        { DslUtil.ReadOpenCondition, "시작:soon", "soon" },
        { DslUtil.ReadOpenCondition, "챕터클리어:first", "first" },
        { DslUtil.ReadOpenCondition, "아이템보유:골드", "타입" },
        { DslUtil.ReadButtonEventSetting, "액션: 춤추기(1)", "춤추기" },
        { DslUtil.ReadTranscendenceValue, "스탯:힘(5)", "힘" },
        { DslUtil.ReadSaleCondition, "레벨:5", "레벨" },
        { DslUtil.ReadUnlockLevels, "1,2", "length" },
    };

    /// <summary>
    /// Delegates cannot be serialized for test discovery, so the cases are listed only when the
    /// test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Broken), DisableDiscoveryEnumeration = true)]
    public void A_broken_cell_names_the_fault(Func<string, object?> read, string cell, string piece) =>
        Assert.Contains(piece, Assert.Throws<DslUtil.DslException>(() => read(cell)).Reason);
}

/*
 * Checks the rules of a card battle: the size of a hit, shields and HP costs, whether a card may
 * be played, where it goes afterwards and which effect words are valid. Cases are written in the
 * game's own words, which DslUtil turns into effects and Read into a combatant with buffs and
 * snacks. For a card's hit, CardAttacks.Of first gets damage and hit count from Facts, then
 * BattleHits.Card applies the buffs of both sides. Cases share the static Numbers, Ground and
 * Facts, so a value changed there can move results in several tests.
 */
namespace Vantor.Model.Tests;

/// <summary>The numbers of a battle, as players read them on cards and over monsters.</summary>
public class BattleRuleTests
{
    /// <summary>
    /// Whole percentages and divisors: Weak = 50 turns a hit of 11 into 16, and AttackDivisor = 5
    /// makes an Attack of 25 worth 5. Snack ids must differ, or ToDictionary throws and no test of
    /// the class can run.
    /// </summary>
    private static readonly BattleNumbers Numbers = new()
    {
        Weak = 50, Exhaust = 25, Corrosion = 40, AttackDivisor = 5, SmallAttackDivisor = 10, DefenceDivisor = 5,
        Species = new HashSet<string> { "불꽃", "얼음" },
        Snacks = new[]
        {
            Snack("first1", InstanceBuffType.INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK, "4"),
            Snack("milder1", InstanceBuffType.INSTANCE_BUFF_ENEMY_ATTACK_DECREASE, "20"),
            Snack("harder1", InstanceBuffType.INSTANCE_BUFF_NORMAL_ATTACK_INCREASE, "3"),
            Snack("elite1", InstanceBuffType.INSTANCE_BUFF_ELITE_ATTACK_INCREASE_RATE, "50"),
            Snack("elite2", InstanceBuffType.INSTANCE_BUFF_ELITE_ATTACK_DECREASE, "2"),
            Snack("boss1", InstanceBuffType.INSTANCE_BUFF_BOSS_ATTACK_DECREASE_RATE, "40"),
            Snack("cheap1", InstanceBuffType.INSTANCE_BUFF_REDUCE_HP_CONSUME, "2"),
            Snack("trade1", InstanceBuffType.INSTANCE_BUFF_USE_ABNORMAL_CARD_5GOLD, "5"),
            Snack("twice1", InstanceBuffType.INSTANCE_BUFF_FIRST_USE_CARD_TWICE_VANISH, ""),
            Snack("thick1", InstanceBuffType.INSTANCE_BUFF_DEFENCE_CARD_DEFENCE_INCREASE, "2"),
        }.ToDictionary(row => row.Id),
    };

    private static readonly BattleGround Ground = new(StageType.EnemyNormal);
    /// <summary>
    /// 추진력 hits for 9 + 5 = 14 from the HP lost, 동귀어진(30%) for 15 + 5 = 20 from the fighter's own
    /// 50 HP.
    /// </summary>
    private static readonly AttackFacts Facts = new()
    {
        Attack = 25, DeckSize = 12, AttackCardsInDeck = 4, HandSize = 3, EnergySpent = 2, Badges = 40, OwnHp = 50, OwnShield = 12,
        HpLostInBattle = 9, DefenceCardsPlayed = 2, Defence = 0,
    };

    private static InstanceBuffData Snack(string id, InstanceBuffType type, string value) => new()
    {
        Id = id,
        InstanceBuffType = (int)type,
        Value = value,
    };

    /// <summary>
    /// Written as "약점 2, 웅크리기 10 1; milder1 0": buffs with count and extra, then snacks with their use counter.
    /// </summary>
    private static Combatant Read(string text, string species = "")
    {
        // Without a semicolon there is one part and no snacks; in "; first1 0" the empty first
        // part gives no buffs.
        var parts = text.Split(';');
        // "웅크리기 10 1" becomes count 10 and extra "1". A null from FromDescription throws at Value,
        // so a mistyped buff cannot pass as no buff.
        var buffs = Words(parts[0]).Select(word => new BuffInfo
        {
            BuffId = TypesUtil.FromDescription<BuffId>(word[0])!.Value,
            TurnCount = int.Parse(word[1]),
            AdditionalValue = word.ElementAtOrDefault(2) ?? "",
        });
        var snacks = parts.Length < 2 ? [] : Words(parts[1]).Select(word => new UserInstanceBuffInfo
        {
            InstanceBuffId = word[0],
            Count = int.Parse(word[1]),
        });
        // Naming a buff twice throws here, but snacks stay a list and may repeat: two thick1 raise
        // a shield of 7 to 11.
        return new(buffs.ToDictionary(buff => buff.BuffId), [.. snacks], species);

        static IEnumerable<string[]> Words(string list) =>
            list.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(word => word.Trim().Split(' '));
    }

    /// <summary>
    /// Percentages are added up before they apply, and fractions are dropped: 11 with 약점 (+50) and
    /// 탈진 (-25) gains 25 %, 2.75 cut to 2, and 파워 2 then makes 15. 숏소드 20 with 약점 turns 10 into 17,
    /// not the 18 of one after the other. 검은날개 is a factor of its own: 10 x 1.5 x 2, then 파워 3, is
    /// 33. 웅크리기 10 1 lets a hit of 10 through but cuts 11 to 1.
    /// </summary>
    [Theory]
    [InlineData("일반공격(6)", "", "", 11, 1)]
    [InlineData("일반공격(6)", "", "약점 2", 16, 1)]
    [InlineData("일반공격(6)", "파워 2", "약점 2", 18, 1)]
    [InlineData("일반공격(6)", "파워 2, 탈진 1", "약점 2", 15, 1)]
    [InlineData("연속공격(4,3)", "", "", 6, 3)]
    [InlineData("일반공격(5)", "검은날개 1, 파워 3", "약점 1", 33, 1)]     // the factor counts before strength is added
    [InlineData("일반공격(5)", "검은날개 1", "상자화 1", 10, 1)]
    [InlineData("일반공격(2)", "추가탈진 1", "", 6, 1)]                     // -20 % of 7 takes off 1
    [InlineData("일반공격(6)", "", "웅크리기 10 1", 1, 1)]
    [InlineData("일반공격(5)", "", "웅크리기 10 1", 10, 1)]
    [InlineData("일반공격(5)", "숏소드 20", "부식 1", 12, 1)]
    [InlineData("일반공격(5)", "숏소드 20", "탈진 1", 12, 1)]
    [InlineData("일반공격(5)", "숏소드 20", "약점 1", 17, 1)]
    [InlineData("일반공격(5)", "숏소드 20", "독 1", 10, 1)]
    [InlineData("일반공격(5)", "요리홀짝공격력 10, 핏빛축복 20, 인삼 30, 공격력증가 40", "", 20, 1)]
    [InlineData("일반공격(5)", "처형인의도끼 50 0", "", 15, 1)]
    [InlineData("일반공격(5)", "처형인의도끼 50 1", "", 10, 1)]
    [InlineData("일반공격(5)", "기초체력강화 50", "", 10, 1)]               // helps plain attack cards only
    [InlineData("일반공격(5)", "집중 10", "약점 1", 16, 1)]
    [InlineData("일반공격(5)", "", "진짜화났어 1, 유연한장갑 10", 4, 1)]
    [InlineData("일반공격(5)", "; first1 0", "", 14, 1)]
    [InlineData("일반공격(5)", "; first1 1", "", 10, 1)]
    [InlineData("약자멸시(5,50%,40%)", "", "", 14, 1)]                       // the target is at half its HP
    [InlineData("약자멸시(5,49%,40%)", "", "", 10, 1)]
    [InlineData("에너지공격(3)", "", "", 8, 2)]
    [InlineData("혼신의타격(2)", "", "", 4, 4)]
    [InlineData("타격폭탄(2)", "", "", 4, 3)]
    [InlineData("10연격(1)", "", "", 3, 10)]
    [InlineData("다다익선", "", "", 17, 1)]
    [InlineData("추진력", "", "", 14, 1)]
    [InlineData("동귀어진(30%)", "", "", 20, 1)]
    [InlineData("쌍권총(4,39,9)", "", "", 17, 1)]
    [InlineData("쌍권총(4,40,9)", "", "", 12, 1)]
    [InlineData("test3(50)", "", "", 11, 1)]
    [InlineData("test5(4)", "", "", 13, 1)]
    public void A_cards_hit(string effect, string attacker, string target, int damage, int hits)
    {
        // Adds a share of Attack to the effect's number, before any buff. 연속공격, 혼신의타격, 타격폭탄 and
        // 10연격 add 25 / 10 = 2 to each hit, while 에너지공격 adds the full 5 to both of its hits. 혼신의타격
        // hits once for each of the 4 attack cards in the deck, 타격폭탄 for each of the 3 cards in
        // hand. A target at 50 meets the 50% of 약자멸시, which raises 10 to 14.
        var attack = CardAttacks.Of(DslUtil.ReadEffects(effect)[0], Facts, Numbers, targetHp: 50)!.Value;

        Assert.Equal(hits, attack.Hits);
        Assert.Equal(damage, BattleHits.Card(attack.Damage, default, Read(attacker), Read(target), Ground, Numbers));
    }

    /// <summary>A hit of 10 by a card with an attack and a stack of its own, of that kind.</summary>
    [Theory]
    [InlineData(3, 0, 0, "", 13)]
    [InlineData(0, 4, 0, "", 14)]
    [InlineData(3, 4, 1, "넓은검 20, 기초체력강화 30", 25)]
    [InlineData(0, 0, 2, "넓은검 20, 기초체력강화 30", 10)]
    public void What_a_card_brings_into_its_hit(int attack, int stack, int kind, string attacker, int damage) =>
        Assert.Equal(damage, BattleHits.Card(10, new(attack, stack, kind), Read(attacker), Read(""), Ground, Numbers));

    /// <summary>An announced hit counts what the monster's turn begins with.</summary>
    [Theory]
    [InlineData("독 2", 0, 0)]
    [InlineData("방어 12", 0, 0)]
    [InlineData("방어 12, 콘크리트 1", 12, 0)]
    [InlineData("방어 12, 다음턴방어 5", 5, 0)]
    [InlineData("다음턴방어 5", 5, 0)]
    [InlineData("방어 12, 콘크리트 1, 다음턴방어 5", 17, 0)]
    [InlineData("잔혹성 2, 파워 3", 0, 5)]
    [InlineData("잔혹성 2, 파워 -2", 0, 0)]
    [InlineData("잔혹성 2", 0, 2)]
    public void A_monster_when_its_turn_has_begun(string monster, int shield, int power)
    {
        // 방어 is dropped unless 콘크리트 keeps it, and 다음턴방어 comes on top: 12 + 5 = 17. 잔혹성 is added to
        // 파워, so 2 and -2 leave 0. Has is checked too, because a shield of 0 must be gone as a
        // buff, not stay with count 0.
        var then = BattleHits.AtItsTurn(Read(monster));
        Assert.Equal((shield, power, shield > 0), (then.Count(BuffId.Defence), then.Count(BuffId.Power), then.Has(BuffId.Defence)));
    }

    /// <summary>
    /// The order is the chapter's percentage, the percentages of buffs and snacks, strength, then
    /// the player's 약점 or 상자화, with fractions dropped on the way. Percentages of the same step add
    /// up: 10, 20 and 30 make 10 into 16, where one after the other would give 17. The last step
    /// does count strength: 10 + 30 % is 13, 파워 4 makes 17, and 상자화 leaves 8. 파워 -5 on a hit of 2
    /// stops at 0.
    /// </summary>
    [Theory]
    [InlineData(9, 50, "파워 3", "약점 1", 24)]      // 13, 16, 24
    [InlineData(12, 0, "", "상자화 1", 6)]
    [InlineData(10, 0, "화났어 1", "", 15)]
    [InlineData(10, 0, "탈진 1", "화났어 1", 7)]      // 10 - 2, then - 1
    [InlineData(10, 0, "", "; milder1 0, harder1 0", 11)]
    [InlineData(10, 0, "진짜화났어 1", "", 20)]
    [InlineData(10, 0, "핏빛축복 10, 요리홀짝공격력 20, 공격력증가 30", "", 16)]
    [InlineData(2, 0, "파워 -5", "", 0)]
    [InlineData(10, 0, "파워 4, 화났어 1", "", 19)]             // 15, then 4: percentages do not count strength
    [InlineData(20, 50, "파워 4, 탈진 1", "약점 1", 40)]         // 30, 23, 27, 40
    [InlineData(10, 0, "파워 4, 공격력증가 30", "상자화 1", 8)]   // 13, 17, then half of it
    [InlineData(10, 0, "파워 4, 추가탈진 1", "; milder1 0", 10)]  // both take off 20 % of 10, not one of what the other leaves
    public void A_monsters_hit(int damage, int chapterPercent, string monster, string player, int expected)
    {
        var ground = Ground with { MonsterAttackPercent = chapterPercent };
        Assert.Equal(expected, BattleHits.Monster(damage, Read(monster), Read(player), ground, Numbers));
    }

    /// <summary>
    /// The player holds all four snacks, but only those for the stage count. On an elite stage the
    /// flat -2 comes before the +50 %: 8, then 12; the other way round would give 13.
    /// </summary>
    [Theory]
    [InlineData(StageType.EnemyNormal, 13), InlineData(StageType.EnemyElite, 12), InlineData(StageType.EnemyBoss, 6)]
    public void A_snack_counts_where_it_says(StageType stage, int expected) =>
        Assert.Equal(expected, BattleHits.Monster(10, Read(""), Read("; harder1 0, elite1 0, elite2 0, boss1 0"), new(stage), Numbers));

    [Fact]
    public void Equipment_counts_against_what_it_names()
    {
        var ground = new BattleGround(StageType.EnemyElite, 0, new Dictionary<EquipmentOptionType, Dictionary<string, int>>
        {
            [EquipmentOptionType.EOT_ATTACK_INCREASE_SPECIES] = new() { ["불꽃"] = 10, ["얼음"] = 50 },
            [EquipmentOptionType.EOT_ATTACK_INCREASE_STAGE_TYPE] = new() { ["엘리트전투"] = 20, ["보스전투"] = 50 },
            [EquipmentOptionType.EOT_ATTACK_INCREASE_ENEMY_BUFF_TYPE] = new() { ["독"] = 30, ["약점"] = 90 },
            [EquipmentOptionType.EOT_ATTACK_DECREASE_SPECIES] = new() { ["불꽃"] = 40, ["얼음"] = 50 },
            [EquipmentOptionType.EOT_ATTACK_DECREASE_STAGE_TYPE] = new() { ["엘리트전투"] = 30, ["보스전투"] = 20 },
        });
        var monster = Read("독 1", "불꽃");

        // Species 불꽃, the elite stage and the buff 독 match, the other names do not. 10 + 20 + 30 =
        // 60 % makes 16; one after the other would give 17.
        Assert.Equal(16, BattleHits.Card(10, default, Read(""), monster, ground, Numbers));
        // 40 + 30 = 70 % comes off, leaving 3, not the 4 of two separate cuts.
        Assert.Equal(3, BattleHits.Monster(10, monster, Read(""), ground, Numbers));
    }

    /// <summary>
    /// A shield stops no more than the hit itself, 4 of its 5, and a negative hit counts as 0, so
    /// neither part falls below zero.
    /// </summary>
    [Theory]
    [InlineData(18, 5, 5, 13)]
    [InlineData(4, 5, 4, 0)]
    [InlineData(-3, 5, 0, 0)]
    public void A_shield_takes_what_it_can(int hit, int shield, int stopped, int lost) =>
        Assert.Equal((stopped, lost), BattleAmounts.Split(hit, shield));

    /// <summary>
    /// The base is 5 + 12 / 5 = 7. 부식 leaves 60 % of it, 4.2 cut to 4: what remains is rounded
    /// down, whereas 탈진 rounds the part it takes off a monster's hit. 가죽갑옷 does nothing for kind 0;
    /// the snack helps that kind, but not a null one.
    /// </summary>
    [Theory]
    [InlineData("", 0, 7)]
    [InlineData("부식 1", 0, 4)]
    [InlineData("가죽갑옷 3", BattleAmounts.DefenceCardKind, 10)]
    [InlineData("가죽갑옷 3", 0, 7)]
    [InlineData("; thick1 0", 0, 9)]
    [InlineData("; thick1 0, thick1 0", 0, 11)]
    [InlineData("; thick1 0", null, 7)]
    public void A_gained_shield(string who, int? cardKind, int expected) =>
        Assert.Equal(expected, BattleAmounts.ShieldGain(5 + BattleAmounts.StatBonus(12, 5), Read(who), cardKind, Numbers));

    /// <summary>
    /// Percentages are of the 80 passed in, and the result is at least 1: 1 % is 0.8 and still
    /// gives 1.
    /// </summary>
    [Theory]
    [InlineData("7", 7)]
    [InlineData("0", 1)]
    [InlineData("10%", 8)]
    [InlineData("최대체력1%", 1)]
    public void Amounts_of_hp(string text, int expected) => Assert.Equal(expected, BattleAmounts.Hp(text, 80));

    /// <summary>In a hand of this card, an attack and a soot, with 50 HP and 40 badges.</summary>
    [Theory]
    [InlineData("효과:일반공격(6)", "", null)]
    [InlineData("효과:일반공격(6)", "", "마나부족", 0)]
    [InlineData("효과:일반공격(6)", "", null, 1, 19)]
    [InlineData("효과:일반공격(6)", "", "사용불가", 1, 20)]
    [InlineData("효과:일반공격(6)", "기절 1", "사용불가")]
    [InlineData("효과:일반공격(6)", "마비침 1", "마비침")]
    [InlineData("효과:일반공격(6)", "수비불가 1", null)]
    [InlineData("효과:일반공격(6)", "수비불가 1", "수비불가", 1, 0, SkillType.Defense)]
    [InlineData("효과:일반공격(6)", "마비침 1", null, 1, 0, SkillType.Defense)]
    [InlineData("효과:일반공격(6)", "", null, 1, 0, SkillType.Defense)]
    [InlineData("효과:일반공격(6)", "주시 1", null)]
    [InlineData("효과:일반공격(6)", "주시 0", "주시")]
    [InlineData("효과:규칙준수(2)", "", null, 1, 1)]
    [InlineData("효과:규칙준수(2)", "", "규칙준수", 1, 2)]
    [InlineData("효과:체력소모(49)", "", null)]
    [InlineData("효과:체력소모(50)", "", "체력부족")]
    [InlineData("효과:체력소모(49%)", "", null)]                     // of all HP
    [InlineData("효과:체력소모(50%)", "", "체력부족")]
    [InlineData("효과:연속체력소모(12,5)", "", "체력부족")]
    [InlineData("효과:연속체력소모(11,5)", "; cheap1 0", null)]
    [InlineData("효과:뱃지소모(40)", "", null)]
    [InlineData("효과:뱃지소모(41)", "", "뱃지부족")]
    [InlineData("효과:뱃지소모(40)", "; trade1 0", null)]            // that snack is for harmful cards
    [InlineData("효과:카드선택버리기(2,2)", "", null)]
    [InlineData("효과:카드선택버리기(3,3)", "", "선택불가")]
    [InlineData("효과:에너지(1)\n조건:카드수(3)", "", null)]
    [InlineData("효과:에너지(1)\n조건:카드수(4)", "", "사용불가")]
    [InlineData("효과:에너지(1)\n조건:격돌", "", "사용불가")]
    public void Why_a_card_cannot_be_played(
        string expression,
        string hero,
        string? reason,
        int energy = 1,
        int played = 0,
        SkillType kind = SkillType.Attack)
    {
        // The card counts as part of its own hand for 카드수(3), but cannot be discarded by itself:
        // 카드선택버리기 has two others to pick from, so (2,2) passes and (3,3) does not.
        var card = new Card(new() { skillType = kind }, DslUtil.ReadSkill(expression));
        // At least 1 HP must remain, so 체력소모 passes with 49 and fails with 50, but badges may go
        // down to 0. cheap1 takes 2 off each payment: 연속체력소모(11,5) costs 9 x 5 = 45, while 2 off
        // the total would leave 53 and be refused. A turn allows 20 cards, so 19 played still
        // passes.
        var turn = new TurnFacts
        {
            Hand = [card, new Card(new(), null), new Card(new() { skillType = SkillType.Abnormal }, null)],
            Hero = Read(hero),
            Hp = 50,
            MaxHp = 100,
            Energy = energy,
            Badges = 40,
            CardsPlayed = played,
        };
        Assert.Equal(reason, CardPlay.WhyNot(card, 1, turn, null, isChosen: false, Numbers));
        // isChosen lifts only 선택불가; the other reasons must stay as they were.
        Assert.Equal(reason == "선택불가" ? null : reason, CardPlay.WhyNot(card, 1, turn, null, isChosen: true, Numbers));
    }

    /// <summary>
    /// The other two cards of the hand have a null Detail, so checks that look through the hand
    /// must cope with that.
    /// </summary>
    private sealed record Card(SkillData Row, Skill_DetailInfo? Detail) : ICard;

    /// <summary>
    /// With 내구성 a card at 2 goes to the grave, at 1 or 0 it vanishes; without that option a
    /// durability of 1 changes nothing. trade1 makes the Curse vanish but leaves the Attack alone.
    /// </summary>
    [Theory]
    [InlineData("효과:에너지(1)", "", CardPile.Grave)]
    [InlineData("옵션:소멸", "", CardPile.Vanish)]
    [InlineData("옵션:영구소멸", "", CardPile.Nowhere)]
    [InlineData("옵션:내구성(3)", "", CardPile.Grave, SkillType.Attack, 2)]
    [InlineData("옵션:내구성(3)", "", CardPile.Vanish, SkillType.Attack, 1)]
    [InlineData("옵션:내구성(3)", "", CardPile.Vanish, SkillType.Attack, 0)]
    [InlineData("효과:에너지(1)", "", CardPile.Grave, SkillType.Attack, 1)]
    // The first card of a battle only.
    [InlineData("효과:에너지(1)", "; twice1 0", CardPile.Vanish)]
    [InlineData("효과:에너지(1)", "; twice1 1", CardPile.Grave)]
    [InlineData("효과:에너지(1)", "", CardPile.Grave, SkillType.Curse)]
    [InlineData("효과:에너지(1)", "; trade1 0", CardPile.Vanish, SkillType.Curse)]
    [InlineData("효과:에너지(1)", "; trade1 0", CardPile.Grave)]
    public void Where_a_played_card_goes(
        string expression,
        string hero,
        CardPile pile,
        SkillType kind = SkillType.Attack,
        int durability = -1)
    {
        var card = new Skill_UserInfo { Durability = durability };
        var row = new SkillData { skillType = kind };
        Assert.Equal(pile, CardPaths.AfterUse(card, DslUtil.ReadSkill(expression), row, Read(hero), Numbers));
    }

    /// <summary>
    /// Being listed is not enough, as Dusk shows, nor is it needed: Power is unlisted and bad below
    /// zero, while a negative Defence is not.
    /// </summary>
    [Theory]
    [InlineData(BuffId.Weak, 1, true)]
    [InlineData(BuffId.Dusk, 1, false)]
    [InlineData(BuffId.Power, 1, false)]
    [InlineData(BuffId.Power, -1, true)]
    [InlineData(BuffId.Defence, -1, false)]
    public void What_can_be_washed_away(BuffId buff, int count, bool isBad) =>
        Assert.Equal(isBad, (Numbers with { Debuffs = new HashSet<BuffId> { BuffId.Weak, BuffId.Dusk } }).IsBad(buff, count));

    /// <summary>
    /// These words all get through ReadEffects; the checker judges them afterwards. 약함 is no buff
    /// at all, while 짜잔 is one that the battle does not know, so the messages differ.
    /// </summary>
    [Theory]
    [InlineData("일반공격(6)", null)]
    [InlineData("일반공격(viel)", "whole number")]
    [InlineData("일반공격", "arguments")]
    [InlineData("박격포(3)", "does not know")]
    [InlineData("버프(약점,1)", null)]
    [InlineData("버프(약함,1)", "is no buff")]
    [InlineData("버프(짜잔,1)", "does not know the buff")]
    [InlineData("버프(격분,2)", "arguments")]
    [InlineData("버프(격분,2,공격)", null)]
    [InlineData("버릴카드추가(soot,2)", null)]
    [InlineData("버릴카드추가(sooot,2)", "is no card")]
    public void The_checker_hears_what_is_wrong(string effect, string? problem)
    {
        // The first function tells which card ids exist, here only soot, so sooot is reported.
        var found = BattleWords.Problem(DslUtil.ReadEffects(effect)[0], new(id => id == "soot", _ => false));

        if (problem == null) Assert.Null(found);
        else Assert.Contains(problem, found);
    }
}

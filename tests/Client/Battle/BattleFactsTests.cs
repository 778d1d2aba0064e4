/*
 * Exercises BattleFacts alone: answers are built by hand, handed to Take, and the test asserts
 * what the facts then say. Cards run ahead of the answers: Play spends mana and counts a card at
 * once, and a later UseSkillCard answer settles it. xUnit makes a new instance for each test, so
 * each starts from the constructor's battle: a hero with 60 of 80 HP, three monsters and three
 * mana. The tables are shared and static, and some tests write into them, so the constructor loads
 * them before it builds anything.
 */
using Vantor.Model;
using Vantor.Tests;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client.Tests;

/// <summary>What the client knows of a battle, without any view.</summary>
[Collection("Tables")]
public class BattleFactsTests
{
    private readonly BattleFacts _battle;

    public BattleFactsTests()
    {
        Table.TABLE_PATH = Path.Combine(BuiltContent.Folder(""), "tables");
        Table.LoadAll().Wait();
        var told = new Answer.GetBattleData
        {
            Stage = new() { Type = StageType.EnemyNormal },
            MyPlayerInfo = new() { _CurHP = 60, _MaxHP = 80 },
        };
        _battle = new(told, new(), BattleNumbers.FromTables());
        for (int place = 1; place <= 3; place++)
        {
            // Places count from 1, so Monsters[0] has Index 1; the tests use 0 for no target.
            _battle.Join(new() { _Index = place, _Pivot = place, _MonsterId = "capling", _CurHP = 20, _MaxHP = 20 });
        }
        _battle.Take(new Answer.GiveTurn { mana = 3, turnCount = 1 });
    }

    /// <summary>
    /// Ids follow the position, from 1. A second call with the same cards therefore tells of the
    /// same instances again, not of new ones.
    /// </summary>
    private static Answer.GetSkillCondition Hand(params string[] cards) => new()
    {
        HandCardList = [.. cards.Select((id, i) => new Skill_UserInfo { InstanceId = i + 1, SkillId = id, Grade = 1, Cost = 1 })],
        skillConditionMap = Enumerable.Range(1, cards.Length).ToDictionary(id => id, _ => true),
    };

    [Fact]
    public void Each_event_finds_its_own_card_however_quickly_others_follow()
    {
        _battle.Take(Hand("lamp_poke", "hood_up", "lamp_poke"));
        // A copy, because Play takes the card out of the hand while the loop still runs.
        var cards = _battle.Hand.ToArray();
        foreach (var (i, card) in cards.Index())
        {
            card.Target = card.NeedsTarget ? _battle.Monsters[i] : null;
            _battle.Play(card);
        }
        Assert.Equal((0, 3), (_battle.Mana, _battle.CardsThisTurn));
        Assert.Empty(_battle.Take(Hand("lamp_poke", "hood_up", "lamp_poke")).Drawn);   // the server had not heard of them yet

        // An answer names its card by instance id alone. The cards at positions 0 and 2 share a
        // SkillId, yet must come back with their own targets, 1 and 3; hood_up has none and gives
        // 0.
        var shown = cards.Select(card => _battle.Take(new Answer.UseSkillCard { useSkillIndex = card.Id })!).ToArray();
        Assert.Equal([(true, 1), (false, 0), (true, 3)], shown.Select(card => (card.IsAttack, card.Target?.Index ?? 0)));
        Assert.True(_battle.IsSettled);
    }

    [Fact]
    public void A_limit_counts_the_cards_that_are_still_on_their_way()
    {
        _battle.Take(Hand("lamp_poke", "lamp_poke", "lamp_poke"));
        // Two are allowed. One card under way leaves room for another, the second fills the limit,
        // and taking that one back opens it again, all without an answer to the first.
        _battle.Hero.Take(Buffs((BuffId.FocusTarget, 2)));
        Assert.Null(_battle.WhyNot(_battle.Hand[0]));
        _battle.Play(_battle.Hand[0]);
        Assert.Null(_battle.WhyNot(_battle.Hand[0]));
        var refused = _battle.Hand[0];
        _battle.Play(refused);
        Assert.Equal("주시", _battle.WhyNot(_battle.Hand[0]));
        Assert.True(_battle.TakeBack(refused, [refused.Info]));
        Assert.Null(_battle.WhyNot(_battle.Hand[0]));
    }

    /// <summary>A number that is read from another's place would change every hit a little.</summary>
    [Fact]
    public void Each_number_of_the_arithmetic_has_its_own_place()
    {
        foreach (var row in Table.Get<TableStatBalance>().GetRows())
        {
            // The two columns differ by ten for the same stat, so a divisor read from the wrong
            // column shows.
            row.Value1 = 10 + (int)row.StatType;
            row.Value2 = 20 + (int)row.StatType;
        }
        foreach (var (i, row) in Table.Get<TableDefaultBuff>().GetRows().Index()) row.Value = 30 + i;
        // Read again after the rows were changed; the battle's own numbers come from before.
        var numbers = BattleNumbers.FromTables();

        Assert.Equal(10 + (int)EquipmentBasicStatusType.Attack, numbers.AttackDivisor);
        Assert.Equal(20 + (int)EquipmentBasicStatusType.Attack, numbers.SmallAttackDivisor);
        Assert.Equal(10 + (int)EquipmentBasicStatusType.Defence, numbers.DefenceDivisor);
        var buffs = Table.Get<TableDefaultBuff>();
        Assert.Equal(buffs.GetDefaultBuffValue(BuffId.Weak), numbers.Weak);
        Assert.Equal(buffs.GetDefaultBuffValue(BuffId.Exhaust), numbers.Exhaust);
        Assert.Equal(buffs.GetDefaultBuffValue(BuffId.Corrosion), numbers.Corrosion);
        Assert.Equal([true, false, false], new[] { BuffId.Poison, BuffId.Thorn, BuffId.Recovery }.Select(id => numbers.IsBad(id, 1)));
    }

    /// <summary>With one mana, 60 HP and no badge. The server's word stands behind it; this one tells why.</summary>
    [Theory]
    [InlineData("에너지(1)", 1, null), InlineData("에너지(1)", 2, "마나부족"), InlineData("에너지(1)", SkillData.AllEnergy, null)]
    [InlineData("체력소모(59)", 0, null), InlineData("체력소모(60)", 0, "체력부족"), InlineData("체력소모(75%)", 0, "체력부족")]
    [InlineData("뱃지소모(1)", 0, "뱃지부족")]
    public void Why_a_card_is_refused_is_told_at_once(string effect, int cost, string? reason)
    {
        // The row is added before the hand that names it is taken.
        Table.Get<TableSkill>().Add([new() { Id = "made", SkillExprGrade_1 = "효과:" + effect }]);
        _battle.Take(Hand("hood_up", "hood_up", "made"));
        // Two hood_up at 1 each leave one of three mana, and the made card moves up to Hand[0].
        // Cost 2 is then too much. Paying 59 of 60 HP leaves 1 and passes, 60 leaves nothing and
        // fails. The 75% are of the maximum: 80 * 0.75 = 60, so it fails too; of the current HP it
        // would be 45 and pass.
        _battle.Hand[2].Info.Cost = cost;
        _battle.Play(_battle.Hand[0]);
        _battle.Play(_battle.Hand[0]);
        Assert.Equal(reason, _battle.WhyNot(_battle.Hand[0]));
    }

    /// <summary>
    /// The map stands for all buffs of a fighter, so a call without arguments clears them. A buff
    /// named twice would throw in ToDictionary.
    /// </summary>
    private static Answer.RefreshBuff Buffs(params (BuffId Id, int Count)[] buffs) => new()
    {
        buffMap = buffs.ToDictionary(buff => buff.Id, buff => new BuffInfo { BuffId = buff.Id, TurnCount = buff.Count }),
    };

    [Fact]
    public void A_new_turn_settles_what_nobody_answered()
    {
        _battle.Take(Hand("hood_up", "hood_up"));
        _battle.Play(_battle.Hand[0]);
        _battle.Take(new Answer.TurnEnd());
        Assert.Equal(Battle2.BattleState.ENEMY_TURN, _battle.Phase);
        _battle.Take(new Answer.ReconnectBattle { turnCount = 1, cardUseCount = 1 });   // the program was closed meanwhile
        // The reconnect reported one used card; the new turn must bring that count back to 0 and
        // drop the card that was never answered.
        _battle.Take(new Answer.GiveTurn { mana = 3, turnCount = 2 });
        Assert.Equal((Battle2.BattleState.PLAYER_TURN, 2, 3, true), (_battle.Phase, _battle.Turn, _battle.Mana, _battle.IsSettled));
        Assert.Equal(0, _battle.CardsThisTurn);
    }

    [Fact]
    public void A_card_for_all_mana_also_takes_what_is_still_on_its_way()
    {
        _battle.Take(Hand("hood_up", "hood_up"));
        _battle.Hand[1].Info.Cost = SkillData.AllEnergy;
        _battle.Play(_battle.Hand[0]);
        _battle.Play(_battle.Hand[0]);
        // The answer to the first card says 2 mana, but the second card, still under way, takes
        // all there is. Even the 4 of SetMana therefore show as 0, until the second card's own
        // answer says 1.
        _battle.Take(new Answer.UseSkillCard { useSkillIndex = 1, mana = 2 });
        _battle.Take(new Answer.SetMana { Mana = 4 });
        Assert.Equal(0, _battle.Mana);
        _battle.Take(new Answer.UseSkillCard { useSkillIndex = 2, mana = 1 });
        Assert.Equal(1, _battle.Mana);
    }

    /// <summary>The signs over a monster's head, after one announcement or state and the next.</summary>
    [Fact]
    public void The_signs_over_a_monster_say_what_it_will_do()
    {
        var monster = _battle.Monsters[0];
        List<string> seen = [];
        See();
        Announce("일반공격&디버프&버프", false, "hello");
        Announce("방어", true, "special");
        Announce("", false, "bye");               // the same signs stand for something else
        // The stun covers the signs only; plan and script stay as they were.
        monster.Take(Buffs((BuffId.Stun, 1)));
        See();
        monster.Take(Buffs());
        // The monster's own turn begins, which puts its sign back to waiting while the plan's
        // count stays 1.
        _battle.Take(new Answer.GiveTurn { _index = 1 });
        See();
        Assert.Equal(["의도대기 0 ", "일반공격 디버프 1 hello", "방어 1 special", "방어 1 bye", "기절 1 bye", "의도대기 1 bye"], seen);

        void See() => seen.Add($"{string.Join(' ', monster.Signs.Select(sign => sign.Id))} {monster.Plan.Count} {monster.Script}");

        void Announce(string intention, bool isSpecial, string script)
        {
            monster.Take(new Answer.NoticeEnemyBehaviour
            {
                Intention = intention,
                EffectList = [new()],
                isSpecial = isSpecial,
                Script = script,
            });
            See();
        }
    }

    [Fact]
    public void Who_startles_easily_is_aimed_at_until_it_has_had_enough()
    {
        var monster = _battle.Monsters[0];
        _battle.Take(Hand("lamp_poke", "lamp_poke", "lamp_poke"));
        int hit = _battle.Foretell(_battle.Hand[0], monster).Total;
        List<string?> seen = [];
        // One hit under way stays below a nerve of hit + 1, so the next card is allowed. With a
        // nerve of just one hit, what is under way reaches it and the next is refused.
        foreach (int nerve in (int[])[hit + 1, hit])
        {
            monster.Take(Buffs((BuffId.Suprise, nerve)));
            // The target is set before Play, since the aim of a card under way is what counts
            // against the monster.
            _battle.Hand[0].Target = monster;
            _battle.Play(_battle.Hand[0]);
            seen.Add(_battle.WhyNot(_battle.Hand[0], monster));
        }
        monster.Take(Buffs());
        Assert.Equal([null, "때리지마", null], [.. seen, _battle.WhyNot(_battle.Hand[0], monster)]);
    }
}

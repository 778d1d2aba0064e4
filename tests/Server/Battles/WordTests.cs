/*
 * Checks what the words in card, monster and snack texts do in a running battle. A typical test
 * builds a book whose "it" carries the expression in question, opens a battle with Stage.Open,
 * plays cards or ends turns, and compares a short text made from the battle's state. Names and
 * Field make those texts, for piles and for HP. Where a state is hard to reach by playing, a test
 * sets it directly or through a silent Fight, after opening the battle and before the step it
 * examines.
 */
using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Server.Tests.Battles;

/// <summary>
/// Expected values follow from the numbers in Stage, such as a poke of 6, a mole of 20 HP, an "it"
/// of 100 and three energy a turn. Changing a row there means working these out again.
/// </summary>
public class WordTests
{
    /// <summary>What the content checker lets through, a battle must know, and the other way round.</summary>
    [Fact]
    public void The_checkers_words_are_those_that_a_battle_understands()
    {
        // A fighter without buffs, there because OfMonster asks for one.
        var nobody = new Combatant(new Dictionary<BuffId, BuffInfo>(), []);
        // Attack words are found by trial: a type counts when Of or OfMonster gives something
        // other than null for it. The trial effect carries nothing but its type, so both methods
        // must bear an effect without numbers or targets.
        var attacks = Enum.GetValues<EffectType>().Select(type => new SkillEffect { EffectType = type })
            .Where(effect => CardAttacks.Of(effect, default, new()) != null || CardAttacks.OfMonster(effect, nobody) != null).Select(
                effect => effect.EffectType);
        // Union drops words known on both sides and Order removes the influence of dictionary
        // order. A word that is missing on either side makes the lists differ.
        Assert.Equal(
            Effects.ByWord.Keys.Union(attacks).Order(),
            BattleWords.CardEffects.Keys.Union(BattleWords.MonsterEffects.Keys).Order());
        // This comparison runs one way: a snack type that the battle handles must be known to the
        // checker, while the checker may know more.
        Assert.Empty(Snacks.Types.Except(BattleWords.Snacks.Keys));
    }

    /// <summary>
    /// Sorted, so a pile's order does not matter, while duplicates still count. An empty pile gives
    /// "", which is why some expected texts have two commas in a row.
    /// </summary>
    private static string Names(IEnumerable<Skill_UserInfo> pile) =>
        string.Join(' ', pile.Select(card => card.SkillId).Order(StringComparer.Ordinal));
    /// <summary>
    /// The player's HP comes first without a name, then the monsters still on the field in their
    /// order. Those who fell or left are missing, as in "45 king 20 giant 200".
    /// </summary>
    private static string Field(Battle battle) =>
        string.Join(' ', battle.State.Monsters.Select(monster => $"{monster.MonsterId} {monster.Hp}").Prepend($"{battle.State.Player.Hp}"));

    /// <summary>"it" is played from a hand with four others, while a nap has vanished. The piles: hand, used, vanished.</summary>
    [Theory]
    [InlineData("효과:에너지(1)", "guard poke poke soot, it, nap")]
    [InlineData("효과:에너지(1)\n옵션:소멸", "guard poke poke soot, , it nap")]
    [InlineData("효과:에너지(1)\n옵션:영구소멸", "guard poke poke soot, , nap")]
    [InlineData("효과:에너지(1)\n옵션:내구성(1)", "guard poke poke soot, , it nap")]
    [InlineData("효과:에너지(1)\n옵션:내구성(2)", "guard poke poke soot, it, nap")]
    [InlineData("효과:카드모두버리기", ", guard it poke poke soot, nap")]
    [InlineData("효과:손패카드소멸(9)", ", it, guard nap poke poke soot")]
    [InlineData("효과:분리수거(2)", "guard poke poke, it, nap soot")]
    [InlineData("효과:전환", "guard poke poke soot, it nap, ")]
    [InlineData("효과:카드강화(9)", "guard poke_plus poke_plus soot, it, nap")]
    [InlineData("효과:손패추가(nap,8)", "guard nap nap nap nap nap nap poke poke soot, it nap nap, nap")]
    [InlineData("효과:카드모두버리기&카드드로우(5)", "guard poke poke soot, it, nap")]   // not itself: it is still being played
    [InlineData("효과:에너지(1)\n조건:카드수(5)", "guard poke poke soot, it, nap")]
    [InlineData("효과:에너지(1)\n조건:카드수(6)", "guard it poke poke soot, , nap")]
    [InlineData("효과:에너지(1)\n조건:격돌", "guard it poke poke soot, , nap")]
    public void Where_cards_go(string expression, string piles)
    {
        // The opened hand has ids 1 to 5, so 77 for the vanished nap collides with none. For
        // 손패추가(nap,8) four cards remain once "it" is out; six naps fill the hand to ten and two go
        // to the used pile. 카드수 counts "it" itself: five satisfies 5 and not 6, and a refused card
        // stays in the hand.
        var battle = Stage.Open("it poke guard poke soot", "wall", book: Stage.With(expression));
        battle.State.Vanished.Add(new() { SkillId = "nap", Grade = 1, InstanceId = 77 });
        battle.Play("it");
        Assert.Equal(piles, $"{Names(battle.State.Hand)}, {Names(battle.State.Grave)}, {Names(battle.State.Vanished)}");
    }

    /// <summary>HP of the player, who has lost five, and of whoever is left.</summary>
    [Theory]
    [InlineData("효과:내회복(9)", "50 mole 20 king 20 giant 200")]
    [InlineData("효과:매수(20,1)\n대상:모든적군", "45 king 20 giant 200")]
    [InlineData("효과:매수(19,1)\n대상:모든적군", "45 mole 20 king 20 giant 200")]
    [InlineData("효과:고정피해(3)&고정피해(4)&고정피해(5)\n대상:특정적군(1)&특정적군(2)", "45 mole 17 king 11 giant 200")]
    [InlineData("효과:동귀어진(10%)\n대상:모든적군", "41 mole 16 king 16 giant 196")]
    [InlineData("효과:10연격(1,3)\n대상:모든적군", "42 mole 10 king 10 giant 190")]
    [InlineData("효과:후회(2)", "41 mole 20 king 20 giant 200")]                    // two cards are left in the hand
    public void What_a_card_does(string expression, string field)
    {
        // Healing 9 from 45 stops at 50. A bribe up to 20 HP removes the mole, but not the king, a
        // boss, nor the giant. Fixed hits 3, 4 and 5 on two targets give the mole 3 and the king 4
        // + 5 = 9, so spare hits go to the last target. 동귀어진(10%) takes 4 from everyone, a tenth
        // of the player's 45 rounded down. 10연격(1,3) costs 3 HP and lands ten hits of 1. 후회(2)
        // takes 2 for each of two cards held.
        var battle = Stage.Open("it guard guard", "mole king giant", hp: 45, book: Stage.With(expression));
        battle.Play("it");
        Assert.Equal(field, Field(battle));
    }

    /// <summary>
    /// The power that a card gives by itself: with the first hand, after another card, at the end of the turn. Who plays it
    /// gets none.
    /// </summary>
    [Theory]
    [InlineData("드로우", "5 5 5"), InlineData("카드사용", "0 5 5"), InlineData("턴종료", "0 0 5")]
    public void When_a_card_acts(string option, string power)
    {
        // The three readings come after the first draw, after guard and after TurnEnd. GiveTurn is
        // not called again, because a card that acts on being drawn would then give its power a
        // second time.
        var book = Stage.With($"효과:내버프(파워,5)\n옵션:{option}");
        var battle = Stage.Open("it guard", "wall", book: book);
        var seen = new List<int> { battle.State.Player.Count(BuffId.Power) };
        battle.Play("guard");
        seen.Add(battle.State.Player.Count(BuffId.Power));
        battle.TurnEnd();
        seen.Add(battle.State.Player.Count(BuffId.Power));
        Assert.Equal(power, string.Join(' ', seen));

        // A fresh battle for playing "it" itself. Power is compared with its earlier value and not
        // with 0, since under 드로우 it is 5 before the card is played.
        var played = Stage.Open("it guard", "wall", book: book);
        var before = played.State.Player.Count(BuffId.Power);
        played.Play("it");
        Assert.Equal(before, played.State.Player.Count(BuffId.Power));
    }

    /// <summary>
    /// 컨슘 takes the mole off the field and adds its 20 HP to the 50 of "it". 자폭(5) costs the player
    /// 5 and removes the monster that does it.
    /// </summary>
    [Theory]
    [InlineData("효과:컨슘;대상:자신;의도:버프", "50 it 70 giant 200")]          // it had lost 50
    [InlineData("효과:자폭(5);대상:플레이어;의도:일반공격", "45 mole 20 giant 200")]
    [InlineData("효과:소집(mole);의도:소집", "50 it 50 mole 20 giant 200")]        // there is no place for a fourth
    public void What_a_monster_does(string habits, string field)
    {
        // Plans are made when the turn is given, so they can be cleared once Open has returned.
        // Without that the mole would strike for 4 and the giant for 500 during TurnEnd. HP 50 of
        // 100 leaves room for a gain to show.
        var battle = Stage.Open("guard", "it mole giant", book: Stage.With(habits: habits));
        battle.State.Monsters[0].Hp = 50;
        battle.State.Monsters[2].Plan = battle.State.Monsters[1].Plan = null;
        battle.TurnEnd();
        Assert.Equal(field, Field(battle));
    }

    /// <summary>
    /// The turns, of the first six, in which a monster follows its first habit; the second one waits behind it. Beside it
    /// stands a wall with half of its HP.
    /// </summary>
    [Theory]
    [InlineData("턴(2)", "2")]
    [InlineData("턴마다(3)", "3 6")]
    [InlineData("홀수턴", "1 3 5")]
    [InlineData("짝수턴", "2 4 6")]
    [InlineData("이전턴()=2", "2 4 6")]
    [InlineData("자신체력2(99)", "1 2 3 4 5 6")]
    [InlineData("자신체력2(100)", "")]
    [InlineData("자신체력(100)", "1 2 3 4 5 6")]
    [InlineData("자신체력(99)", "")]
    [InlineData("버프(방어)", "2 3 4 5 6")]
    [InlineData("버프턴(방어,1)", "2 3 4 5 6")]
    [InlineData("버프턴(방어,2)", "")]
    [InlineData("엘리트", ""), InlineData("멀티등급(0)", "1 2 3 4 5 6"), InlineData("멀티등급(1)", "")]
    [InlineData("적군체력(2,50)", "1 2 3 4 5 6")]
    [InlineData("적군체력2(2,50)", "")]
    [InlineData("적군체력(2,49)", "")]
    [InlineData("적군체력2(2,49)", "1 2 3 4 5 6")]
    [InlineData("적군생존(3)", "")]
    [InlineData("적군사망(3)", "1 2 3 4 5 6")]
    [InlineData("적군수(2)", "1 2 3 4 5 6"), InlineData("적군수(1)", ""), InlineData("플레이어체력(60)", "1 2 3 4 5 6"), InlineData("플레이어체력(59)", "")]
    public void When_a_monster_does_something(string condition, string turns)
    {
        // The second habit has no condition but a weight, so there is something to do when the
        // first does not apply. Both give 방어, which is why 버프(방어) holds from turn 2 on. As neither
        // monster attacks, the player stays at 30 of 50, or 60 percent, through all six turns.
        var battle = Stage.Open(
            "guard",
            "it wall",
            hp: 30,
            book: Stage.With(habits: $"조건:{condition};효과:내버프(방어,1);의도:방어\n조건:확률(1);효과:내버프(방어,1);의도:방어"));
        // 10 of 20 is 50 percent, right at the limit of 적군체력(2,50). That word holds at or below
        // its number, and 적군체력2 above it.
        battle.State.Monsters[1].Hp = 10;
        var seen = new List<int>();
        for (var turn = 1; turn <= 6; turn++)
        {
            // The plan is made again because the one from Open knew the wall at full HP. Plan is
            // an index from 0, so 0 is the habit under test. With 이전턴()=2 turn 1 falls to the
            // second habit, so turn 2 qualifies, turn 3 does not, and so on.
            Monsters.MakePlan(new(battle.State, battle.Book, isSilent: true), battle.State.Monsters[0]);
            if (battle.State.Monsters[0].Plan == 0) seen.Add(turn);
            battle.TurnEnd();
            battle.GiveTurn();
        }
        Assert.Equal(turns, string.Join(' ', seen));
    }

    /// <summary>A poke of 6 in one turn, two in the next.</summary>
    [Theory]
    [InlineData("", "it 94 it 88 it 82")]
    [InlineData("lemon1", "it 90 it 80 it 74")]
    [InlineData("oil1", "it 94 it 80 it 74")]       // two mana were left
    public void What_a_snack_does(string snack, string field)
    {
        // The monster gives itself power and no shield, so hits show in full. With lemon1 the
        // first poke of each turn deals 6 + 4 = 10. With oil1 ending the turn with two mana left
        // adds 2 x 4, so the next poke deals 14, from 94 to 80, and the one after it 6 again.
        var battle = Stage.Open("poke poke", "it", snacks: snack, book: Stage.With(habits: "효과:내버프(파워,1);의도:버프"));
        var seen = new List<string>();
        for (var card = 0; card < 3; card++)
        {
            battle.Play("poke", 1);
            // Cuts off "50 ", the player's HP and a space. This holds while that HP has two
            // digits.
            seen.Add(Field(battle)[3..]);
            if (card != 0) continue;
            battle.TurnEnd();
            battle.GiveTurn();
        }
        Assert.Equal(field, string.Join(' ', seen));
    }

    /// <summary>A card of the first hand that draws more than a hand can hold.</summary>
    [Fact]
    public void Who_knows_a_card_from_the_start_draws_it_first()
    {
        // Several seeds shuffle the thirteen cards differently, so "it" is not in the first hand
        // by luck. If it were missing, Play would throw.
        for (ulong seed = 1; seed <= 5; seed++)
        {
            // Twelve guards remain besides "it", enough to reach the limit of ten, so the count
            // shows where drawing 20 cards stops.
            var battle = Battle.Start(
                Stage.Setup("guard guard guard guard guard guard it guard guard guard guard guard guard", "wall", seed: seed),
                Stage.With("효과:카드드로우(20)\n옵션:선천성"));
            battle.GiveTurn();
            battle.Play("it");
            Assert.Equal(10, battle.State.Hand.Count);
        }
    }

    /// <summary>
    /// Sweep deals 30, which fells the mole and leaves "it" at 70. Spore 2 then puts 2 of 약점 on the
    /// player, while BodyExplosion 2 takes 2 more HP from the other monster and leaves 68.
    /// </summary>
    [Theory]
    [InlineData(BuffId.Spore, 2, 70), InlineData(BuffId.BodyExplosion, 0, 68)]
    public void Who_falls_leaves_something_behind(BuffId buff, int weak, int hp)
    {
        // The buff must be on the mole before the sweep, since it acts at the mole's fall.
        // Assert.Single also proves that the mole has left the field.
        var battle = Stage.Open("sweep", "mole it", book: Stage.With(habits: "효과:내버프(파워,1);의도:버프"));
        new Fight(battle.State, Stage.Book, isSilent: true).Give(battle.State.Monsters[0], buff, 2);
        battle.Play("sweep");
        Assert.Equal((weak, hp), (battle.State.Player.Count(BuffId.Weak), Assert.Single(battle.State.Monsters).Hp));
    }

    [Fact]
    public void A_turn_has_room_for_twenty_cards()
    {
        // The default "it" costs nothing, so mana cannot be what stops the plays.
        var battle = Stage.Open("it", "wall");
        int Play()
        {
            // A played card lands in the used pile, and swapping the piles brings it straight back
            // to the hand. The count stops at the first refusal, and 30 keeps the loop finite if
            // none comes.
            var played = 0;
            for (; played < 30 && !Stage.Tell(battle.Play("it"))[0].StartsWith("refused"); played++)
                (battle.State.Hand, battle.State.Grave) = (battle.State.Grave, []);
            return played;
        }
        // The same count after a new turn shows that the limit starts afresh. The refused card is
        // still in the hand at TurnEnd and is drawn again by GiveTurn.
        var first = Play();
        battle.TurnEnd();
        battle.GiveTurn();
        Assert.Equal((20, 20), (first, Play()));
    }

    /// <summary>Two hits, and a third one in the next turn.</summary>
    [Theory]
    [InlineData("lemon1", "10 6 10"), InlineData("it", "10 6 6")]   // the first card of each turn, or of the battle
    public void A_snack_for_the_first_card_waits_for_the_next_first_one(string snack, string hits)
    {
        // Both snacks have the same type and add 4 to a poke of 6. They differ in Reset, which
        // lemon1 has at TurnStart and "it" leaves unset, so the third hit is 10 with one and 6
        // with the other.
        var battle = Stage.Open(
            "poke poke",
            "it",
            snacks: snack,
            book: Stage.With(
                habits: "효과:내버프(파워,1);의도:버프",
                snack: InstanceBuffType.INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK,
                value: "4"));
        // The lambda changes the battle, so it has to run once for each number and in order, which
        // string.Join does as it reads the sequence.
        Assert.Equal(hits, string.Join(' ', Enumerable.Range(1, 3).Select(hit =>
        {
            // Both pokes are used in the first turn; the new turn is needed to draw them again.
            if (hit == 3)
            {
                battle.TurnEnd();
                battle.GiveTurn();
            }
            var hp = battle.State.Monsters[0].Hp;
            battle.Play("poke", 1);
            return hp - battle.State.Monsters[0].Hp;
        })));
    }

    /// <summary>Hits of 2, 5 and 8, and the third use is the last one.</summary>
    [Fact]
    public void A_top_gains_until_it_wears_out()
    {
        // 팽이(3) adds 3 after each use, so 100 goes to 98, 93 and 85.
        var battle = Stage.Open("it", "it", book: Stage.With("효과:일반공격(2)\n옵션:팽이(3)&내구성(3)\n대상:선택적군"));
        var seen = new List<string>();
        // The swap returns the card from the used pile. After the third use 내구성(3) sends it
        // elsewhere, the hand comes up empty and the loop ends by itself.
        for (; battle.State.Hand.Count > 0; (battle.State.Hand, battle.State.Grave) = (battle.State.Grave, []))
        {
            battle.Play("it", 1);
            seen.Add(Field(battle));
        }
        Assert.Equal(["50 it 98", "50 it 93", "50 it 85"], seen);
    }

    [Fact]
    public void All_mana_is_spent_on_hits_and_the_strongest_is_kept_for_the_score()
    {
        // Three energy make three hits of 4, and the plain hit adds 1: 100 - 13 = 87. The
        // strongest single hit is 4, not the sum.
        var battle = Stage.Open("it", "it", book: Stage.With("효과:에너지공격(4)&일반공격(1)\n대상:모든적군", cost: SkillData.AllEnergy));
        battle.Play("it");
        Assert.Equal(("50 it 87", 0, 4), (Field(battle), battle.State.Energy, battle.State.StrongestHit));

        // The shield of 5 lets 1 of the 6 through, so HP falls to 99 while the score still counts
        // 6.
        battle = Stage.Open("poke", "it");
        new Fight(battle.State, battle.Book, isSilent: true).Give(battle.State.Monsters[0], BuffId.Defence, 5);
        battle.Play("poke", 1);
        Assert.Equal(("50 it 99", 6), (Field(battle), battle.State.StrongestHit));   // a shield makes no hit weaker
    }

    [Theory]
    [InlineData(8, 10), InlineData(98, 99)]
    public void Mana_grows_far(int before, int after)
    {
        // The card costs 0, so its gain of 2 is all that changes: 8 becomes 10, and 98 stops at
        // 99.
        var battle = Stage.Open("it", "wall", book: Stage.With("효과:에너지(2)"));
        battle.State.Energy = before;
        battle.Play("it");
        Assert.Equal(after, battle.State.Energy);
    }

    [Fact]
    public void Each_hit_of_a_random_attack_looks_for_its_own_target()
    {
        // Thirty hits of 1 go to three moles of 20 HP. With one target chosen for the whole
        // attack, that mole would fall and the two others would still have 20, failing the check.
        var battle = Stage.Open("it", "mole mole mole", book: Stage.With("효과:연속공격(1,30)\n대상:무작위적군"));
        battle.Play("it");
        Assert.All(battle.State.Monsters, monster => Assert.True(monster.Hp < 20));
    }

    [Fact]
    public void Nobody_is_called_to_where_somebody_has_just_fallen()
    {
        // Poison 20 fells the mole in the monsters' turn, before the caller acts. The call finds
        // the place just emptied and does nothing; a round later it succeeds, and the new mole
        // stands between wall and caller.
        var battle = Stage.Open("guard", "wall mole caller");
        new Fight(battle.State, battle.Book, isSilent: true).Give(battle.State.Monsters[1], BuffId.Poison, 20);
        battle.TurnEnd();
        Assert.Equal("50 wall 20 caller 20", Field(battle));
        battle.GiveTurn();
        battle.TurnEnd();
        Assert.Equal("50 wall 20 mole 20 caller 20", Field(battle));

        // The wall is made a minion of "mole", so it leaves when the mole falls. Two places are
        // then free, and the caller must fill neither in the same round.
        battle = Stage.Open("guard", "wall mole caller");
        var fight = new Fight(battle.State, battle.Book, isSilent: true);
        fight.Give(battle.State.Monsters[0], BuffId.Minion, 1, "mole");
        fight.Give(battle.State.Monsters[1], BuffId.Poison, 20);
        battle.TurnEnd();
        Assert.Equal("50 caller 20", Field(battle));   // nor to where somebody has just run from
    }

    /// <summary>What answers to a wound does not answer to a dented shield.</summary>
    [Theory]
    [InlineData(BuffId.Rage, 0, 2), InlineData(BuffId.Rage, 6, 0)]
    public void A_wound_makes_angry(BuffId buff, int shield, int power)
    {
        // A poke of 6 against a shield of 6 takes no HP, so no power comes. Giving 0 of 방어 in the
        // first case leaves the monster unshielded.
        var battle = Stage.Open("poke", "it");
        var fight = new Fight(battle.State, battle.Book, isSilent: true);
        fight.Give(battle.State.Monsters[0], buff, 2);
        fight.Give(battle.State.Monsters[0], BuffId.Defence, shield);
        battle.Play("poke", 1);
        Assert.Equal(power, battle.State.Monsters[0].Count(BuffId.Power));
    }

    /// <summary>The buffs of whoever plays "it".</summary>
    [Theory]
    [InlineData("효과:내버프(파워,3)&파워플러스(2)", "파워6")]
    [InlineData("효과:내버프(파워,3)&내버프(약점,2)&정화", "파워3")]
    [InlineData("효과:내버프(면역,1)&내버프(약점,2)&내버프(독,2)", "독2")]
    public void What_a_card_gives(string expression, string buffs)
    {
        // 파워플러스(2) doubles 3 to 6, and 정화 takes the 약점 and leaves the power. 면역(1) is used up by
        // the first harmful buff, so the 독 that follows stays. The buffs are read before the turn
        // ends, when their counts would change.
        var battle = Stage.Open("it", "wall", book: Stage.With(expression));
        battle.Play("it");
        Assert.Equal(
            buffs,
            string.Join(' ', battle.State.Player.Buffs.Values.Select(buff => $"{EnumUtil.GetDescription(buff.BuffId)}{buff.TurnCount}")));
    }

    /// <summary>
    /// 20 HP and 50 percent more make 30. GiveTurn is not needed, as HP is settled by Start.
    /// </summary>
    [Fact]
    public void A_chapter_can_make_its_monsters_tougher() =>
        Assert.Equal("50 mole 30", Field(Battle.Start(Stage.Setup("guard", "mole") with { MonsterHpPercent = 50 }, Stage.Book)));

    /// <summary>For the run's score, after three rounds beside such a monster. A wound costs its own turn only.</summary>
    [Theory]
    [InlineData("wall", 3), InlineData("mole", 0), InlineData("wall", 2, 1)]
    public void Turns_without_a_wound_count(string monster, int turns, int wound = 0)
    {
        // A mole strikes in each round, so nothing is counted. One wound in round 1 leaves two
        // rounds out of three.
        var battle = Stage.Open("guard", monster);
        for (var round = 1; round <= 3; round++)
        {
            // Rounds begin at 1, so the default 0 means no wound. It is dealt before TurnEnd to
            // fall within the turn being counted.
            if (round == wound) battle.Tamper(fight => fight.Hurt(fight.Player, 5, 0, Replay.HitFx));
            battle.TurnEnd();
            battle.GiveTurn();
        }
        Assert.Equal(turns, battle.State.UnhurtTurns);
    }

    /// <summary>A card for a hand of attacks alone.</summary>
    [Theory]
    [InlineData("it poke poke", true), InlineData("it poke guard", false)]
    public void A_clash_asks_for_attacks_only(string hand, bool isPlayed) =>
        Assert.Equal(
            isPlayed,
            Stage.Tell(Stage.Open(hand, "wall", book: Stage.With("효과:에너지(1)\n조건:격돌", kind: SkillType.Attack)).Play("it"))[0].StartsWith(
                "card"));

    [Fact]
    public void Defence_cards_are_counted_for_those_that_ask()
    {
        // "it" comes last because it counts the cards played before it: 100 - 6 - 2 x 5 = 84. The
        // other three use up the energy, and "it" costs 0.
        var battle = Stage.Open("guard guard poke it", "it", book: Stage.With("효과:test5(5)\n대상:선택적군"));
        foreach (var card in (string[])["guard", "poke", "guard", "it"]) battle.Play(card, 1);
        Assert.Equal("50 it 84", Field(battle));   // a poke of 6, and 5 for each guard
    }

    [Fact]
    public void Monsters_of_a_kind_differ_in_hp_and_follow_their_habits_by_weight()
    {
        var book = Stage.With(habits: "조건:확률(1);효과:내버프(방어,1);의도:방어\n조건:확률(3);효과:내버프(방어,1);의도:방어\n조건:확률(0);효과:내버프(방어,1);의도:방어");
        // The row is changed in place, which is fine in a book of this test's own, and before a
        // battle starts, since HP is taken from it then.
        var row = book.Monster("it")!.Row;
        (row.MinHp, row.MaxHp) = (98, 101);
        // ToList keeps the 400 monsters, so the checks below read one set and do not start the
        // battles again.
        var begun = Enumerable.Range(1, 400).Select(seed =>
        {
            var battle = Battle.Start(Stage.Setup("guard", "it", seed: (ulong)seed), book);
            battle.GiveTurn();
            return battle.State.Monsters[0];
        }).ToList();
        // Both ends of the range can be rolled, 98 as well as 101.
        Assert.Equal([98, 99, 100, 101], begun.Select(monster => monster.MaxHp).Distinct().Order());
        Assert.All(begun, monster => Assert.Equal(monster.MaxHp, monster.Hp));
        Assert.Equal((1, 3, 0), (Often(0), Often(1), Often(2)));

        // Weights 1, 3 and 0 give about 100, 300 and 0 of 400. Dividing by 100 and rounding allows
        // for chance: 51 to 149 reads as 1, and 251 to 349 as 3.
        int Often(int plan) => (int)Math.Round(begun.Count(monster => monster.Plan == plan) / 100.0);
    }

    [Theory]
    [InlineData("mole", "50"), InlineData("king", "50 king 14")]
    public void A_knife_finishes_who_is_weak_and_no_boss(string monster, string field)
    {
        // A poke leaves 14 of 20 HP, exactly the 70 percent of knife1. The mole is finished there,
        // while the king stays at 14.
        var battle = Stage.Open("poke", monster, snacks: "knife1");
        battle.Play("poke", 1);
        Assert.Equal(field, Field(battle));

        // With 9 of 50 the player is far below 70 percent, yet the mole's hit costs just 4.
        battle = Stage.Open("poke", "mole", hp: 9, snacks: "knife1");
        battle.TurnEnd();
        Assert.Equal("5 mole 20", Field(battle));   // it is the player's
    }

    /// <summary>What the hand's cards cost: one that is played for badges then, and no other, is free.</summary>
    [Theory]
    [InlineData("", "1 1 -1 -1"), InlineData("it", "1 1 0 -1")]
    public void A_snack_lets_harmful_cards_be_played(string snack, string costs)
    {
        // soot is of type Abnormal and becomes free with the snack. "it" is a Util card that 사용불가
        // makes unplayable, and it keeps its -1.
        var battle = Stage.Open(
            "poke guard soot it",
            "wall",
            snacks: snack,
            book: Stage.With("효과:에너지(1)\n옵션:사용불가", snack: InstanceBuffType.INSTANCE_BUFF_USE_ABNORMAL_CARD_5GOLD, value: "5"));
        // Sorted by instance id to follow the order of the deck's words, as the draw may mix the
        // hand.
        Assert.Equal(costs, string.Join(' ', battle.State.Hand.OrderBy(card => card.InstanceId).Select(card => card.Cost)));
        // The costs sent with a turn must match those kept in the hand. Single also demands that
        // exactly one such answer is sent.
        Assert.Equal(
            costs,
            string.Join(
                ' ',
                battle.GiveTurn()
                    .OfType<LocalResponse.GetSkillCondition>()
                    .Single().skillCostMap.OrderBy(card => card.Key)
                    .Select(card => card.Value)));
    }

    [Fact]
    public void Courage_in_need_does_not_grow_each_turn()
    {
        // 25 of 50 HP is right at the snack's 50 percent, so its 30 is already given in the first
        // turn.
        var battle = Stage.Open(
            "guard",
            "wall",
            hp: 25,
            snacks: "it",
            book: Stage.With(snack: InstanceBuffType.INSTANCE_BUFF_LOW_HP_ATTACK_INCREASE, value: "50,30"));
        // A second turn that gave the bonus again would show 60.
        battle.TurnEnd();
        battle.GiveTurn();
        Assert.Equal(30, battle.State.Player.Count(BuffId.AttackIncrease));
    }

    /// <summary>With the game's own tables, which the test server has loaded.</summary>
    [Fact]
    public void Gems_help_while_their_piece_is_worn()
    {
        // Just the piece with sequence 5 is worn. The two amber gems sit in it, one quartz sits in
        // piece 6 and the other in none.
        var player = new UserInfo
        {
            EquipmentSlotList = [new() { Type = EquipmentType.Weapon, EquipmentSeqId = 5 }],
            UserItemList = [Gem(1, "amber_1", on: 5), Gem(2, "amber_1", on: 5), Gem(3, "quartz_1", on: 6), Gem(4, "quartz_1", on: 0)],
        };

        // Both amber gems are gathered under one option and one target with a total of 16;
        // Assert.Single fails if a quartz adds an entry.
        var (type, targets) = Assert.Single(player.GetBattleOptions(DateTime.UtcNow));
        Assert.Equal(
            (EquipmentOptionType.EOT_ATTACK_INCREASE_SPECIES, new KeyValuePair<string, int>("버섯", 16)),
            (type, Assert.Single(targets)));
    }

    /// <summary>
    /// The argument on is the sequence number of the piece that holds the gem, matched with
    /// EquipmentSeqId of the slot.
    /// </summary>
    private static UserItem Gem(long seq, string id, long on) =>
        new() { Seq = seq, ItemType = Define.ITEM_TYPE.ITEM_TYPE_GEM, ItemId = id, Count = 1, EquipmentIndex = on, Durability = -1 };
}

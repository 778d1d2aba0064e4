/*
 * Plays battles through the requests a client makes and checks the answers, mostly as short text
 * lines in their exact order. A battle comes either from Battle.Start, where GiveTurn still has to
 * deal the first hand, or from Open, which hands it over with the first turn already given. From
 * there cards are played, TurnEnd lets the monsters act and GiveTurn opens the next turn. What a
 * script can't reach is set on battle.State, or given by a silent Fight that works on that same
 * state. Content comes from the shared Book or from With, which writes the card, monster or snack
 * called "it" for one test.
 */
using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Battles;
using static Vantor.Server.Tests.Battles.Stage;

namespace Vantor.Server.Tests.Battles;

/// <summary>The order of answers is what the client plays; most tests here read it like a script.</summary>
public class BattleTests
{
    /// <summary>
    /// Tell turns the answers into lines and the whole list is compared, so an extra, a missing or
    /// a moved answer fails. Tests that care for a single line use Assert.Contains on Tell instead.
    /// </summary>
    private static void Same(IEnumerable<ResponseHeader> answers, params string[] expected) => Assert.Equal(expected, Tell(answers));

    [Fact]
    public void A_battle_begins()
    {
        var battle = Battle.Start(Setup("poke poke guard", "mole wall", snacks: "bun1") with { ChapterId = 7 }, Book);

        var data = battle.GetBattleData();
        Assert.Equal(
            (7, false, 3, "mole wall"),
            (
                data.ChapterId,
                data.isReconnect,
                data.DeckCardList.Count,
                string.Join(' ', data.EnemyPlayerInfo.Select(monster => monster._MonsterId))));
        // The snack is named before the buff that follows from it, the plans come in the order of
        // the monsters, and the hand closes the answer.
        Same(battle.GiveTurn(), "turn 1 energy 3", "snack bun1", "buffs 0 by 0: 방어4", "plan 1 일반공격&디버프", "plan 2 방어", "hand 3");
    }

    /// <summary>Also to who starts the game again in the middle of it.</summary>
    [Fact]
    public void Everybody_is_shown_as_he_is()
    {
        var battle = Battle.Start(
            Setup("poke guard it", "mole wall", snacks: "bun1") with { Attack = 8, Defence = 20, Luck = 3 },
            With("효과:체력소모(7)&뽑을카드추가(soot,2)"));
        // Before the first GiveTurn it already counts as the player's turn but not yet as a
        // reconnect; isReconnect is true once the battle is under way.
        Assert.Equal((false, true), (battle.GetBattleData().isReconnect, battle.GetBattleData().isMyTurn));
        battle.GiveTurn();
        battle.Play("poke", 1);
        battle.Play("it");
        battle.Play("guard");
        var data = battle.GetBattleData();
        Assert.Equal(
            (1, true, true, 2, 10L),
            (
                data.DefenceCardUseCount,
                data.isReconnect,
                data.isMyTurn,
                data.DeckCardList.Count(card => card.SkillId == "soot"),
                data.IngameBadge));
        List<IngamePlayer> fighters = [data.MyPlayerInfo, .. data.EnemyPlayerInfo];
        // The total is damage taken, not dealt: the 7 HP the player pays for his own card count
        // for him (50 - 7 = 43), and the poke's 8 count for the mole (20 - 8 = 12).
        Assert.Equal([(0, 43, 50, 7), (1, 12, 20, 8), (2, 20, 20, 0)], fighters.Select(who =>
            (who._Index, who._CurHP, who._MaxHP, who._TotalDamageinBattle)));
        // Attack, defence, luck and badges are filled in for the player and stay 0 for monsters.
        // His buff count is 1 because the snack's shield and the guard's are added up in one buff.
        Assert.Equal([(8, 20, 3, 10, 1), (0, 0, 0, 0, 0), (0, 0, 0, 0, 0)], fighters.Select(who =>
            (who._AtkValue, who._defenceValue, who._LuckValue, (int)who._IngameBadge, who._UserInstanceBuffList.Count)));
        battle.TurnEnd();
        Assert.False(battle.GetBattleData().isMyTurn);
    }

    [Fact]
    public void A_monster_says_its_line_and_a_card_shows_its_own_effect()
    {
        var battle = Battle.Start(Setup("it poke", "mole"), With("효과:일반공격(1)\n대상:선택적군\n이펙트:fx_slash_c"));
        Assert.Equal("hello", Assert.Single(battle.GiveTurn().OfType<LocalResponse.NoticeEnemyBehaviour>()).Script);
        // Assert.Single also makes sure that the card changes HP just once. The card "it" names an
        // effect of its own, while poke names none and falls back to Replay.HitFx.
        string Flashes(string card) => Assert.Single(battle.Play(card, 1).OfType<LocalResponse.ChangeHP>()).fxType;
        Assert.Equal(["fx_slash_c", Replay.HitFx], [Flashes("it"), Flashes("poke")]);
    }

    [Fact]
    public void A_newcomers_first_hand_shows_every_sort_of_card()
    {
        // A hand of five out of these nine cards holds the single medley in 5 of 9 shuffles. One
        // seed could pass by luck, twenty in a row hardly can.
        for (ulong seed = 0; seed < 20; seed++)
        {
            var battle = Battle.Start(
                Setup("poke poke poke poke guard guard guard guard medley", "mole", seed: seed) with { ShowsEachCard = true },
                Book);
            battle.GiveTurn();
            Assert.Equal(["guard", "medley", "poke"], battle.State.Hand.Select(card => card.SkillId).Distinct().Order());
        }
    }

    [Fact]
    public void A_card_with_several_effects()
    {
        var battle = Open("medley poke", "mole");

        // The effects are told one after another as the card lists them. Of 3 energy the price of
        // 2 leaves 1, and the card's own gift makes it 2 again. "last" stands on the second hit
        // alone, since both hits belong to one attack.
        Same(battle.Play("medley", 1), "card energy 1 vanishes",
            "hp 1 -2 shield 0 left 18 by 0", "hp 1 -2 shield 0 left 16 by 0 last", "buffs 1 by 0: 약점1", "buffs 0 by 0: 방어3",
            "energy 2", "badges 12", "deck +1", "hand 1");
        Assert.Equal("medley", Assert.Single(battle.State.Vanished).SkillId);
    }

    [Fact]
    public void The_monsters_turn()
    {
        var battle = Open("guard guard soot", "mole wall cook");
        battle.Play("guard");

        // The guard's shield of 5 takes the whole attack of 4: "shield 4" is what was absorbed,
        // 방어1 is what remains, and the HP stay at 50. The attack is told in full before the debuff
        // that comes with it.
        Same(battle.TurnEnd(), "hand 0", "end 0",
            "monster 1", "attack 1", "hp 0 0 shield 4 left 50 by 1 last", "buffs 0 by 1: 방어1", "buffs 0 by 1: 탈진1 방어1", "end 1",
            "monster 2", "buffs 2 by 2: 방어6", "end 2",
            "monster 3", "grave +2 by 3", "end 3",
            "monsters done");
        // The grave holds the guard that was played, the guard left in the hand and the two soots
        // from the third monster: 4 in all.
        Assert.Equal((1, 4), (battle.State.Vanished.Count, battle.State.Grave.Count));   // the soot of the hand is gone, the new soot waits

        // The deck is empty by now, so the four cards of the grave come back as the new hand. The
        // rest of the shield is gone at the start of the turn, while the monster's debuff is still
        // there.
        Same(battle.GiveTurn(), "turn 2 energy 3", "buffs 0 by 0: 탈진1", "plan 1 일반공격&디버프", "plan 2 방어", "plan 3 카드", "hand 4");
    }

    [Fact]
    public void Poison_acts_then_counts_down_and_a_stunned_monster_waits()
    {
        var battle = Open("venom nap", "mole");
        battle.Play("venom", 1);
        battle.Play("nap", 1);

        // The first two lines only close the player's turn and are cut off. Poison takes its 4 HP
        // and drops to 3 before the stun is looked at; the stun is then used up in place of the
        // attack, so no "attack 1" appears.
        Same(
            battle.TurnEnd()[2..],
            "monster 1",
            "notice 1 독4",
            "hp 1 -4 shield 0 left 16 by 1 last",
            "buffs 1 by 1: 기절1 독3",
            "notice 1 기절1",
            "buffs 1 by 1: 독3",
            "end 1",
            "monsters done");
    }

    [Fact]
    public void A_debuff_from_a_monster_outlasts_the_players_next_start()
    {
        var battle = Open("guard", "mole");
        // The fight writes straight into the battle's state. With IsMonstersTurn set, its buffs
        // count as given by a monster, and that is what earns them the grace tested below.
        var fight = new Fight(battle.State, Book, isSilent: true) { IsMonstersTurn = true };
        fight.Give(battle.State.Player, BuffId.Weak, 1);
        fight.Give(battle.State.Player, BuffId.Poison, 2);

        battle.TurnEnd();
        battle.GiveTurn();
        // Weak is still at its full 1 because the first start of a turn spares it. Poison has no
        // such delay: it acts and goes from 2 to 1.
        Assert.Equal((1, 1), (battle.State.Player.Count(BuffId.Weak), battle.State.Player.Count(BuffId.Poison)));
        // The player's own doing has no such grace.
        new Fight(battle.State, Book, isSilent: true).Give(battle.State.Player, BuffId.Corrosion, 1);
        battle.TurnEnd();
        battle.GiveTurn();
        Assert.Equal((false, false), (battle.State.Player.Has(BuffId.Weak), battle.State.Player.Has(BuffId.Corrosion)));
    }

    [Fact]
    public void What_is_said_of_the_next_turn_is_over_after_it()
    {
        // Eight cards are enough for a full hand of five, so a smaller hand can come only from the
        // buff.
        var battle = Open("guard guard guard guard guard guard guard guard", "wall");
        var fight = new Fight(battle.State, Book, isSilent: true) { IsMonstersTurn = true };
        fight.Give(battle.State.Player, BuffId.EnergyDown, 1);
        fight.Give(battle.State.Player, BuffId.DrawDown, 2);
        (int, int) NextTurn()
        {
            battle.TurnEnd();
            battle.GiveTurn();
            return (battle.State.Energy, battle.State.Hand.Count);
        }

        // The two calls run from left to right, so the pairs are turn 2 and turn 3. First 3 - 1 =
        // 2 energy and 5 - 2 = 3 cards, then the usual 3 and 5 again.
        Assert.Equal([(2, 3), (3, 5)], [NextTurn(), NextTurn()]);
    }

    [Fact]
    public void A_limit_of_cards_counts_down_and_is_gone_with_the_turn()
    {
        var battle = Open("guard guard guard guard", "wall");
        new Fight(battle.State, Book, isSilent: true) { IsMonstersTurn = true }.Give(battle.State.Player, BuffId.FocusTarget, 2);

        // The limit is lowered by each card and stays on the player at 0, where it forbids the
        // next one. Two guards cost 2 of 3 energy, so the third is refused for the limit and not
        // for its price.
        Assert.Contains("buffs 0 by 0: 방어5 주시1", Tell(battle.Play("guard")));
        Assert.Contains("buffs 0 by 0: 방어10 주시0", Tell(battle.Play("guard")));
        Same(battle.Play("guard"), "refused, hand 2");
        battle.TurnEnd();
        battle.GiveTurn();
        Assert.DoesNotContain("refused", Tell(battle.Play("guard"))[0]);
    }

    [Fact]
    public void The_player_dies_and_nothing_follows()
    {
        var battle = Open("guard", "giant mole");

        // The full 500 are told although the player had only 50 HP; what is left stops at 0.
        // Neither "end 1" nor the mole's turn nor "monsters done" may come after the deadly hit.
        Same(battle.TurnEnd(), "hand 0", "end 0", "monster 1", "attack 1", "hp 0 -500 shield 0 left 0 by 1 last");
        Assert.Equal(BattlePhase.Ended, battle.State.Phase);
    }

    [Fact]
    public void A_card_wins_and_the_last_healing_comes_in_time()
    {
        // Starting at 40 HP leaves room for the healing to show: 40 + 2 + 2 + 3 = 47.
        var battle = Open("sweep", "mole mole", hp: 40, snacks: "wedge1 pie1");

        // The win is already told with the card, yet the snacks still act before the battle
        // closes. "last" for the player stands only on the final healing.
        Same(battle.Play("sweep"), "card energy 2 wins", "hp 1 -30 shield 0 left 0 by 0 last", "hp 2 -30 shield 0 left 0 by 0 last",
            "snack wedge1", "hp 0 2 shield 0 left 42 by 0", "snack wedge1", "hp 0 2 shield 0 left 44 by 0",
            "snack pie1", "hp 0 3 shield 0 left 47 by 0 last");
        Assert.Equal((BattlePhase.Won, 47), (battle.State.Phase, battle.State.Player.Hp));
        // A won battle can still be asked for its state. The fallen monsters have been taken out
        // of it, so the list of enemies is empty.
        Same(battle.ReconnectBattle(), "again turn 1 energy 2 won");
        Assert.Empty(battle.GetBattleData().EnemyPlayerInfo);
    }

    [Fact]
    public void Thorns_win_in_the_monsters_turn()
    {
        var battle = Open("guard", "mole");
        new Fight(battle.State, Book, isSilent: true).Give(battle.State.Player, BuffId.Thorn, 20);

        // Taking the last three lines proves that nothing follows the deadly thorns, not even "end
        // 1". The mole's attack and its debuff are carried out in full before the thorns answer
        // with 20, which is all the HP it has.
        Same(battle.TurnEnd()[^3..], "buffs 0 by 1: 탈진1 가시20", "notice 0 가시20", "hp 1 -20 shield 0 left 0 by 0 last");
        Assert.Equal(BattlePhase.Won, battle.State.Phase);
    }

    /// <summary>
    /// In which of its requests a battle ends. The player, the monster or nobody holds a buff of 100; a card or a snack does
    /// the rest. Nothing follows, and nobody is left to wait for.
    /// </summary>
    [Theory]
    [InlineData(0, BuffId.Poison, "", "begin 2 Ended")]
    [InlineData(0, BuffId.Poisoning, "", "end 1 Ended")]
    [InlineData(0, BuffId.Thorn, "", "end 1 Won")]
    [InlineData(0, BuffId.Dusk, "", "begin 2 Ended")]
    [InlineData(1, BuffId.Poison, "", "end 1 Won")]
    [InlineData(1, BuffId.Poisoning, "", "end 1 Won")]
    [InlineData(1, BuffId.Thorn, "", "card 1 Ended")]
    [InlineData(1, BuffId.CrossCounter, "", "card 1 Ended")]
    [InlineData(-1, BuffId.None, "드로우", "begin 1 Won")]
    [InlineData(-1, BuffId.None, "카드사용", "card 1 Won")]
    [InlineData(-1, BuffId.None, "턴종료", "end 1 Won")]
    [InlineData(-1, BuffId.None, "", "begin 1 Won", InstanceBuffType.INSTANCE_BUFF_TURNSTART_RANDOM_ENEMY_ATTACK)]
    [InlineData(-1, BuffId.None, "", "card 1 Won", InstanceBuffType.INSTANCE_BUFF_USE_ATTACK_CARD_FIXED_DAMAGE)]
    [InlineData(-1, BuffId.None, "", "end 1 Won", InstanceBuffType.INSTANCE_BUFF_ATTACK_ALL_UNUSE_MANA)]
    [InlineData(-1, BuffId.None, "", "begin 3 Won", InstanceBuffType.INSTANCE_BUFF_THIRD_TURN_ATTACK)]
    public void Whatever_takes_the_last_hp_ends_the_battle(int holder, BuffId buff, string option, string end, InstanceBuffType snack = 0)
    {
        // With an option, the card "it" deals 100 to all monsters at the moment the option names;
        // without one it merely gives energy and can't decide the battle. The monster has 100 HP
        // and attacks for 4, so a value of 100 is just enough to finish it.
        var book = With(
            option.Length > 0 ? $"효과:고정피해(100)\n대상:모든적군\n옵션:{option}" : "효과:에너지(1)",
            habits: "효과:일반공격(4);대상:플레이어;의도:일반공격",
            snack: snack,
            value: "100");
        var battle = Battle.Start(Setup("it poke", "it", snacks: "it"), book);
        string Play()
        {
            // The loop has no limit of its own; it ends when one side is gone, and a battle that
            // no buff, card or snack decides would go on until something else does.
            for (var turn = 1; ; turn++)
            {
                foreach (var request in (string[])["begin", "card", "end"])
                {
                    var told = request switch
                    {
                        "begin" => battle.GiveTurn(),
                        "card" => battle.Play("poke", 1),
                        _ => battle.TurnEnd(),
                    };
                    // The buff is given after the first turn has begun. That is why the player's
                    // poison first acts at "begin 2", while the monster's already acts at "end 1".
                    if (turn == 1 && request == "begin" && holder >= 0)
                    {
                        // Everyone lists the player first and the monsters after him, so holder 0
                        // is the player and 1 the first monster; -1 skips this step.
                        var who = battle.State.Everyone.ElementAt(holder);
                        new Fight(battle.State, book, isSilent: true).Give(who, buff, 100, "공격");
                    }

                    // HP and monsters are checked as well as the phase. If the last HP were gone
                    // but the phase had not followed, the loop would still stop and the returned
                    // phase would show it.
                    if (battle.State.Monsters.Count > 0 && battle.State.Player.IsAlive && !battle.State.IsOver) continue;
                    Assert.EndsWith(" last", Tell(told)[^1]);
                    return $"{request} {turn} {battle.State.Phase}";
                }
            }
        }
        Assert.Equal(end, Play());
    }

    /// <summary>Every card can be drawn first, at the beginning and when the used cards come back.</summary>
    [Fact]
    public void Cards_are_shuffled()
    {
        var (first, again) = (new HashSet<int>(), new HashSet<int>());
        for (ulong seed = 1; seed <= 60; seed++)
        {
            var battle = Battle.Start(Setup("guard guard guard guard guard", "wall", seed: seed), Book);
            battle.GiveTurn();
            first.Add(battle.State.Hand[0].InstanceId);
            // The hand goes back in a fixed order, so whatever differs in the next turn's first
            // card comes from shuffling the used cards and not from the first shuffle.
            battle.State.Hand.Sort((a, b) => a.InstanceId - b.InstanceId);
            battle.TurnEnd();
            battle.GiveTurn();
            again.Add(battle.State.Hand[0].InstanceId);
        }
        // With five cards and 60 seeds, a fair shuffle misses a given card in first place about
        // once in 650,000 runs, (4/5)^60. As the seeds are fixed, the result is the same each
        // time.
        Assert.Equal((5, 5), (first.Count, again.Count));
    }

    /// <summary>
    /// How many different ends a card has that leaves something to chance, with three cards in the hand and three monsters.
    /// </summary>
    [Theory]
    [InlineData("효과:카드강화(1)", 3)]
    [InlineData("효과:카드강화(2)", 3)]
    [InlineData("효과:손패카드소멸(1)", 3)]
    [InlineData("효과:일반공격(1)\n대상:무작위적군", 3)]
    [InlineData("효과:버프(약점,1)\n대상:무작위적군", 3)]
    [InlineData("효과:일반공격(1)\n대상:모든적군", 1)]
    public void What_is_drawn_by_lot(string expression, int ends) =>
        Assert.Equal(ends, Enumerable.Range(1, 60).Select(seed =>
        {
            // Four cards fit into the first hand, so after "it" is played the same three pokes
            // remain for every seed and only the lot can make a difference.
            var battle = Battle.Start(Setup("it poke poke poke", "mole mole mole", seed: (ulong)seed), With(expression));
            battle.GiveTurn();
            battle.Play("it");
            // The hand is sorted by id so that the order of drawing doesn't count as a different
            // end. An improved card shows in its SkillId, a vanished one by its missing id, a hit
            // or a debuff in the monsters' numbers. Two cards out of three can be picked in 3
            // ways, hence 3 for both strengths; hitting all monsters leaves nothing to chance and
            // gives 1.
            return string.Join(
                ' ',
                [
                    .. battle.State.Hand.OrderBy(card => card.InstanceId).Select(card => $"{card.InstanceId}{card.SkillId}"),
                    .. battle.State.Monsters.Select(monster => $"{monster.Hp} {monster.Count(BuffId.Weak)}"),
                ]);
        }).Distinct().Count());

    [Fact]
    public void Dice_are_fair()
    {
        var dice = new Dice { Seed = 1 };
        // Throws 6000 times, groups equal results, sorts them by value and rounds each count to
        // thousands, so chance may move a count by several hundred without harm. A result that
        // should not occur would add an entry and fail even if it came up once.
        int[] Thrown(Func<int> roll) =>
            [
                .. Enumerable.Range(0, 6000)
                .Select(_ => roll())
                .GroupBy(number => number)
                .OrderBy(group => group.Key)
                .Select(group => (int)Math.Round(group.Count() / 1000.0)),
            ];
        // Both bounds can be thrown: 4, 5 and 6 get about 2000 each.
        Assert.Equal([2, 2, 2], Thrown(() => dice.Between(4, 6)));
        // The weights add up to 6, so 1, 2 and 3 come about 1000, 2000 and 3000 times. Weight 0
        // must not come at all, which is why there are three entries for four numbers.
        Assert.Equal([1, 2, 3], Thrown(() => dice.PickWeighted([0, 1, 2, 3], weight => weight)));
        Assert.Equal([1, 1, 1, 1, 1, 1], Thrown(() =>
        {
            // A fresh array makes each shuffle start from the same order. The first two cards
            // settle the third, so their two digits name one of the 6 possible orders.
            int[] cards = [1, 2, 3];
            dice.Shuffle(cards);
            return cards[0] * 10 + cards[1];
        }));
    }

    [Fact]
    public void Who_hits_a_thorny_one_pays()
    {
        var battle = Open("poke", "thorny");

        Same(
            battle.Play("poke", 1),
            "card energy 2",
            "hp 1 -6 shield 0 left 14 by 0 last",
            "notice 1 가시3",
            "hp 0 -3 shield 0 left 47 by 1 last",
            "hand 0");
        Assert.Contains("hp 0 -6 shield 0 left 44 by 1 last", Tell(Open("medley", "thorny").Play("medley", 1)));   // for each of two hits
        battle = Open("sweep", "thorny thorny wall");
        // With 31 HP the first monster survives the sweep of 30 by 1, while the second, just as
        // thorny, falls. All hits are told before any thorns, and the player pays 3 and not 6.
        battle.State.Monsters[0].MaxHp = battle.State.Monsters[0].Hp = 31;
        // The dead don't strike back.
        Same(
            battle.Play("sweep"),
            "card energy 2",
            "hp 1 -30 shield 0 left 1 by 0 last",
            "hp 2 -30 shield 0 left 0 by 0 last",
            "hp 3 -30 shield 0 left 0 by 0 last",
            "notice 1 가시3",
            "hp 0 -3 shield 0 left 47 by 1 last",
            "hand 0");
    }

    [Theory]
    // 50 % less, 20 % more.
    [InlineData(StageType.EnemyNormal, 20, "elite1 elite2 boss1")]
    [InlineData(StageType.EnemyElite, 14, "elite2 normal1 boss1")]
    [InlineData(StageType.EnemyBoss, 20, "elite1 elite2 normal1")]
    public void A_snack_for_elites_works_and_is_used_up_there(StageType stage, int hp, string left)
    {
        var setup = Setup("sweep", "mole", snacks: "elite1 elite2 normal1 boss1 any1");
        setup.Stage.Type = stage;
        var battle = Battle.Start(setup, Book);
        // The percentages are added and not applied in turn: 20 * (100 - 50 + 20) / 100 = 14,
        // where one after the other would give 12. On the other stages the mole keeps its 20.
        Assert.Equal(hp, battle.State.Monsters[0].Hp);
        battle.GiveTurn();
        battle.Play("sweep");
        // any1 is gone after a battle on each of the stages. elite2 outlasts even the elite
        // battle, where elite1 is used up.
        Assert.Equal(left, string.Join(' ', battle.State.Snacks.Select(snack => snack.InstanceBuffId)));

        // The setup still holds five snacks although the battle before used some up, because a
        // battle removes them from its own list. With 3 uses to begin with, one battle brings the
        // lowest count to 2 and removes none.
        setup.Snacks.ForEach(snack => snack.RemainTurnCount = 3);
        battle = Battle.Start(setup, Book);
        battle.GiveTurn();
        battle.Play("sweep");
        Assert.Equal((5, 2), (battle.State.Snacks.Count, battle.State.Snacks.Min(snack => snack.RemainTurnCount)));   // good for two more
    }

    [Fact]
    public void Who_drinks_heals_a_share_of_what_an_attack_took()
    {
        var battle = Open("poke", "mole", hp: 40);
        new Fight(battle.State, Book, isSilent: true).Give(battle.State.Player, BuffId.Vampire, 50);
        // Half of the poke's 6 damage: 40 + 3 = 43.
        Assert.Contains("hp 0 3 shield 0 left 43 by 0 last", Tell(battle.Play("poke", 1)));

        battle = Open("sweep", "mole", hp: 40);
        new Fight(battle.State, Book, isSilent: true).Give(battle.State.Player, BuffId.Vampire, 50);
        // The share is taken from the HP really lost. The sweep strikes for 30, but the mole had
        // only 20, so 10 are healed and not 15.
        Assert.Contains("hp 0 10 shield 0 left 50 by 0 last", Tell(battle.Play("sweep")));   // also of the one that wins

        battle = Open("medley poke", "wall", hp: 40);
        new Fight(battle.State, Book, isSilent: true).Give(battle.State.Player, BuffId.Vampire, 75);
        // The hits are added up before the share is taken: 75 % of 4 is 3. Healing 1.5 per hit
        // would have to be rounded and could not come to 3.
        Assert.Contains("hp 0 3 shield 0 left 43 by 0 last", Tell(battle.Play("medley", 1)));   // two hits of 2
        battle.TurnEnd();
        battle.GiveTurn();
        Assert.DoesNotContain("notice 0 흡혈75", Tell(battle.Play("poke", 1)));   // the wall's shield took it all
    }

    [Fact]
    public void A_special_behaviour_takes_the_place_of_the_plan_once()
    {
        var battle = Open("sweep poke", "giant");

        // The sweep sets off the special behaviour, which replaces the announced plan at once, in
        // the answer to the card itself.
        Same(battle.Play("sweep"), "card energy 2", "hp 1 -30 shield 0 left 170 by 0 last", "plan 1 버프 special", "hand 1");
        Assert.DoesNotContain("special", string.Concat(Tell(battle.Play("poke", 1))));
        // The special behaviour runs instead of the giant's deadly attack, so the player lives to
        // see the next turn.
        Assert.Contains("buffs 1 by 1: 파워2", Tell(battle.TurnEnd()));
        Assert.Null(battle.State.Monsters[0].LastHabit);   // no habit follows from it
        Assert.Contains("plan 1 일반공격", Tell(battle.GiveTurn()));

        var stunned = Open("sweep nap", "giant");
        stunned.Play("sweep");
        stunned.Play("nap", 1);
        stunned.TurnEnd();
        // The stun kept the giant from acting, so the special behaviour was not used up and is
        // announced again.
        Assert.Contains("plan 1 버프 special", Tell(stunned.GiveTurn()));   // it is still to come
    }

    [Fact]
    public void Each_special_behaviour_comes_in_its_turn()
    {
        var battle = Open("guard", "it", book: With(special: "조건:턴(2);효과:내버프(파워,2);의도:버프\n조건:턴(4);효과:내버프(파워,5);의도:버프"));
        // The numbers are read at the start of turns 2 to 6, before the monster acts. What it does
        // in turn 2 shows from turn 3 on (2), and what it does in turn 4 shows from turn 5 on (2 +
        // 5 = 7).
        Assert.Equal([0, 2, 2, 7, 7], Enumerable.Range(1, 5).Select(_ =>
        {
            battle.TurnEnd();
            battle.GiveTurn();
            return battle.State.Monsters[0].Count(BuffId.Power);
        }));
    }

    /// <summary>Of the third grade nothing is written: it does what the second one does.</summary>
    [Theory]
    [InlineData(1, 96), InlineData(2, 91), InlineData(3, 91)]
    public void A_card_does_what_its_grade_says(int grade, int left)
    {
        var setup = Setup("it", "it");
        setup.Deck[0].Grade = grade;
        var battle = Battle.Start(setup, With("효과:일반공격(4)\n대상:모든적군", better: "효과:일반공격(9)\n대상:모든적군"));
        battle.GiveTurn();
        battle.Play("it");
        // The monster has 100 HP, so 96 means the plain effect of 4 and 91 the better one of 9.
        Assert.Equal(left, battle.State.Monsters[0].Hp);
    }

    /// <summary>
    /// The card is of the attack kind, but its effect deals no damage. The answer still carries an
    /// HP line of 0 for the target, marked "last", between the card and the hand.
    /// </summary>
    [Fact]
    public void An_attack_that_hits_nobody_is_told_as_one_that_takes_nothing() =>
        Same(
            Open("it", "mole", book: With("효과:방패부수기\n대상:선택적군", kind: SkillType.Attack)).Play("it", 1),
            "card energy 3",
            "hp 1 0 shield 0 left 20 by 0 last",
            "hand 0");

    /// <summary>Who follows another monster runs when that one is gone; when all have run, the battle is won.</summary>
    [Fact]
    public void Followers_run_and_only_the_fallen_count_as_defeated()
    {
        var battle = Open("it sweep", "mole wall wall", book: With("효과:고정피해(20)\n대상:선택적군"));
        // A follower names its leader by monster id in the buff's AdditionalValue. Both walls are
        // given the mole, then the first of them is turned to "wall" so that the mole's fall
        // doesn't concern it.
        foreach (var wall in battle.State.Monsters.Skip(1))
            new Fight(battle.State, Book, isSilent: true).Give(wall, BuffId.Minion, 1, "mole");
        battle.State.Monsters[1].Buffs[BuffId.Minion].AdditionalValue = "wall";
        battle.TurnEnd();
        battle.GiveTurn();
        // A full turn with the mole alive changes nothing; nobody runs while the leader stands.
        Assert.Equal(3, battle.State.Monsters.Count);
        Same(battle.Play("it", 1), "card energy 3", "hp 1 -20 shield 0 left 0 by 0 last", "leaves 3", "hand 1");
        Assert.Equal((1, BattlePhase.PlayerTurn), (battle.State.Defeated, battle.State.Phase));
        // Now the last wall follows the fallen mole too and runs during TurnEnd. That wins the
        // battle, and Defeated stays at 1 because a monster that runs is not counted.
        battle.State.Monsters[0].Buffs[BuffId.Minion].AdditionalValue = "mole";
        battle.TurnEnd();
        Assert.Equal((1, BattlePhase.Won), (battle.State.Defeated, battle.State.Phase));
    }

    [Fact]
    public void Monsters_change_their_shape_and_call_others()
    {
        // The replaced monster keeps its place but comes with the HP and a fresh plan of the new
        // kind. The notice of the buff is told before the change it causes.
        Same(
            Open("sweep", "egg").Play("sweep"),
            "card energy 2",
            "hp 1 -30 shield 0 left 1 by 0 last",
            "notice 1 버티기1",
            "replaced 1 mole 20",
            "plan 1 일반공격&디버프",
            "hand 0");
        // The jelly falls from 40 to 10 HP, and the two moles share what is left: 5 each, not
        // their usual 20.
        Same(
            Open("sweep", "jelly").Play("sweep"),
            "card energy 2",
            "hp 1 -30 shield 0 left 10 by 0 last",
            "notice 1 분열150",
            "replaced 1 mole 5 2 mole 5",
            "plan 1 일반공격&디버프",
            "plan 2 일반공격&디버프",
            "hand 0");
        Assert.Contains("joins 2 mole", Tell(Open("guard", "caller").TurnEnd()));
        // A hit of 19 leaves 21 of 40 HP, just above half, and nothing happens; 20 leaves exactly
        // half, which is enough to split.
        foreach (var (hit, monsters) in ((int, string)[])[(19, "jelly"), (20, "mole mole")])   // at half of its HP
        {
            var half = Open("it", "jelly", book: With($"효과:고정피해({hit})\n대상:모든적군"));
            half.Play("it");
            Assert.Equal(monsters, string.Join(' ', half.State.Monsters.Select(monster => monster.MonsterId)));
        }

        // The wall has 20 HP and the buff says 50 percent. At 11 it stays, at 10 the mole takes
        // its place with its own full 20 HP rather than with what the wall had left.
        foreach (var (hit, rider) in ((int, string)[])[(9, "wall 11"), (10, "mole 20")])   // who rides gets off, and is whole
        {
            var ride = Open("it", "wall", book: With($"효과:고정피해({hit})\n대상:모든적군"));
            new Fight(ride.State, Book, isSilent: true).Give(ride.State.Monsters[0], BuffId.RideOff, 50, "mole");
            ride.Play("it");
            Assert.Equal(rider, string.Join(' ', ride.State.Monsters.Select(monster => $"{monster.MonsterId} {monster.Hp}")));
        }

        // Poison of 25 leaves the jelly 15 HP, and half of that is rounded down to 7 for each
        // mole. The split happens within the monster's turn, which then ends without an attack
        // from the newcomers.
        var battle = Open("guard", "jelly");
        new Fight(battle.State, Book, isSilent: true).Give(battle.State.Monsters[0], BuffId.Poison, 25);
        // What the poison left over waits for its turn.
        Same(battle.TurnEnd()[^4..], "notice 1 분열150", "replaced 1 mole 7 2 mole 7", "end 1", "monsters done");
    }

    [Fact]
    public void Choosing_cards_to_discard_comes_before_the_card()
    {
        var battle = Open("sort poke guard guard", "wall");
        var sort = battle.Find("sort");

        // The card can't be played until its choice has been made.
        Same(battle.UseSkillCard(sort, 0), "refused, hand 4");
        // A choice is taken whole or not at all: an empty one is refused, and so is one that
        // contains the sorting card itself beside a valid card. A refusal sends the hand again, a
        // success only the count.
        Same(battle.DiscardSelectCard([], sort), "discarded 0", "hand 4");
        Same(battle.DiscardSelectCard([battle.Find("poke"), sort], sort), "discarded 0", "hand 4");
        Same(battle.DiscardSelectCard([battle.Find("poke")], sort), "discarded 1");
        // The choice for this card has been made; a second one would throw away cards for nothing.
        Same(battle.DiscardSelectCard([battle.Find("guard")], sort), "discarded 0", "hand 3");
        Same(battle.UseSkillCard(sort, 0), "card energy 2", "hand 3");   // the discarded card is drawn again

        battle = Open("sort poke guard guard guard", "wall");
        // Two at most.
        Same(
            battle.DiscardSelectCard(
                [.. battle.State.Hand.Where(card => card.SkillId == "guard").Select(card => card.InstanceId)],
                battle.Find("sort")),
            "discarded 0",
            "hand 5");
        battle.State.Energy = 0;
        // Nobody throws cards away for one that can't be paid.
        Same(battle.DiscardSelectCard([battle.Find("poke")], battle.Find("sort")), "discarded 0", "hand 5");

        battle = Open("sort poke", "wall");
        battle.DiscardSelectCard([battle.Find("poke")], battle.Find("sort"));
        battle.TurnEnd();
        battle.GiveTurn();
        // The card comes back in the next hand with the same id, so a remembered choice would
        // wrongly let it be played at once.
        Same(battle.UseSkillCard(battle.Find("sort"), 0), "refused, hand 2");   // the choice was for that turn
    }

    [Theory]
    [InlineData("버리기", 1, 0), InlineData("소멸", 0, 1), InlineData("영구소멸", 0, 0)]
    public void Where_chosen_cards_go(string word, int used, int vanished)
    {
        // The word completes the name of the effect and decides where the card goes: to the grave,
        // to the vanished cards or to neither. Two cards stay in the hand because "it" has not
        // been played yet, only chosen for.
        var battle = Open("it guard guard", "wall", book: With($"효과:카드선택{word}(1,1)"));
        battle.DiscardSelectCard([battle.Find("guard")], battle.Find("it"));
        Assert.Equal((2, used, vanished), (battle.State.Hand.Count, battle.State.Grave.Count, battle.State.Vanished.Count));
    }

    [Fact]
    public void What_a_monster_demands_is_thrown_away_once_in_the_next_turn()
    {
        var battle = Open("guard guard guard", "it", book: With(habits: "효과:카드선택버리기(1,2);대상:플레이어;의도:카드"));
        // The id -1 stands for no card of the player's and marks the answer to a monster's demand.
        Same(battle.DiscardSelectCard([battle.Find("guard")], -1), "discarded 0", "hand 3");   // nobody has asked yet
        battle.TurnEnd();
        battle.GiveTurn();

        // The demand made in the monster's turn is now open. A refused answer repeats its bounds
        // with the hand, so the client can ask again.
        Same(battle.DiscardSelectCard([], -1), "discarded 0", "hand 3 throws 1 to 2");
        Same(battle.DiscardSelectCard([.. battle.State.Hand.Take(2).Select(card => card.InstanceId)], -1), "discarded 2", "hand 1");
        // One valid answer settles the demand, and a second is refused although a card is left.
        Same(battle.DiscardSelectCard([battle.Find("guard")], -1), "discarded 0", "hand 1");
        Assert.Equal(2, battle.State.Grave.Count);

        battle.TurnEnd();
        battle.GiveTurn();
        // Without a plan the monster makes no new demand in this turn, so the only one that could
        // still be open is the unanswered one from the turn before.
        battle.State.Monsters[0].Plan = null;
        battle.TurnEnd();
        battle.GiveTurn();
        Same(battle.DiscardSelectCard([battle.Find("guard")], -1), "discarded 0", "hand 3");   // a demand is over with its turn
    }

    [Fact]
    public void Choosing_cards_to_enchant_comes_after_the_card()
    {
        var battle = Open("polish poke guard", "wall");
        // The values are set by hand to see that they survive when the card is exchanged for its
        // better form.
        var poke = battle.State.Hand.Find(card => card.SkillId == "poke")!;
        (poke.C_AtkValue, poke.Grade, poke.Stack) = (3, 2, 4);

        Same(battle.Play("polish"), "card energy 3", "hand 2", "choose 1 to 1");
        // A guard has no better form, so it is refused and the question stays open with the same
        // bounds.
        Same(battle.EnchantSelectCard([battle.Find("guard")]), "hand 2", "choose 1 to 1");
        Same(battle.EnchantSelectCard([battle.Find("poke")]), "enchanted poke_plus", "hand 2");
        // What it had gained stays with it.
        Assert.Equal(
            (3, 2, 4),
            battle.State.Hand.Find(card => card.SkillId == "poke_plus") is { } better
                ? (better.C_AtkValue, better.Grade, better.Stack)
                : default);
        // The question has been answered, so another choice changes nothing and brings back just
        // the hand.
        Same(battle.EnchantSelectCard([battle.Find("poke_plus")]), "hand 2");

        battle = Open("it poke guard", "wall", book: With("효과:카드선택강화(2,2)"));
        // The effect wants at least two cards, but the guard can't be improved. A question that
        // nobody could answer is not asked at all.
        Same(battle.Play("it"), "card energy 3", "hand 2");   // only one could be better

        battle = Open("it poke poke poke", "wall", book: With("효과:카드선택강화(1,2)"));
        battle.Play("it");
        int[] pokes = [.. battle.State.Hand.Select(card => card.InstanceId)];
        // Three cards are more than the upper bound of 2. None of them is improved, and the
        // question is repeated.
        Same(battle.EnchantSelectCard(pokes), "hand 3", "choose 1 to 2");
        Same(battle.EnchantSelectCard(pokes[..2]), "enchanted poke_plus poke_plus", "hand 3");

        battle = Open("polish poke poke guard", "wall");
        battle.Play("polish");
        Same(
            battle.EnchantSelectCard([.. battle.State.Hand.Where(card => card.SkillId == "poke").Select(card => card.InstanceId)]),
            "hand 3",
            "choose 1 to 1");
        Same(battle.EnchantSelectCard([]), "hand 3", "choose 1 to 1");
        // A quick hand plays on before it is asked.
        Assert.Contains("choose 1 to 1", Tell(battle.Play("guard")));
        Same(battle.EnchantSelectCard([battle.Find("poke")]), "enchanted poke_plus", "hand 2");

        battle = Open("polish polish poke poke", "wall");
        battle.Play("polish");
        // The upper bounds of both cards are added while the lower one stays at 1.
        Assert.Contains("choose 1 to 2", Tell(battle.Play("polish")));   // one question for both

        battle = Open("polish poke guard", "wall");
        battle.Play("polish");
        // Ending the turn drops the open question, so the same choice in the next turn improves
        // nothing.
        battle.TurnEnd();
        battle.GiveTurn();
        Assert.DoesNotContain("enchanted poke_plus", Tell(battle.EnchantSelectCard([battle.Find("poke")])));
    }

    [Theory]
    [InlineData("poke", 0)]       // no target
    [InlineData("poke", 2)]       // nobody there
    [InlineData("soot", 0)]       // cannot be played
    [InlineData("price", 0)]      // would cost the last HP
    [InlineData("medley", 1)]     // too little energy
    public void A_refused_card_changes_nothing(string card, int target)
    {
        // Two guards leave 1 of 3 energy: enough for a poke, which must therefore fail for its
        // target, but not for the medley, which costs 2. The 5 HP are what the price would take.
        var battle = Open("guard guard medley poke price", "wall", hp: 5);
        if (card == "soot") battle = Open("soot", "wall");
        else
        {
            battle.Play("guard");
            battle.Play("guard");
        }
        // The whole state is compared as text, so even a small side effect, such as energy paid
        // before the refusal, would show.
        var before = JsonSerializer.Serialize(battle.State);

        Assert.StartsWith("refused", Assert.Single(Tell(battle.Play(card, target))));
        // No card in the hand has the id 99; an unknown card is refused just like one that can't
        // be played.
        Assert.StartsWith("refused", Assert.Single(Tell(battle.UseSkillCard(99, 1))));
        Assert.Equal(before, JsonSerializer.Serialize(battle.State));
    }

    [Fact]
    public void A_request_out_of_turn_changes_nothing_and_helps_the_client_on()
    {
        var battle = Open("guard poke", "wall");
        // Asked for a turn that is already running, the battle tells the same turn, plan and hand
        // once more. The turn stays 1 and no cards are drawn.
        Same(battle.GiveTurn(), "turn 1 energy 3", "plan 1 방어", "hand 2");

        battle.TurnEnd();
        var before = JsonSerializer.Serialize(battle.State);
        // The monsters have acted already and must not act twice, so the answer only says that
        // they are done. The client can then go on to GiveTurn.
        Same(battle.TurnEnd(), "monsters done");
        Same(battle.UseSkillCard(1, 1), "refused, hand 0");
        Assert.Equal(before, JsonSerializer.Serialize(battle.State));
    }

    [Fact]
    public void Dusk_ends_a_battle_that_nobody_wins()
    {
        var battle = Open("guard", "wall");
        while (battle.State.Phase != BattlePhase.Ended)
        {
            // Both values are read before the turn passes. The wall does no damage, so the HP lost
            // by the next start must equal the buff shown before; while there is none, the count
            // is 0 and no loss is expected.
            var (told, hp) = (battle.State.Player.Count(BuffId.Dusk), battle.State.Player.Hp);
            battle.TurnEnd();
            battle.GiveTurn();
            Assert.Equal(told, hp - battle.State.Player.Hp);
        }
        Assert.Equal(24, battle.State.Turn);
    }

    /// <summary>
    /// Random battles with everything that the stage has: none hangs, and stored and read again after every request they go the
    /// same way.
    /// </summary>
    [Fact]
    public void A_resumed_battle_equals_one_that_was_never_interrupted()
    {
        for (ulong seed = 1; seed <= 60; seed++)
        {
            var setup = Setup(
                "poke poke poke guard guard medley sweep price sort polish venom nap soot",
                seed % 2 == 0 ? "thorny jelly cook" : "egg caller wall",
                snacks: "bun1 pie1",
                seed: seed);
            // Both runs use the same setup and seed and must agree in every answer, letter by
            // letter.
            Assert.Equal(Run(setup, isInterrupted: false), Run(setup, isInterrupted: true));
        }
    }

    private static string Run(BattleSetup setup, bool isInterrupted)
    {
        var battle = Battle.Start(setup, Book);
        // These dice make the player's choices and are kept apart from the battle's own. They are
        // not rebuilt on interruption, so both runs make the same choices as long as the battles
        // agree.
        var dice = new Dice { Seed = setup.Seed };
        var told = new List<string>();
        while (!battle.State.IsOver)
        {
            if (isInterrupted)
            {
                // Only BattleState passes through the text; the Battle around it is thrown away.
                // Anything a battle remembered outside its state, or that the JSON options left
                // out, would make the two runs differ.
                var stored = JsonSerializer.Serialize(battle.State, MessageJson.Options);
                battle = new(JsonSerializer.Deserialize<BattleState>(stored, MessageJson.Options)!, Book);
            }
            told.AddRange(Step(battle, dice).Select(MessageJson.Write));
            Assert.All(battle.State.Everyone, fighter => Assert.True(fighter.Hp >= 0 && fighter.Shield >= 0));
            // The limit on turns turns a battle that never ends into a failed test instead of an
            // endless loop.
            Assert.True(battle.State.Energy >= 0 && battle.State.Badges >= 0 && battle.State.Turn < 30);
        }
        return string.Join('\n', told);
    }

    /// <summary>
    /// Makes one random request that suits the state. Some are refused, such as a target that isn't
    /// there or a card that can't be paid, and that is welcome: a refusal must survive storing as
    /// well.
    /// </summary>
    private static List<ResponseHeader> Step(Battle battle, Dice dice)
    {
        var hand = battle.State.Hand;
        if (battle.State.Phase != BattlePhase.PlayerTurn) return battle.GiveTurn();
        // The empty hand has to be checked before a card is picked from it below.
        if (hand.Count == 0 || dice.Next(6) == 0) return battle.TurnEnd();
        var card = dice.Pick(hand);
        // A sorting card needs its choice first, as long as another card is there to be thrown
        // away; Chosen tells whether that was done. After that an open question about improving
        // comes before playing. A card that doesn't fit leaves the question open, and a later pick
        // or the end of the turn settles it.
        return card.SkillId == "sort"
            && hand.Count > 1
            && !battle.State.Chosen.Contains(card.InstanceId) ? battle.DiscardSelectCard(
                [hand.First(other => other != card).InstanceId],
                card.InstanceId)
            : battle.State.Enchant.Max > 0 ? battle.EnchantSelectCard([card.InstanceId])
            : battle.UseSkillCard(card.InstanceId, dice.Next(3) + 1);
    }
}

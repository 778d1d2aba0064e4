/*
 * Checks what a snack or a buff changes by fighting small scripted battles. Play is a lazy
 * iterator that fights three fixed turns and yields a named snapshot after each step, and Facts
 * turns the battle state into the numbers of that snapshot. FirstChange walks two such runs side
 * by side, one with the effect and one without, and words the first difference, which two of the
 * theories compare with their rows. When_a_snack_acts takes another path: it fights its own three
 * turns and listens for notices in the replies. The two compared runs have to take the same steps,
 * or their moments would not pair up.
 */
using Vantor.Model;
using Vantor.Server.Battles;
using static Vantor.Model.InstanceBuffType;

namespace Vantor.Server.Tests.Battles;

/// <summary>What each snack and each buff changes, and when one first sees it, against the same battle without it.</summary>
public class ChangeTests
{
    /// <summary>
    /// A row names the first moment that differs and by how much. A poke deals 6 and the two
    /// monsters have 100 and 20 HP, so a 50 percent HP rate gives foes+60 and 50 percent more
    /// attack gives foes-3. The LOWHP_INSTANT_KILL rows show that the limit is inclusive: the first
    /// poke leaves 94, enough for the value 94, while 93 has to wait for the second poke, card 3,
    /// when 88 are left.
    /// </summary>
    [Theory]
    [InlineData(INSTANCE_BUFF_ENEMY_ATTACK_DECREASE, "50", "end 1: hp+2")]
    [InlineData(INSTANCE_BUFF_ENEMY_ATTACK_INCREASE, "50", "end 1: hp-2")]
    [InlineData(INSTANCE_BUFF_NORMAL_HP_INCREASE_RATE, "50", "turn 1: foes+60")]
    [InlineData(INSTANCE_BUFF_NORMAL_HP_DECREASE_RATE, "50", "turn 1: foes-60")]
    [InlineData(INSTANCE_BUFF_ELITE_HP_INCREASE_RATE, "50", "turn 1: foes+60")]
    [InlineData(INSTANCE_BUFF_ELITE_HP_DECREASE_RATE, "50", "turn 1: foes-60")]
    [InlineData(INSTANCE_BUFF_BOSS_HP_INCREASE_RATE, "50", "turn 1: foes+60")]
    [InlineData(INSTANCE_BUFF_BOSS_HP_DECREASE_RATE, "50", "turn 1: foes-60")]
    [InlineData(INSTANCE_BUFF_NORMAL_ATTACK_INCREASE_RATE, "50", "end 1: hp-2")]
    [InlineData(INSTANCE_BUFF_NORMAL_ATTACK_DECREASE_RATE, "50", "end 1: hp+2")]
    [InlineData(INSTANCE_BUFF_ELITE_ATTACK_INCREASE_RATE, "50", "end 1: hp-2")]
    [InlineData(INSTANCE_BUFF_ELITE_ATTACK_DECREASE_RATE, "50", "end 1: hp+2")]
    [InlineData(INSTANCE_BUFF_BOSS_ATTACK_INCREASE_RATE, "50", "end 1: hp-2")]
    [InlineData(INSTANCE_BUFF_BOSS_ATTACK_DECREASE_RATE, "50", "end 1: hp+2")]
    [InlineData(INSTANCE_BUFF_NORMAL_ATTACK_INCREASE, "2", "end 1: hp-2")]
    [InlineData(INSTANCE_BUFF_NORMAL_ATTACK_DECREASE, "2", "end 1: hp+2")]
    [InlineData(INSTANCE_BUFF_ELITE_ATTACK_INCREASE, "2", "end 1: hp-2")]
    [InlineData(INSTANCE_BUFF_ELITE_ATTACK_DECREASE, "2", "end 1: hp+2")]
    [InlineData(INSTANCE_BUFF_BOSS_ATTACK_INCREASE, "2", "end 1: hp-2")]
    [InlineData(INSTANCE_BUFF_BOSS_ATTACK_DECREASE, "2", "end 1: hp+2")]
    [InlineData(INSTANCE_BUFF_STRENGTH_INCREASE, "2", "turn 1: Power +2")]
    [InlineData(INSTANCE_BUFF_STRENGTH_DECREASE, "2", "turn 1: Power -2")]
    [InlineData(INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK, "2", "turn 1, card 1: foes-2")]
    [InlineData(INSTANCE_BUFF_DEFENCE_CARD_DEFENCE_INCREASE, "2", "turn 2, card 1: Defence +2")]
    [InlineData(INSTANCE_BUFF_TURNEND_ADD_DEFENCE_BUFF, "2", "end 1: hp+2")]
    [InlineData(INSTANCE_BUFF_RANDOM_ENEMY_WEAK, "2", "turn 1: their Weak +2")]
    [InlineData(INSTANCE_BUFF_ENEMY_KILL_AND_HEAL, "2", "turn 3, card 1: hp+2")]
    [InlineData(INSTANCE_BUFF_INCREASE_ENERGY, "2", "turn 1: mana+2")]
    [InlineData(INSTANCE_BUFF_THIRD_TURN_ATTACK, "2", "turn 3: foes-4")]
    [InlineData(INSTANCE_BUFF_BATTLE_START_DEFENCE, "2", "turn 1: Defence +2")]
    [InlineData(INSTANCE_BUFF_INCREASE_GIVETURN_DRAW_COUNT, "2", "turn 1: hand+2")]
    [InlineData(INSTANCE_BUFF_TURNSTART_RANDOM_ENEMY_ATTACK, "2", "turn 1: foes-2")]
    [InlineData(INSTANCE_BUFF_LOWHP_INSTANT_KILL, "94", "turn 1, card 1: foes-94")]
    [InlineData(INSTANCE_BUFF_LOWHP_INSTANT_KILL, "93", "turn 1, card 3: foes-88")]
    [InlineData(INSTANCE_BUFF_USE_ATTACK_CARD_FIXED_DAMAGE, "2", "turn 1, card 1: foes-2")]
    [InlineData(INSTANCE_BUFF_ADD_BUFF_RECOVERY, "2", "turn 1: Recovery +2")]
    [InlineData(INSTANCE_BUFF_THIRD_TURN_ADD_DEFENCE, "2", "turn 3: Defence +2")]
    [InlineData(INSTANCE_BUFF_ALL_ENEMY_GET_POWER, "2", "turn 1: their Power +4")]
    [InlineData(INSTANCE_BUFF_FIRST_USE_CARD_TWICE_VANISH, "", "turn 1, card 1: foes-6")]
    [InlineData(INSTANCE_BUFF_LOW_HP_ATTACK_INCREASE, "48,2", "turn 1: AttackIncrease +2")]
    [InlineData(INSTANCE_BUFF_LOW_HP_ATTACK_INCREASE, "47,2", "turn 2: AttackIncrease +2")]
    [InlineData(INSTANCE_BUFF_USE_ABNORMAL_CARD_5GOLD, "2", "turn 1, card 5: badges-2")]
    [InlineData(INSTANCE_BUFF_DEFENCE_TWICE_DAMAGE, "50", "turn 2, card 2: foes-3")]
    [InlineData(INSTANCE_BUFF_USE_THREE_ATTACK_GET_MANA, "2", "turn 1, card 4: mana+2")]
    [InlineData(INSTANCE_BUFF_BIG_DAMAGE_AND_HEAL, "6,2", "turn 1, card 1: hp+2")]
    [InlineData(INSTANCE_BUFF_BIG_DAMAGE_AND_HEAL, "7,2", "turn 3, card 1: hp+4")]
    [InlineData(INSTANCE_BUFF_NOT_VANISH_MANA, "", "end 1: mana+3")]
    [InlineData(INSTANCE_BUFF_ATTACK_ALL_UNUSE_MANA, "2", "end 1: foes-12")]
    [InlineData(INSTANCE_BUFF_SECOND_TURN_GET_IMMUNE, "2", "turn 2: Immune +2")]
    [InlineData(INSTANCE_BUFF_BATTLE_START_GET_THORN, "2", "turn 1: Thorn +2")]
    [InlineData(INSTANCE_BUFF_REDUCE_HP_CONSUME, "2", "turn 1, card 2: hp+2")]
    [InlineData(INSTANCE_BUFF_DECK_SHUFFLE_ADD_DRAW, "2", "turn 2: hand+2")]
    [InlineData(INSTANCE_BUFF_TURNEND_ADD_DEFENCE, "2", "end 1: hp+4 Defence +2")]
    [InlineData(INSTANCE_BUFF_CARD_USE_GET_POWER, "2,3", "turn 1, card 2: Power +3")]
    [InlineData(INSTANCE_BUFF_CARD_USE_GET_DEFENCE, "2,3", "turn 1, card 2: Defence +3")]
    [InlineData(SEASON_INSTANCE_BUFF_NO_POWER_INCREASE_ATTACK, "50", "turn 1, card 1: foes-3")]
    public void A_snack_changes(InstanceBuffType snack, string value, string change)
    {
        // The stage is read from the enum name: INSTANCE_BUFF_ELITE_HP_INCREASE_RATE is fought in
        // an elite stage, and a name with neither word stays in the normal one.
        var stage = StageType.EnemyNormal;
        if ($"{snack}".Contains("ELITE")) stage = StageType.EnemyElite;
        if ($"{snack}".Contains("BOSS")) stage = StageType.EnemyBoss;
        // Both battles get the same stage, so whatever the stage itself does cancels out and only
        // the snack is left. If nothing differs, FirstChange gives null and the row fails.
        Assert.Equal(change, FirstChange(Play(stage, snack, value), Play(stage)));
    }

    /// <summary>Three turns: two pokes, a guard and three pokes, a poke.</summary>
    [Theory]
    [InlineData(INSTANCE_BUFF_BATTLE_START_DEFENCE, "2", "turn 1")]
    [InlineData(INSTANCE_BUFF_RANDOM_ENEMY_WEAK, "2", "turn 1")]
    [InlineData(INSTANCE_BUFF_ALL_ENEMY_GET_POWER, "2", "turn 1")]
    [InlineData(INSTANCE_BUFF_STRENGTH_INCREASE, "2", "turn 1")]
    [InlineData(INSTANCE_BUFF_STRENGTH_DECREASE, "2", "turn 1")]
    [InlineData(INSTANCE_BUFF_BATTLE_START_GET_THORN, "2", "turn 1")]
    [InlineData(INSTANCE_BUFF_ADD_BUFF_RECOVERY, "2", "turn 1")]
    [InlineData(INSTANCE_BUFF_THIRD_TURN_ADD_DEFENCE, "2", "turn 3")]
    [InlineData(INSTANCE_BUFF_TURNSTART_RANDOM_ENEMY_ATTACK, "2", "turn 1, turn 2, turn 3")]
    [InlineData(INSTANCE_BUFF_SECOND_TURN_GET_IMMUNE, "2", "turn 2")]
    [InlineData(INSTANCE_BUFF_THIRD_TURN_ATTACK, "2", "turn 3")]
    [InlineData(INSTANCE_BUFF_USE_ATTACK_CARD_FIXED_DAMAGE, "2", "card 1.1, card 1.2, card 2.2, card 2.3, card 2.4, card 3.1")]
    [InlineData(INSTANCE_BUFF_USE_THREE_ATTACK_GET_MANA, "2", "card 2.4")]
    [InlineData(INSTANCE_BUFF_CARD_USE_GET_POWER, "3,2", "card 2.1, card 2.4")]
    [InlineData(INSTANCE_BUFF_TURNEND_ADD_DEFENCE_BUFF, "2", "end 1, end 3")]
    [InlineData(INSTANCE_BUFF_TURNEND_ADD_DEFENCE, "2", "end 1, end 2, end 3")]
    [InlineData(INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK, "2", "card 1.1")]
    public void When_a_snack_acts(InstanceBuffType snack, string value, string script)
    {
        // No second battle is needed here, because the replies themselves tell when the snack
        // acts.
        var battle = Battle.Start(Stage.Setup("guard", "it", snacks: "it"), Stage.With(snack: snack, value: value));
        List<string> acts = [];
        // A moment is noted once, however many notices its replies hold, so the script lists when
        // a snack acts and not how often.
        void Hear(string moment, IEnumerable<ResponseHeader> told)
        {
            if (told.OfType<LocalResponse.NoticeInstanceBuffActive>().Any()) acts.Add(moment);
        }
        // Snacks that count depend on this order. USE_THREE_ATTACK_GET_MANA counts within a turn:
        // the two pokes of turn 1 are not enough, and the third poke of turn 2 is card 2.4.
        // CARD_USE_GET_POWER with "3,2" counts on across turns: the third card is 2.1 and the
        // sixth is 2.4.
        foreach (var (turn, cards) in new[] { "poke poke", "guard poke poke poke", "poke" }.Index())
        {
            // Index counts from 0 and the names from 1, hence the + 1 here and below.
            Hear($"turn {turn + 1}", battle.GiveTurn());
            foreach (var (i, card) in cards.Split(' ').Index())
            {
                // The card goes straight into the hand, so the script does not depend on what is
                // drawn. Its id comes from turn and place: the fourth card of turn 2 is 100 + 10 +
                // 3 = 113. More than ten cards in one turn would run into the ids of the next.
                battle.State.Hand.Add(new() { SkillId = card, Grade = 1, InstanceId = 100 + turn * 10 + i });
                Hear($"card {turn + 1}.{i + 1}", battle.UseSkillCard(100 + turn * 10 + i, 1));
            }
            Hear($"end {turn + 1}", battle.TurnEnd());
        }
        // The moments are joined in the order heard, so one too many, one missing or one out of
        // place fails the row.
        Assert.Equal(script, string.Join(", ", acts));
    }

    /// <summary>
    /// The last two texts are the first change when the player holds the buff and when the first
    /// monster does; an empty one means that nothing else differed in three turns. Stun on the
    /// player reads hand+1 foes+6, because the poke stays in the hand and its 6 damage is missing.
    /// </summary>
    [Theory]
    [InlineData(BuffId.Defence, 2, "", "end 1: hp+2", "turn 1, card 1: foes+2")]
    [InlineData(BuffId.Power, 2, "", "turn 1, card 1: foes-2", "end 1: hp-2")]
    [InlineData(BuffId.Exhaust, 2, "", "turn 1, card 1: foes+1", "end 1: hp+1")]
    [InlineData(BuffId.AddExhaust, 2, "", "turn 1, card 1: foes+1", "")]
    [InlineData(BuffId.Weak, 2, "", "end 1: hp-2", "turn 1, card 1: foes-3")]
    [InlineData(BuffId.AddWeak1, 2, "", "", "turn 3, card 1: foes-3")]
    [InlineData(BuffId.AddWeak2, 2, "", "", "turn 1, card 1: foes-1")]
    [InlineData(BuffId.AddWeak3, 2, "", "end 1: hp-1", "turn 1, card 1: foes-1")]
    [InlineData(BuffId.Corrosion, 2, "", "turn 2, card 1: Defence -2", "")]
    [InlineData(BuffId.AttackIncrease, 50, "", "turn 1, card 1: foes-3", "end 1: hp-2")]
    [InlineData(BuffId.Ginseng, 50, "", "turn 1, card 1: foes-3", "")]
    [InlineData(BuffId.CookEvenOdd, 50, "", "turn 1, card 1: foes-3", "end 1: hp-2")]
    [InlineData(BuffId.BloodyBless, 2, "2", "turn 2: hp-1", "end 1: foes-2")]
    [InlineData(BuffId.BlackWing, 2, "", "turn 1, card 1: foes-6", "")]
    [InlineData(BuffId.FlexibleGloves, 50, "", "end 1: hp+2", "turn 1, card 1: foes+3")]
    [InlineData(BuffId.Boxing, 2, "", "end 1: hp+2", "turn 1, card 1: foes+3")]
    [InlineData(BuffId.Crouch, 2, "2", "", "turn 1, card 1: foes+4")]
    [InlineData(BuffId.Asceticism, 2, "2", "end 1: hp+2", "")]
    [InlineData(BuffId.Anger, 2, "", "", "turn 1, card 1: foes+1")]
    [InlineData(BuffId.VeryAnger, 2, "", "end 1: hp+2", "turn 1, card 1: foes+3")]
    [InlineData(BuffId.Poison, 2, "", "turn 2: hp-2", "end 1: foes-2")]
    [InlineData(BuffId.Poisoning, 2, "", "end 1: hp-2", "end 1: foes-2")]
    [InlineData(BuffId.DecreaseHP, 2, "", "end 1: hp-2", "end 1: foes-2")]
    [InlineData(BuffId.Recovery, 2, "", "end 1: hp+2", "end 1: foes+2")]
    [InlineData(BuffId.PowerRecovery, 2, "", "end 1: hp+2", "end 1: foes+2")]
    [InlineData(BuffId.Metallization, 2, "", "end 1: hp+2", "end 1: their Defence +2")]
    [InlineData(BuffId.NextTurnDefence, 2, "", "turn 2: Defence +2", "end 1: their Defence +2")]
    [InlineData(BuffId.Concrete, 2, "", "turn 3: Defence +1", "")]
    [InlineData(BuffId.GetEnergy, 2, "", "turn 2: mana+2", "")]
    [InlineData(BuffId.EnergyDown, 2, "", "turn 2: mana-2", "")]
    [InlineData(BuffId.DrawDown, 2, "", "turn 2: hand-2", "")]
    [InlineData(BuffId.Cruelty, 2, "", "turn 2: Power +2", "end 1: hp-2 their Power +2")]
    [InlineData(BuffId.LoseStrength, 2, "", "end 1: Power -2", "end 1: their Power -2")]
    [InlineData(BuffId.RestorePower, 2, "", "end 1: Power +2", "end 1: their Power +2")]
    [InlineData(BuffId.Thorn, 2, "", "end 1: foes-2", "turn 1, card 1: hp-2")]
    [InlineData(BuffId.EnhanceThorn, 2, "", "turn 2: Thorn +2", "end 1: their Thorn +2")]
    [InlineData(BuffId.Callus, 2, "", "end 1: Defence +2", "turn 1, card 1: their Defence +2")]
    [InlineData(BuffId.Rage, 2, "", "end 1: Power +2", "turn 1, card 1: their Power +2")]
    [InlineData(BuffId.Revenge, 2, "", "", "turn 3, card 1: their Power +2")]
    [InlineData(BuffId.Frenzy, 2, "공격", "", "turn 1, card 1: their Power +2")]
    [InlineData(BuffId.CrossCounter, 2, "공격", "", "turn 1, card 1: hp-2")]
    [InlineData(BuffId.Frenzy, 2, "방어", "", "turn 2, card 1: their Power +2")]
    [InlineData(BuffId.CrossCounter, 2, "방어", "", "turn 2, card 1: hp-2")]
    [InlineData(BuffId.Vampire, 2, "", "turn 1, card 1: hp+1", "end 1: foes+1")]
    [InlineData(BuffId.Immortal, 2, "", "end 1: hp+4", "turn 1, card 1: foes+6")]
    [InlineData(BuffId.Stun, 2, "", "turn 1, card 1: hand+1 foes+6", "end 1: hp+4")]
    [InlineData(BuffId.ParalysisShot, 2, "", "turn 1, card 1: hand+1 foes+6", "")]
    [InlineData(BuffId.NoDefence, 2, "", "turn 2, card 1: hand+1 Defence -5", "")]
    [InlineData(BuffId.FocusTarget, 2, "", "turn 1, card 3: hand+1 foes+6", "")]
    [InlineData(BuffId.DontTouch, 2, "", "", "turn 1, card 1: hand+1 foes+6")]
    [InlineData(BuffId.Minion, 2, "mole", "", "turn 1, card 1: foes-94")]
    public void A_buff_changes(BuffId buff, int count, string extra, string ofThePlayer, string ofAMonster)
    {
        // Holder 0 is the player and 1 the first monster. The buff itself is passed on as the
        // known difference: its count differs from the first moment on and would hide the effect
        // that the row is about.
        string? Change(int holder) =>
            FirstChange(
                Play(begun: fight => fight.Give(fight.State.Everyone.First(one => one.Index == holder), buff, count, extra)),
                Play(),
                buff);
        // The two results are compared as one pair, so a failure shows both. Null, for no change,
        // becomes the empty text of the rows.
        Assert.Equal((ofThePlayer, ofAMonster), (Change(0) ?? "", Change(1) ?? ""));
    }

    /// <param name="but">what is known to differ</param>
    private static string? FirstChange(IEnumerable<Moment> with, IEnumerable<Moment> without, BuffId but = BuffId.None)
    {
        // Zip takes one moment from each run at a time and the loop returns at the first
        // difference, so neither battle is fought further than needed. Pairing by position works
        // because Play yields the same 14 moments whatever the effect: 7, 4 and 3 in its three
        // turns.
        foreach (var (one, other) in with.Zip(without))
        {
            // Buff keys end in a space, so the test for "Defence " matches the player's key and
            // "their Defence " alike, and one argument serves both holders. The lookup in the
            // other run needs both to have the same keys, which Facts provides. The format writes
            // the sign out, so 26 against 24 reads hp+2.
            var changes = one.Facts
                .Where(fact => fact.Value != other.Facts[fact.Key] && !fact.Key.EndsWith($"{but} "))
                .Select(fact => $"{fact.Key}{fact.Value - other.Facts[fact.Key]:+0;-0}")
                .ToList();
            // Several changes in one moment keep the order in which Facts adds its keys, as in
            // "hp-2 their Power +2"; reordering the keys would break such rows.
            if (changes.Count > 0) return $"{one.Name}: {string.Join(' ', changes)}";
        }
        return null;
    }

    /// <summary>
    /// The numbers are taken when the moment is made, so later steps of the battle do not alter it.
    /// </summary>
    private sealed record Moment(string Name, Dictionary<string, long> Facts);

    /// <summary>Three turns. The player has 24 of 50 HP, and of the two others one hits for 4 and one hides behind 6.</summary>
    private static IEnumerable<Moment> Play(
        StageType stage = StageType.EnemyNormal,
        InstanceBuffType snack = 0,
        string value = "",
        Action<Fight>? begun = null)
    {
        // With nothing but naps in the deck, the order of drawing cannot matter. 24 of 50 HP is 48
        // percent: LOW_HP_ATTACK_INCREASE acts on turn 1 with a limit of 48, but with 47 only on
        // turn 2, once HP has been lost.
        var setup = Stage.Setup("nap nap nap nap nap nap nap", "it wall", hp: 24, snacks: "it");
        setup.Stage.Type = stage;
        // A hit of 4 makes a 50 percent change show as 2 HP at the end of a turn.
        var battle = Battle.Start(setup, Stage.With(habits: "효과:일반공격(4);대상:플레이어;의도:일반공격", snack: snack, value: value));
        // The sweep comes last to give some effects a late first moment: BIG_DAMAGE_AND_HEAL heals
        // from the first poke with a limit of 6, but with 7 it first heals on turn 3.
        foreach (var (turn, cards) in new[] { "poke price poke poke soot", "guard poke", "sweep" }.Index())
        {
            battle.GiveTurn();
            // This runs after the first turn has been given, so effects at the start of the
            // player's turn first show on turn 2, as in "turn 2: hp-2" for Poison. It also runs
            // before the first snapshot, so the buff is there from the first moment on.
            if (turn == 0) begun?.Invoke(new(battle.State, battle.Book, isSilent: true));
            yield return new($"turn {turn + 1}", Facts(battle.State));
            foreach (var (i, card) in cards.Split(' ').Index())
            {
                battle.State.Hand.Add(new() { SkillId = card, Grade = 1, InstanceId = 100 + turn * 10 + i });
                // The target alternates: monster 1 in turns 1 and 3, monster 2 in turn 2.
                battle.UseSkillCard(100 + turn * 10 + i, 1 + turn % 2);
                // A moment is yielded even when the card could not be played, which keeps the two
                // runs in step.
                yield return new($"turn {turn + 1}, card {i + 1}", Facts(battle.State));
            }
            // The monsters act within this call, so their hits, and what buffs do on their turn,
            // show up under "end".
            battle.TurnEnd();
            yield return new($"end {turn + 1}", Facts(battle.State));
        }
    }

    private static Dictionary<string, long> Facts(BattleState state)
    {
        // Monsters are summed rather than told apart, so an effect on both counts twice:
        // ALL_ENEMY_GET_POWER with 2 reads "their Power +4".
        var facts = new Dictionary<string, long>
        {
            ["hp"] = state.Player.Hp,
            ["mana"] = state.Energy,
            ["hand"] = state.Hand.Count,
            ["badges"] = state.Badges,
            ["foes"] = state.Monsters.Sum(monster => monster.Hp),
        };
        // Each buff gets a key for the player and one for the monsters even at a count of 0, so a
        // buff that only one run has can still be looked up in the other.
        foreach (var buff in Enum.GetValues<BuffId>())
            (facts[$"{buff} "], facts[$"their {buff} "]) = (state.Player.Count(buff), state.Monsters.Sum(monster => monster.Count(buff)));
        return facts;
    }
}

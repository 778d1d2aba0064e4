/*
 * Puts together a battle from random rows of the game's tables, lets the random tactic play it to
 * its end, and checks the state after every step. All choices made here come from one dice with
 * the battle's seed, so their order matters: a draw added in between changes everything drawn
 * after it. A failed check throws with the seed, by which the battle can be found again.
 */
using Vantor.Model;
using Vantor.Server.Battles;

namespace Vantor.Bench.Battles;

/// <summary>Battles that no designer would allow: any cards, any monsters, any snacks.
/// Whatever comes together must end, and end soundly.</summary>
public static class Chaos
{
    /// <summary>Fights one such battle; throws when it hangs or leaves a number that cannot be.</summary>
    public static void Fight(BattleBook book, ulong seed)
    {
        var dice = new Dice { Seed = seed };
        var cards = Table.Get<TableSkill>().GetRows();
        var monsters = Table.Get<TableMonster>().GetRows();
        var snacks = Table.Get<TableInstanceBuff>().GetRows();
        var battle = Battle.Start(new()
        {
            Seed = seed,
            Hp = dice.Between(1, 120),
            MaxHp = 120,
            Attack = dice.Next(60),
            Defence = dice.Next(60),
            Badges = dice.Next(100),
            Stage = AnyStage(),
            Deck = [.. Enumerable.Range(1, dice.Between(1, 40)).Select(AnyCard)],
            Snacks = [.. Enumerable.Range(0, dice.Next(6)).Select(AnySnack)],
            MonsterHpPercent = dice.Next(60),
            MonsterAttackPercent = dice.Next(60),
        }, book, isSilent: true);
        // The check is handed over as the tactic's watcher, so a bad state is caught at the step
        // that caused it and not only at the end.
        new RandomTactic().Play(battle, dice, () => Check(battle.State, seed));

        UserStage AnyStage() => new()
        {
            Type = (StageType)dice.Between(1, 3),
            Monsters = Enumerable.Range(1, dice.Between(1, 3)).ToDictionary(place => place, _ => dice.Pick(monsters).Id),
        };

        // Instance ids count from 1 and differ even when the same card is drawn twice, because the
        // tactics find a card in the hand by this id.
        Skill_UserInfo AnyCard(int id) => new() { InstanceId = id, SkillId = dice.Pick(cards).Id, Grade = dice.Between(1, 3) };

        UserInstanceBuffInfo AnySnack(int i) => new() { index = i, InstanceBuffId = dice.Pick(snacks).Id };
    }

    private static void Check(BattleState state, ulong seed)
    {
        // Play goes on until the battle is over, so this limit is what stops an endless one: turn
        // 40 still passes, turn 41 throws.
        if (state.Turn > 40) throw new InvalidOperationException($"battle {seed} does not end");

        bool isSound = state.Energy >= 0
            && state.Badges >= 0
            && state.Hand.Count <= 10
            && state.Monsters.Count <= 3
            && state.Everyone.All(IsSound);
        if (!isSound) throw new InvalidOperationException($"battle {seed} holds a number that cannot be, in turn {state.Turn}");
    }

    private static bool IsSound(Fighter fighter) =>
        fighter.Hp >= 0 && fighter.Hp <= fighter.MaxHp && fighter.Buffs.Values.All(IsSound);

    /// <summary>
    /// A buff that has run out must be gone from the fighter, so a count of 0 fails. Power may also
    /// be negative, and for FocusTarget the count is not looked at.
    /// </summary>
    private static bool IsSound(BuffInfo buff) => buff.BuffId switch
    {
        BuffId.FocusTarget => true,
        BuffId.Power => buff.TurnCount != 0,
        _ => buff.TurnCount > 0,
    };
}

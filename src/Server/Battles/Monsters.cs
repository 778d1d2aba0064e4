/*
 * Turns data rows into monster behaviour. Create rolls a monster's HP and runs its preparations.
 * From then on its state is Plan, an index into the rule's Habits or, with PlanIsSpecial, into its
 * Specials. MakePlan and ChangeMind set that index, Planned turns it back into a behaviour, and
 * TakeTurn runs the behaviour and clears it. Whether a behaviour qualifies is asked of the
 * Conditions table through Holds, and its effects go through Run, which stops as soon as the
 * battle is over or the monster has fallen.
 */
using System.Collections.Frozen;
using Vantor.Model;
using Answer = Vantor.LocalResponse;

namespace Vantor.Server.Battles;

/// <summary>How monsters decide, announce and act.</summary>
internal static class Monsters
{
    private delegate bool Condition(Fight fight, Fighter monster, List<string> arguments);

    /// <summary>
    /// PreviousTurn counts habits from 1 while LastHabit counts from 0: argument 3 matches
    /// LastHabit 2, and a monster without a last habit matches nothing. The conditions on another
    /// monster's HP are false when nobody stands at that place.
    /// </summary>
    private static readonly FrozenDictionary<EnemyBehaviourConditionType, Condition> Conditions =
        new Dictionary<EnemyBehaviourConditionType, Condition>
        {
            [EnemyBehaviourConditionType.Rate] = (_, _, _) => true,   // its weight counts later, among those that hold
            [EnemyBehaviourConditionType.PreviousTurn] = (_, monster, a) => monster.LastHabit + 1 == Number(a, 0),
            [EnemyBehaviourConditionType.Turn] = (fight, _, a) => fight.State.Turn == Number(a, 0),
            [EnemyBehaviourConditionType.EveryFewTurn] = (fight, _, a) => fight.State.Turn % Math.Max(1, Number(a, 0)) == 0,
            [EnemyBehaviourConditionType.OddTurn] = (fight, _, _) => fight.State.Turn % 2 == 1,
            [EnemyBehaviourConditionType.EvenTurn] = (fight, _, _) => fight.State.Turn % 2 == 0,
            [EnemyBehaviourConditionType.MyEnemyHP] = (_, monster, a) => monster.HpPercent <= Number(a, 0),
            [EnemyBehaviourConditionType.MyEnemyHP_2] = (_, monster, a) => monster.HpPercent > Number(a, 0),
            [EnemyBehaviourConditionType.SelectEnemyHP] = (fight, _, a) =>
                At(fight, a) is { } other && other.HpPercent <= Number(a, 1),
            [EnemyBehaviourConditionType.SelectEnemyHP_2] = (fight, _, a) =>
                At(fight, a) is { } other && other.HpPercent > Number(a, 1),
            [EnemyBehaviourConditionType.SelectEnemyDead] = (fight, _, a) => At(fight, a) == null,
            [EnemyBehaviourConditionType.SelectEnemyAlive] = (fight, _, a) => At(fight, a) != null,
            [EnemyBehaviourConditionType.EnemyCount] = (fight, _, a) => fight.State.Monsters.Count <= Number(a, 0),
            [EnemyBehaviourConditionType.Buff] = (_, monster, a) =>
                TypesUtil.FromDescription<BuffId>(a[0]) is { } id && monster.Has(id),
            [EnemyBehaviourConditionType.BuffTurn] = (_, monster, a) =>
                TypesUtil.FromDescription<BuffId>(a[0]) is { } id && monster.Count(id) >= Number(a, 1),
            [EnemyBehaviourConditionType.Elite] = (fight, _, _) => fight.State.Setup.Stage.Type == StageType.EnemyElite,
            [EnemyBehaviourConditionType.PlayerHP] = (fight, _, a) => fight.Player.HpPercent <= Number(a, 0),
            [EnemyBehaviourConditionType.MultiGrade] = (fight, _, a) => fight.State.Setup.RaceGrade >= Number(a, 0),
        }.ToFrozenDictionary();

    /// <summary>
    /// A missing argument reads as 0, which is why EveryFewTurn raises its divisor to at least 1.
    /// </summary>
    private static int Number(List<string> arguments, int position) =>
        position < arguments.Count ? DslUtil.Number(arguments[position]) : 0;

    /// <summary>
    /// Searches by Index, not by position in the list. Null means that nobody is listed at that
    /// place, which SelectEnemyDead takes as dead.
    /// </summary>
    private static Fighter? At(Fight fight, List<string> arguments)
    {
        var place = Number(arguments, 0);
        return fight.State.Monsters.Find(monster => monster.Index == place);
    }

    /// <summary>
    /// All conditions must hold, so a behaviour without any always qualifies.
    /// </summary>
    private static bool Holds(Fight fight, Fighter monster, Enemy_Behaviour behaviour)
    {
        foreach (var condition in behaviour.Conditions)
        {
            // A condition type without an entry in the table throws here, so a new type needs its
            // function before data may use it.
            var holds = Conditions[condition.EnemyBehaviourConditionType];
            if (!holds(fight, monster, condition.Conditions)) return false;
        }
        return true;
    }

    /// <summary>
    /// The percentages build on each other and each division cuts off the fraction: 55 HP with 20
    /// from the setup becomes 66, and -10 from snacks then takes 6, leaving 60.
    /// </summary>
    public static Fighter Create(Fight fight, MonsterRule rule, int place)
    {
        var hp = fight.Dice.Between(rule.Row.MinHp, rule.Row.MaxHp);
        hp += hp * fight.State.Setup.MonsterHpPercent / 100;
        hp += hp * Snacks.MonsterHpPercent(fight) / 100;   // of all that the chapter gives it
        // Reductions must not create a monster with 0 HP, since Run would skip its preparations.
        hp = Math.Max(1, hp);

        var monster = new Fighter { Index = place, MonsterId = rule.Row.Id, Hp = hp, MaxHp = hp };
        // Preparations run before the monster is returned, and nothing here adds it to
        // State.Monsters, so a condition that looks up its own place does not find it through this
        // method.
        foreach (var behaviour in rule.Prepare)
        {
            if (Holds(fight, monster, behaviour)) Run(fight, monster, behaviour);
        }
        return monster;
    }

    /// <summary>What the monster has announced.</summary>
    public static Enemy_Behaviour? Planned(Fighter monster, BattleBook book)
    {
        // Null covers a missing plan, a monster the book does not know and, below, an index past
        // the end of the list.
        if (monster.Plan is not { } plan || book.Monster(monster.MonsterId) is not { } rule) return null;

        var list = monster.PlanIsSpecial ? rule.Specials : rule.Habits;
        return plan < list.Count ? list[plan] : null;
    }

    /// <summary>Decides the monster's next turn and shows it.</summary>
    public static void MakePlan(Fight fight, Fighter monster)
    {
        // A special behaviour that a stun held back is still to come.
        if (monster is { Plan: not null, PlanIsSpecial: true }) fight.Show.Plan(monster);
        // True for a special held back as well as for a new one, so a habit replaces neither.
        // ChangeMind shows only the new one, hence the call above for the other.
        if (ChangeMind(fight, monster)) return;

        monster.PlanIsSpecial = false;
        // Choose may find nothing. Plan is then null, nothing is shown, and the monster's turn
        // passes without a behaviour.
        monster.Plan = Choose(fight, monster, fight.Book.Monster(monster.MonsterId)!.Habits);
        fight.Show.Plan(monster);
    }

    /// <summary>A special behaviour whose moment has come takes the place of whatever was planned.</summary>
    /// <returns>whether the monster now plans a special behaviour</returns>
    public static bool ChangeMind(Fight fight, Fighter monster)
    {
        if (monster is { Plan: not null, PlanIsSpecial: true }) return true;

        var specials = fight.Book.Monster(monster.MonsterId)!.Specials;
        // List order is precedence: the first special that is not done and whose conditions hold
        // wins.
        for (var i = 0; i < specials.Count; i++)
        {
            if (monster.SpecialsDone.Contains(i) || !Holds(fight, monster, specials[i])) continue;

            // Marked when planned, not when carried out. A stun in between loses nothing, because
            // TakeTurn keeps a special plan.
            monster.SpecialsDone.Add(i);
            monster.Plan = i;
            monster.PlanIsSpecial = true;
            fight.Show.Plan(monster);
            return true;
        }
        return false;
    }

    /// <summary>The first habit that is a must, else one drawn by weight, else none.</summary>
    private static int? Choose(Fight fight, Fighter monster, List<Enemy_Behaviour> habits)
    {
        // Weights share the index of their habits, so the position drawn below is the plan itself.
        Span<int> weights = stackalloc int[habits.Count];
        var sum = 0;
        for (var i = 0; i < habits.Count; i++)
        {
            if (!Holds(fight, monster, habits[i])) continue;

            var rate = habits[i].Conditions.Find(
                condition => condition.EnemyBehaviourConditionType == EnemyBehaviourConditionType.Rate);
            // A habit that holds and has no Rate wins at once, even over weighted habits earlier
            // in the list.
            if (rate == null) return i;

            weights[i] = Math.Max(0, Number(rate.Conditions, 0));
            sum += weights[i];
        }
        // Either no habit holds or those that do weigh nothing, so there is nothing to draw from.
        if (sum == 0) return null;

        // The ticket walks through the weights. With 30, 0 and 70, ticket 29 gives habit 0, while
        // ticket 30 becomes 0, passes the empty weight and gives habit 2. It has to be below the
        // sum, or the walk would leave the list.
        var ticket = fight.Dice.Next(sum);
        var drawn = 0;
        while (ticket >= weights[drawn])
        {
            ticket -= weights[drawn];
            drawn++;
        }
        return drawn;
    }

    /// <summary>The monster's turn: it does what it announced, unless it is stunned.</summary>
    public static void TakeTurn(Fight fight, Fighter monster)
    {
        fight.Show.Add(new Answer.GiveTurn { _index = monster.Index, turnCount = fight.State.Turn });
        Buffs.Tick(fight, monster, isStart: true);
        fight.React();

        // Poison may have felled it, or turned it into something that acts from the next turn on.
        if (fight.State.IsOver || !fight.State.Monsters.Contains(monster)) return;

        if (monster.Buffs.TryGetValue(BuffId.Stun, out var stun))
        {
            fight.Show.Notice(monster, stun);
            // A stunned monster loses its habit but keeps a special for a later turn.
            if (!monster.PlanIsSpecial) monster.Plan = null;
        }
        else if (Planned(monster, fight.Book) is { } behaviour)
        {
            // Only habits are remembered, so PreviousTurn looks past a special to the habit before
            // it.
            if (!monster.PlanIsSpecial) monster.LastHabit = monster.Plan;
            // The first effect that counts as an attack announces the whole behaviour once, ahead
            // of the answers its effects add.
            var attack = behaviour.Effects.Find(effect => CardAttacks.OfMonster(effect, fight.View(monster)) != null);
            if (attack != null)
            {
                fight.Show.Add(new Answer.NormalAttack
                {
                    damagedPlayer = fight.Show.Player(fight.Player),
                    effectType = attack.EffectType,
                    triggerPlayerIndex = monster.Index,
                });
            }
            Run(fight, monster, behaviour);
            fight.React();
            if (fight.State.IsOver) return;

            // PlanIsSpecial may stay true after this, so checks for a waiting special must also
            // ask for a Plan.
            monster.Plan = null;
        }
        // Its own action or the reactions to it may have removed the monster, and then its buffs
        // no longer tick.
        if (!fight.State.Monsters.Contains(monster)) return;

        Buffs.Tick(fight, monster, isStart: false);
        fight.React();
    }

    private static void Run(Fight fight, Fighter monster, Enemy_Behaviour behaviour)
    {
        // Checked before each effect, because an earlier one may end the battle or fell the
        // monster. The index also selects the matching aim from Targets.
        for (var i = 0; i < behaviour.Effects.Count && !fight.State.IsOver && monster.IsAlive; i++)
        {
            var aim = CardAttacks.Aim(behaviour.Targets, i);
            Effects.Run(fight, new(monster, behaviour.Effects[i], aim, Chosen: null, behaviour.FXResource ?? Replay.HitFx));
            fight.ShowChanges(monster.Index);
        }
    }
}

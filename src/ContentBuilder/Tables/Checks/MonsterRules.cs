/*
 * Checks what monsters do, as their table cells say it, and reports lines that leave a turn empty,
 * use unknown words, hit the monster itself or differ from the announced intention. Turns goes
 * monster by monster through Behavior, since it needs all lines of a monster together. The other
 * passes take their lines one at a time from All, which covers every column in Habits and leaves
 * out cells that can't be read. Aims and Announcements share IsAttack, so both mean the same by a
 * hit. No pass depends on another.
 */
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Has the monster something to do in each turn, and does it do what it announces?</summary>
public static class MonsterRules
{
    /// <summary>The columns that say what monsters do.</summary>
    public static readonly string[] Habits = ["Prepare", "Behavior", "Special"];

    /// <summary>Every line of every monster that can be read.</summary>
    private static IEnumerable<(SourceCell Cell, Enemy_Behaviour Habit)> All(Content content) =>
        from cell in content.Cells<MonsterData>(Habits)
        from habit in Content.Read(cell, DslUtil.ReadEnemyBehaviour) ?? []
        select (cell, habit);

    /// <summary>
    /// Plays through the turns of a long battle and looks for one in which no line of Behavior
    /// could apply. What can't be read is skipped here.
    /// </summary>
    public static void Turns(Content content)
    {
        const int LongBattle = 60;
        foreach (var monster in content.Rows<MonsterData>())
        {
            if (Content.Read(monster.Cell("Behavior"), DslUtil.ReadEnemyBehaviour) is not { } habits) continue;

            for (int turn = 1; turn <= LongBattle; turn++)
            {
                // One line whose conditions may all hold is enough, and a line without conditions
                // fits every turn. If the only line is for odd turns, turn 1 passes and turn 2 is
                // reported.
                bool hasLine = habits.Exists(habit => habit.Conditions.TrueForAll(condition => MayHold(condition, turn, habits.Count)));
                if (hasLine) continue;
                content.Report(monster, "Behavior", $"no line is for turn {turn}: it would stand there and do nothing");
                // The first empty turn is enough: a gap that comes again every few turns would
                // otherwise fill the report.
                break;
            }
        }
    }

    /// <summary>Whether a condition can be true in that turn. How the battle stands is open.</summary>
    private static bool MayHold(EnemyBehaviourCondition condition, int turn, int lines)
    {
        int number = DslUtil.Number(condition.Conditions.FirstOrDefault());
        // The answer leans towards yes. A rate above 0 may hold, and so may kinds that aren't
        // listed, so a turn that is empty by chance alone isn't found. Max keeps a 0 from
        // dividing: "every 3 turns" holds in 3, 6 and 9, "every 0" in all of them. A look at the
        // previous turn can't hold in turn 1, nor for a line number beyond the monster's lines.
        return condition.EnemyBehaviourConditionType switch
        {
            EnemyBehaviourConditionType.Turn => number == turn,
            EnemyBehaviourConditionType.EveryFewTurn => turn % Math.Max(1, number) == 0,
            EnemyBehaviourConditionType.OddTurn => turn % 2 == 1,
            EnemyBehaviourConditionType.EvenTurn => turn % 2 == 0,
            EnemyBehaviourConditionType.Rate => number > 0,
            EnemyBehaviourConditionType.PreviousTurn => turn > 1 && number <= lines,
            _ => true,
        };
    }

    /// <summary>Each effect and condition is one that battles know, with the arguments that it takes.</summary>
    public static void Words(Content content)
    {
        var ids = IdsOf(content);
        foreach (var (cell, habit) in All(content))
        {
            foreach (var effect in habit.Effects)
            {
                // The missing row in Buff is looked for only when the word itself is in order, so
                // an effect gets one report at most.
                var problem = BattleWords.MonsterProblem(effect, ids) ?? UnseenBuff(content, effect);
                if (problem != null) content.Report(cell, problem);
            }
            foreach (var condition in habit.Conditions)
            {
                var (type, arguments) = (condition.EnemyBehaviourConditionType, condition.Conditions);
                var problem = BattleWords.Problem(type, arguments, BattleWords.MonsterConditions, ids);
                if (problem != null) content.Report(cell, problem);
            }
        }
    }

    /// <summary>Which ids a battle's words may name.</summary>
    internal static BattleWords.ContentIds IdsOf(Content content) =>
        new(content.Ids<SkillData>().Contains, content.Ids<MonsterData>().Contains, content.Ids<InstanceBuffData>().Contains);

    /// <summary>A buff works without its row, but nobody sees it and it never runs out.</summary>
    internal static string? UnseenBuff(Content content, SkillEffect effect)
    {
        // The count is tested before the id is read, since a buff without arguments has no first
        // one.
        bool isBuff = effect.EffectType is EffectType.Buff or EffectType.MyBuff && effect.Effects.Count > 0;
        if (isBuff && !content.Ids<BuffData>().Contains(effect.Effects[0]))
            return $"the buff {effect.Effects[0]} has no row in Buff: nobody would see it";

        // Effects may hold alternatives with effects of their own, so the search goes down into
        // them and stops at the first problem.
        var inner = effect.Alternatives.SelectMany(one => one);
        return inner.Select(one => UnseenBuff(content, one)).FirstOrDefault(problem => problem != null);
    }

    /// <summary>Without a target, whoever acts is the target.</summary>
    public static void Aims(Content content)
    {
        foreach (var (cell, habit) in All(content))
        {
            // The position matters, because Aim finds the target of an effect by its index in the
            // line.
            foreach (var (i, effect) in habit.Effects.Index())
            {
                var aim = CardAttacks.Aim(habit.Targets, i)?.TargetType;
                // An attack is wrong both without a target and with the monster itself as target.
                // The next rule is milder: a Buff or HPConsume aimed at itself on purpose passes,
                // and only a missing target is reported. MyBuff is in neither list.
                bool hitsItself = IsAttack(effect) && aim is null or TargetType.Self;
                bool losesItsAim = aim == null && effect.EffectType is EffectType.Buff or EffectType.HPConsume;
                if (!hitsItself && !losesItsAim) continue;
                var name = EnumUtil.GetDescription(effect.EffectType);
                content.Report(cell, $"{name} would happen to the monster itself: 대상 is missing, or wrong");
            }
        }
    }

    /// <summary>What stands over its head: players guard themselves by it.</summary>
    public static void Announcements(Content content)
    {
        // One id may have several types, and a lookup gives an empty sequence for an id that it
        // doesn't know, so types[id] below can't throw.
        var types = content.Rows<IntentionData>().ToLookup(row => row["Id"], row => row["Type"]);
        foreach (var (cell, habit) in All(content))
        {
            if (habit.Intention is not { Length: > 0 } intention) continue;
            var told = IntentionData.Ids(intention);
            foreach (var id in told) content.Expect(cell, id, content.Ids<IntentionData>());
            // With an unknown id nobody can say what is announced, so the checks that follow would
            // only repeat the same mistake in other words.
            if (!told.All(types.Contains)) continue;

            if (told.Length > 2) content.Report(cell, $"there is room for two intentions, not for {intention}");
            // Two intentions together need a text of their own for the first one, under a key that
            // ends in _COMPLEX.
            string firstOfTwo = $"의도설명_{told[0]}_COMPLEX";
            if (told.Length == 2) content.Expect(cell, firstOfTwo, content.Texts.Keys, "text ");

            bool tellsAttack = told.Any(id => types[id].Any(type => type is "공격" or "연속공격"));
            // The type 기타 excuses a hit that isn't announced. It doesn't excuse the reverse, an
            // announced attack that never comes.
            bool keepsSecret = told.Any(id => types[id].Contains("기타"));
            bool attacks = habit.Effects.Exists(IsAttack);
            if (tellsAttack && !attacks) content.Report(cell, $"\"{intention}\" is announced, and it doesn't hit");
            if (attacks && !tellsAttack && !keepsSecret) content.Report(cell, $"\"{intention}\" is announced, and it hits");
        }
    }

    /// <summary>
    /// A fighter without any buffs, so that whether an effect is an attack depends on the effect
    /// alone and not on the state of a battle.
    /// </summary>
    private static readonly Combatant Nobody = new(new Dictionary<BuffId, BuffInfo>(), []);

    private static bool IsAttack(SkillEffect effect) => CardAttacks.OfMonster(effect, Nobody) != null;
}

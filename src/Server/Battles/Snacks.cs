/*
 * Lets the player's snacks act at set moments of a battle. The At and After methods hand a Moment
 * to Act, which goes through State.Snacks, looks up each row and its entry in Rules, and runs the
 * action if the entry's condition holds. Snacks that depend on a particular hit are handled in
 * AfterAttack, and those that only supply a number are read through Find and Value. A snack's
 * Count records whether its effect for the first card is spent: AfterCard sets it, AtTurnStart and
 * AfterVictory clear it.
 */
using Vantor.Model;
using static Vantor.Model.InstanceBuffType;

namespace Vantor.Server.Battles;

/// <summary>
/// What the player's snacks do in a battle. Those that only change numbers are part of the arithmetic in
/// <see cref="BattleHits"/>; those of the food truck, the rest place and events have no business here.
/// </summary>
internal static class Snacks
{
    private enum Moment { BattleStart, TurnStart, TurnEnd, CardPlayed, MonsterFallen, Victory }

    /// <summary>What a snack does at its moment. Both functions are handed the two numbers of the snack's row.</summary>
    /// <param name="When">what has to hold besides; without it the snack acts every time</param>
    private sealed record Rule(Moment Moment, Action<Fight, int, int> Do, Func<Fight, int, int, bool>? When = null);

    /// <summary>
    /// Which of the two numbers is the amount depends on the snack. For LOW_HP_ATTACK_INCREASE the
    /// first is the HP limit and the second the gain: 30 and 2 give 2 at 30 percent HP or less,
    /// unless the buff is already there. The CARD_USE entries likewise take the interval first and
    /// the amount second.
    /// </summary>
    private static readonly Dictionary<InstanceBuffType, Rule> Rules = new()
    {
        [INSTANCE_BUFF_STRENGTH_INCREASE] = new(Moment.BattleStart, (fight, n, _) => fight.Give(fight.Player, BuffId.Power, n)),
        [INSTANCE_BUFF_STRENGTH_DECREASE] = new(Moment.BattleStart, (fight, n, _) => fight.Change(fight.Player, BuffId.Power, -n)),
        [INSTANCE_BUFF_BATTLE_START_DEFENCE] = new(Moment.BattleStart, ShieldPlayer),
        [INSTANCE_BUFF_BATTLE_START_GET_THORN] = new(Moment.BattleStart, (fight, n, _) => fight.Give(fight.Player, BuffId.Thorn, n)),
        [INSTANCE_BUFF_ADD_BUFF_RECOVERY] = new(Moment.BattleStart, (fight, n, _) => fight.Give(fight.Player, BuffId.Recovery, n)),
        [INSTANCE_BUFF_RANDOM_ENEMY_WEAK] = new(Moment.BattleStart, WeakenOne),
        [INSTANCE_BUFF_ALL_ENEMY_GET_POWER] = new(Moment.BattleStart, StrengthenAll),

        [INSTANCE_BUFF_TURNSTART_RANDOM_ENEMY_ATTACK] = new(Moment.TurnStart, HurtOne),
        [INSTANCE_BUFF_THIRD_TURN_ATTACK] = new(Moment.TurnStart, HurtAll, IsThirdTurn),
        [INSTANCE_BUFF_THIRD_TURN_ADD_DEFENCE] = new(Moment.TurnStart, ShieldPlayer, IsThirdTurn),
        [INSTANCE_BUFF_SECOND_TURN_GET_IMMUNE] = new(
            Moment.TurnStart,
            (fight, n, _) => fight.Give(fight.Player, BuffId.Immune, n),
            (fight, _, _) => fight.State.Turn == 2),
        [INSTANCE_BUFF_LOW_HP_ATTACK_INCREASE] = new(
            Moment.TurnStart,
            (fight, _, n) => fight.Give(fight.Player, BuffId.AttackIncrease, n),
            (fight, percent, _) => fight.Player.HpPercent <= percent && !fight.Player.Has(BuffId.AttackIncrease)),

        [INSTANCE_BUFF_TURNEND_ADD_DEFENCE_BUFF] = new(Moment.TurnEnd, ShieldPlayer, (fight, _, _) => fight.Player.Shield == 0),
        [INSTANCE_BUFF_TURNEND_ADD_DEFENCE] = new(
            Moment.TurnEnd,
            (fight, n, _) => fight.Shield(fight.Player, n * fight.State.Energy),
            HasEnergyLeft),
        [INSTANCE_BUFF_ATTACK_ALL_UNUSE_MANA] = new(
            Moment.TurnEnd,
            (fight, n, _) => HurtAll(fight, n * fight.State.Energy),
            HasEnergyLeft),

        [INSTANCE_BUFF_USE_ATTACK_CARD_FIXED_DAMAGE] = new(Moment.CardPlayed, HurtOne, IsAttackInPlay),
        [INSTANCE_BUFF_USE_THREE_ATTACK_GET_MANA] = new(Moment.CardPlayed, GainEnergy, IsThirdAttack),
        [INSTANCE_BUFF_CARD_USE_GET_POWER] = new(
            Moment.CardPlayed,
            (fight, _, n) => fight.Give(fight.Player, BuffId.Power, n),
            IsEveryCard),
        [INSTANCE_BUFF_CARD_USE_GET_DEFENCE] = new(Moment.CardPlayed, (fight, _, n) => fight.Shield(fight.Player, n), IsEveryCard),

        [INSTANCE_BUFF_ENEMY_KILL_AND_HEAL] = new(Moment.MonsterFallen, (fight, n, _) => fight.Heal(fight.Player, n)),
        [INSTANCE_BUFF_BATTLE_WIN_HEAL] = new(Moment.Victory, (fight, n, _) => fight.Heal(fight.Player, n)),
    };

    /// <summary>The snacks that have a function here.</summary>
    public static IEnumerable<InstanceBuffType> Types => Rules.Keys;

    /// <summary>
    /// True on turns 3, 6, 9 and so on, not just once.
    /// </summary>
    private static bool IsThirdTurn(Fight fight, int a, int b) => fight.State.Turn % 3 == 0;
    private static bool HasEnergyLeft(Fight fight, int a, int b) => fight.State.Energy > 0;
    /// <summary>
    /// False when no card is in play.
    /// </summary>
    private static bool IsAttackInPlay(Fight fight, int a, int b) => fight.CardInPlay?.Is(SkillType.Attack) == true;

    /// <summary>
    /// The current card must itself be an attack. Otherwise any other card played after the third
    /// attack would set the snack off again.
    /// </summary>
    private static bool IsThirdAttack(Fight fight, int a, int b) =>
        IsAttackInPlay(fight, a, b) && fight.State.AttacksThisTurn % 3 == 0;

    /// <summary>
    /// An interval of 4 acts when the count reaches 4, 8 and so on. 0 is read as 1, which avoids
    /// dividing by zero and acts on every card.
    /// </summary>
    private static bool IsEveryCard(Fight fight, int every, int b) => fight.State.CardsPlayed % Math.Max(1, every) == 0;

    public static void AtBattleStart(Fight fight) => Act(fight, Moment.BattleStart);
    public static void AtTurnEnd(Fight fight) => Act(fight, Moment.TurnEnd);
    public static void AfterKill(Fight fight) => Act(fight, Moment.MonsterFallen);

    public static void AtTurnStart(Fight fight)
    {
        // Clears spent snacks before any act, and sends a notice only for those whose Count really
        // changes.
        foreach (var snack in fight.State.Snacks)
        {
            if (snack.Count == 0 || Row(fight, snack) is not { Reset: IBResetType.TurnStart }) continue;
            snack.Count = 0;
            fight.Show.Notice(snack);
        }
        Act(fight, Moment.TurnStart);
    }

    /// <summary>Snacks that wait for the first card have had it.</summary>
    public static void AfterCard(Fight fight)
    {
        foreach (var snack in fight.State.Snacks)
        {
            // Only a Count of 0 is raised, so later cards cause no further notice until it is
            // cleared again.
            if (snack.Count != 0 || !WaitsForFirstCard(Row(fight, snack))) continue;
            snack.Count = 1;
            fight.Show.Notice(snack);
        }
        Act(fight, Moment.CardPlayed);
    }

    /// <summary>
    /// A missing row turns into a null type, which matches neither and gives false.
    /// </summary>
    private static bool WaitsForFirstCard(InstanceBuffData? row) => (InstanceBuffType?)row?.InstanceBuffType
        is INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK
        or INSTANCE_BUFF_FIRST_USE_CARD_TWICE_VANISH;

    /// <summary>What the player's attack did to a monster may feed the player or finish the monster.</summary>
    public static void AfterAttack(Fight fight, Struck hit)
    {
        // Only the player's hits count, and one that cost no HP, such as a fully blocked one, sets
        // off nothing.
        if (!hit.By.IsPlayer || hit.HpLost == 0) return;

        // The first number is the damage needed, the second the healing. The target need not be
        // alive, so a deadly hit heals as well.
        if (Find(fight, INSTANCE_BUFF_BIG_DAMAGE_AND_HEAL) is var (feast, feastRow)
            && hit.HpLost >= DslUtil.Number(feastRow.Value, 0))
        {
            fight.Show.Notice(feast);
            fight.Heal(fight.Player, DslUtil.Number(feastRow.Value, 1));
        }

        // A fallen monster must not be slain again, and bosses are exempt. A monster missing from
        // the book does not count as a boss.
        bool canBeSlain = hit.Who.IsAlive && fight.Book.Monster(hit.Who.MonsterId)?.Row.Type != MonsterType.Boss;
        // HpPercent drops the fraction, so 10 of 95 HP is 10 percent and meets a limit of 10.
        if (canBeSlain
            && Find(fight, INSTANCE_BUFF_LOWHP_INSTANT_KILL) is var (knife, knifeRow)
            && hit.Who.HpPercent <= DslUtil.Number(knifeRow.Value))
        {
            fight.Show.Notice(knife);
            fight.Slay(hit.Who, by: 0);
        }
    }

    /// <summary>The last healing, and the snacks that a battle uses up.</summary>
    public static void AfterVictory(Fight fight)
    {
        // Has to come before the counting down, so that a snack in its last battle still heals.
        Act(fight, Moment.Victory);
        var stage = fight.State.Setup.Stage.Type;
        // A snack for elite stages with 1 left stays at 1 after a normal battle, then drops to 0
        // and is removed after an elite one.
        foreach (var snack in fight.State.Snacks)
        {
            snack.Count = 0;
            if (IsUsed(snack)) snack.RemainTurnCount--;
        }
        // Asks IsUsed again, so that snacks which battles do not use up stay, whatever their
        // counter says.
        fight.State.Snacks.RemoveAll(snack => IsUsed(snack) && snack.RemainTurnCount <= 0);

        bool IsUsed(UserInstanceBuffInfo snack) => Row(fight, snack)?.Reset switch
        {
            IBResetType.BattleEndDecrease => true,
            IBResetType.BattleEndDecrease_Normal => stage == StageType.EnemyNormal,
            IBResetType.BattleEndDecrease_Elite => stage == StageType.EnemyElite,
            IBResetType.BattleEndDecrease_Boss => stage == StageType.EnemyBoss,
            _ => false,
        };
    }

    /// <summary>Cards that a shuffle brings on top of those that were asked for.</summary>
    public static int AfterShuffle(Fight fight) => Value(fight, INSTANCE_BUFF_DECK_SHUFFLE_ADD_DRAW);

    /// <summary>Percent that the player's snacks add to the HP of this stage's monsters.</summary>
    public static int MonsterHpPercent(Fight fight) => fight.State.Setup.Stage.Type switch
    {
        StageType.EnemyNormal =>
            Value(fight, INSTANCE_BUFF_NORMAL_HP_INCREASE_RATE) - Value(fight, INSTANCE_BUFF_NORMAL_HP_DECREASE_RATE),
        StageType.EnemyElite =>
            Value(fight, INSTANCE_BUFF_ELITE_HP_INCREASE_RATE) - Value(fight, INSTANCE_BUFF_ELITE_HP_DECREASE_RATE),
        StageType.EnemyBoss =>
            Value(fight, INSTANCE_BUFF_BOSS_HP_INCREASE_RATE) - Value(fight, INSTANCE_BUFF_BOSS_HP_DECREASE_RATE),
        _ => 0,
    };

    /// <summary>
    /// Null when the player has no such snack. With no snacks at all, the view of the player is not
    /// even built.
    /// </summary>
    public static (UserInstanceBuffInfo Held, InstanceBuffData Row)? Find(Fight fight, InstanceBuffType type) =>
        fight.State.Snacks.Count == 0 ? null : fight.Book.Numbers.Snack(fight.View(fight.Player), type);

    /// <summary>
    /// The sum for this type, whereas Find gives a single snack with its row. Without snacks it is
    /// 0, so callers can add it unchecked.
    /// </summary>
    public static int Value(Fight fight, InstanceBuffType type) =>
        fight.State.Snacks.Count == 0 ? 0 : fight.Book.Numbers.SnackSum(fight.View(fight.Player), type);

    /// <summary>
    /// Snacks act in the order in which they are held, and each sees what the ones before it have
    /// changed.
    /// </summary>
    private static void Act(Fight fight, Moment moment)
    {
        // Goes through a copy, so an action may change the list of snacks without breaking the
        // loop.
        foreach (var snack in fight.State.Snacks.ToArray())
        {
            if (Row(fight, snack) is not { } row) continue;
            // Types without a rule are passed over: their effect lies elsewhere.
            if (!Rules.TryGetValue((InstanceBuffType)row.InstanceBuffType, out var rule) || rule.Moment != moment) continue;

            // Victory and a monster's fall may come when none is left. At the other moments an
            // action may pick a random monster, so the list is checked anew for each snack, as an
            // earlier one may have emptied it.
            bool needsMonsters = moment is not (Moment.Victory or Moment.MonsterFallen);
            if (needsMonsters && fight.State.Monsters.Count == 0) continue;

            var first = DslUtil.Number(row.Value, 0);
            var second = DslUtil.Number(row.Value, 1);
            // Without a condition the comparison is with null, not false, and the snack acts.
            if (rule.When?.Invoke(fight, first, second) == false) continue;

            // The notice goes out before the action, so that the client shows the snack ahead of
            // its effects.
            fight.Show.Notice(snack);
            rule.Do(fight, first, second);
            fight.ShowChanges(by: 0);
        }
    }

    /// <summary>
    /// Null for an id that the book does not know; callers then leave the snack alone.
    /// </summary>
    private static InstanceBuffData? Row(Fight fight, UserInstanceBuffInfo snack) =>
        fight.Book.Numbers.Snacks.GetValueOrDefault(snack.InstanceBuffId);

    private static void ShieldPlayer(Fight fight, int amount, int _) => fight.Shield(fight.Player, amount);

    /// <summary>
    /// Pick needs at least one monster, which Act has made sure of.
    /// </summary>
    private static void WeakenOne(Fight fight, int count, int _) =>
        fight.Give(fight.Dice.Pick(fight.State.Monsters), BuffId.Weak, count);

    private static void StrengthenAll(Fight fight, int count, int _)
    {
        // Runs over the live list, so Give must not add or remove monsters here.
        foreach (var monster in fight.State.Monsters) fight.Give(monster, BuffId.Power, count);
    }

    private static void HurtOne(Fight fight, int amount, int _) =>
        fight.Hurt(fight.Dice.Pick(fight.State.Monsters), amount, by: 0, Replay.HitFx);

    private static void HurtAll(Fight fight, int amount, int _ = 0)
    {
        // Goes through a copy, because a hit may fell a monster and take it off the list. The
        // unused last parameter fits the method to Rules and lets the end-of-turn snack pass only
        // its product: 3 per energy with 2 left hurts each for 6.
        foreach (var monster in fight.State.Monsters.ToArray()) fight.Hurt(monster, amount, by: 0, Replay.HitFx);
    }

    private static void GainEnergy(Fight fight, int amount, int _)
    {
        // No upper limit is applied here, and the new total is sent at once.
        fight.State.Energy += amount;
        fight.Show.Energy();
    }
}

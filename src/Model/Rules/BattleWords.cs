/*
 * Pairs effects, conditions, buffs and snacks with a form, a short string that names the kinds of
 * their arguments in order. Problem and MonsterProblem look a word up in the table for their side,
 * and Misfit then compares first the count and then each argument with the form. Buff and MyBuff
 * need a second look-up: the arguments from the third on are held against the form in Buffs.
 * Conditions go through the generic Problem, whose caller passes the table. A missing key means
 * refusal, except among Snacks, where it means that the snack acts outside battles and is not
 * checked.
 */
namespace Vantor.Model;

/// <summary>
/// Every word that a battle understands, with the arguments it takes. What the words do stands in docs/battle-rules.md.
/// The content checker refuses whatever <see cref="Problem(SkillEffect, ContentIds)"/> and its sisters object to, so that
/// no card or monster asks for something that would silently not happen.
/// </summary>
/// <remarks>
/// Arguments: n a whole number from 0 on, +- one that may be below 0, chance one up to 100, hp a number or a share such as 최대체력10%, % a number with or without the sign,
/// buff, card, monster, kind (of a card), intention, text; the ones after "?" may be left out.
/// </remarks>
public static partial class BattleWords
{
    /// <summary>
    /// An empty form allows no arguments at all. "n ? hp" allows one or two, so TenCountAttack
    /// passes with 5 or with 5 and 최대체력10%, and BattleAmounts.Price charges HP only when the second
    /// is there. Price reads the first argument of HPConsume without looking at the count, so that
    /// form must keep it mandatory. For Buff the optional texts are only the outer limit, and the
    /// buff's own form decides: Weak with 2 passes, Weak with 2 and 1 is refused, and Crouch needs
    /// its third argument. The effects inside TargetIntention are checked against this same table.
    /// A kind that Fits does not list, such as text, accepts any argument.
    /// </summary>
    public static readonly IReadOnlyDictionary<EffectType, string> CardEffects = new Dictionary<EffectType, string>
    {
        [EffectType.NormalAttack] = "n",
        [EffectType.EnergyAttack] = "n",
        [EffectType.NormalAttackCount] = "n n",
        [EffectType.TenCountAttack] = "n ? hp",
        [EffectType.WholeBodyStrike] = "n",
        [EffectType.AttackBomb] = "n",
        [EffectType.ContemptWeak] = "n % %",
        [EffectType.StackAttack] = "n n",
        [EffectType.MoreMoreGood] = "",
        [EffectType.Propulsion] = "",
        [EffectType.SelfDestroy] = "%",
        [EffectType.DoublePistol] = "n n n",
        [EffectType.ShieldBreaker] = "",
        [EffectType.test3] = "%",
        [EffectType.test5] = "n",
        [EffectType.TargetIntention] = "intention text text",
        [EffectType.FixedDamage] = "hp",
        [EffectType.FixedDamageCount] = "hp n",
        [EffectType.Buff] = "buff +- ? text text",
        [EffectType.MyBuff] = "buff +- ? text text",
        [EffectType.HPConsume] = "hp",
        [EffectType.HPConsumeCount] = "hp n",
        [EffectType.Heal] = "hp",
        [EffectType.MyHeal] = "hp",
        [EffectType.DrawCard] = "n",
        [EffectType.Energy] = "n",
        [EffectType.ChargeEnergy] = "n",
        [EffectType.AddCardDeck] = "card ? n",
        [EffectType.AddCardGrave] = "card ? n",
        [EffectType.AddCardDraw] = "card ? n",
        [EffectType.SelectCardDiscard] = "n n",
        [EffectType.SelectCardVanish] = "n n",
        [EffectType.SelectCardPermanent] = "n n",
        [EffectType.EnchantSelectCard] = "n n",
        [EffectType.EnchantCard] = "n",
        [EffectType.HandCardVanish] = "n",
        [EffectType.DestroyAllCard] = "",
        [EffectType.Transform] = "",
        [EffectType.Cleans] = "",
        [EffectType.PowerPlus] = "n",
        [EffectType.Muscular] = "",
        [EffectType.SeparateCollection] = "n",
        [EffectType.GainBadge] = "n",
        [EffectType.SpendBadge] = "n",
        [EffectType.Corruption] = "n n",
        [EffectType.Regret] = "n",
        [EffectType.RuleCompliance] = "n",
    };

    /// <summary>
    /// Separate from CardEffects because an effect may be understood on one side only: Muster is
    /// refused on a card, and DrawCard on a monster. An effect for both sides therefore needs an
    /// entry in both tables, and a changed form must be changed in both. Muster takes one or two
    /// arguments, of which the first must be an id that ContentIds.IsMonster accepts and the second
    /// a whole number from 0 on. Buff and MyBuff share the Buffs table with the cards, so a new
    /// form there binds monsters too. Writing a key twice raises no error; the later form replaces
    /// the earlier one.
    /// </summary>
    public static readonly IReadOnlyDictionary<EffectType, string> MonsterEffects = new Dictionary<EffectType, string>
    {
        [EffectType.NormalAttack] = "n",
        [EffectType.NormalAttackCount] = "n n",
        [EffectType.ShieldAttack] = "",
        [EffectType.SpecialStrikeAttack] = "",
        [EffectType.SelfDestruction] = "n",
        [EffectType.FixedDamage] = "hp",
        [EffectType.FixedDamageCount] = "hp n",
        [EffectType.Buff] = "buff +- ? text text",
        [EffectType.MyBuff] = "buff +- ? text text",
        [EffectType.HPConsume] = "hp",
        [EffectType.Heal] = "hp",
        [EffectType.MyHeal] = "hp",
        [EffectType.Cleans] = "",
        [EffectType.PowerPlus] = "n",
        [EffectType.AddCardDeck] = "card ? n",
        [EffectType.AddCardGrave] = "card ? n",
        [EffectType.SelectCardDiscard] = "n n",
        [EffectType.Muster] = "monster ? n",
        [EffectType.MinionConsume] = "",
    };

    /// <summary>When a monster does what it does.</summary>
    public static readonly IReadOnlyDictionary<EnemyBehaviourConditionType, string> MonsterConditions = new Dictionary<EnemyBehaviourConditionType, string>
    {
        [EnemyBehaviourConditionType.Rate] = "chance", [EnemyBehaviourConditionType.PreviousTurn] = "n", [EnemyBehaviourConditionType.Turn] = "n",
        [EnemyBehaviourConditionType.EveryFewTurn] = "n", [EnemyBehaviourConditionType.OddTurn] = "", [EnemyBehaviourConditionType.EvenTurn] = "",
        [EnemyBehaviourConditionType.MyEnemyHP] = "n", [EnemyBehaviourConditionType.MyEnemyHP_2] = "n", [EnemyBehaviourConditionType.PlayerHP] = "n",
        [EnemyBehaviourConditionType.SelectEnemyHP] = "n n", [EnemyBehaviourConditionType.SelectEnemyHP_2] = "n n",
        [EnemyBehaviourConditionType.SelectEnemyDead] = "n", [EnemyBehaviourConditionType.SelectEnemyAlive] = "n", [EnemyBehaviourConditionType.EnemyCount] = "n",
        [EnemyBehaviourConditionType.Buff] = "buff", [EnemyBehaviourConditionType.BuffTurn] = "buff n",
        [EnemyBehaviourConditionType.Elite] = "", [EnemyBehaviourConditionType.MultiGrade] = "n",
    };

    /// <summary>When a card can be played.</summary>
    public static readonly IReadOnlyDictionary<ConditionType, string> CardConditions = new Dictionary<ConditionType, string>
    {
        [ConditionType.Feeze] = "", [ConditionType.HandCardCount] = "n",
    };

    /// <summary>The buffs, each with what its third and fourth argument must be.</summary>
    public static readonly IReadOnlyDictionary<BuffId, string> Buffs = new Dictionary<BuffId, string>
    {
        [BuffId.Defence] = "", [BuffId.Power] = "", [BuffId.Exhaust] = "", [BuffId.AddExhaust] = "",
        [BuffId.Weak] = "", [BuffId.AddWeak1] = "", [BuffId.AddWeak2] = "", [BuffId.AddWeak3] = "", [BuffId.Corrosion] = "",
        [BuffId.AttackIncrease] = "", [BuffId.Ginseng] = "", [BuffId.CookEvenOdd] = "", [BuffId.BloodyBless] = "n", [BuffId.Focus] = "",
        [BuffId.Gladius] = "", [BuffId.BasicFitness] = "", [BuffId.ShortSword] = "", [BuffId.ExecutionerAxe] = "n", [BuffId.BlackWing] = "",
        [BuffId.LeatherArmor] = "", [BuffId.FlexibleGloves] = "", [BuffId.Boxing] = "", [BuffId.Crouch] = "n", [BuffId.Asceticism] = "? n",
        [BuffId.Anger] = "", [BuffId.VeryAnger] = "", [BuffId.SpecialStrike] = "n",
        [BuffId.Poison] = "", [BuffId.Poisoning] = "", [BuffId.DecreaseHP] = "", [BuffId.Recovery] = "", [BuffId.PowerRecovery] = "",
        [BuffId.Metallization] = "", [BuffId.NextTurnDefence] = "", [BuffId.Concrete] = "",
        [BuffId.GetEnergy] = "", [BuffId.EnergyDown] = "", [BuffId.DrawDown] = "",
        [BuffId.Cruelty] = "", [BuffId.LoseStrength] = "", [BuffId.RestorePower] = "",
        [BuffId.Thorn] = "", [BuffId.EnhanceThorn] = "", [BuffId.Callus] = "", [BuffId.Rage] = "", [BuffId.Revenge] = "",
        [BuffId.Frenzy] = "kind", [BuffId.CrossCounter] = "kind", [BuffId.Vampire] = "", [BuffId.Immune] = "", [BuffId.Immortal] = "",
        [BuffId.Stun] = "", [BuffId.ParalysisShot] = "", [BuffId.NoDefence] = "", [BuffId.FocusTarget] = "", [BuffId.DontTouch] = "",
        [BuffId.Spore] = "", [BuffId.BodyExplosion] = "",
        [BuffId.Endure] = "monster", [BuffId.RideOff] = "monster", [BuffId.Split1] = "monster n", [BuffId.Minion] = "monster",
    };

    /// <summary>The snacks that act in battles, with the numbers of their Value.</summary>
    public static readonly IReadOnlyDictionary<InstanceBuffType, string> Snacks = new Dictionary<InstanceBuffType, string>
    {
        [InstanceBuffType.INSTANCE_BUFF_ENEMY_ATTACK_DECREASE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_ENEMY_ATTACK_INCREASE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_BATTLE_WIN_HEAL] = "n",
        [InstanceBuffType.INSTANCE_BUFF_NORMAL_HP_INCREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_NORMAL_HP_DECREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_ELITE_HP_INCREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_ELITE_HP_DECREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_BOSS_HP_INCREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_BOSS_HP_DECREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_NORMAL_ATTACK_INCREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_NORMAL_ATTACK_DECREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_ELITE_ATTACK_INCREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_ELITE_ATTACK_DECREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_BOSS_ATTACK_INCREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_BOSS_ATTACK_DECREASE_RATE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_NORMAL_ATTACK_INCREASE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_NORMAL_ATTACK_DECREASE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_ELITE_ATTACK_INCREASE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_ELITE_ATTACK_DECREASE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_BOSS_ATTACK_INCREASE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_BOSS_ATTACK_DECREASE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_STRENGTH_INCREASE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_STRENGTH_DECREASE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK] = "n",
        [InstanceBuffType.INSTANCE_BUFF_DEFENCE_CARD_DEFENCE_INCREASE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_TURNEND_ADD_DEFENCE_BUFF] = "n",
        [InstanceBuffType.INSTANCE_BUFF_RANDOM_ENEMY_WEAK] = "n",
        [InstanceBuffType.INSTANCE_BUFF_ENEMY_KILL_AND_HEAL] = "n",
        [InstanceBuffType.INSTANCE_BUFF_INCREASE_ENERGY] = "n",
        [InstanceBuffType.INSTANCE_BUFF_THIRD_TURN_ATTACK] = "n",
        [InstanceBuffType.INSTANCE_BUFF_BATTLE_START_DEFENCE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_INCREASE_GIVETURN_DRAW_COUNT] = "n",
        [InstanceBuffType.INSTANCE_BUFF_TURNSTART_RANDOM_ENEMY_ATTACK] = "n",
        [InstanceBuffType.INSTANCE_BUFF_LOWHP_INSTANT_KILL] = "n",
        [InstanceBuffType.INSTANCE_BUFF_USE_ATTACK_CARD_FIXED_DAMAGE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_ADD_BUFF_RECOVERY] = "n",
        [InstanceBuffType.INSTANCE_BUFF_THIRD_TURN_ADD_DEFENCE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_ALL_ENEMY_GET_POWER] = "n",
        [InstanceBuffType.INSTANCE_BUFF_FIRST_USE_CARD_TWICE_VANISH] = "",
        [InstanceBuffType.INSTANCE_BUFF_LOW_HP_ATTACK_INCREASE] = "n n",
        [InstanceBuffType.INSTANCE_BUFF_USE_ABNORMAL_CARD_5GOLD] = "n",
        [InstanceBuffType.INSTANCE_BUFF_DEFENCE_TWICE_DAMAGE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_USE_THREE_ATTACK_GET_MANA] = "n",
        [InstanceBuffType.INSTANCE_BUFF_BIG_DAMAGE_AND_HEAL] = "n n",
        [InstanceBuffType.INSTANCE_BUFF_NOT_VANISH_MANA] = "",
        [InstanceBuffType.INSTANCE_BUFF_ATTACK_ALL_UNUSE_MANA] = "n",
        [InstanceBuffType.INSTANCE_BUFF_SECOND_TURN_GET_IMMUNE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_BATTLE_START_GET_THORN] = "n",
        [InstanceBuffType.INSTANCE_BUFF_REDUCE_HP_CONSUME] = "n",
        [InstanceBuffType.INSTANCE_BUFF_DECK_SHUFFLE_ADD_DRAW] = "n",
        [InstanceBuffType.INSTANCE_BUFF_TURNEND_ADD_DEFENCE] = "n",
        [InstanceBuffType.INSTANCE_BUFF_CARD_USE_GET_POWER] = "n n",
        [InstanceBuffType.INSTANCE_BUFF_CARD_USE_GET_DEFENCE] = "n n",
        [InstanceBuffType.SEASON_INSTANCE_BUFF_NO_POWER_INCREASE_ATTACK] = "n",
    };
}

/*
 * Defines the parsed form of the terms that describe skills and monster behaviour, and the
 * keywords they may use. Each concrete class pairs one enum member with a list of text arguments
 * under property names of its own. DslBase gives generic code one way to reach both, through Type
 * and Parameters, whichever enum is behind them. The enums hold the Korean keyword of a cell in
 * Description, while the C# identifier is what travels in answers. Renaming a member therefore
 * changes the answers, and editing its Description changes what cells must say.
 */
using System.ComponentModel;
using System.Text.Json.Serialization;

namespace Vantor.Model;

/// <summary>
/// A parsed term: its keyword's member and its arguments. Terms travel in answers, with the member's identifier.
/// </summary>
public abstract class DslBase<T> where T : struct, Enum
{
    /// <summary>
    /// The arguments stay text: whoever uses a term turns them into numbers or keys and checks how
    /// many there are.
    /// </summary>
    [JsonIgnore] public abstract List<string> Parameters { get; }
    [JsonIgnore] public abstract T Type { get; }
}

/// <summary>
/// The one term that can contain others: through Alternatives an effect holds lists of further
/// effects, so code that walks effects has to descend into them.
/// </summary>
public sealed class SkillEffect : DslBase<EffectType>
{
    [JsonConverter(typeof(JsonEnumNameConverter<EffectType>))] public EffectType EffectType { get; set; }
    /// <summary>
    /// Parameters returns this very list, not a copy, so a change made through either property
    /// shows in both.
    /// </summary>
    public List<string> Effects { get; set; } = [];
    /// <summary>
    /// What TargetIntention turns into: first when the target announces such an action, second when it does not.
    /// </summary>
    [JsonIgnore] public IReadOnlyList<List<SkillEffect>> Alternatives { get; init; } = [];

    /// <summary>
    /// Computed from EffectType at each call, so it follows a later assignment.
    /// </summary>
    public override EffectType Type => EffectType;
    public override List<string> Parameters => Effects;
}

/// <summary>
/// Created without a type, it targets Self, the enum's zero member; its argument list is empty, not
/// null.
/// </summary>
public sealed class SkillTarget : DslBase<TargetType>
{
    [JsonConverter(typeof(JsonEnumNameConverter<TargetType>))] public TargetType TargetType { get; set; }
    public List<string> Targets { get; set; } = [];

    public override TargetType Type => TargetType;
    public override List<string> Parameters => Targets;
}

/// <summary>
/// An unset ConditionType is Feeze, a real condition, so a skill without a condition is better
/// shown by having no SkillCondition at all.
/// </summary>
public sealed class SkillCondition : DslBase<ConditionType>
{
    [JsonConverter(typeof(JsonEnumNameConverter<ConditionType>))] public ConditionType ConditionType { get; set; }
    public List<string> Conditions { get; set; } = [];

    public override ConditionType Type => ConditionType;
    public override List<string> Parameters => Conditions;
}

public sealed class SkillOption : DslBase<SkillOptionType>
{
    [JsonConverter(typeof(JsonEnumNameConverter<SkillOptionType>))] public SkillOptionType SkillOptionType { get; set; }
    public List<string> Options { get; set; } = [];

    public override SkillOptionType Type => SkillOptionType;
    public override List<string> Parameters => Options;
}

/// <summary>
/// Conditions holds the arguments of this single condition, not several conditions.
/// </summary>
public sealed class EnemyBehaviourCondition : DslBase<EnemyBehaviourConditionType>
{
    [JsonConverter(typeof(JsonEnumNameConverter<EnemyBehaviourConditionType>))]
    public EnemyBehaviourConditionType EnemyBehaviourConditionType { get; set; }
    public List<string> Conditions { get; set; } = [];

    public override EnemyBehaviourConditionType Type => EnemyBehaviourConditionType;
    public override List<string> Parameters => Conditions;
}

/// <summary>Who an effect hits.</summary>
public enum TargetType
{
    /// <summary>
    /// Members of this and the following enums have no written numbers, so they count up from 0.
    /// Inserting one in the middle shifts those after it, which matters wherever numbers are
    /// stored; append instead.
    /// </summary>
    [Description("자신")] Self,
    [Description("플레이어")] Player,
    [Description("특정적군")] EnemyTargeIndex,
    [Description("무작위적군")] EnemyRandom,
    [Description("모든적군")] EnemyAll,
    [Description("선택적군")] EnemySelect,
    [Description("모든캐릭터")] AllCharacter,
}

/// <summary>When a card may be played.</summary>
public enum ConditionType
{
    [Description("격돌")] Feeze,
    [Description("카드수")] HandCardCount,
}

public enum SkillOptionType
{
    [Description("휘발성")] Ethereal,
    [Description("소멸")] Vanish,
    [Description("사용불가")] NoUse,
    [Description("드로우")] DrawUse,
    /// <summary>
    /// A keyword apart from 소멸, which it contains; EffectType draws the same line between
    /// SelectCardVanish and SelectCardPermanent.
    /// </summary>
    [Description("영구소멸")] VanishForever,
    [Description("제거불가")] ImpossibleRemove,
    [Description("선천성")] Congenitality,
    [Description("턴종료")] TurnEnd,
    [Description("카드사용")] CardUse,
    [Description("팽이")] Top,
    [Description("내구성")] Durability,
}

/// <summary>When a monster may choose a behaviour.</summary>
public enum EnemyBehaviourConditionType
{
    [Description("확률")] Rate,
    [Description("이전턴")] PreviousTurn,
    /// <summary>
    /// This keyword is also part of 이전턴, 턴마다, 홀수턴, 짝수턴 and 버프턴, so keywords have to be compared
    /// whole, not by how they begin or end.
    /// </summary>
    [Description("턴")] Turn,
    [Description("적군체력")] SelectEnemyHP,
    [Description("적군사망")] SelectEnemyDead,
    [Description("적군생존")] SelectEnemyAlive,
    /// <summary>
    /// The 2 belongs to the keyword and is no argument: 적군체력 and 적군체력2 are separate conditions, as
    /// are the two for 자신체력.
    /// </summary>
    [Description("적군체력2")] SelectEnemyHP_2,
    [Description("턴마다")] EveryFewTurn,
    [Description("자신체력")] MyEnemyHP,
    [Description("자신체력2")] MyEnemyHP_2,
    [Description("홀수턴")] OddTurn,
    [Description("짝수턴")] EvenTurn,
    [Description("적군수")] EnemyCount,
    /// <summary>
    /// EffectType has the keyword 버프 too. That is no clash, since a reader is told which enum it
    /// looks in; keywords need to be unique only within one enum.
    /// </summary>
    [Description("버프")] Buff,
    [Description("버프턴")] BuffTurn,
    [Description("엘리트")] Elite,
    [Description("플레이어체력")] PlayerHP,
    [Description("멀티등급")] MultiGrade,
}

/// <summary>What a card or a monster does.</summary>
public enum EffectType
{
    [Description("없음")] None,
    [Description("일반공격")] NormalAttack,
    [Description("에너지공격")] EnergyAttack,
    [Description("연속공격")] NormalAttackCount,
    /// <summary>
    /// The 10 is part of the keyword, so a keyword may begin with digits.
    /// </summary>
    [Description("10연격")] TenCountAttack,
    [Description("버프")] Buff,
    /// <summary>
    /// Differs from 버프 only by the leading 내, "my"; Heal and MyHeal are paired in the same way.
    /// </summary>
    [Description("내버프")] MyBuff,
    [Description("체력소모")] HPConsume,
    [Description("고정피해")] FixedDamage,
    [Description("연속체력소모")] HPConsumeCount,
    [Description("연속고정피해")] FixedDamageCount,
    [Description("카드드로우")] DrawCard,
    [Description("타겟조건")] TargetCondition,
    [Description("에너지")] Energy,
    [Description("회복")] Heal,
    [Description("내회복")] MyHeal,
    [Description("뽑을카드추가")] AddCardDeck,
    [Description("버릴카드추가")] AddCardGrave,
    /// <summary>
    /// The keyword names the hand, though the identifier says Draw; the draw pile is AddCardDeck
    /// and the discard pile AddCardGrave.
    /// </summary>
    [Description("손패추가")] AddCardDraw,
    [Description("탑승해제")] RideOff,
    [Description("방패공격")] ShieldAttack,
    /// <summary>
    /// The effect whose two outcomes are in SkillEffect.Alternatives. That list is empty by
    /// default, so check its count before taking index 0 or 1.
    /// </summary>
    [Description("타겟의도")] TargetIntention,
    [Description("방패부수기")] ShieldBreaker,
    [Description("혼신의타격")] WholeBodyStrike,
    [Description("카드선택버리기")] SelectCardDiscard,
    [Description("카드선택소멸")] SelectCardVanish,
    [Description("카드선택영구소멸")] SelectCardPermanent,
    [Description("타격폭탄")] AttackBomb,
    [Description("약자멸시")] ContemptWeak,
    [Description("뱃지소모")] SpendBadge,
    [Description("손패카드소멸")] HandCardVanish,
    [Description("선택")] SelectProcess,
    [Description("카드강화")] EnchantCard,
    [Description("카드선택강화")] EnchantSelectCard,
    [Description("기모으기")] ChargeEnergy,
    [Description("전환")] Transform,
    [Description("일격필살공격")] SpecialStrikeAttack,
    [Description("자폭")] SelfDestruction,
    [Description("소집")] Muster,
    [Description("후회")] Regret,
    [Description("규칙준수")] RuleCompliance,
    [Description("스택공격")] StackAttack,
    [Description("추진력")] Propulsion,
    [Description("분리수거")] SeparateCollection,
    [Description("근육질")] Muscular,
    [Description("다다익선")] MoreMoreGood,
    [Description("정화")] Cleans,
    /// <summary>
    /// Easily mistaken for SelfDestruction, whose keyword is 자폭; they are two distinct effects.
    /// </summary>
    [Description("동귀어진")] SelfDestroy,
    [Description("질식")] Choke,
    [Description("불법소각")] IllegalIncineration,
    [Description("풍혈")] Abundance,
    [Description("파워플러스")] PowerPlus,
    [Description("컨슘")] MinionConsume,
    /// <summary>
    /// Cells say test7 while answers say BlessIncreaseAttack; for test1 to test6 both are the same
    /// word.
    /// </summary>
    [Description("test7")] BlessIncreaseAttack,
    [Description("test1")] test1,
    [Description("test2")] test2,
    [Description("test3")] test3,
    [Description("test4")] test4,
    [Description("test5")] test5,
    [Description("test6")] test6,
    [Description("카드모두버리기")] DestroyAllCard,
    [Description("쌍권총")] DoublePistol,
    [Description("박격포")] Mortar,
    [Description("다이너마이트")] Dynamite,
    [Description("인공위성공격")] SatelliteAttack,
    [Description("샷건")] ShotGun,
    [Description("시한폭탄")] TimeBomb,
    [Description("뱃지획득")] GainBadge,
    [Description("매수")] Corruption,
    [Description("블랙마켓")] BlackMarket,
    [Description("즉석복권")] InstantLottery,
    [Description("긴급대출")] UrgentLoan,
}

/*
 * Defines two tables of battle effects and the enums that their rows use. Buffs are keyed by
 * BuffId, while snacks are keyed by a string id and carry their effect as a plain int, a value of
 * InstanceBuffType. Both kinds of row share the BuffType enum. TableInstanceBuff adds lookups by
 * effect, with or without a grade, which scan the loaded rows in order. When rows are loaded it
 * also compares the first two grades of a snack, and a mismatch ends in a warning, not in a failed
 * load.
 */
using System.ComponentModel;

namespace Vantor.Model;

/// <summary>A state of a fighter in battle.</summary>
public sealed class BuffData
{
    [Keyword] public BuffId Id { get; set; }
    [Keyword] public BuffType BuffType { get; set; }
    [Keyword] public BuffTurnType TurnType { get; set; }
    public string Icon { get; set; } = "";
    public string FxResource { get; set; } = "";
    /// <summary>Played when it is applied; "-1" for none.</summary>
    public string FxResource_Once { get; set; } = "";
    /// <summary>1 when hits on its holder can't be foretold; a question mark takes the place of their number.</summary>
    [Takes(0, 1)] public int QuestionMark { get; set; }
    [Takes(0, 1)] public int Overlap { get; set; }
    [Takes(0, 1)] public int isSpecial { get; set; }
}

/// <summary>
/// The key is the enum itself, so a new buff needs a member in BuffId as well as a row here.
/// </summary>
[Table("Buff.json")]
public sealed class TableBuff : BaseTableDic<BuffId, BuffData>;

/// <summary>
/// Used by both BuffData and InstanceBuffData, so a new member concerns buffs and snacks alike.
/// Buff is 0 and therefore what a row holds when nothing sets the column.
/// </summary>
public enum BuffType
{
    [Description("버프")] Buff,
    [Description("디버프")] DeBuff,
    [Description("시즌")] SeasonBuff,
}

/// <summary>How a buff runs out.</summary>
public enum BuffTurnType
{
    /// <summary>
    /// Lasts for good: no turn lowers or removes it. As the first member it is also the value of a
    /// TurnType that was never set. BuffId.Immortal is something else, a buff whose word means
    /// invincible.
    /// </summary>
    [Description("영구지속")] Immortal,
    /// <summary>
    /// The two Decrease members take one off, the two Remove members drop the buff whole: by their
    /// words, a buff of 3 becomes 2 here, and is gone under TurnStartRemove.
    /// </summary>
    [Description("시작시-1")] TurnStartDecrease,
    [Description("종료시-1")] TurnEndDecrease,
    [Description("시작시삭제")] TurnStartRemove,
    [Description("종료시삭제")] TurnEndRemove,
}

/// <summary>A snack: a bonus that lasts for the run. Its id ends in the digit of its grade.</summary>
public sealed class InstanceBuffData
{
    /// <summary>
    /// The last digit must stay the grade, since OnLoad replaces it to find the next grade of the
    /// same snack.
    /// </summary>
    public string Id { get; set; } = "";
    /// <summary>A value of <see cref="Model.InstanceBuffType"/>; the grades of one snack share it.</summary>
    public int InstanceBuffType { get; set; }
    /// <summary>
    /// Sorts the snack as good, bad or seasonal; the effect itself comes from InstanceBuffType,
    /// which has a similar name but is another enum.
    /// </summary>
    [Keyword] public BuffType BuffType { get; set; }
    [TextKey] public string Name { get; set; } = "";
    [TextKey] public string Desc { get; set; } = "";
    /// <summary>Its numbers, such as "10,25"; which ones a snack needs is listed in <see cref="BattleWords.Snacks"/>.</summary>
    public string Value { get; set; } = "";
    public int Count { get; set; }
    /// <summary>Its stars; one without any is spoilt.</summary>
    [Takes(0, 3)] public int Grade { get; set; }
    /// <summary>1 lists the snack in the book.</summary>
    [Takes(0, 1)] public int Dictionary { get; set; }
    /// <summary>
    /// Chooses the moment that acts on the snack's count; see IBResetType.
    /// </summary>
    [Keyword] public IBResetType Reset { get; set; }
    public string StartEffect { get; set; } = "";
    [Names(typeof(SymbolData), OrNone = true)] public string Symbol { get; set; } = "";
    public string Resources { get; set; } = "";
    /// <summary>
    /// Grades 1 and 2 of a snack are expected to agree on this; OnLoad compares them and logs a
    /// warning when they differ.
    /// </summary>
    [Takes(0, 1, OrNone = true)] public int Unlock { get; set; }
    [TextKey(OrNone = true)] public string Dictionary_Unlock { get; set; } = "";
}

/// <summary>When a snack's count goes down.</summary>
public enum IBResetType
{
    [Description("없음")] None,
    /// <summary>
    /// Counts down after a battle without naming its kind; the three members below limit this to
    /// normal, elite or boss battles.
    /// </summary>
    [Description("배틀종료시-1")] BattleEndDecrease,
    [Description("일반배틀종료시-1")] BattleEndDecrease_Normal,
    [Description("엘리트배틀종료시-1")] BattleEndDecrease_Elite,
    [Description("보스배틀종료시-1")] BattleEndDecrease_Boss,
    /// <summary>
    /// Unlike the battle-end members, its word carries no "-1": it names a moment, not an amount.
    /// </summary>
    [Description("턴시작시")] TurnStart,
}

/// <summary>
/// GetInstnaceBuffByType picks by position in data, not by the Grade column. Three rows in the
/// order 1, 2, 3 give grade 2; in the order 2, 1, 3 they would give grade 1. With one, two, four or
/// more rows the first is taken, and with none the result is null, without passing through Found as
/// GetInstanceBuff does.
/// </summary>
[Table("InstanceBuff.json")]
public sealed class TableInstanceBuff : BaseTableDic<string, InstanceBuffData>
{
    /// <summary>The row that stands for a snack when its grade does not matter: the middle one of three.</summary>
    public InstanceBuffData? GetInstnaceBuffByType(int instanceBuffType) =>
        data.FindAll(row => row.InstanceBuffType == instanceBuffType) switch
        {
            [] => null,
            [_, var middle, _] => middle,
            [var first, ..] => first,
        };

    /// <summary>
    /// Takes the first row that matches both numbers. Here buffType is a value of InstanceBuffType,
    /// not of BuffType. Both parameters are ints, so swapped arguments still compile and search for
    /// another row. The label handed to Found joins them without a separator: grade 2 of effect 31
    /// reads "231".
    /// </summary>
    public InstanceBuffData? GetInstanceBuff(int grade, int buffType) =>
        Found(data.Find(row => row.Grade == grade && row.InstanceBuffType == buffType), $"{grade}{buffType}");

    /// <summary>
    /// Adds a consistency check to the loading of the base class. It changes no row, so a table
    /// that draws warnings is still used as it was read.
    /// </summary>
    protected override void OnLoad(List<InstanceBuffData> rows, string fileKey)
    {
        // Has to come first, because the loop below reads dic and not the rows passed in.
        base.OnLoad(rows, fileKey);
        foreach (var (id, row) in dic)
        {
            // Starts from ids that end in 1 and looks for the same id with a 2 at the end: "311"
            // leads to "312". Ids with other endings are passed over, so grade 3 is not compared,
            // and a snack without a second grade is skipped quietly. An empty id fails the first
            // test, so the slice never runs on it.
            if (!id.EndsWith('1') || !dic.TryGetValue(id[..^1] + "2", out var next)) continue;
            // The message says that the Unlock values do not match, and names the grade 1 id.
            if (next.Unlock != row.Unlock) Log.Warning($"{id} Unlock값이 일치하지않습니다.");
        }
    }
}

/// <summary>The buffs, as effects and options name them.</summary>
public enum BuffId
{
    /// <summary>
    /// Is 0, so a BuffId that nothing has set means no buff.
    /// </summary>
    [Description("없음")] None,
    /// <summary>
    /// Its word means every buff, not one state of a fighter.
    /// </summary>
    [Description("모든버프")] All,
    [Description("파워")] Power,
    [Description("탈진")] Exhaust,
    [Description("약점")] Weak,
    [Description("방어")] Defence,
    [Description("대신방어")] EXDefence,
    [Description("힘제거")] RemovePower,
    [Description("금속화")] Metallization,
    [Description("잔혹성")] Cruelty,
    [Description("가시")] Thorn,
    [Description("포자")] Spore,
    [Description("격노")] Rage,
    [Description("복수")] Revenge,
    [Description("부식")] Corrosion,
    [Description("면역")] Immune,
    [Description("탑승해제")] RideOff,
    [Description("격분")] Frenzy,
    [Description("기절")] Stun,
    [Description("상자화")] Boxing,
    /// <summary>
    /// Its word means permanent regeneration, so it belongs beside Recovery and not beside Power,
    /// whatever the name suggests.
    /// </summary>
    [Description("영구재생")] PowerRecovery,
    [Description("재생")] Recovery,
    [Description("버티기")] Endure,
    [Description("가시갑옷")] ThornArmor,
    [Description("흡혈")] Vampire,
    [Description("기초체력강화")] BasicFitness,
    [Description("굳은살")] Callus,
    [Description("시체찾기")] FindBody,
    [Description("핏빛축복")] BloodyBless,
    [Description("콘크리트")] Concrete,
    [Description("위험한거래")] DangerDeal,
    [Description("선홍빛파도")] CeriseWave,
    [Description("체력깎기")] HPConsume,
    [Description("체력깎기2")] HPConsume2,
    [Description("에너지획득")] GetEnergy,
    [Description("웅크리기")] Crouch,
    [Description("분열1")] Split1,
    [Description("분열2")] Split2,
    [Description("마비침")] ParalysisShot,
    [Description("가시강화")] EnhanceThorn,
    [Description("일격필살")] SpecialStrike,
    [Description("화났어")] Anger,
    [Description("진짜화났어")] VeryAnger,
    [Description("때리지마")] DontTouch,
    [Description("짜잔")] Suprise,
    [Description("자폭")] SelfDestruction,
    [Description("부하")] Minion,
    [Description("보스")] Boss,
    [Description("체력감소")] DecreaseHP,
    [Description("수비불가")] NoDefence,
    [Description("시체폭발")] BodyExplosion,
    /// <summary>
    /// Its word means invincible; BuffTurnType.Immortal, by contrast, says that a buff does not run
    /// out.
    /// </summary>
    [Description("무적")] Immortal,
    /// <summary>
    /// Separate from Poisoning below: the words are "poison" and "being poisoned", and a row or
    /// effect that names one does not reach the other.
    /// </summary>
    [Description("독")] Poison,
    [Description("중독")] Poisoning,
    [Description("추가약점1")] AddWeak1,
    [Description("추가약점2")] AddWeak2,
    [Description("추가약점3")] AddWeak3,
    [Description("추가탈진")] AddExhaust,
    [Description("요리홀짝공격력")] CookEvenOdd,
    [Description("집중")] Focus,
    [Description("도핑")] Doping,
    [Description("강행군")] HardMarch,
    [Description("대출")] Loan,
    [Description("장판파")] JangPanPa,
    [Description("마늘과십자가")] GaricAndCross,
    [Description("칼갈이숫돌")] KnifeSharpener,
    [Description("고행")] Asceticism,
    [Description("인삼")] Ginseng,
    [Description("펄션")] Falchion,
    [Description("숏소드")] ShortSword,
    [Description("부서진심장")] BrokenHeart,
    [Description("처형인의도끼")] ExecutionerAxe,
    [Description("레이피어")] Rapier,
    [Description("위저드스태프")] WizardStaff,
    [Description("검은날개")] BlackWing,
    [Description("무라마사")] Muramasa,
    [Description("넓은검")] Gladius,
    [Description("성문종합영어")] SoungmunEnglish,
    [Description("수학의정석")] MathMaster,
    [Description("십자훈장")] Ritterkreuz,
    [Description("에르메에스")] Hermes,
    [Description("매직바이블")] MagicBible,
    [Description("환영갑옷")] IllusionArmor,
    [Description("비단의복")] SlikCloth,
    [Description("백호의심장")] WhiteTigerHeart,
    [Description("밍크코트")] MinkCoat,
    [Description("헤어클립")] HairClip,
    [Description("홀리네크리스")] HolyNeckklaces,
    [Description("스뎅반지")] StenRing,
    [Description("요정의브로치")] ElfBrooch,
    [Description("붉은날개목걸이")] RedWingNeckklaces,
    [Description("달의브로치")] MoonBrooch,
    [Description("14k팔찌")] Brooch14K,
    [Description("꽃반지")] FlowerRing,
    [Description("피의나뭇가지")] BloodyBranch,
    [Description("가죽갑옷")] LeatherArmor,
    [Description("외계인")] Alien,
    [Description("파워제한")] PowerLimit,
    [Description("민트초코")] MintChoco,
    [Description("스시롤")] SushiRoll,
    [Description("중대장")] Commander,
    [Description("에너지감소")] EnergyDown,
    [Description("드로우감소")] DrawDown,
    [Description("힘이빠진다")] LoseStrength,
    [Description("test1")] test1,
    [Description("유연한장갑")] FlexibleGloves,
    [Description("프랜즈쉴드")] FriendsShield,
    [Description("크로스카운터")] CrossCounter,
    [Description("물귀신")] WaterGhost,
    [Description("주시")] FocusTarget,
    [Description("파워복구")] RestorePower,
    [Description("공격력증가")] AttackIncrease,
    [Description("다음턴방어")] NextTurnDefence,
    [Description("위장")] Camouflagu,
    [Description("현상금수집")] PrizeCollection,
    [Description("무기개조")] WeaponModify,
    [Description("추가탄창")] AddAmmo,
    [Description("생명보험")] LifeInsurance,
    [Description("섬광탄")] FlashBang,
    [Description("시체폭발2")] BodyExplosion2,
    /// <summary>
    /// Values follow position, so a member added after this one leaves the others as they are,
    /// while one put in between renumbers all that follow it.
    /// </summary>
    [Description("황혼")] Dusk,
}

/// <summary>What a snack does. Rows name these by number.</summary>
public enum InstanceBuffType
{
    /// <summary>
    /// Counting starts at 1, so an InstanceBuffType column left at 0 matches no member. Rows store
    /// these numbers: a member inserted in the middle would shift those after it, up to the next
    /// explicit value, and rows would then name other effects.
    /// </summary>
    INSTANCE_BUFF_ENEMY_ATTACK_DECREASE = 1,
    INSTANCE_BUFF_ENEMY_ATTACK_INCREASE,
    INSTANCE_BUFF_BATTLE_WIN_HEAL,
    /// <summary>
    /// The explicit value skips 4. From here to 22 the members come in pairs, odd for an increase
    /// and even for a decrease, while 1 and 2 above have the decrease first.
    /// </summary>
    INSTANCE_BUFF_NORMAL_HP_INCREASE_RATE = 5,
    INSTANCE_BUFF_NORMAL_HP_DECREASE_RATE,
    INSTANCE_BUFF_ELITE_HP_INCREASE_RATE,
    INSTANCE_BUFF_ELITE_HP_DECREASE_RATE,
    INSTANCE_BUFF_BOSS_HP_INCREASE_RATE,
    INSTANCE_BUFF_BOSS_HP_DECREASE_RATE,
    INSTANCE_BUFF_NORMAL_ATTACK_INCREASE_RATE,
    INSTANCE_BUFF_NORMAL_ATTACK_DECREASE_RATE,
    INSTANCE_BUFF_ELITE_ATTACK_INCREASE_RATE,
    INSTANCE_BUFF_ELITE_ATTACK_DECREASE_RATE,
    INSTANCE_BUFF_BOSS_ATTACK_INCREASE_RATE,
    INSTANCE_BUFF_BOSS_ATTACK_DECREASE_RATE,
    /// <summary>
    /// Runs from 17 to 22, repeating the six members before it without _RATE; the two sets are easy
    /// to confuse.
    /// </summary>
    INSTANCE_BUFF_NORMAL_ATTACK_INCREASE,
    INSTANCE_BUFF_NORMAL_ATTACK_DECREASE,
    INSTANCE_BUFF_ELITE_ATTACK_INCREASE,
    INSTANCE_BUFF_ELITE_ATTACK_DECREASE,
    INSTANCE_BUFF_BOSS_ATTACK_INCREASE,
    INSTANCE_BUFF_BOSS_ATTACK_DECREASE,
    /// <summary>
    /// Jumps from 22 to 31. The later explicit values leave gaps too, such as 52, 55 and 56, so a
    /// number in this range need not have a member.
    /// </summary>
    INSTANCE_BUFF_SHELTER_HEAL_INCREASE = 31,
    INSTANCE_BUFF_STRENGTH_INCREASE,
    INSTANCE_BUFF_STRENGTH_DECREASE,
    INSTANCE_BUFF_FIRST_USE_CARD_INCREASE_ATTACK,
    INSTANCE_BUFF_DEFENCE_CARD_DEFENCE_INCREASE,
    INSTANCE_BUFF_USE_ATTACK_ADD_ABNORMAL,
    /// <summary>
    /// This is 37. INSTANCE_BUFF_TURNEND_ADD_DEFENCE, without the last word, is a different effect
    /// with the number 91.
    /// </summary>
    INSTANCE_BUFF_TURNEND_ADD_DEFENCE_BUFF,
    INSTANCE_BUFF_INCREASE_RANDOM_CARD_COST,
    INSTANCE_BUFF_RANDOM_ENEMY_WEAK,
    INSTANCE_BUFF_ENEMY_KILL_AND_HEAL,
    INSTANCE_BUFF_INCREASE_ENERGY,
    INSTANCE_BUFF_THIRD_TURN_ATTACK,
    INSTANCE_BUFF_BATTLE_START_DEFENCE,
    INSTANCE_BUFF_INCREASE_GIVETURN_DRAW_COUNT,
    INSTANCE_BUFF_CHANGEHP_ADD_GRAVE_WHIRL,
    INSTANCE_BUFF_TURNSTART_RANDOM_ENEMY_ATTACK,
    INSTANCE_BUFF_SALE_FOOD_TRUCK,
    INSTANCE_BUFF_LOWHP_INSTANT_KILL,
    INSTANCE_BUFF_INCREASE_WEAK_POINT,
    INSTANCE_BUFF_GET_IMMORTAL,
    INSTANCE_BUFF_NO_EFFECT_CARD_HP,
    INSTANCE_BUFF_REST_PLACE_HEAL_AND_CURSECARD = 53,
    INSTANCE_BUFF_HP_HALF_PLAYER_ENEMY,
    INSTANCE_BUFF_RANDOM_CARD_AUTO_USE = 57,
    INSTANCE_BUFF_USE_ATTACK_CARD_FIXED_DAMAGE,
    INSTANCE_BUFF_HAND_ABNORMAL_CARD_ADD_POWER,
    INSTANCE_BUFF_ENEMY_DAMAGE_FIX = 61,
    INSTANCE_BUFF_ADD_BUFF_RECOVERY,
    INSTANCE_BUFF_THIRD_TURN_ADD_DEFENCE,
    INSTANCE_BUFF_ALL_ENEMY_GET_POWER,
    INSTANCE_BUFF_FIRST_USE_CARD_TWICE_VANISH,
    INSTANCE_BUFF_NOUSE_ATTACK_DEFENCE_GET_IMMORTAL,
    INSTANCE_BUFF_LOW_HP_ATTACK_INCREASE,
    INSTANCE_BUFF_TURNSTART_RANDOM_ENEMY_HEAL,
    INSTANCE_BUFF_FIRST_USE_BLESS_COPY_DECK,
    INSTANCE_BUFF_ATTACK_TWICE_ADD_ABNORMAL,
    INSTANCE_BUFF_USE_ABNORMAL_CARD_5GOLD,
    INSTANCE_BUFF_DEFENCE_TWICE_DAMAGE,
    INSTANCE_BUFF_USE_THREE_ATTACK_GET_MANA,
    INSTANCE_BUFF_BIG_DAMAGE_AND_HEAL,
    INSTNACE_BUFF_2TURN_GET_VANISH_CARD,
    INSTNACE_BUFF_ATTACKED_COUNT_DRAW_CARD,
    INSTANCE_BUFF_NOT_VANISH_MANA = 78,
    INSTANCE_BUFF_GET_POWER_TRASH_FOOD,
    INSTANCE_BUFF_USE_BLESS_RANDOM_COST_DOWN,
    INSTANCE_BUFF_ATTACK_ALL_UNUSE_MANA,
    INSTANCE_BUFF_SECOND_TURN_GET_IMMUNE,
    INSTANCE_BUFF_INCREASE_EXHAUST,
    INSTANCE_BUFF_BATTLE_START_GET_THORN,
    INSTANCE_BUFF_REDUCE_HP_CONSUME = 86,
    INSTANCE_BUFF_RECOVERY_HP_OUT_FOOD_TRUCK,
    INSTANCE_BUFF_DECK_SHUFFLE_ADD_DRAW,
    INSTANCE_BUFF_BAD_EVENT_ADD_RANDOM_COOK,
    INSTANCE_BUFF_INCREASE_SINGLE_ATTACK,
    INSTANCE_BUFF_TURNEND_ADD_DEFENCE,
    INSTANCE_BUFF_ADD_BADGE,
    INSTANCE_BUFF_ADD_CARD_DRAW_BLESS_CARD,
    INSTANCE_BUFF_ATTACK_FIXED_DAMAGE_RANDOM_ENEMY,
    INSTANCE_BUFF_BADGE_USE_SALE,
    INSTANCE_BUFF_ETHEREAL_CARD_NOT_VANISH_RATE,
    INSTANCE_BUFF_CARD_USE_GET_POWER,
    INSTANCE_BUFF_CARD_USE_GET_DEFENCE,
    /// <summary>
    /// Counts up to 99 from the explicit 86, so the next ordinary snack added here would get 100.
    /// </summary>
    INSTANCE_BUFF_CLEAR_SNACK_REWARD,
    /// <summary>
    /// Seasonal effects have their own range, 1001 to 1010, which leaves 100 to 1000 free for
    /// ordinary ones.
    /// </summary>
    SEASON_INSTANCE_BUFF_SHELTER_HEAL_DECREASE_MAXHP = 1001,
    SEASON_INSTANCE_BUFF_SHELTER_ENCHANT_ADD_CURSE,
    SEASON_INSTANCE_BUFF_NOT_OVER_2POWER_TURNSTART_GETPOWER,
    SEASON_INSTANCE_BUFF_MINUS_DRAW_PLUS_ENERGY,
    SEASON_INSTANCE_BUFF_EVEN_ODD_TURN_ATTACK_VALUE,
    SEASON_INSTANCE_BUFF_ELITE_BATTLE_ADD_ABNORMAL_CARD,
    SEASON_INSTANCE_BUFF_EVEN_TURN_DRAWCARD_ADD_CURSECARD,
    SEASON_INSTANCE_BUFF_ENEMY_HPCHANGE_ATTACKUP,
    SEASON_INSTNACE_BUFF_BATTLE_FINISH_HEAL_SHELTER_HEAL_BAN,
    SEASON_INSTANCE_BUFF_NO_POWER_INCREASE_ATTACK,
}

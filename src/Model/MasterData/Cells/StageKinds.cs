/*
 * Names and numbers what a chapter's map is made of: its kinds of stage, the actions behind an
 * event's buttons and the options a chapter can set. The enum members carry Korean keywords in
 * their Description, the arrangement by which DslUtil reads a ShopCondition from a cell.
 * StageSettingOptionsParseData is a plain holder of whole numbers for the drawing of stages.
 * Nothing here computes or checks a value.
 */
using System.ComponentModel;

namespace Vantor.Model;

/// <summary>A kind of stage on a chapter's map.</summary>
public enum StageType
{
    /// <summary>
    /// Zero, so a StageType that was never set reads as None and not as a battle.
    /// </summary>
    [Description("미설정")] None = 0,
    [Description("일반전투")] EnemyNormal = 1,
    [Description("엘리트전투")] EnemyElite = 2,
    [Description("보스전투")] EnemyBoss = 3,
    [Description("쉼터")] Shelter = 4,
    [Description("이벤트")] Event = 5,
    [Description("시작점")] StartPoint = 6,
    [Description("요리")] Cook = 7,
}

/// <summary>What a button of an event does.</summary>
public enum StageEventType
{
    /// <summary>
    /// Below zero, unlike StageType.None: an unset StageEventType is 0, which is ReinforceCard.
    /// Absence has to be assigned explicitly.
    /// </summary>
    [Description("없음")] None = -1,
    [Description("카드강화선택")] ReinforceCard = 0,
    [Description("카드선택무작위변경")] ChangeCard_Random = 1,
    [Description("카드강화무작위")] ReinforceCard_Random = 2,
    [Description("카드제거선택")] RemoveCard = 3,
    [Description("카드제거무작위")] RemoveCard_Random = 4,
    [Description("카드제거특정타입카드선택")] RemoveCard_SelectType = 5,
    [Description("카드제거특정타입무작위")] RemoveCard_SelectType_Random = 6,
    [Description("카드획득")] GainCard = 7,
    [Description("카드획득무작위")] GainCardRandom = 8,
    [Description("무작위상태이상획득")] GainAbnormalCardRandom = 9,
    [Description("무작위저주획득")] GainCurseCardRandom = 10,
    /// <summary>
    /// Numbers differ from those of StageType, so a cast does not translate: a boss battle is 13
    /// here and 3 there, and 3 here is RemoveCard.
    /// </summary>
    [Description("전투일반")] BattleNormal = 11,
    [Description("전투엘리트")] BattleElite = 12,
    [Description("전투보스")] BattleBoss = 13,
    [Description("쉼터")] RestPlace = 14,
    [Description("체력회복")] RecoveryHp = 15,
    [Description("체력소모")] DecreaseHp = 16,
    [Description("뱃지획득")] GainBadge = 17,
    [Description("뱃지소모")] DecreaseBadge = 18,
    [Description("요리획득선택")] GainCook_Select = 19,
    [Description("요리획득무작위")] GainCook_Random = 20,
    [Description("요리변경무작위")] ChangeCook_Random = 21,
    [Description("요리제거선택")] RemoveCook_Select = 22,
    [Description("요리강화선택")] UpgradeCook_Select = 23,
    [Description("요리제거무작위")] RemoveCook_Random = 24,
    [Description("아이템획득선택")] GainItem = 25,
    [Description("아이템획득무작위")] GainItem_Random = 26,
    [Description("푸드트럭")] FoodTruck = 27,
    [Description("다음으로")] Next = 28,
}

/// <summary>The rules that a chapter can set for its runs: percentages, limits, prices in badges.</summary>
public enum ChapterOptionInfoType
{
    /// <summary>
    /// There is no member for "no option", and an unset value equals this one.
    /// </summary>
    [Description("공격력스탯감소")] DecreasePlayerAttack = 0,
    [Description("방어력스탯감소")] DecreasePlayerDefence = 1,
    [Description("체력스탯감소")] DecreasePlayerHP = 2,
    [Description("운스탯감소")] DecreasePlayerLuck = 3,
    [Description("쉼터회복수치")] RestAreaHeal = 4,
    [Description("쉼터상점갱신뱃지")] RestAreaShopRefreshBadge = 5,
    [Description("쉼터상점갱신횟수")] RestAreaShopRefreshCount = 6,
    [Description("몬스터체력증가")] IncreaseMonsterHP = 7,
    [Description("몬스터공격력증가")] IncreaseMonsterAttack = 8,
    /// <summary>
    /// The limits run attack, defence, luck, health, but the decreases above run attack, defence,
    /// health, luck. No fixed offset links them: 9 + 2 is LimitLuck, while 0 + 2 is
    /// DecreasePlayerHP.
    /// </summary>
    [Description("공격력제한")] LimitAttack = 9,
    [Description("방어력제한")] LimitDefence = 10,
    [Description("운제한")] LimitLuck = 11,
    [Description("체력제한")] LimitHP = 12,
    [Description("자판기최대뽑기횟수")] VendingMachineGachaCount = 13,
    [Description("자판기뽑기뱃지가격")] VendingMachineGachaPrice = 14,
    [Description("자판기다시뽑기횟수")] VendingMachineGachaRetry = 15,
    [Description("쉼터요리제거횟수")] RestRemoveCookCount = 16,
    [Description("쉼터요리제거가격")] RestRemoveCookPrice = 17,
    [Description("시작뱃지")] StartBadge = 18,
    [Description("카드보상스킵횟수")] CardRewardSkip = 19,
    [Description("물음표블록총굴림횟수")] RandomBlockChangeCount = 20,
    /// <summary>
    /// The keyword ties this limit to healing in the shelter; LimitHP is the one for the health
    /// stat.
    /// </summary>
    [Description("쉼터체력회복제한")] LimitRecoveryHpValue = 21,
    [Description("카드보상스킵가격")] CardRewardSkipPrice = 22,
    [Description("랜덤스테이지굴림가격")] RandomStageRerollPrice = 23,
    [Description("전투재시작광고")] BattleRestartAd = 24,
    [Description("공격력권장")] RecommendAttack = 25,
    [Description("방어력권장")] RecommendDefence = 26,
    [Description("운권장")] RecommendLuk = 27,
    [Description("체력권장")] RecommendHp = 28,
}

/// <summary>How the stages of a chapter are drawn: chances that grow until their kind of stage comes up.</summary>
public sealed class StageSettingOptionsParseData
{
    public int EliteProbInitNumber { get; set; }
    public int EliteProbAddNumber { get; set; }
    public int EventProbInitNumber { get; set; }
    public int EventProbAddNumber { get; set; }
    /// <summary>
    /// Has a starting number but no step to add, unlike elite, event and cook.
    /// </summary>
    public int NormalProbInitNumber { get; set; }
    public int CookProbInitNumber { get; set; }
    public int CookProbAddNumber { get; set; }
    /// <summary>
    /// A count, not a chance. Like the numbers above it is 0 until set, so a missing value looks
    /// the same as a zero.
    /// </summary>
    public int RandomBlockCount { get; set; }
}

/*
 * Three lists pair names used in code with the Korean words in their Description attributes.
 * DslUtil.ReadKeyword looks up enum members by such words and throws a DslException for a word
 * that it cannot find, so a word changed here must change in the cells that use it too. Apart from
 * RewardTypes.None, the members get their numbers from their position, and one inserted in the
 * middle shifts all that follow.
 */
using System.ComponentModel;

namespace Vantor.Model;

/// <summary>What a stage's reward is made of.</summary>
public enum RewardTypes
{
    /// <summary>
    /// Set to -1 so that Badge starts at 0; a RewardTypes left unset is therefore Badge, not None.
    /// </summary>
    None = -1,
    [Description("뱃지")] Badge,
    [Description("버프")] InstanceBuff,
    [Description("장비카드")] EquipmentCard,
    [Description("카드")] Card,
    [Description("카드제거")] RemoveCard,
    [Description("구급상자")] MedicalKit,
    [Description("광고")] Ad,
}

/// <summary>The rules that a chapter can set for its runs: percentages, limits, prices in badges.</summary>
public enum ChapterOptionInfoType
{
    [Description("공격력스탯감소")] DecreasePlayerAttack,
    [Description("방어력스탯감소")] DecreasePlayerDefence,
    [Description("체력스탯감소")] DecreasePlayerHP,
    [Description("운스탯감소")] DecreasePlayerLuck,
    [Description("쉼터회복수치")] RestAreaHeal,
    [Description("쉼터상점갱신뱃지")] RestAreaShopRefreshBadge,
    [Description("쉼터상점갱신횟수")] RestAreaShopRefreshCount,
    [Description("몬스터체력증가")] IncreaseMonsterHP,
    [Description("몬스터공격력증가")] IncreaseMonsterAttack,
    [Description("공격력제한")] LimitAttack,
    [Description("방어력제한")] LimitDefence,
    [Description("운제한")] LimitLuck,
    [Description("체력제한")] LimitHP,
    [Description("자판기최대뽑기횟수")] VendingMachineGachaCount,
    [Description("자판기뽑기뱃지가격")] VendingMachineGachaPrice,
    [Description("자판기다시뽑기횟수")] VendingMachineGachaRetry,
    [Description("쉼터요리제거횟수")] RestRemoveCookCount,
    [Description("쉼터요리제거가격")] RestRemoveCookPrice,
    [Description("시작뱃지")] StartBadge,
    [Description("카드보상스킵횟수")] CardRewardSkip,
    [Description("물음표블록총굴림횟수")] RandomBlockChangeCount,
    /// <summary>
    /// By its word this limits the health recovered in a shelter, while LimitHP limits health
    /// itself.
    /// </summary>
    [Description("쉼터체력회복제한")] LimitRecoveryHpValue,
    [Description("카드보상스킵가격")] CardRewardSkipPrice,
    [Description("랜덤스테이지굴림가격")] RandomStageRerollPrice,
    [Description("전투재시작광고")] BattleRestartAd,
    [Description("공격력권장")] RecommendAttack,
    [Description("방어력권장")] RecommendDefence,
    [Description("운권장")] RecommendLuk,
    [Description("체력권장")] RecommendHp,
}

/// <summary>The kinds of stages on a chapter's map.</summary>
public enum StageType
{
    /// <summary>
    /// Here None is 0, so a StageType left unset is None, unlike RewardTypes.
    /// </summary>
    [Description("미설정")] None,
    [Description("일반전투")] EnemyNormal,
    [Description("엘리트전투")] EnemyElite,
    [Description("보스전투")] EnemyBoss,
    [Description("쉼터")] Shelter,
    [Description("이벤트")] Event,
    [Description("시작점")] StartPoint,
    [Description("요리")] Cook,
}

using Vantor.Model;

namespace Vantor
{
    public sealed class GetBattleData : RequestHeader;
    [LockPacket] public sealed class ReconnectBattle : RequestHeader;
    public sealed class GiveTurn : RequestHeader;

    public sealed class UseSkillCard : RequestHeader
    {
        /// <summary>The player, 0.</summary>
        public int triggerIndex { get; set; }
        /// <summary>The card's <see cref="Skill_UserInfo.InstanceId"/>.</summary>
        public int skillCardIndex { get; set; }
        /// <summary>The place of the chosen monster, 0 for a card without a target.</summary>
        public int targetPivot { get; set; }
    }

    public sealed class TurnEnd : RequestHeader;

    public sealed class DiscardSelectCard : RequestHeader
    {
        /// <summary>Places in the list that was shown.</summary>
        public List<int> SelectIndex { get; set; } = [];
        /// <summary>The card that asked for the discard.</summary>
        public int UseSkillInstanceId { get; set; }
    }

    public sealed class EnchantSelectCard : RequestHeader
    {
        /// <summary>Places in the list that was shown.</summary>
        public List<int> CardIds { get; set; } = [];
    }

    public sealed class SetUnitHP : RequestHeader
    {
        public int UnitIndex { get; set; }
        public int ChangeValue { get; set; }
    }

    public sealed class SetUserAttackValue : RequestHeader
    {
        public int AttackValue { get; set; }
    }
}

namespace Vantor.LocalResponse
{
    [LockPacket]
    public sealed class GetBattleData : ResponseHeader
    {
        public UserStage Stage { get; set; } = new();
        public int ChapterId { get; set; }
        public IngamePlayer MyPlayerInfo { get; set; } = new();
        public List<IngamePlayer> EnemyPlayerInfo { get; set; } = [];
        /// <summary>The battle goes on where it was left; otherwise the first turn is to be asked for.</summary>
        public bool isReconnect { get; set; }
        public bool isMyTurn { get; set; }
        public List<Skill_UserInfo> GraveCardList { get; set; } = [];
        public List<Skill_UserInfo> DeckCardList { get; set; } = [];
        public List<Skill_UserInfo> VanishCardList { get; set; } = [];
        public Dictionary<EquipmentOptionType, Dictionary<string, int>> OptionInfo { get; set; } = [];
        public long IngameBadge { get; set; }
        public int DefenceCardUseCount { get; set; }
    }

    [LockPacket]
    public sealed class ReconnectBattle : ResponseHeader
    {
        public int mana { get; set; }
        public int turnCount { get; set; }
        public int deckCount { get; set; }
        public int graveCount { get; set; }
        public int vanishCount { get; set; }
        public int cardUseCount { get; set; }
        public bool isClear { get; set; }
    }

    public sealed class GiveTurn : ResponseHeader
    {
        public int mana { get; set; }
        /// <summary>0 for the player, else the monster that acts now.</summary>
        public int _index { get; set; }
        public int turnCount { get; set; }
    }

    public sealed class UseSkillCard : ResponseHeader
    {
        /// <summary>The played card's <see cref="Skill_UserInfo.InstanceId"/>.</summary>
        public int useSkillIndex { get; set; }
        public int mana { get; set; }
        public long IngameBadge { get; set; }
        /// <summary>The card goes to the removed pile.</summary>
        public bool isVanish { get; set; }
        public int DefenceCardUseCount { get; set; }
        /// <summary>The battle is won.</summary>
        public bool isClear { get; set; }
        public string fxType { get; set; } = "";
        /// <summary>The caption to show over the battle; empty for none.</summary>
        public string typography { get; set; } = "";
    }

    public sealed class TurnEnd : ResponseHeader
    {
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class DiscardSelectCard : ResponseHeader
    {
        public List<int> SelectDiscardIndex { get; set; } = [];
        public string UseSkillId { get; set; } = "";
    }

    public sealed class EnchantSelectCard : ResponseHeader
    {
        public List<Skill_UserInfo> EnchantResultCardIds { get; set; } = [];
    }

    /// <summary>
    /// Who caused it and whom it hits are named by <see cref="IngamePlayer._Index"/>, as in all answers of a battle.
    /// </summary>
    public sealed class ChangeHP : ResponseHeader
    {
        /// <summary>Below 0 for a loss.</summary>
        public int damage { get; set; }
        /// <summary>What the shield took.</summary>
        public int defenceDamage { get; set; }
        public int targetIndex { get; set; }
        public int curHP { get; set; }
        public int maxHP { get; set; }
        public int causeType { get; set; }
        public int triggerPlayerIndex { get; set; }
        public int targetTotalDamageinBattle { get; set; }
        /// <summary>The effect shown on the target; empty for none.</summary>
        public string fxType { get; set; } = "";
        /// <summary>The last hit of its attack.</summary>
        public bool isLast { get; set; }
        public bool isInstanceKill { get; set; }
    }

    public sealed class NormalAttack : ResponseHeader
    {
        public int damage { get; set; }
        public IngamePlayer damagedPlayer { get; set; } = new();
        public EffectType effectType { get; set; }
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class SetMana : ResponseHeader
    {
        public int Mana { get; set; }
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class ChangeBadge : ResponseHeader
    {
        public long TotalIngameBadge { get; set; }
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class DrawCard : ResponseHeader
    {
        public List<InGame_SkillcardInfo> drawCardList { get; set; } = [];
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class AddCardDeck : ResponseHeader
    {
        public List<InGame_SkillcardInfo> addCardList { get; set; } = [];
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class AddCardGrave : ResponseHeader
    {
        public List<InGame_SkillcardInfo> addGraveCardList { get; set; } = [];
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class HandCardChange : ResponseHeader
    {
        public List<InGame_SkillcardInfo> ChangeCards { get; set; } = [];
    }

    /// <summary>The four piles, and for each card whether it may be played and what it costs now.</summary>
    public sealed class GetSkillCondition : ResponseHeader
    {
        public Dictionary<int, bool> skillConditionMap { get; set; } = [];
        public Dictionary<int, int> skillCostMap { get; set; } = [];
        public List<Skill_UserInfo> HandCardList { get; set; } = [];
        public List<Skill_UserInfo> GraveCardList { get; set; } = [];
        public List<Skill_UserInfo> DeckCardList { get; set; } = [];
        public List<Skill_UserInfo> VanishCardList { get; set; } = [];
        public List<long> EquipmentList { get; set; } = [0, 0, 0, 0, 0];
        public int DiscardMinCount { get; set; }
        /// <summary>Above 0 when cards have to be chosen before the turn goes on.</summary>
        public int DiscardMaxCount { get; set; }
    }

    public sealed class EnchantSelectCardCount : ResponseHeader
    {
        public int SelectCardMinCount { get; set; }
        public int SelectCardMaxCount { get; set; }
    }

    public sealed class RefreshBuff : ResponseHeader
    {
        public Dictionary<BuffId, BuffInfo> buffMap { get; set; } = [];
        public IngamePlayer targetPlayer { get; set; } = new();
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class NoticeBuffEffect : ResponseHeader
    {
        public BuffInfo BuffInfo { get; set; } = new();
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class NoticeInstanceBuffActive : ResponseHeader
    {
        public UserInstanceBuffInfo InstanceBuffInfo { get; set; } = new();
        public int triggerPlayerIndex { get; set; }
    }

    /// <summary>What a monster is going to do.</summary>
    public sealed class NoticeEnemyBehaviour : ResponseHeader
    {
        public int targetIndex { get; set; }
        public List<SkillEffect> EffectList { get; set; } = [];
        /// <summary>One or two ids of the intention table, joined by "&amp;".</summary>
        public string Intention { get; set; } = "";
        public bool isSpecial { get; set; }
        public string Script { get; set; } = "";
    }

    /// <summary>A monster joins the battle.</summary>
    public sealed class MusterMonster : ResponseHeader
    {
        public IngamePlayer musterMonster { get; set; } = new();
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class ReplaceMonster : ResponseHeader
    {
        public Dictionary<int, IngamePlayer> MonsterSetMap { get; set; } = [];
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class RunAwayMonster : ResponseHeader
    {
        public int runAwayIndex { get; set; }
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class EndEnemyTurn : ResponseHeader;

    /// <summary>A card was refused; the hand is as it was.</summary>
    public sealed class CancelUseSkillCard : ResponseHeader
    {
        public List<Skill_UserInfo> HandCardList { get; set; } = [];
    }

    public sealed class SetUnitHP : ResponseHeader
    {
        public IngamePlayer UnitInfo { get; set; } = new();
        public int ChangeHp { get; set; }
    }

    public sealed class SetUserAttackValue : ResponseHeader
    {
        public int totalAtkValue { get; set; }
    }

    /// <summary>The rewards of a won battle are done with; the way back to the map.</summary>
    public sealed class ClearStageComplete : ResponseHeader
    {
        public Define.UserState State { get; set; }
    }

    public sealed class AddCardDraw : ResponseHeader
    {
        public List<InGame_SkillcardInfo> addCardList { get; set; } = [];
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class RefreshDeckList : ResponseHeader
    {
        public List<Skill_UserInfo> DeckCardList { get; set; } = [];
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class RefreshGraveList : ResponseHeader
    {
        public List<Skill_UserInfo> GraveCardList { get; set; } = [];
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class RefreshVanishList : ResponseHeader
    {
        public List<Skill_UserInfo> VanishList { get; set; } = [];
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class MonsterDead : ResponseHeader
    {
        public int targetIndex { get; set; }
        public int triggerPlayerIndex { get; set; }
    }

    public sealed class ActivceEnemyBehaviour : ResponseHeader
    {
        public Dictionary<int, Enemy_Behaviour> EnemyBehaviourMap { get; set; } = [];
    }
}

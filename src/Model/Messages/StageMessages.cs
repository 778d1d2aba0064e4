/*
 * Defines what a player can ask for during a run, at events, the card shop, the food truck and the
 * rest place, and the answers to it. An event starts with EventButtonSelect, whose answer lists
 * per action what was done or is offered; the Event requests then carry one choice each, and their
 * answers return the result plus what is still on offer in eventParam. Answers ending in _Random
 * hold a list of results and no eventParam, so no further choice hangs on them. Similar members
 * differ in spelling, case and meaning from class to class, so check each before reusing a value.
 */
using System.Text.Json;
using Vantor.Model;

namespace Vantor.Model
{
    /// <summary>
    /// The order sets the values: Card is 0 and Item is 1. A CardShopRefresh whose Type is left out
    /// therefore asks for Card, and a new member placed first would shift both.
    /// </summary>
    public enum RefreshType { Card, Item }
}

namespace Vantor
{
    [LockPacket]
    public sealed class EventButtonSelect : RequestHeader
    {
        public int stageId { get; set; }
        /// <summary>
        /// The button's position. EventGainCard and EventGainCook use the same name for the id of
        /// an offered card or snack, so the values are not interchangeable.
        /// </summary>
        public int selectIndex { get; set; }
    }

    [LockPacket]
    public sealed class EventGainCard : RequestHeader
    {
        /// <summary>The offered card's <see cref="Skill_UserInfo.InstanceId"/>.</summary>
        public int selectIndex { get; set; }
    }

    /// <summary>
    /// The answer to an exchange is EventCardChangeRandom, so the two can't be paired by class
    /// name.
    /// </summary>
    [LockPacket]
    public sealed class EventChangeCard : RequestHeader
    {
        public int selectInstanceID { get; set; }
    }

    [LockPacket]
    public sealed class EventReinforceCard : RequestHeader
    {
        public int selectInstanceID { get; set; }
    }

    [LockPacket]
    public sealed class EventRemoveCard : RequestHeader
    {
        /// <summary>RemoveCard or RemoveCard_SelectType, as the event offered it.</summary>
        public StageEventType StageEventType { get; set; }
        public int selectInstanceID { get; set; }
    }

    [LockPacket]
    public sealed class RewardRemoveCard : RequestHeader
    {
        public int selectSkillCardInstanceID { get; set; }
    }

    /// <summary>Removes a card for badges.</summary>
    [LockPacket]
    public sealed class ShopRemoveCard : RequestHeader
    {
        public UserStage Stage { get; set; } = new();
        /// <summary>
        /// Spelled instanceID here and instanceId in ShopEnchantCard. System.Text.Json matches
        /// names by exact case unless told otherwise, so keep each as it is.
        /// </summary>
        public int instanceID { get; set; }
    }

    [LockPacket]
    public sealed class ShopEnchantCard : RequestHeader
    {
        public int instanceId { get; set; }
    }

    [LockPacket]
    public sealed class EventGainCook : RequestHeader
    {
        /// <summary>The offered snack's <see cref="UserInstanceBuffInfo.index"/>.</summary>
        public int selectIndex { get; set; }
    }

    [LockPacket]
    public sealed class EventChangeCook : RequestHeader
    {
        public int selectItemIndex { get; set; }
    }

    [LockPacket]
    public sealed class EventUpgradeCook : RequestHeader
    {
        public int selectItemIndex { get; set; }
    }

    [LockPacket]
    public sealed class EventRemoveCook : RequestHeader
    {
        public int selectItemIndex { get; set; }
    }

    /// <summary>Gives up a snack at the rest place.</summary>
    [LockPacket]
    public sealed class RemoveCook : RequestHeader
    {
        public int selectItemIndex { get; set; }
    }

    /// <summary>Draws a snack at the food truck.</summary>
    [LockPacket]
    public sealed class GachaCook : RequestHeader
    {
        /// <summary>
        /// False for a first draw, which is also what a message without the field means.
        /// </summary>
        public bool isRetry { get; set; }
    }

    /// <summary>
    /// Needs no field to say which snack: it follows GachaCook, whose answer names the drawn one,
    /// and turns that draw into a snack record.
    /// </summary>
    [LockPacket] public sealed class GachaGetCook : RequestHeader;

    [LockPacket]
    public sealed class ShopRecovery : RequestHeader
    {
        public UserStage Stage { get; set; } = new();
    }

    public sealed class AddCook : RequestHeader
    {
        /// <summary>
        /// The spelling is part of the message. A name that finds no match is skipped by default on
        /// reading, which would leave this empty without an error.
        /// </summary>
        public string instnaceBuffID { get; set; } = "";
    }

    public sealed class CardShopBuy : RequestHeader
    {
        public string selectSkillId { get; set; } = "";
        /// <summary>
        /// An int can't tell "not given" from the first position: both are 0.
        /// </summary>
        public int selectReplaceSkillCardIndex { get; set; }
    }

    public sealed class CardShopList : RequestHeader
    {
        public int StageID { get; set; }
    }

    public sealed class CardShopRefresh : RequestHeader
    {
        public RefreshType Type { get; set; }
    }

    public sealed class UsingRestPlace : RequestHeader;
    public sealed class RecoveryHP : RequestHeader;
    public sealed class AddCardInstance : RequestHeader;
    public sealed class AddCookInstance : RequestHeader;
}

namespace Vantor.LocalResponse
{
    [LockPacket]
    public sealed class EventGainCard : ResponseHeader
    {
        public Skill_UserInfo GainCardInfo { get; set; } = new();
        /// <summary>What the event still offers. For cards and snacks the first element is the number of picks left.</summary>
        public List<JsonElement> eventParam { get; set; } = [];
    }

    public sealed class EventGainCard_Random : ResponseHeader
    {
        public List<Skill_UserInfo> CardList { get; set; } = [];
    }

    /// <summary>The answer to an exchange. Without the attribute the screen would stay locked and the result never show.</summary>
    [LockPacket]
    public sealed class EventCardChangeRandom : ResponseHeader
    {
        public Skill_UserInfo RandomChangeCardInfo { get; set; } = new();
        /// <summary>
        /// The elements may differ in JSON type, so they are read by position. Where a count leads,
        /// as in [2, ...], two picks are left and the offers start at position 1. The list is empty
        /// until filled, so check its length before reading the first element.
        /// </summary>
        public List<JsonElement> eventParam { get; set; } = [];
    }

    [LockPacket]
    public sealed class EventReinforceCard : ResponseHeader
    {
        public Skill_UserInfo ReinforceCardInfo { get; set; } = new();
        public List<JsonElement> eventParam { get; set; } = [];
    }

    public sealed class EventReinforceCard_Random : ResponseHeader
    {
        public List<Skill_UserInfo> reinforceCardList { get; set; } = [];
    }

    [LockPacket]
    public sealed class EventRemoveCard : ResponseHeader
    {
        public StageEventType StageEventType { get; set; }
        /// <summary>
        /// Only the id of the removed card, while ShopRemoveCard and RewardRemoveCard answer with
        /// its whole record.
        /// </summary>
        public int removeInstanceId { get; set; }
        public List<JsonElement> eventParam { get; set; } = [];
    }

    public sealed class EventRemoveCard_Random : ResponseHeader
    {
        public List<int> removeCardList { get; set; } = [];
    }

    [LockPacket]
    public sealed class EventGainCook : ResponseHeader
    {
        public UserInstanceBuffInfo GainBuffInfo { get; set; } = new();
        public List<JsonElement> eventParam { get; set; } = [];
    }

    public sealed class EventGainCook_Random : ResponseHeader
    {
        public List<UserInstanceBuffInfo> buffList { get; set; } = [];
    }

    [LockPacket]
    public sealed class EventChangeCook : ResponseHeader
    {
        public int changeItemIndex { get; set; }
        public UserInstanceBuffInfo changeBuff { get; set; } = new();
        public List<JsonElement> eventParam { get; set; } = [];
    }

    /// <summary>
    /// Returns an index and a new id but no record, unlike EventChangeCook, so the receiver has to
    /// find the snack it already holds and change that.
    /// </summary>
    [LockPacket]
    public sealed class EventUpgradeCook : ResponseHeader
    {
        public int upgradeItemIndex { get; set; }
        public string upgradeId { get; set; } = "";
        public List<JsonElement> eventParam { get; set; } = [];
    }

    [LockPacket]
    public sealed class EventRemoveCook : ResponseHeader
    {
        public int removeItemIndex { get; set; }
        public List<JsonElement> eventParam { get; set; } = [];
    }

    public sealed class EventRemoveCook_Random : ResponseHeader
    {
        public List<int> removeBuffIndexList { get; set; } = [];
    }

    [LockPacket]
    public sealed class ShopEnchantCard : ResponseHeader
    {
        /// <summary>
        /// A list although the request names one card. These cards are given apart from the deck
        /// below, which lets a receiver show the change and then replace its whole deck.
        /// </summary>
        public List<Skill_UserInfo> enchantCardList { get; set; } = [];
        /// <summary>The whole deck.</summary>
        public List<Skill_UserInfo> UserDeckList { get; set; } = [];
        public long Badge { get; set; }
    }

    [LockPacket]
    public sealed class ShopRemoveCard : ResponseHeader
    {
        public Skill_UserInfo RemoveCard { get; set; } = new();
    }

    public sealed class AddCardInstance : ResponseHeader
    {
        public Skill_UserInfo addCardInfo { get; set; } = new();
    }

    public sealed class AddCookInstance : ResponseHeader
    {
        public UserInstanceBuffInfo addBuffInfo { get; set; } = new();
    }

    public sealed class AddCurseCard : ResponseHeader
    {
        /// <summary>
        /// Differs from its class only in the first letter's case. C# forbids a member named
        /// exactly like its enclosing type, so capitalising it would not compile.
        /// </summary>
        public Skill_UserInfo addCurseCard { get; set; } = new();
    }

    [LockPacket]
    public sealed class EventButtonSelect : ResponseHeader
    {
        /// <summary>
        /// The button's settings travel with the outcome, so eventParams can be read against them.
        /// That dictionary holds one list per StageEventType, so two actions of the same type would
        /// have to share an entry.
        /// </summary>
        public EventButtonSettingParseData EventButtonSetting { get; set; } = new();
        /// <summary>For each action of the button, what it did or offers.</summary>
        public Dictionary<StageEventType, List<JsonElement>> eventParams { get; set; } = [];
        public int SelectIndex { get; set; }
        public List<bool> finishEvent { get; set; } = [];
    }

    public sealed class RewardRemoveCard : ResponseHeader
    {
        public Skill_UserInfo deleteCard { get; set; } = new();
    }

    public sealed class RemoveCook : ResponseHeader
    {
        public int removeItemIndex { get; set; }
        public long totalBadge { get; set; }
    }

    [LockPacket]
    public sealed class GachaCook : ResponseHeader
    {
        /// <summary>
        /// Just an id, since nothing is owned yet; the full record comes with GachaGetCook.
        /// </summary>
        public string InstanceBuffId { get; set; } = "";
        public long TotalIngameBadge { get; set; }
        public int RetryCount { get; set; }
    }

    [LockPacket]
    public sealed class GachaGetCook : ResponseHeader
    {
        public UserInstanceBuffInfo UserInstanceBuffInfo { get; set; } = new();
        public int TotalGachaCount { get; set; }
    }

    [LockPacket]
    public sealed class ShopRecovery : ResponseHeader
    {
        /// <summary>
        /// The hit points to set, not an amount to add. RecoveryHP calls its counterpart CurrentHP
        /// and reports no badges.
        /// </summary>
        public int SetHp { get; set; }
        public int MaxHP { get; set; }
        public long Badge { get; set; }
    }

    public sealed class CardShopBuy : ResponseHeader
    {
        public List<Skill_UserInfo> SkillUserList { get; set; } = [];
        /// <summary>
        /// The same element type that CardShopList and CardShopRefresh return as CardList; here the
        /// name differs because the bought cards' list, SkillUserList, stands beside it.
        /// </summary>
        public List<CardProbData> CardShopProbList { get; set; } = [];
        public long IngameBadge { get; set; }
    }

    public sealed class UsingRestPlace : ResponseHeader
    {
        public bool UseRestingPlace { get; set; }
    }

    public sealed class RecoveryHP : ResponseHeader
    {
        public int CurrentHP { get; set; }
        public int MaxHP { get; set; }
    }

    public sealed class AddCook : ResponseHeader
    {
        public UserInstanceBuffInfo userInstanceBuff { get; set; } = new();
    }

    public sealed class CardShopList : ResponseHeader
    {
        public int StageID { get; set; }
        public List<CardProbData> CardList { get; set; } = [];
    }

    public sealed class CardShopRefresh : ResponseHeader
    {
        public List<CardProbData> CardList { get; set; } = [];
        /// <summary>
        /// The badges held afterwards, as a total to store rather than a price to subtract.
        /// </summary>
        public long IngameBadge { get; set; }
    }
}

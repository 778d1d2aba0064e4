/*
 * Carries what the client asks about equipment, gems, items, crafting and characters, and what
 * comes back. Requests are in Vantor and answers of the same name in Vantor.LocalResponse;
 * Endpoints.Equipment pairs most of them with their paths. Many answers bring the changed piece or
 * character together with an ItemResult, so a client has both to take in. LockPacket is set on
 * each class separately, so a request may carry it while its answer does not.
 */
using Vantor.Model;

namespace Vantor
{
    /// <summary>Wears a piece or takes it off. Pieces and gems are named by their <c>Seq</c> everywhere.</summary>
    [LockPacket]
    public sealed class EquipmentSet : RequestHeader
    {
        public EquipmentType SlotType { get; set; }
        public int Index { get; set; }
        /// <summary>0 empties the slot.</summary>
        public long SeqId { get; set; }
    }

    /// <summary>
    /// Both numbers are Seq values of type long, so swapping the piece and the gem compiles without
    /// complaint.
    /// </summary>
    [LockPacket]
    public sealed class EquipmentSetOnGem : RequestHeader
    {
        public long EquipmentSeqId { get; set; }
        public long GemSeqId { get; set; }
    }

    [LockPacket]
    public sealed class EquipmentSetOffGem : RequestHeader
    {
        public long EquipmentSeqId { get; set; }
        public long GemSeqId { get; set; }
    }

    /// <summary>
    /// EquipmentIndex holds the piece's Seq, not a position: it is a long, unlike the int Index of
    /// EquipmentSet. The same goes for the other long fields named Index in these requests.
    /// </summary>
    [LockPacket]
    public sealed class EquipmentReinforce : RequestHeader
    {
        public long EquipmentIndex { get; set; }
        public List<long> MaterialEquipments { get; set; } = [];
    }

    /// <summary>
    /// Takes a single piece as material, where EquipmentReinforce takes a list, and adds a count of
    /// material items that is 0 unless set.
    /// </summary>
    [LockPacket]
    public sealed class EquipmentTranscendence : RequestHeader
    {
        public long TargetEquipmentIndex { get; set; }
        public long MaterialEquipment { get; set; }
        public int MaterialItemCount { get; set; }
    }

    [LockPacket]
    public sealed class EquipmentSocketIncrease : RequestHeader
    {
        public long EquipmentIndex { get; set; }
        /// <summary>The gems of the pieces that are used up, then the pieces.</summary>
        public List<ItemForm> MaterialEquipments { get; set; } = [];
    }

    [LockPacket]
    public sealed class EquipmentRecycle : RequestHeader
    {
        public List<ItemForm> MaterialEquipments { get; set; } = [];
    }

    /// <summary>
    /// Covers many pieces in one request; its answer has no fields of its own, so the client has to
    /// remember which pieces it sent.
    /// </summary>
    public sealed class EquipmentCheckIsNew : RequestHeader
    {
        public List<long> TargetEquipmentIndexies { get; set; } = [];
    }

    [LockPacket]
    public sealed class UseItem : RequestHeader
    {
        public Define.ITEM_TYPE Type { get; set; }
        public string ItemId { get; set; } = "";
        public long Value { get; set; }
        /// <summary>The chosen contents of a selection box.</summary>
        public List<string>? SelectedList { get; set; }
    }

    [LockPacket] public sealed class InventorySlotBuy : RequestHeader;
    [LockPacket] public sealed class GetCraftList : RequestHeader;

    [LockPacket]
    public sealed class MakeCraft : RequestHeader
    {
        public string CraftId { get; set; } = "";
        public int Count { get; set; }
    }

    /// <summary>
    /// Carries LockPacket, while the answer does not; CharacterLevelUp has it on neither side.
    /// </summary>
    [LockPacket]
    public sealed class ChangeCharacter : RequestHeader
    {
        public int CharacterId { get; set; }
        public string SkinId { get; set; } = "";
    }

    public sealed class CharacterLevelUp : RequestHeader
    {
        public int CharacterId { get; set; }
    }

    [LockPacket]
    public sealed class CharacterMissionComplete : RequestHeader
    {
        public string MissionId { get; set; } = "";
        public int CharacterId { get; set; }
        /// <summary>Pays to skip the mission.</summary>
        public bool ForcedComplete { get; set; }
    }

    public sealed class RewardEquipment : RequestHeader
    {
        public int Index { get; set; }
    }

    public sealed class SeasonEquipReinforce : RequestHeader;
}

namespace Vantor.LocalResponse
{
    [LockPacket]
    public sealed class EquipmentSet : ResponseHeader
    {
        public EquipmentType SlotType { get; set; }
        public int Index { get; set; }
        /// <summary>0 for an emptied slot.</summary>
        public long SeqId { get; set; }
    }

    /// <summary>
    /// Returns the piece and the gem as they now stand, beside the ItemResult, so both can be
    /// replaced without working out the change.
    /// </summary>
    [LockPacket]
    public sealed class EquipmentSetOnGem : ResponseHeader
    {
        public UserEquipment SetEquipment { get; set; } = new();
        public UserItem SetGemItem { get; set; } = new();
        public ItemResult ItemResult { get; set; } = new();
    }

    [LockPacket]
    public sealed class EquipmentSetOffGem : ResponseHeader
    {
        public UserEquipment ReleaseEquipment { get; set; } = new();
        public UserItem ReleaseGemItem { get; set; } = new();
        public ItemResult ItemResult { get; set; } = new();
    }

    [LockPacket]
    public sealed class EquipmentReinforce : ResponseHeader
    {
        public UserEquipment ReinforceEquipment { get; set; } = new();
        public ItemResult ItemResult { get; set; } = new();
    }

    [LockPacket]
    public sealed class EquipmentTranscendence : ResponseHeader
    {
        public UserEquipment ResultEquipment { get; set; } = new();
        public ItemResult ItemResult { get; set; } = new();
    }

    [LockPacket]
    public sealed class EquipmentSocketIncrease : ResponseHeader
    {
        public UserEquipment TargetEquipment { get; set; } = new();
        public ItemResult ItemResult { get; set; } = new();
    }

    [LockPacket]
    public sealed class EquipmentRecycle : ResponseHeader
    {
        /// <summary>
        /// Not to be applied as well: RewardItemResult already names the used-up pieces, and
        /// applying both would handle them twice.
        /// </summary>
        public ItemResult RemoveItemResult { get; set; } = new();
        /// <summary>All that the client applies, so it names the used-up pieces too.</summary>
        public ItemResult RewardItemResult { get; set; } = new();
    }

    public sealed class EquipmentCheckIsNew : ResponseHeader;

    [LockPacket]
    public sealed class UseItem : ResponseHeader
    {
        public ItemResult ItemResult { get; set; } = new();
    }

    [LockPacket]
    public sealed class InventorySlotBuy : ResponseHeader
    {
        public int InventoryUpgadeCount { get; set; }
        public ItemResult itemResult { get; set; } = new();
    }

    public sealed class GetCraftList : ResponseHeader
    {
        public List<UserCraft> CraftList { get; set; } = [];
    }

    [LockPacket]
    public sealed class MakeCraft : ResponseHeader
    {
        public ItemResult ItemResult { get; set; } = new();
        public UserCraft UserCraft { get; set; } = new();
    }

    public sealed class ChangeCharacter : ResponseHeader
    {
        public UserCharacter Character { get; set; } = new();
        /// <summary>
        /// May be null, so test it before applying; the Character beside it starts as a blank
        /// object.
        /// </summary>
        public ItemResult? ItemResult { get; set; }
    }

    public sealed class CharacterLevelUp : ResponseHeader
    {
        public ItemResult Rewards { get; set; } = new();
        public UserCharacter Character { get; set; } = new();
    }

    /// <summary>
    /// Three results arrive together: the missions, the rewards and the character. Taking in only
    /// the rewards would leave the other two out of date.
    /// </summary>
    [LockPacket]
    public sealed class CharacterMissionComplete : ResponseHeader
    {
        public List<UserMission> Data { get; set; } = [];
        public ItemResult Rewards { get; set; } = new();
        public UserCharacter Character { get; set; } = new();
    }

    public sealed class RewardEquipment : ResponseHeader
    {
        public UserEquipment RewardUserEquipment { get; set; } = new();
    }

    /// <summary>
    /// Read isSuccess first. UserEquipment starts as a blank object, so its presence says nothing
    /// about the outcome, and both flags are false unless set.
    /// </summary>
    public sealed class SeasonEquipReinforce : ResponseHeader
    {
        public bool isSuccess { get; set; }
        public UserEquipment UserEquipment { get; set; } = new();
        public bool isSeasonEquipReinforce { get; set; }
    }
}

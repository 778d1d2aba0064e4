/*
 * Answers questions about what the player owns and wears, and takes in the records that answers
 * bring. Lookups search the player's lists from the front and give null or an empty result when
 * nothing matches. Worn equipment is reached in two steps, from a slot to its sequence id and from
 * there to the piece, and the table rows add what the records lack, such as group or stat type.
 * Changes go the other way: records are merged by their key, while currencies are held within
 * their limits as they are set.
 */
using static Vantor.Model.Define;

namespace Vantor.Model;

// Finding and merging. Owned things are known by their sequence id, slots by kind and index. A merge keeps the place of
// what it replaces, since lists are shown in that order.
partial class UserInfo
{
    public UserCharacter? GetCharacter(int characterId) => CharacterList.Find(character => character.Id == characterId);

    public UserCharacter? GetCurrentCharacter()
    {
        var character = GetCharacter(CurrentCharacterId);
        if (character == null) Log.Error("캐릭터 리스트에 캐릭터가 없음 : " + CurrentCharacterId);
        return character;
    }

    /// <summary>The same player with another character, to look ahead. One that is not owned yet begins at level 1.</summary>
    public UserInfo As(int characterId)
    {
        // The clone is shallow, so both players share their lists, and a change inside one shows
        // in the other. That is why a missing character goes into a new list below instead of
        // being added to the shared one.
        var player = (UserInfo)MemberwiseClone();
        player.CurrentCharacterId = characterId;
        bool isOwned = GetCharacter(characterId) != null;
        if (!isOwned) player.CharacterList = [.. CharacterList, new() { Id = characterId, Level = 1 }];
        return player;
    }

    public CharacterSkinData? GetCurrentSkinData()
    {
        if (GetCurrentCharacter() is not { } character) return null;
        return Table.Get<TableCharacterSkinData>().GetCharacterSkinData(character.Id, character.CurrentSkinId);
    }

    /// <summary>
    /// An entry alone is not enough, since a chapter can be listed with isClear still false.
    /// </summary>
    public bool HasCleared(int chapterId) => ClearChapterList.Exists(chapter => chapter.Id == chapterId && chapter.isClear);

    // Equipment and the slots it is worn in. A slot may stand empty, with sequence id 0.

    public UserEquipment? GetEquipment(long seq) => UserEquipmentList.Find(piece => piece.Seq == seq);

    /// <summary>One place for each id, empty where the player does not own it.</summary>
    public UserEquipment?[] GetEquipment(IEnumerable<long> seqs) => [.. seqs.Select(GetEquipment)];

    /// <summary>
    /// Ids without an owned piece are dropped, so the result can be shorter than the ids and its
    /// places need not match theirs, unlike GetEquipment with several ids.
    /// </summary>
    public List<UserEquipment> GetUserEquipments(IEnumerable<long> seqs, bool isOnlyHaveEquipmentCard = false)
    {
        var owned = seqs.Select(GetEquipment).OfType<UserEquipment>();
        // The card id "-1" means that the piece brings no card. A piece without a table row stays
        // in, because null differs from "-1".
        if (isOnlyHaveEquipmentCard) owned = owned.Where(piece => piece.GetEquipmentData()?.SkillCardId != "-1");
        return [.. owned];
    }

    /// <summary>One place for each slot, empty where it holds nothing.</summary>
    public UserEquipment?[] GetUserSlotEquipment() => GetEquipment(EquipmentSlotList.Select(slot => slot.EquipmentSeqId));

    public UserEquipmentSlot[] GetUserEquipmentSlots(EquipmentType type) =>
        [.. EquipmentSlotList.Where(slot => slot.Type == type && slot.EquipmentSeqId != 0)];

    public List<long> GetSlotEquipmentIds(EquipmentType type) =>
        [.. GetUserEquipmentSlots(type).Select(slot => slot.EquipmentSeqId)];

    /// <summary>
    /// Goes by the pieces and not by the slots, because the stat type is known only from a piece's
    /// table row.
    /// </summary>
    public List<long> GetSlotEquipmentIds(EquipmentBasicStatusType statType) =>
        [.. GetUserSlotEquipments(statType).Select(piece => piece.Seq)];

    public UserEquipment[] GetUserSlotEquipments(EquipmentBasicStatusType type)
    {
        var worn = GetUserSlotEquipment().OfType<UserEquipment>();
        return [.. worn.Where(piece => piece.GetEquipmentData()?.StatType == type)];
    }

    public List<UserEquipment> GetSlotUserEquipments(EquipmentType type) => GetUserEquipments(GetSlotEquipmentIds(type));

    /// <summary>
    /// Null both when the slot has no entry yet and when it stands empty.
    /// </summary>
    public UserEquipment? GetSlotUserEquipment(EquipmentType type, int index) =>
        FindSlot(type, index) is { } slot ? GetEquipment(slot.EquipmentSeqId) : null;

    public UserEquipment? GetSameGroupSlotUserEquipment(EquipmentType type, string groupId) =>
        GetSlotUserEquipments(type).Find(piece => piece.GetEquipmentData()?.Group == groupId);

    public bool ContainSameGroupUserSlot(EquipmentType type, string group) => GetSameGroupSlotUserEquipment(type, group) != null;

    /// <summary>
    /// Ask with the id of a real piece: 0 would match the first empty slot.
    /// </summary>
    public UserEquipmentSlot? GetEquipmentSlotInfo(long seqId) => EquipmentSlotList.Find(slot => slot.EquipmentSeqId == seqId);

    public bool ContainSameEquipmentUserSlot(long seqId) => GetEquipmentSlotInfo(seqId) != null;

    /// <summary>The piece on which that gem is mounted.</summary>
    public UserEquipment? ContainEquipmentSlotGem(long seqId) => UserEquipmentList.Find(piece => piece.ContainGem(this, seqId));

    /// <summary>Where a new piece of that kind goes: the first free slot, or the first of all when none is free.</summary>
    public int GetEmptyIndex(EquipmentType type)
    {
        if (type == EquipmentType.Season) return 0;
        for (var index = 0; index < 3; index++)
        {
            // A slot without an entry counts as free, like one with id 0. With pieces 41 and 57 in
            // slots 0 and 1 and no entry for slot 2, the result is 2; once slot 2 is filled too it
            // is 0, so the new piece takes the place of 41.
            bool isTaken = FindSlot(type, index) is { EquipmentSeqId: not 0 };
            if (!isTaken) return index;
        }
        return 0;
    }

    private UserEquipmentSlot? FindSlot(EquipmentType type, int index) =>
        EquipmentSlotList.Find(slot => slot.Type == type && slot.Index == index);

    // Items and currencies.

    public int GetUserItemCount() => UserEquipmentList.Count;
    public UserItem? GetItem(long seqId) => UserItemList.Find(item => item.Seq == seqId);
    public List<UserItem> GetGemList() => UserItemList.FindAll(item => item.ItemType == ITEM_TYPE.ITEM_TYPE_GEM);
    public long GetTotalCash() => PaidCash + Cash;

    /// <summary>
    /// The last two arguments matter for equipment only, where pieces are counted one by one;
    /// reinforceValue is compared with the level, not with ReinforceExp. Other items give the Count
    /// of the first matching stack, or 0 without one.
    /// </summary>
    public long GetItemCount(ITEM_TYPE itemType, string id, int reinforceValue, int transcendenceValue) => itemType switch
    {
        ITEM_TYPE.ITEM_TYPE_CASH => GetTotalCash(),
        ITEM_TYPE.ITEM_TYPE_PAID_CASH => PaidCash,
        ITEM_TYPE.ITEM_TYPE_GOLD => Gold,
        ITEM_TYPE.ITEM_TYPE_EQUIPMENT => UserEquipmentList.Count(piece =>
            piece.EquipmentId == id
            && piece.TranscendenceValue == transcendenceValue
            && piece.GetReinforceLevel() == reinforceValue),
        _ => FindItem(itemType, id)?.Count ?? 0,
    };

    /// <summary>Of cash only the free part.</summary>
    public long GetItemCount(ItemForm form) => form.itemType switch
    {
        ITEM_TYPE.ITEM_TYPE_GOLD => Gold,
        ITEM_TYPE.ITEM_TYPE_CASH => Cash,
        _ => FindItem(form.itemType, form.itemId)?.Count ?? UserEquipmentList.Count(piece => piece.EquipmentId == form.itemId),
    };

    /// <summary>
    /// A held record is enough, even a stack whose Count is 0.
    /// </summary>
    public bool CheckIExisttem(ItemForm form) =>
        FindItem(form.itemType, form.itemId) != null || UserEquipmentList.Exists(piece => piece.EquipmentId == form.itemId);

    private UserItem? FindItem(ITEM_TYPE type, string id) =>
        UserItemList.Find(item => item.ItemType == type && item.ItemId == id);

    // What answers change.

    public void SetGold(long value) => Gold = Math.Max(0, value);
    public void SetCash(long value) => Cash = Math.Max(0, value);
    public void SetPaidCash(long value) => PaidCash = Math.Max(0, value);

    public void SetStamina(long value)
    {
        var max = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.MAX_STAMINA_VALUE);
        // A negative maximum means no upper limit. With a maximum of 100, a value of 120 becomes
        // 100 and -5 becomes 0.
        if (max >= 0) value = Math.Min(value, max);
        Stamina = Math.Max(0, value);
    }

    public void ChangeState(UserState changeState)
    {
        // Has to come before State is overwritten. Setting the same state twice makes both equal,
        // and the earlier one is lost.
        PreviousState = State;
        State = changeState;
    }

    /// <summary>
    /// The held mark has to be read before the merge, which replaces the old record. A piece not
    /// held so far starts as new.
    /// </summary>
    public void UpdateEquipment(UserEquipment equipment)
    {
        equipment.IsNew = GetEquipment(equipment.Seq)?.IsNew ?? true;   // the server doesn't know yet what was just looked at
        UserEquipmentList.Merge(equipment, piece => piece.Seq, equipment.Removed);
    }

    public void RemoveEquipment(string equipmentId, long equipmentIndex) =>
        UserEquipmentList.RemoveAll(piece => piece.EquipmentId == equipmentId && piece.Seq == equipmentIndex);

    /// <summary>
    /// Only Removed takes a stack out of the list; a Count of 0 does not.
    /// </summary>
    public void UpdateItem(UserItem item) => UserItemList.Merge(item, held => held.Seq, item.Removed);

    /// <summary>Puts a piece into a slot; 0 empties it.</summary>
    public void UpdateEquipmentSlotList(EquipmentType slotType, int index, long seqId)
    {
        // Slots get their entry when they are first used. Only this slot changes, so moving a
        // piece also takes a call with 0 for the slot it leaves.
        var slot = FindSlot(slotType, index);
        if (slot == null)
        {
            slot = new() { Type = slotType, Index = index };
            EquipmentSlotList.Add(slot);
        }
        slot.EquipmentSeqId = seqId;
    }

    public void AddUnLockSnak(UserSnackUnlock newData)
    {
        // Unlocks are told apart by InstanceBuffType alone, and the record held first stays.
        bool isKnown = SnackUnlockList.Exists(held => held.InstanceBuffType == newData.InstanceBuffType);
        if (!isKnown) SnackUnlockList.Add(newData);
    }

    public void RefreshMonthlyInfo(List<UserShopMontylyInfo> infos)
    {
        // Products that are not among the infos keep their old record.
        foreach (var info in infos) UserMonthlyInfo.Merge(info, held => held.Id);
    }

    /// <summary>Takes away the tokens whose time is over.</summary>
    public void ArrangeUserItemList(DateTime now) =>
        UserItemList.RemoveAll(item => item.ItemType == ITEM_TYPE.ITEM_TYPE_TOKEN && IsOver(item, now));

    private static bool IsOver(UserItem token, DateTime now)
    {
        var row = Table.Get<TableCommonItemInfo>().Get((int)token.ItemType, token.ItemId);
        if (row == null) Log.Warning("데이터가없음 ID: " + token.ItemId);
        // The end comes from the token's table row, not from the token itself. At exactly that
        // moment it still counts as valid, and now has to be in the same time zone as the table's
        // endTime.
        return DslUtil.ParseTime(row?.endTime) < now;
    }
}

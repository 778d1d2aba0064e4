using static Vantor.Model.Define;

namespace Vantor.Model;

/// <summary>Room for things, and what a player must wear and have unlocked.</summary>
public static class InventoryRules
{
    private const int CellsInARow = 4;

    /// <summary>The most boxes that are opened at once.</summary>
    public const int BoxesAtOnce = 16;

    private static InventoryOptionsData Options => Table.Get<TableInventoryOptions>().GetInventoryOptions();

    public static int GetRealMaxSlotCount(this UserInfo player) =>
        Options.InventoryDefaultSlotCount + player.InventoryUpgadeCount * Options.SlotIncreaseCount;

    public static int GetUsingCurSlotCount(this UserInfo player) =>
        player.UserEquipmentList.Count + player.UserItemList.Count(item => item.Count != 0);

    /// <summary>Whether a slot is free.</summary>
    public static bool CheckUsingInventorySlot(this UserInfo player) => player.GetUsingCurSlotCount() < player.GetRealMaxSlotCount();

    /// <summary>The cells that the inventory shows: always a free row at the end.</summary>
    public static int GetInventoryMaxSlotCount(this UserInfo player)
    {
        var used = player.GetUsingCurSlotCount();
        var room = player.GetRealMaxSlotCount();
        if (used <= room) return room + CellsInARow;

        var fullRows = used / CellsInARow;
        return (fullRows + 1) * CellsInARow;
    }

    /// <summary>Whether the player can still buy room.</summary>
    public static bool isUsingUpgradeInventorySlot(this UserInfo player) =>
        player.GetRealMaxSlotCount() < Options.InventoryMaxSlotCount;

    /// <summary>
    /// One free slot is enough, whatever the amount. What is only a number needs none, nor does what joins its own pile.
    /// </summary>
    public static bool IsPossibleAddItem(this UserInfo player, ItemForm? item)
    {
        if (item == null || IsNumber(item.itemType) || player.CheckUsingInventorySlot()) return true;
        return item.CheckStackable() && player.UserItemList.Exists(pile =>
            pile.ItemType == item.itemType
            && pile.ItemId == item.itemId
            && pile.Count > 0);
    }

    private static bool IsNumber(ITEM_TYPE type) => type
        is ITEM_TYPE.ITEM_TYPE_CASH
        or ITEM_TYPE.ITEM_TYPE_PAID_CASH
        or ITEM_TYPE.ITEM_TYPE_GOLD
        or ITEM_TYPE.ITEM_TYPE_STAMINA
        or ITEM_TYPE.ITEM_TYPE_BATTLE_PASS_EXP
        or ITEM_TYPE.ITEM_TYPE_USER_EXP
        or ITEM_TYPE.ITEM_TYPE_MISSION_EXP
        or ITEM_TYPE.ITEM_TYPE_SEASON_EXP
        or ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK;

    public static bool IsPossibleAddItem(this UserInfo player, List<ItemForm>? items) =>
        items == null || items.TrueForAll(item => player.IsPossibleAddItem(item));

    /// <summary>Whether a piece has come since the player looked into the bag, other than one that is worn at once.</summary>
    public static bool HasNewPiece(this UserInfo player) =>
        player.UserEquipmentList.Exists(piece => piece.IsNew && !player.ContainSameEquipmentUserSlot(piece.Seq));

    /// <summary>The other things that have come since, and are still there: not used up, nor set into a piece.</summary>
    public static List<UserItem> GetNewItems(this UserInfo player) => player.UserItemList.FindAll(item =>
        item is { Count: not 0, EquipmentIndex: 0 }
        && player.EquipmentItemAlert.ContainsKey(item.ItemId));

    /// <summary>How many positions of a kind of slot the player's level has opened.</summary>
    public static int GetUnlockEquipmentSlotCount(this UserInfo player, EquipmentType type)
    {
        if (Table.Get<TableEquipmentSlotUnlockLvsSetting>().GetData((int)type) is not { } row) return 0;
        var level = player.GetUserLevel();
        return DslUtil.ParseUnlockLevels(row.UnlockLevels)?.Count(needed => needed <= level) ?? 0;
    }

    /// <summary>
    /// Whether the player wears what a run asks for: a piece of each kind, and one of the season once the race is open.
    /// </summary>
    public static bool GameStartEquipmentState(this UserInfo player)
    {
        var race = Table.Get<TableContentsUnlockLevel>().GetData((int)ContentsUnlockType.MultiMode);
        bool isRaceOpen = player.GetUserLevel() >= race?.UnlockLevel;
        return Wears(EquipmentType.Weapon)
            && Wears(EquipmentType.BookMark)
            && Wears(EquipmentType.Accessory)
            && Wears(EquipmentType.Armor)
            && (Wears(EquipmentType.Season) || !isRaceOpen);

        bool Wears(EquipmentType type) => player.GetUserEquipmentSlots(type).Length > 0;
    }

    public static bool CheckUnlockSnack(this UserInfo player, string key)
    {
        if (Table.Get<TableInstanceBuff>().GetData(key) is not { } snack) return false;
        return snack.Unlock == -1 || player.SnackUnlockList.Exists(unlock => unlock.InstanceBuffType == snack.InstanceBuffType);
    }

    /// <summary>
    /// The ability that a gem gives now; -1 for none. A gem with a special ability gives that one for a time, and its own one
    /// from then on. Any other gem gives its own one until it is worn out.
    /// </summary>
    public static int GetActiveOptionId(this UserInfo player, long seqId, DateTime now)
    {
        if (player.GetItem(seqId) is not { } gem || gem.GetGemData() is not { } row) return -1;

        if (row.SpecialAbility > 0)
        {
            bool isSpecial = now < DateTime.UnixEpoch.AddSeconds(gem.SpecialAbilityTime);
            return isSpecial ? row.SpecialAbility : row.OriginAbility;
        }
        return gem.Durability != 0 ? row.OriginAbility : -1;
    }
}

/*
 * Changes one player's currencies, experience, items and equipment straight in the player's data,
 * and gathers the touched stacks, pieces and snack unlocks on the way. Giving sorts each item by
 * type into a currency, a stack, a piece or an unlock; taking checks that the player has enough
 * before it subtracts. Result then joins the gathered lists with the totals as they stand when it
 * is read, so it belongs after the last change. Nothing is rolled back here: a refusal halfway
 * relies on the player's changes being forgotten when a request is refused.
 */
using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Lobby;

namespace Vantor.Server.Service;

/// <summary>Gives things to a player and takes them, and lists what has changed in the form in which answers carry it.</summary>
public sealed class Ledger(Player player)
{
    /// <summary>
    /// One entry for each item given, in that order and not merged. Taking adds nothing here.
    /// </summary>
    private readonly List<ItemForm> _shown = [];
    /// <summary>
    /// Sets, because one ledger may touch the same stack or piece several times.
    /// </summary>
    private readonly HashSet<UserItem> _items = [];
    private readonly HashSet<UserEquipment> _equipment = [];
    private readonly List<UserSnackUnlock> _snacks = [];

    private UserInfo Info => player.Info;

    /// <summary>Gives the items of a table's cell. Equipment and gems come as single pieces.</summary>
    public Ledger Give(string cell) => Give(DslUtil.ParseItemForm(cell));

    /// <summary>
    /// Returns the ledger itself, so that gifts and prices can be chained before Result is read.
    /// </summary>
    public Ledger Give(IEnumerable<ItemForm> items)
    {
        foreach (var item in items)
        {
            if (item.itemType == Define.ITEM_TYPE.ITEM_TYPE_BATTLE_PASS_EXP)
            {
                GiveToPass(item);
                continue;
            }
            _shown.Add(item);
            Add(item);
        }
        return this;
    }

    /// <summary>The pass takes only so much a day: the player is told of what it has taken.</summary>
    private void GiveToPass(ItemForm item)
    {
        // AddExp returns what the pass accepted. If 50 are offered and 20 accepted, the reward
        // list shows 20; if none are, it shows nothing.
        var taken = BattlePassRules.AddExp(player, item.itemValue);
        if (taken > 0) _shown.Add(new() { itemType = item.itemType, itemId = item.itemId, itemValue = taken });
    }

    /// <summary>Takes the items of a price. A player who lacks any of them is refused.</summary>
    public Ledger Take(string cell, int times = 1)
    {
        // Items are taken one after another, so a refusal at the second comes when the first is
        // already gone from the player in memory. A price of 100 gold with times 3 takes 300.
        foreach (var item in DslUtil.ParseItemForm(cell)) Take(item.itemType, item.itemId, item.itemValue * times);
        return this;
    }

    public Ledger Take(Define.ITEM_TYPE type, string id, long count)
    {
        // A negative count would pass the checks below and add instead of take: subtracting -5
        // gold gives 5.
        Refusal.Unless(count >= 0, ResultCode.InvalidItemValue);
        switch (type)
        {
            case Define.ITEM_TYPE.ITEM_TYPE_GOLD:
                Refusal.Unless(Info.Gold >= count, ResultCode.NotEnoughGold);
                Info.Gold -= count;
                break;
            case Define.ITEM_TYPE.ITEM_TYPE_CASH:   // what was given goes first, then what was paid for
                Refusal.Unless(Info.GetTotalCash() >= count, ResultCode.NotEnoughCash);
                // With 30 given and 50 paid, a price of 40 takes 30 from Cash and the remaining 10
                // from PaidCash, which leaves 0 and 40.
                var free = Math.Min(Info.Cash, count);
                Info.Cash -= free;
                Info.PaidCash -= count - free;
                break;
            case Define.ITEM_TYPE.ITEM_TYPE_PAID_CASH:
                Refusal.Unless(Info.PaidCash >= count, ResultCode.NotEnoughPaidCash);
                Info.PaidCash -= count;
                break;
            case Define.ITEM_TYPE.ITEM_TYPE_STAMINA:
                // Check and change use the same moment, player.Now, so that both reckon stamina
                // from one time.
                Refusal.Unless(Info.GetStamina(player.Now) >= count, ResultCode.NotEnoughStamina);
                Info.ChangeStamina(-count, player.Now);
                break;
            default:
                // Without this, a price of zero would be refused for lack of a stack.
                if (count == 0) break;   // also of what the player has never had
                // Finds the first stack of this type and id, and that one must hold the whole
                // count.
                var stack = Info.UserItemList.Find(item => item.ItemType == type && item.ItemId == id);
                Refusal.Unless(stack != null && stack.Count >= count, ResultCode.NotEnoughStackItem);
                stack.Count -= count;
                // An emptied stack leaves the player's list, yet is still reported, with a count
                // of 0 and marked as removed.
                if (stack.Count == 0) Remove(stack);
                _items.Add(stack);
                break;
        }
        return this;
    }

    /// <summary>Marks a piece or a stack as changed.</summary>
    public void Changed(UserEquipment piece) => _equipment.Add(piece);
    public void Changed(UserItem item) => _items.Add(item);

    /// <summary>Gems that are still on the piece go back into the bag.</summary>
    public void Remove(UserEquipment piece)
    {
        // Each gem is marked as changed too, so that the answer shows it as loose again.
        foreach (var gem in piece.GetGems(Info))
        {
            gem.EquipmentIndex = 0;
            Changed(gem);
        }
        // The piece leaves the player's list but stays among the changes with this mark, which is
        // how the answer can tell that it is gone.
        piece.Removed = true;
        Info.UserEquipmentList.Remove(piece);
        _equipment.Add(piece);
    }

    public void Remove(UserItem item)
    {
        item.Removed = true;
        Info.UserItemList.Remove(item);
        _items.Add(item);
    }

    /// <summary>All that changed, with every total as it now stands.</summary>
    public ItemResult Result => new()
    {
        RewardList = _shown,
        Currency = new()
        {
            Gold = Info.Gold,
            Cash = Info.Cash,
            PaidCash = Info.PaidCash,
            Stamina = Info.Stamina,
            StaminaLastChargeTime = Info.StaminaLastChargeTime,
        },
        ItemList = [.. _items],
        EquipmentList = [.. _equipment],
        SnackUnlockList = _snacks,
        BattlePass = Info.BattlePass,
        UserExp = Info.Exp,
        SeasonExp = player.Season?.Exp ?? 0,
    };

    /// <summary>
    /// Currencies and experience need no entry among the changes, since Result reads their totals.
    /// Without a season, its experience and LP go nowhere.
    /// </summary>
    private void Add(ItemForm item)
    {
        var count = item.itemValue;
        switch (item.itemType)
        {
            case Define.ITEM_TYPE.ITEM_TYPE_GOLD: Info.Gold += count; break;
            case Define.ITEM_TYPE.ITEM_TYPE_CASH: Info.Cash += count; break;
            case Define.ITEM_TYPE.ITEM_TYPE_PAID_CASH: Info.PaidCash += count; break;
            case Define.ITEM_TYPE.ITEM_TYPE_STAMINA: Info.ChangeStamina(count, player.Now); break;
            case Define.ITEM_TYPE.ITEM_TYPE_USER_EXP: Info.Exp += (int)count; break;
            case Define.ITEM_TYPE.ITEM_TYPE_SEASON_EXP: player.Season?.Exp += (int)count; break;
            case Define.ITEM_TYPE.ITEM_TYPE_LP: player.Season?.LP += (int)count; break;
            case Define.ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK: AddSnack(item); break;
            case Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT:
                // A count of 3 makes three pieces, each with a number of its own.
                for (int i = 0; i < count; i++) AddPiece(item);
                break;
            case Define.ITEM_TYPE.ITEM_TYPE_GEM:
                for (int i = 0; i < count; i++) AddStack(item, 1);
                break;
            default: AddStack(item, count); break;
        }
    }

    private void AddPiece(ItemForm item)
    {
        // An unknown id is refused before a piece is made or a number used up.
        var row = Table.Get<TableEquipment>().GetData(item.itemId) ?? throw new Refusal(ResultCode.NotFoundEquipmentData);
        if (Ticker.IsRare(row))
        {
            player.News.Add(new LocalResponse.MegaphoneEquipment { Nickname = Info.NickName, EquipmentId = row.Id });
        }

        // A piece stores experience, not its level: it gets the NeedExp of the row whose
        // EnchantLevel equals the wanted value, or 0 if there is no such row.
        var levels = Table.Get<TableEquipmentReinforceLvSet>().GetReinforceLvSetting(row.ReinforceSettingNumber);
        var piece = new UserEquipment
        {
            Seq = NextSeq(),
            EquipmentId = item.itemId,
            IsNew = true,
            TranscendenceValue = item.TranscendenceValue,
            ReinforceExp = levels?.Find(level => level.EnchantLevel == item.ReinforceValue)?.NeedExp ?? 0,
        };
        Info.UserEquipmentList.Add(piece);
        _equipment.Add(piece);
    }

    /// <summary>
    /// Adds to a matching stack if the item can be stacked, else starts a new one. An existing
    /// stack keeps its durability and creation time.
    /// </summary>
    private void AddStack(ItemForm item, long count)
    {
        var stack = item.CheckStackable()
            ? Info.UserItemList.Find(old => old.ItemType == item.itemType && old.ItemId == item.itemId)
            : null;
        if (stack == null)
        {
            stack = new()
            {
                Seq = NextSeq(),
                ItemType = item.itemType,
                ItemId = item.itemId,
                // A gem lasts for ever unless it is said how long.
                Durability = item is { itemType: Define.ITEM_TYPE.ITEM_TYPE_GEM, Durability: 0 } ? -1 : item.Durability,
                CreateTime = new DateTimeOffset(player.Now).ToUnixTimeSeconds(),
            };
            if (stack.ItemType == Define.ITEM_TYPE.ITEM_TYPE_GEM && stack.GetGemData() is { SpecialAbility: > 0 } gem)
            {
                // Both are in seconds: created at 1000 with an ActiveTime of 60, the ability's
                // time is 1060. Fractions are cut off.
                stack.SpecialAbilityTime = stack.CreateTime + (long)gem.ActiveTime;
            }
            Info.UserItemList.Add(stack);
        }
        stack.Count += count;
        _items.Add(stack);
    }

    /// <summary>
    /// The item id must be a whole number, or parsing throws. An unlock that the player already has
    /// is neither added nor listed again.
    /// </summary>
    private void AddSnack(ItemForm item)
    {
        var unlock = new UserSnackUnlock { UserId = Info.UserId, InstanceBuffType = int.Parse(item.itemId) };
        if (Info.SnackUnlockList.Exists(old => old.InstanceBuffType == unlock.InstanceBuffType)) return;
        Info.SnackUnlockList.Add(unlock);
        _snacks.Add(unlock);
    }

    /// <summary>Pieces and stacks are numbered in one row, and no number is ever given twice.</summary>
    private int NextSeq() => ++Info.LastEquipmentIndex;
}

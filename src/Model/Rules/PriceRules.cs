using static Vantor.Model.Define;

namespace Vantor.Model;

/// <summary>Whether a player can pay. The client asks before it sends a request, the server before it takes.</summary>
public static class PriceRules
{
    /// <summary>Whether all items of a price can be paid.</summary>
    public static bool CanPay(this UserInfo player, params IEnumerable<ItemForm> price) => player.FindShortfall(price) == null;

    /// <param name="price">the cell of a table</param>
    public static bool CanPay(this UserInfo player, string price) => player.CanPay(DslUtil.ParseItemForm(price));

    /// <summary>
    /// How much the player has of what a price or a recipe asks for: both kinds of cash, and pieces of that very level and
    /// step.
    /// </summary>
    public static long GetHeld(this UserInfo player, ItemForm item) =>
        player.GetItemCount(item.itemType, item.itemId, item.ReinforceValue, item.TranscendenceValue);

    /// <summary>Cash may be paid with both of its kinds; whatever is no currency cannot be paid with.</summary>
    public static bool Holds(this UserInfo player, ITEM_TYPE type, string id, long value)
    {
        if (value == 0) return true;
        return type switch
        {
            ITEM_TYPE.ITEM_TYPE_CASH => player.GetTotalCash() >= value,
            ITEM_TYPE.ITEM_TYPE_PAID_CASH => player.PaidCash >= value,
            ITEM_TYPE.ITEM_TYPE_GOLD => player.Gold >= value,
            ITEM_TYPE.ITEM_TYPE_TOKEN => player.UserItemList.Exists(item =>
                item.ItemType == type
                && item.ItemId == id
                && item.Count >= value),
            _ => false,
        };
    }

    /// <summary>
    /// The first item of a price that the player cannot pay; none when all can be paid. Prices name currencies only: anything
    /// else is logged and let pass.
    /// </summary>
    public static ItemForm? FindShortfall(this UserInfo player, IEnumerable<ItemForm> price)
    {
        foreach (var item in price)
        {
            bool isPrice = item.CheckCurrency() || item.itemType == ITEM_TYPE.ITEM_TYPE_TOKEN;
            if (!isPrice)
            {
                Log.Error($"Check ItemType {item.itemType}");
                continue;
            }
            if (!player.Holds(item.itemType, item.itemId, item.itemValue)) return item;
        }
        return null;
    }

    /// <summary>
    /// Whether the player can make so many pieces of a recipe now: enough of each material, and within the limit of the day
    /// or week.
    /// </summary>
    public static bool EnableCraft(this UserInfo player, string craftId, int craftCount)
    {
        if (craftCount == 0) return false;
        if (Table.Get<TableCraftItem>().GetRows().Find(row => row.CraftId == craftId) is not { } recipe) return false;
        if (DslUtil.ParseItemForm(recipe.Reward).Count == 0) return false;

        bool isUsedUp = recipe.Count > 0 && player.GetCraftedCount(craftId) >= recipe.Count;
        if (isUsedUp) return false;

        var materials = DslUtil.ParseItemForm(recipe.Material);
        return materials.TrueForAll(material => player.GetSpare(material) >= craftCount * material.itemValue);
    }

    /// <summary>Whether an offer is for this player yet.</summary>
    public static bool IsMet(this SaleCondition condition, UserInfo player, int seasonExp, int riftGrade)
    {
        var reached = condition.Condition switch
        {
            ShopCondition.SeasonLv => Table.Get<TableMultiPlaySeasonLevel>().GetFromExp(seasonExp)?.Level ?? 0,
            ShopCondition.UserLv => player.GetUserLevel(),
            _ => riftGrade,
        };
        return reached >= condition.Value;
    }
}

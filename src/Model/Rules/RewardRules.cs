namespace Vantor.Model;

/// <summary>How the result of an operation reaches the client's copy of the player, and how its gifts are listed.</summary>
public static class RewardRules
{
    /// <summary>Whoever falls far along the way has earned something; who turns back early has not.</summary>
    public static bool HasTried(int stagesPassed, int stages)
    {
        var percent = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.GAMEOVER_REWARD_STANDARD);
        return stagesPassed * 100 >= stages * percent;
    }

    /// <summary>Takes over what changed. True when the player reached a new level.</summary>
    public static bool ApplyTo(this ItemResult result, UserInfo player)
    {
        var isLevelUp = result.Currency is { } currency && ApplyTotals(result, currency, player);
        foreach (var item in result.ItemList ?? [])
        {
            var before = player.GetItem(item.Seq)?.Count ?? 0;
            if (item.Count > before) player.EquipmentItemAlert.TryAdd(item.ItemId, true);
            player.UpdateItem(item);
        }
        foreach (var piece in result.EquipmentList ?? []) player.UpdateEquipment(piece);
        foreach (var snack in result.SnackUnlockList ?? []) player.AddUnLockSnak(snack);
        return isLevelUp;
    }

    private static bool ApplyTotals(ItemResult result, UserCurrency currency, UserInfo player)
    {
        player.SetGold(currency.Gold);
        player.SetCash(currency.Cash);
        player.SetPaidCash(currency.PaidCash);
        player.SetStamina(currency.Stamina);
        player.StaminaLastChargeTime = currency.StaminaLastChargeTime;
        player.BattlePass = result.BattlePass ?? player.BattlePass;
        if (result.UserExp < player.Exp)
        {
            Log.Error($"check exp logic - change exp low current exp({player.Exp}) change exp({result.UserExp})");
            return false;
        }

        var level = player.GetUserLevel();
        player.Exp = result.UserExp;
        return player.GetUserLevel() > level;
    }

    /// <summary>
    /// The gifts as result popups show them: each piece and each gem by itself, one entry for all of another kind.
    /// </summary>
    public static List<ItemForm> ClassificationUserItem(this ItemResult result)
    {
        var shown = new List<ItemForm>();
        foreach (var item in result.RewardList)
        {
            if (item.CheckStackable())
            {
                AddUp(shown, item);
                continue;
            }
            for (var count = item.itemValue; count > 0; count--) shown.Add(Copy(item, value: 1, seq: -1));
        }
        return shown;
    }

    /// <summary>The gifts as they drop after a battle: equipment and gems first, then one entry for each other kind.</summary>
    public static List<ItemForm> ClassificationUserItem(List<ItemForm> rewards)
    {
        var shown = rewards.FindAll(item => !item.CheckStackable());
        foreach (var item in rewards.Where(item => item.CheckStackable())) AddUp(shown, item);
        return shown;
    }

    private static void AddUp(List<ItemForm> shown, ItemForm item)
    {
        var same = shown.Find(other => other.itemType == item.itemType && other.itemId == item.itemId);
        if (same != null) same.itemValue += item.itemValue;
        else shown.Add(Copy(item, item.itemValue, item.SeqId));   // a copy, so that listing twice does not add twice
    }

    private static ItemForm Copy(ItemForm item, long value, long seq) => new()
    {
        itemType = item.itemType,
        itemId = item.itemId,
        itemValue = value,
        SeqId = seq,
        Durability = item.Durability,
        ReinforceValue = item.ReinforceValue,
        SpecialAbilityTime = item.SpecialAbilityTime,
        TranscendenceValue = item.TranscendenceValue,
    };
}

using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Service;

namespace Vantor.Server.Shop;

/// <summary>
/// Boxes are drawn from the list of chances that the player can read. Every so many draws, a reward that is known before comes on top.
/// </summary>
internal static class TreasureBoxes
{
    public static ResponseHeader Open(Player player, ShopGacha request)
    {
        var tab = ShopEndpoints.FindTab(player, request.TableId);
        Refusal.Unless(
            tab.Category is ShopCategory.EquipmentGacha or ShopCategory.ConsumeGacha,
            ResultCode.NotFoundShopProduct);

        var draws = Table.Get<TableGachaShopData>().GetGachaShopData(tab.Group);
        var draw = draws?.Find(row => row.Id == request.GachaId && row.Currency != "-1")
            ?? throw new Refusal(ResultCode.NotFoundShopProduct);
        Refusal.Unless(player.Info.CheckUsingInventorySlot(), ResultCode.ItemError);

        MissionRules.Count(player, StatisticType.ShopBuy);
        var ledger = new Ledger(player).Take(draw.Currency);
        var counter = Draw(player, draw, ledger);
        return new LocalResponse.ShopGacha { GachaId = draw.Id, ItemResult = ledger.Result, ShopInfo = counter };
    }

    /// <summary>Gives what the dice say.</summary>
    /// <returns>the counter that leads to the sure reward; null for a draw that does not count</returns>
    public static UserShopCeilingInfo? Draw(Player player, GachaShopData draw, Ledger ledger)
    {
        var content = ShopRules.GetContent(draw.RewardProb);
        Refusal.Unless(content.Count > 0, ResultCode.InvalidRandomBox);
        for (var i = 0; i < draw.Count; i++) ledger.Give(player.Dice.PickWeighted(content, row => row.Prob).Reward);
        if (Table.Get<TableRewardCeilingData>().GetData(draw.CeilingId, isLog: false) is not { } sure) return null;

        var counter = player.GachaCeilings.Find(held => held.Id == sure.Id);
        if (counter == null)
        {
            counter = new() { UserId = player.Info.UserId, Id = sure.Id };
            player.GachaCeilings.Add(counter);
        }

        var givenBefore = counter.Count / sure.RewardNeedCount;
        counter.Count += draw.CeilingPlusCount;
        var due = counter.Count / sure.RewardNeedCount - givenBefore;
        for (var i = 0; i < due; i++) ledger.Give(sure.Reward);
        return counter;
    }
}

/*
 * Lists recipes' use and makes things from them. List and Make both call Refresh, which removes
 * the records of a past day or week, so that the limit in Make is compared with the current period
 * only. Make then takes the materials, gives the product and adds to the player's UserCraft
 * record. One Ledger gathers what was taken and given for the answer.
 */
using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Service;

namespace Vantor.Server.Equipment;

/// <summary>Makes things by recipe. Some recipes are good for a few pieces a day or week only.</summary>
internal static class Crafting
{
    /// <summary>The client's screen stays locked until missions arrive, so an answer without any goes along with the list.</summary>
    public static ResponseHeader List(Player player, GetCraftList request) => new CommonResponse
    {
        responseList = [new LocalResponse.GetCraftList { CraftList = Refresh(player) }, new LocalResponse.Missions()],
    };

    public static ResponseHeader Make(Player player, MakeCraft request)
    {
        var recipe = Find(request.CraftId) ?? throw new Refusal(ResultCode.NotFoundItem);
        var open = Table.Get<TableCraftGroup>().GetGroupList(player.Now);
        // A recipe can be used only while its group is among those open at the player's current
        // time.
        Refusal.Unless(open.Exists(group => group.GroupId == recipe.GroupId), ResultCode.NotTimeCraft);
        Refusal.Unless(request.Count is > 0 and <= 9999, ResultCode.InvalidCraftCount);

        // Has to run before the count is read, or pieces made yesterday would use up today's
        // limit.
        Refresh(player);
        int madeThen = player.Info.GetCraftedCount(recipe.CraftId) + request.Count;
        // A limit of -1 means none. With a limit of 5 and 3 made, 2 more pass and 3 more are
        // refused.
        bool isWithinLimit = recipe.Count == -1 || madeThen <= recipe.Count;
        Refusal.Unless(isWithinLimit, ResultCode.CraftCountMax);
        Refusal.Unless(request.Count <= player.Info.GetRoomFor(recipe), ResultCode.ItemError);

        var ledger = new Ledger(player);
        foreach (var material in DslUtil.ParseItemForm(recipe.Material))
            Take(player, ledger, material, material.itemValue * request.Count);

        // Only the first entry of the reward is made, multiplied by the count: a reward of 2 made
        // 3 times gives 6.
        var made = DslUtil.ParseItemForm(recipe.Reward)[0];
        made.itemValue *= request.Count;
        ledger.Give([made]);

        var craft = player.Info.CraftList.Find(craft => craft.CraftId == recipe.CraftId);
        // There is no record before the first craft, nor after Refresh has dropped an old one.
        if (craft == null)
        {
            craft = new() { CraftId = recipe.CraftId };
            player.Info.CraftList.Add(craft);
        }
        craft.Count += request.Count;
        craft.UpdateDate = player.Now;

        MissionRules.Count(player, StatisticType.Craft, request.Count);
        return new LocalResponse.MakeCraft { ItemResult = ledger.Result, UserCraft = craft };
    }

    private static CraftItemData? Find(string craftId) =>
        Table.Get<TableCraftItem>().GetRows().Find(row => row.CraftId == craftId);

    private static void Take(Player player, Ledger ledger, ItemForm material, long count)
    {
        if (material.itemType != Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT)
        {
            ledger.Take(material.itemType, material.itemId, count);
            return;
        }
        // Equipment is held as single pieces, so each one is picked and removed by itself; too few
        // of them refuse the craft. Without a season, -1 is passed as its id.
        var pieces = player.Info.GetMaterials(material, count, player.Season?.SeasonId ?? -1);
        Refusal.Unless(pieces.Count == count, ResultCode.NotFoundMaterialEquipment);
        foreach (var piece in pieces) ledger.Remove(piece);
    }

    /// <summary>The player's crafts, without those of another day or week.</summary>
    private static List<UserCraft> Refresh(Player player)
    {
        player.Info.CraftList.RemoveAll(craft => Find(craft.CraftId)?.ResetType switch
        {
            EResetType.Daily => IsOver("매일", craft),
            EResetType.Weekly => IsOver("월요일", craft),
            EResetType.NONE => false,
            _ => true,   // a recipe that no longer exists
        });
        return player.Info.CraftList;

        // Two moments lie in the same period when their next reset is the same. A craft at 10:00
        // seen at 18:00 is kept if no reset falls between them.
        bool IsOver(string reset, UserCraft craft) =>
            ResetRules.GetNextReset(reset, craft.UpdateDate) != ResetRules.GetNextReset(reset, player.Now);
    }
}

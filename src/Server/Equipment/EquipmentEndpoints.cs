/*
 * Routes the requests about equipment, boxes, gems and crafting. Wearing, opening boxes and buying
 * bag room are handled here; improving and recycling go to Workshop, recipes to Crafting. Wear and
 * TakeOff check different things but both write the slot through Put, where a seq of 0 empties the
 * place. OpenBox asks Draw or Chosen for the content of each box and moves boxes and rewards
 * through one Ledger.
 */
using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Equipment;

/// <summary>What players wear, own and make.</summary>
internal static class EquipmentEndpoints
{
    public static void Register(GameApi api)
    {
        api.On<EquipmentSet>("equipment/seton", Wear);
        api.On<EquipmentSet>("equipment/setoff", TakeOff);
        api.On<EquipmentCheckIsNew>("equipment/new-check", (player, request) =>
        {
            // Indexes that match none of the player's pieces are simply passed over.
            var seen = player.Info.UserEquipmentList.Where(piece => request.TargetEquipmentIndexies.Contains(piece.Seq));
            foreach (var piece in seen) piece.IsNew = false;
            return new LocalResponse.EquipmentCheckIsNew();
        });
        api.On<UseItem>("outgame/use-item", OpenBox);
        api.On<InventorySlotBuy>("outgame/inventory_slot_buy", BuyRoom);
        api.On<EquipmentReinforce>("equipment/reinforce", Workshop.Reinforce);
        api.On<EquipmentTranscendence>("equipment/transcendence", Workshop.Transcend);
        api.On<EquipmentSocketIncrease>("equipment/socket-increase", Workshop.AddSocket);
        api.On<EquipmentSetOnGem>("equipment/seton-gem", Workshop.MountGem);
        api.On<EquipmentSetOffGem>("equipment/setoff-gem", Workshop.RemoveGem);
        api.On<EquipmentRecycle>("equipment/recycle", Workshop.Recycle);
        api.On<GetCraftList>("craft/get-craft-list", Crafting.List);
        api.On<MakeCraft>("craft/make-craft", Crafting.Make);
    }

    private static ResponseHeader Wear(Player player, EquipmentSet request)
    {
        player.NeedNoRun();
        var piece = player.Info.GetEquipment(request.SeqId) ?? throw new Refusal(ResultCode.NotFoundEquipment);
        var row = piece.GetEquipmentData() ?? throw new Refusal(ResultCode.NotFoundEquipmentData);

        // The slot named in the request has to be the piece's own type, since Put later writes to
        // that slot.
        Refusal.Unless(row.Type == request.SlotType && !row.UnableEquip, ResultCode.NotEquipableSlot);
        // A negative Season belongs to no season and can be worn at any time. Otherwise it must be
        // the player's current one, so without a season such a piece is refused.
        Refusal.Unless(row.Season < 0 || row.Season == player.Season?.SeasonId, ResultCode.InvalidSeasonEquipment);
        Refusal.Unless(!player.Info.ContainSameEquipmentUserSlot(piece.Seq), ResultCode.AlreadyEquippedAnotherSlot);
        // Places count from 0: with two open, 0 and 1 pass and 2 is refused.
        bool isOpenPlace = request.Index >= 0 && request.Index < player.Info.GetOpenPlaces(row.Type);
        Refusal.Unless(isOpenPlace, ResultCode.LowerThanUnlockLevel);
        // Another place may hold a piece of the same group.
        Refusal.Unless(player.Info.CanWearAt(piece, request.Index), ResultCode.AlreadyEquippedAnotherSlot);

        // Counted only when every check has passed, so refused attempts add nothing to the
        // statistic.
        MissionRules.Count(player, StatisticType.EquipSet);
        return Put(player, request, piece.Seq);
    }

    private static ResponseHeader TakeOff(Player player, EquipmentSet request)
    {
        player.NeedNoRun();
        // Taking off from an empty place is refused rather than answered as done.
        Refusal.Unless(
            player.Info.GetSlotUserEquipment(request.SlotType, request.Index) != null,
            ResultCode.NotEquipableSlot);
        return Put(player, request, seq: 0);
    }

    private static LocalResponse.EquipmentSet Put(Player player, EquipmentSet request, long seq)
    {
        player.Info.UpdateEquipmentSlotList(request.SlotType, request.Index, seq);
        return new() { SlotType = request.SlotType, Index = request.Index, SeqId = seq };
    }

    /// <summary>
    /// Dice decide what a random box holds; of the other kind the player has chosen it. When the bag is full, the boxes that
    /// are left stay closed.
    /// </summary>
    private static ResponseHeader OpenBox(Player player, UseItem request)
    {
        Refusal.Unless(request.Value is >= 1 and <= InventoryRules.BoxesAtOnce, ResultCode.InvalidItemValue);
        // The loop below would open nothing with a full bag; this makes it a refusal instead of an
        // empty success.
        Refusal.Unless(player.Info.CheckUsingInventorySlot(), ResultCode.ItemError);

        var ledger = new Ledger(player);
        // Room is checked again before each box, because the last one may have filled the bag. Of
        // 10 boxes with room for the content of 4, 4 are taken and 6 stay.
        for (var i = 0; i < request.Value && player.Info.CheckUsingInventorySlot(); i++)
        {
            // The content is settled before the box is taken, so a box that is refused here is not
            // used up.
            var content = request.Type switch
            {
                Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX => Draw(player, request),
                Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX => Chosen(request),
                _ => throw new Refusal(ResultCode.InvalidBoxType),
            };
            ledger.Take(request.Type, request.ItemId, 1);
            foreach (var cell in content) ledger.Give(cell);
        }
        return new LocalResponse.UseItem { ItemResult = ledger.Result };
    }

    private static List<string> Draw(Player player, UseItem request)
    {
        var box = Table.Get<TableRandomboxSetting>().GetData(request.ItemId) ?? throw new Refusal(ResultCode.InvalidBoxType);
        var chances = TableRandomboxSetting.GetProbData(box);
        Refusal.Unless(chances.Count > 0, ResultCode.InvalidRandomBox);
        // A package gives all of its rewards. Any other box gives a single one, picked by weight,
        // so an entry with a Prob of 70 comes up more often than one with 30.
        return box.Type == RandomboxType.Package
            ? [.. chances.Select(chance => chance.Reward)]
            : [player.Dice.PickWeighted(chances, chance => chance.Prob).Reward];
    }

    private static List<string> Chosen(UseItem request)
    {
        var box = Table.Get<TableSelectBoxSetting>().GetData(request.ItemId) ?? throw new Refusal(ResultCode.InvalidBoxType);
        // A missing list counts as an empty one and then has to pass the same count check.
        var chosen = request.SelectedList ?? [];
        // A choice named twice makes the distinct count smaller: a, a, b has 2 distinct out of 3
        // and is refused.
        bool isEachOnce = chosen.Distinct().Count() == chosen.Count;
        // The list describes the content of one box, so only one can be opened at a time, with
        // exactly SelectCount choices.
        Refusal.Unless(request.Value == 1 && chosen.Count == box.SelectCount && isEachOnce, ResultCode.InvalidSelectBoxCount);

        var choices = Table.Get<TableSelectBox>().GetDatas(box.ID);
        // Searched only among this box's own choices; an id that belongs to another box is
        // refused.
        return chosen.ConvertAll(id =>
            choices.Find(choice => choice.SelectID == id)?.Reward ?? throw new Refusal(ResultCode.NotFoundSelectBoxProb));
    }

    private static ResponseHeader BuyRoom(Player player, InventorySlotBuy request)
    {
        Refusal.Unless(player.Info.isUsingUpgradeInventorySlot(), ResultCode.AlreadySetting);
        // Taken before the count goes up, so a payment that throws adds no room.
        var ledger = new Ledger(player).Take(Table.Get<TableInventoryOptions>().GetInventoryOptions().UpgradeMaterial);
        player.Info.InventoryUpgadeCount++;
        return new LocalResponse.InventorySlotBuy
        {
            InventoryUpgadeCount = player.Info.InventoryUpgadeCount,
            itemResult = ledger.Result,
        };
    }
}

using Vantor.Model;
using Vantor.Server.Live;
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
            foreach (var piece in player.Info.UserEquipmentList.Where(piece => request.TargetEquipmentIndexies.Contains(piece.Seq))) piece.IsNew = false;
            return new LocalResponse.EquipmentCheckIsNew();
        });
        api.On<GetCraftList>("craft/get-craft-list", GetCrafts);
    }

    private static ResponseHeader Wear(Player player, EquipmentSet request)
    {
        Refusal.Unless(player.Run == null, ResultCode.InvalidUserState);
        var piece = player.Info.UserEquipmentList.Find(piece => piece.Seq == request.SeqId) ?? throw new Refusal(ResultCode.NotFoundEquipment);
        var row = piece.GetEquipmentData() ?? throw new Refusal(ResultCode.NotFoundEquipmentData);
        Refusal.Unless(row.Type == request.SlotType && !row.UnableEquip, ResultCode.NotEquipableSlot);
        Refusal.Unless(row.Season < 0 || row.Season == player.Season?.SeasonId, ResultCode.InvalidSeasonEquipment);
        Refusal.Unless(!player.Info.EquipmentSlotList.Exists(slot => slot.EquipmentSeqId == piece.Seq), ResultCode.AlreadyEquippedAnotherSlot);
        var levels = DslUtil.ParseUnlockLevels(Table.Get<TableEquipmentSlotUnlockLvsSetting>().GetData((int)row.Type)?.UnlockLevels ?? "") ?? [];
        Refusal.Unless(request.Index >= 0 && request.Index < levels.Count && Table.Get<TableUserLevel>().GetUserLevel(player.Info.Exp) >= levels[request.Index], ResultCode.LowerThanUnlockLevel);
        MissionRules.Count(player, StatisticType.EquipSet);
        return Put(player, request, piece.Seq);
    }

    private static ResponseHeader TakeOff(Player player, EquipmentSet request)
    {
        Refusal.Unless(player.Run == null, ResultCode.InvalidUserState);
        return Put(player, request, 0);
    }

    private static LocalResponse.EquipmentSet Put(Player player, EquipmentSet request, long seq)
    {
        var slot = player.Info.EquipmentSlotList.Find(slot => slot.Type == request.SlotType && slot.Index == request.Index);
        if (slot == null) player.Info.EquipmentSlotList.Add(slot = new() { Type = request.SlotType, Index = request.Index });
        slot.EquipmentSeqId = seq;
        return new() { SlotType = slot.Type, Index = slot.Index, SeqId = seq };
    }

    /// <summary>The missions end the lock of the request, which the list itself does not.</summary>
    private static ResponseHeader GetCrafts(Player player, GetCraftList request) => new CommonResponse
    {
        responseList = [new LocalResponse.GetCraftList { CraftList = player.Info.CraftList }, new LocalResponse.Missions()],
    };
}

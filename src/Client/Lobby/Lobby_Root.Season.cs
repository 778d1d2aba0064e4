namespace Vantor.Client;

// The race's season brings a lantern, which everybody gets once; that of an old season can't be worn any more. The arena's door tells where the player stands in it.
public sealed partial class Lobby_Root
{
    /// <summary>Waits until the race is open and was explained.</summary>
    private static void CheckMultiplaySeason()
    {
        var race = MultiPlayManager.Instance;
        var running = Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(Now);
        if (running != null && race.MultiplaySeasonId > 0) race.GoOnTo(running);
        if (running == null || race.MultiplaySeasonId <= 0) SetOffSeasonEquip(race.MultiplaySeasonId);
        else if (!TutorialBase.IsDue("12")) race.AskForLantern();
    }

    private static void SetOffSeasonEquip(int season)
    {
        foreach (var piece in Player.GetSlotUserEquipments(EquipmentType.Season))
            if (piece.GetEquipmentData()?.Season != season) EquipmentRoot.TakeOff(piece);
    }

    /// <summary>The player's league, and what to do next in it. What can be taken now is marked as well.</summary>
    private void SetRankingInfo()
    {
        var race = MultiPlayManager.Instance;
        if (Array.Find(_rooms, room => room.Id == (int)Define.LobbyState.Ranking) is not { } arena) return;
        if (race.userSeasonInfo is not { } season || userLevel < Table.Get<TableLobbyInfo>().GetData(arena.Id)!.UnlockLevel) { arena.Tell(null, null); return; }
        (string? next, bool waits) = season switch
        {
            _ when race.userPrevSeasonInfo is { Rewarded: false } => ("PromoteMark_1", true),
            { Group: 0 } => ("PromoteMark_2", false),
            _ when race.IsFirstChangeTier => ("PromoteMark_3", false),
            _ when race.CheckPromoteRankMission() => ("PromoteMark_4", false),
            _ when race.IsPossiblePromoteTier() => ("PromoteMark_6", true),
            _ when race.rankMissions.Count > 0 => ("PromoteMark_5", false),
            _ => (null, false),
        };
        var league = season.Group == 0 || race.IsFirstChangeTier ? null : Table.Get<TableRankLeagueSetting>().GetData(season.Tier, false);
        arena.Mark(waits);
        arena.Tell(league == null ? null : World.Assets.Get<Atlas>(Atlas.Address("Atlas_Common"))?[league.Tier_Image], next == null ? null : StringHelper.GetString("아레나_" + Table.Get<TableKeyValueData>().GetValue(next)));
    }
}

namespace Vantor.Client;

// The race's season brings a lantern, which everybody gets once; that of an old season can't be worn any more.
public sealed partial class Lobby_Root
{
    /// <summary>Waits until the race is open and was explained.</summary>
    private static void CheckMultiplaySeason()
    {
        if (Player.GetUserLevel() < Table.Get<TableContentsUnlockLevel>().GetUnlockLevel(Define.ContentsUnlockType.MultiMode) || TutorialBase.IsDue("12")) return;
        var race = MultiPlayManager.Instance;
        if (Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(TimeManager.GetCurrentDateTime()) == null || race.MultiplaySeasonId <= 0) SetOffSeasonEquip(race.MultiplaySeasonId);
        else if (!race.ProvideSeasonEquipment) NetworkManager.Instance.Request("outgame/provide-season-equipment", new SeasonEquipmentProvide { SeasonId = race.MultiplaySeasonId });
    }

    private static void SetOffSeasonEquip(int season)
    {
        foreach (var piece in Player.GetSlotUserEquipments(EquipmentType.Season))
            if (piece.GetEquipmentData()?.Season != season) EquipmentRoot.TakeOff(piece);
    }
}

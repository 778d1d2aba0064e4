namespace Vantor.Client;

// The race's season brings a lantern, which everybody gets once; that of an old season can't be worn any more.
// The arena's door tells where the player stands in it.
public sealed partial class Lobby_Root
{
    /// <summary>Goes on to the running season, and asks for its lantern once the race was explained.</summary>
    private static void CheckMultiplaySeason()
    {
        var race = MultiPlayManager.Instance;
        var running = Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(Now);
        bool hasJoined = race.MultiplaySeasonId > 0;

        if (running == null || !hasJoined)
        {
            SetOffSeasonEquip(race.MultiplaySeasonId);
            return;
        }
        race.GoOnTo(running);
        if (!TutorialBase.IsDue("12")) race.AskForLantern();
    }

    private static void SetOffSeasonEquip(int season)
    {
        foreach (var piece in Player.GetSlotUserEquipments(EquipmentType.Season))
            if (piece.GetEquipmentData()?.Season != season) EquipmentRoot.TakeOff(piece);
    }

    /// <summary>The player's league, and what to do next in it. What can be taken now is marked as well.</summary>
    private void SetRankingInfo()
    {
        if (Array.Find(_rooms, room => room.Id == (int)Define.LobbyState.Ranking) is not { } arena) return;

        var race = MultiPlayManager.Instance;
        int unlockLevel = Table.Get<TableLobbyInfo>().GetData(arena.Id)!.UnlockLevel;
        if (race.userSeasonInfo is not { } season || userLevel < unlockLevel)
        {
            arena.Mark(false);
            arena.Tell(league: null, words: null);
            return;
        }

        var (next, waits) = NextStep(race, season);
        var words = next == null ? null : StringHelper.GetString("아레나_" + Table.Get<TableKeyValueData>().GetValue(next));

        bool hasLeague = season.Group != 0 && !race.IsFirstChangeTier;
        var league = hasLeague ? Table.Get<TableRankLeagueSetting>().GetData(season.Tier, isLog: false) : null;

        arena.Mark(waits);
        arena.Tell(league, words);
    }

    /// <summary>What to do next in the league, by the key of its words, and whether it brings something at once.</summary>
    private static (string? Key, bool Waits) NextStep(MultiPlayManager race, UserSeasonInfo season)
    {
        if (race.userPrevSeasonInfo is { Rewarded: false }) return ("PromoteMark_1", true);
        if (season.Group == 0) return ("PromoteMark_2", false);
        if (race.IsFirstChangeTier) return ("PromoteMark_3", false);
        if (race.CheckPromoteRankMission()) return ("PromoteMark_4", false);
        if (race.IsPossiblePromoteTier()) return ("PromoteMark_6", true);
        if (race.rankMissions.Count > 0) return ("PromoteMark_5", false);
        return (null, false);
    }
}

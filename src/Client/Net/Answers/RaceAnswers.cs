namespace Vantor.Client;

// The season's race.
public static partial class ReceivePacketHandler
{
    public static void MultiplaySeasonInfo(LocalResponse.MultiplaySeasonInfo answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        var race = MultiPlayManager.Instance;
        (race.userSeasonInfo, race.userPrevSeasonInfo) = (answer.SeasonInfo, answer.PrevSeasonInfo);
        if (answer.SeasonInfo is not { } season) return;
        race.MultiplaySeasonId = season.SeasonId;
        race.MultiplayRiftGrade = race.beforeGrade = season.Grade;
        race.MultiplayRiftPoint = race.beforePoint = season.Point;
        race.MultiPlaySeasonExp = season.Exp;
        race.ProvideSeasonEquipment = season.ProvideSeasonEquipment;
        race.MultiplayGameInfo = answer.MultplayGameInfoList;
    }

    public static void GetRankMission(LocalResponse.GetRankMission answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result) || answer.Missions is not { Count: > 0 } missions) return;
        foreach (var mission in missions) mission.State = util.GetRankMissionState(mission);
        MultiPlayManager.Instance.rankMissions = missions;
    }
}

/*
 * Keeps MultiPlayManager in step with the server's answers about the season and refreshes the
 * pages that show it. Season info fills the state at the start and on the way into the arena; the
 * other answers cover rankings, cancelled matchmaking, rank missions, promotion and the last
 * season's result. TakeSeason and TakeMissions are the shared ways in, but a promotion bypasses
 * both and replaces season and missions outright. State is stored before the popups are set up.
 */
namespace Vantor.Client;

// The season's race.
public static partial class ReceivePacketHandler
{
    public static async Task MultiplaySeasonInfo(LocalResponse.MultiplaySeasonInfo answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        var race = MultiPlayManager.Instance;
        race.userPrevSeasonInfo = answer.PrevSeasonInfo;
        // Without a current season only the season info is cleared; grade, points and game list
        // keep their last values.
        if (answer.SeasonInfo is not { } season) { race.userSeasonInfo = null; return; }
        TakeSeason(season);
        race.MultiplaySeasonId = season.SeasonId;
        race.MultiplayRiftGrade = race.beforeGrade = season.Grade;
        race.MultiplayRiftPoint = race.beforePoint = season.Point;
        race.MultiPlaySeasonExp = season.Exp;
        // After the first connect beforeExp only follows downwards: with 300 known, an answer of
        // 450 leaves 300, and one of 20 makes it 20.
        if (Data.isFirstConnect || race.beforeExp > season.Exp) race.beforeExp = season.Exp;
        race.ProvideSeasonEquipment = season.ProvideSeasonEquipment;
        race.MultiplayGameInfo = answer.MultplayGameInfoList;
        // At the start it is one of many answers; later the player asks for it at the arena's door.
        if (Data.isFirstConnect || PlayerOrNone?.State != Define.UserState.IsLobby || UIManager.Instance.Find<Lobby_Root>() == null) return;
        (UIManager.Instance.Find<MultiModeRoot>() ?? await UIManager.Instance.PushAsync<MultiModeRoot>())?.Setup();
    }

    private static void TakeSeason(UserSeasonInfo season)
    {
        var race = MultiPlayManager.Instance;
        // Marks the step from group 0 to another, so the old season info must be compared before
        // it is replaced below. Having known no season does not count.
        if (race.userSeasonInfo is { Group: 0 } && season.Group != 0) race.IsFirstChangeTier = true;
        race.userSeasonInfo = season;
    }

    // Whoever asked goes on with it.
    public static void MultiplayStart(LocalResponse.MultiplayStart answer, ProtocolEnum.ResultCode result) { }

    public static void MultiplayCancel(LocalResponse.MultiplayCancel answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        var (race, ui) = (MultiPlayManager.Instance, UIManager.Instance);
        // The slot index is read before the reset, whatever that does to it.
        race.MultiplayGameInfo.RemoveAll(game => game.SlotIndex == race.MatchingMultiModeSlotIndex);
        race.ResetMultiMode();
        ui.Find<MultiModeWaitingRoom>()?.Close();
        if (answer.isHome) ui.MoveDirectLobby(); else ui.Find<MultiModeRoot>()?.Setup();
        MessageBoxConfirm.Notify("멀티모드_매치메이킹_매칭취소");
    }

    public static async Task MultiplayRanking(LocalResponse.MultiplayRanking answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        var race = MultiPlayManager.Instance;
        TakeSeason(answer.SeasonInfo);
        // The right side is read first, so the last rank moves to BeforeRank: with AfterRank 12
        // and a new rank of 9 they become 12 and 9. A player missing from the list keeps both.
        if (answer.Rankings.Find(entry => entry.UserId == Player.UserId) is { } own) (race.BeforeRank, race.AfterRank) = (race.AfterRank, own.Rank);
        race.BestTier = answer.BestTier;
        TakeMissions(answer.Missions);
        var ended = UIManager.Instance.FindPopup<MultiModeRoomEscapeStepUpResultPopup>();
        ended?.SetRankingInfo();
        // An open result popup has shown the ranking already, and a running game is not to be
        // covered by the list.
        if (ended != null || race.CurrentMultiGameInfo != null) return;
        (await UIManager.Instance.FindOrPushPopupAsync<RankingFullPopup>())?.Setup(answer.SeasonInfo, answer.Rankings);
    }

    public static void GetRankMission(LocalResponse.GetRankMission answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        TakeMissions(answer.Missions);
        UIManager.Instance.Find<Lobby_Root>()?.UpdateAlerts();
    }

    /// <summary>No missions in an answer leave those that are known.</summary>
    private static void TakeMissions(List<UserMission>? missions)
    {
        if (missions is not { Count: > 0 }) return;
        // The state is worked out before the list is published, so readers of rankMissions find it
        // set.
        foreach (var mission in missions) mission.State = util.GetRankMissionState(mission);
        MultiPlayManager.Instance.rankMissions = missions;
    }

    public static void MultiplayResetRankMission(LocalResponse.MultiplayResetRankMission answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        TakeMissions(answer.Missions);
        TakeReward(answer.ItemResult, result);
        UIManager.Instance.FindPopup<RankingFullPopup>()?.SetMissions();
    }

    public static void MultiplayMoveNextTier(LocalResponse.MultiplayMoveNextTier answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        // Season and an empty mission list are then set directly: TakeMissions would ignore an
        // empty list and leave the old missions standing.
        TakeReward(answer.ItemResult, result);
        (MultiPlayManager.Instance.userSeasonInfo, MultiPlayManager.Instance.rankMissions) = (answer.SeasonInfo, []);
        UIManager.Instance.SetCommonReward(answer.ItemResult, () => _ = Celebrate());

        async Task Celebrate()
        {
            UIManager.Instance.FindPopup<RankingFullPopup>()?.Setup(answer.SeasonInfo, answer.Rankings);
            (await UIManager.Instance.PushPopupAsync<RankingTierPromoteCompletePopup>())?.Setup(answer.SeasonInfo.Tier, false);
        }
    }

    /// <summary>What the last season brings.</summary>
    public static async Task MultiplaySeasonResult(LocalResponse.MultiplaySeasonResult answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        MultiPlayManager.Instance.userPrevSeasonInfo = answer.SeasonInfo;
        TakeReward(answer.Reward, result);
        // Without a rank above 0 no result is shown, and neither the reward display nor the
        // announcement follows; the reward itself was taken above.
        if (answer.SeasonInfo.Rank <= 0 || await UIManager.Instance.PushPopupAsync<RankingPreSeasonResultPopup>() is not { } popup) return;
        popup.Setup(answer.SeasonInfo);
        // One leads to the next: closing the result shows the reward, whose callback announces the
        // new season.
        popup.OnCloseEvent = () => UIManager.Instance.SetCommonReward(answer.Reward, () =>
        {
            _ = AnnounceSeason();
            // The new season has no standings for this player yet: the doors are what comes next.
            if (MultiPlayManager.Instance.userSeasonInfo is { Group: 0 }) UIManager.Instance.FindPopup<RankingFullPopup>()?.OnClickMultiMode();
        });
    }

    /// <summary>Unless the lobby has done so already, with the season's lantern.</summary>
    private static async Task AnnounceSeason()
    {
        if (MultiPlayManager.Instance.ProvideSeasonEquipment) return;
        if (Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(Now) is not { } season) return;
        (await UIManager.Instance.PushPopupAsync<MultiModeNewSeasonPopup>())?.Setup(season.Id);
    }
}

/*
 * Takes in the server's answers about the race season. A handler with work to do first tests the
 * result code with IsGood, and on a bad one changes nothing. It then stores the answer in
 * MultiPlayManager and afterwards refreshes whatever screens happen to be open, which is why the
 * lookups end in a null check. Rewards are booked with TakeReward before SetCommonReward shows
 * them, and what follows a reward hangs on its callback.
 */
namespace Vantor.Client;

// The season's race.
public static partial class ReceivePacketHandler
{
    public static void MultiplaySeasonInfo(LocalResponse.MultiplaySeasonInfo answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        MultiPlayManager.Instance.TakeSeason(answer, isStart: Data.isFirstConnect);
        UIManager.Instance.Find<Lobby_Root>()?.UpdateAlerts();
    }

    // These two answer no request of this client: a server sends them when it likes.

    public static void GetMultiplayInfo(LocalResponse.GetMultiplayInfo answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) MultiPlayManager.Instance.TakeRaces(answer.MultplayGameInfoList);
    }

    public static void MultiplayPreviousSeasonResult(
        LocalResponse.MultiplayPreviousSeasonResult answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) MultiPlayManager.Instance.TakeLastSeason(answer.SeasonInfo);
    }

    // Whoever asked goes on with it.
    public static void MultiplayStart(LocalResponse.MultiplayStart answer, ProtocolEnum.ResultCode result) { }

    public static void MultiplayCancel(LocalResponse.MultiplayCancel answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        var ui = UIManager.Instance;
        MultiPlayManager.Instance.CallOff();
        ui.Find<MultiModeWaitingRoom>()?.Close();
        // The race is called off in the manager by now, so either screen starts from that state.
        // The message below appears on both ways.
        if (answer.isHome) ui.MoveDirectLobby();
        else ui.Find<MultiModeRoot>()?.Setup();
        MessageBoxConfirm.Notify("멀티모드_매치메이킹_매칭취소");
    }

    public static async Task MultiplayRanking(LocalResponse.MultiplayRanking answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        var race = MultiPlayManager.Instance;
        // SetRankingInfo is called without the answer, so the ranking has to be stored before it.
        race.TakeRanking(answer);
        var ended = UIManager.Instance.FindPopup<MultiModeRoomEscapeStepUpResultPopup>();
        ended?.SetRankingInfo();
        // The full ranking opens only if there is neither an end-of-race popup nor a current race.
        // In the other cases the stored ranking is enough, and no popup comes up over a run.
        if (ended != null || race.CurrentMultiGameInfo != null) return;

        (await UIManager.Instance.FindOrPushPopupAsync<RankingFullPopup>())?.Setup(answer.SeasonInfo, answer.Rankings);
    }

    public static void GetRankMission(LocalResponse.GetRankMission answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        MultiPlayManager.Instance.TakeMissions(answer.Missions);
        UIManager.Instance.Find<Lobby_Root>()?.UpdateAlerts();
    }

    public static void MultiplayResetRankMission(LocalResponse.MultiplayResetRankMission answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        MultiPlayManager.Instance.TakeMissions(answer.Missions);
        TakeReward(answer.ItemResult);
        UIManager.Instance.FindPopup<RankingFullPopup>()?.SetMissions();
    }

    public static void MultiplayMoveNextTier(LocalResponse.MultiplayMoveNextTier answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        TakeReward(answer.ItemResult);
        MultiPlayManager.Instance.MoveUp(answer.SeasonInfo);
        // The reward and the new tier are already booked here. Celebrate is handed over as a
        // callback, so the redrawn screens and the welcome wait for the reward display.
        UIManager.Instance.SetCommonReward(answer.ItemResult, () => _ = Celebrate());

        async Task Celebrate()
        {
            UIManager.Instance.FindPopup<RankingFullPopup>()?.Setup(answer.SeasonInfo, answer.Rankings);
            UIManager.Instance.Find<MultiModeRoot>()?.Setup();
            await RankingFullPopup.Welcome(answer.SeasonInfo.Tier, isFirst: false);
        }
    }

    /// <summary>What the last season brings.</summary>
    public static async Task MultiplaySeasonResult(LocalResponse.MultiplaySeasonResult answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        MultiPlayManager.Instance.TakeLastSeason(answer.SeasonInfo);
        TakeReward(answer.Reward);
        // A rank of 0 or less ends it here: season and reward are stored, but no result, reward
        // display or announcement follows.
        if (answer.SeasonInfo.Rank <= 0) return;
        if (await UIManager.Instance.PushPopupAsync<RankingPreSeasonResultPopup>() is not { } popup) return;

        popup.Setup(answer.SeasonInfo);
        // The steps are chained by callbacks: closing the result shows the reward, and the
        // reward's callback runs GoOn.
        popup.OnCloseEvent = () => UIManager.Instance.SetCommonReward(answer.Reward, GoOn);

        static void GoOn()
        {
            // Not awaited, so the check below does not wait until the new season's popup is up.
            _ = AnnounceSeason();
            // The new season has no standings for this player yet: the doors are what comes next.
            var season = MultiPlayManager.Instance.userSeasonInfo;
            if (season is { Group: 0 }) UIManager.Instance.FindPopup<RankingFullPopup>()?.OnClickMultiMode();
        }
    }

    /// <summary>Shows the new season, unless the lobby has done so already, with the season's lantern.</summary>
    private static async Task AnnounceSeason()
    {
        if (MultiPlayManager.Instance.ProvideSeasonEquipment) return;
        // The season is looked up by the present time; if the table has none for it, nothing is
        // shown.
        if (Table.Get<TableCommonMultiPlayInfo>().GetCommonMultiPlay(Now) is not { } season) return;
        (await UIManager.Instance.PushPopupAsync<MultiModeNewSeasonPopup>())?.Setup(season.Id);
    }
}

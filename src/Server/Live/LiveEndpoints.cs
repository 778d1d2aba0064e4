/*
 * Binds the routes for missions, mail, attendance and the battle pass to their handlers. Each
 * handler takes the player and the request and returns the answer, or throws a Refusal with a
 * result code. Most of the work lies in MissionRules, Mailbox, Attendance and BattlePassRules;
 * only client-reported counts and the reward for sharing are handled here. Both check first and
 * change the player afterwards, so a refused request leaves nothing half done.
 */
using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Live;

/// <summary>Missions, mail, attendance, the battle pass and the live events.</summary>
internal static class LiveEndpoints
{
    public static void Register(GameApi api)
    {
        api.On<GetMission>("mission/get", (player, _) => new LocalResponse.Missions { Data = MissionRules.Refresh(player) });
        api.On<MissionProcess>("mission/process", Process);
        api.On<MissionComplete>("mission/complete", MissionRules.Complete);
        api.On<ShareReward>("outgame/sns-share-reward", RewardShare);
        api.On<GetMail>("mail/get", Mailbox.Get);
        api.On<MailIdList>("mail/read", Mailbox.MarkRead);
        api.On<MailIdList>("mail/reward", Mailbox.Reward);
        // Asking for the sheet also changes it: Current enters today and may put an older sheet
        // away. With no sheet open, the answer carries null.
        api.On<GetAttendance>("attendance/get-attendance", (player, _) =>
            new LocalResponse.GetAttendance { Attendance = Attendance.Current(player) });
        api.On<RewardAttendance>("attendance/reward-attendance", Attendance.Reward);
        api.On<BattlePassRefresh>("outgame/battle-pass-refresh", BattlePassRules.Refresh);
        api.On<BattlePassReward>("outgame/battle-pass-reward", BattlePassRules.Reward);
        api.On<BattlePassRewardAll>("outgame/battle-pass-reward-all", BattlePassRules.RewardAll);
        api.On<BattlePassSkip>("outgame/battle-pass-skip", BattlePassRules.Skip);
        api.On<GetGameHistory>("outgame/get-game-history", (player, _) =>
            new LocalResponse.GetGameHistory { GameHistoryList = player.History });
    }

    /// <summary>
    /// Counts what the server cannot see by itself. The client's screen stays locked until missions arrive, so they are sent
    /// even when none has changed.
    /// </summary>
    private static ResponseHeader Process(Player player, MissionProcess request)
    {
        // The client's word is taken for these two counts only; any other statistic is refused
        // before anything is counted.
        Refusal.Unless(
            request.StatisticType is StatisticType.EnterUI or StatisticType.SnsShare,
            ResultCode.InvalidMissionGoal);

        // Without a "UI" entry the count goes in with no subject.
        var screen = request.Identity.GetValueOrDefault("UI");
        MissionRules.Count(player, request.StatisticType, subject: screen == null ? null : ("UI", screen));

        // Copied before the clearing, because the answer would otherwise hold the list that is
        // emptied on the next line.
        var changed = player.ChangedMissions.ToList();
        player.ChangedMissions.Clear();
        return new LocalResponse.Missions { Data = changed };
    }

    /// <summary>A shared picture pays once: of the inventory, of the ranking, and of each cleared chapter.</summary>
    private static ResponseHeader RewardShare(Player player, ShareReward request)
    {
        // Chapter ids are compared as text: with chapter 3 cleared, "3" pays, while "03" or an
        // uncleared chapter is refused.
        bool isPayingPicture = request.RewardId is "inventory" or "ranking"
            || player.Info.ClearChapterList.Exists(chapter => chapter.isClear && $"{chapter.Id}" == request.RewardId);
        Refusal.Unless(isPayingPicture, ResultCode.InvalidShareRewardId);
        Refusal.Unless(
            !player.Info.UserShareRewardChecks.Exists(share => share.Id == request.RewardId),
            ResultCode.AlreadyRewarded);
        // This entry is what the check above finds next time, so a second request with the same id
        // ends in AlreadyRewarded.
        player.Info.UserShareRewardChecks.Add(new() { UserId = player.Info.UserId, Id = request.RewardId });

        var amount = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.SNS_SHARE_REWARD);
        var cash = new ItemForm { itemType = Define.ITEM_TYPE.ITEM_TYPE_CASH, itemId = "0", itemValue = amount };
        return new LocalResponse.ShareReward
        {
            RewardId = request.RewardId,
            ItemResult = new Ledger(player).Give([cash]).Result,
        };
    }
}

using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server.Run;

/// <summary>
/// What a run offers for a video or a price. Badges and health come at once; the others open something that the client asks
/// for next: another snack, the way past an event, a battle from its beginning.
/// </summary>
internal static class RunAds
{
    /// <summary>The chapter's conditions for an offer; none when it does not make it.</summary>
    public static IngameAdSettingData? Find(ChapterCommonInfoData chapter, Func<StageRewardInfoParseData, string?> which)
    {
        var rewards = DslUtil.ParseYamlStageRewardInfo(chapter.RewardInfo);
        var id = rewards == null ? null : which(rewards);
        return string.IsNullOrEmpty(id) ? null : Table.Get<TableIngameAdSetting>().GetData(id, isLog: false);
    }

    /// <summary>How often a run makes the offer.</summary>
    public static int Most(InGameInfo run, IngameAdSettingData offer) =>
        run.GameType == Define.GameType.Multi ? offer.MultiCount : offer.SingleCount;

    /// <summary>Grants a paid offer. Returns the badges or HP that it gave.</summary>
    public static int Grant(Player player, AdRewardType type)
    {
        var run = player.NeedRun(
            type == AdRewardType.InGame_BattleRestart ? Define.UserState.IsBattle : Define.UserState.IsChapter);
        var offer = Find(run.Chapter(), rewards => type switch
        {
            AdRewardType.InGame_StartBadge => rewards.StartPointAd,
            AdRewardType.InGame_VendingMachineCook => rewards.VendingMachineAd,
            AdRewardType.InGame_RestRecoveryHp => rewards.RestAreaAd,
            AdRewardType.InGame_EventSkip => rewards.EventSkipAd,
            _ => rewards.RestartAd,
        }) ?? throw new Refusal(ResultCode.NotFoundAdData);
        Refusal.Unless(IsLeft(run, offer, type), ResultCode.NotAllowedWatchIngameAdAnymore);

        switch (type)
        {
            case AdRewardType.InGame_StartBadge:
                run.StartPointAdBadge++;
                run.IngameBadge += offer.Value;
                return offer.Value;
            case AdRewardType.InGame_RestRecoveryHp:
                var heal = (int)(offer.Value * 0.01f * run.MaxHP);
                run.RestAreaRecoveryHpCount++;
                run.ShowAd = true;
                run.Heal(heal);
                return heal;
            case AdRewardType.InGame_VendingMachineCook:
                run.VendingMachineFreeCookCount++;
                run.ShowAd = true;
                return 0;
            case AdRewardType.InGame_EventSkip:
                run.EventSkipCount++;
                run.ShowAd = true;
                break;
        }

        run.PaidOffer = type;
        return 0;
    }

    private static bool IsLeft(InGameInfo run, IngameAdSettingData offer, AdRewardType type)
    {
        var limit = Most(run, offer);
        return type switch
        {
            AdRewardType.InGame_StartBadge => run.StartPointAdBadge < limit,
            AdRewardType.InGame_VendingMachineCook => !run.ShowAd && run.VendingMachineFreeCookCount < limit,
            AdRewardType.InGame_RestRecoveryHp => !run.ShowAd && run.RestAreaRecoveryHpCount < limit,
            AdRewardType.InGame_EventSkip => !run.ShowAd && run.EventSkipCount < limit,
            _ => run.RestartCount > 0,
        };
    }

    /// <summary>Uses up a paid offer; false when there is none of that kind.</summary>
    public static bool TryUse(InGameInfo run, AdRewardType type)
    {
        if (run.PaidOffer != type) return false;
        run.PaidOffer = null;
        return true;
    }
}

/*
 * Answers the client's requests on the way through a chapter. Register binds each address to a
 * handler; those that change a run first refuse what its state does not allow, then change it in
 * place and answer with what is new. Starting is left to RunStart and giving up to RunEnd, while
 * StageRewards and StageEndpoints register further handlers. LeaveRewards after a won battle and
 * LeaveStage after other stages both go on through player.FinishStage.
 */
using Vantor.Model;
using Vantor.Server.Live;
using Vantor.Server.Service;
using Vantor.Server.Stages;

namespace Vantor.Server.Run;

/// <summary>The way through a chapter, from its door to its end.</summary>
internal sealed class RunEndpoints(Func<ChapterCommonInfoData, Encounter> encounters)
{
    public void Register(GameApi api)
    {
        // One RunStart serves both ways in; the chapter types after the id are what tells them
        // apart.
        var start = new RunStart(encounters);
        api.On<SingleplayStart>("outgame/singleplay-start", (player, request) =>
        {
            start.Begin(player, request.ChapterID, ChapterType.Single, ChapterType.Tutorial);
            return new LocalResponse.SingleplayStart();
        });
        api.On<EventModeStart>("outgame/eventmode-start", (player, request) =>
        {
            start.Begin(player, request.ChapterID, ChapterType.Event);
            return new LocalResponse.EventModeStart();
        });
        api.On<MoveChapter>("outgame/move-chapter", (player, _) => ShowMap(player));
        api.On<BattleStart>("outgame/request-ingameinfo", (player, _) =>
        {
            // Goes first, so that what the tables have lost is out of the run before it is sent.
            // Without a run it does nothing and the answer carries null, where ShowMap asks for a
            // run with NeedRun.
            Departed.Remove(player, encounters);
            return new LocalResponse.RequestIngameInfo { ingameInfo = player.Run };
        });
        api.On<StartPointBuff>("ingame/start-point-buff", TakeStartSnack);
        api.On<StageReroll>("ingame/stage-reroll", RerollStage);
        api.On<ClearStageIngame>("ingame/clear-stage-ingame", LeaveRewards);
        api.On<ClearStageOutgame>("outgame/clear-stage-out-game", LeaveStage);
        api.On<GameOver>("outgame/game-over", GiveUp);
        StageRewards.Register(api);
        StageEndpoints.Register(api, encounters);
    }

    private ResponseHeader ShowMap(Player player)
    {
        var run = player.NeedRun();
        // Works on the run in place and may refill the current stage, so it must come before the
        // answer reads the map and the lists.
        Departed.Remove(player, encounters);
        // Collections and the snack id that are still null go out as empty ones, and the play time
        // is worked out anew at each call.
        return new LocalResponse.MoveChapter
        {
            State = player.Info.State,
            gameId = run.GameId,
            gameType = run.GameType,
            ChapterInfo = run.ChapterInfo!,
            Character = run.Character,
            LastDeckIndex = run.LastDeckIndex,
            UserDeckList = run.UserDeckList,
            UserInstanceBuffList = run.UserInstanceBuffList,
            IngameBadge = run.IngameBadge,
            CurHP = run.CurHP,
            MaxHP = run.MaxHP,
            SeasonExp = run.SeasonExp,
            ChapterStartTime = run.ChapterStartTime,
            PlayTime = player.SecondsSince(run.ChapterStartTime),
            StageClearSecs = run.StageClearSecs,
            StageSettingOptions = run.StageSettingOption,
            ChapterOptionInfo = run.ChapterOptionInfo,
            MultiplaySlotIndex = run.MultiplaySlotIndex,

            GetSPBuff = run.GetSPBuff,
            GetSPEquipmentCard = run.GetSPEquipmentCard,
            FinishSP = run.FinishSP,
            EquipmentCardGet = [.. run.EquipmentCardGet ?? []],
            selectEventButtonIndex = run.selectEventButtonIndex,
            finishEvent = [.. run.finishEvent ?? []],
            FoodGachaCount = run.FoodGachaCount,
            FoodRetryCount = run.FoodRetryCount,
            FoodGachaId = run.FoodGachaId ?? "",
            isGetCookTruck = run.isGetCookTruck,
            UseRestingPlace = run.UseRestingPlace,
            RestAreaRemoveCookCount = run.RestAreaRemoveCookCount,
            CardRewardSkipCount = run.CardRewardSkipCount,
            RandomBlockChangeCount = run.RandomBlockChangeCount,

            RestartCount = run.RestartCount,
            StartPointAdBadge = run.StartPointAdBadge,
            VendingMachineFreeCookCount = run.VendingMachineFreeCookCount,
            RestAreaRecoveryHpCount = run.RestAreaRecoveryHpCount,
            EventSkipCount = run.EventSkipCount,
            ShowAd = run.ShowAd,
            PaidOffer = run.PaidOffer,
        };
    }

    private static ResponseHeader TakeStartSnack(Player player, StartPointBuff request)
    {
        var run = player.NeedRun();
        // One snack for a run: GetSPBuff, set just below, refuses the second request.
        Refusal.Unless(!run.GetSPBuff, ResultCode.AlreadyReward);
        run.GetSPBuff = run.FinishSP = true;

        // Without reward info the sheet is 0, which Offers takes as none; if the tables have no
        // list for it, the buffs of grade 1 are drawn, all alike.
        var sheet = DslUtil.ParseYamlStageRewardInfo(run.Chapter().RewardInfo)?.StartPointBuff ?? 0;
        var drawn = Offers.Snacks(run, player.Info, sheet, count: 1, player.Dice)[0];
        var snack = player.GainSnack(drawn);
        return new LocalResponse.StartPointBuff { GetSPBuff = true, FinishSP = true, UserInstanceBuffInfo = snack };
    }

    private ResponseHeader RerollStage(Player player, StageReroll request)
    {
        var run = player.NeedRun();
        var map = run.ChapterInfo!;
        // Only the stage where the player stands can be redrawn, only before it is begun, and only
        // if the map lists it as a random block; a map without such a list allows none.
        bool isHere = request.StageId == map.CurrentStageID && !run.IsStageBegun;
        bool isHidden = map.RandomBlockList?.Contains(request.StageId) == true;
        Refusal.Unless(isHere && isHidden && run.RandomBlockChangeCount > 0, ResultCode.StageError);

        // Paid before the count goes down and the stage is redrawn, so a payment that throws
        // leaves both as they were.
        run.PayBadges(run.GetBadgePrice(ChapterOptionInfoType.RandomStageRerollPrice));
        run.RandomBlockChangeCount--;

        var chapter = run.Chapter();
        var place = map.StageList.FindIndex(stage => stage.Id == request.StageId);
        var other = ChapterMap.Redraw(
            chapter, encounters(chapter), map.StageList[place], player.Dice, map.StageList, player.StoriesTold);
        map.StageList[place] = other;
        // OpenStage takes no stage and goes by the run, so the new one must be in the list first.
        run.OpenStage();

        return new LocalResponse.StageReroll
        {
            userStage = other,
            RandomBlockChangeCount = run.RandomBlockChangeCount,
            RemainBadge = run.IngameBadge,
        };
    }

    /// <summary>
    /// The player leaves the rewards of a won battle. The cards can be passed over a few times,
    /// for badges where the chapter says so.
    /// </summary>
    private static ResponseHeader LeaveRewards(Player player, ClearStageIngame request)
    {
        var run = player.NeedRun(Define.UserState.IsBattle);
        Refusal.Unless(player.Battle?.Phase == Battles.BattlePhase.Won, ResultCode.InvalidUserState);

        if (!run.ReceiveRewBadge) run.IngameBadge += run.RewBadge;
        // Passing over costs only where cards were offered and none was taken; with an empty list
        // there is no skip to pay for.
        if (run.RewCardList.Count > 0 && !run.ReceiveRewCard)
        {
            Refusal.Unless(run.CardRewardSkipCount > 0, ResultCode.InvalidIngameInfo);
            run.CardRewardSkipCount--;
            run.PayBadges(run.GetBadgePrice(ChapterOptionInfoType.CardRewardSkipPrice));
        }

        player.FinishStage();
        return new LocalResponse.ClearStageComplete { State = player.Info.State };
    }

    private static ResponseHeader LeaveStage(Player player, ClearStageOutgame request)
    {
        var run = player.NeedRun();
        // TryUse takes the paid skip away as soon as it is called, so it stands second: once a
        // button was chosen (not -1), it is not reached and the skip stays unspent. Stages of
        // other types cannot be left this way.
        bool mayLeave = run.CurrentStage().Type switch
        {
            StageType.Shelter or StageType.Cook => true,
            // A story that was not heard to its end uses up a paid skip.
            StageType.Event => run.selectEventButtonIndex != -1 || RunAds.TryUse(run, AdRewardType.InGame_EventSkip),
            _ => false,
        };
        Refusal.Unless(mayLeave, ResultCode.InvalidStageType);

        MissionRules.Count(player, StatisticType.StageClear);
        player.FinishStage();

        // Read after FinishStage, so the cleared stages and the next id are those it has left.
        var map = run.ChapterInfo!;
        return new LocalResponse.ClearStageOutgame
        {
            ClearStageIdList = map.ClearList,
            nextStageID = map.CurrentStageID,
            StageClearSecs = run.StageClearSecs,
            finishEvent = [.. run.finishEvent!],
            StartPointAdBadge = run.StartPointAdBadge,
            VendingMachineFreeCookCount = run.VendingMachineFreeCookCount,
            RestAreaRecoveryHpCount = run.RestAreaRecoveryHpCount,
            EventSkipCount = run.EventSkipCount,
            RestartCount = run.RestartCount,
        };
    }

    private static ResponseHeader GiveUp(Player player, GameOver request)
    {
        // The run may have ended by itself while the player was being asked: that changes nothing, and is no fault.
        if (player.Run == null) return new CommonResponse();
        // No blow marks a run given up: Lose then sets GiveUp to true, finds no monster to name
        // and writes no last blow.
        return RunEnd.Lose(player, blow: null);
    }
}

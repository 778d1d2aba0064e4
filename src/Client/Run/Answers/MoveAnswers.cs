/*
 * Takes the server's answers about lobby, map and battle, writes them into the run record that the
 * screens read, and then opens or refreshes the screen. A start leads to a request for
 * move-chapter, whose answer fills the record through Copy and shows the map through ShowMap.
 * RequestIngameInfo instead takes up a run at the place the player's state names. Answers that are
 * not good change nothing here, and the record is written before the screen that shows it.
 */
using System.Collections;
using static Vantor.ProtocolEnum;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client;

// Between lobby, map and battle the server leads and these follow,
// so that a run goes on where it was however the program ended.
public static partial class ReceivePacketHandler
{
    /// <summary>
    /// Looked up afresh at each use and none while no battle HUD exists, so callers use ?. and the
    /// record is still kept up to date.
    /// </summary>
    private static Hud_Battle? RunHud => UIManager.Instance.FindHud<Hud_Battle>();

    /// <summary>
    /// Both starts use just the result. The run itself arrives with the answer to move-chapter, so
    /// a new run reaches the map the same way as a resumed one.
    /// </summary>
    public static void SingleplayStart(Answer.SingleplayStart answer, ResultCode result) => GoToMap(result);
    public static void EventModeStart(Answer.EventModeStart answer, ResultCode result) => GoToMap(result);

    private static void GoToMap(ResultCode started)
    {
        if (IsGood(started)) NetworkManager.Instance.Request("outgame/move-chapter", new MoveChapter());
    }

    /// <summary>The run as it stands, and its map.</summary>
    public static async Task MoveChapter(Answer.MoveChapter answer, ResultCode result)
    {
        if (!IsGood(result)) return;
        var data = Data;
        // Asked for while the list is empty, and not waited for: the map opens meanwhile.
        if (data.AdList.Count == 0) NetworkManager.Instance.Request("ad/callback", new GetAdList());
        data.UserInfo!.State = answer.State;
        data.isFirstConnect = false;

        var run = data.InGameInfo ??= new();
        // Must be worked out before Copy replaces the old chapter. Four cleared stages before and
        // five now mean a win; an equal count, a jump of two or a first load do not.
        bool isClear = run.ChapterInfo is { } before && before.ClearList.Count + 1 == answer.ChapterInfo.ClearList.Count;
        Copy(answer, run);
        await ShowMap(isClear);
    }

    /// <summary>
    /// Writes into the existing record, field by field. What is not named here, such as
    /// ShopCardList or RewBadge, keeps its old value, so a new field of the answer needs its own
    /// line.
    /// </summary>
    private static void Copy(Answer.MoveChapter from, InGameInfo run)
    {
        // the run and its map
        run.UserId = Player.UserId;
        run.GameId = from.gameId;
        run.GameType = from.gameType;
        run.MultiplaySlotIndex = from.MultiplaySlotIndex;
        run.ChapterInfo = from.ChapterInfo;
        run.ChapterOptionInfo = from.ChapterOptionInfo;
        run.StageSettingOption = from.StageSettingOptions;
        run.ChapterStartTime = from.ChapterStartTime;
        run.PlayTime = from.PlayTime;
        run.StageClearSecs = from.StageClearSecs;

        // the hero, and what he has
        run.Character = from.Character;
        run.CurHP = from.CurHP;
        run.MaxHP = from.MaxHP;
        run.IngameBadge = from.IngameBadge;
        run.LastDeckIndex = from.LastDeckIndex;
        run.UserDeckList = from.UserDeckList;
        run.UserInstanceBuffList = from.UserInstanceBuffList;
        // A new list, filled from the answer, as with finishEvent below.
        run.EquipmentCardGet = [.. from.EquipmentCardGet];
        run.SeasonExp = from.SeasonExp;

        // the start, and the stage at which he stands
        run.GetSPBuff = from.GetSPBuff;
        run.GetSPEquipmentCard = from.GetSPEquipmentCard;
        run.FinishSP = from.FinishSP;
        run.selectEventButtonIndex = from.selectEventButtonIndex;
        run.finishEvent = [.. from.finishEvent];
        run.UseRestingPlace = from.UseRestingPlace;
        run.isGetCookTruck = from.isGetCookTruck;
        run.FoodGachaCount = from.FoodGachaCount;
        run.FoodGachaId = from.FoodGachaId;
        run.FoodRetryCount = from.FoodRetryCount;

        // what is offered on the way, and how often still
        run.ShowAd = from.ShowAd;
        run.PaidOffer = from.PaidOffer;
        run.RestartCount = from.RestartCount;
        run.EventSkipCount = from.EventSkipCount;
        run.CardRewardSkipCount = from.CardRewardSkipCount;
        run.RandomBlockChangeCount = from.RandomBlockChangeCount;
        run.StartPointAdBadge = from.StartPointAdBadge;
        run.VendingMachineFreeCookCount = from.VendingMachineFreeCookCount;
        run.RestAreaRecoveryHpCount = from.RestAreaRecoveryHpCount;
        run.RestAreaRemoveCookCount = from.RestAreaRemoveCookCount;
    }

    /// <param name="isClear">a stage was won since the map was last seen</param>
    private static async Task ShowMap(bool isClear)
    {
        var ui = UIManager.Instance;
        // The callers must have written the run before this. The pattern covers both a missing run
        // and one without a game type.
        if (Player.State != Define.UserState.IsChapter || RunOrNone?.GameType is null or Define.GameType.None)
        {
            Log.Error("Wrong State");
            return;
        }

        // An open map is set up again in place, and popups over it are left alone.
        if (ui.Find<Chapter_Root>() is { } open)
        {
            open.Setup(isClear);
            return;
        }

        // A race begins by itself: what is still open in the hall would lie over it while its clock runs.
        ui.ClearPopup();
        var map = await ui.PushAsync<Chapter_Root>();
        ui.Find<MultiModeWaitingRoom>()?.Close();   // a race begins from there; before the map came, the arena would be seen
        map?.Setup(isClear);
    }

    public static async Task RequestIngameInfo(Answer.RequestIngameInfo answer, ResultCode result)
    {
        Log.Info("Vantor.LocalResponse.RequestIngameInfo:" + result);
        if (!IsGood(result)) return;
        Data.InGameInfo = answer.ingameInfo;
        // The state is not taken from this answer, so it must be known already. Lobby and map need
        // another answer from the server; a battle loads at once from the record just stored.
        // Other states do nothing.
        switch (Player.State)
        {
            case Define.UserState.IsLobby: NetworkManager.Instance.Request("outgame/move-lobby", new MoveLobby()); break;
            case Define.UserState.IsChapter: NetworkManager.Instance.Request("outgame/move-chapter", new MoveChapter()); break;
            case Define.UserState.IsBattle: await UISceneLoader.MoveToBattle(); break;
        }
    }

    public static async Task BattleStart(Answer.BattleStart answer, ResultCode result)
    {
        Log.Info("Vantor.LocalResponse.BattleStart:" + result);
        if (!IsGood(result)) return;
        // Set before the move, so that the battle opens with the new state.
        Player.State = answer.State;
        await UISceneLoader.MoveToBattle();
    }

    /// <summary>The same battle from its beginning.</summary>
    public static async Task RetryBattle(Answer.RetryBattle answer, ResultCode result)
    {
        Log.Info("Vantor.LocalResponse.RetryBattle:" + result);
        if (!IsGood(result)) return;
        util.UpdateReward(answer.ItemResult);
        // The count comes from the server and is not reckoned here.
        TheRun.RestartCount = answer.RestartCount;
        UIManager.Instance.FindPopup<CommonOptionPopup>()?.Close();
        await UISceneLoader.MoveToBattle();
    }

    /// <summary>Leaves a run that is over.</summary>
    /// <param name="arrived">once, when the lobby has opened</param>
    public static async Task MoveLobby(Action? arrived = null)
    {
        // The map closes before its run is dropped, so it isn't left showing a run that is gone.
        UIManager.Instance.Find<Chapter_Root>()?.Close();
        Data.InGameInfo = null;
        MultiPlayManager.Instance.ResetMultiMode();
        await UISceneLoader.MoveToLobby();
        if (arrived != null) NetworkManager.Instance.Run(AwaitLobby());

        // Looks for the lobby each time it is resumed and calls back once it is found. It has no
        // time limit, and isn't started when nobody wants the call.
        IEnumerator AwaitLobby()
        {
            while (UIManager.Instance.Find<Lobby_Root>() == null) yield return null;
            arrived();
        }
    }

    // ---- on the map ----

    public static void StartPointBuff(Answer.StartPointBuff answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // Both flags are stored even when no buff was taken, since the start can be finished
        // without one. Only a buff that was taken goes on to the list and the HUD.
        run.GetSPBuff = answer.GetSPBuff;
        run.FinishSP = answer.FinishSP;
        if (!answer.GetSPBuff) return;

        run.UserInstanceBuffList.Add(answer.UserInstanceBuffInfo);
        RunHud?.RefreshInstanceBuff(isRemoveEffect: false);
        var snack = answer.UserInstanceBuffInfo.GetSnackData();
        // Shown only for a buff that has snack data, and only if the start popup is still open.
        if (snack != null) UIManager.Instance.FindPopup<ChapterStageStart>()?.ShowSnack(snack);
    }

    public static void StageReroll(Answer.StageReroll answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { ChapterInfo: { } map } run) return;
        run.RandomBlockChangeCount = answer.RandomBlockChangeCount;
        // The stage is replaced where it stands, found by its Id, so the order of the list holds.
        // An Id that isn't there gives -1 and leaves the list as it was.
        int place = map.StageList.FindIndex(stage => stage.Id == answer.userStage.Id);
        if (place >= 0) map.StageList[place] = answer.userStage;
        run.SetIngameBadge(answer.RemainBadge);
        // Shows the number from the record, so SetIngameBadge has to come first.
        RunHud?.SetBadge(run.IngameBadge, isPlayAni: true);
        UIManager.Instance.Find<Chapter_Root>()?.selectedChapterInfo?.RerollUserStage(answer.userStage);
    }

    /// <summary>The developer console has drawn another stage.</summary>
    public static void ChangeStage(Answer.ChangeStage answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // Replaces the whole chapter rather than one stage, so the open map is set up anew, and
        // with false, as no stage was won.
        run.ChapterInfo = answer.ChapterInfo;
        UIManager.Instance.Find<Chapter_Root>()?.Setup(isClearState: false);
        UIManager.Instance.Find<SingleMode_Root>()?.Setup();
    }

    public static void RecoveryHP(Answer.RecoveryHP answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // Both values are the server's totals, not amounts to add. The heal effect is asked for
        // even if they did not change.
        run.CurHP = answer.CurrentHP;
        run.MaxHP = answer.MaxHP;
        RunHud?.SetHP(run.CurHP, run.MaxHP, isPlayAni: true);
        RunHud?.SetOnEffHeal();
    }
}

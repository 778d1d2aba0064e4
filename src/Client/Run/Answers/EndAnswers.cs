using static Vantor.ProtocolEnum;
using Answer = Vantor.LocalResponse;

namespace Vantor.Client;

// How a stage and a run end.
public static partial class ReceivePacketHandler
{
    /// <summary>A stage without a battle is done: the way goes on, on the same map.</summary>
    public static async Task ClearStageOutgame(Answer.ClearStageOutgame answer, ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { ChapterInfo: { } map } run) return;
        bool isClear = map.ClearList.Count + 1 == answer.ClearStageIdList.Count;
        map.ClearList = answer.ClearStageIdList;
        map.CurrentStageID = answer.nextStageID;
        run.StageClearSecs = answer.StageClearSecs;
        run.ShopCardList = answer.ShopList;
        run.RewCardList = [];
        run.RewBadge = 0;
        run.RewInstanceBuffId = null;
        run.ReceiveRewCard = run.ReceiveRewBadge = run.ReceiveRewInstanceBuff = false;

        run.OpenStage();
        run.selectEventButtonIndex = answer.selectEventButtonIndex;
        run.finishEvent = [.. answer.finishEvent];
        run.StartPointAdBadge = answer.StartPointAdBadge;
        run.VendingMachineFreeCookCount = answer.VendingMachineFreeCookCount;
        run.RestAreaRecoveryHpCount = answer.RestAreaRecoveryHpCount;
        run.EventSkipCount = answer.EventSkipCount;
        run.RestartCount = answer.RestartCount;

        var ui = UIManager.Instance;
        ui.FindPopup<RewardListPopup>()?.Close();
        var rest = ui.Find<RestPopup>();
        rest?.RefreshUI();
        rest?.Close();
        ui.Find<EventPopup>()?.Close();
        ui.Find<CookPopup>()?.Close();
        await ShowMap(isClear);
    }

    /// <summary>The rewards of a battle are taken.</summary>
    public static async Task ClearStageComplete(Answer.ClearStageComplete answer, ResultCode result)
    {
        if (!IsGood(result)) return;
        Player.State = answer.State;
        await UISceneLoader.MoveToChapter();
    }

    /// <summary>The run is won. A battle shows its last events first.</summary>
    public static async Task ClearChapter(Answer.ClearChapter answer, ResultCode result)
    {
        if (!IsGood(result)) return;
        Player.State = answer.UserState;
        EndRace(Define.ChapterClearType.CHAPTER_CLEAR, answer.MultiplayGrade, answer.MultiplayPoint, answer.MultiplayEndSec);

        if (answer.Cheat) UIManager.Instance.Find<SingleMode_Root>()?.Setup();
        else if (Battle2._Instance is { } battle) battle.Receive(answer);
        else
        {
            UIManager.Instance.Find<Ingame_Root>()?.SetActiveObj(false);
            (await RunResultPopup.Open<DungeonClearPopup>())?.Setup(answer);
        }
        AddToHistory(answer.GameHistory);
    }

    /// <summary>The run is lost or given up. A fallen hero falls before the eyes of the player first.</summary>
    public static async Task GameOver(Answer.GameOver answer, ResultCode result)
    {
        if (!IsGood(result)) return;
        Player.State = Define.UserState.IsLobby;
        EndRace(Define.ChapterClearType.GAME_OVER, answer.MultiplayGrade, answer.MultiplayPoint, answer.MultiplayEndSec);

        if (Battle2._Instance is not { } battle) (await RunResultPopup.Open<GameOverPopup>())?.Setup(answer);
        else if (answer.GiveUp) await battle.GameOver(answer);
        else battle.Receive(answer);
        AddToHistory(answer.GameHistory);
    }

    /// <summary>Stops the clock over the run, and ends the race to which the run belongs.</summary>
    private static void EndRace(Define.ChapterClearType outcome, int grade, int point, int seconds)
    {
        RunHud?.StopTimer(seconds);
        if (RunOrNone?.GameType == Define.GameType.Multi) MultiPlayManager.Instance.End(outcome, grade, point, seconds);
    }

    private static void AddToHistory(GameHistoryInfo? run)
    {
        if (run == null) return;
        Data.HistoryController.AddData(run);

        // The list of chapters celebrates what the first victory opened.
        bool isFirstVictory = run.ClearType == Define.ChapterClearType.CHAPTER_CLEAR && !Player.HasCleared(run.ChapterId);
        if (!isFirstVictory) return;
        if (Table.Get<TableChapterCommon>().GetData(run.ChapterId)?.ChapterState != ChapterType.Single) return;

        Cookie.SetInt(SingleMode_Root.RecentClearKey, run.ChapterId);
        Cookie.Save();
    }
}

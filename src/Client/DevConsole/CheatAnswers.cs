/*
 * Applies the server's answers to console requests to what the client holds. The handlers take a
 * decoded answer with its result code, and those that change state do so only if IsGood accepts
 * the code. New values are taken from the answer into the player's data, the run or the open
 * windows. Some handlers also look for a run or an open window first and drop the answer, or a
 * part of it, when there is none. The two asynchronous ones wait for a window or a scene to come
 * up.
 */
namespace Vantor.Client;

// What the console's requests come back with.
public static partial class ReceivePacketHandler
{
    public static void CheatAddItem(LocalResponse.CheatAddItem answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) TakeReward(answer.Reward);
    }

    /// <summary>
    /// Stamina travels as a reward like an item does, so TakeReward books it and no field is
    /// written here.
    /// </summary>
    public static void CheatSetStamina(LocalResponse.CheatSetStamina answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) TakeReward(answer.Reward);
    }

    public static void CheatAddAllGem(LocalResponse.CheatAddAllGem answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) TakeReward(answer.Reward);
    }

    public static void CheatAddAllScroll(LocalResponse.CheatAddAllScroll answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) TakeReward(answer.Reward);
    }

    /// <summary>
    /// The number is passed on as the new total, with nothing added to the old one. Without a
    /// battle bar neither the run nor the screen is touched.
    /// </summary>
    public static void CheatAddBadge(LocalResponse.CheatAddBadge answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result) || UIManager.Instance.FindHud<Hud_Battle>() is not { } bar) return;
        TheRun.SetIngameBadge(answer.totalValue);
        bar.SetBadge(answer.totalValue, isPlayAni: true);
    }

    public static void RemoveCheatCook(LocalResponse.RemoveCheatCook answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        var snacks = TheRun.UserInstanceBuffList;
        // FindIndex gives -1 when no snack has that id, and RemoveAt would throw on it. Just the
        // first match is removed.
        int gone = snacks.FindIndex(snack => snack.InstanceBuffId == answer.userInstanceBuff.InstanceBuffId);
        if (gone >= 0) snacks.RemoveAt(gone);
        // The bar is refreshed even if no snack was removed; where there is no bar, the call is
        // skipped.
        UIManager.Instance.FindHud<Hud_Battle>()?.RefreshInstanceBuff(isRemoveEffect: false, removed: null);
    }

    /// <summary>
    /// Besides taking the new list, this clears the tutorial on the screen, which CheatAllTutoReset
    /// leaves alone.
    /// </summary>
    public static void CheatClearTutorial(LocalResponse.CheatClearTutorial answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        Player.TutorialList = answer.TutorialList;
        UIManager.Instance.ClearTutorial();
    }

    public static void CheatAllTutoReset(LocalResponse.CheatAllTutoReset answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) Player.TutorialList = answer.TutorialList;
    }

    public static void CheatAddCharacter(LocalResponse.CheatAddCharacter answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) Player.CharacterList = answer.Characters;
    }

    /// <summary>
    /// The hero is replaced in its place, so the order of the list holds: with heroes A, B, C and
    /// an answer for B, i is 1 and only that entry changes. A hero that is not in the list is not
    /// added.
    /// </summary>
    public static void CheatCharacterLevelSet(LocalResponse.CheatCharacterLevelSet answer, ProtocolEnum.ResultCode result)
    {
        var heroes = Player.CharacterList;
        int i = heroes.FindIndex(hero => hero.Id == answer.character.Id);
        if (IsGood(result) && i >= 0) heroes[i] = answer.character;
    }

    public static void CheatBattlePassLevelSet(LocalResponse.CheatBattlePassLevelSet answer, ProtocolEnum.ResultCode result)
    {
        // Needs a battle pass to be loaded, since the ! checks nothing at run time.
        if (IsGood(result)) Player.BattlePass!.Level = answer.levelValue;
    }

    public static void CheatAddCardOutGame(LocalResponse.CheatAddCardOutGame answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result) || RunOrNone is not { } run) return;
        // The card joins the deck before ShowDeckCount runs, so a count taken from the deck
        // includes it.
        run.UserDeckList.Add(answer.AddCard);
        ShowDeckCount();
    }

    public static void CheatResetSingleChapter(LocalResponse.CheatResetSingleChapter answer, ProtocolEnum.ResultCode result)
    {
        var played = Player.ClearChapterList;
        int i = played.FindIndex(chapter => chapter.Id == answer.chapterClearInfo.Id);
        if (IsGood(result) && i >= 0) played[i] = answer.chapterClearInfo;
    }

    public static async Task CheatDirectBoss(LocalResponse.CheatDirectBoss answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        // The run is replaced before the windows are dealt with, and stays replaced even if the
        // state check below ends the method.
        Data.InGameInfo = answer.InGameInfo;

        var ui = UIManager.Instance;
        // Any of these may be absent, hence a separate check for each.
        ui.FindPopup<RewardListPopup>()?.Close();
        ui.Find<RestPopup>()?.Close();
        ui.Find<EventPopup>()?.Close();
        ui.Find<CookPopup>()?.Close();
        if (Player.State != Define.UserState.IsChapter)
        {
            Log.Error("Wrong State");
            return;
        }

        // A map that is already open is used again; a new one is pushed only if none is found.
        var map = ui.Find<Chapter_Root>() ?? await ui.PushAsync<Chapter_Root>();
        map?.Setup(isClearState: false);
    }

    // Nothing on the client depends on these.
    public static void CheatMissionClear(LocalResponse.CheatMissionClear answer, ProtocolEnum.ResultCode result) { }
    public static void CheatMultiClear(LocalResponse.CheatMultiClear answer, ProtocolEnum.ResultCode result) { }
    public static void CheatMultiGrade(LocalResponse.CheatMultiGrade answer, ProtocolEnum.ResultCode result) { }

    public static void TestA(LocalResponse.TestA answer, ProtocolEnum.ResultCode result) =>
        Log.Info("ReceivePacketHandler TestA :" + result);

    public static void TestB(LocalResponse.TestB answer, ProtocolEnum.ResultCode result) =>
        Log.Info("ReceivePacketHandler TestB :" + result);

    // These answer no request: the server of a test sends them when it likes.

    public static void SetUserInfoForTest(LocalResponse.SetUserInfoForTest answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        Data.UserInfo = answer.UserInfo;
        Data.InGameInfo = answer.inGameInfo;
    }

    /// <summary>
    /// Changes two values of the map in place and keeps the rest of the run. Unlike CheatDirectBoss
    /// it opens no map, and only sets up one that is there.
    /// </summary>
    public static void ClearStageCheat(LocalResponse.ClearStageCheat answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result) || RunOrNone?.ChapterInfo is not { } map) return;
        map.ClearList = answer.clearList;
        map.CurrentStageID = answer.currentStageID;
        UIManager.Instance.Find<Chapter_Root>()?.Setup(isClearState: false);
    }

    public static async Task BattleStart_Test(LocalResponse.BattleStart_Test answer, ProtocolEnum.ResultCode result)
    {
        // Logged before the check, so that a refused start leaves a trace too.
        Log.Info($"{answer.Id}:{result}");
        if (!IsGood(result)) return;
        // Set before the move, so that code run while the battle loads already finds the new
        // state.
        Player.State = answer.State;
        await UISceneLoader.MoveToBattle();
    }

    public static void CheatRankingAddLP(LocalResponse.CheatRankingAddLP answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) MultiPlayManager.Instance.TakeRecord(answer.UserSeasonInfo);
    }

    public static void CheatRankingMissionClear(LocalResponse.CheatRankingMissionClear answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) MultiPlayManager.Instance.TakeMissions(answer.Missions);
    }
}

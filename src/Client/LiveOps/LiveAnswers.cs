/*
 * Applies the server's answers to the player's shared data and to the windows that show it. A
 * handler that changes data tests the result with IsGood first, so a failed answer leaves that
 * data alone. Data is written before popups and the HUD are told to redraw. Those are looked up at
 * that moment and skipped when absent, so an answer that comes after its window was closed still
 * counts. Handlers that bring items pass them to TakeReward or util.UpdateReward; the reward
 * window is a separate step, taken only where nobody else shows the gift.
 */
namespace Vantor.Client;

// Missions, mail, attendance, the battle pass and events.
public static partial class ReceivePacketHandler
{
    public static void Missions(LocalResponse.Missions answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) util.UpdateMissionList(answer.Data);
    }

    /// <summary>What a new day brings comes in other answers beside this one.</summary>
    public static void CheckDaily(LocalResponse.CheckDaily answer, ProtocolEnum.ResultCode result) { }

    /// <summary>Only a notice: the changed missions come in an answer of their own.</summary>
    public static void NtfMission(LocalResponse.NtfMission answer, ProtocolEnum.ResultCode result) { }

    public static void UserMailList(LocalResponse.UserMailList answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;

        // Must be read before the list is updated: it is the mark by which letters of this answer
        // are told from known ones.
        var lastKnown = Data.GetLastMailSeq();
        util.UpdateMailList(answer.MailList);
        // Takes the last match in the order of the list, so several new letters give one notice.
        // With 40 as the last known and letters 39, 41, 42 in the answer, only 42 is told.
        var newest = answer.MailList.FindLast(mail => mail.Seq > lastKnown);
        // State 0 is a letter not read yet. The pattern also fails on null, so an answer without
        // new letters stays silent.
        if (newest is { State: 0 }) Push.Tell(StringHelper.GetString("우편함_타이틀"), Letter.Of(newest).Title);

        // The popup gets the stored list, not the answer's own, so it shows what the update above
        // has made of it.
        UIManager.Instance.FindPopup<MailPopup>()?.Setup(Data.MailList);
        Hud?.UpdateAlert();
    }

    public static void NoticeMail(LocalResponse.NoticeMail answer, ProtocolEnum.ResultCode result)
    {
        // Nothing in the notice itself is read; it only sets off a request for the mail.
        if (IsGood(result)) NetworkRequestHelper.RequestMail();
    }

    /// <summary>Gems for a first picture that was shared from a place.</summary>
    public static void ShareReward(LocalResponse.ShareReward answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        // Noted by its id, next to the gift, so that the player's data tells this share was paid.
        Player.UserShareRewardChecks.Add(new() { Id = answer.RewardId });
        TakeReward(answer.ItemResult);
        UIManager.Instance.SetCommonReward(answer.ItemResult);
    }

    public static void GetAttendance(LocalResponse.GetAttendance answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) Data.SetAttendance(answer.Attendance);
    }

    public static void GetGameHistory(LocalResponse.GetGameHistory answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) Data.HistoryController.SetDataList(answer.GameHistoryList);
    }

    public static void BattlePassRefresh(LocalResponse.BattlePassRefresh answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        // The pass is replaced as a whole; nothing of the old object is carried over.
        Player.BattlePass = answer.BattlePass;
        Hud?.UpdateCurrency();
    }

    public static void BattlePassReward(LocalResponse.BattlePassReward answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) TakePassReward(answer.ItemResult, answer.BattlePass);
    }

    public static void BattlePassRewardAll(LocalResponse.BattlePassRewardAll answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) TakePassReward(answer.ItemResult, answer.BattlePass);
    }

    /// <summary>
    /// Shared by taking one reward and taking all. The new pass and the items are in place before
    /// the popup refreshes and the reward window opens.
    /// </summary>
    private static void TakePassReward(ItemResult reward, UserBattlePass pass)
    {
        ApplyPass(reward, pass);
        UIManager.Instance.FindPopup<BattlePassPopup>()?.RewardRefresh();
        UIManager.Instance.SetCommonReward(reward);
    }

    public static void BattlePassSkip(LocalResponse.BattlePassSkip answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        ApplyPass(answer.ItemResult, answer.BattlePass);
        // A bought skip goes to the popup with the level reached, and the common reward window is
        // not opened here.
        UIManager.Instance.FindPopup<BattlePassPopup>()?.BuySkip(answer.BattlePass.Level);
    }

    private static void ApplyPass(ItemResult result, UserBattlePass pass)
    {
        Player.BattlePass = pass;
        TakeReward(result);
    }

    public static void GetGameEvent(LocalResponse.GetGameEvent answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        // The whole list is exchanged before the event is raised, so listeners that read it find
        // the new one.
        Data.GameEventInfos = answer.GameEventInfos;
        Data.OnChnageGameEventInfos?.Invoke();
    }

    // What was won is shown by the page that asked for it.
    public static void RewardRoulette(LocalResponse.RewardRoulette answer, ProtocolEnum.ResultCode result)
    {
        if (IsGood(result)) util.UpdateReward(answer.ItemResult);
    }

    public static void RewardPurchaseGameEvent(LocalResponse.RewardPurchaseGameEvent answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        // The count is the server's total and overwrites the old value, it is not added. Without a
        // record for the event this step is skipped, but the items are still taken.
        if (LiveEvents.GetRecord(answer.GameEventId) is { } bought) bought.Value1 = answer.ClearCount;
        TakeReward(answer.ItemResult);
    }

    public static void UsingBoardDice(LocalResponse.UsingBoardDice answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        Log.Info($"보드이벤트 결과 Pos {answer.Position}, Clear {answer.ClearCount}");
        TakeReward(answer.ItemResult);
        UIManager.Instance.SetCommonReward(answer.ItemResult);
    }

    public static void EmailSubscribe(LocalResponse.EmailSubscribe answer, ProtocolEnum.ResultCode result)
    {
        // Stands before the general check, so a duplicate address is told whatever IsGood makes of
        // this code.
        if (result == ProtocolEnum.ResultCode.MailAlreadyExists) MessageBoxConfirm.Notify("아웃게임_이메일인증실패_중복");
        if (!IsGood(result)) return;
        // Only the one event's record changes here, yet the same event is raised as for a whole
        // new list.
        Data.UpdateGameEventInfo(answer.UserGameEventInfo);
        Data.OnChnageGameEventInfos?.Invoke();
    }

    /// <summary>The player has answered the letter.</summary>
    public static void EmailConfirmed(LocalResponse.EmailConfirmed answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        Data.UpdateGameEventInfo(answer.UserGameEventInfo);
        Data.OnChnageGameEventInfos?.Invoke();
        MessageBoxConfirm.Notify("OK팝업_메일인증완료");
    }

    public static void MissionComplete(LocalResponse.MissionComplete answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        // Missions and items go in first, because the alerts below are worked out anew. No reward
        // window opens here: those who wait for MissionUtil.Complete get the same answer and show
        // the gift in their own way.
        Data.AddMissions(answer.Data);
        TakeReward(answer.Rewards);
        Hud?.UpdateAlert();
        UIManager.Instance.Find<Lobby_Root>()?.UpdateAlerts();
    }

    public static void MailReward(LocalResponse.MailReward answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        // The letters are updated before the popup is filled, so that it draws them as taken.
        util.UpdateMailList(answer.MailList);
        TakeReward(answer.Reward);
        UIManager.Instance.FindPopup<MailPopup>()?.Setup(Data.MailList);
        UIManager.Instance.SetCommonReward(answer.Reward);
        NetworkManager.Instance.Request("shop/shopinfo", new ShopInfoList());
    }

    /// <summary>The sheet shows the day as taken once the player has seen the gift.</summary>
    public static void RewardAttendance(LocalResponse.RewardAttendance answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        TakeReward(answer.ItemResult);
        // Remembers the sheet as it is now. The items count at once, but the sheet changes only in
        // the callback. If GetAttendance has put in another sheet by then, the comparison fails
        // and this older answer's sheet is dropped.
        var shown = Data.Attendance;
        UIManager.Instance.SetCommonReward(answer.ItemResult, () =>
        {
            // Meanwhile a new day may have brought its own.
            if (Data.Attendance == shown) Data.SetAttendance(answer.Attendance);
        });
    }
}

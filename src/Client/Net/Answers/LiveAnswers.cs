/*
 * Puts answers about the player's running affairs into ClientGlobalData or hands them to util. A
 * handler that does anything asks IsGood first, so a refused answer leaves the known state as it
 * was. New state is stored before the HUD or the listeners are told, since they are to show the
 * new values.
 */
namespace Vantor.Client;

// Missions, mail, attendance, the battle pass and events.
public static partial class ReceivePacketHandler
{
    public static void Missions(LocalResponse.Missions answer, ProtocolEnum.ResultCode result) { if (IsGood(result)) util.UpdateMissionList(answer.Data); }
    public static void NtfMission(LocalResponse.NtfMission answer, ProtocolEnum.ResultCode result) { }

    public static void UserMailList(LocalResponse.UserMailList answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        util.UpdateMailList(answer.MailList);
        Hud?.UpdateAlert();
    }

    /// <summary>
    /// The notice's own content is not read; it only prompts a request for mail.
    /// </summary>
    public static void NoticeMail(LocalResponse.NoticeMail answer, ProtocolEnum.ResultCode result) { if (IsGood(result)) NetworkRequestHelper.RequestMail(); }

    public static void GetAttendance(LocalResponse.GetAttendance answer, ProtocolEnum.ResultCode result) { if (IsGood(result)) ClientGlobalData.Instance.SetAttendance(answer.Attendance); }
    public static void GetGameHistory(LocalResponse.GetGameHistory answer, ProtocolEnum.ResultCode result) { if (IsGood(result)) ClientGlobalData.Instance.HistoryController.SetDataList(answer.GameHistoryList); }

    public static void BattlePassRefresh(LocalResponse.BattlePassRefresh answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        // UserInfo must be there already: GameStart sets it before it sends this request.
        ClientGlobalData.Instance.UserInfo!.BattlePass = answer.BattlePass;
        Hud?.UpdateCurrency();
    }

    public static void GetGameEvent(LocalResponse.GetGameEvent answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;
        ClientGlobalData.Instance.GameEventInfos = answer.GameEventInfos;
        ClientGlobalData.Instance.OnChnageGameEventInfos?.Invoke();
    }
}

/*
 * Applies the server's answers about sign-in, time, nickname and tutorials to the client. Most
 * handlers check the result with IsGood first, then update the player's data and whatever popup is
 * open. The first four are empty because the sender deals with the answer itself.
 */
namespace Vantor.Client;

// The account and the time that the player is signed in.
public static partial class ReceivePacketHandler
{
    // Whoever sent one of these requests awaits the answer and acts on it.
    public static void Authenticate(LocalResponse.Authenticate answer, ProtocolEnum.ResultCode result) { }
    public static void LinkProvider(LocalResponse.LinkProvider answer, ProtocolEnum.ResultCode result) { }
    public static void Withdrawal(LocalResponse.Withdrawal answer, ProtocolEnum.ResultCode result) { }
    public static void CancelWithdrawal(LocalResponse.CancelWithdrawal answer, ProtocolEnum.ResultCode result) { }

    public static async Task AuthRefresh(LocalResponse.AuthRefresh answer, ProtocolEnum.ResultCode result)
    {
        // Success changes nothing on screen. A failure shows a message if the dialog can be
        // opened, and goes back to the intro either way.
        if (IsGood(result))
        {
            Log.Info("AuthRefresh Success!!");
            return;
        }

        if (UIManager.Instance.PushOverlay<MessageBoxConfirm>() is { } dialog)
        {
            await dialog.ShowAsync(MessageBoxType.Ok, "재인증 실패!.");
        }
        await UISceneLoader.MoveToIntro();
    }

    /// <summary>The server does not know this device yet, or no more.</summary>
    public static void LoginStatus(LocalResponse.LoginStatus answer, ProtocolEnum.ResultCode result)
    {
        // Only a good answer whose Status is false goes on to send the device's details.
        if (!IsGood(result) || answer.Status) return;

        var device = Auth.StartRequest();
        NetworkManager.Instance.RequestInstance("outgame/login-status", new LoginStatus
        {
            LoginData = new()
            {
                MCC = device.MCC,
                Store = device.Store,
                OS = device.OS,
                UDID = device.UDID,
                LangType = device.LangType,
            },
        });
    }

    // A failing heart-beat counts too: the server is there.
    public static void HeartBeat(LocalResponse.HeartBeat answer, ProtocolEnum.ResultCode result)
    {
        // The server's time, if the answer has one, sets the clock before Now is read for the
        // record below.
        if (answer.serverTime is { } time) TimeManager.SetUTCStandard(TimeManager.ToUTCTime(time));
        Data.LastHeartBeatTime = Now;
    }

    public static void NicknameValidation(LocalResponse.NicknameValidation answer, ProtocolEnum.ResultCode result)
    {
        // Tested before IsGood so that this result gets its own notice. A good one marks the name
        // as checked in the open popup.
        if (result == ProtocolEnum.ResultCode.InvalidNickname) MessageBoxConfirm.Notify("토스트_닉네임_중복");
        else if (IsGood(result)) UIManager.Instance.FindPopup<NickNameSettingPopup>()?.SetCheck(true);
    }

    public static void NicknameUpdate(LocalResponse.NicknameUpdate answer, ProtocolEnum.ResultCode result)
    {
        if (!IsGood(result)) return;

        // The player's data changes first, then the popups that are open; one that is closed is
        // simply passed over.
        Player.NickName = answer.Nickname;
        Player.NicknameChangeCount = answer.NicknameChangeCount;
        TakeReward(answer.ItemResult);

        UIManager.Instance.FindPopup<LobbyPlayerInfoPopup>()?.SetNickname(answer.Nickname);
        UIManager.Instance.FindPopup<NickNameSettingPopup>()?.Close();
        UIManager.Instance.PushOverlay<MessageBoxToast>()?.Setup("팝업문구_닉네임변경완료", isPositive: true);
    }

    public static void TutorialClear(LocalResponse.TutorialClear answer, ProtocolEnum.ResultCode result)
    {
        // A failed clear is neither tracked nor recorded, and leaves the tutorial open.
        if (!IsGood(result)) return;
        AppTracker.SendEvent(APP_EVENT.Tutorial, answer.TutorialId);
        Player.TutorialList.Add(new() { Id = answer.TutorialId });
        UIManager.Instance.FindTutorial<Tutorial_01>()?.Close();
    }
}

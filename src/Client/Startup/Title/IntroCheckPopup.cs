using System.Collections;

namespace Vantor.Client;

/// <summary>Closed for maintenance, with the time that is left.</summary>
[UIResourceKey("Intro_Check_Popup")]
public sealed class IntroCheckPopup : UIBasePopup
{
    private Label _textMessage = null!, _textTime = null!, _textTitle = null!, _textConfirmBtn = null!;
    [NotCloned] private SceneIntro? _parent;

    /// <param name="parent">the start that waits for the end; none when the game was already running</param>
    public void Setup(SceneIntro? parent)
    {
        _parent = parent;
        var messages = ServerDefine.MaintenanceInfo!.messages;
        int wanted = StringHelper.Language == Define.LangType.KR ? 0 : 1;
        _textMessage.Text = (messages.ElementAtOrDefault(wanted) ?? messages.FirstOrDefault())?.content ?? "";
        _textTitle.Text = Languages.Say("점검중!", "Under maintenance!");
        _textConfirmBtn.Text = Languages.Say("확인", "Confirm");
        Stop(nameof(Countdown));
        Run(Countdown());
    }

    public override bool OnPreBack() => false;

    private IEnumerator Countdown()
    {
        while (SecondsLeft() is > 0 and var left)
        {
            _textTime.Text = Languages.Say("남은 시간 : ", "Remaining time : ") + StringHelper.TimeToStrHMS(left);
            yield return Wait.Seconds(1);
        }

        if (_parent == null)
        {
            UIManager.Instance.PushOverlay<MessageBoxConfirm>()
                ?.Setup(MessageBoxType.Ok, "OK팝업_점검시간앱종료", util.ApplicationQuit);
            yield break;
        }
        _parent.Run(_parent.Co_CheckVersion());
        Close();
    }

    /// <summary>The end may be put off while the player waits for it, and the whole to another day.</summary>
    private static long SecondsLeft() => ServerDefine.IsClosed
        ? TimeManager.ToUTCTime(ServerDefine.MaintenanceInfo!.endTime) - TimeManager.GetCurrntUTCTime()
        : 0;

    public void OnClickOK()
    {
        if (_parent == null || !ServerDefine.MaintenanceInfo!.isBypass)
        {
            util.ApplicationQuit();
            return;
        }
        _parent.LoadAssets();
        Close();
    }
}

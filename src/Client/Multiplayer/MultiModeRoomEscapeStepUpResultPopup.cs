using System.Collections;

namespace Vantor.Client;

/// <summary>After a race: the stars of the rift, and how they have changed.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_RoomEscapeStepUpResult_Popup")]
public sealed class MultiModeRoomEscapeStepUpResultPopup : UIBasePopup
{
    private const double Step = .25;

    private SceneObject[] _stars = [];
    private SceneObject _success = null!, _fail = null!, _goOkBtn = null!;
    private Label _textGrade = null!;
    private ClipPlayer _animation = null!;
    [NotCloned] private Action? _onClick;

    public IEnumerator Setup(Action onClick, bool isWin)
    {
        var race = MultiPlayManager.Instance;
        var (grade, point, toGrade, toPoint) = (Math.Max(1, race.beforeGrade), race.beforePoint, race.MultiplayRiftGrade, race.MultiplayRiftPoint);
        (race.beforeGrade, race.beforePoint, _onClick) = (toGrade, toPoint, onClick);
        bool isLoss = (toGrade, toPoint).CompareTo((grade, point)) < 0;
        _success.SetActive(isWin && !isLoss);
        _fail.SetActive(!isWin || isLoss);
        _goOkBtn.SetActive(false);
        Show(grade, point);
        yield return Wait.Seconds(.8);
        while ((grade, point) != (toGrade, toPoint))
        {
            point += isLoss ? -1 : 1;
            if (grade != toGrade && (point < 0 || point >= Points(grade)))
            {
                grade += isLoss ? -1 : 1;
                point = isLoss ? Points(grade) - 1 : 0;
                _animation.Play(isLoss ? "MultiMode_RoomEscape_StepUp_Result_Popup_down" : "MultiMode_RoomEscape_StepUp_Result_Popup_up");
            }
            SoundManager.Instance.PlayFx(isLoss ? "FX_Badge_Lose.wav" : "FX_Badge_Get.wav");
            Show(grade, point);
            if (point < 0 || point > Points(grade)) break;   // the tables have changed since
            yield return Wait.Seconds(Step);
        }
        Show(toGrade, toPoint);
        _goOkBtn.SetActive(true);
    }

    private static int Points(int grade) => Table.Get<TableCommonRiftInfo>().Get(grade)?.NextPoint ?? 0;

    private void Show(int grade, int point)
    {
        _textGrade.Text = StringHelper.GetStringFormat("공용스트링_대균열_인자", grade);
        foreach (var (i, star) in _stars.Index())
        {
            star.SetActive(i < Points(grade));
            star.Find("StarB")!.SetActive(i < point);
        }
    }

    public void OnClickBtn()
    {
        var leave = _onClick;
        Close();
        leave?.Invoke();
    }

    public override bool OnPreBack() { if (_goOkBtn.ActiveSelf) OnClickBtn(); return false; }
}

/// <summary>The time of a race is up.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_Timeover")]
public sealed class MultiModeTimeOverEffectPopup : UIBasePopup
{
    public IEnumerator Play() => util.WaitAnimation(UIAnimation, "MultiMode_Timeover", null);
    public override bool OnPreBack() => false;
}

/*
 * Asks the player to confirm before a snack is gained, removed, improved or exchanged. Each popup
 * is filled by its Setup, which draws the snack through SnackInfo and keeps the caller's callback;
 * OnClickOk later runs that callback. The popups send no request themselves, so what the
 * confirmation does is up to the caller. Setup has to come before the first tap, since a null
 * callback makes OK do nothing but, in two of them, close.
 */
namespace Vantor.Client;

// The question before a snack of the run comes, goes or changes.

/// <summary>To take a snack, or to give one away. The answer closes it.</summary>
[UIResourceKey("Prefab/Chapter/Snack_Acquisition_Remove_Popup")]
public sealed class SnackAcquisitionRemovePopup : UIBasePopup
{
    private SnackInfo _snackInfo = null!;
    private Label _titleText = null!, _buttonText = null!, _descText = null!;
    [NotCloned] private Action? _onClickOk;

    public void Setup(SnackPopupType popupType, UserInstanceBuffInfo userInstanceBuff, Action? onClickOk)
    {
        // Without snack data there is nothing to ask about, so it closes before texts or callback
        // are set.
        if (userInstanceBuff.GetSnackData() is not { } row)
        {
            Close();
            return;
        }
        // Every type other than EventGainCook, RemoveCook included, gets the removal wording.
        bool isGain = popupType == SnackPopupType.EventGainCook;
        _titleText.Text = StringHelper.GetString(isGain ? "인게임팝업_이벤트_요리획득" : "인게임팝업_이벤트_요리제거");
        _buttonText.Text = StringHelper.GetString(isGain ? "인게임팝업_이벤트_획득버튼" : "인게임팝업_이벤트_제거버튼");
        _snackInfo.Show(row);
        _descText.Text = StringHelper.GetInstanceBuffDesc(row);
        _onClickOk = onClickOk;
    }

    /// <summary>
    /// Leaves the popup open after the callback, unlike OK in the other two.
    /// </summary>
    public void OnClickOk() => _onClickOk?.Invoke();
    public void OnClickBack() => Close();
}

/// <summary>To improve a snack: how it is, and how it would be.</summary>
[UIResourceKey("Prefab/Chapter/Snack_Reinforce_Popup")]
public sealed class SnackReinforcePopup : UIBasePopup
{
    private SnackInfo _before = null!, _after = null!;
    private Label _title = null!, _beforeText = null!, _afterText = null!;
    [NotCloned] private Action? _onClickOk;

    public void Setup(InstanceBuffData snackData, Action? onClick)
    {
        _onClickOk = onClick;
        _title.Text = StringHelper.GetString("인게임팝업_이벤트_요리강화");
        // A snack with no better version can't be compared, so it logs and closes with both sides
        // unfilled.
        if (snackData.GetBetter() is not { } better)
        {
            Log.Error("버프 리스트 필터 확인");
            Close();
            return;
        }
        _before.Show(snackData);
        _after.Show(better);
        _beforeText.Text = StringHelper.GetInstanceBuffDesc(snackData);
        _afterText.Text = StringHelper.GetInstanceBuffDesc(better);
    }

    public void OnClickOk()
    {
        _onClickOk?.Invoke();
        Close();
    }
}

/// <summary>To exchange a snack for one that is not known yet.</summary>
[UIResourceKey("Prefab/Chapter/Snack_Change_Popup")]
public sealed class SnackChangePopup : UIBasePopup
{
    private Label _textTitle = null!, _text = null!;
    private SnackInfo _snack = null!;
    [NotCloned] private Action? _onClickOk;

    public void Setup(InstanceBuffData snackData, Action? onClick)
    {
        _onClickOk = onClick;
        _textTitle.Text = StringHelper.GetString("인게임팝업_이벤트_요리변경");
        _snack.Show(snackData);
        _text.Text = StringHelper.GetInstanceBuffDesc(snackData);
    }

    public void OnClickOk()
    {
        // The callback runs while this popup is still open; if it throws, Close is skipped.
        _onClickOk?.Invoke();
        Close();
    }
}

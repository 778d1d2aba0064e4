using System.Collections;
using System.Globalization;

namespace Vantor.Client;

/// <summary>A snack that the player has got. At the food truck it can still be sent back for another one.</summary>
[UIResourceKey("Prefab/Chapter/Snack_AcquisitionResult_Popup")]
public sealed class SnackResultPopup : UIBasePopup
{
    private Label _titleText = null!, _descText = null!, _retryText = null!, _retryPriceText = null!;
    private SnackInfo _snackInfo = null!;
    private SceneObject _fail = null!;
    private Button _goRetryButton = null!;
    private FoodTruckSale _sale = null!;
    private CommonSkillCardSymbol _symbols = null!;
    [NotCloned] private Action? _onClickOk;
    private int _price;
    private bool isClick, isOKClick;

    public void Setup(SnackPopupType popupType, InstanceBuffData buffInfo, Action? onClickOk, bool isRetry, bool isTutorial)
    {
        (_onClickOk, isClick, isOKClick) = (onClickOk, false, false);
        bool isGone = popupType is SnackPopupType.EventRemoveCook or SnackPopupType.RemoveCook;
        _titleText.Text = StringHelper.GetString(isGone ? "인게임팝업_스낵제거_완료타이틀" : "Snack_Popup_get");
        _descText.Text = StringHelper.GetInstanceBuffDesc(buffInfo);
        _snackInfo.SetUp(-1, buffInfo, null, false, true);
        if (isGone) _snackInfo.RemoveEffect();
        _fail.SetActive(!isGone && buffInfo.BuffType == BuffType.DeBuff);
        _symbols.Setup(buffInfo.Symbol);
        if (buffInfo.Grade is >= 0 and <= 3) SoundManager.Instance.PlayFx($"FX_get_snack_grade_{buffInfo.Grade}.wav");
        _goRetryButton.Object.SetActive(isRetry);
        _sale.Object.SetActive(false);
        if (isRetry) SetRetry();
        TutorialBase.Offer<Tutorial_02_StageStart>();
    }

    public bool CanRetry => TheRun.FoodRetryCount > 0 && util.CheckIngameBadge(_price, false);

    private void SetRetry()
    {
        _price = TheRun.GetBadgePrice(ChapterOptionInfoType.VendingMachineGachaPrice);
        _retryText.Text = StringHelper.GetStringFormat("인게임_팝업_푸드트럭_다시뽑기버튼", TheRun.FoodRetryCount, TheRun.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.VendingMachineGachaRetry));
        _retryPriceText.Text = _price.ToString(CultureInfo.InvariantCulture);
        _goRetryButton.SetButtonGrayScale(!CanRetry);
        _sale.Show();
    }

    public void OnClickOk()
    {
        if (isClick || isOKClick) return;
        isOKClick = true;
        var ok = _onClickOk;
        Close();
        Tell(ok);
    }

    public void OnClickGachaRetry()
    {
        if (isClick || isOKClick) return;
        if (TheRun.FoodRetryCount <= 0) UIManager.Instance.PushPopup<MessageBoxConfirm>()?.Setup(MessageBoxType.Ok, "인게임_팝업_푸드트럭_다시뽑기완료");
        else if (util.CheckIngameBadge(_price, true) && UIManager.Instance.Find<CookPopup>() is { } truck)
        {
            // The answer closes this and shows the next one.
            isClick = true;
            truck.Cook(true, () => isClick = false);
        }
    }

    public override bool OnPreBack() { OnClickOk(); return false; }
}

/// <summary>A snack that has become better, or another.</summary>
[UIResourceKey("Prefab/Chapter/Snack_ReinforceResult_Popup")]
public sealed class SnackResultAniPopup : UIBasePopup
{
    private SnackInfo _snack1 = null!, _snack2 = null!;
    private Label _title = null!, _text1 = null!, _text2 = null!;
    private ClipPlayer _ani = null!;
    private SceneObject _btn = null!;
    [NotCloned] private Action? _onClick;

    public void Setup(InstanceBuffData? beforeData, InstanceBuffData afterData, SnackPopupType state, Action? onClick)
    {
        _onClick = onClick;
        _snack1.SetUp(-1, beforeData ?? afterData, null, false, false);
        _snack2.SetUp(-1, afterData, null, false, false);
        (_text1.Text, _text2.Text) = (StringHelper.GetInstanceBuffDesc(beforeData ?? afterData), StringHelper.GetInstanceBuffDesc(afterData));
        _title.Text = StringHelper.GetString(state == SnackPopupType.EventUpgradeCook ? "인게임팝업_스낵강화_완료타이틀" : "인게임팝업_스낵변경_완료타이틀");
        _btn.SetActive(false);
        Run(CoResultAni(state == SnackPopupType.EventUpgradeCook ? "Snack_ReinforceResult_Popup_reinforce"
            : afterData.BuffType == BuffType.DeBuff ? "Snack_ReinforceResult_Popup_change_negative" : "Snack_ReinforceResult_Popup_change_positive"));
    }

    private IEnumerator CoResultAni(string clip)
    {
        yield return util.WaitAnimation(_ani, clip, null);
        _btn.SetActive(true);
    }

    public void OnClick()
    {
        var done = _onClick;
        _onClick = null;
        Close();
        Tell(done);
    }

    public override bool OnPreBack() { if (_btn.ActiveSelf) OnClick(); return false; }
}

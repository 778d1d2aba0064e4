namespace Vantor.Client;

/// <summary>A snack that the player has got. At the food truck it can be sent back for another one,
/// and waits for an answer; elsewhere it goes into the bar by itself.</summary>
[UIResourceKey("Prefab/Chapter/Snack_AcquisitionResult_Popup")]
public sealed class SnackResultPopup : PassingPopup
{
    private const double SeenFor = 4.5;
    /// <summary>The panel's height, with answers below the snack and without.</summary>
    private const float Height = 450, HeightAlone = 340;

    private Label _titleText = null!, _descText = null!, _retryText = null!, _retryPriceText = null!;
    private SnackInfo _snackInfo = null!;
    private SceneObject _panel = null!, _fail = null!, _answers = null!, _tap = null!;
    private FoodTruckSale _sale = null!;
    private CommonSkillCardSymbol _symbols = null!;
    private int _price;
    private bool _isSentBack;

    /// <param name="isRetry">it can be sent back, as long as badges and tries are left</param>
    public void Setup(InstanceBuffData snack, Action? then, bool isRetry)
    {
        _isSentBack = false;
        _titleText.Text = StringHelper.GetString("Snack_Popup_get");
        _descText.Text = StringHelper.GetInstanceBuffDesc(snack);
        _snackInfo.Show(snack);
        _fail.SetActive(snack.BuffType == BuffType.DeBuff);
        _symbols.Setup(snack.Symbol);
        util.PlaySnackSound(snack);

        _sale.Object.SetActive(false);
        if (isRetry) SetRetry();
        bool isQuestion = isRetry && CanRetry;
        _answers.SetActive(isQuestion);
        _panel.Box.Height = isQuestion ? Height : HeightAlone;
        _tap.SetActive(!isQuestion);
        Pass(come: null, isQuestion ? UntilAnswered : SeenFor, then);
    }

    public bool CanRetry => TheRun.FoodRetryCount > 0 && TheRun.IngameBadge >= _price;

    private void SetRetry()
    {
        _price = TheRun.GetBadgePrice(ChapterOptionInfoType.VendingMachineGachaPrice);
        int most = TheRun.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.VendingMachineGachaRetry);
        _retryText.Text = StringHelper.GetStringFormat("인게임_팝업_푸드트럭_다시뽑기버튼", TheRun.FoodRetryCount, most);
        _retryPriceText.Text = util.AsCost(_price);
        if (CanRetry) _sale.Show();
    }

    public void OnClickGachaRetry()
    {
        if (_isSentBack || UIManager.Instance.Find<CookPopup>() is not { } truck) return;

        // The answer closes this and shows the next one.
        _isSentBack = true;
        truck.Cook(isRetry: true, failed: () => _isSentBack = false);
    }
}

/// <summary>A snack that has become better, or another.</summary>
[UIResourceKey("Prefab/Chapter/Snack_ReinforceResult_Popup")]
public sealed class SnackResultAniPopup : PassingPopup
{
    private const double SeenFor = 2.8;

    private SnackInfo _snack1 = null!, _snack2 = null!;
    private Label _title = null!, _text1 = null!, _text2 = null!;
    private ClipPlayer _ani = null!;

    public void Setup(InstanceBuffData? before, InstanceBuffData after, SnackPopupType state, Action? then)
    {
        _snack1.Show(before ?? after, isLit: false);
        _snack2.Show(after, isLit: false);
        _text1.Text = StringHelper.GetInstanceBuffDesc(before ?? after);
        _text2.Text = StringHelper.GetInstanceBuffDesc(after);

        bool isBetter = state == SnackPopupType.EventUpgradeCook;
        _title.Text = StringHelper.GetString(isBetter ? "인게임팝업_스낵강화_완료타이틀" : "인게임팝업_스낵변경_완료타이틀");

        bool isBad = after.BuffType == BuffType.DeBuff;
        var clip = isBad ? "Snack_ReinforceResult_Popup_change_negative" : "Snack_ReinforceResult_Popup_change_positive";
        if (isBetter) clip = "Snack_ReinforceResult_Popup_reinforce";
        Pass(util.WaitAnimation(_ani, clip), SeenFor, then);
    }
}

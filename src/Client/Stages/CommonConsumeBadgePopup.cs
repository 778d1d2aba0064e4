namespace Vantor.Client;

/// <summary>Asks for badges, the money of a run, and says so when a snack makes it cheaper.</summary>
[UIResourceKey("Prefab/Common/Common_BadgeConsume_Popup")]
public sealed class CommonConsumeBadgePopup : UIBasePopup
{
    private Label titleMessage = null!, textMessage = null!, textPrice = null!;
    private FoodTruckSale _sale = null!;
    private Button _ok = null!;
    [NotCloned] private Action? onClickOK, onClickCancel;
    private long _price;

    /// <param name="price">what is to be paid, any discount taken off</param>
    public void Setup(string message, long price, string? title, Action? onClickOK, Action? onClickCancel)
    {
        _price = price;
        this.onClickOK = onClickOK;
        this.onClickCancel = onClickCancel;
        textMessage.Text = StringHelper.GetString(message);
        titleMessage.Text = string.IsNullOrEmpty(title) ? StringHelper.GetString("뱃지소모_타이틀") : title;
        textPrice.Text = util.AsCost(price);
        _ok.SetButtonGrayScale(!CanPay);
        _sale.Show();
    }

    private bool CanPay => TheRun.IngameBadge >= _price;

    public void Click_OK()
    {
        if (CanPay) onClickOK?.Invoke();
        else UIManager.Instance.SetToastMessage("토스트_믈음표블록뱃지부족");
        Close();
    }

    public void Click_Cancel()
    {
        onClickCancel?.Invoke();
        Close();
    }
}

/// <summary>A line under a price: the snack that the player holds, and how much it takes off.</summary>
public sealed class FoodTruckSale : Component
{
    private Image _buffIcon = null!;
    private Label _buffText = null!;

    public void Show()
    {
        var snack = RunOrNone?.GetUserInstanceBuff(InstanceBuffType.INSTANCE_BUFF_SALE_FOOD_TRUCK);
        Object.SetActive(snack != null);
        if (snack?.GetSnackData() is not { } row) return;

        _buffIcon.SetSprite("Atlas_InstanceBuff", row.Resources);
        _buffText.Text = StringHelper.GetStringFormat("인게임_푸드트럭_할인", DslUtil.Number(row.Value));
    }
}

public static partial class util
{
    /// <summary>Badges that something takes. A bare number beside their picture would look like a gift.</summary>
    public static string AsCost(long badges) => badges > 0 ? $"-{badges}" : "0";
}

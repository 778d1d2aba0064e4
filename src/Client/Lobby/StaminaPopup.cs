/*
 * Offers stamina in two ways, each taken from its own row of the stamina table: one for a price,
 * one for an ad. Setup fills both halves and runs again on a refresh and after an ad has been
 * answered. It leaves what it found in _shopData, _price and _adData, and the two click handlers
 * rely on these, so Setup has to come first. Where a row or price is missing, the matching handler
 * returns without doing anything.
 */
namespace Vantor.Client;

/// <summary>More stamina: for gems, or for watching something a few times a day.</summary>
[UIResourceKey("Prefab/Lobby/StaminaBuy_Popup")]
public sealed class StaminaPopup : UIBasePopup
{
    private const string _staminaId1 = "스태미너_01", _staminaId2 = "스태미너_02";

    private Label _saleStaminaText = null!, _adStaminaText = null!, _remainCountText = null!;
    private ButtonController _saleStaminaBtn = null!;
    private Button _adStaminaBtn = null!;
    [NotCloned] private StaminaData? _shopData;
    [NotCloned] private AdData? _adData;
    [NotCloned] private ItemForm? _price;

    public void Setup()
    {
        ShowPurchase();
        ShowVideo();
    }

    private void ShowPurchase()
    {
        _shopData = Table.Get<TableStamina>().GetData(_staminaId1);
        _price = DslUtil.FirstItem(_shopData?.Currency);
        _saleStaminaText.Text = GainOf(_shopData?.Reward);
        // Without a price the button keeps the look it had, and OnClickBuy stops at its own null
        // check.
        if (_price != null) _saleStaminaBtn.Offer(_price, isOpen: Player.CanBuyStamina(Now));
        _saleStaminaBtn._btnAction = OnClickBuy;
    }

    private void ShowVideo()
    {
        var adId = Table.Get<TableStamina>().GetData(_staminaId2)?.AdId;
        var record = Data.AdList.Find(ad => ad.AdId == adId);
        _adData = record == null ? null : Table.Get<TableAd>().GetData(record.AdId);
        if (record == null || _adData == null)
        {
            // _adData is null by now, so a click on the ad button does nothing.
            Log.Error("check ad -> ad Id - check Id: " + _staminaId2);
            return;
        }

        int limit = Player.GetDailyViews(_adData);
        bool unlimited = limit == -1;
        int remaining = limit - record.Count;
        _adStaminaText.Text = GainOf(_adData.RewardInfo);
        // The unlimited case has to be tested apart: a limit of -1 with 2 views gives a remaining
        // of -3, which would otherwise count as used up.
        bool isUsedUp = !unlimited && remaining <= 0;
        _adStaminaBtn.SetButtonGrayScale(isUsedUp || !Player.CanBuyStamina(Now));
        _remainCountText.Text = unlimited ? StringHelper.GetString("공용스트링_무제한") : $"{remaining}";
    }

    private static string GainOf(string? reward) =>
        StringHelper.GetStringFormat("아웃게임_스테미너_재화구매획득", DslUtil.FirstItem(reward)?.itemValue ?? 0);

    public override void OnRefresh() => Setup();

    public void OnClickBuy()
    {
        if (_shopData == null || _price == null) return;
        // Money is checked before the stamina limit, so a player who lacks both sees the shop
        // offer and not the toast.
        if (!Player.CanPay(_price))
        {
            var lacking = StringHelper.GetString("아웃게임_구매필요캐시부족");
            // Close is handed on as the success action of ContentsMove, so this box goes away only
            // once the shop has opened; if the shop is still locked, it stays.
            var dialog = UIManager.Instance.PushPopup<MessageBoxCurrency>();
            dialog?.Setup(
                MessageBoxType.OkCancel, MessageBoxPurpose.NotEnough, _price, lacking,
                // Back from the shop, the player may well have enough.
                onClickShop: () => _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Shop, dialog.Close));
            return;
        }
        if (!StaminaCheck()) return;

        var request = new ShopBuy { ShopId = _shopData.Id };
        MessageBoxConfirm.Ask(
            "아웃게임_스테미너_구매안내",
            () => NetworkManager.Instance.Request("shop/stamina", request),
            DslUtil.FirstItem(_shopData.Reward)?.itemValue, _price.GetName(), util.ToCurrency(_price.itemValue));
    }

    public void OnClickAd()
    {
        if (_adData == null || !StaminaCheck()) return;
        var watched = Data.AdList.Find(ad => ad.AdId == _adData.Id)!;
        // A time means that no view is allowed yet, and the player is told when; null lets the ad
        // begin.
        if (Player.GetNextDailyView(_adData, watched, Now) is { } next)
        {
            AD.SayWhen(next);
            return;
        }
        AD.Show(_adData, answer =>
        {
            UIManager.Instance.SetCommonReward(answer.Reward);
            Setup();
        }, isIngame: false);
    }

    /// <summary>
    /// Asked again at each click, because the buttons got their shade when Setup ran and the
    /// player's stamina may have changed since. On false the toast has already been shown, so
    /// callers just return.
    /// </summary>
    private static bool StaminaCheck()
    {
        if (Player.CanBuyStamina(Now)) return true;
        UIManager.Instance.SetToastMessage("토스트_스태미너_제한_알림");
        return false;
    }
}

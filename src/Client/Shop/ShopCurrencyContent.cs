/*
 * Fills a shop tab with a scrolling shelf of goods, each for a price or for a video.
 * ShopCurrencyContent picks the rows that are on sale and binds them to ShopSlot rows, which draw
 * picture, remaining count, button and timers. Refresh needs a Setup before it, as it compares
 * today's goods with those kept from there. A tap checks limits and means, then goes on to
 * ShopRoot.AskToBuy or AD.Show; the new counts reach the slot through Data at the next redraw.
 */
namespace Vantor.Client;

/// <summary>Shelves: single things for a price or for a video.</summary>
public sealed class ShopCurrencyContent : Component, IShopContent
{
    /// <summary>What is about to end is offered no more: the request would come too late.</summary>
    private static readonly TimeSpan Closing = TimeSpan.FromSeconds(2);

    private InfiniteScroll _scroll = null!;
    [NotCloned] private ShopSettingData _settingData = null!;
    [NotCloned] private List<ShopData> _shopData = [];

    public SceneObject Body => Object;

    /// <summary>The goods of a shelf that are on sale now.</summary>
    internal static List<ShopData> GetGoods(ShopSettingData tab)
    {
        // Read once, so that all rows are judged by the same moment.
        var now = Now;
        // "-1" stands for none in both columns: a row with neither price nor video cannot be had
        // and is left out.
        return ShopTables.Products
            .GetShopData(tab.Group)
            .FindAll(row => (row.Currency != "-1" || row.AdId != "-1") && row.IsOnSale(now, Closing));
    }

    public IEnumerable<string> GetPrices(ShopSettingData tab) =>
        GetGoods(tab).Where(row => row.Currency != "-1").Select(row => row.Currency);

    public void Setup(ShopSettingData tab)
    {
        _settingData = tab;
        _shopData = GetGoods(tab);
        // The callback reads the field when a row is filled, so the list must be set before
        // InitData, and its length must match the count given there.
        _scroll.OnFill = (index, row) => ((ShopSlot)row).Setup(_shopData[index], _settingData);
        _scroll.InitData(_shopData.Count, firstSetting: true);
    }

    /// <summary>The list stays where it is, unless something has come or gone.</summary>
    public void Refresh()
    {
        // Same rows in the same order: only the visible slots are filled again. When B ends in A,
        // B, C, the lists differ and the shelf is set up anew, since the indexes have moved.
        if (GetGoods(_settingData).SequenceEqual(_shopData)) _scroll.UpdateVisible();
        else Setup(_settingData);
    }
}

/// <summary>One thing on a shelf, with its price, and how often it can still be had today.</summary>
public sealed class ShopSlot : ScrollItem
{
    private Image _itemImg = null!;
    private ItemSlot _item = null!;
    private Label _name = null!, _productInfo = null!, _remainText = null!;
    private SceneObject _remainCountObj = null!, _newAlert = null!, _timeObj = null!, _adTimeObj = null!;
    private TimeTracker _timeTracker = null!, _adTimeTracker = null!;
    private Button _adBtn = null!;
    private SceneObject _adText = null!;
    private ButtonController _buyBtn = null!;
    [NotCloned] private ShopData _shopData = null!;
    [NotCloned] private ShopSettingData _tab = null!;
    [NotCloned] private AdData? _adData;
    [NotCloned] private UserAdInfo? _adInfo;
    /// <summary>
    /// What is left for today; int.MaxValue while no limit applies, so the checks against zero need
    /// no case of their own.
    /// </summary>
    [NotCloned] private int _remainCount;

    private ItemForm? Product => DslUtil.FirstItem(_shopData.Reward);

    public void Setup(ShopData shopData, ShopSettingData tab)
    {
        _shopData = shopData;
        _tab = tab;
        // Setup runs again on the same slot, after a countdown or for another thing, so whatever
        // only one of the branches sets is cleared first.
        _adData = null;
        _adInfo = null;
        _remainCount = int.MaxValue;

        if (Product is { } product)
        {
            bool hasPicture = shopData.ResourceSlot is not ("" or "-1");
            _itemImg.Object.SetActive(hasPicture);
            _item.Object.SetActive(!hasPicture);
            if (hasPicture) _itemImg.SetSprite("Atlas_ShopItem", shopData.ResourceSlot);
            _item.SetItem(product, countView: false);
            _name.Text = product.GetName();
            _productInfo.Text = util.ToCurrency(product.itemValue);
        }

        // All optional parts are switched off before either branch runs; each then turns on just
        // what it needs, and nothing stays behind from the last filling.
        SceneObject[] parts = [_newAlert, _remainCountObj, _adBtn.Object, _adTimeObj, _buyBtn.Object, _timeObj];
        foreach (var part in parts) part.SetActive(false);
        if (shopData.AdId != "-1") ShowVideo();
        else ShowPrice();

        // A countdown needs a readable start as well as an end; a thing with only one of them
        // shows no timer.
        if (ShopRules.ReadTime(shopData.End) is not { } end || ShopRules.ReadTime(shopData.Start) == null) return;
        _timeObj.SetActive(true);
        // At the end the whole shop is set up on the same tab, because the thing has to leave the
        // shelf, not just change its look.
        _timeTracker.CountDown(end, () => UIManager.Instance.FindPopup<ShopRoot>()?.Setup(_tab.Id, ispackage: false));
    }

    private void ShowVideo()
    {
        _adData = Table.Get<TableAd>().GetData(_shopData.AdId);
        _adInfo = Data.AdList.Find(watched => watched.AdId == _shopData.AdId);
        // Either lookup may fail. The slot then stays without a button, as all of them were
        // switched off in Setup.
        if (_adData == null || _adInfo == null)
        {
            Log.Error("check adData id " + _shopData.AdId);
            return;
        }

        int limit = Player.GetDailyViews(_adData);
        bool isLimited = limit != -1;
        if (isLimited) ShowRemaining(limit, _adInfo.Count);
        // With nothing left today there is no countdown. Limit 3 and 1 watched leaves 2, so a wait
        // is shown if there is one; 3 watched leaves 0, and the button is grey without a timer.
        var next = _remainCount > 0 ? _adData.GetNextView(_adInfo, Now) : null;
        _adTimeObj.SetActive(next != null);
        _adText.SetActive(next == null);
        if (next != null) _adTimeTracker.CountDown(next.Value, () => Setup(_shopData, _tab));

        bool isReady = next == null && _remainCount > 0;
        // Only limited videos get the mark: one without a limit would bring it back after each
        // wait.
        _newAlert.SetActive(isLimited && isReady && ShopTabElement.IsFor(_tab));
        _adBtn.Object.SetActive(true);
        _adBtn.SetButtonGrayScale(!isReady);
    }

    private void ShowPrice()
    {
        // No record means that nothing was bought yet.
        int bought = Data.ShopBuyCountList.Find(record => record.Id == _shopData.Id)?.Count ?? 0;
        if (_shopData.LimitCount != -1) ShowRemaining(_shopData.LimitCount, bought);
        if (DslUtil.FirstItem(_shopData.Currency) is not { } price)
        {
            Log.Error("shop data Setting check : " + _shopData.Id);
            return;
        }

        _buyBtn.Object.SetActive(true);
        if (_remainCount <= 0) _buyBtn.SellOut("상점_매진");
        else _buyBtn.Offer(price);
        // Set for a sold-out thing too: OnClickBuy then tells that the limit is reached.
        _buyBtn._btnAction = OnClickBuy;
    }

    private void ShowRemaining(int limit, int used)
    {
        // Never below zero: a limit of 5 with 6 used shows 0.
        _remainCount = Math.Max(0, limit - used);
        _remainCountObj.SetActive(true);
        _remainText.Text = StringHelper.GetStringFormat("공용스트링_횟수표기", _remainCount, limit);
    }

    /// <summary>The whole card tells about its thing, also where that has a picture of its own.</summary>
    public void OnClickProduct() => _item.OnClickItem();

    public void OnClickBuy()
    {
        if (DslUtil.ParseItemForm(_shopData.Currency) is not [var price, ..]) return;
        if (_remainCount <= 0) MessageBoxConfirm.Notify("OK팝업_구매횟수초과");
        else if (util.EnoughItems([price], util.MessageType.Box)) ShopRoot.AskToBuy(_tab, _shopData);
    }

    public void OnClickAd()
    {
        if (_adData == null || _adInfo == null)
        {
            AD.SayWhen(next: null);
            return;
        }
        // Asked again at the tap, as time has passed since the slot was drawn.
        if (Player.GetNextDailyView(_adData, _adInfo, Now) is { } next)
        {
            AD.SayWhen(next);
            return;
        }
        // Checked before the video, so that nobody watches one for a thing that finds no room.
        if (Product is { } product && !Player.HasRoomFor(product)) return;
        AD.Show(_adData, ShowReward, isIngame: false);
    }

    private void ShowReward(LocalResponse.AdReward answer)
    {
        UIManager.Instance.FindPopup<ShopRoot>()?.SetAlert(_tab);
        UIManager.Instance.SetCommonReward(answer.Reward);
    }
}

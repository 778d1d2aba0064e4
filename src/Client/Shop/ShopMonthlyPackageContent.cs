namespace Vantor.Client;

/// <summary>A package that brings something each day, as long as it runs: today's share, and the offers that start it.</summary>
public sealed class ShopMonthlyPackageContent : Component, IShopContent
{
    private ShopArt _resoureceRoot = null!;
    /// <summary>
    /// One of them is shown: take today's share, buy first, come back tomorrow. None when the last share was taken.
    /// </summary>
    private SceneObject _dailyRewardBtn = null!, _pleaseBuyBtn = null!, _waitNextDayBtn = null!;
    private TimeTracker _waitNextDay = null!;
    [NotCloned] private ShopSettingData _settingData = null!;

    public SceneObject Body => Object;

    public IEnumerable<string> GetPrices(ShopSettingData tab) => [];

    public void Refresh()
    {
        UIManager.Instance.FindPopup<ShopRoot>()?.SetAlert(_settingData);
        Setup(_settingData);
    }

    public void Setup(ShopSettingData tab)
    {
        _settingData = tab;
        var now = Now;
        var held = Player.UserMonthlyInfo.Find(held => held.Id == tab.Group);
        bool isRunning = held?.ExpireDate >= now.AddSeconds(1);
        bool isLastDay = held?.ExpireDate <= TimeManager.GetNextDayDateTime();
        _pleaseBuyBtn.SetActive(!isRunning);
        _dailyRewardBtn.SetActive(isRunning && !held!.Rewarded);
        _waitNextDayBtn.SetActive(isRunning && held!.Rewarded && !isLastDay);
        if (_waitNextDayBtn.ActiveSelf) _waitNextDay.CountDown(TimeManager.GetNextDayDateTime(), AskAgain);
        _ = ShowOffers(held?.ExpireDate ?? DateTime.MinValue);
    }

    private async Task ShowOffers(DateTime end)
    {
        var art = await _resoureceRoot.Show(_settingData);
        art?.Get<ShopMonthlyPackagePrefab>()?.Setup(_settingData, end);
    }

    internal static void AskAgain() => NetworkManager.Instance.Request("shop/shopmonthly", new ShopMonthlyInfo());

    public void OnClickDailyReward() =>
        NetworkManager.Instance.Request("shop/monthly-daily-reward", new ShopMonthlyReward { GroupId = _settingData.Group });

    public void OnClickPleaseBuy() => MessageBoxConfirm.Notify("아웃게임_상점_월권_구매안함");
    public void OnClickPleaseWait() => MessageBoxConfirm.Notify("아웃게임_상점_월권_보상_다음날");
}

/// <summary>The offers of a monthly package, and when the running one ends.</summary>
public sealed class ShopMonthlyPackagePrefab : Component
{
    private InfiniteScroll _scroll = null!;
    private TimeTracker _tracker = null!;
    private SceneObject _timeObj = null!;

    public void Setup(ShopSettingData tab, DateTime expireTime)
    {
        _timeObj.SetActive(expireTime > Now);
        if (_timeObj.ActiveSelf) _tracker.CountDown(expireTime, ShopMonthlyPackageContent.AskAgain);
        var offers = Table.Get<TableMonthlyPackageShopData>().GetPackageShopData_ByGroup(tab.Group);
        _scroll.OnFill = (index, row) => ((ShopMonthlyPackageItem)row).Setup(offers[index], tab);
        _scroll.InitData(offers.Count, firstSetting: false);
    }
}

/// <summary>An offer: what it brings at once and each day, for how long, and its price.
/// It can be bought again when it has run out.</summary>
public sealed class ShopMonthlyPackageItem : ScrollItem
{
    private ItemSlot[] _rewards = [], _daily = [];
    private Label _day = null!;
    private SceneObject _buyCheckObj = null!, _lockBtn = null!, _moreViews = null!;
    private TimeTracker _lockTimer = null!;
    private ButtonController _currencyBtn = null!;
    [NotCloned] private ShopData _data = null!;
    [NotCloned] private ShopSettingData _settingData = null!;

    public void Setup(ShopData data, ShopSettingData settingData)
    {
        _data = data;
        _settingData = settingData;
        ItemSlot.Fill(_rewards, DslUtil.ParseItemForm(data.Reward));
        ItemSlot.Fill(_daily, DslUtil.ParseItemForm(data.DailyReward));
        _day.Text = StringHelper.GetStringFormat("공용_시간출력_4", data.Day);

        var bought = Data.ShopBuyCountList.Find(record => record.Id == data.Id);
        var end = bought == null ? DateTime.MinValue : data.GetEnd(bought);
        bool isLocked = end >= Now.AddSeconds(1);
        _buyCheckObj.SetActive(isLocked);
        _lockBtn.SetActive(isLocked);
        _currencyBtn.Object.SetActive(!isLocked);

        // Whoever has had a delivery keeps the view that came with it: another one brings none.
        bool hasView = Player.UserMonthlyInfo.Exists(held => held.Id == settingData.Group);
        _moreViews.SetActive(data.AdId != "-1" && (isLocked || !hasView));

        if (isLocked)
        {
            _lockTimer.CountDown(end, () => Setup(_data, _settingData));
        }
        else if (DslUtil.FirstItem(data.Currency) is { } price)
        {
            _currencyBtn.Offer(price);
            _currencyBtn._btnAction = OnClickCurrency;
        }
    }

    public void OnClickCurrency()
    {
        if (util.EnoughItems(DslUtil.ParseItemForm(_data.Currency), util.MessageType.Toast)) ShopRoot.AskToBuy(_settingData, _data);
    }

    public void OnClickCannotBuy() => MessageBoxConfirm.Notify("아웃게임_상점_월권_구매불가");
}

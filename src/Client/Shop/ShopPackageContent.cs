/*
 * Shows the one package of a shop tab and sells it. Setup finds the package by the tab's group,
 * works out how many purchases are left, sets the button to match and starts loading the picture,
 * which ShopPackageArt then fills. Refresh and the click work from the tab, package and count that
 * Setup stored, so Setup has to run first.
 */
namespace Vantor.Client;

/// <summary>A package: several things for one price.</summary>
public sealed class ShopPackageContent : Component, IShopContent
{
    private ShopArt _resoureceRoot = null!;
    private ButtonController _currencyBtn = null!;
    private SceneObject _block = null!, _mark2 = null!;
    private Label _mark2_Text = null!;
    [NotCloned] private ShopSettingData _settingData = null!;
    [NotCloned] private ShopData? _data;
    [NotCloned] private int _buyCount;   // how often it can still be bought, -1 for any number

    public SceneObject Body => Object;

    private static ShopData? GetPackage(ShopSettingData tab) => ShopTables.Packages.GetPackageShopData_ByGroup(tab.Group);

    /// <summary>
    /// ShopRoot reads these cells to show the player's stock of currencies other than gold and
    /// diamonds.
    /// </summary>
    public IEnumerable<string> GetPrices(ShopSettingData tab) => GetPackage(tab) is { } package ? [package.Currency] : [];

    public void Refresh() => Setup(_settingData);

    public void Setup(ShopSettingData tab)
    {
        _settingData = tab;
        _data = GetPackage(tab);
        _currencyBtn.Object.SetActive(_data != null);
        // Cleared before the early return, or a sold-out cover from the tab shown before would
        // stay.
        _block.SetActive(false);
        _mark2.SetActive(_data is { Efficiency.Length: > 0 });
        if (_data == null) return;

        _mark2_Text.Text = _data.Efficiency.Length > 0 ? StringHelper.GetString(_data.Efficiency) : "";
        int bought = Data.ShopBuyCountList.Find(record => record.Id == _data.Id)?.Count ?? 0;
        // With a limit of 3, one purchase leaves 2 and five leave 0. Without the floor, four would
        // give -1, which means no limit.
        _buyCount = _data.LimitCount == -1 ? -1 : Math.Max(0, _data.LimitCount - bought);
        _block.SetActive(_buyCount == 0);
        if (_buyCount == 0) _currencyBtn.SellOut("상점_매진");
        else if (DslUtil.FirstItem(_data.Currency) is { } price) _currencyBtn.Offer(price, Caption(_data), isFormat: true);
        // Set when sold out too, since OnClickBuy answers that case with a message.
        _currencyBtn._btnAction = OnClickBuy;
        _ = ShowArt(_data);
    }

    private string Caption(ShopData package) => _buyCount == -1
        ? StringHelper.GetString("아웃게임_상점_결제_무제한_버튼")
        : StringHelper.GetStringFormat("아웃게임_상점_결제_버튼", _buyCount, package.LimitCount);

    private async Task ShowArt(ShopData package)
    {
        var art = await _resoureceRoot.Show(_settingData);
        art?.Get<ShopPackageArt>()?.Setup(package);
    }

    private void OnClickBuy()
    {
        if (_data is not { } package) return;
        if (_buyCount == 0)
        {
            MessageBoxConfirm.Notify("OK팝업_상점_매진");
            return;
        }
        // A shortage ends in a toast; otherwise AskToBuy checks for room and sends the request
        // only once the player confirms.
        if (util.EnoughItems(DslUtil.ParseItemForm(package.Currency), util.MessageType.Toast)) ShopRoot.AskToBuy(_settingData, package);
    }
}

/// <summary>The picture of a package, with all that is in it.</summary>
public sealed class ShopPackageArt : Component
{
    private Image _picture = null!;
    private ItemSlot[] _items = [];

    public void Setup(ShopData package)
    {
        _picture.SetSprite("Atlas_ShopItem", package.ResourceSlot);
        ItemSlot.Fill(_items, DslUtil.ParseItemForm(package.Reward));
    }
}

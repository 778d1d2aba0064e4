using System.Collections;

namespace Vantor.Client;

/// <summary>The shop: tabs on the left, what the chosen one sells beside them.
/// It opens either with boxes and shelves, or with packages.</summary>
[UIResourceKey("Prefab/Shop/Shop_Root")]
public sealed class ShopRoot : UIBasePage
{
    /// <summary>In the order in which they stand on the page.</summary>
    private ShopCategoryElement[] _elements = [];
    private ScrollArea _leftTabScroll = null!;
    private ShopGachaContent _gachaContent = null!;
    private ShopCurrencyContent _currencyContent = null!;
    private ShopPackageContent _pacakgeGachaContent = null!;
    private ShopMonthlyPackageContent _monthlyPackageGachaContent = null!;
    /// <summary>The backgrounds of boxes, shelves and packages.</summary>
    private SceneObject[] _imgBgs = [];
    private Label _hudGold = null!, _hudCash = null!, _lockText = null!;
    private SceneObject _lock = null!, _currencyRoot = null!;
    private ShopCurrencyItem _prefabCurrenctItem = null!;

    [NotCloned] private readonly List<ShopTabElement> _shopElements = [];
    [NotCloned] private readonly List<ShopCurrencyItem> _currencyItemList = [];

    private ShopTabElement? Current => _shopElements.Find(tab => tab.IsOn);
    public string CurrentSelectId => Current?._id ?? "";

    private IShopContent[] Contents => [_gachaContent, _currencyContent, _pacakgeGachaContent, _monthlyPackageGachaContent];

    private IShopContent? ContentOf(ShopCategory category) => category switch
    {
        ShopCategory.EquipmentGacha or ShopCategory.ConsumeGacha => _gachaContent,
        ShopCategory.Currency => _currencyContent,
        ShopCategory.Package => _pacakgeGachaContent,
        ShopCategory.SpecialPackage => _monthlyPackageGachaContent,
        _ => null,
    };

    /// <summary>Opens the shop, or turns to a tab of the open one.</summary>
    public static async Task Open(string tab = "", bool packages = false) =>
        (await UIManager.Instance.FindOrPushPopupAsync<ShopRoot>())?.Setup(tab, packages);

    // ---- coming and going ----

    public override void OnPush()
    {
        base.OnPush();
        Data.ReqEnterUIGuideMission("상점");
    }

    public override void OnTop()
    {
        base.OnTop();
        UIManager.Instance.FindHud<Hud_Lobby>()?.UpdateCurrency();
    }

    public override void OnPop()
    {
        base.OnPop();
        UIManager.Instance.CheckTopPage();
    }

    // ---- tabs ----

    /// <param name="activeId">the tab to open; the first usable one when it is not there</param>
    public void Setup(string activeId, bool ispackage)
    {
        if (ispackage) DailyResetData.SetValue("PACKAGESHOP_ALERT", 1);
        FillTabs(ispackage);
        if (_shopElements.Count == 0)
        {
            Log.Error("the shop has no tab to show");
            return;
        }

        var chosen = _shopElements.Find(tab => tab._id == activeId) ?? _shopElements[0];
        if (chosen._islock) chosen = _shopElements.Find(tab => !tab._islock) ?? chosen;
        chosen.IsOn = true;
        Run(ShowTab(_shopElements.IndexOf(chosen)));
        TutorialBase.OfferOnEntry<Tutorial_10_Shop>(this);
    }

    private void FillTabs(bool ispackage)
    {
        foreach (var group in _elements) group.ReleaseBtns();
        _shopElements.Clear();

        var rows = ShopTables.Tabs.GetRows().OrderBy(row => row.Order).ToList();
        // Groups stand in the order of their first tabs.
        var groups = rows.Select(GroupOf).Distinct().ToList();
        var now = Now;
        foreach (var row in rows)
        {
            bool isBundle = row.Category is ShopCategory.Package or ShopCategory.SpecialPackage;
            bool isShown = isBundle == ispackage && row.IsOpen(now) && HasGoods(row);
            if (isShown) _elements[groups.IndexOf(GroupOf(row))].Setup(row);
        }

        foreach (var group in _elements)
        {
            group.Object.SetActive(group._elements.Count > 0);
            _shopElements.AddRange(group._elements);
        }
        foreach (var tab in _shopElements) tab.Selected = Select;
    }

    /// <summary>Both kinds of boxes share a group.
    /// A number and not the enum: for that the runtime would first have to compile the list functions, while the shop opens.</summary>
    private static int GroupOf(ShopSettingData row) =>
        (int)(row.Category == ShopCategory.EquipmentGacha ? ShopCategory.ConsumeGacha : row.Category);

    /// <summary>A shelf without anything to sell now gets no tab.</summary>
    private static bool HasGoods(ShopSettingData row) => row.Category switch
    {
        ShopCategory.Currency => ShopCurrencyContent.GetGoods(row).Count > 0,
        ShopCategory.Package => ShopTables.Packages.GetPackageShopData_ByGroup(row.Group)?.IsOnSale(Now) != false,
        ShopCategory.SpecialPackage => !ServerDefine.IsReview,
        ShopCategory.Stanima => false,
        _ => true,
    };

    /// <summary>Scrolls the column of tabs to one of them.</summary>
    private IEnumerator ShowTab(int index)
    {
        yield return null;   // until the column knows its length
        _leftTabScroll.NormalizedY = (float)(_shopElements.Count - index) / _shopElements.Count;
    }

    private void Select(ShopTabElement tab)
    {
        _lockText.Text = tab._lockString;
        _lock.SetActive(tab._islock);

        var content = ContentOf(tab._category);
        foreach (var other in Contents) other.Body.SetActive(other == content);

        int place = tab._category switch
        {
            ShopCategory.Currency => 1,
            ShopCategory.Package or ShopCategory.SpecialPackage => 2,
            _ => 0,
        };
        for (int i = 0; i < _imgBgs.Length; i++) _imgBgs[i].SetActive(i == place);
        if (tab._category == ShopCategory.Currency) _ = SetBg(tab._data.Resource, _imgBgs[place].Get<Image>()!);

        content?.Setup(tab._data);
        content?.Body.Get<ClipPlayer>()?.Play();
        SetupHud();
    }

    /// <summary>Each shelf has a background of its own, which is loaded when it is first seen.</summary>
    private async Task SetBg(string path, Image image)
    {
        if (path is "" or "-1") return;
        var picture = await World.Assets.Load<Sprite>(path);
        bool isWanted = !image.IsDestroyed && Current?._data.Resource == path;
        if (picture != null && isWanted) image.Sprite = picture;
    }

    internal void SetAlert(ShopSettingData tab) => _shopElements.Find(element => element._id == tab.Id)?.SetAlert();

    internal static void AskToBuy(ShopSettingData tab, ShopData product)
    {
        var content = DslUtil.ParseItemForm(product.Reward);
        if (!Player.HasRoomFor(content)) return;

        // On a shelf lies one kind of thing; a package is known by its tab.
        bool isOneThing = tab.Category == ShopCategory.Currency && content.Count == 1;
        var name = isOneThing ? util.NameAndCount(content[0]) : StringHelper.GetString(tab.TabName);
        AskToBuy(name, product.Currency, "shop/buy", new ShopBuy { TableId = tab.Id, ShopId = product.Id });
    }

    /// <param name="thing">what is bought, by name</param>
    /// <param name="currency">the cell of its price</param>
    internal static void AskToBuy(string thing, string currency, string action, RequestHeader request)
    {
        if (DslUtil.FirstItem(currency) is not { } price) return;
        MessageBoxConfirm.Ask(
            "아웃게임_상점_구매안내_구입확인",
            () => NetworkManager.Instance.Request(action, request),
            thing,
            price.GetName(),
            util.ToCurrency(price.itemValue));
    }

    // ---- what answers change ----

    /// <summary>The videos and limits of a new day.</summary>
    public override void OnRefresh()
    {
        foreach (var tab in _shopElements) tab.SetAlert();
        RefreshContent();
    }

    /// <summary>After an answer that changed what the player has, or how often something was bought.</summary>
    public void RefreshContent()
    {
        if (Current is { } tab) ContentOf(tab._category)?.Refresh();
    }

    /// <summary>Gold and diamonds, and whatever else the chosen tab is paid with.</summary>
    public void SetupHud()
    {
        _hudGold.Text = util.ToCurrency(Player.Gold);
        _hudCash.Text = util.ToCurrency(Player.GetTotalCash());
        ShowOtherCurrencies();
    }

    private void ShowOtherCurrencies()
    {
        var prices = Current is { } tab ? ContentOf(tab._category)?.GetPrices(tab._data) : null;
        var others = (prices ?? [])
            .SelectMany(price => DslUtil.ParseItemForm(price))
            .Where(item => item.itemType is not (Define.ITEM_TYPE.ITEM_TYPE_GOLD or Define.ITEM_TYPE.ITEM_TYPE_CASH))
            .Select(item => Table.Get<TableCommonItemInfo>().Get((int)item.itemType, item.itemId))
            .OfType<CommonItemData>()
            .Distinct()
            .Reverse()   // the first one stands beside gold and diamonds
            .ToList();

        while (_currencyItemList.Count < others.Count)
            _currencyItemList.Add(_prefabCurrenctItem.Object.Clone(_currencyRoot).Get<ShopCurrencyItem>()!);

        for (int i = 0; i < _currencyItemList.Count; i++)
        {
            _currencyItemList[i].Object.SetActive(i < others.Count);
            if (i < others.Count) _currencyItemList[i].Setup(others[i]);
        }
    }
}

/// <summary>What a kind of tab shows.</summary>
public interface IShopContent
{
    SceneObject Body { get; }

    void Setup(ShopSettingData tab);

    /// <summary>The same tab again: the player's things have changed.</summary>
    void Refresh();

    /// <summary>The prices of the tab, as cells of a table; none when it shows its own.</summary>
    IEnumerable<string> GetPrices(ShopSettingData tab);
}

/// <summary>A currency in the shop's bar. A tap tells what it is for.</summary>
public sealed class ShopCurrencyItem : Component
{
    private Image _icon = null!;
    private Label _valueText = null!;
    [NotCloned] private CommonItemData itemData = null!;

    public void Setup(CommonItemData data)
    {
        itemData = data;
        _icon.SetSprite("Atlas_Icon_Item", data.Resource);
        _valueText.Text = util.ToCurrency(Player.GetItemCount((Define.ITEM_TYPE)data.Type, data.ID, 0, 0));
    }

    public void OnClickShow() =>
        ItemInfoPopup.TellAbout(new ItemForm { itemType = (Define.ITEM_TYPE)itemData.Type, itemId = itemData.ID });
}

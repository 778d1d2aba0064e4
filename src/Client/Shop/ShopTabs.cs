namespace Vantor.Client;

/// <summary>Tabs of one kind, below their common title.</summary>
public sealed class ShopCategoryElement : Component
{
    private Label _textName = null!;
    private ShopTabElement _tab = null!;   // the one that is copied
    [NotCloned] public readonly List<ShopTabElement> _elements = [];

    /// <summary>Adds a tab.</summary>
    public void Setup(ShopSettingData row)
    {
        _textName.Text = StringHelper.GetString(row.Category switch
        {
            ShopCategory.Package => "아웃게임_상점_카테고리_패키지",
            ShopCategory.SpecialPackage => "아웃게임_상점_카테고리_월권_패키지",
            ShopCategory.Currency => "아웃게임_상점_카테고리_재화",
            _ => "아웃게임_상점_카테고리_장비소모품",
        });
        var tab = _tab.Object.Clone(Object).Get<ShopTabElement>()!;
        tab.Object.Name = "Tab_" + row.Id;
        tab.Object.SetActive(true);
        tab.Setup(row);
        _elements.Add(tab);
    }

    public void ReleaseBtns()
    {
        foreach (var tab in _elements) tab.Object.Destroy();
        _elements.Clear();
    }
}

/// <summary>A tab of the shop: its name, when it ends, what locks it, and a dot when something can be taken there.</summary>
public sealed class ShopTabElement : Component
{
    private Toggle _toggle = null!;
    private SceneObject _lock = null!, _alert = null!, _timeObj = null!;
    private TimeTracker _time = null!;
    private Label _title = null!;
    [NotCloned] public ShopSettingData _data = null!;
    [NotCloned] public Action<ShopTabElement>? Selected;

    public string _id => _data.Id;
    public ShopCategory _category => _data.Category;
    public bool _islock { get; private set; }

    /// <summary>Lies over the goods of a locked tab.</summary>
    public string _lockString { get; private set; } = "";

    public bool IsOn { get => _toggle.IsOn; set => _toggle.IsOn = value; }

    public void Setup(ShopSettingData row)
    {
        _data = row;
        _title.Text = StringHelper.GetString(row.TabName);
        _islock = !IsFor(row);
        _lockString = TellCondition(row);
        _lock.SetActive(_islock);
        _toggle.Changed = OnChanged;
        SetAlert();

        var end = ShopRules.ReadTime(row.EndTime);
        _timeObj.SetActive(end > Now);
        if (!_timeObj.ActiveSelf) return;
        _time.SetTargetTimeUtc(end!.Value);
        _time.OnComplete += () => Object.SetActive(false);
    }

    private static string TellCondition(ShopSettingData row)
    {
        if (util.GetSaleCondition(row.Condition) is not { } condition) return "";

        var key = condition.Condition switch
        {
            ShopCondition.SeasonLv => "아웃게임_상점_커버_시즌레벨제한",
            ShopCondition.UserLv => "아웃게임_상점_커버_유저레벨제한",
            _ => "아웃게임_챕터해금_조건_경쟁모드",
        };
        return StringHelper.GetStringFormat(key, condition.Value);
    }

    /// <summary>Whether the player has reached what a tab asks for.</summary>
    internal static bool IsFor(ShopSettingData row) =>
        util.GetSaleCondition(row.Condition) is not { } condition || util.ConditionCheck(condition);

    private void OnChanged(bool on)
    {
        if (!on) return;
        if (_islock) UIManager.Instance.SetToastMessage("토스트_상점_조건미달");
        Selected?.Invoke(this);
    }

    /// <summary>The dot does not follow the clock: contents ask for it when something was taken.</summary>
    public void SetAlert() => _alert.SetActive(HasGift(_data));

    /// <summary>Whether a tab that the player may use has something for a video, or today's share of a package.</summary>
    internal static bool HasGift(ShopSettingData tab)
    {
        var player = Player;
        var now = Now;
        if (!tab.IsOpen(now) || !IsFor(tab)) return false;

        return tab.Category switch
        {
            ShopCategory.EquipmentGacha or ShopCategory.ConsumeGacha => IsReady(FreeDraw()?.AdId),
            ShopCategory.SpecialPackage =>
                player.UserMonthlyInfo.Exists(held => held.Id == tab.Group && held.ExpireDate > now && !held.Rewarded),
            ShopCategory.Currency => ShopCurrencyContent.GetGoods(tab).Exists(row => row.AdId != "-1" && IsReady(row.AdId)),
            _ => false,
        };

        GachaShopData? FreeDraw() => Table.Get<TableGachaShopData>().GetGachaShopData(tab.Group)?.Find(row => row.AdId != "-1");

        bool IsReady(string? adId) =>
            Data.AdList.Find(watched => watched.AdId == adId) is { } watched
            && Table.Get<TableAd>().GetData(watched.AdId) is { } ad
            && player.IsViewReady(ad, watched, now);
    }
}

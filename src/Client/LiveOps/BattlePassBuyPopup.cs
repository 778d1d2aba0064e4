namespace Vantor.Client;

/// <summary>What buyers of the pass get over the whole season, and the two ways to be one.</summary>
[UIResourceKey("Prefab/Lobby/BattlePass_Buy_Popup")]
public sealed class BattlePassBuyPopup : UIBasePopup
{
    private ItemSlot[] _itemIcons = [];
    private Label[] _itemNumText = [];
    private Label _passInfoText = null!;
    private ButtonController _buyBtn = null!, _buyForeverBtn = null!;
    private SceneObject _buyOwned = null!, _buyForeverOwned = null!;
    private SceneObject _buyForeverWhiteBoxObj = null!, _confirmBtn = null!;
    private Puppet _btnDog = null!;

    /// <summary>The level at which a buyer of today would stand; 1 when nothing is to be gained by that.</summary>
    public static int GetPassLevel() => Player.BattlePass?.GetBoost(Now)?.Level ?? 1;

    public void Setup()
    {
        if (Player.BattlePass is not { } pass || PassLevels.Of(pass) is not { } levels) return;

        ShowRewards(levels);
        int boost = GetPassLevel();
        // Whoever has the pass already stays at his level, also when he buys it for ever.
        _passInfoText.Object.Parent!.SetActive(pass.Level < boost && !pass.IsPaid);
        _passInfoText.Text = StringHelper.GetStringFormat("아웃게임_배틀패스_구매팝업_부스트혜택", boost);

        bool isForever = Player.BattlePassForever;
        var shop = Table.Get<TableShopBattlePass>();
        Offer(_buyBtn, _buyOwned, pass.IsPaid, shop.GetShopBattlePassData(ServerDefine.IsReview));
        Offer(_buyForeverBtn, _buyForeverOwned, isForever, shop.GetShopBattlePassForeverData(ServerDefine.IsReview));
        _buyForeverWhiteBoxObj.SetActive(!isForever);
        _confirmBtn.SetActive(!isForever);
    }

    /// <summary>The level at which a buyer begins is another one each day.</summary>
    public override void OnRefresh() => Setup();

    /// <summary>One place for each kind of reward, with its amount over all levels.</summary>
    private void ShowRewards(PassLevels levels)
    {
        var shown = levels.All
            .FindAll(row => row.BuyPopup >= 0)
            .ConvertAll(row => (Place: row.BuyPopup, Reward: DslUtil.FirstItem(row.PaidReward)));

        // The table counts its places from 0. They are the last ones of the row, so that no gap is left at its end.
        int places = shown.Count == 0 ? 0 : shown.Max(row => row.Place) + 1;
        int firstIcon = _itemIcons.Length - places;
        foreach (var (i, icon) in _itemIcons.Index())
        {
            var reward = shown.Find(row => row.Place == i - firstIcon).Reward;
            icon.Object.Parent!.SetActive(reward != null);
            if (reward == null) continue;

            icon.SetItem_DropItem(reward);
            var same = shown.Where(row => row.Reward?.itemType == reward.itemType && row.Reward.itemId == reward.itemId);
            _itemNumText[i].Text = util.ToCurrency(same.Sum(row => row.Reward!.itemValue));
        }
    }

    private void Offer(ButtonController button, SceneObject owned, bool isHeld, ShopData? product)
    {
        var price = DslUtil.FirstItem(product?.Currency ?? "-1");
        owned.SetActive(isHeld);
        button.Object.SetActive(!isHeld && price != null);
        if (isHeld || price == null) return;

        button.Offer(price);
        button._btnAction = () => Ask(product!, price);
    }

    private void Ask(ShopData product, ItemForm price)
    {
        if (!util.EnoughItems([price], util.MessageType.Box)) return;
        var question = StringHelper.GetStringFormat("배틀패스구매_확인", StringHelper.GetString(product.NameString));
        UIManager.Instance.PushPopup<MessageBoxCurrency>()
            ?.Setup(MessageBoxType.OkCancel, MessageBoxPurpose.Buy, price, question, () => _ = Buy(product));
    }

    private async Task Buy(ShopData product)
    {
        try
        {
            await NetworkManager.Instance.RequestPromise<LocalResponse.ShopBuy>("shop/buy", new ShopBuy { ShopId = product.Id });
        }
        catch (RequestFailedException)
        {
            return;   // the player was told
        }

        // The pass came with the answer; that it is held forever is told only at the next start.
        var forever = Table.Get<TableShopBattlePass>().GetShopBattlePassForeverData(ServerDefine.IsReview);
        if (product == forever) Player.BattlePassForever = true;
        var levels = UIManager.Instance.FindPopup<BattlePassPopup>();
        levels?.Setup(initScroll: true);
        OnCloseEvent = () => levels?.Sparkle();   // behind this page nobody would see it
        if (Object.IsActive) ShowBuy();
    }

    /// <summary>The pass has just become the player's.</summary>
    public void ShowBuy()
    {
        Setup();
        _btnDog.Set("win");
        _btnDog.Add("idle", loop: true);
        Run(util.WaitAnimation(UIAnimation, "BattlePass_Buy_Popup_buy"));
    }

    public void OnClickMascot()
    {
        _btnDog.Set("buff");
        _btnDog.Add("idle", loop: true);
    }
}

/*
 * Runs a tab whose box is opened for a price, once or several times, or for a video. Setup sorts
 * the tab's draws into three fields, wires the buttons and starts loading the art; Refresh then
 * fills buttons and sure-reward counters from those fields and the current Data, so Setup must
 * come first. Paid draws go through ShopRoot.AskToBuy as a "shop/gacha" request, while a video
 * goes through AD.Show and opens ShopGachaPopup from its own callback.
 */
namespace Vantor.Client;

/// <summary>A treasure box: opened once or several times for a price, or for a video,
/// with a sure reward after so many times.</summary>
public sealed class ShopGachaContent : Component, IShopContent
{
    private ShopArt _resoureceRoot = null!;
    private ButtonController _oneTimesBtn = null!, _multiTimesBtn = null!;
    private Button _adbtnObj = null!;
    private Label _adBtnText = null!, _btnCountText = null!, _toolTipText = null!;
    private TimeTracker _adDelayTimer = null!;
    private SceneObject _adTimeObj = null!, _adAlert = null!, _toolTipBtnObj = null!, _toolTipObj = null!;
    /// <summary>How far away the sure reward is: below the button for one draw, the one for several, and the one for a video.</summary>
    private SceneObject[] _ceilingObjs = [];
    private ItemSlot[] _ceilingItems = [];
    private Label[] _ceilingTexts = [];

    [NotCloned] private ShopSettingData _data = null!;
    [NotCloned] private GachaShopData? _onePickData, _multiPickData, _adPickData;
    [NotCloned] private AdData? _adData;
    [NotCloned] private UserAdInfo? _adInfo;

    public SceneObject Body => Object;

    /// <summary>
    /// A group without draws gives an empty list, so callers need no null check.
    /// </summary>
    private static List<GachaShopData> GetDraws(ShopSettingData tab) =>
        Table.Get<TableGachaShopData>().GetGachaShopData(tab.Group) ?? [];

    public IEnumerable<string> GetPrices(ShopSettingData tab) =>
        GetDraws(tab).Where(draw => draw.Currency != "-1").Select(draw => draw.Currency);

    public void Setup(ShopSettingData tab)
    {
        _data = tab;
        var draws = GetDraws(tab);
        var paid = draws.FindAll(draw => draw.AdId == "-1" && draw.Currency != "-1");
        _onePickData = paid.FirstOrDefault();
        // The last paid draw in table order. With a single one this stays null and its button is
        // hidden; with three, the middle one gets no button.
        _multiPickData = paid.Count > 1 ? paid[^1] : null;
        _adPickData = draws.Find(draw => draw.AdId != "-1");

        _toolTipObj.SetActive(false);
        _toolTipBtnObj.SetActive(tab.ToolTipStr is not ("" or "-1"));
        if (_toolTipBtnObj.ActiveSelf) _toolTipText.Text = StringHelper.GetString(tab.ToolTipStr);

        // Both callbacks read the field at the tap, not now, so they follow a later Setup.
        _oneTimesBtn._btnAction = () => Draw(_onePickData);
        _multiTimesBtn._btnAction = () => Draw(_multiPickData);
        // Not awaited: prices and counters are filled at once, and the art comes when it is
        // loaded.
        _ = ShowArt(draws.FirstOrDefault()?.BoxResource);
        Refresh();
    }

    private async Task ShowArt(string? box)
    {
        var art = await _resoureceRoot.Show(_data);
        // The art is null when the tab has none or the player has turned to another meanwhile;
        // then no box picture is set.
        if (box != null) art?.Find("Shop_Item_Element")?.Get<Image>()?.SetSprite("Atlas_ShopItem", box);
    }

    public void Refresh()
    {
        ShowPrice(_oneTimesBtn, _onePickData);
        ShowPrice(_multiTimesBtn, _multiPickData);
        ShowVideo();
        SetCeilingObjs();
    }

    private static string Caption(GachaShopData draw) => StringHelper.GetStringFormat("상점_가챠샵_가챠버튼", draw.Count);

    private static void ShowPrice(ButtonController button, GachaShopData? draw)
    {
        // Null for two reasons: a missing draw hides the button silently, while a draw whose price
        // cannot be read hides it and is logged.
        var price = draw == null ? null : DslUtil.FirstItem(draw.Currency);
        button.Object.SetActive(price != null);
        if (price != null) button.Offer(price, Caption(draw!), isFormat: true);
        else if (draw != null) Log.Error("check currency : " + draw.Currency);
    }

    private void ShowVideo()
    {
        _adbtnObj.Object.SetActive(_adPickData != null);
        if (_adPickData == null) return;

        _adBtnText.Text = Caption(_adPickData);
        var watched = Data.AdList.Find(watched => watched.AdId == _adPickData.AdId);
        AdBtnSetting(watched, Table.Get<TableAd>().GetData(_adPickData.AdId));
    }

    private void SetCeilingObjs()
    {
        // The order must match the three _ceiling arrays, which are read with the same index.
        GachaShopData?[] draws = [_onePickData, _multiPickData, _adPickData];
        foreach (var (i, draw) in draws.Index())
        {
            bool hasSure = draw != null && draw.CeilingId != "-1";
            var sure = hasSure ? Table.Get<TableRewardCeilingData>().GetData(draw!.CeilingId) : null;
            _ceilingObjs[i].SetActive(sure != null);
            if (sure == null) continue;

            if (DslUtil.FirstItem(sure.Reward) is { } reward) _ceilingItems[i].SetItem(reward);
            // No record yet counts as no draws.
            int drawn = Data.ShopGachaCeilingCount.Find(held => held.Id == sure.Id)?.Count ?? 0;
            int needed = sure.RewardNeedCount;
            // Counts within the current round: with 10 needed, 23 drawn shows 3 of 10, and 10
            // drawn shows 0 again. The needed count must not be zero, or the remainder throws.
            _ceilingTexts[i].Text = StringHelper.GetStringFormat("아웃게임_상점_확정뽑기_남은횟수", drawn % needed, needed);
        }
    }

    private void AdBtnSetting(UserAdInfo? adInfo, AdData? adData)
    {
        // Kept in fields for the countdown below and for OnClickAdBtn, also when one of them is
        // null.
        _adInfo = adInfo;
        _adData = adData;
        _adbtnObj.Object.SetActive(adInfo != null && adData != null);
        if (adInfo == null || adData == null) return;

        var next = adData.GetNextView(adInfo, Now);
        int limit = Player.GetDailyViews(adData);
        // Means something only with a limit: for -1 and 2 watched it is -3, which is why hasMore
        // asks isLimited first.
        int left = limit - adInfo.Count;
        bool isLimited = limit != -1;
        bool hasMore = !isLimited || left > 0;

        _adbtnObj.SetButtonGrayScale(next != null || !hasMore);
        _adTimeObj.SetActive(next != null);
        _btnCountText.Object.SetActive(next == null && isLimited);
        // Math.Clamp throws when its upper bound is below the lower one, so the -1 of an unlimited
        // video must not get here.
        if (isLimited) _btnCountText.Text = StringHelper.GetStringFormat("공용스트링_횟수표기", Math.Clamp(left, 0, limit), limit);
        _adAlert.SetActive(next == null && hasMore && ShopTabElement.IsFor(_data));
        // When the wait is over the same method runs again with the kept values and works out the
        // button afresh.
        if (next != null) _adDelayTimer.CountDown(next.Value, () => AdBtnSetting(_adInfo, _adData));
    }

    // ---- buttons ----

    private void Draw(GachaShopData? draw)
    {
        if (draw == null) return;
        // Means are checked first, then room; if either fails, no question is asked and no request
        // goes out.
        if (!util.EnoughItems(DslUtil.ParseItemForm(draw.Currency), util.MessageType.Toast) || !Player.HasRoom()) return;

        var name = $"{StringHelper.GetString(_data.TabName)} x{draw.Count}";
        ShopRoot.AskToBuy(name, draw.Currency, "shop/gacha", new ShopGacha { TableId = _data.Id, GachaId = draw.Id });
    }

    public void OnClickAdBtn()
    {
        // Does nothing when the tab has no video draw, or when its ad or watch record was not
        // found.
        if (_adPickData is not { } draw || _adData is not { } ad || _adInfo is not { } watched) return;
        if (Player.GetNextDailyView(ad, watched, Now) is { } next)
        {
            AD.SayWhen(next);
            return;
        }
        // Checked before the video starts, so that the things drawn have somewhere to go.
        if (!Player.HasRoom()) return;

        AD.Show(ad, answer =>
        {
            // A failed answer shows neither box nor mark.
            if (answer.ResultCode != ProtocolEnum.ResultCode.Success) return;
            UIManager.Instance.FindPopup<ShopRoot>()?.SetAlert(_data);
            // Tells how near the sure reward is now: the answer to a video does not.
            if (draw.CeilingId != "-1") NetworkManager.Instance.Request("shop/shopinfo", new ShopInfoList());
            // Uses the draw held since the tap, so the popup fits the watched video even if the
            // tab was set up anew meanwhile.
            _ = ShopGachaPopup.Open(draw.Id, answer.Reward);
        }, isIngame: false);
    }

    public void OnClickPercent()
    {
        // The first draw of the tab gives the chances shown for all of it; without draws nothing
        // opens.
        if (GetDraws(_data) is not [var draw, ..]) return;
        UIManager.Instance.PushPopup<ShopProbabilityInformationPopup>()?.Setup(draw.RewardProb);
    }

    public void OnClickToolTip() => _toolTipObj.SetActive(!_toolTipObj.ActiveSelf);
}

namespace Vantor.Client;

// Boxes are opened here, some of them many at once.
public sealed partial class ItemInfoPopup
{
    public const int MAX_BOX_USE_COUNT = InventoryRules.BoxesAtOnce;

    private Label _useItemCountText = null!;
    private Image _lBtnImg = null!, _rBtnImg = null!;
    private int _useCount = 1;

    private int MostBoxes => (int)Math.Clamp(_targetItem?.Count ?? 1, 1, MAX_BOX_USE_COUNT);

    private void ShowUse(UserItem item)
    {
        bool isRandom = item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX && Table.Get<TableRandomboxSetting>().GetData(item.ItemId) != null;
        if (!isRandom && !(item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX && Table.Get<TableSelectBoxSetting>().GetData(item.ItemId) != null)) return;
        SetUseCount(1);
        if (isRandom && item.Count >= 2) Show(ItemInfoPopupBtns.MultiCountBtns, ItemInfoPopupBtns.MultiUseOkBtn);
        else Show(ItemInfoPopupBtns.Use);
    }

    public void ClickL() => SetUseCount(_useCount - 1);
    public void ClickR() => SetUseCount(_useCount + 1);
    public void ClickMax() => SetUseCount(MostBoxes);

    private void SetUseCount(int count)
    {
        _useCount = Math.Clamp(count, 1, MostBoxes);
        _useItemCountText.Text = $"{_useCount}";
        _lBtnImg.SetAtEnd(_useCount == 1);
        _rBtnImg.SetAtEnd(_useCount == MostBoxes);
    }

    public void OnClickUse()
    {
        if (!Player.HasRoom()) return;
        if (_targetItem is not { } item) return;
        if (item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX && Table.Get<TableRandomboxSetting>().GetData(item.ItemId) is { } box)
        {
            // Only a box that gives one thing may draw from a list that others use too.
            if (box.RewardProb is not ("" or "-1") && box.Type != RandomboxType.Single) { MessageBoxConfirm.Notify("OK팝업_아이템_데이터설정오류"); return; }
            _ = UseItem(new() { Type = item.ItemType, ItemId = item.ItemId, Value = _useCount });
        }
        else if (item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX) UIManager.Instance.PushPopup<ItemSelectionPopup>()?.Setup(item);
    }

    /// <summary>Opens boxes and shows what was in them.</summary>
    internal static async Task UseItem(UseItem request)
    {
        try
        {
            if (await NetworkManager.Instance.RequestPromise<LocalResponse.UseItem>("outgame/use-item", request) is not { ResultCode: ProtocolEnum.ResultCode.Success } answer) return;
            ReceivePacketHandler.TakeReward(answer.ItemResult);
            if (answer.ItemResult.RewardList is { Count: > 0 }) UIManager.Instance.PushPopup<CommonRewardPopup>()?.Setup(answer.ItemResult);
            UIManager.Instance.Find<EquipmentRoot>()?.Setup(false);
        }
        catch (RequestFailedException e) { Log.Error("outgame/use-item", e); }
    }
}

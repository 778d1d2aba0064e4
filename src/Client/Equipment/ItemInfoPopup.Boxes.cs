/*
 * Covers the boxes in the item popup: which use buttons appear, how many boxes are picked and the
 * request that opens them. ShowUse resets the count and picks the buttons, and the count then
 * moves between 1 and MostBoxes. OnClickUse hands a choice box to ItemSelectionPopup and sends a
 * random box itself. Both ways end in UseItem, which takes the reward and sets up the equipment
 * page again.
 */
namespace Vantor.Client;

// Boxes are opened here, some of them many at once.
public sealed partial class ItemInfoPopup
{
    public const int MAX_BOX_USE_COUNT = InventoryRules.BoxesAtOnce;

    private Label _useItemCountText = null!;
    private Image _lBtnImg = null!, _rBtnImg = null!;
    private int _useCount = 1;

    /// <summary>
    /// No target or a count of 0 still gives 1, so the upper bound never falls below the lower one
    /// in SetUseCount.
    /// </summary>
    private int MostBoxes => (int)Math.Clamp(_targetItem?.Count ?? 1, 1, MAX_BOX_USE_COUNT);

    private void ShowUse(UserItem item)
    {
        bool isRandom = RandomBox(item) != null;
        if (!isRandom && ChoiceBox(item) == null) return;

        // Drops the count left from the item shown before. The target must already be set, because
        // MostBoxes reads it.
        SetUseCount(1);
        if (isRandom && item.Count >= 2) Show(ItemInfoPopupBtns.MultiCountBtns, ItemInfoPopupBtns.MultiUseOkBtn);
        else Show(ItemInfoPopupBtns.Use);
    }

    internal static CommonSelectBoxSettingData? ChoiceBox(UserItem item) =>
        item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX ? Table.Get<TableSelectBoxSetting>().GetData(item.ItemId) : null;

    internal static CommonRandomboxSettingData? RandomBox(UserItem item) =>
        item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX ? Table.Get<TableRandomboxSetting>().GetData(item.ItemId) : null;

    public void ClickL() => SetUseCount(_useCount - 1);
    public void ClickR() => SetUseCount(_useCount + 1);
    public void ClickMax() => SetUseCount(MostBoxes);

    private void SetUseCount(int count)
    {
        // Steps past either end stay there: at 1, ClickL asks for 0 and gets 1.
        _useCount = Math.Clamp(count, 1, MostBoxes);
        _useItemCountText.Text = $"{_useCount}";
        _lBtnImg.SetAtEnd(_useCount == 1);
        _rBtnImg.SetAtEnd(_useCount == MostBoxes);
    }

    public void OnClickUse()
    {
        if (!Player.HasRoom()) return;
        if (_targetItem is not { } item) return;

        // A choice box ignores _useCount: the selection popup opens one at a time.
        if (item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX)
        {
            UIManager.Instance.PushPopup<ItemSelectionPopup>()?.Setup(item);
            return;
        }
        if (RandomBox(item) is not { } box) return;

        // Only a box that gives one thing may draw from a list that others use too.
        bool sharesList = box.RewardProb is not ("" or "-1");
        if (sharesList && box.Type != RandomboxType.Single) MessageBoxConfirm.Notify("OK팝업_아이템_데이터설정오류");
        else _ = UseItem(new() { Type = item.ItemType, ItemId = item.ItemId, Value = _useCount });
    }

    /// <summary>Opens boxes and shows what was in them.</summary>
    internal static async Task UseItem(UseItem request)
    {
        try
        {
            var answer = await NetworkManager.Instance.RequestPromise<LocalResponse.UseItem>("outgame/use-item", request);
            // Without a successful answer nothing is taken or shown.
            if (answer is not { ResultCode: ProtocolEnum.ResultCode.Success }) return;

            var reward = answer.ItemResult;
            ReceivePacketHandler.TakeReward(reward);
            // An empty reward list skips the reward popup, but the equipment page, if it is open,
            // is still set up again.
            if (reward.RewardList is { Count: > 0 }) UIManager.Instance.PushPopup<CommonRewardPopup>()?.Setup(reward);
            UIManager.Instance.Find<EquipmentRoot>()?.Setup(equipmentChange: false);
        }
        catch (RequestFailedException e)
        {
            Log.Error("outgame/use-item", e);
        }
    }
}

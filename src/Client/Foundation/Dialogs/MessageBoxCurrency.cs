/*
 * Shows an amount with its picture and passes the player's choice to the caller's callbacks. A
 * caller runs one of the two Setup forms after opening the popup; the shorter one unpacks an
 * ItemForm and ends in the longer. The purpose decides whether the confirm or the shop button
 * appears, and the click methods then use the callbacks stored last.
 */
namespace Vantor.Client;

public enum MessageBoxPurpose { Buy = 0, NotEnough = 1 }

/// <summary>Asks for a price, or offers the shop when the player can't pay it.</summary>
[UIResourceKey("Prefab/Common/Common_ConfirmPurchase_Popup")]
public sealed class MessageBoxCurrency : UIBasePopup
{
    private Atlas? atlas;
    private Image icon = null!;
    private Label value = null!, titleMessage = null!, textMessage = null!;
    private SceneObject _goConfirm = null!, _goClose = null!, _goShop = null!;
    [NotCloned] private Action? onClickOK, onClickCancel, onClickShop;

    public void Setup(
        MessageBoxType type, string message, Define.ITEM_TYPE currencyType, MessageBoxPurpose purpose, string itemId,
        int currenyValue, Action? onClickOK = null, Action? onClickCancel = null, Action? onClickShop = null,
        string? title = null)
    {
        // The message is shown as it comes, so the caller passes finished text, not a key; only
        // the default title is looked up.
        textMessage.Text = message;
        titleMessage.Text = string.IsNullOrEmpty(title) ? StringHelper.GetString("공용스트링_확인_타이틀") : title;
        value.Text = util.ToCurrency(currenyValue);

        var items = Table.Get<TableCommonItemInfo>();
        // Gems and tokens are found by their id, money by its type alone: a row with Resource "X"
        // asks the atlas for "X_Small". Other types give null, which hides the icon.
        var sprite = currencyType switch
        {
            Define.ITEM_TYPE.ITEM_TYPE_GEM => Table.Get<TableEquipmentGem>().GetData(itemId)?.Resource,
            Define.ITEM_TYPE.ITEM_TYPE_TOKEN => items.Get((int)currencyType, itemId)?.Resource,
            _ when IsMoney(currencyType) => items.Get((int)currencyType)?.Resource + "_Small",
            _ => null,
        };
        icon.Object.SetActive(sprite != null);
        // Without an atlas or a matching sprite the icon keeps its present picture.
        if (sprite != null) icon.Sprite = atlas?[sprite] ?? icon.Sprite;

        _goClose.SetActive(true);
        _goConfirm.SetActive(purpose == MessageBoxPurpose.Buy);
        _goShop.SetActive(purpose == MessageBoxPurpose.NotEnough);
        // Replaced on every Setup, null included, so no callback of an earlier use remains.
        this.onClickOK = onClickOK;
        this.onClickCancel = onClickCancel;
        this.onClickShop = onClickShop;
    }

    public void Setup(
        MessageBoxType type, MessageBoxPurpose purpose, ItemForm setting, string message,
        Action? onClickOK = null, Action? onClickCancel = null, Action? onClickShop = null, string? title = null) =>
        Setup(
            type, message, setting.itemType, purpose, setting.itemId, (int)setting.itemValue,
            onClickOK, onClickCancel, onClickShop, title);

    private static bool IsMoney(Define.ITEM_TYPE type) => type
        is Define.ITEM_TYPE.ITEM_TYPE_CASH or Define.ITEM_TYPE.ITEM_TYPE_PAID_CASH or Define.ITEM_TYPE.ITEM_TYPE_GOLD;

    public void Click_OK()
    {
        Tell(onClickOK);
        Close();
    }

    public void Click_Cancel()
    {
        Tell(onClickCancel);
        Close();
    }

    /// <summary>
    /// Unlike the other two clicks this doesn't call Close; closing is left to the callback.
    /// </summary>
    public void Click_Shop() => onClickShop?.Invoke();
}

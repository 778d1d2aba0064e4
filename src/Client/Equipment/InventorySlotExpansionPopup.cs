/*
 * Shows the bag's present and next size and buys the step between them. Setup fills the texts and
 * hooks the price button; a click checks that the player can pay, then Buy sends the request.
 * Success closes the popup, while a failed request leaves it open for another try.
 */
using System.Globalization;

namespace Vantor.Client;

/// <summary>Buys more room in the bag.</summary>
[UIResourceKey("Prefab/Equipment/Equipment_SlotExpansion_Popup")]
public sealed class InventorySlotExpansionPopup : UIBasePopup
{
    private Label _curCountText = null!, _nextCountText = null!;
    private ButtonController _costBtnController = null!;
    private Button _button = null!;

    private static InventoryOptionsData Options => Table.Get<TableInventoryOptions>().GetInventoryOptions();
    /// <summary>
    /// Read from the table at each use, and only the first item of UpgradeMaterial counts. Without
    /// one, Setup offers no price and a click buys nothing.
    /// </summary>
    private static ItemForm? Price => DslUtil.FirstItem(Options.UpgradeMaterial);

    public void Setup()
    {
        int room = Player.GetRealMaxSlotCount();
        _curCountText.Text = room.ToString(CultureInfo.InvariantCulture);
        _nextCountText.Text = (room + Options.SlotIncreaseCount).ToString(CultureInfo.InvariantCulture);
        _button.Interactable = true;
        if (Price is not { } price) return;
        _costBtnController.Offer(price);
        _costBtnController._btnAction = OnClickBuy;
    }

    public void OnClickBuy()
    {
        if (Price is { } price && util.EnoughItems([price], util.MessageType.Box)) _ = Buy();
    }

    private async Task Buy()
    {
        // Switched off before the wait for the server; only a failed request switches it on again,
        // since success closes the popup.
        _button.Interactable = false;
        try
        {
            var request = new InventorySlotBuy();
            await NetworkManager.Instance.RequestPromise<LocalResponse.InventorySlotBuy>("outgame/inventory_slot_buy", request);
            Close();
        }
        catch (RequestFailedException e)
        {
            Log.Error("outgame/inventory_slot_buy", e);
            _button.Interactable = true;
        }
    }
}

/*
 * Fills the bag of the equipment page and decides what its rows do. ItemListSetup gives the list
 * its filter, cell count and fill callbacks, then starts it. Rows of pieces send their taps to
 * OnTapRow, while ShowPiece and ShowItem both open the right popup.
 */
namespace Vantor.Client;

// The bag: a tap on a piece offers to wear it, a tap on another thing tells about it.
public sealed partial class EquipmentRoot
{
    private OwnedList _list = null!;
    private Label _slotCountText = null!;
    private SceneObject _slotExnpansionBtn = null!;

    public void ItemListSetup()
    {
        // Gems that sit in a piece are left out.
        _list.ShowsItem = item => item.ItemType != Define.ITEM_TYPE.ITEM_TYPE_GEM || Player.ContainEquipmentSlotGem(item.Seq) == null;
        _list.Cells = _ => Player.GetInventoryMaxSlotCount();
        _list.FillPiece = FillPiece;
        _list.FillItem = FillItem;
        _list.Setup();
        _slotCountText.Text = OwnedList.Room;
        _slotExnpansionBtn.SetActive(Player.isUsingUpgradeInventorySlot());
    }

    public void SetListItem() => _list.SetListItem();

    private void FillPiece(ItemSlot row, UserEquipment piece)
    {
        bool isWorn = Player.ContainSameEquipmentUserSlot(piece.Seq);
        // A worn piece gets neither mark, and GainsBy isn't asked for it. The action is null
        // because the gestures below handle the taps.
        row.SetEquipment_Inventory(
            piece,
            isUse: isWorn,
            isSelect: false,
            isNew: !isWorn,
            isTranscendence: !isWorn && Player.GainsBy(piece),
            action: null,
            showExpBar: false);
        row.ListenToGestures(() => OnTapRow(row, piece), () => ShowPiece(row, piece), () => OnHoldEnded(row));
    }

    private void FillItem(ItemSlot row, UserItem item)
    {
        // Goes by ItemId, so items with the same id share the mark.
        bool isNew = Player.EquipmentItemAlert.ContainsKey(item.ItemId);
        row.SetItem(item, ShowItem, countView: true, isNew: isNew);
    }

    private void ShowPiece(ItemSlot row, UserEquipment piece)
    {
        RightPopupState = true;
        ShowInfo(_rightPopup, piece);
        row.SetNewMark(false);
        // The server still hears of it: Setup has already noted the Seq in _refreshIsNewList,
        // which OnPop sends.
        piece.IsNew = false;
        _list.ShowMarks();
    }

    private void ShowItem(UserItem item)
    {
        RightPopupState = true;
        _rightPopup.TargetItem = item;
        _rightPopup.Setup(ItemInfoPopup.StateFor(item), isClose: false);
    }
}

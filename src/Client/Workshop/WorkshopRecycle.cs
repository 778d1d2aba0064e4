/*
 * Lists the picked pieces and items in one scroll and asks for them to be taken apart. The
 * selection belongs to the page: Setup, the rows and the request all read it from there. After one
 * or two questions SendProtocol sends it, and ReceivePacketHandler.EquipmentRecycle takes the
 * answer. The socket panel uses the ToForm methods too.
 */
namespace Vantor.Client;

/// <summary>Takes pieces and gems apart. There is no preview: what comes out is seen afterwards.</summary>
public sealed class WorkshopRecycle : WorkshopPanel
{
    private SceneObject _disassembleResultObj = null!, _board = null!;
    private ScrollArea _rect = null!;
    private InfiniteScroll _picked = null!;

    public override void Setup()
    {
        int count = Materials.Count + Page._materialItemInfo.Count;
        _disassembleResultObj.SetActive(count == 0);
        _board.SetActive(count > 0);
        _picked.OnFill = OnFilledItem;
        _picked.InitData(count, firstSetting: false);
        if (count > 0) _rect.NormalizedY = 0;
    }

    /// <summary>A tap takes the thing back.</summary>
    private void OnFilledItem(int index, ScrollItem row)
    {
        var slot = (ItemSlot)row;
        // Pieces come first, then items: with 3 pieces picked, row 2 is the last piece and row 3
        // is item 0. The count in Setup is the sum of both lists to match.
        if (index < Materials.Count) slot.SetEquipment(Materials[index], isInit: false, (piece, _, _) => Page.Unpick(piece));
        else slot.SetItem(Page._materialItemInfo[index - Materials.Count], Page.SelectItemProcess, countView: false);
    }

    public void OnclickClearMaterials() => Page.ReleaseTarget();

    public void OnClickRecycleOnBtn()
    {
        MessageBoxConfirm.Ask("작업실_분해_확인", () =>
        {
            // Asks a second time if even one piece has been reinforced or lifted, as that work
            // would be lost with it.
            bool isWorkedOn = Materials.Exists(piece => piece.ReinforceExp > 0 || piece.TranscendenceValue > 0);
            if (isWorkedOn) MessageBoxConfirm.Ask("작업실_재료사용확인", SendProtocol);
            else SendProtocol();
        });
    }

    private void SendProtocol()
    {
        List<ItemForm> materials = [.. Materials.Select(ToForm), .. Page._materialItemInfo.Select(ToForm)];
        NetworkManager.Instance.Request("equipment/recycle", new EquipmentRecycle { MaterialEquipments = materials });
    }

    /// <summary>How requests name what is used up.</summary>
    internal static ItemForm ToForm(UserEquipment piece) => new()
    {
        itemType = Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT,
        itemId = piece.EquipmentId,
        itemValue = 1,
        ReinforceValue = piece.GetReinforceLevel(),
        TranscendenceValue = piece.TranscendenceValue,
        SeqId = piece.Seq,
    };

    /// <summary>
    /// Names the whole stack by its Count, whereas a piece always counts as 1.
    /// </summary>
    internal static ItemForm ToForm(UserItem item) => new()
    {
        itemType = item.ItemType,
        itemId = item.ItemId,
        itemValue = item.Count,
        SeqId = item.Seq,
    };
}

/*
 * Lets the player pick a set number of rewards from a choice box and then opens one such box.
 * Setup loads the choices and the limit, and the scroll asks OnFilledItem for each row. A tap goes
 * from the slot through its event to OnSelectItem, which updates selectList, the record that rows,
 * button and counter are drawn from. OnClickReceive sends that list through ItemInfoPopup.UseItem.
 */
namespace Vantor.Client;

/// <summary>Lets the player choose what to take out of a box.</summary>
[UIResourceKey("Prefab/Equipment/Equipment_ItemSelection_popup")]
public sealed class ItemSelectionPopup : UIBasePopup
{
    private Button _receiveBtn = null!;
    private InfiniteScroll _itemListScroll = null!;
    private Label beforeText = null!;
    [NotCloned] private List<SelectBoxProbData> tableDatas = [];
    /// <summary>What was chosen, in that order.</summary>
    [NotCloned] private readonly List<string> selectList = [];
    [NotCloned] private UserItem targetItem = null!;
    private int limitCount;

    public void Setup(UserItem box)
    {
        targetItem = box;
        tableDatas = Table.Get<TableSelectBox>().GetDatas(box.ItemId);
        limitCount = Table.Get<TableSelectBoxSetting>().GetData(box.ItemId)?.SelectCount ?? 0;
        // Choices, limit and an empty selection must be in place before InitData, since filling a
        // row reads them.
        selectList.Clear();
        _itemListScroll.OnFill = OnFilledItem;
        _itemListScroll.InitData(tableDatas.Count, firstSetting: true);
        ShowHowMany();
    }

    private void OnFilledItem(int index, ScrollItem row)
    {
        var choice = tableDatas[index];
        // A row shows only the first item of its reward cell. A cell that yields none is logged,
        // and the row is left without new content.
        if (DslUtil.ParseItemForm(choice.Reward) is not [var item, ..])
        {
            Log.Error(choice.Reward + " is Null");
            return;
        }
        var slot = (ItemSelectionSlot)row;
        slot.SetItem(choice.SelectID, item);
        // The mark comes from selectList and not from the row, because a scrolled row can be
        // filled again for another choice.
        slot.OnItemSelect(selectList.Contains(choice.SelectID));
        slot.OnSelectItem_Event = OnSelectItem;
    }

    private void OnSelectItem(ItemSelectionSlot row)
    {
        // Remove is test and action in one: true means the choice was there and is now unpicked.
        // With a limit of 2 and A, B chosen, C is refused with a toast; tapping A leaves B, and C
        // then gives B, C.
        bool wasChosen = selectList.Remove(row._selectID);
        if (!wasChosen)
        {
            if (selectList.Count >= limitCount)
            {
                UIManager.Instance.SetToastMessage("토스트_선택상자_개수초과");
                return;
            }
            selectList.Add(row._selectID);
        }
        row.OnItemSelect(!wasChosen);
        ShowHowMany();
    }

    /// <summary>How many are still to be chosen. The box opens when it is none.</summary>
    private void ShowHowMany()
    {
        // The button needs the exact number: with a limit of 3 and one chosen it stays locked and
        // the text says 2. The call takes true for locked, hence the negation.
        bool isOpen = selectList.Count == limitCount;
        _receiveBtn.SetButtonGrayScaleAndEnable(!isOpen);

        int left = Math.Max(0, limitCount - selectList.Count);
        beforeText.Text = StringHelper.GetStringFormat("아웃게임_선택박스_아이템선택_수량", left);
    }

    public void OnClickReceive()
    {
        // The chosen ids are copied, so the request does not share selectList, which the next
        // Setup clears.
        var request = new UseItem
        {
            Type = targetItem.ItemType,
            ItemId = targetItem.ItemId,
            Value = 1,
            SelectedList = [.. selectList],
        };
        // Not awaited: UseItem is static and needs nothing from this popup, which closes at once
        // while the request runs on.
        _ = ItemInfoPopup.UseItem(request);
        Close();
    }

    public void OnClickClose() => Close();
}

/// <summary>One of the things to choose from.</summary>
public sealed class ItemSelectionSlot : ScrollItem
{
    private ItemSlot itemIcon = null!;
    private Label _name = null!;
    private SceneObject Button_Before = null!, Button_After = null!;
    [NotCloned] public Action<ItemSelectionSlot>? OnSelectItem_Event;
    public string _selectID { get; private set; } = "";

    public void SetItem(string selectID, ItemForm item)
    {
        _selectID = selectID;
        itemIcon.SetItem(item);
        _name.Text = StringHelper.GetItemName(item.itemType, item.itemId) ?? "";
    }

    /// <summary>
    /// Passes the slot itself, so that the handler can read _selectID and update the marks. Before
    /// a handler is hooked, a tap does nothing.
    /// </summary>
    public void OnClickSelect() => OnSelectItem_Event?.Invoke(this);

    public override void OnItemSelect(bool selected)
    {
        itemIcon.SetSelect(selected);
        Button_Before.SetActive(!selected);
        Button_After.SetActive(selected);
    }
}

namespace Vantor.Client;

// All that the player owns: equipment first, then other things, then the free places of the bag.
public sealed partial class EquipmentRoot
{
    public enum TabState { All, Equipment, Gem, Etc, Length }

    private Toggle[] _toggles = [];
    private InfiniteScroll _scroll = null!;
    private DropDown _dropdownGradeReinforce = null!, _dropdownEquipmentType = null!;
    private Label _slotCountText = null!;
    private SceneObject _slotExnpansionBtn = null!, _equipmentTabAlert = null!, _itemTabAlert = null!;
    private TabState _tab;
    [NotCloned] private readonly List<UserEquipment> _listEquipment = [];
    [NotCloned] private readonly List<UserItem> _listItem = [];

    public void ItemListSetup()
    {
        for (int i = 0; i < _toggles.Length; i++)
        {
            var tab = (TabState)i;
            _toggles[i].Changed = on => { if (on) OnChangeTab(tab); };
        }
        _dropdownEquipmentType.Options = [.. new[] { "장비_필터_전체", "장비_필터_무기", "장비_필터_방어구", "장비_필터_보조장비", "장비_필터_액세서리", "장비_필터_시즌" }.Select(key => StringHelper.GetString(key))];
        _dropdownEquipmentType.Changed = _dropdownGradeReinforce.Changed = _ => SetListItem();
        _scroll.OnFill = OnFilledItem;
        SetSortOptions();
        SetListItem();
        int used = Player.GetUsingCurSlotCount(), room = Player.GetRealMaxSlotCount();
        _slotCountText.Text = room < used ? $"<color='#FF0000'>{used}</color>/{room}" : $"{used}/{room}";
        _slotExnpansionBtn.SetActive(Player.isUsingUpgradeInventorySlot());
    }

    private void OnChangeTab(TabState tab)
    {
        _tab = tab;
        SetSortOptions();
        SetListItem();
    }

    /// <summary>Gems have no level to sort by.</summary>
    private void SetSortOptions()
    {
        string[] keys = ["인벤토리_필터_높은등급순", "인벤토리_필터_낮은등급순", "인벤토리_필터_높은강화순", "인벤토리_필터_낮은강화순"];
        _dropdownGradeReinforce.Options = [.. keys.Take(_tab == TabState.Gem ? 2 : 4).Select(key => StringHelper.GetString(key))];
    }

    public void SetListItem()
    {
        _dropdownEquipmentType.Object.SetActive(_tab is TabState.All or TabState.Equipment);
        _dropdownGradeReinforce.Object.SetActive(_tab != TabState.Etc);
        _selectSetEquipmentSlot = null;
        _listEquipment.Clear();
        _listItem.Clear();
        if (_tab is TabState.All or TabState.Equipment)
        {
            var filter = (EquipmentType)(_dropdownEquipmentType.Value - 1);
            _listEquipment.AddRange(Sorted(Player.UserEquipmentList.Where(piece => filter == EquipmentType.None || piece.GetEquipmentType() == filter)));
        }
        if (_tab != TabState.Equipment) _listItem.AddRange(Sorted(Player.UserItemList.Where(IsListed)));
        _equipmentTabAlert.SetActive(_listEquipment.Exists(piece => piece.IsNew));
        _scroll.InitData(Player.GetInventoryMaxSlotCount(), false);
    }

    private bool IsListed(UserItem item)
    {
        bool isGem = item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_GEM;
        return isGem ? _tab != TabState.Etc && Player.ContainEquipmentSlotGem(item.Seq) == null : _tab != TabState.Gem && item.Count != 0;
    }

    private bool IsDescending => _dropdownGradeReinforce.Value is 0 or 2;

    /// <summary>What is worn always leads.</summary>
    private IEnumerable<UserEquipment> Sorted(IEnumerable<UserEquipment> pieces)
    {
        bool byGrade = _dropdownGradeReinforce.Value < 2;
        return pieces.OrderByDescending(piece => Player.ContainSameEquipmentUserSlot(piece.Seq)).ThenBy(piece =>
            (IsDescending ? -1 : 1) * (byGrade ? (int)(piece.GetEquipmentData()?.Grade ?? 0) : piece.GetReinforceLevel()));
    }

    /// <summary>Gems follow the other things, sorted by their grade.</summary>
    private IEnumerable<UserItem> Sorted(IEnumerable<UserItem> items) => items.OrderBy(item =>
        item.ItemType != Define.ITEM_TYPE.ITEM_TYPE_GEM ? int.MinValue
        : (_dropdownGradeReinforce.Value == 0 ? -1 : 1) * (int)(Table.Get<TableEquipmentGem>().GetData(item.ItemId)?.Grade ?? 0));

    public void OnFilledItem(int index, ScrollItem row)
    {
        var slot = (ItemSlot)row;
        if (index < _listEquipment.Count)
        {
            var piece = _listEquipment[index];
            slot.Object.Name = piece.EquipmentId;   // scripts name what they tap
            bool isWorn = Player.ContainSameEquipmentUserSlot(piece.Seq);
            slot.SetEquipment_Inventory(piece, isWorn, false, !isWorn, false, null, false);
            slot.ListenToGestures(() => OnTapRow(slot, piece), () => ShowPiece(slot, piece), () => OnHoldEnded(slot));
        }
        else if (index - _listEquipment.Count < _listItem.Count)
        {
            var item = _listItem[index - _listEquipment.Count];
            slot.Object.Name = item.ItemId;
            slot.SetItem(item, ShowItem, true, isNew: Player.EquipmentItemAlert.ContainsKey(item.ItemId));
        }
        else slot.SetEmpty(-1, null);
    }

    private void ShowPiece(ItemSlot row, UserEquipment piece)
    {
        RightPopupState = true;
        ShowInfo(_rightPopup, piece);
        row.SetNewMark(false);
        piece.IsNew = false;
    }

    private void ShowItem(UserItem item)
    {
        RightPopupState = true;
        _rightPopup.TargetItem = item;
        _rightPopup.Setup(item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_GEM ? ItemInfoState.Gem : ItemInfoState.Etc, false);
    }
}

namespace Vantor.Client;

/// <summary>The tabs of what a player owns.</summary>
public enum TabState { All, Equipment, Gem, Etc, Length }

/// <summary>All that the player owns, with its tabs, a filter and an order: equipment first, then other things, then free places.
/// The equipment room and the workshop hold it, say what belongs into it and fill its rows.</summary>
public sealed class OwnedList : Component
{
    private Toggle[] _toggles = [];
    private InfiniteScroll _scroll = null!;
    private DropDown _dropdownGradeReinforce = null!, _dropdownEquipmentType = null!;
    private SceneObject _empty = null!;
    private Label _emptyText = null!;
    public SceneObject _equipmentTabAlert = null!, _itemTabAlert = null!;
    [NotCloned] private readonly List<UserEquipment> _listEquipment = [];
    [NotCloned] private readonly List<UserItem> _listItem = [];

    /// <summary>Whether a thing belongs into the list; the tab and the filter are looked after.</summary>
    [NotCloned] public Func<UserEquipment, bool> ShowsPiece = _ => true;
    [NotCloned] public Func<UserItem, bool> ShowsItem = _ => true;
    /// <summary>Pieces with a lower number lead, whatever the order is.</summary>
    [NotCloned] public Func<UserEquipment, int> Rank = _ => 0;
    [NotCloned] public Action<ItemSlot, UserEquipment> FillPiece = (_, _) => { };
    [NotCloned] public Action<ItemSlot, UserItem> FillItem = (_, _) => { };
    /// <summary>The cells for so many things.</summary>
    [NotCloned] public Func<int, int> Cells = things => things;
    /// <summary>Whether the tab of the pieces tells of new ones.</summary>
    public bool MarksNew { get; set; }
    /// <summary>What an empty list says.</summary>
    [NotCloned] public Func<string> EmptyKey = () => "";

    public TabState _tab { get; private set; }
    public IReadOnlyList<UserEquipment> Pieces => _listEquipment;

    /// <summary>The used and all places of the bag; red when more is in it than fits.</summary>
    public static string Room
    {
        get
        {
            int used = Player.GetUsingCurSlotCount(), room = Player.GetRealMaxSlotCount();
            return room < used ? $"<color='#FF0000'>{used}</color>/{room}" : $"{used}/{room}";
        }
    }

    /// <summary>To filter equipment by: all, then a kind each, as far as there can be any.</summary>
    public static List<string> KindsUpTo(EquipmentType last) =>
        [.. new[] { "장비_필터_전체", "장비_필터_무기", "장비_필터_방어구", "장비_필터_보조장비", "장비_필터_액세서리", "장비_필터_시즌" }.Take((int)last + 2).Select(key => StringHelper.GetString(key))];

    public void Setup()
    {
        for (int i = 0; i < _toggles.Length; i++)
        {
            var tab = (TabState)i;
            _toggles[i].Changed = on => { if (on) OnChangeTab(tab); };
        }
        _dropdownEquipmentType.Options = KindsUpTo(Player.HasOpened(Define.ContentsUnlockType.MultiMode) ? EquipmentType.Season : EquipmentType.Accessory);
        _dropdownEquipmentType.Changed = _dropdownGradeReinforce.Changed = _ => SetListItem();
        _scroll.OnFill = OnFilledItem;
        SetSortOptions();
        SetListItem();
    }

    /// <summary>Shows everything again, in place of what was looked for last.</summary>
    public void ShowAll()
    {
        _toggles[(int)TabState.All].SetSilently(true);
        _dropdownEquipmentType.SetSilently(0);
        OnChangeTab(TabState.All);
    }

    private void OnChangeTab(TabState tab)
    {
        _tab = tab;
        SetSortOptions();
        SetListItem();
    }

    /// <summary>Gems have no level to sort by: the highest one is then the highest grade.</summary>
    private void SetSortOptions()
    {
        if (_tab == TabState.Gem) _dropdownGradeReinforce.SetSilently(_dropdownGradeReinforce.Value % 2);
        string[] keys = ["인벤토리_필터_높은등급순", "인벤토리_필터_낮은등급순", "인벤토리_필터_높은강화순", "인벤토리_필터_낮은강화순"];
        _dropdownGradeReinforce.Options = [.. keys.Take(_tab == TabState.Gem ? 2 : 4).Select(key => StringHelper.GetString(key))];
    }

    /// <summary>Takes the things from the player anew.</summary>
    public void SetListItem()
    {
        _dropdownEquipmentType.Object.SetActive(_tab is TabState.All or TabState.Equipment);
        _dropdownGradeReinforce.Object.SetActive(_tab != TabState.Etc);
        _listEquipment.Clear();
        _listItem.Clear();
        if (_tab is TabState.All or TabState.Equipment)
        {
            var filter = (EquipmentType)(_dropdownEquipmentType.Value - 1);
            _listEquipment.AddRange(Sorted(Player.UserEquipmentList.Where(piece => (filter == EquipmentType.None || piece.GetEquipmentType() == filter) && ShowsPiece(piece))));
        }
        if (_tab != TabState.Equipment) _listItem.AddRange(Sorted(Player.UserItemList.Where(item => IsOfTab(item) && ShowsItem(item))));
        _equipmentTabAlert.SetActive(MarksNew && _listEquipment.Exists(piece => piece.IsNew));
        int things = _listEquipment.Count + _listItem.Count, cells = Cells(things);
        _empty.SetActive(cells == 0);
        if (cells == 0) _emptyText.Text = StringHelper.GetString(EmptyKey());
        _scroll.InitData(cells, false);
    }

    /// <summary>Fills what is in sight again, in its place.</summary>
    public void Refresh() => _scroll.UpdateVisible();

    private bool IsOfTab(UserItem item) => item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_GEM ? _tab != TabState.Etc : _tab != TabState.Gem && item.Count != 0;

    /// <summary>What is worn leads among its like.</summary>
    private IEnumerable<UserEquipment> Sorted(IEnumerable<UserEquipment> pieces)
    {
        var (byGrade, descending) = (_dropdownGradeReinforce.Value < 2, _dropdownGradeReinforce.Value is 0 or 2);
        return pieces.OrderBy(Rank).ThenByDescending(piece => Player.ContainSameEquipmentUserSlot(piece.Seq)).ThenBy(piece =>
            (descending ? -1 : 1) * (byGrade ? (int)(piece.GetEquipmentData()?.Grade ?? 0) : piece.GetReinforceLevel()));
    }

    /// <summary>Gems follow the other things, sorted by their grade.</summary>
    private IEnumerable<UserItem> Sorted(IEnumerable<UserItem> items) => items.OrderBy(item =>
        item.ItemType != Define.ITEM_TYPE.ITEM_TYPE_GEM ? int.MinValue
        : (_dropdownGradeReinforce.Value == 0 ? -1 : 1) * (int)(item.GetGemData()?.Grade ?? 0));

    private void OnFilledItem(int index, ScrollItem row)
    {
        var slot = (ItemSlot)row;
        slot.OnClickItemEvent = null;
        if (index < _listEquipment.Count)
        {
            var piece = _listEquipment[index];
            // Scripts name what they tap: comet_sabre, comet_sabre 2 ...
            int same = _listEquipment.Take(index).Count(before => before.EquipmentId == piece.EquipmentId);
            slot.Object.Name = same == 0 ? piece.EquipmentId : $"{piece.EquipmentId} {same + 1}";
            FillPiece(slot, piece);
        }
        else if (index - _listEquipment.Count < _listItem.Count)
        {
            slot.Object.Name = _listItem[index - _listEquipment.Count].ItemId;
            FillItem(slot, _listItem[index - _listEquipment.Count]);
        }
        else slot.SetEmpty(-1, null);
    }
}

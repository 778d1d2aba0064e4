namespace Vantor.Client;

/// <summary>The tabs of what a player owns.</summary>
public enum TabState { All, Equipment, Gem, Etc, Length }

/// <summary>
/// All that the player owns, with its tabs, a filter and an order: equipment first, then other things, then free places.
/// The equipment room and the workshop hold it, say what belongs into it and fill its rows.
/// </summary>
public sealed class OwnedList : Component
{
    private Toggle[] _toggles = [];
    private InfiniteScroll _scroll = null!;
    private DropDown _dropdownGradeReinforce = null!, _dropdownEquipmentType = null!;
    private SceneObject _empty = null!;
    private Label _emptyText = null!;
    private SceneObject _equipmentTabAlert = null!, _gemTabAlert = null!, _itemTabAlert = null!;
    [NotCloned] private readonly List<UserEquipment> _listEquipment = [];
    [NotCloned] private readonly List<UserItem> _listItem = [];

    /// <summary>Whether a thing belongs into the list at all. Its tab and its filter leave out more.</summary>
    [NotCloned] public Func<UserEquipment, bool> ShowsPiece = _ => true;
    [NotCloned] public Func<UserItem, bool> ShowsItem = _ => true;
    /// <summary>Pieces with a lower number lead, whatever the order is.</summary>
    [NotCloned] public Func<UserEquipment, int> Rank = _ => 0;
    [NotCloned] public Action<ItemSlot, UserEquipment> FillPiece = (_, _) => { };
    [NotCloned] public Action<ItemSlot, UserItem> FillItem = (_, _) => { };
    /// <summary>How many cells there are for a number of things: the bag also shows its free places.</summary>
    [NotCloned] public Func<int, int> Cells = things => things;
    /// <summary>Whether tabs are marked in which something is new.</summary>
    public bool MarksNew { get; set; }
    /// <summary>What an empty list says.</summary>
    [NotCloned] public Func<string> EmptyKey = () => "";

    public TabState _tab => (TabState)Math.Max(0, Array.FindIndex(_toggles, toggle => toggle.IsOn));
    public IReadOnlyList<UserEquipment> Pieces => _listEquipment;

    /// <summary>The used and all places of the bag; red when more is in it than fits.</summary>
    public static string Room
    {
        get
        {
            int used = Player.GetUsingCurSlotCount();
            int room = Player.GetRealMaxSlotCount();
            return room < used ? $"<color='#FF0000'>{used}</color>/{room}" : $"{used}/{room}";
        }
    }

    /// <summary>The choices of a filter: all equipment, then each kind up to the last one that there can be.</summary>
    public static List<string> KindsUpTo(EquipmentType last)
    {
        string[] keys =
        [
            "장비_필터_전체", "장비_필터_무기", "장비_필터_방어구", "장비_필터_보조장비", "장비_필터_액세서리", "장비_필터_시즌",
        ];
        int kinds = (int)last + 1;
        return keys.Take(1 + kinds).Select(StringHelper.GetString).ToList();
    }

    public void Setup()
    {
        foreach (var toggle in _toggles)
        {
            toggle.Changed = on =>
            {
                if (on) ShowTab();
            };
        }

        bool hasRaces = Player.HasOpened(Define.ContentsUnlockType.MultiMode);
        _dropdownEquipmentType.Options = KindsUpTo(hasRaces ? EquipmentType.Season : EquipmentType.Accessory);
        _dropdownEquipmentType.Changed = _ => SetListItem();
        _dropdownGradeReinforce.Changed = _ => SetListItem();
        _scroll.OnFill = OnFilledItem;
        SetSortOptions();
        SetListItem();
    }

    /// <summary>Shows everything again, in place of what was looked for last.</summary>
    public void ShowAll()
    {
        LeaveNothingOut();
        ShowTab();
    }

    /// <summary>The same for a page that has yet to fill the list.</summary>
    public void LeaveNothingOut()
    {
        _toggles[(int)TabState.All].SetSilently(true);
        _dropdownEquipmentType.SetSilently(0);
    }

    private void ShowTab()
    {
        SetSortOptions();
        SetListItem();
    }

    /// <summary>Gems have no level to sort by.</summary>
    private void SetSortOptions()
    {
        bool hasLevels = _tab != TabState.Gem;
        // By level (2 and 3) becomes by grade (0 and 1), in the same direction.
        if (!hasLevels) _dropdownGradeReinforce.SetSilently(_dropdownGradeReinforce.Value % 2);

        string[] keys = ["인벤토리_필터_높은등급순", "인벤토리_필터_낮은등급순", "인벤토리_필터_높은강화순", "인벤토리_필터_낮은강화순"];
        _dropdownGradeReinforce.Options = keys.Take(hasLevels ? 4 : 2).Select(StringHelper.GetString).ToList();
    }

    /// <summary>Takes the things from the player anew.</summary>
    public void SetListItem()
    {
        bool showsPieces = _tab is TabState.All or TabState.Equipment;
        _dropdownEquipmentType.Object.SetActive(showsPieces);
        _dropdownGradeReinforce.Object.SetActive(_tab != TabState.Etc);

        _listEquipment.Clear();
        if (showsPieces) _listEquipment.AddRange(Sorted(Player.UserEquipmentList.Where(IsOfKind).Where(ShowsPiece)));

        _listItem.Clear();
        _listItem.AddRange(Sorted(Player.UserItemList.Where(IsOfTab).Where(ShowsItem)));

        int cells = Cells(_listEquipment.Count + _listItem.Count);
        _empty.SetActive(cells == 0);
        if (cells == 0) _emptyText.Text = StringHelper.GetString(EmptyKey());
        _scroll.InitData(cells, firstSetting: false);
        if (MarksNew) ShowMarks();
    }

    /// <summary>Shows which tabs have something new.</summary>
    public void ShowMarks()
    {
        var newItems = Player.GetNewItems();
        _equipmentTabAlert.SetActive(Player.HasNewPiece());
        _gemTabAlert.SetActive(newItems.Exists(IsGem));
        _itemTabAlert.SetActive(newItems.Exists(item => !IsGem(item)));
    }

    /// <summary>Fills what is in sight again, in its place.</summary>
    public void Refresh() => _scroll.UpdateVisible();

    private bool IsOfKind(UserEquipment piece)
    {
        var kind = (EquipmentType)(_dropdownEquipmentType.Value - 1);
        return kind == EquipmentType.None || piece.GetEquipmentType() == kind;
    }

    private bool IsOfTab(UserItem item) => _tab switch
    {
        TabState.Equipment => false,
        TabState.Gem => IsGem(item),
        TabState.Etc => !IsGem(item) && item.Count != 0,
        _ => IsGem(item) || item.Count != 0,
    };

    private static bool IsGem(UserItem item) => item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_GEM;

    /// <summary>By rank, then what is worn, then in the chosen order.</summary>
    private IEnumerable<UserEquipment> Sorted(IEnumerable<UserEquipment> pieces)
    {
        var ordered = pieces
            .OrderBy(Rank)
            .ThenByDescending(piece => Player.ContainSameEquipmentUserSlot(piece.Seq));

        return _dropdownGradeReinforce.Value switch
        {
            0 => ordered.ThenByDescending(Grade),
            1 => ordered.ThenBy(Grade),
            2 => ordered.ThenByDescending(piece => piece.GetReinforceLevel()),
            _ => ordered.ThenBy(piece => piece.GetReinforceLevel()),
        };

        static EquipmentGrade? Grade(UserEquipment piece) => piece.GetEquipmentData()?.Grade;
    }

    /// <summary>Gems follow the other things, sorted by their grade.</summary>
    private IEnumerable<UserItem> Sorted(IEnumerable<UserItem> items)
    {
        var ordered = items.OrderBy(IsGem);
        return _dropdownGradeReinforce.Value == 0 ? ordered.ThenByDescending(Grade) : ordered.ThenBy(Grade);

        static EquipmentGrade? Grade(UserItem item) => IsGem(item) ? item.GetGemData()?.Grade : null;
    }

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
        else if (index < _listEquipment.Count + _listItem.Count)
        {
            var item = _listItem[index - _listEquipment.Count];
            slot.Object.Name = item.ItemId;
            FillItem(slot, item);
        }
        else
        {
            slot.SetEmpty(index: -1, action: null);
        }
    }
}

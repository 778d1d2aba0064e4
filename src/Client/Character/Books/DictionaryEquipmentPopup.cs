/*
 * Lists the equipment rows marked for the book, filtered by kind and sorted by grade, and opens a
 * large view of the piece that is tapped. Setup loads the rows, and Fill rebuilds _sortList and
 * the scroll whenever the kind or the sorting changes. The view popup keeps no list of its own: it
 * reads the book's _sortList by index, so its arrows follow the filter and order of the page.
 */
namespace Vantor.Client;

/// <summary>Every piece of equipment at its best, whether the player has it or not.</summary>
[UIResourceKey("Prefab/Dictionary/Dictionary_Equipment")]
public sealed class DictionaryEquipmentPopup : DictionaryBook
{
    /// <summary>All, then a kind each.</summary>
    private DropDown _kind = null!;
    /// <summary>On: the best first.</summary>
    private Toggle _gradeToggle = null!;
    private InfiniteScroll _scroll = null!;

    [NotCloned] private List<EquipmentData> _equipmentList = [];
    [NotCloned] internal List<EquipmentData> _sortList = [];

    public override void Setup()
    {
        _equipmentList = Table.Get<TableEquipment>().GetRows().FindAll(row => row.Dictionary == 1);
        // At least one row must be marked for the book, since Max has no value to give for an
        // empty list.
        _kind.Options = OwnedList.KindsUpTo(_equipmentList.Max(row => row.Type));   // a season's gear stands in no book
        _kind.Changed = _ => Fill();
        _gradeToggle.Changed = _ => Fill();
        _scroll.OnFill = OnFillItem;
        Fill();
    }

    private void OnFillItem(int index, ScrollItem cell)
    {
        // The index is a place in _sortList, not in _equipmentList. The card gets the same index,
        // and a tap on it hands the index on to View.
        var piece = util.GetDicionaryCardUserEquipment(_sortList[index]);
        ((CommonNormalCard)cell).SetEquipmentSkill(piece, index, CardSettingOption.OnlyCardStat, onclickCard: i => _ = View(i));
    }

    private void Fill()
    {
        // The first option stands for all kinds, so option 0 becomes -1, option 1 becomes kind 0,
        // and so on.
        FilterEquipment(_kind.Value - 1);
        _scroll.InitData(_sortList.Count, firstSetting: true);
    }

    /// <param name="type">an <see cref="EquipmentType"/>, or -1 for all</param>
    public List<EquipmentData> FilterEquipment(int type)
    {
        var kept = _equipmentList.Where(row => type == -1 || (int)row.Type == type);
        // Both sorts are stable, so pieces of equal grade keep the order of the table in either
        // direction.
        var sorted = _gradeToggle.IsOn ? kept.OrderByDescending(row => row.Grade) : kept.OrderBy(row => row.Grade);
        _sortList = sorted.ToList();
        return _sortList;
    }

    private async Task View(int index)
    {
        var popup = await UIManager.Instance.PushPopupAsync<DictionaryEquipmentViewPopup>();
        popup?.Setup(this, index);
    }
}

/// <summary>A piece from the book.</summary>
[UIResourceKey("Prefab/Dictionary/Dictionary_ItemDetails_Popup")]
public sealed class DictionaryEquipmentViewPopup : UIBasePopup
{
    private CommonNormalCard _card = null!;
    private Label _textGrade = null!, _textEquipmentName = null!, _textDesc = null!;
    private Label _limitText = null!, _limitValueText = null!;
    private CharacterStat _stat = null!;
    private Image _statSign = null!;
    private SceneObject _limitObj = null!;

    [NotCloned] private DictionaryEquipmentPopup _parent = null!;
    private int _index;

    /// <summary>
    /// The arrows come through here too, with the same book and a new index. The index must lie
    /// within the book's _sortList.
    /// </summary>
    public void Setup(DictionaryEquipmentPopup book, int index)
    {
        _parent = book;
        _index = index;
        Setup(util.GetDicionaryCardUserEquipment(book._sortList[index]));
    }

    private void Setup(UserEquipment equipment)
    {
        if (equipment.GetEquipmentData() is not { } row) return;
        _card.SetEquipmentSkill(equipment, index: -1, CardSettingOption.OnlyCardStat);
        _textGrade.Text = StringHelper.GetString($"공용스트링_장비등급_{(int)row.Grade}");
        _textEquipmentName.Text = StringHelper.GetString(row.Name);
        _textDesc.Text = StringHelper.GetString(row.Desc);
        _statSign.ShowStat(row.StatType);
        _stat.Setup(row.StatType, equipment.GetBasicStatusValue(containRecommandLv: false));

        var limit = equipment.GetLimitLvData();
        // Without a current character or a limit row the comparison is false, so limit is set
        // wherever isLimited is true.
        bool isLimited = Player.GetCurrentCharacter()?.Level < limit?.LimitCharacterLevel;
        _limitObj.SetActive(isLimited);
        if (!isLimited) return;
        _limitText.Text = $"Lv.{limit!.LimitCharacterLevel}";
        // The text tells what is left of the stats, not what is lost: a StatPenalty of 30 is shown
        // as 70.
        _limitValueText.Text = StringHelper.GetStringFormat("아웃게임_상세정보팝업_권장레벨스탯효율", 100 - limit.StatPenalty);
    }

    /// <summary>
    /// The arrows stop at the ends instead of going round: at the first piece, Max(0, -1) gives 0
    /// and the same piece is shown again.
    /// </summary>
    public void OnClickL() => Setup(_parent, Math.Max(0, _index - 1));
    public void OnClickR() => Setup(_parent, Math.Min(_parent._sortList.Count - 1, _index + 1));
}

namespace Vantor.Client;

// What a tap on the list does. The first piece goes onto the bench; those that follow are used up for it. A long press tells about a piece.
public sealed partial class WorkShopRoot
{
    /// <summary>The piece on the bench.</summary>
    [field: NotCloned] public UserEquipment? _selectEquipment { get; private set; }
    /// <summary>What is to be used up, in the order in which it was picked.</summary>
    [NotCloned] public readonly List<UserEquipment> _materialEquipmentInfo = [];
    [NotCloned] public readonly List<UserItem> _materialItemInfo = [];
    /// <summary>The gem that is to be set or taken out.</summary>
    [field: NotCloned] public UserItem? _selectItem { get; private set; }

    /// <summary>What the player has agreed to use up: how rare a thing, and by name what would be worth wearing. Who has said yes to one is not asked about the next.</summary>
    private EquipmentGrade _agreed;
    [NotCloned] private readonly HashSet<string> _givenUp = [];

    private bool IsWorn(UserEquipment piece) => Player.ContainSameEquipmentUserSlot(piece.Seq);
    private bool IsPicked(UserEquipment piece) => _materialEquipmentInfo.Exists(picked => picked.Seq == piece.Seq);
    private bool IsPicked(UserItem item) => _materialItemInfo.Exists(picked => picked.Seq == item.Seq);

    private void ClearPicks()
    {
        (_selectEquipment, _selectItem, _agreed) = (null, null, EquipmentGrade.Normal);
        _givenUp.Clear();
        _materialEquipmentInfo.Clear();
        _materialItemInfo.Clear();
    }

    // ---- the list ----

    private void SetupList()
    {
        _list.ShowsPiece = piece => piece.Seq != _selectEquipment?.Seq;
        _list.Rank = Rank;
        _list.Cells = things => things == 0 ? 0 : Math.Max(Table.Get<TableInventoryOptions>().GetInventoryOptions().InventoryDefaultSlotCount, things);
        _list.EmptyKey = () => _list._tab switch { TabState.Gem => "작업실_빈목록_보석", TabState.Etc => "작업실_빈목록_기타", _ => "작업실_빈목록_장비" };
        _list.FillPiece = FillPiece;
        _list.FillItem = FillItem;
        _list.Setup();
    }

    public void SetListItem() => _list.SetListItem();

    /// <summary>Shows anew what is picked, and with it what can still be.</summary>
    public void ControlSelectMark() => _list.Refresh();

    /// <summary>With a piece on the bench, what can be used up for it leads.</summary>
    private int Rank(UserEquipment piece) => CanTap(piece) ? 0 : 1;

    private void FillPiece(ItemSlot row, UserEquipment piece)
    {
        row.SetEquipment_Inventory(piece, IsWorn(piece), IsPicked(piece), false, _leftTab == LeftTabState.Transcendence && piece.EnableTranscendence(), null, true);
        row.ListenToGestures(() => OnTapRow(piece), () => ShowInfo(piece), () => { });
        row.SetHighlight(CanTap(piece));
    }

    private void OnTapRow(UserEquipment piece)
    {
        if (CanTap(piece)) SelectEquipmentProcess(piece);
        else if (WhyNot(piece) is { } reason) UIManager.Instance.SetToastMessage(reason);
    }

    private void FillItem(ItemSlot row, UserItem item)
    {
        row.SetItem(item, SelectItemProcess, true);
        row.SetSelect(IsPicked(item) || item.Seq == _selectItem?.Seq);
        if (!CanTap(item)) row.SetHighlight(false);
    }

    private bool CanTap(UserItem item) => _leftTab is LeftTabState.GemMount or LeftTabState.Recycle
        && item is { ItemType: Define.ITEM_TYPE.ITEM_TYPE_GEM, Count: > 0, EquipmentIndex: 0 };

    internal bool CanTap(UserEquipment piece) => _leftTab switch
    {
        LeftTabState.Reinforce => _selectEquipment == null ? piece.GetReinforceLevel() < piece.GetMaxReinforceLv() : !IsWorn(piece),
        LeftTabState.Transcendence => _selectEquipment == null ? piece.TranscendenceValue < piece.GetMaxTranscendenceCount() : piece.EquipmentId == _selectEquipment.EquipmentId && !IsWorn(piece),
        LeftTabState.GemMount => piece.Socket > 0,
        LeftTabState.SocketIncrease => _selectEquipment == null ? piece.Socket < piece.GetEquipmentData()?.Socket : piece.GetEquipmentData()?.Grade == _selectEquipment.GetEquipmentData()?.Grade && !IsWorn(piece),
        LeftTabState.Recycle => !IsWorn(piece),
        _ => false,
    };

    /// <summary>Why a dimmed piece can't be taken.</summary>
    private string? WhyNot(UserEquipment piece)
    {
        if (_leftTab == LeftTabState.GemMount) return "토스트_소켓없음";
        if (IsWorn(piece) && (_selectEquipment != null || _leftTab == LeftTabState.Recycle)) return "토스트_장착장비재료사용불가";
        return (_leftTab, _selectEquipment) switch
        {
            (LeftTabState.Reinforce, _) => piece.GetMaxReinforceLv() <= 1 ? "토스트_강화불가" : "토스트_최대강화",
            (LeftTabState.Transcendence, null) => piece.GetMaxTranscendenceCount() == 0 ? "토스트_초월불가" : "토스트_최대초월",
            (LeftTabState.Transcendence, _) => "토스트_초월재료사용불가",
            (LeftTabState.SocketIncrease, null) => "토스트_최대소켓",
            (LeftTabState.SocketIncrease, _) => "토스트_소켓재료사용불가",
            _ => null,
        };
    }

    // ---- taps ----

    public void SelectEquipmentProcess(UserEquipment piece)
    {
        if (_leftTab == LeftTabState.GemMount || _selectEquipment == null && _leftTab != LeftTabState.Recycle) { EquipmentInfoPopupBtnClickProcess(piece); return; }
        if (IsPicked(piece)) _materialEquipmentInfo.RemoveAll(picked => picked.Seq == piece.Seq);
        else switch (_leftTab)
            {
                case LeftTabState.Reinforce:
                    if (_materialEquipmentInfo.Count >= WorkshopRules.MaterialPlaces) UIManager.Instance.SetToastMessage("토스트_재료선택불가");
                    else if (GetTotalExp() < _selectEquipment!.GetMaxReinforceLvExp()) PickValuable(piece, () => _materialEquipmentInfo.Add(piece));
                    else UIManager.Instance.SetToastMessage("토스트_최대강화");
                    break;
                case LeftTabState.Transcendence: PickValuable(piece, () => { _materialEquipmentInfo.Clear(); _materialEquipmentInfo.Add(piece); }); break;
                case LeftTabState.SocketIncrease when _materialEquipmentInfo.Count >= WorkshopRules.MaterialPlaces: UIManager.Instance.SetToastMessage("토스트_소켓증가_재료가득참"); break;
                default: PickValuable(piece, () => _materialEquipmentInfo.Add(piece)); break;
            }
        ShowPicks();
    }

    private void PickValuable(UserEquipment piece, Action pick) =>
        PickValuable(piece.GetRegret(_selectEquipment), piece.GetEquipmentData()!.Grade, StringHelper.GetString(piece.GetEquipmentData()!.Name), pick);

    /// <summary>Asks before something is used up that the player would miss.</summary>
    private void PickValuable(Regret regret, EquipmentGrade grade, string name, Action pick)
    {
        if (regret == Regret.None || regret == Regret.Rarity && grade <= _agreed || regret == Regret.Gain && _givenUp.Contains(name)) pick();
        else AskToUseUp(regret, name, () =>
        {
            if (regret == Regret.Rarity) _agreed = grade;
            if (regret == Regret.Gain) _givenUp.Add(name);
            pick();
            ShowPicks();
        });
    }

    /// <summary>The question that every kind of work asks.</summary>
    internal static void AskToUseUp(Regret regret, string name, Action yes) => UIManager.Instance.PushPopup<MessageBoxConfirm>()?.SetupParamMsg(MessageBoxType.OkCancel,
        regret switch { Regret.Work => "작업실_재료사용확인", Regret.Gain => "작업실_쓸만한재료확인", _ => "작업실_귀한재료확인" }, yes, null, null, name);

    public void SelectItemProcess(UserItem item)
    {
        if (_leftTab == LeftTabState.GemMount && _selectEquipment != null) ((WorkShopGemMounting)_panels[(int)_leftTab]).SelectGem(item);
        else if (!IsPicked(item)) ShowInfo(item);
        else
        {
            _materialItemInfo.RemoveAll(picked => picked.Seq == item.Seq);
            ShowPicks();
        }
    }

    public void PickGem(UserItem gem)
    {
        _selectItem = gem;
        ControlSelectMark();
    }

    private void ShowPicks()
    {
        ControlSelectMark();
        CenterContentsSetup();
    }

    // ---- a look at a thing before it is taken ----

    private void ShowInfo(UserEquipment piece) => _equipmentInfo.ShowForWork(piece, ItemInfoState.Reinforce + (int)_leftTab, () => OnTapRow(piece));
    private void ShowInfo(UserItem item) => _equipmentInfo.ShowForWork(item, _leftTab == LeftTabState.Recycle ? ItemInfoState.Recycle : ItemInfoState.Gem, () => ItemInfoPopupBtnClickProcess(item));

    /// <summary>Puts a piece onto the bench, or takes it down again.</summary>
    public void EquipmentInfoPopupBtnClickProcess(UserEquipment piece)
    {
        bool isOnBench = _selectEquipment?.Seq == piece.Seq;
        if (isOnBench) ClearPicks();
        else if (_selectEquipment == null || _leftTab == LeftTabState.GemMount) (_selectEquipment, _selectItem) = (piece, null);
        SetListItem();
        CenterContentsSetup();
    }

    public void ItemInfoPopupBtnClickProcess(UserItem item)
    {
        if (_leftTab != LeftTabState.Recycle) return;
        if (IsPicked(item) || item.GetGemData() is not { } gem) return;
        PickValuable(item.GetRegret(), gem.Grade, StringHelper.GetString(gem.NameString), () => _materialItemInfo.Add(item));
        ShowPicks();
    }

    /// <summary>Takes the piece off the bench, and all that was picked for it.</summary>
    public void ReleaseTarget()
    {
        ClearPicks();
        SetListItem();
        CenterContentsSetup();
    }

    /// <summary>Takes one of the picked pieces back.</summary>
    public void Unpick(UserEquipment piece)
    {
        _materialEquipmentInfo.RemoveAll(picked => picked.Seq == piece.Seq);
        ShowPicks();
    }

    // ---- reinforcing ----

    /// <summary>What the piece on the bench will have gathered with all that is picked.</summary>
    public int GetTotalExp() => (_selectEquipment?.ReinforceExp ?? 0) + _materialEquipmentInfo.Sum(piece => piece.GetMaterialExp());

    /// <summary>Picks the plainest pieces of the list until the target is full or no place is left. What the player would miss is left to the player.</summary>
    public void SetAutoSelect()
    {
        if (_selectEquipment is not { } target) return;
        int full = target.GetMaxReinforceLvExp();
        if (_materialEquipmentInfo.Count >= WorkshopRules.MaterialPlaces) UIManager.Instance.SetToastMessage("토스트_재료선택불가");
        else if (GetTotalExp() >= full) UIManager.Instance.SetToastMessage("토스트_최대강화");
        else if (_list.Pieces.Where(piece => !IsWorn(piece) && !IsPicked(piece)).ToList() is var free && free.FindAll(piece => piece.IsSpareFor(target)) is not { Count: > 0 } spare)
            UIManager.Instance.SetToastMessage(free.Count == 0 ? "토스트_재료없음" : "토스트_재료직접선택");
        else
        {
            foreach (var piece in spare.OrderBy(piece => piece.GetEquipmentData()?.Grade))
            {
                if (_materialEquipmentInfo.Count >= WorkshopRules.MaterialPlaces || GetTotalExp() >= full) break;
                _materialEquipmentInfo.Add(piece);
            }
            ShowPicks();
        }
    }

    /// <summary>Whether the player can pay for all that is picked. Tells what lacks.</summary>
    public bool EnableReinforce(bool isToast) =>
        WorkshopRules.GetReinforcePrice(_materialEquipmentInfo) is not { } price || util.EnoughItems([price], isToast ? util.MessageType.Box : util.MessageType.None);
}

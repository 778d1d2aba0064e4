namespace Vantor.Client;

// What a tap on the list does. The first piece goes onto the bench; those that follow are used up for it.
// A long press tells about a piece.
public sealed partial class WorkShopRoot
{
    /// <summary>The piece on the bench.</summary>
    [field: NotCloned] public UserEquipment? _selectEquipment { get; private set; }
    /// <summary>What is to be used up, in the order in which it was picked.</summary>
    [NotCloned] public readonly List<UserEquipment> _materialEquipmentInfo = [];
    [NotCloned] public readonly List<UserItem> _materialItemInfo = [];
    /// <summary>The gem that is to be set or taken out.</summary>
    [field: NotCloned] public UserItem? _selectItem { get; private set; }

    /// <summary>The rarest grade that the player has agreed to use up: nobody is asked about each piece of it.</summary>
    private EquipmentGrade _agreed;
    /// <summary>The names of what the player has agreed to use up, though it would be worth wearing.</summary>
    [NotCloned] private readonly HashSet<string> _givenUp = [];

    private bool IsWorn(UserEquipment piece) => Player.ContainSameEquipmentUserSlot(piece.Seq);
    private bool IsPicked(UserEquipment piece) => _materialEquipmentInfo.Exists(picked => picked.Seq == piece.Seq);
    private bool IsPicked(UserItem item) => _materialItemInfo.Exists(picked => picked.Seq == item.Seq);

    private void ClearPicks()
    {
        _selectEquipment = null;
        _selectItem = null;
        _materialEquipmentInfo.Clear();
        _materialItemInfo.Clear();
        _agreed = EquipmentGrade.Normal;
        _givenUp.Clear();
    }

    // ---- the list ----

    private void SetupList()
    {
        _list.ShowsPiece = piece => piece.Seq != _selectEquipment?.Seq;
        _list.Rank = Rank;
        int places = Table.Get<TableInventoryOptions>().GetInventoryOptions().InventoryDefaultSlotCount;
        _list.Cells = things => things == 0 ? 0 : Math.Max(things, places);
        _list.EmptyKey = () => _list._tab switch
        {
            TabState.Gem => "작업실_빈목록_보석",
            TabState.Etc => "작업실_빈목록_기타",
            _ => "작업실_빈목록_장비",
        };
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
        bool canRise = _leftTab == LeftTabState.Transcendence && piece.EnableTranscendence();
        row.SetEquipment_Inventory(
            piece,
            isUse: IsWorn(piece),
            isSelect: IsPicked(piece),
            isNew: false,
            isTranscendence: canRise,
            action: null,
            showExpBar: true);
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
        row.SetItem(item, SelectItemProcess, countView: true);
        row.SetSelect(IsPicked(item) || item.Seq == _selectItem?.Seq);
        if (!CanTap(item)) row.SetHighlight(false);
    }

    private bool CanTap(UserItem item) =>
        _leftTab is LeftTabState.GemMount or LeftTabState.Recycle
        && item is { ItemType: Define.ITEM_TYPE.ITEM_TYPE_GEM, Count: > 0, EquipmentIndex: 0 };

    internal bool CanTap(UserEquipment piece)
    {
        if (_leftTab == LeftTabState.GemMount) return piece.Socket > 0;
        if (_leftTab == LeftTabState.Recycle) return !IsWorn(piece);
        if (_selectEquipment == null) return CanGrow(piece);
        return !IsWorn(piece) && IsMaterialFor(_selectEquipment, piece);
    }

    /// <summary>Whether the work of this tab can still do something for a piece.</summary>
    private bool CanGrow(UserEquipment piece) => _leftTab switch
    {
        LeftTabState.Reinforce => piece.GetReinforceLevel() < piece.GetMaxReinforceLv(),
        LeftTabState.Transcendence => piece.TranscendenceValue < piece.GetMaxTranscendenceCount(),
        LeftTabState.SocketIncrease => piece.Socket < piece.GetEquipmentData()?.Socket,
        _ => false,
    };

    /// <summary>A step needs a second piece of the kind, a socket pieces that are as rare.</summary>
    private bool IsMaterialFor(UserEquipment target, UserEquipment piece) => _leftTab switch
    {
        LeftTabState.Transcendence => piece.EquipmentId == target.EquipmentId,
        LeftTabState.SocketIncrease => piece.GetEquipmentData()?.Grade == target.GetEquipmentData()?.Grade,
        _ => true,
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
        bool isBenchFree = _selectEquipment == null && _leftTab != LeftTabState.Recycle;
        if (isBenchFree || _leftTab == LeftTabState.GemMount)
        {
            EquipmentInfoPopupBtnClickProcess(piece);
            return;
        }
        if (IsPicked(piece))
        {
            Unpick(piece);
            return;
        }

        var row = piece.GetEquipmentData()!;
        if (WhyNoMore() is { } reason) UIManager.Instance.SetToastMessage(reason);
        else PickValuable(piece.GetRegret(_selectEquipment), row.Grade, row.Name, () => Pick(piece));
        ShowPicks();
    }

    /// <summary>Why nothing more can be used up for the piece on the bench.</summary>
    private string? WhyNoMore()
    {
        bool isFull = _materialEquipmentInfo.Count >= WorkshopRules.MaterialPlaces;
        return _leftTab switch
        {
            LeftTabState.Reinforce when isFull => "토스트_재료선택불가",
            LeftTabState.Reinforce when GetTotalExp() >= _selectEquipment?.GetMaxReinforceLvExp() => "토스트_최대강화",
            LeftTabState.SocketIncrease when isFull => "토스트_소켓증가_재료가득참",
            _ => null,
        };
    }

    private void Pick(UserEquipment piece)
    {
        // This work takes a single piece: another one replaces it.
        if (_leftTab == LeftTabState.Transcendence) _materialEquipmentInfo.Clear();
        _materialEquipmentInfo.Add(piece);
    }

    /// <summary>Asks before something is used up that the player would miss.</summary>
    private void PickValuable(Regret regret, EquipmentGrade grade, string name, Action pick)
    {
        bool isAgreed = regret switch
        {
            Regret.None => true,
            Regret.Rarity => grade <= _agreed,
            Regret.Gain => _givenUp.Contains(name),
            _ => false,
        };
        if (isAgreed)
        {
            pick();
            return;
        }

        AskToUseUp(regret, name, () =>
        {
            if (regret == Regret.Rarity) _agreed = grade;
            if (regret == Regret.Gain) _givenUp.Add(name);
            pick();
            ShowPicks();
        });
    }

    /// <summary>The question that every kind of work asks.</summary>
    /// <param name="name">the text key of the thing's name</param>
    internal static void AskToUseUp(Regret regret, string name, Action yes)
    {
        var question = regret switch
        {
            Regret.Work => "작업실_재료사용확인",
            Regret.Gain => "작업실_쓸만한재료확인",
            _ => "작업실_귀한재료확인",
        };
        MessageBoxConfirm.Ask(question, yes, StringHelper.GetString(name));
    }

    public void SelectItemProcess(UserItem item)
    {
        if (Panel is WorkShopGemMounting bench && _selectEquipment != null)
        {
            bench.SelectGem(item);
        }
        else if (IsPicked(item))
        {
            _materialItemInfo.RemoveAll(picked => picked.Seq == item.Seq);
            ShowPicks();
        }
        else
        {
            ShowInfo(item);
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

    private void ShowInfo(UserEquipment piece)
    {
        var work = _leftTab switch
        {
            LeftTabState.Reinforce => ItemInfoState.Reinforce,
            LeftTabState.Transcendence => ItemInfoState.Transcendence,
            LeftTabState.GemMount => ItemInfoState.GemMounting,
            LeftTabState.SocketIncrease => ItemInfoState.Socket,
            _ => ItemInfoState.Recycle,
        };
        _equipmentInfo.ShowForWork(piece, work, () => OnTapRow(piece));
    }

    private void ShowInfo(UserItem item)
    {
        var work = _leftTab == LeftTabState.Recycle ? ItemInfoState.Recycle : ItemInfoState.Gem;
        _equipmentInfo.ShowForWork(item, work, () => ItemInfoPopupBtnClickProcess(item));
    }

    /// <summary>Puts a piece onto the bench, or takes it down again.</summary>
    public void EquipmentInfoPopupBtnClickProcess(UserEquipment piece)
    {
        bool isOnBench = _selectEquipment?.Seq == piece.Seq;
        if (isOnBench)
        {
            ClearPicks();
        }
        else if (_selectEquipment == null || _leftTab == LeftTabState.GemMount)
        {
            _selectEquipment = piece;
            _selectItem = null;
        }
        SetListItem();
        CenterContentsSetup();
    }

    public void ItemInfoPopupBtnClickProcess(UserItem item)
    {
        if (_leftTab != LeftTabState.Recycle) return;
        if (IsPicked(item) || item.GetGemData() is not { } gem) return;
        PickValuable(item.GetRegret(), gem.Grade, gem.NameString, () => _materialItemInfo.Add(item));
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

    /// <summary>
    /// Picks the plainest pieces of the list until the target is full or no place is left.
    /// What the player would miss is left to the player.
    /// </summary>
    public void SetAutoSelect()
    {
        if (_selectEquipment is not { } target) return;
        if (WhyNoMore() is { } reason)
        {
            UIManager.Instance.SetToastMessage(reason);
            return;
        }

        var free = _list.Pieces.Where(piece => !IsWorn(piece) && !IsPicked(piece)).ToList();
        var spare = free.FindAll(piece => piece.IsSpareFor(target));
        if (spare.Count == 0)
        {
            UIManager.Instance.SetToastMessage(free.Count == 0 ? "토스트_재료없음" : "토스트_재료직접선택");
            return;
        }

        foreach (var piece in spare.OrderBy(piece => piece.GetEquipmentData()?.Grade))
        {
            if (WhyNoMore() != null) break;
            Pick(piece);
        }
        ShowPicks();
    }

    /// <summary>Whether the player can pay for all that is picked. Tells what lacks.</summary>
    public bool EnableReinforce(bool isToast)
    {
        if (WorkshopRules.GetReinforcePrice(_materialEquipmentInfo) is not { } price) return true;
        return util.EnoughItems([price], isToast ? util.MessageType.Box : util.MessageType.None);
    }
}

/*
 * Shows the sockets of the piece on the bench beside the player's free gems, and offers to set the
 * chosen gem or take it out. The piece and the chosen gem belong to the page; the panel reads them
 * anew each time, so price, button and selection marks follow from them. Setup fills both lists, a
 * tap on a row goes through SelectGem, and the button leads through OnClickBtn to a price question
 * and then a request. The panel itself never changes the piece or the gem.
 */
namespace Vantor.Client;

/// <summary>Sets gems into the sockets of a piece and takes them out again.</summary>
public sealed class WorkShopGemMounting : WorkshopPanel
{
    private InfiniteScroll _mountingList = null!, _gemDetailList = null!;
    private SceneObject _help = null!, _gemlistObj = null!, _empty = null!;
    private DropDown _dropdownGrade = null!;
    private ButtonController _currencyBtn = null!;

    /// <summary>
    /// The page drops this choice when its picks are cleared or another piece comes onto the bench.
    /// </summary>
    private UserItem? Gem => Page._selectItem;

    /// <summary>The chosen gem sits in the piece already: the work takes it out. A free one is set into the piece.</summary>
    private bool IsMounted => Gem != null && Target?.ContainGem(Gem.Seq) == true;

    /// <summary>
    /// With no gem chosen, IsMounted is false and this is the price of setting one.
    /// </summary>
    private ItemForm GemPrice => IsMounted
        ? Price(WorkShopRoot._materialInfo.GemReleaseMaterial)
        : Price(WorkShopRoot._materialInfo.GemSettingMaterial);

    public override void Setup()
    {
        ShowBench("작업실_소켓없음", piece => piece.Socket > 0);
        _help.SetActive(Target is { Socket: 0 });
        _gemlistObj.SetActive(Target != null);

        _mountingList.OnFill = OnFilledGemMounting;
        // One row for each socket, empty ones included, and none without a piece.
        // OnFilledGemMounting relies on that when it takes Target as not null.
        _mountingList.InitData(Target?.Socket ?? 0, firstSetting: false);

        _gemDetailList.OnFill = OnFilledGemDetail;
        _dropdownGrade.Options = [StringHelper.GetString("인벤토리_필터_높은등급순"), StringHelper.GetString("인벤토리_필터_낮은등급순")];
        _dropdownGrade.Changed = _ => SortGems();
        if (Target != null) SortGems();
        ShowButton();
    }

    /// <summary>
    /// Filtered and sorted again on each read. SortGems takes the count from it and
    /// OnFilledGemDetail an index into it, so after a change in the gems or the order the list
    /// needs SortGems again.
    /// </summary>
    private List<UserItem> FreeGems
    {
        get
        {
            var gems = Player.GetGemList().Where(gem => gem is { EquipmentIndex: 0, Durability: not 0 });
            // Value 1 is the second option set in Setup, lowest grade first; any other value gives
            // highest first. Both sorts are stable, so gems of equal grade keep their places
            // between reads. Gems without data have a null grade, which comes first going up and
            // last going down.
            var sorted = _dropdownGrade.Value == 1 ? gems.OrderBy(Grade) : gems.OrderByDescending(Grade);
            return sorted.ToList();

            static EquipmentGrade? Grade(UserItem gem) => gem.GetGemData()?.Grade;
        }
    }

    public void SortGems()
    {
        int count = FreeGems.Count;
        _empty.SetActive(count == 0);
        _gemDetailList.InitData(count, firstSetting: false);
    }

    private void OnFilledGemMounting(int index, ScrollItem row)
    {
        // An empty socket yields null here. The null check below keeps it from counting as chosen
        // while no gem is chosen, since null equals null.
        var gem = Player.GetItem(Target!.Gems[index]);
        ((GemRow)row).Setup(gem, gem != null && gem == Gem, SelectGem);
    }

    private void OnFilledGemDetail(int index, ScrollItem row)
    {
        var gem = FreeGems[index];
        ((GemRow)row).Setup(gem, gem == Gem, SelectGem);
    }

    /// <summary>
    /// Called by the rows of both lists, and by the page when a gem is tapped in its own list.
    /// </summary>
    public void SelectGem(UserItem gem)
    {
        if (Target is not { } piece) return;
        bool isFull = util.GemCount(piece.Gems) >= piece.Socket;
        // A full piece still lets its own gems be chosen, or they could never be taken out. With 2
        // of 2 sockets filled, either mounted gem passes; a free one brings the toast and the
        // earlier choice stays.
        if (isFull && !piece.ContainGem(gem.Seq))
        {
            UIManager.Instance.SetToastMessage("토스트_잼_최대장착");
            return;
        }
        // Must come before the updates below: the rows compare themselves with the page's gem, and
        // the button takes its price and wording from it.
        Page.PickGem(gem);
        _mountingList.UpdateVisible();
        _gemDetailList.UpdateVisible();
        ShowButton();
    }

    private void ShowButton()
    {
        _currencyBtn.Object.SetActive(Target != null);
        _currencyBtn.Offer(GemPrice, IsMounted ? "작업실_보석해제" : "작업실_보석장착", isOpen: Gem != null);
        _currencyBtn._btnAction = OnClickBtn;
    }

    public void OnClickBtn()
    {
        if (Target is not { } piece) return;
        if (Gem is not { } gem)
        {
            UIManager.Instance.SetToastMessage("토스트_보석선택");
            return;
        }
        if (!Player.CanPay(GemPrice))
        {
            UIManager.Instance.SetToastMessage("토스트_보석장착재료부족");
            return;
        }

        // The direction is settled at the click. Both local functions use the piece and gem
        // captured above, so a later change of selection doesn't alter what is sent.
        if (IsMounted) AskPrice(GemPrice, "작업실_보석해제", "대장간_보석해제", TakeOut);
        else AskPrice(GemPrice, "작업실_보석장착", "대장간_보석장착", SetIn);

        void TakeOut()
        {
            var request = new EquipmentSetOffGem { EquipmentSeqId = piece.Seq, GemSeqId = gem.Seq };
            NetworkManager.Instance.Request("equipment/setoff-gem", request);
        }

        void SetIn()
        {
            var request = new EquipmentSetOnGem { EquipmentSeqId = piece.Seq, GemSeqId = gem.Seq };
            NetworkManager.Instance.Request("equipment/seton-gem", request);
        }
    }
}

/// <summary>A socket of the piece or a gem of the bag, with what the gem does.</summary>
public sealed class GemRow : ScrollItem
{
    private Atlas _equipmentAtlas = null!;
    private SceneObject _on = null!, _off = null!, _select = null!;
    private Image _icon = null!, _tile = null!;
    private Label _name = null!, _desc = null!;
    [NotCloned] private UserItem? _gem;
    [NotCloned] private Action<UserItem>? _tapped;

    public void Setup(UserItem? gem, bool isSelect, Action<UserItem> tapped)
    {
        // Stored before the early return below, so a row reused for an empty socket lets go of its
        // former gem.
        _gem = gem;
        _tapped = tapped;
        Object.Name = gem == null ? "Free" : "Gem " + gem.ItemId;   // scripts name what they tap
        _on.SetActive(gem != null);
        _off.SetActive(gem == null);
        _select.SetActive(isSelect);
        if (gem == null || gem.GetGemData() is not { } row) return;

        _icon.Sprite = _equipmentAtlas[row.Resource];
        _tile.ShowGrade(row.Grade);
        _name.Text = StringHelper.GetString(row.NameString);
        _desc.Text = FixedTermAbilityDesc.Words(Table.Get<TableEquipmentOption>().GetData(row.OriginAbility));
    }

    public void OnClickSlot()
    {
        // An empty socket ignores taps, which is why the callback can count on a gem.
        if (_gem != null) _tapped?.Invoke(_gem);
    }
}

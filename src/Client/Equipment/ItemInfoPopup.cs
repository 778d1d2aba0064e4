using System.Globalization;

namespace Vantor.Client;

/// <summary>What the popup shows, and for which page.</summary>
public enum ItemInfoState { None = -1, Equipment, Gem, Etc, Reinforce, Transcendence, GemMounting, Socket, Recycle, End }

/// <summary>The places of its buttons in the view.</summary>
public enum ItemInfoPopupBtns
{
    Workshop, Dictionary, Release, Equipe, Use, Confirm,
    Reinforce, Transcendence, GemMounting, Socket, Recycle,
    MoveWorkShop, MoveDictionary, MultiUseOkBtn, MultiCountBtns, Length,
}

/// <summary>
/// All about one thing that the player owns.
/// Pages hold it as a panel, with the buttons that fit them; on its own it only tells.
/// Set one of the two targets, then call <see cref="Setup"/>.
/// This file: what is shown. What the buttons do has files of its own.
/// </summary>
[UIResourceKey("Prefab/Equipment/Equipment_ItemDetails_Popup")]
public sealed partial class ItemInfoPopup : UIBasePopup
{
    private SceneObject[] _infoObject = [], _infoBtns = [];
    private EquipmentInfo _equipmentInfo = null!;
    private GemInfo _gemInfo = null!;
    private EtcInfo _etcInfo = null!;
    private SceneObject _goCoverBg = null!, _buttonGroup = null!;

    [NotCloned] private UserEquipment? _targetEquipment;
    [NotCloned] private UserItem? _targetItem;
    [NotCloned] private Action? _closeCallback;
    private ItemInfoState _itemInfoState = ItemInfoState.None;
    private bool _isClose;

    /// <summary>The equipment page that holds it, if one does, and on which side.</summary>
    [NotCloned] private EquipmentRoot? _parent;
    private bool _isRight;
    /// <summary>Picks or unpicks the shown thing on the workshop's page.</summary>
    [NotCloned] private Action? _workshopCallback;

    public UserEquipment? TargetEquipment
    {
        get => _targetEquipment;
        set => (_targetEquipment, _targetItem) = (value, null);
    }

    public UserItem? TargetItem
    {
        get => _targetItem;
        set => (_targetEquipment, _targetItem) = (null, value);
    }

    /// <param name="isClose">on its own: it only tells, and closes</param>
    /// <param name="isSetEquipSequence">the page asks which piece to replace, so nothing else can be put on or taken off</param>
    public void Setup(ItemInfoState state, bool isClose, Action? closeCallback = null, bool isSetEquipSequence = false)
    {
        _itemInfoState = state;
        _isClose = isClose;
        _closeCallback = closeCallback;

        foreach (var panel in _infoObject) panel.SetActive(false);
        HideButtons();
        Fill(isSetEquipSequence);

        _goCoverBg.SetActive(isClose);
        if (isClose)
        {
            HideButtons();
            Show(ItemInfoPopupBtns.Confirm);
        }

        // Buttons that lead to a room follow the level that opens it.
        bool hasWorkshop = Player.HasOpened(Define.ContentsUnlockType.Workshop_Enchant);
        if (!hasWorkshop) Button(ItemInfoPopupBtns.MoveWorkShop).SetActive(false);
        bool hasBooks = Player.HasOpened(Define.LobbyState.Dictionary);
        if (!hasBooks) Button(ItemInfoPopupBtns.Dictionary).SetActive(false);
        _buttonGroup.SetActive(Array.Exists(_infoBtns, button => button.ActiveSelf));
    }

    private void Fill(bool isSetEquipSequence)
    {
        switch (_itemInfoState)
        {
            case ItemInfoState.Equipment when _targetEquipment != null:
                SetEquipmentInfo();
                ShowWearing(_targetEquipment, isSetEquipSequence);
                break;

            case ItemInfoState.Gem when _targetItem != null:
                SetGemInfo();
                break;

            case ItemInfoState.Etc when _targetItem != null:
                SetEtcInfo();
                ShowUse(_targetItem);
                break;

            case ItemInfoState.Reinforce when _targetEquipment != null:
                SetEquipmentInfo();
                Show(ItemInfoPopupBtns.Reinforce);
                break;

            case ItemInfoState.Transcendence when _targetEquipment != null:
                SetEquipmentInfo();
                Show(ItemInfoPopupBtns.Transcendence);
                break;

            case ItemInfoState.GemMounting when _targetEquipment != null:
                SetEquipmentInfo();
                Show(ItemInfoPopupBtns.GemMounting);
                break;

            case ItemInfoState.Socket when _targetEquipment != null:
                SetEquipmentInfo();
                Show(ItemInfoPopupBtns.Socket);
                break;

            case ItemInfoState.Recycle:
                Show(ItemInfoPopupBtns.Recycle);
                if (_targetEquipment != null) SetEquipmentInfo();
                else if (_targetItem is { ItemType: Define.ITEM_TYPE.ITEM_TYPE_GEM }) SetGemInfo();
                else Log.Error(_targetItem == null ? "잘못된 시퀀스" : "구현되지 않은 사항");
                break;

            default:
                Log.Error($"nothing to show for {_itemInfoState}");
                break;
        }
    }

    /// <summary>The buttons of a piece in the equipment room: to put it on or take it off, and to other rooms.</summary>
    private void ShowWearing(UserEquipment piece, bool isSetEquipSequence)
    {
        Show(ItemInfoPopupBtns.Dictionary, ItemInfoPopupBtns.MoveDictionary);
        Show(ItemInfoPopupBtns.Workshop, ItemInfoPopupBtns.MoveWorkShop);
        if (Player.ContainSameEquipmentUserSlot(piece.Seq)) Show(ItemInfoPopupBtns.Release);
        else if (piece.GetEquipmentData() is { UnableEquip: false }) Show(ItemInfoPopupBtns.Equipe);

        Button(ItemInfoPopupBtns.Release).Get<Button>()!.SetButtonGrayScaleAndEnable(isSetEquipSequence);
        Button(ItemInfoPopupBtns.Equipe).Get<Button>()!.SetButtonGrayScaleAndEnable(isSetEquipSequence);
    }

    private SceneObject Button(ItemInfoPopupBtns which) => _infoBtns[(int)which];

    private void Show(params ItemInfoPopupBtns[] buttons)
    {
        foreach (var button in buttons) Button(button).SetActive(true);
    }

    private void HideButtons()
    {
        foreach (var button in _infoBtns) button.SetActive(false);
    }

    public void SetEquipmentInfo()
    {
        _infoObject[0].SetActive(true);
        _equipmentInfo.Setup(_targetEquipment!);
    }

    public void SetGemInfo()
    {
        _infoObject[1].SetActive(true);
        _gemInfo.Setup(_targetItem!);
    }

    public void SetEtcInfo()
    {
        _infoObject[2].SetActive(true);
        _etcInfo.Setup(_targetItem!);
    }

    // ---- as a panel ----

    internal void BelongTo(EquipmentRoot page, bool isRight) => (_parent, _isRight) = (page, isRight);

    /// <summary>On the workshop's page, which offers to pick the thing for its work.</summary>
    /// <param name="pick">what the button of that work does</param>
    internal void ShowForWork(UserEquipment piece, ItemInfoState work, Action pick)
    {
        TargetEquipment = piece;
        ShowForWork(work, pick);
    }

    internal void ShowForWork(UserItem item, ItemInfoState work, Action pick)
    {
        TargetItem = item;
        ShowForWork(work, pick);
    }

    private void ShowForWork(ItemInfoState work, Action pick)
    {
        _workshopCallback = pick;
        Object.SetActive(true);
        Setup(work, isClose: false);
    }

    // ---- on its own ----

    /// <summary>Tells what a price is paid in.</summary>
    public static void TellAbout(ItemForm item) => TellAbout(util.ToItemInfo(item));

    public static void TellAbout(UserItem item)
    {
        if (UIManager.Instance.PushPopup<ItemInfoPopup>() is not { } popup) return;
        popup.TargetItem = item;
        popup.Setup(StateFor(item), isClose: true);
    }

    internal static ItemInfoState StateFor(UserItem item) =>
        item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_GEM ? ItemInfoState.Gem : ItemInfoState.Etc;

    public static void TellAbout(UserEquipment piece)
    {
        if (UIManager.Instance.PushPopup<ItemInfoPopup>() is not { } popup) return;
        popup.TargetEquipment = piece;
        popup.Setup(ItemInfoState.Equipment, isClose: true);
    }

    public void OnClickClose()
    {
        if (_isClose)
        {
            Tell(_closeCallback);
            Close();
            return;
        }
        _targetEquipment = null;
        _targetItem = null;
        UIManager.Instance.Find<EquipmentRoot>()?.EquipmentSetModeInit();
        Object.SetActive(false);
    }
}

/// <summary>The panel of a gem.</summary>
public sealed class GemInfo : Component
{
    private Label _name = null!, _desc = null!;
    private ItemSlot _item = null!;
    private FixedTermAbilityDesc _abililty = null!;

    public void Setup(UserItem item)
    {
        _item.SetItem(item, _ => { }, countView: true);
        if (Table.Get<TableEquipmentGem>().GetData(item.ItemId) is not { } gem) return;
        _name.Text = StringHelper.GetString(gem.NameString);
        _desc.Text = StringHelper.GetString(gem.DescString);
        if (Table.Get<TableEquipmentOption>().GetData(gem.OriginAbility) is { } option) _abililty.Setup(option);
    }
}

/// <summary>The panel of everything that is neither worn nor set into what is worn: money, materials, boxes.</summary>
public sealed class EtcInfo : Component
{
    private ItemSlot _slot = null!;
    private Label _name = null!, _desc = null!, _termText = null!;
    private SceneObject _detailViewBtn = null!;
    [NotCloned] private UserItem? _userItem;

    public void Setup(UserItem item)
    {
        _userItem = item;
        _slot.SetItem(item, _ => { }, countView: false);

        var choice = ItemInfoPopup.ChoiceBox(item);
        var random = ItemInfoPopup.RandomBox(item);
        bool isBox = choice != null || random != null;
        var other = isBox ? null : Table.Get<TableCommonItemInfo>().Get((int)item.ItemType, item.ItemId);

        _name.Text = StringHelper.GetString(choice?.NameString ?? random?.NameString ?? other?.NameKey ?? item.ItemId);
        _desc.Text = StringHelper.GetString(choice?.DescString ?? random?.DescString ?? other?.DescKey ?? item.ItemId);
        _detailViewBtn.SetActive(isBox);

        bool ends = DateTime.TryParse(other?.endTime, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var end);
        _termText.Text = ends ? $"{end:yyyy.MM.dd HH:mm}" : "";
    }

    /// <summary>Shows what can be in the box.</summary>
    public void OnClickDetailView()
    {
        if (_userItem is not { } box) return;
        if (box.ItemType == Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX)
        {
            var choices = Table.Get<TableSelectBox>().GetRewards(box.ItemId);
            UIManager.Instance.PushPopup<EquipmentItemComponentsPopup>()?.Setup(Items(choices));
            return;
        }
        if (ItemInfoPopup.RandomBox(box) is not { } setting) return;

        var chances = TableRandomboxSetting.GetProbData(setting);
        var popup = UIManager.Instance.PushPopup<EquipmentItemComponentsPopup>();
        bool givesAll = setting.Type == RandomboxType.Package;
        if (setting.IsShowProb && !givesAll) popup?.Setup(chances);
        else popup?.Setup(Items(chances.Select(chance => chance.Reward)));
    }

    private static List<ItemForm> Items(IEnumerable<string> cells) => cells.SelectMany(DslUtil.ParseItemForm).ToList();
}

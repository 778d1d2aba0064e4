using System.Globalization;

namespace Vantor.Client;

/// <summary>One thing that the player owns, wins, pays or may choose:
/// an item with its amount, or a piece of equipment with its grade, level and stars.
/// Every way to fill a slot empties it first, so that a reused row shows nothing of what it held before.</summary>
public sealed class ItemSlot : ScrollItem
{
    private Atlas? _iconAtlas, _equipmentAtlas;
    private SlotGestures _eventTrigger = null!;
    private SceneObject _setOn = null!, _setOff = null!;
    private SceneObject _equipment = null!, _item = null!, _goItemRewardBox = null!, _goItemRewardTextNum = null!;
    private Image _equipmentImage = null!, _box = null!, _equipmentIcon = null!, _itemIcon = null!;
    private Label _enchant = null!, _transcendenceCount = null!, _equipCountText = null!, _count = null!;
    private SceneObject _maxCheck = null!, _empty = null!, _select = null!, _newMark = null!, _reinforceMark = null!;
    private SceneObject _snackUnlockMark = null!, _use = null!;
    private SceneObject[] _transcendenceStars = [], _gradeEffect = [], _highlightCovers = [];
    private ScrollBar _expbar = null!;
    private Label? _probText;
    /// <summary>Marks a reward that was added to the usual ones.</summary>
    public SceneObject _bonus = null!;

    [NotCloned] private Action<UserEquipment, int, bool>? _cbEquipmentClick;
    [NotCloned] private Action<UserItem>? _cbItemClick;
    [NotCloned] private Action<int>? _cbEquipment;
    [NotCloned] private UserEquipment? _userEquipment;
    [NotCloned] private EquipmentData? _equipmentData;
    [NotCloned] private UserItem? _userItem;
    /// <summary>Told of every tap, also of one that does nothing else because of <see cref="_clickLock"/>.</summary>
    [NotCloned] public Action? OnClickItemEvent;
    public bool _clickLock;

    public Define.ITEM_TYPE _type { get; private set; } = Define.ITEM_TYPE.ITEM_TYPE_NONE;

    private void InitState()
    {
        SceneObject[] parts =
        [
            _equipment, _equipmentIcon.Object, _equipCountText.Object, _expbar.Object, _maxCheck,
            .. _gradeEffect, .. _transcendenceStars,
            _item, _snackUnlockMark, _bonus, _empty,
            _select, _newMark, _reinforceMark, _use, _setOn, _setOff,
        ];
        foreach (var part in parts) part.SetActive(false);
        _probText?.Object.SetActive(false);
        _goItemRewardBox.SetActive(true);
        _goItemRewardTextNum.SetActive(true);
        _enchant.Text = _transcendenceCount.Text = "";

        _userEquipment = null;
        _userItem = null;
        _equipmentData = null;
        _index = -1;
        // A row of a list must not act for the thing that it showed before.
        _cbEquipmentClick = null;
        _cbItemClick = null;
        _cbEquipment = null;
        _eventTrigger.Stop();
        SetHighlight(true);
        SetGrayScale(false);
    }

    // ---- items ----

    /// <summary>A reward or a price.</summary>
    public void SetItem(ItemForm item, bool countView = true)
    {
        if (item.itemType != Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT)
        {
            var held = util.SetUserItemInfo(index: -1, item.itemType, item.itemId, item.itemValue);
            SetItem(held, action: null, countView);
            return;
        }

        var amount = countView ? util.ToCurrency(item.itemValue) : null;
        bool isKnown = SetEquipment(item.itemId, item.ReinforceValue, item.TranscendenceValue, amount);
        if (isKnown) _userEquipment = util.SetUserEquipmentInfo(index: -1, item.itemId);
    }

    /// <summary>Shows several things in a view's slots and hides the slots that are left over.</summary>
    public static void Fill(ItemSlot[] slots, List<ItemForm> items)
    {
        for (int i = 0; i < slots.Length; i++)
        {
            slots[i].Object.SetActive(i < items.Count);
            if (i < items.Count) slots[i].SetItem(items[i]);
        }
    }

    /// <summary>A line of a preview: an amount, or from how many to how many.</summary>
    public void SetItem(ViewForm item, bool countView = true)
    {
        bool isRange = item.itemMax != 0;
        if (item.itemType == Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT)
        {
            var amount = isRange ? Range(item.itemMin, item.itemMax, " ~ ") : util.ToCurrency(item.itemValue);
            SetEquipment(item.itemId, reinforceValue: 0, transcendenceValue: 0, countView ? amount : null);
        }
        else
        {
            var held = util.SetUserItemInfo(index: -1, item.itemType, item.itemId, isRange ? 0 : item.itemValue);
            SetItem(held, action: null, countView, item.itemMin, item.itemMax);
        }
    }

    public void SetItem(
        UserItem item, Action<UserItem>? action, bool countView, long minCount = 0, long maxCount = 0, bool isNew = false)
    {
        InitState();
        _item.SetActive(true);
        _type = item.ItemType;
        _userItem = item;
        _cbItemClick = action;
        _newMark.SetActive(isNew);

        bool isGem = item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_GEM;
        bool isSnack = item.ItemType == Define.ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK;
        bool isSingle = item.ItemId != "0" && (isGem || isSnack);
        _count.Object.SetActive(countView && !isSingle);
        _count.Text = maxCount != 0 ? Range(minCount, maxCount) : util.ToCurrency(item.Count);
        _snackUnlockMark.SetActive(isSingle && isSnack);
        _itemIcon.Sprite = Picture(item);
        _goItemRewardBox.Get<Image>()!.ShowGrade(isGem ? item.GetGemData()?.Grade : null);
    }

    /// <summary>A thing that lies on the ground or on the pass: without a frame or amount.</summary>
    public void SetItem_DropItem(ItemForm item)
    {
        SetItem(item, item.itemType != Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT);
        _goItemRewardBox.SetActive(false);
        _goItemRewardTextNum.SetActive(false);
    }

    public void SetItem_EquipmentAction(ItemForm item, Action<int>? cbClick)
    {
        SetItem_DropItem(item);
        _cbEquipment = cbClick;
    }

    public void SetItem_ItemAction(ItemForm item, Action<UserItem>? cbClick)
    {
        SetItem_DropItem(item);
        _cbItemClick = cbClick;
    }

    private Sprite? Picture(UserItem item)
    {
        if (item.ItemId != "0")
        {
            switch (item.ItemType)
            {
                case Define.ITEM_TYPE.ITEM_TYPE_GEM:
                    return _equipmentAtlas?[Table.Get<TableEquipmentGem>().GetData(item.ItemId)?.Resource ?? ""];
                case Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX:
                    return _iconAtlas?[Table.Get<TableRandomboxSetting>().GetData(item.ItemId)?.Resources ?? ""];
                case Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX:
                    return _iconAtlas?[Table.Get<TableSelectBoxSetting>().GetData(item.ItemId)?.Resources ?? ""];
                case Define.ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK:
                    var snacks = World.Assets.Get<Atlas>(Atlas.Address("Atlas_InstanceBuff"));
                    return snacks?[FindSnack(item)?.Resources ?? ""];
            }
        }

        if (Table.Get<TableCommonItemInfo>().Get((int)item.ItemType, item.ItemId) is { } row) return _iconAtlas?[row.Resource];
        Log.Error($"item.ItemId:{item.ItemId} item.ItemTyp:{item.ItemType}");
        return null;
    }

    /// <summary>The snack that an item makes known.</summary>
    private static InstanceBuffData? FindSnack(UserItem item)
    {
        bool isType = int.TryParse(item.ItemId, CultureInfo.InvariantCulture, out int type);
        return isType ? Table.Get<TableInstanceBuff>().GetInstnaceBuffByType(type) : null;
    }

    /// <summary>"from~to", or "up to" where the least is not told.</summary>
    /// <param name="to">the sign between them; without blanks, thousands fit into the slot</param>
    private static string Range(long min, long max, string to = "~") => min == -1
        ? StringHelper.GetStringFormat("공용스트링_보상최대", max)
        : StringHelper.Range(util.ToCurrency(min), util.ToCurrency(max), to: to);

    // ---- equipment ----

    /// <summary>A piece by its id; false when there is no such piece.</summary>
    /// <param name="amount">shown for what can't be worn</param>
    private bool SetEquipment(string equipmentId, int reinforceValue, int transcendenceValue, string? amount)
    {
        if (Table.Get<TableEquipment>().GetData(equipmentId) is not { } row)
        {
            InitState();
            return false;
        }
        SetEquipment(row, index: -1, action: null, reinforceValue, transcendenceValue);
        _equipCountText.Object.SetActive(amount != null && row.UnableEquip);
        _equipCountText.Text = amount ?? "";
        return true;
    }

    /// <summary>A piece that nobody owns yet.</summary>
    public void SetEquipment(EquipmentData data, int index, Action<int>? action, int reinforceValue, int transcendenceValue)
    {
        InitState();
        _equipmentData = data;
        _index = index;
        _cbEquipment = action;

        var levels = Table.Get<TableEquipmentReinforceLvSet>().GetReinforceLvSetting(data.ReinforceSettingNumber);
        int top = levels?.Count ?? int.MaxValue;
        if (reinforceValue > top) Log.Error("강화가 셋팅값을 넘었음");
        ShowPiece(data, reinforceValue, reinforceValue == top, transcendenceValue);
    }

    /// <summary>One of the player's own.</summary>
    /// <param name="isInit">the slot has just been emptied</param>
    public void SetEquipment(
        UserEquipment equipment, bool isInit, Action<UserEquipment, int, bool>? action, bool isExpSlider = false)
    {
        if (!isInit) InitState();
        _userEquipment = equipment;
        _cbEquipmentClick = action;
        if (Table.Get<TableEquipment>().GetData(equipment.EquipmentId) is not { } data) return;

        int level = equipment.GetReinforceLevel();
        bool isMax = level >= equipment.GetMaxReinforceLv();
        ShowPiece(data, level, isMax, equipment.TranscendenceValue);
        _expbar.Object.SetActive(isExpSlider && !data.UnableEquip);
        var (_, gone, way) = equipment.GetReinforceProgress(equipment.ReinforceExp);
        _expbar.Shown = (float)gone / way;
    }

    /// <summary>A row of the player's own pieces, with what there is to know about each.</summary>
    public void SetEquipment_Inventory(
        UserEquipment equipment, bool isUse, bool isSelect, bool isNew, bool isTranscendence,
        Action<UserEquipment, int, bool>? action, bool showExpBar)
    {
        InitState();
        _use.SetActive(isUse);
        _select.SetActive(isSelect);
        _newMark.SetActive(isNew && equipment.IsNew);
        _reinforceMark.SetActive(isTranscendence);
        SetEquipment(equipment, isInit: true, action, showExpBar);
    }

    private void ShowPiece(EquipmentData data, int level, bool isMax, int transcendence)
    {
        _type = Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT;
        _equipment.SetActive(true);
        _equipmentImage.Sprite = _equipmentAtlas?[data.Sprite];
        _box.Sprite = _equipmentAtlas?["Equipment_" + data.Grade];
        _equipmentIcon.Object.SetActive(!data.UnableEquip);
        _equipmentIcon.Sprite = _equipmentAtlas?["Icon_Tab_" + data.Type];
        _enchant.Text = level > 0 ? $"Lv.{level}" : "";
        _transcendenceCount.Text = transcendence > 0 ? $"+{transcendence}" : "";
        _maxCheck.SetActive(isMax && level > 1);   // what never grows is not full
        for (int i = 0; i < _transcendenceStars.Length; i++) _transcendenceStars[i].SetActive(i < transcendence);

        int shine = (int)data.Grade - (int)EquipmentGrade.Rare;
        if (shine >= 0 && _gradeEffect.Length > 0) _gradeEffect[Math.Min(shine, _gradeEffect.Length - 1)].SetActive(true);
    }

    // ---- all slots ----

    /// <summary>A place that nothing lies in.</summary>
    public void SetEmpty(int index, Action<int>? action)
    {
        InitState();
        _empty.SetActive(true);
        _index = index;
        _cbEquipment = action;
    }

    /// <summary>Without the light a slot is dimmed and can't be tapped.</summary>
    public void SetHighlight(bool isOn)
    {
        foreach (var cover in _highlightCovers) cover.SetActive(!isOn);
        _clickLock = !isOn;
    }

    public void SetGrayScale(bool isOn)
    {
        var look = isOn ? Looks.Grey : null;
        _equipment.GetOrAdd<Group>().Look = look;
        _item.GetOrAdd<Group>().Look = look;
    }

    /// <summary>The piece without its level and stars.</summary>
    public void SetOnlyEquipImg()
    {
        _enchant.Text = _transcendenceCount.Text = "";
        _maxCheck.SetActive(false);
        foreach (var star in _transcendenceStars) star.SetActive(false);
    }

    public void SetNewMark(bool isOn) => _newMark.SetActive(isOn);
    public void SetSelect(bool isOn) => _select.SetActive(isOn);

    /// <summary>Lets a row tell taps, long presses and drags apart, in place of the plain tap.</summary>
    /// <param name="holdEnded">the finger left after a long press</param>
    public void ListenToGestures(Action tapped, Action held, Action holdEnded)
    {
        _eventTrigger.Tapped = tapped;
        _eventTrigger.Held = held;
        _eventTrigger.HoldEnded = holdEnded;
        _eventTrigger.Enabled = true;
    }

    /// <summary>A tapped row offers to wear its piece, or to take it off.</summary>
    public bool IsOffered => _setOn.ActiveSelf || _setOff.ActiveSelf;

    /// <param name="takesOff">whether it offers to take the piece off; null ends the offer</param>
    public void Offer(bool? takesOff)
    {
        _setOn.SetActive(takesOff == false);
        _setOff.SetActive(takesOff == true);
    }

    public void SetProbText(float value)
    {
        if (_probText == null) return;
        _probText.Object.SetActive(true);
        _probText.Text = StringHelper.GetPercent(value, "0.##");
    }

    public void OnClickItem()
    {
        OnClickItemEvent?.Invoke();
        if (_clickLock || _eventTrigger.Enabled) return;
        if (_userEquipment != null && _cbEquipmentClick != null) _cbEquipmentClick(_userEquipment, _index, false);
        else if (_cbEquipment != null) _cbEquipment(_index);
        else if (_userItem != null && _cbItemClick != null) _cbItemClick(_userItem);
        else ShowInfo();
    }

    /// <summary>What no screen takes the tap for tells about itself.</summary>
    private void ShowInfo()
    {
        if (_userItem is { ItemType: Define.ITEM_TYPE.ITEM_TYPE_SNACKUNLOCK } snack)
        {
            if (FindSnack(snack) is { } row) UIManager.Instance.PushPopup<ItemSnackViewPopup>()?.Setup(row);
            return;
        }

        var piece = _userEquipment;
        if (_equipmentData != null) piece ??= util.SetUserEquipmentInfo(_index, _equipmentData.Id);
        if (piece != null) ItemInfoPopup.TellAbout(piece);
        else if (_userItem != null) ItemInfoPopup.TellAbout(_userItem);
    }
}

using System.Collections;
using System.Globalization;

namespace Vantor.Client;

/// <summary>
/// The equipment room: what the hero wears, what that is worth, and all that the player owns.
/// This file: the page and the hero. The list of things and the ways to wear them have files of their own.
/// </summary>
[UIResourceKey("Prefab/Equipment/Equipment_Root")]
public sealed partial class EquipmentRoot : UIBasePage
{
    private Puppet _character = null!;
    private Label _characterName = null!, _totalHp = null!;
    private Label[] _characterStat = [], _equipmentStat = [];
    private List<StatChangeEffect> _statEffect = [];
    private SceneObject _goCharacterInfoBtn = null!, _statToolTip = null!, _cardsCome = null!;
    private ItemInfoPopup _leftPopup = null!, _rightPopup = null!;
    private Toggle[] _equipmentCardToggles = [];
    private EquipmentSlot[] _cardSlots = [];
    private bool _leftPopupState, _rightPopupState;
    /// <summary>What was new at any time since the page was opened. The server hears of it when the player leaves.</summary>
    [NotCloned] private readonly HashSet<long> _refreshIsNewList = [];

    public bool LeftPopupState
    {
        get => _leftPopupState;
        set
        {
            _leftPopupState = value;
            _leftPopup.Object.SetActive(value);
        }
    }

    public bool RightPopupState
    {
        get => _rightPopupState;
        set
        {
            _rightPopupState = value;
            _rightPopup.Object.SetActive(value);
        }
    }

    /// <summary>The kind of equipment whose places are shown.</summary>
    public EquipmentType SelectSlotType =>
        (EquipmentType)Math.Max(0, Array.FindIndex(_equipmentCardToggles, toggle => toggle.IsOn));

    public void SelectType(EquipmentType type) => _equipmentCardToggles[(int)type].IsOn = true;

    // ---- coming and going ----

    public override void OnPush()
    {
        base.OnPush();
        _list.LeaveNothingOut();
        _equipmentCardToggles[(int)EquipmentType.Weapon].SetSilently(true);
        HideMarks();
        Data.ReqEnterUIGuideMission("인벤토리");
    }

    public override Define.LobbyState? Feature => Define.LobbyState.Inventory;

    public override void OnTop()
    {
        base.OnTop();
        Setup(equipmentChange: false);
    }

    public override void OnPop()
    {
        base.OnPop();
        if (_refreshIsNewList.Count > 0) _ = TellSeen([.. _refreshIsNewList]);
        foreach (var piece in Player.UserEquipmentList)
        {
            if (_refreshIsNewList.Contains(piece.Seq)) piece.IsNew = false;
        }
        _refreshIsNewList.Clear();
        Player.EquipmentItemAlert.Clear();
    }

    private static async Task TellSeen(List<long> pieces)
    {
        try
        {
            var request = new EquipmentCheckIsNew { TargetEquipmentIndexies = pieces };
            await NetworkManager.Instance.RequestPromise<LocalResponse.EquipmentCheckIsNew>("equipment/new-check", request);
        }
        catch (RequestFailedException e)
        {
            Log.Error("equipment/new-check", e);
        }
    }

    /// <summary>
    /// The back key first closes what is open on the page; the bar's button leaves at once,
    /// unless the hero would go without something that a run asks for.
    /// </summary>
    public override bool OnPreBack()
    {
        bool isOpen = LeftPopupState || RightPopupState;
        if (isOpen) EquipmentSetModeInit();
        if (!Hud_Lobby.IsGoingBack) return !isOpen && ExitOnBack;
        if (Player.GameStartEquipmentState()) return ExitOnBack;

        MessageBoxConfirm.Ask("YN_장비슬롯비어있음", Close);
        return false;
    }

    // ---- filling ----

    /// <param name="equipmentChange">the stats count to their new values</param>
    public void Setup(bool equipmentChange)
    {
        Player.ArrangeUserItemList();
        foreach (var piece in Player.UserEquipmentList)
        {
            if (piece.IsNew) _refreshIsNewList.Add(piece.Seq);
        }

        bool hasRaces = Player.HasOpened(Define.ContentsUnlockType.MultiMode);
        _equipmentCardToggles[(int)EquipmentType.Season].Object.SetActive(hasRaces);
        _goCharacterInfoBtn.SetActive(Player.HasOpened(Define.LobbyState.Character));
        _leftPopup.BelongTo(this, isRight: false);
        _rightPopup.BelongTo(this, isRight: true);
        EquipmentSetModeInit();
        CharacterSetup(equipmentChange);
        ItemListSetup();
    }

    /// <summary>The hero, the stats and the worn cards.</summary>
    public void CharacterSetup(bool isEffect)
    {
        var row = Table.Get<TableCharacterData>().GetData(Player.CurrentCharacterId);
        var level = Player.GetCurrentCharacterLevelSetting();
        if (row == null || level == null)
        {
            Log.Error("not exist current character");
            return;
        }

        _characterName.Text = StringHelper.GetString(row.NameKey);
        if (Player.GetCurrentSkinData() is { } skin) _character.Data = World.Assets.Get<PuppetData>(skin.Resources);

        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            int own = Player.GetCharacterBasicStatusStat(stat) + Player.GetSkinBasicStatusStat(stat);
            _characterStat[i].Text = own.ToString(CultureInfo.InvariantCulture);

            int worn = Player.GetEquipmentBasicStatusStat(stat, containLimitLv: true);
            bool isShown = long.TryParse(_equipmentStat[i].Text, CultureInfo.InvariantCulture, out long shown);
            var counter = _equipmentStat[i].Object.GetOrAdd<TextChangeEffect>();
            long from = isEffect && isShown ? shown : worn;
            counter.SetNum(from, worn, duration: 1);
        }

        int fullHp = level.GetFullHp(Player.GetBasicStatusStat(EquipmentBasicStatusType.Health));
        _totalHp.Text = fullHp.ToString(CultureInfo.InvariantCulture);

        UserLevelupSetEffect();
        foreach (var toggle in _equipmentCardToggles) toggle.Changed = OnChangeType;
        SetEquipmentCardSlot();
    }

    private void OnChangeType(bool on)
    {
        if (!on) return;
        if (_equipmentSetInfoTextObj.ActiveSelf) EquipmentSetModeInit();
        SetEquipmentCardSlot();
    }

    private void SetEquipmentCardSlot()
    {
        Stop(nameof(TakeLockAway));   // the lock may belong to another kind now
        EquipmentSlot.Fill(_cardSlots, SelectSlotType, CardSettingOption.OnlyCardStat, OnClickEquipmentCardSlot);
        _cardsCome.SetActive(Player.GetSlotUserEquipments(SelectSlotType).Exists(piece => piece.BringsCard()));
    }

    /// <summary>After a level that opened a place: says so, then takes its lock away before the player's eyes.</summary>
    private void UserLevelupSetEffect()
    {
        if (!Player.EquipmentUnlockPopup) return;

        Player.EquipmentUnlockPopup = false;
        MessageBoxConfirm.Notify("OK팝업_인벤토리_슬롯_언락", () =>
        {
            var opened = Data.EquipmentUnlockEffect;
            var first = FirstOpened(opened);
            SelectType(first);
            for (int i = 0; i < _cardSlots.Length; i++)
            {
                if (opened[(int)first, i]) Run(TakeLockAway(_cardSlots[i]));
            }
            Array.Clear(opened);
        });
    }

    /// <summary>The kind whose places are shown to a player who rose several levels at once.</summary>
    private static EquipmentType FirstOpened(bool[,] opened)
    {
        for (int type = 0; type < opened.GetLength(0); type++)
        {
            for (int place = 0; place < opened.GetLength(1); place++)
            {
                if (opened[type, place]) return (EquipmentType)type;
            }
        }
        return EquipmentType.Weapon;
    }

    private static IEnumerator TakeLockAway(EquipmentSlot place)
    {
        place._lock.SetActive(true);
        yield return Wait.RealSeconds(.6);
        place.PlayUnlock();
        place._lock.SetActive(false);
    }

    // ---- buttons ----

    public void OnClickStatDetail() => _statToolTip.SetActive(!_statToolTip.ActiveSelf);
    public void OnClickCloseStatDetail() => _statToolTip.SetActive(false);

    public void OnClickCharacterSetting()
    {
        SetAddPopupMode();
        _ = UIManager.Instance.ContentsMove(MissionMoveType.Scene_Char);
    }

    public void OnClickSlotExpansion() => UIManager.Instance.PushPopup<InventorySlotExpansionPopup>()?.Setup();

    // ---- the two popups of the page ----

    /// <summary>Hides both while another page lies on top.</summary>
    public void SetAddPopupMode()
    {
        _leftPopup.Object.SetActive(false);
        _rightPopup.Object.SetActive(false);
    }

    /// <summary>Shows what the workshop has changed.</summary>
    /// <param name="piece">null when pieces were used up: the popups close then, since they may tell of one</param>
    internal void ShowWorkedOn(UserEquipment? piece)
    {
        ItemListSetup();
        CharacterSetup(isEffect: false);
        if (piece != null)
        {
            SetEquipmentInfoPopup(piece);
            return;
        }
        LeftPopupState = false;
        RightPopupState = false;
    }

    /// <summary>Tells the open ones that a piece has changed.</summary>
    public void SetEquipmentInfoPopup(UserEquipment equipment)
    {
        if (RightPopupState) ShowInfo(_rightPopup, equipment);
        if (LeftPopupState) ShowInfo(_leftPopup, equipment);
    }

    private static void ShowInfo(ItemInfoPopup popup, UserEquipment equipment, bool isSetEquipSequence = false)
    {
        popup.TargetEquipment = equipment;
        popup.Setup(ItemInfoState.Equipment, isClose: false, isSetEquipSequence: isSetEquipSequence);
    }

    /// <summary>Opens the popup beside the one on that side.</summary>
    internal ItemInfoPopup ShowOther(bool isRight)
    {
        if (isRight)
        {
            LeftPopupState = true;
            return _leftPopup;
        }
        RightPopupState = true;
        return _rightPopup;
    }
}

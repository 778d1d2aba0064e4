using System.Collections;
using System.Globalization;

namespace Vantor.Client;

// Putting pieces on and taking them off. The first tap on a piece offers it, the second does it.
// When there is no free place, the player picks the card that has to go.
public sealed partial class EquipmentRoot
{
    /// <summary>Whether the page waits for the card that a new piece replaces: the one of its own group, or any.</summary>
    public enum EquipmentSetState { Normal, SameGroup, Full }

    private SceneObject _equipmentSetInfoTextObj = null!;
    private Label _equipmentSetInfoText = null!;
    /// <summary>The row that offers to wear its piece or to take it off.</summary>
    [NotCloned] private ItemSlot? _selectSetEquipmentSlot;

    public EquipmentSetState SlotSetState { get; private set; }

    // ---- requests ----

    public static void Wear(UserEquipment piece, int index)
    {
        if (!piece.EquipmentSetOnCheck()) return;
        if (piece.GetEquipmentData() is not { UnableEquip: false })
        {
            UIManager.Instance.SetToastMessage("토스트_장착불가장비");
            return;
        }
        var request = new EquipmentSet { SlotType = piece.GetEquipmentType(), SeqId = piece.Seq, Index = index };
        NetworkManager.Instance.Request("equipment/seton", request);
    }

    public static void TakeOff(UserEquipment piece)
    {
        if (Player.GetEquipmentSlotInfo(piece.Seq) is not { } place) return;
        var request = new EquipmentSet { SlotType = piece.GetEquipmentType(), Index = place.Index };
        NetworkManager.Instance.Request("equipment/setoff", request);
    }

    /// <summary>Into a free place at once, or into the only one; otherwise the page asks which piece has to go.</summary>
    public static void WearOrAsk(UserEquipment piece)
    {
        var wearing = Player.Foretell(piece);
        bool isOnlyPlace = Player.GetOpenPlaces(piece.GetEquipmentType()) == 1;
        if (wearing != null && (wearing.Replaced == null || isOnlyPlace)) Wear(piece, wearing.Index);
        else UIManager.Instance.Find<EquipmentRoot>()?.EquipmentDetailSetMode(piece);
    }

    // ---- taps on the list ----

    private void OnTapRow(ItemSlot row, UserEquipment piece)
    {
        bool isWorn = Player.ContainSameEquipmentUserSlot(piece.Seq);
        if (row.IsOffered)
        {
            row.Offer(null);
            if (isWorn) TakeOff(piece);
            else WearOrAsk(piece);
            return;
        }

        _selectSetEquipmentSlot?.Offer(null);
        _selectSetEquipmentSlot = null;
        if (piece.GetEquipmentData() is { UnableEquip: true })
        {
            ShowPiece(row, piece);
            return;
        }
        _selectSetEquipmentSlot = row;
        row.Offer(isWorn);
    }

    /// <summary>A piece that was held was looked at: what another row offered is over.</summary>
    private void OnHoldEnded(ItemSlot row)
    {
        if (_selectSetEquipmentSlot != row) _selectSetEquipmentSlot?.Offer(null);
    }

    // ---- the choice of the card that goes ----

    public void EquipmentDetailSetMode(UserEquipment equipment)
    {
        var type = equipment.GetEquipmentType();
        SelectType(type);
        _equipmentSetInfoTextObj.SetActive(true);
        LeftPopupState = false;   // it would lie over the cards to choose from
        RightPopupState = true;
        ShowInfo(_rightPopup, equipment, isSetEquipSequence: true);

        bool hasSame = Player.GetSameGroupSlotUserEquipment(type, equipment.GetEquipmentData()?.Group ?? "") != null;
        SlotSetState = hasSame ? EquipmentSetState.SameGroup : EquipmentSetState.Full;
        _equipmentSetInfoText.Text = StringHelper.GetString(hasSame ? "장비_같은그룹_알림" : "장비_교체위치_선택");

        for (int i = 0; i < _cardSlots.Length; i++)
        {
            bool canTake = Player.CanWearAt(equipment, i);
            _cardSlots[i].MarkAsTarget(canTake ? Player.ForetellAt(equipment, i) : null);
        }
    }

    /// <summary>Ends the choice, and closes what is open on the page.</summary>
    public void EquipmentSetModeInit()
    {
        _selectSetEquipmentSlot?.Offer(null);
        _selectSetEquipmentSlot = null;
        _equipmentSetInfoTextObj.SetActive(false);
        foreach (var place in _cardSlots) place.Init();
        SlotSetState = EquipmentSetState.Normal;
        LeftPopupState = false;
        RightPopupState = false;
    }

    public void OnClickEquipmentCardSlot(int i)
    {
        if (Player.GetSlotUserEquipment(SelectSlotType, i) is not { } worn) return;
        if (SlotSetState == EquipmentSetState.Normal)
        {
            LeftPopupState = true;
            ShowInfo(_leftPopup, worn);
        }
        else if (_rightPopup.TargetEquipment is { } piece)
        {
            if (Player.CanWearAt(piece, i)) Wear(piece, i);
            else UIManager.Instance.SetToastMessage("토스트_같은그룹장비선택");
        }
    }

    // ---- what the answer shows ----

    /// <summary>Marks what a change of equipment does to the stats.</summary>
    public void ActiveStatChangeEffect(UserEquipment? beforeEquip, UserEquipment? afterEquip)
    {
        if (beforeEquip == null && afterEquip == null)
        {
            Log.Error("check equipment Set logic! before and after equipment is null");
            return;
        }

        var wearing = new Wearing(afterEquip, Index: -1, beforeEquip, Player.GetCurrentCharacter());
        foreach (var (i, stat) in PlayerStats.Four.Index())
        {
            if (wearing.Concerns(stat)) ChangeStatEffect(_statEffect[i], wearing.Change(stat));
        }
        Stop(nameof(HideMarksSoon));
        Run(HideMarksSoon());
    }

    private static void ChangeStatEffect(StatChangeEffect mark, int value)
    {
        if (value > 0) mark.SetPlus(value.ToString(CultureInfo.InvariantCulture));
        else if (value < 0) mark.SetMinus((-value).ToString(CultureInfo.InvariantCulture));
        else mark.SetNoChange();
    }

    private IEnumerator HideMarksSoon()
    {
        yield return Wait.Seconds(2.5);
        HideMarks();
    }

    private void HideMarks()
    {
        foreach (var mark in _statEffect) mark.Show(null);
    }

    internal void PlaySetEffect(int index, bool on) => _cardSlots[index].PlaySet(on);
}

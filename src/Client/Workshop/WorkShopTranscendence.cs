/*
 * Shows what one more transcendence step would do to the picked piece and sends the request for
 * it. The panel keeps no selection of its own: Setup redraws from the target and the materials of
 * the workshop page. With exactly one material picked, OnClickTranscendence opens the confirm
 * popup, where the player chooses units of an extra material that raise the chance. That popup
 * sends the request, and ReceivePacketHandler.EquipmentTranscendence closes it once a good answer
 * comes. StarRow draws the steps in the panel and in the popup alike.
 */
using System.Globalization;

namespace Vantor.Client;

/// <summary>Lifts a piece by a step, for a second piece of its kind: what the step adds, before the player tries it.</summary>
public sealed class WorkShopTranscendence : WorkshopPanel
{
    private ItemSlot _materialEquipment = null!;
    private StarRow _beforeStar = null!, _afterStar = null!;
    private SceneObject _transcendenceObj = null!, _removeMaterialBtn = null!, _statChange = null!, _cardChange = null!;
    private Label _statTitle = null!, _statBefore = null!, _statAfter = null!;
    private Button _btn = null!;

    public override void Setup()
    {
        // The text is used only if the player owns no piece at all that can take a step; otherwise
        // an empty bench asks for one.
        ShowBench("작업실_초월할것없음", piece => piece.EnableTranscendence());
        _transcendenceObj.SetActive(Target != null);
        _removeMaterialBtn.SetActive(Materials.Count == 1);
        _btn.SetButtonGrayScale(Materials.Count != 1);
        // The switches above run first, so that without a target the whole block is hidden rather
        // than left with the last piece.
        if (Target is not { } piece) return;

        // With nothing picked, the target itself lends its picture to the empty place, since the
        // material is a second piece of its kind.
        var material = Materials.FirstOrDefault() ?? piece;
        // A tap on the dimmed picture changes nothing, because the handler acts only when exactly
        // one material is picked.
        _materialEquipment.SetEquipment(material, isInit: false, (_, _, _) => OnClickRemoveMaterialEquipment());
        if (Materials.Count != 1)
        {
            // An empty place shows, dimmed, what belongs there.
            _materialEquipment.SetOnlyEquipImg();
            _materialEquipment.SetHighlight(false);
        }

        int steps = piece.GetMaxTranscendenceCount();
        _beforeStar.Setup(piece.TranscendenceValue, steps);
        _afterStar.Setup(piece.TranscendenceValue + 1, steps, isNew: true);

        // Without data for a next step both blocks are hidden by the null checks, and the method
        // ends before the numbers are written.
        var next = piece.GetNextTranscendenceData();
        _statChange.SetActive(next?.Stat != null);
        _cardChange.SetActive(!string.IsNullOrEmpty(next?.SkillCard));
        if (next?.Stat is not { } stat) return;

        // The data holds the gain of the step, not the new total: a value of 120 with a gain of 15
        // shows 120 and 135.
        int now = piece.GetBasicStatusValue(containRecommandLv: false);
        _statTitle.Text = StatName(piece);
        _statBefore.Text = now.ToString(CultureInfo.InvariantCulture);
        _statAfter.Text = (now + stat.Value).ToString(CultureInfo.InvariantCulture);
    }

    public void OnClickTranscendence()
    {
        // The list pattern matches one material only, so none and several both end in the notice.
        if (Target is not { } piece || Materials is not [var material])
        {
            MessageBoxConfirm.Notify("작업실_초월재료선택");
            return;
        }
        UIManager.Instance.PushPopup<WorkshopTranscendenceConfirmPopup>()?.Setup(piece, material);
    }

    /// <summary>The piece's card now and after the step.</summary>
    public void OnClickCardInfo()
    {
        if (Target is not { } piece) return;
        // A stand-alone piece made only for the popup: it differs from the real one in the step
        // count, while level and sockets are carried over, so that the two cards differ by the
        // step alone. Player is not touched.
        var after = new UserEquipment
        {
            Seq = piece.Seq,
            EquipmentId = piece.EquipmentId,
            ReinforceExp = piece.ReinforceExp,
            TranscendenceValue = piece.TranscendenceValue + 1,
            Socket = piece.Socket,
        };
        UIManager.Instance.PushPopup<WorkshopViewCardEffectPopup>()?.Setup(piece, after);
    }

    public void OnClickRemoveMaterialEquipment()
    {
        if (Materials is [var material]) Page.Unpick(material);
    }
}

/// <summary>The steps of a piece: those reached, and those to come.</summary>
public sealed class StarRow : Component
{
    /// <summary>
    /// Parallel arrays: Setup walks the length of _frames and uses the same index in _stars, so
    /// there must be a star for each frame.
    /// </summary>
    private SceneObject[] _frames = [], _stars = [];

    /// <param name="isNew">the last star calls for the eye</param>
    public void Setup(int reached, int steps, bool isNew = false)
    {
        // With 3 reached of 5 steps, frames 0 to 4 show and stars 0 to 2 are lit; with isNew, star
        // 2 plays "new". With 0 reached no index fits, so no star calls.
        for (int i = 0; i < _frames.Length; i++)
        {
            _frames[i].SetActive(i < steps);
            _stars[i].SetActive(i < reached);
            bool isCalling = isNew && i == reached - 1;
            // The other stars are set to "still" explicitly, because a row is set up again and
            // again and could otherwise keep an earlier "new".
            _stars[i].Get<ClipPlayer>()?.Play(isCalling ? "new" : "still");
        }
    }
}

/// <summary>The two cards of a step.</summary>
[UIResourceKey("Prefab/Workshop/Workshop_ViewCardEffect_Popup")]
public sealed class WorkshopViewCardEffectPopup : UIBasePopup
{
    private CommonNormalCard _beforeCard = null!, _afterCard = null!;

    public void Setup(UserEquipment beforeEquip, UserEquipment afterEquip)
    {
        _beforeCard.SetEquipmentSkill(beforeEquip, index: -1, CardSettingOption.OnlyCardStat);
        // The card id from before goes along, so that the later card is shown in comparison with
        // it.
        _afterCard.SetEquipmentSkill(afterEquip, index: -1, CardSettingOption.OnlyCardStat, compareSkillId: beforeEquip.GetSkillCardId());
    }
}

/// <summary>Asks how much of the extra material a step is worth: each unit makes it likelier.</summary>
[UIResourceKey("Prefab/Workshop/Workshop_TranscendenceConfirm_Popup")]
public sealed class WorkshopTranscendenceConfirmPopup : UIBasePopup
{
    private ItemSlot _targetEquip = null!;
    private Label _equipmentName = null!, _percentText = null!, _addPercentText = null!;
    private Label _countText = null!, _heldText = null!;
    private StarRow _beforeStar = null!, _afterStar = null!;
    private Image _leftBtn = null!, _rightBtn = null!;
    private Button _maxBtn = null!;
    private SceneObject _noneOkBtn = null!;
    private ButtonController _okBtn = null!;
    [NotCloned] private UserEquipment _target = null!, _materialPiece = null!;
    /// <summary>
    /// Set by Setup only once a next step is known. Material, Most and SetCount all read it and
    /// must not run before that.
    /// </summary>
    [NotCloned] private TranscendenceLevelSettingData _settingData = null!;
    /// <summary>
    /// _beforePercent is the extra chance shown last, from which the next number effect starts.
    /// </summary>
    private int _materialCount, _beforePercent;

    /// <summary>One unit, or as many as are chosen.</summary>
    private ItemForm Material(int count)
    {
        // Only the first entry of the cell counts. If a unit is 5 of an item, a count of 3 gives a
        // form with the value 15, and a count of 0 one with the value 0.
        var unit = DslUtil.ParseItemForm(_settingData.Material)[0];
        return new() { itemType = unit.itemType, itemId = unit.itemId, itemValue = unit.itemValue * count };
    }

    /// <summary>As many as the player has and the step takes.</summary>
    private int Most
    {
        get
        {
            var unit = Material(1);
            // Whole units only: with 17 held, 5 to a unit and a limit of 10, the result is 3.
            // Math.Max keeps a unit value of 0 from dividing by zero, and the limit keeps the
            // result within an int.
            return (int)Math.Min(_settingData.MaxCount, Player.GetHeld(unit) / Math.Max(1, unit.itemValue));
        }
    }

    public void Setup(UserEquipment equipment, UserEquipment material)
    {
        // Without a further step there is no chance or price to show, so the popup closes before
        // its fields are set.
        if (equipment.GetNextTranscendenceSetting() is not { } next)
        {
            Close();
            return;
        }
        _target = equipment;
        _materialPiece = material;
        _settingData = next;
        // Must come before SetCount, which counts the extra percent up from this value.
        _beforePercent = 0;
        _targetEquip.SetEquipment(equipment, isInit: false, action: null);
        _equipmentName.Text = StringHelper.GetString(equipment.GetEquipmentData()?.Name ?? "");
        int steps = equipment.GetMaxTranscendenceCount();
        _beforeStar.Setup(equipment.TranscendenceValue, steps);
        _afterStar.Setup(equipment.TranscendenceValue + 1, steps, isNew: true);
        _percentText.Text = StringHelper.GetPercent(next.BasicPercent);
        SetCount(0);
    }

    private void SetCount(int count)
    {
        // The buttons may ask for one below 0 or one above the limit, and the clamp absorbs both.
        // The limit is that of the step, not what the player holds: a count beyond the holdings is
        // possible here and is caught when the request is about to be sent.
        _materialCount = Math.Clamp(count, 0, _settingData.MaxCount);
        _countText.Text = _materialCount.ToString(CultureInfo.InvariantCulture);

        // Only the part above the basic chance: with a basic 30 and a chance of 50 for the chosen
        // count, it shows +20 beside the 30. At 0 the label is hidden.
        int added = _settingData.GetChance(_materialCount) - _settingData.BasicPercent;
        _addPercentText.Object.SetActive(added > 0);
        _addPercentText.Object.GetOrAdd<TextChangeEffect>().SetNum(_beforePercent, added, .3f, "+{0}" + StringHelper.PercentSign);
        _beforePercent = added;

        // Compared with >=, because the count can exceed what the player can pay for.
        bool isMost = _materialCount >= Most;
        _leftBtn.SetAtEnd(_materialCount == 0);
        _rightBtn.SetAtEnd(isMost);
        _maxBtn.SetButtonGrayScale(isMost);

        var price = Material(_materialCount);
        long held = Player.GetHeld(price);
        var shown = util.ToCurrency(held);
        // Red when the chosen count costs more than is held, such as 12 held for a price of 15. At
        // count 0 the price is 0, so the text stays plain.
        _heldText.Text = held < price.itemValue ? $"<color='#ff5959'>{shown}</color>" : shown;
        // One of the two buttons shows at a time: the paying one appears from the first unit on.
        _noneOkBtn.SetActive(_materialCount == 0);
        _okBtn.Object.SetActive(_materialCount > 0);
        _okBtn.Offer(price, "작업실_초월");
        _okBtn._btnAction = OnClickTranscendence;
    }

    public void OnClickLeft() => SetCount(_materialCount - 1);
    public void OnClickRight() => SetCount(_materialCount + 1);

    public void OnClickMax() => SetCount(Most);

    public void OnClickMaterialInfo() => ItemInfoPopup.TellAbout(Material(1));

    /// <summary>Stays open until the answer, so that a refusal leaves the choice as it was.</summary>
    public void OnClickTranscendence()
    {
        // Needed because SetCount lets the count go past the holdings.
        if (!Player.CanPay(Material(_materialCount)))
        {
            MessageBoxConfirm.Notify("토스트_초월재료부족");
            return;
        }
        var request = new EquipmentTranscendence
        {
            TargetEquipmentIndex = _target.Seq,
            MaterialEquipment = _materialPiece.Seq,
            MaterialItemCount = _materialCount,
        };
        // Nothing is changed here: pieces and items are updated only when the answer arrives.
        NetworkManager.Instance.Request("equipment/transcendence", request);
    }
}

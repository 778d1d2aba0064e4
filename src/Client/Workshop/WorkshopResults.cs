using System.Collections;

namespace Vantor.Client;

/// <summary>The work itself, for which the player holds the breath; then comes its result.</summary>
[UIResourceKey("Prefab/Workshop/Workshop_Result_Working_Popup")]
public sealed class WorkShopDogResultPopup : UIBasePopup
{
    private ClipPlayer _ani = null!;
    private ItemSlot _transendenceSlot = null!;

    public override bool OnPreBack() => false;

    /// <param name="current">the piece after the work</param>
    public void Setup(LeftTabState state, bool success, UserEquipment current, UserEquipment before)
    {
        _transendenceSlot.SetEquipment(before, false, null);
        _transendenceSlot._clickLock = true;
        Run(Work(state, success, current, before));
    }

    private IEnumerator Work(LeftTabState state, bool success, UserEquipment current, UserEquipment before)
    {
        yield return util.WaitAnimation(_ani, state == LeftTabState.Transcendence ? "Workshop_Result_Working_Popup_transcend" : "Workshop_Result_Working_Popup_regenerate", null);
        if (state == LeftTabState.Transcendence) yield return util.WaitAnimation(_ani, success ? "Workshop_Result_Working_Popup_transcend_success" : "Workshop_Result_Working_Popup_transcend_fail", null);
        UIManager.Instance.PushPopup<WorkShopResultPopup>()?.Setup(state, success, current, before);
        Close();
    }
}

/// <summary>What came of the work: the piece, what its stat gained, and the card if it has changed.</summary>
[UIResourceKey("Prefab/Workshop/Workshop_Result_Popup")]
public sealed class WorkShopResultPopup : UIBasePopup
{
    private SceneObject _success = null!, _fail = null!, _statContent = null!, _cardChangeContent = null!, _cardAddContent = null!, _upgradeInfoObj = null!;
    private Label _title = null!, _failTitle = null!, _equipmentName = null!, _upgradeInfoText = null!;
    private ItemSlot _slot = null!;
    private StarRow _starAni = null!;
    private CommonNormalCard _before = null!, _after = null!, _card = null!;
    private ClipPlayer _ani = null!;
    [NotCloned] private UserEquipment _beforeEquip = null!, _afterEquip = null!;
    private LeftTabState _state;

    public void Setup(LeftTabState state, bool isSuccess, UserEquipment equip, UserEquipment beforeEquip)
    {
        (_state, _afterEquip, _beforeEquip) = (state, equip, beforeEquip);
        _success.SetActive(isSuccess);
        _fail.SetActive(!isSuccess);
        _title.Text = StringHelper.GetString(state == LeftTabState.Transcendence ? "대장간_초월성공" : "대장간_소켓성공");
        _failTitle.Text = StringHelper.GetString(state == LeftTabState.Transcendence ? "대장간_초월실패" : "대장간_소켓실패");
        _slot.SetEquipment(equip, false, null);
        _slot._clickLock = true;
        _starAni.Object.SetActive(state == LeftTabState.Transcendence);
        _starAni.Setup(equip.TranscendenceValue, equip.GetMaxTranscendenceCount(), isNew: isSuccess);
        _equipmentName.Text = StringHelper.GetString(equip.GetEquipmentData()?.Name ?? "");
        ShowGain(isSuccess);
        ShowPage(_statContent);
        _ani.Play(isSuccess ? "Workshop_Result_positive" : "Workshop_Result_negative");
        SoundManager.Instance.PlayFx(isSuccess ? "FX_Enhance_LevelUp.wav" : "lose.wav");

        // Behind the popup the page shows the new state already.
        UIManager.Instance.Find<WorkShopRoot>()?.ShowAfterWork(IsDone ? null : equip);
    }

    /// <summary>There is nothing left to do for the piece here: it comes off the bench.</summary>
    private bool IsDone => _state == LeftTabState.Transcendence ? _afterEquip.TranscendenceValue >= _afterEquip.GetMaxTranscendenceCount() : _afterEquip.Socket >= _afterEquip.GetEquipmentData()?.Socket;

    private void ShowGain(bool isSuccess)
    {
        int gain = _afterEquip.GetBasicStatusValue(false) - _beforeEquip.GetBasicStatusValue(false);
        string? words = gain > 0 ? StringHelper.GetStringFormat($"스탯표기_{EnumUtil.GetDescription(_afterEquip.GetEquipmentData()?.StatType ?? EquipmentBasicStatusType.Attack)}_증가", gain)
            : _state == LeftTabState.SocketIncrease && isSuccess ? StringHelper.GetStringFormat("작업실_소켓수", _afterEquip.Socket) : null;
        _upgradeInfoObj.SetActive(words != null);
        _upgradeInfoText.Text = words ?? "";
    }

    private void ShowPage(SceneObject page) { foreach (var o in (SceneObject[])[_statContent, _cardChangeContent, _cardAddContent]) o.SetActive(o == page); }

    /// <summary>First to the new card, if there is one.</summary>
    public void OnClickOk()
    {
        var (before, after) = (_beforeEquip.GetSkillCardId(), _afterEquip.GetSkillCardId());
        if (_statContent.ActiveSelf && after != "-1" && before != after)
        {
            ShowPage(before == "-1" ? _cardAddContent : _cardChangeContent);
            if (before == "-1") _card.SetEquipmentSkill(_afterEquip, -1, CardSettingOption.OnlyCardStat);
            else
            {
                _before.SetEquipmentSkill(_beforeEquip, -1, CardSettingOption.OnlyCardStat);
                _after.SetEquipmentSkill(_afterEquip, -1, CardSettingOption.OnlyCardStat, compareSkillId: before);
            }
            return;
        }
        Close();
        if (IsDone) MessageBoxConfirm.Notify(_state == LeftTabState.Transcendence ? "OK팝업_최대초월선택해제" : "토스트_최대소켓");
    }

    /// <summary>The back key does as the button: nobody misses a new card.</summary>
    public override bool OnPreBack() { OnClickOk(); return false; }
}

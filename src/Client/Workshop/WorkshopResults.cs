/*
 * Plays the animation of a transcendence step or a socket opening and then shows what came of it.
 * WorkShopDogResultPopup runs Work, which ends by pushing WorkShopResultPopup with the same values
 * and closing itself. That popup starts on the stat page; OK leads on to a new card if there is
 * one, and otherwise closes. The outcome is settled beforehand: callers pass the piece before and
 * after, with Player already updated.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>The work itself, for which the player holds the breath; then comes its result.</summary>
[UIResourceKey("Prefab/Workshop/Workshop_Result_Working_Popup")]
public sealed class WorkShopDogResultPopup : UIBasePopup
{
    private ClipPlayer _ani = null!;
    private ItemSlot _transendenceSlot = null!;

    /// <summary>
    /// Refuses the back key, so that the popup ends only through Work and the result is not
    /// skipped.
    /// </summary>
    public override bool OnPreBack() => false;

    /// <param name="current">the piece after the work</param>
    public void Setup(LeftTabState state, bool success, UserEquipment current, UserEquipment before)
    {
        // The slot shows the piece as it was, which keeps the outcome hidden until the animation
        // ends.
        _transendenceSlot.SetEquipment(before, isInit: false, action: null);
        _transendenceSlot._clickLock = true;
        Run(Work(state, success, current, before));
    }

    private IEnumerator Work(LeftTabState state, bool success, UserEquipment current, UserEquipment before)
    {
        if (state == LeftTabState.Transcendence)
        {
            // The first clip is the same for both outcomes; only the second tells success from
            // failure. Opening a socket has a single clip, and its outcome is first seen in the
            // result popup.
            yield return util.WaitAnimation(_ani, "Workshop_Result_Working_Popup_transcend");
            var end = success ? "Workshop_Result_Working_Popup_transcend_success" : "Workshop_Result_Working_Popup_transcend_fail";
            yield return util.WaitAnimation(_ani, end);
        }
        else
        {
            yield return util.WaitAnimation(_ani, "Workshop_Result_Working_Popup_regenerate");
        }
        UIManager.Instance.PushPopup<WorkShopResultPopup>()?.Setup(state, success, current, before);
        Close();
    }
}

/// <summary>What came of the work: the piece, what its stat gained, and the card if it has changed.</summary>
[UIResourceKey("Prefab/Workshop/Workshop_Result_Popup")]
public sealed class WorkShopResultPopup : UIBasePopup
{
    private SceneObject _success = null!, _fail = null!, _upgradeInfoObj = null!;
    private SceneObject _statContent = null!, _cardChangeContent = null!, _cardAddContent = null!;
    private Label _title = null!, _failTitle = null!, _equipmentName = null!, _upgradeInfoText = null!;
    private ItemSlot _slot = null!;
    private StarRow _starAni = null!;
    private CommonNormalCard _before = null!, _after = null!, _card = null!;
    private ClipPlayer _ani = null!;
    [NotCloned] private UserEquipment _beforeEquip = null!, _afterEquip = null!;
    private LeftTabState _state;

    /// <summary>
    /// Two kinds of work are told apart here: whatever is not a transcendence gets the texts and
    /// limits of sockets.
    /// </summary>
    private bool IsStep => _state == LeftTabState.Transcendence;

    public void Setup(LeftTabState state, bool isSuccess, UserEquipment equip, UserEquipment beforeEquip)
    {
        // These three come first, because IsStep, ShowGain and IsDone read them further down.
        _state = state;
        _afterEquip = equip;
        _beforeEquip = beforeEquip;

        _success.SetActive(isSuccess);
        _fail.SetActive(!isSuccess);
        _title.Text = StringHelper.GetString(IsStep ? "대장간_초월성공" : "대장간_소켓성공");
        _failTitle.Text = StringHelper.GetString(IsStep ? "대장간_초월실패" : "대장간_소켓실패");
        _slot.SetEquipment(equip, isInit: false, action: null);
        _slot._clickLock = true;
        _starAni.Object.SetActive(IsStep);
        // After a failure the count is unchanged, so the last star must not be shown as new.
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
    private bool IsDone => IsStep
        ? _afterEquip.TranscendenceValue >= _afterEquip.GetMaxTranscendenceCount()
        : _afterEquip.Socket >= _afterEquip.GetEquipmentData()?.Socket;

    private void ShowGain(bool isSuccess)
    {
        string? words = null;
        // Both values are read the same way, so that their difference is the gain of the work
        // alone: 120 before and 135 after gives 15. Without a gain or a new socket, words stays
        // null and the line is hidden, as after a failed step.
        int before = _beforeEquip.GetBasicStatusValue(containRecommandLv: false);
        int gain = _afterEquip.GetBasicStatusValue(containRecommandLv: false) - before;
        if (gain > 0)
        {
            var stat = _afterEquip.GetEquipmentData()?.StatType ?? EquipmentBasicStatusType.Attack;
            words = StringHelper.GetStringFormat($"스탯표기_{EnumUtil.GetDescription(stat)}_증가", gain);
        }
        else if (isSuccess && _state == LeftTabState.SocketIncrease)
        {
            // Reached only when the stat did not rise; it names the total of sockets, not the
            // number added.
            words = StringHelper.GetStringFormat("작업실_소켓수", _afterEquip.Socket);
        }
        _upgradeInfoObj.SetActive(words != null);
        _upgradeInfoText.Text = words ?? "";
    }

    private void ShowPage(SceneObject page)
    {
        // Exactly the page passed in is visible. OnClickOk relies on this when it takes the stat
        // page's state as the sign of a first press.
        _statContent.SetActive(page == _statContent);
        _cardChangeContent.SetActive(page == _cardChangeContent);
        _cardAddContent.SetActive(page == _cardAddContent);
    }

    /// <summary>First to the new card, if there is one.</summary>
    public void OnClickOk()
    {
        var before = _beforeEquip.GetSkillCardId();
        var after = _afterEquip.GetSkillCardId();
        // "-1" stands for no card, so a piece that has none afterwards never leads to a card page.
        // From "-1" to a card opens the page for an added card, from one card to another the page
        // for a changed one.
        bool hasNewCard = after != "-1" && before != after;
        // On a card page the stat page is inactive, so the second press closes, although the card
        // ids still differ.
        if (!_statContent.ActiveSelf || !hasNewCard)
        {
            Close();
            // Told only on closing, after a failure too if the piece stands at its limit.
            if (IsDone) MessageBoxConfirm.Notify(IsStep ? "OK팝업_최대초월선택해제" : "토스트_최대소켓");
        }
        else if (before == "-1")
        {
            ShowPage(_cardAddContent);
            _card.SetEquipmentSkill(_afterEquip, index: -1, CardSettingOption.OnlyCardStat);
        }
        else
        {
            ShowPage(_cardChangeContent);
            _before.SetEquipmentSkill(_beforeEquip, index: -1, CardSettingOption.OnlyCardStat);
            _after.SetEquipmentSkill(_afterEquip, index: -1, CardSettingOption.OnlyCardStat, compareSkillId: before);
        }
    }

    /// <summary>The back key does as the button: nobody misses a new card.</summary>
    public override bool OnPreBack()
    {
        // OnClickOk has already turned the page or closed the popup, so false keeps the key from
        // doing more.
        OnClickOk();
        return false;
    }
}

/*
 * Shows the card in question and keeps a callback until the player presses the button. Setup comes
 * first, since it stores the callback and, where there is a click flag, clears it.
 * GainRemoveCardPopup leaves closing to whoever gave the callback, while ChangeCardPopup closes
 * itself straight after calling it. EnchantCardPopup does either: with a callback it stays open,
 * without one it sends the request itself and closes. EventCardListPopup opens all three and gives
 * them a callback that sends its request.
 */
namespace Vantor.Client;

// The question before a card of the run comes, goes or changes.
// One that stays open until the server has answered takes a single "yes".

/// <summary>To take a card, or to let one go.</summary>
[UIResourceKey("Prefab/Chapter/Card_Gain_Remove_Popup")]
public sealed class GainRemoveCardPopup : UIBasePopup
{
    private Label _title = null!, _buttonText = null!;
    private CommonNormalCard _skillCard = null!;
    private CommonSkillCardSymbol _words = null!;
    [NotCloned] private Action? _onConfirm;
    /// <summary>
    /// Set by the first press that counts and cleared only by Setup, so a second tap cannot run the
    /// callback again.
    /// </summary>
    private bool _isClick;

    public CommonNormalCard Card => _skillCard;

    public SkillData? Setup(Skill_UserInfo skillInfo, Action? onConfirm, bool isRemove)
    {
        _onConfirm = onConfirm;
        _isClick = false;
        _title.Text = StringHelper.GetString(isRemove ? "인게임팝업_카드제거_타이틀" : "인게임팝업_카드획득_타이틀");
        _buttonText.Text = StringHelper.GetString(isRemove ? "쉼터_카드제거" : "인게임팝업_이벤트_획득버튼");
        _skillCard.SetSkill(skillInfo, index: -1, CardSettingOption.ContainCharacterStat);
        // The symbols and the return value are read from the card face, so SetSkill has to come
        // before both.
        _words.Setup(_skillCard.Data);
        return _skillCard.Data;
    }

    public void OnClickBtn()
    {
        // A press without a callback is ignored and does not set the flag.
        if (_onConfirm == null || _isClick) return;
        _isClick = true;
        _onConfirm();
    }
}

/// <summary>To exchange a card for one that is not known yet.</summary>
[UIResourceKey("Prefab/Chapter/Card_Change_Popup")]
public sealed class ChangeCardPopup : UIBasePopup
{
    private CommonNormalCard _skillCard = null!;
    [NotCloned] private Action? _onConfirm;

    public SkillData? Setup(Skill_UserInfo skillInfo, Action? onConfirm)
    {
        _onConfirm = onConfirm;
        _skillCard.SetSkill(skillInfo, index: -1, CardSettingOption.ContainCharacterStat);
        return _skillCard.Data;
    }

    public void OnClickOk()
    {
        // The callback is taken out of the field before it runs, so a second press finds null and
        // merely closes.
        var confirm = _onConfirm;
        _onConfirm = null;
        confirm?.Invoke();
        Close();
    }
}

/// <summary>To improve a card: how it is, and how it would be.</summary>
[UIResourceKey("Prefab/Chapter/Card_Reinforce_Popup")]
public sealed class EnchantCardPopup : UIBasePopup
{
    private CommonNormalCard _previousCard = null!, _newCard = null!;
    private CommonSkillCardSymbol _words = null!;
    private Label _desc = null!, _okBtnText = null!;
    private SceneObject _cancelBtn = null!;
    [NotCloned] private Action? _onConfirm;
    /// <summary>
    /// The card to send when no callback was given. The Setup for grades leaves it as it was, but
    /// always brings a callback, so that path does not read it.
    /// </summary>
    [NotCloned] private Skill_UserInfo? _deatilInfo;
    private bool isClickEvent;

    public void Setup(Skill_UserInfo skillInfo, Action? onConfirm)
    {
        Begin("팝업_카드강화", "공용스트링_강화", canCancel: true, onConfirm);
        _deatilInfo = skillInfo;
        _previousCard.SetSkill(skillInfo, index: -1, CardSettingOption.ContainCharacterStat);

        // The better card is found in two steps: the row of this skill names an EnchantID, and
        // that id is looked up in turn. If skill A names B and the card has grade 2, the right
        // side shows B at grade 2, marked against A.
        var betterId = util.GetSkill(skillInfo.SkillId)?.EnchantID ?? "";
        if (util.GetSkill(betterId) is { } better)
        {
            var improved = util.GetUserSkill(better.Id, -1, skillInfo.Grade);
            _newCard.SetSkill(improved, index: -1, CardSettingOption.ContainCharacterStat, compareSkillId: skillInfo.SkillId);
        }
        _words.Setup(_newCard.Data);
    }

    /// <summary>Only tells what a higher grade of the same card changes.</summary>
    public void Setup(SkillData skillData, int currentGrade, int nextGrade)
    {
        // Close is the callback here, so the button only shuts the popup and no request goes out.
        Begin("팝업_카드업그레이드확인", "공용스트링_확인", canCancel: false, Close);
        _previousCard.SetSkill(skillData, index: -1, CardSettingOption.OnlyCardStat, currentGrade);
        // Both sides show the same skill id, so the comparison also needs the old grade: from 1 to
        // 2, the right card is compared with grade 1.
        _newCard.SetSkill(skillData, index: -1, CardSettingOption.OnlyCardStat, nextGrade,
            compareSkillId: skillData.Id, compareGrade: currentGrade);
        _words.Setup(skillData);
    }

    private void Begin(string question, string ok, bool canCancel, Action? onConfirm)
    {
        isClickEvent = false;
        _onConfirm = onConfirm;
        _desc.Text = StringHelper.GetString(question);
        _okBtnText.Text = StringHelper.GetString(ok);
        _cancelBtn.SetActive(canCancel);
    }

    public void OnClickEnchant()
    {
        if (isClickEvent) return;
        isClickEvent = true;
        if (_onConfirm != null)
        {
            // The popup stays open here: whoever gave the callback has to close it.
            _onConfirm();
            return;
        }

        if (_deatilInfo != null)
        {
            // The card is named by its InstanceId, and the popup closes without waiting for the
            // answer.
            var improve = new ShopEnchantCard { instanceId = _deatilInfo.InstanceId };
            NetworkManager.Instance.Request("ingame/shop-enchant-card", improve);
        }
        Close();
    }

    public void OnClickCancel() => Close();
}

using System.Collections;

namespace Vantor.Client;

/// <summary>What became of a card: it was gained and flies into the deck, it is better now, or it came out of the deck and turned into another.</summary>
[UIResourceKey("Prefab/Chapter/Card_ReinforceResult_Popup")]
public sealed class EnchantCardResult : UIBasePopup
{
    private Label _titleText = null!;
    private CommonNormalCard _skillCard = null!, _changeCard = null!;
    private SceneObject _successBG = null!, _failBG = null!, _cardMovePivot1 = null!, _cardMovePivot2 = null!;
    private ClipPlayer _animation = null!;
    private Button _btn = null!;
    public float _cardMoveSec = .42f, _cardScale = .6f;

    [NotCloned] private Action? onClickOK;
    [NotCloned] private Skill_UserInfo _skillUserInfo = new();
    [NotCloned] private UserEquipment? _equipment;
    private Define.CardResultEnum _resultEnum;

    /// <param name="equipSeqId">the piece whose card was gained; 0 for other cards</param>
    public void Setup(Define.CardResultEnum resultEnum, Skill_UserInfo skillUserInfo, Action? onClickOK, Skill_UserInfo? beforeCard, long equipSeqId)
    {
        (_resultEnum, _skillUserInfo, this.onClickOK) = (resultEnum, skillUserInfo, onClickOK);
        _equipment = resultEnum == Define.CardResultEnum.Gain && equipSeqId != 0 ? Player.GetEquipment(equipSeqId) : null;
        bool isBad = util.GetSkill(skillUserInfo.SkillId) is { skillType: SkillType.Abnormal or SkillType.Curse };
        _btn.Interactable = true;
        _btn.Object.SetActive(true);
        _successBG.SetActive(!isBad);
        _failBG.SetActive(isBad);
        _changeCard.Object.SetActive(false);
        _skillCard.Object.SetActive(resultEnum != Define.CardResultEnum.Change);
        _titleText.Text = "";

        if (resultEnum == Define.CardResultEnum.Change)
        {
            if (beforeCard == null) Log.Error("이전 카드 설정");
            _skillCard.SetSkill(beforeCard ?? skillUserInfo, -1, CardSettingOption.ContainCharacterStat);
            _changeCard.SetSkill(skillUserInfo, -1, CardSettingOption.ContainCharacterStat, compareSkillId: beforeCard?.SkillId);
            _btn.Object.SetActive(false);
            Run(CoBringCard(beforeCard ?? skillUserInfo, isBad));
            return;
        }
        Fill(_skillCard);
        _titleText.Text = StringHelper.GetString(resultEnum == Define.CardResultEnum.Gain ? "팝업_제목_카드획득" : "팝업_제목_카드강화");
        _animation.Play(resultEnum == Define.CardResultEnum.Reinforce ? "CardReninforce_Result_Popup_reinforce"
            : isBad ? "CardReninforce_Result_Popup_get_negative" : "CardReninforce_Result_Popup_get_positive");
    }

    private void Fill(CommonNormalCard card)
    {
        if (_equipment != null) card.SetEquipmentSkill(_equipment, -1, CardSettingOption.ContainCharacterStat);
        else card.SetSkill(_skillUserInfo, -1, CardSettingOption.ContainCharacterStat);
    }

    public void OnClickOk()
    {
        _btn.Interactable = false;
        _btn.Object.SetActive(false);
        if (_resultEnum == Define.CardResultEnum.Gain) Run(CoInsertCard()); else Finish();
    }

    private void Finish()
    {
        var done = onClickOK;
        onClickOK = null;
        Close();
        Tell(done);
    }

    public IEnumerator CoInsertCard()
    {
        _skillCard.Object.SetActive(false);
        yield return CardFlight.ToDeck(Fill, _skillCard.Object, _cardMovePivot1, _cardScale * 2, _cardMoveSec);
        Finish();
    }

    private IEnumerator CoBringCard(Skill_UserInfo before, bool isBad)
    {
        yield return CardFlight.FromDeck(card => card.SetSkill(before, -1, CardSettingOption.ContainCharacterStat), _skillCard.Object, _cardMovePivot2, _cardScale * 2, _cardMoveSec);
        _skillCard.Object.SetActive(true);
        yield return Wait.Seconds(.2);
        yield return util.WaitAnimation(_animation, isBad ? "CardReninforce_Result_Popup_change_negative" : "CardReninforce_Result_Popup_change_positive", null);
        _titleText.Text = StringHelper.GetString("팝업_제목_카드변경");
        _btn.Object.SetActive(true);
    }

    public override bool OnPreBack() => false;
}

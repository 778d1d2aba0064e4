using System.Collections;

namespace Vantor.Client;

/// <summary>What became of a card: it was found and flies into the deck, it is better now, or it came out of the deck and
/// turned into another. Cards that the player has just chosen need no such news: they fly at once.</summary>
[UIResourceKey("Prefab/Chapter/Card_ReinforceResult_Popup")]
public sealed class EnchantCardResult : PassingPopup
{
    /// <summary>Who has made a card better knows it. One that chance has brought must be read.</summary>
    private const double SeenFor = 1.3, ReadFor = 2.3;
    private const float Scale = 1.9f;

    private Label _titleText = null!;
    private CommonNormalCard _skillCard = null!, _changeCard = null!;
    private SceneObject _successBG = null!, _failBG = null!;
    private ClipPlayer _animation = null!;

    [NotCloned] private Skill_UserInfo _skillUserInfo = new();

    public void Setup(
        Define.CardResultEnum resultEnum, Skill_UserInfo skillUserInfo, Action? then, Skill_UserInfo? beforeCard = null)
    {
        _skillUserInfo = skillUserInfo;
        bool isBad = util.GetSkill(skillUserInfo.SkillId) is { IsHarmful: true };
        _successBG.SetActive(!isBad);
        _failBG.SetActive(isBad);
        _changeCard.Object.SetActive(false);
        _skillCard.Object.SetActive(resultEnum != Define.CardResultEnum.Change);

        if (resultEnum == Define.CardResultEnum.Change)
        {
            if (beforeCard == null) Log.Error("이전 카드 설정");
            var before = beforeCard ?? skillUserInfo;
            _titleText.Text = "";
            Fill(_skillCard, before);
            _changeCard.SetSkill(
                skillUserInfo, index: -1, CardSettingOption.ContainCharacterStat, compareSkillId: beforeCard?.SkillId);
            Pass(BringCard(before, isBad), ReadFor, then);
            return;
        }

        Fill(_skillCard, skillUserInfo);
        bool isBetter = resultEnum == Define.CardResultEnum.Reinforce;
        _titleText.Text = StringHelper.GetString(isBetter ? "팝업_제목_카드강화" : "팝업_제목_카드획득");

        var clip = isBad ? "CardReninforce_Result_Popup_get_negative" : "CardReninforce_Result_Popup_get_positive";
        if (isBetter) clip = "CardReninforce_Result_Popup_reinforce";
        Pass(util.WaitAnimation(_animation, clip), isBetter ? SeenFor : ReadFor, then);
    }

    private static void Fill(CommonNormalCard face, Skill_UserInfo card) =>
        face.SetSkill(card, index: -1, CardSettingOption.ContainCharacterStat);

    protected override IEnumerator Go()
    {
        return CardFlight.ToDeck(TakeOff, _skillCard.Box.WorldPoint, Scale);

        // The card that lay here stays until the one that flies is there.
        void TakeOff(CommonNormalCard flying)
        {
            Fill(flying, _skillUserInfo);
            _skillCard.Object.SetActive(false);
            _changeCard.Object.SetActive(false);
        }
    }

    /// <summary>The old card comes out of the deck and turns into the new one.</summary>
    private IEnumerator BringCard(Skill_UserInfo before, bool isBad)
    {
        yield return CardFlight.FromDeck(face => Fill(face, before), _skillCard.Box.WorldPoint, Scale);
        _skillCard.Object.SetActive(true);
        var clip = isBad ? "CardReninforce_Result_Popup_change_negative" : "CardReninforce_Result_Popup_change_positive";
        yield return util.WaitAnimation(_animation, clip);
        _titleText.Text = StringHelper.GetString("팝업_제목_카드변경");
    }
}

using System.Collections;

namespace Vantor.Client;

/// <summary>A card or a snack leaves the run: it is brought here and goes up in smoke. Closing lets the next result come.</summary>
[UIResourceKey("Prefab/Common/Common_CardSnackRemove_Popup")]
public sealed class CardSnackRemovePopup : UIBasePopup
{
    private Label _textTitle = null!;
    private SceneObject _goCardRemove = null!, _goSnackRemove = null!, _goButtonClose = null!, _cardMovePivot = null!;
    private CommonNormalCard _cardSlot = null!;
    private SnackView _snack = null!;
    public float _cardMoveSec = .6f, _cardScale = 1.2f;

    [NotCloned] private Action? _removed;
    [NotCloned] private Routine? _showing;
    private bool _isCard, _isLeaving;

    public void Setup_Card(Skill_UserInfo skillUserInfo, Action? removeCallback)
    {
        _cardSlot.SetSkill(skillUserInfo, -1, CardSettingOption.ContainCharacterStat);
        Begin(true, "인게임팝업_카드제거_종료타이틀", removeCallback, Co_CardRemove(skillUserInfo));
    }

    public void Setup_Snack(UserInstanceBuffInfo userInstanceBuffInfo, Action? removeCallback)
    {
        _snack.Setup(userInstanceBuffInfo);
        Begin(false, "인게임팝업_스낵제거_완료타이틀", removeCallback, Co_SnackRemove());
    }

    private void Begin(bool isCard, string title, Action? removed, IEnumerator steps)
    {
        (_isCard, _isLeaving, _removed) = (isCard, false, removed);
        _textTitle.Text = StringHelper.GetString(title);
        foreach (var o in (SceneObject[])[_goCardRemove, _goSnackRemove, _goButtonClose]) o.SetActive(false);
        _showing?.Stop();
        _showing = Run(steps);
    }

    private IEnumerator Co_CardRemove(Skill_UserInfo card)
    {
        yield return util.WaitAnimation(UIAnimation, "Common_Card_Snack_Remove_Popup_in", null);
        yield return CardFlight.FromDeck(flying => flying.SetSkill(card, -1, CardSettingOption.ContainCharacterStat), _goCardRemove, _cardMovePivot, _cardScale, _cardMoveSec);
        _goCardRemove.SetActive(true);
        yield return util.WaitAnimation(UIAnimation, "Common_Card_Snack_Remove_Popup_destroy", null);
        _goButtonClose.SetActive(true);
        UIAnimation!.Play("Common_Card_Snack_Remove_Popup_destroy_idle");
    }

    private IEnumerator Co_SnackRemove()
    {
        yield return util.WaitAnimation(UIAnimation, "Common_Card_Snack_Remove_Popup_in", null);
        _goSnackRemove.SetActive(true);
        _goButtonClose.SetActive(true);
        yield return util.WaitAnimation(UIAnimation, "Common_Card_Snack_Remove_Popup_destroy", null);
        UIAnimation!.Play("Common_Card_Snack_Remove_Popup_destroy_idle");
    }

    public void OnClickClose()
    {
        if (_isLeaving) return;
        _isLeaving = true;
        _showing?.Stop();
        Run(Leave());
    }

    private IEnumerator Leave()
    {
        yield return util.WaitAnimation(UIAnimation, _isCard ? "Common_Card_Snack_Remove_Popup_card_out" : "Common_Card_Snack_Remove_Popup_snack_out", null);
        var removed = _removed;
        _removed = null;
        NetworkManager.Instance.isNext = true;
        Close();
        Tell(removed);
    }

    public override bool OnPreBack() { OnClickClose(); return false; }
}

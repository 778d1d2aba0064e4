/*
 * Shows a card or a snack being destroyed and then lets the run go on. Each Setup method fills its
 * own view and calls Begin, which hands Pass the coroutine Burn and the callback Gone. Burn waits
 * in turn for the opening clip, the flight out of the deck and the burning clip. Go supplies the
 * clip for leaving.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>A card or a snack leaves the run: it is brought here and goes up in smoke.</summary>
[UIResourceKey("Prefab/Common/Common_CardSnackRemove_Popup")]
public sealed class CardSnackRemovePopup : PassingPopup
{
    private const float CardScale = 1.9f;

    private Label _textTitle = null!;
    private SceneObject _goCardRemove = null!, _goSnackRemove = null!;
    private CommonNormalCard _cardSlot = null!;
    private SnackView _snack = null!;

    public void Setup_Card(Skill_UserInfo card, Action? then)
    {
        Fill(_cardSlot);
        // FromDeck is an iterator, so nothing flies yet: the flight starts when Burn yields it.
        // The target point, however, is read now.
        var brought = CardFlight.FromDeck(Fill, _goCardRemove.Box.WorldPoint, CardScale);
        Begin("인게임팝업_카드제거_종료타이틀", _goCardRemove, brought, then);

        void Fill(CommonNormalCard face) => face.SetSkill(card, index: -1, CardSettingOption.ContainCharacterStat);
    }

    public void Setup_Snack(UserInstanceBuffInfo snack, Action? then)
    {
        _snack.Setup(snack);
        Begin("인게임팝업_스낵제거_완료타이틀", _goSnackRemove, brought: null, then);
    }

    /// <param name="brought">how the thing comes here before it burns</param>
    private void Begin(string title, SceneObject thing, IEnumerator? brought, Action? then)
    {
        _textTitle.Text = StringHelper.GetString(title);
        _goCardRemove.SetActive(false);
        _goSnackRemove.SetActive(false);
        Pass(Burn(), seconds: 0, Gone);

        void Gone()
        {
            // Set before the callback, so that whatever it runs already finds isNext true.
            NetworkManager.Instance.isNext = true;
            then?.Invoke();
        }

        IEnumerator Burn()
        {
            yield return util.WaitAnimation(UIAnimation, "Common_Card_Snack_Remove_Popup_in");
            yield return brought;
            // Shown only after the flight, or the card would be seen here while it is still on its
            // way. A snack has no flight.
            thing.SetActive(true);
            yield return util.WaitAnimation(UIAnimation, "Common_Card_Snack_Remove_Popup_destroy");
        }
    }

    protected override IEnumerator Go() => util.WaitAnimation(UIAnimation, "Common_Card_Snack_Remove_Popup_card_out");
}

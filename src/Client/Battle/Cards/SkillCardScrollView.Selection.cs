using System.Numerics;

namespace Vantor.Client;

public enum CardDragMode { Normal, Select }

// The player chooses cards of the hand: taps pick them, they lie down in dashed places above the hand,
// and a button that says what becomes of them sends them.
public sealed partial class SkillCardScrollView
{
    /// <summary>Where the card that asks lies, and the first place for an answer beside it;
    /// without one the places keep to the middle.</summary>
    private const float OpenerX = -118, FirstSlotX = 118, SlotY = 66, SlotGap = 168;
    /// <summary>The farthest place from the middle that is wholly on the screen. Many places lie over each other.</summary>
    private const float LastSlotX = 540;

    private Label _selectBtnText = null!, _selectCardExpress = null!;
    private SceneObject _selectBG = null!, _selectBtn = null!, _places = null!, _leads = null!;
    private SceneObject[] _slots = [];
    private Image[] _slotSigns = [];

    public CardDragMode _mode { get; private set; }
    private CardChoice _choice;
    /// <summary>The card whose play asks for the choice; none when the server asks.</summary>
    private SkillCardInfo? _opener;
    public CardFacts? AskedBy => _opener?.Facts;
    private readonly List<SkillCardDrag> _selectCards = [];
    /// <summary>The choice is on its way, and can't be changed any more.</summary>
    private bool _isSent;
    /// <summary>The choice is on its way, and the card that asked for it is played as soon as it has come.</summary>
    public bool IsPlayDue { get; private set; }

    public void StartSelectSkillCardProcess(CardChoice choice, SkillCardInfo? opener)
    {
        // The server asks again with each card that was still on its way: what is picked already stays so.
        bool isAskedAgain = _mode == CardDragMode.Select && _choice == choice && _opener == opener;
        if (isAskedAgain && _selectCards.TrueForAll(card => Cards.Contains(card._parent))) return;

        InitUseSelectSkillCard();
        _mode = CardDragMode.Select;
        _choice = choice;
        _opener = opener;

        // The card that asks stays in sight, beside the places for its answer.
        opener?.Object.MoveToLast();
        opener?.ClearGlow();
        _leads.SetActive(opener != null);

        var sign = World.Assets.Get<Atlas>(Atlas.Address("Atlas_Common"))?[Purpose.Sign];
        foreach (var (i, slot) in _slots.Index())
        {
            slot.SetActive(i < choice.Max);
            slot.Box.Position = SlotOf(i);
            _slotSigns[i].Sprite = sign;
        }
        SetSelectExpressionUI();
        if (choice.Max == 0) _ = OnClickSelectOK();   // the last card of the hand has nothing to ask for
    }

    /// <summary>What becomes of the chosen cards: a word in the keys of its texts, and a picture.</summary>
    private (string Word, string Sign) Purpose => _choice.Pile switch
    {
        CardPile.Grave => ("버리기", "icon_throw"),
        null => ("개선", "icon_improve"),
        _ => ("소멸", "icon_burn"),
    };

    private Vector2 SlotOf(int i)
    {
        int gaps = Math.Max(1, _choice.Max - 1);
        float room = _opener != null ? LastSlotX - FirstSlotX : 2 * LastSlotX;
        float gap = Math.Min(SlotGap, room / gaps);
        float first = _opener != null ? FirstSlotX : -(_choice.Max - 1) / 2f * gap;
        return new(first + i * gap, SlotY);
    }

    /// <summary>Leaves the choice. A card that asked for it lies in the hand again.</summary>
    public void InitUseSelectSkillCard()
    {
        SelectCard?.PointUpAction();
        _mode = CardDragMode.Normal;
        _isSent = false;
        _choice = default;
        _opener = null;
        _selectCards.Clear();
        foreach (var card in Cards)
        {
            card._goGray.SetActive(false);
            card.SetStamp(null);
            if (card.Drag._cardState != CardState.Move) card.Drag.Rest();
        }
        SetSelectExpressionUI();
        RefreshCard();
    }

    /// <summary>A tap picks a card or lets it go.
    /// Beyond the most that may be picked, the first one picked makes room.</summary>
    internal void Pick(SkillCardDrag card)
    {
        bool canImprove = card._parent._skillData.EnchantID.Length > 0;
        if (_choice.Improves && !canImprove) return;
        if (card._parent == _opener || _isSent) return;

        if (_selectCards.Contains(card)) LetGo(card);
        else
        {
            if (_selectCards.Count >= _choice.Max && _selectCards.Count > 0) LetGo(_selectCards[0]);
            _selectCards.Add(card);
            card._parent.SetStamp(_slotSigns[0].Sprite);
            card.Object.MoveToLast();
        }
        SetSelectExpressionUI();

        void LetGo(SkillCardDrag card)
        {
            _selectCards.Remove(card);
            card._parent.SetStamp(null);
        }
    }

    private bool IsEnough => _selectCards.Count >= _choice.Min && _selectCards.Count <= _choice.Max;

    private void SetSelectExpressionUI()
    {
        bool selects = _mode == CardDragMode.Select && _choice.Max > 0;
        if (_selectBG.ActiveSelf != selects) Battle2._Instance?.RestEndTurn(selects);
        _selectBG.SetActive(selects);
        _places.SetActive(selects);
        _selectBtn.SetActive(selects && IsEnough);
        if (!selects) return;

        var request = "인게임_선택_" + Purpose.Word;
        if (_choice.Min != _choice.Max) request += "_까지";   // so many or fewer
        _selectCardExpress.Text = StringHelper.GetStringFormat(request, _choice.Max);

        var answer = _selectCards.Count == 0 ? "없이" : Purpose.Word;
        _selectBtnText.Text = StringHelper.GetString("인게임_선택확인_" + answer);
    }

    /// <summary>Sends the choice. The mode ends when the server's answer is replayed.</summary>
    public async Task OnClickSelectOK()
    {
        if (!IsEnough)
        {
            UIManager.Instance.SetToastMessage("토스트_카드선택");
            return;
        }

        var network = NetworkManager.Instance;
        List<int> chosen = _selectCards.ConvertAll(card => card._parent._instanceId);
        _selectBtn.SetActive(false);
        _isSent = true;
        if (_choice.Improves)
        {
            network.Request("battle/enchant-select-card", new EnchantSelectCard { CardIds = chosen }, Battle.LoseTrack);
            return;
        }

        var opener = _opener;
        var discard = new DiscardSelectCard { SelectIndex = chosen, UseSkillInstanceId = opener?._instanceId ?? -1 };
        IsPlayDue = opener != null;
        try
        {
            await network.RequestPromise<LocalResponse.DiscardSelectCard>("battle/discard-select-card", discard, Battle.LoseTrack);
            // Only now the card that asked is played: its other effects follow.
            if (opener != null) Battle2._Instance?.UseSkillCard(opener._instanceId);
        }
        catch (RequestFailedException e) { Log.Error("discard: " + e.Message); }
        finally { IsPlayDue = false; }
    }
}

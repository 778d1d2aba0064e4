using System.Numerics;

namespace Vantor.Client;

public enum CardDragMode { Normal, Select }
public enum SelectResult { None, Discard, Enchant }

// An effect makes the player choose cards of the hand: taps pick them, a row above the hand shows them, OK sends them.
public sealed partial class SkillCardScrollView
{
    private Label _selectBtnText = null!;
    private Label _selectExplain = null!, _selectCardExpress = null!;
    private SceneObject _selectBG = null!, _selectBtn = null!;
    private const float CARD_SELECT_MODE_SIZE = 1;

    public CardDragMode _mode { get; private set; }
    private SelectResult _selectModeResult;
    private int _selectSkillCardMinCount, _selectSkillCardMaxCount;
    /// <summary>The card whose play asks for the choice; none when the server asks.</summary>
    private SkillCardInfo? _opener;
    private readonly List<SkillCardDrag> _selectCards = [];

    public void StartSelectSkillCardProcess(int min, int max, SelectResult selectResult, SkillCardInfo? opener)
    {
        InitUseSelectSkillCard();
        (_mode, _selectModeResult, _selectSkillCardMinCount, _selectSkillCardMaxCount, _opener) = (CardDragMode.Select, selectResult, min, max, opener);
        // The card that asks stays in sight, beside the places for its answer.
        if (opener != null) { opener.Object.MoveToLast(); opener.ClearGlow(); }
        foreach (var (i, slot) in _slots.Index())
        {
            slot.SetActive(i < max);
            slot.Box.WorldPoint = Vector2.Transform(SlotOf(i), Box.ToWorld);
        }
        var effect = opener?._detailInfo?.Effects.Find(e => e.EffectType is EffectType.SelectCardDiscard or EffectType.SelectCardVanish or EffectType.SelectCardPermanent)?.EffectType;
        var (sign, word) = selectResult == SelectResult.Enchant ? ("icon_improve", "개선") : effect is EffectType.SelectCardVanish or EffectType.SelectCardPermanent ? ("icon_burn", "소멸") : ("icon_throw", "버리기");
        foreach (var image in _slotSigns) image.Sprite = World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_Common.spriteatlas")?[sign];
        _purpose = word;
        _leads.SetActive(opener != null);
        _leads.Box.WorldPoint = Vector2.Transform(new(0, SlotY), Box.ToWorld);
        SetSelectExpressionUI();
    }

    private const float OpenerX = -118, SlotY = 66;
    private SceneObject _leads = null!;
    private SceneObject[] _slots = [];
    private Image[] _slotSigns = [];
    private string _purpose = "";
    private Vector2 SlotOf(int i) => _opener == null ? new((i - (_selectSkillCardMaxCount - 1) / 2f) * 168, SlotY) : new(118 + i * 168, SlotY);

    /// <summary>Leaves the choice. A card that asked for it lies in the hand again.</summary>
    public void InitUseSelectSkillCard()
    {
        _opener?.Object.SetActive(true);
        (_mode, _selectModeResult, _opener) = (CardDragMode.Normal, SelectResult.None, null);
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

    private CardPlace PlaceOfPicked(int i)
    {
        return new(SlotOf(i), 0, CARD_SELECT_MODE_SIZE);
    }

    /// <summary>A tap picks a card or lets it go. Beyond the most that may be picked, the first one picked makes room.</summary>
    internal void Pick(SkillCardDrag card)
    {
        if (card._parent == _opener) return;
        card._parent.SetStamp(null);
        if (!_selectCards.Remove(card))
        {
            if (_selectModeResult == SelectResult.Enchant && card._parent._skillData.EnchantID.Length == 0) return;
            if (_selectCards.Count >= _selectSkillCardMaxCount && _selectCards.Count > 0) { _selectCards[0]._parent.SetStamp(null); _selectCards.RemoveAt(0); }
            card._parent.SetStamp(_slotSigns[0].Sprite);
            _selectCards.Add(card);
            card.Object.MoveToLast();
        }
        SetSelectExpressionUI();
    }

    private bool IsEnough => _selectCards.Count >= _selectSkillCardMinCount && _selectCards.Count <= _selectSkillCardMaxCount;

    private void SetSelectExpressionUI()
    {
        bool selects = _mode == CardDragMode.Select;
        if (_selectBG.ActiveSelf != selects) Battle2._Instance?.RestEndTurn(selects);
        _selectBG.SetActive(selects);
        _selectBtn.SetActive(selects && IsEnough);
        if (!selects) return;
        _selectExplain.Text = "";
        _selectCardExpress.Text = StringHelper.GetStringFormat("인게임_선택_" + _purpose + (_selectSkillCardMinCount == _selectSkillCardMaxCount ? "" : "_까지"), _selectSkillCardMaxCount);
        _selectBtnText.Text = StringHelper.GetString("인게임_선택확인_" + (_selectCards.Count == 0 ? "없이" : _purpose));
    }

    /// <summary>Sends the choice. The mode ends when the server's answer is replayed.</summary>
    public async Task OnClickSelectOK()
    {
        if (!IsEnough) { UIManager.Instance.SetToastMessage("토스트_카드선택"); return; }
        List<int> chosen = _selectCards.ConvertAll(card => card._parent._instanceId);
        _selectBtn.SetActive(false);
        var opener = _opener;
        if (_selectModeResult == SelectResult.Enchant)
        {
            NetworkManager.Instance.Request("battle/enchant-select-card", new EnchantSelectCard { CardIds = chosen }, Battle.LoseTrack);
            return;
        }
        try
        {
            await NetworkManager.Instance.RequestPromise<LocalResponse.DiscardSelectCard>("battle/discard-select-card",
                new DiscardSelectCard { SelectIndex = chosen, UseSkillInstanceId = opener?._instanceId ?? -1 }, Battle.LoseTrack);
            // Only now the card that asked is played: its other effects follow.
            if (opener != null && Battle2._Instance is { } battle) { opener.Object.SetActive(true); battle.UseSkillCard(opener._instanceId); }
        }
        catch (RequestFailedException e) { Log.Error("discard: " + e.Message); }
    }
}

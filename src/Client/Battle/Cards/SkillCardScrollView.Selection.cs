using System.Numerics;

namespace Vantor.Client;

public enum CardDragMode { Normal, Select }
public enum SelectResult { None, Discard, Enchant }

// An effect makes the player choose cards of the hand: taps pick them, a row above the hand shows them, OK sends them.
public sealed partial class SkillCardScrollView
{
    private Label _selectExplain = null!, _selectCardExpress = null!;
    private SceneObject _selectBG = null!, _selectBtn = null!;
    private Box leftPivot = null!, rightPivot = null!;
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
        opener?.Object.SetActive(false);
        SetSelectExpressionUI();
    }

    /// <summary>Leaves the choice. A card that asked for it lies in the hand again.</summary>
    public void InitUseSelectSkillCard()
    {
        _opener?.Object.SetActive(true);
        (_mode, _selectModeResult, _opener) = (CardDragMode.Normal, SelectResult.None, null);
        _selectCards.Clear();
        foreach (var card in Cards)
        {
            card._goGray.SetActive(false);
            if (card.Drag._cardState != CardState.Move) card.Drag.Rest();
        }
        SetSelectExpressionUI();
        RefreshCard();
    }

    private CardPlace PlaceOfPicked(int i)
    {
        var (left, right) = (leftPivot.LocalPosition, rightPivot.LocalPosition);
        return new(left with { X = left.X + (right.X - left.X) / (_selectCards.Count + 1) * (i + 1) }, 0, CARD_SELECT_MODE_SIZE);
    }

    /// <summary>A tap picks a card or lets it go. Beyond the most that may be picked, the first one picked makes room.</summary>
    internal void Pick(SkillCardDrag card)
    {
        if (!_selectCards.Remove(card))
        {
            if (_selectModeResult == SelectResult.Enchant && card._parent._skillData.EnchantID.Length == 0) return;
            if (_selectCards.Count >= _selectSkillCardMaxCount && _selectCards.Count > 0) _selectCards.RemoveAt(0);
            _selectCards.Add(card);
            card.Object.MoveToLast();
        }
        SetSelectExpressionUI();
    }

    private bool IsEnough => _selectCards.Count >= _selectSkillCardMinCount && _selectCards.Count <= _selectSkillCardMaxCount;

    private void SetSelectExpressionUI()
    {
        bool selects = _mode == CardDragMode.Select;
        _selectBG.SetActive(selects);
        _selectBtn.SetActive(selects && IsEnough);
        if (!selects) return;
        _selectExplain.Text = _selectSkillCardMinCount == _selectSkillCardMaxCount
            ? StringHelper.GetStringFormat("인게임_전투_카드선택단일", _selectSkillCardMinCount)
            : StringHelper.GetStringFormat("인게임_전투_카드선택최소최대", _selectSkillCardMinCount, _selectSkillCardMaxCount);
        _selectCardExpress.Text = StringHelper.GetStringFormat("인게임_전투_카드선택타이틀", _selectCards.Count, _selectSkillCardMaxCount);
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

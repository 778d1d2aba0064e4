namespace Vantor.Client;

/// <summary>The card views of one battle:
/// exactly one for each card, made when it is first seen, wherever the card lies afterwards.</summary>
public sealed class BattleCardPool(SceneObject cardRoot)
{
    private readonly Dictionary<int, SkillCardInfo> _cards = [];

    public SkillCardInfo GetCard(CardFacts card)
    {
        if (_cards.TryGetValue(card.Id, out var known)) return known;

        var view = GlobalPoolManager.Get.Acquire(BattleDefine.Card_Skill, cardRoot)!.Get<SkillCardInfo>()!;
        _cards[card.Id] = view;
        view.SetInfo(card);
        return view;
    }

    public bool IsAnyOnItsWay => _cards.Values.Any(card => card.Drag._cardState == CardState.Move);

    /// <summary>The card lies in a pile now.</summary>
    public void ReturnCard(SkillCardInfo card)
    {
        card.Object.SetActive(false);
        card.Object.SetParent(cardRoot);
    }

    public void Clear()
    {
        foreach (var card in _cards.Values) GlobalPoolManager.Get.Release(card.Object);
        _cards.Clear();
    }
}

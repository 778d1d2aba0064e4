using System.Numerics;

namespace Vantor.Client;

/// <summary>One of the offered cards joins the deck.
/// Where the chapter allows it, all may be passed over, for badges.</summary>
[UIResourceKey("Prefab/Battle/Battle_RewardCard_Popup")]
public sealed class RewardCardPopup : UIBasePopup
{
    private OfferedCard[] _offers = [];
    private SceneObject _goButtonArea = null!, _textInfo = null!, _buffRoot = null!, _badges = null!;
    private Button _imageSkipButton = null!;
    private Label _textButtonCount = null!, _textDesc2 = null!, _buffText = null!, _badgesGot = null!;
    private Image _buffIcon = null!;
    /// <summary>What the words on the tapped card mean.</summary>
    private CommonSkillCardSymbol _words = null!;

    [NotCloned] private OfferedCard? _chosen;
    [NotCloned] private Vector2 _pointer;
    private bool _enoughBadge, _isAlone;
    /// <summary>The chosen card was clicked, not only pointed at.</summary>
    private bool _isPicked;

    /// <summary>How often a run of this chapter may pass the cards over.</summary>
    private static int Allowed => TheRun.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.CardRewardSkip);
    private static int SkipPrice => TheRun.GetBadgePrice(ChapterOptionInfoType.CardRewardSkipPrice);

    /// <param name="badges">that the battle brought, where no list tells of them</param>
    /// <param name="isAlone">the cards are all that is left to choose: there is no list to go back to</param>
    public void SetUp(List<string> rewardList, int badges, bool isAlone)
    {
        _chosen = null;
        _isPicked = false;
        _isAlone = isAlone;
        _pointer = World.Input.Point;

        _goButtonArea.SetActive(Allowed > 0);
        ShowSkip();
        _badges.SetActive(isAlone && badges > 0);
        _badgesGot.Text = $"+{badges}";

        _words.Object.SetActive(false);
        if (rewardList.Count == 0) Log.Info("보상 리스트 비어있다!");
        foreach (var (i, offer) in _offers.Index())
        {
            var card = i < rewardList.Count ? util.GetSkill(rewardList[i]) : null;
            offer.Object.SetActive(card != null);   // the others stand in the middle
            if (card == null) continue;
            offer.Card.SetSkill(
                card, i, CardSettingOption.ContainCharacterStat, onclickCard: OnClickSkillCard, onReceive: CollectCard);
            offer.Rest(isNarrow: rewardList.Count > 3);
        }

        if (TutorialBase.Offer<Tutorial_23_BattleClear>(this)) return;
        bool hasLearntToChoose = TutorialBase.IsDone("23");
        if (Allowed > 0 && hasLearntToChoose) TutorialBase.Offer<Tutorial_25_RewardCardSkip>(this);
    }

    /// <summary>Also called when the badges of the battle have come: they may be what was missing.</summary>
    internal void ShowSkip()
    {
        var sale = TheRun.GetUserInstanceBuff(InstanceBuffType.INSTANCE_BUFF_SALE_FOOD_TRUCK)?.GetSnackData();
        _buffRoot.SetActive(sale != null);
        if (sale != null)
        {
            _buffIcon.SetSprite("Atlas_InstanceBuff", sale.Resources);
            _buffText.Text = StringHelper.GetStringFormat("인게임_푸드트럭_할인", DslUtil.Number(sale.Value));
        }

        int price = SkipPrice;
        _textInfo.SetActive(price > 0);
        _textDesc2.Text = util.AsCost(price);
        _enoughBadge = TheRun.IngameBadge >= price;

        int left = TheRun.CardRewardSkipCount;
        _textButtonCount.Text = StringHelper.GetStringFormat("인게임팝업_스테이지보상_카드보상_하단버튼", left, Allowed);
        _imageSkipButton.SetButtonGrayScale(left <= 0 || !_enoughBadge);
    }

    // ---- choosing ----

    /// <summary>A card comes forward when it is pointed at. The first tap only picks it;
    /// the next one takes it, and so does its button.</summary>
    public void OnClickSkillCard(int index)
    {
        var offer = _offers[index];
        if (offer == _chosen && _isPicked)
        {
            offer.Card.OnClickReceiveBtn();
            return;
        }
        BringForward(offer);
        offer.Lift();
        _isPicked = true;
    }

    private void BringForward(OfferedCard chosen)
    {
        _chosen = chosen;
        _isPicked = false;
        foreach (var offer in _offers) offer.Show(offer == chosen);
        _words.Setup(chosen.Card.Data);

        // The notes stand beside the card that they explain: outside of the row, on its nearer side.
        bool isLeft = chosen == _offers[0] && _offers[1].Object.ActiveSelf;
        var side = new Vector2(isLeft ? 0 : 1, .5f);
        _words.Box.Anchor(side);
        _words.Box.Pivot = side;
        _words.Box.Position = new(isLeft ? 14 : -14, 20);
    }

    protected override void OnFrame()
    {
        var pointer = World.Input.Point;
        bool isPointing = pointer != _pointer && !World.Input.IsDown;   // a finger touches at once where it appears
        _pointer = pointer;
        if (!isPointing) return;
        if (UIManager.Instance.GetTop() != this || UIManager.Instance.CheckTutorialOpen()) return;

        var under = Array.Find(_offers, offer => offer.Object.ActiveSelf && offer.Card.Box.Contains(pointer));
        if (under != null && under != _chosen) BringForward(under);
    }

    public void CollectCard(long index)
    {
        var wish = new RewardSkillCard { selectSkillCardIndex = (int)index };
        NetworkManager.Instance.Request("ingame/reward-skill-card", wish, () => _chosen = null);
    }

    /// <summary>The card that is being taken.</summary>
    public CommonNormalCard? Chosen => _chosen?.Card ?? _offers[0].Card;

    // ---- passing over ----

    /// <summary>Passes the cards over. The price is taken when the player goes on.</summary>
    public void OnClickBack()
    {
        if (!_enoughBadge)
        {
            UIManager.Instance.SetToastMessage("토스트_카드스킵뱃지부족");
            return;
        }
        if (TheRun.CardRewardSkipCount <= 0)
        {
            UIManager.Instance.SetToastMessage("토스트_카드스킵횟수부족");
            return;
        }
        Close();
        UIManager.Instance.FindPopup<RewardListPopup>()?.PassCards(isPaid: SkipPrice > 0);
    }

    /// <summary>Back to the list, where the cards still wait. That is no passing over.</summary>
    public override bool OnPreBack() => !_isAlone;
}

/// <summary>One of the cards from which the player chooses.
/// The chosen one stands forward in the light, the others a little in the dark.</summary>
public sealed class OfferedCard : Component
{
    private const float Rise = 18, Forward = 1.08f, Picked = 1.14f, Seconds = .12f;

    private CommonNormalCard _card = null!;
    private SceneObject _face = null!, _halo = null!, _dim = null!;

    public CommonNormalCard Card => _card;

    public void Rest(bool isNarrow)
    {
        Box.Scale = new(isNarrow ? .85f : 1);
        _face.Box.Position = Vector2.Zero;
        _face.Box.Scale = Vector2.One;
        _halo.SetActive(false);
        _dim.SetActive(false);
        _card.ShowReceive(false);
    }

    public void Show(bool isChosen)
    {
        _card.ShowReceive(isChosen);
        _halo.SetActive(isChosen);
        _dim.SetActive(!isChosen);
        _face.MoveTo(new(0, isChosen ? Rise : 0), Seconds);
        _face.ScaleTo(new(isChosen ? Forward : 1), Seconds);
    }

    /// <summary>It was picked.</summary>
    public void Lift() => _face.ScaleTo(new(Picked), Seconds);
}

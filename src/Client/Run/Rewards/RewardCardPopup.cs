namespace Vantor.Client;

/// <summary>One of the offered cards joins the deck. Where the chapter allows it, all may be passed over, for badges.</summary>
[UIResourceKey("Prefab/Battle/Battle_RewardCard_Popup")]
public sealed class RewardCardPopup : UIBasePopup
{
    private CommonNormalCard[] _cardSlot = [];
    private SceneObject _goButtonArea = null!, _textInfo = null!, _buffRoot = null!;
    private Button _imageSkipButton = null!;
    private Label _textButtonCount = null!, _textDesc1 = null!, _textDesc2 = null!, _textDesc3 = null!, _buffText = null!;
    private Image _buffIcon = null!;

    /// <summary>What the words on the tapped card mean.</summary>
    private CommonSkillCardSymbol _words = null!;

    private bool _enoughBadge;
    private static int SkipPrice => TheRun.GetBadgePrice(ChapterOptionInfoType.CardRewardSkipPrice);

    public void ShowSpoils(int badges)
    {
        var chip = Object.Find("Root/Spoils/Badges")!;
        chip.SetActive(badges > 0);
        chip.FindDeep("Amount")!.Get<Label>()!.Text = $"+{badges}";
    }

    public void SetUp(List<string> rewardList)
    {
        int allowed = TheRun.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.CardRewardSkip);
        _goButtonArea.SetActive(allowed > 0);
        if (allowed > 0) ShowSkip(allowed);

        _words.Object.SetActive(false);
        if (rewardList.Count == 0) Log.Info("보상 리스트 비어있다!");
        for (int i = 0; i < _cardSlot.Length; i++)
        {
            var card = i < rewardList.Count ? util.GetSkill(rewardList[i]) : null;
            _cardSlot[i].Object.Parent!.SetActive(card != null);   // the others stand in the middle
            if (card != null) _cardSlot[i].SetSkill(card, i, CardSettingOption.ContainCharacterStat, onclickCard: OnClickSkillCard, onReceive: CollectCard);
        }
        if (!TutorialBase.Offer<Tutorial_23_BattleClear>() && allowed > 0 && TutorialBase.IsDone("23")) TutorialBase.Offer<Tutorial_25_RewardCardSkip>();
    }

    private void ShowSkip(int allowed)
    {
        int price = SkipPrice;
        var sale = TheRun.GetUserInstanceBuff(InstanceBuffType.INSTANCE_BUFF_SALE_FOOD_TRUCK) is { } held ? Table.Get<TableInstanceBuff>().GetData(held.InstanceBuffId) : null;
        _buffRoot.SetActive(sale != null);
        if (sale != null)
        {
            _buffIcon.SetSprite("Atlas_InstanceBuff", sale.Resources);
            _buffText.Text = StringHelper.GetStringFormat("인게임_푸드트럭_할인", BattleAmounts.Number(sale.Value));
        }
        _textInfo.SetActive(price > 0);
        _textButtonCount.Text = StringHelper.GetStringFormat("인게임팝업_스테이지보상_카드보상_하단버튼", TheRun.CardRewardSkipCount, allowed);
        (_textDesc1.Text, _textDesc2.Text, _textDesc3.Text) = (StringHelper.GetString("인게임팝업_스테이지보상_카드보상_하단설명_앞"), $"{price}", StringHelper.GetString("인게임팝업_스테이지보상_카드보상_하단설명_뒤"));
        _enoughBadge = TheRun.IngameBadge >= price;
        _imageSkipButton.SetButtonGrayScale(TheRun.CardRewardSkipCount <= 0 || !_enoughBadge);
    }

    /// <summary>The tapped card offers to be taken.</summary>
    public void OnClickSkillCard(int index)
    {
        foreach (var (i, card) in _cardSlot.Index())
        {
            bool on = i == index;
            card.ShowReceive(on);
            card.Object.MoveTo(new(0, on ? 18 : 0), .1f);
            card.Object.ScaleTo(new(on ? 1.58f : 1.46f), .12f);
            if (card.Object.Find("Dim") is not { } dim)
            {
                dim = new SceneObject("Dim", card.Object);
                dim.Box.Place(new(.5f, .5f), new(0, 0), new(150, 212));
                var shade = dim.Add<Image>();
                shade.SetSprite("Atlas_Common", "card_attack");
                (shade.Look, shade.Alpha) = (Looks.Silhouette, .27f);
            }
            dim.SetActive(!on);
            card.Object.Find("Take")!.Box.Scale = new(.86f);
            if (card.Object.Find("Halo") is not { } halo)
            {
                halo = new SceneObject("Halo", card.Object);
                halo.Box.Place(new(.5f, .5f), new(0, 0), new(150, 212));
                var glow = halo.Add<Image>();
                glow.SetSprite("Atlas_Common", "card_glow");
                glow.Color = Theme.Of(World).Colors["gold"];
                halo.MoveToFirst();
                var warm = new SceneObject("Warm", halo);
                warm.Box.Place(new(.5f, .5f), new(0, 0), new(360, 420));
                var light = warm.Add<Image>();
                light.SetSprite("Atlas_Common", "glow");
                light.Color = Theme.Of(World).Colors["gold"].WithAlpha(120);
            }
            halo.SetActive(on);
        }
        _words.Setup(_cardSlot[index].Data);
        // The notes stand beside the card that they explain: outside of the row, on its nearer side.
        int shown = _cardSlot.Count(card => card.Object.Parent!.ActiveSelf);
        bool left = index == 0 && shown > 1;
        _words.Box.Anchor(new(left ? 0 : 1, .5f)); _words.Box.Pivot = new(left ? 0 : 1, .5f); _words.Box.Position = new(left ? 14 : -14, 20);
    }

    public void CollectCard(long index) => NetworkManager.Instance.Request("ingame/reward-skill-card", new RewardSkillCard { selectSkillCardIndex = (int)index });

    /// <summary>Passes the cards over. The price is taken when the player goes on.</summary>
    public void OnClickBack()
    {
        bool isNoneLeft = TheRun.CardRewardSkipCount <= 0;
        if (isNoneLeft || !_enoughBadge)
        {
            UIManager.Instance.SetToastMessage(isNoneLeft && _enoughBadge ? "토스트_카드스킵횟수부족" : "토스트_카드스킵뱃지부족");
            return;
        }
        Close();
        if (UIManager.Instance.FindPopup<RewardListPopup>() is not { } list) return;
        list.ShowPrice(SkipPrice > 0);
        list.RefreshReward(RewardTypes.Card, true);
    }
}

/*
 * Lets the player pick a card for one of several purposes and sends the pick to the server. Setup
 * stores the purpose in _popupType, which from then on decides the texts, whether the list may be
 * left, the question, the request and what a refusal does. A tap runs from OnclickSkillCard to
 * Ask, which opens a confirming popup, and its callback leads to Send. With no picks left, Setup
 * goes to Leave instead of filling the list.
 */
namespace Vantor.Client;

/// <summary>What a card is picked for.</summary>
public enum EventCardPopupType
{
    /// <summary>
    /// A value added here falls into the last arm of each switch below: the texts and the question
    /// of a removal, but the request of an improvement. It needs an arm of its own in all three.
    /// </summary>
    EventGainCard, EventRemoveCard, EventRemoveCard_TypeSelect, EventReinforceCard, EventChangeCard,
    RemoveCard, RestRemoveCard, ReinforceCard,
}

/// <summary>The cards among which the player picks one: to take, to remove, to improve or to exchange. A tap asks once
/// more; the answer shows what came of it, and sets the list up again as long as picks are left.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_EventCardList_Popup")]
public sealed class EventCardListPopup : UIBasePopup
{
    /// <summary>
    /// Heights of the frame for a single row of cards and for more.
    /// </summary>
    private const float OneLine = 340, MoreLines = 580;

    private InfiniteScroll deckListScroll = null!;
    private Box _frame = null!;
    private Label TitleText = null!, SelectDescText = null!, SelectCountText = null!;
    private SceneObject _goClose = null!;

    [NotCloned] private List<Skill_UserInfo> _deckList = [];
    private EventCardPopupType _popupType;

    /// <summary>Opens the list, or turns the open one to its new purpose.</summary>
    public static async Task Open(EventCardPopupType purpose, List<Skill_UserInfo> cards, int picks) =>
        (await UIManager.Instance.FindOrPushPopupAsync<EventCardListPopup>())?.Setup(purpose, cards, picks, args: null);

    public void Setup(EventCardPopupType popupType, List<Skill_UserInfo> deckList, int selectCount, string? args)
    {
        // Stored before the early return, because Leave reads it to decide whether the story comes
        // back.
        _popupType = popupType;
        _deckList = deckList;
        if (selectCount == 0)
        {
            Object.SetActive(false);   // that was the last one: it need not come back into sight to go
            Leave();
            return;
        }

        // The word is a piece of the string keys, not text for the player: "강화" gives
        // "인게임팝업_카드강화_타이틀". Changing it breaks the lookup of all three texts.
        var word = popupType switch
        {
            EventCardPopupType.EventGainCard => "받기",
            EventCardPopupType.EventReinforceCard or EventCardPopupType.ReinforceCard => "강화",
            EventCardPopupType.EventChangeCard => "변경",
            _ => "제거",
        };
        TitleText.Text = StringHelper.GetString($"인게임팝업_카드{word}_타이틀");
        SelectDescText.Text = StringHelper.GetString($"인게임팝업_카드{word}_안내문구");
        SelectCountText.Text = StringHelper.GetStringFormat($"인게임팝업_카드{word}_카운트", selectCount);

        // What an event has begun must be done; a reward and a comfort may be left.
        ExitOnBack = popupType
            is EventCardPopupType.RemoveCard or EventCardPopupType.RestRemoveCard or EventCardPopupType.ReinforceCard;
        _goClose.SetActive(ExitOnBack);

        deckListScroll.OnFill = OnFillItem;
        deckListScroll.InitData(deckList.Count, firstSetting: true);
        // If GridItemCount is 5, five cards get the low frame and six the high one.
        _frame.Height = deckList.Count <= deckListScroll.GridItemCount ? OneLine : MoreLines;

        // An empty list offers nothing to tap, so the other purposes tell the player and leave on
        // Ok.
        bool canBeEmpty = popupType is EventCardPopupType.EventGainCard or EventCardPopupType.RemoveCard;
        if (deckList.Count > 0 || canBeEmpty) return;
        Tell(word == "제거" ? "토스트_이벤트_카드제거불가" : "토스트_이벤트_카드강화불가", Leave);
    }

    private static void Tell(string text, Action ok) =>
        UIManager.Instance.PushPopup<MessageBoxConfirm>()?.Setup(MessageBoxType.Ok, text, ok, title: "인게임_이벤트완료OK_타이틀");

    /// <summary>
    /// The way out when the picks are used up or there is nothing to pick. It sets isNext so that
    /// the run goes on, and for the two removals of a story brings EventPopup back before this list
    /// closes. Backing out does not come through here.
    /// </summary>
    private void Leave()
    {
        NetworkManager.Instance.isNext = true;
        bool isOfStory = _popupType is EventCardPopupType.EventRemoveCard or EventCardPopupType.EventRemoveCard_TypeSelect;
        if (isOfStory) _ = EventPopup.FindOrOpen();
        Close();
    }

    public void OnFillItem(int index, ScrollItem item)
    {
        var face = (CommonNormalCard)item;
        face.SetSkill(_deckList[index], index, CardSettingOption.ContainCharacterStat, onclickCard: OnclickSkillCard);
    }

    public void OnclickSkillCard(int index) => _ = Ask(_deckList[index]);

    /// <summary>
    /// Opens the question that fits the purpose. Confirm holds on to the card itself, not its
    /// index, so the answer concerns the tapped card even if the list was set up anew meanwhile.
    /// </summary>
    private async Task Ask(Skill_UserInfo card)
    {
        var ui = UIManager.Instance;
        switch (_popupType)
        {
            case EventCardPopupType.EventReinforceCard or EventCardPopupType.ReinforceCard:
                (await ui.PushPopupAsync<EnchantCardPopup>())?.Setup(card, Confirm);
                break;
            case EventCardPopupType.EventChangeCard:
                (await ui.PushPopupAsync<ChangeCardPopup>())?.Setup(card, Confirm);
                break;
            default:
                bool isRemove = _popupType != EventCardPopupType.EventGainCard;
                (await ui.PushPopupAsync<GainRemoveCardPopup>())?.Setup(card, Confirm, isRemove);
                break;
        }

        void Confirm() => Send(card.InstanceId);
    }

    /// <summary>
    /// Turns the purpose into a path and a message. The id is the InstanceId of the tapped card in
    /// each case, also where the field is called selectIndex. Nothing is closed here on success;
    /// the handler below deals with a refusal only.
    /// </summary>
    private void Send(int id)
    {
        var stage = TheRun.ChapterInfo?.GetCurrentStage();
        (string Path, RequestHeader Message) request = _popupType switch
        {
            EventCardPopupType.EventGainCard =>
                ("ingame/event-gain-card", new EventGainCard { selectIndex = id }),
            EventCardPopupType.EventRemoveCard =>
                ("ingame/event-remove-card", Removal(StageEventType.RemoveCard)),
            EventCardPopupType.EventRemoveCard_TypeSelect =>
                ("ingame/event-remove-card", Removal(StageEventType.RemoveCard_SelectType)),
            EventCardPopupType.EventReinforceCard =>
                ("ingame/event-reinforce-card", new EventReinforceCard { selectInstanceID = id }),
            EventCardPopupType.EventChangeCard =>
                ("ingame/event-change-card", new EventChangeCard { selectInstanceID = id }),
            EventCardPopupType.RemoveCard =>
                ("ingame/reward-remove-card", new RewardRemoveCard { selectSkillCardInstanceID = id }),
            EventCardPopupType.RestRemoveCard =>
                ("ingame/shop-remove-card", new ShopRemoveCard { Stage = stage!, instanceID = id }),
            _ =>
                ("ingame/shop-enchant-card", new ShopEnchantCard { instanceId = id }),
        };
        NetworkManager.Instance.Request(request.Path, request.Message, Refused);

        // Both removals of a story share one path, and the StageEventType in the message tells
        // them apart.
        EventRemoveCard Removal(StageEventType type) => new() { StageEventType = type, selectInstanceID = id };

        void Refused()
        {
            // At the camp a refusal closes the list and lets RestPopup look again at what it can
            // offer. Elsewhere the list stays as it is.
            bool isAtCamp = _popupType is EventCardPopupType.RestRemoveCard or EventCardPopupType.ReinforceCard;
            if (!isAtCamp) return;
            Close();
            UIManager.Instance.Find<RestPopup>()?.LookAgain();
        }
    }

    // ---- leaving ----

    public void OnClickBack()
    {
        PassOver();
        Close();
    }

    public override bool OnPreBack()
    {
        // Passing over depends on ExitOnBack, so a back press that may not close the list does not
        // give up the reward either.
        if (ExitOnBack) PassOver();
        return ExitOnBack;
    }

    /// <summary>Whoever leaves without having chosen a card passes this reward over, and can go on.</summary>
    private void PassOver()
    {
        // Only the removal that comes as a reward has an entry in RewardListPopup to skip. The two
        // purposes of the camp are left without further word.
        if (_popupType != EventCardPopupType.RemoveCard) return;
        UIManager.Instance.FindPopup<RewardListPopup>()?.OnClickRemoveCardSkip();
    }
}

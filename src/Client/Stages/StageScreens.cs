/*
 * Runs the stages without a fight and the popups in which cards and snacks are chosen, gained or
 * lost. The run calls Setup on a stage; its buttons send a request through NetworkManager or open
 * a choice popup, which sends the request for the picked item. Answers come back through methods
 * such as EventPopup.StartEventSquence and CookPopup.FinishGacha, or as result popups that hand on
 * a callback. The state of the run is read from ClientGlobalData.InGameInfo when needed, and the
 * choice popups raise NetworkManager.isNext whenever they close.
 */
using System.Collections;
using System.Globalization;

namespace Vantor.Client;

// What a run opens on its way: rest place, event and food truck, and the screens in which cards and snacks are chosen, come and go.
// In their simplest form: each has the operations that the run calls, and can be played through.

public enum SnackPopupType { EventGainCook, EventRemoveCook, EventUpgradeCook, EventChangeCook, RemoveCook, GainCook, GainAdCook }
/// <summary>
/// EventCardListPopup takes both its title and its request from this value. RemoveCard has no case
/// of its own there and takes the default branch, so a new value needs a case or it will send a
/// reward removal.
/// </summary>
public enum EventCardPopupType { EventGainCard, EventRemoveCard, EventRemoveCard_TypeSelect, EventReinforceCard, EventChangeCard, RemoveCard, RestRemoveCard, ReinforceCard }

// ---- results ----

/// <summary>A card that came, became better or became another.</summary>
[UIResourceKey("Prefab/Chapter/Card_ReinforceResult_Popup")]
public sealed class EnchantCardResult : UIBasePopup
{
    private Label _titleText = null!;
    private CommonNormalCard _skillCard = null!;
    /// <summary>
    /// Holds the callback from Setup until OK is pressed, and is null afterwards.
    /// </summary>
    [NotCloned] private Action? onClickOK;

    public void Setup(Define.CardResultEnum resultEnum, Skill_UserInfo skill, Action? onClickOK, Skill_UserInfo? beforeSkill, long equipmentSeqId)
    {
        _titleText.Text = StringHelper.GetString(resultEnum switch { Define.CardResultEnum.Gain => "팝업_제목_카드획득", Define.CardResultEnum.Reinforce => "팝업_제목_카드강화", _ => "팝업_제목_카드변경" });
        // An id of 0 stands for no equipment. Any other id shows the skill of that piece if the
        // user has it, and falls back to the given skill if the piece is not found.
        if (equipmentSeqId != 0 && ClientGlobalData.Instance.UserInfo!.GetEquipment(equipmentSeqId) is { } piece) _skillCard.SetEquipmentSkill(piece, -1, CardSettingOption.ContainCharacterStat);
        else _skillCard.SetSkill(skill, -1, CardSettingOption.ContainCharacterStat);
        this.onClickOK = onClickOK;
    }

    public void OnClickOk()
    {
        // Taken out and cleared before it runs, so that a second press, or one made from within
        // the callback, finds null and runs nothing twice. The callback runs while this popup is
        // still open.
        var done = onClickOK;
        onClickOK = null;
        done?.Invoke();
        Close();
    }

    /// <summary>
    /// Back is refused, so that the popup cannot go without its callback having run.
    /// </summary>
    public override bool OnPreBack() => false;
}

/// <summary>A card or a snack that leaves the run.</summary>
[UIResourceKey("Prefab/Common/Common_CardSnackRemove_Popup")]
public sealed class CardSnackRemovePopup : UIBasePopup
{
    private CommonNormalCard _card = null!;
    private Image _snack = null!;

    /// <summary>
    /// Needs no button: once the card is filled in, Leave starts, and the popup closes by itself
    /// when the animation ends.
    /// </summary>
    public void Setup_Card(Skill_UserInfo skillUserInfo, Action? removeCallback)
    {
        Show(isCard: true);
        _card.SetSkill(skillUserInfo, -1, CardSettingOption.ContainCharacterStat);
        Run(Leave(removeCallback));
    }

    public void Setup_Snack(UserInstanceBuffInfo userInstanceBuffInfo, Action? removeCallback)
    {
        Show(isCard: false);
        // The run's snack holds only an id here, so the picture is found through its table row;
        // Picture accepts a row that is missing.
        _snack.Sprite = SnackResultPopup.Picture(World, Table.Get<TableInstanceBuff>().GetData(userInstanceBuffInfo.InstanceBuffId));
        Run(Leave(removeCallback));
    }

    private void Show(bool isCard) { _card.Object.SetActive(isCard); _snack.Object.SetActive(!isCard); }

    /// <summary>
    /// The order matters: the animation plays out, isNext is raised, the popup closes, and only
    /// then does the callback run, so whatever it opens does not meet this popup.
    /// </summary>
    private IEnumerator Leave(Action? done)
    {
        yield return util.WaitAnimation(UIAnimation, "leave", null);
        NetworkManager.Instance.isNext = true;
        Close();
        done?.Invoke();
    }

    public override bool OnPreBack() => false;
}

/// <summary>A snack that the player has got.</summary>
[UIResourceKey("Prefab/Chapter/Snack_Result_Popup")]
public sealed class SnackResultPopup : UIBasePopup
{
    private Label _name = null!, _desc = null!;
    private Image _icon = null!;
    [NotCloned] private Action? _onClick;

    /// <summary>
    /// Shared by the popups here that draw a snack; being static, it gets the caller's World to
    /// reach the assets. A missing atlas gives null, and a null snack asks for the empty name
    /// instead of throwing.
    /// </summary>
    public static Sprite? Picture(World world, InstanceBuffData? snack) => world.Assets.Get<Atlas>(Atlas.Address("Atlas_InstanceBuff"))?[snack?.Resources ?? ""];

    public void Setup(SnackPopupType popupType, InstanceBuffData buffInfo, Action? onClick, bool isRetry, bool isTutorial)
    {
        (_name.Text, _desc.Text, _icon.Sprite) = (StringHelper.GetInstanceBuffName(buffInfo), StringHelper.GetInstanceBuffDesc(buffInfo), Picture(World, buffInfo));
        // Runs on OK only. CookPopup passes the request that takes the drawn snack, so that
        // request waits for the player.
        _onClick = onClick;
    }

    public void OnClickOk()
    {
        // Cleared first, so it runs once. Unlike in EnchantCardResult, the popup closes before the
        // callback, which may therefore open the next one in its place.
        var done = _onClick;
        _onClick = null;
        Close();
        done?.Invoke();
    }

    public override bool OnPreBack() => false;
}

/// <summary>A snack that has become another.</summary>
[UIResourceKey("Prefab/Chapter/Snack_ResultAni_Popup")]
public sealed class SnackResultAniPopup : UIBasePopup
{
    private Label _name = null!, _desc = null!;
    private Image _before = null!, _after = null!;
    [NotCloned] private Action? _onClick;

    /// <summary>
    /// The texts describe the new snack only; the old one gives just its picture and may be null,
    /// which Picture allows.
    /// </summary>
    public void Setup(InstanceBuffData? beforeData, InstanceBuffData afterData, SnackPopupType state, Action? onClick)
    {
        (_name.Text, _desc.Text) = (StringHelper.GetInstanceBuffName(afterData), StringHelper.GetInstanceBuffDesc(afterData));
        (_before.Sprite, _after.Sprite) = (SnackResultPopup.Picture(World, beforeData), SnackResultPopup.Picture(World, afterData));
        _onClick = onClick;
    }

    public void OnClickOk()
    {
        // The same order as in SnackResultPopup: clear, close, then call.
        var done = _onClick;
        _onClick = null;
        Close();
        done?.Invoke();
    }

    public override bool OnPreBack() => false;
}

// ---- choices ----

/// <summary>The cards of a pile.</summary>
[UIResourceKey("Prefab/Battle/DeckList_Popup")]
public sealed class DeckListPopup : UIBasePopup
{
    public enum DeckListType { Entire, Normal, UsedCard, Vanish }

    private Label _title = null!;
    private InfiniteScroll _list = null!;
    private SceneObject _close = null!, _empty = null!;
    /// <summary>
    /// One flag for both ways out: the close button is shown, and the back key allowed, only
    /// together.
    /// </summary>
    private bool _closes;

    public void Setup(List<Skill_UserInfo> deckList, string titleText, DeckListType deckListType, bool isCloseButton, bool isToolTipBtn)
    {
        (_title.Text, _closes) = (titleText, isCloseButton);
        _close.SetActive(isCloseButton);
        _empty.SetActive(deckList.Count == 0);
        // A sorted copy, so the caller's pile keeps its order and the sorting does not give away
        // the order of drawing. Ordinal comparison goes character by character, so an id "10"
        // comes before "9"; equal ids keep their order in the pile.
        var cards = deckList.OrderBy(card => card.SkillId, StringComparer.Ordinal).ToList();
        // Set before InitData, so that the rows have their filler when the list is built. It reads
        // the sorted copy, so later changes to the pile show only after another Setup.
        _list.OnFill = (i, row) => row.Object.GetInChildren<CommonNormalCard>()!.SetSkill(cards[i], i, CardSettingOption.ContainCharacterStat);
        _list.InitData(cards.Count, true);
    }

    public override bool OnPreBack() => _closes;
}

/// <summary>One card of several is to be chosen; what for, the kind says.</summary>
[UIResourceKey("Prefab/Chapter/Event_CardList_Popup")]
public sealed class EventCardListPopup : UIBasePopup
{
    private Label _title = null!;
    private InfiniteScroll _list = null!;
    private EventCardPopupType _type;
    /// <summary>
    /// Tells a closing after a choice from one without; Close reads it, and Setup resets it for
    /// each new list.
    /// </summary>
    private bool _isChosen;

    public void Setup(EventCardPopupType popupType, List<Skill_UserInfo> deckList, int selectCount, object? args)
    {
        (_type, _isChosen) = (popupType, false);
        // Without picks or cards there is nothing to ask, so an open event gets its leave button
        // and the list closes. Kind and _isChosen are already set at this point, because Close
        // reads both.
        if (selectCount <= 0 || deckList.Count == 0)
        {
            UIManager.Instance.Find<EventPopup>()?.FinishEvent();
            Close();
            return;
        }
        _title.Text = StringHelper.GetString(popupType switch
        {
            EventCardPopupType.EventGainCard => "팝업_제목_카드획득",
            EventCardPopupType.EventReinforceCard or EventCardPopupType.ReinforceCard => "팝업_제목_카드강화",
            EventCardPopupType.EventChangeCard => "팝업_제목_카드변경",
            _ => "팝업_제목_카드제거",
        });
        // Choosing takes two steps: a tap on a card calls Offer, which shows its receive button,
        // and that button calls Choose. The index is noted on the row because Offer has to know
        // which card a row shows at the moment.
        _list.OnFill = (i, row) =>
        {
            row._index = i;
            row.Object.GetInChildren<CommonNormalCard>()!.SetSkill(deckList[i], i, CardSettingOption.ContainCharacterStat, onclickCard: Offer, onReceive: _ => Choose(deckList[i]));
        };
        _list.InitData(deckList.Count, true);
    }

    /// <summary>
    /// Switches the receive button on for the tapped index and off for the other rows: after a tap
    /// on card 3, only the row with _index 3 offers it.
    /// </summary>
    private void Offer(int index) { foreach (var row in _list.GetScrollItems()) row.Object.GetInChildren<CommonNormalCard>()!.ShowReceive(row._index == index); }

    private void Choose(Skill_UserInfo card)
    {
        // Marked before the request goes out, so that a Close caused by the answer already counts
        // as one after a choice. The popup does not close itself here.
        _isChosen = true;
        var network = NetworkManager.Instance;
        int id = card.InstanceId;
        switch (_type)
        {
            // These cards are built by EventPopup.Choose from the offer rather than taken from the
            // deck; their InstanceId goes out as selectIndex.
            case EventCardPopupType.EventGainCard: network.Request("ingame/event-gain-card", new EventGainCard { selectIndex = id }); break;
            case EventCardPopupType.EventReinforceCard: network.Request("ingame/event-reinforce-card", new EventReinforceCard { selectInstanceID = id }); break;
            case EventCardPopupType.EventChangeCard: network.Request("ingame/event-change-card", new EventChangeCard { selectInstanceID = id }); break;
            // This kind and the next share one path; the StageEventType in the message tells them
            // apart.
            case EventCardPopupType.EventRemoveCard: network.Request("ingame/event-remove-card", new EventRemoveCard { StageEventType = StageEventType.RemoveCard, selectInstanceID = id }); break;
            case EventCardPopupType.EventRemoveCard_TypeSelect: network.Request("ingame/event-remove-card", new EventRemoveCard { StageEventType = StageEventType.RemoveCard_SelectType, selectInstanceID = id }); break;
            case EventCardPopupType.RestRemoveCard: network.Request("ingame/shop-remove-card", new ShopRemoveCard { instanceID = id }); break;
            case EventCardPopupType.ReinforceCard: network.Request("ingame/shop-enchant-card", new ShopEnchantCard { instanceId = id }); break;
            default: network.Request("ingame/reward-remove-card", new RewardRemoveCard { selectSkillCardInstanceID = id }); break;
        }
    }

    public override void Close()
    {
        // Leaving a reward's removal list without a choice tells the reward list to refresh that
        // entry. An empty list closing from Setup comes through here as well. Other kinds have no
        // such entry to restore.
        if (!_isChosen && _type == EventCardPopupType.RemoveCard) UIManager.Instance.FindPopup<RewardListPopup>()?.RefreshReward(RewardTypes.RemoveCard, true);
        // Raised on every way out, with or without a choice.
        NetworkManager.Instance.isNext = true;
        base.Close();
    }
}

/// <summary>One snack of several is to be chosen.</summary>
[UIResourceKey("Prefab/Chapter/Snack_List_Popup")]
public sealed class SnackListPopup : UIBasePopup
{
    private Image[] _snacks = [];
    private List<UserInstanceBuffInfo> _offered = [];
    private SnackPopupType _type;

    public void Setup(SnackPopupType popupType, List<UserInstanceBuffInfo> buffList, int selectCount, int price)
    {
        (_type, _offered) = (popupType, buffList);
        // Slot i shows snack i, and slots beyond the list are hidden: with two snacks, slots 0 and
        // 1 stay and the rest vanish. OnClickSnack relies on this match.
        for (int i = 0; i < _snacks.Length; i++)
        {
            _snacks[i].Object.SetActive(i < buffList.Count);
            if (i < buffList.Count) _snacks[i].Sprite = SnackResultPopup.Picture(World, Table.Get<TableInstanceBuff>().GetData(buffList[i].InstanceBuffId));
        }
        // Only a list with both picks and snacks stays open; otherwise an open event is finished
        // and the popup closes.
        if (selectCount > 0 && buffList.Count > 0) return;
        UIManager.Instance.Find<EventPopup>()?.FinishEvent();
        Close();
    }

    public void OnClickSnack(int place)
    {
        // The place is the slot that was tapped and must lie within _offered, which hiding the
        // spare slots ensures. The request carries the snack's own index, which need not equal the
        // place.
        int index = _offered[place].index;
        var network = NetworkManager.Instance;
        switch (_type)
        {
            case SnackPopupType.EventGainCook: network.Request("ingame/event-gain-cook", new EventGainCook { selectIndex = index }); break;
            case SnackPopupType.EventRemoveCook: network.Request("ingame/event-remove-cook", new EventRemoveCook { selectItemIndex = index }); break;
            case SnackPopupType.EventUpgradeCook: network.Request("ingame/event-upgrade-cook", new EventUpgradeCook { selectItemIndex = index }); break;
            case SnackPopupType.EventChangeCook: network.Request("ingame/event-change-cook", new EventChangeCook { selectItemIndex = index }); break;
            // Takes RemoveCook and any kind without a case above.
            default: network.Request("ingame/remove-cook", new RemoveCook { selectItemIndex = index }); break;
        }
    }

    public override void Close() { NetworkManager.Instance.isNext = true; base.Close(); }
}

// The questions before a card or a snack changes are not asked yet; answers close them.
[UIResourceKey("Prefab/Chapter/Card_GainRemove_Popup")] public sealed class GainRemoveCardPopup : UIBasePopup;
[UIResourceKey("Prefab/Chapter/Card_Enchant_Popup")] public sealed class EnchantCardPopup : UIBasePopup;
[UIResourceKey("Prefab/Chapter/Snack_AcquisitionRemove_Popup")] public sealed class SnackAcquisitionRemovePopup : UIBasePopup;

/// <summary>Asks for badges, the money of a run.</summary>
[UIResourceKey("Prefab/Common/Common_ConsumeBadge_Popup")]
public sealed class CommonConsumeBadgePopup : UIBasePopup
{
    private Label _text = null!, _priceText = null!;
    private int _price;
    [NotCloned] private Action? _ok, _cancel;

    public void Setup(string textKey, int price, string? title, Action? onClickOK, Action? onClickCancel)
    {
        (_text.Text, _priceText.Text) = (StringHelper.GetString(textKey), price.ToString(CultureInfo.InvariantCulture));
        (_price, _ok, _cancel) = (price, onClickOK, onClickCancel);
    }

    public void OnClickOk()
    {
        // Checked against the badges at the moment of the press, not those at Setup. Having
        // exactly the price is enough: 30 badges pay 30, while 29 only bring the toast. The popup
        // closes either way, and being short does not call _cancel.
        if (ClientGlobalData.Instance.InGameInfo!.IngameBadge < _price) UIManager.Instance.SetToastMessage("토스트_믈음표블록뱃지부족");
        else _ok?.Invoke();
        Close();
    }

    public void OnClickCancel() { _cancel?.Invoke(); Close(); }
}

// ---- stages ----

/// <summary>A stage without a battle: the way goes on when it is left. The back key asks whether to give the run up.</summary>
public abstract class StagePopup : UIBasePopup
{
    /// <summary>
    /// Only sends the request; the stage stays as it is until something else closes it.
    /// </summary>
    public void OnClickLeave() => NetworkManager.Instance.Request("outgame/clear-stage-out-game", new ClearStageOutgame());
    public override bool OnPreBack() => Chapter_Root.AskToGiveUp();
}

[UIResourceKey("Prefab/Chapter/Chapter_RestingPlace")]
public sealed class RestPopup : StagePopup
{
    private Button _heal = null!, _enchant = null!, _remove = null!;
    private Label _healText = null!;
    private UserStage _stage = new();
    /// <summary>
    /// The caller's own list, not a copy. The enchant choice gets a new list from FindAll, so the
    /// filtering leaves this one whole.
    /// </summary>
    public List<Skill_UserInfo> _userDeckList = [];

    /// <summary>
    /// The lock goes last, when the buttons already show what is allowed; until then no tap should
    /// reach a half-filled stage.
    /// </summary>
    public void Setup(UserStage stage, List<Skill_UserInfo> deck)
    {
        (_stage, _userDeckList) = (stage, deck);
        RefreshUI();
        util.HideLockPacketPopup();
    }

    public void RefreshUI()
    {
        if (ClientGlobalData.Instance.InGameInfo is not { } run) return;
        // Healing, enchanting and removing share one use: once the run has UseRestingPlace set,
        // all three are off.
        _heal.Interactable = _enchant.Interactable = _remove.Interactable = !run.UseRestingPlace;
        // Shows what would really be gained, capped by the missing health: at 90 of 100 with a
        // heal of 30 it says +10, and at full health +0.
        _healText.Text = $"+{Math.Min(run.MaxHP - run.CurHP, run.GetRestHeal(ClientGlobalData.Instance.UserInfo!))}";
    }

    public void OnClickHeal() => NetworkManager.Instance.Request("ingame/shop-recovery", new ShopRecovery { Stage = _stage });
    /// <summary>
    /// Offers only cards whose skill names an EnchantID; a card whose skill is not found drops out
    /// too.
    /// </summary>
    public void OnClickEnchant() => _ = Choose(EventCardPopupType.ReinforceCard, _userDeckList.FindAll(card => util.GetSkill(card.SkillId)?.EnchantID is { Length: > 0 }));
    public void OnClickRemove() => _ = Choose(EventCardPopupType.RestRemoveCard, ClientGlobalData.Instance.InGameInfo!.GetRemovableCards());

    /// <summary>
    /// Asks for a single pick. Callers do not wait for it, and if no popup comes, nothing happens.
    /// </summary>
    private static async Task Choose(EventCardPopupType kind, List<Skill_UserInfo> cards) => (await UIManager.Instance.PushPopupAsync<EventCardListPopup>())?.Setup(kind, cards, 1, null);
}

[UIResourceKey("Prefab/Chapter/Chapter_Event")]
public sealed class EventPopup : StagePopup
{
    private Label _title = null!, _desc = null!;
    private Image _picture = null!;
    private Button[] _choices = [];
    private Label[] _choiceTexts = [];
    private Button _leave = null!;
    private UserStage _stage = new();

    /// <summary>
    /// An iterator: calling it does nothing until the result is run as a coroutine. It then fills
    /// everything in one go, without waiting in between.
    /// </summary>
    public IEnumerator Setup(UserStage stage)
    {
        _stage = stage;
        var story = Table.Get<TableEventSetting>().GetData(stage.EventId);
        // An event without a table row has no cells, so all choice buttons are hidden further
        // down.
        string[] cells = story == null ? [] : [story.DialogSettingButton1, story.DialogSettingButton2, story.DialogSettingButton3];
        (_title.Text, _desc.Text) = (StringHelper.GetString(story?.EventTitle ?? ""), StringHelper.GetString(story?.EventDesc ?? ""));
        _picture.Sprite = World.Assets.Get<Atlas>(Atlas.Address("Atlas_Event"))?[story?.Image ?? ""];
        for (int i = 0; i < _choices.Length; i++)
        {
            // A button without a cell, or with an empty one, gets null and is hidden; the parser
            // is called only on text.
            var choice = i < cells.Length && cells[i].Length > 0 ? DslUtil.ParseButtonEventSetting(cells[i]) : null;
            _choices[i].Object.SetActive(choice != null);
            _choiceTexts[i].Text = StringHelper.GetString(choice?.Stringkey ?? "");
        }
        _leave.Object.SetActive(false);
        // An index of 0 or more means that a choice was already made, for instance when the stage
        // is entered again, so only leaving remains. It has to come after the buttons are set
        // above, or they would show again.
        if (ClientGlobalData.Instance.InGameInfo is { selectEventButtonIndex: >= 0 }) FinishEvent();
        util.HideLockPacketPopup();
        yield break;
    }

    /// <summary>
    /// Changes nothing on screen; StartEventSquence does that with the answer.
    /// </summary>
    public void OnClickChoice(int index) => NetworkManager.Instance.Request("ingame/event-button-select", new EventButtonSelect { stageId = _stage.Id, selectIndex = index });

    public void StartEventSquence(LocalResponse.EventButtonSelect response)
    {
        // The story text changes only if the choice brings its own; otherwise the old one stays.
        if (response.EventButtonSetting.ChangeDescStringKey is { Length: > 0 } told) _desc.Text = StringHelper.GetString(told);
        // Done before the lists open, so that the choices are gone and the stage can be left once
        // the lists are closed.
        FinishEvent();
        // Each action is started without waiting for the one before. A type without parameters
        // gets an empty offer.
        foreach (var action in response.EventButtonSetting.Actions) _ = Choose(action.Type, response.eventParams.GetValueOrDefault(action.Type) ?? []);
    }

    /// <summary>
    /// Builds the cards to choose from, by kind; kinds without a case open no list. For GainCard
    /// the first element of the offer is skipped and counting starts after it: [x, a, b] gives a at
    /// 0 and b at 1. ChangeCard_Random passes a copy of the deck, so the list on screen does not
    /// follow later changes.
    /// </summary>
    private static async Task Choose(StageEventType kind, List<System.Text.Json.JsonElement> offer)
    {
        var run = ClientGlobalData.Instance.InGameInfo!;
        (EventCardPopupType Kind, List<Skill_UserInfo> Cards)? cards = kind switch
        {
            StageEventType.GainCard => (EventCardPopupType.EventGainCard, [.. offer.Skip(1).Select((id, at) => util.GetUserSkill(id.ToString(), at, 1))]),
            StageEventType.ReinforceCard => (EventCardPopupType.EventReinforceCard, run.UserDeckList.FindAll(card => util.GetSkill(card.SkillId)?.EnchantID is { Length: > 0 })),
            StageEventType.RemoveCard => (EventCardPopupType.EventRemoveCard, run.GetRemovableCards()),
            StageEventType.ChangeCard_Random => (EventCardPopupType.EventChangeCard, [.. run.UserDeckList]),
            _ => null,
        };
        if (cards is { } choice) (await UIManager.Instance.PushPopupAsync<EventCardListPopup>())?.Setup(choice.Kind, choice.Cards, 1, null);
    }

    /// <summary>
    /// May be called repeatedly, as the choice popups also do: it only hides the choices and shows
    /// the leave button.
    /// </summary>
    public void FinishEvent(Action? action = null)
    {
        foreach (var choice in _choices) choice.Object.SetActive(false);
        _leave.Object.SetActive(true);
    }
}

[UIResourceKey("Prefab/Chapter/Chapter_SnackTruck")]
public sealed class CookPopup : StagePopup
{
    private Button _gachaButton = null!;

    /// <summary>
    /// As in EventPopup, the body runs only when the returned iterator is run.
    /// </summary>
    public IEnumerator Setup()
    {
        // A draw is allowed only while none has been made; without a run the button is off as
        // well.
        _gachaButton.Interactable = ClientGlobalData.Instance.InGameInfo is { FoodGachaCount: 0 };
        util.HideLockPacketPopup();
        yield break;
    }

    /// <summary>
    /// A draw goes in steps: this request, then FinishGacha with the drawn id shows the snack, OK
    /// there sends the request to take it, and FinishGetGacha switches the button off.
    /// </summary>
    public void OnClickGacha() => NetworkManager.Instance.Request("ingame/gacha-cook", new GachaCook());
    public void FinishGacha(string id) => _ = Show(id);
    public void FinishGetGacha() => _gachaButton.Interactable = false;
    public void RefreshAd() { }

    /// <summary>
    /// An id that is not in the table shows nothing, and then no request to take the snack is sent.
    /// </summary>
    private static async Task Show(string id)
    {
        if (Table.Get<TableInstanceBuff>().GetData(id) is { } snack)
            (await UIManager.Instance.PushPopupAsync<SnackResultPopup>())?.Setup(SnackPopupType.GainCook, snack, () => NetworkManager.Instance.Request("ingame/gacha-get-cook", new GachaGetCook()), true, false);
    }
}

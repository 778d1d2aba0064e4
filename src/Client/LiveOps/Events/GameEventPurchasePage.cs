namespace Vantor.Client;

/// <summary>A gift for each day after a product was bought, to be taken one after the other.</summary>
public sealed class GameEventPurchasePage : GameEventPageBase
{
    private GameEventPurchaseElement[] _elements = [];
    private SceneObject _goShop = null!;
    private Label _infoText = null!;

    protected override void Setup()
    {
        if (Table.Get<TablePurchaseEventClearReward>().GetData(Event.Id) is not { } gifts) return;

        var bought = Record;
        int days = LiveEventRules.GetPaidDays(Event.Id);
        _goShop.SetActive(bought == null);
        _infoText.Text = StringHelper.GetString(bought == null ? "구매이벤트_안내" : "구매이벤트_보유");
        foreach (var (i, element) in _elements.Index())
        {
            element.Object.SetActive(i < days);
            if (i >= days) continue;

            var rewards = DslUtil.ParseItemForm(gifts.Rewards[i]);
            var opens = bought?.CreateDate.Date.AddDays(i);
            element.Setup(i + 1, rewards, StateOf(i, bought), opens, () => _ = Take(element), Setup);
        }
    }

    /// <summary>REWARD waits and CLEAR is taken here: the other way round than on the attendance sheet.</summary>
    private static EWEEKLYATTENDACE_STATE StateOf(int day, UserGameEventInfo? bought)
    {
        if (bought == null) return EWEEKLYATTENDACE_STATE.NONE;
        if (day < bought.Value1) return EWEEKLYATTENDACE_STATE.CLEAR;
        bool isNext = day == bought.Value1 && bought.HasDayToTake(Now);
        return isNext ? EWEEKLYATTENDACE_STATE.REWARD : EWEEKLYATTENDACE_STATE.NONE;
    }

    private async Task Take(GameEventPurchaseElement element)
    {
        element.SetClickable(false);
        try
        {
            var request = new RewardPurchaseGameEvent { GameEventId = Event.Id };
            var answer = await NetworkManager.Instance
                .RequestPromise<LocalResponse.RewardPurchaseGameEvent>("game-event/reward-purchase", request);
            if (answer == null) return;

            UIManager.Instance.SetCommonReward(answer.ItemResult);
            Setup();
            Window.RefreshTab();
        }
        catch (RequestFailedException)
        {
            element.SetClickable(true);   // the player was told
        }
    }
}

/// <summary>One of the days: what it gives, and whether its time has come.</summary>
public sealed class GameEventPurchaseElement : Component
{
    private Label _dayText = null!;
    private ItemSlot[] _rewards = [];
    private Button _btn = null!;
    private SceneObject _clearObj = null!, _timeRoot = null!, _noneText = null!;
    private TimeTracker _timeTracker = null!;
    [NotCloned] private Action? _take;

    /// <param name="opens">when the day comes; none when the product isn't bought</param>
    /// <param name="opened">the day has come while the player was looking</param>
    public void Setup(int day, List<ItemForm> rewards, EWEEKLYATTENDACE_STATE state, DateTime? opens, Action take, Action opened)
    {
        _take = take;
        _dayText.Text = StringHelper.GetStringFormat("출석부_날짜", day);
        ItemSlot.Fill(_rewards, rewards);

        bool isLater = opens > Now;
        _clearObj.SetActive(state == EWEEKLYATTENDACE_STATE.CLEAR);
        _btn.Object.SetActive(state == EWEEKLYATTENDACE_STATE.REWARD || opens == null);
        _timeRoot.SetActive(state == EWEEKLYATTENDACE_STATE.NONE && isLater);
        _noneText.SetActive(state == EWEEKLYATTENDACE_STATE.NONE && opens != null && !isLater);
        if (_timeRoot.ActiveSelf) _timeTracker.CountDown(opens!.Value, opened);
        SetClickable(opens != null);
    }

    public void SetClickable(bool on) => _btn.Interactable = on;
    public void OnClickReward() => _take?.Invoke();
}

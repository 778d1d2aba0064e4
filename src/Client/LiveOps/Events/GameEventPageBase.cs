namespace Vantor.Client;

/// <summary>The page of one live event. By itself it tells how long the event runs, and leads to its places.</summary>
public class GameEventPageBase : Component
{
    private TimeTracker? _timeTracker;
    [NotCloned] private Action? _presentationEnds;

    [field: NotCloned] protected GameEventPopup Window { get; private set; } = null!;
    [field: NotCloned] protected GameEventData Event { get; private set; } = null!;
    protected UserGameEventInfo? Record => LiveEvents.GetRecord(Event.Id);

    public void Open(GameEventPopup window, GameEventData row)
    {
        Window = window;
        Event = row;
        Object.SetActive(true);
        _timeTracker?.SetTargetTimeUtc(row.EndTime);
        _timeTracker?.Object.Parent!.SetActive(!row.EndTime.IsEndless());
        Setup();
    }

    /// <summary>Shows how things stand now.</summary>
    protected virtual void Setup() { }

    public void Close()
    {
        Object.SetActive(false);
        EndPresentation();
    }

    /// <summary>What was won is shown when its presentation ends, also when the player leaves before.</summary>
    protected void ShowAfterwards(ItemResult won) => _presentationEnds = () =>
    {
        UIManager.Instance.SetCommonReward(won);
        UIManager.Instance.FindHud<Hud_Lobby>()?.UpdateCurrency();
    };

    protected void EndPresentation()
    {
        var end = _presentationEnds;
        _presentationEnds = null;
        end?.Invoke();
    }

    public void OnClickMoveType() => Move(Event.MoveType);
    public void OnClickRecommnadType() => Move(Event.RecommandType);

    private void Move(MissionMoveType place) => _ = UIManager.Instance.ContentsMove(place, Window.Close);
}

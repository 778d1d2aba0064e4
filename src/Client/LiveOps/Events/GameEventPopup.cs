namespace Vantor.Client;

/// <summary>The live events: a tab for each, grouped, and the page of the chosen one beside them.</summary>
[UIResourceKey("Prefab/Lobby/Event/Event_Popup")]
public sealed class GameEventPopup : UIBasePopup
{
    private SceneObject _pageRoot = null!, _tabRoot = null!, _categoryPrefab = null!, _empty = null!;
    private GameEventTabElement _tabElementPrefab = null!;

    [NotCloned] private readonly List<GameEventTabElement> tabElements = [];
    [NotCloned] private GameEventTabElement? curSelectTab;
    /// <summary>A page is made when its tab is first opened, and then kept.</summary>
    [NotCloned] private readonly Dictionary<string, GameEventPageBase> eventPage = [];

    /// <summary>Opens the window with what the server knows now.</summary>
    public static async Task Open()
    {
        try
        {
            await NetworkManager.Instance.RequestPromise<LocalResponse.GetGameEvent>("game-event/get-game-event", new GetGameEvent());
        }
        catch (RequestFailedException)
        {
            return;   // the player was told
        }
        (await UIManager.Instance.FindOrPushPopupAsync<GameEventPopup>())?.Setup();
    }

    /// <param name="shown">the event to turn to, if it still runs; else the first one</param>
    public void Setup(GameEventData? shown = null)
    {
        foreach (var old in _tabRoot.Children.Where(tab => tab.ActiveSelf).ToList()) old.Destroy();
        tabElements.Clear();
        ClosePage();
        curSelectTab = null;

        GameEventCategory? category = null;
        foreach (var row in LiveEvents.Running)
        {
            if (row.Event_Category != category)
            {
                category = row.Event_Category;
                var header = _categoryPrefab.Clone(_tabRoot);
                header.SetActive(true);
                header.Get<Label>()!.Text = StringHelper.GetString("아웃게임_" + EnumUtil.GetDescription(row.Event_Category));
            }

            var tab = _tabElementPrefab.Object.Clone(_tabRoot).Get<GameEventTabElement>()!;
            tab.Object.SetActive(true);
            tab.Setup(row, OnClickTab);
            tabElements.Add(tab);
        }

        _empty.SetActive(tabElements.Count == 0);
        var chosen = tabElements.Find(tab => tab.Event.Id == shown?.Id) ?? tabElements.FirstOrDefault();
        if (chosen != null) OnClickTab(chosen);
    }

    private void OnClickTab(GameEventTabElement element)
    {
        if (element == curSelectTab) return;

        curSelectTab?.SetSelect(false);
        ClosePage();
        curSelectTab = element;
        element.SetSelect(true);
        LiveEvents.MarkSeen(element.Event);
        element.UpdateAlert();
        _ = SetPage(element.Event);
    }

    /// <summary>Turns to the event of a name; says whether it runs.</summary>
    public bool Choose(string name)
    {
        if (tabElements.Find(tab => tab.Event.Name == name) is not { } tab) return false;
        OnClickTab(tab);
        return true;
    }

    private async Task SetPage(GameEventData row)
    {
        var path = "Prefab/Lobby/Event/EventPage/" + row.Prefab;
        if (row.Prefab.Length > 0 && !eventPage.ContainsKey(row.Id)) await UIManager.LoadPrefabAsync(path);
        // The player may have turned to another tab meanwhile.
        if (IsDestroyed || curSelectTab?.Event != row) return;

        if (!eventPage.TryGetValue(row.Id, out var page))
        {
            if (row.Prefab.Length == 0 || GlobalPoolManager.Get.Acquire(path, _pageRoot) is not { } made) return;
            made.Box.Fill();
            page = made.Get<GameEventPageBase>()!;
            eventPage[row.Id] = page;
        }
        page.Open(this, row);
    }

    private void ClosePage()
    {
        foreach (var page in eventPage.Values.Where(page => page.Object.ActiveSelf)) page.Close();
    }

    /// <summary>Events begin and end at midnight, and their missions of the day start anew.</summary>
    public override void OnRefresh() => Setup(curSelectTab?.Event);

    /// <summary>Something was taken or spent: the marks of all tabs anew.</summary>
    public void RefreshTab()
    {
        foreach (var tab in tabElements) tab.UpdateAlert();
    }

    /// <summary>The subscription changes without a touch: its letter was answered, or waited too long.</summary>
    private void OnChnageGameEventInfos()
    {
        if (curSelectTab?.Event is { Event_Type: GameEventType.Email } letter) _ = SetPage(letter);
    }

    public void OnClickEventCalendar() => UIManager.Instance.PushPopup<GameEventCalendarPopup>()?.Setup();

    public override void OnPush()
    {
        base.OnPush();
        UIManager.Instance.FindHud<Hud_Lobby>()?.SetOnOff(false);
        Data.OnChnageGameEventInfos += OnChnageGameEventInfos;
    }

    public override void OnPop()
    {
        base.OnPop();
        Data.OnChnageGameEventInfos -= OnChnageGameEventInfos;
        UIManager.Instance.FindHud<Hud_Lobby>()?.SetOnOff(true);
        ClosePage();
        if (UIManager.Instance.Find<Lobby_Root>() is not { } lobby) return;

        lobby.UpdateAlerts();
        lobby.SpotMissionProcess();
    }
}

/// <summary>An event's tab, with a mark while something waits in it.</summary>
public sealed class GameEventTabElement : Component
{
    private SceneObject _selects = null!;
    private CallingMark _alertObj = null!;
    private Label _titleText = null!;
    [NotCloned] private Action<GameEventTabElement>? _onClick;

    [field: NotCloned] public GameEventData Event { get; private set; } = null!;

    public void Setup(GameEventData row, Action<GameEventTabElement> onClick)
    {
        Event = row;
        _onClick = onClick;
        _titleText.Text = StringHelper.GetString(row.Name);
        SetSelect(false);
        UpdateAlert();
    }

    public void SetSelect(bool value) => _selects.SetActive(value);
    public void UpdateAlert() => _alertObj.Show(LiveEvents.HasNews(Event), isFree: LiveEvents.HasGift(Event));
    public void OnClickTab() => _onClick?.Invoke(this);
}

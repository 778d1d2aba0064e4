using System.Collections;
using System.Text.Json;
using SkiaSharp;

namespace Vantor.Client;

/// <summary>A story on the way, with up to three choices.
/// The server decides what a choice brings; then the story goes on here: cards and snacks are picked,
/// a battle is made ready, or the place turns out to be another one. When all is done, one button leads on.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_Event")]
public sealed class EventPopup : StagePopup
{
    /// <summary>By <see cref="EventPositiveType"/>.</summary>
    private static readonly (SKColor Back, SKColor Ring)[] Looks =
    [
        (new(1, 131, 22), new(38, 135, 83)),
        (new(56, 56, 56), new(152, 152, 152)),
        (new(0, 84, 121), new(78, 183, 201)),
    ];

    private Image _bgImage = null!, _circleImage = null!;
    private SceneObject _goEventImagePivot = null!;
    private Button _adBtn = null!;
    private Label _title = null!, _desc = null!;
    private EventButton[] _eventButtons = [];
    /// <summary>By <see cref="EventPositiveType"/>.</summary>
    private SceneObject[] _eventTypeIcons = [];

    [NotCloned] private UserStage _stage = new();
    [NotCloned] private EventInfo _eventInfo = new();
    [NotCloned] private EventButtonSettingParseData? _eventButtonSetting;
    [NotCloned] private Action<int>? _FinishAction;
    [NotCloned] private AdData? _adData;

    public IEnumerator Setup(UserStage stage)
    {
        util.HideLockPacketPopup();
        foreach (var old in _goEventImagePivot.Children.ToArray()) old.Destroy();
        _stage = stage;
        _eventInfo = util.GetStageEvent(stage.EventId);
        _eventButtonSetting = null;
        _FinishAction = null;

        int look = (int)_eventInfo.Positive;
        foreach (var (i, icon) in _eventTypeIcons.Index()) icon.SetActive(i == look);
        _bgImage.Color = Looks[look].Back;
        _circleImage.Color = Looks[look].Ring;
        RefreshUI();

        var picture = World.Assets.Load<SceneObject>($"Prefab/Event_Resources/{_eventInfo.Image}.prefab");
        yield return picture;
        picture.Result?.Clone(_goEventImagePivot).SetActive(true);
        TutorialBase.Offer<Tutorial_26_IngameEvent>(this);
    }

    /// <summary>Shows the story from where it stands:
    /// a choice that was sent before the game was closed is sent again, and goes on.</summary>
    public void RefreshUI()
    {
        foreach (var (i, button) in _eventButtons.Index())
        {
            var choice = _eventInfo.DialogSettingButton[i];
            button.Object.SetActive(choice != null);
            if (choice != null) button.Setup(choice, _eventInfo.Positive, SendEventButtonSelect, isFinish: false);
        }
        _title.Text = StringHelper.GetString(_eventInfo.EventTitle);
        _desc.Text = StringHelper.GetString(_eventInfo.EventDesc);
        _adBtn.Object.SetActive(false);

        if (TheRun.finishEvent is { } done && done.All(flag => flag)) FinishEvent();
        else if (TheRun.selectEventButtonIndex == -1) SetAdBtn();
        else SendEventButtonSelect(TheRun.selectEventButtonIndex);
    }

    // ---- past the story, for a film ----

    public void SetAdBtn()
    {
        var offer = FindOffer(AdConfirmState.Skip, rewards => rewards.EventSkipAd);
        _adData = offer?.Ad;
        bool isPaid = offer != null && IngameAdConfirmPopup.IsPaid(AdConfirmState.Skip);
        // Nobody pays to leave where something can be had, or left, for nothing.
        bool hasFreeChoice = _eventButtons.Any(button => button.Object.ActiveSelf && button.IsFree);
        bool isOffered = offer is { IsOpen: true } && !hasFreeChoice;
        _adBtn.Object.SetActive(isPaid || isOffered);
    }

    public void OnClickAd()
    {
        if (_adData != null) _ = ShowOffer(_adData, AdConfirmState.Skip);
    }

    // ---- choosing ----

    public void SendEventButtonSelect(int index)
    {
        if (_eventInfo.DialogSettingButton.ElementAtOrDefault(index) == null) return;

        bool isNew = TheRun.selectEventButtonIndex == -1;
        if (isNew && !_eventButtons[index].ExecuableEvent(out var obstacle))
        {
            UIManager.Instance.SetToastMessage("토스트_" + obstacle);
            _eventButtons[index].Release();
            return;
        }

        TheRun.selectEventButtonIndex = index;
        var message = new EventButtonSelect { stageId = _stage.Id, selectIndex = index };
        NetworkManager.Instance.Request("ingame/event-button-select", message, ChooseAgain);

        void ChooseAgain()
        {
            if (isNew) TheRun.selectEventButtonIndex = -1;
            _eventButtons[index].Release();
        }
    }

    /// <summary>Tells on what the server made of the choice.</summary>
    public void StartEventSquence(LocalResponse.EventButtonSelect response)
    {
        _ = Play();

        async Task Play()
        {
            try { await TellOn(response); }
            catch (Exception e) { Log.Error("event " + _eventInfo.Id, e); }
        }
    }

    private async Task TellOn(LocalResponse.EventButtonSelect response)
    {
        _eventButtonSetting = response.EventButtonSetting;
        bool isHandled = false;
        foreach (var action in _eventButtonSetting.Actions)
        {
            var given = response.eventParams.GetValueOrDefault(action.Type) ?? [];
            if (await CarryOut(action.Type, given)) isHandled = true;
        }
        if (!isHandled) Run(FinishBelow());
    }

    /// <summary>What the choice brings, or lets the player pick, comes up over the story.
    /// The end waits below, and can't be read before it is covered.</summary>
    private IEnumerator FinishBelow()
    {
        Object.Get<Canvas>()?.ComeUp();   // until then the other choices take no touch
        yield return Wait.Seconds(.15);
        FinishEvent();
    }

    /// <summary>Opens what a part of the choice leads to.</summary>
    /// <returns>whether that finishes the story, now or later</returns>
    private async Task<bool> CarryOut(StageEventType action, List<JsonElement> given)
    {
        int picks = given is [var count, ..] ? count.GetInt32() : 0;

        switch (action)
        {
            case StageEventType.ReinforceCard:
                await PickCard(EventCardPopupType.EventReinforceCard, TheRun.UserDeckList.FindAll(EventButton.CanReinforce));
                break;
            case StageEventType.ChangeCard_Random:
                await PickCard(EventCardPopupType.EventChangeCard, TheRun.GetChangeableCards());
                break;
            case StageEventType.RemoveCard:
                await PickCard(EventCardPopupType.EventRemoveCard, TheRun.GetRemovableCards());
                break;
            case StageEventType.RemoveCard_SelectType:
                var kind = TypesUtil.FromDescription<SkillType>(given.ElementAtOrDefault(1).ToString()) ?? SkillType.None;
                await PickCard(EventCardPopupType.EventRemoveCard_TypeSelect, TheRun.GetRemovableCards(kind));
                break;
            case StageEventType.GainCard:
                var cards = Offered().Select(card =>
                    util.GetUserSkill(card.Id, card.Place - 1, util.GetSkillGrade(card.Id, TheRun.Character)));
                await PickCard(EventCardPopupType.EventGainCard, [.. cards]);
                break;

            case StageEventType.GainCook_Select:
                var snacks = Offered().Select(snack => util.SetUserInstanceBuffInfo(snack.Place, snack.Id));
                await PickSnack(SnackPopupType.EventGainCook, [.. snacks]);
                break;
            case StageEventType.ChangeCook_Random:
                await PickSnack(SnackPopupType.EventChangeCook, TheRun.GetRemovableSnacks());
                break;
            case StageEventType.RemoveCook_Select:
                await PickSnack(SnackPopupType.EventRemoveCook, TheRun.GetRemovableSnacks());
                break;
            case StageEventType.UpgradeCook_Select:
                await PickSnack(SnackPopupType.EventUpgradeCook, TheRun.GetUpgradableSnacks());
                break;

            case StageEventType.BattleNormal or StageEventType.BattleElite or StageEventType.BattleBoss:
                FinishEvent(StartBattle);
                return true;
            case StageEventType.RestPlace:
                (await UIManager.Instance.PushAsync<RestPopup>())?.Setup(_stage, TheRun.UserDeckList);
                Close();
                return true;
            case StageEventType.FoodTruck:
                if (await UIManager.Instance.PushAsync<CookPopup>() is { } truck) truck.Run(truck.Setup());
                Close();
                return true;

            // What goes is shown first; the last of it finishes the story.
            case StageEventType.RemoveCard_Random or StageEventType.RemoveCard_SelectType_Random:
            case StageEventType.RemoveCook_Random:
                return true;
        }
        return false;

        // After the number of picks, the server names what can be picked. An empty place offers nothing.
        IEnumerable<(int Place, string Id)> Offered() => given.Index()
            .Skip(1)
            .Select(entry => (entry.Index, Id: entry.Item.ToString()))
            .Where(entry => entry.Id.Length > 0);

        Task PickCard(EventCardPopupType purpose, List<Skill_UserInfo> cards) =>
            picks > 0 ? EventCardListPopup.Open(purpose, cards, picks) : Task.CompletedTask;

        Task PickSnack(SnackPopupType purpose, List<UserInstanceBuffInfo> snacks) =>
            picks > 0 ? SnackListPopup.Open(purpose, snacks, picks) : Task.CompletedTask;
    }

    private void StartBattle(int _)
    {
        _FinishAction = null;
        var message = new BattleStart { StageID = _stage.Id, ChapterID = TheRun.ChapterInfo!.Id };
        NetworkManager.Instance.Request("ingame/battle-start", message, () => FinishEvent(StartBattle));
    }

    // ---- the end ----

    /// <summary>Shows how the story ended, and the one way out.</summary>
    /// <param name="finishAction">what it leads to, in place of the map; the first one given stays</param>
    public void FinishEvent(Action<int>? finishAction = null)
    {
        _FinishAction ??= finishAction;
        _eventButtonSetting ??= _eventInfo.DialogSettingButton.ElementAtOrDefault(TheRun.selectEventButtonIndex);
        if (_eventButtonSetting?.ChangeDescStringKey is { Length: > 0 } told) _desc.Text = StringHelper.GetString(told);

        foreach (var (i, button) in _eventButtons.Index()) button.Object.SetActive(i == 0);
        _eventButtons[0].Setup(_eventButtonSetting, _eventInfo.Positive, _FinishAction ?? FinishButtonEvent, isFinish: true);
        _adBtn.Object.SetActive(false);
        Object.Get<Canvas>()?.ComeUp();   // the tap that chose must not press the way out, too
    }

    public void FinishButtonEvent(int _) =>
        NetworkManager.Instance.Request("outgame/clear-stage-out-game", new ClearStageOutgame(), _eventButtons[0].Release);

    /// <summary>The story of this stage, opened again when it isn't.</summary>
    internal static async Task<EventPopup?> FindOrOpen()
    {
        if (UIManager.Instance.Find<EventPopup>() is { } open) return open;
        if (TheRun.ChapterInfo?.GetCurrentStage() is not { EventId.Length: > 0 } stage) return null;
        if (await UIManager.Instance.PushAsync<EventPopup>() is not { } story) return null;

        story.Run(story.Setup(stage));
        return story;
    }
}

public static partial class util
{
    /// <summary>The story of a stage, with its choices read.</summary>
    public static EventInfo GetStageEvent(string eventId)
    {
        if (Table.Get<TableEventSetting>().GetData(eventId) is not { } row) return new();
        return new()
        {
            Id = row.Id,
            Positive = row.Positive,
            EventType = row.EventType,
            EventTitle = row.EventTitle,
            EventDesc = row.EventDesc,
            Image = row.Image,
            DialogSettingButton =
            [
                DslUtil.ParseButtonEventSetting(row.DialogSettingButton1),
                DslUtil.ParseButtonEventSetting(row.DialogSettingButton2),
                DslUtil.ParseButtonEventSetting(row.DialogSettingButton3),
            ],
        };
    }

    public static EventButtonAction[] GetEventButtonActions(string text) => DslUtil.ParseEventActions(text);
}

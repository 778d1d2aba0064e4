using System.Collections;
using System.Globalization;

namespace Vantor.Client;

/// <summary>The way to a character's next level: a mission, which money can skip, or a price alone.
/// Mission, price and result are always those of the character that the page shows.</summary>
public sealed class CharacterMain_MissionInfo : Component
{
    private SceneObject _missionObj = null!, _missionMaxObj = null!, _dontHaveObj = null!, _goMissionBtn = null!, _goNoMissionBtn = null!;
    private ItemSlot _rewardItemSlot = null!, _noMissionItem = null!;
    private Label _missionText = null!, _missionProgressText = null!, _textNoMissionItemName = null!, _textNoMissionNow = null!, _textNoMissionMax = null!;
    private ScrollBar _missionProgressBar = null!;
    private ButtonController _clearBtn = null!, _skipBtn = null!, _noMissionClearBtn = null!;
    private ClipPlayer _animation = null!;

    [NotCloned] private UserCharacter? _character;
    [NotCloned] private UserMission? _mission;
    private ItemForm? Price => CharacterGrowth.GetPrice(_character?.GetLevelSetting()?.ClearPrice ?? "");

    // ---- what is shown ----

    public void Setup(CharacterData row)
    {
        _character = Player.GetCharacter(row.Id);
        _mission = _character == null ? null : util.GetCurrentCharacterMission(Data.GeteMissions(MissionCategoryType.Character), row.Group, _character.Level);
        bool grows = _character?.Level < row.GetMaxLevel();
        _dontHaveObj.SetActive(_character == null);
        _missionMaxObj.SetActive(_character != null && !grows);
        _missionObj.SetActive(grows && _mission != null);
        _goMissionBtn.SetActive(grows && _mission != null);
        _goNoMissionBtn.SetActive(grows && _mission == null);
        if (!grows) return;
        if (_mission != null) ShowMission(_mission); else ShowPrice();
    }

    private void ShowMission(UserMission mission)
    {
        if (mission.GetCurrentStep() is not { } step) return;
        if (DslUtil.FirstItem(step.Reward) is { } reward) _rewardItemSlot.SetItem(reward);
        _missionText.Text = util.GetMissionDesc(step);
        bool isDone = mission.State != MissionStateType.InProgress;
        // Some goals are reached or not; a count would say nothing.
        _missionProgressText.Text = step.C_value ? isDone ? "1/1" : "0/1" : util.Progress(Math.Min(mission.Progress, step.GoalCount), step.GoalCount);
        _missionProgressBar.Shown = step.C_value ? isDone ? 1 : 0 : Math.Clamp((float)mission.Progress / Math.Max(1, step.GoalCount), 0, 1);
        SetupMissionBtn(Price, mission);
    }

    private void SetupMissionBtn(ItemForm? price, UserMission mission)
    {
        bool canSkip = price != null && mission.State == MissionStateType.InProgress;
        _skipBtn.Object.SetActive(canSkip);
        _clearBtn.Object.SetActive(!canSkip);
        (_skipBtn._btnAction, _clearBtn._btnAction) = (OnClickSkipMission, OnClickMissionComplete);
        if (canSkip) _skipBtn.Offer(price!);
        else _clearBtn.Setup(false, mission.State == MissionStateType.Completeable ? ButtonState.Normal : ButtonState.InActive, null);
    }

    private void ShowPrice()
    {
        if (Price is not { } price) { _goNoMissionBtn.SetActive(false); return; }
        bool isEnough = Player.CanPay(price);
        var held = util.ToCurrency(Player.GetHeld(price));
        _noMissionItem.SetItem(price);
        _textNoMissionItemName.Text = price.GetName();
        _textNoMissionNow.Text = isEnough ? held : $"<color=#ff5959>{held}</color>";
        _textNoMissionMax.Text = "/" + util.ToCurrency(price.itemValue);
        _noMissionClearBtn.Offer(price);
        _noMissionClearBtn._btnAction = OnClickCharacterLevelup;
    }

    // ---- what can be done ----

    public bool IsDone => _mission is { State: MissionStateType.Completeable };

    public void OnClickMissionComplete()
    {
        if (_character == null || _mission == null) return;
        if (!IsDone) UIManager.Instance.SetToastMessage("토스트_레벨업미션달성필요");
        else Run(Grow(Complete(_character, _mission, isForced: false), isPaid: false));
    }

    public void OnClickSkipMission()
    {
        if (_character is not { } character || _mission is not { } mission || Price is not { } price) return;
        if (mission.State == MissionStateType.Completeable) UIManager.Instance.SetToastMessage("토스트_캐릭터레벨업_돌파불가");
        else if (!Player.CanPay(price)) UIManager.Instance.SetToastMessage("토스트_캐시부족");
        else Ask("아웃게임_캐릭터레벨업_돌파_확인", price, () => Run(Grow(Complete(character, mission, isForced: true), isPaid: true)));
    }

    public void OnClickCharacterLevelup()
    {
        if (_character is { } character && Price is { } price && util.EnoughItems([price], util.MessageType.Box))
            Ask("아웃게임_캐릭터레벨업_아이템_확인", price, () => Run(Grow(Buy(character), isPaid: true)));
    }

    public void OnClickLevelupMaterial() { if (Price is { } price) ItemInfoPopup.TellAbout(price); }

    private static void Ask(string question, ItemForm price, Action ok) =>
        UIManager.Instance.PushPopup<MessageBoxConfirm>()?.SetupParamMsg(MessageBoxType.OkCancel, question, ok, null, null, price.GetName(), util.ToCurrency(price.itemValue));

    private static async Task<(UserCharacter, ItemResult)?> Complete(UserCharacter character, UserMission mission, bool isForced) =>
        await NetworkManager.Instance.RequestPromise<LocalResponse.CharacterMissionComplete>("mission/character/complete",
            new CharacterMissionComplete { MissionId = mission.Case, CharacterId = character.Id, ForcedComplete = isForced }) is { ResultCode: ProtocolEnum.ResultCode.Success } answer
            ? (answer.Character, answer.Rewards)
            : null;

    private static async Task<(UserCharacter, ItemResult)?> Buy(UserCharacter character)
    {
        if (await NetworkManager.Instance.RequestPromise<LocalResponse.CharacterLevelUp>("character/character-levelup", new CharacterLevelUp { CharacterId = character.Id })
            is not { ResultCode: ProtocolEnum.ResultCode.Success } answer) return null;
        AppTracker.SendEvent_LevelUp(new(Player.CharacterList.Count, Player.CharacterList.Sum(owned => owned.Id == character.Id ? answer.Character.Level : owned.Level)));
        return (answer.Character, answer.Rewards);
    }

    /// <summary>Waits for the server, then celebrates: the bar fills when its rest was paid, the panel shines, the reward and the new level are shown.
    /// Nothing can be tapped meanwhile.</summary>
    private IEnumerator Grow(Task<(UserCharacter Character, ItemResult Rewards)?> request, bool isPaid)
    {
        using var held = ScreenLocks.Instance.Hold(ScreenLock.Interface, this);
        while (!request.IsCompleted) yield return null;
        // The request client has told the player why.
        if (request.Exception?.GetBaseException() is { } error) { Log.Error("level up: " + error.Message); yield break; }
        if (request.Result is not var (character, rewards)) yield break;
        util.UpdateReward(rewards);
        Player.CharacterList.Merge(character, owned => owned.Id);

        if (isPaid && _missionObj.IsActive) yield return SkipRoutine();
        yield return util.WaitAnimation(_animation, "level_up", null);
        if (UIManager.Instance.FindHud<Hud_Lobby>() is { } hud) { hud.UpdateAlert(); hud.UpdateCurrency(); }
        UIManager.Instance.Find<CharacterMain>()?.RefreshPage();
        UIManager.Instance.SetCommonReward(rewards, () => UIManager.Instance.PushPopup<CharacterLevelUpResult>()?.Setup(character));
    }

    /// <summary>What was paid for fills up before the player's eyes, the whole bar in a second.</summary>
    private IEnumerator SkipRoutine()
    {
        var goal = _missionProgressText.Text.Split('/')[^1];
        _ = int.TryParse(goal, NumberStyles.AllowThousands, StringHelper.Numbers(StringHelper.Language), out int count);
        for (float share = _missionProgressBar.Shown; share < 1; share += World.Clock.Delta)
        {
            _missionProgressBar.Shown = share;
            if (count > 1) _missionProgressText.Text = util.Progress((int)(share * count), count);
            yield return null;
        }
        _missionProgressBar.Shown = 1;
        _missionProgressText.Text = $"{goal}/{goal}";
    }
}

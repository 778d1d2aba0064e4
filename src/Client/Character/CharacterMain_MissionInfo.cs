/*
 * Shows what a character needs for its next level and carries the level-up through with the
 * server. Setup finds the owned character and its mission and chooses between four displays: not
 * owned, highest level, mission, or price alone. The buttons lead to Complete or BuyLevel, which
 * both yield the grown character with its rewards, or null after a refusal. Grow waits for either,
 * merges the answer into Player, plays the animation and calls RefreshPage on the page, which
 * comes back to Setup. Until then _character and _mission still describe the old level.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>
/// The way to a character's next level: a mission, which money can skip, or a price alone.
/// Mission, price and result are always those of the character that the page shows.
/// </summary>
public sealed class CharacterMain_MissionInfo : Component
{
    private SceneObject _missionObj = null!, _missionMaxObj = null!, _dontHaveObj = null!;
    private SceneObject _goMissionBtn = null!, _goNoMissionBtn = null!;
    private ClipPlayer _animation = null!;

    private ItemSlot _rewardItemSlot = null!;
    private Label _missionText = null!, _missionProgressText = null!;
    private ScrollBar _missionProgressBar = null!;
    private ButtonController _clearBtn = null!, _skipBtn = null!;

    private ItemSlot _noMissionItem = null!;
    private Label _textNoMissionItemName = null!, _textNoMissionNow = null!, _textNoMissionMax = null!;
    private ButtonController _noMissionClearBtn = null!;

    /// <summary>
    /// Null when the player lacks the character. Setup replaces this and the mission, so an action
    /// that waits for the player keeps its own copies.
    /// </summary>
    [NotCloned] private UserCharacter? _character;
    /// <summary>
    /// Null without a character, and also when no mission is found for its group and level; a
    /// character that can still grow is then offered the price alone.
    /// </summary>
    [NotCloned] private UserMission? _mission;

    /// <summary>
    /// Worked out at each read from the setting of the character's present level. Null means that
    /// there is no price: no skip button, and no purchase of a level.
    /// </summary>
    private ItemForm? Price => CharacterGrowth.GetPrice(_character?.GetLevelSetting()?.ClearPrice ?? "");

    // ---- what is shown ----

    public void Setup(CharacterData row)
    {
        _character = Player.GetCharacter(row.Id);
        // The search goes by the character's present level, so after a level-up Setup must run
        // again to find the next mission.
        _mission = _character == null ? null : util.GetCurrentCharacterMission(
            Data.GeteMissions(MissionCategoryType.Character), row.Group, _character.Level);

        // Comparing a null level gives false, so a true result also proves that _character is set.
        // At level 10 of 10 it is false, and the highest-level display is chosen.
        bool grows = _character?.Level < row.GetMaxLevel();
        _dontHaveObj.SetActive(_character == null);
        _missionMaxObj.SetActive(_character != null && !grows);
        _missionObj.SetActive(grows && _mission != null);
        _goMissionBtn.SetActive(grows && _mission != null);
        _goNoMissionBtn.SetActive(grows && _mission == null);
        if (!grows) return;

        if (_mission != null) ShowMission(_mission);
        else ShowPrice();
    }

    private void ShowMission(UserMission mission)
    {
        if (mission.GetCurrentStep() is not { } step) return;
        if (DslUtil.FirstItem(step.Reward) is { } reward) _rewardItemSlot.SetItem(reward);
        _missionText.Text = util.GetMissionDesc(step);

        // Every state but InProgress counts as reached here, whereas IsDone accepts Completeable
        // alone.
        bool isReached = mission.State != MissionStateType.InProgress;
        if (step.C_value)
        {
            // Such a goal is reached or not; a count would say nothing.
            _missionProgressText.Text = isReached ? "1/1" : "0/1";
            _missionProgressBar.Shown = isReached ? 1 : 0;
        }
        else
        {
            // The count is capped at the goal: progress 12 with a goal of 10 is shown as 10 of 10.
            _missionProgressText.Text = util.Progress(Math.Min(mission.Progress, step.GoalCount), step.GoalCount);
            // The cast comes before the division, which would otherwise drop the fraction: 3 of 4
            // gives 0.75. Math.Max keeps a goal of zero from dividing by zero.
            _missionProgressBar.Shown = Math.Clamp((float)mission.Progress / Math.Max(1, step.GoalCount), 0, 1);
        }
        SetupMissionBtn(Price, mission);
    }

    private void SetupMissionBtn(ItemForm? price, UserMission mission)
    {
        // The two buttons share one condition, so exactly one is shown. A mission in progress
        // without a price gets the clear button, in its inactive state.
        bool canSkip = price != null && mission.State == MissionStateType.InProgress;
        _skipBtn.Object.SetActive(canSkip);
        _clearBtn.Object.SetActive(!canSkip);
        _skipBtn._btnAction = OnClickSkipMission;
        _clearBtn._btnAction = OnClickMissionComplete;
        if (canSkip) _skipBtn.Offer(price!);
        else _clearBtn.Setup(containCurrencyIcon: false, IsDone ? ButtonState.Normal : ButtonState.InActive, itemData: null);
    }

    private void ShowPrice()
    {
        // Setup has just shown this button for a character without a mission; with no price either
        // there is nothing to offer, so it is hidden again.
        if (Price is not { } price)
        {
            _goNoMissionBtn.SetActive(false);
            return;
        }
        // This only decides the colour of the held amount; whether the player can pay is tested
        // again at the tap.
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
        // The state is tested at the tap as well, so an unreached goal gives a toast and sends no
        // request.
        if (!IsDone) UIManager.Instance.SetToastMessage("토스트_레벨업미션달성필요");
        else Run(Grow(Complete(_character, _mission, isForced: false), isPaid: false));
    }

    public void OnClickSkipMission()
    {
        // The question is answered later, and Setup may have replaced the fields by then. These
        // locals keep Skip on the character and mission that the player was asked about.
        if (_character is not { } character || _mission is not { } mission || Price is not { } price) return;

        // A finished mission can be completed without paying, so the paid way is refused.
        if (IsDone) UIManager.Instance.SetToastMessage("토스트_캐릭터레벨업_돌파불가");
        else if (!Player.CanPay(price)) UIManager.Instance.SetToastMessage("토스트_캐시부족");
        else Ask("아웃게임_캐릭터레벨업_돌파_확인", price, Skip);

        void Skip() => Run(Grow(Complete(character, mission, isForced: true), isPaid: true));
    }

    public void OnClickCharacterLevelup()
    {
        if (_character is not { } character || Price is not { } price) return;
        if (!util.EnoughItems([price], util.MessageType.Box)) return;
        // BuyLevel is called inside the lambda, so no request leaves before the player agrees.
        // Grow then receives the task already under way.
        Ask("아웃게임_캐릭터레벨업_아이템_확인", price, () => Run(Grow(BuyLevel(character), isPaid: true)));
    }

    public void OnClickLevelupMaterial()
    {
        if (Price is { } price) ItemInfoPopup.TellAbout(price);
    }

    private static void Ask(string question, ItemForm price, Action ok) =>
        MessageBoxConfirm.Ask(question, ok, price.GetName(), util.ToCurrency(price.itemValue));

    /// <summary>
    /// Null stands for a missing answer or any result other than success. An exception stays in the
    /// task, where Grow looks for it. The isForced flag tells the server whether the goal is being
    /// skipped.
    /// </summary>
    private static async Task<(UserCharacter, ItemResult)?> Complete(UserCharacter character, UserMission mission, bool isForced)
    {
        var request = new CharacterMissionComplete
        {
            MissionId = mission.Case,
            CharacterId = character.Id,
            ForcedComplete = isForced,
        };
        var answer = await NetworkManager.Instance
            .RequestPromise<LocalResponse.CharacterMissionComplete>("mission/character/complete", request);
        if (answer is not { ResultCode: ProtocolEnum.ResultCode.Success }) return null;
        return (answer.Character, answer.Rewards);
    }

    private static async Task<(UserCharacter, ItemResult)?> BuyLevel(UserCharacter character)
    {
        var request = new CharacterLevelUp { CharacterId = character.Id };
        var answer = await NetworkManager.Instance
            .RequestPromise<LocalResponse.CharacterLevelUp>("character/character-levelup", request);
        if (answer is not { ResultCode: ProtocolEnum.ResultCode.Success }) return null;

        // The player's record still has the old level.
        int levels = Player.CharacterList.Sum(owned => owned.Id == character.Id ? answer.Character.Level : owned.Level);
        // If the owned levels were 3 and 5 and the 5 has just become 6, this sends a count of 2
        // and a sum of 9.
        AppTracker.SendEvent_LevelUp(new(Player.CharacterList.Count, levels));
        return (answer.Character, answer.Rewards);
    }

    /// <summary>
    /// Waits for the server, then celebrates: the bar fills when its rest was paid, the panel shines,
    /// the reward and the new level are shown. Nothing can be tapped meanwhile.
    /// </summary>
    private IEnumerator Grow(Task<(UserCharacter Character, ItemResult Rewards)?> request, bool isPaid)
    {
        // The using in an iterator holds the lock across all its yields and releases it at the
        // end, the early yield breaks included.
        using var held = ScreenLocks.Instance.Hold(ScreenLock.Interface, this);
        while (!request.IsCompleted) yield return null;
        // This has to come before request.Result, which would throw for a failed task.
        // GetBaseException takes the real error out of the AggregateException.
        if (request.Exception?.GetBaseException() is { } error)
        {
            // The request client has told the player why.
            Log.Error("level up: " + error.Message);
            yield break;
        }
        // The request was refused or had no answer; Player and the panel stay as they were.
        if (request.Result is not { } grown) yield break;

        var (character, rewards) = grown;
        util.UpdateReward(rewards);
        // Merged by id before the refresh below, because Setup reads the character back from
        // Player.
        Player.CharacterList.Merge(character, owned => owned.Id);

        // A level bought at a price alone is paid for too, but shows no mission bar, hence the
        // second test. _mission is still the one that was skipped.
        if (isPaid && _missionObj.IsActive) yield return SkipRoutine();
        yield return util.WaitAnimation(_animation, "level_up");
        if (UIManager.Instance.FindHud<Hud_Lobby>() is { } hud)
        {
            hud.UpdateAlert();
            hud.UpdateCurrency();
        }
        // The refresh waits until the animation has ended; earlier it would replace the mission
        // while its bar is still filling.
        UIManager.Instance.Find<CharacterMain>()?.RefreshPage();
        UIManager.Instance.SetCommonReward(rewards, () => UIManager.Instance.PushPopup<CharacterLevelUpResult>()?.Setup(character));
    }

    /// <summary>What was paid for fills up before the player's eyes, the whole bar in a second.</summary>
    private IEnumerator SkipRoutine()
    {
        if (_mission?.GetCurrentStep() is not { } step) yield break;

        // A goal that is reached or not counts as 1, whatever its GoalCount says.
        long goal = step.C_value ? 1 : step.GoalCount;
        // Starts where the bar stands: from 0.25 only the remaining three quarters are run
        // through.
        for (float share = _missionProgressBar.Shown; share < 1; share += World.Clock.Delta)
        {
            _missionProgressBar.Shown = share;
            // At a share of 0.5 a goal of 40 reads 20. With a goal of 1 the cast would give 0
            // until the end, so that text is left alone.
            if (goal > 1) _missionProgressText.Text = util.Progress((long)(share * goal), goal);
            yield return null;
        }
        // The loop stops once the share reaches 1 and does not draw that value, so the full bar
        // and count are set here.
        _missionProgressBar.Shown = 1;
        _missionProgressText.Text = util.Progress(goal, goal);
    }
}

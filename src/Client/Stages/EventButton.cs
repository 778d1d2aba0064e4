namespace Vantor.Client;

/// <summary>One choice of a story: what it is called, what it costs and brings in numbers,
/// and whether the player can take it now.</summary>
public sealed class EventButton : Component
{
    private Label _titleText = null!;
    /// <summary>By <see cref="EventPositiveType"/>.</summary>
    private Button[] _faces = [];

    [NotCloned] private EventButtonSettingParseData? _parseData;
    [NotCloned] private Action<int>? _onClickButton;
    [NotCloned] private Button _target = null!;
    private bool _isFinish, isClickButton;

    /// <param name="isFinish">the story is told, and this is the way out of it</param>
    public void Setup(EventButtonSettingParseData? data, EventPositiveType look, Action<int> onClickButton, bool isFinish)
    {
        _parseData = data;
        _onClickButton = onClickButton;
        _isFinish = isFinish;
        isClickButton = false;
        foreach (var (i, face) in _faces.Index()) face.Object.SetActive(i == (int)look);
        _target = _faces[(int)look];

        if (isFinish)
        {
            // A run that was taken up again may have forgotten what was chosen; the way out is there all the same.
            var key = data?.ChangeBtnStringKey ?? "";
            if (key.Length == 0) key = "이벤트_떠나기";
            _titleText.Text = StringHelper.GetString(data?.ChangeBtnTitleStringKey ?? "");
            SetLabel(StringHelper.GetString(key));
        }
        else
        {
            _titleText.Text = Title();
            RefreshUI();
        }
        _titleText.Object.SetActive(_titleText.Text.Length > 0);

        bool canBeTaken = ConditionCheck() && ExecuableEvent(out _);
        _target.SetButtonGrayScale(!isFinish && !canBeTaken);
    }

    /// <summary>It was refused after all, and can be pressed again.</summary>
    public void Release() => isClickButton = false;

    private void SetLabel(string text) => _target.Object.GetInChildren<Label>()!.Text = text;

    private string Title()
    {
        if (_parseData?.TitleStringkey is not { Length: > 0 } key) return "";

        var needsHp = _parseData.EventConditions.FirstOrDefault(condition => condition.Type == EventConditionType.CurrentHp);
        if (needsHp?.Options is not [var bound, ..]) return StringHelper.GetString(key);

        int percent = RunChoices.GetNumber(bound);
        return StringHelper.GetStringFormat(key, percent, percent * TheRun.MaxHP / 100);
    }

    /// <summary>Writes the label with the HP and badges that the choice is about.</summary>
    public void RefreshUI()
    {
        if (_parseData == null) return;
        var numbers = new List<object?>();
        foreach (var action in _parseData.Actions)
        {
            if (action.Options is not [var amount, ..]) continue;

            bool isBadges = action.Type is StageEventType.GainBadge or StageEventType.DecreaseBadge;
            bool isHp = action.Type is StageEventType.RecoveryHp or StageEventType.DecreaseHp;
            if (isBadges) numbers.Add(RunChoices.GetAmount(amount, TheRun.IngameBadge));
            if (isHp) numbers.Add(RunChoices.GetAmount(amount, TheRun.MaxHP));
        }

        var key = _parseData.Stringkey ?? "";
        SetLabel(numbers.Count > 0 ? StringHelper.GetStringFormat(key, [.. numbers]) : StringHelper.GetString(key));
    }

    // ---- whether it can be taken ----

    public bool ConditionCheck() =>
        _parseData != null && _parseData.EventConditions.All(condition => TheRun.Meets(Player, condition));

    /// <summary>Whether everything the choice does can be done, or the key of what is in its way.</summary>
    public bool ExecuableEvent(out string stringKey)
    {
        stringKey = "";
        foreach (var action in _parseData?.Actions ?? [])
        {
            if (Obstacle(action) is not { } obstacle) continue;
            stringKey = obstacle;
            return false;
        }
        return true;
    }

    private static string? Obstacle(EventButtonAction action) => action.Type switch
    {
        StageEventType.ReinforceCard or StageEventType.ReinforceCard_Random
            when !TheRun.UserDeckList.Exists(CanReinforce) => "이벤트_카드강화불가",
        StageEventType.ChangeCard_Random
            when TheRun.GetChangeableCards().Count == 0 => "이벤트_카드변경불가",
        StageEventType.RemoveCard or StageEventType.RemoveCard_Random
            when TheRun.GetRemovableCards().Count == 0 => "이벤트_카드제거불가",
        StageEventType.RemoveCard_SelectType or StageEventType.RemoveCard_SelectType_Random
            when !HasOfKind(action) => "이벤트_카드제거불가",
        StageEventType.DecreaseBadge
            when !CanPay(action) => "뱃지부족",
        StageEventType.ChangeCook_Random
            when TheRun.GetRemovableSnacks().Count == 0 => "이벤트_스낵변경불가",
        StageEventType.RemoveCook_Select or StageEventType.RemoveCook_Random
            when TheRun.GetRemovableSnacks().Count == 0 => "이벤트_스낵제거불가",
        StageEventType.UpgradeCook_Select
            when TheRun.GetUpgradableSnacks().Count == 0 => "이벤트_스낵강화불가",
        _ => null,
    };

    /// <summary>It can be taken, and has no bad side.</summary>
    public bool IsFree =>
        ConditionCheck()
        && ExecuableEvent(out _)
        && !_parseData!.Actions.Any(action => IsBad(action.Type));

    private static bool IsBad(StageEventType type) => type
        is StageEventType.DecreaseHp or StageEventType.DecreaseBadge
        or StageEventType.GainAbnormalCardRandom or StageEventType.GainCurseCardRandom
        or StageEventType.BattleNormal or StageEventType.BattleElite or StageEventType.BattleBoss
        or StageEventType.RemoveCard_Random or StageEventType.RemoveCard_SelectType_Random
        or StageEventType.RemoveCook_Select or StageEventType.RemoveCook_Random;

    internal static bool CanReinforce(Skill_UserInfo card) => util.GetSkill(card.SkillId) is { EnchantID.Length: > 0 };

    private static bool CanPay(EventButtonAction action)
    {
        int price = RunChoices.GetNumber(action.Options.FirstOrDefault() ?? "");
        return util.CheckIngameBadge(price, showMessage: false);
    }

    /// <summary>The deck has as many cards of the kind as the choice takes away.</summary>
    private static bool HasOfKind(EventButtonAction action)
    {
        var name = action.Options.ElementAtOrDefault(1) ?? "";
        if (TypesUtil.FromDescription<SkillType>(name) is not { } kind) return false;
        return TheRun.GetRemovableCards(kind).Count >= Math.Max(1, DslUtil.Number(action.Options[0]));
    }

    // ---- the tap ----

    public void OnClickBtn(int index)
    {
        if (isClickButton) return;

        // The way out asks for nothing: a player who has paid with HP must still find it.
        if (!_isFinish && !ConditionCheck()) UIManager.Instance.SetToastMessage("토스트_이벤트_조건_불충족");
        else if (!_isFinish && !ExecuableEvent(out var obstacle)) UIManager.Instance.SetToastMessage("토스트_" + obstacle);
        else
        {
            isClickButton = true;
            _onClickButton?.Invoke(index);
        }
    }
}

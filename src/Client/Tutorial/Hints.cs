using System.Collections;

namespace Vantor.Client;

// Two quiet helpers beside the lessons.

/// <summary>A finger that taps the air over a button when a new player hesitates.
/// It hides while anything lies over the button's screen.</summary>
public sealed class TutorialFingerFocus : Component
{
    private const double Hesitation = 3;

    /// <summary>The shapes that the finger has.</summary>
    private SceneObject[] _fingerObject = [];
    [NotCloned] private FingerFocusData _data = new();
    [NotCloned] private UIViewController? _targetRoot;
    /// <summary>Hidden until the screen is uppermost again.</summary>
    private bool offState;

    private bool IsFree =>
        !UIManager.Instance.CheckTutorialOpen()
        && _targetRoot.Alive() is { WillBeHide: false } root
        && UIManager.Instance.GetTop() == root;

    public void Setup(FingerFocusData data, UIViewController targetRoot)
    {
        _data = data;
        _targetRoot = targetRoot;
        Hide();
    }

    private void Hide()
    {
        Stop(nameof(CoSetup));
        foreach (var finger in _fingerObject) finger.SetActive(false);
        offState = true;
    }

    protected override void OnFrame()
    {
        bool isFree = IsFree;
        if (!isFree && !offState) Hide();
        if (!isFree || !offState) return;

        offState = false;
        Run(CoSetup());
    }

    private IEnumerator CoSetup()
    {
        yield return Wait.Seconds(Hesitation);
        if (_fingerObject.ElementAtOrDefault(_data.FingerType - 1) is not { } finger) yield break;

        finger.Box.Position = new(_data.OffsetX, _data.OffsetY);
        finger.Box.Scale = new(_data.Scale / 100f);
        finger.SetActive(true);
    }
}

/// <summary>A word of advice for the player's level: another one each time it is shown.</summary>
public sealed class MiniGuide : Component
{
    /// <summary>Under this name the tips are kept that were told in this round.</summary>
    private const string Told = "TOLD_TIPS";

    public GapGuideType _guideType;
    private Label _guideText = null!;

    protected override void OnEnabled()
    {
        // Runs and races share one map.
        var type = RunOrNone?.GameType == Define.GameType.Multi ? GapGuideType.Multi : _guideType;
        if (PlayerOrNone != null && !Tell(_guideText, type)) Object.SetActive(false);
    }

    /// <summary>Writes the next tip. The round of tips goes on where the last evening left it.</summary>
    /// <returns>whether there is one</returns>
    internal static bool Tell(Label label, GapGuideType type)
    {
        var settings = label.World.Device.Preferences;
        List<string> told = [.. settings.Text(Told).Split(',', StringSplitOptions.RemoveEmptyEntries)];
        if (Table.Get<TableGapGuide>().GetRandomData(Player.GetUserLevel(), type, told) is not { } tip) return false;

        settings.Set(Told, string.Join(',', told));
        label.Text = StringHelper.GetString(tip.Message);
        return true;
    }
}

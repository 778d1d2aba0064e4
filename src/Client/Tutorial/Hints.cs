using System.Collections;

namespace Vantor.Client;

// Two quiet helpers beside the lessons.

/// <summary>A finger that taps the air over a button when a new player hesitates. It hides while anything lies over the button's screen.</summary>
public sealed class TutorialFingerFocus : Component
{
    private const double Hesitation = 3;

    /// <summary>The shapes that the finger has.</summary>
    private SceneObject[] _fingerObject = [];
    [NotCloned] private FingerFocusData _data = new();
    [NotCloned] private UIViewController? _targetRoot;
    /// <summary>Hidden until the screen is uppermost again.</summary>
    private bool offState;

    private bool IsFree => !UIManager.Instance.CheckTutorialOpen() && _targetRoot.Alive() is { WillBeHide: false } root && UIManager.Instance.GetTop() == root;

    public void Setup(FingerFocusData data, UIViewController targetRoot)
    {
        (_data, _targetRoot) = (data, targetRoot);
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
        if (IsFree != offState) return;
        if (offState) { offState = false; Run(CoSetup()); }
        else Hide();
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
    public GapGuideType _guideType;
    private Label _guideText = null!;

    protected override void OnEnabled()
    {
        if (PlayerOrNone is not { } player) return;
        if (Table.Get<TableGapGuide>().GetRandomData(player.GetUserLevel(), _guideType) is { } advice) _guideText.Text = StringHelper.GetString(advice.Message);
        else Object.SetActive(false);
    }
}

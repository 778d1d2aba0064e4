using System.Collections;

namespace Vantor.Client;

/// <summary>The curtain between scenes, with a tip that changes every two seconds. The screen that opens next lifts it.</summary>
[UIResourceKey("Common_Loading")]
public sealed class CommonLoadingPopup : UIBasePopup
{
    private ClipPlayer _animation = null!;
    private Label _guideText = null!;

    /// <summary>It hangs still. Where one change of scene follows another, it need not fall again.</summary>
    private bool _isDown;

    public override void OnPush() => _isDown = false;
    public override bool OnPreBack() => false;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Repeat(delay: 0, every: 2, Setup);
        Run(WayOut.After(patience: 4, () =>
        {
            Log.Error("no screen lifted the curtain: the game begins at the title again");
            _ = UISceneLoader.Restart();
        }));
    }

    /// <summary>Shows another tip for the player's level; without one the curtain stays, and only the tip is hidden.</summary>
    public void Setup()
    {
        if (PlayerOrNone != null) _guideText.Object.SetActive(MiniGuide.Tell(_guideText, GapGuideType.All));
    }

    public IEnumerator PlayFadeIn()
    {
        if (_isDown) yield break;
        Log.Info("#11 loading fade in");
        yield return util.WaitAnimation(_animation, "Common_Loading_in", null);
        _isDown = !_animation.IsPlaying();
    }

    public IEnumerator PlayFadeOut()
    {
        _isDown = false;
        // What stands behind it was made just now, and gets a frame of its own to be painted.
        yield return null;
        Log.Info("#11 loading fade out");
        yield return util.WaitAnimation(_animation, "Common_Loading_out", Close);
    }
}

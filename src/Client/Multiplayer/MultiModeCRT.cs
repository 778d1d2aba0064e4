/*
 * Shows one racer's screen, dark at first and lit after a delay. Setup fills in name, ring and
 * face while the screen is still dark, then starts Co_Setup, which lights it.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>A racer's little screen in the waiting room: dark until the racer has come.</summary>
public sealed class MultiModeCRT : Component
{
    private SceneObject _goOn = null!, _goOff = null!, _goMyObj = null!;
    private Image _goCharacterThumbnail = null!, _ring = null!;
    private Label _textNickName = null!;

    public void Init()
    {
        _goOn.SetActive(false);
        _goOff.SetActive(true);
        _goMyObj.SetActive(false);
    }

    /// <param name="waitTime">seconds until the racer comes</param>
    public void Setup(MultiplayGameInfo race, MultiplayUser racer, float waitTime)
    {
        Init();
        _textNickName.Text = Markup.Escape(racer.Nickname);
        _ring.Color = RacerLook.Colour(race, racer);
        _goCharacterThumbnail.ShowFace(racer, Define.HistoryStateType.None);
        Run(Co_Setup(waitTime, racer.UserId == race.UserId));
    }

    private IEnumerator Co_Setup(float delay, bool isPlayer)
    {
        // A delay of zero or less skips the wait, so the screen is lit in the coroutine's first
        // step.
        if (delay > 0) yield return Wait.Seconds(delay);
        _goOn.SetActive(true);
        _goOff.SetActive(false);
        _goMyObj.SetActive(isPlayer);
        // The player's own screen lights up without a sound.
        if (!isPlayer) SoundManager.Instance.PlayFx("FX_Badge_Get.wav");
    }
}

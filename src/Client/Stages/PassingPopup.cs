using System.Collections;

namespace Vantor.Client;

/// <summary>News that ask for nothing: they are seen for a moment and go by themselves. A tap sends them on at once.</summary>
public abstract class PassingPopup : UIBasePopup
{
    /// <summary>For news that ask something after all, and stay until they are answered.</summary>
    protected const double UntilAnswered = double.PositiveInfinity;

    [NotCloned] private Action? _then;
    [NotCloned] private Routine? _showing;
    private bool _isSeen, _isLeaving;

    /// <param name="come">how it appears; before that nobody can have read it, and taps do not count</param>
    /// <param name="seconds">how long it is seen</param>
    /// <param name="then">called once, when it has gone</param>
    protected void Pass(IEnumerator? come, double seconds, Action? then)
    {
        _then = then;
        _isSeen = _isLeaving = false;
        _showing?.Stop();
        _showing = Run(Showing());

        IEnumerator Showing()
        {
            yield return come;
            _isSeen = true;
            if (seconds == UntilAnswered) yield break;

            yield return Wait.Seconds(seconds);
            _showing = null;
            OnClickOk();
        }
    }

    public void OnClickOk()
    {
        if (!_isSeen || _isLeaving) return;
        _isLeaving = true;
        _showing?.Stop();
        Run(Leaving());

        IEnumerator Leaving()
        {
            yield return Go();
            var then = _then;
            _then = null;
            Close();
            Tell(then);
        }
    }

    /// <summary>How it leaves the screen.</summary>
    protected virtual IEnumerator Go() { yield break; }

    public override bool OnPreBack()
    {
        OnClickOk();
        return false;
    }
}

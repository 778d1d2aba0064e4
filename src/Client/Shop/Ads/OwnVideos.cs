using System.Collections;
using System.Globalization;

namespace Vantor.Client;

/// <summary>Short films of the game's own people, for machines on which nobody else shows any: one is always ready.</summary>
public sealed class OwnVideos : IVideoAds
{
    public event Action? Loaded, Rewarded, Closed;
    public event Action<string>? FailedToLoad { add { } remove { } }

    private int _shown;

    public bool IsLoaded => true;
    public void Load(string unitId) => Loaded?.Invoke();

    public void Show() => UIManager.Instance.PushOverlay<OwnVideoPopup>()?.Setup(_shown++, isWatched =>
    {
        if (isWatched) Rewarded?.Invoke();
        Closed?.Invoke();
    });
}

/// <summary>A film of a few seconds. Who leaves before its end gets nothing for it.</summary>
[UIResourceKey("Prefab/Common/Own_Video")]
public sealed class OwnVideoPopup : UIBasePopup
{
    private const float FilmSeconds = 5, ThanksSeconds = .9f;

    private SceneObject[] _films = [];
    private SceneObject _running = null!, _over = null!;
    private Label _left = null!;
    private ScrollBar _progress = null!;
    [NotCloned] private Action<bool>? _ended;
    private bool _isWatched;

    /// <param name="ended">told once whether it was seen to its end</param>
    public void Setup(int film, Action<bool> ended)
    {
        _ended = ended;
        _isWatched = false;
        foreach (var (i, o) in _films.Index()) o.SetActive(i == film % _films.Length);
        Run(Play());
    }

    private IEnumerator Play()
    {
        _running.SetActive(true);
        _over.SetActive(false);
        for (float spent = 0; spent < FilmSeconds; spent += World.Clock.Delta)
        {
            _left.Text = Math.Ceiling(FilmSeconds - spent).ToString(CultureInfo.InvariantCulture);
            _progress.Shown = spent / FilmSeconds;
            yield return null;
        }

        _isWatched = true;
        _running.SetActive(false);
        _over.SetActive(true);
        yield return Wait.Seconds(ThanksSeconds);
        Close();
    }

    public override void OnPop()
    {
        base.OnPop();
        var ended = _ended;
        _ended = null;
        ended?.Invoke(_isWatched);
    }
}

using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>Who is ahead in a race, the first on the left, and who has just finished or fallen.
/// The chips change places as the racers go on.</summary>
public sealed class MultiPlayRankList : Component
{
    private const float GlideSeconds = .35f;
    /// <summary>How long news stay, and how old they may be when their turn comes.</summary>
    private const double NewsSeconds = 3, StaleSeconds = 10;

    /// <summary>How far it is from one racer to the next.</summary>
    public float Pitch = 140;
    /// <summary>How much farther it is behind a racer whose name is shown; 0 where the pitch has room for all names.</summary>
    public float NameWidth;

    private MultiplayRankItem[] _items = [];
    private Label _notice = null!;
    private Image _noticeFace = null!, _noticeFrame = null!;
    private SceneObject _goNotice = null!;
    /// <summary>The racers, where news take their place for a moment.</summary>
    private Group? _racers;
    [NotCloned] private MultiplayGameInfo _race = new();
    /// <summary>The news up to this second of the race were told, also while another page was there.</summary>
    private double _told;

    public void Setup(MultiplayGameInfo race)
    {
        if (race.GameId != _race.GameId) _told = MultiPlayManager.PlayTime(race);
        _race = race;
        foreach (var item in _items) item.Racer = null;
        _goNotice.SetActive(false);
        Stop(nameof(Follow));
        Stop(nameof(TellNews));
        Run(Follow());
        Run(TellNews());
    }

    private IEnumerator Follow()
    {
        while (true)
        {
            Refresh();
            yield return Wait.Seconds(1);
        }
    }

    private void Refresh()
    {
        double now = MultiPlayManager.PlayTime(_race);
        var ranks = MultiPlayManager.GetCurrentRankList(_race);
        var named = WithNames(ranks);

        var starts = new float[ranks.Count];
        for (int place = 1; place < ranks.Count; place++)
        {
            float name = named.Contains(ranks[place - 1]) ? NameWidth : 0;
            starts[place] = starts[place - 1] + Pitch + name;
        }

        // Each racer keeps a chip; the chips glide to their places.
        foreach (var (i, item) in _items.Index())
        {
            bool isNew = item.Racer == null;
            var racer = isNew ? ranks.ElementAtOrDefault(i) : ranks.Find(racer => racer.UserId == item.Racer!.UserId);
            item.Object.SetActive(racer != null);
            if (racer == null) continue;

            int place = ranks.IndexOf(racer);
            item.Setup(_race, racer, place + 1, now);
            item.ShowName(named.Contains(racer));

            var to = new Vector2(starts[place], 0);
            if (isNew) item.Box.Position = to;
            else if (item.Box.Position != to) item.Object.MoveTo(to, GlideSeconds, Eases.InOutSine);
        }
    }

    /// <summary>The racers whose names are shown, as many as there is room for.
    /// The player's neighbours come first: whom one is about to pass, and who is about to pass.</summary>
    private List<MultiplayUser> WithNames(List<MultiplayUser> ranks)
    {
        if (NameWidth == 0) return [];

        int own = ranks.FindIndex(racer => racer.UserId == _race.UserId);
        int room = (int)((Box.Width - ranks.Count * Pitch) / NameWidth);
        var others = ranks.Where((_, place) => place != own);
        return others
            .OrderBy(racer => Math.Abs(ranks.IndexOf(racer) - own))
            .Take(room)
            .ToList();
    }

    private IEnumerator TellNews()
    {
        while (true)
        {
            double now = MultiPlayManager.PlayTime(_race);
            _told = Math.Max(_told, now - StaleSeconds);
            var racer = _race.Players
                .Where(racer => EndOf(racer) > _told && EndOf(racer) <= now)
                .MinBy(EndOf);

            _goNotice.SetActive(racer != null);
            if (_racers != null) _racers.Alpha = racer != null ? 0 : 1;
            if (racer == null)
            {
                yield return Wait.Seconds(.5);
                continue;
            }

            var end = racer.PlayHistories[^1];
            _told = end.ElapsedTime;
            _noticeFace.ShowFace(racer, end.StateType);
            _noticeFrame.Color = RacerLook.Colour(_race, racer);
            var news = end.StateType == Define.HistoryStateType.ChapterClear ? "경주_완주_알림" : "경주_탈락_알림";
            _notice.Text = StringHelper.GetStringFormat(news, Markup.Escape(racer.Nickname), end.Stage);
            SoundManager.Instance.PlayFx("toast.wav");
            yield return Wait.Seconds(NewsSeconds);
        }

        static double EndOf(MultiplayUser racer) => racer.PlayHistories[^1].ElapsedTime;
    }
}

/// <summary>One racer there: place, face, name, and how far.
/// Where room is short, name and words wait in a tip until one looks there.</summary>
public sealed class MultiplayRankItem : Component, IPointerEnter, IPointerExit
{
    private Image _icon = null!, _frame = null!;
    private Label _rank = null!;
    private Label[] _name = [], _stage = [];
    private SceneObject _me = null!;
    /// <summary>Only in the bar of a run: the stage as a bare number,
    /// and in its place a mark for whoever has arrived or fallen.</summary>
    private Label? _number;
    private SceneObject? _beside, _tip, _clear, _out;
    [NotCloned] public MultiplayUser? Racer;

    public void Setup(MultiplayGameInfo race, MultiplayUser racer, int rank, double now)
    {
        Racer = racer;
        var state = racer.StateAt(now);
        int stage = MultiPlayManager.StageOf(race, racer, now);
        _icon.ShowFace(racer, state);
        _frame.Color = RacerLook.Colour(race, racer);
        _me.SetActive(racer.UserId == race.UserId);
        _rank.Text = $"{rank}";
        foreach (var name in _name) name.Text = Markup.Escape(racer.Nickname);
        foreach (var words in _stage) words.Text = RacerLook.Place(stage, state);

        bool isHome = state == Define.HistoryStateType.ChapterClear;
        bool isOut = state == Define.HistoryStateType.GameOver;
        if (_number != null) _number.Text = isHome || isOut ? "" : $"{stage}";
        _clear?.SetActive(isHome);
        _out?.SetActive(isOut);
    }

    public void ShowName(bool isThere) => _beside?.SetActive(isThere);

    public void OnPointerEnter(PointerEvent e) => _tip?.SetActive(true);
    public void OnPointerExit(PointerEvent e) => _tip?.SetActive(false);
}

using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Vantor.Client;

/// <summary>The chapters side by side. The one in the middle can be entered; the others come there when they are tapped.</summary>
[UIResourceKey("Prefab/Single_Mode/SingleMode_ChapterInfo_List")]
public sealed class SingleMode_Root : UIBasePage
{
    /// <summary>What was opened since the list was last seen: by a first victory, by a new level.</summary>
    public const string RecentClearKey = "CHAPTER_UNLOCK_FIRST_RECENT_CLEAR_CHAPTER", LevelKey = "CHAPTER_UNLOCK_LEVEL_CONDITION";
    /// <summary>The lessons of a new player come one after the other, and go when they are learnt.</summary>
    private static readonly int[] Lessons = [1000, 1001];
    private const float CardPitch = 400, SnapSpeed = 200, CardAside = .8f, GlideSeconds = .3f;

    private ScrollArea _ScrollRect = null!;
    private SceneObject _goContent = null!, _goChapterTitle = null!, _center = null!, _miniGuide = null!;
    private Image _bgL = null!, _bgR = null!;

    [NotCloned] private List<ChapterCommonInfoData> _tableDatas = [];
    [NotCloned] private readonly List<LobbyChapterTitle> _LobbyChapterTitleList = [];
    [NotCloned] private float[] pos = [];
    private float scroll_pos;
    private int _selectIndex, clickOtherChapterId = -1;
    private LobbyChapterTitle? Centred => _LobbyChapterTitleList.ElementAtOrDefault(_selectIndex);

    public void Setup()
    {
        bool isTaught = Player.TutorialList.Exists(tutorial => tutorial.Id == "1");
        _goContent.SetActive(isTaught);
        if (isTaught) SetChapterList();
        SetMiniGuide();
        Run(SetScollbarValue());
        UIEventManager.Instance.ProcessUIEvent(UIEventManager.UIEventTiming.LobbyRoot);
    }

    /// <summary>A word of advice, for those who know how it goes.</summary>
    public void SetMiniGuide() => _miniGuide.SetActive(Player.ClearChapterList.Exists(chapter => chapter.Id == 1));
    public void HideMiniGuide() => _miniGuide.SetActive(false);

    // ---- which chapters ----

    /// <summary>What is on offer: the next lesson, or every chapter when all lessons are learnt.</summary>
    public static List<ChapterCommonInfoData> ListChapters(UserInfo player, bool isHideCheat)
    {
        var table = Table.Get<TableChapterCommon>();
        List<ChapterCommonInfoData> all = [.. table.GetChapterListByType(ChapterType.Tutorial, isHideCheat), .. table.GetChapterListByType(ChapterType.Single, isHideCheat)];
        var lessons = all.FindAll(row => Lessons.Contains(row.ChapterGroup));
        int learnt = lessons.Count(row => player.ClearChapterList.Exists(chapter => chapter.Id == row.Id && chapter.isClear));
        return learnt == lessons.Count ? [.. all.Except(lessons)]
            : learnt < Lessons.Length ? lessons.FindAll(row => row.ChapterGroup == Lessons[learnt])
            : lessons;
    }

    public void SetChapterList()
    {
        _tableDatas = ListChapters(Player, Data.isHideCheat);
        foreach (var card in _LobbyChapterTitleList) card.Object.Destroy();
        _LobbyChapterTitleList.Clear();
        foreach (var first in _tableDatas.Where(row => row is { NightmareGrade: 0, ChapterState: not ChapterType.Multi }))
        {
            // As the player left it: at the grade that was looked at last.
            var kept = Cookie.GetString(LobbyChapterTitle.GradeKey(first.ChapterGroup));
            var row = kept.Length == 0 ? first : Table.Get<TableChapterCommon>().GetNightmareChapter(first.ChapterGroup, BattleAmounts.Number(kept));
            if (row == null) continue;
            var card = _goChapterTitle.Clone(_goContent).Get<LobbyChapterTitle>()!;
            card.Object.SetActive(true);
            card.SetUp(row, row.Id, OnClickChapter);
            _LobbyChapterTitleList.Add(card);
        }
        int last = _LobbyChapterTitleList.Count - 1;
        _ScrollRect.Horizontal = last > 0;
        _selectIndex = Math.Clamp(_selectIndex, 0, Math.Max(0, last));
        pos = [.. Enumerable.Range(0, last + 1).Select(i => last > 0 ? (float)i / last : 0)];
        Place();
        scroll_pos = pos.ElementAtOrDefault(_selectIndex);
        _ScrollRect.NormalizedX = scroll_pos;
        ShowPlace();
        SetFinger();
    }

    public void RefreshUI() { foreach (var card in _LobbyChapterTitleList) card.SetUp(card._ChapterCommonInfo, card._chapterId, OnClickChapter); }

    /// <summary>The first and the last card can stand in the middle too.</summary>
    private void Place()
    {
        float room = _ScrollRect.Viewport.Size.X;
        _goContent.Box.Width = room + Math.Max(0, _LobbyChapterTitleList.Count - 1) * CardPitch;
        foreach (var (i, card) in _LobbyChapterTitleList.Index()) card.Box.Position = new(room / 2 + i * CardPitch, 0);
    }

    // ---- gliding to the middle ----

    protected override void OnFrame()
    {
        if (pos.Length == 0) return;
        if (_goContent.Box.Width != _ScrollRect.Viewport.Size.X + (pos.Length - 1) * CardPitch) Place();   // the window changed its shape
        if (clickOtherChapterId == -1)
        {
            int near = (int)MathF.Round(Math.Clamp(scroll_pos, 0, 1) * (pos.Length - 1));
            if (World.Input.IsDown || MathF.Abs(_ScrollRect.Velocity.X) >= SnapSpeed) scroll_pos = _ScrollRect.NormalizedX;
            else if (pos.Length > 1) _ScrollRect.NormalizedX = _ScrollRect.NormalizedX.Towards(pos[near], 6, World.Clock.Delta);
            if (near != _selectIndex) Select(near);
        }
        foreach (var (i, card) in _LobbyChapterTitleList.Index())
            card.Box.Scale = card.Box.Scale.Towards(new Vector2(i == _selectIndex ? 1 : CardAside), 6, World.Clock.Delta);
    }

    private void Select(int index)
    {
        _selectIndex = index;
        SetFinger();
        ShowPlace();
    }

    /// <summary>Behind the cards lies the place to which the middle one leads.</summary>
    private void ShowPlace()
    {
        if (Centred?._ChapterCommonInfo.Image is { } key) ChapterPictures.Show(key, _bgL, _bgR);
        if (Environment.GetEnvironmentVariable("SETOUT") is not { } pick || Centred == null) return;
        Object.FindDeep("SetOut")!.Get<SetOutScene>()!.Show([.. _LobbyChapterTitleList.Select(card => card._ChapterCommonInfo)], [.. _LobbyChapterTitleList.Select(card => card._isChapterOpen)], Math.Min(int.Parse(pick), _LobbyChapterTitleList.Count - 1));
        _ScrollRect.Object.GetOrAdd<Group>().Alpha = 0;
        _miniGuide.Box.Y = 3; _miniGuide.Box.Height = 30; _miniGuide.Get<Image>()!.Alpha = 0; _miniGuide.MoveToLast();
    }

    private void SetFinger()
    {
        if (Centred is { IsLocked: false }) UIManager.Instance.SetTutorialFingerFocus(FingerFocusType.Chapter_Select, _center, this);
        else UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Chapter_Select);
    }

    public void OnClickChapter(int chapterId)
    {
        if (Centred?._chapterId == chapterId) { _ = Open(chapterId, Centred._isChapterOpen); return; }
        int index = _LobbyChapterTitleList.FindIndex(card => card._chapterId == chapterId);
        if (index < 0) return;
        clickOtherChapterId = chapterId;
        Select(index);
        Object.TweenValue(_ScrollRect.NormalizedX, pos[index], GlideSeconds, x => _ScrollRect.NormalizedX = x).Then(() => (scroll_pos, clickOtherChapterId) = (_ScrollRect.NormalizedX, -1));
    }

    private static async Task Open(int chapterId, bool isOpen) => (await UIManager.Instance.PushPopupAsync<SingleModeRewardInfoPopup>())?.Setup(chapterId, isOpen);

    // ---- what has just been opened ----

    private IEnumerator SetScollbarValue()
    {
        yield return null;
        int clear = Cookie.GetInt(RecentClearKey, -1), level = Cookie.GetInt(LevelKey, -1);
        if (clear == -1 && level == -1 || FindOpened(_tableDatas, clear, level) is not { } opened) yield break;
        Cookie.SetInt(RecentClearKey, -1);
        Cookie.SetInt(LevelKey, -1);
        Cookie.Save();
        int index = _LobbyChapterTitleList.FindIndex(card => card._ChapterCommonInfo.ChapterGroup == opened.ChapterGroup);
        if (index < 0) yield break;
        _ScrollRect.NormalizedX = scroll_pos = pos[index];
        yield return null;
        _LobbyChapterTitleList[index].SetUp(opened, opened.Id, OnClickChapter);
        yield return null;
        yield return null;   // the card shows itself as open first
        _LobbyChapterTitleList[index].PlayOpening();
    }

    /// <summary>The first chapter whose door waited for this victory or this level.</summary>
    public static ChapterCommonInfoData? FindOpened(List<ChapterCommonInfoData> chapters, int clear, int level) => chapters
        .Where(row => LobbyChapterTitle.Needs(row) is { } needs
            && (level > 0 && needs.UserLevel == level || needs.NeedClearChapters == clear.ToString(CultureInfo.InvariantCulture)))
        .MinBy(row => row.Id);

    // ---- the page ----

    public override void OnPush()
    {
        base.OnPush();
        Data.ReqEnterUIGuideMission("싱글모드");
    }

    public override Define.LobbyState? Feature => Define.LobbyState.SinglePlay;

    public override void OnClear() { base.OnClear(); UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Chapter_Select); }
}

/// <summary>Where the pictures of a chapter lie. Its row names them all by one key.</summary>
public static class ChapterPictures
{
    /// <param name="side">L or R</param>
    public static string Map(string key, char side) => $"Assets/Bundles/Sprite/BG/{key}/{key}_Chapter_{side}.png";

    /// <summary>Shows the place in its two halves. One that has no picture leaves the old one.</summary>
    public static void Show(string key, Image left, Image right)
    {
        left.Sprite = World.Current.Assets.Get<Sprite>(Map(key, 'L')) ?? left.Sprite;
        right.Sprite = World.Current.Assets.Get<Sprite>(Map(key, 'R')) ?? right.Sprite;
    }
}

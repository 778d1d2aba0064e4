using System.Collections;

namespace Vantor.Client;

/// <summary>Where a run begins: the hero faces the boss of the chosen chapter, in its own place.
/// Medals choose the chapter, as does a swipe; below lies all that one plays for, and the button that sets out.</summary>
[UIResourceKey("Prefab/Single_Mode/SingleMode_ChapterInfo_List")]
public sealed class SingleMode_Root : UIBasePage
{
    /// <summary>What was opened since the list was last seen: by a first victory, by a new level.</summary>
    public const string RecentClearKey = "CHAPTER_UNLOCK_FIRST_RECENT_CLEAR_CHAPTER";
    public const string LevelKey = "CHAPTER_UNLOCK_LEVEL_CONDITION";
    /// <summary>The lessons of a new player come one after the other, and go when they are learnt.</summary>
    private static readonly int[] Lessons = [1000, 1001];
    private const float SwipeLength = 110;

    private SceneObject _goContent = null!, _miniGuide = null!, _goPrevButton = null!, _goNextButton = null!, _gear = null!;
    private LobbyChapterTitle _goChapterTitle = null!;
    private Image _bgL = null!, _bgR = null!;
    /// <summary>One more is seen with each darker night.</summary>
    private SceneObject[] _goNightmareEffect = [];
    private Puppet _boss = null!;
    private Label _name = null!, _told = null!, _textDifficult = null!;
    private SetOutPanel _panel = null!;

    [NotCloned] private List<ChapterCommonInfoData> _tableDatas = [];
    [NotCloned] private readonly List<LobbyChapterTitle> _LobbyChapterTitleList = [];
    private int _selectIndex = -1;   // nothing was chosen yet
    private float? _pressedAt;

    private LobbyChapterTitle? Chosen => _LobbyChapterTitleList.ElementAtOrDefault(_selectIndex);

    public void Setup()
    {
        SetChapterList();
        SetMiniGuide();
        _gear.SetActive(SetOutPanel.IsTaught);
        Run(SetScollbarValue());
        UIEventManager.Instance.ProcessUIEvent(UIEventManager.UIEventTiming.LobbyRoot);
    }

    /// <summary>Loads beforehand the place with which the page will most likely open.</summary>
    public static void Expect()
    {
        if (ListChapters(Player, Data.isHideCheat).FindLast(LobbyChapterTitle.IsOpen) is not { } chapter) return;
        foreach (char side in "LR") _ = World.Current.Assets.Load<Sprite>(ChapterPictures.Map(chapter, side));
    }

    /// <summary>A tip, for those who have won the first chapter.</summary>
    public void SetMiniGuide() => _miniGuide.SetActive(Player.ClearChapterList.Exists(chapter => chapter.Id == 1));

    // ---- which chapters ----

    /// <summary>What is on offer: the next lesson, or every chapter when all lessons are learnt.</summary>
    public static List<ChapterCommonInfoData> ListChapters(UserInfo player, bool isHideCheat)
    {
        var table = Table.Get<TableChapterCommon>();
        List<ChapterCommonInfoData> all =
        [
            .. table.GetChapterListByType(ChapterType.Tutorial, isHideCheat),
            .. table.GetChapterListByType(ChapterType.Single, isHideCheat),
        ];
        var lessons = all.FindAll(row => Lessons.Contains(row.ChapterGroup));
        int learnt = lessons.Count(row => player.HasCleared(row.Id));

        if (learnt == lessons.Count) return [.. all.Except(lessons)];
        if (learnt < Lessons.Length) return lessons.FindAll(row => row.ChapterGroup == Lessons[learnt]);
        return lessons;
    }

    public void SetChapterList()
    {
        _tableDatas = ListChapters(Player, Data.isHideCheat);
        foreach (var medal in _LobbyChapterTitleList) medal.Object.Destroy();
        _LobbyChapterTitleList.Clear();

        var table = Table.Get<TableChapterCommon>();
        var places = _tableDatas.Where(row => row is { NightmareGrade: 0, ChapterState: not ChapterType.Multi });
        foreach (var first in places)
        {
            // As the player left it: at the open grade that was looked at last.
            var grade = Cookie.GetString(LobbyChapterTitle.GradeKey(first.ChapterGroup));
            var row = grade.Length == 0 ? first : table.GetNightmareChapter(first.ChapterGroup, DslUtil.Number(grade));
            if (row == null) continue;

            var medal = _goChapterTitle.Object.Clone(_goContent).Get<LobbyChapterTitle>()!;
            medal.Object.SetActive(true);
            medal.SetUp(row, row.Id, OnClickChapter);
            _LobbyChapterTitleList.Add(medal);
        }

        // Whoever comes back goes on where he was, or where the road ends.
        int roadsEnd = _LobbyChapterTitleList.FindLastIndex(medal => medal._isChapterOpen);
        Choose(Chosen is { _isChapterOpen: true } ? _selectIndex : roadsEnd);
    }

    public void RefreshUI()
    {
        foreach (var medal in _LobbyChapterTitleList) medal.SetUp(medal._ChapterCommonInfo, medal._chapterId, OnClickChapter);
        Choose(_selectIndex);
    }

    // ---- choosing one ----

    public void OnClickChapter(int chapterId) =>
        Choose(_LobbyChapterTitleList.FindIndex(medal => medal._chapterId == chapterId));

    private void Choose(int index)
    {
        _selectIndex = Math.Clamp(index, 0, Math.Max(0, _LobbyChapterTitleList.Count - 1));
        foreach (var (i, medal) in _LobbyChapterTitleList.Index()) medal.ShowChosen(i == _selectIndex);
        if (Chosen is not { _ChapterCommonInfo: var chapter, _isChapterOpen: var isOpen }) return;

        ChapterPictures.Show(chapter, _bgL, _bgR);
        foreach (var (i, effect) in _goNightmareEffect.Index()) effect.SetActive(i < chapter.NightmareGrade);
        var boss = LobbyChapterTitle.Boss(chapter);
        _boss.Object.SetActive(boss != null);
        if (boss != null) _boss.Data = World.Assets.Get<PuppetData>(boss);
        _boss.Look = isOpen ? null : Looks.Silhouette;
        _name.Text = StringHelper.GetString(chapter.Chapter_Name);
        _told.Text = StringHelper.GetString(chapter.NightmareInfoString);

        var hardest = Table.Get<TableChapterCommon>().GetMaxNightmareInfo(chapter.ChapterGroup);
        _textDifficult.Text = LobbyChapterTitle.GradeName(chapter.NightmareGrade);
        _goPrevButton.SetActive(chapter.NightmareGrade > 0);
        _goNextButton.SetActive(hardest != null && hardest.NightmareGrade != chapter.NightmareGrade);
        _panel.Setup(chapter, isOpen, this);
    }

    public void OnClickDifficultySelect(bool isNext)
    {
        if (Chosen is not { _ChapterCommonInfo: var chapter } medal) return;
        int grade = chapter.NightmareGrade + (isNext ? 1 : -1);
        if (Table.Get<TableChapterCommon>().GetNightmareChapter(chapter.ChapterGroup, grade) is not { } row) return;

        medal.SetUp(row, row.Id, OnClickChapter);
        Choose(_selectIndex);
    }

    /// <summary>A swipe goes to the neighbour.</summary>
    protected override void OnFrame()
    {
        float x = World.Input.Point.X;
        if (UIManager.Instance.GetTop() != this) _pressedAt = null;
        else if (World.Input.IsDown) _pressedAt ??= x;
        else if (_pressedAt is { } from)
        {
            _pressedAt = null;
            if (x < from - SwipeLength) Choose(_selectIndex + 1);
            else if (x > from + SwipeLength) Choose(_selectIndex - 1);
        }
    }

    public void OnClickInventory() => _ = InventoryPopup.Open();

    /// <summary>What the panel's button does; a lesson calls it.</summary>
    public void OnClickStart() => _panel.OnClickStart();

    // ---- what has just been opened ----

    /// <summary>Goes to the chapter that a victory or a new level has opened, and lets its lock fall off.</summary>
    private IEnumerator SetScollbarValue()
    {
        yield return null;
        int clear = Cookie.GetInt(RecentClearKey, -1);
        int level = Cookie.GetInt(LevelKey, -1);
        if (clear == -1 && level == -1) yield break;
        if (FindOpened(_tableDatas.FindAll(LobbyChapterTitle.IsOpen), clear, level) is not { } opened) yield break;

        Cookie.SetInt(RecentClearKey, -1);
        Cookie.SetInt(LevelKey, -1);
        Cookie.Save();

        int index = _LobbyChapterTitleList.FindIndex(medal => medal._ChapterCommonInfo.ChapterGroup == opened.ChapterGroup);
        if (index < 0) yield break;

        var medal = _LobbyChapterTitleList[index];
        medal.SetUp(opened, opened.Id, OnClickChapter);
        Choose(index);
        yield return null;
        yield return null;   // it shows itself as open first
        medal.PlayOpening();
    }

    /// <summary>The chapter whose door waited for this victory or this level:
    /// a new place before a darker night in an old one.</summary>
    public static ChapterCommonInfoData? FindOpened(List<ChapterCommonInfoData> chapters, int clear, int level)
    {
        return chapters
            .Where(HasWaited)
            .OrderBy(row => row.NightmareGrade)
            .ThenBy(row => row.Id)
            .FirstOrDefault();

        bool HasWaited(ChapterCommonInfoData chapter)
        {
            if (LobbyChapterTitle.Needs(chapter) is not { } needs) return false;
            bool forLevel = level > 0 && needs.UserLevel == level;
            return forLevel || DslUtil.ParseChapterIdList(needs.NeedClearChapters).Contains(clear);
        }
    }

    // ---- the page ----

    public override void OnPush()
    {
        base.OnPush();
        Data.ReqEnterUIGuideMission("싱글모드");
    }

    public override Define.LobbyState? Feature => Define.LobbyState.SinglePlay;

    public override void OnClear()
    {
        base.OnClear();
        UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Chapter_Select_Popup);
    }
}

/// <summary>Where the pictures of a chapter lie.</summary>
public static class ChapterPictures
{
    /// <param name="side">L or R</param>
    public static string Map(ChapterCommonInfoData chapter, char side) =>
        $"Assets/Bundles/Sprite/BG/{chapter.Image}/{chapter.Image}_{chapter.Place}_{side}.png";

    /// <summary>Shows the place in its two halves. One that has no picture leaves the old one.</summary>
    public static void Show(ChapterCommonInfoData chapter, Image left, Image right)
    {
        left.Sprite = World.Current.Assets.Get<Sprite>(Map(chapter, 'L')) ?? left.Sprite;
        right.Sprite = World.Current.Assets.Get<Sprite>(Map(chapter, 'R')) ?? right.Sprite;
    }
}

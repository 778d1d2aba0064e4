using System.Collections;

namespace Vantor.Client;

/// <summary>One chapter of the list, at the grade that was chosen on it.</summary>
public sealed class LobbyChapterTitle : Component
{
    private Image _CoverImage = null!;
    private Label _name = null!, _textDifficult = null!, _lockText = null!;
    private SceneObject _lockObject = null!, _goPrevButton = null!, _goNextButton = null!, _clearMark = null!;
    private SceneObject[] _goNightmareEffect = [];
    private Atlas _SpriteAtlas = null!;
    private ClipPlayer _ani => Object.Get<ClipPlayer>()!;

    [NotCloned] public ChapterCommonInfoData _ChapterCommonInfo = null!;
    [NotCloned] private Action<int>? _onClick;
    public int _chapterId;
    public bool _isChapterOpen;
    public bool IsLocked => _lockObject.ActiveSelf;

    public static string GradeKey(int chapterGroup) => $"NIGHTMARE_GRADE_{chapterGroup}";
    public static string GradeName(int grade) => StringHelper.GetString($"싱글모드_난이도명칭_GRADE_{grade}");

    public void SetUp(ChapterCommonInfoData chapterCommonInfo, int chapterId, Action<int> onClick)
    {
        (_ChapterCommonInfo, _chapterId, _onClick) = (chapterCommonInfo, chapterId, onClick);
        int grade = chapterCommonInfo.NightmareGrade;
        _CoverImage.Sprite = _SpriteAtlas[chapterCommonInfo.Image];
        (_name.Text, _textDifficult.Text) = (StringHelper.GetString(chapterCommonInfo.Chapter_Name), GradeName(grade));
        _clearMark.SetActive(Player.ClearChapterList.Exists(chapter => chapter.Id == chapterId && chapter.isClear));
        if (Cookie.GetString(GradeKey(chapterCommonInfo.ChapterGroup)) != $"{grade}")
        {
            Cookie.SetString(GradeKey(chapterCommonInfo.ChapterGroup), $"{grade}");
            Cookie.Save();
        }
        foreach (var (i, effect) in _goNightmareEffect.Index()) effect.SetActive(grade >= 2 || i < grade);
        _goPrevButton.SetActive(grade > 0);
        _goNextButton.SetActive(Table.Get<TableChapterCommon>().GetMaxNightmareInfo(chapterCommonInfo.ChapterGroup) is { } hardest && hardest.NightmareGrade != grade);
        LockChapter();
    }

    public void OnClickChapterStart() => _onClick?.Invoke(_ChapterCommonInfo.Id);

    public void OnClickDifficultySelect(bool isNext)
    {
        if (Table.Get<TableChapterCommon>().GetNightmareChapter(_ChapterCommonInfo.ChapterGroup, _ChapterCommonInfo.NightmareGrade + (isNext ? 1 : -1)) is { } row) SetUp(row, row.Id, _onClick!);
    }

    // ---- the door ----

    /// <summary>The server decides by the same rule.</summary>
    private void LockChapter()
    {
        var (player, race) = (Player, MultiPlayManager.Instance);
        _isChapterOpen = _ChapterCommonInfo.IsOpen(player, race.MultiPlaySeasonExp, race.MultiplayRiftGrade, player.GetItemCount, Now);
        _lockObject.SetActive(!_isChapterOpen);
        _lockText.Text = _isChapterOpen || Needs(_ChapterCommonInfo) is not { } needs ? ""
            : player.GetUserLevel() < needs.UserLevel ? StringHelper.GetStringFormat("아웃게임_챕터해금정보_유저레벨", needs.UserLevel) : TellCondition(needs) ?? "";
        Run(Rest());

        IEnumerator Rest()
        {
            yield return null;
            _ani.Play(_isChapterOpen ? "Lobby_Chapter_Title_open_idle" : "Lobby_Chapter_Title_lock_idle");
        }
    }

    public static ChapterOpenCondition? Needs(ChapterCommonInfoData chapter) => chapter.Open_Condition.Length == 0 ? null : DslUtil.ParseOpenCondition(chapter.Open_Condition);

    /// <summary>The chapter or the league that a door waits for; none when it waits for neither.</summary>
    public static string? TellCondition(ChapterOpenCondition needs) =>
        DslUtil.ParseChapterIdList(needs.NeedClearChapters) is [var first, ..] && Table.Get<TableChapterCommon>().GetData(first) is { } before
            ? StringHelper.GetStringFormat("아웃게임_싱글모드_챕터해금정보", StringHelper.GetString(before.Chapter_Name), GradeName(before.NightmareGrade))
        : needs.MultiModeGrade >= 1 ? StringHelper.GetStringFormat("아웃게임_챕터해금_조건_경쟁모드", needs.MultiModeGrade)
        : null;

    /// <summary>The lock falls off.</summary>
    public void PlayOpening() => _ani.Play("Lobby_Chapter_Title_open");
}

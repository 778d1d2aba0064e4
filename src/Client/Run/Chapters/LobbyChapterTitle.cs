using System.Collections;

namespace Vantor.Client;

/// <summary>One chapter as a medal with the face of its boss, at the grade that was looked at last.
/// A closed one is dim and has a lock.</summary>
public sealed class LobbyChapterTitle : Component
{
    private Image _face = null!;
    private SceneObject _lockObject = null!, _clearMark = null!, _chosen = null!, _rim = null!;
    private Atlas _faces = null!;
    private ClipPlayer _ani => Object.Get<ClipPlayer>()!;

    [NotCloned] public ChapterCommonInfoData _ChapterCommonInfo = null!;
    [NotCloned] private Action<int>? _onClick;
    public int _chapterId;
    public bool _isChapterOpen;

    public static string GradeKey(int chapterGroup) => $"NIGHTMARE_GRADE_{chapterGroup}";
    public static string GradeName(int grade) => StringHelper.GetString($"싱글모드_난이도명칭_GRADE_{grade}");

    public void SetUp(ChapterCommonInfoData chapterCommonInfo, int chapterId, Action<int> onClick)
    {
        _ChapterCommonInfo = chapterCommonInfo;
        _chapterId = chapterId;
        _onClick = onClick;
        _isChapterOpen = IsOpen(chapterCommonInfo);

        _face.Sprite = Boss(chapterCommonInfo) is { } boss ? _faces[boss + "_Thumbnail"] : null;
        _face.Look = _isChapterOpen ? null : Looks.Grey;
        _face.Alpha = _isChapterOpen ? 1 : .45f;
        _lockObject.SetActive(!_isChapterOpen);
        _clearMark.SetActive(Player.HasCleared(chapterId));

        // The grade that is looked at is the one to begin with next time, if it can be entered.
        var key = GradeKey(chapterCommonInfo.ChapterGroup);
        var grade = $"{chapterCommonInfo.NightmareGrade}";
        if (_isChapterOpen && Cookie.GetString(key) != grade)
        {
            Cookie.SetString(key, grade);
            Cookie.Save();
        }
        Run(Rest());

        IEnumerator Rest()
        {
            yield return null;
            _ani.Play(_isChapterOpen ? "Lobby_Chapter_Title_open_idle" : "Lobby_Chapter_Title_lock_idle");
        }
    }

    public void ShowChosen(bool on)
    {
        _chosen.SetActive(on);
        _rim.SetActive(!on);
    }

    public void OnClickChapterStart() => _onClick?.Invoke(_ChapterCommonInfo.Id);

    /// <summary>The figure of who waits at the end.</summary>
    public static string? Boss(ChapterCommonInfoData chapter) =>
        chapter.Boss.Length > 0 ? util.GetMonster(chapter.Boss)?.Figure : null;

    // ---- the door ----

    /// <summary>The server decides by the same rule.</summary>
    public static bool IsOpen(ChapterCommonInfoData chapter)
    {
        var races = MultiPlayManager.Instance;
        return chapter.IsOpen(Player, races.MultiPlaySeasonExp, races.MultiplayRiftGrade, Player.GetItemCount, Now);
    }

    /// <summary>What a chapter waits for; none when it was open from the beginning.</summary>
    public static ChapterOpenCondition? Needs(ChapterCommonInfoData chapter) =>
        chapter.Open_Condition.Length == 0 ? null : DslUtil.ParseOpenCondition(chapter.Open_Condition);

    /// <summary>What a door waits for: first for a chapter, without which no level opens it, then for a level or a league.</summary>
    public static string TellCondition(ChapterOpenCondition needs)
    {
        var waitsFor = DslUtil.ParseChapterIdList(needs.NeedClearChapters).FindAll(id => !Player.HasCleared(id));
        if (waitsFor is [var first, ..] && Table.Get<TableChapterCommon>().GetData(first) is { } before)
        {
            var name = StringHelper.GetString(before.Chapter_Name);
            return StringHelper.GetStringFormat("아웃게임_싱글모드_챕터해금정보", name, GradeName(before.NightmareGrade));
        }

        if (Player.GetUserLevel() < needs.UserLevel)
        {
            return StringHelper.GetStringFormat("아웃게임_챕터해금정보_유저레벨", needs.UserLevel);
        }

        if (needs.MultiModeGrade < 1) return "";
        return StringHelper.GetStringFormat("아웃게임_챕터해금_조건_경쟁모드", needs.MultiModeGrade);
    }

    /// <summary>The lock falls off.</summary>
    public void PlayOpening()
    {
        SoundManager.Instance.PlayFx("FX_Shop_Box_Open.wav");
        _ani.Play("Lobby_Chapter_Title_open");
    }
}

/*
 * Explains a race on several tabs: the season's snack and lantern, the chapters, and the rewards
 * of each rift grade. Setup fills the season's part once and then opens the first tab. From there
 * the calls run from OnClickTab to ShowGrade to SetChapter, each one setting the fields that the
 * next reads: _tab, _currentGrade with its chapter list, and curSelectIndex. The grade buttons and
 * chapter arrows enter the same chain further down.
 */
namespace Vantor.Client;

/// <summary>What awaits the player in a race: the season's snack and lantern, the chapter,
/// and what each grade of the rift brings.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_ChapterInfo_Popup")]
public sealed class MultiModeChapterInfoPopup : UIBasePopup
{
    /// <summary>Two of the tabs.</summary>
    private const int Season = 0, Rewards = 2;

    private Label _chapterName = null!, _chapterLevelText = null!, _escapeInfo = null!, _gradeTitle = null!;
    private Label _foodName = null!, _foodDesc = null!, _equipName = null!;
    private Image _chapterImg = null!, _food = null!;
    private SceneObject _chapterLock = null!, _chapterArrows = null!, _grades = null!;
    private SceneObject _goGradeButtonL = null!, _goGradeButtonR = null!;
    private SceneObject[] _contents = [];
    private Toggle[] _toggles = [];
    private ItemSlot _seasonEquip = null!;
    private InfiniteScroll _rewardScroll = null!;

    [NotCloned] private InstanceBuffData? _seasonBuff;
    [NotCloned] private List<ChapterForm> curChapterFormList = [];
    private int _currentGrade, curSelectIndex, _tab;

    private static TableCommonRiftInfo Rifts => Table.Get<TableCommonRiftInfo>();

    public void Setup(int selectIndex)
    {
        int season = MultiPlayManager.Instance.MultiplaySeasonId;
        var row = Table.Get<TableCommonMultiPlayInfo>().GetData(season);
        // Replaced on each Setup, also by null, so that OnClickFood cannot open the snack of an
        // earlier season.
        _seasonBuff = row == null ? null : Table.Get<TableInstanceBuff>().GetData(row.SeasonCook);
        if (_seasonBuff != null)
        {
            _food.SetSprite("Atlas_InstanceBuff", _seasonBuff.Resources);
            _foodName.Text = StringHelper.GetInstanceBuffName(_seasonBuff);
            _foodDesc.Text = StringHelper.GetInstanceBuffDesc(_seasonBuff);
        }

        if (Table.Get<TableEquipment>().GetSeasonEquipment(season) is { } lantern)
        {
            _seasonEquip.SetEquipment(lantern, index: -1, action: null, reinforceValue: 1, transcendenceValue: 0);
            _equipName.Text = StringHelper.GetString(lantern.Name);
        }

        curSelectIndex = selectIndex;
        foreach (var toggle in _toggles) toggle.SetSilently(toggle == _toggles[0]);
        // Has to come after curSelectIndex is set, because this call already leads to SetChapter.
        OnClickTab(Season);
    }

    /// <summary>Each tab begins with the player's own grade.</summary>
    public void OnClickTab(int tab)
    {
        // ShowGrade reads _tab to decide whether to fill the reward list, so it is set before that
        // call.
        _tab = tab;
        foreach (var (i, page) in _contents.Index()) page.SetActive(i == tab);
        _grades.SetActive(tab != Season);
        ShowGrade(MultiPlayManager.Instance.MultiplayRiftGrade);
    }

    /// <summary>
    /// No bounds are checked here or in OnclickRight; ShowGrade pulls the grade back into range.
    /// </summary>
    public void OnclickLeft() => ShowGrade(_currentGrade - 1);
    public void OnclickRight() => ShowGrade(_currentGrade + 1);

    private void ShowGrade(int grade)
    {
        // The table must have at least one row, since Min and Max have no result for an empty list
        // of numbers.
        var rows = Rifts.GetRows();
        int first = rows.Min(row => row.Grade);
        int last = rows.Max(row => row.Grade);
        // With grades 1 to 5, a request for 6 gives 5 and one for 0 gives 1. It is stored before
        // SetChapter runs, because Rules reads it.
        _currentGrade = Math.Clamp(grade, first, last);
        _gradeTitle.Text = StringHelper.GetStringFormat("공용스트링_대균열_인자", _currentGrade);
        _goGradeButtonL.SetActive(_currentGrade > first);
        _goGradeButtonR.SetActive(_currentGrade < last);

        // The ! holds as long as the table has a row for each grade between first and last,
        // without gaps.
        var rift = Rifts.Get(_currentGrade)!;
        curChapterFormList = DslUtil.ParseChapterForm(rift.ChapterID);
        // The chosen place in the list is kept from grade to grade where possible: index 4 in a
        // list of 3 chapters becomes 2. An empty list gives -1, which ElementAtOrDefault in
        // SetChapter takes without throwing.
        SetChapter(Math.Min(curSelectIndex, curChapterFormList.Count - 1));

        if (_tab != Rewards) return;

        var rewards = DslUtil.ParseViewForm(rift.RewardView);
        // The callback keeps the rewards of this grade, and it is set before InitData so that the
        // rows are filled from the new list and not from the last one.
        _rewardScroll.OnFill = (i, row) => ((ItemSlot)row).SetItem(rewards[i]);
        _rewardScroll.InitData(rewards.Count, firstSetting: true);
    }

    public void OnClickChapterLeftArrow() => Turn(-1);
    public void OnClickChapterRightArrow() => Turn(1);

    /// <summary>
    /// Adding the count keeps the sum from going below zero, so the arrows wrap round: with 3
    /// chapters, left from 0 gives (0 - 1 + 3) % 3 = 2, and right from 2 gives 6 % 3 = 0.
    /// </summary>
    private void Turn(int by) => SetChapter((curSelectIndex + by + curChapterFormList.Count) % curChapterFormList.Count);

    private void SetChapter(int index)
    {
        curSelectIndex = index;
        if (curChapterFormList.ElementAtOrDefault(index) is not { } form) return;
        if (Table.Get<TableChapterCommon>().GetData(form.chapterID) is not { } chapter) return;

        _chapterArrows.SetActive(curChapterFormList.Count > 1);
        _chapterImg.SetSprite("Atlas_ChapterTitle", chapter.Image);
        _chapterName.Text = StringHelper.GetString(chapter.Chapter_Name);
        _escapeInfo.Text = string.Join("\n\n", Rules(chapter));
        // The lock shows only below the limit: for a limit of 20 it is there at level 19 and gone
        // at 20.
        _chapterLock.SetActive(Player.GetUserLevel() < form.limitLevel);
        _chapterLevelText.Text = StringHelper.GetStringFormat("아웃게임_경쟁모드_등장챕터조건", form.limitLevel);
    }

    private List<string> Rules(ChapterCommonInfoData chapter)
    {
        var season = Table.Get<TableCommonMultiPlayInfo>().GetData(MultiPlayManager.Instance.MultiplaySeasonId);
        // One more than the season's MatchingCount: 7 gives 8 racers. Without a season row it is
        // 1.
        int racers = (season?.MatchingCount ?? 0) + 1;
        List<string> rules =
        [
            StringHelper.GetString(chapter.NightmareInfoString),
            StringHelper.GetStringFormat("경주_규칙", RaceRules.BetterHalf(racers), RaceRules.LastSafe(racers)),
        ];

        // The last grade is known by the missing row after it. It has no next grade to reach, so
        // the line about points is left out.
        bool isLastGrade = Rifts.Get(_currentGrade + 1) == null;
        if (!isLastGrade) rules.Add(StringHelper.GetStringFormat("경주_규칙_등급", Rifts.Get(_currentGrade)!.NextPoint));
        return rules;
    }

    public void OnClickFood()
    {
        if (_seasonBuff != null) UIManager.Instance.PushPopup<SnackViewPopup>()?.Setup(_seasonBuff);
    }
}

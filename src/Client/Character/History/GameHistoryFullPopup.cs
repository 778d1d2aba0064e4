/*
 * Lists the finished runs held by Data.HistoryController and shows the details of the selected
 * one. Setup fills the two drop-downs and ends in SortList, which a change of either drop-down
 * calls again. SortList builds curDataList, restarts the scroll list and selects the first run;
 * Select passes it to SetHistoryInfo, which fills the character, the chapter, the result and three
 * smaller lists. curDataList and curSelectIndex belong together: an index is valid only for the
 * present list, so each rebuild starts without a selection.
 */
using System.Globalization;

namespace Vantor.Client;

/// <summary>The player's finished runs: who went, how far, and with what.</summary>
[UIResourceKey("Prefab/Lobby/History_Popup")]
public sealed class GameHistoryFullPopup : UIBaseFullPopup
{
    /// <summary>
    /// The values of the drop-downs are cast to these two enums, so their members must stand in the
    /// order of the texts given to SetChoices.
    /// </summary>
    private enum SORT_LEFTTYPE { NEW, OLD }
    private enum SORT_RIGHTTYPE { ALL, SINGLE, MULTI }

    private SceneObject _emptyHistory = null!, _rightContents = null!, _deckEmptyObj = null!, _snackEmptyObj = null!;
    private InfiniteScroll _historyScroll = null!, _equipScroll = null!, _deckScroll = null!, _buffScroll = null!;
    private DropDown _dropDownLeft = null!, _dropDownRight = null!;
    private Label _nameText = null!, _skinNameText = null!, _levelText = null!;
    private Label _chapterText = null!, _chapterModeText = null!, _chapterGradeText = null!;
    private Label _scoreText = null!, _playTimeText = null!, _playEndTimeText = null!, _resultText = null!;
    private SceneObject _clearIcon = null!, _retireIcon = null!;
    private Image _charImage = null!, _chapterImage = null!;
    /// <summary>The four stats, then the maximum HP.</summary>
    private CharacterStat[] _statInfos = [];

    /// <summary>
    /// A filtered and sorted copy; the controller's own list keeps its order. Cell indices point
    /// into this one.
    /// </summary>
    [NotCloned] internal List<GameHistoryInfo> curDataList = [];
    /// <summary>
    /// Minus one means no selection, which no row index can equal.
    /// </summary>
    private int curSelectIndex = -1;

    public override void OnPush()
    {
        base.OnPush();
        Data.ReqEnterUIGuideMission("게임히스토리");
    }

    public void Setup()
    {
        SetChoices(_dropDownLeft, "히스토리_드롭다운_최근시간", "히스토리_드롭다운_오래된시간");
        SetChoices(_dropDownRight, "히스토리_드롭다운_전체모드", "히스토리_드롭다운_싱글모드", "히스토리_드롭다운_경쟁모드");
        // Bound before SortList, whose InitData call makes the list need its cells.
        _historyScroll.OnFill = OnFillHistoryList;
        // Matches the first choice in both drop-downs, which SetChoices has just set to 0.
        SortList(SORT_LEFTTYPE.NEW, SORT_RIGHTTYPE.ALL);
    }

    private void SetChoices(DropDown list, params string[] keys)
    {
        list.Options = keys.Select(StringHelper.GetString).ToList();
        // Set silently because Setup sorts once at its end; no sorting is wanted while the
        // drop-downs are still being filled.
        list.SetSilently(0);
        // Both drop-downs are read whichever of them changed, so a new order keeps the chosen mode
        // and the other way round.
        list.Changed = _ => SortList((SORT_LEFTTYPE)_dropDownLeft.Value, (SORT_RIGHTTYPE)_dropDownRight.Value);
    }

    // ---- the list ----

    private static ChapterCommonInfoData? ChapterOf(GameHistoryInfo run) => Table.Get<TableChapterCommon>().GetData(run.ChapterId);
    /// <summary>
    /// A run whose chapter is unknown is no race, and neither is one in an event chapter; both fall
    /// under SINGLE, so each run belongs to exactly one of the two modes.
    /// </summary>
    private static bool IsRace(GameHistoryInfo run) => ChapterOf(run)?.ChapterState == ChapterType.Multi;

    private void SortList(SORT_LEFTTYPE order, SORT_RIGHTTYPE mode)
    {
        var runs = mode switch
        {
            SORT_RIGHTTYPE.SINGLE => Data.HistoryController.dataList.Where(run => !IsRace(run)),
            SORT_RIGHTTYPE.MULTI => Data.HistoryController.dataList.Where(IsRace),
            _ => Data.HistoryController.dataList,
        };
        // Both sorts are stable: runs that ended at the same moment keep the order of the source.
        var sorted = order == SORT_LEFTTYPE.OLD ? runs.OrderBy(run => run.EndTime) : runs.OrderByDescending(run => run.EndTime);
        curDataList = sorted.ToList();

        _emptyHistory.SetActive(curDataList.Count == 0);
        _rightContents.SetActive(curDataList.Count > 0);
        // Without this reset, Select(0) would return early if row 0 had been selected before, and
        // the details would still be those of the old list.
        curSelectIndex = -1;
        _historyScroll.InitData(curDataList.Count, firstSetting: true);
        // With no runs there is no row 0 to read; the details are hidden instead.
        if (curDataList.Count > 0) Select(0);
    }

    private void OnFillHistoryList(int index, ScrollItem item)
    {
        var row = (GameHistoryListElement)item;
        row.Setup(curDataList[index], ChapterOf(curDataList[index]), index, Select);
        row.SetSelect(index == curSelectIndex);
    }

    private void Select(int index)
    {
        if (index == curSelectIndex) return;
        curSelectIndex = index;
        // Comes after the new index is stored, since OnFillHistoryList marks a row by comparing
        // with it.
        _historyScroll.UpdateVisible();
        SetHistoryInfo(curDataList[index]);
    }

    // ---- one run ----

    private void SetHistoryInfo(GameHistoryInfo run)
    {
        ShowCharacter(run);
        ShowChapter(run, ChapterOf(run));
        ShowResult(run);

        // OfType drops null entries, so cells and cards get only pieces that exist. The same list
        // also goes to the card cells as what was worn.
        var pieces = run.Equipment.OfType<UserEquipment>().ToList();
        // The callback captures this run's own list. It is replaced before InitData sets the new
        // count, so that no index is used on the list of the run before.
        _equipScroll.OnFill = (i, cell) => ((GameHistoryEquipElement)cell).Setup(pieces[i]);
        _equipScroll.InitData(pieces.Count, firstSetting: false);

        // A deck of a, b, a becomes a with 2 and b with 1, so three cards fill two cells. A
        // missing list counts as empty.
        var cards = Counted(run.DeckList);
        _deckEmptyObj.SetActive(cards.Count == 0);
        _deckScroll.OnFill = (i, cell) => ((GameHistoryCardElement)cell).Setup(cards[i].Id, cards[i].Count, pieces);
        _deckScroll.InitData(cards.Count, firstSetting: false);

        var snacks = Counted(run.InstanceBuffList);
        _snackEmptyObj.SetActive(snacks.Count == 0);
        _buffScroll.OnFill = (i, cell) => ((GameHistorySnackElement)cell).Setup(snacks[i].Id, snacks[i].Count);
        _buffScroll.InitData(snacks.Count, firstSetting: false);
    }

    /// <summary>
    /// The time is turned into local time first. The invariant culture keeps calendar and
    /// separators the same whatever the language of the device.
    /// </summary>
    internal static string DateText(DateTime time) =>
        string.Format(CultureInfo.InvariantCulture, "{0:yyyy.MM.dd HH:mm}", TimeManager.ToLocalTime(time));

    /// <summary>Each thing once, in the order in which it came first, and how often it was there.</summary>
    private static List<(string Id, int Count)> Counted(List<string>? ids) =>
        (ids ?? []).GroupBy(id => id).Select(same => (same.Key, same.Count())).ToList();

    private void ShowResult(GameHistoryInfo run)
    {
        bool isClear = run.ClearType == Define.ChapterClearType.CHAPTER_CLEAR;
        _clearIcon.SetActive(isClear);
        _retireIcon.SetActive(!isClear);
        _scoreText.Text = util.ToCurrency(run.TotalScore);
        _playEndTimeText.Text = DateText(run.EndTime);

        var stage = GetStageName(run.StageType);
        // Only a game over names the stage where the run ended. Any ending besides these two
        // leaves the text empty, while the retire icon is still shown.
        _resultText.Text = run.ClearType switch
        {
            Define.ChapterClearType.CHAPTER_CLEAR => StringHelper.GetString("공용스트링_클리어"),
            Define.ChapterClearType.GAME_OVER => StringHelper.GetStringFormat("아웃게임_히스토리_사망정보", run.StageId, stage),
            _ => "",
        };
    }

    private void ShowCharacter(GameHistoryInfo run)
    {
        var hero = Table.Get<TableCharacterData>().GetData(run.Character.Id);
        _nameText.Text = StringHelper.GetString(hero?.NameKey ?? "");
        _levelText.Text = $"Lv.{run.Character.Level}";

        var skin = Table.Get<TableCharacterSkinData>().GetCharacterSkinData(run.Character.CurrentSkinId);
        _skinNameText.Text = skin == null ? "" : $"({StringHelper.GetString(skin.Name)})";
        if (skin != null) _charImage.SetSprite("Atlas_Character_Full", $"C_{skin.Resources}_FullSD");

        // These must stand in the order of PlayerStats.Four, because the loop pairs them by index.
        // They come from the run's own record, not from the character as it is now.
        int[] values = [run.AtkValue, run.DefValue, run.HPStatValue, run.LuckValue];
        foreach (var (i, stat) in PlayerStats.Four.Index()) _statInfos[i].Setup(stat, values[i]);
        _statInfos[4].Setup("최대체력", run.MaxHP);
    }

    private void ShowChapter(GameHistoryInfo run, ChapterCommonInfoData? chapter)
    {
        bool isRace = chapter?.ChapterState == ChapterType.Multi;
        // The parent is switched rather than the label, so whatever else lies under it disappears
        // as well when the run was no race.
        _playTimeText.Object.Parent!.SetActive(isRace);
        if (isRace) _playTimeText.Text = StringHelper.TimeToStrHMS(run.PlayTime);

        _chapterImage.Object.SetActive(chapter != null);
        // Without a chapter the labels are emptied, as they would otherwise keep the words of the
        // run shown before.
        if (chapter == null)
        {
            _chapterText.Text = "";
            _chapterModeText.Text = "";
            _chapterGradeText.Text = "";
            return;
        }
        _chapterImage.SetSprite("Atlas_ChapterTitle", chapter.Image);
        _chapterText.Text = StringHelper.GetString(chapter.Chapter_Name);
        _chapterModeText.Text = StringHelper.GetChapterName(chapter.ChapterState);
        // The source of the grade depends on the kind of chapter: a race takes it from the chapter
        // id, an event has a fixed text, and the rest use NightmareGrade.
        _chapterGradeText.Text = chapter.ChapterState switch
        {
            ChapterType.Multi => RacerLook.Grade(run.ChapterId),
            ChapterType.Event => StringHelper.GetString("공용스트링_없음"),
            _ => StringHelper.GetStringFormat("히스토리_난이도_난이도정보_싱글", LobbyChapterTitle.GradeName(chapter.NightmareGrade)),
        };
    }

    private static string GetStageName(StageType type)
    {
        // Gives the last part of a string key: EnemyBoss leads to "스테이지명칭_보스전투".
        var name = type switch
        {
            StageType.EnemyNormal => "일반전투",
            StageType.EnemyElite => "엘리트전투",
            StageType.EnemyBoss => "보스전투",
            StageType.Shelter => "쉼터",
            StageType.Event => "이벤트",
            StageType.StartPoint => "물음표",
            StageType.Cook => "푸드트럭",
            _ => null,
        };
        // A stage type not listed above gives an empty name instead of a lookup with half a key.
        return name == null ? "" : StringHelper.GetString("스테이지명칭_" + name);
    }

    public void OnClickClose() => Close();
}

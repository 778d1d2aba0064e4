/*
 * Announces a season with its chapters, snack, lantern and the time left. Setup reads everything
 * from the table rows that belong to the season id and keeps the chapter list, the chosen index
 * and the snack for the buttons. The arrows move the index and call SetChapter, which redraws only
 * the chapter's part.
 */
namespace Vantor.Client;

/// <summary>A season of the race has begun: where it leads, the snack that goes with it,
/// and the lantern that everybody gets.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_NewSeasonStart_Popup")]
public sealed class MultiModeNewSeasonPopup : UIBasePopup
{
    private Label _textTitleName = null!, _limitText = null!, _seasonBuffName = null!, _seasonBuffDesc = null!, _equipName = null!;
    private Image _imageChapter = null!, _seasonBuffImage = null!;
    private SceneObject _chapterLock = null!, _arrows = null!;
    private ItemSlot _seasonEquipment = null!;
    private TimeTracker _seasonTime = null!;
    [NotCloned] private InstanceBuffData? _snackData;
    [NotCloned] private List<ChapterForm> curChapterFormList = [];
    private int curSelectIndex;

    public void Setup(int seasonId)
    {
        // An unknown season leaves nothing to show, so the popup closes itself before any field is
        // touched.
        if (Table.Get<TableCommonMultiPlayInfo>().GetData(seasonId) is not { } season)
        {
            Close();
            return;
        }

        _textTitleName.Text = StringHelper.GetStringFormat("아웃게임_새시즌팝업_타이틀", StringHelper.GetString(season.Season_Name));
        // Back to the first chapter, as a popup that is set up again could hold an index beyond
        // the new list.
        curSelectIndex = 0;
        curChapterFormList = DslUtil.ParseChapterForm(season.ChapterID);
        // With a single chapter the arrows would lead back to the same one, so they are hidden.
        _arrows.SetActive(curChapterFormList.Count > 1);
        SetChapter();

        // Stored even when null: OnClickSnack then opens nothing, where it would otherwise show
        // the snack of an earlier Setup.
        _snackData = Table.Get<TableInstanceBuff>().GetData(season.SeasonCook);
        if (_snackData != null)
        {
            _seasonBuffImage.SetSprite("Atlas_InstanceBuff", _snackData.Resources);
            _seasonBuffName.Text = StringHelper.GetInstanceBuffName(_snackData);
            _seasonBuffDesc.Text = StringHelper.GetInstanceBuffDesc(_snackData);
        }

        if (Table.Get<TableEquipment>().GetSeasonEquipment(seasonId) is { } lantern)
        {
            _seasonEquipment.SetEquipment(lantern, index: -1, action: null, reinforceValue: 1, transcendenceValue: 0);
            _equipName.Text = StringHelper.GetString(lantern.Name);
        }
        _seasonTime.SetTargetTimeUtc(season.SeasonEndTime);
    }

    public void SetChapter()
    {
        if (curChapterFormList.ElementAtOrDefault(curSelectIndex) is not { } form) return;
        var chapter = Table.Get<TableChapterCommon>().GetData(form.chapterID);
        // A missing chapter row costs only the picture; lock and level come from the form and are
        // still set.
        if (chapter != null) _imageChapter.SetSprite("Atlas_ChapterTitle", chapter.Image);
        _chapterLock.SetActive(Player.GetUserLevel() < form.limitLevel);
        _limitText.Text = StringHelper.GetStringFormat("아웃게임_경쟁모드_등장챕터조건", form.limitLevel);
    }

    public void OnClickChapterLeftArrow() => Turn(-1);
    public void OnClickChapterRightArrow() => Turn(1);

    private void Turn(int by)
    {
        // The added count makes the step wrap at both ends: with 2 chapters, left from 0 gives (0
        // - 1 + 2) % 2 = 1, and right from 1 gives 4 % 2 = 0... that is, the first again.
        curSelectIndex = (curSelectIndex + by + curChapterFormList.Count) % curChapterFormList.Count;
        SetChapter();
    }

    public void OnClickSnack()
    {
        if (_snackData != null) UIManager.Instance.PushPopup<SnackViewPopup>()?.Setup(_snackData);
    }
}

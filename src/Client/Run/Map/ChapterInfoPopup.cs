using System.Collections;

namespace Vantor.Client;

/// <summary>A look at the whole way, also from a battle; in a race with the faces of all racers and the player's place.
/// Nothing is changed here.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_Info_Popup")]
public sealed class ChapterInfoPopup : UIBasePopup
{
    /// <summary>How far along the way the boss comes into sight (1 is its end).</summary>
    private const float BossSeenFrom = .9f;
    /// <summary>The panel's, alone and in a race.</summary>
    private const float Height = 400, RaceHeight = 520;

    private InfiniteScroll stageListScroll = null!;
    private ScrollArea _rect = null!;
    private Image BG_R = null!, BG_L = null!;
    private Label _chapterName = null!;
    private AlertBoss _bossThumbnail = null!;
    private RaceFaces _thumbnails = null!;
    private SceneObject _panel = null!, _myRankInfo = null!;
    private Label _rank = null!;
    private CharacterThumbnail _myThumbnail = null!;

    [NotCloned] private ChapterInfo _map = new();

    public void Setup(ChapterInfo chapterInfo)
    {
        _map = chapterInfo;
        if (Table.Get<TableChapterCommon>().GetData(_map.Id) is { } row)
        {
            ChapterPictures.Show(row, BG_L, BG_R);
            _chapterName.Text = StringHelper.GetString(row.Chapter_Name);
        }

        var race = RunOrNone?.GameType == Define.GameType.Multi ? MultiPlayManager.Instance.CurrentMultiGameInfo : null;
        _myRankInfo.SetActive(race != null);
        _panel.Box.Height = race != null ? RaceHeight : Height;
        _thumbnails.Clear();

        int count = _map.StageList.Count;
        int current = _map.ClearList.Count + 1;
        stageListScroll.AdditionalItemCount = count + 2;
        stageListScroll.OnFill = Fill;
        stageListScroll.InitData(count, firstSetting: true);

        _bossThumbnail.Setup(_map.StageList.Find(stage => stage.Type == StageType.EnemyBoss), () => _rect.NormalizedX = 1);
        _rect.Changed = at => _bossThumbnail.Object.SetActive(at.X <= BossSeenFrom);
        Run(ScrollTo(current - 1, count));
        if (race != null) Run(ShowRacers(race));

        void Fill(int i, ScrollItem item)
        {
            var stage = _map.StageList[i];
            bool isClear = _map.ClearList.Contains(stage.Id);
            bool isQuestion = _map.RandomBlockList?.Contains(stage.Id) == true;
            ((MultiModeStageItem)item).Setup(stage, isClear, current, isQuestion, hasFaces: race != null);
        }
    }

    /// <summary>Shows where all racers are, and the player's place among them, as long as the popup is open.</summary>
    private IEnumerator ShowRacers(MultiplayGameInfo race)
    {
        _myThumbnail.Setup(Player.CurrentCharacterId, Player.GetCurrentSkinData(), islock: false, onClick: null);
        while (!stageListScroll.CheckInitComplete()) yield return null;

        _thumbnails.FollowAll(race, stageListScroll.GetScrollItems());
        while (true)
        {
            int place = 1 + MultiPlayManager.GetCurrentRankList(race).FindIndex(racer => racer.UserId == race.UserId);
            _rank.Text = StringHelper.GetStringFormat("인게임팝업_간이챕터맵_경쟁모드_순위", place);
            yield return Wait.Seconds(1);
        }
    }

    private IEnumerator ScrollTo(int place, int count)
    {
        while (!stageListScroll.CheckInitComplete()) yield return null;
        if (_rect.Content is not { } content) yield break;

        float hidden = MathF.Max(0, content.Box.Width - _rect.Viewport.Size.X);
        int first = place >= count - 5 ? count - 6 : place;   // near the end the last six are in sight
        content.Box.X = -Math.Clamp(content.Box.Width / count * first, 0, hidden);
        _bossThumbnail.Object.SetActive(hidden > 0 && _rect.NormalizedX <= BossSeenFrom);
    }

    public void OnClickChapterDetailInfo() => _ = ChapterDetailInfoPopup.Open(_map.Id);
}

/// <summary>A stage in small, to look at.</summary>
public sealed class MultiModeStageItem : ScrollItem
{
    private Image _stageImage = null!;
    private Label _stageText = null!;
    private SceneObject _clearMark = null!, _currentMark = null!, _arrow = null!;

    /// <param name="hasFaces">the player's own face tells where the player is, and needs the arrow's room</param>
    public void Setup(UserStage stage, bool isClear, int currentId, bool isQuestion, bool hasFaces)
    {
        bool isHidden = isQuestion && !isClear && stage.Id != currentId;
        _stageImage.SetSprite("Atlas_Common", isHidden ? "Icon_Stage_Question" : util.GetStageTypeImage(stage.Type));
        _stageText.Text = StringHelper.GetStringFormat("인게임_챕터맵_스테이지", stage.Id);
        _clearMark.SetActive(isClear);
        _currentMark.SetActive(stage.Id == currentId);
        _arrow.SetActive(!hasFaces);
    }
}

/// <summary>A chapter's name, how hard it is, and what is told of it.</summary>
[UIResourceKey("Prefab/Chapter/Chapter_Detail_Info_Popup")]
public sealed class ChapterDetailInfoPopup : UIBasePopup
{
    private Label _name = null!, _difficulty = null!, _info = null!;

    public static async Task Open(int chapterId) =>
        (await UIManager.Instance.PushPopupAsync<ChapterDetailInfoPopup>())?.Setup(chapterId);

    private void Setup(int chapterId)
    {
        if (Table.Get<TableChapterCommon>().GetData(chapterId) is not { } row)
        {
            Log.Warning($"유효한 챕터가아닙니다 ChapterID: {chapterId}");
            return;
        }
        _name.Text = StringHelper.GetString(row.Chapter_Name);
        _difficulty.Text = row.ChapterState == ChapterType.Multi
            ? RacerLook.Grade(chapterId)
            : StringHelper.GetStringFormat("히스토리_난이도_난이도정보_싱글", LobbyChapterTitle.GradeName(row.NightmareGrade));
        _info.Text = StringHelper.GetString(row.NightmareInfoString);
    }
}

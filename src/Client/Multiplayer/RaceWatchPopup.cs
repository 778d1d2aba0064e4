/*
 * Shows a race from outside on its road, and lists who stands at one stage of it. Setup fills the
 * fixed parts and starts Watch, which waits for the scroll's rows, hands them to RaceFaces,
 * scrolls to the leader and counts down until the race ends and the popup closes.
 * ChapterPlayerInfoPopup, opened by a tap on a face, is a snapshot: it reads the play time once
 * and does not follow the race.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>A race seen from outside, on its own road: who is where, and what the player's part in it was worth.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_Watch_Popup")]
public sealed class RaceWatchPopup : UIBasePopup
{
    private MultiPlayRankList _rankList = null!;
    private RaceFaces _racers = null!;
    private InfiniteScroll stageListScroll = null!;
    private ScrollArea _rect = null!;
    private Image BG_R = null!, BG_L = null!;
    private Label _result = null!, _time = null!;
    private SceneObject _goResult = null!;

    public void Setup(MultiplayGameInfo race)
    {
        // Without chapter info there is no road to draw, so the popup closes before anything is
        // set up. Past this point InGameInfo is known to be set, which RacerLook.Sum relies on.
        if (race.InGameInfo is not { ChapterInfo: { } map } game)
        {
            Close();
            return;
        }

        if (Table.Get<TableChapterCommon>().GetData(map.Id) is { } row) ChapterPictures.Show(row, BG_L, BG_R);
        _goResult.SetActive(game.ClearType != Define.ChapterClearType.NONE);
        if (_goResult.ActiveSelf) _result.Text = RacerLook.Sum(race);
        _rankList.Setup(race);
        // Faces from an earlier showing are children of the scroll's rows, so they are taken home
        // before the rows are filled again.
        _racers.Clear();

        int count = map.StageList.Count;
        stageListScroll.AdditionalItemCount = count + 2;   // a row for each stage: faces stand on all of them
        stageListScroll.OnFill = (i, item) =>
        {
            // The row index picks the stage, but the cleared ones are listed by stage id, not by
            // index.
            var stage = map.StageList[i];
            ((MultiModeStageItem)item).Setup(stage, map.ClearList.Contains(stage.Id), currentId: 0, isQuestion: false, hasFaces: true);
        };
        stageListScroll.InitData(count, firstSetting: true);
        Run(Watch(race, game));
    }

    private IEnumerator Watch(MultiplayGameInfo race, InGameInfoSimple game)
    {
        while (!stageListScroll.CheckInitComplete()) yield return null;
        // The rows are fetched after the wait because FollowAll looks them up by position: stage 1
        // is the first item.
        var stages = stageListScroll.GetScrollItems();
        _racers.FollowAll(race, stages);
        ShowFirst(race, stages.Count);

        while (Now <= game.EndTime)
        {
            _time.Text = StringHelper.TimeToStrHMS((long)(game.EndTime - Now).TotalSeconds, "");
            yield return Wait.Seconds(1);
        }
        Close();
    }

    /// <summary>The road opens where the first racer is.</summary>
    private void ShowFirst(MultiplayGameInfo race, int stages)
    {
        if (_rect.Content is not { } content) return;

        // Needs at least one racer in the ranking.
        var first = MultiPlayManager.GetCurrentRankList(race)[0];
        int stage = MultiPlayManager.StageOf(race, first, MultiPlayManager.PlayTime(race));

        float view = _rect.Viewport.Size.X;
        // Centres the left edge of the stage's column, within the road's ends. With a road 2000
        // wide, 10 stages and a view of 600, stage 5 lies at 800 and X becomes -500; stage 1 gives
        // 0, and stage 10 is held at -1400. The inner Max keeps the upper limit from going below 0
        // on a road narrower than the view, where Math.Clamp would throw.
        float at = (stage - 1) * content.Box.Width / stages;
        content.Box.X = -Math.Clamp(at - view / 2, 0, MathF.Max(0, content.Box.Width - view));
    }
}

/// <summary>Who is at a stage of a race.</summary>
[UIResourceKey("Prefab/Multi_Mode/MultiMode_Stage_Popup")]
public sealed class ChapterPlayerInfoPopup : UIBasePopup
{
    private InfiniteScroll _list = null!;
    private SceneObject _root = null!;
    private Label _title = null!;

    public static async Task Open(MultiplayGameInfo race, int stage) =>
        (await UIManager.Instance.PushPopupAsync<ChapterPlayerInfoPopup>())?.Setup(race, stage);

    private void Setup(MultiplayGameInfo race, int stage)
    {
        double now = MultiPlayManager.PlayTime(race);
        var ranks = MultiPlayManager.GetCurrentRankList(race);
        var here = ranks.FindAll(racer => MultiPlayManager.StageOf(race, racer, now) == stage);

        _title.Text = StringHelper.GetStringFormat("인게임_챕터맵_스테이지", stage);
        _root.FitRows(here.Count, pitch: 56, frame: 74);
        // The rank is the place in the whole race, not among those here: if the second and the
        // fifth share a stage, the rows say 2 and 5.
        _list.OnFill = (i, row) => ((StageRacerItem)row).Setup(race, here[i], ranks.IndexOf(here[i]) + 1, now);
        _list.InitData(here.Count, firstSetting: true);
    }
}

/// <summary>A racer in a list.</summary>
public sealed class StageRacerItem : ScrollItem
{
    private Image _icon = null!, _frame = null!;
    private Image[] _medals = [];
    private Label _rank = null!, _name = null!, _state = null!;
    private SceneObject _mine = null!;

    public void Setup(MultiplayGameInfo race, MultiplayUser racer, int rank, double now)
    {
        _icon.ShowFace(racer, racer.StateAt(now));
        _frame.Color = RacerLook.Colour(race, racer);
        // Medals count from 0 and ranks from 1. With three medals, rank 2 lights the second and
        // shows no number, while rank 4 lights none and shows "4".
        foreach (var (i, medal) in _medals.Index()) medal.Object.SetActive(i + 1 == rank);
        _rank.Text = rank > _medals.Length ? $"{rank}" : "";
        _name.Text = Markup.Escape(racer.Nickname);
        _state.Text = RacerLook.Outcome(racer, now);
        _mine.SetActive(racer.UserId == race.UserId);
    }
}

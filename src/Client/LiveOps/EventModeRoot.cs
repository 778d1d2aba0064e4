/*
 * Shows time-limited festival chapters one card at a time and leads into the chosen one.
 * EventModeRoot.Setup fills the list that the rest of the page reads; the arrows move
 * _selectIndex, and Show hands the chapter at that index to EventModeElement. The element works
 * out whether the festival is open and how many plays are left, passes the verdict to its panel,
 * and builds one EventModeElementCondition for each need while it is closed. OnTop and OnRefresh
 * repeat only Show, so they keep the list and index as they are.
 */
using System.Collections;

namespace Vantor.Client;

/// <summary>The festivals: chapters that are open for a while only. One is shown at a time.</summary>
[UIResourceKey("Prefab/Event_Mode/EventMode_ChapterInfo_List")]
public sealed class EventModeRoot : UIBasePage
{
    private EventModeElement _curChapterElement = null!;
    private SceneObject _arrowRoot = null!, _miniGuide = null!;
    private Image _bgL = null!, _bgR = null!;

    [NotCloned] private List<ChapterCommonInfoData> chapterDatas = [];
    private int _selectIndex;

    public void Setup()
    {
        var now = Now;
        // Only the end is checked, so a festival that has yet to start is listed too. Where the
        // condition parses to null the comparison is false and the chapter drops out, which
        // EventModeElement.Setup relies on.
        chapterDatas = Table.Get<TableChapterCommon>()
            .GetChapterListByType(ChapterType.Event, Data.isHideCheat)
            .FindAll(row => now < DslUtil.ParseOpenCondition(row.Open_Condition)?.End);
        _selectIndex = 0;
        _arrowRoot.SetActive(chapterDatas.Count > 1);
        _curChapterElement.Object.SetActive(chapterDatas.Count > 0);
        // Who left while one festival made room for another would find it half gone.
        _curChapterElement.Object.Get<ClipPlayer>()!.Show("EventMode_Chapter_Title_R_out", time: 0);
        if (chapterDatas.Count > 0) Show();

        // Advice is for players who know the first two chapters.
        var played = Player.ClearChapterList;
        _miniGuide.SetActive(played.Exists(chapter => chapter.Id == 1) && played.Exists(chapter => chapter.Id == 2));
        UIEventManager.Instance.ProcessUIEvent(UIEventManager.UIEventTiming.LobbyRoot);
    }

    private void Show()
    {
        var chapter = chapterDatas[_selectIndex];
        _curChapterElement.Setup(chapter, this);
        ChapterPictures.Show(chapter, _bgL, _bgR);
    }

    public void OnClickRightArrow() => Slide(1, leavesTo: "R", comesFrom: "L");
    public void OnClickLeftArrow() => Slide(-1, leavesTo: "L", comesFrom: "R");

    private void Slide(int step, string leavesTo, string comesFrom)
    {
        // Adding the count keeps the sum from going below zero: with three chapters, a step of -1
        // from 0 gives (0 - 1 + 3) % 3 = 2. An empty list would divide by zero, but Setup hides
        // the arrows below two chapters.
        _selectIndex = (_selectIndex + step + chapterDatas.Count) % chapterDatas.Count;
        // The index has already moved, while the card is filled only after the out clip. A second
        // quick tap ends the first slide, so the card goes straight to the latest index.
        Stop(nameof(SlideCard));
        Run(SlideCard(leavesTo, comesFrom));
    }

    private IEnumerator SlideCard(string leavesTo, string comesFrom)
    {
        var clips = _curChapterElement.Object.Get<ClipPlayer>();
        yield return util.WaitAnimation(clips, $"EventMode_Chapter_Title_{leavesTo}_out");
        Show();
        yield return util.WaitAnimation(clips, $"EventMode_Chapter_Title_{comesFrom}_in");
    }

    public void OnClickInventory() => _ = InventoryPopup.Open();

    /// <summary>A new day brings new visits.</summary>
    public override void OnRefresh()
    {
        if (chapterDatas.Count > 0) Show();
    }

    public override void OnTop()
    {
        base.OnTop();
        OnRefresh();   // back from the shop, the player may have what a festival asks for
    }

    public override Define.LobbyState? Feature => Define.LobbyState.EventMode;
}

/// <summary>A festival: when it is, who waits at its end, what it asks for, and how often it can still be entered.</summary>
public sealed class EventModeElement : Component
{
    private Puppet _boss = null!;
    private Label _name = null!, _termText = null!, _completeText = null!, _playCountText = null!;
    private SceneObject _contentRoot = null!;
    private EventModeElementCondition _condition = null!;
    private SetOutPanel _panel = null!;

    [NotCloned] private readonly List<EventModeElementCondition> condintionList = [];

    public void Setup(ChapterCommonInfoData chapter, UIViewController page)
    {
        var player = Player;
        var race = MultiPlayManager.Instance;
        var now = Now;
        bool isOpen = chapter.CheckUsingEventMode(player, race.MultiPlaySeasonExp, race.MultiplayRiftGrade, player.GetItemCount, now);
        // Not null here, because EventModeRoot.Setup keeps no chapter whose condition parses to
        // null.
        var condition = DslUtil.ParseOpenCondition(chapter.Open_Condition)!;

        ShowBoss(chapter, isOpen);
        _name.Text = StringHelper.GetString(chapter.Chapter_Name);
        _completeText.Text = StringHelper.GetString(chapter.Event_string);
        _termText.Object.SetActive(!condition.End.IsEndless());
        _termText.Text = StringHelper.Range(Local(condition.Start), Local(condition.End), to: " ~ ");

        bool hasPlays = chapter.CheckPlayCount(player, now);
        _playCountText.Object.SetActive(isOpen && chapter.PlayCount > 0);
        // No record counts as no plays. With a limit of 3, one play leaves 2, and five plays leave
        // 0 rather than -2.
        int played = player.ClearChapterList.Find(record => record.Id == chapter.Id)?.PlayCount ?? 0;
        int left = Math.Max(0, chapter.PlayCount - played);
        _playCountText.Text = StringHelper.GetStringFormat("이벤트모드_남은횟수", left, chapter.PlayCount);

        SetConditionList(isOpen ? [] : OpenNeed.Of(condition));
        // The text for unmet needs is the fallback. An open festival can only be refused for its
        // plays, and before the start the date is named even if other needs are unmet too.
        var whyNot = "이벤트모드_조건_해금조건안내";
        if (isOpen) whyNot = "토스트_이벤트모드_플레이불가";
        else if (now < condition.Start) whyNot = "이벤트모드_조건_미오픈";
        _panel.Setup(chapter, isOpen && hasPlays, page, StringHelper.GetString(whyNot));

        static string Local(DateTime time) => $"{TimeManager.ToLocalTime(time):yyyy.MM.dd HH:mm}";
    }

    private void ShowBoss(ChapterCommonInfoData chapter, bool isOpen)
    {
        var boss = LobbyChapterTitle.Boss(chapter);
        _boss.Object.SetActive(boss != null);
        if (boss != null) _boss.Data = World.Assets.Get<PuppetData>(boss);
        _boss.Look = isOpen ? null : Looks.Silhouette;
    }

    private void SetConditionList(List<OpenNeed> needs)
    {
        // Only clones are in the list, so the template _condition survives to be cloned below.
        // Setup runs on every Show, and without this step the lines would pile up.
        foreach (var old in condintionList) old.Object.Destroy();
        condintionList.Clear();

        foreach (var need in needs)
        {
            var line = _condition.Object.Clone(_contentRoot).Get<EventModeElementCondition>()!;
            line.Object.SetActive(true);
            line.Setup(need);
            condintionList.Add(line);
        }
    }
}

/// <summary>One thing that a festival asks for. What has to be owned can be looked at.</summary>
public sealed class EventModeElementCondition : Component
{
    private SceneObject _lackObj = null!, _completeObj = null!, _btnObj = null!;
    private Label _conditionText = null!;
    [NotCloned] private ItemForm? data;

    public void Setup(OpenNeed need)
    {
        // Null for a need without an item; such a line gets no info button.
        data = need.Item;
        _lackObj.SetActive(!need.IsMet);
        _completeObj.SetActive(need.IsMet);
        _btnObj.SetActive(data != null);
        _conditionText.Text = need.Tell("이벤트모드_조건_");
        _conditionText.Color = Theme.Of(World).Colors[need.IsMet ? "text" : "worse"];
    }

    public void OnClickItemInfo()
    {
        if (data != null) ItemInfoPopup.TellAbout(data);
    }
}

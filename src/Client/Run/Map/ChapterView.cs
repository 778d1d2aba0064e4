using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>The map of a run: its stages along one way, from left to right, to the boss.</summary>
public sealed class ChapterView : Component, ISizeAware
{
    /// <summary>From one stage to the next.</summary>
    private const float SlotPitch = 190;
    /// <summary>From the left edge to where a long way begins.</summary>
    private const int FirstStep = 20;
    /// <summary>How far along the map the boss comes into sight (1 is its end).</summary>
    private const float BossSeenFrom = .8f;
    /// <summary>How far the land behind the road moves at the most.</summary>
    private const float MostDrift = 120;
    private const double ClearDelay = .3, SlotDelay = .05;

    private InfiniteScroll stageListScroll = null!;
    private ScrollArea _rect = null!;
    private Image BG_R = null!, BG_L = null!;
    private AlertBoss _bossThumbnail = null!;
    private Group _canvasGroup = null!;
    private SceneObject _miniGuide = null!, _land = null!, _ground = null!;
    private StageCard _stageCard = null!;
    /// <summary>The others in a race.</summary>
    private RaceFaces _racers = null!;

    [NotCloned] private Chapter_Root _page = null!;
    [NotCloned] private Road _road = null!;
    [NotCloned] private SceneObject _night = null!;
    /// <summary>By the place of their stage; one that the list has not made yet is missing.</summary>
    [NotCloned] private SingleModeStageItem?[] _stageInfos = [];
    [NotCloned] private ChapterInfo _map = new();
    /// <summary>The last victory has still to be shown.</summary>
    [NotCloned] private bool _isClearState;

    private ClipPlayer Animation => Object.Get<ClipPlayer>()!;
    /// <summary>The slot of a stage, by its number from 1.</summary>
    private SingleModeStageItem? Slot(int stage) => _stageInfos.ElementAtOrDefault(stage - 1);
    private SingleModeStageItem? Current => Slot(_map.CurrentStageID);

    public IEnumerator Setup(Chapter_Root page, ChapterInfo chapterInfo, bool isClear, bool isStageStart)
    {
        _page = page;
        _map = chapterInfo;
        _isClearState = isClear;
        _canvasGroup.Alpha = 0;
        if (Table.Get<TableChapterCommon>().GetData(_map.Id) is { } chapter) ChapterPictures.Show(chapter, BG_L, BG_R);
        _bossThumbnail.Setup(_map.StageList.Find(stage => stage.Type == StageType.EnemyBoss), () => _rect.NormalizedX = 1);
        FillList();
        while (!stageListScroll.CheckInitComplete()) yield return null;

        LayRoad(isClear);
        _rect.Changed = at => LookFrom(at.X);
        ScrollToCurrent();
        LookFrom(_rect.NormalizedX);
        ShowNext();
        SetMiniGameGuide();
        ShowRacers();
        _canvasGroup.Alpha = 1;
        _page.Object.Get<Canvas>()?.ComeUp();   // the tap that left the last stage must not enter the next one

        if (isClear) StageClearAni();
        else SetFocus();

        yield return null;   // the tap that led here may still be ending a lesson
        MapTutorial.Offer(_page, _map);

        if (isStageStart) Run(StageSetting());
        else Animation.Play("Chapter_Stage_in");
    }

    private void ShowRacers()
    {
        if (RunOrNone?.GameType != Define.GameType.Multi) return;
        if (MultiPlayManager.Instance.CurrentMultiGameInfo is not { } race) return;

        _racers.Follow(race, () => race.Players, PlaceOf);

        (SceneObject, Vector2)? PlaceOf(int stage, int racer) =>
            Slot(stage) is { } slot ? (slot._firstFloor, slot.PlaceOfRacer(racer)) : null;
    }

    // ---- the road ----

    /// <summary>One road for all stages, and over the land the night that still lies ahead.
    /// It comes from the left edge and goes on behind the boss.</summary>
    private void LayRoad(bool isClear)
    {
        var ground = _ground.Clone(_rect.Content!);
        ground.SetActive(true);
        ground.MoveToFirst();
        _road = ground.GetInChildren<Road>()!;
        _night = ground.Find("Night")!;

        var stages = _stageInfos.OfType<SingleModeStageItem>().Select(PlaceOnRoad).ToList();
        var first = stages[0];
        var last = stages[^1];
        _road.Lay(
        [
            first + new Vector2(-1100, -10),
            first + new Vector2(-760, -10),
            first + new Vector2(-380, -40),
            first + new Vector2(-190, 20),
            .. stages,
            last + new Vector2(200, 30),
            last + new Vector2(500, 60),
            last + new Vector2(900, 60),
            last + new Vector2(1300, 60),
        ]);

        var now = isClear ? Slot(_map.CurrentStageID - 1) ?? Current : Current;
        if (now != null) WarmRoad(now, seconds: 0);
    }

    private Vector2 PlaceOnRoad(SingleModeStageItem slot) => _road.Box.FromWorld(slot.Body.Box.WorldPoint);

    /// <summary>The warmth goes with the player, and the night draws back.</summary>
    public void WarmRoad(SingleModeStageItem to, float seconds)
    {
        float goal = PlaceOnRoad(to).X + 20;
        if (seconds > 0) _road.Object.TweenValue(_road.WarmTo, goal, seconds, Set, Eases.InOutSine);
        else Set(goal);

        void Set(float x)
        {
            _road.WarmTo = x;
            _night.Box.X = x + 100;
        }
    }

    /// <summary>The land lies further away than the road, and moves less.
    /// The boss is pointed at as long as it is out of sight.</summary>
    private void LookFrom(float at)
    {
        float room = _rect.Viewport.Size.X;
        float spare = Math.Clamp((BG_L.Box.Width + BG_R.Box.Width - room) / 2, 0, MostDrift);
        bool isLong = _rect.Content is { } way && way.Box.Width > room;
        _land.Box.X = isLong ? (.5f - at) * 2 * spare : 0;
        _bossThumbnail.Object.SetActive(isLong && at <= BossSeenFrom);
    }

    /// <summary>The window has another shape.</summary>
    public void OnSizeChanged()
    {
        if (_road != null) Run(LookAgain());
    }

    private IEnumerator LookAgain()
    {
        yield return null;
        SetMargins();
        stageListScroll.ApplyDataTo(stageListScroll.ItemCount, newCount: 0, InfiniteScroll.Direction.Left);
        _road.Object.Destroy();
        LayRoad(_isClearState);
        ScrollToCurrent();   // a narrow window may have cut the player off
        LookFrom(_rect.NormalizedX);
    }

    private void FillList()
    {
        int count = _map.StageList.Count;
        _stageInfos = new SingleModeStageItem?[count];
        stageListScroll.AdditionalItemCount = count + 2;   // a row for each stage: lines join them all
        stageListScroll.OnFill = OnFillItem;
        SetMargins();
        stageListScroll.InitData(count + 2, firstSetting: true);
    }

    /// <summary>A short way stands in the middle.</summary>
    private void SetMargins()
    {
        float spare = _rect.Viewport.Size.X - (_map.StageList.Count + 1) * SlotPitch;
        stageListScroll.LeftPadding = spare > 0 ? (int)(spare / 2) : FirstStep;
        stageListScroll.RightPadding = spare > 0 ? stageListScroll.LeftPadding - (int)SlotPitch : 0;
    }

    /// <summary>The boss stands one place further along; two places stay empty.</summary>
    private void OnFillItem(int index, ScrollItem row)
    {
        var slot = (SingleModeStageItem)row;
        int count = _map.StageList.Count;
        bool isEmpty = index == count - 1 || index > count;
        if (isEmpty)
        {
            slot.SetupNullStage();
            return;
        }

        int place = Math.Min(index, count - 1);
        _stageInfos[place] = slot;
        slot._parent = this;
        Show(slot, _map.StageList[place]);
    }

    private void Show(SingleModeStageItem slot, UserStage stage)
    {
        var position = _map.StagePositionList.ElementAtOrDefault(_map.StageList.IndexOf(stage)) ?? new();
        slot.Setup(stage, _map.ClearList.Contains(stage.Id), _map.CurrentStageID, position, _isClearState);
    }

    /// <summary>Keeps two stages of the way behind in sight, and the boss when it is near.</summary>
    private void ScrollToCurrent()
    {
        int count = _map.StageList.Count;
        int current = _map.CurrentStageID;
        if (current <= 3 || _rect.Content is not { } content) return;

        int row = _map.StageList.FindIndex(stage => stage.Id == current) - 2;
        if (current >= count - 4) row = count - 5;
        float hidden = MathF.Max(0, content.Box.Width - _rect.Viewport.Size.X);
        content.Box.X = -Math.Clamp(SlotPitch * row, 0, hidden);
        stageListScroll.UpdateVisible();
    }

    // ---- how it moves ----

    public void StageClearAni() => Run(PlayClearAni());

    private IEnumerator PlayClearAni()
    {
        yield return Wait.Seconds(ClearDelay);
        while (IsInStage()) yield return null;

        var won = Slot(_map.CurrentStageID - 1);
        if (won != null)
        {
            SoundManager.Instance.PlayFx("tab.wav");
            yield return won.Play("Slot_Clear");
            yield return won.Play("Slot_Clear_Safe");
        }
        _isClearState = false;   // a slot that is filled anew from now on has the player there
        if (Current is { } next) yield return next.BecomeCurrent(won);
        SetFocus();

        static bool IsInStage()
        {
            var ui = UIManager.Instance;
            return ui.Find<RestPopup>() != null || ui.Find<CookPopup>() != null || ui.Find<EventPopup>() != null;
        }
    }

    /// <summary>The first look at the map: its stages come up one after the other.</summary>
    private IEnumerator StageSetting()
    {
        while (UIManager.Instance.FindPopup<ChapterStageStart>() != null) yield return null;
        Animation.Play("Chapter_Stage_First_Setting");
        foreach (var slot in _stageInfos.OfType<SingleModeStageItem>())
        {
            slot.Run(slot.PlayStageSetting());
            yield return Wait.Seconds(SlotDelay);
        }
    }

    public IEnumerator PlayOut() => util.WaitAnimation(Animation, "Chapter_Stage_out");

    /// <summary>The player comes back to the map without having gone anywhere.</summary>
    public void PlayIn() => Animation.Play("Chapter_Stage_in");

    public void SetFocus()
    {
        if (Current is { } slot) UIManager.Instance.SetTutorialFingerFocus(FingerFocusType.Stage_Select, slot.Body, _page);
    }

    private void SetMiniGameGuide() => _miniGuide.SetActive(Player.ClearChapterList.Exists(chapter => chapter.Id == 1));

    /// <summary>Tells at the foot of the map of the stage that comes next.</summary>
    private void ShowNext()
    {
        var chapter = Table.Get<TableChapterCommon>().GetData(_map.Id);
        _stageCard.Setup(_map.GetCurrentStage(), DslUtil.ParseYamlStageRewardInfo(chapter?.RewardInfo ?? ""));

        int most = TheRun.ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.RandomBlockChangeCount);
        _stageCard.ShowReroll(Current?.CanReroll == true, TheRun.RandomBlockChangeCount, most);
    }

    public void OnClickAgain() => Current?.OnClickStageReroll();

    /// <summary>The button beside the stage's name does what a tap on the stage does.</summary>
    public void OnClickEnter() => Current?.OnClickStageStart();

    /// <summary>Another stage was drawn in the place of one behind a question mark.</summary>
    public void RerollUserStage(UserStage stage)
    {
        int place = _map.StageList.FindIndex(held => held.Id == stage.Id);
        if (place < 0)
        {
            Log.Error("Not Exist UserStage : " + stage.Id);
            return;
        }

        _map.StageList[place] = stage;
        if (_stageInfos[place] is not { } slot)
        {
            Log.Error("Not Exist targetStage : " + stage.Id);
            return;
        }

        Show(slot, stage);
        slot.RerollStage();
        if (stage.Id == _map.CurrentStageID) ShowNext();
    }
}

/// <summary>Tells at the foot of the map what waits next, and what a victory brings.</summary>
public sealed class StageCard : Component
{
    /// <summary>How wide the description is alone, and beside the rewards.</summary>
    private const float WideWords = 640, NarrowWords = 420;

    private Image _icon = null!;
    private Label _title = null!, _desc = null!;
    private SceneObject _badges = null!, _card = null!, _snack = null!, _chest = null!, _again = null!, _tile = null!;
    private Label _badgeCount = null!, _left = null!;

    /// <param name="rewards">what the chapter's battles give</param>
    public void Setup(UserStage? stage, StageRewardInfoParseData? rewards)
    {
        Object.SetActive(stage != null);
        if (stage == null) return;
        _icon.SetSprite("Atlas_Common", util.GetStageTypeImage(stage.Type));

        var kind = EnumUtil.GetDescription(stage.Type);
        _title.Text = StringHelper.GetString("스테이지이름_" + kind);
        _desc.Text = stage.Monsters.Count > 0 ? NameFoes(stage) : StringHelper.GetString("스테이지설명_" + kind);

        var gains = stage.Type switch
        {
            StageType.EnemyNormal => rewards?.Normal,
            StageType.EnemyElite => rewards?.Elite,
            _ => null,
        };
        _badgeCount.Text = $"{gains?.Badge + TheRun.GetMoreBadges(Player)}";
        _badges.SetActive(gains is { Badge: > 0 });
        _card.SetActive(gains is { Card: > 0 });
        _snack.SetActive(gains is { InstanceBuffProb: > 0 });
        _chest.SetActive(stage.Type == StageType.EnemyBoss);
        _desc.Box.Width = gains == null && !_chest.ActiveSelf ? WideWords : NarrowWords;
    }

    private static string NameFoes(UserStage stage) => StringHelper.ListOf(stage.Monsters
        .OrderBy(foe => foe.Key)
        .Select(foe => StringHelper.GetString(util.GetMonster(foe.Value)?.Name ?? foe.Value))
        .Distinct());

    /// <summary>Another stage can be drawn under the stage's sign, which makes room for the button.</summary>
    public void ShowReroll(bool can, int left, int most)
    {
        _again.SetActive(can);
        _again.Get<Button>()!.SetButtonGrayScale(left <= 0);
        _left.Text = $"{left}/{most}";
        _tile.Box.Scale = new(can ? .54f : 1);
        _tile.Box.Y = can ? 30 : 0;
    }
}

/// <summary>The boss at the edge of the screen, as long as it is out of sight: a tap goes there.</summary>
public sealed class AlertBoss : Component
{
    private Image _bossImg = null!;
    private Atlas _atlas = null!;
    [NotCloned] private Action? _onClick;

    public void Setup(UserStage? stage, Action onClick)
    {
        _onClick = onClick;
        _bossImg.Sprite = BossPicture(_atlas, stage);
    }

    public void OnClick() => _onClick?.Invoke();

    internal static Sprite? BossPicture(Atlas atlas, UserStage? stage)
    {
        var boss = stage?.Monsters.Values
            .Where(id => id.Length > 0)
            .Select(util.GetMonster)
            .LastOrDefault(monster => monster?.Type == MonsterType.Boss);
        return boss != null ? atlas[boss.Figure + "_Thumbnail"] : null;
    }
}

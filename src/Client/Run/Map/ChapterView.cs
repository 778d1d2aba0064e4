using System.Collections;

namespace Vantor.Client;

/// <summary>The map of a run: its stages along one way, from left to right, to the boss.</summary>
public sealed class ChapterView : Component
{
    private const float SlotPitch = 190, BossSeenFrom = .8f, MostDrift = 120, BossHeight = 212, RaceStrip = 66;
    private const double ClearDelay = .3, SlotDelay = .05;

    private InfiniteScroll stageListScroll = null!;
    private ScrollArea _rect = null!;
    private Image BG_R = null!, BG_L = null!;
    private AlertBoss _bossThumbnail = null!;
    private Group _canvasGroup = null!;
    private ClipPlayer Animation => Object.Get<ClipPlayer>()!;
    private SceneObject _miniGuide = null!, _land = null!;
    private StageCard _stageCard = null!;
    /// <summary>The others in a race.</summary>
    private RaceFaces _racers = null!;

    [NotCloned] private Chapter_Root _page = null!;
    /// <summary>By the place of their stage; one that the list has not made yet is missing.</summary>
    [NotCloned] private SingleModeStageItem?[] _stageInfos = [];
    [NotCloned] private ChapterInfo _map = new();
    /// <summary>The last victory has still to be shown.</summary>
    [NotCloned] private bool _isClearState;

    private static MultiplayGameInfo? Race => RunOrNone?.GameType == Define.GameType.Multi ? MultiPlayManager.Instance.CurrentMultiGameInfo : null;
    private SingleModeStageItem? Current => _stageInfos.ElementAtOrDefault(_map.CurrentStageID - 1);

    public IEnumerator Setup(Chapter_Root page, ChapterInfo chapterInfo, bool isClear, bool isStageStart)
    {
        (_page, _map, _isClearState) = (page, chapterInfo, isClear);
        _canvasGroup.Alpha = 0;
        var key = Table.Get<TableChapterCommon>().GetData(_map.Id)?.Image ?? "";
        foreach (var (half, side) in (ReadOnlySpan<(Image, char)>)[(BG_R, 'R'), (BG_L, 'L')]) half.Sprite = World.Assets.Get<Sprite>(ChapterPictures.Map(key, side));
        _bossThumbnail.Setup(_map.StageList.Find(stage => stage.Type == StageType.EnemyBoss), () => _rect.NormalizedX = 1);
        FillList();
        while (!stageListScroll.CheckInitComplete()) yield return null;

        var shown = _stageInfos.OfType<SingleModeStageItem>().ToList();
        for (int i = 0; i < shown.Count; i++) shown[i]._next = shown.ElementAtOrDefault(i + 1);
        PaintRoad(shown, isClear);
        _rect.Changed = at => LookFrom(at.X);
        ScrollToCurrent();
        LookFrom(_rect.NormalizedX);
        ShowNext();
        SetMiniGameGuide();
        // The racers' strip lies over the upper edge of the road.
        _bossThumbnail.Box.Y = Race == null ? BossHeight : BossHeight - RaceStrip;
        Object.Find("Way")!.Box.Y = Race == null ? 0 : -RaceStrip / 3;
        if (Race is { } race) _racers.Follow(race, () => race.Players, (stage, i) => _stageInfos.ElementAtOrDefault(stage - 1) is { } slot ? (slot._firstFloor, slot.PlaceOfRacer(i)) : null);
        _canvasGroup.Alpha = 1;

        if (isClear) StageClearAni(); else SetFocus();
        yield return null;   // the tap that led here may still be ending a lesson
        MapTutorial.Offer(_map);
        if (isStageStart) Run(StageSetting());
        else Animation.Play("Chapter_Stage_in");
    }

    private void PaintRoad(List<SingleModeStageItem> shown, bool isClear)
    {
        var o = new SceneObject("RoadArt", _rect.Content!);
        o.Box.Fill();
        o.MoveToFirst();
        var art = o.Add<RoadArt>();
        int now = _map.CurrentStageID;
        art.Paint([.. shown.Select(slot => new RoadArt.Halt(art.Box.FromWorld(slot.Body.Box.WorldPoint), slot._stage.Type.ToString(), slot._stage.Id <= now, slot._stage.Id == now))]);
    }

    /// <summary>The land lies further away than the road, and moves less. The boss is pointed at as long as it is out of sight.</summary>
    private void LookFrom(float at)
    {
        float room = _rect.Viewport.Size.X, spare = Math.Clamp((BG_L.Box.Width + BG_R.Box.Width - room) / 2, 0, MostDrift);
        bool isLong = _rect.Content is { } way && way.Box.Width > room;
        _land.Box.X = isLong ? (.5f - at) * 2 * spare : 0;
        _bossThumbnail.Object.SetActive(isLong && at <= BossSeenFrom);
    }

    private void FillList()
    {
        int count = _map.StageList.Count;
        _stageInfos = new SingleModeStageItem?[count];
        stageListScroll.AdditionalItemCount = count + 2;   // a row for each stage: lines join them all
        stageListScroll.OnFill = OnFillItem;
        // A short way stands in the middle.
        float spare = _rect.Viewport.Size.X - (count + 1) * SlotPitch;
        if (spare > 0) (stageListScroll.LeftPadding, stageListScroll.RightPadding) = ((int)(spare / 2), (int)(spare / 2 - SlotPitch));
        stageListScroll.InitData(count + 2, true);
    }

    /// <summary>The boss stands one place further along; two places stay empty.</summary>
    private void OnFillItem(int index, ScrollItem row)
    {
        var slot = (SingleModeStageItem)row;
        int count = _map.StageList.Count, place = index == count ? count - 1 : index;
        if (index == count - 1 || index > count) { slot.SetupNullStage(); return; }
        _stageInfos[place] = slot;
        slot._parent = this;
        Show(slot, _map.StageList[place]);
    }

    private void Show(SingleModeStageItem slot, UserStage stage)
    {
        int place = _map.StageList.IndexOf(stage);
        slot.Setup(stage, _map.ClearList.Contains(stage.Id), _map.CurrentStageID, _map.StagePositionList.ElementAtOrDefault(place) ?? new(), _isClearState);
    }

    /// <summary>Keeps two stages of the way behind in sight, and the boss when it is near.</summary>
    private void ScrollToCurrent()
    {
        int count = _map.StageList.Count, current = _map.CurrentStageID;
        if (current <= 3 || _rect.Content is not { } content) return;
        int row = current >= count - 4 ? count - 5 : _map.StageList.FindIndex(stage => stage.Id == current) - 2;
        float hidden = MathF.Max(0, content.Box.Width - _rect.Viewport.Size.X);
        content.Box.X = -Math.Clamp(SlotPitch * row, 0, hidden);
        stageListScroll.UpdateVisible();
    }

    // ---- how it moves ----

    public void StageClearAni() => Run(PlayClearAni());

    private IEnumerator PlayClearAni()
    {
        yield return Wait.Seconds(ClearDelay);
        var ui = UIManager.Instance;
        while (ui.Find<RestPopup>() != null || ui.Find<CookPopup>() != null || ui.Find<EventPopup>() != null) yield return null;
        var won = _stageInfos.ElementAtOrDefault(_map.CurrentStageID - 2);
        if (won != null)
        {
            yield return won.Play("Slot_Clear");
            yield return won.Play("Slot_Clear_Safe");
            won.Run(won.SetClearSequentialLineColor());
        }
        if (Current is { } next) yield return next.BecomeCurrent(won);
        _isClearState = false;
        SetFocus();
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

    public IEnumerator PlayOut() => util.WaitAnimation(Animation, "Chapter_Stage_out", null);
    /// <summary>The player comes back to the map without having gone anywhere.</summary>
    public void PlayIn() => Animation.Play("Chapter_Stage_in");

    public void SetFocus() { if (Current is { } slot) UIManager.Instance.SetTutorialFingerFocus(FingerFocusType.Stage_Select, slot.Body, _page); }
    private void SetMiniGameGuide() => _miniGuide.SetActive(Player.ClearChapterList.Exists(chapter => chapter.Id == 1));

    private void ShowNext()
    {
        _stageCard.Setup(_map.GetCurrentStage(), DslUtil.ParseYamlStageRewardInfo(Table.Get<TableChapterCommon>().GetData(_map.Id)?.RewardInfo ?? ""));
        bool can = Current?._canReroll == true;
        var again = _stageCard.Object.Find("Again")!;
        again.SetActive(can);
        var run = TheRun;
        if (run.ChapterOptionInfo.TryGetValue(ChapterOptionInfoType.RandomBlockChangeCount, out int rerolls)) again.FindDeep("Left")!.Get<Label>()!.Text = $"{run.RandomBlockChangeCount}/{rerolls}";
        var tile = _stageCard.Object.Find("Tile")!;
        tile.Box.Scale = new(can ? .54f : 1); tile.Box.Y = can ? 30 : 0;
    }

    public void OnClickAgain() => Current?.OnClickStageReroll();

    /// <summary>The button beside the stage's name does what a tap on the stage does.</summary>
    public void OnClickEnter() => Current?.OnClickStageStart();

    /// <summary>Another stage was drawn in the place of one behind a question mark.</summary>
    public void RerollUserStage(UserStage stage)
    {
        int place = _map.StageList.FindIndex(held => held.Id == stage.Id);
        if (place < 0) { Log.Error("Not Exist UserStage : " + stage.Id); return; }
        _map.StageList[place] = stage;
        if (_stageInfos[place] is not { } slot) { Log.Error("Not Exist targetStage : " + stage.Id); return; }
        Show(slot, stage);
        slot.RerollStage();
        if (stage.Id == _map.CurrentStageID) ShowNext();
    }
}

/// <summary>Tells at the foot of the map what waits next, and what a victory brings.</summary>
public sealed class StageCard : Component
{
    private Image _icon = null!;
    private Label _title = null!, _desc = null!;
    private const float WideWords = 640, NarrowWords = 420;

    private SceneObject _badges = null!, _card = null!, _snack = null!, _chest = null!;

    /// <param name="rewards">what the chapter's battles give</param>
    public void Setup(UserStage? stage, StageRewardInfoParseData? rewards)
    {
        Object.SetActive(stage != null);
        if (stage == null) return;
        _icon.SetSprite("Atlas_Common", util.GetStageTypeImage(stage.Type));
        _title.Text = StringHelper.GetString("스테이지이름_" + EnumUtil.GetDescription(stage.Type));
        _desc.Text = stage.Monsters.Count > 0
            ? string.Join(", ", stage.Monsters.OrderBy(m => m.Key).Select(m => StringHelper.GetString(util.GetMonster(m.Value)?.Name ?? m.Value)).Distinct())
            : StringHelper.GetString("스테이지설명_" + EnumUtil.GetDescription(stage.Type));
        var gains = stage.Type switch { StageType.EnemyNormal => rewards?.Normal, StageType.EnemyElite => rewards?.Elite, _ => null };
        _badges.Find("Count")!.Get<Label>()!.Text = $"{gains?.Badge}"; _card.Find("Count")!.Get<Label>()!.Text = "1";
        _badges.SetActive(gains is { Badge: > 0 });
        _card.SetActive(gains is { Card: > 0 });
        _snack.SetActive(gains is { InstanceBuffProb: > 0 });
        _chest.SetActive(stage.Type == StageType.EnemyBoss);
        _desc.Box.Width = gains == null && !_chest.ActiveSelf ? WideWords : NarrowWords;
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
        var boss = stage?.Monsters.Values.Where(id => id.Length > 0).Select(util.GetMonster).LastOrDefault(monster => monster?.Type == MonsterType.Boss);
        return boss?.Sprite.Split('/') is [_, var name, ..] ? atlas[name + "_Thumbnail"] : null;
    }
}

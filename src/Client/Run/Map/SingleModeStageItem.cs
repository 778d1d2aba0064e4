using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>One stage on the map, and the way from it to the next. The stage at which the player stands can be entered.</summary>
public sealed class SingleModeStageItem : ScrollItem
{
    private const float BossScale = 1.4f, StoneGap = 19, WalkSeconds = .6f;

    private SceneObject _slot = null!, _goQuestionMark = null!, _goRerollButton = null!, _goMyPlayerPivot = null!;
    private ClipPlayer _animator = null!, _buttonAnimator = null!;
    /// <summary>Where the others in a race stand.</summary>
    public SceneObject _firstFloor = null!;
    private CurvedLine _vectorLine = null!, _road = null!;
    private Image _stageImage = null!, _bossImg = null!;
    private Label _stageText = null!, _nameText = null!, _textRerollCount = null!;
    private Button _buttonSelect = null!, _rerollButton = null!;
    private ChapterStageListElite _goElitMonster = null!;
    private Atlas _thumnailAtlas = null!;
    /// <summary>The heights at which a stage can stand.</summary>
    private SceneObject[] _positions = [];

    [NotCloned] public SingleModeStageItem? _next;
    [NotCloned] public ChapterView? _parent;
    [NotCloned] public UserStage _stage = new();
    private StagePositionInfo _positionInfo = new();
    private bool _isClear, _isCurrent, _isQuestion;
    [NotCloned] private Routine? _reroll;
    private bool IsBoss => _stage.Type == StageType.EnemyBoss;
    public SceneObject Body => _slot;
    [NotCloned] public bool _canReroll;

    /// <summary>Three in a row over the stage; beside the player's hero, and above the names of an elite's monsters.</summary>
    public Vector2 PlaceOfRacer(int i)
    {
        const int row = 3, pitch = 42, besideHero = 100;
        return new((_goMyPlayerPivot.ActiveSelf ? besideHero : 0) + ((i % row + 1) % row - 1) * pitch, i / row * pitch + (_goElitMonster.Object.ActiveSelf ? _goElitMonster.Box.Height : 0));
    }

    public void SetupNullStage() => _slot.SetActive(false);

    /// <param name="isClearState">the victory over the stage before the current one is about to be shown</param>
    public void Setup(UserStage stage, bool isClear, int currentId, StagePositionInfo position, bool isClearState)
    {
        _slot.SetActive(true);
        (_stage, _isClear, _isCurrent, _positionInfo) = (stage, isClear, stage.Id == currentId, position);
        _isQuestion = TheRun.ChapterInfo?.RandomBlockList?.Contains(stage.Id) == true;
        _goQuestionMark.SetActive(_isQuestion && !_isCurrent && !isClear);
        _goRerollButton.SetActive(false);
        _canReroll = _isQuestion && _isCurrent && !TheRun.IsStageBegun;
        if (TheRun.ChapterOptionInfo.TryGetValue(ChapterOptionInfoType.RandomBlockChangeCount, out int rerolls))
        {
            _textRerollCount.Text = $"{TheRun.RandomBlockChangeCount}/{rerolls}";
            _rerollButton.SetButtonGrayScale(TheRun.RandomBlockChangeCount <= 0);
        }
        _stageImage.SetSprite("Atlas_Common", util.GetStageTypeImage(stage.Type));
        _bossImg.Object.SetActive(IsBoss && stage.Monsters.Count > 0);
        _bossImg.Object.SetActive(false);
        _stageText.Text = StringHelper.GetStringFormat("인게임_챕터맵_스테이지", stage.Id);
        _nameText.Text = _goQuestionMark.ActiveSelf ? "?" : StringHelper.GetString("스테이지이름_" + EnumUtil.GetDescription(stage.Type));
        // The card of the boss's stage lies where its name would be.
        _stageText.Object.SetActive(!IsBoss || !_isCurrent);
        _nameText.Object.SetActive(_stageText.Object.ActiveSelf);

        bool showElite = stage.Type == StageType.EnemyElite && !_isCurrent && !_isQuestion && !isClear;
        _goElitMonster.Object.SetActive(false);
        if (showElite) _nameText.Text = string.Join(", ", stage.Monsters.OrderBy(m => m.Key).Select(m => StringHelper.GetString(util.GetMonster(m.Value)?.Name ?? m.Value)).Distinct());
        (_goMyPlayerPivot.Box.X, _goMyPlayerPivot.Box.Scale) = (IsBoss ? -70 : 0, new(IsBoss ? 1 / BossScale : 1));

        // The player stands where the last victory was, until it has been shown.
        bool justWon = isClearState && stage.Id + 1 == currentId;
        _goMyPlayerPivot.SetActive(isClearState ? justWon : _isCurrent);
        _slot.Box.Scale = new(IsBoss && stage.Monsters.Count > 0 ? BossScale : 1);
        _slot.Box.Y = IsBoss ? -14 : -20 + (stage.Id % 2 == 0 ? -34 : 34) + (4.5f - position.Index) * 4;
        ShowFigures(isClear);
        _animator.Play(RestingState(isClearState, justWon));
        _vectorLine.SetColor(Color(isClear && !justWon));
    }

    [NotCloned] private readonly List<SceneObject> _figures = [];

    /// <summary>Who waits there stands on the road, as far as the map tells it already.</summary>
    private void ShowFigures(bool isClear)
    {
        foreach (var old in _figures) old.Destroy();
        _figures.Clear();
        bool hidden = _isQuestion && !_isCurrent;
        if (_stage.Type == StageType.Cook && !hidden && !isClear && World.Assets.Get<Atlas>(Atlas.Address("Atlas_Event"))?["SnackTruck"] is { } truck)
        {
            AddFigure(truck, .27f, new(68, 30), false);
            return;
        }
        if (isClear || hidden || !(_isCurrent || IsBoss || _stage.Type == StageType.EnemyElite)) return;
        var names = _stage.Monsters.OrderBy(m => m.Key).Select(m => util.GetMonster(m.Value)?.Sprite.Split('/') is [_, var name, ..] ? name : "").Where(name => name.Length > 0).ToList();
        foreach (var (i, name) in names.Index().Reverse())
            if (_thumnailAtlas[name] is { } sprite)
            {
                if (IsBoss) AddFigure(sprite, .5f, new((names.Count - 1 - i) * -70 + (_isCurrent ? 34 : 0), 34), true);
                else if (_isCurrent) AddFigure(sprite, MathF.Min(.43f, 100 / sprite.Size.X), new(76 + i * 42, 6 - i * 16), true);
                else AddFigure(sprite, MathF.Min(.36f, 84 / sprite.Size.X), new(names.Count > 1 ? i * 36 - 8 : 6, 38), true);
            }
    }

    private void AddFigure(Sprite sprite, float scale, Vector2 feet, bool behind)
    {
        var o = new SceneObject("Figure", _slot);
        o.Box.Place(new(.5f, .5f), feet, sprite.Size * scale, new(.5f, 0));
        var image = o.Add<Image>();
        image.Sprite = sprite;
        o.MoveToFirst();
        _figures.Add(o);
    }

    private string RestingState(bool isClearState, bool justWon) =>
        IsBoss ? _isClear ? "Slot_Boss_Clear_Safe" : _isCurrent && !isClearState ? "Slot_Boss_Select_idle" : "Slot_Boss_Safe"
        : _isClear ? justWon ? "Slot_Select_idle" : "Slot_Clear_Safe"
        : _isCurrent && !isClearState ? "Slot_Select_idle"
        : _isQuestion ? "Slot_QuestionMark_idle" : "Slot_Normal_Safe";

    // ---- the way to the next stage ----

    private static SkiaSharp.SKColor Color(bool isClear) => Theme.Of(World.Current).Colors[isClear ? "gold" : "rim"];

    /// <summary>The road, and on it a row of stones to the next stage. It comes from the left edge and goes on behind the boss.</summary>
    public void SetStageLines()
    {
        var here = _road.Box.FromWorld(_slot.Box.WorldPoint);
        var next = _next != null ? _road.Box.FromWorld(_next._slot.Box.WorldPoint) : here + new Vector2(Box.Width * 2, 0);
        var way = Bend(here, next);
        _road.SetPoints(_stage.Id == 1 ? [here - new Vector2(Box.Width * 2, 0), .. way] : way);
        _vectorLine.Object.SetActive(_next != null);
        _vectorLine.SetPoints(way, (int)((next - here).Length() / StoneGap));
    }

    private static Vector2[] Bend(Vector2 from, Vector2 to)
    {
        Vector2 lean = new((to.X - from.X) / 4, 0), rise = new(0, (to.Y - from.Y) * .1f);
        return [from, from + lean + rise, to - lean - rise, to];
    }

    /// <summary>The way that was won lights up, piece by piece.</summary>
    public IEnumerator SetClearSequentialLineColor()
    {
        for (int i = 0; i < _vectorLine.Segments; i++)
        {
            _vectorLine.SetColor(i, Color(true));
            yield return Wait.Seconds(.01);
        }
    }

    // ---- how it moves ----

    public IEnumerator Play(string state) => util.WaitAnimation(_animator, state, null);

    /// <summary>After a victory the player comes here, along the stones from the stage that was won.</summary>
    public IEnumerator BecomeCurrent(SingleModeStageItem? from)
    {
        foreach (var other in _parent!.Object.GetAll<SingleModeStageItem>()) if (other != this) other._goMyPlayerPivot.SetActive(false);
        _goMyPlayerPivot.SetActive(true);
        if (from != null) yield return Walk(from._goMyPlayerPivot.Box.WorldPoint);
        if (IsBoss)
        {
            yield return Play("Slot_Boss_Select");
            yield return Play("Slot_Boss_Select_idle");
        }
        else if (_isQuestion) yield return Reveal();
        else
        {
            yield return Play("Slot_Select");
            _animator.Play("Slot_Select_idle");
        }
    }

    private IEnumerator Walk(Vector2 from)
    {
        const int steps = 4;
        const float hop = 16;
        var hero = _goMyPlayerPivot.Box;
        var home = hero.Position;
        hero.WorldPoint = from;
        var start = hero.Position;
        _goMyPlayerPivot.Tween(WalkSeconds, t => hero.Position = Vector2.Lerp(start, home, t) + new Vector2(0, MathF.Abs(MathF.Sin(t * steps * MathF.PI)) * hop), Eases.InOutSine);
        yield return Wait.Seconds(WalkSeconds);
        hero.Position = home;
    }

    /// <summary>The question mark spins and shows what it hid.</summary>
    private IEnumerator Reveal()
    {
        _goRerollButton.SetActive(false);
        _buttonSelect.Interactable = false;
        yield return Play("Slot_Select_Roulette");
        
        yield return Play("Slot_Select");
        _buttonSelect.Interactable = true;
        _animator.Play("Slot_Select_idle");
    }

    public void RerollStage()
    {
        _reroll?.Stop();
        _reroll = Run(Reveal());
    }

    public IEnumerator PlayStageSetting()
    {
        if (IsBoss) { yield return Play("Slot_Boss_Safe"); yield break; }
        if (!_isQuestion)
        {
            yield return Play("Slot_First_in");
            yield return Play("Slot_Fix");
        }
        if (!_isCurrent) { _animator.Play(_isQuestion ? "Slot_QuestionMark_idle" : "Slot_Normal_Safe"); yield break; }
        yield return Play("Slot_Select");
        _animator.Play("Slot_Select_idle");
    }

    // ---- taps ----

    public void OnClickStageStart()
    {
        _buttonAnimator.Play(_isCurrent ? "Button_Success" : "Button_Fail");
        if (_isCurrent && !_isClear) Run(StartEventStage());
    }

    private IEnumerator StartEventStage()
    {
        UIManager.Instance.CloseTutorialFingerFocus(FingerFocusType.Stage_Select);
        UIManager.Instance.FindHud<Hud_Battle>()?.HideAd();
        util.PushLockPacketPopup();
        yield return _parent!.PlayOut();
        // Not a routine of this slot: the map goes when the next one is drawn.
        _ = Enter(_stage, _parent);
    }

    private static async Task Enter(UserStage stage, ChapterView map)
    {
        var ui = UIManager.Instance;
        switch (stage.Type)
        {
            case StageType.Cook: if (await ui.PushAsync<CookPopup>() is { } truck) truck.Run(truck.Setup()); break;
            case StageType.Event: if (await ui.PushAsync<EventPopup>() is { } story) story.Run(story.Setup(stage)); break;
            case StageType.Shelter: (await ui.PushAsync<RestPopup>())?.Setup(stage, TheRun.UserDeckList); break;
            default:
                util.HideLockPacketPopup();
                NetworkManager.Instance.Request("ingame/battle-start", new BattleStart { StageID = stage.Id, ChapterID = TheRun.ChapterInfo!.Id }, () => { if (map.Alive() != null) map.PlayIn(); });
                break;
        }
    }

    public void OnClickStageReroll()
    {
        if (TheRun.RandomBlockChangeCount <= 0) { UIManager.Instance.SetToastMessage("토스트_믈음표블록리롤횟수없음"); return; }
        _ = Ask(_stage.Id);

        static async Task Ask(int stageId) => (await UIManager.Instance.PushPopupAsync<CommonConsumeBadgePopup>())?.Setup("구매팝업_인게임_리롤_뱃지소모", TheRun.GetBadgePrice(ChapterOptionInfoType.RandomStageRerollPrice), null,
            () => NetworkManager.Instance.Request("ingame/stage-reroll", new StageReroll { StageId = stageId }), null);
    }
}

/// <summary>Names the monsters of an elite stage.</summary>
public sealed class ChapterStageListElite : Component
{
    private Label _names = null!;

    public void Setup(IEnumerable<string> monsters) => _names.Text = string.Join("\n", monsters.Distinct());
}

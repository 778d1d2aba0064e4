using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>One stage on the map: its medal, its lamp, and who or what waits there.
/// The stage at which the player stands can be entered.</summary>
public sealed class SingleModeStageItem : ScrollItem
{
    private const float BossScale = 1.4f, WalkSeconds = .6f;
    /// <summary>From the middle of the medal to the foot of its lamp.</summary>
    private static readonly Vector2 LampPlace = new(-62, 34), BossLampPlace = new(-118, 34);

    private SceneObject _slot = null!, _goQuestionMark = null!, _goMyPlayerPivot = null!;
    private SceneObject _lamp = null!, _lit = null!, _dark = null!, _pool = null!, _camp = null!, _truck = null!;
    private ClipPlayer _animator = null!, _buttonAnimator = null!, _lampAnimator = null!;
    /// <summary>Where the others in a race stand.</summary>
    public SceneObject _firstFloor = null!;
    private Image _stageImage = null!;
    private Image[] _foes = [];
    private Label _stageText = null!, _nameText = null!;
    private Button _buttonSelect = null!;
    private Atlas _thumnailAtlas = null!;

    [NotCloned] public ChapterView? _parent;
    [NotCloned] public UserStage _stage = new();
    private bool _isClear, _isCurrent, _isQuestion;
    [NotCloned] private Routine? _reroll, _entry;

    private bool IsBoss => _stage.Type == StageType.EnemyBoss;
    /// <summary>Nobody knows yet what waits there.</summary>
    private bool IsHidden => _isQuestion && !_isCurrent && !_isClear;
    public SceneObject Body => _slot;
    /// <summary>Another stage can be drawn in its place, as long as nothing has happened here.</summary>
    public bool CanReroll => _isQuestion && _isCurrent && !TheRun.IsStageBegun;

    /// <summary>Three in a row over the stage;
    /// beside the player's hero, above the next stage and the heads of those who wait.</summary>
    public Vector2 PlaceOfRacer(int i)
    {
        const int row = 3, pitch = 42, besideHero = 100, heads = 74;
        bool isHeroHere = _goMyPlayerPivot.ActiveSelf;
        bool isFoeHere = _foes[0].Object.ActiveSelf;

        int column = (i % row + 1) % row - 1;   // in the middle, right of it, left of it
        float x = column * pitch + (isHeroHere ? besideHero : 0);
        float y = i / row * pitch + (isHeroHere || isFoeHere ? heads : 0);
        return new(x, y);
    }

    public void SetupNullStage() => _slot.SetActive(false);

    /// <param name="isClearState">the victory over the stage before the current one is about to be shown</param>
    public void Setup(UserStage stage, bool isClear, int currentId, StagePositionInfo position, bool isClearState)
    {
        _slot.SetActive(true);
        _stage = stage;
        _isClear = isClear;
        _isCurrent = stage.Id == currentId;
        _isQuestion = TheRun.ChapterInfo?.RandomBlockList?.Contains(stage.Id) == true;
        _goQuestionMark.SetActive(IsHidden);
        _stageImage.SetSprite("Atlas_Common", util.GetStageTypeImage(stage.Type));
        _stageText.Text = StringHelper.GetStringFormat("인게임_챕터맵_스테이지", stage.Id);
        _nameText.Text = Name();
        Place(position);

        // The player stands where the last victory was, until it has been shown.
        bool justWon = isClearState && stage.Id + 1 == currentId;
        bool isHere = _isCurrent && !isClearState;
        _goMyPlayerPivot.SetActive(justWon || isHere);
        ShowLamp(isClear || isHere);
        ShowThings(isComing: _isCurrent && isClearState);
        _animator.Play(RestingState(isHere, justWon));
    }

    private string Name()
    {
        if (IsHidden) return "?";
        if (_stage.Type == StageType.EnemyElite && !_isCurrent && !_isClear)
        {
            // A group has no room for its names.
            var names = Foes().Select(foe => foe.Name).Distinct().ToList();
            if (names.Count == 1) return StringHelper.GetString(names[0]);
        }
        return StringHelper.GetString("스테이지이름_" + EnumUtil.GetDescription(_stage.Type));
    }

    /// <summary>The stages stand high and low in turn, each a little off by chance.
    /// Under the boss there must be room for its name.</summary>
    private void Place(StagePositionInfo position)
    {
        float turn = _stage.Id % 2 == 0 ? -34 : 34;
        float scale = IsBoss ? BossScale : 1;
        _slot.Box.Y = IsBoss ? -14 : -20 + turn + (4.5f - position.Index) * 4;
        _slot.Box.Scale = new(scale);

        // Hero and lamp are as large at every stage.
        _goMyPlayerPivot.Box.X = IsBoss ? -70 : 0;
        _goMyPlayerPivot.Box.Scale = new(1 / scale);
        _lamp.Box.Position = (IsBoss ? BossLampPlace : LampPlace) / scale;
        _lamp.Box.Scale = new(1 / scale);
    }

    private string RestingState(bool isHere, bool justWon)
    {
        if (IsBoss && _isClear) return "Slot_Boss_Clear_Safe";
        if (IsBoss) return isHere ? "Slot_Boss_Select_idle" : "Slot_Boss_Safe";
        if (_isClear) return justWon ? "Slot_Select_idle" : "Slot_Clear_Safe";
        if (isHere) return "Slot_Select_idle";
        return _isQuestion ? "Slot_QuestionMark_idle" : "Slot_Normal_Safe";
    }

    // ---- what stands there ----

    private IEnumerable<MonsterData> Foes() => _stage.Monsters
        .OrderBy(monster => monster.Key)
        .Select(monster => util.GetMonster(monster.Value))
        .OfType<MonsterData>();

    private void ShowLamp(bool isLit)
    {
        _lit.SetActive(isLit);
        _pool.SetActive(isLit);
        _dark.SetActive(!isLit);
    }

    /// <summary>Strong monsters can be seen from afar. All others show themselves when the player arrives.</summary>
    private bool IsSeenFromAfar => !_isQuestion && (IsBoss || _stage.Type == StageType.EnemyElite);

    /// <summary>As far as the map tells it already. A camp stays;
    /// a truck has gone when it was passed, as have the beaten.</summary>
    /// <param name="isComing">the player is still on the way here</param>
    private void ShowThings(bool isComing)
    {
        _camp.SetActive(_stage.Type == StageType.Shelter && !IsHidden);
        _truck.SetActive(_stage.Type == StageType.Cook && !IsHidden && !_isClear);

        bool isHere = _isCurrent && !isComing;
        bool isWaiting = (isHere || IsSeenFromAfar) && !_isClear;
        List<Sprite> foes = isWaiting ? [.. Foes().Select(foe => _thumnailAtlas[foe.Figure]).OfType<Sprite>()] : [];
        foreach (var (i, image) in _foes.Index())
        {
            image.Object.SetActive(i < foes.Count);
            if (i < foes.Count) ShowFoe(image, foes[i], i, foes.Count, isHere);
        }
    }

    /// <param name="isHere">the player stands there, too</param>
    private void ShowFoe(Image image, Sprite picture, int i, int count, bool isHere)
    {
        float scale = .36f, widest = 84;
        var feet = new Vector2(count > 1 ? i * 36 - 8 : 6, 38);
        if (IsBoss)
        {
            scale = .5f;
            widest = float.MaxValue;
            feet = new((count - 1 - i) * -70 + (isHere ? 34 * count : 0), 34);
        }
        else if (isHere)
        {
            scale = .43f;
            widest = 100;
            feet = new(76 + i * 42, 6 - i * 16);
        }
        image.Sprite = picture;
        image.Box.Size = picture.Size * MathF.Min(scale, widest / picture.Size.X);
        image.Box.Position = feet;
    }

    // ---- how it moves ----

    public IEnumerator Play(string state) => util.WaitAnimation(_animator, state);

    /// <summary>After a victory the player comes here from the stage that was won.
    /// The lamp goes on, and those who wait show themselves.</summary>
    public IEnumerator BecomeCurrent(SingleModeStageItem? from)
    {
        foreach (var slot in _parent!.Object.GetAll<SingleModeStageItem>()) slot._goMyPlayerPivot.SetActive(slot == this);
        _parent.WarmRoad(this, WalkSeconds);
        if (IsSeenFromAfar) MakeRoom();
        if (from != null) yield return Walk(from._goMyPlayerPivot.Box.WorldPoint);

        ShowLamp(isLit: true);
        _lampAnimator.Play("Lamp_on");
        if (!IsSeenFromAfar) ShowThemselves();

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

    private void ShowThemselves()
    {
        ShowThings(isComing: false);
        var waiting = _foes.Where(foe => foe.Object.ActiveSelf);
        foreach (var (i, foe) in waiting.Index())
        {
            foe.Box.Scale = Vector2.Zero;
            foe.Object.ScaleTo(Vector2.One, .2f, Eases.OutBack, i * .07f);
        }
    }

    /// <summary>Who was seen from afar steps aside while the hero comes.</summary>
    private void MakeRoom()
    {
        var before = Array.ConvertAll(_foes, foe => (foe.Box.Position, foe.Box.Width));
        ShowThings(isComing: false);
        foreach (var (foe, (place, width)) in _foes.Zip(before))
        {
            var home = foe.Box.Position;
            foe.Box.Position = place;
            foe.Box.Scale = new(width / foe.Box.Width);
            foe.Object.MoveTo(home, WalkSeconds, Eases.InOutSine);
            foe.Object.ScaleTo(Vector2.One, WalkSeconds, Eases.InOutSine);
        }
    }

    /// <summary>The hero hops here from another stage.</summary>
    private IEnumerator Walk(Vector2 from)
    {
        const int steps = 4;
        const float hop = 16;

        var hero = _goMyPlayerPivot.Box;
        var home = hero.Position;
        hero.WorldPoint = from;
        var start = hero.Position;
        _goMyPlayerPivot.Tween(WalkSeconds, Step, Eases.InOutSine);
        yield return Wait.Seconds(WalkSeconds);
        hero.Position = home;

        void Step(float t)
        {
            float height = MathF.Abs(MathF.Sin(t * steps * MathF.PI)) * hop;
            hero.Position = Vector2.Lerp(start, home, t) + new Vector2(0, height);
        }
    }

    /// <summary>The question mark spins and shows what it hid.</summary>
    private IEnumerator Reveal()
    {
        _buttonSelect.Interactable = false;
        yield return Play("Slot_Select_Roulette");
        yield return Play("Slot_Select");
        _buttonSelect.Interactable = true;
        _animator.Play("Slot_Select_idle");
    }

    /// <summary>Another stage was drawn here, and shows itself.</summary>
    public void RerollStage()
    {
        _reroll?.Stop();
        _reroll = Run(Reveal());
    }

    /// <summary>Comes up with the others at the first look at the map.</summary>
    public IEnumerator PlayStageSetting()
    {
        if (IsBoss)
        {
            yield return Play("Slot_Boss_Safe");
            yield break;
        }

        if (!_isQuestion)
        {
            yield return Play("Slot_First_in");
            yield return Play("Slot_Fix");
        }
        if (_isCurrent) yield return Play("Slot_Select");
        _animator.Play(RestingState(_isCurrent, justWon: false));
    }

    // ---- taps ----

    public void OnClickStageStart()
    {
        _buttonAnimator.Play(_isCurrent ? "Button_Success" : "Button_Fail");

        // The answer about a lesson that has just ended lifts the lock while the map still goes out.
        bool isOnTheWay = _entry is { IsDone: false };
        if (_isCurrent && !_isClear && !isOnTheWay) _entry = Run(StartEventStage());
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
        // A race can end while the map goes out.
        if (!Data.IsInRun)
        {
            util.HideLockPacketPopup();
            return;
        }

        switch (stage.Type)
        {
            case StageType.Cook:
                if (await ui.PushAsync<CookPopup>() is { } truck) truck.Run(truck.Setup());
                break;
            case StageType.Event:
                if (await ui.PushAsync<EventPopup>() is { } story) story.Run(story.Setup(stage));
                break;
            case StageType.Shelter:
                (await ui.PushAsync<RestPopup>())?.Setup(stage, TheRun.UserDeckList);
                break;
            default:
                util.HideLockPacketPopup();
                var start = new BattleStart { StageID = stage.Id, ChapterID = TheRun.ChapterInfo!.Id };
                NetworkManager.Instance.Request("ingame/battle-start", start, () => map.Alive()?.PlayIn());
                break;
        }
    }

    public void OnClickStageReroll()
    {
        if (TheRun.RandomBlockChangeCount > 0) _ = AskForAnother(_stage.Id);
        else UIManager.Instance.SetToastMessage("토스트_믈음표블록리롤횟수없음");
    }

    private static async Task AskForAnother(int stageId)
    {
        int price = TheRun.GetBadgePrice(ChapterOptionInfoType.RandomStageRerollPrice);
        var popup = await UIManager.Instance.PushPopupAsync<CommonConsumeBadgePopup>();
        popup?.Setup("구매팝업_인게임_리롤_뱃지소모", price, title: null, Reroll, onClickCancel: null);

        void Reroll() => NetworkManager.Instance.Request("ingame/stage-reroll", new StageReroll { StageId = stageId });
    }
}

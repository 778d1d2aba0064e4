using System.Collections;
using System.Diagnostics;
using System.Numerics;

namespace Vantor.Client;

/// <summary>One battle as the player sees it. What is known of it stands in <see cref="Facts"/>;
/// the server's events wait in a queue and are shown one after the other.
/// It sits on the battle's page, whose view gives it all places and counters.</summary>
public sealed partial class Battle2 : Component
{
    public enum BattleState { NONE, PLAYER_TURN, ENEMY_TURN }

    /// <summary>What a world keeps of its battles.</summary>
    private sealed class Slot
    {
        public Battle2? Running;
        public BattleNumbers? Numbers;
        /// <summary>The table from which they were read.</summary>
        public TableStatBalance? NumbersOf;
    }

    /// <summary>The running battle; none outside of one.</summary>
    public static Battle2? _Instance => World.CurrentOrNone?.Service<Slot>().Running.Alive();

    /// <summary>What battles read from the tables, read again after these were loaded anew.</summary>
    public static BattleNumbers Numbers
    {
        get
        {
            var slot = World.Current.Service<Slot>();
            var table = Table.Get<TableStatBalance>();
            if (slot.NumbersOf != table)
            {
                slot.Numbers = BattleNumbers.FromTables();
                slot.NumbersOf = table;
            }
            return slot.Numbers!;
        }
    }

    // ---- what is known, by the names that others use ----

    public BattleFacts Facts { get; private set; } = new(new(), new(), new());
    public BattleState _battleState => Facts.Phase;
    public bool _isEnemyTurn => Facts.Phase == BattleState.ENEMY_TURN;
    /// <summary>Decided, though its last blows may still be shown: nothing more can be done.</summary>
    public bool IsOver => Facts.IsWon || _gameOverResponse != null;

    // ---- who and what stands on the screen; some of it is just leaving ----

    public PlayerInfo? _myInfo { get; private set; }
    /// <summary>In the order in which they came.</summary>
    public readonly List<PlayerInfo> _enemyList = [];
    public readonly List<SkillCardInfo> _handCardList = [];
    public BattleCardPool _cardPool { get; private set; } = null!;

    /// <summary>The boss whom the first cry names.</summary>
    private MonsterData? _boss;
    /// <summary>A request failed, and the battle is about to be set anew.</summary>
    private bool _isLost;
    /// <summary>The battle was left; its views are back in the pools.</summary>
    private bool isRelease;

    // ---- in the view ----

    public SkillCardScrollView _skillCardScrollView = null!;
    public SceneObject _goDeckp2 = null!, _goGravep2 = null!, _goVanishp2 = null!;
    private SceneObject _myPivot = null!, _cards = null!;
    private SceneObject _warningObj = null!, _cutIn = null!, _duskSky = null!, _duskSign = null!, _dark = null!;
    private SceneObject[] _enemyPivot = [], _stageClearInactiveObj = [];
    private Image _bgImage_R = null!, _bgImage_L = null!;
    private Label[] _turnCountText = [];
    /// <summary>Shakes the page, brings it nearer, fades it, darkens the field.</summary>
    private ClipPlayer _cameraEffect = null!, _near = null!, _rootAnimation = null!, _bgAnimation = null!;
    private BattleNotice _battleNotice = null!;
    private Ingame_Root _ingameRoot = null!;

    protected override void OnEnabled()
    {
        World.Service<Slot>().Running = this;
        isRelease = false;
    }

    protected override void OnDisabled() => StepDown();

    private void StepDown()
    {
        var slot = World.Service<Slot>();
        if (slot.Running == this) slot.Running = null;
    }

    // ---- start ----

    /// <summary>Sets the field as the server describes it, asks for the first turn and begins to show what comes.</summary>
    public IEnumerator StartBattle(LocalResponse.GetBattleData response)
    {
        var watch = Stopwatch.StartNew();
        Data.isFirstConnect = false;
        // A battle that begins again takes back what the last try has earned.
        if (RunOrNone is { } run) run.IngameBadge = response.MyPlayerInfo._IngameBadge;
        InitComponent(response);

        var chapter = Table.Get<TableChapterCommon>().GetData(response.ChapterId);
        if (chapter == null)
        {
            Log.Warning("몬스터 패턴씬이 아닌경우 에러 입니다.");
            chapter = Table.Get<TableChapterCommon>().GetRandomChapterCommon();
        }
        PlayMusic();
        yield return LoadBackground(chapter?.Image ?? "");

        if (response.isReconnect) NetworkManager.Instance.Request("battle/reconnect-battle", new ReconnectBattle(), LoseTrack);
        bool hasTurnAlready = response is { isReconnect: true, isMyTurn: true };
        if (!hasTurnAlready) AskForTurn();

        yield return SetCharacter();
        yield return EnemySet(response);
        yield return OpenHud(response);

        LiftCurtain();
        _rootAnimation.Play("Battle_Root_clear");
        if (!response.isReconnect)
        {
            // One after the other, once there is something to see.
            foreach (var (i, fighter) in Fighters.Index()) fighter.Run(fighter.PlayApearAni(.12f + .1f * i));
            yield return util.WaitAnimation(_cameraEffect, "UIRoot_Battlestart");
        }
        Log.Info($"battle ready after {watch.ElapsedMilliseconds} ms");
        _ingameRoot.BringInEndTurnBtn();

        // The first battle waits until its lesson is over. The lesson speaks of mana and cards, so they are there.
        bool isLessonDue = !response.isReconnect && TutorialBase.IsDue<Tutorial_05_BattleCard>();
        if (isLessonDue) yield return LayTable();
        bool isTaught = isLessonDue && TutorialBase.Offer<Tutorial_05_BattleCard>(_ingameRoot);
        if (!isTaught) Run(FinishCardTutorial());
    }

    private static void LiftCurtain()
    {
        if (UIManager.Instance.FindOverlay<CommonLoadingPopup>() is { } curtain) curtain.Run(curtain.PlayFadeOut());
    }

    /// <summary>Shows the first hand and its mana as the waiting turn will bring them.
    /// The turn itself stays in the queue.</summary>
    private IEnumerator LayTable()
    {
        double until = World.Clock.Time + 3;
        while (FirstHand() == null && World.Clock.Time < until) yield return null;

        var turn = _receiveQueue.OfType<LocalResponse.GiveTurn>().FirstOrDefault(e => e._index == 0);
        if (turn != null)
        {
            ShowTurnCount(turn.turnCount);
            SetMana(turn.mana);
        }
        if (FirstHand() is { } hand) yield return SetSkillcardCondition(hand);

        LocalResponse.GetSkillCondition? FirstHand() =>
            _receiveQueue.OfType<LocalResponse.GetSkillCondition>().FirstOrDefault(e => e.HandCardList.Count > 0);
    }

    /// <summary>The cry that begins the battle, and all that has waited for it.</summary>
    public IEnumerator FinishCardTutorial()
    {
        // Who comes back to a battle that is won only takes his reward.
        if (_enemyList.Count > 0) yield return _battleNotice.SetBattleStart(_boss);
        Run(DeferredRun());
    }

    /// <summary>Begins anew with what the server tells. The page may have shown another battle before.</summary>
    private void InitComponent(LocalResponse.GetBattleData response)
    {
        Facts = new(response, StringHelper.GetIngameInfo(), Numbers);
        _cardPool = new(_cards);
        _isNoticed = _isDealing = _isLessonDue = _isLost = _isIdle = false;
        _isResumed = response.isReconnect;
        _gameOverResponse = null;
        _finale = null;
        _treasurePlace = null;
        _enemyList.Clear();
        _handCardList.Clear();
        _receiveQueue.Clear();

        _boss = null;
        if (response.Stage.Type == StageType.EnemyBoss)
        {
            _boss = response.EnemyPlayerInfo
                .Select(monster => util.GetMonster(monster._MonsterId))
                .LastOrDefault(row => row?.Type == MonsterType.Boss);
        }

        ShowPileCounts(Facts.Deck.Count, grave: 0, vanished: 0);
        ShowMana();
        ShowTurnCount(0);
        ResetPage();
    }

    /// <summary>Takes away whatever the last battle has left on the page.</summary>
    private void ResetPage()
    {
        _ingameRoot.SetActiveObj(true);
        _ingameRoot.AllowEndTurn(false);
        _ingameRoot.StandReady();

        // In a high window the fighters stand lower, closer to the hand.
        _myPivot.Parent!.Box.Place(anchor: new(.5f, .25f), position: new(0, 180), size: new(2));
        foreach (var o in _stageClearInactiveObj) o.SetActive(true);
        _cutIn.SetActive(false);
        _warningObj.SetActive(false);
        _rootAnimation.Show("Battle_Root_clear", 0);
        _bgAnimation.Play("Battle_Root_bg_black_reset");
        _near.Play("UIRoot_Home");
        _battleNotice.Hide();
        _skillCardScrollView.Object.SetActive(true);
    }

    private void PlayMusic()
    {
        if (RunOrNone?.ChapterInfo is not { } road) return;
        if (Table.Get<TableChapterCommon>().GetData(road.Id) is not { } chapter) return;

        var music = Facts.Stage.Type switch
        {
            StageType.EnemyBoss => "BGM_Ingame_Boss_",
            StageType.EnemyNormal or StageType.EnemyElite => "BGM_Ingame_Chapter_",
            _ => null,
        };
        if (music != null) BackgroundMusic.Instance.Play(music + chapter.ChapterGroup);
    }

    /// <summary>The place in two halves, which a wide window can pull apart.</summary>
    private IEnumerator LoadBackground(string image)
    {
        var kind = Facts.Stage.Type switch
        {
            StageType.EnemyBoss => "_Boss",
            StageType.EnemyElite => "_Elite",
            StageType.EnemyNormal => "_Normal",
            _ => "",
        };
        var picture = $"Assets/Bundles/Sprite/BG/{image}/{image}{kind}";
        var right = World.Assets.Load<Sprite>(picture + "_R.png");
        var left = World.Assets.Load<Sprite>(picture + "_L.png");

        yield return right;
        _bgImage_R.Sprite = right.Result;
        yield return left;
        _bgImage_L.Sprite = left.Result;
    }

    private IEnumerator SetCharacter()
    {
        var character = TheRun.Character;
        _myInfo = Place(BattleDefine.PlayerInfo, _myPivot);

        var skin = Table.Get<TableCharacterSkinData>().GetCharacterSkinData(character.Id, character.CurrentSkinId);
        if (skin != null) yield return _myInfo.LoadFigure($"Prefab/Player/Character_{skin.CharacterId}/C_{skin.Resources}_Spine1");
        else Log.Error($"character data is null character:{character.Id}, skin:{character.CurrentSkinId}");

        _myInfo.SetInfo(Facts.Hero);
        ShowDusk();
    }

    private IEnumerator EnemySet(LocalResponse.GetBattleData response)
    {
        var monsters = response.EnemyPlayerInfo;
        if (monsters.Count == 0 && !response.isReconnect) Log.Warning("enemy is null");
        foreach (var monster in monsters) yield return Enter(monster, isAlone: monsters.Count == 1, entersNow: false);
    }

    /// <summary>A monster comes to its place, with its figure. One without a row is left out.</summary>
    /// <param name="isAlone">a small one looks lost on the wide field, so it is drawn larger</param>
    /// <param name="entersNow">at the start all come in together, later</param>
    /// <param name="old">turns into the new one, which stands there at once</param>
    private IEnumerator Enter(IngamePlayer monster, bool isAlone = false, bool entersNow = true, PlayerInfo? old = null)
    {
        if (monster._Pivot is < 1 or > 3 || util.GetMonster(monster._MonsterId) is not { } row)
        {
            Log.Error("check monster id " + monster._MonsterId);
            yield break;
        }

        var facts = Facts.Join(monster);
        var view = Place(BattleDefine.MonsterInfo, _enemyPivot[monster._Pivot - 1]);
        yield return view.LoadFigure("Prefab/Monster/" + row.Sprite);
        bool isLarger = isAlone && row.Type != MonsterType.Boss;
        view._prefabPivot.Box.Scale = new(isLarger ? 1.14f : .84f);
        if (old != null) TakeAway(old);
        view.SetInfo(facts);

        _ingameRoot.RefreshCanvasVX();
        _enemyList.Add(view);
        foreach (var each in _enemyList) each.FitBar();
        if (!entersNow) yield break;
        SoundManager.Instance.PlayFx("FX_Shelter_Out.wav");
        if (old == null) view.Run(view.PlayApearAni());
    }

    private static PlayerInfo Place(string key, SceneObject pivot)
    {
        var view = GlobalPoolManager.Get.Acquire(key, pivot)!.Get<PlayerInfo>()!;
        view.Box.Position = System.Numerics.Vector2.Zero;
        return view;
    }

    private static IEnumerator OpenHud(LocalResponse.GetBattleData response)
    {
        if (UIManager.Instance.FindHud<Hud_Battle>() is { } open)
        {
            open.RefreshInstanceBuff(isRemoveEffect: false);
            yield break;
        }

        var push = UIManager.Instance.PushHudAsync<Hud_Battle>();
        yield return push;
        push.Result?.Setup(isBattle: true);

        if (!response.isReconnect || push.Result is not { } hud) yield break;
        hud.SetBadge(response.MyPlayerInfo._IngameBadge, isPlayAni: false);
        hud.SetHP(response.MyPlayerInfo._CurHP, response.MyPlayerInfo._MaxHP, isPlayAni: false);
    }

    // ---- small things that others ask for ----

    public void SetMana(int mana)
    {
        Facts.Take(new LocalResponse.SetMana { Mana = mana });
        ShowMana();
    }

    private void ShowMana() => _ingameRoot.SetMana(Facts.Mana);
    public void RestEndTurn(bool isOn) => _ingameRoot.Rest(isOn);
    public void Shake(string clip) => _cameraEffect.Play(clip);
    public void ShowWarning(bool isLow) => _warningObj.SetActive(isLow);

    /// <summary>The hero, if he stands there already, and the monsters.</summary>
    private IEnumerable<PlayerInfo> Fighters => _myInfo == null ? _enemyList : _enemyList.Prepend(_myInfo);
    private PlayerInfo? Monster(int index) => _enemyList.Find(monster => monster._index == index);
    public PlayerInfo? Fighter(int index) => index == 0 ? _myInfo : Monster(index);
    public PlayerInfo? FighterAt(Vector2 point) =>
        Fighters.FirstOrDefault(fighter => !fighter._isDead && fighter.Box.Contains(point));

    // ---- for lessons ----

    /// <summary>A card that wants a target, and a monster that could be it.</summary>
    public (Box Card, Box Monster)? Example
    {
        get
        {
            var card = _handCardList.Find(held => held.Drag.TargetCard);
            return card != null && _enemyList is [var monster, ..] ? (card.Box, monster.Box) : null;
        }
    }

    /// <summary>Cards are left, and none of them can be played in this turn.</summary>
    public bool IsPlayedOut => IsQuiet && _handCardList.Count > 0 && !_handCardList.Exists(card => card._isAvailableUse);

    /// <summary>Opens what is to be read about the first monster.</summary>
    public void TellOfMonster()
    {
        if (_enemyList is [var monster, ..]) _ = monster.OnClickPlayerInfo();
    }

    // ---- end ----

    /// <summary>Leaves the battle behind a falling curtain. Every change of scene waits for it.</summary>
    public Task ReleaseAll()
    {
        var done = new TaskCompletionSource();
        // Not a routine of the battle: its first step stops all of those.
        World.Heart.Run(Leave(), "leaving the battle");
        return done.Task;

        IEnumerator Leave()
        {
            StopRoutines();
            if (!isRelease) yield return util.WaitAnimation(_rootAnimation, "Battle_Root_disappear");
            Release();
            done.SetResult();
        }
    }

    /// <summary>Gives back whatever was borrowed from the pools.</summary>
    public void Release()
    {
        if (isRelease) return;
        isRelease = true;
        StopRoutines();
        foreach (var fighter in Fighters) ToPool(fighter);
        _enemyList.Clear();
        _handCardList.Clear();
        _myInfo = null;
        _cardPool?.Clear();
        StepDown();
    }

    private static void ToPool(PlayerInfo fighter)
    {
        fighter.ClearBuffEffect();
        GlobalPoolManager.Get.Release(fighter.Object);
    }
}

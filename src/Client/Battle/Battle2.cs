using System.Collections;
using System.Diagnostics;

namespace Vantor.Client;

/// <summary>One battle as the player sees it. The server decides every number; its events wait in a queue and are shown one after the other.
/// It sits on the battle's page, whose view gives it all places and counters.</summary>
public sealed partial class Battle2 : Component
{
    public enum BattleState { NONE, PLAYER_TURN, ENEMY_TURN }

    /// <summary>The cost of a card that spends all mana.</summary>
    public const int AllMana = 9999;

    private sealed class Slot { public Battle2? Running; public BattleNumbers? Numbers; public TableStatBalance? NumbersOf; }

    /// <summary>The running battle; none outside of one.</summary>
    public static Battle2? _Instance => World.CurrentOrNone?.Service<Slot>().Running.Alive();

    /// <summary>What battles read from the tables, read again after these were loaded anew.</summary>
    public static BattleNumbers Numbers
    {
        get
        {
            var (slot, table) = (World.Current.Service<Slot>(), Table.Get<TableStatBalance>());
            if (slot.NumbersOf != table) (slot.Numbers, slot.NumbersOf) = (BattleNumbers.FromTables(), table);
            return slot.Numbers!;
        }
    }

    /// <summary>What the place adds to every hit.</summary>
    public static BattleGround Ground => new(_Instance?._stage.Type ?? default, StringHelper.GetIngameInfo().ChapterOptionInfo.GetValueOrDefault(ChapterOptionInfoType.IncreaseMonsterAttack), _Instance?._optionInfo);

    // ---- the state of the battle ----

    public BattleState _battleState { get; private set; }
    public UserStage _stage { get; private set; } = new();
    public PlayerInfo? _myInfo { get; private set; }
    /// <summary>In the order in which they came.</summary>
    public readonly List<PlayerInfo> _enemyList = [];
    public readonly List<SkillCardInfo> _handCardList = [];
    /// <summary>What the server last said, less what was paid since.</summary>
    public int _CurrentMana => _mana - _useSkillList.Values.Sum();
    private int _mana;
    /// <summary>Cards played in this turn, and defence cards in this battle.</summary>
    public int _skillCardUseCount, _defenceCardUseCount;
    public bool _isEnemyTurn { get; private set; }
    /// <summary>The stage is won; its last blows may still be shown.</summary>
    public bool _isClear { get; private set; }
    /// <summary>Decided, though its last blows may still be shown: nothing more can be done.</summary>
    public bool IsOver => _isClear || _gameOverResponse != null;
    /// <summary>The victory ends the chapter: its boss falls in the finale.</summary>
    public bool EndsChapter { get; private set; }
    public int _bossIndex;
    public bool _isSupriseCheck;

    /// <summary>Over which monster the held card is, and at which the card being played was aimed.</summary>
    public PlayerInfo? _SelectPlayerInfo, _TemporarySelectPlayerInfo;
    public bool _isSelectEnemyPhase;
    public SkillCardInfo? _useSkillcard { get; private set; }

    private Dictionary<EquipmentOptionType, Dictionary<string, int>> _optionInfo = [];
    private MonsterData? _boss;
    private bool _isAlone;
    private bool _isMyTurn, _isReconnectBattle, _isLost, isRelease;

    // ---- in the view ----

    public SkillCardScrollView _skillCardScrollView = null!;
    public SceneObject _goDeckp2 = null!, _goGravep2 = null!, _goVanishp2 = null!;
    private SceneObject _myPivot = null!, _warningObj = null!, _cutIn = null!, _cards = null!;
    private SceneObject[] _enemyPivot = [], _stageClearInactiveObj = [];
    private Image _bgImage_R = null!, _bgImage_L = null!;
    private Label[] _turnCountText = [];
    /// <summary>Shakes the page, fades it, darkens the field.</summary>
    private ClipPlayer _cameraEffect = null!, _rootAnimation = null!, _bgAnimation = null!;
    private BattleNotice _battleNotice = null!;
    private Ingame_Root _ingameRoot = null!;

    public BattleCardPool _cardPool { get; private set; } = null!;

    protected override void OnEnabled() { World.Service<Slot>().Running = this; isRelease = false; }
    protected override void OnDisabled() { if (World.Service<Slot>() is var slot && slot.Running == this) slot.Running = null; }

    // ---- start ----

    /// <summary>Sets the field as the server describes it, asks for the first turn and begins to show what comes.</summary>
    public IEnumerator StartBattle(LocalResponse.GetBattleData response)
    {
        var watch = Stopwatch.StartNew();
        var client = Data;
        client.isFirstConnect = false;
        InitComponent(response);
        var chapter = Table.Get<TableChapterCommon>().GetData(response.ChapterId);
        var place = chapter;
        if (place == null)
        {
            Log.Warning("몬스터 패턴씬이 아닌경우 에러 입니다.");
            place = Table.Get<TableChapterCommon>().GetRandomChapterCommon();
        }
        PlayMusic();
        yield return LoadBackground(place?.Image ?? "");

        if (response.isReconnect)
        {
            if (client.InGameInfo != null) client.InGameInfo.IngameBadge = response.MyPlayerInfo._IngameBadge;
            NetworkManager.Instance.Request("battle/reconnect-battle", new ReconnectBattle(), LoseTrack);
            if (response.isMyTurn) _battleState = BattleState.PLAYER_TURN;
        }
        if (!response.isReconnect || !response.isMyTurn) AskForTurn();

        yield return SetCharacter(response.MyPlayerInfo);
        yield return EnemySet(response);
        yield return OpenHud(response);
        if (UIManager.Instance.FindOverlay<CommonLoadingPopup>() is { } curtain) curtain.Run(curtain.PlayFadeOut());
        _rootAnimation.Play("Battle_Root_clear");
        if (!response.isReconnect)
        {
            // One after the other, once there is something to see.
            foreach (var (i, fighter) in _enemyList.Prepend(_myInfo).OfType<PlayerInfo>().Index()) fighter.Run(fighter.PlayApearAni(.12f + .1f * i));
            yield return util.WaitAnimation(_cameraEffect, "UIRoot_Battlestart", null);
        }
        Log.Info($"battle ready after {watch.ElapsedMilliseconds} ms");
        _ingameRoot.ShowEndTurn();
        // The first battle waits until its lesson is over. The lesson speaks of mana and cards, so they are there.
        if (!response.isReconnect && TutorialBase.IsDue<Tutorial_05_BattleCard>()) yield return LayTable();
        if (response.isReconnect || !TutorialBase.Offer<Tutorial_05_BattleCard>()) Run(FinishCardTutorial());
    }

    /// <summary>Shows the first hand and its mana as the waiting turn will bring them. The turn itself stays in the queue.</summary>
    private IEnumerator LayTable()
    {
        double until = World.Clock.Time + 3;
        while (!_receiveQueue.OfType<LocalResponse.GetSkillCondition>().Any(e => e.HandCardList.Count > 0) && World.Clock.Time < until) yield return null;
        if (_receiveQueue.OfType<LocalResponse.GiveTurn>().FirstOrDefault(e => e._index == 0) is { } turn) { SetTurnCount(turn.turnCount); SetMana(turn.mana); }
        if (_receiveQueue.OfType<LocalResponse.GetSkillCondition>().FirstOrDefault(e => e.HandCardList.Count > 0) is { } hand) yield return SetSkillcardCondition(hand);
    }

    /// <summary>The cry that begins the battle, and all that has waited for it.</summary>
    public IEnumerator FinishCardTutorial()
    {
        yield return _battleNotice.SetBattleStart(_boss);
        Run(DeferredRun());
    }

    private void InitComponent(LocalResponse.GetBattleData response)
    {
        _cardPool = new(_cards);
        (_battleState, _stage, _optionInfo, _defenceCardUseCount) = (BattleState.NONE, response.Stage, response.OptionInfo, response.DefenceCardUseCount);
        (_isEnemyTurn, _isClear, EndsChapter, _isMyTurn, _isReconnectBattle, _isLost, _isIdle, _isSupriseCheck, _isSelectEnemyPhase) = (false, false, false, false, false, false, false, false, false);
        (_SelectPlayerInfo, _TemporarySelectPlayerInfo, _useSkillcard, _gameOverResponse, _skillCardUseCount, _bossIndex, deferredRunDelay) = (null, null, null, null, 0, 0, 0);
        _enemyList.Clear(); _handCardList.Clear(); _useSkillList.Clear(); _receiveQueue.Clear(); _attacked.Clear();
        _boss = response.Stage.Type == StageType.EnemyBoss ? response.EnemyPlayerInfo.Select(monster => util.GetMonster(monster._MonsterId)).LastOrDefault(row => row?.Type == MonsterType.Boss) : null;
        SetPiles(response.DeckCardList, response.GraveCardList, response.VanishCardList);
        (_deckVisibleCount, _graveVisibleCount, _vanishVisibleCount) = (response.DeckCardList.Count, 0, 0);
        CountDeck(0); CountGrave(0); CountVanish(0);
        SetMana(0);
        SetTurnCount(0);
        _ingameRoot.SetActiveObj(true);
        _ingameRoot.SetEndTurn(false);
        foreach (var o in _stageClearInactiveObj) o.SetActive(true);
        foreach (var o in (SceneObject[])[_cutIn, _warningObj]) o.SetActive(false);
        _rootAnimation.Show("Battle_Root_clear", 0);
        _bgAnimation.Play("Battle_Root_bg_black_reset");
        _battleNotice.Hide();
        _skillCardScrollView.Object.SetActive(true);
    }

    private void PlayMusic()
    {
        if (StringHelper.GetIngameInfo().ChapterInfo is not { } road || Table.Get<TableChapterCommon>().GetData(road.Id) is not { } chapter) return;
        if (_stage.Type == StageType.EnemyBoss) BackgroundMusic.Instance.Play("BGM_Ingame_Boss_" + chapter.ChapterGroup);
        else if (_stage.Type is StageType.EnemyNormal or StageType.EnemyElite) BackgroundMusic.Instance.Play("BGM_Ingame_Chapter_" + chapter.ChapterGroup);
    }

    /// <summary>The place in two halves, which a wide window can pull apart.</summary>
    private IEnumerator LoadBackground(string image)
    {
        var kind = _stage.Type switch { StageType.EnemyBoss => "_Boss", StageType.EnemyElite => "_Elite", StageType.EnemyNormal => "_Normal", _ => "" };
        foreach (var (half, side) in ((Image, string)[])[(_bgImage_R, "_R"), (_bgImage_L, "_L")])
        {
            var load = World.Assets.Load<Sprite>($"Assets/Bundles/Sprite/BG/{image}/{image}{kind}{side}.png");
            yield return load;
            half.Sprite = load.Result;
        }
    }

    private IEnumerator SetCharacter(IngamePlayer player)
    {
        var character = StringHelper.GetIngameInfo().Character;
        _myInfo = Place(BattleDefine.PlayerInfo, _myPivot);
        if (Table.Get<TableCharacterSkinData>().GetCharacterSkinData(character.Id, character.CurrentSkinId) is { } skin)
            yield return _myInfo.LoadFigure($"Prefab/Player/Character_{skin.CharacterId}/C_{skin.Resources}_Spine1");
        else Log.Error($"character data is null character:{character.Id}, skin:{character.CurrentSkinId}");
        _myInfo.SetInfo(player);
    }

    private IEnumerator EnemySet(LocalResponse.GetBattleData response)
    {
        if (response.EnemyPlayerInfo.Count == 0 && !response.isReconnect) Log.Warning("enemy is null");
        _isAlone = response.EnemyPlayerInfo.Count == 1;
        foreach (var monster in response.EnemyPlayerInfo) yield return Enter(monster, isSeen: false);
        _isAlone = false;
    }

    /// <summary>A monster comes to its place, with its figure. One without a row is left out.</summary>
    private IEnumerator Enter(IngamePlayer monster, bool isSeen = true)
    {
        if (monster._Pivot is < 1 or > 3 || util.GetMonster(monster._MonsterId) is not { } row) { Log.Error("check monster id " + monster._MonsterId); yield break; }
        var view = Place(BattleDefine.MonsterInfo, _enemyPivot[monster._Pivot - 1]);
        yield return view.LoadFigure("Prefab/Monster/" + row.Sprite);
        view._prefabPivot.Box.Scale = new(_isAlone && row.Type != MonsterType.Boss ? 1.14f : .84f);
        view.SetInfo(monster);
        _ingameRoot.RefreshCanvasVX();
        _enemyList.Add(view);
        if (isSeen) view.Run(view.PlayApearAni());
    }

    private static PlayerInfo Place(string key, SceneObject pivot)
    {
        var view = GlobalPoolManager.Get.Acquire(key, pivot)!.Get<PlayerInfo>()!;
        view.Box.Position = System.Numerics.Vector2.Zero;
        view.Object.SetActive(true);
        return view;
    }

    private static IEnumerator OpenHud(LocalResponse.GetBattleData response)
    {
        if (UIManager.Instance.FindHud<Hud_Battle>() is { } open) { open.RefreshInstanceBuff(false, null); yield break; }
        var push = UIManager.Instance.PushHudAsync<Hud_Battle>();
        yield return push;
        push.Result?.Setup(true);
        if (response.isReconnect) push.Result?.SetBadge(response.MyPlayerInfo._IngameBadge, false);
    }

    // ---- small things that others ask for ----

    public void SetMana(int mana)
    {
        _mana = mana;
        _ingameRoot.SetMana(_CurrentMana);
    }

    public void RestEndTurn(bool isOn) => _ingameRoot.Rest(isOn);
    public void Shake(string clip) => _cameraEffect.Play(clip);
    public void ShowWarning(bool isLow) => _warningObj.SetActive(isLow);
    private void SetTurnCount(int turn) { foreach (var text in _turnCountText) text.Text = (turn > 0 && turn + Shift >= 20 ? StringHelper.GetString("인게임_황혼") + " · " : "") + StringHelper.GetStringFormat("인게임_전투_턴수", turn == 0 ? 0 : turn + Shift); }
    private PlayerInfo? Monster(int index) => _enemyList.Find(monster => monster._index == index);
    public PlayerInfo? Fighter(int index) => index == 0 ? _myInfo : Monster(index);

    // ---- end ----

    /// <summary>Leaves the battle behind a falling curtain. Every change of scene waits for it.</summary>
    public Task ReleaseAll()
    {
        var done = new TaskCompletionSource();
        World.Heart.Run(Leave(), "leaving the battle");
        return done.Task;

        IEnumerator Leave()
        {
            StopRoutines();
            if (!isRelease) yield return util.WaitAnimation(_rootAnimation, "Battle_Root_disappear", null);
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
        foreach (var fighter in _enemyList.Prepend(_myInfo).OfType<PlayerInfo>()) Put(fighter);
        _enemyList.Clear();
        _handCardList.Clear();
        (_myInfo, _useSkillcard) = (null, null);
        _cardPool?.Clear();
        if (World.Service<Slot>() is var slot && slot.Running == this) slot.Running = null;
    }

    private static void Put(PlayerInfo fighter)
    {
        fighter.ClearBuffEffect();
        GlobalPoolManager.Get.Release(fighter.Object);
    }
}

using System.Collections;

namespace Vantor.Client;

// On the map of a run and in its battles.

/// <summary>The first snack.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_02_StageStart")]
public sealed class Tutorial_02_StageStart : TutorialBase;

/// <summary>A lesson over the map: when it goes, the finger points at the next stage again.</summary>
public abstract class MapTutorial : TutorialBase
{
    public override void OnPop()
    {
        base.OnPop();
        On<Chapter_Root>()?.selectedChapterInfo?.SetFocus();
    }

    /// <summary>Which lesson the map has for this player, if any.</summary>
    internal static void Offer(UIViewController page, ChapterInfo map)
    {
        if (Offer<Tutorial_03_ChapterMap>(page)) return;
        if (map is { Id: 1, CurrentStageID: 2 } && Offer<Tutorial_31_ChapterMap2>(page)) return;
        if (map.RandomBlockList?.Contains(map.CurrentStageID) == true) Offer<Tutorial_17_Question_Stage>(page);
    }
}

[UIResourceKey("Prefab/Tutorial/Tutorial_03_ChapterMap")]
public sealed class Tutorial_03_ChapterMap : MapTutorial;

/// <summary>After the first stage: HP are for the whole run.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_31_ChapterMap2")]
public sealed class Tutorial_31_ChapterMap2 : MapTutorial;

/// <summary>What came out of a question mark need not stay.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_17_Question_Stage")]
public sealed class Tutorial_17_Question_Stage : MapTutorial;

/// <summary>Mana and cards. The battle waits for its end.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_05_BattleCard")]
public sealed class Tutorial_05_BattleCard : TutorialBase
{
    private bool isClick;

    public override void Setup()
    {
        isClick = false;
        base.Setup();
    }

    public override void OnClickClose()
    {
        if (isClick) return;
        isClick = true;
        base.OnClickClose();
    }

    /// <summary>However the lesson ends, by its button or the back key, the battle begins.</summary>
    public override void OnPop()
    {
        base.OnPop();
        if (Battle2._Instance is { } battle) battle.Run(battle.FinishCardTutorial());
    }
}

/// <summary>What monsters mean to do, and the end of a turn.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_04_Battle")]
public sealed class Tutorial_04_Battle : TutorialBase
{
    /// <summary>The steps after the first: the player plays cards, and is told of the turn's end.</summary>
    private const int Plays = 1, EndTurn = 2;

    private SceneObject _finger = null!;
    /// <summary>The step that is shown, and the one of the last frame.</summary>
    private int _step, _shown;

    public override void Setup()
    {
        _step = _shown = 0;
        base.Setup();
    }

    /// <summary>While the player plays, the back key is meant for what was opened, not for a lesson that waits.</summary>
    internal override bool IsAside => _step == Plays;

    /// <summary>After the monster's sign the player plays, shown by a finger;
    /// the word about the turn's end comes when nothing more can be played.</summary>
    public override void OnClick_NextStep(int step)
    {
        base.OnClick_NextStep(step);
        _step = step + 1;
        if (_step == Plays) _ = Run(PointAtMonster());
    }

    private IEnumerator PointAtMonster()
    {
        while (_step == Plays && Battle2._Instance?.Example is var (card, monster))
        {
            yield return Drag(_finger, card, monster);
        }
    }

    /// <summary>A finger takes a card to a monster.</summary>
    internal static IEnumerator Drag(SceneObject finger, Box card, Box monster)
    {
        finger.Box.WorldPoint = card.WorldPoint;
        finger.FadeTo(1, .2f);
        finger.MoveToWorld(monster.WorldPoint, .9f, Eases.InOutSine, delay: .3f);
        finger.FadeTo(0, .3f, delay: 1.3f);
        yield return Wait.Seconds(1.8);
    }

    protected override void OnFrame()
    {
        bool isKnown = _step == _shown;   // the tap that brings the finger does not end it
        _shown = _step;
        if (_step == 0 || WillBeHide) return;

        if (Battle2._Instance is not { IsOver: false } battle || battle._isEnemyTurn) OnClickClose();
        else if (_step == EndTurn) base.OnFrame();
        else if (isKnown && IsTouched) _goStep[Plays].SetActive(false);
        else if (_step == Plays && battle.IsPlayedOut)
        {
            _step = EndTurn;
            Show(EndTurn);
        }
    }

    /// <summary>Whether a turn on such a stage has a lesson for this player.</summary>
    internal static bool IsDueOn(StageType stage) =>
        IsDue<Tutorial_04_Battle>()
        || (stage == StageType.EnemyElite && IsDue<Tutorial_27_EliteMonstar_Start>())
        || (stage == StageType.EnemyBoss && IsDue<Tutorial_29_Boss_Start>());

    /// <summary>Gives it. The battle goes on beneath it.</summary>
    internal static void Offer(UIViewController battle, StageType stage)
    {
        if (Offer<Tutorial_04_Battle>(battle)) return;
        if (stage == StageType.EnemyElite) Offer<Tutorial_27_EliteMonstar_Start>(battle);
        if (stage == StageType.EnemyBoss) Offer<Tutorial_29_Boss_Start>(battle);
    }
}

[UIResourceKey("Prefab/Tutorial/Tutorial_27_EliteMonstar_Start")]
public sealed class Tutorial_27_EliteMonstar_Start : TutorialBase;

/// <summary>A boss can be read before it is fought.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_29_Boss_Start")]
public sealed class Tutorial_29_Boss_Start : TutorialBase
{
    public override void OnClickClose()
    {
        Battle2._Instance?.TellOfMonster();
        base.OnClickClose();
    }
}

/// <summary>Until the player has dragged a few cards onto monsters, each battle shows once more how it is done;
/// any touch ends it.</summary>
[UIResourceKey("Prefab/Tutorial/Tutorial_UsingCard")]
public sealed class TutorialUsingCard : TutorialBase
{
    private const double WaitSeconds = 2.7;
    /// <summary>So many dragged cards show that it is understood.</summary>
    private const int Enough = 3;
    /// <summary>Under this name they are counted.</summary>
    private const string Drags = "DRAGGED_CARDS";

    private SceneObject _finger = null!;

    private static Preferences Settings => World.Current.Device.Preferences;
    public static bool IsLearnt => Settings.Number(Drags) >= Enough;

    public static void CountDrag()
    {
        if (!IsLearnt) Settings.Set(Drags, Settings.Number(Drags) + 1);
    }

    internal static void Offer(UIViewController battle)
    {
        if (battle.IsBehind || IsLearnt || TheRun.ChapterInfo is not { } map) return;
        bool isForBeginners = Table.Get<TableChapterCommon>().GetData(map.Id)?.ChapterState == ChapterType.Tutorial;
        if (isForBeginners) Open<TutorialUsingCard>();
    }

    internal override bool IsAside => true;

    public override void Setup()
    {
        HideSteps();
        _ = Run(WaitSetup());
    }

    public IEnumerator WaitSetup()
    {
        yield return Wait.Seconds(WaitSeconds);
        if (Battle2._Instance?.Example is not var (card, monster))
        {
            Close();
            yield break;
        }

        Show(0);
        while (true) yield return Tutorial_04_Battle.Drag(_finger, card, monster);
    }

    protected override void OnFrame()
    {
        if (IsTouched && !WillBeHide) Close();
    }
}

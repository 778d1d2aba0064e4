using System.Numerics;
using Vantor.Engine;
using Vantor.Model;
using Vantor.Server;

namespace Vantor.Client.Tests;

/// <summary>A battle of the game's own content against a real server: the player stands in it, the scene has just begun.</summary>
public sealed class BattleStage : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("battle").FullName;
    private readonly string _content;
    private readonly GameServer _server;

    public BattleTrial Server { get; }
    public World World { get; private set; } = null!;
    public Battle2 Battle => Battle2._Instance!;
    public List<string> Errors { get; } = [];

    public BattleStage(string content, Situation? situation = null)
    {
        _content = content;
        // Another test may have left tables of its own.
        Table.TABLE_PATH = Path.Combine(content, "tables");
        Table.LoadAll().Wait();
        var settings = new GameServerOptions { Port = 0, BrokerPort = null, Taught = true, DataFolder = _folder, ContentFolder = content };
        _server = Task.Run(() => GameServer.StartAsync(settings)).Result;
        Server = new(_server.Url, "fighter");
        Server.Prepare(situation ?? new());
        Open();
    }

    /// <summary>Starts the client, or starts it anew in the middle of the battle.</summary>
    public void Open()
    {
        World?.Dispose();
        World = new World { Assets = new AssetStore(_content), Device = new Device(Path.Combine(_folder, "device")) };
        Log.Written -= Hear;
        Log.Written += Hear;
        Server.SignIn(World);
        Game.Begin(World, "BattleNormal");
    }

    // Other tests run beside this one, each on a thread and in a world of its own.
    private void Hear(LogLevel level, string text)
    {
        if (level == LogLevel.Error && World.CurrentOrNone == World) Errors.Add(text);
    }

    /// <summary>Leaves a won battle and goes into the next one, as the map does.</summary>
    public void GoOn()
    {
        Server.Ask("ingame/clear-stage-ingame", new ClearStageIngame());
        Server.Enter(StageType.EnemyNormal);
        Server.LookAtRun();
        World.Do(UISceneLoader.MoveToBattle);
    }

    // ---- time and fingers ----

    public void Step(double seconds)
    {
        double end = World.Clock.RealTime + seconds;
        while (World.Clock.RealTime < end) World.StepAhead();
    }

    public bool Until(Func<bool> done, double patience = 30)
    {
        for (double waited = 0; waited < patience && !done();)
        {
            // What the server or a worker takes is not the game's time.
            if (!World.AwaitsOutside) waited += 1 / 60.0;
            World.StepAhead();
        }
        return done();
    }

    /// <summary>The player's turn, and nothing is left to be shown.</summary>
    public bool UntilReady() => Until(() => IsReady);
    public bool IsReady => !World.AwaitsOutside
        && Battle2._Instance is { _battleState: Battle2.BattleState.PLAYER_TURN, IsQuiet: true } battle
        && battle._handCardList.TrueForAll(card => card.Drag._cardState == CardState.Hand);

    public void Point(PointerKind kind, Vector2 at)
    {
        World.Input.Push(kind, at);
        World.Step();
    }

    /// <summary>Taps as soon as a player can have seen what is there.</summary>
    public void Tap(Vector2 at)
    {
        Point(PointerKind.Move, at);
        Until(() => World.Input.WouldCount(at));
        Point(PointerKind.Down, at);
        Point(PointerKind.Up, at);
    }

    /// <summary>Drags as a hand does, in some steps.</summary>
    public void Drag(Vector2 from, Vector2 to, bool letsGo = true)
    {
        Point(PointerKind.Move, from);
        Point(PointerKind.Down, from);
        for (int i = 1; i <= 12; i++) Point(PointerKind.Move, Vector2.Lerp(from, to, i / 12f));
        if (letsGo) Point(PointerKind.Up, to);
    }

    /// <summary>Plays a card with the pointer: onto a monster, or over the field.</summary>
    public void Play(SkillCardInfo card, PlayerInfo? monster = null)
    {
        bool isAimed = monster != null && card.Drag.TargetCard;
        Drag(card.Box.WorldPoint, isAimed ? BodyOf(monster!) : OverField);
    }

    public static readonly Vector2 OverField = new(-100, 80);
    public static Vector2 BodyOf(PlayerInfo monster) => monster.Box.WorldPoint + new Vector2(0, 60);

    public static readonly Vector2 EndTurn = new(514, -180), Ok = new(0, -88);

    /// <summary>Ends turns until such a card is in the hand.</summary>
    public bool DrawAnew(string card)
    {
        for (int turn = 0; turn < 5 && !IsHeld(); turn++)
        {
            Tap(EndTurn);
            Step(.5);
            UntilReady();
        }
        return IsHeld();

        bool IsHeld() => Battle._handCardList.Exists(held => held._skillData.Id == card);
    }

    /// <summary>When a card asks for others, picks the first that may be picked.</summary>
    private void Choose()
    {
        for (int i = 0; i < Battle._handCardList.Count && Battle._skillCardScrollView._mode == CardDragMode.Select; i++)
        {
            Tap(Battle._handCardList[i].Box.WorldPoint);
            Step(.3);
            Tap(Ok);
            Until(() => IsReady);
        }
    }

    /// <summary>Plays all that can be paid, then ends the turn; until the battle is over one way or the other.</summary>
    /// <param name="watch">looks at each card and its target before it is played, and gives what is to be looked at afterwards</param>
    public void FightOn(Func<bool> isOver, Func<SkillCardInfo, PlayerInfo, Action?>? watch = null)
    {
        for (int turn = 0; turn < 40 && !isOver(); turn++)
        {
            if (!Until(() => isOver() || IsReady)) return;
            for (int cards = 0; cards < 20 && !isOver(); cards++)
            {
                if (Battle._handCardList.Find(card => Battle.AvaliableUseSkill(card, false)) is not { } card) break;
                if (Battle._enemyList.Find(monster => !monster._isDead) is not { } target) break;
                var check = watch?.Invoke(card, target);
                Play(card, target);
                Until(() => isOver() || IsReady);
                check?.Invoke();
                Choose();
            }
            if (!isOver()) Tap(EndTurn);
            Step(.1);
        }
    }

    public void Dispose()
    {
        Log.Written -= Hear;
        World.Dispose();
        Server.Dispose();
        Task.Run(async () => await _server.DisposeAsync()).Wait();
        Directory.Delete(_folder, recursive: true);
    }
}

using System.Diagnostics;
using System.Numerics;
using System.Text.RegularExpressions;
using Vantor.Client;
using Vantor.Desktop;
using Vantor.Engine;
using Vantor.Model;

namespace Vantor.Bench.Robots;

/// <summary>Plays the game by touches, prefers what it has not tried yet, and restarts it at random moments.
/// Between its touches it compares the screen with the player's file.</summary>
internal sealed partial class Robot : IDisposable
{
    /// <summary>Seconds in which something has to change.</summary>
    private const double Patience = 60;

    // What leads out of the game, or gives up what the robot needs to go on.
    private static readonly string[] Spared = ["LogOut", "Withdrawal", "ApplicationQuit", "Language", "GiveUp", "Retire"];

    private readonly string _folder = Directory.CreateTempSubdirectory("robot").FullName;
    private readonly Random _chance;
    private readonly BadLine _line;
    private readonly Session _game;
    private readonly Dictionary<string, int> _tried = [];
    private readonly HashSet<string> _told = [];
    private string _seen = "";
    private double _seenSince;
    private int _inVain;

    /// <summary>The stage of the run that is under way; 0 without one.</summary>
    private int _stage;

    public int Touches { get; private set; }
    public int Tried => _tried.Count;
    public int Restarts { get; private set; }
    public int Comparisons { get; private set; }
    public int CardsPlayed { get; private set; }
    public int Mishaps => _line.Mishaps;
    public IReadOnlyDictionary<string, int> Recovered => _line.Recovered;
    public IReadOnlyList<string> DoneTwice => _line.DoneTwice;

    /// <summary>Pages on which no touch led anywhere.</summary>
    public List<string> Stuck { get; } = [];

    /// <summary>Numbers on the screen, or in the client, that are not those of the file.</summary>
    public List<string> Differences { get; } = [];

    /// <summary>Each fault in the log, once.</summary>
    public List<string> Faults { get; } = [];

    private World World => _game.World;

    /// <summary>Always sets out again, and loses no time in battles:
    /// these chapters one after the other, then any of them.</summary>
    public int[] Roads { get; init; } = [];
    public int StagesPassed { get; private set; }
    public int RunsEnded { get; private set; }

    /// <summary>By chapter: how many of its stages were passed.</summary>
    public SortedDictionary<int, int> PassedIn { get; } = [];

    public Robot(int seed, double badness)
    {
        _chance = new(seed);
        Directory.CreateDirectory(Path.Combine(_folder, "players"));
        _line = new(seed, badness, Path.Combine(_folder, "players"));
        Log.Written += Hear;
        _game = new(new()
        {
            Variant = "Dev",
            Headless = true,
            DataFolder = _folder,
            Language = Define.LangType.EN,
            Date = new DateTime(2026, 12, 15, 12, 0, 0, DateTimeKind.Utc),
        }, Content.Prepare(), _ => { });
        TakeLine();
    }

    public void Dispose()
    {
        Log.Written -= Hear;
        _game.Dispose();
        _line.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private void Hear(LogLevel level, string text)
    {
        if (level != LogLevel.Error || text.StartsWith("Request Fail", StringComparison.Ordinal)) return;
        lock (_told)
        {
            if (_told.Add(Digits().Replace(text.Split('\n')[0], "#"))) Faults.Add(text);
        }
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Digits();

    /// <summary>The client asks through the bad line from its first question on.</summary>
    private void TakeLine()
    {
        var own = World.Service<BuildSetting>();
        _line.LeadTo(own.VersionHost);
        World.Provide(new BuildSetting
        {
            Version = own.Version,
            VersionHost = _line.Url,
            WebHost = own.WebHost,
            LocalPort = own.LocalPort,
            LocalBroker = own.LocalBroker,
        });
    }

    public void Play(TimeSpan time)
    {
        var watch = Stopwatch.StartNew();
        while (watch.Elapsed < time)
        {
            if (World.WantsToQuit || _chance.Next(Roads.Length > 0 ? 25 : 60) == 0) Restart();

            // Mostly as a player does, who looks first; sometimes in the middle of something.
            bool isHasty = _chance.Next(5) == 0;
            Wait(isHasty ? _chance.NextDouble() * .4 : .3 + _chance.NextDouble());
            World.Picture().Dispose();   // a look costs memory too

            if (Roads.Length > 0) KeepToRoad();
            if (!Fight()) Touch();
            if (_chance.Next(12) == 0) Compare();
            if (_chance.Next(150) == 0) Send();
        }
    }

    /// <summary>A letter with things of all kinds, so that every room opens and there is something to do in it.</summary>
    private void Send()
    {
        var pieces = Table.Get<TableEquipment>().GetRows().Where(row => row.Season < 0).ToArray();
        List<ItemForm> gifts =
        [
            Gift(Define.ITEM_TYPE.ITEM_TYPE_USER_EXP, "0", 150),
            Gift(Define.ITEM_TYPE.ITEM_TYPE_GOLD, "0", 3000),
            Gift(Define.ITEM_TYPE.ITEM_TYPE_CASH, "0", 200),
            Gift(Define.ITEM_TYPE.ITEM_TYPE_RANDOMBOX, "picnic_basket", 2),
            Gift(Define.ITEM_TYPE.ITEM_TYPE_SELECTBOX, "starter_choice", 1),
            .. _chance.GetItems(pieces, 3).Select(piece => Gift(Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, piece.Id, 2)),
        ];
        var text = new { Lang = "en", Subject = "Hello", Content = "Something to do" };
        var letter = MessageJson.Write(new { Messages = new[] { text }, Rewards = gifts });
        _line.Beside(() => _game.Ask("POST", "/server/mail", letter));

        static ItemForm Gift(Define.ITEM_TYPE type, string id, long count) => new() { itemType = type, itemId = id, itemValue = count };
    }

    /// <summary>The player, while nothing is under way that could change him.</summary>
    private UserInfo? PlayerAtRest =>
        World.AwaitsOutside || World.WantsToQuit || NetworkManager.Instance.IsBusy ? null : Current.PlayerOrNone;

    /// <summary>The battle, while it waits for the player.</summary>
    private static Battle2? BattleInTurn =>
        Battle2._Instance is { _battleState: Battle2.BattleState.PLAYER_TURN, IsQuiet: true } battle ? battle : null;

    private void KeepToRoad()
    {
        if (PlayerAtRest is not { } player) return;
        CountStages();

        if (BattleInTurn != null && _chance.Next(3) == 0) NetworkManager.Instance.Request("cheat/clear-stage", new CheatClearStage());
        if (_stage > 0 || UIManager.Instance.GetTop() is not Lobby_Root) return;

        int next = Array.Find(Roads, road => !player.ClearChapterList.Exists(chapter => chapter.Id == road && chapter.isClear));
        int chapter = next > 0 ? next : Roads[_chance.Next(Roads.Length)];
        NetworkManager.Instance.Request("cheat/set-stamina", new CheatSetStamina { StaminaValue = 60 });
        NetworkManager.Instance.Request("outgame/singleplay-start", new SingleplayStart { ChapterID = chapter });
        Wait(2);
    }

    private void CountStages()
    {
        int stage = Current.RunOrNone?.ChapterInfo?.CurrentStageID ?? 0;
        if (stage > _stage && _stage > 0)
        {
            StagesPassed += stage - _stage;
            int chapter = Current.TheRun.ChapterInfo!.Id;
            PassedIn[chapter] = PassedIn.GetValueOrDefault(chapter) + stage - _stage;
        }
        if (stage == 0 && _stage > 0) RunsEnded++;
        _stage = stage;
    }

    private void Restart()
    {
        Restarts++;
        _game.Restart();
        TakeLine();
        _seenSince = 0;
        _inVain = 0;
    }

    private void Wait(double seconds)
    {
        double end = World.Clock.RealTime + seconds;
        while (World.Clock.RealTime < end && !World.WantsToQuit) World.StepAhead();
    }

    // ---- touches ----

    private void Touch()
    {
        var offered = Sight.Touchable(World).Where(thing => !Array.Exists(Spared, thing.Name.Contains)).ToList();
        NoticeStandstill(offered.ConvertAll(thing => thing.Name));

        if (offered.Count == 0 || _chance.Next(30) == 0)
        {
            // Lists are pulled, and doors.
            Drag(Anywhere(), Anywhere());
            return;
        }

        // On the road the back key asks whether to give up, and the robot would say yes.
        if (_chance.Next(25) == 0 && (Roads.Length == 0 || _stage == 0))
        {
            World.Input.Push(new KeyPress(Key.Escape));
            World.StepAhead();
            return;
        }

        var (name, point) = Pick(offered);
        _tried[name] = _tried.GetValueOrDefault(name) + 1;
        if (_chance.Next(2) == 0) ClickTwice(name, point);
        else Tap(point);
    }

    private Vector2 Anywhere() => new(_chance.Next(-500, 500), _chance.Next(-250, 250));

    /// <summary>By lot; what was tried often has the smaller chance.</summary>
    private (string Name, Vector2 Point) Pick(List<(string Name, Vector2 Point)> offered)
    {
        var weights = offered.ConvertAll(thing => 1.0 / (1 + _tried.GetValueOrDefault(thing.Name)));
        double lot = _chance.NextDouble() * weights.Sum();
        int at = 0;
        while (at < weights.Count - 1 && lot > weights[at])
        {
            lot -= weights[at];
            at++;
        }
        return offered[at];
    }

    private void Tap(Vector2 point)
    {
        Touches++;
        Point(PointerKind.Move, point);
        Point(PointerKind.Down, point);
        Point(PointerKind.Up, point);
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        Touches++;
        Point(PointerKind.Move, from);
        Point(PointerKind.Down, from);
        for (int i = 1; i <= 12; i++) Point(PointerKind.Move, Vector2.Lerp(from, to, i / 12f));
        Point(PointerKind.Up, to);
    }

    private void Point(PointerKind kind, Vector2 at)
    {
        World.Input.Push(kind, at);
        World.StepAhead();
    }

    /// <summary>Stuck: nothing can be touched for a minute, or a page stays the same whatever is touched.</summary>
    private void NoticeStandstill(List<string> offered)
    {
        var texts = World.Root.GetAll<Label>().Where(label => label.IsRunning).Select(label => label.Text);
        var seen = string.Join(' ', offered.Order()) + string.Join(' ', texts);
        if (seen == _seen)
        {
            _inVain++;
        }
        else
        {
            _seen = seen;
            _seenSince = World.Clock.RealTime;
            _inVain = 0;
        }
        if (World.Clock.RealTime - _seenSince < Patience || _inVain < 8 + 6 * offered.Count) return;

        var picture = Path.Combine(Path.GetTempPath(), $"robot-stuck-{Environment.ProcessId}-{Stuck.Count}.png");
        using (var image = World.Picture()) Pictures.Save(image, picture);
        Stuck.Add($"{string.Join(", ", offered.Distinct().DefaultIfEmpty("nothing to touch"))} ({picture})");
        Restart();
    }

    /// <summary>Plays a card, or ends the turn; false when there is no battle that waits for the player.</summary>
    private bool Fight()
    {
        if (BattleInTurn is not { } battle || World.AwaitsOutside) return false;
        if (UIManager.Instance.FindOverlay<MessageBoxConfirm>() != null) return false;
        if (battle._skillCardScrollView._mode == CardDragMode.Select || _chance.Next(10) == 0) return false;

        var hand = battle._handCardList.FindAll(card => card.Drag._cardState == CardState.Hand);
        var cards = hand.FindAll(card => battle.AvaliableUseSkill(card, isToast: false));
        var monsters = battle._enemyList.FindAll(monster => !monster._isDead);
        if (cards.Count == 0 || monsters.Count == 0) return false;   // the button for the end of the turn is as good as any other

        var card = cards[_chance.Next(cards.Count)];
        var target = monsters[_chance.Next(monsters.Count)];
        Drag(card.Box.WorldPoint, card.Drag.TargetCard ? target.Box.WorldPoint + new Vector2(0, 60) : new(-100, 80));
        CardsPlayed++;
        return true;
    }
}

using System.Text.Json;
using Vantor.Model;
using Vantor.Server.Battles;
using Vantor.Server.Live;
using Vantor.Server.Run;
using Vantor.Server.Service;

namespace Vantor.Server.Tests;

/// <summary>The endpoints alone, with the game's tables and a few numbers that are easier told apart.</summary>
public sealed class RuleServer(TestServer server) : IAsyncLifetime
{
    private readonly TableSet _tables = new() { Folder = Path.Combine(server.Content, "tables") };
    private readonly GameContent _content = new(server.Content);
    private NewPlayer _newPlayer = null!;
    private GameApi _api = null!;
    private RequestLog _log = null!;

    public PlayerStore Players { get; private set; } = null!;

    public async ValueTask InitializeAsync()
    {
        await _tables.LoadAll();
        _newPlayer = new(_content, taught: true);
        foreach (var level in _tables.Get<TableBattlePassReward>().GetRows()) level.Price = level.Level;
        var cards = _tables.Get<TableSkill>();
        foreach (var card in cards.GetRows()) if (cards.GetData(card.EnchantID, false) is { } better) better.Cost = card.Cost + 1;
        _tables.Get<TableRankPromoteMission>().Add(
            [.. Enum.GetValues<StatisticType>().Select(goal => new RankPromoteMissionData { Id = $"{goal}", Goal = goal })]);
        var folder = Path.Combine(server.Data, $"rules-{Guid.NewGuid():N}");   // classes of tests run side by side
        var clock = new ServerClock(server.Options.Time);
        _log = new(Path.Combine(folder, "server.log"), clock);
        Players = new(folder, _newPlayer, clock);
        _api = new(Players, clock, _log, broker: null);
        GameEndpoints.Register(_api, Players, _content, server.Options);
    }

    public ValueTask DisposeAsync()
    {
        _log.Dispose();
        return default;
    }

    public Somebody Create()
    {
        Table.Use(_tables);
        return new(_api, _newPlayer.Create(1, new(2026, 12, 15, 12, 0, 0, DateTimeKind.Utc)));
    }
}

/// <summary>Changes by what is asked, and by nothing that was refused.</summary>
public sealed class Somebody(GameApi api, Player player)
{
    public Player Self { get; private set; } = player;
    public UserInfo Info => Self.Info;
    /// <summary>What was said when something was last tried with success.</summary>
    public ResponseHeader? Answer { get; private set; }

    /// <summary>Only a request with two addresses is asked with its path.</summary>
    public T Ask<T>(RequestHeader request, string id = "") where T : ResponseHeader => Ask<T>(TestPlayer.PathOf(request), request, id);

    public T Ask<T>(string path, RequestHeader request, string id = "") where T : ResponseHeader
    {
        var answer = Answered(path, request, id);
        return (answer is CommonResponse all ? all.responseList : [answer]).OfType<T>().Single();
    }

    public ResultCode Try(RequestHeader request, string id = "") => Try(TestPlayer.PathOf(request), request, id);

    public ResultCode Try(string path, RequestHeader request, string id = "")
    {
        var before = JsonSerializer.Serialize(Self, MessageJson.Options);
        try { return (Answer = Answered(path, request, id)).ResultCode; }
        catch (Refusal refusal)
        {
            var now = Self.Now;
            Self = JsonSerializer.Deserialize<Player>(before, MessageJson.Options)!;
            Self.Now = now;
            return refusal.Code;
        }
    }

    /// <summary>What answers call by another name than the run.</summary>
    private static readonly Dictionary<string, string> OfRun = new()
    {
        ["Badge"] = "IngameBadge", ["totalBadge"] = "IngameBadge", ["TotalIngameBadge"] = "IngameBadge", ["RemainBadge"] = "IngameBadge",
        ["SetHp"] = "CurHP", ["TotalHp"] = "CurHP", ["TotalGachaCount"] = "FoodGachaCount", ["RetryCount"] = "FoodRetryCount",
    };

    /// <summary>
    /// Whatever was asked, the player stands where the records say: a client that starts again is led there. And an answer
    /// tells of the place, the purse and the run as they are then.
    /// </summary>
    private ResponseHeader Answered(string path, RequestHeader request, string id)
    {
        var answer = api.Ask(Self, path, request, id);
        Assert.Equal(
            Self.Run == null ? Define.UserState.IsLobby : Self.Battle == null ? Define.UserState.IsChapter : Define.UserState.IsBattle,
            Info.State);
        var named = (answer is CommonResponse all ? all.responseList : [answer])
            .SelectMany(one => one.GetType().GetProperties().Select(member => (member.Name, Value: member.GetValue(one))))
            .ToList();
        var told = named.ConvertAll(member => member.Value);
        if (told.OfType<Define.UserState>().ToList() is [.., var place]) Assert.Equal(Info.State, place);
        if (Self.Run is { } run && Self.Battle is null or { Phase: BattlePhase.Won })
        {
            Assert.All(named.Where(member => member.Value is int or long or bool), member =>
            {
                if (typeof(InGameInfo).GetProperty(OfRun.GetValueOrDefault(member.Name, member.Name)) is { Name: not "PlayTime" } own)
                    Assert.Equal($"{own.Name} {own.GetValue(run)}", $"{own.Name} {member.Value}");
            });
        }
        foreach (var result in told.OfType<ItemResult>())
        {
            if (result.Currency is not { } money) continue;
            Assert.Equal((Info.Gold, Info.Cash, Info.PaidCash, Info.Stamina), (money.Gold, money.Cash, money.PaidCash, money.Stamina));
            Assert.Equal((Info.Exp, Self.Season?.Exp ?? 0), (result.UserExp, result.SeasonExp));
        }
        return answer;
    }

    /// <summary>Takes what an ad offers for its price.</summary>
    public ResultCode Pay(string ad) => Try(new UseCurrencyAdReward { AdId = ad });

    /// <summary>Sees a video to its end, which takes a moment.</summary>
    public ResultCode Watch(string ad)
    {
        Self.Now += TimeSpan.FromSeconds(30);
        return Try(new StartAd(), ad) is var begun and not ResultCode.Success ? begun : Try(new AdReward(), ad);
    }

    /// <summary>The battle of the stage on which the run stands.</summary>
    public void BeginBattle()
    {
        var map = Self.Run!.ChapterInfo!;
        Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = map.CurrentStageID, ChapterID = map.Id });
    }

    public ItemResult Get(Define.ITEM_TYPE type, string id) =>
        new Ledger(Self).Give([new() { itemType = type, itemId = id, itemValue = 1 }]).Result;

    public UserEquipment GetPiece(string id) => Get(Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, id).EquipmentList![0];

    public UserMission Mission(string id) => MissionRules.Refresh(Self).Find(mission => mission.Case == id)!;

    /// <summary>What the deed counts for in missions.</summary>
    public string Count(Action deed)
    {
        Self.RankMissions = [.. Enum.GetValues<StatisticType>().Select(goal => new UserMission { Case = $"{goal}" })];
        deed();
        return string.Join(
            ", ",
            Self.RankMissions.Where(mission => mission.UpdateTime != null).Select(mission => $"{mission.Case} {mission.Progress}"));
    }

    /// <summary>Whether the last letter is in the box.</summary>
    public string Newest() =>
        Ask<LocalResponse.UserMailList>(new GetMail { LastSeq = Self.LastMail - 1 }).MailList.Count > 0 ? "there" : "gone";

    /// <summary>Sets out, and stands on a stage of that kind.</summary>
    public InGameInfo Enter(StageType stage)
    {
        Ask<LocalResponse.SingleplayStart>(new SingleplayStart { ChapterID = 1 });
        Ask<LocalResponse.ChangeStage>(new ChangetStage { StageType = stage });
        return Self.NeedRun();
    }
}

using System.Text;

namespace Vantor.Client;

/// <summary>Where a battle, or a stage without one, is to begin.</summary>
/// <param name="Floor">which of the chapter's stages; those before it count as won</param>
/// <param name="HasSnack">whether the start gave a snack, which is drawn by lot</param>
/// <param name="Cards">go into the deck beside the hero's own</param>
/// <param name="Event">the story of an event stage</param>
/// <param name="Monsters">who waits there, joined by commas; empty for those who live there</param>
public sealed record Situation(
    int Chapter = 1, int Floor = 1, StageType Type = StageType.EnemyNormal, bool HasSnack = true,
    IReadOnlyList<string>? Cards = null, string Event = "", string Monsters = "");

/// <summary>A developer's way into a battle, or before another stage, past title and lobby:
/// it plays the run up to there with requests of its own.</summary>
public sealed class BattleTrial(string server, string player) : IDisposable
{
    private readonly HttpClient _http = new()
    {
        BaseAddress = new(server),
        DefaultRequestHeaders = { { "x-authorized-user-id", player } },
    };

    public void Prepare(Situation s)
    {
        Ask("outgame/start", new GameStart());
        for (int chapter = 1; chapter < s.Chapter; chapter++)
        {
            SetOut(chapter, s.HasSnack);
            Enter(StageType.EnemyBoss);
            Ask("cheat/clear-stage", new CheatClearStage());
            Ask("outgame/move-lobby", new MoveLobby());
        }

        SetOut(s.Chapter, s.HasSnack);
        for (int stage = 1; stage < s.Floor; stage++)
        {
            Enter(StageType.EnemyNormal);
            Ask("cheat/clear-stage", new CheatClearStage());
            Ask("ingame/clear-stage-ingame", new ClearStageIngame());
        }
        foreach (var card in s.Cards ?? [])
            Ask("cheat/cheat-addcard-outgame", new CheatAddCardOutGame { skillCardId = card });

        bool isPeaceful = s.Type is StageType.Shelter or StageType.Cook or StageType.Event;
        if (isPeaceful) Ask("cheat/change-stage", new ChangetStage { StageType = s.Type, Value = s.Event });
        else Enter(s.Type, s.Monsters);
    }

    private void SetOut(int chapter, bool hasSnack)
    {
        Ask("cheat/set-stamina", new CheatSetStamina { StaminaValue = 100 });
        Ask("outgame/singleplay-start", new SingleplayStart { ChapterID = chapter });
        if (hasSnack) Ask("ingame/start-point-buff", new StartPointBuff());
    }

    /// <summary>Starts the battle of the current stage, which becomes one of that kind.</summary>
    public void Enter(StageType type, string monsters = "")
    {
        if (type == StageType.EnemyBoss && monsters.Length == 0) Ask("cheat/direct-boss", new CheatDirectBoss());
        else Ask("cheat/change-stage", new ChangetStage { StageType = type, Value = monsters });

        var map = Ask<LocalResponse.MoveChapter>("outgame/move-chapter", new MoveChapter()).ChapterInfo;
        Ask("ingame/battle-start", new BattleStart { StageID = map.CurrentStageID, ChapterID = map.Id });
    }

    /// <summary>Tells a client that has just been made who plays and where the run stands;
    /// the battle's scene can follow.</summary>
    public void SignIn(World world)
    {
        var address = new Uri(server);
        world.Expand = true;
        world.Device.Preferences.Set("STRING_ID", player);
        world.Device.Preferences.Set("STRING_IP", address.Host);
        world.Device.Preferences.Set("STRING_PORT", address.Port);
        Data.UserInfo = Ask<LocalResponse.GameStart>("outgame/start", new GameStart()).UserInfo;
        LookAtRun();
    }

    public void LookAtRun()
    {
        var answer = Ask<LocalResponse.RequestIngameInfo>("outgame/request-ingameinfo", new RequestIngameInfo());
        Data.InGameInfo = answer.ingameInfo;
    }

    public T Ask<T>(string path, RequestHeader request) where T : ResponseHeader => Ask(path, request).OfType<T>().Single();

    public List<ResponseHeader> Ask(string path, RequestHeader request)
    {
        // Away from the game's thread, which waits for it.
        var (isGood, text) = Task.Run(async () =>
        {
            var message = new StringContent(MessageJson.Write(request), Encoding.UTF8, "application/json");
            using var answer = await _http.PostAsync(path, message);
            return (answer.IsSuccessStatusCode, await answer.Content.ReadAsStringAsync());
        }).Result;

        if (!isGood) throw new InvalidOperationException($"{path}: {text}");
        var filled = Fill(MessageJson.ReadHeader(text));
        return filled is CommonResponse all ? all.responseList.ConvertAll(Fill) : [filled];
    }

    private static ResponseHeader Fill(ResponseHeader header) =>
        MessageJson.Fill(header, MessageJson.FindClass(header.Id)!);

    public void Dispose() => _http.Dispose();
}

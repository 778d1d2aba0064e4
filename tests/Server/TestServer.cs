/*
 * Gives the test assembly one running server and the means to talk to it. TestServer builds the
 * tables from the repository's content, starts the server on them and loads them for the tests as
 * well; on disposal it stops the server and deletes the player data. TestPlayer turns request
 * objects into HTTP posts: Ask and Refused both go through Send, which unpacks the answers, and
 * differ in the status they demand. Materials turns owned things into the form that requests use.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net;
using System.Text;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Model;
using Vantor.Server.Tests;

[assembly: AssemblyFixture(typeof(TestServer))]

namespace Vantor.Server.Tests;

/// <summary>A real server on a free port, with the game's own tables and an empty folder of players.</summary>
public sealed class TestServer : IAsyncLifetime
{
    public string Data { get; } = Directory.CreateTempSubdirectory("vantor-server-").FullName;
    public string Content { get; } = Path.Combine(AppContext.BaseDirectory, "content");
    /// <summary>
    /// Null until InitializeAsync has run, which the test framework awaits before the tests start.
    /// </summary>
    public GameServer Server { get; private set; } = null!;
    /// <summary>
    /// Builds new options on each read, so a test can alter its copy with "with" and start another
    /// server.
    /// </summary>
    public GameServerOptions Options => new() { Port = 0, DataFolder = Data, ContentFolder = Content, Time = new MidMonth() };

    /// <summary>The tests meet the same season and the same events on any day.</summary>
    public static DateTime Now => new DateTime(2026, 12, 15, 12, 0, 0, DateTimeKind.Utc) + Stopwatch.GetElapsedTime(Start);
    /// <summary>
    /// Now adds the time passed since this mark to a fixed noon, so the clock moves on while the
    /// date stays put.
    /// </summary>
    private static readonly long Start = Stopwatch.GetTimestamp();
    private sealed class MidMonth : TimeProvider { public override DateTimeOffset GetUtcNow() => new(Now); }

    /// <summary>All that went wrong so far. Tests run side by side, so the last one may be another's.</summary>
    public static ConcurrentQueue<string> Errors { get; } = [];

    /// <summary>
    /// The order matters: errors are collected from the start, the tables are built before the
    /// server gets their folder, and the path is set before the tests load them.
    /// </summary>
    public async ValueTask InitializeAsync()
    {
        Log.Written += (level, text) => { if (level == LogLevel.Error) Errors.Enqueue(text); };
        // Climbs from the output folder to the one that holds the solution file, where the source
        // content lies.
        var root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Vantor.slnx"))) root = Path.GetDirectoryName(root)!;
        var shop = new Workshop(Path.Combine(root, "content"), Content);
        new TableKind().Build(shop);
        // Any problem in the content stops the whole run here, before a test can fail for a less
        // obvious reason.
        Assert.Empty(shop.Problems);
        Server = await GameServer.StartAsync(Options);
        Table.TABLE_PATH = Path.Combine(Content, "tables");
        await Table.LoadAll();
    }

    public async ValueTask DisposeAsync()
    {
        // The server keeps its players in this folder, so it has to stop before the folder goes.
        await Server.DisposeAsync();
        Directory.Delete(Data, recursive: true);
    }

    public TestPlayer Player(string name) => new(Server.Url, name);
}

/// <summary>Asks as the game's client does.</summary>
public sealed class TestPlayer(string url, string name)
{
    private readonly HttpClient _http = new() { BaseAddress = new(url) };

    /// <summary>
    /// Once set, it is sent instead of the name.
    /// </summary>
    public string? Token { get; set; }
    /// <summary>Of the tables by which the player asks; none for the newest.</summary>
    public string? Tables { get; set; }

    /// <summary>
    /// Posts the body as it stands and returns the status, the answers and the raw response. An
    /// internal server error fails the test at once with the last logged error. A CommonResponse is
    /// unpacked into the answers it bundles; any other answer becomes a list of one.
    /// </summary>
    public async Task<(HttpStatusCode Status, List<ResponseHeader> Answers, HttpResponseMessage Http)> Send(string path, string body)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, path);
        request.Content = new StringContent(body, Encoding.UTF8, "application/json");
        if (Token != null) request.Headers.Authorization = new("Bearer", Token);
        else if (name.Length > 0) request.Headers.Add("x-authorized-user-id", name);
        if (Tables != null) request.Headers.Add(RequestHeader.TablesHeader, Tables);
        var answer = await _http.SendAsync(request);
        Assert.True(answer.StatusCode != HttpStatusCode.InternalServerError, $"{path}: {TestServer.Errors.LastOrDefault()}");
        var header = MessageJson.ReadHeader(await answer.Content.ReadAsStringAsync());
        var filled = Fill(header);
        return (answer.StatusCode, filled is CommonResponse all ? all.responseList.ConvertAll(Fill) : [filled], answer);
    }

    /// <summary>The answer that the client waits for. Only a request with two addresses is asked with its path.</summary>
    public Task<T> Ask<T>(RequestHeader request) where T : ResponseHeader => Ask<T>(PathOf(request), request);

    /// <summary>
    /// Other answers may come in the same bundle, but exactly one must be of the class asked for.
    /// Only the status is checked, so a result code other than success can still come back.
    /// </summary>
    public async Task<T> Ask<T>(string path, RequestHeader request) where T : ResponseHeader
    {
        var (status, answers, _) = await Send(path, MessageJson.Write(request));
        Assert.True(status == HttpStatusCode.OK, $"{path}: {answers[0].ResultCode}");
        return Assert.Single(answers.OfType<T>());
    }

    /// <summary>
    /// Starts the game again for the player, since the user's data comes with that answer.
    /// </summary>
    public async Task<UserInfo> Info() => (await Ask<LocalResponse.GameStart>(new GameStart())).UserInfo;

    public async Task<ItemResult> Give(Define.ITEM_TYPE type, string id, long count)
    {
        var item = new ItemForm { itemType = type, itemId = id, itemValue = count };
        return (await Ask<LocalResponse.CheatAddItem>(new CheatAddItem { ItemForm = item })).Reward;
    }

    public Task BeginBattle(int stage, int chapter) =>
        Ask<LocalResponse.BattleStart>("ingame/battle-start", new BattleStart { StageID = stage, ChapterID = chapter });

    public Task<ResultCode> Refused(RequestHeader request) => Refused(PathOf(request), request);

    /// <summary>
    /// Fails if the request was accepted; the code is that of the first answer.
    /// </summary>
    public async Task<ResultCode> Refused(string path, RequestHeader request)
    {
        var (status, answers, _) = await Send(path, MessageJson.Write(request));
        Assert.NotEqual(HttpStatusCode.OK, status);
        return answers[0].ResultCode;
    }

    /// <summary>
    /// Throws if the request class belongs to no endpoint or to several, in which case the path
    /// must be given.
    /// </summary>
    public static string PathOf(RequestHeader request) =>
        Endpoints.All.Single(endpoint => endpoint.Request == request.GetType()).Path;

    /// <summary>
    /// The header's id decides which class the answer is read into, and the result code is then
    /// carried over from the header.
    /// </summary>
    private static ResponseHeader Fill(ResponseHeader header)
    {
        var answer = MessageJson.Fill(header, MessageJson.FindClass(header.Id)!);
        answer.ResultCode = header.ResultCode;
        return answer;
    }
}

/// <summary>Things as a request names them that uses them up.</summary>
internal static class Materials
{
    /// <summary>
    /// The number in SeqId says which piece is meant, as several may share an id. The amount is
    /// one.
    /// </summary>
    public static ItemForm AsForm(this UserEquipment piece) =>
        new() { itemType = Define.ITEM_TYPE.ITEM_TYPE_EQUIPMENT, itemId = piece.EquipmentId, itemValue = 1, SeqId = piece.Seq };

    /// <summary>
    /// Stands for a single unit, however many the player has.
    /// </summary>
    public static ItemForm AsForm(this UserItem item) =>
        new() { itemType = item.ItemType, itemId = item.ItemId, itemValue = 1, SeqId = item.Seq };
}

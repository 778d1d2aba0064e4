using System.Text;
using System.Text.Json;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>
/// Takes the requests of the game's clients and hands each to the endpoint that answers it. Every address of the catalogue
/// is open; one that nobody answers yet refuses and leaves a line in the log.
/// </summary>
public sealed class GameApi(PlayerStore players, ServerClock clock, RequestLog log, Broker? broker)
{
    private readonly Dictionary<string, Func<HttpContext, Task<ResponseHeader>>> _endpoints = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The same without the way over HTTP, for <see cref="Ask"/>.</summary>
    private readonly Dictionary<string, Func<Player, RequestHeader, string, ResponseHeader>> _rules = [];

    /// <summary>An endpoint: what a player who asks this is answered.</summary>
    public void On<TRequest>(string path, Func<Player, TRequest, ResponseHeader> answer) where TRequest : RequestHeader, new() =>
        On<TRequest>(path, (player, request, _) => answer(player, request));

    /// <summary>The same for a path with an {id} in it.</summary>
    public void On<TRequest>(string path, Func<Player, TRequest, string, ResponseHeader> answer) where TRequest : RequestHeader, new() =>
        OnSignedIn<TRequest>(path, (player, request, id) =>
        {
            Refusal.Unless(player.Account.WithdrawalDate == null && !player.IsBlocked, ResultCode.NotUsableAccount);
            // What a run asks for by itself may come after its end: that changes nothing, and is no fault.
            bool isTooLate = path.StartsWith("ingame/", StringComparison.Ordinal) && player is { Run: null, Result: not null };
            if (isTooLate) return new CommonResponse();
            return WithMissions(answer(player, request, id), player.ChangedMissions);
        });

    private static ResponseHeader WithMissions(ResponseHeader answer, HashSet<UserMission> changed)
    {
        if (changed.Count == 0 || answer.ResultCode != ResultCode.Success) return answer;

        var missions = new LocalResponse.Missions { Data = [.. changed] };
        if (answer is not CommonResponse several) return new CommonResponse { responseList = [answer, missions] };

        several.Add(missions);
        return several;
    }

    /// <summary>An endpoint also for those whose account is blocked or given up.</summary>
    public void OnSignedIn<TRequest>(string path, Func<Player, TRequest, string, ResponseHeader> answer)
        where TRequest : RequestHeader, new()
    {
        _rules.Add(path, (player, request, id) => answer(player, (TRequest)request, id));
        OnAnybody<TRequest>(path, async (http, request) =>
        {
            var caller = Caller.Of(http, players);
            List<ResponseHeader> news = [];
            var given = await players.Answer(caller.Id, request.RequestKey, caller.CheckToken, player =>
            {
                news = player.News;
                return answer(player, request, (string?)http.Request.RouteValues["id"] ?? "");
            });

            if (broker == null) return given;
            foreach (var feat in news) await broker.Notice(feat);
            return given;
        });
    }

    /// <summary>Answers somebody who lives in this process and is kept in no file, such as a simulated player.</summary>
    public ResponseHeader Ask(Player player, string path, RequestHeader request, string id = "")
    {
        player.ChangedMissions.Clear();
        player.News.Clear();
        return _rules[path](player, request, id);
    }

    /// <summary>An endpoint for callers who need not be signed in.</summary>
    public void OnAnybody<TRequest>(string path, Func<HttpContext, TRequest, Task<ResponseHeader>> answer)
        where TRequest : RequestHeader, new()
    {
        if (!Endpoints.All.Any(endpoint => endpoint.Path == path))
            throw new ArgumentException($"\"{path}\" is not in the catalogue");
        _endpoints.Add(path, async http => await answer(http, await Read<TRequest>(http.Request)));
    }

    public void Map(WebApplication app, GameContent content)
    {
        // Routes know no letter case, and two names of the console differ in nothing else.
        foreach (var path in Endpoints.All.Select(endpoint => endpoint.Path).Distinct(StringComparer.OrdinalIgnoreCase))
            app.MapPost("/" + path, http => Answer(http, path, _endpoints.GetValueOrDefault(path) ?? NotBuilt, content));
        app.MapFallback(http => Answer(http, "?", _ => throw new Refusal(ResultCode.ProtocolNotMatched), content));
        app.MapGet("/", () => ListEndpoints());
    }

    private static Task<ResponseHeader> NotBuilt(HttpContext http) => throw new Refusal(ResultCode.NotImplementedYet);

    private string ListEndpoints()
    {
        var text = new StringBuilder(
            $"{_endpoints.Count} of {Endpoints.All.Length} endpoints answer. Server time {clock.Now:u}\n\n");
        foreach (var endpoint in Endpoints.All)
        {
            var state = _endpoints.ContainsKey(endpoint.Path) ? "answers" : "refuses";
            text.AppendLine($"{state}  {endpoint.Path}");
        }
        return text.ToString();
    }

    private async Task Answer(
        HttpContext http,
        string path,
        Func<HttpContext, Task<ResponseHeader>> endpoint,
        GameContent content)
    {
        ResponseHeader answer;
        try
        {
            content.AnswerBy(http.Request.Headers[RequestHeader.TablesHeader], clock.Now);
            answer = await endpoint(http);
        }
        catch (Refusal refusal)
        {
            http.Response.StatusCode = IsOfSignIn(refusal.Code) ? 401 : 400;
            answer = new() { ResultCode = refusal.Code };
        }
        catch (Exception error) when (error is BadHttpRequestException or JsonException)
        {
            http.Response.StatusCode = 400;
            answer = new() { ResultCode = ResultCode.BadRequest, ErrorMessage = (error as BadHttpRequestException)?.Message };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // A player's file, or the disk that it lies on.
            Log.Error($"{path}: {error.Message}");
            http.Response.StatusCode = 500;
            answer = new() { ResultCode = ResultCode.DataError };
            if (WholeFile.IsDiskFull(error)) answer.ErrorMessage = ResponseHeader.DiskFull;
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error($"{path}: {error}");
            http.Response.StatusCode = 500;
            answer = new() { ResultCode = ResultCode.UnknownException };
        }

        var again = (answer as AnswerAgain)?.Text;
        log.Write(path, again == null ? answer.ResultCode : "Again");
        http.Response.ContentType = "application/json; charset=utf-8";
        await http.Response.WriteAsync(again ?? MessageJson.Write(answer), http.RequestAborted);
    }

    private static bool IsOfSignIn(ResultCode code) => code
        is ResultCode.InvalidAccessToken
        or ResultCode.ExpiredToken
        or ResultCode.RevokedToken
        or ResultCode.NotUsableAccount;

    /// <summary>Refuses all but JSON: a page in a browser can send anything else to this machine without asking it first.</summary>
    internal static void NeedJson(HttpRequest request)
    {
        if (!request.HasJsonContentType())
            throw new BadHttpRequestException("The body has to be JSON, and to say so: Content-Type: application/json");
    }

    /// <summary>A request without members may come without a body.</summary>
    private static async Task<TRequest> Read<TRequest>(HttpRequest request) where TRequest : RequestHeader, new()
    {
        using var body = new MemoryStream();
        await request.Body.CopyToAsync(body, request.HttpContext.RequestAborted);
        if (body.Length == 0) return new();

        NeedJson(request);
        var text = body.GetBuffer().AsSpan(0, (int)body.Length);
        RefuseGaps(text);
        return JsonSerializer.Deserialize<TRequest>(text, MessageJson.Options)!;
    }

    /// <summary>A member may be null, an entry of a list never: no endpoint has to look for it.</summary>
    private static void RefuseGaps(ReadOnlySpan<byte> text)
    {
        var reader = new Utf8JsonReader(text);
        var before = JsonTokenType.None;
        while (reader.Read())
        {
            bool isMember = before == JsonTokenType.PropertyName;
            if (reader.TokenType == JsonTokenType.Null && !isMember) throw new JsonException("a list has a gap");
            before = reader.TokenType;
        }
    }
}

using System.Net;
using System.Text;
using System.Text.RegularExpressions;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;

namespace Vantor.Bench.Robots;

/// <summary>Stands between a client and its server, and loses, doubles, delays and damages what passes.</summary>
internal sealed partial class BadLine : IDisposable
{
    private static readonly HttpClient Http = new(new SocketsHttpHandler
    {
        UseProxy = false,
        PooledConnectionIdleTimeout = TimeSpan.FromSeconds(1),
    });

    private enum Mishap { None, NeverArrives, AnswerLost, Doubled, CutShort, BadGateway, Delayed }

    private readonly Random _chance;
    private readonly double _badness;
    private readonly string _players;
    private readonly SemaphoreSlim _oneAtATime = new(1);
    private readonly WebApplication _app;

    /// <summary>The keys of requests whose answer was lost after the deed.</summary>
    private readonly HashSet<string> _lost = [];

    /// <summary>The kinds of request that have passed.</summary>
    private readonly HashSet<string> _met = [];
    private string _server = "";

    /// <param name="badness">the share of requests to which something happens</param>
    /// <param name="players">the folder of the players' files: a doubled request must not change them twice</param>
    public BadLine(int seed, double badness, string players)
    {
        _chance = new(seed);
        _badness = badness;
        _players = players;

        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.Services.AddRoutingCore();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Listen(IPAddress.Loopback, 0));

        _app = builder.Build();
        _app.Run(Pass);
        Task.Run(() => _app.StartAsync()).Wait();
    }

    public string Url => _app.Urls.First().TrimEnd('/');
    public int Mishaps { get; private set; }
    public List<string> DoneTwice { get; } = [];

    /// <summary>By request: how often its answer was lost after the deed, and the client got it all the same.</summary>
    public SortedDictionary<string, int> Recovered { get; } = [];

    /// <summary>Leads to that server from now on.</summary>
    public void LeadTo(string server) => _server = server.TrimEnd('/');

    /// <summary>Changes players on another way than this line, which must not take it for the deed of a request.</summary>
    public void Beside(Func<Task> change) => Task.Run(async () =>
    {
        await _oneAtATime.WaitAsync();
        try { await change(); }
        finally { _oneAtATime.Release(); }
    }).Wait();

    private async Task Pass(HttpContext http)
    {
        var body = new MemoryStream();
        await http.Request.Body.CopyToAsync(body);
        await _oneAtATime.WaitAsync();
        try
        {
            var path = http.Request.Path.Value!.TrimStart('/');
            var mishap = MishapOf(http.Request.Method, path);
            if (mishap != Mishap.None) Mishaps++;
            if (mishap == Mishap.NeverArrives)
            {
                http.Abort();
                return;
            }

            var key = Key().Match(Encoding.UTF8.GetString(body.ToArray())).Value;

            // Others may have changed the player since the answer was lost: only what this one changes counts.
            var known = _lost.Remove(key) ? Players() : null;
            var (status, answer, token) = await Send(http.Request, body.ToArray());
            if (known != null)
            {
                Recovered[path] = Recovered.GetValueOrDefault(path) + 1;
                if (IsOnce(path) && known != Players()) DoneTwice.Add(path);
            }

            switch (mishap)
            {
                case Mishap.AnswerLost:
                    if (key.Length > 0) _lost.Add(key);
                    http.Abort();
                    return;
                case Mishap.Doubled:
                    var before = Players();
                    (status, answer, token) = await Send(http.Request, body.ToArray());
                    if (IsOnce(path) && before != Players()) DoneTwice.Add(path);
                    break;
                case Mishap.CutShort:
                    answer = answer[..(answer.Length / 2)];
                    break;
                case Mishap.BadGateway:
                    status = 502;
                    answer = "<html>Bad gateway</html>"u8.ToArray();
                    break;
                case Mishap.Delayed:
                    await Task.Delay(_chance.Next(100, 1500));
                    break;
            }

            http.Response.StatusCode = status;
            if (token != null) http.Response.Headers.Authorization = token;
            await http.Response.Body.WriteAsync(answer);
        }
        catch (Exception e) when (e is HttpRequestException or IOException or OperationCanceledException or InvalidOperationException)
        {
            http.Abort();   // the server is being started anew
        }
        finally { _oneAtATime.Release(); }
    }

    /// <summary>Of every kind of request, the first answer is lost after the deed.</summary>
    private Mishap MishapOf(string method, string path)
    {
        if (method == "POST" && _met.Add(path)) return Mishap.AnswerLost;

        bool isSpared = _chance.NextDouble() >= _badness;
        return isSpared ? Mishap.None : (Mishap)_chance.Next((int)Mishap.NeverArrives, (int)Mishap.Delayed + 1);
    }

    private async Task<(int Status, byte[] Answer, string? Token)> Send(HttpRequest from, byte[] body)
    {
        using var request = new HttpRequestMessage(new(from.Method), _server + from.Path + from.QueryString);
        if (from.Method == "POST")
            request.Content = new ByteArrayContent(body) { Headers = { ContentType = new("application/json") } };
        foreach (var name in (string[])["Authorization", "x-authorized-user-id"])
        {
            if (from.Headers.TryGetValue(name, out var value)) request.Headers.TryAddWithoutValidation(name, value.ToString());
        }

        using var answer = await Http.SendAsync(request);
        var bytes = await answer.Content.ReadAsByteArrayAsync();
        // The version record names the server: the client must stay on this line.
        if (from.Path.StartsWithSegments("/version"))
            bytes = Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(bytes).Replace(_server, Url));

        answer.Headers.TryGetValues("Authorization", out var tokens);
        return ((int)answer.StatusCode, bytes, tokens?.First());
    }

    [GeneratedRegex("(?<=\"RequestKey\":\")[0-9a-f]+")]
    private static partial Regex Key();

    /// <summary>Whoever signs in again gets another token: the one before is not kept in the clear.</summary>
    private static bool IsOnce(string path) => path != "auth/authenticate";

    /// <summary>All that the files of the players hold.</summary>
    private string Players() => string.Concat(Directory.EnumerateFiles(_players, "*.json").Order().Select(File.ReadAllText));

    public void Dispose() => Task.Run(async () => await _app.DisposeAsync()).Wait();
}

using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Vantor.Model;
using Vantor.Server.Service;

namespace Vantor.Server;

public sealed record GameServerOptions
{
    /// <summary>0 takes any free port.</summary>
    public int Port { get; init; } = 5000;

    /// <summary>A second port, at which clients of another variant than "Local" expect the version service.</summary>
    public int? VersionPort { get; init; }

    /// <summary>Port of the message broker; 0 takes any free port, none leaves the broker out.</summary>
    public int? BrokerPort { get; init; } = 0;
    public string BrokerUser { get; init; } = "vantor";

    /// <summary>Made at random when it is not set; clients learn it from the version record.</summary>
    public string? BrokerPassword { get; init; }

    /// <summary>The build variant whose topics the broker serves.</summary>
    public string Variant { get; init; } = "Local";

    /// <summary>Believes callers from this machine who say that an outside sign-in service knows them, to try those ways.</summary>
    public bool TrialSignIns { get; init; }

    /// <summary>New players know the game already: they are given no tutorials.</summary>
    public bool Taught { get; init; }

    /// <summary>Only callers from this machine are heard unless another address is set here.</summary>
    public IPAddress Address { get; init; } = IPAddress.Loopback;

    /// <summary>Real players play here, so nobody signs in by a name alone.</summary>
    public bool IsForPlayers => Variant is "Live" or "Review";

    /// <summary>Whether the developer's console is answered: to callers from this machine only, and never in what players get.</summary>
    public bool HasConsole => IPAddress.IsLoopback(Address) && !IsForPlayers;

    /// <summary>Players and the request log.</summary>
    public string DataFolder { get; init; } = "data";

    /// <summary>What the content builder made.</summary>
    public string ContentFolder { get; init; } = "out/content";

    /// <summary>Where time comes from. The server's own clock can be moved against it.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;
}

/// <summary>
/// The game's server on the player's own machine: game, version service, table archives and message broker. It runs inside
/// the desktop program as well as on its own, so it writes to no console and listens to no signal.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly WebApplication _app;
    private readonly RequestLog _log;

    public ServerClock Clock { get; }

    /// <summary>The address of the game and of the version service, with a trailing slash.</summary>
    public string Url { get; private set; } = "";
    public Broker? Broker { get; private set; }

    /// <summary>What requests to /server/... have to show; none while the console is open.</summary>
    public string? OperatorKey { get; private set; }

    private GameServer(WebApplication app, RequestLog log, ServerClock clock)
    {
        _app = app;
        _log = log;
        Clock = clock;
    }

    /// <exception cref="IOException">a port is taken, or the data folder cannot be written</exception>
    public static async Task<GameServer> StartAsync(GameServerOptions options)
    {
        // Tables of its own: the client in the same process may load newer ones while a battle goes on here.
        var content = new GameContent(options.ContentFolder);
        Table.Use(content.Tables);
        var loaded = Task.Run(() => content.Tables.LoadAll());

        var app = BuildHost(options, content);
        var clock = new ServerClock(options.Time);
        var log = new RequestLog(Path.Combine(options.DataFolder, "server.log"), clock);
        var server = new GameServer(app, log, clock);
        try
        {
            var broker = options.BrokerPort is { } brokerPort ? await Broker.Open(options, brokerPort) : null;
            server.Broker = broker;

            var players = new PlayerStore(
                Path.Combine(options.DataFolder, "players"),
                new NewPlayer(content, options.Taught),
                clock);

            var api = new GameApi(players, clock, log, broker);
            GameEndpoints.Register(api, players, content, options);
            api.Map(app, content);

            var version = new VersionService(options, content, clock, () => server.Url, broker?.Info);
            version.Map(app);
            TermsPages.Map(app);

            server.OperatorKey = options.HasConsole ? null : Operator.ReadKey(options.DataFolder);
            new Operator(players, content, clock, version, broker, server.OperatorKey).Map(app);

            await loaded;
            await app.StartAsync();

            var host = options.Address.Equals(IPAddress.Any) ? IPAddress.Loopback : options.Address;
            var port = new Uri(app.Urls.First()).Port;
            server.Url = $"http://{host}:{port}/";

            _ = Task.Run(players.WarmUp);
            return server;
        }
        catch
        {
            await server.DisposeAsync();
            throw;
        }
    }

    /// <summary>What listens: it lets in who may come, and hands each request the tables.</summary>
    private static WebApplication BuildHost(GameServerOptions options, GameContent content)
    {
        // An empty builder reads no settings of the surroundings: another ASP.NET program's port must not become ours.
        var builder = WebApplication.CreateEmptyBuilder(new() { ContentRootPath = AppContext.BaseDirectory });
        builder.Services.AddRoutingCore();
        builder.Services.AddSingleton<IHostLifetime, NoSignals>();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = 256 * 1024;
            kestrel.Listen(options.Address, options.Port);
            if (options.VersionPort is { } port && port != options.Port) kestrel.Listen(options.Address, port);
        });

        var app = builder.Build();
        // A page in a browser can make its own name point to this machine, but the request still carries that name.
        if (IPAddress.IsLoopback(options.Address))
        {
            app.Use((http, next) =>
            {
                if (IsLoopbackName(http.Request.Host.Host)) return next(http);
                http.Response.StatusCode = StatusCodes.Status421MisdirectedRequest;
                return Task.CompletedTask;
            });
        }

        if (options.IsForPlayers)
        {
            app.Use((http, next) =>
            {
                http.Request.Headers.Remove(Caller.NameHeader);
                return next(http);
            });
        }

        app.UseRouting();
        app.Use((http, next) =>
        {
            Table.Use(content.Tables);
            return next(http);
        });
        return app;
    }

    public async ValueTask DisposeAsync()
    {
        await _app.DisposeAsync();
        if (Broker != null) await Broker.DisposeAsync();
        _log.Dispose();
    }

    private static bool IsLoopbackName(string host) =>
        host is "localhost" or "" || IPAddress.TryParse(host, out var address) && IPAddress.IsLoopback(address);

    private sealed class NoSignals : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellation) => Task.CompletedTask;
        public Task StopAsync(CancellationToken cancellation) => Task.CompletedTask;
    }
}

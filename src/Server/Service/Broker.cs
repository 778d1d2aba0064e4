/*
 * Runs an MQTT server inside the process, through which the game server pushes messages to its
 * clients. Open builds a Broker and starts it; Info then holds the address and login that a client
 * needs. Notice, Tell and Announce differ only in topic and content and all go through Publish,
 * which injects the message with the OwnMessage mark. The publish handler lets through only what
 * bears that mark, so whatever a client publishes is dropped.
 */
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using MQTTnet;
using MQTTnet.Protocol;
using MQTTnet.Server;
using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>The message broker: the server's way to speak without having been asked. Clients only listen.</summary>
public sealed class Broker : IAsyncDisposable
{
    /// <summary>Marks what the server itself says.</summary>
    private static readonly object OwnMessage = new();

    private readonly MqttServer _server;
    private readonly string _variant;

    /// <summary>What a client needs to connect.</summary>
    public MqttInfo Info { get; }

    private Broker(GameServerOptions options, int port)
    {
        _variant = options.Variant;
        // Any is an address to listen on and not one to connect to, so clients are told the
        // loopback address instead. Without a configured password each Broker draws its own, 16
        // random bytes written as 32 hex digits.
        Info = new()
        {
            host = options.Address.Equals(IPAddress.Any) ? "127.0.0.1" : options.Address.ToString(),
            port = port,
            username = options.BrokerUser,
            password = options.BrokerPassword ?? Convert.ToHexString(RandomNumberGenerator.GetBytes(16)),
        };

        var settings = new MqttServerOptionsBuilder()
            .WithDefaultEndpoint()
            .WithDefaultEndpointPort(Info.port)
            .WithDefaultEndpointBoundIPAddress(options.Address)
            .WithDefaultEndpointBoundIPV6Address(IPAddress.None)
            .Build();
        _server = new MqttServerFactory().CreateMqttServer(settings);
        _server.ValidatingConnectionAsync += connection =>
        {
            // Both comparisons are made before either result is used, so a wrong name does not
            // skip that of the password.
            bool isUser = Caller.IsSame(connection.UserName, Info.username);
            bool isPassword = Caller.IsSame(connection.Password, Info.password);
            if (!isUser || !isPassword) connection.ReasonCode = MqttConnectReasonCode.BadUserNameOrPassword;
            return Task.CompletedTask;
        };
        _server.InterceptingPublishAsync += message =>
        {
            // The mark is a private object compared by reference, so no value that a client sends
            // can equal it.
            message.ProcessPublish = message.SessionItems.Contains(OwnMessage);
            return Task.CompletedTask;
        };
    }

    /// <param name="port">0 for any free one; since that may be somebody else's a moment later, others are tried then</param>
    internal static async Task<Broker> Open(GameServerOptions options, int port)
    {
        // With port 0 up to five ports are tried, each with a new Broker because the port is fixed
        // in the constructor. The fifth SocketException, or the first with a given port, goes to
        // the caller.
        for (int tries = 1; ; tries++)
        {
            var broker = new Broker(options, port == 0 ? FreePort(options.Address) : port);
            try
            {
                await broker.Start();
                return broker;
            }
            catch (SocketException) when (port == 0 && tries < 5) { await broker.DisposeAsync(); }
        }
    }

    public Task Start() => _server.StartAsync();
    public Task Stop() => _server.StopAsync(new MqttServerStopOptions());

    /// <summary>Tells every player something that nobody has asked for.</summary>
    public Task Notice(ResponseHeader answer) => Publish("notice", MessageJson.Write(answer));

    public Task Tell(long userId, ResponseHeader answer) => Publish($"user/{userId}", MessageJson.Write(answer));

    public Task Announce(VersionData version) => Publish("version/aos", MessageJson.Write(version));

    public async ValueTask DisposeAsync()
    {
        // A server whose start failed is not running and is only disposed of.
        if (_server.IsStarted) await Stop();
        _server.Dispose();
    }

    private Task Publish(string topic, string text)
    {
        // While the broker is stopped a message is dropped without an error and not kept for
        // later.
        if (!_server.IsStarted) return Task.CompletedTask;

        var message = new MqttApplicationMessage
        {
            Topic = $"vx/{_variant}/{topic}",
            PayloadSegment = Encoding.UTF8.GetBytes(text),
            QualityOfServiceLevel = MqttQualityOfServiceLevel.AtLeastOnce,
        };

        return _server.InjectApplicationMessage(new InjectedMqttApplicationMessage(message)
        {
            CustomSessionItems = new Dictionary<object, object> { [OwnMessage] = true },
        });
    }

    /// <summary>The broker can be told a port but not be asked for the one that it got.</summary>
    private static int FreePort(IPAddress address)
    {
        // Port 0 lets the system choose. The listener is closed on return, which frees the port
        // for the broker to bind.
        using var listener = new TcpListener(address, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}

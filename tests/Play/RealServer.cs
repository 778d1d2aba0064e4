using System.Net;
using System.Net.Sockets;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Model;
using Vantor.Server;

[assembly: AssemblyFixture(typeof(Vantor.Play.Tests.GameTables))]

namespace Vantor.Play.Tests;

/// <summary>The game's own tables, as a server needs them.</summary>
public sealed class GameTables
{
    public string Folder { get; } = Path.Combine(AppContext.BaseDirectory, "content");

    public GameTables()
    {
        var root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Vantor.slnx"))) root = Path.GetDirectoryName(root)!;
        var shop = new Workshop(Path.Combine(root, "content"), Folder);
        new TableKind().Build(shop);
        Assert.Empty(shop.Problems);
        // The client's own: the server reads another set.
        Table.TABLE_PATH = Path.Combine(Folder, "tables");
        Table.LoadAll().Wait();
    }
}

/// <summary>A local server that can be stopped and come back at the same addresses.
/// A test's thread is its world's, so nothing here is awaited.</summary>
public sealed class RealServer : IDisposable
{
    private readonly GameServerOptions _options;

    public GameServer Running { get; private set; } = null!;
    public int Port => _options.Port;
    public string BrokerPassword => _options.BrokerPassword!;
    /// <summary>What the server has logged; it goes on writing there.</summary>
    public string ReadLog()
    {
        var path = Path.Combine(_options.DataFolder, "server.log");
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        return new StreamReader(file).ReadToEnd();
    }

    public RealServer(GameTables tables, string variant)
    {
        _options = new()
        {
            Port = FreePort(),
            BrokerPort = FreePort(),
            BrokerPassword = "broker-" + Guid.NewGuid(),
            Variant = variant,
            DataFolder = Directory.CreateTempSubdirectory("play").FullName,
            ContentFolder = tables.Folder,
        };
        Start();
    }

    public void Start() => Running = Task.Run(() => GameServer.StartAsync(_options)).Result;
    public void Stop() => Task.Run(async () => await Running.DisposeAsync()).Wait();

    public void Dispose()
    {
        Stop();
        Directory.Delete(_options.DataFolder, true);
    }

    /// <summary>Puts a file where clients look for newer content.</summary>
    public void Publish(string name, byte[] file)
    {
        var path = Path.Combine(_options.DataFolder, "bundles/default", name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, file);
    }

    /// <summary>Below those that systems give to whoever asks for any:
    /// else another program might get it while the server is away.</summary>
    private static int FreePort()
    {
        while (true)
        {
            int port = Random.Shared.Next(20_000, 32_000);
            try
            {
                using var listener = new TcpListener(IPAddress.Loopback, port);
                listener.Start();
                return port;
            }
            catch (SocketException) { }   // taken
        }
    }
}

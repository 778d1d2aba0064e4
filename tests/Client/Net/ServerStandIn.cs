/*
 * Plays the game server for the client tests: it gives each request's path to the Answer delegate
 * and sends back the status and text that come out. The constructor starts the listener and the
 * Serve loop, which deals with one request before it fetches the next and ends once Dispose closes
 * the listener.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Vantor.Engine;

namespace Vantor.Client.Tests;

/// <summary>Answers as the test says, one request after the other, and remembers what came.</summary>
public sealed class ServerStandIn : IDisposable
{
    private readonly HttpListener _listener = new();
    public readonly List<(string Path, string Body, string? Token)> Heard = [];
    /// <summary>By which the last one asked.</summary>
    public string? Tables;
    /// <summary>
    /// Called after the request was added to Heard, so a count read inside it includes the current
    /// one.
    /// </summary>
    public Func<string, (int Status, string Text)> Answer = _ => (200, "");

    public int Port { get; }

    public ServerStandIn()
    {
        // Port 0 lets the system pick a free port. The probe must let go of it before the listener
        // can take it.
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Port = ((IPEndPoint)probe.LocalEndpoint).Port;
        }
        _listener.Prefixes.Add($"http://127.0.0.1:{Port}/");
        _listener.Start();
        _ = Serve();
    }

    private async Task Serve()
    {
        while (_listener.IsListening)
        {
            HttpListenerContext call;
            // Closing the listener makes this wait throw, which ends the loop.
            try { call = await _listener.GetContextAsync(); }
            catch (Exception) { return; }

            var body = await new StreamReader(call.Request.InputStream).ReadToEndAsync();
            var path = call.Request.Url!.AbsolutePath.TrimStart('/');
            Tables = call.Request.Headers[RequestHeader.TablesHeader];
            lock (Heard) Heard.Add((path, body, call.Request.Headers["Authorization"]));
            var (status, text) = Answer(path);
            if (status < 0) continue;   // never answers
            call.Response.StatusCode = status;
            // Numbered by arrivals: the first request is answered with "token1".
            call.Response.Headers["Authorization"] = "token" + Heard.Count;
            var bytes = Encoding.UTF8.GetBytes(text);
            try
            {
                await call.Response.OutputStream.WriteAsync(bytes);
                call.Response.Close();
            }
            catch (Exception) { }
        }
    }

    public void Dispose() => _listener.Close();
}

/*
 * Times the same heartbeat call in two ways and reports the difference in frames. Measure builds
 * the tables into a temporary folder and starts a server on it; Bare then posts directly over
 * HTTP, while InGame sends through NetworkManager in a world that is stepped sixty times a second.
 * The tables must be there before the server starts, and the server must have stopped before the
 * folder is deleted.
 */
using System.Diagnostics;
using System.Text;
using Vantor.Client;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Engine;
using Vantor.Model;
using Vantor.Server;

namespace Vantor.Bench;

/// <summary>What the game adds to a call of its server while it draws sixty frames a second.</summary>
public static class RequestBench
{
    private const string Endpoint = "outgame/heart-beat";
    private const string Player = "bench";

    /// <summary>In milliseconds.</summary>
    private const double Frame = 1000 / 60.0;

    /// <summary>
    /// Shared by all bare calls, so that later ones can reuse an open connection instead of paying
    /// for a new one.
    /// </summary>
    private static readonly HttpClient Http = new();

    public static IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        new TableKind().Build(new Workshop("content", folder));
        // Port 0 lets the system pick a free port; server.Url tells which one it became.
        var server = GameServer.StartAsync(new() { Port = 0, BrokerPort = null, DataFolder = folder, ContentFolder = folder }).Result;
        try
        {
            // The median keeps the slow first call, which connects and compiles, from raising the
            // baseline.
            var bare = Enumerable.Range(0, 100).Select(_ => Bare(server.Url)).Median();
            var game = InGame(server.Url, folder).Order().ToArray();
            yield return new("a bare call", bare, "ms");
            // InGame returns 100 sorted times, so this reads index 50 and the next figure index
            // 95.
            yield return new("a request of the game beyond it, median", (game[game.Length / 2] - bare) / Frame, "fr");
            yield return new("a request of the game beyond it, 19 of 20", (game[game.Length * 19 / 20] - bare) / Frame, "fr", 2);
        }
        finally
        {
            server.DisposeAsync().AsTask().Wait();
            Directory.Delete(folder, recursive: true);
        }
    }

    private static double Bare(string url)
    {
        var watch = Stopwatch.StartNew();
        using var request = new HttpRequestMessage(HttpMethod.Post, url + Endpoint);
        request.Content = new StringContent(MessageJson.Write(new HeartBeat()), Encoding.UTF8, "application/json");
        request.Headers.Add("x-authorized-user-id", Player);
        var answer = Http.SendAsync(request).Result.EnsureSuccessStatusCode();
        // The body is read before the clock is, so the whole answer counts.
        answer.Content.ReadAsStringAsync().Wait();
        return watch.Elapsed.TotalMilliseconds;
    }

    private static List<double> InGame(string url, string folder)
    {
        using var world = new World { Device = new(Path.Combine(folder, "client")), Assets = new(folder) };
        UIManager.Create(world);
        // The game takes the server's port and the player from its preferences, so both are set
        // before the first request.
        world.Device.Preferences.Set("STRING_PORT", new Uri(url).Port);
        world.Device.Preferences.Set("STRING_ID", Player);

        var spent = new List<double>();
        var clock = Stopwatch.StartNew();
        // When the next frame is due, in milliseconds on this clock. Round 3, for example, asks 5
        // ms before it.
        double next = 0;
        for (int round = 0; round < 120; round++)
        {
            // At another moment between two frames each time.
            WaitFor(next - Frame * (round % 10) / 10);

            var asked = clock.Elapsed.TotalMilliseconds;
            var answer = world.Do(() => NetworkManager.Instance.RequestPromise<LocalResponse.HeartBeat>(Endpoint, new HeartBeat()));
            while (!answer.IsCompleted)
            {
                WaitFor(next);
                world.Step(Frame / 1000);
                // Counted from the due time, not from now, so a late frame doesn't shift those
                // after it.
                next += Frame;
            }
            if (answer.Result == null) throw new InvalidOperationException("the server gave no answer");
            if (round >= 20) spent.Add(clock.Elapsed.TotalMilliseconds - asked);   // the first ones are still being compiled
        }
        return spent;

        void WaitFor(double moment)
        {
            // Sleeping 1 ms can take longer than that, so the last 2 ms only yield the processor.
            // A moment already past returns at once.
            while (clock.Elapsed.TotalMilliseconds < moment)
                Thread.Sleep(moment - clock.Elapsed.TotalMilliseconds > 2 ? 1 : 0);
        }
    }
}

using System.Diagnostics;

namespace Vantor.Play.Tests;

/// <summary>A screen that nobody sees, for the window.</summary>
public sealed class Screen : IDisposable
{
    private readonly Process _server;

    public Screen()
    {
        // It takes a free number by itself and tells it when it is ready.
        // Without -noreset it would begin anew between two programs, and might miss the second.
        string[] options = ["-displayfd", "1", "-screen", "0", "1600x1000x24", "-nolisten", "tcp", "-noreset"];
        var start = new ProcessStartInfo("Xvfb", options)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        _server = Process.Start(start)!;
        _server.ErrorDataReceived += (_, _) => { };
        _server.BeginErrorReadLine();
        Display = ":" + _server.StandardOutput.ReadLine();
    }

    public string Display { get; }

    public void Dispose()
    {
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
    }
}

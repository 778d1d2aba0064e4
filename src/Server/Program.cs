/*
 * Runs the server as a console program. It reads the options, opens the data folder, starts the
 * server and then waits until SIGINT or SIGTERM completes a task. The process ends with 0 after
 * such a signal, with 1 when files, network or access rights fail it, and with 2 for an option
 * that it cannot read.
 */
using System.Net;
using System.Runtime.InteropServices;
using Vantor;
using Vantor.Model;
using Vantor.Server;

// The game server on its own: dotnet run --project src/Server --
//   [--port N] [--data DIR] [--content DIR] [--broker N] [--version-port N] [--variant NAME] [--address IP]
var options = new GameServerOptions { VersionPort = 30070, BrokerPort = 1883 };
for (var i = 0; i < args.Length; i += 2)
{
    var value = i + 1 < args.Length ? args[i + 1] : "";
    try
    {
        // Each option puts a changed copy in place of the last, so of "--port 1 --port 2" the
        // second stays.
        options = args[i] switch
        {
            "--port" => options with { Port = int.Parse(value) },
            "--data" => options with { DataFolder = value },
            "--content" => options with { ContentFolder = value },
            "--broker" => options with { BrokerPort = int.Parse(value) },
            "--version-port" => options with { VersionPort = int.Parse(value) },
            "--variant" => options with { Variant = value },
            "--address" => options with { Address = IPAddress.Parse(value) },
            _ => throw new FormatException(),
        };
    }
    catch (FormatException)
    {
        Console.Error.WriteLine($"unknown option: {args[i]} {value}");
        return 2;
    }
}

// Hooked up before the start, so that warnings of the start show too.
Log.Written += (level, text) =>
{
    if (level != LogLevel.Info) Console.Error.WriteLine(text);
};

try
{
    // Disposal runs in reverse order: the server has stopped before the data folder is let go.
    using var data = new DataFolder(options.DataFolder);
    await using var server = await GameServer.StartAsync(options);
    Console.WriteLine($"{server.Url} answers; its endpoints are listed there.");
    Console.WriteLine($"Players and server.log: {Path.GetFullPath(options.DataFolder)}");

    var stop = new TaskCompletionSource();
    void Stop(PosixSignalContext signal)
    {
        signal.Cancel = true;   // the server ends by itself, not the process at once
        // A second signal finds the task completed already, where SetResult would throw.
        stop.TrySetResult();
    }

    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
    await stop.Task;
    return 0;
}
catch (Exception error) when (error is IOException or System.Net.Sockets.SocketException or UnauthorizedAccessException)
{
    Console.Error.WriteLine($"The server cannot start: {error.Message}");
    return 1;
}

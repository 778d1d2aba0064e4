/*
 * Runs the built Bench program's robot in a process of its own and expects exit code 0; otherwise
 * the failure shows all that it wrote.
 */
using System.Diagnostics;

namespace Vantor.Play.Tests;

public sealed class RobotTests
{
    [Fact]
    public void A_robot_finds_no_page_without_a_way_out_and_no_number_that_the_server_does_not_hold()
    {
        // As ./bench robot, for a moment only.
        var start = new ProcessStartInfo("dotnet", [PlayTests.BuiltProgram("Bench"), "robot", "0.25", "7"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using var process = Process.Start(start)!;
        // Read beside the standard output: were one pipe left to fill up, the program would block
        // and never end.
        var faults = process.StandardError.ReadToEndAsync();
        var report = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        Assert.True(process.ExitCode == 0, report + faults.Result);
    }
}

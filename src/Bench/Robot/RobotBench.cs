using Vantor.Bench.Robots;

namespace Vantor.Bench;

/// <summary>A robot plays while answers get lost. ./bench robot 60 lets it play for an hour; a second number is the seed of its chance.</summary>
public static class RobotBench
{
    /// <param name="roads">chapters to which the robot keeps</param>
    public static IEnumerable<Figure> Measure(double minutes, int seed, params int[] roads)
    {
        Desktop.Memory.GiveBackWhatIsFreed();
        using var robot = new Robot(seed, badness: .06) { Roads = roads };
        // By then it has seen most of the game.
        double first = Math.Min(minutes, 10);
        robot.Play(TimeSpan.FromMinutes(first));
        double before = WindowBench.Memory();
        for (double played = first; played < minutes; played += 5)
        {
            robot.Play(TimeSpan.FromMinutes(Math.Min(5, minutes - played)));
            Console.Error.WriteLine($"after {Math.Min(played + 5, minutes):0} minutes {WindowBench.Memory() / before:0.00} of the memory of minute {first:0}, {before / (1 << 20):0} MB");
        }
        foreach (var (what, all) in ((string, IReadOnlyList<string>)[])[("stuck", robot.Stuck), ("differs", robot.Differences), ("done twice", robot.DoneTwice), ("fault", robot.Faults)])
            foreach (var one in all) Console.Error.WriteLine($"{what}: {one}");
        Console.Error.WriteLine($"answers that were lost after the deed, and came: {string.Join(", ", robot.Recovered.Select(request => $"{request.Key} {request.Value}"))}");
        if (roads.Length > 0) Console.Error.WriteLine($"stages passed in each chapter: {string.Join(", ", robot.PassedIn.Select(road => $"{road.Key}: {road.Value}"))}");
        yield return new("touches", robot.Touches, "");
        yield return new("different buttons among them", robot.Tried, "");
        if (roads.Length > 0)
        {
            yield return new("stages passed", robot.StagesPassed, "");
            yield return new("runs that came to their end", robot.RunsEnded, "");
        }
        yield return new("cards played", robot.CardsPlayed, "");
        yield return new("restarts", robot.Restarts, "");
        yield return new("answers lost, doubled, delayed or damaged", robot.Mishaps, "");
        yield return new("comparisons of the screen with the player's file", robot.Comparisons, "");
        if (minutes > first) yield return new("memory at the end, against that of the tenth minute", WindowBench.Memory() / before, "x", 1.1);
        yield return new("pages without a way out", robot.Stuck.Count, "", 0);
        yield return new("differences between screen and file", robot.Differences.Count, "", 0);
        yield return new("deeds done twice", robot.DoneTwice.Count, "", 0);
        yield return new("faults in the log", robot.Faults.Count, "");
    }
}

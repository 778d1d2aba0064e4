using Vantor.Bench.Robots;

namespace Vantor.Bench;

/// <summary>A robot plays while answers get lost. ./bench robot 60 lets it play for an hour;
/// a second number is the seed of its chance.</summary>
public static class RobotBench
{
    /// <param name="roads">chapters to which the robot keeps</param>
    public static IEnumerable<Figure> Measure(double minutes, int seed, params int[] roads)
    {
        Desktop.Memory.GiveBackWhatIsFreed();
        using var robot = new Robot(seed, badness: .06) { Roads = roads };
        // By then it has seen most of the game.
        double first = Math.Min(minutes, 10), before = PlayAndWeigh(first), last = before;
        for (double played = first; played < minutes; played += 5)
        {
            last = PlayAndWeigh(Math.Min(5, minutes - played));
            Console.Error.WriteLine($"after {Math.Min(played + 5, minutes):0} minutes {last / before:0.00} of the memory of minute {first:0}, {before / (1 << 20):0} MB");
        }

        // A page full of pictures takes 80 MB more than another one; what never goes again is in the least of several looks.
        double PlayAndWeigh(double time)
        {
            double least = double.PositiveInfinity;
            for (; time > 0; time--)
            {
                robot.Play(TimeSpan.FromMinutes(Math.Min(1, time)));
                if (time <= 5) least = Math.Min(least, WindowBench.Memory());
            }
            return least;
        }

        foreach (var (what, all) in ((string, IReadOnlyList<string>)[])[("stuck", robot.Stuck), ("differs", robot.Differences), ("done twice", robot.DoneTwice), ("clicked twice", robot.Unmeant), ("fault", robot.Faults)])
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
        yield return new("double clicks among the touches", robot.Twice, "");
        yield return new("cards played", robot.CardsPlayed, "");
        yield return new("restarts", robot.Restarts, "");
        yield return new("answers lost, doubled, delayed or damaged", robot.Mishaps, "");
        yield return new("comparisons of the screen with the player's file", robot.Comparisons, "");
        if (minutes > first) yield return new("memory at the end, against that of the tenth minute", last / before, "x", 1.1);
        yield return new("pages without a way out", robot.Stuck.Count, "", 0);
        yield return new("differences between screen and file", robot.Differences.Count, "", 0);
        yield return new("deeds done twice", robot.DoneTwice.Count, "", 0);
        yield return new("second clicks that closed, answered or were refused something", robot.Unmeant.Count, "", 0);
        yield return new("faults in the log", robot.Faults.Count, "");
    }
}

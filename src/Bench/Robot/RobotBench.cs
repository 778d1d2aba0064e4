using Vantor.Bench.Robots;

namespace Vantor.Bench;

/// <summary>A robot plays while answers get lost. ./bench robot 60 lets it play for an hour;
/// a second number is the seed of its chance, and more are chapters to which it keeps, in the order in which they open.</summary>
public static class RobotBench
{
    public static IEnumerable<Figure> Measure(double[] numbers)
    {
        double wanted = numbers.ElementAtOrDefault(0);
        double minutes = wanted > 0 ? wanted : 1;
        int seed = (int)numbers.ElementAtOrDefault(1);
        int[] roads = [.. numbers.Skip(2).Select(road => (int)road)];

        Desktop.Memory.GiveBackWhatIsFreed();
        using var robot = new Robot(seed, badness: .06) { Roads = roads };

        // By then it has seen most of the game.
        double first = Math.Min(minutes, 10);
        double before = PlayAndWeigh(first);
        double last = before;
        for (double played = first; played < minutes; played += 5)
        {
            last = PlayAndWeigh(Math.Min(5, minutes - played));
            var share = $"{last / before:0.00} of the memory of minute {first:0}, {before / (1 << 20):0} MB";
            Console.Error.WriteLine($"after {Math.Min(played + 5, minutes):0} minutes {share}");
        }

        Tell("stuck", robot.Stuck);
        Tell("differs", robot.Differences);
        Tell("done twice", robot.DoneTwice);
        Tell("clicked twice", robot.Unmeant);
        Tell("fault", robot.Faults);
        var recovered = robot.Recovered.Select(request => $"{request.Key} {request.Value}");
        Console.Error.WriteLine($"answers that were lost after the deed, and came: {string.Join(", ", recovered)}");
        if (roads.Length > 0)
        {
            var passed = robot.PassedIn.Select(road => $"{road.Key}: {road.Value}");
            Console.Error.WriteLine($"stages passed in each chapter: {string.Join(", ", passed)}");
        }

        yield return new("touches", robot.Touches, "");
        yield return new("different buttons among them", robot.Tried, "");
        if (roads.Length > 0)
        {
            yield return new("stages passed", robot.StagesPassed, "");
            yield return new("runs that came to their end", robot.RunsEnded, "");
        }
        yield return new("double clicks among the touches", robot.DoubleClicks, "");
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

        static void Tell(string what, IReadOnlyList<string> all)
        {
            foreach (var one in all) Console.Error.WriteLine($"{what}: {one}");
        }

        // A page full of pictures takes 80 MB more than another one. So memory is looked at in each of the last five minutes,
        // and the least counts: what never goes again is part of that.
        double PlayAndWeigh(double time)
        {
            double least = double.PositiveInfinity;
            for (double left = time; left > 0; left--)
            {
                robot.Play(TimeSpan.FromMinutes(Math.Min(1, left)));
                if (left <= 5) least = Math.Min(least, WindowBench.Memory());
            }
            return least;
        }
    }
}

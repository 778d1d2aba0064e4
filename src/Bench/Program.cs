using Vantor.Bench;

// Measures what the game promises about speed and size. Usage: ./bench [TOPIC ...]
// A topic is a file with a method that gives figures; name it here.
Vantor.Desktop.Memory.GiveBackWhatIsFreed();   // as in the game that is measured
var numbers = args.Where(arg => double.TryParse(arg, out _)).Select(double.Parse).ToArray();
args = [.. args.Where(arg => !double.TryParse(arg, out _))];
(string Name, Func<IEnumerable<Figure>> Measure)[] topics =
[
    ("tables", TableBench.Measure),
    ("requests", RequestBench.Measure),
    ("screens", ScreenBench.Measure),
    ("start", StartBench.Measure),
    ("window", WindowBench.Measure),
    ("light", () => LightBench.Measure().Concat(StillBench.Measure())),
    ("battles", BattleBench.Measure),
    ("road", () => RoadBench.Measure([.. numbers.Select(number => (int)number)])),
    ("months", RoadBench.MeasureMonths),
    ("evening", RoadBench.MeasureEvening),
    ("answers", () => RoadBench.MeasureAnswers([.. numbers.Select(number => (int)number)])),
    ("robot", () => RobotBench.Measure(minutes: numbers.ElementAtOrDefault(0) is > 0 and var minutes ? minutes : 1, seed: (int)numbers.ElementAtOrDefault(1), roads: [.. numbers.Skip(2).Select(road => (int)road)])),
];

if (args.FirstOrDefault(arg => !topics.Any(topic => topic.Name == arg)) is { } unknown)
{
    Console.Error.WriteLine($"there is no topic '{unknown}'{Vantor.Spelling.Suggest(unknown, topics.Select(topic => topic.Name))}");
    return 2;
}
var kept = true;
Console.WriteLine($"{"topic",-10} {"figure",-52} {"measured",12} {"at most",10}");
// The answers are for whoever asks: they name cards and hold no promise.
foreach (var (name, measure) in topics.Where(topic => args.Length == 0 ? topic.Name != "answers" : args.Contains(topic.Name)))
    foreach (var figure in measure())
    {
        Console.WriteLine($"{name,-10} {figure.What,-52} {figure.Value,9:0.##} {figure.Unit,-2} {figure.Limit,10:0.##} {(figure.Kept ? "" : "  MISSED")}");
        kept &= figure.Kept;
    }
return kept ? 0 : 1;

namespace Vantor.Bench
{
    /// <summary>One row of the report. A figure without a limit is there to be known.</summary>
    public sealed record Figure(string What, double Value, string Unit, double? Limit = null)
    {
        public bool Kept => !(Value > Limit);
    }
}

using Vantor.Bench;

// Measures what the game promises about speed and size. Usage: ./bench [TOPIC ...]
// A topic is a file with a method that gives figures; name it here.
Vantor.Desktop.Memory.GiveBackWhatIsFreed();   // as in the game that is measured
double[] numbers = [.. args.Where(IsNumber).Select(double.Parse)];
int[] chapters = [.. numbers.Select(number => (int)number)];
args = [.. args.Where(arg => !IsNumber(arg))];

(string Name, Func<IEnumerable<Figure>> Measure)[] topics =
[
    ("tables", TableBench.Measure),
    ("requests", RequestBench.Measure),
    ("screens", ScreenBench.Measure),
    ("start", StartBench.Measure),
    ("window", WindowBench.Measure),
    ("light", () => LightBench.Measure().Concat(StillBench.Measure())),
    ("battles", BattleBench.Measure),
    ("road", () => RoadBench.Measure(chapters)),
    ("months", MonthBench.Measure),
    ("evening", EveningBench.Measure),
    ("answers", () => AnswerBench.Measure(chapters)),
    ("robot", () => RobotBench.Measure(numbers)),
];

var names = topics.Select(topic => topic.Name).ToList();
if (args.FirstOrDefault(arg => !names.Contains(arg)) is { } unknown)
{
    Console.Error.WriteLine($"there is no topic '{unknown}'{Vantor.Spelling.Suggest(unknown, names)}");
    return 2;
}

// The answers are for whoever asks: they name cards and hold no promise.
var asked = topics.Where(topic => args.Length == 0 ? topic.Name != "answers" : args.Contains(topic.Name));
var isAllKept = true;
Console.WriteLine($"{"topic",-10} {"figure",-52} {"measured",12} {"at most",10}");
foreach (var (name, measure) in asked)
{
    foreach (var figure in measure())
    {
        var missed = figure.Kept ? "" : "  MISSED";
        Console.WriteLine($"{name,-10} {figure.What,-52} {figure.Value,9:0.##} {figure.Unit,-2} {figure.Limit,10:0.##} {missed}");
        isAllKept &= figure.Kept;
    }
}
return isAllKept ? 0 : 1;

static bool IsNumber(string arg) => double.TryParse(arg, out _);

namespace Vantor.Bench
{
    /// <summary>One row of the report. A figure without a limit is there to be known.</summary>
    public sealed record Figure(string What, double Value, string Unit, double? Limit = null)
    {
        public bool Kept => !(Value > Limit);   // nothing is above a limit that there isn't
    }
}

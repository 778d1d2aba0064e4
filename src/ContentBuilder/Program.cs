using System.Diagnostics;
using Vantor;
using Vantor.ContentBuilder.Art;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Sound;
using Vantor.ContentBuilder.Tables;
using Vantor.ContentBuilder.Views;

// Turns content/ into what the game loads. Usage: ContentBuilder SOURCE OUTPUT [KIND ...]
if (args.Length < 2)
{
    Console.Error.WriteLine("usage: ContentBuilder SOURCE OUTPUT [KIND ...]");
    return 2;
}

// Another builder may be at work in the same folder, also one whose game was ended meanwhile.
using var turn = WholeFile.TakeTurn(Path.Combine(args[1], ".building"));
SkiaSharp.SKGraphics.Init();   // looks once at what this processor can do; without it Skia paints with the oldest instructions
var watch = Stopwatch.StartNew();
var shop = new Workshop(args[0], args[1]);
if (!NpmPackages.Fetch(shop)) return 1;   // all that needs them would only complain
LookRules.Check(shop);

string[] asked = args[2..];
bool isAll = asked.Length == 0;
IContentKind[] all = [new TableKind(), new ArtKind(), new ViewKind(), new SoundKind()];
var kinds = all.Where(kind => isAll || asked.Contains(kind.Name));
Parallel.ForEach(kinds, kind =>
{
    try
    {
        kind.Build(shop);
    }
    catch (Exception e)
    {
        string why = e.InnerException == null ? "" : $": {e.InnerException}";
        shop.Report(kind.Name, line: 0, column: 0, e.Message + why, isUnread: true);
    }
});

// Views are looked at when all that they show and play is there.
bool isMissing = shop.Problems.Any(problem =>
    problem.IsUnread
    || problem.File.StartsWith("content/art", StringComparison.Ordinal)
    || problem.File.StartsWith("content/sound", StringComparison.Ordinal));
if (isAll && !isMissing)
{
    shop.Sweep();
    ViewRules.Check(shop);
}

var problems = shop.ToMend.ToList();
foreach (var problem in problems) Console.Error.WriteLine(problem);
Console.WriteLine($"content: {shop.Made} made, {problems.Count} problems, {watch.Elapsed.TotalSeconds:0.0} s");
return problems.Count == 0 ? 0 : 1;

using System.Diagnostics;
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

SkiaSharp.SKGraphics.Init();   // looks once at what this processor can do; without it Skia paints with the oldest instructions
var watch = Stopwatch.StartNew();
var shop = new Workshop(args[0], args[1]);
NpmPackages.Fetch(shop);
LookRules.Read(shop);

IContentKind[] kinds = [new TableKind(), new ArtKind(), new ViewKind(), new SoundKind()];
bool isAll = args.Length == 2;
Parallel.ForEach(kinds.Where(kind => isAll || args.Skip(2).Contains(kind.Name)), kind =>
{
    try { kind.Build(shop); }
    catch (Exception e) { shop.Report(kind.Name, 0, 0, e.InnerException is { } why ? $"{e.Message}: {why}" : e.Message); }
});

// Views are looked at when all that they show is there.
bool isPainted = !shop.Problems.Any(problem => problem.IsUnread || problem.File.StartsWith("content/art", StringComparison.Ordinal));
if (isAll && isPainted)
{
    shop.Sweep();
    ViewRules.Check(shop);
}

var problems = shop.ToMend.ToList();
foreach (var problem in problems) Console.Error.WriteLine(problem);
Console.WriteLine($"content: {shop.Made} made, {problems.Count} problems, {watch.Elapsed.TotalSeconds:0.0} s");
return problems.Count == 0 ? 0 : 1;

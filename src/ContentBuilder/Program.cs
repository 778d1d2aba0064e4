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
IContentKind[] kinds = [new TableKind(), new ArtKind(), new ViewKind(), new SoundKind()];
var watch = Stopwatch.StartNew();
var shop = new Workshop(args[0], args[1]);
NpmPackages.Fetch(shop);
LookRules.Read(shop);
Parallel.ForEach(kinds.Where(k => args.Length == 2 || args.AsSpan(2).Contains(k.Name)), kind =>
{
    try { kind.Build(shop); }
    catch (Exception e) { shop.Report(kind.Name, 0, 0, e.InnerException is { } why ? $"{e.Message}: {why}" : e.Message); }
});
// What a table or text says wrongly keeps nobody from looking at the views; a missing picture does.
if (args.Length == 2 && shop.Problems.All(p => !p.IsUnread && (p.File.StartsWith("content/tables", StringComparison.Ordinal) || p.File.StartsWith("content/texts", StringComparison.Ordinal))))
{
    shop.Sweep();
    ViewRules.Check(shop);
}
var problems = shop.ToMend.ToList();
foreach (var problem in problems) Console.Error.WriteLine(problem);
Console.WriteLine($"content: {shop.Made} made, {problems.Count} problems, {watch.Elapsed.TotalSeconds:0.0} s");
return shop.Problems.Count == 0 ? 0 : 1;


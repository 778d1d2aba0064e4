using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>Who lives in content/art/heroes and content/art/monsters: one for each drawing, and one for each dress in it.</summary>
public sealed record Everybody(Figure[] Heroes, Figure[] Monsters)
{
    public Figure[] All => [.. Heroes, .. Monsters];

    public static Everybody Read(Workshop shop) => new(Read(shop, "heroes"), Read(shop, "monsters"));

    private static Figure[] Read(Workshop shop, string folder)
    {
        var figures = new List<Figure>();
        foreach (var drawing in Drawings.In(shop, folder))
        {
            try { figures.Add(Figure.Read(drawing.Name, drawing.Open())); }
            catch (DrawingFault fault) { shop.Report(fault.File, fault.Line, 1, fault.Message); }
        }
        return [.. figures];
    }
}

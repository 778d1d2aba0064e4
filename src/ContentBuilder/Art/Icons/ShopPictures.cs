/*
 * Reads the shop's icon list and compares the pictures that "Shop_" sheets ask for with the names
 * that exist.
 */
using Vantor.ContentBuilder.Art.Places;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;

namespace Vantor.ContentBuilder.Art.Icons;

/// <summary>The shop's products and boxes. A row of the shop that asks for any other picture is reported.</summary>
internal static class ShopPictures
{
    public static List<Picture> Read(Workshop shop)
    {
        List<Picture> pictures = [.. IconLists.Read(shop, "Atlas_ShopItem")];
        // Drawings count as known names but are not among the pictures returned.
        var known = pictures.Select(p => p.Name).Concat(Drawings.In(shop, "Atlas_ShopItem").Select(d => d.Name)).ToHashSet();

        var asked = Sheets.Read(shop.OnlyToRead())
            .Where(sheet => sheet.Name.StartsWith("Shop_", StringComparison.Ordinal))
            .SelectMany(sheet => sheet.Rows)
            .SelectMany(row => new[] { row.Cell("ResourceSlot"), row.Cell("BoxResource") })
            .OfType<SourceCell>();
        // An empty cell or "-1" asks for no picture.
        var missing = asked.Where(cell => cell.Text is not ("" or "-1") && !known.Contains(cell.Text));
        // A name missing from many rows is reported once, at the first cell that asks for it.
        foreach (var cell in missing.DistinctBy(cell => cell.Text))
            shop.Report(cell.File, cell.Line, cell.Position, $"{cell.Column}: there is no picture \"{cell.Text}\"");
        return pictures;
    }
}

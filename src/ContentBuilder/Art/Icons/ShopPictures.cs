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
        var asked = Sheets.Read(new(shop.Source, shop.Output)).Where(s => s.Name.StartsWith("Shop_", StringComparison.Ordinal)).SelectMany(s => s.Rows)
            .SelectMany(r => new[] { r.Cell("ResourceSlot"), r.Cell("BoxResource") }).OfType<SourceCell>().Where(c => c.Text is not ("" or "-1"));
        foreach (var cell in asked.Distinct().ExceptBy([.. pictures.Select(p => p.Name), .. Drawings.In(shop, "Atlas_ShopItem").Select(d => d.Name)], c => c.Text))
            shop.Report(cell.File, cell.Line, cell.Position, $"{cell.Column}: there is no picture \"{cell.Text}\"");
        return pictures;
    }
}

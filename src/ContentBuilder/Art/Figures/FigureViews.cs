using System.Globalization;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;

namespace Vantor.ContentBuilder.Art.Figures;

/// <summary>The views by which battles and screens put a figure somewhere: one for each monster and each skin of a hero. They all say the same, so nobody writes them by hand.</summary>
public static class FigureViews
{
    /// <summary>Resource keys and the views' texts. A row whose figure nobody has painted is reported.</summary>
    public static IEnumerable<(string Key, string Xml)> Of(Workshop shop)
    {
        var figures = Everybody.All.ToDictionary(f => f.Name);
        foreach (var need in ArtNeeds.Of(new Workshop(shop.Source, shop.Output)))
        {
            if (need.Sheet is not ("Monster" or "CharacterSkin")) continue;
            bool hero = need.Sheet == "CharacterSkin";
            var name = need.Sprite[(need.Sprite.LastIndexOf('/') + 1)..];
            if (!figures.TryGetValue(name, out var figure))
            {
                var cell = need.Row.Cell(ArtNeeds.PictureColumns[need.Sheet])!;
                shop.Report(need.Row.File, cell.Line, cell.Position, $"nobody has painted a figure '{name}' (src/ContentBuilder/Art/Figures)");
                continue;
            }
            if (!hero) { yield return ("Prefab/Monster/" + need.Sprite, View(figure, 1)); continue; }
            var folder = "Prefab/Player/Character_" + need.Row["CharacterId"];
            yield return ($"{folder}/C_{name}_Spine1", View(figure, 1));
            yield return ($"{folder}/Play_Thumbnail/Play_C_{name}", View(figure, .4f));
            yield return ($"{folder}/Battle_Thumbnail/Battle_C_{name}", View(figure, .4f));
        }
    }

    private static string View(Figure figure, float scale) => string.Create(CultureInfo.InvariantCulture,
        $"""<View size="{figure.Shadow * 2},{figure.Height}" at="bottom" scale="{scale}"><Puppet name="Figure" data="{figure.Name}" first="idle" touch="false"/></View>""");
}

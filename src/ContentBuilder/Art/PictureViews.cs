using System.Globalization;
using Vantor.ContentBuilder.Art.Figures;
using Vantor.ContentBuilder.Art.Places;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;

namespace Vantor.ContentBuilder.Art;

/// <summary>The views that only show one picture: each monster, each skin of a hero, each event.
/// They all say the same, so nobody writes them by hand.</summary>
public static class PictureViews
{
    /// <summary>Resource keys and the views' texts. A row whose picture nobody has painted is reported.</summary>
    public static IEnumerable<(string Key, string Xml)> Of(Workshop shop)
    {
        var figures = Everybody.Read(shop).All.ToDictionary(f => f.Name);
        var events = Drawings.In(shop, "Atlas_Event").ToDictionary(story => story.Name);
        var chapters = Drawings.In(shop, "Atlas_ChapterTitle").Select(d => d.Name).ToHashSet();
        foreach (var need in ArtNeeds.Of(shop.OnlyToRead()))
        {
            var name = need.Sprite[(need.Sprite.LastIndexOf('/') + 1)..];
            bool isPainted = need.Sheet switch
            {
                "Monster" or "CharacterSkin" => figures.ContainsKey(name),
                "Event" => events.ContainsKey(name),
                "Chapter_CommonSetting" => chapters.Contains(name),
                _ => true,   // an icon, which its row's recipe makes
            };
            if (!isPainted)
            {
                var cell = need.Row.Cell(ArtNeeds.PictureColumns[need.Sheet])!;
                bool isFigure = need.Sheet is "Monster" or "CharacterSkin";
                var suggestion = isFigure ? Spelling.Suggest(name, figures.Keys) : "";
                shop.Report(need.Row.File, cell.Line, cell.Position, $"nobody has drawn '{name}' (see content/art){suggestion}");
                continue;
            }

            switch (need.Sheet)
            {
                case "Monster":
                    yield return ("Prefab/Monster/" + need.Sprite, View(figures[name], scale: 1));
                    break;
                case "Event":
                    yield return ("Prefab/Event_Resources/" + name, View(events[name]));
                    break;
                case "CharacterSkin":
                    var folder = "Prefab/Player/Character_" + need.Row["CharacterId"];
                    yield return ($"{folder}/C_{name}_Spine1", View(figures[name], scale: 1));
                    yield return ($"{folder}/Play_Thumbnail/Play_C_{name}", View(figures[name], scale: .4f));
                    yield return ($"{folder}/Battle_Thumbnail/Battle_C_{name}", View(figures[name], scale: .4f));
                    break;
            }
        }
    }

    private static string View(Figure figure, float scale) => string.Create(CultureInfo.InvariantCulture,
        $"""
        <View size="{figure.Size.Width},{figure.Height}" at="bottom" scale="{scale}">
          <Puppet name="Figure" data="{figure.Name}" first="idle" touch="false"/>
        </View>
        """);

    private static string View(NamedDrawing story)
    {
        var picture = Story.Picture(story);
        return string.Create(CultureInfo.InvariantCulture,
            $"""
            <View size="{picture.Width},{picture.Height}" at="center">
              <Image sprite="Atlas_Event/{story.Name}" size="fill"/>
              {Story.Hero(story)}
            </View>
            """);
    }
}

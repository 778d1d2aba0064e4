/*
 * Turns the "art" cells of table rows into icons, gathered by atlas. Read takes the needs whose
 * sheet is in AtlasOfSheet, and Pictures chooses style, tone and size from the sheet and the row's
 * own columns. These choices are defaults handed to Recipe.Parse, and words in the cell override
 * them: "SET:ICON 64" on equipment gives 64 instead of 72. A row that fails is reported and
 * skipped.
 */
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;

namespace Vantor.ContentBuilder.Art.Icons;

/// <summary>The icons that table rows ask for with their "art", in the atlases in which the game looks for them.</summary>
internal static class TableIcons
{
    /// <summary>The sheets whose pictures are icons. Figures and places have no recipe; they are painted by hand.</summary>
    public static readonly IReadOnlyDictionary<string, string> AtlasOfSheet = new Dictionary<string, string>
    {
        ["Skill"] = "Atlas_Skill",
        ["Buff"] = "Atlas_Buff",
        ["InstanceBuff"] = "Atlas_InstanceBuff",
        ["Intention"] = "Atlas_Intention",
        ["Equipment"] = "Atlas_Equipment",
        ["EquipmentGem"] = "Atlas_Equipment",
        ["Common_Item"] = "Atlas_Icon_Item",
        ["Common_Randombox_Setting"] = "Atlas_Icon_Item",
        ["Common_SelectBox_Setting"] = "Atlas_Icon_Item",
    };

    public static Dictionary<string, List<Picture>> Read(Workshop shop)
    {
        // Several sheets share an atlas, and ToDictionary throws on a repeated key, hence
        // Distinct. An atlas without rows still gets its empty list.
        var atlases = AtlasOfSheet.Values.Distinct().ToDictionary(a => a, _ => new List<Picture>());
        foreach (var need in ArtNeeds.Of(shop).Where(n => AtlasOfSheet.ContainsKey(n.Sheet)))
        {
            var art = need.Row.Cell("art");
            if (art == null)
            {
                shop.Report(need.Row.File, need.Row.Line, 1, $"the picture '{need.Sprite}' has no \"art\"");
                continue;
            }
            // Pictures builds its whole array before AddRange runs, so a row with a bad recipe
            // leaves nothing in the atlas.
            try { atlases[AtlasOfSheet[need.Sheet]].AddRange(Pictures(need, art.Text)); }
            catch (FormatException e) { shop.Report(need.Row.File, art.Line, art.Position, e.Message); }
        }
        return atlases;
    }

    private static IEnumerable<Picture> Pictures(ArtNeed need, string art)
    {
        var (name, row) = (need.Sprite, need.Row);
        switch (need.Sheet)
        {
            case "Skill":
                // No size is given, as a card's picture has the measures of the card window
                // whatever the recipe says.
                return [Recipe.Parse(art, Style.Card, CardTone(row["skillType"])).Picture(name)];
            case "Buff":
                string tone = row["BuffType"] == "디버프" ? "ailment" : "defence";
                return [Recipe.Parse(art, Style.Tile, tone, 48).Picture(name)];
            case "Intention":
                // Attacks have no tone of their own in IntentionTone and so begin as silver, which
                // leaves a prop untinted.
                var sign = Recipe.Parse(art, tone: IntentionTone(row["Type"]), size: 40);
                bool isBlow = row["Type"] is "공격" or "연속공격";
                // A blow named X yields X, X-약, X-중 and X-강. The last three replace size and tone
                // after parsing, so such words in the cell change X alone.
                return isBlow ? [sign.Picture(name), .. Blows(sign, name)] : [sign.Picture(name)];
            case "Equipment" or "EquipmentGem":
                return [Recipe.Parse(art, tone: GradeTone(row["Grade"]), size: 72).Picture(name)];
            case "InstanceBuff":
                return [Recipe.Parse(art, size: 64).Picture(name)];
            // The three Common sheets come here. A sheet newly added to AtlasOfSheet would as
            // well, and get a "_Small" twin, unless it has its own case.
            default:
                // Prices and buttons show the same thing small.
                var item = Recipe.Parse(art, size: 64);
                // The twin is 32 even where the cell names a size, because that is set after
                // parsing.
                return [item.Picture(name), (item with { Size = 32 }).Picture(name + "_Small")];
        }
    }

    /// <summary>The stronger the blow, the larger and hotter its sign.</summary>
    private static Picture[] Blows(Recipe sign, string name) =>
    [
        (sign with { Size = 34, Tone = "silver" }).Picture(name + "-약"),
        (sign with { Size = 39, Tone = "gold" }).Picture(name + "-중"),
        (sign with { Size = 44, Tone = "attack" }).Picture(name + "-강"),
    ];

    /// <summary>
    /// An unknown or absent type becomes "utility", so a misspelt one shows as a wrong colour and
    /// not as a report.
    /// </summary>
    private static string CardTone(string? skillType) => skillType switch
    {
        "공격" => "attack",
        "방어" => "defence",
        "유틸" => "utility",
        "축복" => "blessing",
        "상태이상" => "ailment",
        "저주" => "curse",
        _ => "utility",
    };

    private static string IntentionTone(string? type) => type switch
    {
        "방어" => "defence",
        "버프" => "blessing",
        "디버프" => "ailment",
        _ => "silver",
    };

    /// <summary>
    /// Grades are compared as text: "1" matches, "01" falls to "normal".
    /// </summary>
    private static string GradeTone(string? grade) => grade switch
    {
        "1" => "advanced",
        "2" => "rare",
        "3" => "hero",
        "4" => "legend",
        "5" => "ultimate",
        "1000" => "season",
        _ => "normal",
    };
}

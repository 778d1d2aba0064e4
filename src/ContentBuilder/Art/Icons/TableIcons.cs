using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;

namespace Vantor.ContentBuilder.Art.Icons;

/// <summary>The icons that table rows ask for with their "art", sorted into the atlases in which the game looks for them.</summary>
internal static class TableIcons
{
    private static readonly string[] AttackStrengths = ["-약", "-중", "-강"];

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
        var atlases = AtlasOfSheet.Values.Distinct().ToDictionary(a => a, _ => new List<Picture>());
        foreach (var need in ArtNeeds.Of(shop).Where(n => AtlasOfSheet.ContainsKey(n.Sheet)))
        {
            var art = need.Row.Cell("art");
            if (art == null) { shop.Report(need.Row.File, need.Row.Line, 1, $"the picture '{need.Sprite}' has no \"art\""); continue; }
            try { atlases[AtlasOfSheet[need.Sheet]].AddRange(Pictures(need, art.Text)); }
            catch (FormatException e) { shop.Report(need.Row.File, art.Line, art.Position, e.Message); }
        }
        return atlases;
    }

    private static IEnumerable<Picture> Pictures(ArtNeed need, string art)
    {
        switch (need.Sheet)
        {
            case "Skill": return [Recipe.Parse(art, Style.Card, Kind(need.Row["skillType"])).Picture(need.Sprite)];
            case "Buff": return [Recipe.Parse(art, Style.Tile, need.Row["BuffType"] == "디버프" ? "ailment" : "defence", 48).Picture(need.Sprite)];
            case "Intention":
                var sign = Recipe.Parse(art, tone: IntentionTone(need.Row["Type"]), size: 40);
                // The stronger the blow, the larger and hotter its sign.
                return need.Row["Type"] is "공격" or "연속공격"
                    ? [sign.Picture(need.Sprite), .. AttackStrengths.Select((s, i) => (sign with { Size = 34 + 5 * i, Tone = new[] { "silver", "gold", "attack" }[i] }).Picture(need.Sprite + s))]
                    : [sign.Picture(need.Sprite)];
            case "Equipment" or "EquipmentGem": return [Recipe.Parse(art, tone: Grade(need.Row["Grade"]), size: 72).Picture(need.Sprite)];
            case "InstanceBuff": return [Recipe.Parse(art, size: 64).Picture(need.Sprite)];
            // Prices and buttons show the same thing small.
            default: var item = Recipe.Parse(art, size: 64); return [item.Picture(need.Sprite), (item with { Size = 32 }).Picture(need.Sprite + "_Small")];
        }
    }

    private static string Kind(string? skillType) => skillType switch
    {
        "공격" => "attack",
        "방어" => "defence",
        "유틸" => "utility",
        "축복" => "blessing",
        "상태이상" => "ailment",
        "저주" => "curse",
        _ => "utility",
    };

    private static string IntentionTone(string? type) => type switch { "방어" => "defence", "버프" => "blessing", "디버프" => "ailment", _ => "silver" };

    private static string Grade(string? grade) => grade switch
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

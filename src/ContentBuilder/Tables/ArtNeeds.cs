using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Tables;

/// <summary>A picture that a table row asks for: its sprite name, and the row, whose "art" is the recipe for it.</summary>
public sealed record ArtNeed(string Sheet, string Sprite, SourceRow Row);

/// <summary>The one list of pictures that tables name. Whoever paints them reads it here.</summary>
public static class ArtNeeds
{
    /// <summary>The column of each sheet that names the row's picture.</summary>
    public static readonly IReadOnlyDictionary<string, string> PictureColumns = new Dictionary<string, string>
    {
        ["Skill"] = "BG",
        ["Buff"] = "Icon",
        ["InstanceBuff"] = "Resources",
        ["Intention"] = "Sprite",
        ["Monster"] = "Sprite",
        ["Common_Item"] = "Resource",
        ["Common_Randombox_Setting"] = "Resources",
        ["Common_SelectBox_Setting"] = "Resources",
        ["Equipment"] = "Sprite",
        ["EquipmentGem"] = "Resource",
        ["Chapter_CommonSetting"] = "Image",
        ["CharacterSkin"] = "Resources",
        ["Event"] = "Image",
    };

    /// <summary>Every picture once, in the order of the sheets.
    /// The first row with a recipe speaks for all that share the sprite.</summary>
    public static List<ArtNeed> Of(IEnumerable<Sheet> sheets)
    {
        var needs = new List<ArtNeed>();
        foreach (var sheet in sheets)
        {
            if (KindOf(sheet.Name) is not { } kind) continue;
            foreach (var row in sheet.Rows)
            {
                var sprite = row[PictureColumns[kind]];
                if (!string.IsNullOrEmpty(sprite)) needs.Add(new(kind, sprite, row));
            }
        }
        return needs
            .GroupBy(need => (need.Sheet, need.Sprite, Hero: need.Sheet == "CharacterSkin" ? need.Row["CharacterId"] : null))
            .Select(same => same.FirstOrDefault(need => need.Row.Cell("art") != null) ?? same.First())
            .ToList();
    }

    public static List<ArtNeed> Of(Workshop shop) => Of(Sheets.Read(shop));

    // Skill_1 and Skill_2 are both Skill.
    private static string? KindOf(string sheet) => PictureColumns.ContainsKey(sheet)
        ? sheet
        : PictureColumns.Keys.FirstOrDefault(kind => sheet.StartsWith(kind + "_", StringComparison.Ordinal));
}

using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Tables;

/// <summary>A picture that a table row asks for: its sprite name, the recipe beside it, and where both stand.</summary>
/// <param name="Recipe">An icon and perhaps words for the painter, such as "game-icons:lantern-flame Attack"; none when the row has no "art".</param>
public sealed record ArtNeed(string Sheet, string Sprite, string? Recipe, SourceRow Row);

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

    /// <summary>Every picture once, in the order of the sheets; the first row with a recipe speaks for all that share the sprite.</summary>
    public static List<ArtNeed> Of(IEnumerable<Sheet> sheets)
    {
        var needs = new List<ArtNeed>();
        foreach (var sheet in sheets)
        {
            if (KindOf(sheet.Name) is not { } kind) continue;
            foreach (var row in sheet.Rows)
                if (row[PictureColumns[kind]] is { Length: > 0 } sprite) needs.Add(new(kind, sprite, row.Cell("art")?.Text, row));
        }
        return
        [
            .. needs
                .GroupBy(need => (need.Sheet, need.Sprite))
                .Select(same => same.FirstOrDefault(need => need.Recipe != null) ?? same.First()),
        ];
    }

    public static List<ArtNeed> Of(Workshop shop) => Of(Sheets.Read(shop));

    // Skill_1 and Skill_2 are both Skill.
    private static string? KindOf(string sheet) => PictureColumns.ContainsKey(sheet)
        ? sheet
        : PictureColumns.Keys.FirstOrDefault(kind => sheet.StartsWith(kind + "_", StringComparison.Ordinal));
}

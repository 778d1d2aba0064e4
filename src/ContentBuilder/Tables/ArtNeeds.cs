using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Tables;

/// <summary>A picture that a table row asks for: its sprite name, the recipe beside it, and where both stand.</summary>
/// <param name="Recipe">An icon and perhaps words for the painter, such as "game-icons:lantern-flame Attack"; none when the row has no "art".</param>
public sealed record ArtNeed(string Sheet, string Sprite, string? Recipe, SourceRow Row);

/// <summary>The one list of pictures that tables name. Whoever paints them reads it here, and so does the checker.</summary>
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
    public static List<ArtNeed> Of(IEnumerable<Sheet> sheets) =>
        [.. sheets
            .SelectMany(s => s.Rows.Select(r => (Kind: Kind(s.Name), Row: r)))
            .Where(x => x.Kind is not null && x.Row[PictureColumns[x.Kind]].Length > 0)
            .Select(x => new ArtNeed(x.Kind!, x.Row[PictureColumns[x.Kind!]], x.Row.Cell("art")?.Text, x.Row))
            .GroupBy(n => (n.Sheet, n.Sprite))
            .Select(same => same.FirstOrDefault(n => n.Recipe is not null) ?? same.First())];

    public static List<ArtNeed> Of(Workshop shop) => Of(Sheets.Read(shop));

    // Skill_1 and Skill_2 are both Skill.
    private static string? Kind(string sheet) =>
        PictureColumns.Keys.FirstOrDefault(k => sheet == k || (sheet.StartsWith(k + "_", StringComparison.Ordinal) && !PictureColumns.ContainsKey(sheet)));
}

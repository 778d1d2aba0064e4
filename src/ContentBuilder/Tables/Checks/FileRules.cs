/*
 * Turns cells into the paths or names of source files and reports those that have nothing behind
 * them. Single files are looked up on the disk by ExpectFile; for crests, marks and flashes the
 * known names are gathered into a set first, and the cells are held against it. Nothing is written
 * and no state is kept between calls, so these rules can run beside others.
 */
using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Art.Icons;
using Vantor.ContentBuilder.Art.Interface;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Has somebody made the views, large pictures and music that rows ask for?</summary>
public static partial class FileRules
{
    public static void ViewsAndPlaces(Content content)
    {
        foreach (var (_, _, cell, names) in content.CellsThat<NamesFileAttribute>())
        {
            bool isPlace = cell.Text.EndsWith(".png", StringComparison.Ordinal);
            // A place is named by its picture but drawn as a vector: "lake.png" asks for
            // "art/places/lake.svg". Any other cell is put into the pattern that the column's
            // attribute brings.
            string source = isPlace
                ? "art/places/" + Path.ChangeExtension(cell.Text, ".svg")
                : string.Format(names.Source, cell.Text);
            ExpectFile(content, cell, source);
        }
    }

    public static void Chapters(Content content)
    {
        string music = string.Concat(content.Shop.Sources("sound", "*.music").Select(File.ReadAllText));
        foreach (var chapter in content.Rows<ChapterCommonInfoData>())
        {
            // Without a Place the road picture is called "Chapter": image "3" then needs
            // 3_Chapter.svg and, as with any place, 3_Boss.svg.
            string road = chapter["Place"].Length > 0 ? chapter["Place"] : "Chapter";
            if (chapter.Cell("Image") is { } image)
            {
                ExpectFile(content, chapter.Cell("Place") ?? image, $"art/chapters/{image.Text}_{road}.svg");
                ExpectFile(content, image, $"art/chapters/{image.Text}_Boss.svg");
            }

            string group = chapter["ChapterGroup"];
            foreach (var track in new[] { $"BGM_Ingame_Chapter_{group}", $"BGM_Ingame_Boss_{group}" })
            {
                // The slash before and the white space behind make the name match whole; otherwise
                // the track of group 1 would be found inside that of group 10.
                if (!Regex.IsMatch(music, $@"/{track}\s")) content.Report(chapter, "ChapterGroup", $"there is no music {track}");
            }
        }
    }

    public static void Crests(Content content)
    {
        var painted = Honours.OfLeagues.Select(crest => crest.Name).ToHashSet();
        foreach (var cell in content.Cells<RankLeagueSettingData>("Tier_Image")) content.Expect(cell, cell.Text, painted, "crest ");

        // Seasons that are called by their month have a mark; others bring their own.
        var own = IconLists.Lines(content.Shop, Path.Combine(content.Shop.Source, "art", "Atlas_SeasonMark.yaml"));
        var marks = Honours.OfSeasons
            .SelectMany(mark => mark.Also.Append(mark.Name))
            .Concat(own.Select(line => line.Name))
            .ToHashSet();
        foreach (var cell in content.Cells<CommonMultiPlayInfoData>("Id"))
        {
            // Padded to four digits, so season 7 looks for SeasonMark_0007.
            var mark = $"SeasonMark_{DslUtil.Number(cell.Text):D4}";
            if (!marks.Contains(mark)) content.Report(cell, $"{mark} is missing in art/Atlas_SeasonMark.yaml");
        }
    }

    /// <summary>What flashes in a battle has a view of that name.</summary>
    public static void Flashes(Content content)
    {
        var views = content.Shop.Sources("views", "fx_*.xml").Select(file => Path.GetFileNameWithoutExtension(file)).ToHashSet();

        // These columns hold nothing but the name of a view, while the lines of cards and monsters
        // below have it somewhere in their text.
        var columns = content.Cells<BuffData>("FxResource", "FxResource_Once").Concat(content.Cells<InstanceBuffData>("StartEffect"));
        foreach (var cell in columns) content.Expect(cell, cell.Text, views, "view ");

        var lines = content.Cells<SkillData>(CardRules.Grades).Concat(content.Cells<MonsterData>(MonsterRules.Habits));
        foreach (var cell in lines)
        {
            foreach (Match flash in Flash().Matches(cell.Text)) content.Expect(cell, flash.Groups[1].Value, views, "view ");
        }
    }

    private static void ExpectFile(Content content, SourceCell cell, string file)
    {
        if (!File.Exists(Path.Combine(content.Shop.Source, file)))
            content.Report(cell, $"\"{cell.Text}\" needs content/{file}, which nobody has made");
    }

    /// <summary>
    /// Group 1 is the name alone, up to the next semicolon or white space: "이펙트: fx_hit;" gives
    /// "fx_hit".
    /// </summary>
    [GeneratedRegex(@"이펙트\s*:\s*([^;\s]+)")] private static partial Regex Flash();
}

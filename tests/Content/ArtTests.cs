/*
 * Follows art from its source to where it is used: a sprite through the atlas to pixels, a recipe
 * through its parser, a drawn monster through its reader, and the finished puppets against the
 * needs of the tables. The first three write what they make into a folder of the test. The last
 * reads out/content beside the source folder, so the content has to be built before it runs.
 */
using System.Text.Json;
using SkiaSharp;
using Vantor.ContentBuilder.Art;
using Vantor.ContentBuilder.Art.Figures;
using Vantor.ContentBuilder.Art.Icons;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Engine;

namespace Vantor.Content.Tests;

/// <summary>From painter to screen, and whether everybody whom the tables call has been painted.</summary>
public sealed class ArtTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("art").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// Painted at 40 by 40 with borders of 12, the panel is shown at 200 by 100. Were it stretched
    /// as a whole, its red corner of 10 would grow to 50 by 25; with its borders kept, it stays at
    /// 10.
    /// </summary>
    [Fact]
    public void A_stretched_sprite_fills_its_box_keeps_its_corners_and_throws_its_shadow_outside()
    {
        using var red = new SKPaint { Color = SKColors.Red };
        using var blue = new SKPaint { Color = SKColors.Blue };
        using var black = new SKPaint { Color = SKColors.Black };
        AtlasWriter.Write(Path.Combine(_folder, "atlas.json"),
        [
            new("other", 30, 30, c => c.DrawRect(0, 0, 30, 30, blue)),
            // A red corner of 10, a blue rest, and a black shadow 6 below.
            new("panel", 40, 40, PaintPanel, new(12)),
        ]);
        var atlas = Atlas.Load(_folder, "atlas")!;
        var panel = atlas["panel"]!;
        Assert.Equal((40, 40), (panel.Size.X, panel.Size.Y));

        using var world = new World();
        var image = new SceneObject("Image", world.Scenes.New("Top")).Add<Image>();
        image.Sprite = panel;
        image.Box.Place(anchor: new(.5f), position: default, size: new(200, 100));
        using var picture = world.Picture();
        using var pixels = SKBitmap.FromImage(picture);
        // The box reaches from (540, 310) to (740, 410).
        SKColor At(int x, int y) => pixels.GetPixel(x, y);
        // 2 pixels in from the corner is red, and 16 in is already blue. Stretched as a whole, the
        // red would reach x 590 and cover both.
        Assert.Equal((SKColors.Red, SKColors.Blue), (At(542, 312), At(556, 312)));
        Assert.Equal((SKColors.Blue, SKColors.Blue), (At(738, 408), At(640, 360)));
        // 3 pixels below the box lies within the shadow of 6; the next point, 10 below, lies past
        // it.
        Assert.Equal(SKColors.Black, At(640, 413));
        Assert.NotEqual(SKColors.Blue, At(640, 420));

        void PaintPanel(SKCanvas c)
        {
            // The shadow goes down first and reaches from 6 to 46, past the sprite's own 40. The
            // blue then covers all but the lowest 6, and the red comes last. The size asserted
            // above stays 40, so what is painted outside doesn't count towards it.
            c.DrawRect(0, 6, 40, 40, black);
            c.DrawRect(0, 0, 40, 40, blue);
            c.DrawRect(0, 0, 10, 10, red);
        }
    }

    /// <summary>
    /// A null finding marks a recipe that is right. Each other one has a single slip, and the
    /// message must name the very word that is wrong.
    /// </summary>
    [Theory]
    [InlineData("game-icons:lantern-flame Legend 64 tile", null)]
    [InlineData("game-icons:lantern-flam", "no icon 'lantern-flam'")]
    [InlineData("game-icons:cog Goldd", "'Goldd' is no style, tone or size")]
    [InlineData("cog", "SET:ICON")]
    public void A_recipe_says_what_is_wrong_with_it(string recipe, string? finding)
    {
        // Theme and icon sets are set up before any recipe is parsed, as tones and icons are
        // looked up in them.
        Palette.Use(Theme.Read(Path.Combine(TableBuildTests.SourceFolder(), "look", "theme.json")));
        IconSets.UsePackages(Path.Combine(TableBuildTests.SourceFolder(), "node_modules"), _folder);
        if (finding != null)
        {
            Assert.Contains(finding, Assert.Throws<FormatException>(() => Recipe.Parse(recipe)).Message);
            return;
        }
        var read = Recipe.Parse(recipe);
        Assert.Equal(("legend", 64, Style.Tile), (read.Tone.ToLowerInvariant(), read.Size, read.Style));
    }

    /// <summary>
    /// JOINT stands for the joint's circle and is put in below; the second value names the guide to
    /// leave out. So each drawing differs from the good one by one mistake.
    /// </summary>
    [Theory]
    [InlineData("<g id='body'>JOINT</g>", "", null)]
    [InlineData("<g id='body'/>", "", "the layer 'body' has no joint")]
    [InlineData("<g id='trunk'>JOINT</g>", "", "called 'body'")]
    [InlineData("<g id='body'>JOINT</g>\n<g id='eyes' data-on='haed'>JOINT</g>", "", "called 'haed'")]
    [InlineData("<g id='body'>JOINT</g>", "face", "the guide 'face' is missing")]
    public void A_drawing_without_a_layer_or_joint_is_refused_by_name(string layers, string without, string? finding)
    {
        var monsters = Directory.CreateDirectory(Path.Combine(_folder, "content", "art", "monsters")).FullName;
        var guides = new[] { "size", "face" }
            .Where(guide => guide != without)
            .Select(guide => $"<rect class='guide {guide}' width='9' height='9'/>");
        File.WriteAllText(Path.Combine(monsters, "Newt.svg"), $"""
            <svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9' data-moves='monster'>
            {layers.Replace("JOINT", "<circle class='joint'/>")}
            {string.Concat(guides)}
            </svg>
            """);

        var shop = new Workshop(Path.Combine(_folder, "content"), _folder);
        var found = Everybody.Read(shop).Monsters;
        if (finding == null)
        {
            Assert.Empty(shop.Problems);
            Assert.Equal("Newt", Assert.Single(found).Name);
            return;
        }
        // Exactly one problem: a mistake must not draw others after it. The bracket after the
        // file's name shows that a place in the file follows.
        var problem = Assert.Single(shop.Problems).ToString();
        Assert.Contains("Newt.svg(", problem);
        Assert.Contains(finding, problem);
    }

    [Fact]
    public void Every_figure_of_the_tables_stands_ready_with_all_its_clips()
    {
        string[] needed = ["idle", "attack_ready", "attack", "buff", "hit", "win", "dead"];
        using var assets = new AssetStore(Path.Combine(TableBuildTests.SourceFolder(), "..", "out", "content"));
        var lacks = new List<string>();
        foreach (var need in ArtNeeds.Of(new Workshop(TableBuildTests.SourceFolder(), _folder)))
        {
            // Needs from other sheets are passed over, as only these two are looked up among the
            // puppets.
            if (need.Sheet is not ("Monster" or "CharacterSkin")) continue;
            var name = need.Sprite.Split('/')[^1];
            using var json = JsonDocument.Parse(File.ReadAllBytes(assets.PathOf($"puppets/{name}.json")));
            var puppet = PuppetData.Read(name, json.RootElement, atlas => Atlas.Load(assets.PathOf("atlas"), atlas));
            // What is lacking is gathered over all figures, so that one run names each figure with
            // each clip it lacks.
            lacks.AddRange(needed.Except(puppet.Clips.Keys).Select(clip => $"{name}: {clip}"));
        }
        Assert.Empty(lacks);
    }
}

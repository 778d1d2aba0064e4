/*
 * Writes one short list into a content folder of the test, lets the rules for recipes and for
 * sounds go over it, and looks for the expected doubt among the workshop's problems.
 */
using Vantor.ContentBuilder.Art.Icons;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Sound;

namespace Vantor.Content.Tests;

/// <summary>Lists of pictures and sounds, each with two that stand in each other's place or were copied.</summary>
public sealed class ListTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lists").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// The good lists come with null. Their twins have two entries swapped, or a number out of line
    /// with its neighbours, as 85 among 58s. From a5 to d6 a sound rises, which suits Badge_Get and
    /// not Badge_Lose.
    /// </summary>
    [Theory]
    [InlineData("art/Atlas_Common.yaml", "Stage_Camp: game-icons:campfire 58\nStage_SnackTruck: game-icons:food-truck 58", null)]
    [InlineData("art/Atlas_Common.yaml", "Stage_Camp: game-icons:food-truck 58\nStage_SnackTruck: game-icons:campfire 58", "Stage_Camp shows \"game-icons:food-truck 58\", which fits to Stage_SnackTruck")]
    [InlineData("art/Atlas_Common.yaml", "a_1: x:one 58\na_2: x:two 58\na_3: x:three 58\na_4: x:four 85\na_5: x:five 58", "a_4 is 85 large")]
    [InlineData("sound/a.effects", "[FX_sound/Badge_Get.wav]\nbell a5\nbell d6 at .1\n[FX_sound/Badge_Lose.wav]\nbell d6\nbell a5 at .1", null)]
    [InlineData("sound/a.effects", "[FX_sound/Badge_Lose.wav]\nbell a5\nbell d6 at .1\n[FX_sound/Badge_Get.wav]\nbell d6\nbell a5 at .1", "Badge_Get falls and Badge_Lose rises")]
    [InlineData("sound/a.effects", "[FX_sound/tap.wav]\nbell a5\nbell d6 at 1.2", "nothing is heard from 0.1 to 1.2 s")]
    public void What_stands_in_the_wrong_place_is_doubted(string file, string list, string? finding)
    {
        var path = Path.Combine(_folder, "content", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, list);
        var shop = new Workshop(Path.Combine(_folder, "content"), Path.Combine(_folder, "out"));
        var content = new ContentBuilder.Tables.Checks.Content(shop, [], []);
        RecipeRules.Check(content);
        SoundRules.Heard(content);
        // With no finding expected, the search is for "", which each text contains, so a single
        // problem of any kind fails the case. With a finding, one problem must contain it, and
        // others may stand beside it.
        Assert.Equal(finding is not null, shop.Problems.Any(p => p.Text.Contains(finding ?? "")));
    }
}

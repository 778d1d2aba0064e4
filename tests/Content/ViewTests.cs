/*
 * Checks the project's real view files against the code they refer to, with the content builder's
 * own rules. View.All reads the views through a Workshop, ViewRules.CheckAll goes through them,
 * and whatever it finds is read from the Workshop's Problems. One test takes the views as they are
 * and wants no problem at all; the other puts the mistakes of the Slips table in and wants each
 * one reported at its line. xUnit makes a new instance for each test, so the two share no
 * Problems.
 */
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Views;

namespace Vantor.Content.Tests;

[Collection("Log")]
public sealed class ViewTests
{
    /// <summary>Mistakes in the project's own views, each with words of what the build says at that line,
    /// or at that of another word.</summary>
    private static readonly (string View, string Was, string Slip, string Finding, string? At)[] Slips =
    [
        ("Common_OK_Popup", "size=\"600,340\"", "size=\"600;340\"", "'600;340' is no number", null),
        ("Common_OK_Popup", "field=\"_goClose\"", "field=\"_goClosed\"", "did you mean '_goClose'?", null),
        ("Common_OK_Popup_NoSound", " field=\"textMessage\"", "", "nothing here is the textMessage that MessageBoxConfirm needs", "<View"),
        ("Common_OK_Popup_NoSound", "field=\"textBtnConfirm\"", "field=\"textBtnCancel\"", "textBtnCancel has an element already", null),
        ("Common_OK_Popup", "text=\"open\"", "text=\"opne\"", "there is no clip or sound \"opne\"", null),
        ("Prefab/Lobby/Mail_Popup", "style=\"close\" click=\"Close\"", "style=\"close\"", "closes nothing", null),
        ("Prefab/Chapter/Chapter_RestingPlace", "data=\"Pim_Dusk\"", "data=\"Pim_Dust\"", "no PuppetData 'Pim_Dust'", null),
        ("Prefab/Tutorial/Tutorial_10_Shop", " click=\"OnClickClose\"", "", "nobody could leave this step", null),
        ("Prefab/Tutorial/Tutorial_10_Shop", "ShopRoot/Groups", "ShopRoot/Gruops", "nothing in the views is called \"Gruops\"", null),
        ("Prefab/Character/Character_Root", "<play_sound/>", "", "nobody would hear this", "call=\"PlayFX\""),
    ];

    private readonly Workshop _shop = new(
        TableBuildTests.SourceFolder(),
        Path.Combine(TableBuildTests.SourceFolder(), "..", "out", "content"));

    /// <summary>The build asks for that only when content has changed, and code changes, too.</summary>
    [Fact]
    public void Views_fit_to_the_code_as_it_is_now()
    {
        ViewRules.CheckAll(_shop, View.All(_shop));
        Assert.Empty(_shop.Problems);
    }

    /// <summary>
    /// The slips go in together and are checked in one pass. Several may hit the same view: each
    /// starts from the text the one before left, and since no slip adds or removes a line break,
    /// line numbers taken earlier stay right.
    /// </summary>
    [Fact]
    public void Each_slip_in_a_view_fails_the_build_at_its_line()
    {
        var views = View.All(_shop).ToDictionary(view => view.Key);
        var lines = new List<int>();
        foreach (var (key, was, slip, _, at) in Slips)
        {
            string text = views[key].Text;
            lines.Add(1 + text[..text.IndexOf(at ?? was, StringComparison.Ordinal)].Count(c => c == '\n'));
            views[key] = new(_shop, views[key].File, key, text.Replace(was, slip));
        }
        ViewRules.CheckAll(_shop, [.. views.Values]);

        var missed = new List<string>();
        foreach (var (slip, line) in Slips.Zip(lines))
        {
            var here = _shop.Problems.Where(problem => problem.File == $"content/views/{slip.View}.xml" && problem.Line == line).ToList();
            // Other problems at the same line do no harm; one with the expected words is enough.
            if (here.Exists(problem => problem.Text.Contains(slip.Finding))) continue;
            missed.Add($"{slip.View}: {slip.Slip} should say \"{slip.Finding}\" in line {line}, not: {string.Join(" / ", here)}");
        }
        Assert.True(missed.Count == 0, string.Join('\n', missed));
    }
}

using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Views;

namespace Vantor.Content.Tests;

/// <summary>Slips in the project's own views, each with the words of what the build says at that line, or at that of another word. ⇄ exchanges the two.</summary>
[Collection("Log")]
public sealed class ViewTests
{
    private static readonly (string View, string Was, string Slip, string Finding, string? At)[] Slips =
    [
        ("Common_OK_Popup", "size=\"600,340\"", "size=\"600;340\"", "'600;340' is no number", null),
        ("Common_OK_Popup", "field=\"_goClose\"", "field=\"_goClosed\"", "did you mean '_goClose'?", null),
        ("Common_OK_Popup", " field=\"textMessage\"", " ", "nothing here is the textMessage that MessageBoxConfirm needs", "<View"),
        ("Common_OK_Popup", "text=\"open\"", "text=\"opne\"", "there is no sound \"opne\"", null),
        ("Prefab/Chapter/Chapter_RestingPlace", "data=\"Pim_Dusk\"", "data=\"Pim_Dust\"", "no PuppetData 'Pim_Dust'", null),
        ("Prefab/Tutorial/Tutorial_10_Shop", " click=\"OnClickClose\"", " ", "nobody could leave this step", null),
        ("Prefab/Tutorial/Tutorial_10_Shop", "ShopRoot/Groups", "ShopRoot/Group", "nothing on ShopRoot is called \"Group\"", null),
    ];

    private readonly Workshop _shop = new(TableBuildTests.SourceFolder(), Path.Combine(TableBuildTests.SourceFolder(), "..", "out", "content"));

    /// <summary>The build asks for that only when content has changed, and code changes, too.</summary>
    [Fact]
    public void Views_texts_and_sounds_fit_to_the_code_as_it_is_now()
    {
        ViewRules.Judge(_shop, View.All(_shop));
        Assert.Empty(_shop.Problems);
    }

    [Fact]
    public void Each_slip_in_a_view_fails_the_build_at_its_line()
    {
        var views = View.All(_shop).ToDictionary(view => view.Key);
        var lines = Slips.ToDictionary(slip => slip, slip => views[slip.View].Text[..views[slip.View].Text.IndexOf(slip.At ?? slip.Was, StringComparison.Ordinal)].Count(c => c == '\n') + 1);
        foreach (var same in Slips.GroupBy(slip => slip.View))
            views[same.Key] = new(_shop, views[same.Key].File, same.Key, same.Aggregate(views[same.Key].Text, (text, slip) => slip.Slip[0] == '⇄' ? text.Replace(slip.Was, "⇄").Replace(slip.Slip[1..], slip.Was).Replace("⇄", slip.Slip[1..]) : text.Replace(slip.Was, slip.Slip)));
        ViewRules.Judge(_shop, [.. views.Values]);
        var missed = Slips.Where(slip => !_shop.Problems.Any(p => p.File == $"content/views/{slip.View}.xml" && p.Line == lines[slip] && p.Text.Contains(slip.Finding)))
            .Select(slip => $"{slip.View}: {slip.Slip} should say \"{slip.Finding}\" in line {lines[slip]}, not: {string.Join(" / ", _shop.Problems.Where(p => p.File == $"content/views/{slip.View}.xml"))}");
        Assert.True(!missed.Any(), string.Join('\n', missed));
    }

    [Fact]
    public void What_code_names_is_there()
    {
        CodeRules.Check(_shop, View.All(_shop), ["로비_등불_타이틀"], ["tap"], [("Lamp.cs", """
            _title.Text = StringHelper.GetString("로비_등불_타이틀") + StringHelper.GetString("로비_등뿔_타이틀");
            SoundManager.Instance.PlayFx("tap.wav"); SoundManager.Instance.PlayFx("tip.wav");
            yield return WaitAnimation("UIRoot_Near"); yield return WaitAnimation("UIRoot_Neer");
            """)]);
        Assert.Equal(["there is no text \"로비_등뿔_타이틀\"", "there is no sound \"tip\"", "there is no clip \"UIRoot_Neer\""],
            _shop.Problems.OrderBy(p => p.Line).Select(p => p.Text.Split(" (did")[0]));
    }
}

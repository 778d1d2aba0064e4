using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Sound;
using Vantor.ContentBuilder.Tables;
using Vantor.ContentBuilder.Views;

namespace Vantor.Content.Tests;

/// <summary>Slips in the project's own views, each with the words of what the build says at that line, or at that of another word. ⇄ exchanges the two.</summary>
[Collection("Log")]
public sealed class ViewTests
{
    private static readonly (string View, string Was, string Slip, string Finding, string? At)[] Slips =
    [
        ("Common_OK_Popup", "size=\"600,340\"", "size=\"600;340\"", "'600;340' is no number", null),
        ("Prefab/Common/Common_Option_Popup", "OnClickBGM", "⇄OnClickFX", "OnClickFX is for place 2 of _goSoundButton, and this is place 1", null),
        ("Common_OK_Popup", "field=\"_goClose\"", "field=\"_goClosed\"", "did you mean '_goClose'?", null),
        ("Common_OK_Popup", " field=\"textMessage\"", " ", "nothing here is the textMessage that MessageBoxConfirm needs", "<View"),
        ("Common_OK_Popup", "size=\"232,68\" click=\"Click_Cancel\"", "size=\"232,68\" click=\"Click_OK\"", "\"Click_OK\" does not fit to \"cancel\"", null),
        ("Common_OK_Popup", "text=\"open\"", "text=\"opne\"", "there is no sound \"opne\"", null),
        ("Prefab/Chapter/Chapter_RestingPlace", "data=\"Pim_Dusk\"", "data=\"Pim_Dust\"", "no PuppetData 'Pim_Dust'", null),
        ("Prefab/Chapter/Chapter_RestingPlace", "OnClickRemoveCard", "OnClickEnchantCard", "nothing here does OnClickRemoveCard", null),
        ("Prefab/Equipment/Equipment_Root", "Type_Armor", "⇄Type_BookMark", "Armor stands behind BookMark", null),
        ("Prefab/Lobby/Mission_Popup", "OnClickTab(1)", "OnClickTab(0)", "OnClickTab(0) stands here 2 times", null),
        ("Prefab/Lobby/Mission_Popup", "<ToggleGroup/>", " ", "several of these could be chosen at once", "name=\"Daily\""),
        ("Prefab/Lobby/Mission_Popup", "미션팝업_타이틀", "히스토리_타이틀", "nothing shows 미션팝업_타이틀; should this?", null),
        ("Prefab/Lobby/Mission_Popup", "<Button style=\"close\" click", "<Button style=\"close\" touch=\"false\" click", "this can't be pressed", null),
        ("Prefab/Lobby/BattlePass_Buy_Popup", "배틀패스구매_시즌설명", "배틀패스구매_영구설명", "nothing shows 배틀패스구매_시즌설명; should this?", null),
        ("Prefab/Lobby/BattlePass_Buy_Popup", "_btn=\"BuyForever\"", "_btn=\"BuySeason\"", "each other ButtonController has its own here: \"BuyForever\"", null),
        ("Prefab/Lobby/BattlePass_Buy_Popup", "\"_buyOwned\"", "⇄\"_buyForeverOwned\"", "_buyForeverOwned and _buyOwned stand in each other's place", null),
        ("Prefab/Lobby/BattlePass_Buy_Popup", "size=\"220,60\"", "size=\"22,60\"", "nobody could hit this", null),
        ("Prefab/Lobby/Lobby_Option_Popup", "sprite=\"toggle_off\"", "sprite=\"toggle_on\"", "Button_Off shows \"toggle_on\", which is for Button_On", null),
        ("Prefab/Lobby/Ranking/Ranking_Row", "times=\"3\"", "times=\"2\"", "prop_medal_3 is left out", null),
        ("Prefab/Workshop/Workshop_Root", "Panel_Sockets", "⇄Panel_Gems", "code takes them together", null),
        ("Prefab/Equipment/Equipment_Root", " field=\"_equipmentCardToggles[]\"><Image name=\"Icon\" sprite=\"Atlas_Equipment/Icon_Tab_Accessory\"", "><Image name=\"Icon\" sprite=\"Atlas_Equipment/Icon_Tab_Accessory\"", "all others here are _equipmentCardToggles[]", null),
        ("Prefab/Character/Character_Root", "sprite=\"arrow_left\"", "sprite=\"arrow_right\"", "Left shows \"arrow_right\", which is for Right", null),
        ("Prefab/Workshop/Workshop_Root", "icon_decompose", "icon_socket", "stands here twice, and all others of the list differ", null),
        ("Prefab/Lobby/Mail_Popup", "text=\"open\"", "text=\"close\"", "where it is \"open\", as here, others have \"open\"", null),
        ("Prefab/Lobby/Mail_Popup", "Track of=\"Shade\" alpha=\"0:0", "Track of=\"Root\" alpha=\"0:0", "another track of this clip has the alpha of Root already", null),
        ("Prefab/Lobby/Mail_Popup", " role=\"close\"", " ", "has none: it would never play", "_out\""),
        ("Prefab/Battle/Battle_Root", "_textDeckCard", "⇄_textGraveCard", "_textGraveCard and _textDeckCard stand in each other's place", null),
        ("Prefab/Battle/Battle_Root", "pos=\"-32,24\"", "pos=\"-32,2400\"", "this lies outside of the screen", null),
        ("Prefab/Lobby/Lobby_Option_Popup", "size=\"860,580\"", "size=\"86,580\"", "most of what lies on this stands beside it", null),
        ("Prefab/Battle/Battle_Root", "\"UIRoot_Near\"", "\"UIRoot_Neer\"", "code plays \"UIRoot_Near\"", null),
        ("Prefab/Lobby/Hud_Lobby", "List/Achievements/Mark\"/>", "List/Guide/Mark\"/>", "stands here twice, and all others of the list differ", null),
        ("Prefab/Tutorial/Tutorial_10_Shop", " click=\"OnClickClose\"", " ", "nobody could leave this step", null),
        ("Prefab/Tutorial/Tutorial_14_Workshop_Transcendence", "OnClickTab", "OnClickRoom", "OnClickTab would", null),
        ("Prefab/Tutorial/Tutorial_15_Workshop_Decomposition", "Tab_Recycle", "Tab_Transcendence", "speaks of Tab_Recycle, and this lights up Tab_Transcendence", null),
        ("Prefab/Workshop/Panel_Reinforce", "작업실_강화", "작업실_초월", "that of this one says \"작업실_강화\"", null),
        ("Prefab/Lobby/History_Popup", "\"_clearObj\"", "⇄\"_retireObj\"", "elsewhere in this view it is the other way round", null),
        ("Prefab/Common/Common_ConfirmPurchase_Popup", "\"titleMessage\"", "⇄\"textMessage\"", "seem to stand in each other's place", null),
        ("Prefab/Lobby/Spot_Ad_Popup", "click=\"OnClickClose\"", "⇄click=\"OnClickAdShow\"", "this looks as if it closed", "style=\"close\""),
        ("Prefab/Chapter/Card_Change_Popup", "key=\"공용스트링_취소\" click=\"Close\"", "key=\"공용스트링_취소\" click=\"OnClickOk\"", "this looks as if it closed", null),
        ("Prefab/Dictionary/Dictionary_ItemDetails_Popup", "OnClickL", "⇄OnClickR", "are of two sides", null),
        ("Prefab/Character/Stat_Help", "icon_attack", "⇄icon_defence", "stands before \"icon_defence\" in all other lists", null),
        ("Prefab/Chapter/Chapter_RestingPlace", "쉼터_카드강화_설명", "쉼터_카드강화", "stands here twice side by side", null),
        ("Prefab/Tutorial/Tutorial_03_ChapterMap", "OnClick_NextStep(0)", "OnClickClose", "the lesson ends here", null),
        ("Prefab/Tutorial/Tutorial_13_Workshop_Reinforce", "WorkShopRoot/Bag", "Lobby_Root/Room_WorkShop", "two steps of this lesson", null),
        ("Prefab/Tutorial/Tutorial_25_RewardCardSkip", " key=\"튜토리얼_25\"", " ", "this says nothing", null),
        ("Prefab/Tutorial/Tutorial_11_Craft", " On=\"CraftRoot/Recipes\"", " ", "this lights up nothing", null),
        ("Prefab/Lobby/Hud_Lobby", "icon_mail", "⇄icon_mission", "icon_mission and icon_mail stand in each other's place", null),
        ("Prefab/Common/Common_CharacterSkinUnlockResult_Popup", "icon_luck", "icon_health", "icon_health stands here twice", null),
        ("Prefab/Tutorial/Tutorial_10_Shop", "ShopRoot/Groups", "ShopRoot/Group", "nothing on ShopRoot is called \"Group\"", null),
    ];

    private readonly Workshop _shop = new(TableBuildTests.SourceFolder(), Path.Combine(TableBuildTests.SourceFolder(), "..", "out", "content"));

    /// <summary>The build asks for that only when content has changed, and code changes, too.</summary>
    [Fact]
    public void Views_and_sounds_fit_to_the_code_as_it_is_now()
    {
        ViewRules.Judge(_shop, View.All(_shop));
        SoundKind.Judge(_shop);
        var texts = Texts.Read(_shop);
        Habits.Check(new(_shop, [], texts, new(_shop, texts)), View.All(_shop));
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
        Habits.Check(new(_shop, [], Texts.Read(_shop)), [.. views.Values]);
        var missed = Slips.Where(slip => !_shop.Problems.Any(p => p.File == $"content/views/{slip.View}.xml" && p.Line == lines[slip] && p.Text.Contains(slip.Finding)))
            .Select(slip => $"{slip.View}: {slip.Slip} should say \"{slip.Finding}\" in line {lines[slip]}, not: {string.Join(" / ", _shop.Problems.Where(p => p.File == $"content/views/{slip.View}.xml"))}");
        Assert.True(!missed.Any(), string.Join('\n', missed));
    }
}

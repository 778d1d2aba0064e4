/*
 * Sets skills and equipment on one real card and reads back what its named parts show. xUnit makes
 * a new instance for each test, so the constructor starts a fresh world on a temporary folder,
 * begins the game, steps once and only then clones the card from its prefab. The table rows are
 * shared beyond one test, so a test that changes a row has to put it back.
 */
using Vantor.Engine;
using Vantor.Model;
using Vantor.Tests;

namespace Vantor.Client.Tests;

[Collection("Tables")]
public sealed class CardTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("cards").FullName;
    private readonly World _world;
    private readonly CommonNormalCard _card;

    public CardTests()
    {
        _world = new World { Assets = new AssetStore(BuiltContent.Folder("")), Device = new Device(_folder) };
        Game.Begin(_world, "Gallery");
        _world.Step();
        var template = _world.Assets.Get<SceneObject>("Prefab/Common/CommonNormalCard.prefab")!;
        _card = template.Clone(_world.Root).Get<CommonNormalCard>()!;
        _card.Object.SetActive(true);
    }

    /// <summary>
    /// The world goes before the folder, because its device was made on that folder.
    /// </summary>
    public void Dispose()
    {
        _world.Dispose();
        Directory.Delete(_folder, true);
    }

    /// <summary>
    /// A part that does not exist throws here, so a misspelt name cannot pass for a hidden part.
    /// </summary>
    private bool IsSeen(string part) => _card.Object.FindDeep(part)!.IsActive;
    private string Shown(string part) => _card.Object.FindDeep(part)!.GetInChildren<Label>()!.Text;
    private static SkillData Costing(int cost) => Table.Get<TableSkill>().GetRows().First(row => row.Cost == cost);

    /// <summary>
    /// Green marks a cost below the other card's, red one above it, and equal costs stay plain.
    /// 9999 shows as X and -1 as nothing, even beside another card's 2.
    /// </summary>
    [Theory]
    [InlineData(1, null, "1")]
    [InlineData(1, 2, "<color=#33FF33>1</color>")]
    [InlineData(2, 1, "<color=#FF3333>2</color>")]
    [InlineData(2, 2, "2")]
    [InlineData(9999, 2, "X")]
    [InlineData(-1, 2, "")]
    public void A_cost_tells_whether_it_is_better_than_that_of_another_card(int cost, int? other, string shown)
    {
        // No other card is passed on as -1.
        _card.Object.GetInChildren<CardFace>()!.SetCost(cost, other ?? -1);
        Assert.Equal(shown, Shown("Cost"));
    }

    /// <summary>Several buffs are each compared with their own.</summary>
    [Theory]
    [InlineData("pepper_cloud", "Apply <color=#33FF33>3</color> Tummy Ache and 1 Weary to every enemy.")]
    [InlineData("dazzle", "Deal <color=#33FF33>5</color> damage. Apply <color=#33FF33>2</color> Dazzled.")]
    public void An_enhanced_card_marks_what_has_changed(string id, string said)
    {
        var better = util.GetSkill(id)!.EnchantID;
        // The enhanced skill is described against the plain one at grade 1. Only numbers that
        // differ are coloured: pepper_cloud marks its 3 but leaves the 1 for Weary alone.
        Assert.Equal(said, StringHelper.GetSkillDescOnly(better, util.GetDetailSkill(better, 1), id, compareGrade: 1));
    }

    [Fact]
    public void Words_that_lack_a_number_are_shown_without_it()
    {
        var words = Table.Get<TableString>().GetData("스킬설명_lamp_poke")!;
        var before = words.EN;
        var said = new List<string>();
        void Hear(LogLevel level, string text)
        {
            // The log is shared by everything that runs, so errors count only while this test's
            // world is the current one.
            if (World.CurrentOrNone == _world && level == LogLevel.Error) said.Add(text);
        }

        Log.Written += Hear;
        try
        {
            words.EN = "Deal {7} damage {and more.";
            // The faulty words are shown twice, yet the single entry asserted below means that the
            // error is logged just once.
            for (int i = 0; i < 2; i++) _card.SetSkill(util.GetSkill("lamp_poke")!, 0, CardSettingOption.None, 1);
        }
        finally
        {
            // This row belongs to the shared table, so it is restored even when showing the card
            // throws.
            words.EN = before;
            Log.Written -= Hear;
        }
        Assert.Equal("Deal damage and more.", Shown("Words"));
        Assert.Contains("lamp_poke", Assert.Single(said));
    }

    [Fact]
    public void A_card_keeps_nothing_of_what_it_showed_before()
    {
        int taken = 0;
        // Both "-1" and an empty id mean that a piece has no skill card.
        var withCard = Table.Get<TableEquipment>().GetRows()
            .Select(util.GetDicionaryCardUserEquipment)
            .First(piece => piece.GetSkillCardId() is not ("-1" or ""));
        _card.SetEquipmentSkill(withCard, 0, CardSettingOption.None, onReceive: _ => taken++);
        _card.OnClickReceiveBtn();
        // The second click must not call back again: taken stays at 1.
        _card.OnClickReceiveBtn();
        Assert.Equal(1, taken);
        Assert.StartsWith("Lv.", Shown("Level"));
        Assert.True(IsSeen("Star"));

        // The same piece with a transcendence of -1 has to swap the card for the gear alone.
        var withoutCard = new UserEquipment { EquipmentId = withCard.EquipmentId, TranscendenceValue = -1 };
        _card.SetEquipmentSkill(withoutCard, 0, CardSettingOption.None);
        Assert.Equal((false, true), (IsSeen("Card"), IsSeen("Gear alone")));

        // A plain skill comes last because it has neither star nor level, so anything left over
        // from the equipment would show.
        var plain = Costing(1);
        _card.SetSkill(plain, 0, CardSettingOption.None, 1);
        Assert.Equal((true, false, false), (IsSeen("Card"), IsSeen("Gear alone"), IsSeen("Star")));
        Assert.Equal((StringHelper.GetString("스킬이름_" + plain.Id), ""), (Shown("Band"), Shown("Level")));
    }
}

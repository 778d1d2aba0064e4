/*
 * Lays out the texts of the views and of the skill cards in one language after another and gathers
 * those that do not fit. Languages switches the shared language as it is enumerated, the test then
 * fills its labels, and Check notes the cut ones in _cut. That list is compared with nothing only
 * at the end, so a failure names each cut text with its place and language.
 */
using Vantor.Engine;
using Vantor.Model;
using Vantor.Tests;

namespace Vantor.Client.Tests;

/// <summary>A text that is too long becomes smaller first. One that is named here needs fewer words, or its place more room.
/// The language is the same for everyone, so these tests run when all others are done.</summary>
[Collection("Languages"), CollectionDefinition("Languages", DisableParallelization = true)]
public sealed class CutTextTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("texts").FullName;
    /// <summary>
    /// Field initialisers run before the constructor's body, so this is the language from before
    /// the game began. Dispose sets it again.
    /// </summary>
    private readonly Define.LangType _language = StringHelper.Language;
    private readonly World _world;
    private readonly List<string> _cut = [];

    public CutTextTests()
    {
        _world = new World { Assets = new AssetStore(BuiltContent.Folder("")), Device = new Device(_folder) };
        Game.Begin(_world, "Gallery"); // loads the tables
        _world.Step();
    }

    public void Dispose()
    {
        StringHelper.Language = _language;
        _world.Dispose();
        Directory.Delete(_folder, true);
    }

    /// <summary>
    /// The switch happens just before each yield, so use this straight in a foreach. Turned into a
    /// list first, it would leave the loop's body running in the last language only.
    /// </summary>
    private IEnumerable<Define.LangType> Languages()
    {
        foreach (var language in Enum.GetValues<Define.LangType>())
        {
            StringHelper.Language = language;
            // The fonts keep a language of their own, which has to change together with that of
            // the strings.
            Fonts.Of(_world).Language = Client.Languages.CodeOf(language);
            yield return language;
        }
    }

    private void Check(string place, IEnumerable<Label> texts)
    {
        var cut = texts.Where(text => text.IsRunning && text.Text.Length > 0 && text.Layout.IsCut);
        // AddRange runs the lazy query at once, while the language it names is still the one in
        // force.
        _cut.AddRange(cut.Select(text => $"{place} in {StringHelper.Language}: {text.Text}"));
    }

    [Fact]
    public void No_view_cuts_a_text_in_any_language()
    {
        var texts = new List<(Label Label, string Key)>();
        var views = new Views(_world, typeof(UIManager).Assembly)
        {
            Options = new() { Samples = true, Localize = (label, key) => texts.Add((label, key)) },
        };
        var folder = BuiltContent.Folder("views");
        foreach (var file in Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            texts.Clear();
            var view = views.Read(Path.GetRelativePath(folder, file)[..^".xml".Length].Replace('\\', '/'))!;
            view.SetParent(_world.Root);
            var all = view.GetAll<Label>();
            texts.RemoveAll(text => !all.Contains(text.Label)); // a part that is a view of its own is looked at there
            // What is hidden at first has its words too.
            foreach (var (label, _) in texts)
            {
                // A label can be hidden through any parent, so the way from it up to the view is
                // switched on. Check passes over labels that are not running.
                for (var o = label.Object; o != view; o = o.Parent!) o.SetActive(true);
            }
            foreach (var language in Languages())
            {
                foreach (var (label, key) in texts) label.Text = StringHelper.GetString(key);
                // The step comes after the new texts and before the check, so that the view has
                // run with them.
                _world.Step();
                Check(Path.GetFileName(file), texts.Select(text => text.Label));
            }
            view.Destroy();
        }
        Assert.Equal([], _cut);
    }

    [Fact]
    public void No_card_cuts_a_text_in_any_language()
    {
        var template = _world.Assets.Get<SceneObject>("Prefab/Common/CommonNormalCard.prefab")!;
        var card = template.Clone(_world.Root).Get<CommonNormalCard>()!;
        card.Object.SetActive(true);
        foreach (var language in Languages())
        {
            foreach (var row in Table.Get<TableSkill>().GetRows())
            {
                // Grades count from 1 up to the number of texts that are not empty: with two texts
                // and one empty entry, grades 1 and 2 are shown.
                for (int grade = 1; grade <= row.SkillExprList.Count(text => text.Length > 0); grade++)
                {
                    Show(row, grade);
                    Check($"{row.Id} {grade}", card.Object.GetAll<Label>());
                }
            }
        }
        Assert.Equal([], _cut);

        void Show(SkillData row, int grade)
        {
            // A skill whose equipment is in the table is shown by way of that piece, and grade
            // then plays no part. Otherwise it is set as a plain skill.
            var piece = row.EquipmentID.Length > 0 ? Table.Get<TableEquipment>().GetData(row.EquipmentID) : null;
            if (piece == null) card.SetSkill(row, 0, CardSettingOption.None, grade);
            else card.SetEquipmentSkill(util.GetDicionaryCardUserEquipment(piece), 0, CardSettingOption.None);
        }
    }
}

/*
 * Checks that views written as XML become object trees, with fields and operations bound by name,
 * places and sizes worked out, other views embedded, samples shown, and mistakes reported with
 * file and line. Two small component classes are the targets; their member names stand as strings
 * in the XML and in the expected messages, so renaming one breaks tests without a compile error. A
 * view is read into a template, and apart from the error cases the checks look at a clone of it
 * after one step.
 */
using System.Numerics;
using System.Text;
using Vantor.Tests;

namespace Vantor.Engine.Tests;

public class LampPopup : Component
{
    public bool ExitOnBack = true;
    private Label _price = null!;
    private SceneObject[] _stars = [];
    /// <summary>
    /// Readonly, so a view's Add elements have to go into this very list.
    /// </summary>
    private readonly List<Sound> _sounds = [];
    public readonly List<string> Heard = [];

    public sealed record Sound
    {
        public string Name = "";
        public float Delay;
    }

    public Label Price => _price;
    public SceneObject[] Stars => _stars;
    public List<Sound> Sounds => _sounds;
    public void OnClickLight(int lamp) => Heard.Add("light " + lamp);
    public void OnVolume(float value) => Heard.Add("volume " + value);
}

public class LampRow : Component
{
    public Label? Title;
    public int Index;
    public void OnClickRow() => Object.Name = "clicked";
}

public class ViewTests
{
    private readonly World _world = new() { Assets = new AssetStore(BuiltContent.Folder("")) };
    private readonly Views _views;

    /// <summary>
    /// The test assembly is handed over so that LampPopup and LampRow can be found by class name.
    /// </summary>
    public ViewTests() => _views = new Views(_world, typeof(ViewTests).Assembly);

    private SceneObject Read(string xml) => _views.Read(new MemoryStream(Encoding.UTF8.GetBytes(xml)), "Prefab/Test/Lamp");

    /// <summary>
    /// Clones under the root and steps once, so callers see a laid-out copy and not the template
    /// itself.
    /// </summary>
    private SceneObject Show(string xml)
    {
        var view = Read(xml).Clone(_world.Root);
        _world.Step();
        return view;
    }

    [Fact]
    public void A_view_fills_the_fields_of_its_class_and_calls_its_operations_also_in_a_copy()
    {
        // Star{n} counts from 1, and each image is appended to _stars in that order. The inner
        // Text and the Go button bind to LampRow, the class they stand in, and not to LampPopup.
        var view = Show("""
            <View class="LampPopup" ExitOnBack="false">
              <Add to="_sounds" Name="FX_open" Delay="0.5"/>
              <Text field="_price" text="120"/>
              <Image times="3" name="Star{n}" field="_stars[]" sprite="star"/>
              <Button name="Light" click="OnClickLight(7)"/>
              <Slider name="Volume" changed="OnVolume"/>
              <Object class="LampRow" Index="4"><Text field="Title" text="row"/><Button name="Go" click="OnClickRow"/></Object>
            </View>
            """);
        var popup = view.Get<LampPopup>()!;
        Assert.Equal("120", popup.Price.Text);
        // The label's parent is the copy, so the field does not point back into the template.
        Assert.Equal(view, popup.Price.Object.Parent);
        Assert.Equal(["Star1", "Star2", "Star3"], popup.Stars.Select(s => s.Name));
        Assert.Equal((false, .5f), (popup.ExitOnBack, popup.Sounds.Single().Delay));
        view.Find("Light")!.Get<Button>()!.Click();
        view.Find("Volume")!.Get<Slider>()!.Value = .5f;
        Assert.Equal(["light 7", "volume 0.5"], popup.Heard);
        Assert.Equal("LampPopup.OnClickLight(7)", ViewCall.Name(view.Find("Light")!.Get<Button>()!.ClickedInView));
        var row = view.GetInChildren<LampRow>()!;
        view.FindDeep("Go")!.Get<Button>()!.Click();
        Assert.Equal(("row", 4, "clicked"), (row.Title!.Text, row.Index, row.Object.Name));
    }

    [Theory]
    [InlineData("<Text field='_prize'/>", "no class above has a field '_prize' (did you mean '_price'?)")]
    [InlineData("<Image field='_price' sprite='star'/>", "'_price' wants a Label; here is only Image, the object itself")]
    [InlineData("<Image field='_stars' sprite='star'/>", "'_stars' is a list: write _stars[]")]
    [InlineData(
        "<Button click='OnClickLigth(1)'/>",
        "no class above has an operation 'OnClickLigth' with 1 arguments (did you mean 'OnClickLight'?)")]
    [InlineData("<Button clik='OnClickLight(1)'/>", "<Button> has no 'clik' (did you mean 'click'?)")]
    [InlineData("<Buton/>", "no element or class 'Buton' (did you mean 'Button'?)")]
    [InlineData("<Object class='LampPopop'/>", "no class 'LampPopop' (did you mean 'LampPopup'?)")]
    [InlineData("<Text style='titel'/>", "no style 'titel' for <Text> (did you mean 'title'?)")]
    [InlineData("<Text color='golt'/>", "no colour 'golt' (did you mean 'gold'?)")]
    [InlineData("<Object size='12 px'/>", "'12 px' is no number")]
    [InlineData("<Row><Object pos='1,1' size='1'/></Row>", "a <Row> places what is in it: leave 'pos' out, or write free=\"true\"")]
    [InlineData("<ScrollBar/><Scroll verticalBar='Bra'/>", "no object 'Bra' in this view")]
    [InlineData("<Clip name='x'><Track of='Rot' alpha='0:1'/></Clip>", "no object 'Rot' below 'Lamp'")]
    [InlineData("<Clip name='x'><Track alpha='0:1 easeOutBak'/></Clip>", "'easeOutBak' is neither 'time:value' nor an ease")]
    [InlineData("<Text>", "The 'Text' start tag")]
    public void What_is_written_wrongly_is_refused_with_its_line(string element, string says)
    {
        var view = $"<View class='LampPopup'>\n{element}\n</View>";
        var problem = Assert.Single(Assert.Throws<ViewException>(() => Read(view)).Problems);
        // A prefix is enough, as the XML parser's own message goes on with positions.
        Assert.StartsWith(says, problem.Text);
        Assert.Equal(("content/views/Prefab/Test/Lamp.xml", element == "<Text>" ? 3 : 2), (problem.File, problem.Line));
    }

    /// <summary>
    /// The root is 1280 by 720 with zero in the middle. Four margins go left, top, right, bottom;
    /// two go sideways, then upright. Third row: left -640 + 10, bottom -360 + 40, width 1280 - 40,
    /// height 720 - 60. Fourth row: 720 - 32 = 688 high.
    /// </summary>
    [Theory]
    [InlineData("at='top-left' pos='10,-20' size='100,50'", -640 + 10, 360 - 20 - 50, 100, 50)]
    [InlineData("at='bottom' size='50%,40' pos='0,8'", -320, -352, 640, 40)]
    [InlineData("margin='10,20,30,40'", -630, -320, 1240, 660)]
    [InlineData("at='right' size='100,fill' margin='0,16'", 540, -344, 100, 688)]
    public void Places_are_counted_from_where_a_thing_is_pinned(string attributes, float left, float bottom, float width, float height)
    {
        var box = Show($"<View><Object {attributes}/></View>").Children[0].Box;
        Assert.Equal((new Vector2(left, bottom), new Vector2(width, height)), (box.PointAt(default), box.Size));
    }

    [Fact]
    public void A_panel_grows_with_the_texts_in_its_column_and_the_rest_goes_to_who_fills()
    {
        var view = Show("""
            <View>
              <Panel name="Grows" size="200,auto">
                <Column margin="10" gap="5"><Text name="A" text="one"/><Object size="20,30"/></Column>
              </Panel>
              <Row name="Row" size="300,40"><Object size="60,20"/><Object name="Rest" size="fill,fill"/></Row>
            </View>
            """);
        float line = view.FindDeep("A")!.Box.Height, before = view.Find("Grows")!.Box.Height;
        // The line, the gap of 5, the object of 30, and a margin of 10 above and below.
        Assert.Equal(line + 30 + 5 + 20, before);
        // Has to wrap to two lines in the 180 units between the margins, so that the panel grows
        // by exactly one line.
        view.FindDeep("A")!.Get<Label>()!.Text = "a text that needs two lines";
        _world.Step();
        Assert.Equal(before + line, view.Find("Grows")!.Box.Height, 1f);
        Assert.Equal(new Vector2(240, 40), view.FindDeep("Rest")!.Box.Size);
    }

    [Fact]
    public void A_view_can_stand_in_another_and_parts_of_a_style_can_be_changed()
    {
        var row = Read("<View class='LampRow'><Text field='Title' text='inner'/></View>");
        // The Use element names the view without ".prefab", but the store is asked with it, so the
        // long form has to match here.
        _world.Assets.Serve<SceneObject>(address => address == "Prefab/Row.prefab" ? row : null, onWorker: false);
        var view = Show("""
            <View class="LampPopup">
              <Use view="Prefab/Row" name="Row" at="top" size="100,40" Index="3"/>
              <Button style="primary" text="OK" click="OnClickLight(1)"><Text name="Text" style="small"/></Button>
            </View>
            """);
        var inner = view.Find("Row")!.Get<LampRow>()!;
        Assert.Equal((3, "inner", new Vector2(100, 40)), (inner.Index, inner.Title!.Text, inner.Box.Size));
        Assert.NotSame(row.Get<LampRow>()!.Title, inner.Title);
        // Single proves that the inner Text changed the button's own label and added no second
        // one, while "OK" stayed.
        var label = view.Find("Button")!.GetAll<Label>().Single();
        Assert.Equal(("OK", Theme.Of(_world).Texts["small"].Size), (label.Text, label.FontSize));
    }

    [Fact]
    public void Samples_show_only_in_pictures_and_the_screens_code_is_left_out_of_them()
    {
        const string xml = """
            <View class="LampPopup">
              <Text field="_price" text="" sample="1,200"/>
              <Object name="Row" active="false" sample="3"/>
            </View>
            """;
        Assert.Equal("", Show(xml).GetInChildren<Label>()!.Text);
        // Set between the two calls of Show, as the first has to be read without samples.
        _views.Options = new() { Samples = true };
        var picture = Show(xml);
        Assert.Equal("1,200", picture.GetInChildren<Label>()!.Text);
        // The inactive object comes out as three active ones with the same name.
        Assert.Equal(3, picture.Children.Count(child => child is { ActiveSelf: true, Name: "Row" }));
        Assert.Null(picture.Get<LampPopup>());
    }
}

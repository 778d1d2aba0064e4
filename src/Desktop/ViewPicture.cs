namespace Vantor.Desktop;

/// <summary>A picture of one view with its sample values: the quick look of whoever writes it.</summary>
internal static class ViewPicture
{
    public static void Draw(StartOptions options, string content)
    {
        Table.TABLE_PATH = Path.Combine(content, "tables");
        Table.LoadAll(["String_All.json"]).Wait();
        StringHelper.Language = options.Language ?? Define.LangType.KR;

        using var world = new World { Assets = new AssetStore(content) };
        world.Resize(options.Size.Width, options.Size.Height);
        var views = new Views(world, typeof(Game).Assembly) { Options = new() { Samples = true, Localize = (label, key) => label.Text = StringHelper.GetString(key) } };
        SceneObject view;
        try { view = views.Read(options.View!) ?? throw new StartException($"there is no view '{options.View}': content/views/{options.View}.xml"); }
        catch (ViewException e) { throw new StartException(e.Message); }
        view.SetParent(world.Root);
        world.Step();
        world.Step(.5); // so that figures and idle clips are seen in the middle of a move
        using var picture = world.Picture();
        Pictures.Save(picture, options.Shot!);
    }
}

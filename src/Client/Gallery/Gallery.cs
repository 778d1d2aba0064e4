namespace Vantor.Client;

/// <summary>Pages with every widget, look and figure: the place where a new part is tried first.
/// Each view Prefab/Gallery/Gallery_NAME is a page.</summary>
public sealed class Gallery : Component
{
    private const string Folder = "Prefab/Gallery/", Prefix = "Gallery_";

    private SceneObject? _page;

    protected override void OnCreated()
    {
        World.Expand = true;
        // The pages show what the tables hold; without a server these are the built ones.
        Table.TABLE_PATH = World.Assets.PathOf("tables");
        Table.LoadAll().Wait();

        var pages = World.Assets.Get<SceneObject>(Folder + "Pages.prefab")?.Clone(Object);
        if (pages?.FindDeep("Page") is not { } template) return;
        foreach (var name in Names(World))
        {
            var button = template.Clone(template.Parent);
            button.SetActive(true);
            button.Find("Title")!.Get<Label>()!.Text = name;
            button.Get<Button>()!.Clicked = () => Open(name);
        }
        Open("Looks");
    }

    private static string[] Names(World world) => Directory
        .EnumerateFiles(world.Assets.PathOf("views/" + Folder), Prefix + "*.xml")
        .Select(file => Path.GetFileNameWithoutExtension(file)[Prefix.Length..])
        .Order(StringComparer.Ordinal)
        .ToArray();

    private static SceneObject? Make(string name, SceneObject parent) =>
        World.Current.Assets.Get<SceneObject>($"{Folder}{Prefix}{name}.prefab")?.Clone(parent);

    private void Open(string name)
    {
        _page?.Destroy();
        _page = Make(name, Object);
        _page?.MoveToFirst();
    }

    /// <summary>For the console: a page over the running game, or away with it.</summary>
    [Command("gallery", "Open a page of the gallery; without a name it closes")]
    private static string? OpenOver(string page = "")
    {
        const string place = "GalleryPage";
        var world = World.Current;
        world.Root.FindDeep(place)?.Destroy();
        var names = Names(world);
        if (page.Length == 0) return string.Join(", ", names);
        if (!names.Contains(page)) throw new ArgumentException("no such page: " + string.Join(", ", names));

        var over = world.Scenes.New(place);
        over.Box.Fill();
        var canvas = over.Add<Canvas>();
        canvas.LayerName = "3";   // over the bar, under popups
        canvas.Order = 5000;
        Make(page, over);
        return null;
    }
}

namespace Vantor.Client;

/// <summary>Pages with every widget, look and figure: the place where a new part is tried first. Each view Prefab/Gallery/Gallery_NAME is a page.</summary>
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
        var names = Directory.EnumerateFiles(World.Assets.PathOf("views/" + Folder), Prefix + "*.xml")
            .Select(f => Path.GetFileNameWithoutExtension(f)[Prefix.Length..]).Order(StringComparer.Ordinal).ToArray();
        if (World.Assets.Get<SceneObject>(Folder + "Pages.prefab")?.Clone(Object).FindDeep("Page") is not { } template) return;
        foreach (var name in names)
        {
            var button = template.Clone(template.Parent);
            button.SetActive(true);
            button.Find("Title")!.Get<Label>()!.Text = name;
            button.Get<Button>()!.Clicked = () => Open(name);
        }
        Open("Looks");
    }

    private void Open(string name)
    {
        _page?.Destroy();
        _page = World.Assets.Get<SceneObject>($"{Folder}{Prefix}{name}.prefab")?.Clone(Object);
        _page?.MoveToFirst();
    }
}

/*
 * Leafs through the gallery's views, one at a time. OnCreated lists the page files and clones the
 * frame, whose two buttons call Turn. Turn moves the index, destroys the shown view and clones the
 * next; Turn(0) opens the first page.
 */
namespace Vantor.Client;

/// <summary>Pages with every widget, look and figure: the place where a new part is tried first. Each view below Prefab/Gallery is a page.</summary>
public sealed class Gallery : Component
{
    private const string Folder = "Prefab/Gallery";

    private string[] _pages = [];
    private int _page;
    private SceneObject? _shown;

    protected override void OnCreated()
    {
        var folder = World.Assets.PathOf("views/" + Folder);
        _pages = [.. Directory.EnumerateFiles(folder, "Gallery_*.xml").Select(f => Path.GetFileNameWithoutExtension(f)!).Order(StringComparer.Ordinal)];
        if (World.Assets.Get<SceneObject>($"{Folder}/Pages.prefab")?.Clone(Object) is not { } pages) return;
        pages.FindDeep("Next")!.Get<Button>()!.Clicked = () => Turn(1);
        pages.FindDeep("Previous")!.Get<Button>()!.Clicked = () => Turn(-1);
        Turn(0);
    }

    private void Turn(int by)
    {
        if (_pages.Length == 0) return;
        // Adding the length keeps a step back from going negative: with 5 pages, (0 - 1 + 5) % 5 =
        // 4, the last page.
        _page = (_page + by + _pages.Length) % _pages.Length;
        _shown?.Destroy();
        _shown = World.Assets.Get<SceneObject>($"{Folder}/{_pages[_page]}.prefab")?.Clone(Object);
        _shown?.MoveToFirst();
        if (Object.FindDeep("Page")?.Get<Label>() is { } label) label.Text = $"{_pages[_page]["Gallery_".Length..]}  {_page + 1} / {_pages.Length}";
    }
}

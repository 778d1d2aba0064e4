using Vantor.ContentBuilder.Art;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Views;

/// <summary>The screens' view files and the styles they stand on.
/// <see cref="ViewRules"/> checks them when all that they show has been made.</summary>
public sealed class ViewKind : IContentKind
{
    public string Name => "views";

    public void Build(Workshop shop)
    {
        string styles = Path.Combine(shop.Source, "look", "styles.xml");
        shop.Make("look/styles.xml", [styles], Workshop.BuilderVersion, target => File.Copy(styles, target, overwrite: true));

        string[] sources = [.. shop.Sources("views", "*.xml"), .. shop.Sources("tables", "*.*"), .. shop.Sources("art", "*.*")];
        shop.MakeFolder("views", sources, folder =>
        {
            foreach (var view in View.All(shop)) Write(folder, view.Key, view.Text);
            foreach (var (key, text) in PictureViews.Of(shop)) Write(folder, key, text);
        });
    }

    private static void Write(string folder, string key, string text)
    {
        string file = Path.Combine(folder, key + ".xml");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }
}

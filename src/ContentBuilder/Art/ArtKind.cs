/*
 * Builds the art content: fonts, word ends, licences and the theme first, then the paintings.
 * Without the npm packages it reports that and makes nothing.
 */
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Art;

/// <summary>Everything that is painted (see <see cref="Paintings"/>),
/// and the theme and fonts that the game needs beside it.</summary>
public sealed class ArtKind : IContentKind
{
    public string Name => "art";

    public void Build(Workshop shop)
    {
        var packages = Path.Combine(shop.Source, "node_modules");
        if (!Directory.Exists(packages))
        {
            shop.Report("content/package.json", 1, 1, "the packages are missing: run 'npm ci --prefix content'");
            return;
        }

        Packages.CopyFonts(shop, packages);
        Packages.CopyWordEnds(shop, packages);
        Packages.CollectLicences(shop, packages);

        var theme = Path.Combine(shop.Source, "look", "theme.json");
        shop.Make("look/theme.json", [theme], version: "", target => File.Copy(theme, target, overwrite: true));

        // Palette and icon sets are shared by static calls and must be in place before the
        // painting jobs start.
        Palette.Use(Theme.Read(theme));
        IconSets.UsePackages(packages, Path.Combine(shop.Output, ".props"));
        // The jobs run side by side in no fixed order, so none may count on another's result.
        Parallel.ForEach(new Paintings(shop, theme).Jobs(), job => job());
    }
}

using Vantor.ContentBuilder.Art.Figures;
using Vantor.ContentBuilder.Art.Icons;
using Vantor.ContentBuilder.Art.Interface;
using Vantor.ContentBuilder.Art.Places;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Art;

/// <summary>Everything that is painted: the theme, interface parts, icons, places and figures.</summary>
public sealed class ArtKind : IContentKind
{
    public string Name => "art";

    public void Build(Workshop shop)
    {
        var packages = Path.Combine(shop.Source, "node_modules");
        if (!Directory.Exists(packages)) { shop.Report("content/package.json", 1, 1, "the packages are missing: run 'npm ci --prefix content'"); return; }
        var theme = Path.Combine(shop.Source, "look", "theme.json");
        Packages.CopyFonts(shop, packages);
        Packages.CollectLicences(shop, packages);
        Palette.Use(Theme.Read(theme));
        IconSets.UsePackages(packages);

        // Whoever changes how things are painted wants to see it: the painters are inputs like any recipe.
        var painters = Path.Combine(shop.Source, "..", "src", "ContentBuilder", "Art");
        string[] Painters(string folder) => Directory.Exists(painters)
            ? [Path.Combine(painters, "SpriteSheet.cs"), .. new[] { "Paint", folder }.SelectMany(f => Directory.EnumerateFiles(Path.Combine(painters, f), "*.cs")).Order(StringComparer.Ordinal)]
            : [];
        void Atlas(string name, string folder, Func<IEnumerable<Picture>> pictures, params string[] inputs) =>
            shop.Make($"atlas/{name}.json", [theme, .. Painters(folder), .. inputs], "1", target => SpriteSheet.Write(Path.GetDirectoryName(target)!, name, pictures()));

        shop.Make("look/theme.json", [theme], "", target => File.Copy(theme, target, overwrite: true));
        Atlas("Atlas_Common", "Interface", () => [.. Panels.All, .. Controls.All, .. Tokens.All, .. Cards.All, .. IconLists.Read(shop, "Atlas_Common")], [.. shop.Sources("art", "Atlas_Common.yaml")]);

        var tables = shop.Sources("tables", "*.*").ToArray();
        var icons = new Lazy<Dictionary<string, List<Picture>>>(() => TableIcons.Read(shop));
        foreach (var atlas in TableIcons.AtlasOfSheet.Values.Distinct())
            Atlas(atlas, "Icons", () => [.. icons.Value[atlas], .. IconLists.Read(shop, atlas), .. atlas == "Atlas_Equipment" ? Tokens.EquipmentFrames : []], [.. tables, .. shop.Sources("art", atlas + ".yaml")]);

        Parallel.ForEach([.. Chapters.All], place =>
            shop.Make($"pictures/{place.Name}_L.json", [theme, .. Painters("Places")], "1", target => PlacePicture.WriteHalves(target, place.Paint)));

        Parallel.ForEach([.. Stops.All], place =>
            shop.Make($"pictures/{place.Name}.json", [theme, .. Painters("Places")], "1", target => PlacePicture.WriteWhole(target, place.Paint)));
        Atlas("Atlas_Lobby", "Places", () => [.. Hall.Parts, Logo.Picture]);

        Atlas("Atlas_CharacterThumbnail", "Figures", () => Heroes.All.SelectMany(Portraits.OfHero));
        Atlas("Atlas_Character_Full", "Figures", () => Heroes.All.SelectMany(Portraits.OfHero).Where(p => p.Name.EndsWith("_FullSD", StringComparison.Ordinal)));
        Atlas("Atlas_Monster", "Figures", () => Everybody.Monsters.SelectMany(Portraits.OfMonster));
        string[] moves = [.. shop.Sources("puppets", "*.yaml")];
        Parallel.ForEach(Everybody.All, figure =>
            shop.Make($"puppets/{figure.Name}.json", [theme, .. Painters("Figures"), .. moves], "1", target =>
                Puppets.Write(figure, Moves.Read(shop, figure.Moves), target, Path.Combine(shop.Output, "atlas"))));
    }
}

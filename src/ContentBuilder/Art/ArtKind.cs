using Vantor.ContentBuilder.Art.Figures;
using Vantor.ContentBuilder.Art.Icons;
using Vantor.ContentBuilder.Art.Interface;
using Vantor.ContentBuilder.Art.Places;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Art;

/// <summary>Everything that is painted: interface parts, icons, places and figures; and the theme and fonts that the game needs beside them.</summary>
public sealed class ArtKind : IContentKind
{
    public string Name => "art";

    public void Build(Workshop shop)
    {
        var packages = Path.Combine(shop.Source, "node_modules");
        if (!Directory.Exists(packages)) { shop.Report("content/package.json", 1, 1, "the packages are missing: run 'npm ci --prefix content'"); return; }
        Packages.CopyFonts(shop, packages);
        Packages.CopyWordEnds(shop, packages);
        Packages.CollectLicences(shop, packages);

        var theme = Path.Combine(shop.Source, "look", "theme.json");
        shop.Make("look/theme.json", [theme], "", target => File.Copy(theme, target, overwrite: true));
        Palette.Use(Theme.Read(theme));
        IconSets.UsePackages(packages, Path.Combine(shop.Output, ".props"));

        // Whoever changes how things are painted wants to see it: the painters are inputs like any recipe.
        var code = Path.Combine(shop.Source, "..", "src", "ContentBuilder", "Art");
        string[] Painters(string folder) => Directory.Exists(code)
            ? [Path.Combine(code, "AtlasWriter.cs"), .. new[] { "Paint", folder }.SelectMany(f => Directory.EnumerateFiles(Path.Combine(code, f), "*.cs")).Order(StringComparer.Ordinal)]
            : [];

        var work = new List<Action>();
        var icons = Path.Combine(shop.Source, "package-lock.json");
        void Make(string output, string folder, Action<string> paint, IEnumerable<string> inputs, params string[] more) =>
            work.Add(() => shop.Make(output, [theme, icons, .. Painters(folder), .. inputs], "1", target =>
            {
                try { paint(target); }
                catch (Exception e) when ((e.InnerException ?? e) is DrawingFault fault) { shop.Report(fault.File, fault.Line, 1, fault.Message); }
            }, more));
        // An atlas also holds what stands in its own list of icons and its own folder of drawings.
        void Atlas(string name, string folder, Func<IEnumerable<Picture>> pictures, params IEnumerable<string> inputs)
        {
            Worn[] drawn = [.. Drawings.In(shop, name)];
            Make($"atlas/{name}.json", folder, target => AtlasWriter.Write(target, [.. drawn.Select(Story.Picture), .. pictures()]),
                [.. inputs, .. shop.Sources("art", name + ".yaml"), .. drawn.SelectMany(d => Drawings.WithAllInIt(d.File)).Distinct(), .. drawn.Length > 0 ? Painters("Places") : []]);
        }

        // Large ones first, so that no core waits for the last of them.
        foreach (var place in Drawings.In(shop, "places")) Make($"pictures/{place.Name}.json", "Places", target => PlacePicture.WriteWhole(target, place.Open()), Drawings.WithAllInIt(place.File));
        foreach (var place in Drawings.In(shop, "chapters")) Make($"pictures/{place.Name}_L.json", "Places", target => PlacePicture.WriteHalves(target, place.Open()), Drawings.WithAllInIt(place.File), $"pictures/{place.Name}_R.json");

        var tables = shop.Sources("tables", "*.*").ToArray();
        var ofTables = new Lazy<Dictionary<string, List<Picture>>>(() => TableIcons.Read(shop));
        foreach (var atlas in TableIcons.AtlasOfSheet.Values.Distinct())
            Atlas(atlas, "Icons", () => [.. ofTables.Value[atlas], .. IconLists.Read(shop, atlas), .. atlas == "Atlas_Equipment" ? Tokens.EquipmentFrames : []], tables);

        string[] moves = [.. shop.Sources("puppets", "*.yaml")];
        var everybody = Everybody.Read(shop);
        string[] Files(IEnumerable<Figure> figures) => [.. figures.Select(f => f.File).Distinct().SelectMany(Drawings.WithAllInIt).Distinct()];
        work.Add(() => shop.Check("figures", () => FigureRules.Check(shop, everybody, moves)));
        foreach (var figure in everybody.All)
            Make($"puppets/{figure.Name}.json", "Figures", target => Puppets.Write(figure, Moves.Read(shop, figure.Moves), target, Path.Combine(shop.Output, "atlas")), [.. Files([figure]), .. moves], $"atlas/Puppet_{figure.Name}.json");

        Atlas("Atlas_Common", "Interface", () => [.. Panels.All, .. Controls.All, .. Tokens.All, .. Cards.All, .. Honours.OfLeagues, .. IconLists.Read(shop, "Atlas_Common")]);
        Atlas("Atlas_SeasonMark", "Interface", () => Honours.OfSeasons);
        Atlas("Atlas_ShopItem", "Places", () => ShopPictures.Read(shop), tables);
        Atlas("Atlas_Lobby", "Places", () => [PureLight.Swirl]);
        Atlas("Atlas_ChapterTitle", "Places", () => Drawings.In(shop, "Atlas_ChapterTitle").SelectMany(Story.Crests));
        Atlas("Atlas_Event", "Places", () => []);
        Atlas("Atlas_Road", "Places", () => [PureLight.Night]);
        Atlas("Atlas_CharacterThumbnail", "Figures", () => everybody.Heroes.SelectMany(Portraits.OfHero), Files(everybody.Heroes));
        Atlas("Atlas_Character_Full", "Figures", () => everybody.Heroes.SelectMany(Portraits.OfHero).Where(p => p.Name.EndsWith("_FullSD", StringComparison.Ordinal)), Files(everybody.Heroes));
        Atlas("Atlas_Monster", "Figures", () => everybody.Monsters.SelectMany(Portraits.OfMonster), Files(everybody.Monsters));
        string[] words = [Path.Combine(shop.Source, "art", "words.yaml"), .. shop.Sources("texts", "*.yaml")];
        foreach (var language in Texts.Languages) Atlas("Atlas_Localize_" + language, "Icons", () => WordPictures.Read(shop, language, Theme.Read(theme)), words);

        Parallel.ForEach(work, job => job());
    }
}

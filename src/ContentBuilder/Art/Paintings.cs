using Vantor.ContentBuilder.Art.Figures;
using Vantor.ContentBuilder.Art.Icons;
using Vantor.ContentBuilder.Art.Interface;
using Vantor.ContentBuilder.Art.Places;
using Vantor.ContentBuilder.Build;
using Vantor.ContentBuilder.Tables;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Art;

/// <summary>Which pictures there are, in which atlas each lies, and which files it is made of.</summary>
internal sealed class Paintings(Workshop shop, string theme)
{
    private readonly List<Action> _jobs = [];

    /// <summary>One job for each atlas or large picture.
    /// Large ones come first, so that no core waits for the last of them.</summary>
    public IReadOnlyList<Action> Jobs()
    {
        Landscapes();
        IconsOfTables();
        Creatures();
        InterfaceParts();
        Stories();
        Words();
        return _jobs;
    }

    private void Landscapes()
    {
        foreach (var place in Drawings.In(shop, "places"))
        {
            var inputs = Drawings.WithAllInIt(place.File);
            Make($"pictures/{place.Name}.json", "Places", target => PlacePicture.WriteWhole(target, place.Open()), inputs);
        }

        foreach (var place in Drawings.In(shop, "chapters"))
        {
            var inputs = Drawings.WithAllInIt(place.File);
            var (left, right) = ($"pictures/{place.Name}_L.json", $"pictures/{place.Name}_R.json");
            Make(left, "Places", target => PlacePicture.WriteHalves(target, place.Open()), inputs, right);
        }
    }

    private void IconsOfTables()
    {
        var tables = shop.Sources("tables", "*.*").ToArray();
        var icons = new Lazy<Dictionary<string, List<Picture>>>(() => TableIcons.Read(shop));
        foreach (var atlas in TableIcons.AtlasOfSheet.Values.Distinct())
        {
            var frames = atlas == "Atlas_Equipment" ? Tokens.EquipmentFrames : [];
            Atlas(atlas, "Icons", () => [.. icons.Value[atlas], .. IconLists.Read(shop, atlas), .. frames], tables);
        }
        Atlas("Atlas_ShopItem", "Places", () => ShopPictures.Read(shop), tables);
    }

    private void Creatures()
    {
        var everybody = Everybody.Read(shop);
        string[] moves = [.. shop.Sources("puppets", "*.yaml")];
        string[] inputs = [.. shop.Sources("art", "*.svg"), .. moves];
        _jobs.Add(() => shop.Check("figures", inputs, () => FigureRules.Check(shop, everybody, moves)));

        var atlases = Path.Combine(shop.Output, "atlas");
        foreach (var figure in everybody.All)
        {
            Make($"puppets/{figure.Name}.json", "Figures",
                target => Puppets.Write(figure, Moves.Read(shop, figure.Moves), target, atlases),
                [.. FilesOf(figure), .. moves],
                $"atlas/Puppet_{figure.Name}.json");
        }

        var heroes = everybody.Heroes.SelectMany(Portraits.OfHero);
        var whole = heroes.Where(p => p.Name.EndsWith("_FullSD", StringComparison.Ordinal));
        Atlas("Atlas_CharacterThumbnail", "Figures", () => heroes, FilesOf(everybody.Heroes));
        Atlas("Atlas_Character_Full", "Figures", () => whole, FilesOf(everybody.Heroes));
        Atlas("Atlas_Monster", "Figures", () => everybody.Monsters.SelectMany(Portraits.OfMonster), FilesOf(everybody.Monsters));
    }

    private static string[] FilesOf(params IEnumerable<Figure> figures) =>
        [.. figures.Select(f => f.File).Distinct().SelectMany(Drawings.WithAllInIt).Distinct()];

    private void InterfaceParts()
    {
        Atlas("Atlas_Common", "Interface", () =>
        [
            .. Panels.All, .. Controls.All, .. Tokens.All, .. Cards.All, .. Honours.OfLeagues,
            .. IconLists.Read(shop, "Atlas_Common"),
        ]);
        Atlas("Atlas_SeasonMark", "Interface", () => [.. Honours.OfSeasons, .. IconLists.Read(shop, "Atlas_SeasonMark")]);
    }

    private void Stories()
    {
        Atlas("Atlas_Lobby", "Places", () => [PureLight.Swirl]);
        Atlas("Atlas_ChapterTitle", "Places", () => Drawings.In(shop, "Atlas_ChapterTitle").SelectMany(Story.Crests));
        Atlas("Atlas_Event", "Places", () => []);
        Atlas("Atlas_Road", "Places", () => [PureLight.Night]);
    }

    private void Words()
    {
        string[] words = [Path.Combine(shop.Source, "art", "words.yaml"), .. shop.Sources("texts", "*.yaml")];
        foreach (var language in Texts.Languages)
            Atlas("Atlas_Localize_" + language, "Icons", () => WordPictures.Read(shop, language, Theme.Read(theme)), words);
    }

    /// <summary>An atlas of these pictures, and of what stands in its own list of icons and its own folder of drawings.</summary>
    private void Atlas(string name, string folder, Func<IEnumerable<Picture>> pictures, params IEnumerable<string> inputs)
    {
        NamedDrawing[] drawn = [.. Drawings.In(shop, name)];
        string[] sources =
        [
            .. inputs,
            .. shop.Sources("art", name + ".yaml"),
            .. drawn.SelectMany(d => Drawings.WithAllInIt(d.File)).Distinct(),
        ];
        if (drawn.Length > 0) sources = [.. sources, .. Painters("Places")];   // where Story paints the drawings

        Make($"atlas/{name}.json", folder, target => AtlasWriter.Write(target, [.. drawn.Select(Story.Picture), .. pictures()]), sources);
    }

    /// <param name="folder">the one below Art in which its painters stand</param>
    /// <param name="more">what comes of the same work</param>
    private void Make(string output, string folder, Action<string> paint, IEnumerable<string> inputs, params string[] more)
    {
        var icons = Path.Combine(shop.Source, "package-lock.json");
        _jobs.Add(() => shop.Make(output, [theme, icons, .. Painters(folder), .. inputs], version: "1", target =>
        {
            try { paint(target); }
            catch (Exception e) when ((e.InnerException ?? e) is DrawingFault fault)
            {
                shop.Report(fault.File, fault.Line, 1, fault.Message);
            }
        }, more));
    }

    /// <summary>Whoever changes how things are painted wants to see it: the painters are inputs like any recipe.</summary>
    private IEnumerable<string> Painters(string folder)
    {
        var code = Path.Combine(shop.Source, "..", "src", "ContentBuilder", "Art");
        if (!Directory.Exists(code)) return [];

        var files = new[] { "Paint", folder }.SelectMany(f => Directory.EnumerateFiles(Path.Combine(code, f), "*.cs"));
        return files.Order(StringComparer.Ordinal).Prepend(Path.Combine(code, "AtlasWriter.cs"));
    }
}

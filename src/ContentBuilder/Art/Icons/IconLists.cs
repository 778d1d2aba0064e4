/*
 * Reads a YAML list into names, texts and their places, and turns icon lists into pictures. Read
 * parses the texts that Lines finds as recipes; Lines also serves lists whose texts are something
 * else, such as keys. Mistakes are reported to the shop, and the remaining entries still come
 * through.
 */
using Vantor.ContentBuilder.Build;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Art.Icons;

/// <summary>Icons that screens use by name: content/art/ATLAS.yaml holds lines of "name: recipe".</summary>
internal static class IconLists
{
    public static IEnumerable<Picture> Read(Workshop shop, string atlas)
    {
        var file = Path.Combine(shop.Source, "art", atlas + ".yaml");
        foreach (var (name, recipe, line, column) in Lines(shop, file))
        {
            // C# allows no yield return inside a try with a catch, so the picture is carried out
            // of it first.
            Picture? picture = null;
            try { picture = Recipe.Parse(recipe).Picture(name); }
            catch (FormatException e) { shop.Report(file, line, column, e.Message); }
            if (picture != null) yield return picture;
        }
    }

    /// <summary>The lines of a list with their places; none when there is no such file.</summary>
    public static IEnumerable<(string Name, string Text, int Line, int Column)> Lines(Workshop shop, string file)
    {
        if (!File.Exists(file)) return [];

        var stream = new YamlStream();
        try
        {
            using var reader = File.OpenText(file);
            stream.Load(reader);
        }
        catch (YamlException e)
        {
            shop.Report(file, (int)e.Start.Line, (int)e.Start.Column, e.Message);
            return [];
        }
        // An empty file has no document and is reported here too, unlike a missing one.
        if (stream.Documents is not [{ RootNode: YamlMappingNode list }])
        {
            shop.Report(file, 1, 1, "a list holds lines of \"name: ...\"");
            return [];
        }

        // The place is that of the text after the name, where a bad recipe has to be mended.
        return
            from line in list
            let place = line.Value.Start
            select (line.Key.ToString(), line.Value.ToString(), (int)place.Line, (int)place.Column);
    }
}

using Vantor.ContentBuilder.Build;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Art.Icons;

/// <summary>Icons that screens use by name: content/art/ATLAS.yaml holds lines of "name: recipe".</summary>
internal static class IconLists
{
    public static IEnumerable<Picture> Read(Workshop shop, string atlas)
    {
        foreach (var file in shop.Sources("art", atlas + ".yaml"))
        {
            var stream = new YamlStream();
            try { using var reader = File.OpenText(file); stream.Load(reader); }
            catch (YamlException e) { shop.Report(file, (int)e.Start.Line, (int)e.Start.Column, e.Message); continue; }
            if (stream.Documents is not [{ RootNode: YamlMappingNode list }]) { shop.Report(file, 1, 1, "an icon list holds lines of \"name: SET:ICON ...\""); continue; }
            foreach (var (name, text) in list)
            {
                Picture? picture = null;
                try { picture = Recipe.Parse(text.ToString()).Picture(name.ToString()); }
                catch (FormatException e) { shop.Report(file, (int)text.Start.Line, (int)text.Start.Column, e.Message); }
                if (picture != null) yield return picture;
            }
        }
    }
}

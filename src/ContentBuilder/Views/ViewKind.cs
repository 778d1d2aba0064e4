using System.Xml;
using System.Xml.Linq;
using Vantor.ContentBuilder.Art;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Views;

/// <summary>The screens' view files and the styles they stand on. <see cref="ViewRules"/> checks them when all that they show has been made.</summary>
public sealed class ViewKind : IContentKind
{
    // A changed builder may make other views of the same figures.
    private static readonly string Version = typeof(ViewKind).Module.ModuleVersionId.ToString();

    public string Name => "views";

    public void Build(Workshop shop)
    {
        var styles = Path.Combine(shop.Source, "look", "styles.xml");
        shop.Make("look/styles.xml", [styles], Version, target => { if (IsSound(shop, styles)) File.Copy(styles, target, overwrite: true); });

        var views = shop.Sources("views", "*.xml").ToArray();
        // A pool keeps views by the last piece of their key.
        foreach (var twins in views.GroupBy(Path.GetFileName).Where(g => g.Count() > 1))
            foreach (var twin in twins.Skip(1)) shop.Report(twin, 1, 1, $"'{Path.GetRelativePath(shop.Source, twins.First())}' has the same name; views need names of their own");
        shop.Make("views", [.. views, .. shop.Sources("tables", "*.*"), .. shop.Sources("art", "*.*")], Version, target =>
        {
            if (Directory.Exists(target)) Directory.Delete(target, recursive: true);
            Directory.CreateDirectory(target);
            foreach (var view in views.Where(v => IsSound(shop, v)))
            {
                var xml = XDocument.Load(view, LoadOptions.SetLineInfo);
                // Of two elements for one field of a class the first would be lost; those that take many say so by "[]".
                foreach (var twin in xml.Descendants().Attributes("field").SelectMany(f => f.Value.Split(',', StringSplitOptions.TrimEntries).Where(name => !name.Contains('[') && !name.Contains('.')).Select(name => (Name: name, Field: f)))
                    .GroupBy(f => (f.Name, f.Field.Parent!.Ancestors().FirstOrDefault(a => a.Attribute("class") is not null))).SelectMany(same => same.Skip(1)))
                    shop.Report(view, ((IXmlLineInfo)twin.Field).LineNumber, ((IXmlLineInfo)twin.Field).LinePosition, $"{twin.Name} has an element already");
                var copy = Path.Combine(target, Path.GetRelativePath(Path.Combine(shop.Source, "views"), view));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                File.Copy(view, copy);
            }
            foreach (var (key, xml) in PictureViews.Of(shop))
            {
                var file = Path.Combine(target, key + ".xml");
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                File.WriteAllText(file, xml);
            }
        });
    }

    private static bool IsSound(Workshop shop, string file)
    {
        try { XDocument.Load(file); return true; }
        catch (XmlException e) { shop.Report(file, e.LineNumber, e.LinePosition, e.Message); return false; }
    }
}

using System.Xml;
using System.Xml.Linq;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Views;

/// <summary>A view file as it is written.</summary>
/// <param name="Key">its place below content/views, without ".xml": how the game asks for it</param>
public sealed record View(Workshop Shop, string File, string Key, string Text)
{
    public XElement Root { get; } = XDocument.Parse(Text, LoadOptions.SetLineInfo).Root!;

    /// <summary>All views that can be read. What can't is reported.</summary>
    public static List<View> All(Workshop shop)
    {
        var views = new List<View>();
        foreach (var file in shop.Sources("views", "*.xml"))
        {
            string key = Path.GetRelativePath(Path.Combine(shop.Source, "views"), file)[..^".xml".Length].Replace('\\', '/');
            try { views.Add(new(shop, file, key, System.IO.File.ReadAllText(file))); }
            catch (XmlException e) { shop.Report(file, e.LineNumber, e.LinePosition, e.Message, isUnread: true); }
        }
        return views;
    }

    public void Report(XObject at, string text)
    {
        var place = (IXmlLineInfo)at;
        Shop.Report(File, place.LineNumber, place.LinePosition, text);
    }
}

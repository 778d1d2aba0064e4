using System.Xml;
using System.Xml.Linq;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Views;

/// <summary>A view file as it is written.</summary>
public sealed record View(Workshop Shop, string File, string Key, string Text)
{
    public static List<View> All(Workshop shop) =>
        [.. shop.Sources("views", "*.xml").Select(file => new View(shop, file, Path.GetRelativePath(Path.Combine(shop.Source, "views"), file)[..^".xml".Length].Replace('\\', '/'), System.IO.File.ReadAllText(file)))];

    public XElement Root { get; } = XDocument.Parse(Text, LoadOptions.SetLineInfo).Root!;

    public void Report(XObject at, string text) => Shop.Report(File, ((IXmlLineInfo)at).LineNumber, ((IXmlLineInfo)at).LinePosition, text);
}

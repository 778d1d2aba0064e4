using System.Xml;
using System.Xml.Linq;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>What one couldn't read or tell apart on any screen: the look is in all of them.</summary>
internal static class LookRules
{
    public static void Check(Workshop shop, string styles, string theme)
    {
        foreach (var (name, style) in Theme.Read(theme).Texts)
            if (style.OnLight == (style.Color.Red * .3f + style.Color.Green * .59f + style.Color.Blue * .11f > 128))
                shop.Report(theme, 1 + File.ReadLines(theme).TakeWhile(line => !line.Contains($"\"{name}\": {{ \"size\"")).Count(), 1, $"{name}: {(style.OnLight ? "light letters on a light ground" : "dark letters on a dark ground")} can't be read; \"onLight\" says which ground it is");

        // On and off, full and empty: each part of a control has a picture of its own.
        foreach (var control in XDocument.Load(styles, LoadOptions.SetLineInfo).Root!.Elements())
            foreach (var same in control.Elements("Image").Where(part => part.Attribute("sprite") is not null).GroupBy(part => part.Attribute("sprite")!.Value).Where(same => same.Count() > 1))
                foreach (var part in same) shop.Report(styles, ((IXmlLineInfo)part).LineNumber, ((IXmlLineInfo)part).LinePosition, $"{string.Join(" and ", same.Select(e => e.Attribute("name")?.Value))} look the same: \"{same.Key}\"");
    }
}

/*
 * Reads the theme, then the styles, only to see whether they parse, and reports a failure at its
 * place in the file; as each has its own try, a bad theme doesn't keep the styles from being
 * checked.
 */
using System.Text.Json;
using System.Xml;
using System.Xml.Linq;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>Can the theme and the styles be read? Everything is painted and shown in them.</summary>
internal static class LookRules
{
    public static void Check(Workshop shop)
    {
        string theme = Path.Combine(shop.Source, "look", "theme.json");
        try
        {
            Theme.Read(theme);
        }
        catch (JsonException e)
        {
            shop.Report(theme, (int)(e.LineNumber ?? 0) + 1, (int)(e.BytePositionInLine ?? 0) + 1, "this is no JSON", isUnread: true);
        }
        catch (InvalidDataException e)
        {
            string name = e.Message.Split('\'')[^2];   // the message ends with what is wrong in quotes
            shop.Report(theme, LineOf(theme, $"\"{name}\""), 1, e.Message, isUnread: true);
        }

        string styles = Path.Combine(shop.Source, "look", "styles.xml");
        try
        {
            XDocument.Load(styles);
        }
        catch (XmlException e)
        {
            shop.Report(styles, e.LineNumber, e.LinePosition, e.Message, isUnread: true);
        }
    }

    private static int LineOf(string file, string words) =>
        1 + File.ReadLines(file).TakeWhile(line => !line.Contains(words, StringComparison.OrdinalIgnoreCase)).Count();
}

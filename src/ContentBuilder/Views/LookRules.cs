using System.Text.Json;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>Everything is painted in the colours of the theme: one that can't be read is told alone.</summary>
internal static class LookRules
{
    public static void Read(Workshop shop)
    {
        var theme = Path.Combine(shop.Source, "look", "theme.json");
        try { Theme.Read(theme); }
        catch (JsonException e) { shop.Report(theme, (int)(e.LineNumber ?? 0) + 1, (int)(e.BytePositionInLine ?? 0) + 1, "this is no JSON", isUnread: true); }
        catch (InvalidDataException e) { shop.Report(theme, Line(theme, $"\"{e.Message.Split('\'')[^2]}\""), 1, e.Message, isUnread: true); }
    }

    private static int Line(string file, string words) => 1 + File.ReadLines(file).TakeWhile(line => !line.Contains(words, StringComparison.OrdinalIgnoreCase)).Count();
}

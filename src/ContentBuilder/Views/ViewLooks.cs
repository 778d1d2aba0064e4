/*
 * Looks through the view files and the style sheet for names that nothing stands behind: sprites,
 * styles, and the words that should occur in the game's C# code. Check first gathers the known
 * names from atlases, styles, theme and code, then walks each element and reports what it can't
 * find, with file, line and column. The atlases must have been written before, since their JSON
 * files are read from the output folder.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using Vantor.ContentBuilder.Build;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Views;

/// <summary>Whatever a view shows has been made: each sprite is in an atlas, and each style in the look. It is asked once all atlases are there.</summary>
public static partial class ViewLooks
{
    public static void Check(Workshop shop)
    {
        string styles = Path.Combine(shop.Source, "look", "styles.xml"), theme = Path.Combine(shop.Source, "look", "theme.json");
        string[] atlases = [.. Directory.EnumerateFiles(Path.Combine(shop.Output, "atlas"), "*.json").Order(StringComparer.Ordinal)], views = [.. shop.Sources("views", "*.xml")];
        shop.Make(".looks", [styles, theme, .. atlases, .. views], "1", target =>
        {
            var sprites = new HashSet<string>();
            // A sprite is known by its bare name and with its atlas before it: "prop_lantern" in
            // Atlas_Common.json also counts as "Atlas_Common/prop_lantern".
            foreach (var atlas in atlases)
                foreach (var sprite in JsonDocument.Parse(File.ReadAllBytes(atlas)).RootElement.GetProperty("sprites").EnumerateObject())
                    sprites.UnionWith([sprite.Name, $"{Path.GetFileNameWithoutExtension(atlas)}/{sprite.Name}"]);
            var looks = XDocument.Load(styles).Descendants().Where(e => e.Attribute("name") is not null).ToLookup(e => e.Name.LocalName, e => e.Attribute("name")!.Value);
            var letters = Theme.Read(theme).Texts.Keys;

            // That names bind is tested where the classes are known. A word that stands nowhere in their code binds for certain nowhere.
            var code = new[] { "Client", "Engine" }.Select(part => Path.Combine(shop.Source, "..", "src", part)).Where(Directory.Exists);
            // Case is ignored, so that an attribute "click" is met by "Click" in the code. Without
            // either source folder the set stays empty, and the test of words is skipped.
            var words = code.SelectMany(part => Directory.EnumerateFiles(part, "*.cs", SearchOption.AllDirectories)).SelectMany(file => Word().Matches(File.ReadAllText(file)).Select(word => word.Value)).ToHashSet(StringComparer.OrdinalIgnoreCase);

            foreach (var file in views.Append(styles))
                foreach (var element in XDocument.Load(file, LoadOptions.SetLineInfo).Descendants())
                {
                    Look(element.Attribute("sprite"), sprites, "atlas has the sprite");
                    Look(element.Attribute("style"), [.. looks[element.Name.LocalName], .. element.Name == "Text" ? letters : []], $"look for a {element.Name} is named");
                    // Arguments are cut out first, as they are values and not names:
                    // click="Buy(Gold, 2)" asks for "Buy" and "click", but not for "Gold".
                    foreach (var (at, name) in element.Attributes().SelectMany(a => (a.Name.LocalName is "click" or "field" or "class" ? Word().Matches(Arguments().Replace(a.Value, "")).Select(word => word.Value) : []).Append(a.Name.LocalName).Select(name => ((IXmlLineInfo)a, name))).Append((element, element.Name.LocalName)))
                        if (words.Count > 0 && !words.Contains(name)) shop.Report(file, at.LineNumber, at.LinePosition, $"the game's code has no \"{name}\"");
                    void Look(XAttribute? named, HashSet<string> known, string what)
                    {
                        // A value with "{" or ending in ".png" is not looked up, nor is an empty
                        // one.
                        if (named is { Value.Length: > 0 } && !named.Value.Contains('{') && !named.Value.EndsWith(".png", StringComparison.Ordinal) && !known.Contains(named.Value))
                            shop.Report(file, ((IXmlLineInfo)named).LineNumber, ((IXmlLineInfo)named).LinePosition, $"no {what} \"{named.Value}\"{Spelling.Suggest(named.Value, known)}");
                    }
                }
            File.WriteAllText(target, "");
        });
    }

    [GeneratedRegex(@"[A-Za-z_]\w*")] private static partial Regex Word();
    [GeneratedRegex(@"\([^)]*\)")] private static partial Regex Arguments();
}

/*
 * Hands third-party material to the workshop: fonts, word-break models cut out of scripts, and a
 * licence text per dependency. The three public methods don't use each other's results. Licences
 * are gathered along two paths, one for npm and one for NuGet, which find the names and folders
 * differently but both end in Write. Write prefers the texts that a package brings along, and
 * calls back for maker and licence name when there are none. A missing font, an unrestored library
 * or an absent standard text goes to Report instead of being thrown here.
 */
using System.Text.Json;
using System.Xml.Linq;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Art;

/// <summary>What comes from others: the fonts are copied as they are,
/// and every package leaves its licence in "licences" for the credits page.</summary>
internal static class Packages
{
    /// <summary>
    /// Paths below the packages folder. The last part becomes the name under "fonts/", so it has to
    /// be unique in this list.
    /// </summary>
    private static readonly string[] Fonts =
    [
        "pretendard/dist/public/static/Pretendard-Bold.otf", "pretendard/dist/public/static/Pretendard-Black.otf",
        "@embedpdf/fonts-jp/fonts/NotoSansJP-Bold.otf", "@embedpdf/fonts-jp/fonts/NotoSansJP-Black.otf",
        "@embedpdf/fonts-sc/fonts/NotoSansHans-Bold.otf",
        "@embedpdf/fonts-tc/fonts/NotoSansHant-Bold.otf", "@embedpdf/fonts-tc/fonts/NotoSansHant-Black.otf",
    ];

    public static void CopyFonts(Workshop shop, string packages)
    {
        foreach (var font in Fonts.Select(f => Path.Combine(packages, f)))
        {
            var name = Path.GetFileName(font);
            // The check comes before Make, so a font that is not installed ends as a message with
            // the command to run, not as a failed copy.
            if (File.Exists(font)) shop.Make("fonts/" + name, [font], version: "", target => File.Copy(font, target, overwrite: true));
            else shop.Report("content/package.json", 1, 1, $"no font '{name}': run 'npm ci --prefix content'");
        }
    }

    /// <summary>What the engine's <see cref="WordEnds"/> reads: the package has it inside a script.</summary>
    public static void CopyWordEnds(Workshop shop, string packages)
    {
        // Pairs the language in the target's name with the name the package uses: "zh-CN" reads
        // zh-hans.js and gives fonts/zh-CN.words.json.
        foreach (var (language, name) in new[] { ("ja", "ja"), ("zh-CN", "zh-hans"), ("zh-TW", "zh-hant") })
        {
            var script = Path.Combine(packages, "budoux", "dist", "data", "models", name + ".js");
            shop.Make($"fonts/{language}.words.json", [script], version: "1", target =>
            {
                const string start = "exports.model = ";
                string text = File.ReadAllText(script);
                // The search includes the brace, but only the length of the prefix is added, so
                // the brace stays in the cut. In 'exports.model = {"a":1};' the match is at 0 and
                // first is 16.
                int first = text.IndexOf(start + "{", StringComparison.Ordinal) + start.Length;
                int last = text.LastIndexOf('}');
                // The end of a range is exclusive, hence the + 1 to keep the closing brace. The
                // semicolon after it falls away, which leaves plain JSON.
                File.WriteAllText(target, text[first..(last + 1)]);
            });
        }
    }

    /// <summary>One text for each package of pictures and fonts, and one for each library that the game is shipped with.</summary>
    public static void CollectLicences(Workshop shop, string packages)
    {
        CollectFromNpm(shop, packages);

        // The props file lies one folder above the content. Without it the NuGet half is skipped
        // silently.
        var libraries = Path.Combine(shop.Source, "..", "Directory.Packages.props");
        if (File.Exists(libraries)) CollectFromNuGet(shop, libraries);
    }

    private static void CollectFromNpm(Workshop shop, string packages)
    {
        var list = Path.Combine(shop.Source, "package.json");
        // Takes the direct "dependencies" of the content's package.json; what those depend on in
        // turn is not followed.
        foreach (var package in Json(list).GetProperty("dependencies").EnumerateObject())
        {
            var folder = Path.Combine(packages, package.Name);
            Write(shop, package.Name.Split('/')[^1], folder, list, () =>
            {
                // Icon sets carry no licence file but say in their data who made them.
                var info = Path.Combine(folder, "info.json");
                if (File.Exists(info))
                {
                    var set = Json(info);
                    var author = set.GetProperty("author");
                    var by = $"{author.GetProperty("name").GetString()} and contributors\n{author.GetProperty("url").GetString()}";
                    // The title has to equal the name of a file in art/licences, because Write
                    // looks the text up by it.
                    return (by, set.GetProperty("license").GetProperty("title").GetString()!);
                }

                var about = Json(Path.Combine(folder, "package.json"));
                // Both values must be plain strings here: GetString throws when "author" is an
                // object.
                return ($"{about.GetProperty("author").GetString()} and contributors", about.GetProperty("license").GetString()!);
            });
        }
    }

    /// <summary>
    /// The element stands on its own, so there is no JsonDocument for callers to dispose.
    /// </summary>
    private static JsonElement Json(string file) => JsonElement.Parse(File.ReadAllBytes(file));

    private static void CollectFromNuGet(Workshop shop, string versions)
    {
        // Projects name a package without its version, which is looked up here. ToDictionary
        // throws if a package is listed twice.
        var versionOf = XDocument.Load(versions)
            .Descendants("PackageVersion")
            .ToDictionary(p => p.Attribute("Include")!.Value, p => p.Attribute("Version")!.Value);

        var code = Path.Combine(Path.GetDirectoryName(versions)!, "src");
        // The projects whose references count as shipped. A project added to the game must be
        // named here too, or its libraries get no licence text. Names without a project file are
        // passed over, and Distinct keeps a library used by two projects from being made twice.
        var shipped = new[] { "Desktop", "Client", "Server", "Engine", "Model" }
            .Select(project => Path.Combine(code, project, project + ".csproj"))
            .Where(File.Exists)
            .SelectMany(project => XDocument.Load(project).Descendants("PackageReference"))
            .Select(package => package.Attribute("Include")!.Value)
            .Distinct();

        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        // NuGet's own rule for its package folder: the environment variable wins over the default
        // below the user's home.
        var restored = Environment.GetEnvironmentVariable("NUGET_PACKAGES") ?? Path.Combine(home, ".nuget", "packages");
        foreach (var name in shipped)
        {
            // NuGet keeps its folders as lower-case name, then version. A reference without a
            // central version throws at the lookup.
            var folder = Path.Combine(restored, name.ToLowerInvariant(), versionOf[name]);
            if (!Directory.Exists(folder))
            {
                shop.Report("Directory.Packages.props", 1, 1, $"'{name}' is not restored, so its licence is missing");
                continue;
            }
            Write(shop, name, folder, versions, () =>
            {
                // Elements are matched by local name because a nuspec carries an XML namespace
                // that differs between schema versions.
                var about = XDocument.Load(Directory.GetFiles(folder, "*.nuspec")[0])
                    .Descendants()
                    .ToLookup(e => e.Name.LocalName, e => e.Value);
                return (about["copyright"].Concat(about["authors"]).First(), about["license"].First());
            });
        }
    }

    /// <param name="list">Says which version is used: a new one may come under another licence.</param>
    /// <param name="about">Who has made it and the name of its licence, for packages that bring no text.</param>
    private static void Write(Workshop shop, string name, string folder, string list, Func<(string By, string Licence)> about)
    {
        shop.Make($"licences/{name}.txt", [list], version: "3", target =>
        {
            string[] own = [.. TextsIn(folder).Select(File.ReadAllText)];
            if (own.Length > 0)
            {
                File.WriteAllText(target, string.Join("\n\n", own.Prepend(name)));
                return;
            }

            var (by, licence) = about();
            var text = Path.Combine(shop.Source, "art", "licences", licence + ".txt");
            if (!File.Exists(text))
            {
                shop.Report(text, 1, 1, $"'{name}' is under '{licence}': put the text of that licence here");
                return;
            }
            var copyright = by.StartsWith("Copyright", StringComparison.Ordinal) ? by : "Copyright (c) " + by;
            File.WriteAllText(target, $"{name}\n{copyright}\n\n{File.ReadAllText(text)}");
        });
    }

    /// <summary>
    /// Looks at the top level of the package and of its "dist", not deeper. Case and extension
    /// don't matter: "license.md" and "LICENSE" both count, "LICENSE-MIT" does not. The ordinal
    /// order keeps the joined text the same whatever order the file system lists. A missing folder
    /// gives an empty result, which sends Write to its fallback.
    /// </summary>
    private static IEnumerable<string> TextsIn(string package) =>
        new[] { package, Path.Combine(package, "dist") }
            .Where(Directory.Exists)
            .SelectMany(Directory.GetFiles)
            .Where(file => Path.GetFileNameWithoutExtension(file).ToUpperInvariant() is "LICENSE" or "THIRD-PARTY-NOTICES")
            .Order(StringComparer.Ordinal);
}

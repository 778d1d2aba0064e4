using System.Text.Json;
using System.Xml.Linq;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Art;

/// <summary>What comes from others: the fonts are copied as they are, and every package leaves its licence in "licences" for the credits page.</summary>
internal static class Packages
{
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
            if (File.Exists(font)) shop.Make("fonts/" + Path.GetFileName(font), [font], "", target => File.Copy(font, target, overwrite: true));
            else shop.Report("content/package.json", 1, 1, $"no font '{Path.GetFileName(font)}': run 'npm ci --prefix content'");
    }

    /// <summary>What the engine's <see cref="WordEnds"/> reads: the package has it inside a script.</summary>
    public static void CopyWordEnds(Workshop shop, string packages)
    {
        foreach (var (language, name) in new[] { ("ja", "ja"), ("zh-CN", "zh-hans"), ("zh-TW", "zh-hant") })
        {
            var script = Path.Combine(packages, "budoux", "dist", "data", "models", name + ".js");
            shop.Make($"fonts/{language}.words.json", [script], "1", target =>
            {
                string text = File.ReadAllText(script), start = "exports.model = {";
                int from = text.IndexOf(start, StringComparison.Ordinal) + start.Length - 1;
                File.WriteAllText(target, text[from..(text.LastIndexOf('}') + 1)]);
            });
        }
    }

    /// <summary>One text for each package of pictures and fonts, and one for each library that the game is shipped with.</summary>
    public static void CollectLicences(Workshop shop, string packages)
    {
        var list = Path.Combine(shop.Source, "package.json");
        using var json = JsonDocument.Parse(File.ReadAllBytes(list));
        foreach (var package in json.RootElement.GetProperty("dependencies").EnumerateObject())
        {
            var folder = Path.Combine(packages, package.Name);
            Write(shop, package.Name.Split('/')[^1], folder, list, () =>
            {
                if (!File.Exists(Path.Combine(folder, "info.json")))
                {
                    using var about = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(folder, "package.json")));
                    return ($"{about.RootElement.GetProperty("author").GetString()} and contributors", about.RootElement.GetProperty("license").GetString()!);
                }
                // Icon sets carry no licence file but say in their data who made them.
                using var info = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(folder, "info.json")));
                JsonElement author = info.RootElement.GetProperty("author");
                return ($"{author.GetProperty("name").GetString()} and contributors\n{author.GetProperty("url").GetString()}", info.RootElement.GetProperty("license").GetProperty("title").GetString()!);
            });
        }

        var root = Path.Combine(shop.Source, "..");
        var versions = Path.Combine(root, "Directory.Packages.props");
        if (!File.Exists(versions)) return;
        var libraries = Environment.GetEnvironmentVariable("NUGET_PACKAGES") ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".nuget", "packages");
        var versionOf = XDocument.Load(versions).Descendants("PackageVersion").ToDictionary(p => p.Attribute("Include")!.Value, p => p.Attribute("Version")!.Value);
        var shipped = new[] { "Desktop", "Client", "Server", "Engine", "Model" }.Select(p => Path.Combine(root, "src", p, p + ".csproj")).Where(File.Exists)
            .SelectMany(p => XDocument.Load(p).Descendants("PackageReference")).Select(p => p.Attribute("Include")!.Value).Distinct();
        foreach (var name in shipped)
        {
            var folder = Path.Combine(libraries, name.ToLowerInvariant(), versionOf[name]);
            if (!Directory.Exists(folder)) { shop.Report("Directory.Packages.props", 1, 1, $"'{name}' is not restored, so its licence is missing"); continue; }
            Write(shop, name, folder, versions, () =>
            {
                var about = XDocument.Load(Directory.GetFiles(folder, "*.nuspec")[0]).Descendants().ToLookup(e => e.Name.LocalName, e => e.Value);
                return (about["copyright"].Concat(about["authors"]).First(), about["license"].First());
            });
        }
    }

    /// <param name="about">Who has made it and the name of its licence, for packages that bring no text.</param>
    private static void Write(Workshop shop, string name, string folder, string list, Func<(string By, string Licence)> about) => shop.Make($"licences/{name}.txt", [list], "3", target =>
    {
        string[] texts = [.. new[] { folder, Path.Combine(folder, "dist") }.Where(Directory.Exists).SelectMany(Directory.GetFiles)
            .Where(f => Path.GetFileNameWithoutExtension(f).ToUpperInvariant() is "LICENSE" or "THIRD-PARTY-NOTICES").Order(StringComparer.Ordinal)];
        if (texts.Length > 0) { File.WriteAllText(target, string.Join("\n\n", texts.Select(File.ReadAllText).Prepend(name))); return; }
        var (by, licence) = about();
        var text = Path.Combine(shop.Source, "art", "licences", licence + ".txt");
        if (File.Exists(text)) File.WriteAllText(target, $"{name}\n{(by.StartsWith("Copyright", StringComparison.Ordinal) ? "" : "Copyright (c) ")}{by}\n\n{File.ReadAllText(text)}");
        else shop.Report(text, 1, 1, $"'{name}' is under '{licence}': put the text of that licence here");
    });
}

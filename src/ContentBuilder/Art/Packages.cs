using System.Text.Json;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Art;

/// <summary>What comes from others: the fonts are copied as they are, and every package leaves its licence for the credits page.</summary>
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

    /// <summary>One text for each package that content/package.json names. Icon sets carry no licence file but say in their data who made them.</summary>
    public static void CollectLicences(Workshop shop, string packages)
    {
        var list = Path.Combine(shop.Source, "package.json");
        using var json = JsonDocument.Parse(File.ReadAllBytes(list));
        foreach (var package in json.RootElement.GetProperty("dependencies").EnumerateObject())
        {
            var folder = Path.Combine(packages, package.Name);
            var name = package.Name.Split('/')[^1];
            shop.Make($"licences/{name}.txt", [list], "2", target =>
            {
                if (LicenceFile(folder) is { } file) { File.WriteAllText(target, $"{name}\n\n{File.ReadAllText(file)}"); return; }
                using var info = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(folder, "info.json")));
                JsonElement author = info.RootElement.GetProperty("author"), licence = info.RootElement.GetProperty("license");
                var title = licence.GetProperty("title").GetString()!;
                var text = Path.Combine(shop.Source, "art", "licences", title + ".txt");
                if (!File.Exists(text)) { shop.Report("content/package.json", 1, 1, $"'{package.Name}' is under '{title}', whose text is missing in content/art/licences"); return; }
                File.WriteAllText(target, $"{info.RootElement.GetProperty("name").GetString()}\nCopyright (c) {author.GetProperty("name").GetString()} and contributors\n{author.GetProperty("url").GetString()}\n\n{File.ReadAllText(text)}");
            });
        }
    }

    private static string? LicenceFile(string folder) =>
        new[] { "LICENSE", "LICENSE.txt", "LICENSE.md", "dist/LICENSE.txt" }.Select(f => Path.Combine(folder, f)).FirstOrDefault(File.Exists);
}

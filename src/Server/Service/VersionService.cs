/*
 * Answers the plain GET requests of a client: server time, addresses and versions, maintenance
 * state, the two table archives and the bundle files. Map binds the routes; the JSON answers are
 * put together at the time of the request, so a moved clock, a changed Maintenance or an edited
 * bundle folder shows at once. The bundle listing also decides which files can be downloaded.
 */
using System.Security.Cryptography;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Vantor.Model;

namespace Vantor.Server.Service;

/// <summary>What a client asks before it signs in: the time, where everything is, whether the game is open; and the archives.</summary>
internal sealed class VersionService(
    GameServerOptions options,
    GameContent content,
    ServerClock clock,
    Func<string> url,
    MqttInfo? broker)
{
    public const string Tables = "table_data.zip";
    public const string Missions = "table_mission_data.zip";

    public MaintenanceInfo Maintenance { get; set; } = new();

    public VersionData Version
    {
        // Built anew for each read, so the archive versions and the address are those of now.
        get
        {
            var info = new VersionInfo
            {
                clientVersion = "0",   // every build is new enough
                authUrl = url(),
                tableUrl = url() + "tables",
                tableVersion = content.TableArchive.Version,
                tableMissionUrl = url() + "missions",
                tableMissionVersion = content.MissionArchive.Version,
                bundleVersion = "1",
                mqtt = broker,
            };
            return new() { live = info };
        }
    }

    public void Map(WebApplication app)
    {
        app.MapGet("/version/time", () => Json(new VersionTimeInfo { serverTime = clock.Now }));
        app.MapGet("/version/version/{client}", () => Json(Version));
        app.MapGet("/version/maintenance", () => Json(Maintenance));
        // The version in the path picks the table archive through FindTables; the mission route
        // has one archive and ignores its version.
        app.MapGet("/tables/{version}/" + Tables, (string version) => Zip(content.FindTables(version)));
        app.MapGet("/missions/{version}/" + Missions, () => Zip(content.MissionArchive));
        // Whoever runs the server puts new pictures and sounds here, in the folders of the content.
        // Clients fetch them at their next start.
        app.MapGet("/bundles/{label}", (string label) => Json(Bundle(label)));
        app.MapGet("/bundles/{label}/{**name}", (string label, string name) =>
        {
            // The name must equal a listed one exactly, slashes and case included, so a path that
            // leads out of the folder matches nothing and gets a 404.
            bool isListed = Bundle(label).Exists(file => file.name == name);
            return isListed ? Results.File(Path.Combine(FolderOf(label), name)) : Results.NotFound();
        });
    }

    private string FolderOf(string label) => Path.GetFullPath(Path.Combine(options.DataFolder, "bundles", label));

    private List<BundleFile> Bundle(string label)
    {
        // The label becomes a folder name, so it is checked before the disk is touched: letters
        // and digits leave no room for dots or separators. An unknown label gives an empty list,
        // not an error.
        if (!label.All(char.IsAsciiLetterOrDigit) || !Directory.Exists(FolderOf(label))) return [];
        var files = Directory.EnumerateFiles(FolderOf(label), "*", SearchOption.AllDirectories);
        return [.. files.Order(StringComparer.Ordinal).Select(path => Describe(FolderOf(label), path))];
    }

    private static BundleFile Describe(string folder, string path)
    {
        // Size and hash come from the same bytes, so they agree with each other even if the file
        // is replaced meanwhile. For ui/a.png below the label's folder the name is "ui/a.png" on
        // Windows too.
        var bytes = File.ReadAllBytes(path);
        return new()
        {
            name = Path.GetRelativePath(folder, path).Replace('\\', '/'),
            size = bytes.Length,
            sha256 = Convert.ToHexStringLower(SHA256.HashData(bytes)),
        };
    }

    private static IResult Json(object record) => Results.Text(MessageJson.Write(record), "application/json");

    private static IResult Zip(Archive archive) => Results.Bytes(archive.Content, "application/zip");
}

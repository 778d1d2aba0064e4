using System.ComponentModel;
using System.Diagnostics;

namespace Vantor.ContentBuilder.Build;

/// <summary>The fonts and icons of others that content/package.json names, fetched when they are missing or another version is wanted.</summary>
internal static class NpmPackages
{
    public static void Fetch(Workshop shop)
    {
        string wanted = Path.Combine(shop.Source, "package-lock.json"), installed = Path.Combine(shop.Source, "node_modules", ".package-lock.json");
        if (!File.Exists(wanted) || File.GetLastWriteTimeUtc(installed) >= File.GetLastWriteTimeUtc(wanted)) return;
        Console.WriteLine("Fetching fonts and icons");
        try
        {
            var start = new ProcessStartInfo(OperatingSystem.IsWindows() ? "npm.cmd" : "npm", ["ci", "--prefix", shop.Source, "--no-audit", "--no-fund", "--loglevel", "error"]) { RedirectStandardOutput = true };
            using var npm = Process.Start(start)!;
            npm.StandardOutput.ReadToEnd();
            npm.WaitForExit();
            if (npm.ExitCode != 0) shop.Report("content/package.json", 1, 1, "npm could not fetch these packages; it says why above");
        }
        catch (Win32Exception) { shop.Report("content/package.json", 1, 1, "npm is missing, which fetches fonts and icons: install Node.js"); }
    }
}

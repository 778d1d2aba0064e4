using System.ComponentModel;
using System.Diagnostics;

namespace Vantor.ContentBuilder.Build;

/// <summary>Fetches the fonts and icons of others that content/package.json names, when one is missing or has another version.</summary>
internal static class NpmPackages
{
    /// <returns>whether all are there; else the terminal tells why not</returns>
    public static bool Fetch(Workshop shop)
    {
        string wanted = Path.Combine(shop.Source, "package-lock.json");
        string installed = Path.Combine(shop.Source, "node_modules", ".package-lock.json");
        if (!File.Exists(wanted)) return true;

        bool isUpToDate = File.GetLastWriteTimeUtc(installed) >= File.GetLastWriteTimeUtc(wanted);
        if (isUpToDate) return true;

        Console.WriteLine("Fetching fonts and icons");
        string program = OperatingSystem.IsWindows() ? "npm.cmd" : "npm";
        string[] arguments = ["ci", "--prefix", shop.Source, "--no-audit", "--no-fund", "--loglevel", "error"];
        try
        {
            using var npm = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
            npm.StandardOutput.ReadToEnd();
            npm.WaitForExit();
            if (npm.ExitCode == 0) return true;
            Console.Error.WriteLine("npm could not fetch the fonts and icons; it says why above");
        }
        catch (Win32Exception)
        {
            Console.Error.WriteLine("npm is missing, which fetches fonts and icons: install Node.js");
        }
        return false;
    }
}

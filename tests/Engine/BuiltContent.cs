namespace Vantor.Tests;

/// <summary>Where the content builder put its work: tests that look at fonts and pictures need it.</summary>
public static class BuiltContent
{
    public static string Folder(string name)
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
        {
            var folder = Path.Combine(at.FullName, "out", "content", name);
            if (Directory.Exists(folder)) return folder;
        }
        throw new DirectoryNotFoundException($"no out/content/{name}: run ./test, which builds the content first");
    }
}

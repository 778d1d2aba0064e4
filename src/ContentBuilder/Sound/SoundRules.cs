using System.Text.RegularExpressions;
using Vantor.ContentBuilder.Build;

namespace Vantor.ContentBuilder.Sound;

/// <summary>A sound that is asked for by another name is never heard, and nobody would know why.</summary>
internal static partial class SoundRules
{
    public static void Check(Workshop shop, IEnumerable<(Piece Piece, string Source, string File)> pieces)
    {
        var sounds = pieces.SelectMany(p => p.Piece.Addresses.Select(address => (p.File, Address: address))).ToList();
        var code = Path.Combine(shop.Source, "..", "src");
        if (!Directory.Exists(code)) return;
        var asked = new[] { "Client", "Engine", "Model" }.SelectMany(part => Directory.EnumerateFiles(Path.Combine(code, part), "*.cs", SearchOption.AllDirectories))
            .Concat(shop.Sources("views", "*.xml")).Concat(shop.Sources("look", "*.xml")).Concat(shop.Sources("tables", "*.*"))
            .SelectMany(file => Word().Matches(File.ReadAllText(file))).Select(word => word.Value).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var known = new HashSet<string>();
        // "BGM_Ingame_Boss_3": one for each place, and each place has all kinds.
        var counted = sounds.Select(sound => Counted().Match(Name(sound.Address))).Where(m => m.Success).ToLookup(m => m.Groups[1].Value, m => m.Groups[2].Value);
        foreach (var (file, address) in sounds)
        {
            string? problem = !known.Add(address) ? "another sound has this address"
                : Counted().Match(Name(address)) is { Success: true } m ? !asked.Contains(m.Groups[1].Value) ? "nothing asks for this" : counted.FirstOrDefault(kind => kind.Key.Split('_')[0] == address.Split('/', '_')[1] && !kind.Contains(m.Groups[2].Value)) is { } other ? $"there is no {other.Key}{m.Groups[2].Value}" : null
                : !asked.Contains(Name(address)) ? $"nothing asks for this{Spelling.Suggest(Name(address), asked)}" : null;
            if (problem is not null) shop.Report(file, 1 + File.ReadLines(file).TakeWhile(line => !line.Contains(address, StringComparison.Ordinal)).Count(), 1, $"{address}: {problem}");
        }
    }

    private static string Name(string address) => Path.GetFileNameWithoutExtension(address);

    [GeneratedRegex(@"\w+")] private static partial Regex Word();
    [GeneratedRegex(@"^(\w+_)(\d+)$")] private static partial Regex Counted();
}

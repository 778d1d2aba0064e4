using System.Text.Json;
using System.Text.RegularExpressions;
using Vantor.Model;

namespace Vantor.ContentBuilder.Tables.Checks;

/// <summary>Loads each sheet with the game's own reader: what that refuses would cost the game the whole file.</summary>
public static partial class ReaderRules
{
    public static void Load(Content content)
    {
        foreach (var sheet in content.Tables.Where(s => s.Class is not null))
        {
            var refused = new HashSet<(string, int, int)>();
            while (Refused(content, sheet, c => !refused.Contains((c.File, c.Line, c.Position))) is { } cell) refused.Add((cell.File, cell.Line, cell.Position));
        }
    }

    /// <summary>Reports the first cell that the reader refuses; none when all goes in.</summary>
    private static SourceCell? Refused(Content content, Sheet sheet, Func<SourceCell, bool> isWanted)
    {
        var said = new List<string>();
        var thread = Environment.CurrentManagedThreadId;
        Action<LogLevel, string> listen = (level, line) => { if (level != LogLevel.Info && Environment.CurrentManagedThreadId == thread) said.Add(line); };
        Log.Written += listen;
        try
        {
            ((IBaseTable)Activator.CreateInstance(sheet.Class!.Table)!).Load(sheet.Name, TableKind.Write(json => sheet.Write(json, isWanted)));
        }
        catch (JsonException e) when (Place().Match(e.Path ?? "") is { Success: true } place && sheet.Rows[int.Parse(place.Groups[1].Value)].Cell(place.Groups[2].Value) is { } cell)
        {
            content.Report(cell, $"\"{cell.Text}\" can't be read here: the column takes {sheet.Class!.Takes(cell.Column)}");
            return cell;
        }
        catch (Exception e) { said.Add(e.Message); }
        finally { Log.Written -= listen; }

        // What has a rule of its own was reported with its cell.
        if (!content.HasProblem(sheet))
            foreach (var line in said) content.Report(sheet.Rows.Find(r => r["Id"].Length > 0 && line.Contains(r["Id"], StringComparison.Ordinal)) ?? sheet.Rows[0], line);
        return null;
    }

    [GeneratedRegex(@"^\$\[(\d+)\]\.([^.\[]+)")] private static partial Regex Place();
}

/*
 * Turns one table file into rows whose cells know their line and position, both counted from 1.
 * Read picks the way by the file's ending. YAML comes as a parsed tree from SourceYaml; CSV is cut
 * by Records, character by character, and ReadCsv names the cells after the first record that is
 * no remark. Faults in the form of a file are reported to the workshop, not thrown.
 */
using System.Text;
using Vantor.ContentBuilder.Build;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Tables;

/// <summary>Reads rows from YAML (a list of maps) and CSV (a header and lines), each cell with its place.</summary>
public static class SourceReader
{
    public static List<SourceRow> Read(Workshop shop, string file) =>
        file.EndsWith(".csv", StringComparison.Ordinal) ? ReadCsv(shop, file) : ReadYaml(shop, file);

    private static List<SourceRow> ReadYaml(Workshop shop, string file)
    {
        var rows = new List<SourceRow>();
        if (SourceYaml.Read(shop, file) is not { } root) return rows;
        if (root is not YamlSequenceNode list)
        {
            shop.Report(file, 1, 1, "a table file is a list of rows: each starts with \"- \"", isUnread: true);
            return rows;
        }

        foreach (var item in list)
        {
            if (item is not YamlMappingNode { Children.Count: > 0 } map)
            {
                shop.Report(file, (int)item.Start.Line, (int)item.Start.Column, "a row is a list of \"column: value\" lines");
                continue;
            }
            // Text reports a map or list in the place of a value and gives null; OfType drops
            // that, so the row keeps its other cells.
            var cells = map.Select(cell => SourceYaml.Text(shop, file, $"{cell.Key}", cell.Value)).OfType<SourceCell>();
            rows.Add(new(file, (int)map.Start.Line, cells));
        }
        return rows;
    }

    private static List<SourceRow> ReadCsv(Workshop shop, string file)
    {
        var rows = new List<SourceRow>();
        List<SourceCell>? header = null;
        foreach (var record in Records(shop, file))
        {
            // A blank line comes as one empty cell. Records puts at least one cell into each
            // record, so record[0] exists.
            bool isRemark = record is [{ Text: "" }] || record[0].Text.StartsWith('#');
            if (isRemark) continue;
            if (header == null)
            {
                header = record;
                // A row keeps its cells by column name and would throw on two filled cells of one
                // name, so such a file gives no rows.
                var twin = header.GroupBy(column => column.Text).FirstOrDefault(same => same.Count() > 1)?.Last();
                if (twin == null) continue;

                shop.Report(file, twin.Line, twin.Position, $"there are two columns named \"{twin.Text}\"", isUnread: true);
                return rows;
            }

            if (record.Count != header.Count)
            {
                string problem = $"this line can't be read: it has {record.Count} cells under {header.Count} columns";
                shop.Report(file, record[0].Line, 1, $"{problem}; a cell with a comma needs quotes, two of them", isUnread: true);
            }
            // Zip stops at the shorter side: three cells under four columns fill the first three,
            // and the reported row is still kept.
            var cells = record.Zip(header, (cell, column) => cell with { Column = column.Text });
            // Empty cells are left out, so they count as not written and "like" can fill them from
            // another row.
            rows.Add(new(file, record[0].Line, cells.Where(cell => cell.Text.Length > 0)));
        }
        return rows;
    }

    // Commas part the cells; a cell in quotes may hold commas, line breaks and doubled quotes.
    private static IEnumerable<List<SourceCell>> Records(Workshop shop, string file)
    {
        // A cell keeps the line breaks of the game, also when a table program of Windows saved it.
        string text = File.ReadAllText(file).Replace("\r\n", "\n");
        var record = new List<SourceCell>();
        var cell = new StringBuilder();
        var (line, lineStart) = (1, 0);
        // Where the present cell begins. After a comma at index 1 of the first line, the next cell
        // gets position 1 + 2 - 0 = 3; after a line break lineStart is i + 1, which gives 1.
        var (cellLine, cellPosition) = (1, 1);
        bool hasQuotes = false;
        bool isInQuotes = false;
        // The loop runs one step past the text and takes the end for a line break, so a last line
        // without one is still given out.
        for (int i = 0; i <= text.Length; i++)
        {
            bool isEnd = i == text.Length;
            char c = isEnd ? '\n' : text[i];
            if (c == '\n') (line, lineStart) = (line + 1, i + 1);

            if (isInQuotes && !isEnd)
            {
                // Two quotes inside a quoted cell stand for one: "a""b" gives a"b. The second is
                // skipped, or it would close the cell.
                bool isDoubled = c == '"' && text.AsSpan(i + 1).StartsWith('"');
                if (isDoubled) i++;
                if (c != '"' || isDoubled) cell.Append(c);
                else isInQuotes = false;
            }
            else if (c == '"' && cell.Length == 0)
            {
                // A quote opens a quoted cell only while the cell is empty; after other
                // characters, even a space, it is kept as text.
                hasQuotes = true;
                isInQuotes = true;
            }
            else if (c is not (',' or '\n'))
            {
                cell.Append(c);
            }
            else
            {
                // Commas and line breaks in quotes are taken further up, so only the end of the
                // text gets here with a quote still open.
                if (isInQuotes)
                {
                    const string problem = "the quote that begins here is never closed: all lines below are lost in it";
                    shop.Report(file, cellLine, cellPosition, problem, isUnread: true);
                }

                string written = cell.ToString();
                // Quotes keep the spaces at both ends, other cells lose them. The column stays
                // empty until ReadCsv fills it from the header.
                record.Add(new("", hasQuotes ? written : written.Trim(), file, cellLine, cellPosition));
                cell.Clear();
                hasQuotes = false;
                (cellLine, cellPosition) = (line, i + 2 - lineStart);

                if (c == '\n')
                {
                    yield return record;
                    // A new list, not a cleared one, since ReadCsv holds on to the header's
                    // record.
                    record = [];
                }
            }
        }
    }
}

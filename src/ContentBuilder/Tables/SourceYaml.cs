using Vantor.ContentBuilder.Build;
using YamlDotNet.Core;
using YamlDotNet.Core.Events;
using YamlDotNet.RepresentationModel;

namespace Vantor.ContentBuilder.Tables;

/// <summary>The one way to read a source file in YAML. What is wrong is reported where it stands.</summary>
internal static class SourceYaml
{
    /// <summary>The file's only document; none when it is empty or cannot be read.</summary>
    public static YamlNode? Read(Workshop shop, string file)
    {
        string text = File.ReadAllText(file);
        try
        {
            var stream = new YamlStream();
            stream.Load(new StringReader(text));
            return stream.Documents.Count == 0 ? null : stream.Documents[0].RootNode;
        }
        catch (Exception e) when (IsFault(e))
        {
            var (place, problem) = Explain(text, e);
            shop.Report(file, (int)place.Line, (int)place.Column, problem, isUnread: true);
            return null;
        }
    }

    /// <summary>The text of a value. A map or list in its place is most often a text that begins with a placeholder.</summary>
    public static SourceCell? Text(Workshop shop, string file, string column, YamlNode node)
    {
        int line = (int)node.Start.Line, position = (int)node.Start.Column;
        if (node is YamlScalarNode scalar) return new(column, scalar.Value ?? "", file, line, position);

        shop.Report(file, line, position,
            $"{column}: a text stands here; one that begins with \"{{\" or \"[\" needs quotes, and several lines are joined by \" | \"");
        return null;
    }

    private static bool IsFault(Exception e) => e is YamlException or InvalidOperationException or ArgumentException;

    private static (Mark Place, string Problem) Explain(string text, Exception e)
    {
        if (StillOpen(text) is { } start)
            return (start, "the \"{\" or \"[\" that begins here is not closed as it should be; a text that begins with one needs quotes");
        if (e is not YamlException { Start: var place }) return (new(0, 1, 1), e.Message);

        if (e.Message.Contains("invalid mapping", StringComparison.Ordinal)) return (place, "a text with \": \" in it needs quotes, and a new column begins right below the one above it");
        if (e.Message.StartsWith("Duplicate key", StringComparison.Ordinal)) return (place, $"{e.Message}: it stands further up, too");
        return (place, $"this line can't be read, perhaps because of the one above: {e.Message}");
    }

    // The library tells where it gave up, which may be the end of the file, or gives up without a place.
    private static Mark? StillOpen(string text)
    {
        var open = new Stack<Mark>();
        try
        {
            var parser = new Parser(new StringReader(text));
            while (parser.MoveNext())
            {
                bool begins = parser.Current is MappingStart { Style: MappingStyle.Flow } or SequenceStart { Style: SequenceStyle.Flow };
                if (begins) open.Push(parser.Current!.Start);
                if (parser.Current is MappingEnd or SequenceEnd) open.TryPop(out _);
            }
        }
        catch (Exception e) when (IsFault(e)) { }
        return open.TryPeek(out var start) ? start : null;
    }
}

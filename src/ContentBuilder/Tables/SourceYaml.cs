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
        catch (Exception e) when (e is YamlException or InvalidOperationException or ArgumentException)
        {
            if (StillOpen(text) is { } start)
                shop.Report(file, (int)start.Line, (int)start.Column, "the \"{\" or \"[\" that begins here is not closed as it should be; a text that begins with one needs quotes", isUnread: true);
            else if (e is YamlException { Start: var at }) shop.Report(file, (int)at.Line, (int)at.Column, e.Message.Contains("invalid mapping", StringComparison.Ordinal) ? "a text with \": \" in it needs quotes" : e.Message, isUnread: true);
            else shop.Report(file, 1, 1, e.Message, isUnread: true);
        }
        return null;
    }

    /// <summary>The text of a value. A map or list in its place is most often a text that begins with a placeholder.</summary>
    public static SourceCell? Text(Workshop shop, string file, string column, YamlNode node)
    {
        if (node is YamlScalarNode scalar) return new(column, scalar.Value ?? "", file, (int)node.Start.Line, (int)node.Start.Column);
        shop.Report(file, (int)node.Start.Line, (int)node.Start.Column, $"{column}: a text stands here; one that begins with \"{{\" or \"[\" needs quotes, and several lines are joined by \" | \"");
        return null;
    }

    // The library tells where it gave up, which may be the end of the file, or gives up without a place.
    private static Mark? StillOpen(string text)
    {
        var open = new Stack<Mark>();
        try
        {
            var parser = new Parser(new StringReader(text));
            while (parser.MoveNext())
                if (parser.Current is MappingStart { Style: MappingStyle.Flow } or SequenceStart { Style: SequenceStyle.Flow }) open.Push(parser.Current.Start);
                else if (parser.Current is MappingEnd or SequenceEnd) open.TryPop(out _);
        }
        catch (Exception e) when (e is YamlException or InvalidOperationException or ArgumentException) { }
        return open.TryPeek(out var start) ? start : null;
    }
}

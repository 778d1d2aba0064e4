using System.Xml;
using System.Xml.Linq;

namespace Vantor.Engine;

/// <summary>Something in a view file that can't be meant so: where it stands, what is wrong, and what would be right.</summary>
public readonly record struct ViewProblem(string File, int Line, int Column, string Text)
{
    internal static ViewProblem At(XObject where, string text) =>
        new(where.BaseUri is { Length: > 0 } uri ? new Uri(uri).LocalPath.TrimStart('/') : "view", ((IXmlLineInfo)where).LineNumber, ((IXmlLineInfo)where).LinePosition, text);

    public override string ToString() => $"{File}({Line},{Column}): {Text}";
}

/// <summary>A view that can't be built as it is written.</summary>
public sealed class ViewException(IReadOnlyList<ViewProblem> problems) : Exception(string.Join("\n", problems))
{
    public IReadOnlyList<ViewProblem> Problems => problems;
}

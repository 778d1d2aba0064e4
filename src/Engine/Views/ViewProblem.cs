using System.Xml;
using System.Xml.Linq;

namespace Vantor.Engine;

/// <summary>Something in a view file that can't be meant so: where it stands, what is wrong, and what would be right.</summary>
public readonly record struct ViewProblem(string File, int Line, int Column, string Text)
{
    internal static ViewProblem At(XObject where, string text)
    {
        IXmlLineInfo place = where;
        var file = where.BaseUri.Length > 0 ? new Uri(where.BaseUri).LocalPath.TrimStart('/') : "view";
        return new(file, place.LineNumber, place.LinePosition, text);
    }

    public override string ToString() => $"{File}({Line},{Column}): {Text}";
}

/// <summary>A view that can't be built as it is written.</summary>
public sealed class ViewException(IReadOnlyList<ViewProblem> problems) : Exception(string.Join("\n", problems))
{
    public IReadOnlyList<ViewProblem> Problems => problems;
}

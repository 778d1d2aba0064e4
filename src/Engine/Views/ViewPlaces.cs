/*
 * Turns the placement attributes of a view element into the anchors, pivot, size and position of
 * its object's box. Place is the entry: an object whose parent has an IArranger goes to PlaceInRow
 * unless it is free, and the others get each axis from Axis. Both ways take their lengths from
 * Size, so the object needs its parent, label and sprite before it is placed. Values that can't be
 * read are noted in the ViewDraft, and placing goes on with defaults.
 */
using System.Numerics;

namespace Vantor.Engine;

/// <summary>Puts an object where its element says, or into the row, column or grid that it stands in.</summary>
internal sealed class ViewPlaces(ViewDraft draft)
{
    public void Place(ViewNode node, SceneObject o)
    {
        bool isFree = node["free"] == "true";
        if (isFree) o.GetOrAdd<IgnoreArrangement>();
        else if (o.Parent?.Get<IArranger>() is { } arranger)
        {
            PlaceInRow(node, o, arranger);
            return;
        }

        var spot = Spot.Center;
        if (node.Attributes.TryGetValue("at", out var at)) draft.Try(at, text => spot = draft.Convert<Spot>(text));
        // The text is aligned to the same spot as its box, the centre without 'at', unless the
        // view writes 'align' itself.
        if (o.Get<Label>() is { } label && !node.Attributes.ContainsKey("align")) label.Align = spot;

        var anchor = spot.Anchor();
        var pivot = anchor;
        var pos = Vector2.Zero;
        var margin = default(Padding);
        if (node.Attributes.TryGetValue("margin", out var m)) draft.Try(m, text => margin = ViewValues.Edges(text));
        if (node.Attributes.TryGetValue("pos", out var p)) draft.Try(p, text => pos = ViewValues.Pair(text));
        if (node.Attributes.TryGetValue("pivot", out var v)) draft.Try(v, text => pivot = ViewValues.Pair(text));

        var (width, height) = Size(node, o, isPinned: at != null);
        var x = Axis(width, anchor.X, pivot.X, margin.Left, margin.Right);
        // Bottom comes first because the lower anchor is the bottom edge, as left is for x.
        var y = Axis(height, anchor.Y, pivot.Y, margin.Bottom, margin.Top);
        o.Box.AnchorMin = new(x.Min, y.Min);
        o.Box.AnchorMax = new(x.Max, y.Max);
        o.Box.Pivot = pivot;
        o.Box.SizeDelta = new(x.Size, y.Size);
        o.Box.Position = new Vector2(x.Position, y.Position) + pos;
        Fit(o, width, height);
    }

    private static void Fit(SceneObject o, Length width, Length height)
    {
        if (!width.Auto && !height.Auto) return;
        var fit = o.GetOrAdd<FitContent>();
        fit.Width = width.Auto;
        fit.Height = height.Auto;
    }

    private static (float Min, float Max, float Position, float Size) Axis(
        Length length, float anchor, float pivot, float before, float after)
    {
        // Auto lengths take this way too, with 0 units, and Fit then hands the size to the
        // content. Margins count only for lengths with a share.
        if (length.Share == 0) return (anchor, anchor, 0, length.Units);

        // It stretches with its parent, but for the margins.
        float min = anchor * (1 - length.Share);
        // With a share of 0.5, anchor 1 gives 0.5 to 1, and anchor 0.5 gives 0.25 to 0.75.
        float max = min + length.Share;
        // Margins 10 and 20 with pivot 0.5 give position -5 and size -30: between anchors at 0 and
        // 100 the object reaches from 10 to 80.
        float position = before * (1 - pivot) - after * pivot;
        float size = -(before + after);
        return (min, max, position, size);
    }

    private void PlaceInRow(ViewNode node, SceneObject o, IArranger arranger)
    {
        foreach (var name in (string[])["at", "pos", "margin"])
        {
            if (!node.Attributes.TryGetValue(name, out var a)) continue;
            var tag = arranger.GetType().Name;
            draft.Wrong(a, $"a <{tag}> places what is in it: leave '{name}' out, or write free=\"true\"");
        }

        var (width, height) = Size(node, o, isPinned: false, arranger);
        // Fill and auto have 0 units here; FitContent and TakesRest, added below, stand for them.
        // A grid's children get neither.
        o.Box.SizeDelta = new(width.Units, height.Units);
        if (arranger is Grid) return;

        Fit(o, width, height);
        if (width.Share == 0 && height.Share == 0) return;
        var rest = o.GetOrAdd<TakesRest>();
        // Only whether there is a share is passed on, so "50%" and "fill" mean the same in a row.
        rest.Width = width.Share > 0;
        rest.Height = height.Share > 0;
    }

    /// <summary>Without a size, pictures have their own, texts are a line as wide as there is room,
    /// and everything else fills its parent.</summary>
    private (Length, Length) Size(ViewNode node, SceneObject o, bool isPinned, IArranger? arranger = null)
    {
        if (node.Attributes.TryGetValue("size", out var a))
        {
            (Length, Length)? written = null;
            // When the text can't be read, written stays null and the defaults below apply.
            draft.Try(a, text => written = ReadSize(text));
            if (written is { } known) return known;
        }

        var fill = new Length(Share: 1);
        var auto = new Length(Auto: true);
        // A text style of size 15 with line height 1.5 gives 22.5, rounded up to 23.
        var line = o.Get<Label>()?.Style is { } style ? new(MathF.Ceiling(style.Size * style.LineHeight)) : fill;
        // The order of the cases matters: a text takes the first that fits, and one with neither
        // arranger nor 'at' falls through to filling its parent. "Use" keeps the size that its box
        // already has.
        return node.Tag switch
        {
            "Text" when arranger is Row { Vertical: false } => (auto, auto),
            "Text" when arranger != null => (fill, auto),
            "Text" when isPinned => (fill, line),
            "Image" when o.Get<Image>()?.Sprite is { } s => (new(s.Size.X), new(s.Size.Y)),
            "Row" or "Column" or "Grid" when arranger is Row row => (row.Vertical ? fill : auto, auto),
            "Use" => (new(o.Box.SizeDelta.X), new(o.Box.SizeDelta.Y)),
            _ => (fill, fill),
        };
    }

    private static (Length, Length) ReadSize(string text) => text.Split(',') switch
    {
        [var both] => (Length.Parse(both), Length.Parse(both)),
        [var width, var height] => (Length.Parse(width), Length.Parse(height)),
        _ => throw new FormatException($"'{text}' is not 'width,height'"),
    };

    private readonly record struct Length(float Units = 0, float Share = 0, bool Auto = false)
    {
        /// <summary>
        /// "50%" gives a share of 0.5 and "40" gives 40 units. "0%" has no share left and so acts
        /// as a fixed size of 0.
        /// </summary>
        public static Length Parse(string text) => text.Trim() switch
        {
            "auto" => new(Auto: true),
            "fill" => new(Share: 1),
            [.. var share, '%'] => new(Share: ViewValues.Number(share) / 100),
            var units => new(ViewValues.Number(units)),
        };
    }
}

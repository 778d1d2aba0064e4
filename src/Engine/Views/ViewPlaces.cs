using System.Numerics;

namespace Vantor.Engine;

/// <summary>Puts an object where its element says, or into the row, column or grid that it stands in.</summary>
internal sealed class ViewPlaces(ViewDraft draft)
{
    public void Place(ViewNode node, SceneObject o)
    {
        var arranger = o.Parent?.Get<IArranger>();
        bool free = node["free"] == "true";
        if (free) o.GetOrAdd<IgnoreArrangement>();
        if (arranger != null && !free) { PlaceInRow(node, o, arranger); return; }

        var spot = Spot.Center;
        if (node.Attributes.TryGetValue("at", out var at)) draft.Try(at, text => spot = (Spot)draft.Convert(text.Replace("-", ""), typeof(Spot))!);
        var (width, height) = Size(node, o, at != null);
        var anchor = spot.Anchor();
        var box = o.Box;
        if (o.Get<Label>() is { } label && !node.Attributes.ContainsKey("align")) label.Align = spot;
        var margin = default(Padding); var pos = Vector2.Zero; var pivot = anchor;
        if (node.Attributes.TryGetValue("margin", out var m)) draft.Try(m, text => margin = ViewValues.Edges(text));
        if (node.Attributes.TryGetValue("pos", out var p)) draft.Try(p, text => pos = ViewValues.Pair(text));
        if (node.Attributes.TryGetValue("pivot", out var v)) draft.Try(v, text => pivot = ViewValues.Pair(text));
        var (minX, maxX, posX, sizeX) = Axis(width, anchor.X, pivot.X, margin.Left, margin.Right);
        var (minY, maxY, posY, sizeY) = Axis(height, anchor.Y, pivot.Y, margin.Bottom, margin.Top);
        (box.AnchorMin, box.AnchorMax, box.Pivot) = (new(minX, minY), new(maxX, maxY), pivot);
        (box.SizeDelta, box.Position) = (new(sizeX, sizeY), new Vector2(posX, posY) + pos);
        Fit(o, width, height);
    }

    private static void Fit(SceneObject o, Length width, Length height)
    {
        if (width.Auto || height.Auto) (o.GetOrAdd<FitContent>().Width, o.GetOrAdd<FitContent>().Height) = (width.Auto, height.Auto);
    }

    private static (float Min, float Max, float Position, float Size) Axis(Length length, float anchor, float pivot, float before, float after)
    {
        if (length.Share == 0) return (anchor, anchor, 0, length.Units);
        float min = anchor * (1 - length.Share);
        return (min, min + length.Share, before * (1 - pivot) - after * pivot, -before - after);
    }

    private void PlaceInRow(ViewNode node, SceneObject o, IArranger arranger)
    {
        foreach (var name in (string[])["at", "pos", "margin"])
            if (node.Attributes.TryGetValue(name, out var a)) draft.Wrong(a, $"a <{arranger.GetType().Name}> places what is in it: leave '{name}' out, or write free=\"true\"");
        var (width, height) = Size(node, o, false, arranger);
        o.Box.SizeDelta = new(width.Units, height.Units);
        if (arranger is Grid) return;
        Fit(o, width, height);
        if (width.Share > 0 || height.Share > 0) (o.GetOrAdd<TakesRest>().Width, o.GetOrAdd<TakesRest>().Height) = (width.Share > 0, height.Share > 0);
    }

    /// <summary>Without a size, pictures have their own, texts are a line as wide as there is room, and everything else fills its parent.</summary>
    private (Length, Length) Size(ViewNode node, SceneObject o, bool pinned, IArranger? arranger = null)
    {
        Length fill = new(Share: 1), auto = new(Auto: true);
        var size = node.Tag switch
        {
            "Text" when arranger is Row { Vertical: false } => (auto, auto),
            "Text" when arranger != null => (fill, auto),
            "Text" when pinned => (fill, new(MathF.Ceiling(o.Get<Label>()!.Style.Size * o.Get<Label>()!.Style.LineHeight))),
            "Image" when o.Get<Image>()?.Sprite is { } s => (new(s.Size.X), new(s.Size.Y)),
            "Row" or "Column" or "Grid" when arranger is Row row => (row.Vertical ? fill : auto, auto),
            "Use" => (new(o.Box.SizeDelta.X), new(o.Box.SizeDelta.Y)),
            _ => (fill, fill),
        };
        if (node.Attributes.TryGetValue("size", out var a))
            draft.Try(a, text =>
            {
                var parts = text.Split(',');
                size = parts.Length switch
                {
                    1 => (Length.Parse(parts[0]), Length.Parse(parts[0])),
                    2 => (Length.Parse(parts[0]), Length.Parse(parts[1])),
                    _ => throw new FormatException($"'{text}' is not 'width,height'"),
                };
            });
        return size;
    }

    private readonly record struct Length(float Units = 0, float Share = 0, bool Auto = false)
    {
        public static Length Parse(string text) => text.Trim() switch
        {
            "auto" => new(Auto: true),
            "fill" => new(Share: 1),
            [.. var share, '%'] => new(Share: ViewValues.Number(share) / 100),
            var units => new(ViewValues.Number(units)),
        };
    }
}

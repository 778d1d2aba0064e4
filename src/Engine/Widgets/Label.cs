using System.Numerics;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>Shows a text in its box, in the faces of the game's language.
/// A text that is too long becomes smaller, and is cut with an ellipsis at last.</summary>
public class Label : Graphic, IMeasured
{
    private string _text = "";
    private TextStyle _style = new();
    [NotCloned] private TextLayout? _layout;
    [NotCloned] private (Vector2 Size, string Language) _layoutFor;

    /// <summary>May colour words; put texts of players through <see cref="Markup.Escape"/>.</summary>
    public string Text
    {
        get => _text;
        set
        {
            if (_text == value) return;
            _text = value ?? "";
            Changed();
        }
    }

    /// <summary>Sets the colour too: give a colour of its own afterwards.</summary>
    public TextStyle Style
    {
        get => _style;
        set
        {
            _style = value;
            Color = value.Color;
            Changed();
        }
    }

    public float FontSize
    {
        get => _style.Size;
        set
        {
            if (_style.Size == value) return;
            _style = _style with { Size = value };
            Changed();
        }
    }

    /// <summary>Between letters, in hundredths of the font size.</summary>
    public float Spacing
    {
        get => _style.Spacing;
        set
        {
            if (_style.Spacing == value) return;
            _style = _style with { Spacing = value };
            Changed();
        }
    }

    public SKColor OutlineColor
    {
        get => _style.OutlineColor;
        set
        {
            if (_style.OutlineColor != value) _style = _style with { OutlineColor = value };
        }
    }

    public Spot Align { get; set => Set(ref field, value); } = Spot.Center;
    /// <summary>Off: the text stays on one line unless it has line feeds of its own.</summary>
    public bool Wraps { get; set => Set(ref field, value); } = true;
    public bool Shrinks { get; set => Set(ref field, value); } = true;
    /// <summary>For a text in another language than the game's.</summary>
    public string? Language { get; set => Set(ref field, value); }

    public Vector2 Measure(float widthLimit)
    {
        bool isLimited = Wraps && widthLimit <= 1e6f;
        var frame = new TextFrame(isLimited ? widthLimit : float.PositiveInfinity);
        var size = Fonts.Of(World).Layout(_text, _style, frame, Language).Size;
        // Rounded up, so that the text fits into the size that it asked for.
        return new(MathF.Ceiling(size.Width), MathF.Ceiling(size.Height));
    }

    /// <summary>The text as it stands in the box now.</summary>
    public TextLayout Layout
    {
        get
        {
            var fonts = Fonts.Of(World);
            var now = (Box.Size, fonts.Language);
            if (_layout != null && _layoutFor == now) return _layout;
            _layoutFor = now;
            return _layout = fonts.Layout(_text, _style, new(now.Size.X, now.Size.Y, Align, Wraps, Shrinks), Language);
        }
    }

    protected internal override void Draw(Painter p)
    {
        if (_text.Length == 0) return;
        // A faded colour fades the outline with it.
        bool isOfStyle = Color == _style.Color;
        float alpha = isOfStyle ? 1 : Color.Alpha / 255f;
        var solid = Color.WithAlpha(255);
        SKColor? own = isOfStyle || solid == _style.Color ? null : solid;
        Layout.Draw(p.Canvas, 0, 0, _style, own, alpha * p.Alpha, (Look ?? p.Look)?.Filter);
    }

    private void Set<T>(ref T place, T value)
    {
        place = value;
        Changed();
    }

    private void Changed()
    {
        _layout = null;
        if (HasObject) Arrangement.ContentChanged(Object);
    }
}

using System.Text;
using SkiaSharp;

namespace Vantor.Engine;

/// <summary>A text broken into lines and placed in its frame, ready to be drawn again and again. It never changes;
/// colours and outline come from the style that it is drawn with. <see cref="Fonts.Layout"/> makes and keeps them.</summary>
public sealed class TextLayout
{
    private const float SmallestScale = .8f;
    // From the baseline to half the height of a capital: capitals stand in the middle of their line.
    private const float HalfCapital = .355f;

    /// <param name="Inside">in the middle of a word without blanks around it</param>
    private readonly record struct Letter(int Source, int Rune, Sign Sign, SKColor? Color, bool Inside = false);
    /// <param name="Tail">dots in place of what has no room, or the hyphen of a torn word</param>
    private readonly record struct Line(int Start, int End, float Width, Sign? Tail = null);
    private readonly record struct Placed(Sign Sign, SKPoint At, SKColor? Color);
    /// <summary>Where the caret stands in front of a char of the text.</summary>
    private readonly record struct Caret(int Source, float X, int Line);

    private readonly List<(SKTextBlob Blob, SKColor? Color)> _fills = [];
    private readonly SKTextBlob? _all;
    private readonly List<Caret> _carets = [];
    private readonly float _top, _baseline;
    private (SKColor Upper, SKColor Lower, SKShader Shader)? _gradient;

    internal TextLayout(string text, FontChain chain, TextStyle style, TextFrame frame)
    {
        var letters = Read(text, chain, frame.Plain);
        if (frame.Wraps && chain.Words != null) MarkWords(letters, chain.Words);

        // Widths are counted in sizes until the scale is known, so that a smaller text needs no new measuring.
        float spacing = style.Spacing / 100;
        var lines = Fit(letters, style, frame, spacing, hyphen: frame.Plain ? null : chain['-'], out float scale);
        Scale = scale;
        FontSize = style.Size * scale;
        LineHeight = style.LineHeight * FontSize;
        if (frame.Shrinks)
        {
            int most = frame.Wraps ? LinesIn(frame, FontSize, style.LineHeight) : int.MaxValue;
            IsCut = Cut(letters, lines, most, frame.Width / FontSize, spacing, dots: chain['…']);
        }

        Lines = lines.Count;
        Size = new(lines.Max(l => l.Width) * FontSize, Lines * LineHeight);
        float width = float.IsFinite(frame.Width) ? frame.Width : Size.Width;
        float height = float.IsFinite(frame.Height) ? frame.Height : Size.Height;
        _top = (height - Size.Height) * frame.Align.Down();
        _baseline = _top + LineHeight / 2 + HalfCapital * FontSize;

        var placed = Place(letters, lines, width, spacing, frame.Align, text.Length);
        _all = Blob(placed);
        foreach (var part in placed.GroupBy(p => p.Color))
            _fills.Add((part.Count() == placed.Count ? _all! : Blob([.. part])!, part.Key));
    }

    /// <summary>Puts the letters on their lines, and a place for the caret in front of each and behind the last.</summary>
    private List<Placed> Place(List<Letter> letters, List<Line> lines, float width, float spacing, Spot align, int textLength)
    {
        var placed = new List<Placed>(letters.Count);
        _carets.EnsureCapacity(letters.Count + 1);
        for (int n = 0; n < lines.Count; n++)
        {
            var line = lines[n];
            float x = (width - line.Width * FontSize) * align.Across();
            float y = _baseline + n * LineHeight;
            int next = n + 1 < lines.Count ? lines[n + 1].Start : letters.Count;
            for (int i = line.Start; i < next; i++)
            {
                _carets.Add(new(letters[i].Source, x, n));
                bool isCutOff = i >= line.End && line.Tail != null;
                if (isCutOff) continue;

                if (letters[i].Rune > ' ') placed.Add(new(letters[i].Sign, new(x, y), letters[i].Color));
                x += (letters[i].Sign.Width + spacing) * FontSize;
            }
            if (line.Tail != null)
            {
                var color = line.End > line.Start ? letters[line.End - 1].Color : null;
                placed.Add(new(line.Tail, new(x, y), color));
            }
            if (n == lines.Count - 1) _carets.Add(new(textLength, x, n));
        }
        return placed;
    }

    /// <summary>What the lines take up; it can be larger than the frame when the text may not shrink.</summary>
    public SKSize Size { get; }
    public int Lines { get; }
    public float LineHeight { get; }
    public float FontSize { get; }
    /// <summary>How much smaller the text became to fit.</summary>
    public float Scale { get; }
    /// <summary>Whether an ellipsis stands for a part that found no room.</summary>
    public bool IsCut { get; }

    // ---- drawing ----

    /// <summary>Draws with the frame's upper left corner at (x, y).</summary>
    /// <param name="color">In place of the style's colour and its change from top to bottom.</param>
    public void Draw(
        Strokes canvas, float x, float y, TextStyle style, SKColor? color = null, float alpha = 1, SKColorFilter? filter = null)
    {
        if (_all == null || alpha <= 0) return;
        float outline = style.Outline * Scale;
        canvas.Save();
        canvas.Translate(x, y);

        // Letters lie on their outline: to fade as one they need a layer of their own.
        bool needsLayer = alpha < 1 && outline > 0;
        if (needsLayer)
        {
            var area = SKRect.Inflate(_all.Bounds, outline * 2, outline * 2);
            canvas.SaveLayer(area, new(SKColors.White.WithAlpha((byte)(alpha * 255 + .5f))));
            alpha = 1;
        }
        if (outline > 0)
        {
            var brush = new Brush(style.OutlineColor)
            {
                ColorFilter = filter,
                Style = SKPaintStyle.StrokeAndFill,
                StrokeWidth = outline * 2,
            };
            canvas.DrawText(_all, 0, outline * .7f, brush);
            canvas.DrawText(_all, 0, 0, brush);
        }
        foreach (var (blob, own) in _fills)
        {
            var c = own ?? color ?? style.Color;
            if (own != null && style.OnLight) c = Darkened(c);
            var brush = new Brush(c.WithAlpha((byte)(c.Alpha * alpha + .5f))) { ColorFilter = filter };
            if (own == null && color == null && style.Lower is { } lower) brush.Shader = Gradient(style.Color, lower);
            canvas.DrawText(blob, 0, 0, brush);
        }

        if (needsLayer) canvas.Restore();
        canvas.Restore();
    }

    // From the top of the capitals to the baseline, anew in every line.
    private SKShader Gradient(SKColor upper, SKColor lower)
    {
        if (_gradient is { } g && g.Upper == upper && g.Lower == lower) return g.Shader;
        float letter = HalfCapital * 2 * FontSize;
        float start = _baseline - letter;
        var shader = SKShader.CreateLinearGradient(
            new(0, start),
            new(0, start + LineHeight),
            [upper, lower, lower, upper],
            [0, letter / LineHeight, .85f, .9f],
            SKShaderTileMode.Repeat);
        _gradient = (upper, lower, shader);
        return shader;
    }

    private SKTextBlob? Blob(List<Placed> placed)
    {
        if (placed.Count == 0) return null;
        using var builder = new SKTextBlobBuilder();
        foreach (var run in placed.GroupBy(p => p.Sign.Face))
        {
            using var font = run.Key.At(FontSize);
            builder.AddPositionedRun([.. run.Select(p => p.Sign.Id)], font, [.. run.Select(p => p.At)]);
        }
        return builder.Build();
    }

    // ---- for text fields: places are counted in chars of the text, points from the frame's upper left corner ----

    /// <summary>Where the caret stands in front of a char: the upper end of a line's height.</summary>
    public SKPoint CaretAt(int index)
    {
        int i = 0;
        while (i < _carets.Count - 1 && _carets[i].Source < index) i++;
        var caret = _carets[i];
        return new(caret.X, _top + caret.Line * LineHeight);
    }

    /// <summary>The place between chars that is nearest to a point.</summary>
    public int IndexAt(float x, float y)
    {
        int line = Math.Clamp((int)MathF.Floor((y - _top) / LineHeight), 0, Lines - 1);
        return _carets.Where(c => c.Line == line).MinBy(c => MathF.Abs(c.X - x)).Source;
    }

    private static SKColor Darkened(SKColor c)
    {
        const float readable = .28f;
        float light = (.299f * c.Red + .587f * c.Green + .114f * c.Blue) / 255;
        float share = light > readable ? readable / light : 1;
        return new((byte)(c.Red * share), (byte)(c.Green * share), (byte)(c.Blue * share), c.Alpha);
    }

    // ---- reading and breaking ----

    private static readonly Sign LineFeed = new(null!, 0, 0);

    private static List<Letter> Read(string text, FontChain chain, bool plain)
    {
        var letters = new List<Letter>(text.Length);
        var colors = new Stack<SKColor?>([null]);
        int i = 0;
        while (i < text.Length)
        {
            SKColor? color = null;
            int tag = plain ? 0 : Markup.ReadTag(text, i, out color);
            if (tag > 0)
            {
                if (color != null) colors.Push(color);
                else if (colors.Count > 1) colors.Pop();
                i += tag;
                continue;
            }
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out int length);
            int c = rune.Value == '\t' ? ' ' : rune.Value;
            if (!IsSilent(c)) letters.Add(new(i, c, c == '\n' ? LineFeed : chain[c], colors.Peek()));
            i += length;
        }
        return letters;
    }

    /// <summary>Joiners, direction marks and variation selectors say how to write, and are not written.</summary>
    private static bool IsSilent(int c) => c
        is '\r'
        or 0xFEFF
        or >= 0x200C and <= 0x200F
        or >= 0x2060 and <= 0x2064
        or >= 0xFE00 and <= 0xFE0F;

    private static void MarkWords(List<Letter> letters, WordEnds words)
    {
        // Signs outside the first plane are rare: any other sign may stand for them.
        var text = letters.Select(letter => letter.Rune < 0x10000 ? (char)letter.Rune : '〓').ToArray();
        for (int i = 1; i < text.Length; i++)
        {
            bool hasBlanks = !LineBreaks.IsIdeographic(text[i - 1]) && !LineBreaks.IsIdeographic(text[i]);
            if (hasBlanks || LineBreaks.IsPause(text[i - 1]) || words.Before(text, i)) continue;
            letters[i] = letters[i] with { Inside = true };
        }
    }

    /// <summary>The lines at the largest scale at which the text fits its frame.</summary>
    private static List<Line> Fit(
        List<Letter> letters, TextStyle style, TextFrame frame, float spacing, Sign? hyphen, out float scale)
    {
        var lines = new List<Line>();
        float limit = frame.Width / style.Size;
        scale = 1;
        if (!frame.Wraps)
        {
            Break(letters, float.PositiveInfinity, spacing, hyphen: null, lines);
            if (frame.Shrinks) scale = Math.Clamp(limit / MathF.Max(.001f, lines.Max(l => l.Width)), SmallestScale, 1);
            return lines;
        }

        bool keepsWords = letters.Exists(l => l.Inside);
        while (true)
        {
            bool whole = Break(letters, limit / scale, spacing, hyphen, lines, keepsWords);
            bool fits = whole && lines.Count <= LinesIn(frame, style.Size * scale, style.LineHeight);
            if (fits || !frame.Shrinks) return lines;

            if (scale > SmallestScale) scale = MathF.Max(SmallestScale, scale - .04f);
            else if (keepsWords)
            {
                // Smaller letters alone don't help: at full size again, words may be broken.
                keepsWords = false;
                scale = 1;
            }
            else return lines;
        }
    }

    /// <summary>How many lines fit into the frame; one always does.</summary>
    private static int LinesIn(TextFrame frame, float size, float lineHeight)
    {
        if (!float.IsFinite(frame.Height)) return int.MaxValue;
        // The first line needs room for its letters only, each further one its whole height.
        const float letters = 1.05f;
        float further = (frame.Height / size - letters) / lineHeight;
        return Math.Max(1, (int)(further + 1.001f));
    }

    /// <summary>A place where a line may end, and its width up to there without the spaces at the end.</summary>
    private readonly record struct Stop(int At, float Width);

    /// <summary>Breaks into lines no wider than the limit. False when a word had to be torn apart.</summary>
    private static bool Break(
        List<Letter> letters, float limit, float spacing, Sign? hyphen, List<Line> lines, bool keepsWords = false)
    {
        lines.Clear();
        bool whole = true;
        int start = 0;
        while (true)
        {
            var (full, gap, tear, pause) = Fill(start);
            bool isLast = full.At == letters.Count;
            if (isLast || letters[full.At].Rune == '\n')
            {
                lines.Add(new(start, full.At, full.Width));
                if (isLast) return whole;
                start = full.At + 1;
                continue;
            }

            if (gap == null)
            {
                whole = false;
                if (tear == null && Torn(start, full.At, full.Width) is { } torn)
                {
                    lines.Add(torn);
                    start = torn.End;
                    continue;
                }
            }
            // Two halves of a sentence read better than a full line and its rest.
            else if (pause is { } half && FitsFrom(half.At)) gap = half;

            var end = gap ?? tear ?? full;
            lines.Add(new(start, end.At, end.Width));
            start = end.At;
        }

        // How far a line can go, and the last places to end it before: between two words, within one,
        // and where a reader draws breath.
        (Stop Full, Stop? Gap, Stop? Tear, Stop? Pause) Fill(int start)
        {
            Stop? gap = null, tear = null, pause = null;
            float x = 0, seen = 0;
            int i = start;
            while (i < letters.Count && letters[i].Rune != '\n')
            {
                bool isSpace = LineBreaks.IsSpace(letters[i].Rune);
                if (MayEnd(start, i))
                {
                    var here = new Stop(i, seen);
                    if (keepsWords && letters[i].Inside) tear = here;
                    else if (gap == null || !FollowsItsNumber(i)) gap = here;
                    if (LineBreaks.IsPause(letters[i - 1].Rune)) pause = here;
                }

                bool isFull = !isSpace && i > start && x + letters[i].Sign.Width > limit + .001f;
                if (isFull) break;

                x += letters[i].Sign.Width + spacing;
                if (!isSpace) seen = x - spacing;
                i++;
            }
            return (new(i, seen), gap, tear, pause);
        }

        bool MayEnd(int start, int place)
        {
            if (place == start) return false;
            int before = place > start + 1 ? letters[place - 2].Rune : 0;
            return LineBreaks.Between(before, letters[place - 1].Rune, letters[place].Rune) && !LeavesBits(place);
        }

        // A long word without a place to break: it gets a hyphen, and leaves no bits.
        Line? Torn(int start, int end, float width)
        {
            if (hyphen == null) return null;
            width += spacing + hyphen.Width;
            while (end - start > 2 && (width > limit || IsBitAfter(end)))
            {
                end--;
                width -= letters[end].Sign.Width + spacing;
            }
            bool isWord = !IsBitBefore(end) && !IsBitAfter(end) && letters[end].Rune < 0x250;
            return isWord ? new(start, end, width, hyphen) : null;
        }

        // "en-cas", "vas-y": a hyphen is no place to end a line when it would leave a word of one or two letters there,
        // or begin the next with one.
        bool LeavesBits(int place) => letters[place - 1].Rune == '-' && (IsBitBefore(place - 1) || IsBitAfter(place));

        // Fewer than three letters in a row.
        bool IsBitBefore(int place) => !(IsLetter(place - 1) && IsLetter(place - 2) && IsLetter(place - 3));
        bool IsBitAfter(int place) => !(IsLetter(place) && IsLetter(place + 1) && IsLetter(place + 2));

        bool IsLetter(int place) => place >= 0 && place < letters.Count && char.IsLetter((char)letters[place].Rune);

        // "Heal 3 HP. 1 mana.": the number that begins a sentence goes to the next line with what it counts.
        bool FollowsItsNumber(int place)
        {
            int i = place - 2;
            while (i > 0 && letters[i].Rune is >= '0' and <= '9') i--;
            return i > 0 && i < place - 2 && letters[i].Rune == ' ' && letters[i - 1].Rune == '.';
        }

        bool FitsFrom(int place)
        {
            float width = -spacing;
            for (int i = place; i < letters.Count && letters[i].Rune != '\n'; i++)
            {
                width += letters[i].Sign.Width + spacing;
                if (width > limit) return false;
            }
            return true;
        }
    }

    /// <summary>Leaves out what has no room and puts an ellipsis in its place. False when all is seen.</summary>
    private static bool Cut(List<Letter> letters, List<Line> lines, int most, float limit, float spacing, Sign dots)
    {
        bool tooMany = lines.Count > most;
        bool isCut = tooMany;
        if (tooMany) lines.RemoveRange(most, lines.Count - most);

        for (int n = 0; n < lines.Count; n++)
        {
            var (start, end, width, _) = lines[n];
            bool goesOn = tooMany && n == lines.Count - 1;
            if (width <= limit + .01f && !goesOn) continue;

            isCut = true;
            while (end > start && IsSpace(end - 1)) end--; // not part of the width
            width += spacing + dots.Width;
            while (end > start && (width > limit || IsSpace(end - 1)))
            {
                end--;
                width -= letters[end].Sign.Width + spacing;
            }
            lines[n] = new(start, end, width, dots);
        }
        return isCut;

        bool IsSpace(int place) => LineBreaks.IsSpace(letters[place].Rune);
    }
}

/*
 * Checks how text is broken into lines, measured, coloured by tags and drawn. The line-break cases
 * rebuild the lines from the indexes a layout reports, the colour case paints to a bitmap and
 * reads pixels back, and the others compare a layout's numbers. The expected breaks and widths
 * rest on the glyphs of the built fonts, so another font can move them while the rules stay the
 * same.
 */
using SkiaSharp;
using Vantor.Tests;

namespace Vantor.Engine.Tests;

public class TextTests
{
    private static readonly Fonts Fonts = new(BuiltContent.Folder("fonts"));
    private static readonly TextStyle Style = new() { Size = 20 };

    /// <summary>The lines as a reader sees them, found by asking where each line of the layout begins.</summary>
    private static string Lines(string text, float width, string language = "ko")
    {
        var layout = Fonts.Layout(text, Style, new(width), language);
        // A point far to the left, at half the height of line n, gives the index where that line
        // begins.
        var starts = Enumerable.Range(0, layout.Lines).Select(n => layout.IndexAt(-1000, (n + .5f) * layout.LineHeight)).ToList();
        // Each start is paired with the next and the last with the text's end. "a\n\nb\n" starts
        // lines at 0, 2, 3 and 5, so the slices trim to "a||b|".
        return string.Join("|", starts.Zip([.. starts.Skip(1), text.Length], (a, b) => text[a..b].Trim()));
    }

    [Theory]
    [InlineData("ko", 150, "적에게 피해를 줍니다 그리고 카드를 뽑습니다", "적에게 피해를|줍니다 그리고|카드를 뽑습니다")] // words stay whole
    [InlineData("en", 170, "Deal damage, then draw a card", "Deal damage,|then draw a card")]
    [InlineData("fr", 118, "Piochez vite ! Encore", "Piochez|vite ! Encore")] // the mark stays with its word
    [InlineData("fr", 140, "Choisis un en-cas", "Choisis un|en-cas")] // a hyphen leaves no bits of words
    [InlineData("de", 90, "Schadensbegrenzung", "Schade|nsbegre|nzung")] // longer than the line: torn
    [InlineData("de", 170, "Heile 3 LP. 1 Mana. Verpufft.", "Heile 3 LP.|1 Mana. Verpufft.")] // a number stays with what it counts
    [InlineData("ja", 80, "魔法の書、敵へ「技」", "魔法の|書、敵へ|「技」")] // no line begins with a comma or ends with an opening bracket
    [InlineData("ja", 190, "敵全体に6ダメージを与える。", "敵全体に|6ダメージを|与える。")] // words stay whole without blanks too
    [InlineData("zh-CN", 80, "抽两张牌，获得能量。", "抽两|张牌，|获得|能量。")]
    [InlineData("zh-CN", 230, "造成6点伤害，使其眩目+1。", "造成6点伤害，|使其眩目+1。")] // two halves, not a line and its rest
    [InlineData("en", 500, "a\n\nb\n", "a||b|")]
    public void Lines_break_by_the_rules_of_their_language(string language, float width, string text, string lines) =>
        Assert.Equal(lines, Lines(text, width, language));

    /// <summary>
    /// The last row must come through unchanged: a lone "&lt;", "&lt;b&gt;" and a colour given by
    /// name are plain text here.
    /// </summary>
    [Theory]
    [InlineData("a<color=#ff0000>b</color>c", "abc")]
    [InlineData("<color='#ff0000'>a<color=\"#00ff00\">b</color></color>", "ab")]
    [InlineData("1 < 2 <b> <color=red>", "1 < 2 <b> <color=red>")]
    public void Tags_colour_and_are_not_seen(string text, string seen) => Assert.Equal(seen, Markup.Strip(text));

    [Fact]
    public void A_players_name_cannot_open_or_close_a_tag()
    {
        const string name = "</color><color=#ff0000>x";
        Assert.Equal("» " + name, Markup.Strip($"<color=#00ff00>» {Markup.Escape(name)}</color>"));
    }

    [Fact]
    public void Each_letter_has_its_own_colour_and_nested_ones_return_to_the_outer()
    {
        using var surface = SKSurface.Create(new SKImageInfo(100, 30));
        var strokes = new Strokes();
        Fonts.Layout("■<color=#ff0000>■<color=#00ff00>■</color>■</color>■", Style, new()).Draw(strokes, 0, 0, Style);
        strokes.Paint(surface.Canvas);
        using var pixels = SKBitmap.FromImage(surface.Snapshot());
        float step = Fonts.Measure("■", Style).Width;
        // Samples the middle of each square, where the glyph is solid, since the colours are
        // compared exactly.
        var colors = Enumerable.Range(0, 5).Select(i => pixels.GetPixel((int)((i + .5f) * step), 13));
        Assert.Equal([SKColors.White, SKColors.Red, SKColors.Lime, SKColors.Red, SKColors.White], colors);
    }

    [Fact]
    public void A_text_shrinks_before_it_is_cut()
    {
        float whole = Fonts.Measure("Schadensbegrenzung", Style).Width;
        TextLayout In(float share) => Fonts.Layout("Schadensbegrenzung", Style, new(whole * share, 30, Shrinks: true));
        Assert.Equal((1, false), (In(1).Scale, In(1).IsCut));
        Assert.InRange(In(.9f).Scale, .84f, .9f);
        Assert.True(In(.5f) is { IsCut: true, Scale: .8f, Lines: 1 } cut && cut.Size.Width <= whole * .5f);
    }

    [Fact]
    public void A_word_that_has_to_be_torn_gets_a_hyphen_and_leaves_no_bits()
    {
        const string Word = "Messingschürhaken";
        float Width(string text) => Fonts.Measure(text, Style).Width;
        // The width holds 16 of the 17 letters, which would leave a lone "n"; the break moves back
        // to give "Messingschürha-" and "ken".
        var torn = Fonts.Layout(Word, Style, new(Width("Messingschürhake"), 200, Wraps: true));
        Assert.Equal((2, Width("Messingschürha-")), (torn.Lines, torn.Size.Width));
    }

    [Fact]
    public void Letter_spacing_counts_between_letters_only()
    {
        var wide = Style with { Spacing = 10 };
        // Spacing 10 at size 20 adds 2 for each gap, and three letters have two gaps, hence 4.
        // Counting a gap after the last letter would give 6.
        Assert.Equal(Fonts.Measure("abc", Style).Width + 4, Fonts.Measure("abc", wide).Width, 3);
    }

    [Fact]
    public void The_caret_is_found_again_where_it_was_drawn()
    {
        const string text = "한글 <b>\n日本𠮷x";
        var layout = Fonts.Layout(text, Style, new(Plain: true));
        // Leaves out index 10, the middle of the surrogate pair, where no caret can stand. The
        // test for 0 comes first because text[i - 1] would fail there.
        foreach (int i in Enumerable.Range(0, text.Length + 1).Where(i => i == 0 || !char.IsHighSurrogate(text[i - 1])))
        {
            var caret = layout.CaretAt(i);
            Assert.Equal(i, layout.IndexAt(caret.X, caret.Y + 5));
        }
    }
}

/*
 * Lists the pictures of the interactive controls and paints them. All pairs a name and a size with
 * a painter and, for some, a border. The painters share no state that changes; they work from back
 * to front, so the order of their calls is part of the result. The hollow controls start from
 * Panels.Well, while Mark and Tick also serve Tokens for its signs.
 */
using SkiaSharp;
using Vantor.Engine;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Interface;

/// <summary>What answers to the finger or shows a value: buttons, tabs, toggles, fields, gauges, sliders.</summary>
internal static class Controls
{
    /// <summary>
    /// Each tone gives a raised and a pressed picture, so four make eight; "disabled" stays out
    /// because it has a single state. The word is both the key for Tone and part of the name.
    /// </summary>
    private static readonly string[] ButtonTones = ["primary", "accent", "secondary", "danger"];
    private static readonly string[] GaugeTones = ["health", "guard", "mana", "stamina", "experience", "accent", "primary", "hero"];
    private static readonly Padding ButtonEnds = new(22, 0, 22, 0);
    /// <summary>
    /// The 14 and the 4 differ because the tab has corners of radius 14 at its top and a straight
    /// foot.
    /// </summary>
    private static readonly Padding TabEdges = new(16, 14, 16, 4);
    private static readonly Padding FieldEnds = new(16, 0, 16, 0);
    private static readonly Padding GaugeEnds = new(12, 0, 12, 0);
    private static readonly Padding ScrollEnds = new(0, 6, 0, 6);

    /// <summary>
    /// Each read builds the whole list anew. GaugeBar_Yellow and GaugeBar_SkyBlue are drawn by the
    /// same calls as gauge_experience and gauge_mana, so a change to those tones shows in both.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        .. ButtonTones.SelectMany(tone => new Picture[]
        {
            new("button_" + tone, 96, 64, c => Button(c, 96, 64, Tone(tone), pressed: false, able: true), ButtonEnds),
            new($"button_{tone}_pressed", 96, 64, c => Button(c, 96, 64, Tone(tone), pressed: true, able: true), ButtonEnds),
        }),
        new("button_disabled", 96, 64, c => Button(c, 96, 64, Tone("disabled"), pressed: false, able: false), ButtonEnds),
        new("close", 48, 48, Close),

        new("tab_on", 100, 44, c => Tab(c, on: true), TabEdges),
        new("tab_off", 100, 44, c => Tab(c, on: false), TabEdges),

        new("toggle_off", 68, 32, c => Toggle(c, on: false)),
        new("toggle_on", 68, 32, c => Toggle(c, on: true)),
        new("checkbox_off", 32, 32, c => Panels.Well(c, 32, 32, 9)),
        new("checkbox_on", 32, 32, CheckedBox),
        new("radio_off", 32, 32, c => Panels.Well(c, 32, 32, 16)),
        new("radio_on", 32, 32, ChosenRadio),

        new("field", 80, 44, c => Panels.Well(c, 80, 44, 12), FieldEnds),
        new("field_focus", 80, 44, FieldInUse, FieldEnds),

        new("counter", 80, 36, c => Panels.Well(c, 80, 36, 18), new(20, 0, 20, 0)),
        new("gauge", 60, 20, c => Panels.Well(c, 60, 20, 10), GaugeEnds),
        new("gauge_lost", 60, 20, LostPart, GaugeEnds),
        .. GaugeTones.Select(tone => new Picture("gauge_" + tone, 60, 20, c => Fill(c, 60, 20, Tone(tone)), GaugeEnds)),
        new("GaugeBar_Yellow", 60, 20, c => Fill(c, 60, 20, Tone("experience")), GaugeEnds),
        new("GaugeBar_SkyBlue", 60, 20, c => Fill(c, 60, 20, Tone("mana")), GaugeEnds),
        new("gauge_ghost", 60, 20, c => c.Put(Box(0, 0, 60, 20, 10), Flat(Cream.Fade(.97f))), GaugeEnds),
        new("knob", 32, 32, c => Knob(c, 16, Rgb(0xFFF4DE))),
        new("scroll", 10, 60, c => c.Put(Box(0, 0, 10, 60, 5), Flat(Night.Fade(.5f))), ScrollEnds),
        new("scroll_thumb", 10, 60, ScrollThumb, ScrollEnds),
    ];

    private static void Button(SKCanvas c, float w, float h, Tone tone, bool pressed, bool able)
    {
        float r = MathF.Min(18, h * .3f);
        // The lip is the strip of dark body seen under the face. Raised, it is 6 and down is 0, so
        // the face ends at 58; pressed, it is 2 and down is 4, so the face ends at 62. The body
        // ends at 64 both times, and the button sinks without its foot moving.
        float lip = pressed ? 2 : 6;
        float down = 6 - lip;
        using var all = Box(0, down, w, h - down, r);
        using var face = Box(0, down, w, h - 6, r);
        if (able) c.Shadow(all, pressed ? 2 : 6, pressed ? 3 : 6, .6f);

        c.Put(all, Line(Ink, 6));
        c.Put(all, Down(0, h, tone.Dark, tone.Dark.Mix(Ink, .25f)));

        var dim = pressed ? CoolShade : tone.Base;
        c.Put(face, Down(0, h, tone.Light.Mix(dim, .25f), tone.Base.Mix(dim, .22f), tone.Base.Mix(tone.Dark, .3f)));

        bool shines = able && !pressed;
        var light = Box(5, down + 4, w - 10, (h - 6) * .42f, r * .7f);
        c.Put(light, Down(0, h * .45f, White.Fade(shines ? .42f : .12f), White.Fade(.06f)));
        c.Edge(face, 0, 1.8f, White.Fade(shines ? .75f : .25f));
        c.Edge(face, 0, -2, tone.Dark.Fade(.6f));
    }

    /// <summary>A round button of the same make.</summary>
    private static void Round(SKCanvas c, float x, float y, float r, Tone tone)
    {
        // For the close button (y 24, r 22) the body spans 2 to 48 and the face 1.5 to 43.5, which
        // leaves 4.5 of dark below as a lip.
        using var all = Oval(x, y + 1, r, r + 1);
        using var face = Oval(x, y - 1.5f, r, r - 1);
        c.Shadow(all, 4, 4, .6f);
        c.Put(all, Line(Ink, 6));
        c.Put(all, Flat(tone.Dark));
        c.Put(face, Down(y - r, y + r, tone.Light.Mix(tone.Base, .2f), tone.Base, tone.Base.Mix(tone.Dark, .3f)));
        c.Put(Oval(x, y - r * .48f, r * .68f, r * .34f), Down(y - r, y, White.Fade(.5f), White.Fade(.04f)));
        c.Edge(face, 0, 1.8f, White.Fade(.7f));
    }

    private static void Close(SKCanvas c)
    {
        Round(c, 24, 24, 22, Tone("danger"));
        Mark(c, Form("M16 15L32 31M32 15L16 31"), White, 5.5f);
    }

    /// <summary>A stroke of colour held by ink.</summary>
    public static void Mark(SKCanvas c, SKPath line, SKColor color, float width)
    {
        using var body = line.Thick(width);
        c.Put(body, Line(Ink, width * .9f));
        c.Put(body, Down(body.Bounds.Top, body.Bounds.Bottom, color.Mix(White, .35f), color));
        c.Edge(body, 0, 1, White.Fade(.6f));
        // Mark takes over the path it is given: callers hand in a fresh one and must not use it
        // afterwards.
        line.Dispose();
    }

    /// <summary>
    /// The path is drawn for a radius of one, then moved and sized. The stroke follows r too: 15
    /// gives a width of 5.1.
    /// </summary>
    public static void Tick(SKCanvas c, float x, float y, float r) =>
        Mark(c, Form("M-.62 .02L-.14 .52L.72 -.56").Moved(x, y, r), Better, r * .34f);

    private static void Tab(SKCanvas c, bool on)
    {
        using var full = Box(0, 0, 100, 64, 14);
        using var cut = Box(0, 0, 100, 44);
        // The full box is 20 taller than the tab, so cutting it at 44 removes the lower round
        // corners and keeps the upper ones.
        using var p = full.Op(cut, SKPathOp.Intersect);

        c.Save();
        // The clip ends at the foot, so the ink outline shows at the top and the sides but not
        // below.
        c.ClipRect(new(-8, -20, 108, 44));
        c.Put(p, Line(Ink, 6));
        c.Put(p, on ? Down(0, 44, Rgb(0x8F7DEA), Rgb(0x584AA4)) : Down(0, 44, Rgb(0x3B3076), Rgb(0x271E56)));
        c.Edge(p, 0, 2.4f, on ? Gold : Rim.Fade(.3f));
        c.Restore();
    }

    private static void Toggle(SKCanvas c, bool on)
    {
        Panels.Well(c, 68, 32, 16);
        if (on)
        {
            using var fill = Box(0, 0, 68, 32, 16);
            var t = Tone("primary");
            c.Put(fill, Down(0, 32, t.Dark, t.Base));
            c.Edge(fill, 0, 3, Ink.Fade(.4f), 1);
        }
        // Centres 16 and 52 lie equally far from the two ends of 68, and a knob of radius 14 keeps
        // a gap of 2 there.
        Knob(c, on ? 52 : 16, on ? Rgb(0xFFF4DE) : Faint);
    }

    private static void Knob(SKCanvas c, float x, SKColor color)
    {
        using var knob = Oval(x, 16, 14, 14);
        c.Shadow(knob, 2, 2);
        c.Solid(knob, color, 2.5f);
    }

    private static void CheckedBox(SKCanvas c)
    {
        Panels.Well(c, 32, 32, 9);
        Tick(c, 16, 15, 15);
    }

    private static void ChosenRadio(SKCanvas c)
    {
        Panels.Well(c, 32, 32, 16);
        c.Solid(Oval(16, 16, 9, 9), Gold, 2);
    }

    private static void FieldInUse(SKCanvas c)
    {
        using var p = Box(0, 0, 80, 44, 12);
        // The glow comes before the well, which covers its inner part; the gold line comes last,
        // or the well would cover half of it.
        c.Put(p, Blur(Gold.Fade(.6f), 6));
        Panels.Well(c, 80, 44, 12);
        c.Put(p, Line(Gold, 2));
    }

    private static void ScrollThumb(SKCanvas c)
    {
        using var p = Box(0, 0, 10, 60, 5);
        c.Put(p, Line(Ink, 2));
        c.Put(p, Ramp(new(0, 0), new(10, 0), Rgb(0xA796F0), Rgb(0x6354CF)));
        c.Edge(p, 1, 1, White.Fade(.4f));
    }

    /// <summary>What a fighter has lost: wine red, so that it differs from the blood and from the shield.</summary>
    private static void LostPart(SKCanvas c)
    {
        using var p = Box(0, 0, 60, 20, 10);
        c.Put(p, Line(Ink, 7));
        c.Put(p, Down(0, 20, Rgb(0x3A0A26), Rgb(0x7A1B44)));
        c.Edge(p, 0, 3, Ink.Fade(.55f), 1);
        c.Edge(p, 0, -1.4f, Rgb(0xE5708F).Fade(.5f));
    }

    private static void Fill(SKCanvas c, float w, float h, Tone tone)
    {
        // Half the height as radius makes the ends full rounds. At 60 by 20 the bar matches the
        // "gauge" well in size and shape, and it draws no ink outline of its own.
        using var bar = Box(0, 0, w, h, h / 2);
        c.Put(bar, Down(0, h, tone.Light, tone.Base, tone.Dark.Mix(tone.Base, .4f)));
        c.Edge(bar, -1.5f, 0, tone.Dark.Fade(.5f));
        c.Put(Box(5, h * .16f, w - 10, h * .24f, h * .12f), Flat(White.Fade(.5f)));
    }
}

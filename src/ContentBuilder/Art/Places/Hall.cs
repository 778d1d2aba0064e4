/*
 * Paints the lobby, the rooms that open off it and the loose pieces that belong to them, as vector
 * drawings on a SkiaSharp canvas. Parts lists the loose pieces as pictures, each a name, a size
 * and a paint action; Paint, PaintArena and the Paint methods for single rooms fill a whole
 * Landscape-sized scene instead. Small rooms go through Room and large ones through Inside: both
 * lay wall and floor, call a furnish action with the y on which things stand, and then lay
 * lamplight over the result. The two halls share Walls, Window and the carpets' light in the same
 * way. Later strokes cover earlier ones, so the order of calls is the depth of the picture.
 */
using SkiaSharp;
using Vantor.ContentBuilder.Art.Figures;
using static Vantor.ContentBuilder.Art.Brush;
using static Vantor.ContentBuilder.Art.Palette;

namespace Vantor.ContentBuilder.Art.Places;

/// <summary>The lobby: a hall with a gate, and the rooms that open into it as pictures of their own.</summary>
internal static class Hall
{
    /// <summary>
    /// The furnish methods place things by fixed x within these 336 units, and Curtain takes
    /// exactly half of them, so a new width means going through all of these by hand.
    /// </summary>
    public const float RoomWidth = 336, RoomHeight = 148;
    /// <summary>
    /// A race gate is Gate drawn for a box 320 wide and scaled by 208 / 320 = .65, which brings its
    /// foot from 444 to about 289 of the 293 units of height. The pitch is the distance between
    /// lanes in PaintArena; 212 leaves 4 units between neighbouring gates of width 208.
    /// </summary>
    private const float RaceGateWidth = 208, RaceGateHeight = 293, RaceGatePitch = 212;
    private static readonly SKColor Stone = Rgb(0x6C5FA8), Wood = Rgb(0x8A5038);

    /// <summary>
    /// Each row yields two pictures in Parts, a room and its curtain, joined by the name after the
    /// prefix and coloured from the one paper value. Rooms that have no curtain stand in Parts
    /// itself and not here.
    /// </summary>
    private static readonly (string Name, uint Paper, Action<SKCanvas, float> Furnish)[] Rooms =
    [
        ("character", 0x2F8A8A, Wardrobe), ("equipment", 0x4468B8, Armoury), ("workshop", 0xB0562F, Forge), ("library", 0x7A4BB0, Library), ("shop", 0xC08A2B, Shop), ("arena", 0x3C9A5C, Arena),
    ];

    /// <summary>
    /// Each read builds the list anew, but nothing is drawn until the paint action of a picture
    /// runs. Of the two lamp posts the one named lit passes null and the other a colour, so null
    /// must not be read here as in Landscape.Lamps, where it means unlit.
    /// </summary>
    public static IEnumerable<Picture> Parts =>
    [
        .. Rooms.SelectMany(room => new[] { Room("room_" + room.Name, room.Paper, room.Furnish), new Picture("curtain_" + room.Name, RoomWidth / 2, RoomHeight, c => Curtain(c, room.Paper)) }),
        Room("room_craft", 0xB8506A, Kitchen), Room("room_cinema", 0x3F4F9A, Cinema), Room("room_pass", 0x5A58C0, Gifts), Room("room_festival", 0xB0468A, Festival),
        new("book_cards", 270, 350, c => Book(c, Rgb(0xB8324E))), new("book_gear", 270, 350, c => Book(c, Rgb(0x2F5FB8))), new("book_snacks", 270, 350, c => Book(c, Rgb(0x2C8A62))),
        new("house", 372, 540, House),
        new("signpost", 148, 136, c => { c.Put(Oval(72, 132, 46, 7), Blur(Ink.Fade(.6f), 2.5f)); c.Solid(Box(66, 12, 13, 122, 3), Wood, 4); c.Solid(Form("M4 2H132L148 29L132 56H4Q8 29 4 2Z"), Wood.Mix(WarmLight, .18f), 5); }),
        new("lamp_post", 84, 250, c => LampPost(c, Rgb(0x6A5A94))), new("lamp_post_lit", 84, 250, c => LampPost(c, null)),
        new("gate_swirl", 300, 300, Swirl), new("race_gate", RaceGateWidth, RaceGateHeight, c => { c.Scale(RaceGateWidth / 320); Gate(c, 160, 444); }),
        new("gate_light", 260, 380, c => c.Put(Oval(130, 190, 118, 176), Blur(Rgb(0xFFE7B0).Fade(.55f), 18))),
    ];

    /// <summary>The timber in which the rooms of one side stand, three above each other.</summary>
    private static void House(SKCanvas c)
    {
        // The beams lie over the frame and are 14 thick, so between them stay openings of 162, 162
        // and 156 units, enough for rooms that are 148 high and, at 336, narrower than the frame.
        using var frame = Box(6, 10, 360, 522, 14);
        c.Shadow(frame, 12, 10, .7f); c.Solid(frame, Wood.Mix(Ink, .22f), 5);
        foreach (float y in new[] { 2f, 178, 354, 524 })
        {
            using var beam = Box(0, y, 372, 14, 5); c.Solid(beam, Wood.Mix(WarmLight, .1f), 4);
            foreach (float x in new[] { 9f, 363 }) c.Put(Oval(x, y + 7, 2.6f, 2.6f), Flat(Gold.Mix(Brown, .3f)));
        }
    }

    /// <summary>The left half of what hangs before a room that is still closed.</summary>
    private static void Curtain(SKCanvas c, uint paper)
    {
        // The cloth and its bands run to w + 1, one unit past the picture, so that its right edge,
        // where the two halves meet, is fully covered.
        const float w = RoomWidth / 2, h = RoomHeight; var cloth = Rgb(paper).Mix(Rgb(0x6A2E9A), .34f);
        c.Put(Box(0, 0, w + 1, h), Down(0, h, cloth.Mix(Ink, .3f), cloth.Mix(Ink, .55f)));
        for (int i = 0; i < 6; i++)
        {
            // Folds are about 30 wide but stand 28 apart, so each laps over the one before and no
            // gap opens. The first starts at -2 and the last, at 138, ends at 168, the full width.
            float x = i * 28 - 2;
            using var fold = Form("M0-6H30C27 50 32 100 29 150H1C-3 100 3 50 0-6Z").Moved(x, 0);
            c.Put(fold, Ramp(new(x, 0), new(x + 30, 0), cloth.Mix(Ink, .42f), cloth.Mix(WarmLight, .16f), cloth, cloth.Mix(Ink, .5f)));
        }
        c.Put(Box(0, h - 13, w + 1, 4), Flat(Gold.Mix(Brown, .15f))); c.Put(Box(0, h - 13, w + 1, 1.5f), Flat(Cream.Fade(.6f)));
        // The scallops along the top come after the folds to hide their upper ends: five pieces 36
        // wide at steps of 35, from -4 to 172.
        for (int i = 0; i < 5; i++) c.Solid(Form("M0-8H36V12Q18 30 0 12Z").Moved(i * 35 - 4, 0), cloth.Mix(WarmLight, .06f), 2.5f);
        c.Put(Box(0, 0, w + 1, h), Down(0, h, Night.Fade(.1f), Night.Fade(0), Night.Fade(.35f)));
    }

    private static void LampPost(SKCanvas c, SKColor? light)
    {
        c.Put(Oval(36, 246, 34, 6), Blur(Ink.Fade(.6f), 2.5f));
        // Post, foot and arm do not depend on the light; the value goes unread to Lantern, which
        // hangs at the free end of the arm.
        c.Solid(Box(20, 16, 11, 230, 4), Stone.Mix(Ink, .25f), 4); c.Solid(Box(12, 232, 27, 14, 4), Stone, 4); c.Solid(Box(20, 12, 44, 9, 4), Stone.Mix(Ink, .1f), 4);
        c.Lantern(56, 20, light);
    }

    /// <summary>Light that turns in the gate. Its arms end softly, so it needs no frame.</summary>
    private static void Swirl(SKCanvas c)
    {
        for (int arm = 0; arm < 6; arm++)
            for (int i = 4; i < 60; i++)
            {
                // Six arms start 60 degrees apart. The strength is a half sine over the length of
                // an arm: about .21 at i = 4, 1 at i = 30 and .05 at i = 59, which makes both ends
                // fade. The outermost dot reaches 131.9 + 15.8 = 147.7 from the centre, just
                // within the 150 that the picture has.
                float a = i * .085f + arm * MathF.PI / 3, r = 8 + i * 2.1f, strength = MathF.Sin(MathF.PI * i / 60);
                c.Put(Oval(150 + r * MathF.Cos(a), 150 + r * MathF.Sin(a), 4 + i * .2f, 4 + i * .2f), Blur(Rgb(0xFFF3D0).Fade(.13f * strength), 5));
            }
        c.Put(Oval(150, 150, 34, 34), Blur(Rgb(0xFFFBE8).Fade(.8f), 16));
    }

    /// <summary>One room, seen through its cut wall.</summary>
    private static Picture Room(string name, uint paper, Action<SKCanvas, float> furnish) => new(name, RoomWidth, RoomHeight, c =>
    {
        const float w = RoomWidth, h = RoomHeight, floor = h - 30, mid = w / 2; var wall = Rgb(paper);
        // The strokes round the hole are centred on its edge, and the wall painted afterwards
        // covers their inner half. What stays is a rim outside the opening, 6 units of ink with 3
        // of stone on it.
        using var hole = Box(0, 0, w, h, 14);
        c.Shadow(hole, 6, 6); c.Put(hole, Line(Ink, 12)); c.Put(hole, Line(Stone.Mix(WarmLight, .25f), 6));
        c.Inside(hole, () =>
        {
            c.Put(Box(0, 0, w, h), Radial(mid, 20, w * .62f, wall.Mix(WarmLight, .5f), wall, wall.Mix(CoolShade, .62f)));
            for (float x = 14; x < w; x += 28) c.Put(Box(x, 0, 1.5f, h), Flat(Ink.Fade(.12f)));
            c.Put(Box(0, floor - 30, w, 30), Down(floor - 30, floor, Wood.Mix(Ink, .28f), Wood.Mix(Ink, .5f))); c.Put(Box(0, floor - 32, w, 4), Flat(Wood.Mix(WarmLight, .35f)));
            c.Put(Box(0, floor, w, 40), Down(floor, floor + 34, Wood.Mix(WarmLight, .34f), Wood.Mix(Ink, .2f)));
            // Floor joints stand 24 apart at the wall and 34 apart at the front, which gives the
            // floor its depth. They end at y 152, below the room's 148, and are cut off by the
            // hole.
            for (int i = -9; i < 10; i++) c.Put(Poly(new(mid + i * 24, floor), new(mid + i * 34, floor + 34)), Line(Ink.Fade(.25f), 1.5f));
            // Feet stand at 126, 8 units in front of the line where wall and floor meet. The call
            // sits between the floor and the light, so that the cone of the lamp and the shade at
            // the edges fall on the furniture too.
            furnish(c, floor + 8);
            c.Put(Poly(new(mid - 10, 0), new(mid + 10, 0), new(mid + w * .34f, floor + 20), new(mid - w * .34f, floor + 20)), Blur(WarmLight.Fade(.13f), 9));
            c.Put(Form("M0 0v8").Moved(mid, 0), Line(Ink, 3)); c.Solid(Form("M-15 18L-7 7H7L15 18Z").Moved(mid, 0), Gold, 2.5f); c.Glow(mid, 21, 64, Rgb(0xFFC66B), .85f); c.Put(Oval(mid, 20, 7, 4), Flat(White));
            c.Edge(hole, 0, 9, Night.Fade(.5f), 5); c.Edge(hole, 7, 0, Night.Fade(.35f), 5); c.Edge(hole, -7, 0, Night.Fade(.35f), 5);
        });
    });


    /// <summary>
    /// The y at which wall and floor meet in the large rooms. Inside hands its furnish action a
    /// value 18 lower on the screen, 390, but several rugs, rails and tables use absolute y and
    /// would not follow a change made here.
    /// </summary>
    public const float RoomFloor = 372;

    private static void Bricks(SKCanvas c, SKPath shape, float x, float y, float w, float h) => c.Inside(shape, () =>
    {
        // A course is 24 high and a brick 44 long; odd rows start 22 further right, so the upright
        // joints alternate. Joints may run past the area, since the shape cuts them off.
        for (int row = 0; row * 24 < h; row++) { c.Put(Box(x, y + row * 24, w, 2.5f), Flat(Ink.Fade(.24f))); for (float at = x + (row & 1) * 22; at < x + w; at += 44) c.Put(Box(at, y + row * 24, 2.5f, 24), Flat(Ink.Fade(.24f))); }
    });

    /// <summary>A fire behind its opening, and its light on the floor before it.</summary>
    private static void Fire(SKCanvas c, SKPath mouth, float x, float floor, float size)
    {
        // Mouth is given in the same coordinates as x and floor, not relative to them, so the
        // caller must move it to the spot itself. The ink goes first and keeps only its outer half
        // once the glow fills the opening.
        c.Put(mouth, Line(Ink, 12)); c.Put(mouth, Radial(x, floor - size * .4f, size * 1.3f, Rgb(0xFFC25A), Rgb(0xE8622B), Rgb(0x7A2420), Rgb(0x2A0F1E)));
        // The two small flames come before the large one, which overlaps them in the middle. The
        // edge shade is last, so the flames seem to burn behind the opening.
        c.Inside(mouth, () => { c.Prop("fire", x - size * .44f, floor - size * .3f, size * .66f); c.Prop("fire", x + size * .44f, floor - size * .3f, size * .66f); c.Prop("fire", x, floor - size * .46f, size); c.Edge(mouth, 0, 9, Ink.Fade(.5f), 5); });
        // A round glow pressed to 24 percent of its height reads as light lying on the floor: size
        // 104 gives a radius of 208 across and about 50 in depth.
        c.At(x, floor + 34, () => { c.Scale(1, .24f); c.Glow(0, 0, size * 2f, Rgb(0xFF8A2B), .8f); });
    }

    /// <summary>A thick book that stands upright and shows its cover.</summary>
    private static void Book(SKCanvas c, SKColor cover)
    {
        // The pages reach to x 258 and the cover only to 244, which leaves a strip of 14 where the
        // paper shows. The five thin lines that follow stand in that strip, from 246 to about 257.
        using var pages = Box(18, 8, 240, 330, 8); c.Shadow(pages, 10, 10, .6f); c.Solid(pages, Rgb(0xF0DFBC), 5);
        for (int i = 0; i < 5; i++) c.Put(Box(246 + i * 2.4f, 14, 1, 318), Flat(Brown.Fade(.35f)));
        using var front = Box(6, 4, 238, 336, 12); c.Solid(front, cover, 5);
        c.Inside(front, () => { c.Put(Box(6, 4, 34, 336), Ramp(new(6, 0), new(40, 0), cover.Mix(Ink, .45f), cover.Mix(WarmLight, .15f), cover.Mix(Ink, .3f))); foreach (float y in new[] { 40f, 92, 244, 296 }) c.Put(Box(6, y, 34, 7), Down(y, y + 7, Gold.Mix(White, .3f), Gold.Mix(Brown, .4f))); c.Put(Box(40, 4, 3, 336), Flat(Ink.Fade(.35f))); });
        // Frame, corner diamonds and the round light share one layout: the diamonds sit on the
        // corners of this box, and the light is centred on its middle, x 142. Move them together.
        c.Put(Box(54, 18, 176, 308, 10), Line(Ink.Fade(.3f), 6)); c.Put(Box(54, 18, 176, 308, 10), Line(Gold, 3));
        foreach (var (x, y) in new[] { (54f, 18f), (230, 18), (54, 326), (230, 326) }) c.Solid(Diamond(x, y, 10, 10), Gold, 2.5f);
        c.Put(Oval(142, 140, 76, 76), Radial(142, 140, 80, cover.Mix(WarmLight, .55f).Fade(.8f), cover.Fade(0)));
    }

    /// <summary>A room as one stands in it: its wall above, much floor below for what lies over it.</summary>
    private static void Inside(SKCanvas c, uint paper, float lamp, Action<SKCanvas, float> furnish)
    {
        // This method paints a whole scene and is not the Inside called on a canvas, which
        // confines painting to a shape. Lamp is the x of the hanging lamp; wall light, floor
        // joints, glow and beam are all centred on it, so it decides where the eye goes.
        const float left = Landscape.Left, width = Landscape.Width, top = Landscape.Top, floor = RoomFloor; var wall = Rgb(paper).Mix(Rgb(0x4A2E86), .22f);
        c.Put(Box(left, top, width, floor - top), Radial(lamp, 120, 760, wall.Mix(WarmLight, .42f), wall, wall.Mix(CoolShade, .6f), wall.Mix(CoolShade, .8f)));
        for (float x = left + 12; x < left + width; x += 62) { c.Put(Box(x, top, 3, floor - top), Flat(Ink.Fade(.13f))); c.Put(Box(x + 3, top, 1.5f, floor - top), Flat(WarmLight.Fade(.06f))); }
        c.Put(Box(left, floor - 64, width, 64), Down(floor - 64, floor, Wood.Mix(Ink, .22f), Wood.Mix(Ink, .5f)));
        for (float x = left + 43; x < left + width; x += 124) c.Put(Box(x, floor - 50, 104, 38, 5), Line(Ink.Fade(.22f), 3));
        c.Put(Box(left, floor - 70, width, 9), Flat(Wood.Mix(WarmLight, .34f))); c.Put(Box(left, floor - 61, width, 3), Flat(Ink.Fade(.45f)));
        c.Put(Box(left, floor, width, 500), Down(floor, 720, Wood.Mix(WarmLight, .24f), Wood.Mix(Rgb(0x3A1E58), .5f), Rgb(0x2A1648)));
        for (int i = -22; i < 23; i++) c.Put(Poly(new(lamp + i * 52, floor), new(lamp + i * 150, 842)), Line(Ink.Fade(.24f), 2.5f));
        // The gaps between these cross lines grow towards the viewer, 38, 56, 76, 98 and 116, to
        // match the joints that spread from 52 apart at the wall to 150 at the bottom.
        foreach (float y in new[] { 396f, 434, 490, 566, 664, 780 }) c.Put(Box(left, y, width, 2), Flat(Ink.Fade(.16f)));
        c.Put(Box(left, floor - 2, width, 4), Flat(Ink.Fade(.5f)));
        c.At(lamp, floor + 40, () => { c.Scale(1, .2f); c.Glow(0, 0, 420, Rgb(0xFFB46A), .6f); });
        // Furniture comes after the light on the floor and before the beam, the lamp and the
        // vignette. Anything drawn by the action therefore lies under the haze of the lamp and is
        // darkened towards the edges with the rest.
        furnish(c, floor + 18);
        c.Put(Poly(new(lamp - 26, 86), new(lamp + 26, 86), new(lamp + 300, floor + 60), new(lamp - 300, floor + 60)), Blur(WarmLight.Fade(.08f), 22));
        c.Put(Box(lamp - 2, top, 4, 66 - top), Flat(Ink)); c.Solid(Form("M-38 100L-18 66H18L38 100Z").Moved(lamp, 0), Gold, 5); c.Glow(lamp, 106, 170, Rgb(0xFFC66B), .8f); c.Put(Oval(lamp, 101, 19, 8), Flat(White));
        c.Vignette(.5f);
    }

    /// <summary>
    /// The prop is set .47 of its size above the floor line and its shadow on the line: size 100 on
    /// floor 390 gives y 343. Use this for things that stand; those that hang or lie on a shelf
    /// call Prop directly and get no shadow.
    /// </summary>
    internal static void Big(SKCanvas c, string prop, float x, float floor, float size, float turn = 0) { c.Put(Oval(x, floor, size * .42f, size * .07f), Blur(Ink.Fade(.55f), 5)); c.Prop(prop, x, floor - size * .47f, size, turn); }

    public static void PaintWorkshop(SKCanvas canvas) => Inside(canvas, 0xB0562F, 485, (c, f) =>
    {
        var brick = Rgb(0x8A5A78);
        // The chimney ends at y 200 and the crown of the furnace reaches up to 182, so the
        // furnace, painted after it, hides the joint.
        c.Solid(Box(228, -130, 96, 330, 4), brick.Mix(Ink, .3f), 6); Bricks(c, Box(228, -130, 96, 330, 4), 226, -130, 100, 330);
        using var body = Form("M-98 0V-150Q0-266 98-150V0Z").Moved(276, f); c.Solid(body, brick, 6); Bricks(c, body, 176, f - 240, 200, 240);
        c.Solid(Box(168, f - 14, 216, 18, 5), Stone, 5);
        // The floor of the fire is f - 14, level with the lower edge of the mouth and with the top
        // of the stone plinth painted just before.
        Fire(c, Form("M-60-14V-104Q0-172 60-104V-14Z").Moved(276, f), 276, f - 14, 104);
        c.Solid(Box(640, f - 226, 150, 12, 4), Wood, 4); c.Prop("hammer", 668, f - 196, 62, -10); c.Prop("wrench", 716, f - 196, 56, 8); c.Prop("axe", 764, f - 192, 62);
        c.Put(Oval(485, f + 26, 120, 14), Blur(Ink.Fade(.6f), 6)); c.Solid(Box(432, f - 30, 106, 58, 8), Wood, 6); c.Put(Box(436, f - 12, 98, 5), Flat(Ink.Fade(.4f))); c.Emblem("anvil", 485, f - 78, 178, Tone("normal"));
        // The scene is painted from -200 to 1480 while the screen shows 0 to 1280. Things at x -90
        // or 1380 thus appear only in wider windows, and nothing needed should stand there.
        Big(c, "bucket", 60, f + 10, 90); Big(c, "amphora", 1000, f, 120); Big(c, "toolbox", 1380, f, 110); Big(c, "basket", -90, f, 110);
    });

    public static void PaintWardrobe(SKCanvas canvas) => Inside(canvas, 0x2F8A8A, 502, (c, f) =>
    {
        c.Solid(Box(196, f - 258, 202, 10, 4), Wood, 4);
        foreach (var (x, prop) in new[] { (222f, "coat"), (272, "kimono"), (322, "scarf"), (372, "top-hat") }) { c.Put(Poly(new(x, f - 250), new(x, f - 236)), Line(Ink, 3)); c.Prop(prop, x, f - 208, 60); }
        // The frame is filled whole and the glass laid on it 14 units further in, so the frame
        // shows as a ring. The slanted streaks are longer than the glass and rely on it to cut
        // them.
        using var mirror = Box(632, f - 266, 132, 250, 60); c.Put(Oval(698, f + 4, 90, 12), Blur(Ink.Fade(.55f), 5)); c.Solid(Box(640, f - 24, 116, 24, 6), Wood, 5); c.Solid(mirror, Gold.Mix(Brown, .2f), 6);
        using var glass = Box(646, f - 252, 104, 222, 48); c.Put(glass, Down(f - 252, f - 30, Rgb(0xDFF6FF), Rgb(0x7FB4D8), Rgb(0x4A7FA8)));
        c.Inside(glass, () => { foreach (var (x, wide) in new[] { (676f, 22f), (714, 8) }) c.Put(Poly(new(x, f - 260), new(x + wide, f - 260), new(x + wide - 70, f - 20), new(x - 70, f - 20)), Flat(White.Fade(.28f))); });
        // The rug is four ovals round the lamp's x, 502: shadow, cloth, gold ring, inner field.
        // Their y is absolute and does not follow f.
        c.Put(Oval(502, 534, 236, 52), Flat(Ink.Fade(.4f))); c.Put(Oval(502, 530, 230, 48), Flat(Rgb(0x2A6A78))); c.Put(Oval(502, 530, 204, 40), Line(Gold.Fade(.8f), 4)); c.Put(Oval(502, 530, 150, 28), Flat(Rgb(0x3A8A92)));
        Big(c, "potted-plant", 214, f + 12, 120); Big(c, "potted-plant", 1360, f, 120); Big(c, "couch-and-lamp", -130, f, 130);
    });

    public static void PaintArmoury(SKCanvas canvas) => Inside(canvas, 0x4468B8, 142, (c, f) =>
    {
        // Rail, cords and weapons use absolute y: the cords start at 96 behind the lower edge of
        // the rail and end at 112, where the weapons hang from 132. A new weapon needs only a row
        // with its x, 100 from the next.
        c.Solid(Box(300, 90, 480, 9, 4), Wood, 4);
        foreach (var (x, prop) in new[] { (340f, "crossed-swords"), (440, "axe"), (540, "shield"), (640, "bow-and-arrow"), (740, "dagger") }) { c.Put(Poly(new(x, 96), new(x, 112)), Line(Ink, 3)); c.Prop(prop, x, 132, 62); }
        c.Put(Oval(150, f + 178, 150, 18), Blur(Ink.Fade(.4f), 8));
        Big(c, "amphora", 1340, f, 120);
    });

    public static void PaintKitchen(SKCanvas canvas) => Inside(canvas, 0xB8506A, 960, (c, f) =>
    {
        c.Solid(Box(660, f - 290, 190, 12, 4), Wood, 5); c.Prop("garlic", 692, f - 260, 48); c.Prop("hot-pepper", 754, f - 256, 52); c.Prop("onion", 814, f - 260, 48);
        c.Solid(Box(1050, f - 246, 190, 12, 4), Wood, 5); c.Prop("honey-pot", 1086, f - 276, 56); c.Prop("teapot", 1148, f - 276, 58); c.Prop("jar", 1206, f - 276, 54);
        var tiles = Rgb(0x5A7FA8); using var stove = Box(780, f - 78, 360, 96, 8); c.Put(Oval(960, f + 18, 200, 14), Blur(Ink.Fade(.5f), 6)); c.Solid(stove, tiles, 6);
        // Joints divide the stove, 360 by 96, into tiles about 30 wide and 26 high. The counts
        // stop before the far edge, so the outline is not doubled.
        c.Inside(stove, () => { for (int i = 1; i < 12; i++) c.Put(Box(780 + i * 30, f - 78, 2, 96), Flat(Ink.Fade(.2f))); for (int i = 1; i < 4; i++) c.Put(Box(780, f - 78 + i * 26, 360, 2), Flat(Ink.Fade(.2f))); });
        c.Solid(Box(758, f - 98, 404, 24, 8), Stone.Mix(WarmLight, .25f), 6);
        // Fire must follow the tiles, because its opening is painted over them. Its glow falls on
        // the floor 34 units below the mouth, in front of the stove.
        Fire(c, Box(884, f - 62, 152, 66, 16), 960, f + 4, 56);
        c.Put(Oval(330, 610, 250, 62), Flat(Ink.Fade(.4f))); c.Put(Oval(330, 606, 244, 58), Flat(Rgb(0x9A3560))); c.Put(Oval(330, 606, 216, 48), Line(Gold.Fade(.8f), 4)); c.Put(Oval(330, 606, 160, 34), Flat(Rgb(0xB8486E)));
        // The basket is painted first and the food over it. The y values differ by a few units,
        // and those nearer the viewer have the larger ones.
        Big(c, "basket", 240, 618, 150); Big(c, "onion", 330, 636, 62); Big(c, "hot-pepper", 384, 626, 70, 20); Big(c, "garlic", 440, 632, 58); Big(c, "honey-pot", 400, 596, 84);
        Big(c, "basket", 1216, f + 12, 100);
    });

    public static void PaintLibrary(SKCanvas canvas) => Inside(canvas, 0x7A4BB0, 640, (c, f) =>
    {
        // Each case is 110 wide and scaled by 1.9, thus 209 units, set 220 apart. Three on the
        // left end at 469 and three on the right begin at 782; the space between is for the window
        // at 640. Different seeds keep the cases from showing the same books.
        foreach (var (x, seed) in new[] { (-180f, 5), (40, 3), (260, 9), (782, 8), (1002, 12), (1222, 2) }) c.At(x, f - 300, () => { c.Scale(1.9f); Books(c, 0, 0, 110, 4, seed); });
        Window(c, 640, 250);
        // Shadow and legs come before the table top, which covers the upper ends of the legs. The
        // legs run to y 860, past the painted area, so that no foot is seen.
        c.Put(Box(70, 560, 1140, 60), Blur(Ink.Fade(.55f), 16)); c.Solid(Box(130, 600, 44, 260, 6), Wood.Mix(Ink, .25f), 6); c.Solid(Box(1106, 600, 44, 260, 6), Wood.Mix(Ink, .25f), 6);
        c.Solid(Box(100, 640, 1080, 34, 4), Wood.Mix(Ink, .2f), 6); c.Solid(Box(70, 566, 1140, 84, 12), Wood.Mix(WarmLight, .18f), 6); c.Put(Box(76, 572, 1128, 14, 6), Flat(WarmLight.Fade(.18f))); c.Put(Box(80, 640, 1120, 3), Flat(Gold.Fade(.7f)));
        Big(c, "candle", 124, 578, 120); c.Glow(124, 470, 130, Rgb(0xFFC66B), .8f);
    });

    private static void Foot(SKCanvas c, float x, float y, float r) => c.Put(Oval(x, y, r, r * .18f), Blur(Ink.Fade(.6f), 2.5f));
    /// <summary>
    /// The counterpart of Big for small rooms: the same .47 lift, but a shadow made by Foot, which
    /// is rounder and less blurred to suit the scale.
    /// </summary>
    private static void Place(SKCanvas c, string prop, float x, float floor, float size, float turn = 0) { Foot(c, x, floor, size * .4f); c.Prop(prop, x, floor - size * .47f, size, turn); }

    private static void Wardrobe(SKCanvas c, float f)
    {
        // A smaller floor value puts a thing further back, here the kimono by 6 units.
        Place(c, "mirror", 66, f, 84); Place(c, "kimono", 144, f - 6, 70);
        Place(c, "potted-plant", 300, f, 62);
    }

    private static void Armoury(SKCanvas c, float f)
    {
        // Weapons on the shelf go through Prop, as they have no shadow on the floor. The chest is
        // an emblem and not a prop, so Foot is called for it by hand, before it is drawn.
        c.Solid(Box(26, f - 66, 170, 10, 4), Wood, 3); c.Prop("crossed-swords", 62, f - 62, 66); c.Prop("bow-and-arrow", 128, f - 62, 58); c.Prop("shield", 180, f - 60, 58);
        Foot(c, 284, f, 40); c.Emblem("locked-chest", 284, f - 34, 78, Tone("blessing"));
    }

    private static void Forge(SKCanvas c, float f)
    {
        c.Solid(Form("M-40 0V-58Q0-104 40-58V0Z").Moved(64, f), Stone, 4); c.Put(Form("M-24-3V-44Q0-70 24-44V-3Z").Moved(64, f), Flat(Ink));
        c.Glow(64, f - 24, 90, Rgb(0xFF8A2B), 1); c.Prop("fire", 64, f - 26, 40); Foot(c, 156, f, 40); c.Emblem("anvil", 156, f - 30, 74, Tone("normal")); c.Prop("hammer", 168, f - 72, 44, -14); Place(c, "toolbox", 298, f, 58);
    }

    private static void Books(SKCanvas c, float x, float y, float w, int rows, int seed)
    {
        // The seed fixes the whole case, and books take their numbers from one sequence. One more
        // or one fewer draw inside the loop changes each book after it, in the rows below too.
        var r = new Random(seed); c.Solid(Box(x, y, w, rows * 36 + 6, 4), Wood.Mix(Ink, .15f), 3.5f);
        SKColor[] covers = [Tone("attack").Base, Tone("defence").Base, Tone("blessing").Base, Tone("utility").Base, Tone("ailment").Base, Cream];
        for (int i = 0; i < rows; i++)
        {
            c.Put(Box(x + 5, y + 5 + i * 36, w - 10, 31, 2), Flat(Ink.Fade(.75f)));
            // The step is made inside the body, by the book's width plus 1 or by 9 for a gap; a
            // path through the loop that adds nothing would never end. The limit of 16 leaves room
            // for the widest book, under 12, inside the case.
            for (float at = x + 7; at < x + w - 16;)
            {
                float bw = 6 + r.NextSingle() * 6, bh = 20 + r.NextSingle() * 9;
                // About one place in eight stays empty. Width and height are already drawn by then
                // but the cover is not, so a gap uses three numbers and a book four.
                if (r.NextSingle() < .12f) { at += 9; continue; }
                var cover = covers[r.Next(6)].Mix(CoolShade, .18f);
                // Books stand on the bottom of their niche, at y + 36 within the row, and grow
                // upwards. Heights from 20 to 29 fit under the niche's 31.
                c.Put(Box(at, y + 36 + i * 36 - bh, bw, bh, 1.5f), Ramp(new(at, 0), new(at + bw, 0), cover.Mix(White, .25f), cover, cover.Mix(Ink, .4f))); c.Put(Box(at, y + 40 + i * 36 - bh, bw, 2), Flat(Gold.Fade(.8f)));
                at += bw + 1;
            }
        }
    }

    private static void Library(SKCanvas c, float f)
    {
        Books(c, 22, f - 80, 104, 2, 3); Books(c, 230, f - 80, 88, 2, 8);
        c.Solid(Box(142, f - 34, 74, 8, 3), Wood, 3); c.Solid(Box(150, f - 26, 7, 26, 1), Wood, 3); c.Solid(Box(201, f - 26, 7, 26, 1), Wood, 3); c.Prop("open-book", 172, f - 50, 42); c.Prop("candle", 204, f - 51, 34);
    }

    private static void Shop(SKCanvas c, float f)
    {
        // Eight strips of 26 make an awning from 24 to 232, a little narrower than the counter,
        // which runs from 20 to 236.
        for (int i = 0; i < 8; i++) c.Solid(Form("M0 0h26v20q-13 14-26 0Z").Moved(24 + i * 26, f - 92), i % 2 == 0 ? Rgb(0xE8486A) : Cream, 2.5f);
        // The goods are drawn before the counter so that its top, at f - 28, hides their lower
        // ends and they seem to stand behind it.
        c.Prop("gem-stone", 62, f - 43, 40); c.Prop("test-tube", 112, f - 47, 42); c.Prop("crystal-ball", 162, f - 48, 42); c.Prop("key", 206, f - 44, 36);
        c.Solid(Box(20, f - 28, 216, 28, 5), Wood, 4); c.Put(Box(30, f - 15, 196, 2), Flat(Gold)); Place(c, "money-bag", 284, f, 72);
    }

    private static void Arena(SKCanvas c, float f)
    {
        // Steps of 22, 40 and 16 units make the podium. The height of each award is its step plus
        // about half its own size, so a change to a step must be carried over: the trophy stands
        // at 40 + 28 = 68.
        c.Solid(Box(38, f - 22, 62, 22, 3), Stone, 3.5f); c.Solid(Box(100, f - 40, 66, 40, 3), Stone.Mix(WarmLight, .2f), 3.5f); c.Solid(Box(166, f - 16, 62, 16, 3), Stone, 3.5f);
        c.Prop("2nd-place-medal", 69, f - 44, 40); c.Prop("trophy", 133, f - 68, 54); c.Prop("3rd-place-medal", 197, f - 37, 38); Place(c, "chequered-flag", 282, f, 72);
    }

    private static void Kitchen(SKCanvas c, float f)
    {
        c.Solid(Box(22, f - 36, 128, 36, 4), Stone.Mix(WarmLight, .2f), 4); c.Put(Box(36, f - 25, 30, 20, 4), Flat(Ink)); c.Glow(51, f - 14, 34, Rgb(0xFF9A3A)); c.Prop("pot-of-food", 58, f - 60, 56); c.Prop("cooking", 116, f - 52, 50); c.Steam(58, f - 86, 22);
        c.Put(Box(172, f - 84, 110, 4, 2), Flat(Wood.Mix(Ink, .3f))); c.Prop("garlic", 190, f - 70, 28); c.Prop("hot-pepper", 222, f - 68, 30); c.Prop("onion", 256, f - 70, 28);
        Place(c, "basket", 206, f, 54); Place(c, "amphora", 284, f, 70);
    }

    /// <summary>What the pass brings: a gift for each step, and the lantern above the last.</summary>
    private static void Gifts(SKCanvas c, float f)
    {
        for (int step = 0; step < 4; step++)
        {
            // Steps are 68 wide at a pitch of 72 and rise by 13: 14, 27, 40, 53. The fourth ends
            // at x 310, so a fifth would not fit into the room's 336.
            float x = 26 + step * 72, high = 14 + step * 13;
            c.Solid(Box(x, f - high, 68, high, 3), Stone.Mix(WarmLight, .08f * step), 3.5f);
            c.Prop(step < 3 ? "wrapped-gift" : "red-paper-lantern", x + 34, f - high - 22, step < 3 ? 40 : 56);
        }
    }

    private static void Festival(SKCanvas c, float f)
    {
        // Ordered from back to front by floor value: f, f + 2, f + 6. The balloon floats, so it
        // goes through Prop without a shadow.
        Place(c, "ferris-wheel", 92, f, 96); Place(c, "circus-tent", 196, f + 2, 82); c.Prop("balloon", 286, f - 54, 58); Place(c, "popcorn", 262, f + 6, 44);
    }

    private static void Cinema(SKCanvas c, float f)
    {
        using var screen = Box(92, f - 92, 152, 72, 6); c.Solid(screen, Rgb(0xF4EFFF), 5); c.Put(screen, Radial(168, f - 56, 90, White, Rgb(0xBFD8FF)));
        // One drape is drawn to the right of x 168, the middle of the screen, and Scale(-1, 1)
        // mirrors it for the left. Both overlap the edges of the screen.
        c.Prop("clapper-board", 168, f - 55, 50); foreach (int s in new[] { -1, 1 }) c.At(168, f, () => { c.Scale(s, 1); c.Solid(Form("M78-100H124C110-60 116-30 124-6H90C96-40 88-70 78-100Z"), Rgb(0xC2304E), 4); });
        Place(c, "popcorn", 46, f + 4, 58); Place(c, "film-projector", 292, f + 2, 66);
    }

    /// <summary>The hall itself, without its rooms: walls, pillars, the gate and the carpet to it.</summary>
    public static void Paint(SKCanvas c)
    {
        Walls(c);
        foreach (int s in new[] { -1, 1 })
        {
            // The pillars stand at 428 and 852, and the gate, 150 to each side of 640, fits
            // between them. The strips of light further down lie on their inner edges, 196 from
            // the middle.
            float x = 640 + s * 212;
            c.Solid(Box(x - 17, -140, 34, 710, 6), Stone.Mix(Indigo, .2f), 5); c.Solid(Box(x - 25, 548, 50, 24, 5), Stone, 5); c.Solid(Box(x - 25, 88, 50, 20, 5), Stone, 5);
            c.Solid(Form("M-23 150H23V268L0 250L-23 268Z").Moved(x, 0), Rgb(0xB92B5C), 4); c.Put(Form("M-17 156V256M17 156V256").Moved(x, 0), Line(Gold, 2)); c.Emblem("lantern-flame", x, 200, 34, Tone("blessing")); c.Lantern(x, 330);
        }
        foreach (int s in new[] { -1, 1 }) Window(c, 640 + s * 340, 300);
        foreach (int s in new[] { -1, 1 }) c.Put(Box(640 + s * 196 - 3, 112, 6, 436), Blur(Rgb(0xFFC08A).Fade(.5f), 3));
        // They leave the middle free, where the guide's next step hangs.
        c.Garland(452, 610, 124, 26, 4); c.Garland(670, 828, 124, 26, 4);
        c.Glow(640, 372, 330, Rgb(0x7A5CFF), .55f); Gate(c, 640, 572);
        // The carpet is painted after the gate and starts 2 units above its foot, which closes the
        // seam. Its gold lines are inset by 6 at the gate and by 16 at the front, widening with
        // it.
        c.Put(Poly(new(552, 570), new(728, 570), new(878, 842), new(402, 842)), Down(570, 760, Rgb(0xD8456E), Rgb(0x6E1C48)));
        foreach (int s in new[] { -1, 1 }) c.Put(Poly(new(640 + s * 82, 572), new(640 + s * 222, 842)), Line(Gold, 4));
        c.At(640, 590, () => { c.Scale(1, .2f); c.Glow(0, 0, 430, Rgb(0xFF9A6A), .55f); });
        c.Put(Poly(new(570, 572), new(710, 572), new(760, 660), new(520, 660)), Blur(Rgb(0xFFD08A).Fade(.35f), 14));
        c.Vignette(.35f);
    }

    /// <summary>The arena: three lanes that lead to where the gates of the races stand.</summary>
    public static void PaintArena(SKCanvas c)
    {
        Walls(c);
        foreach (int s in new[] { -1, 1 }) { Window(c, 640 + s * 400, 300); c.Garland(640 + (s < 0 ? -330 : 10), 640 + (s < 0 ? -10 : 330), 128, 34, 6); }
        SKColor[] cloths = [Rgb(0x2F8A8A), Rgb(0xB92B5C), Rgb(0x4468B8)];
        for (int i = -1; i <= 1; i++)
        {
            // Lanes start at 428, 640 and 852 and end at 269, 640 and 1011, as the outer ones
            // spread by 1.75. Only the lanes are painted here; race_gate is a picture of its own
            // in Parts.
            float x = 640 + i * RaceGatePitch, far = 640 + i * RaceGatePitch * 1.75f;
            c.Glow(x, 430, 220, Rgb(0xFF9A6B), .35f);
            c.Put(Poly(new(x - 62, 570), new(x + 62, 570), new(far + 128, 842), new(far - 128, 842)), Down(570, 800, cloths[i + 1].Mix(WarmLight, .25f), cloths[i + 1].Mix(Ink, .55f)));
            foreach (int s in new[] { -1, 1 }) c.Put(Poly(new(x + s * 56, 572), new(far + s * 116, 842)), Line(Gold, 3.5f));
            // The light from each gate leans outwards by 20 with its lane; in the middle lane i is
            // 0 and it falls straight.
            c.Put(Poly(new(x - 50, 572), new(x + 50, 572), new(x + i * 20 + 80, 650), new(x + i * 20 - 80, 650)), Blur(Rgb(0xFFD08A).Fade(.4f), 12));
        }
        c.Vignette(.4f);
    }

    /// <summary>Stone and floor, the same in every hall.</summary>
    private static void Walls(SKCanvas c)
    {
        const float left = Landscape.Left, width = Landscape.Width;
        c.Put(Landscape.All, Down(Landscape.Top, 720, Rgb(0x241A50), Rgb(0x2A1F5C), Rgb(0x4A3588), Rgb(0x2A1C55)));
        // A fixed seed and one draw per brick, row by row, give the same wall at each painting, so
        // both halls match.
        var r = new Random(4);
        // Odd rows shift left by half a brick; row & 1 also gives 1 for negative odd rows, where %
        // would give -1. The 26 bricks reach 1585 even in a shifted row, past the right end at
        // 1480. Rows go on below y 566, where the floor covers them.
        for (int row = -5; row < 20; row++) for (int i = 0; i < 26; i++) { using var brick = Box(left + i * 70 - (row & 1) * 35 + 2, row * 30 + 2, 66, 26, 5); c.Put(brick, Flat(White.Fade(.012f + r.NextSingle() * .035f))); c.Edge(brick, 0, 1.2f, Rim.Fade(.12f)); }
        // This light colours the bricks but not the floor, which is painted after it.
        c.Put(Landscape.All, Radial(640, 330, 640, Rgb(0xFF9A6B).Fade(.3f), Rgb(0x8A4AC0).Fade(.12f), Night.Fade(.55f)));
        c.Put(Box(left, 566, width, 280), Down(566, 720, Rgb(0x7A5AA8), Rgb(0x2A1B55))); c.Put(Box(left, 563, width, 5), Flat(Rim.Fade(.6f)));
        for (int i = -18; i < 19; i++) c.Put(Poly(new(640 + i * 56, 568), new(640 + i * 142, 842)), Line(Ink.Fade(.3f), 2));
        foreach (float y in new[] { 590f, 622, 666, 724, 790 }) c.Put(Box(left, y, width, 2), Flat(Ink.Fade(.28f)));
    }

    /// <summary>Dusk behind glass, in the part of the wall that only wide windows show.</summary>
    private static void Window(SKCanvas c, float x, float y)
    {
        // The point (x, y) lies inside the window and not at its foot: the frame reaches 138 above
        // it and the sill ends 140 below.
        using var frame = Form("M-62 130V-60C-62-112-34-138 0-138C34-138 62-112 62-60V130Z").Moved(x, y);
        using var glass = Form("M-48 118V-58C-48-102-26-122 0-122C26-122 48-102 48-58V118Z").Moved(x, y);
        c.Glow(x, y, 200, Rgb(0xC0609A), .3f); c.Solid(frame, Stone, 5);
        c.Put(glass, Line(Ink, 5)); c.Put(glass, Down(y - 122, y + 118, Rgb(0x2A1F6A), Rgb(0x8A4AA0), Rgb(0xF58A78)));
        c.Inside(glass, () => { c.Put(Oval(x + 16, y + 30, 22, 22), Flat(Rgb(0xFFE0A0))); c.Put(Poly(new(x - 60, y + 120), new(x - 60, y + 72), new(x - 20, y + 50), new(x + 14, y + 84), new(x + 60, y + 58), new(x + 60, y + 120)), Flat(Rgb(0x3A2464))); });
        // The same bars are stroked twice, wide in ink and narrow in gold, which leaves 2 units of
        // dark outline on either side.
        c.Put(Form("M0-122V118M-48-30H48M-48 44H48").Moved(x, y), Line(Ink, 7)); c.Put(Form("M0-122V118M-48-30H48M-48 44H48").Moved(x, y), Line(Gold.Mix(Brown, .2f), 3));
        c.Solid(Box(x - 72, y + 126, 144, 14, 4), Stone, 4);
    }

    private static void Gate(SKCanvas c, float x, float foot)
    {
        // Foot is the y of the ground, and everything is measured up from it: the arch is 424 high
        // and 150 to each side, the door 384 and 112. The joints, the light and the keystone
        // repeat these measures as numbers and must change with them.
        using var arch = Form("M-150 0V-250C-150-372-70-424 0-424C70-424 150-372 150-250V0Z").Moved(x, foot);
        using var door = Form("M-112 0V-250C-112-342-54-384 0-384C54-384 112-342 112-250V0Z").Moved(x, foot);
        c.Solid(arch, Stone, 6);
        // Joints of the arch run between two ellipses round a point 250 above the foot, over the
        // upper half from left to right. At i = 5 cos is 0 and sin is -1, which gives a joint from
        // 384 to 423 above the foot, the top of the door to the top of the arch.
        for (int i = 0; i <= 10; i++) { var (sin, cos) = MathF.SinCos(MathF.PI * (1 + i / 10f)); c.Put(Poly(new(x + 112 * cos, foot - 250 + 134 * sin), new(x + 149 * cos, foot - 250 + 173 * sin)), Line(Ink.Fade(.45f), 3)); }
        for (int i = 1; i < 5; i++) foreach (int s in new[] { -1, 1 }) c.Put(Poly(new(x + s * 113, foot - 250 + i * 50), new(x + s * 149, foot - 250 + i * 50)), Line(Ink.Fade(.45f), 3));
        c.Put(door, Line(Ink, 8)); c.Put(door, Line(Gold, 4));
        c.Inside(door, () =>
        {
            c.Put(door, Radial(x, foot - 215, 250, Rgb(0xFFF6D0), Rgb(0xFFB35C), Rgb(0xD0458C), Rgb(0x5A2AA8), Rgb(0x221257)));
            for (int k = 0; k < 5; k++)
            {
                // Five spirals start 1.256 apart, a fifth of a turn, and make slightly more than
                // one turn each. They grow to a radius of 208, wider than the door, and are cut by
                // it; the factor .8 narrows them to suit its tall shape.
                using var swirl = Built(b => { for (int i = 0; i <= 60; i++) { float a = i * .11f + k * 1.256f, r = 10 + i * 3.3f; var q = new SKPoint(x + r * MathF.Cos(a) * .8f, foot - 215 + r * MathF.Sin(a)); if (i == 0) b.MoveTo(q); else b.LineTo(q); } });
                var p = Line(White.Fade(.3f), 9); p.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4); c.Put(swirl, p);
            }
            c.Put(Poly(new(x - 112, foot), new(x + 112, foot), new(x + 60, foot - 70), new(x - 60, foot - 70)), Blur(Rgb(0xFFD58A).Fade(.35f), 12));
            c.Edge(door, 9, 9, Ink.Fade(.55f), 5);
        });
        // The keystone is last because it covers the middle joint of the arch and the top of the
        // golden door line.
        c.Solid(Form("M-26-432H26L19-376H-19Z").Moved(x, foot), Gold, 5); c.Solid(Diamond(x, foot - 405, 11, 15), Tone("health").Base, 3);
    }
}

/*
 * Draws images in a World and looks at single pixels of the result. Pictures are made in memory
 * and written as PNG to one temporary file per test, from which Pixels reads a given stretch of
 * bytes. Seen then steps the world, takes its picture and returns the colours at the places asked
 * for. One test is about memory and loading again, the other about mirroring and partial filling.
 */
using SkiaSharp;
using Vantor.Tests;

namespace Vantor.Engine.Tests;

public sealed class PixelTests : IDisposable
{
    private readonly string _file = Path.GetTempFileName();
    private readonly World _world = new();

    public void Dispose()
    {
        _world.Dispose();
        File.Delete(_file);
    }

    /// <summary>The pixels of a picture that lies in a file.</summary>
    private Pixels Keep(SKBitmap picture)
    {
        using (var encoded = picture.Encode(SKEncodedImageFormat.Png, 100)) File.WriteAllBytes(_file, encoded.ToArray());
        return Kept(0, (int)new FileInfo(_file).Length, picture.Width);
    }

    /// <summary>
    /// The stretch is a start and a length in bytes, so several Pixels can lie in one file, and a
    /// wrong stretch serves as a broken picture.
    /// </summary>
    private Pixels Kept(int at, int length, int side) => new(_file, side, side, 1, (at, length), default);

    /// <summary>
    /// The step comes first, or a change just made to the scene would not be in the picture.
    /// </summary>
    private SKColor[] Seen(params (int X, int Y)[] places)
    {
        _world.Step();
        using var picture = _world.Picture();
        using var pixels = SKBitmap.FromImage(picture);
        return [.. places.Select(at => pixels.GetPixel(at.X, at.Y))];
    }

    [Fact]
    public void What_nobody_looks_at_leaves_memory_when_the_room_is_used_up_and_is_there_again_when_it_is_shown()
    {
        using var red = new SKBitmap(200, 200);
        red.Erase(SKColors.Red);
        Keep(red);
        int length = (int)new FileInfo(_file).Length;
        _world.Resize(64, 36); // room for what would fill a small screen a few times
        var image = new SceneObject("Image", _world.Scenes.New("Top")).Add<Image>();
        image.Box.Place(anchor: new(.5f), position: default, size: World.DesignSize);
        // Ten sprites over the same bytes, but each with Pixels of its own, so each takes its own
        // memory: 160000 bytes once decoded, 1.6 million together.
        var sprites = Enumerable.Range(0, 10).Select(i => new Sprite("s" + i, Kept(0, length, 200), new(200))).ToArray();
        foreach (var sprite in sprites) Assert.Equal(SKColors.Red, Shown(sprite));
        // Only the last sprite is on show for these 40 frames. At most two pictures may then be
        // left in memory, and at least the one that is seen.
        for (int i = 0; i < 40; i++) Seen();
        Assert.InRange(_world.PixelBytes, 1, 2 * 200 * 200 * 4);
        // The first sprite was shown longest ago, so it has to come from the file again. Ten bytes
        // from the middle of the file are no picture: the place stays black and nothing is thrown.
        Assert.Equal(SKColors.Red, Shown(sprites[0]));
        Assert.Equal(SKColors.Black, Shown(new("broken", Kept(length / 2, 10, 200), new(200))));

        SKColor Shown(Sprite sprite)
        {
            image.Sprite = sprite;
            return Seen((32, 18))[0];
        }
    }

    [Theory]   // the four quarters of a picture, from the upper left to the lower right: red, green, blue, white
    [InlineData("RGBW")]
    [InlineData("GRWB", Mirror.Across)]
    [InlineData("BWRG", Mirror.Down)]
    [InlineData("WBGR", Mirror.Both)]
    [InlineData("R.B.", Mirror.None, .5f, FillWay.Right)]
    [InlineData(".G.W", Mirror.None, .5f, FillWay.Left)]
    [InlineData("..BW", Mirror.None, .5f, FillWay.Up)]
    [InlineData("RG..", Mirror.None, .5f, FillWay.Down)]
    [InlineData(".G..", Mirror.None, .25f, FillWay.Clockwise)]
    [InlineData(".GBW", Mirror.None, .75f, FillWay.Clockwise)]
    [InlineData("....", Mirror.None, 0f, FillWay.Right)]
    public void A_picture_is_turned_and_filled_as_far_as_it_is_told(
        string quarters, Mirror mirror = Mirror.None, float fill = 1, FillWay way = FillWay.Right)
    {
        using var drawn = new SKBitmap(40, 40);
        SKColor[] colors = [SKColors.Red, SKColors.Lime, SKColors.Blue, SKColors.White];
        for (int x = 0; x < 40; x++)
        {
            // Whole division picks the quarter: the pixel at 25,5 gives 1 + 0, which is green at
            // the upper right, and 5,25 gives 0 + 2, blue at the lower left.
            for (int y = 0; y < 40; y++) drawn.SetPixel(x, y, colors[x / 20 + y / 20 * 2]);
        }
        var image = new SceneObject("Image", _world.Scenes.New("Top")).Add<Image>();
        image.Box.Place(anchor: new(.5f), position: default, size: new(400));
        image.Sprite = new Sprite("quarters", Keep(drawn), new(40));
        image.Mirror = mirror;
        image.Fill = fill;
        image.FillWay = way;
        Assert.Equal(quarters, Quarters());

        // Without a picture its colour is cut in the same way.
        if (way == FillWay.Clockwise) return;
        // With no picture every filled quarter is white, so "R.B." becomes "W.W.".
        image.Sprite = null;
        image.Plain = true;
        Assert.Equal(string.Concat(quarters.Select(quarter => quarter == '.' ? '.' : 'W')), Quarters());

        // The image is 400 wide around 640,360, so these are the centres of its quarters, far from
        // edges where colours might blend.
        string Quarters() => string.Concat(Seen((540, 260), (740, 260), (540, 460), (740, 460)).Select(Letter));
    }

    /// <summary>
    /// Compares exactly, alpha included; the background and any mixed colour become a dot.
    /// </summary>
    private static char Letter(SKColor color) => (uint)color switch
    {
        0xffff0000 => 'R',
        0xff00ff00 => 'G',
        0xff0000ff => 'B',
        0xffffffff => 'W',
        _ => '.',
    };
}

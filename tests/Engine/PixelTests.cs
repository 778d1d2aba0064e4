using SkiaSharp;
using Vantor.Tests;

namespace Vantor.Engine.Tests;

public sealed class PixelTests : IDisposable
{
    private readonly string _file = Path.GetTempFileName();
    private readonly World _world = new();

    public void Dispose() { _world.Dispose(); File.Delete(_file); }

    [Fact]
    public void What_nobody_looks_at_leaves_memory_when_the_room_is_used_up_and_is_there_again_when_it_is_shown()
    {
        using var red = new SKBitmap(200, 200);
        red.Erase(SKColors.Red);
        using (var encoded = red.Encode(SKEncodedImageFormat.Png, 100)) File.WriteAllBytes(_file, encoded.ToArray());
        int length = (int)new FileInfo(_file).Length;
        _world.Resize(64, 36); // room for what would fill a small screen a few times
        var image = new SceneObject("Image", _world.Scenes.New("Top")).Add<Image>();
        image.Box.Place(anchor: new(.5f), position: default, size: World.DesignSize);
        SKColor Seen() { _world.Step(); using var picture = _world.Picture(); using var pixels = SKBitmap.FromImage(picture); return pixels.GetPixel(32, 18); }

        var sprites = Enumerable.Range(0, 10).Select(i => new Sprite("s" + i, new(_file, 200, 200, 1, (0, length), default), new(200, 200))).ToArray();
        foreach (var sprite in sprites) { image.Sprite = sprite; Assert.Equal(SKColors.Red, Seen()); }
        for (int i = 0; i < 40; i++) Seen();
        Assert.InRange(_world.PixelBytes, 1, 2 * 200 * 200 * 4);
        image.Sprite = sprites[0];
        Assert.Equal(SKColors.Red, Seen());

        image.Sprite = new("broken", new(_file, 200, 200, 1, (length / 2, 10), default), new(200, 200));
        Assert.Equal(SKColors.Black, Seen());
    }

    [Theory]   // the four quarters of a picture, from the upper left to the lower right: red, green, blue, white
    [InlineData("RGBW"), InlineData("GRWB", Mirror.Across), InlineData("BWRG", Mirror.Down), InlineData("WBGR", Mirror.Both)]
    [InlineData("R.B.", Mirror.None, .5f, FillWay.Right), InlineData(".G.W", Mirror.None, .5f, FillWay.Left), InlineData("..BW", Mirror.None, .5f, FillWay.Up), InlineData("RG..", Mirror.None, .5f, FillWay.Down)]
    [InlineData(".G..", Mirror.None, .25f, FillWay.Clockwise), InlineData(".GBW", Mirror.None, .75f, FillWay.Clockwise), InlineData("....", Mirror.None, 0f, FillWay.Right)]
    public void A_picture_is_turned_and_filled_as_far_as_it_is_told(string quarters, Mirror mirror = Mirror.None, float fill = 1, FillWay way = FillWay.Right)
    {
        using var drawn = new SKBitmap(40, 40);
        foreach (var (i, color) in new[] { SKColors.Red, SKColors.Lime, SKColors.Blue, SKColors.White }.Index())
            for (int x = 0; x < 20; x++)
                for (int y = 0; y < 20; y++) drawn.SetPixel(x + i % 2 * 20, y + i / 2 * 20, color);
        using (var encoded = drawn.Encode(SKEncodedImageFormat.Png, 100)) File.WriteAllBytes(_file, encoded.ToArray());
        _world.Resize(1280, 720);
        var sprite = new Sprite("quarters", new(_file, 40, 40, 1, (0, (int)new FileInfo(_file).Length), default), new(40, 40));
        foreach (bool plain in (bool[])[false, true])
        {
            // Without a picture its colour is cut in the same way.
            if (plain && (mirror != Mirror.None || way == FillWay.Clockwise)) continue;
            var image = new SceneObject("Image", _world.Scenes.New(plain ? "Plain" : "Picture")).Add<Image>();
            image.Box.Place(anchor: new(.5f), position: default, size: new(400));
            (image.Sprite, image.Plain, image.Mirror, image.Fill, image.FillWay) = (plain ? null : sprite, plain, mirror, fill, way);
            for (int i = 0; i < 3; i++) _world.Step();
            using var picture = _world.Picture();
            using var pixels = SKBitmap.FromImage(picture);
            var seen = string.Concat(new[] { (540, 260), (740, 260), (540, 460), (740, 460) }
                .Select(at => pixels.GetPixel(at.Item1, at.Item2) is var color && color == SKColors.Red ? 'R' : color == SKColors.Lime ? 'G' : color == SKColors.Blue ? 'B' : color == SKColors.White ? 'W' : '.'));
            Assert.Equal(plain ? string.Concat(quarters.Select(quarter => quarter == '.' ? '.' : 'W')) : quarters, seen);
            image.Object.SetActive(false);
        }
    }
}

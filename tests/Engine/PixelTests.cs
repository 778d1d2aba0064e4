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
}

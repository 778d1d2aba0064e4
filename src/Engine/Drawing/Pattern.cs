using SkiaSharp;

namespace Vantor.Engine;

/// <summary>A sprite that fills shapes. One unit of the pattern is one pixel as it was painted.</summary>
/// <param name="beyond">What lies around the sprite.</param>
public sealed class Pattern(Sprite sprite, SKShaderTileMode beyond) : IDisposable
{
    private SKImage? _image;
    private SKShader? _shader;

    /// <param name="scale">How large a painted pixel is on the screen.</param>
    public SKShader For(float scale, Painter p)
    {
        var image = sprite.Pixels.For(scale, p);
        if (_shader != null && image == _image) return _shader;

        _shader?.Dispose();
        _image = image;
        float x = (float)sprite.Pixels.Width / image.Width;
        float y = (float)sprite.Pixels.Height / image.Height;
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, Painter.Steps(scale * x));
        return _shader = image.ToShader(beyond, beyond, sampling, SKMatrix.CreateScale(x, y));
    }

    public void Dispose() => _shader?.Dispose();
}

using SkiaSharp;

namespace Vantor.Engine;

/// <summary>A sprite that fills shapes. One unit of the pattern is one pixel as it was painted.</summary>
/// <param name="beyond">What lies around the sprite.</param>
public sealed class Pattern(Sprite sprite, SKShaderTileMode beyond) : IDisposable
{
    private SKImage? _sheet;
    private SKShader? _shader;

    /// <param name="scale">How large a painted pixel is on the screen.</param>
    public SKShader For(float scale, Painter p)
    {
        var (sheet, source) = sprite.Pixels(scale, p);
        if (_shader != null && sheet == _sheet) return _shader;
        _shader?.Dispose();
        _sheet = sheet;
        using var alone = sheet.Subset(SKRectI.Round(source));
        return _shader = alone.ToShader(beyond, beyond, Painter.Smooth, SKMatrix.CreateScale(sprite.Source.Width / source.Width, sprite.Source.Height / source.Height));
    }

    public void Dispose() => _shader?.Dispose();
}

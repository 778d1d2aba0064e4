using System.Collections;
using System.Numerics;

namespace Vantor.Client;

/// <summary>Lets the picture beside it run, and its mask at another pace. It begins anew whenever it is shown.</summary>
public sealed class fx_scrolling_uv : Component
{
    public Vector2 m_mainTiling { get; set; } = Vector2.One;
    public Vector2 m_mainOffset { get; set; }
    /// <summary>Pictures a second, to the right and downwards.</summary>
    public Vector2 m_mainScrollSpeed { get; set; }
    public Vector2 m_maskTiling { get; set; } = Vector2.One;
    public Vector2 m_maskOffset { get; set; }
    public Vector2 m_maskScrollSpeed { get; set; }

    /// <summary>Since the picture was shown.</summary>
    [NotCloned] private float _seconds;

    protected override void OnEnabled() => ScrollTo(0);
    protected override void OnFrame() => ScrollTo(_seconds + World.Clock.Delta);

    private void ScrollTo(float seconds)
    {
        if (Object.Get<ScrollingImage>() is not { } picture) return;

        _seconds = seconds;
        picture.Tiling = m_mainTiling;
        picture.Offset = m_mainOffset + Moved(m_mainScrollSpeed);
        picture.MaskTiling = m_maskTiling;
        picture.MaskOffset = m_maskOffset + Moved(m_maskScrollSpeed);

        Vector2 Moved(Vector2 speed) => new Vector2(-speed.X, speed.Y) * seconds;
    }
}

/// <summary>A flip-book: one picture after the other, for ever.</summary>
public sealed class ImageSpriteAnimation : Component
{
    public List<Sprite> sprites { get; set; } = [];
    /// <summary>Seconds for each picture.</summary>
    public float animationSpeed { get; set; } = .1f;

    protected override void OnEnabled() => Run(Flip());

    private IEnumerator Flip()
    {
        if (Object.Get<Image>() is not { } image) yield break;

        int shown = 0;
        while (sprites.Count > 0)
        {
            image.Sprite = sprites[shown];
            yield return Wait.Seconds(animationSpeed);
            shown = (shown + 1) % sprites.Count;
        }
    }
}

/// <summary>Flies along a curve over three points of the screen while it grows or shrinks.</summary>
public sealed class BezierObject : Component
{
    public void MoveExp(
        Vector2 p0, Vector2 p1, Vector2 p2, Ease aniCurve, float duration, float endScaleValue, Action? callBack = null)
    {
        Object.Tween(duration, Place, aniCurve).Then(() => callBack?.Invoke());

        void Place(float rate)
        {
            Box.WorldPoint = util.CalculateQuadraticBezierPoint(rate, p0, p1, p2);
            Box.Scale = new(1 + (endScaleValue - 1) * rate);
        }
    }
}

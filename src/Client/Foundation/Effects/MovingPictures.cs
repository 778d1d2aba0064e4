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

    [NotCloned] private float _shown;

    protected override void OnEnabled() => Scroll(0);
    protected override void OnFrame() => Scroll(_shown + World.Clock.Delta);

    private void Scroll(float time)
    {
        if (Object.Get<ScrollingImage>() is not { } picture) return;
        _shown = time;
        picture.Tiling = m_mainTiling;
        picture.Offset = m_mainOffset + Way(m_mainScrollSpeed);
        picture.MaskTiling = m_maskTiling;
        picture.MaskOffset = m_maskOffset + Way(m_maskScrollSpeed);

        Vector2 Way(Vector2 speed) => new Vector2(-speed.X, speed.Y) * time;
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
        for (int i = 0; sprites.Count > 0; i = (i + 1) % sprites.Count)
        {
            image.Sprite = sprites[i];
            yield return Wait.Seconds(animationSpeed);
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

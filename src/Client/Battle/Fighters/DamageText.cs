using System.Collections;
using SkiaSharp;

namespace Vantor.Client;

/// <summary>A number that jumps out of a fighter: damage, healing, what the shield took, or the sum of quick hits.</summary>
public sealed class DamageText : Component
{
    private static readonly SKColor red = new(255, 42, 0), green = new(54, 255, 0);
    private static readonly SKColor blue = new(0, 132, 200), yellow = new(255, 202, 0);

    private ClipPlayer _animation = null!;
    private Label _text1 = null!, _ink = null!;
    private SceneObject _burst = null!, _block = null!;
    private string _aniName = "damageText_normal";

    public float AniLength => _animation.Clip(_aniName)?.Length ?? 0;

    public static DamageText? Show(SceneObject pivot, float below = 0)
    {
        var number = GlobalPoolManager.Get.Acquire(BattleDefine.DamageText, pivot)?.Get<DamageText>();
        if (number == null) return null;
        number.Box.Position = new(0, -below);
        // In the monsters' turn the picture is near, and the last of them stands at its edge.
        float edge = World.Current.Root.Box.Size.X / 2 - 64;
        var at = number.Box.WorldPoint;
        number.Box.WorldPoint = at with { X = Math.Min(at.X, edge) };
        number.Object.SetActive(true);
        return number;
    }

    /// <param name="damage">below 0 a loss, above 0 a gain; with <paramref name="isDefence"/> what the shield took</param>
    public void Setup(int damage, bool isDefence)
    {
        var (size, shake) = damage switch
        {
            < -30 => (55, 3),
            < -10 => (40, 2),
            < 0 => (32, 1),
            _ => (32, 0),
        };
        if (shake > 0) Battle2._Instance?.Shake($"UIRoot_FullShaking_0{shake}");
        _burst.SetActive(!isDefence && damage <= -10);
        _block.SetActive(isDefence);

        int value = Math.Abs(damage);
        if (isDefence) Play("damageText_defence", value, blue, size);
        else if (damage > 0) Play("damageText_heal", value, green, size);
        else Play("damageText_normal", value, red, size);
    }

    /// <summary>The sum of hits that follow each other quickly.</summary>
    /// <param name="end">no further one comes</param>
    public void Setup_Overlap(int overlapDamage, bool end)
    {
        _burst.SetActive(false);
        _block.SetActive(false);
        Play(end ? "damageText_total_end" : "damageText_total", overlapDamage, yellow, 36);
    }

    private void Play(string clip, int value, SKColor color, float size)
    {
        _aniName = clip;
        _text1.Text = _ink.Text = $"{value}";

        // The digits keep their colour; a pale rim and ink around it part them from any ground.
        var rim = new SKColor(0xfffff3d6);
        var ink = new SKColor(0xff1b1030);
        float width = size * .085f;
        _text1.Style = _text1.Style with { Size = size, Color = color, Lower = null, Outline = width, OutlineColor = rim };
        _ink.Style = _ink.Style with { Size = size, Color = ink, Lower = null, Outline = width + 4.5f, OutlineColor = ink };
        Run(PlayDamageTextAni());
    }

    private IEnumerator PlayDamageTextAni()
    {
        yield return _animation.Played(_aniName);
        GlobalPoolManager.Get.Release(Object);
    }
}

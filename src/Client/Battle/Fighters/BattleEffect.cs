using System.Collections;

namespace Vantor.Client;

/// <summary>An effect that plays once, with clips, particles or both, and puts itself away.</summary>
public sealed class BattleEffect : Component
{
    /// <summary>Plays an effect at an anchor of a fighter. Its view is loaded when it is first needed.</summary>
    public static IEnumerator Show(string key, SceneObject anchor)
    {
        if (!GlobalPoolManager.Get.ContainsPool(key)) yield return GlobalPoolManager.Get.ReserveAsync(key);
        if (!anchor.IsActive || !GlobalPoolManager.Get.ContainsPool(key) || GlobalPoolManager.Get.Acquire(key, anchor) is not { } effect) yield break;
        effect.Box.Position = System.Numerics.Vector2.Zero;
        effect.SetActive(true);
    }

    protected override void OnEnabled() => Run(Play());

    private IEnumerator Play()
    {
        if (Object.Get<ClipPlayer>() is { } clips && clips.Names.FirstOrDefault() is { } name) yield return clips.Played(name);
        if (Object.GetInChildren<Particles>() is { } particles) while (particles.IsAlive()) yield return null;
        GlobalPoolManager.Get.Release(Object);
    }
}

/// <summary>A word painted as a picture, which a card shouts.</summary>
public sealed class Typography : Component
{
    private Image _image = null!;

    public static IEnumerator Show(string sprite, SceneObject anchor)
    {
        yield return BattleEffect.Show(BattleDefine.BattleTypography, anchor);
        anchor.GetInChildren<Typography>()?.Setup(sprite);
    }

    public void Setup(string sprite) => _image.Sprite = World.Assets.Get<Atlas>("Assets/Bundles/Sprite/Atlas_Common.spriteatlas")?[sprite];
}

/// <summary>The whole screen breathes in: HP came back outside of a battle. It closes itself.</summary>
[UIResourceKey("Prefab/Common/Common_Eff_Heal")]
public sealed class CommonHealEffPopup : UIBasePopup;

/// <summary>The most HP that one can have became fewer.</summary>
[UIResourceKey("Prefab/Common/Common_Eff_Maxhp_Decrease")]
public sealed class CommonHPDecreaseEffPopup : UIBasePopup;

using System.Collections;

namespace Vantor.Client;

/// <summary>An effect that plays once, with clips, particles or both, and puts itself away.</summary>
public sealed class BattleEffect : Component
{
    /// <summary>Plays an effect at an anchor of a fighter. Its view is loaded when it is first needed.</summary>
    public static IEnumerator Show(string key, SceneObject anchor, System.Numerics.Vector2 at = default)
    {
        var pools = GlobalPoolManager.Get;
        if (!pools.ContainsPool(key)) yield return pools.ReserveAsync(key);
        if (!anchor.IsActive || !pools.ContainsPool(key)) yield break;
        if (pools.Acquire(key, anchor) is not { } effect) yield break;

        effect.Box.Position = at;
        effect.Get<EffectDirection>()?.Setup(anchor.GetInParents<PlayerInfo>()?._index ?? 0);
        effect.SetActive(true);
    }

    protected override void OnEnabled() => Run(Play());

    private IEnumerator Play()
    {
        var clips = Object.Get<ClipPlayer>();
        if (clips?.Names.FirstOrDefault() is { } name) yield return clips.Played(name);

        // What lies below it starts after it: on its first step no spark flies yet.
        var particles = Object.GetInChildren<Particles>();
        do yield return null;
        while (particles?.IsAlive() == true);

        GlobalPoolManager.Get.Release(Object);
    }
}

/// <summary>An effect that comes from one side:
/// over the player it is turned round, since there blows come from the right.</summary>
public sealed class EffectDirection : Component
{
    /// <summary>Pictures of words in it, which must be read all the same.</summary>
    private SceneObject[] _textImgs = [];

    public void Setup(int triggerIndex)
    {
        Box.Scale = new(triggerIndex == 0 ? -1 : 1, 1);
        foreach (var words in _textImgs) words.Box.Scale = Box.Scale;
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

    public void Setup(string sprite) => _image.Sprite = World.Assets.Get<Atlas>(Atlas.Address("Atlas_Common"))?[sprite];
}

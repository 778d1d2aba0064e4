using System.Collections;

namespace Vantor.Client;

/// <summary>Where a hero stands in the skin that is chosen. The old figure stays until the new one is there.</summary>
public sealed class CharacterFigure : Component
{
    [NotCloned] private SceneObject? spineObj;

    /// <param name="greeting">what the figure does first, such as "win"</param>
    public void SpineSet(CharacterSkinData skin, string? greeting = null)
    {
        Stop(nameof(Load));
        Run(Load($"Prefab/Player/Character_{skin.CharacterId}/C_{skin.Resources}_Spine1.prefab", greeting));
    }

    private IEnumerator Load(string key, string? greeting)
    {
        var load = World.Assets.Load<SceneObject>(key);
        yield return load;
        spineObj?.Destroy();
        spineObj = load.Result?.Clone(Object);

        var figure = spineObj?.GetInChildren<Puppet>();
        if (greeting == null || figure?.Has(greeting) != true) yield break;
        figure.Set(greeting);
        figure.Add("idle", loop: true);
    }
}

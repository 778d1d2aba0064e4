using System.Collections;

namespace Vantor.Client;

/// <summary>Gives a pooled particle effect back when it has played.</summary>
public sealed class AutoDestroyEffect : Component
{
    /// <summary>Above 0 a fixed lifetime in game seconds; otherwise the effect stays until its last particle is gone.</summary>
    public float duration { get; set; }

    protected override void OnEnabled() => Run(CoDestroy());

    private IEnumerator CoDestroy()
    {
        if (Object.GetInChildren<Particles>() is not { } particle) yield break;
        particle.Play();
        if (duration > 0) yield return Wait.Seconds(duration);
        else while (particle.IsAlive()) yield return Wait.EndOfFrame;
        GlobalPoolManager.Get.Release(Object);
    }
}

using System.Collections;

namespace Vantor.Client;

// Effects that put themselves away. Each time such an object is shown it plays, and when it has played it goes.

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
        if (duration > 0)
        {
            yield return Wait.Seconds(duration);
        }
        else
        {
            while (particle.IsAlive()) yield return Wait.EndOfFrame;
        }
        GlobalPoolManager.Get.Release(Object);
    }
}

/// <summary>Gives a pooled object back when its default clip is over.</summary>
public sealed class AutoDestroyAnimation : Component
{
    protected override void OnEnabled() => Run(CoDestroy());

    private IEnumerator CoDestroy()
    {
        if (Object.GetInChildren<ClipPlayer>() is not { } anim) yield break;
        anim.Play();
        while (anim.IsPlaying()) yield return Wait.EndOfFrame;
        GlobalPoolManager.Get.Release(Object);
    }
}

/// <summary>Waits for the longest of the object's particle systems, then ends the object in its own way.</summary>
public abstract class ParticleEnd : Component
{
    protected override void OnEnabled() => Run(End());
    protected abstract void PutAway();

    private IEnumerator End()
    {
        var lengths = Object.Children.Prepend(Object)
            .Select(part => part.Get<Particles>())
            .OfType<Particles>()
            .Select(particles => particles.StartLifetime + particles.Duration);
        yield return Wait.Seconds(lengths.DefaultIfEmpty(0).Max());
        PutAway();
    }
}

/// <summary>Closes the screen that it stands on; any other object is destroyed.</summary>
public sealed class ParticleAutoDestoryer : ParticleEnd
{
    protected override void PutAway()
    {
        if (Object.Get<UIViewController>() is { } screen) screen.Close();
        else Object.Destroy();
    }
}

/// <summary>Hides its object.</summary>
public sealed class ParticleAutoSetOff : ParticleEnd
{
    protected override void PutAway() => Object.SetActive(false);
}

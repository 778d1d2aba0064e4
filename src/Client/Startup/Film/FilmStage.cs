namespace Vantor.Client;

/// <summary>Lets a film's clip tell its actors what to do.</summary>
public sealed class FilmStage : Component
{
    /// <summary>An actor plays a movement of its figure and goes on resting, or a clip that the film gave it.</summary>
    public void Act(string actor, string clip)
    {
        var found = Object.FindDeep(actor);
        if (found?.Get<Puppet>() is { } figure && figure.Has(clip))
        {
            figure.Set(clip);
            figure.Add("idle", loop: true);
        }
        else
        {
            found?.Get<ClipPlayer>()?.Play(clip);
        }
    }
}
